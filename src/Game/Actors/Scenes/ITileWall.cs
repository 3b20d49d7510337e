namespace Qvx.Game;

/// <summary>A wall of tiles that covers or uncovers the picture between two scenes. While one moves, nothing else may end the scene.</summary>
public interface ITileWall;
