namespace Qvx.Game;

public static class QVXRichPresence
{
    public static void UpdatePresence() { }
}
