namespace Qvx.Engine;

/// <summary>Turns a score into samples.</summary>
public static class SongRenderer
{
    public const int RATE = 48000;

    /// <summary>Returns at once; the clip fills from its beginning while it may already play.</summary>
    public static SoundClip Render(Score score)
    {
        var clip = SoundClip.Packed(RATE, frames(score));
        fill(score, clip);
        return clip;
    }

    static void fill(Score score, SoundClip clip) =>
        Task.Run(() =>
        {
            try
            {
                run(score, clip);
            }
            catch (Exception e)
            {
                // Silence lets the game go on; waiting for the rest would not.
                Log.Error($"The music {score.Name} cannot be played: {e.Message}");
                clip.ReadyFrames = clip.Frames;
            }
        });

    /// <summary>Returns when every sample is there: for the studio, which measures them.</summary>
    public static SoundClip RenderNow(Score score)
    {
        var clip = new SoundClip(RATE, frames(score));
        run(score, clip);
        return clip;
    }

    public static SoundClip Silent(Score score) => SoundClip.Silent(RATE, frames(score));

    static void run(Score score, SoundClip clip)
    {
        using var desk = new MixDesk(score, clip);
        desk.Run(() =>
        {
            // the beginning comes out the same, and sooner than anybody could hear its end
            clip.ReadyFrames = 0;
            fill(score, clip);
        });
    }

    static int frames(Score score) => (int)Math.Ceiling(score.LengthMs * RATE / 1000);
}
