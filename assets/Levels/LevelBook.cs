/*
 * Turns a track and its score into a finished MetaSong, either as a level full of attacks or as
 * plain beats for menus and maps. Write looks the track up among the hand-written levels and hands
 * it to the Choreographer when none is listed; the filled sheet then passes through Idlers before
 * it is written out. Failures on that path come out as InvalidDataException with the song and the
 * place in the message. Beats is a separate path: it goes by the name of the score instead of the
 * track, and sets pulses on a fresh sheet.
 */
using System.Diagnostics;
using Track = Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Assets;

/// <summary>The attacks of every level, as normal and as hard players meet them.</summary>
public static class LevelBook
{
    /// <summary>
    /// A track without an entry is no error, as level() falls back to the Choreographer. The lambda
    /// for CORRUPTED drops the difficulty, so normal and hard players get the same sheet from its
    /// writer.
    /// </summary>
    static readonly Dictionary<ModelSoundTrack, Func<Score, bool, LevelSheet>> BY_HAND = new()
    {
        [Track.CHRONOS] = ChronosLevel.Write,
        [Track.CHRONOS_WITH_TEXT] = ChronosLevel.Write,
        [Track.CORRUPTED] = (score, _) => CorruptedLevel.Write(score),
        [Track.DEEP_SUBSTEP] = DeepSubstepLevel.Write,
        [Track.CASCADE] = CascadeLevel.Write,
        [Track.BARRACUDA] = BarracudaLevel.Write,
        [Track.CLOSE_TO_ME] = CloseToMeLevel.Write,
        [Track.LYCANTHROPY] = LycanthropyLevel.Write,
        [Track.FIRST_BLOOM] = FirstBloomLevel.Write,
        [Track.NEW_GAME] = NewGameLevel.Write,
        [Track.FINAL_BOSS] = FinalBossLevel.Write,
        [Track.FLYING_ROBOTS] = FlyingRobotsLevel.Write,
        [Track.ON_THE_RUN] = OnTheRunLevel.Write,
        [Track.HYPE] = HypeLevel.Write,
        [Track.INTERLACED] = InterlacedLevel.Write,
        [Track.CHEAT_CODES] = CheatCodesLevel.Write,
        [Track.INTO_THE_ZONE] = IntoTheZoneLevel.Write,
        [Track.DAVEZEZ] = DavezezLevel.Write,
        [Track.TRY_THIS] = TryThisLevel.Write,
        [Track.LAST_TILE] = LastTileLevel.Write,
        [Track.PAPER_DOLLS] = PaperDollsLevel.Write,
        [Track.LUNAR_WHALE] = LunarWhaleLevel.Write,
        [Track.VARDUM_UNLOCKED] = VardumUnlockedLevel.Write,
        [Track.CRYSTAL_CITY] = CrystalCityLevel.Write,
        [Track.BORN_SURVIVOR] = BornSurvivorLevel.Write,
        [Track.SPIDER_BOSS] = SpiderBossLevel.Write,
        [Track.VIVIVA] = VivivaLevel.Write,
        [Track.HIDDEN_ARENA] = HiddenArenaLevel.Write,
        [Track.CLEAR_MY_NAME] = ClearMyNameLevel.Write,
        [Track.COOL_FRIENDS] = CoolFriendsLevel.Write,
        [Track.FLOWERS_OF_MERCURY] = FlowersOfMercuryLevel.Write,
        [Track.HALLS_OF_THE_TYRANT] = HallsOfTheTyrantLevel.Write,
        [Track.MIDNIGHT_DANCE] = MidnightDanceLevel.Write,
        [Track.BREAK_THE_GROUND] = BreakTheGroundLevel.Write,
        [Track.CREATURES_OF_DUSK] = CreaturesOfDuskLevel.Write,
        [Track.BLADE_BLASTER] = BladeBlasterLevel.Write,
        [Track.BREAK_AND_BURN] = BreakAndBurnLevel.Write,
        [Track.TILL_ITS_OVER] = TillItsOverLevel.Write,
    };

    /// <summary>Levels that nobody can pick from a list.</summary>
    public static readonly ModelSoundTrack[] STORY_ONLY = [Track.CORRUPTED, Track.TILL_ITS_OVER];

    public static MetaSong Write(ModelSoundTrack track, Score score, bool isHard)
    {
        try
        {
            var sheet = level(track, score, isHard);
            // Needs the sheet with its attacks already on it, and has to run before the sheet is
            // written, or its additions would miss the song.
            Idlers.Wake(sheet, isHard);
            return sheet.Write();
        }
        catch (Exception slip) when (slip is not InvalidDataException)
        {
            // An InvalidDataException passes the filter above unchanged; anything else is wrapped,
            // with the first exception kept inside for its stack.
            throw new InvalidDataException($"{score.Name}{(isHard ? " (hard)" : "")}: {placeOf(slip)}: {slip.Message}", slip);
        }
    }

    /// <summary>The rule of the song in which something went wrong, and its line.</summary>
    static string placeOf(Exception slip)
    {
        var frames = new StackTrace(slip, true).GetFrames();
        // Frames run from the throw outwards, so this finds the innermost one in a song's own
        // file: a slip inside LevelSheet.Bodies.cs is blamed on the level that called it. Without
        // debug symbols file names are null, and the first frame has to do.
        var frame = Array.Find(frames, frame => frame.GetFileName()?.EndsWith("Level.cs", StringComparison.Ordinal) == true) ?? frames.FirstOrDefault();
        return $"{Path.GetFileName(frame?.GetFileName())}, line {frame?.GetFileLineNumber()}, {frame?.GetMethod()?.Name}";
    }

    static LevelSheet level(ModelSoundTrack track, Score score, bool isHard)
    {
        if (BY_HAND.TryGetValue(track, out var write)) return write(score, isHard);
        // Only the Choreographer is told the lives; hand-written levels get just score and
        // difficulty.
        var lives = track.isBossBattle() ? Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE : Hero.HERO_NORMAL_DIFFICULTY_LIFE;
        return Choreographer.Write(score, isHard, lives);
    }

    /// <summary>How strong the beats of a bar are, where a map does something on them: 4 spikes, 3 big, 2 medium, 1 small, 0 none.</summary>
    static readonly Dictionary<string, string> STRENGTHS = new()
    {
        // the lava jumps, the view nods, the platforms move
        ["MUSIC_VOLCANO"] = "3210",
        ["MUSIC_STORY_AMBIANCE_VOLCAN_PART1_ENTER"] = "3210",
        // needles, and on the third beat the diamonds
        ["MUSIC_CAVERN"] = "3141",
        ["MUSIC_ELEVATOR_VOLCAN"] = "3000",
        ["MUSIC_ELEVATOR_CAVERN"] = "3000",
        // wheels and hammers work twice a bar
        ["MUSIC_INDUSTRY"] = "3131",
        // the race rocks
        ["MUSIC_BOAT_GAMEPLAY"] = "320",
    };

    const string USUAL = "3121";

    /// <summary>The music of menus and maps: beats only.</summary>
    public static MetaSong Beats(Score score)
    {
        var level = new LevelSheet(score);
        var bar = STRENGTHS.GetValueOrDefault(score.Name, USUAL);
        // Starts at 1, so the very first beat gets no pulse; 4 bars of 4 beats give beats 1 to 15.
        for (var beat = 1; beat < score.Bars * score.BeatsPerBar; beat++)
        {
            var place = beat % score.BeatsPerBar;
            // With "3210", beat 5 is place 1, so '2' - '0' gives 2, and beat 7 gives 0 and stays
            // silent. Places beyond the string count as 1, as the fourth beat would with "320".
            var strength = place < bar.Length ? bar[place] - '0' : 1;
            if (strength > 0) level.Pulse(beat, strength);
        }
        if (LiftSongs.ORDERS.TryGetValue(score.Name, out var order)) order(level);
        return level.Write();
    }
}
