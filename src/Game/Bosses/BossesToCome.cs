namespace Qvx.Game;

/// <summary>What a beaten boss of triangles does to its own words. Nothing yet.</summary>
public class Boss2Outro
{
    public void onReceiveMsg(string msg) { }
}

/// <summary>The second form of the last boss. Nobody makes it yet.</summary>
public abstract class BossFinal2 : Spawn
{
    public abstract void animKickBackHead();
}
