namespace Qvx.Game;

public static class KeyManager
{
    public static readonly Point mousePos = new();
}
