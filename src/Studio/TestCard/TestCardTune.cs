using System.Globalization;
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>The theme, which slows down, stops, runs backwards, stops again and catches up.</summary>
sealed class TestCardTune
{
    /// <summary>Seconds into the round, and the speed there; it changes evenly in between.</summary>
    static readonly (double At, float Speed)[] ROUND = [(0, 1), (6, 1), (8, 0), (9, 0), (11, -1), (14, -1), (16, 0), (17, 0), (18, 2), (20, 2), (22, 1)];

    // the picture does not wait for it
    readonly Task<Voice> ready = Task.Run(() =>
        new Voice(SongRenderer.Render(Mastering.LevelSong(ScoreBook.Score("MUSIC_QVXTHEME")))) { IsLooping = true, Volume = 0.7f });
    double seconds;

    public void step()
    {
        if (!ready.IsCompleted) return;
        var voice = ready.Result;
        if (!voice.IsPlaying)
        {
            // there is room to run back
            voice.Time = 20;
            voice.Play();
        }
        seconds = (seconds + 1.0 / Host.STEPS_A_SECOND) % ROUND[^1].At;
        voice.Speed = speedAt(seconds);
        Mixer.Advance();
    }

    static float speedAt(double time)
    {
        for (var i = 1; i < ROUND.Length; i++)
        {
            if (time >= ROUND[i].At) continue;
            var part = (float)((time - ROUND[i - 1].At) / (ROUND[i].At - ROUND[i - 1].At));
            return ROUND[i - 1].Speed + part * (ROUND[i].Speed - ROUND[i - 1].Speed);
        }
        return 1;
    }

    public string Clock =>
        ready.IsCompleted
            ? string.Create(CultureInfo.InvariantCulture, $"tune {ready.Result.Time:0.000} s   speed {ready.Result.Speed:0.00}")
            : "the band is tuning";
}
