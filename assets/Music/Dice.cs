namespace Qvx.Assets;

/// <summary>Choices that fall the same way each time for the same name.</summary>
public sealed class Dice
{
    uint state;

    public Dice(string name)
    {
        state = 2166136261;
        foreach (var letter in name) state = (state ^ letter) * 16777619;
    }

    public int Next(int count)
    {
        state = state * 747796405 + 2891336453;
        var word = ((state >> (int)((state >> 28) + 4)) ^ state) * 277803737;
        return (int)((word ^ word >> 22) % (uint)count);
    }

    public T Pick<T>(IReadOnlyList<T> list) => list[Next(list.Count)];
}
