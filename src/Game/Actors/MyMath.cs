namespace Qvx.Game;

/// <summary>Angles in degrees from half-degree tables, and the random draws that all players of a room share.</summary>
public static class MyMath
{
    const int ENTRIES = 720;

    static readonly float[] tabCos = new float[ENTRIES];
    static readonly float[] tabSin = new float[ENTRIES];
    static bool isInit;

    public static int roomSeed;
    public static bool DEBUG_useMathRandom;

    /// <summary>Runs after the random table is filled: the first room seed comes from it.</summary>
    public static void init()
    {
        if (isInit) return;
        isInit = true;
        for (var i = 0; i < ENTRIES; i++)
        {
            var angle = MathFlash.PI / 360 * i;
            tabCos[i] = MathFlash.cos(angle);
            tabSin[i] = MathFlash.sin(angle);
        }
        tabSin[ENTRIES / 2] = 0;
        roomSeed = MathFlash.floorInt(MathFlash.random() * 99999);
    }

    internal static void reset()
    {
        isInit = false;
        DEBUG_useMathRandom = false;
    }

    public static float myCos(float deg) => tabCos[getIndex(deg)];
    public static float mySin(float deg) => tabSin[getIndex(deg)];

    public static int getIndex(float deg)
    {
        if (!(deg >= 0 && deg < 360))
        {
            if (!float.IsFinite(deg)) return 0;
            deg %= 360;
            if (deg < 0) deg += 360;
            // a tiny negative angle rounds up to the full turn
            if (deg >= 360) return 0;
        }
        return (int)(deg + deg);
    }

    /// <summary>Turns the point about the origin, in place.</summary>
    public static Point rotate(Point p, float deg)
    {
        var length = MathFlash.sqrt(p.x * p.x + p.y * p.y);
        var angle = GetRotationFromVelocity(p.x, p.y) + deg;
        p.x = length * myCos(angle);
        p.y = length * mySin(angle);
        return p;
    }

    public static float GetRotationFromVelocity(float vx, float vy) => MathFlash.atan2(vy, vx) / MathFlash.PI * 180;
    public static float getRotation(float vx, float vy) => GetRotationFromVelocity(vx, vy);
    public static float getRotation(Point p) => GetRotationFromVelocity(p.x, p.y);

    /// <summary>Mind the order: both x come first. The second point looks at the first.</summary>
    public static float GetRotation(float x1, float x2, float y1, float y2) => GetRotationFromVelocity(x1 - x2, y1 - y2);
    public static float getRotation(float x1, float x2, float y1, float y2) => GetRotationFromVelocity(x1 - x2, y1 - y2);

    public static float distSquared(float x1, float y1, float x2, float y2) => (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2);
    public static float distSquaredPoint(Point p1, Point p2) => distSquared(p1.x, p1.y, p2.x, p2.y);

    public static void generateNewSeed() => roomSeed = (int)MathF.Round(SeededRandom.Shared.Value() * 999999);
    public static void setRoomSeed(int seed) => roomSeed = seed;

    /// <summary>The same number for the same spawn and offset on every player's machine; another offset gives another number.</summary>
    public static float randomFromMetaSpawn(MetaSpawn metaSpawn, int offset)
    {
        if (DEBUG_useMathRandom || metaSpawn.isNull()) return MathFlash.random();
        unchecked
        {
            // through single precision, which drops low bits of large numbers
            var seed = (int)(float)(roomSeed + metaSpawn.idInSong * 161803398);
            seed += offset < 1 ? -10 * offset : offset;
            seed += metaSpawn.randomOffset < 1 ? 0 : metaSpawn.randomOffset + 500_000;
            return seededDraw((seed + 100_000) % int.MaxValue);
        }
    }

    public static float randomFromNumPlayed(int numPlayed) => seededDraw(unchecked(numPlayed + roomSeed));

    static float seededDraw(int seed)
    {
        SeededRandom.Shared.Seed(seed);
        var value = SeededRandom.Shared.Value();
        FlashUtils.SetParserRandom(value);
        return value;
    }
}
