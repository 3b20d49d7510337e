namespace Qvx.Studio;

/// <summary>
/// What hurts in one step, in places of the view: a box around its middle, or a disc and the way that it sweeps.
/// <paramref name="AX"/> and <paramref name="AY"/> are the axis of a box, of length 1, or the way of a disc.
/// </summary>
readonly record struct HurtingShape(int Figure, bool IsBox, float X, float Y, float AX, float AY, float HalfLength, float HalfWidth)
{
    /// <summary>Of the circle of a hero.</summary>
    public const float HERO = 8;

    public static HurtingShape Disc(int figure, float x, float y, float radius, float wayX, float wayY) => new(figure, false, x, y, wayX, wayY, 0, radius);

    public Box Bounds
    {
        get
        {
            float x = IsBox ? X : X + AX / 2, y = IsBox ? Y : Y + AY / 2, alongX = MathF.Abs(AX), alongY = MathF.Abs(AY);
            var wide = IsBox ? alongX * HalfLength + alongY * HalfWidth : alongX / 2 + HalfWidth;
            var high = IsBox ? alongY * HalfLength + alongX * HalfWidth : alongY / 2 + HalfWidth;
            return new(x - wide, y - high, 2 * wide, 2 * high);
        }
    }

    /// <summary>No part of one is a cell away from that part of the other.</summary>
    public bool IsNearly(in HurtingShape other) =>
        IsBox == other.IsBox
            && MathF.Abs(X - other.X) + MathF.Abs(Y - other.Y) + MathF.Abs(HalfLength - other.HalfLength) + MathF.Abs(HalfWidth - other.HalfWidth)
                + (MathF.Abs(AX - other.AX) + MathF.Abs(AY - other.AY)) * (IsBox ? HalfLength + HalfWidth : 1) < RoomCells.CELL;

    /// <summary>How far inside of it a place lies; below 0 it is outside.</summary>
    public float DepthAt(float x, float y)
    {
        float dx = x - X, dy = y - Y;
        if (IsBox) return MathF.Min(HalfLength - MathF.Abs(dx * AX + dy * AY), HalfWidth - MathF.Abs(dy * AX - dx * AY));
        var length = AX * AX + AY * AY;
        var part = length < 0.1f ? 0 : Math.Clamp((dx * AX + dy * AY) / length, 0, 1);
        dx -= AX * part;
        dy -= AY * part;
        return HalfWidth - MathF.Sqrt(dx * dx + dy * dy);
    }

    /// <summary>From a hero at this place to what hurts; below 0 it is hit.</summary>
    public float DistanceTo(float x, float y)
    {
        float dx = x - X, dy = y - Y;
        if (IsBox)
        {
            float along = MathF.Abs(dx * AX + dy * AY) - HalfLength, across = MathF.Abs(dy * AX - dx * AY) - HalfWidth;
            if (along < 0 && across < 0) return MathF.Max(along, across) - HERO;
            along = MathF.Max(0, along);
            across = MathF.Max(0, across);
            return MathF.Sqrt(along * along + across * across) - HERO;
        }
        var length = AX * AX + AY * AY;
        // the squares of the radii are summed where nothing moves
        if (length < 0.1f) return MathF.Sqrt(dx * dx + dy * dy) - MathF.Sqrt(HalfWidth * HalfWidth + HERO * HERO);
        var part = Math.Clamp((dx * AX + dy * AY) / length, 0, 1);
        dx -= AX * part;
        dy -= AY * part;
        return MathF.Sqrt(dx * dx + dy * dy) - HalfWidth - HERO;
    }
}

/// <summary>One thing on the stage: when it showed for the first time, and when it hurt.</summary>
sealed class StageFigure
{
    public required string Kind { get; init; }
    public MetaSpawn? Entry { get; init; }
    /// <summary>Some boss threw it. What warns of it is how the boss moves.</summary>
    public bool IsThrown { get; set; }
    /// <summary>Steps of the recording.</summary>
    public required int Shown { get; set; }
    public int LastSeen { get; set; }
    public int FirstHurt { get; set; } = int.MaxValue;
    public int LastHurt { get; set; } = -1;
    /// <summary>What appears together and looks alike is seen as one.</summary>
    public int Group { get; set; }
}
