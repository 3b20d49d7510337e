namespace Qvx.Game;

/// <summary>For art that is a swarm of pieces. A piece that is hidden or still fades in does not hurt.</summary>
public class LogicDoCollisionWithRenderChild(RenderComponent r) : ActorComponent
{
    const float PART_OF_WIDTH = 0.4f;
    // such stretched parts are lines and bands
    const float LARGEST_SCALE = 10;

    readonly Point position = new();

    /// <summary>It may belong to another actor.</summary>
    public readonly RenderComponent renderToAnalyse = r;

    public static LogicDoCollisionWithRenderChild addToActor(Actor actor) => addToActorWithSpecificRender(actor, actor.renderComponent!);

    public static LogicDoCollisionWithRenderChild addToActorWithSpecificRender(Actor actor, RenderComponent renderToAnalyse) =>
        actor.addComponent(new LogicDoCollisionWithRenderChild(renderToAnalyse));

    public override void update()
    {
        base.update();
        var child = renderToAnalyse.animView.anim?.firstChild;
        while (child != null && !destroyed)
        {
            var next = child.nextSibling;
            if (child.visible && child.alpha >= 1) doCollisionWithChild(child);
            child = next;
        }
    }

    public void doCollisionWithChild(DisplayObject child)
    {
        if (MathF.Abs(child.scaleX) > LARGEST_SCALE) return;
        CameraFlashContainers.instance.placeInWorld(child, position);
        var radius = MathF.Abs(child.width * PART_OF_WIDTH * child.scaleX * renderToAnalyse.animView.scaleX);
        CollisionCircleComponent.attackTargets(actor!, Hero.allCollisionEnemy, position.x, position.y, radius, 0, 0);
    }
}
