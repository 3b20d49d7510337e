namespace Qvx.Game;

/// <summary>A lid that swims on hot wax: a clip of the map moves it, and whoever stands there goes along.</summary>
public class LavaLid : NodeRider
{
    const float BOBS = 10, BOB_SPEED = 3;

    /// <summary>Steps the clip to where the lid is wanted.</summary>
    public readonly LogicGotoFrame driver;
    public readonly MovieClip visual, lid;
    readonly LogicVolcanoPlatformParticle sparks;

    /// <param name="name">Of the child that moves. In it, a "node" marks where the hero stands.</param>
    public LavaLid(LogicMap map, MovieClip visual, string name, MetaMapNode node)
        : base(map, node, (visual.getChildByName(name) as MovieClip)?.getChildByName("node"))
    {
        (this.visual, lid) = (visual, (MovieClip)visual.getChildByName(name)!);
        var actor = map.actor!;
        EffectRotateMC.addToActorAdvanced(actor, 0, BOBS, 0, BOB_SPEED, visual).SetRandomRot();
        driver = actor.addComponent(new LogicGotoFrame(1, visual));
        sparks = actor.addComponent(new LogicVolcanoPlatformParticle());
        actor.addComponent(this);
    }

    public void goTo(int frame, Action onReach) => (driver.frame, driver.callbackOnReach) = (frame, new Callback(onReach));

    public override void update()
    {
        base.update();
        (sparks.x, sparks.y) = (visual.x + lid.x, visual.y + lid.y);
    }
}
