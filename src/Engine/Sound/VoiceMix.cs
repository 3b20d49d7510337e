/*
 * Adds one playing clip to interleaved stereo output, a block at a time, sliding speed and
 * loudness in straight lines from where the last block ended to what the new order asks. Run picks
 * the targets and deals with jumps and pauses, then add chooses a reader for the clip's sample
 * layout and does the mixing. The four fields carry the state from block to block, so blocks have
 * to be run in playing order. Middle only reads the clip and leaves that state alone.
 */
namespace Qvx.Engine;

/// <summary>A voice as the mixer sees it: where it reads, how loud it was. Everything changes along a block, so nothing clicks.</summary>
sealed class VoiceMix(SoundClip clip)
{
    /// <summary>
    /// Counted in frames of the clip, with a fraction when the speed is not a whole step.
    /// </summary>
    double at;
    /// <summary>
    /// What the last block ended with, and so where the next one begins its slide.
    /// </summary>
    float speed, left, right;

    interface ISamples
    {
        int Frames { get; }
        float Left(int frame);
        float Right(int frame);
    }

    readonly struct Plain(float[] left, float[] right) : ISamples
    {
        public int Frames => left.Length;
        public float Left(int frame) => left[frame];
        public float Right(int frame) => right[frame];
    }

    readonly ref struct Packed(ReadOnlySpan<short> both) : ISamples
    {
        const float UNIT = 1f / short.MaxValue;
        readonly ReadOnlySpan<short> both = both;

        public int Frames => both.Length / 2;
        public float Left(int frame) => both[2 * frame] * UNIT;
        public float Right(int frame) => both[2 * frame + 1] * UNIT;
    }

    /// <summary>The second of the clip at which the next block begins.</summary>
    public double Time => at / clip.Rate;
    /// <summary>
    /// An exact comparison will do, because add stores the targets themselves and not the sums it
    /// reached.
    /// </summary>
    public bool IsSilent => left == 0 && right == 0;

    /// <summary>Adds one block and tells at which second it began.</summary>
    public double Run(in Voice.Order order, Span<float> stereo)
    {
        if (order.Jumps)
        {
            // A jump mixes twice into the same block: the old place fades out here, the new one
            // comes in below.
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

    /// <summary>Both sides together.</summary>
    public float Middle(int frame) =>
        clip.Both is { } packed ? middle(new Packed(packed.Samples), frame) : middle(new Plain(clip.Left, clip.Right), frame);

    /// <summary>
    /// The cast turns a negative frame into a huge one, so one comparison covers both ends.
    /// </summary>
    static float middle<T>(T samples, int frame) where T : struct, ISamples, allows ref struct =>
        (uint)frame < (uint)samples.Frames ? (samples.Left(frame) + samples.Right(frame)) / 2 : 0;

    void add(Span<float> stereo, float toSpeed, float toLeft, float toRight, bool isLooping)
    {
        if (clip.Both is { } packed) add(new Packed(packed.Samples), stereo, toSpeed, toLeft, toRight, isLooping);
        else add(new Plain(clip.Left, clip.Right), stereo, toSpeed, toLeft, toRight, isLooping);
    }

    void add<T>(T samples, Span<float> stereo, float toSpeed, float toLeft, float toRight, bool isLooping) where T : struct, ISamples, allows ref struct
    {
        var steps = stereo.Length / 2;
        // A clip at half the mixer's rate moves on by 0.5 frames for each frame of output.
        var perFrame = (double)clip.Rate / Mixer.RATE;
        double place = at, step = speed * perFrame, stepChange = (toSpeed - speed) * perFrame / steps;
        float loudLeft = left, loudRight = right, leftChange = (toLeft - left) / steps, rightChange = (toRight - right) / steps;
        // The length says where a loop wraps, filled which frames may be read. Places between the
        // two stay silent, but time runs on.
        int length = clip.Frames, filled = samples.Frames;
        var isPlain = step == 1 && stepChange == 0;
        // Drops the fraction that an earlier speed left, so that whole frames can be read without
        // a curve.
        if (isPlain) place = Math.Round(place);
        var i = 0;
        // most of the time there is nothing to work out
        if (isPlain && place + steps <= filled)
        {
            for (var frame = (int)place; i + 1 < stereo.Length; i += 2, frame++)
            {
                loudLeft += leftChange;
                loudRight += rightChange;
                stereo[i] += samples.Left(frame) * loudLeft;
                stereo[i + 1] += samples.Right(frame) * loudRight;
            }
            place += steps;
            if (place >= length && isLooping) place %= length;
        }
        // After the quick loop i is at the end already and this one does nothing.
        for (; i + 1 < stereo.Length; i += 2)
        {
            loudLeft += leftChange;
            loudRight += rightChange;
            var frame = (int)place;
            // The curve needs one frame before and two after. Near the edges the frame itself is
            // taken.
            if (!isPlain && frame >= 1 && frame + 2 < filled)
            {
                var part = (float)(place - frame);
                stereo[i] += between(samples.Left(frame - 1), samples.Left(frame), samples.Left(frame + 1), samples.Left(frame + 2), part) * loudLeft;
                stereo[i + 1] += between(samples.Right(frame - 1), samples.Right(frame), samples.Right(frame + 1), samples.Right(frame + 2), part) * loudRight;
            }
            else if ((uint)frame < (uint)filled)
            {
                stereo[i] += samples.Left(frame) * loudLeft;
                stereo[i + 1] += samples.Right(frame) * loudRight;
            }
            place += step;
            step += stepChange;
            // The remainder keeps the fraction: 1000.5 in a loop of 1000 goes on at 0.5. Running
            // backwards stops at the beginning.
            if (place >= length && isLooping && length > 0) place %= length;
            else if (place < 0) place = 0;
        }
        (at, speed, left, right) = (place, toSpeed, toLeft, toRight);
    }

    // a curve through four samples
    static float between(float a, float b, float c, float d, float part)
    {
        // With part 0 the result is b, with part 1 it is c, so neighbouring curves meet.
        float slope = (c - a) * 0.5f, bend = a - 2.5f * b + 2 * c - 0.5f * d, twist = (d - a) * 0.5f + 1.5f * (b - c);
        return ((twist * part + bend) * part + slope) * part + b;
    }
}
