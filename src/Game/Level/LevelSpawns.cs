namespace Qvx.Game;

/// <summary>What belongs to the course of a level.</summary>
public static class LevelSpawns
{
    public static readonly SpawnTable TABLE = new()
    {
        { "CheckPoint", CheckPoint.create },
    };
}
