namespace Qvx.Game;

public class MultiplayerRoom
{
    public static MultiplayerRoom? Instance;

    public void disconnect(bool mustDisposeMatchmaker) { }
}
