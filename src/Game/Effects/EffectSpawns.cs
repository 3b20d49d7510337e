namespace Qvx.Game;

/// <summary>What songs show, and the attacks that grow out of it.</summary>
public static class EffectSpawns
{
    public static readonly SpawnTable TABLE = new()
    {
        // pieces that appear
        { "FxSquareAppearStayPreParadise", FxSquareAppearPreParadise.create },
    };
}
