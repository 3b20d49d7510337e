/*
 * Follows single spawns through warning, strike and outro, and checks how they are placed,
 * replaced, retyped and pooled. A `Witness` logs its strike and outro, so a case moves the music
 * with `step` and compares the log with what the spawn's `timeline` reports. Most cases leave out
 * the scheduler and create the spawn themselves.
 */
namespace Qvx.Tests.Timeline;

public class SpawnTests : SongStage
{
    [Fact]
    public void The_music_leads_a_spawn_through_its_phases()
    {
        // One ms before the warning, which runs from 4000 to the strike at 5000. The outro mark
        // follows at 5500.
        music.position = 3999;
        var spawn = new Witness(entry(ModelSpawnEnum.BOMB, 5000, 1000, 500));
        var clock = spawn.timeline;
        Assert.True(clock.isBeforeWarning() && clock.isBeforeWarningOrAfterOutro());
        step(4000);
        Assert.True(clock.isInWarningTime() && !clock.isBeforeWarning());
        step(4999);
        // One ms of the 1000 is left, hence 0.001.
        Assert.Equal(("", 1, 0.001f), (spawn.read(), clock.getTimeLeftWarning(), clock.getTimeLeftWarningPrct()));
        step(5000);
        Assert.Equal(("strike", true), (spawn.read(), clock.isInIdleTime()));
        step(5499);
        Assert.Equal(("", 499), (spawn.read(), clock.getTimeSinceStrike()));
        step(5500);
        step(5600);
        // Two steps lie past the mark, but the outro is logged once.
        Assert.Equal(("outro", true, 0), (spawn.read(), clock.isIdleTimeComplete(), clock.getTimeLeftOutroPrct()));
    }

    /// <summary>
    /// Marks that one step jumps over are called in their order, and a further step at the same
    /// position does not call them again.
    /// </summary>
    [Fact]
    public void A_jump_over_both_marks_calls_both()
    {
        var spawn = new Witness(entry(ModelSpawnEnum.BOMB, 5000, 1000, 500));
        step(9000);
        Assert.Equal("strike outro", spawn.read());
        step(9000);
        Assert.Equal("", spawn.read());
    }

    [Fact]
    public void A_spawn_without_an_entry_leaves_the_others_alone()
    {
        // A spawn made without an entry starts from the shared `NULL_META`. Applying parameters
        // has to give it an entry of its own, because a write into the shared one would reach the
        // other spawns that use it.
        var before = Json.Write(MetaSpawn.NULL_META.metaParams.encode());
        var spawn = new SpawnMessage();
        spawn.applyParams(message(700, "text", "target").metaParams);
        Assert.Equal(before, Json.Write(MetaSpawn.NULL_META.metaParams.encode()));
        Assert.Equal("text", spawn.metaSpawn.metaParams.getString(ModelParamEnum.TEXT));
    }

    /// <summary>
    /// The shares are 0 here, where a plain division by the length would give NaN.
    /// </summary>
    [Fact]
    public void A_phase_without_length_has_nothing_left()
    {
        var clock = new Witness(entry(ModelSpawnEnum.BOMB, 5000)).timeline;
        Assert.Equal((0, 0), (clock.getTimeLeftWarningPrct(), clock.getTimeLeftOutroPrct()));
    }

    /// <summary>
    /// The spawn destroys itself inside its own strike callback and a child is created right there.
    /// With no outro length the parent's outro mark is passed in the same step, yet the parent logs
    /// the strike alone. The child must keep its outro callback, which fires once the music has
    /// passed 5000.
    /// </summary>
    [Fact]
    public void A_spawn_that_ends_at_its_strike_hands_its_clock_on_unharmed()
    {
        Witness child = null!;
        var spawn = new Witness(entry(ModelSpawnEnum.BOMB, 1000));
        spawn.onStrike = () =>
        {
            spawn.destroy();
            child = new Witness(entry(ModelSpawnEnum.BOMB, 0, 0, 5000));
        };
        step(2000);
        Assert.Equal("strike", spawn.read());
        Assert.NotNull(child.timeline.callbackOnOutro);
        step(6000);
        Assert.Equal("strike outro", child.read());
    }

    [Fact]
    public void A_newcomer_may_replace_others_by_name_or_by_class()
    {
        var first = new Witness(entry(ModelSpawnEnum.BOMB, 1000, name: "boss"));
        var other = new Witness(entry(ModelSpawnEnum.BOMB, 1000, name: "bg"));
        var next = entry(ModelSpawnEnum.BOMB, 2000, name: "boss");
        next.getTimeline().modelUnique = ModelTimelineUniqueEnum.DESTROY_NAME;
        var second = new Witness(next);
        // The newcomer carries the same name as the spawn it removes and has to spare itself.
        Assert.True(first.destroyed && !other.destroyed && !second.destroyed);

        var last = entry(ModelSpawnEnum.BOMB, 2000);
        last.getTimeline().modelUnique = ModelTimelineUniqueEnum.DESTROY_CLASS;
        new Witness(last);
        // By class the name does not matter: "bg" and the second "boss" both go, and the newcomer
        // alone remains.
        Assert.Equal(1, count<Witness>());
    }

    [Fact]
    public void A_spawn_stands_where_its_entry_says()
    {
        var placed = entry(ModelSpawnEnum.BOMB, 1000);
        placed.metaParams.setX(740);
        placed.metaParams.getPosition()!.yUsed = false;
        CameraFlash.mainCamera.setPos(1000, 2000);
        var spawn = new Witness(placed);
        // 740 lies 100 right of 640 and is added to the camera's 1000. The unused y gives 0 and
        // does not take the camera's 2000.
        Assert.Equal((1100, 0), (spawn.px, spawn.py));

        spawn.skipWarningTime();
        var anotherType = new MetaSpawnParamGroup(ModelSpawnEnum.WALL);
        spawn.applyParams(anotherType);
        Assert.Same(ModelSpawnEnum.WALL, spawn.metaSpawn.metaParams.modelSpawn);
    }

    [Fact]
    public void A_child_warns_as_long_as_its_type_does()
    {
        music.position = 500;
        var parent = new Witness(entry(ModelSpawnEnum.BOMB, 1000));
        parent.previewMode();
        var child = new Witness(entry(ModelSpawnEnum.BOMB, 0));
        child.syncWithMusic(ModelSpawnEnum.BEAM_ON_CAMEDGE, parent);
        // The type warns for 2000 ms, so the strike falls at 500 + 2000. The child is off the
        // music like its parent, which is in preview mode.
        Assert.Equal((2500, false), (child.metaSpawn.getTimeline().time(), child.timeline.basedOnJukebox));
        // off the music it starts at its warning, whatever the music does
        music.position = 90_000;
        Assert.Equal(500, child.timeline.getTimeMs());
        for (var i = 0; i < 60; i++) EngineTime.Advance();
        // 60 steps add one second of step time to the 500, while the music stands at 90000.
        Assert.Equal(1500, child.timeline.getTimeMs(), 0.1f);
    }

    [Fact]
    public void Spare_spawns_come_back_oldest_first()
    {
        Witness first = new(entry(ModelSpawnEnum.BOMB, 0)), second = new(entry(ModelSpawnEnum.BOMB, 0));
        SpawnPoolManager.PoolSpawn(typeof(Witness), first);
        SpawnPoolManager.PoolSpawn(typeof(Witness), second);
        Assert.Equal(2, SpawnPoolManager.PoolManagerSize());
        Assert.Same(first, SpawnPoolManager.UnpoolSpawn(typeof(Witness)));
        // `second` is still in the pool at this point, so the null below shows that it was
        // cleared.
        SpawnPoolManager.ClearPools();
        Assert.Null(SpawnPoolManager.UnpoolSpawn(typeof(Witness)));
    }
}
