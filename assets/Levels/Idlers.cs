using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Whoever stands still is thrown to the left edge by the first hits, and stays there. Of four friends somebody always lasts until the others return at
/// the next checkpoint, so they could win without touching anything. In such songs beams rise where heroes begin, and along that edge: only idlers are there.
/// </summary>
static class Idlers
{
    const float EDGE = 30, SIZE = 250, WARNING_SECONDS = 1.5f;
    /// <summary>After a hit nothing hurts for a while, and then a beam must still stand.</summary>
    const double APART_MS = 1000d * HeroCooldown.RESPAWN / EngineTime.STEPS_PER_SECOND + 300;

    /// <summary>
    /// How many it takes on normal and on hard: "check" names the songs in which four idlers win. They come late in one part of the song, from checkpoint to
    /// checkpoint, so whoever falls there begins it anew, and falls again. If none is named, that is the longest.
    /// </summary>
    readonly record struct Beams(int Normal, int Hard = 0, int Part = -1, float Place = EDGE);

    static readonly Dictionary<string, Beams> BEAMS = new()
    {
        ["FIRST_BLOOM"] = new(6), ["OUTER_SHOCK"] = new(4), ["CASCADE"] = new(3), ["BARRACUDA"] = new(4, 4), ["CHEAT_CODES"] = new(4),
        ["COOL_FRIENDS"] = new(4), ["LUNAR_WHALE"] = new(4), ["CLOSE_TO_ME"] = new(6, 8), ["WICKED"] = new(3), ["FIRST_CRUSH"] = new(3, 4),
        ["SKY_RUNNER"] = new(4, 4), ["PAPER_DOLLS"] = new(4), ["CITY_SKIES"] = new(3), ["CORE"] = new(3),
        ["HALLS_OF_THE_TYRANT"] = new(4), ["VIVIVA"] = new(6),
        // its blows throw them to the middle
        ["TRY_THIS"] = new(3, Place: 560),
        // at its end everybody is pulled in
        ["NEW_GAME"] = new(6, Part: 3),
        // before that the walls of its rooms push everybody about
        ["DAVEZEZ"] = new(5, Part: 5),
    };

    public static void Wake(LevelSheet level, bool isHard)
    {
        var beams = BEAMS.GetValueOrDefault(level.Score.Name);
        var left = isHard ? beams.Hard : beams.Normal;
        if (left == 0) return;
        var score = level.Score;
        var parts = new List<(double Start, double End)>();
        foreach (var checkpoint in level.Write().allCheckPoints) parts.Add((parts.Count == 0 ? 0 : parts[^1].End, checkpoint.getTimeline().time()));
        var (start, end) = beams.Part > 0 ? parts[beams.Part] : parts.MaxBy(part => part.End - part.Start);
        for (var bar = score.Bars - 1; left > 0 && score.MsAt(bar, 0) > start; bar--)
        {
            if (score.MsAt(bar, 0) > end - APART_MS) continue;
            end = score.MsAt(bar, 0);
            // backwards: the first one comes last
            level.Beam(bar * score.BeatsPerBar, Side.UP, --left == 0 ? LogicPlayers.BEGINS_AT : beams.Place, SIZE, level.BeatsFor(WARNING_SECONDS));
        }
    }
}
