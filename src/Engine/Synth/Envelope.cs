namespace Qvx.Engine;

/// <summary>How loud a layer is at a time, and the shape of everything that fades.</summary>
static class Envelope
{
    const float CURVE = 5, REST = 0.006737947f;

    /// <summary>From 1 to exactly 0 while x runs from 0 to 1, fast first.</summary>
    public static float Fall(float x) => x >= 1 ? 0 : (MathF.Exp(-CURVE * x) - REST) / (1 - REST);

    public static float Length(in Layer layer, float gate)
    {
        var ring = layer.Attack + layer.Decay;
        return layer.Sustain > 0 ? (gate > 0 ? gate : ring) + layer.Release
            : gate > 0 ? Math.Min(ring, gate + layer.Release) : ring;
    }

    public static float At(in Layer layer, float time, float gate)
    {
        if (gate <= 0) gate = layer.Attack + layer.Decay;
        return time < gate ? held(layer, time) : held(layer, gate) * Fall((time - gate) / layer.Release);
    }

    static float held(in Layer layer, float time) =>
        time < layer.Attack ? time / layer.Attack : layer.Sustain + (1 - layer.Sustain) * Fall((time - layer.Attack) / layer.Decay);
}
