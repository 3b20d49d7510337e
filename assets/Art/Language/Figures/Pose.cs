using System.Globalization;

namespace Qvx.Assets;

/// <summary>How a figure stands: a number for each joint, 0 where nothing is said.</summary>
sealed class Pose(Dictionary<string, int> joints, float[] numbers)
{
    readonly float[] numbers = numbers;

    public float this[string joint] => joints.TryGetValue(joint, out var i) ? numbers[i] : 0;

    public Pose With(string joint, float number)
    {
        var all = (float[])numbers.Clone();
        all[joints[joint]] = number;
        return new Pose(joints, all);
    }

    /// <summary>On the way to another, or beyond it.</summary>
    public Pose Towards(Pose other, float way)
    {
        var all = new float[numbers.Length];
        for (var i = 0; i < all.Length; i++) all[i] = numbers[i] + (other.numbers[i] - numbers[i]) * way;
        return new Pose(joints, all);
    }

    /// <summary>On the way to another without a stop at either, unless a joint turns back there.</summary>
    public Pose Flow(Pose other, float way, float frames, (Pose Pose, float Frames)? before, (Pose Pose, float Frames)? after)
    {
        static float slope(float one, float two) => one * two <= 0 ? 0 : 2 * one * two / (one + two);
        var all = new float[numbers.Length];
        for (var i = 0; i < all.Length; i++)
        {
            float from = numbers[i], to = other.numbers[i], step = to - from, speed = step / frames, rest = 1 - way;
            var leave = before is { } last ? slope((from - last.Pose.numbers[i]) / last.Frames, speed) * frames : 0;
            var arrive = after is { } next ? slope(speed, (next.Pose.numbers[i] - to) / next.Frames) * frames : 0;
            all[i] = from + step * way * way * (3 - 2 * way) + leave * way * rest * rest - arrive * way * way * rest;
        }
        return new Pose(joints, all);
    }
}

/// <summary>
/// A table of poses, a line each: its name, then joints and their numbers, "wide left -28 right 28 lid 0.2".
/// The first line is how the figure rests; the others tell only what differs from it. A \ at its end carries a long line on.
/// </summary>
sealed class Poses
{
    readonly Dictionary<string, Pose> poses = [];

    public Poses(string table)
    {
        var lines = table.Replace("\\\n", " ").Split('\n')
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            .Where(words => words.Length > 0).ToArray();
        // a strike changes these by itself
        var joints = new Dictionary<string, int> { ["squash"] = 0, ["lid"] = 1 };
        foreach (var words in lines)
            for (var i = 1; i < words.Length; i += 2)
                joints.TryAdd(words[i], joints.Count);

        float[]? rest = null;
        foreach (var words in lines)
        {
            var numbers = (float[]?)rest?.Clone() ?? new float[joints.Count];
            for (var i = 1; i < words.Length; i += 2) numbers[joints[words[i]]] = float.Parse(words[i + 1], CultureInfo.InvariantCulture);
            poses.Add(words[0], new Pose(joints, numbers));
            rest ??= numbers;
        }
    }

    public Pose this[string name] => poses.TryGetValue(name, out var pose) ? pose : throw new ArgumentException("No pose is called " + name);
    /// <summary>The name of the first: how it rests.</summary>
    public string First => poses.Keys.First();
}
