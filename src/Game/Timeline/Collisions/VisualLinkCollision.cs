namespace Qvx.Game;

/// <summary>A collision made of the art.</summary>
public class VisualCollision : ActorComponent;

/// <summary>A chain between clips that hits the heroes. It follows the clips at every step, and closes from three clips on.</summary>
public class VisualLinkCollision(List<MovieClip> p_allMc) : VisualCollision
{
    readonly List<MovieClip> allMc = p_allMc;
    readonly Circle[] allLinks = [.. p_allMc.Select(_ => new Circle())];
    readonly Point p = new();

    public override void update()
    {
        base.update();
        for (var i = 0; i < allMc.Count; i++) place(allMc[i], allLinks[i]);
        var segments = allMc.Count >= 3 ? allMc.Count : allMc.Count - 1;
        for (var i = 0; i < segments && !destroyed; i++) attack(allLinks[i], allLinks[(i + 1) % allLinks.Length]);
    }

    void place(MovieClip mc, Circle link)
    {
        CameraFlashContainers.instance.placeInWorld(mc, p);
        (link.x, link.y) = (p.x, p.y);
        link.radius = mc.width * mc.scaleX * 0.5f;
    }

    void attack(Circle from, Circle to) =>
        CollisionCircleComponent.attackTargets(actor!, Hero.allCollisionEnemy, from.x, from.y, from.radius, to.x - from.x, to.y - from.y);
}
