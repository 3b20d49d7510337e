namespace Qvx.Game;

/// <summary>What a beaten boss of triangles does to its own words. Nothing yet.</summary>
public class Boss2Outro
{
    public void onReceiveMsg(string msg) { }
}
