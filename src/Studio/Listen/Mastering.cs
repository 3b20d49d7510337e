namespace Qvx.Studio;

/// <summary>Makes every song equally loud, so that nobody reaches for the volume between two levels.</summary>
public static class Mastering
{
    public const double LUFS = -14;

    public static Score Level(Score score)
    {
        var loud = Loudness.Integrated(SongRenderer.RenderNow(score));
        return double.IsFinite(loud) ? score with { Room = score.Room with { Trim = score.Room.Trim + (float)(LUFS - loud) } } : score;
    }
}
