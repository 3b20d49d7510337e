namespace Qvx.Game;

public class FxVardumCheckerSquare : Spawn
{
    /// <summary>Entries that the squares use again.</summary>
    public static readonly Queue<MetaSpawn> m_SquareMetaSpawnPool = new();
}
