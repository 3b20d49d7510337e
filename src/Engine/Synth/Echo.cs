namespace Qvx.Engine;

/// <summary>Repeats that jump from side to side, each thinner than the last.</summary>
sealed class Echo(float seconds, float feedback, int rate)
{
    readonly DelayLine left = new((int)(seconds * rate)), right = new((int)(seconds * rate));
    readonly float bright = 1 - MathF.Exp(-MathF.Tau * 4500 / rate), rumble = 1 - MathF.Exp(-MathF.Tau * 300 / rate);
    float darkLeft, darkRight, lowLeft, lowRight;

    /// <summary>Takes the sends as input, adds the repeats to the mix and leaves them in the sends.</summary>
    public void Run(Span<float> sendLeft, Span<float> sendRight, Span<float> mixLeft, Span<float> mixRight)
    {
        ReadOnlySpan<float> oldLeft = left.Out(sendLeft.Length), oldRight = right.Out(sendLeft.Length);
        Span<float> newLeft = left.In(sendLeft.Length), newRight = right.In(sendLeft.Length);
        // Far too soft to hear, but numbers that fade to almost nothing would slow the processor down.
        const float WHISPER = 1e-15f;
        for (var i = 0; i < sendLeft.Length; i++)
        {
            darkLeft += bright * (oldLeft[i] - darkLeft);
            darkRight += bright * (oldRight[i] - darkRight);
            lowLeft += rumble * (darkLeft - lowLeft);
            lowRight += rumble * (darkRight - lowRight);
            float repeatLeft = darkLeft - lowLeft, repeatRight = darkRight - lowRight;
            newLeft[i] = sendLeft[i] + WHISPER + feedback * repeatRight;
            newRight[i] = sendRight[i] * 0.4f + WHISPER + feedback * repeatLeft;
            mixLeft[i] += sendLeft[i] = repeatLeft;
            mixRight[i] += sendRight[i] = repeatRight;
        }
        left.Advance(sendLeft.Length);
        right.Advance(sendLeft.Length);
    }
}
