namespace Qvx.Game;

/// <summary>What a beaten boss of triangles does to its own words. Nothing yet.</summary>
public class Boss2Outro
{
    public void onReceiveMsg(string msg) { }
}

/// <summary>An egg that hatches out of a ring. It does nothing yet.</summary>
public class BossFinal2PogEgg(BossFinal2 boss, LogicBoss2ForeGroundPart part, ModelSide side) : Actor
{
    public readonly BossFinal2 boss = boss;
    public readonly LogicBoss2ForeGroundPart logicPart = part;
    public readonly ModelSide modelSide = side;
}
