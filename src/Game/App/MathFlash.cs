namespace Qvx.Game;

public static class MathFlash
{
    static readonly float[] RANDOMS = new float[10_000];
    static int _randomIndex;

    /// <summary>For choices that only this machine sees.</summary>
    public static float random()
    {
        if (++_randomIndex == RANDOMS.Length) _randomIndex = 0;
        return RANDOMS[_randomIndex];
    }
}
