namespace Qvx.Game;

/// <summary>Size of the space that everything is placed in, whatever the size of the window.</summary>
public static class ResolutionManager
{
    public const int FLASH_WIDTH = 1280;
    public const int FLASH_HEIGHT = 720;

    public static int getGameWidth() => FLASH_WIDTH;
    public static int getGameHeight() => FLASH_HEIGHT;

    /// <summary>The pointer is told in stage units already, whatever the size of the window.</summary>
    public static Point screenToGamePos(Point point) => point;
}
