using Qvx.Studio;

namespace Qvx.Tests.Story;

/// <summary>The land of the feast as it is played, begun where the bridge breaks.</summary>
public sealed class ParadiseTests : IDisposable
{
    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly SteadyGame game;

    static LogicMapParadise map => (LogicMapParadise)UI_Map.current!.logicMap!;

    public ParadiseTests()
    {
        game = new SteadyGame(host, new("Test", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false }).startUp();
        host.RunSteps(10);
        MetaGameProgress.instance.metaStoryProgress.completeUpToSongAndIncluding(ModelStoryCheckpointEnum.FAKE_SONG_1ST_TRIANGLE_CUTSCENE, true);
        MainGame.instance.StartMap(ModelMapEnum.MAP_PARADISE);
        runUntil(() => UI_Map.current?.logicMap is LogicMapParadise { fxWater.started: true });
        host.RunSteps(300);
    }

    public void Dispose()
    {
        game.Dispose();
        host.Dispose();
    }

    int runUntil(Func<bool> isSo)
    {
        for (var steps = 0; steps < 2000; steps++)
        {
            if (isSo()) return steps;
            host.RunSteps(1);
        }
        throw new TimeoutException();
    }

    [Fact]
    public void The_bridge_breaks_a_plank_a_step_and_the_hero_flies_back_to_the_island()
    {
        var planks = map.bridge.bridgeCrashes;
        Assert.Equal(80, planks.Count);
        map.bridge.Show();
        map.onCrashBridge();
        host.RunSteps(20);
        Assert.InRange(planks.Count(plank => plank.started), 19, 20);
        Assert.True(planks[^1].started && !planks[0].started);
        map.onCrashPlayer();
        var hero = map.actorMapLogic.heroCursor;
        var highest = hero.py;
        var steps = runUntil(() =>
        {
            highest = MathF.Min(highest, hero.py);
            return map.logicNavigateInMap.currentNode == map.node(8);
        });
        Assert.InRange(steps, 125, 128);
        Assert.Equal(MathF.Min(map.node(13).y, map.node(8).y) - 450, highest, 4f);
        Assert.False(map.metaMapGraph.hasLinkEnabledBetween(map.node(10), map.node(11)));
        Assert.True(map.bridge.isBroken());
        runUntil(() => planks.All(plank => plank.ended));
    }

    [Fact]
    public void Rockets_go_up_in_a_rhythm_of_three()
    {
        var seen = new HashSet<Actor>();
        List<int> starts = [];
        map.startFirework();
        for (var step = 0; step < 240; step++)
        {
            host.RunSteps(1);
            foreach (var actor in GameScene.instance.fxManager.actorList)
                if (actor is FxParadiseFirework && seen.Add(actor))
                    starts.Add(step);
        }
        Assert.Equal([10, 10, 25, 75, 10, 25, 75], starts.Skip(1).Zip(starts, (next, last) => next - last));
        map.stopFirework();
        seen.Clear();
        host.RunSteps(200);
        Assert.DoesNotContain(GameScene.instance.fxManager.actorList, actor => actor is FxParadiseFirework);
    }

    [Theory]
    [InlineData(6400, 0x001E23)]
    [InlineData(6900, 0x051619)]
    [InlineData(7400, 0x0A0F10)]
    public void It_gets_darker_towards_the_rock_and_stays_dark_after_the_quarrel(float x, uint colour)
    {
        CameraFlash.mainCamera.px = x;
        map.logicBG.update();
        Assert.Equal(colour, MainGame.stage.color);
        map.logicBG.setDark();
        host.RunSteps(2);
        Assert.Equal(0x0A0F10u, MainGame.stage.color);
    }

    [Fact]
    public void Rain_uses_its_drops_again_and_some_of_it_never_lands()
    {
        int drops() => GameScene.instance.fxManager.actorList.OfType<FxVolcanoRainDrop>().Count();
        var rain = map.logicRain;
        rain.update();
        Assert.Equal(1, drops());
        rain.enabled = true;
        host.RunSteps(400);
        var most = drops();
        Assert.InRange(most, 5, 60);
        host.RunSteps(400);
        Assert.InRange(drops(), 5, most + 20);

        // a drop that is given back twice comes back once
        var given = 0;
        var drop = new FxVolcanoRainDrop(map.fxWater, 90, ModelFlashAnimationEnum.FX_VOLCANO_RAINDROP_ANIM) { m_destroyCallback = _ => given++ };
        drop.destroy();
        drop.destroy();
        Assert.Equal(1, given);
        // left of the minimum it falls through the water
        var camera = CameraFlash.mainCamera;
        camera.setPos(1300, map.fxWater.py);
        camera.updateBounds();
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
        Meteor[] meteors() => [.. GameScene.instance.fxManager.actorList.OfType<Meteor>()];
        map.logicMeteor.createRainDropEvery2Shot();
        Assert.Empty(meteors());
        map.logicMeteor.enabled = true;
        for (var beat = 0; beat < 5; beat++) map.logicMeteor.createRainDropEvery2Shot();
        Assert.Equal(3, meteors().Length);
        runUntil(() => meteors().Length == 0);
        Assert.NotNull(map.fxWater.getComponent<LogicFxWaterMapWave>());

        // a blue one turns the water, slice by slice to both sides
        var blue = new FxVolcanoBlueMeteor(map.fxWater, 90);
        float x = map.fxWater.waterSlices[100].px;
        blue.canTransitiontoBlue = false;
        blue.toBlue(x);
        Assert.False(map.fxWater.getSliceAt(x)!.transitionned);
        blue.canTransitiontoBlue = true;
        blue.toBlue(x);
        host.RunSteps(15);
        string blues() => string.Concat(Enumerable.Range(97, 7).Select(i => map.fxWater.waterSlices[i].modelAnim.id!.EndsWith("BLUE", StringComparison.Ordinal) ? 1 : 0));
        Assert.Equal("0011100", blues());
    }
}
