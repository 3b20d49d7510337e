namespace Qvx.Game;

/// <summary>The press flattens the horn, and the friend comes back for the hero.</summary>
public class LogicMapParadise_PlantGetPunched : ActorComponent
{
    const float ALMOST_OVER_MS = 98_000;

    readonly LogicMapParadise logicMapParadise;

    public LogicMapParadise_PlantGetPunched(LogicMapParadise map, MovieClip bossHit, MovieClip friendDerive)
    {
        logicMapParadise = map;
        bossHit.visible = friendDerive.visible = false;
    }

    public void Show() { }

    // the scenes until the end of the quarrel are still to be written
    public void Activate() => logicMapParadise.logicMusic.putBossMusicTo(ALMOST_OVER_MS);

    public void DEBUG_skipToOutIsland() { }
    public void DEBUG_skipToBreakTree() { }
}
