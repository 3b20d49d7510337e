namespace Qvx.Game;

/// <summary>Marks a beat of the song for others to read. The actor itself shows nothing and hurts nobody.</summary>
public class BeatHelper : Spawn
{
    public BeatHelper() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new BeatHelper();

    public override void setRandomPos() { }
}
