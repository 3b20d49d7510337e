/*
 * Covers the industry maps: pistons, saws, plants, music, the belt, the wheel and the layers of
 * the sky. Some tests use the set-up callback of MapGame to build a single part on a bare map, and
 * keep it in a local variable to drive it directly. Others open the finished map and play it with
 * keys, or by leaving the hero alone. In both cases time passes only through Run, RunUntil and key
 * presses, so the limits given in steps are part of what is checked.
 */
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

/// <summary>What the maps of the works share.</summary>
public class IndustryTests
{
    [Fact]
    public void Two_pistons_throw_the_hero_back_once_to_the_node_it_came_from()
    {
        LogicMapIndustry_CollisionWithEnemies hazards = null!;
        // The callback runs while the map is being set up, so hazards is filled in before the
        // constructor returns.
        using var game = new MapGame(Map.MAP_PROMO_SANDBOX, map =>
        {
            var trail = map.createTrailOfNodeWithPrefix("nodeCavern");
            map.metaMapGraph.startingNode = trail.getFirst();
            hazards = map.actor!.addComponent(new LogicMapIndustry_CollisionWithEnemies(map));
            // a clip that stands in the middle of the way, twice
            var place = map.clip.getChildByName("nodeCavern1")!;
            hazards.addCol(place);
            hazards.addCol(place);
        });
        var (first, second) = (MapGame.Node("nodeCavern0"), MapGame.Node("nodeCavern1"));
        var throws = 0;
        // Both pistons are switched off before the hero is put on top of them; a disabled one must
        // not hit even at distance zero.
        hazards.allCols[0].enabled = hazards.allCols[1].enabled = false;
        MapGame.Hero.setPos(second.x, second.y);
        game.Run(3);
        Assert.False(hazards.hit);

        game.RunUntil(() => MapGame.IsOn(first), "it stands where it began");
        hazards.allCols[0].enabled = hazards.allCols[1].enabled = true;
        game.Press(Key.Right);
        game.RunUntil(() => hazards.hit, "it is hit", 60);
        // Squares are compared, so this means between 30 and 80 from the middle of the piston:
        // near enough to touch, but hit before the hero reaches the node.
        Assert.InRange(MyMath.distSquared(MapGame.Hero.px, MapGame.Hero.py, second.x + 1, second.y + 1), 30 * 30, 80 * 80);
        game.RunUntil(() =>
        {
            // Counts the throws that are on the hero at the same moment. Two pistons in one place
            // would add two if the first hit did not shut out the second.
            throws = Math.Max(throws, MapGame.Hero.components.OfType<LogicArcMove>().Count());
            return !hazards.hit;
        }, "it lands", 200);
        Assert.Equal(1, throws);
        game.RunUntil(() => MapGame.IsOn(first), "it may go on", 30);
    }

    [Fact]
    public void Neighbouring_saws_work_in_turns_and_plants_wait_for_their_beat()
    {
        LogicMapIndustry_DecoSyncWithMusicIndustry deco = null!;
        LogicIndustryEntryPlantGroup plants = null!;
        var dropped = 0;
        using var game = new MapGame(Map.MAP_INDUSTRY_PART2, map =>
        {
            map.metaMapGraph.startingNode = map.createAndAddNode("nodeSecured0");
            deco = new LogicMapIndustry_DecoSyncWithMusicIndustry(map, null);
            deco.createAllSaw((MovieClip)map.clip.getChildByName("pistonGroup1Mc")!);
            plants = map.actor!.addComponent(new LogicIndustryEntryPlantGroup(map.clip)
            {
                wait = 5, everyStepOf = 2, modelAnim = ModelFlashAnimationEnum.FX_PLANT_INDUSTRY_PART2_0, onCreatePlant = new Callback(() => dropped++),
            });
        });
        int frame(int saw) => deco.allSaw[saw].visual.currentFrame;
        deco.onBeat();
        // The beat puts neighbours in opposite halves of their turn, and the next beat swaps them.
        Assert.Equal((1, LogicMapIndustryDeco_Saw.SECOND_HALF), (frame(0), frame(1)));
        deco.onBeat();
        Assert.Equal((LogicMapIndustryDeco_Saw.SECOND_HALF, 1), (frame(0), frame(1)));

        // With everyStepOf = 2 the first beat drops nothing and the second one does, after its
        // wait of 5; the ten steps leave room for that.
        plants.onBeat();
        game.Run(10);
        Assert.Equal(0, dropped);
        plants.onBeat();
        game.Run(10);
        Assert.Equal(1, dropped);
        plants.onBeat();
        plants.onBeat();
        // The fourth beat was due to drop a plant, but the group is switched off while the wait
        // still runs, so the count stays at 1.
        plants.enabled = false;
        game.Run(10);
        Assert.Equal(1, dropped);
    }

    /// <summary>
    /// The level rises evenly from min to max: -830 is 2170 past -3000, half of the 4340 in all,
    /// which gives 0.5. The short way from 0 to 1000 is at full volume from its first point.
    /// </summary>
    [Theory]
    [InlineData(-3000, -3000, 1340, 0)]
    [InlineData(-830, -3000, 1340, 0.5f)]
    [InlineData(1340, -3000, 1340, 1)]
    // a way too short to have a quiet end
    [InlineData(0, 0, 1000, 1)]
    public void The_ride_begins_in_silence_and_ends_at_full_volume(float x, float min, float max, float level) =>
        Assert.Equal(level, LogicMapIndustry_MusicFadeBasedOnBoat.getLevel(x, min, max), 2);

    [Fact]
    public void Music_that_fades_away_begins_anew_for_whoever_wants_it_again()
    {
        using var game = new MapGame(Map.MAP_PROMO_SANDBOX);
        var row = ModelStoryCheckpointEnum.MUSIC_STORY_AMBIANCE_INDUSTRY;
        var music = LogicMap_Music.create(row);
        music.playIfStopped();
        game.RunUntil(() => music.getPosition() > 500, "it plays");
        // Either call must be enough to save music that is already fading out.
        foreach (var want in new Action[] { music.fadeIn, music.playIfStopped })
        {
            music.fadeToDestroy(30);
            game.Run(10);
            // Ten steps into a fade of 30 the music still exists, and asking for the same row
            // gives back that very object, not a second one playing beside it.
            Assert.Same(music, LogicMap_Music.create(row));
            want();
            // Far beyond the 30 steps of the fade, so a destruction that was still pending would
            // have happened by now.
            game.Run(200);
            Assert.False(music.destroyed);
            Assert.Equal(1, music.getVolume(), 2);
        }
        music.fadeToDestroy(30);
        game.Run(40);
        Assert.True(music.destroyed);
    }

    [Fact]
    public void Who_holds_the_direction_gets_out_and_who_is_caught_gets_a_shorter_and_slower_belt()
    {
        using var game = new MapGame(Map.MAP_INDUSTRY_PART2);
        var map = (LogicMapIndustry_Part2)MapGame.Map;
        var belt = map.logicTrashGameplay;
        var heaps = belt.logicTrashGroup.nodeFx;
        (int Heaps, float Speed) now() => (heaps.Count, belt.speed);
        Assert.Equal((17, 6f), now());
        Assert.All(heaps[..5], heap => Assert.Equal(ModelFlashAnimationEnum.FX_INDUSTRY_PART2_NODE_STRUCT_0, heap.modelAnim));
        Assert.True(MapGame.IsOn(heaps[2].metaMapTrail!.getFirst()!));

        // No key is held, so the belt carries the hero back until it is caught.
        game.RunUntil(() => belt.numDeath == 1, "it stands still and is caught", 600);
        game.RunUntil(() => MapGame.Navigation.enabled, "everything has run back", 600);
        // One death takes away one heap of 17 and one unit of speed. The 16 that remain have 15
        // gaps between them, hence the count of jumps below.
        Assert.Equal((16, 5f), now());
        // nothing is left of the heaps that are gone
        Assert.Equal(heaps.Count - 1, map.logicEnterNodes.enterNodes.toArray().OfType<LogicJumpFromNodes>().Count());

        // The last node of the last heap is where the belt ends; reaching it with Right held must
        // cost no further death.
        var spring = heaps[^1].metaMapTrail!.getLast()!;
        Input.Send(Key.Right, true);
        game.RunUntil(() => MapGame.IsOn(spring), "it has run to the spring");
        Input.Send(Key.Right, false);
        Assert.Equal(1, belt.numDeath);
        game.Press(Key.Up);
        game.RunUntil(() => LogicMapIndustry_Part2.isBeltDone, "somebody catches it", 600);

        // The number of deaths decides both values, and setSpeed works them out again. Four deaths
        // give 10 heaps, and seven still give 10, so the length stops shrinking there while the
        // speed goes on from 3.5 to 3.
        foreach (var (deaths, expected) in new[] { (2, (14, 4.5f)), (4, (10, 3.5f)), (7, (10, 3f)) })
        {
            belt.numDeath = deaths;
            belt.setSpeed(1);
            Assert.Equal(expected, (belt.TRAIL_LENGTH, belt.speed));
        }
    }

    [Fact]
    public void Who_slips_through_between_the_saws_is_caught_once_and_begins_again()
    {
        using var game = new MapGame(Map.MAP_INDUSTRY_PART2);
        var belt = ((LogicMapIndustry_Part2)MapGame.Map).logicTrashGameplay;
        var saws = belt.logicSawGroup;
        game.RunUntil(() => belt.enabled, "the belt rolls");
        game.Run(1);
        // far enough for all of them to have him in the same step
        var behind = saws.logicSaws.Min(saw => saw.pos.x) - 400;
        // With the saws off, the belt can take the hero 400 past the leftmost of them unharmed,
        // which the check for zero deaths confirms.
        saws.enableAll(false);
        game.RunUntil(() => MapGame.Hero.px < behind, "it carries him past the blades");
        Assert.Equal(0, belt.numDeath);

        // Switched on with the hero behind them all, several saws may catch it in one step, and
        // that must count as one death.
        saws.enableAll(true);
        game.RunUntil(() => belt.numDeath > 0, "they have him", 60);
        game.RunUntil(() => MapGame.Navigation.enabled, "everything has run back", 600);
        Assert.Equal(1, belt.numDeath);
        Assert.True(MapGame.IsOn(belt.logicTrashGroup.nodeFx[2].metaMapTrail!.getFirst()!));
    }

    [Fact]
    public void The_wheel_that_lets_nobody_off_turns_without_music_too()
    {
        using var game = new MapGame(Map.MAP_INDUSTRY_PART1);
        var map = (LogicMapIndustry_Part1)MapGame.Map;
        // Without spawns from the song no beat reaches the wheel, so it has to turn by itself.
        map.logicMusicIndustry.enableSpawnDetect(false);
        map.jumpWheel_02.onLandWheel();
        game.Run(500);
        // Landing does not start the wheel at once: it still rests after 500 steps, and the next
        // map must follow within 1000 more.
        Assert.False(map.jumpWheel_02.startRotation);
        game.RunUntil(() => UI_Map.current?.logicMap is LogicMapIndustry_Part2, "it has thrown everybody out", 1000);
    }

    [Fact]
    public void Spikes_fly_between_the_sky_and_the_clouds_until_the_press_has_a_sky_of_its_own()
    {
        using var game = new MapGame(Map.MAP_INDUSTRY_PART5);
        var layers = CameraFlashContainers.instance;
        var sky = layers.container!.firstChild!;
        // Children of a container are drawn in order, so the spikes' layer, right after the sky,
        // lies in front of it and behind whatever comes later.
        Assert.Same(layers.mapBackVisual, sky.nextSibling);
        Assert.True(sky.visible && layers.mapBackVisual.firstChild != null);

        MetaGameProgress.instance.metaStoryProgress.lastEnteredSong = ModelStoryCheckpointEnum.TOWER_BOSS_2;
        UI_Map.current!.SwitchMap(Map.MAP_INDUSTRY_PART5, 0);
        // The old map is kept for comparison, because it also has its navigation enabled and would
        // end the wait below before the new one has opened.
        var first = MapGame.Map;
        game.RunUntil(() => UI_Map.current?.logicMap is { logicNavigateInMap.enabled: true } map && map != first, "it opens again");
        Assert.False(CameraFlashContainers.instance.container!.firstChild!.visible);

        // its song runs backwards, and begins anew
        var song = ((LogicMapIndustry_Part5)MapGame.Map).logicMusic.logicMusicGlitched.musicComponent!.sfxViewDynamic;
        Assert.True(song.playbackSpeed < 0);
        // So close to the beginning that 30 steps backwards run past zero; the position must then
        // be found near the far end, not stuck at the start.
        song.position = 100;
        game.Run(30);
        Assert.InRange(song.position, 85_000, 91_000);
    }
}
