/*
 * Measures the mixer under load and how evenly the music clock runs.
 */
namespace Qvx.Studio;

public static class SoundFigures
{
    public static readonly BenchCommand.Figure[] ALL =
    [
        new("mixer.64", "ms for 10 ms of 64 voices, half of them at odd speeds", () => BenchCommand.MedianMs(crowd())),
        new("mixer.64.bytes", "bytes for the same", () => BenchCommand.Bytes(crowd())),
        new("clock.uneven", "ms root mean square a step, with blocks of 10 ms", unevenness),
    ];

    static Action crowd()
    {
        // Drops voices left by an earlier figure, which would otherwise be mixed along with these
        // 64.
        Mixer.Reset();
        for (var i = 0; i < 64; i++) new Voice(new SoundClip(Mixer.RATE, Mixer.RATE * 5)) { IsLooping = true, Speed = i % 2 == 0 ? 1 : 0.9f }.Play();
        var block = new float[960];
        return () => Mixer.Mix(block);
    }

    static double unevenness()
    {
        const int STEPS = 36000;
        var clock = new MusicClock();
        double sum = 0, last = 0;
        for (var i = 0; i < STEPS; i++)
        {
            // The sound position moves in whole blocks: steps 1, 2 and 3 report 0.01, 0.03 and
            // 0.05 s. The clock has to smooth these jumps of 10 or 20 ms towards 16.67 ms a step.
            clock.Step(1, Math.Floor(i / 0.6) * 0.01);
            // Steps up to 600 are left out, so the clock can settle first.
            if (i > 600) sum += Math.Pow((clock.Time - last) * 1000 - 1000 / 60.0, 2);
            last = clock.Time;
        }
        return Math.Sqrt(sum / STEPS);
    }
}
