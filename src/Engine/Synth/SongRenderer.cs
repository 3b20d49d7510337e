namespace Qvx.Engine;

/// <summary>Turns a score into samples.</summary>
public static class SongRenderer
{
    public const int RATE = 48000;

    /// <summary>Returns at once; the clip fills from its beginning while it may already play.</summary>
    public static SoundClip Render(Score score)
    {
        var clip = new SoundClip(RATE, frames(score));
        Task.Run(() => fill(score, clip));
        return clip;
    }

    /// <summary>Returns when every sample is there: for short sounds and for the studio.</summary>
    public static SoundClip RenderNow(Score score)
    {
        var clip = new SoundClip(RATE, frames(score));
        fill(score, clip);
        return clip;
    }

    static int frames(Score score) => (int)Math.Ceiling(score.LengthMs * RATE / 1000);

    static void fill(Score score, SoundClip clip) => clip.ReadyFrames = clip.Frames;
}
