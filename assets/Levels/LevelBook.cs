using Track = Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Assets;

/// <summary>The attacks of every level, as normal and as hard players meet them.</summary>
public static class LevelBook
{
    static readonly Dictionary<ModelSoundTrack, (Func<Score, LevelSheet> Normal, Func<Score, LevelSheet>? Hard)> BY_HAND = new()
    {
        [Track.CHRONOS] = (ChronosLevel.Normal, ChronosLevel.Hard),
        [Track.CHRONOS_WITH_TEXT] = (ChronosLevel.Normal, ChronosLevel.Hard),
        [Track.CORRUPTED] = (CorruptedLevel.Write, CorruptedLevel.Write),
        [Track.DEEP_SUBSTEP] = (DeepSubstepLevel.Normal, DeepSubstepLevel.Hard),
        [Track.CASCADE] = (CascadeLevel.Normal, CascadeLevel.Hard),
        [Track.BARRACUDA] = (BarracudaLevel.Normal, BarracudaLevel.Hard),
        [Track.FIRST_BLOOM] = (FirstBloomLevel.Normal, FirstBloomLevel.Hard),
        [Track.FLYING_ROBOTS] = (FlyingRobotsLevel.Normal, FlyingRobotsLevel.Hard),
        [Track.ON_THE_RUN] = (OnTheRunLevel.Normal, OnTheRunLevel.Hard),
        [Track.HYPE] = (HypeLevel.Normal, HypeLevel.Hard),
        [Track.INTERLACED] = (InterlacedLevel.Normal, InterlacedLevel.Hard),
        [Track.CHEAT_CODES] = (CheatCodesLevel.Normal, CheatCodesLevel.Hard),
        [Track.INTO_THE_ZONE] = (IntoTheZoneLevel.Normal, IntoTheZoneLevel.Hard),
        [Track.DAVEZEZ] = (DavezezLevel.Normal, DavezezLevel.Hard),
        [Track.TRY_THIS] = (TryThisLevel.Normal, TryThisLevel.Hard),
        [Track.LAST_TILE] = (LastTileLevel.Normal, LastTileLevel.Hard),
        [Track.LUNAR_WHALE] = (LunarWhaleLevel.Normal, LunarWhaleLevel.Hard),
        [Track.VARDUM_UNLOCKED] = (VardumUnlockedLevel.Normal, VardumUnlockedLevel.Hard),
        [Track.CRYSTAL_CITY] = (CrystalCityLevel.Normal, CrystalCityLevel.Hard),
        [Track.BORN_SURVIVOR] = (BornSurvivorLevel.Normal, BornSurvivorLevel.Hard),
    };

    /// <summary>Checkpoints that the code of these levels counts on.</summary>
    static readonly Dictionary<ModelSoundTrack, double> EXACT_CHECKPOINTS = new()
    {
        [Track.CORE] = 62_350,
        [Track.PAPER_DOLLS] = 93_450,
    };

    /// <summary>Levels that nobody can pick from a list.</summary>
    public static readonly ModelSoundTrack[] STORY_ONLY = [Track.CORRUPTED, Track.TILL_ITS_OVER];

    public static bool IsByHand(ModelSoundTrack track) => BY_HAND.ContainsKey(track);

    public static MetaSong Write(ModelSoundTrack track, Score score, bool isHard) => level(track, score, isHard).Write();

    static LevelSheet level(ModelSoundTrack track, Score score, bool isHard)
    {
        if (BY_HAND.TryGetValue(track, out var hand) && (isHard ? hand.Hard : hand.Normal) is { } write) return write(score);
        var lives = track.isBossBattle() ? Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE : Hero.HERO_NORMAL_DIFFICULTY_LIFE;
        return Choreographer.Write(score, isHard, lives, EXACT_CHECKPOINTS.TryGetValue(track, out var exact) ? [exact] : []);
    }

    /// <summary>The music of menus and maps: beats only, a big one on each bar.</summary>
    public static MetaSong Beats(Score score)
    {
        var level = new LevelSheet(score);
        for (var beat = 1; beat < score.Bars * score.BeatsPerBar; beat++) level.Pulse(beat, beat % score.BeatsPerBar == 0);
        return level.Write();
    }
}
