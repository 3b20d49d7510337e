/*
 * Steps one running game through the land of the feast and checks the bridge crash, the developer
 * starts, the fireworks, the darkening, the rain and the meteors. xUnit builds a new instance for
 * each test case, so the game field opens the map before the test body and Dispose closes it
 * afterwards. The map property asks MapGame again at each use and so follows a switch of maps; a
 * test that needs the former map keeps it in a local first. Effects are found through the scene's
 * actor list, which changes with every step.
 */
namespace Qvx.Tests.Story;

/// <summary>The land of the feast as it is played, from the moment when the hero may go.</summary>
public sealed class ParadiseTests : IDisposable
{
    readonly MapGame game = new(ModelMapEnum.MAP_PARADISE);

    static LogicMapParadise map => (LogicMapParadise)MapGame.Map;
    static IEnumerable<Actor> effects => GameScene.instance.fxManager.actorList;

    public void Dispose()
    {
        // The switches are static and outlive this instance; left on, they would change how the
        // map begins in later tests.
        VersionInfo.isDebug = LogicMapParadise.DEBUG_QUICKBOSS = false;
        LogicMapParadise.DEBUG_QUICKCRASH_BRIDGE_QUIT = LogicMapParadise.DEBUG_QUICKCRASH_BREAK_TREE = false;
        game.Dispose();
    }

    [Fact]
    public void The_bridge_breaks_a_plank_a_step_and_the_hero_flies_back_to_the_island()
    {
        var planks = map.bridge.bridgeCrashes;
        Assert.Equal(80, planks.Count);
        // the feast hums; the bang cuts to the other track
        var music = map.logicMusic;
        game.RunUntil(() => music.musicParadise is { sfxViewDynamic.isPlaying: true }, "the music is there");
        map.bridge.Show();
        map.onCrashBridge();
        // No step has run since the crash, so the cut from one track to the other must happen
        // inside onCrashBridge itself.
        Assert.Equal((false, 51_900f), (music.musicParadise!.sfxViewDynamic.isPlaying, music.musicParadiseBoss!.sfxViewDynamic.position));
        game.Run(20);
        // One plank a step gives about 20 of the 80 after 20 steps. They go from the end of the
        // list, so the last has started while the first still waits.
        Assert.InRange(planks.Count(plank => plank.started), 19, 20);
        Assert.True(planks[^1].started && !planks[0].started);
        map.onCrashPlayer();
        var highest = MapGame.Hero.py;
        var steps = 0;
        // The condition also measures: y grows downwards, so the smallest py is the top of the
        // flight, and steps counts how often it is asked.
        game.RunUntil(() =>
        {
            highest = MathF.Min(highest, MapGame.Hero.py);
            steps++;
            return MapGame.Navigation.currentNode == map.node(8);
        }, "the hero lands");
        Assert.InRange(steps, 125, 129);
        // The top lies 450 above the higher of the two nodes. With nodes at y 300 and 340 it would
        // be -150, give or take 4.
        Assert.Equal(MathF.Min(map.node(13).y, map.node(8).y) - 450, highest, 4f);
        Assert.False(map.metaMapGraph.hasLinkEnabledBetween(map.node(10), map.node(11)));
        // It was at 51,900 at the bang, so a position past 53,000 shows that the track went on
        // during the flight.
        Assert.True(map.bridge.isBroken() && music.musicParadiseBoss.sfxViewDynamic.position > 53_000);
        game.RunUntil(() => planks.All(plank => plank.ended), "all planks are gone");
    }

    [Fact]
    public void Developers_begin_in_the_middle_and_the_music_is_there_again()
    {
        var last = map;
        VersionInfo.isDebug = LogicMapParadise.DEBUG_QUICKBOSS = true;
        UI_Map.current!.SwitchMap(ModelMapEnum.MAP_PARADISE, 0);
        // Without the comparison with the last map the old one could end the wait at once, as its
        // navigation may still be enabled.
        game.RunUntil(() => UI_Map.current.logicMap is { logicNavigateInMap.enabled: true } next && next != last, "the map opens again", 600);
        Assert.True(last.destroyed && MapGame.IsOn(map.node(21)) && map.bridge.isBroken());
        game.RunUntil(() => map.logicMusic.musicParadise is { sfxViewDynamic: { isPlaying: true, volume: > 0.9f } }, "it hums");
    }

    [Theory]
    [InlineData(false, 2600)]
    [InlineData(true, 1600)]
    public void Developers_can_begin_with_the_quarrel_and_get_to_its_end(bool isTree, int longest)
    {
        VersionInfo.isDebug = true;
        if (isTree) LogicMapParadise.DEBUG_QUICKCRASH_BREAK_TREE = true;
        else LogicMapParadise.DEBUG_QUICKCRASH_BRIDGE_QUIT = true;
        UI_Map.current!.SwitchMap(ModelMapEnum.MAP_PARADISE, 0);
        // The start at the tree gets 1600 steps instead of 2600, so it has to skip more of the
        // scene than the start at the bridge.
        game.RunUntil(() => UI_Map.current.modelMap.isEquals(ModelMapEnum.MAP_PARADISE_NEW_GAME), "what is left of it opens", longest);
    }

    /// <summary>Whoever picks it among the chapters wants to see it, however far he came the last time.</summary>
    [Fact]
    public void A_feast_that_begins_anew_opens_again()
    {
        var (last, story) = (map, MetaGameProgress.instance.metaStoryProgress);
        // Saved progress at node 21 would normally put the hero past the opening; a start from the
        // chapter must not follow it.
        story.feastNode = 21;
        NormalLevelScene.StartFromChapter(ModelChapterEnum.CHAPTER_PARADISE_0);
        game.RunUntil(() => UI_Map.current?.logicMap is LogicMapParadise { actor: not null } next && next != last, "the map opens again");
        game.Run(120);
        // The opening is playing: the hero cannot walk yet and its clip has left frame 1.
        Assert.False(MapGame.Navigation.enabled);
        Assert.InRange(map.paradiseAppear.logicFrame.visualMc!.currentFrame, 2, 200);
    }

    [Fact]
    public void Rockets_go_up_in_a_rhythm_of_three()
    {
        var seen = new HashSet<Actor>();
        List<int> starts = [];
        var rockets = map.actor!.addComponent(new LogicMapParadise_Firework());
        for (var step = 0; step < 240; step++)
        {
            game.Run(1);
            // Add is true only for an actor not seen before, so a rocket that stays for many steps
            // is noted once, at its first.
            foreach (var actor in effects)
                if (actor is FxParadiseFirework && seen.Add(actor))
                    starts.Add(step);
        }
        // Each start is paired with the one before it, which gives the gaps. After the first
        // rocket they repeat 10, 25, 75 from the second gap on, a round of 110 steps; all eight
        // starts span 230 of the 240 steps.
        Assert.Equal([10, 10, 25, 75, 10, 25, 75], starts.Skip(1).Zip(starts, (next, last) => next - last));
        rockets.enabled = false;
        // Rockets already on their way need time to end; disabling the component only has to stop
        // new ones.
        game.Run(200);
        Assert.DoesNotContain(effects, actor => actor is FxParadiseFirework);
    }

    /// <summary>
    /// 6900 is halfway, and each channel is halfway too, rounded down: red 0 to 10 gives 5, green
    /// 30 to 15 gives 22 (0x16), blue 35 to 16 gives 25 (0x19).
    /// </summary>
    [Theory]
    [InlineData(6400, 0x001E23)]
    [InlineData(6900, 0x051619)]
    [InlineData(7400, 0x0A0F10)]
    public void It_gets_darker_towards_the_rock_and_stays_dark_after_the_quarrel(float x, uint colour)
    {
        CameraFlash.mainCamera.px = x;
        map.logicBG.update();
        Assert.Equal(colour, MainGame.stage.color);
        // From here the darkest colour must hold wherever the camera is; the two steps show that
        // the next updates do not lighten it again.
        map.logicBG.setDark();
        game.Run(2);
        Assert.Equal(0x0A0F10u, MainGame.stage.color);
    }

    [Fact]
    public void Rain_uses_its_drops_again_and_some_of_it_never_lands()
    {
        int drops() => effects.OfType<FxVolcanoRainDrop>().Count();
        var rain = map.logicRain;
        rain.update();
        Assert.Equal(1, drops());
        rain.enabled = true;
        game.Run(400);
        var most = drops();
        Assert.InRange(most, 5, 60);
        game.Run(400);
        // If drops were made without end, a second 400 steps would about double the count; it may
        // grow by 20 at most.
        Assert.InRange(drops(), 5, most + 20);

        // a drop that is given back twice comes back once
        var given = 0;
        // The callback stands in for the giving back, and counts how often it happens.
        var drop = new FxVolcanoRainDrop(map.fxWater, 90, ModelFlashAnimationEnum.FX_VOLCANO_RAINDROP_ANIM) { m_destroyCallback = _ => given++ };
        drop.destroy();
        drop.destroy();
        Assert.Equal(1, given);
        // left of the minimum it falls through the water
        var camera = CameraFlash.mainCamera;
        camera.setPos(1300, map.fxWater.py);
        camera.updateBounds();
        // The drop starts 5 below the surface at x 1300, left of min at 2000. One update destroys
        // it when hasMinimum is off; with it on, it goes on falling.
        FxVolcanoRainDrop justBelow(bool hasMinimum)
        {
            var low = new FxVolcanoRainDrop(map.fxWater, 90, ModelFlashAnimationEnum.FX_VOLCANO_RAINDROP_ANIM) { hasMinimum = hasMinimum, min = 2000 };
            low.setPos(1300, map.fxWater.getHeightAt(1300) + 5);
            low.update();
            return low;
        }
        Assert.Equal((true, false), (justBelow(false).destroyed, justBelow(true).destroyed));
    }

    [Fact]
    public void Meteors_come_on_every_second_beat_and_splash()
    {
        Meteor[] meteors() => [.. effects.OfType<Meteor>()];
        map.logicMeteor.createRainDropEvery2Shot();
        Assert.Empty(meteors());
        map.logicMeteor.enabled = true;
        // Five beats give three meteors, on the first, third and fifth. The call before enabling
        // has made none.
        for (var beat = 0; beat < 5; beat++) map.logicMeteor.createRainDropEvery2Shot();
        Assert.Equal(3, meteors().Length);
        game.RunUntil(() => meteors().Length == 0, "all have landed");
        Assert.NotNull(map.fxWater.getComponent<LogicFxWaterMapWave>());

        // a blue one turns the water, slice by slice to both sides
        var blue = new FxVolcanoBlueMeteor(map.fxWater, 90);
        float x = map.fxWater.waterSlices[100].px;
        blue.canTransitiontoBlue = false;
        blue.toBlue(x);
        Assert.False(map.fxWater.getSliceAt(x)!.transitionned);
        blue.canTransitiontoBlue = true;
        blue.toBlue(x);
        game.Run(15);
        // Writes slices 97 to 103 as digits, 1 for blue. After 15 steps the middle one, 100, and
        // one neighbour on each side have turned.
        string blues() =>
            string.Concat(Enumerable.Range(97, 7).Select(i => map.fxWater.waterSlices[i].modelAnim.id!.EndsWith("BLUE", StringComparison.Ordinal) ? 1 : 0));
        Assert.Equal("0011100", blues());
    }
}
