namespace Qvx.Game;

public static class KeyManager
{
    /// <summary>In stage units.</summary>
    public static readonly Point mousePos = new();
    /// <summary>The left button is held.</summary>
    public static bool isMouseDown;
    /// <summary>Off while keys or a controller lead.</summary>
    public static bool lastInputWasMouse;
}
