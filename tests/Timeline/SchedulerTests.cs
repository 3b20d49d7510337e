/*
 * Checks how the scheduler walks through a song's entries in the order in which their warnings
 * begin, and what moves its index. `play` builds the scheduler, `step` sets the music and updates
 * the game, and the cases then compare the living spawns, `indexOfNext` and the music position.
 * Loops and seeks change both the position and the index, so the cases look at the two together.
 */
namespace Qvx.Tests.Timeline;

public class SchedulerTests : SongStage
{
    static MetaSpawn warning(float time, float warning) => entry(ModelSpawnEnum.WARNING, time, warning);
    static MetaSpawn[] warnings(int count, float time) => [.. Enumerable.Range(0, count).Select(_ => warning(time, 0))];

    [Fact]
    public void An_entry_appears_when_its_warning_starts()
    {
        play(warning(2000, 1000));
        step(999);
        Assert.Equal(0, count<Warning>());
        step(1000);
        Assert.Equal(1, count<Warning>());
        // a second of step time later the band is gone
        for (var i = 0; i < 59; i++) step(1000 + i * 16);
        Assert.Equal(1, count<Warning>());
        step(2000);
        step(2000);
        Assert.Equal(0, count<Warning>());
    }

    /// <summary>As after a rewind, when its warning began before the moment in which the song goes on.</summary>
    [Fact]
    public void A_band_that_comes_late_goes_in_time()
    {
        // The first step falls 100 ms before the strike, so the band gets what is left of its
        // warning: nine more steps, 150 ms, are enough to end it.
        play(warning(2000, 1000));
        step(1900);
        Assert.Equal(1, count<Warning>());
        for (var i = 1; i < 10; i++) step(1900 + i * 16);
        Assert.Equal(0, count<Warning>());
    }

    [Fact]
    public void Of_too_many_at_once_only_the_indispensable_are_made()
    {
        // The boss strikes at 9000, so its log holds nothing but the message.
        var boss = new Witness(entry(ModelSpawnEnum.BOMB, 9000));
        var scheduler = play([.. warnings(60, 1000), message(1000, "hello", "all")]);
        step(1000);
        // 50 of the 60 warnings are made, yet the index passes all 61 entries, so the rest are not
        // caught up later. The message stands last and still arrives.
        Assert.Equal((50, 61, "hello"), (count<Warning>(), scheduler.indexOfNext, boss.read()));
    }

    [Fact]
    public void A_seek_creates_nothing_that_began_before_it()
    {
        var scheduler = play(warning(1000, 0), warning(30_000, 0), warning(30_001, 0));
        // An entry that begins exactly at the target counts as past, so the one at 30000 is
        // skipped and the one at 30001 comes.
        scheduler.putMusicTo(30_000);
        step(30_000);
        Assert.Equal(0, count<Warning>());
        step(30_001);
        Assert.Equal(1, count<Warning>());
        scheduler.putMusicTo(-500);
        Assert.Equal((0, 0), (music.position, scheduler.indexOfNext));
        // A disabled scheduler leaves the music where it is.
        scheduler.enabled = false;
        scheduler.putMusicToWithoutSkipping(700);
        Assert.Equal(0, music.position);
    }

    [Fact]
    public void A_loop_plays_its_stretch_again()
    {
        var heard = new Witness(entry(ModelSpawnEnum.BOMB, 99_000));
        var ahead = message(3000, "d", "all");
        // Strikes at 3000 but begins at 500, before the loop. It therefore sorts ahead of "b", and
        // the loop passes it over like "a".
        ahead.getTimeline().setWarning(2500);
        var scheduler = play(message(500, "a", "all"), message(1000, "b", "all"), message(2000, "c", "all"), ahead);
        scheduler.logicLoop = scheduler.actor!.addComponent(new LogicLoopMusic(scheduler, 800, 2000));
        step(1999);
        Assert.Equal("b", heard.read());
        // 100 too far counts for the next turn
        step(2100);
        // The entry at the end of the loop is played before the jump back. The loop is 1200 long,
        // so 2100 becomes 900, and index 2 is "b" after the two entries that begin at 500.
        Assert.Equal(("c", 900, 2), (heard.read(), music.position, scheduler.indexOfNext));
        step(1000);
        Assert.Equal("b", heard.read());
        // One step may cross several turns: 6830 is 6030 past the start, which leaves 30 after
        // five turns.
        step(800 + 1200 * 5 + 30);
        Assert.Equal(830, music.position, 0.01f);

        scheduler.logicLoop.destroyAndRemoveFromActor();
        scheduler.putMusicTo(5000);
        Assert.Equal(4, scheduler.indexOfNext);
    }

    /// <summary>
    /// At 1200 the music is 200 into a half beat of 500, so 300 are left. A position right on a
    /// half beat gives 0, and so does a window without length.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, 1200, 300)]
    [InlineData(0, 1000, 1000, 0)]
    [InlineData(500, 500, 700, 0)]
    public void A_loop_counts_half_beats(float start, float end, float position, float left)
    {
        music.position = position;
        Assert.Equal(left, new LogicLoopMusic(new LogicSpawnCreator(null) { sfxView = music }, start, end).getDistUntilNextHalfBeat());
    }

    [Fact]
    public void A_window_without_length_is_no_loop()
    {
        var scheduler = play(warning(600, 0));
        scheduler.logicLoop = scheduler.actor!.addComponent(new LogicLoopMusic(scheduler, 500, 500));
        step(700);
        Assert.Equal((1, 700), (count<Warning>(), music.position));
    }

    [Fact]
    public void Ignored_types_are_passed_over()
    {
        var scheduler = play(warning(100, 0));
        scheduler.addToIgnoreList(ModelSpawnEnum.WARNING);
        step(100);
        Assert.Equal((0, 1), (count<Warning>(), scheduler.indexOfNext));
    }

    [Fact]
    public void A_type_without_a_class_leaves_the_song_playing()
    {
        play(entry(ModelSpawnEnum.BOSS_SPIDER, 100), warning(100, 0));
        step(100);
        Assert.Equal(1, count<Warning>());
    }

    /// <summary>
    /// The first hundred steps are a warm-up, so that one-time allocations stay out of the measured
    /// hundred. The 20 spawns are in their warning throughout and the entry lies far ahead, so
    /// nothing is created meanwhile.
    /// </summary>
    [Fact]
    public void A_steady_song_allocates_nothing()
    {
        play(warning(1_000_000, 0));
        for (var i = 0; i < 20; i++) new Witness(entry(ModelSpawnEnum.BOMB, 900_000, 900_000));
        for (var i = 0; i < 100; i++) step(i);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 100; i < 200; i++) step(i);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
