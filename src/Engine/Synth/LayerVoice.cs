/*
 * Synthesizes one layer of one note and adds it to the output, STEP samples at a time. The
 * constructor fixes the gate, the tunings and the starting phases. Add then goes through the
 * steps: wave fills two small buffers, filter and drive shape them, and add mixes them in. Pitch
 * and loudness are worked out at the borders of the steps and run in straight lines between.
 * Phases, noise, filters and the string keep their state from step to step, so the steps must come
 * in order, and a second Add would not start afresh.
 */
using System.Numerics;

namespace Qvx.Engine;

/// <summary>One layer of one note.</summary>
struct LayerVoice
{
    /// <summary>
    /// The vector loops count on this being a multiple of the vector length, as it is for 4, 8 or
    /// 16 floats.
    /// </summary>
    const int STEP = Instrument.STEP;
    /// <summary>
    /// Frequency ratios for Metal, which take the place of the layer's voices and detuning.
    /// </summary>
    static readonly float[] METAL = [1, 1.342f, 1.231f, 1.653f, 1.952f, 2.152f];
    /// <summary>
    /// 0, 1, 2 and so on: added to i it gives each lane its sample number within the step.
    /// </summary>
    static readonly Vector<float> LANES = lanes();

    readonly Layer layer;
    readonly float glide;
    readonly Strike strike;
    readonly int rate;
    readonly float gate;
    readonly bool stereo;
    readonly double[] phases;
    readonly float[] tunings;
    readonly StringWave? wire;
    Vector<uint> noiseLeft, noiseRight;
    StateFilter first, second;

    public LayerVoice(Layer layer, float glide, Strike strike, int rate)
    {
        this.layer = layer;
        this.glide = glide;
        this.strike = strike;
        this.rate = rate;
        // A strike without a length counts as held until attack and decay are over.
        gate = strike.Seconds > 0 ? strike.Seconds : layer.Attack + layer.Decay;
        stereo = layer.Spread > 0;
        var count = layer.Wave == Wave.Metal ? METAL.Length : layer.Voices;
        phases = new double[count];
        tunings = new float[count];
        var random = strike.Seed;
        for (var i = 0; i < count; i++)
        {
            // Wraps around at 32 bits. The same seed gives the same phases, so a note can be
            // rendered again exactly.
            random = random * 747796405 + 2891336453;
            phases[i] = count == 1 ? 0 : random / 4294967296.0;
            // Spreads the voices evenly over Detune semitones: three voices with 0.2 stand at
            // -0.1, 0 and 0.1.
            tunings[i] = layer.Wave == Wave.Metal ? METAL[i] : count == 1 ? 1 : Pitch.Ratio((i / (count - 1f) - 0.5f) * layer.Detune);
        }
        noiseLeft = Oscillator.Seed(random + 1);
        noiseRight = Oscillator.Seed(random + 7);
        // The string is tuned once, to the pitch at time 0; later bends and vibrato do not reach
        // it. frequency needs the fields set above.
        if (layer.Wave == Wave.String) wire = new StringWave(frequency(0), rate, layer.Touch > 0 ? strike.Velocity : 1, random);
    }

    public void Add(Span<float> outLeft, Span<float> outRight)
    {
        Span<float> l = stackalloc float[STEP], r = stackalloc float[STEP];
        // One step more than the sound lasts, so that the last slope can reach its end.
        var end = Math.Min(outLeft.Length, (int)((layer.Delay + Envelope.Length(layer, strike.Seconds)) * rate) + STEP);
        // The squares of both sides add up to the same for any pan, and in the middle each side
        // gets the plain level.
        var panLeft = layer.Level * MathF.Sqrt(1 - layer.Pan);
        var panRight = layer.Level * MathF.Sqrt(1 + layer.Pan);
        // In turns per sample: 441 Hz at a rate of 44100 is 0.01.
        var step = frequency(0) / rate;
        var loud = Envelope.At(layer, 0, strike.Seconds);
        // The start is rounded down to a whole step: sample 441 begins at 432.
        for (var at = (int)(layer.Delay * rate) / STEP * STEP; at + STEP <= end; at += STEP)
        {
            // The end of this step, where the slopes for pitch and loudness have to arrive.
            var time = (at + STEP) / (float)rate - layer.Delay;
            var nextStep = frequency(time) / rate;
            wave(l, r, step, nextStep, time);
            step = nextStep;
            if (layer.Filter != Filter.None) filter(l, r, time);
            if (layer.Drive > 0)
            {
                Saturation.Run(l, layer.Drive);
                if (stereo) Saturation.Run(r, layer.Drive);
            }
            var nextLoud = Envelope.At(layer, time, strike.Seconds);
            add(l, outLeft.Slice(at, STEP), loud * panLeft, nextLoud * panLeft);
            // Spans are equal when they are the same memory. Then the layer is in already, and a
            // second add would double it.
            if (outRight != outLeft) add(stereo ? r : l, outRight.Slice(at, STEP), loud * panRight, nextLoud * panRight);
            loud = nextLoud;
        }
    }

    readonly float frequency(float time)
    {
        var pitch = layer.Pitch + layer.Bend * Envelope.Fall(time / layer.BendTime) + layer.Climb * Math.Min(1, time / gate);
        // Vibrato grows to its full depth within a quarter of a second after its delay.
        if (layer.Vibrato > 0 && time > layer.VibratoDelay)
            pitch += layer.Vibrato * Math.Min(1, (time - layer.VibratoDelay) * 4) * MathF.Sin(MathF.Tau * layer.VibratoHz * (time - layer.VibratoDelay));
        // A layer with a frequency of its own ignores the key and the glide, but not bend, climb
        // and vibrato.
        if (layer.Hz > 0) return layer.Hz * Pitch.Ratio(pitch);
        // Begins at the old note: from 60 to 64 this is -4 at first and 0 when the glide is over.
        if (glide > 0) pitch += (strike.From - strike.Pitch) * Envelope.Fall(time / glide);
        return Pitch.Hz(strike.Pitch + pitch);
    }

    void wave(Span<float> l, Span<float> r, float step, float nextStep, float time)
    {
        if (layer.Wave == Wave.Noise)
        {
            for (var i = 0; i < STEP; i += Vector<float>.Count)
            {
                Oscillator.Noise(ref noiseLeft).CopyTo(l[i..]);
                if (stereo) Oscillator.Noise(ref noiseRight).CopyTo(r[i..]);
            }
            return;
        }
        if (wire != null)
        {
            wire.Fill(l);
            if (stereo) l.CopyTo(r);
            return;
        }
        l.Clear();
        r.Clear();
        var count = phases.Length;
        // Voices with scattered phases add up in power, not in height: four of them get 0.5 each.
        var loud = 1 / MathF.Sqrt(count);
        // Overtones that would pass the highest frequency there is come back as wrong notes: high keys get fewer.
        var room = ((0.45f / step - 1) / layer.FmRatio - 1) / MathF.Tau;
        // With a step of 0.01 and a ratio of 1 there is room for about 6.8. With a step of 0.3 it
        // is below 0, and a plain sine is left.
        var fm = Math.Min(room, layer.Fm * (layer.FmTime > 0 ? Envelope.Fall(time / layer.FmTime) : 1) * (1 - layer.Touch * 0.2f * (1 - strike.Velocity)));
        for (var voice = 0; voice < count; voice++)
        {
            float from = step * tunings[voice], slope = (nextStep - step) * tunings[voice] / STEP;
            var phase = phases[voice];
            // Adds the mean step times STEP, just what the curve below reaches at its end, so the
            // next step joins without a click.
            phases[voice] += (from + slope * STEP / 2) * (double)STEP;
            // Kept below one turn, as the cast to float would lose precision with a growing
            // number.
            phases[voice] -= Math.Floor(phases[voice]);
            var inverse = new Vector<float>(1 / Math.Max(1e-6f, from + slope * STEP / 2));
            var pan = stereo ? place(voice, count) * layer.Spread : 0;
            Vector<float> toLeft = new(loud * MathF.Sqrt(1 - pan)), toRight = new(loud * MathF.Sqrt(1 + pan));
            for (var i = 0; i < STEP; i += Vector<float>.Count)
            {
                var n = LANES + new Vector<float>(i);
                // The sum of a step that itself changes evenly, hence the square of n with half
                // the slope.
                var turns = new Vector<float>((float)phase) + n * (new Vector<float>(from) + n * (slope / 2));
                var value = layer.Wave switch
                {
                    Wave.Sine when fm > 0 => Oscillator.Sine(turns + Oscillator.Sine(turns * layer.FmRatio) * fm),
                    Wave.Sine => Oscillator.Sine(turns),
                    Wave.Triangle => Oscillator.Triangle(Oscillator.Wrap(turns)),
                    Wave.Saw => Oscillator.Saw(Oscillator.Wrap(turns), inverse),
                    _ => Oscillator.Pulse(Oscillator.Wrap(turns), inverse, layer.PulseWidth),
                };
                (new Vector<float>(l[i..]) + value * toLeft).CopyTo(l[i..]);
                if (stereo) (new Vector<float>(r[i..]) + value * toRight).CopyTo(r[i..]);
            }
        }
    }

    /// <summary>Voices detuned up and down by the same amount stand on opposite sides.</summary>
    static float place(int voice, int count)
    {
        var mirror = count - 1 - voice;
        if (voice == mirror) return 0;
        var low = Math.Min(voice, mirror);
        // Pairs take turns at the sides and move inwards: four voices stand at -1, 0.875, -0.875
        // and 1.
        var side = low % 2 == 0 ? -1 : 1;
        return (voice < mirror ? side : -side) * (1 - 0.5f * low / count);
    }

    void filter(Span<float> l, Span<float> r, float time)
    {
        var open = time < layer.SweepAttack ? time / layer.SweepAttack : Envelope.Fall((time - layer.SweepAttack) / layer.SweepTime);
        // All in octaves. Touch closes the filter for soft strikes, and a KeyTrack of 1 moves it
        // along with the key, with 60 as the middle.
        var octaves = layer.Sweep * open + layer.Rise * Math.Min(1, time / gate) - layer.Touch * (1 - strike.Velocity)
            + layer.KeyTrack * (strike.Pitch - 60) / 12;
        // Only ever closes the filter, by between 0 and Wobble octaves, and most at the start.
        if (layer.Wobble > 0) octaves -= layer.Wobble * (0.5f + 0.5f * MathF.Cos(MathF.Tau * layer.WobbleHz * time));
        var hz = layer.Cutoff * Pitch.Ratio(octaves * 12);
        first.Tune(hz, layer.Resonance, rate);
        run(ref first, l, r);
        if (!layer.Steep) return;
        // A second pass over the filtered samples makes the slope steeper. It needs a state of its
        // own.
        second.Tune(hz, layer.Resonance * 0.3f, rate);
        run(ref second, l, r);
    }

    readonly void run(ref StateFilter filter, Span<float> l, Span<float> r)
    {
        if (stereo) filter.Run(l, r, layer.Filter);
        else filter.Run(l, layer.Filter);
    }

    static void add(ReadOnlySpan<float> from, Span<float> to, float start, float end)
    {
        var slope = (end - start) / STEP;
        for (var i = 0; i < STEP; i += Vector<float>.Count)
        {
            // Reaches the end value one sample after this step, which is where the next step
            // starts.
            var gain = new Vector<float>(start) + (LANES + new Vector<float>(i)) * slope;
            (new Vector<float>(to[i..]) + new Vector<float>(from[i..]) * gain).CopyTo(to[i..]);
        }
    }

    static Vector<float> lanes()
    {
        Span<float> lanes = stackalloc float[Vector<float>.Count];
        for (var i = 0; i < lanes.Length; i++) lanes[i] = i;
        return new Vector<float>(lanes);
    }
}
