/*
 * Ties animation frames, waits and timers to the position of the music. The cases put a spawn
 * around a strike time, move the position with `step` or directly, and compare the frame, progress
 * or callback that results. The last case uses a plain actor without a spawn, where the timer has
 * to count step time.
 */
using Qvx.Tests.Presentation;

namespace Qvx.Tests.Timeline;

public class MusicClockTests : SongStage
{
    /// <summary>
    /// The strike is at 2000, the warning starts at 1000 and the outro mark is 2500. The warning
    /// spreads frames 1 to 120 over its length, so 1500 gives 60.5, shown as 61. After the strike
    /// 60 frames a second run up to a cap: 2150 is 120 + 9, and 135 holds until 2500 goes on from
    /// 150.
    /// </summary>
    [Theory]
    [InlineData(900, 1)]
    [InlineData(1000, 1)]
    [InlineData(1500, 61)]
    [InlineData(2000, 120)]
    [InlineData(2150, 129)]
    [InlineData(2250, 135)]
    [InlineData(2499, 135)]
    [InlineData(2500, 150)]
    [InlineData(2600, 156)]
    public void Each_moment_of_the_music_has_its_frame(float time, int frame)
    {
        var spawn = new Witness(entry(ModelSpawnEnum.BOMB, 2000, 1000, 500));
        Assert.Equal(frame, LogicSyncRenderWithTimeline.addToActor(spawn, 120, 135, 150).getFrameOfAnim(time));
    }

    [Fact]
    public void Art_follows_the_music_and_ends_its_spawn()
    {
        var row = new ModelFlashAnimation("TEN", new ModelFla(0, "TEST", true), 1);
        var document = new TestDocument();
        document.add("TEN", [.. Enumerable.Range(1, 10).Select(i => "f" + i)]);
        game.vqzMgr.metaFlaGroup.getMetaFlaFromModel(row.modelFla)!.use(document.record);

        var spawn = show(2000);
        step(1500);
        Assert.Equal(3, spawn.renderComponent!.animView.getCurrentFrame());
        step(2040);
        Assert.Equal(7, spawn.renderComponent.animView.getCurrentFrame());
        // 17 ms past the outro mark is frame 9 + 1.02, beyond the last of the ten.
        step(2517);
        Assert.True(spawn.destroyed);

        // Its warning starts at 8000: being 1000 ms ahead of that is allowed, 1001 is not.
        var left = show(9000);
        step(7000);
        Assert.False(left.destroyed);
        step(6999);
        Assert.True(left.destroyed);

        Witness show(float time)
        {
            var spawn = new Witness(entry(ModelSpawnEnum.BOMB, time, 1000, 500));
            spawn.renderComponent = RenderComponent.addToActor(spawn, CameraFlashContainers.instance.ammoVisual, row);
            LogicSyncRenderWithTimeline.addToActor(spawn, 5, 8, 9);
            return spawn;
        }
    }

    /// <summary>
    /// Progress is held between 0 and 1, also when the music goes back before the start at 10000. A
    /// wait of zero or less counts as done.
    /// </summary>
    [Theory]
    [InlineData(500, "0 0.5 1 1 0")]
    [InlineData(0, "1 1 1 1 1")]
    [InlineData(-5, "1 1 1 1 1")]
    public void A_timer_runs_with_the_music(float wait, string expected)
    {
        music.position = 10_000;
        var timer = new TimerBasedOnMusic(wait, new Witness(entry(ModelSpawnEnum.BOMB, 0)));
        float[] times = [10_000, 10_250, 10_500, 10_900, 9000];
        Assert.Equal(expected, string.Join(' ', times.Select(time =>
        {
            music.position = time;
            return timer.getPrctDone();
        })));
    }

    [Fact]
    public void A_wait_may_outlive_its_actor()
    {
        var spawn = new Witness(entry(ModelSpawnEnum.BOMB, 0));
        entry(ModelSpawnEnum.WARNING, 5000, 5000).AddCreateSpawnCallback(spawn, 300);
        spawn.destroy();
        step(299);
        Assert.Equal(0, count<Warning>());
        step(300);
        step(301);
        Assert.Equal(1, count<Warning>());
        Assert.DoesNotContain(scene.fxManager.actorList, actor => actor.getComponent<TimerBasedOnMusic>() != null);
    }

    [Fact]
    public void Without_a_clock_a_timer_counts_steps()
    {
        var actor = new Actor();
        var called = 0;
        // Five steps of 1/60 s make 83 ms and six make 100, so a wait of 90 ends with the sixth.
        TimerBasedOnMusic.addWaitCallFctToActor(actor, () => called++, 90);
        for (var i = 0; i < 12; i++)
        {
            Assert.Equal(i >= 6 ? 1 : 0, called);
            EngineTime.Advance();
            actor.update();
        }
        Assert.Empty(actor.components);
    }
}
