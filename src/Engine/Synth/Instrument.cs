namespace Qvx.Engine;

/// <summary>What a key press asks of an instrument. Seconds of 0 let the sound ring out; From is the note to slide from.</summary>
readonly record struct Strike(float Pitch, float From, float Seconds, float Velocity, uint Seed);

/// <summary>Renders single notes. Pitch, envelopes and filters move every <see cref="STEP"/> samples, the waves in vectors between.</summary>
static class Instrument
{
    public const int STEP = 16;

    public static Sample Render(Patch patch, Strike strike, int rate)
    {
        var stereo = patch.Chorus > 0;
        foreach (ref readonly var layer in patch.Layers.AsSpan()) stereo |= layer.Pan != 0 || layer.Spread > 0;
        var length = ((int)(patch.Seconds(strike.Seconds) * rate) / STEP + 2) * STEP;
        var sample = new Sample(length, stereo);
        Span<float> left = sample.Left, right = sample.Right;
        for (var i = 0; i < patch.Layers.Length; i++)
            new LayerVoice(patch.Layers[i], patch.Glide, strike with { Seed = strike.Seed * 31 + (uint)i }, rate).Add(left, right);
        if (patch.LowCut > 0)
        {
            lowCut(left, patch.LowCut, rate);
            if (stereo) lowCut(right, patch.LowCut, rate);
        }
        if (patch.Chorus > 0) chorus(left, right, patch.Chorus, rate);
        return sample;
    }

    static void lowCut(Span<float> samples, float hz, int rate)
    {
        var filter = new StateFilter();
        filter.Tune(hz, 0.28f, rate);
        filter.Run(samples, Filter.HighPass);
    }

    /// <summary>Each side hears itself and a copy whose delay swings against the other side's.</summary>
    static void chorus(Span<float> left, Span<float> right, float depth, int rate)
    {
        const float CENTRE = 0.011f, SWING = 0.0035f, HZ = 0.7f;
        using var dry = new Sample(left.Length, true);
        Span<float> dryLeft = dry.Left, dryRight = dry.Right;
        left.CopyTo(dryLeft);
        right.CopyTo(dryRight);
        for (var i = 0; i < left.Length; i++)
        {
            var turn = (i * HZ / rate + 0.25f) % 1;
            var swing = MathF.Abs(turn * 4 - 2) - 1;
            left[i] = dryLeft[i] * (1 - depth * 0.3f) + depth * 0.7f * tap(dryLeft, i - (CENTRE + SWING * swing) * rate);
            right[i] = dryRight[i] * (1 - depth * 0.3f) + depth * 0.7f * tap(dryRight, i - (CENTRE - SWING * swing) * rate);
        }
    }

    static float tap(ReadOnlySpan<float> samples, float place)
    {
        if (place < 0) return 0;
        var at = (int)place;
        return samples[at] + (samples[at + 1] - samples[at]) * (place - at);
    }
}
