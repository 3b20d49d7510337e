namespace Qvx.Game;

/// <summary>The bosses and the set pieces of single songs.</summary>
public static class BossSpawns
{
    public static readonly SpawnTable TABLE = [];
}
