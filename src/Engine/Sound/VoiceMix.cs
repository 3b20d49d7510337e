namespace Qvx.Engine;

/// <summary>A voice as the mixer sees it: where it reads, how loud it was. Everything changes along a block, so nothing clicks.</summary>
sealed class VoiceMix(SoundClip clip)
{
    double at;
    float speed, left, right;

    public bool IsSilent => left == 0 && right == 0;

    /// <summary>Adds one block and tells at which second it began.</summary>
    public double Run(in Voice.Order order, Span<float> stereo)
    {
        if (order.Jumps)
        {
            if (!IsSilent) add(stereo, speed, 0, 0, order.IsLooping);
            at = order.From * clip.Rate;
            speed = order.Speed;
            // a sound's own beginning needs no help
            (left, right) = at == 0 ? (order.Left, order.Right) : (0, 0);
        }
        var start = at / clip.Rate;
        if (order.IsPlaying) add(stereo, order.Speed, order.Left, order.Right, order.IsLooping);
        else if (!IsSilent) add(stereo, speed, 0, 0, order.IsLooping);
        return start;
    }

    void add(Span<float> stereo, float toSpeed, float toLeft, float toRight, bool isLooping)
    {
        var frames = stereo.Length / 2;
        var perFrame = (double)clip.Rate / Mixer.RATE;
        double step = speed * perFrame, stepChange = (toSpeed - speed) * perFrame / frames;
        float leftChange = (toLeft - left) / frames, rightChange = (toRight - right) / frames;
        var samples = (Left: clip.Left, Right: clip.Right);
        if (step == 1 && stepChange == 0) at = Math.Round(at);
        for (var i = 0; i < stereo.Length; i += 2)
        {
            left += leftChange;
            right += rightChange;
            var frame = (int)at;
            if (step == 1 && stepChange == 0)
            {
                if ((uint)frame < (uint)samples.Left.Length)
                {
                    stereo[i] += samples.Left[frame] * left;
                    stereo[i + 1] += samples.Right[frame] * right;
                }
            }
            else
            {
                var part = (float)(at - frame);
                stereo[i] += between(samples.Left, frame, part) * left;
                stereo[i + 1] += between(samples.Right, frame, part) * right;
            }
            at += step;
            step += stepChange;
            if (at >= clip.Frames && isLooping && clip.Frames > 0) at %= clip.Frames;
            else if (at < 0) at = 0;
        }
        (speed, left, right) = (toSpeed, toLeft, toRight);
    }

    // a curve through four samples
    static float between(float[] samples, int frame, float part)
    {
        if (frame < 1 || frame + 2 >= samples.Length) return (uint)frame < (uint)samples.Length ? samples[frame] : 0;
        float a = samples[frame - 1], b = samples[frame], c = samples[frame + 1], d = samples[frame + 2];
        float slope = (c - a) * 0.5f, bend = a - 2.5f * b + 2 * c - 0.5f * d, twist = (d - a) * 0.5f + 1.5f * (b - c);
        return ((twist * part + bend) * part + slope) * part + b;
    }
}
