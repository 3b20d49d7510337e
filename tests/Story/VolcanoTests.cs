/*
 * Plays the way to the volcano: the jump past the lava plant, the drifting drum, the boat race,
 * the rain, the dark tunnel and the lift shaft. Much depends on timing, so the tests set clips to
 * a chosen frame, place actors by hand or wait for a distance before they act. The game field
 * opens the map and, as its comment says, waits for the arrival to end. Parts such as the volume
 * curve and the shaft are tested directly, without playing their scene.
 */
namespace Qvx.Tests.Story;

/// <summary>The way to the mountain, where the clock decides: hot wax, a race, rain and a shaft.</summary>
public sealed class VolcanoTests : IDisposable
{
    // it waits until the arrival is over
    readonly MapGame game = new(ModelMapEnum.MAP_VOLCAN_ENTRY);

    static LogicMapVolcan_Entry map => (LogicMapVolcan_Entry)MapGame.Map;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Sends the hero across the gap between islands 5 and 6, with the plant timed so that it shows
    /// the wanted frame when he is at the top.
    /// </summary>
    void jumpFrom(int from, int plantFrameAtTop)
    {
        const int UP = 17;
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.island(from));
        game.Run(5);
        var plant = map.get("lavaPlantBridge_01");
        // The top comes 17 steps after the start, so the plant begins 17 frames earlier: 40 gives
        // 23. Frames count from 1, and adding the total keeps the rest positive; with 100 frames,
        // a wish for 10 gives 93.
        plant.gotoAndPlay((plantFrameAtTop - UP + plant.totalFrames - 1) % plant.totalFrames + 1);
        map.logicNavigateInMap.selectNode(map.island(from == 5 ? 6 : 5));
    }

    /// <summary>
    /// At frame 40 he lands where he came from, at frame 90 on the other side, in both directions.
    /// </summary>
    [Theory]
    [InlineData(5, 40, 5)]
    [InlineData(6, 40, 6)]
    [InlineData(5, 90, 6)]
    [InlineData(6, 90, 5)]
    public void Whoever_jumps_while_the_spoon_is_out_is_thrown_back(int from, int plantFrame, int lands)
    {
        jumpFrom(from, plantFrame);
        game.RunUntil(() => MapGame.IsOn(map.island(lands)), "it lands", 200);
        // and walks on
        map.logicNavigateInMap.selectNode(map.island(lands == 5 ? 4 : 7));
        game.RunUntil(() => MapGame.IsOn(map.island(lands == 5 ? 4 : 7)), "it walks");
    }

    /// <summary>
    /// The distance is what the drum still has to drift when he jumps: at 250 he falls back to the
    /// shore, at 75 or less he is in the level.
    /// </summary>
    [Theory]
    [InlineData(250, false)]
    [InlineData(75, true)]
    [InlineData(0, true)]
    public void Whoever_lands_on_the_drum_is_safe_though_it_still_drifts(float away, bool isSafe)
    {
        var drum = CameraFlashContainers.instance.backFxVisual.getChildByName("anim_Node_ComeInScreen")!;
        var (place, shore) = (map.nodeIslandLevel1.x, map.island(2));
        map.logicNavigateInMap.selectNode(shore);
        game.RunUntil(() => MapGame.IsOn(shore), "it waits");
        game.RunUntil(() => place - drum.x <= away, "it comes");
        map.logicNavigateInMap.NavigateInStorySelect(false);
        // He has to leave the shore first; otherwise the next wait would end at once, as he still
        // stands on it.
        game.Run(30);
        game.RunUntil(() => UI_Map.current == null || MapGame.IsOn(shore), "the level, or the shore");
        // No current map means that the level has begun.
        Assert.Equal(isSafe, UI_Map.current == null);
    }

    [Fact]
    public void A_hit_throws_the_boat_back_and_a_jump_takes_it_over()
    {
        map.StartBoat();
        game.Run(120);
        var (boat, enemy) = (map.boat, map.allEnemies.allChilds[^1]);
        Assert.True(boat.isSteered && map.CanPause());
        // At the same height and 20 to the right it is a hit. The race goes left, so a positive
        // speed throws the boat back.
        boat.setPos(enemy.x + 20, enemy.y);
        game.Run(1);
        Assert.False(boat.isSteered);
        Assert.True(boat.physicComponent!.vx > 0);
        game.Run(31);
        Assert.True(boat.isSteered);
        // 120 above the enemy it passes over. The old fall speed is cleared, or it could drop the
        // boat onto the enemy within the step.
        boat.setPos(enemy.x, enemy.y - 120);
        boat.physicComponent.vy = 0;
        game.Run(1);
        Assert.True(boat.isSteered);
    }

    /// <summary>Full speed, and a jump before each thing that looks out of the wax: nobody needs luck.</summary>
    [Fact]
    public void Whoever_jumps_in_time_wins_the_race_unhurt()
    {
        // How far ahead a thing is noticed, and the height above which it needs no jump.
        const int SOON = 230, LOW = -60;
        map.StartBoat();
        game.Run(60);
        var (boat, hits, steps, wasSteered) = (map.boat, 0, 0, true);
        // The controller must not overwrite the stick and the jump that the loop below sets.
        boat.boatControl.isListenToController = false;
        game.RunUntil(() =>
        {
            boat.boatControl.moveInput.setTo(-1, 0);
            boat.boatControl.DEBUG_isAlwaysJump = false;
            // A part's position is relative to its enemy, so both are subtracted. The boat goes
            // left, and a result between 0 and 230 means the part is close ahead; with the boat at
            // 1000, the enemy at 800 and the part at 20, it is 180.
            foreach (var enemy in map.allEnemies.allChilds)
                for (var hit = enemy.firstChild; hit != null; hit = hit.nextSibling)
                    boat.boatControl.DEBUG_isAlwaysJump |= boat.px - enemy.x - hit.x is > 0 and < SOON && hit.y > LOW;
            // Only the step in which the steering is lost counts, so one hit is not counted again
            // while the boat reels. At the goal the control itself is disabled, which is no hit.
            if (wasSteered && !boat.isSteered && boat.boatControl.enabled) hits++;
            wasSteered = boat.isSteered;
            steps++;
            return !boat.boatControl.enabled;
        }, "the mountain");
        Assert.Equal(0, hits);
        Assert.InRange(steps, 900, 1500);
    }

    /// <summary>
    /// The volume goes from 1 down to 0.25 with the share of the way left: half gives 0.25 + 0.75 *
    /// 0.5 = 0.625. More than the whole way stays at 1, and a way of 0 gives 0.25.
    /// </summary>
    [Theory]
    [InlineData(-100, -100, 1)]
    [InlineData(-50, -100, 0.625)]
    [InlineData(0, -100, 0.25)]
    [InlineData(-300, -100, 1)]
    [InlineData(0, 0, 0.25)]
    public void The_race_gets_quieter_and_never_silent(float left, float way, float volume) =>
        Assert.Equal(volume, LogicMapVolcan_Entry_BoatMusicFade.getVolume(left, way), 4f);

    [Fact]
    public void Rain_sounds_duller_inside_the_mountain()
    {
        var rain = map.logicRainFade;
        rain.startRain();
        var outside = rain.sfxRainOutside;
        // A second start must keep the running loop, or two would sound at once.
        rain.startRain();
        Assert.Same(outside, rain.sfxRainOutside);
        game.Run(220);
        Assert.Equal((0.75f, 0.25f), (rain.sfxRainOutside!.sfxView.volume, rain.sfxRainInside!.sfxView.volume));
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.nodeMountain.getLast()!);
        game.Run(2);
        // The two volumes add up to 1 at both places: 0.75 and 0.25 outside, 0 and 1 inside.
        Assert.Equal((0f, 1f), (rain.sfxRainOutside.sfxView.volume, rain.sfxRainInside.sfxView.volume));
        rain.fadeOut();
        game.Run(125);
        Assert.True(outside!.destroyed);
    }

    [Fact]
    public void The_dark_follows_the_hero_into_the_tunnel_and_out_again()
    {
        // The node is chosen again at each check, so a choice made while the hero cannot take it
        // yet is not lost.
        void walk(int to) => game.RunUntil(() =>
        {
            map.logicNavigateInMap.selectNode(map.mountain(to));
            return MapGame.IsOn(map.mountain(to));
        }, "it walks");
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.mountain(0));
        game.Run(2);
        var shadow = map.endTunnelShadow;
        // The dark is made only when it is first needed; afterwards the same one is faded in and
        // out.
        Assert.Null(shadow.darkHole);
        walk(1);
        var hole = shadow.darkHole;
        walk(2);
        game.Run(60);
        Assert.Equal(0.33f, hole!.renderComponent!.animView.anim!.alpha, 0.01f);
        walk(1);
        game.Run(60);
        Assert.Equal(0, hole.renderComponent.animView.anim.alpha, 0.01f);
        Assert.Same(hole, shadow.darkHole);
        // the pillar stands
        Assert.False(map.metaMapGraph.hasLinkEnabledBetween(map.mountain(2), map.mountain(3)));
    }

    [Fact]
    public void A_shaft_goes_round_in_both_directions_and_changes_smoothly()
    {
        var clip = map.get("lavaPlantBridge_02");
        // Only the shaft may move the clip, so its own playing is stopped.
        clip.stop();
        var shaft = new LogicMapVolcan_Elevator_BG(clip);
        var last = clip.totalFrames;
        int[] run(int steps) => [.. Enumerable.Range(0, steps).Select(_ =>
        {
            shaft.update();
            return clip.currentFrame;
        })];
        Assert.Equal([2, 3, 4], run(3));
        // The first and the last frame count as one place: forwards, the last but one is followed
        // by 1, so a round has one step fewer than the clip has frames.
        Assert.Equal([last - 1, 1, 2], run(last - 3)[^3..]);
        shaft.spd = -1;
        // Backwards from 2 the same place is shown as the last frame instead of 1.
        Assert.Equal([last, last - 1, last - 2], run(3));
        shaft.GotoSpeed(1);
        var speeds = Enumerable.Range(0, 12).Select(_ =>
        {
            shaft.update();
            return shaft.spd;
        }).ToArray();
        // The turn from -1 to 1 takes about eight to eleven updates, and the sorted comparison
        // shows that the speed never falls on the way.
        Assert.InRange(Array.IndexOf(speeds, 1), 7, 10);
        Assert.Equal(speeds.Order(), speeds);
    }

    [Fact]
    public void Walls_rush_past_a_lift_without_a_gap()
    {
        var walls = map.actor!.addComponent(new LogicMapVolcan_Elevator_ParalaxManager());
        game.Run(1);
        void check()
        {
            for (var step = 0; step < 120; step++)
            {
                game.Run(1);
                // Pieces that leave on one side come back on the other, so they are sorted by
                // height before the gaps are measured.
                var left = walls.allParalax.Take(3).Select(piece => piece.y).Order().ToArray();
                Assert.Equal((790f, 790f), (MathF.Round(left[1] - left[0]), MathF.Round(left[2] - left[1])));
                // The highest piece has to stay at or above 0, or a gap would open at the top.
                Assert.InRange(left[0], -1500, 0);
            }
        }
        check();
        // The lift runs the other way, and the walls must close up just as well; the speed is
        // static and is set back afterwards.
        GameSpeed.speed = -1;
        check();
        GameSpeed.speed = 1;
    }

    [Fact]
    public void Whoever_leaves_while_the_mountain_quakes_does_not_hear_it_any_more()
    {
        // Counts the sound loops that still live on the juke box, which outlasts the map.
        static int loops() => JukeBox.getInstance().components.OfType<JukeboxSfxComponent>().Count(sound => !sound.destroyed);
        var before = loops();
        map.topVolcanBoss.startEarthQuakeSound();
        Assert.Equal(before + 1, loops());
        MainGame.instance.StartMap(ModelMapEnum.MAP_TUTORIAL);
        game.RunUntil(() => MapGame.Map is LogicMapTutorial, "another map");
        Assert.Equal(before, loops());
    }
}
