/*
 * Writes short levels on a LevelSheet and checks the spawn entries that come out. Calls give
 * places in beats, and Write turns them into milliseconds and sorts them. The test score has 120
 * beats a minute, so a beat is 500 ms, and its second section starts at bar 4, which is beat 16.
 * The last tests go through real songs and the translations.
 */
using Qvx.Assets;
using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Tests.Content;

public class LevelSheetTests
{
    readonly LevelSheet level = new(new Score
    {
        Name = "TEST", Bpm = 120,
        Sections = [new Section("first", SectionKind.Verse, 0, 4, 0.5f), new Section("second", SectionKind.Drop, 4, 4, 1)]
    });

    public LevelSheetTests() => GameStatics.reset();

    /// <summary>
    /// Writes the level anew on every call, and fails unless there is exactly one entry.
    /// </summary>
    MetaSpawnParamGroup only() => Assert.Single(level.Write().allSpawnsInOrder!).metaParams;

    [Fact]
    public void Patterns_run_through_their_section()
    {
        // A bar has 16 signs, four to a beat. The pattern gives 16, 18 and 23, and since it is two
        // bars long, it starts again at 24.
        Assert.Equal([16, 18, 23, 24, 26, 31], level.Hits(level["second"], "x.......x.......|............x...").Select(hit => hit.Beat));
        Assert.Equal([20], level.Hits(level["second"], "x...............", fromBar: 1, bars: 1).Select(hit => hit.Beat));
    }

    [Fact]
    public void Entries_stand_in_the_order_of_their_creation_and_strike_on_the_beat()
    {
        level.Hole(8, 640, 360, warn: 1);
        level.Beam(10, Side.DOWN, 100, warn: 8, hold: 1);
        var entries = level.Write().allSpawnsInOrder!;
        Assert.Equal([0, 1], entries.Select(entry => entry.idInSong));
        // The beam was added second but comes first: its warning starts at beat 10 - 8 = 2, that
        // of the hole at 8 - 1 = 7.
        var beam = entries[0].getTimeline();
        Assert.Equal((5000, 4000, 500), (beam.time(), beam.warningAsNumber(), beam.outroAsNumber()));
    }

    [Fact]
    public void Nothing_is_announced_before_the_song_begins()
    {
        level.Beam(2, Side.DOWN, 100, warn: 8);
        // Beat 2 is at 1000 ms, and a warning of 4000 ms would start at -3000; it is cut to start
        // at 1.
        Assert.Equal(1, only().getTimeline().timeWithWarning());
    }

    [Fact]
    public void A_mirror_turns_places_sides_and_directions()
    {
        level.MirrorX(() => level.Ball(8, 100, 200, 30));
        // On a width of 1280, 100 becomes 1180, and the direction 30 becomes 180 - 30 = 150.
        Assert.Equal((1180, 200, 150), (only().getPosition()!.xAsNumber(), only().getPosition()!.yAsNumber(), only().getNumber(ModelParamEnum.DIRECTION)));
    }

    [Fact]
    public void Both_mirrors_turn_a_wall_around()
    {
        level.MirrorY(() => level.MirrorX(() => level.Wall(8, Side.RIGHT, 100)));
        Assert.Same(Side.LEFT, only().getSide());
        // The side is turned by MirrorX, the height by MirrorY: 720 - 100 = 620.
        Assert.Equal(620, only().getPosition()!.yAsNumber());
    }

    [Fact]
    public void What_is_sent_to_idlers_strikes_even_if_something_clears_the_view()
    {
        // Beat 16 in milliseconds, and so tied to the Clear below.
        const float clears = 8000;
        level.Clear(16);
        new Watchman(level, lives: 1).Walk((sheet, s) => sheet.Flood(s.Beat, Side.DOWN, s.AnyX, 330, s.Warn));
        var strikes = level.Write().allSpawnsInOrder!.Where(entry => entry.modelSpawn == ModelSpawnEnum.WALL).Select(entry => entry.getTimeline()).ToArray();
        Assert.NotEmpty(strikes);
        // A wall whose warning is running at the clear would vanish before it strikes, so none may
        // span that moment.
        Assert.DoesNotContain(strikes, strike => strike.timeWithWarning() <= clears && clears <= strike.time());
    }

    [Fact]
    public void Every_song_of_the_choreographer_ends_with_a_checkpoint_and_has_others_on_the_way()
    {
        foreach (var name in new[] { "HYPE", "CORE", "LEGACY" })
        {
            // The names must be those of static fields, as a misspelt one ends in a null reference
            // here.
            var track = (ModelSoundTrack)typeof(ModelSoundTrackEnum).GetField(name)!.GetValue(null)!;
            var score = ScoreBook.Score(name);
            var checkpoints = LevelBook.Write(track, score, false).allCheckPoints.ConvertAll(entry => entry.getTimeline().time());
            Assert.InRange(checkpoints.Count, 3, 9);
            Assert.Equal(Math.Round(score.MsAt(score.Bars, 0)), checkpoints[^1]);
        }
    }

    [Fact]
    public void Translations_keep_what_code_fills_in()
    {
        Assert.Empty(TextBook.Check());
        var polish = LanguageFile.read(LanguageFile.write(TextBook.Write("pl")));
        // Keys and texts are parallel arrays, so the index of a key finds its text.
        Assert.Equal("Zryw", polish.texts[Array.IndexOf(polish.keys, "ID_ACTION_DASH")]);
    }
}
