namespace Qvx.Studio;

/// <summary>Makes every song equally loud, so that nobody reaches for the volume between two levels.</summary>
public static class Mastering
{
    public const double LUFS = -14;
    /// <summary>Sounds are measured where they are loudest, and never pushed into the limiter.</summary>
    const double SOUND_LUFS = -15, SOUND_PEAK = -2.5;

    public static Score LevelSong(Score score)
    {
        // The limiter takes back about a quarter of every step.
        const double STEP = 1.3;
        var loud = Loudness.Integrated(SongRenderer.RenderNow(score));
        return double.IsFinite(loud) ? score with { Room = score.Room with { Trim = score.Room.Trim + (float)(STEP * (LUFS - loud)) } } : score;
    }

    /// <summary>The recipe's own trim stays: it says how loud this sound is meant against others.</summary>
    public static Score LevelSound(Score score)
    {
        var clip = SongRenderer.RenderNow(score with { Room = score.Room with { Trim = -20 } });
        var loudest = Loudness.Lufs([Loudness.Blocks(clip).Max()]);
        var peak = 20 * Math.Log10(Math.Max(clip.Left.Max(MathF.Abs), clip.Right.Max(MathF.Abs)) + 1e-9);
        return score with { Room = score.Room with { Trim = score.Room.Trim - 20 + (float)Math.Min(SOUND_LUFS - loudest, SOUND_PEAK - peak) } };
    }
}
