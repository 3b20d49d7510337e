/*
 * Moves an actor towards another by a share of the remaining distance at each update, then holds
 * it within limits. The first component works in two stages: the actor's own point is kept between
 * the min and max fields, then corrected so that a view centred on it stays inside CamBoundaries.
 * The second has one stage and crops the point to a rectangle. Limits come after the easing, so
 * they have the last word.
 */
namespace Qvx.Game;

/// <summary>Follows another actor with an ease, within limits, and keeps the camera's view within others.</summary>
public class FollowActorComponent(Actor? pActorToFollow) : ActorComponent
{
    /// <summary>A world area by its edges.</summary>
    public record struct Area(float xMin, float yMin, float xMax, float yMax);

    public Actor? actorToFollow = pActorToFollow;
    public float easeX = 0.1f, easeY = 0.1f;
    public float offsetX, offsetY;
    public float maxY = float.MaxValue, minY = float.MinValue, maxX = float.MaxValue, minX = float.MinValue;
    /// <summary>What the view may show.</summary>
    public Area CamBoundaries = new(float.MinValue, float.MinValue, float.MaxValue, float.MaxValue);
    /// <summary>Off: comes back into its limits by half the way an update.</summary>
    public bool hardLock = true;

    public static FollowActorComponent addToActor(Actor actor, Actor actorToFollow) => actor.addComponent(new FollowActorComponent(actorToFollow));

    public override void update()
    {
        base.update();
        // Without a target the whole update is skipped, the limits of the view included, and the
        // actor stays where it is.
        if (actorToFollow == null) return;
        if (hardLock) panHard();
        else panWithEase();
        keepViewInside();
    }

    void pan()
    {
        // With an ease of 0.1 a gap of 100 closes by 10, then by 9; an ease of 1 closes it at
        // once. Game speed plays no part.
        actor!.px += easeX * (actorToFollow!.px + offsetX - actor.px);
        actor.py += easeY * (actorToFollow.py + offsetY - actor.py);
    }

    public void panHard()
    {
        pan();
        actor!.setPos(Utils.minMax(actor.px, minX, maxX), Utils.minMax(actor.py, minY, maxY));
    }

    public void panWithEase()
    {
        pan();
        // Within the limits the clamped value equals the position and nothing is added. Beyond
        // them half the excess goes: at 120 with maxX 100 the actor moves to 110.
        actor!.px += (Utils.minMax(actor.px, minX, maxX) - actor.px) * 0.5f;
        actor.py += (Utils.minMax(actor.py, minY, maxY) - actor.py) * 0.5f;
    }

    void keepViewInside()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        // The actor counts as the centre of the view, so half the size is the room needed on
        // either side: 1280 wide with xMin 0 keeps px at 640 or more.
        float w = view.width / 2, h = view.height / 2;
        // a view larger than the area is held at its left and upper edge
        if (actor!.px + w > CamBoundaries.xMax) actor.px = CamBoundaries.xMax - w;
        // Must follow the check of the right edge to win over it: for an area from 0 to 1000 and a
        // view of 1280, that one gives 360 and this one 640.
        if (actor.px - w < CamBoundaries.xMin) actor.px = CamBoundaries.xMin + w;
        if (actor.py + h > CamBoundaries.yMax) actor.py = CamBoundaries.yMax - h;
        if (actor.py - h < CamBoundaries.yMin) actor.py = CamBoundaries.yMin + h;
    }

    /// <summary>
    /// Jumps without ease to the limited target. CamBoundaries are not applied here but in the next
    /// update.
    /// </summary>
    public void quickGoto()
    {
        if (actorToFollow == null) return;
        actor!.setPos(Utils.minMax(actorToFollow.px + offsetX, minX, maxX), Utils.minMax(actorToFollow.py + offsetY, minY, maxY));
    }

    public override void destroy()
    {
        base.destroy();
        actorToFollow = null;
    }
}

/// <summary>Follows another actor and stays in a rectangle.</summary>
public class FollowActorComponentWithBounds(Actor pActorToFollow) : ActorComponent
{
    public Actor actorToFollow = pActorToFollow;
    public float easeX = 0.1f, easeY = 0.1f;
    public float offsetX, offsetY;
    public Rectangle bounds = new();

    public static FollowActorComponentWithBounds addToActor(Actor actor, Actor actorToFollow) =>
        actor.addComponent(new FollowActorComponentWithBounds(actorToFollow));

    public override void update()
    {
        base.update();
        actor!.px += easeX * (actorToFollow.px + offsetX - actor.px);
        actor.py += easeY * (actorToFollow.py + offsetY - actor.py);
        cropToBounds();
    }

    /// <summary>
    /// Limits the actor's point alone; its size is not considered.
    /// </summary>
    public void cropToBounds() =>
        actor!.setPos(Utils.minMax(actor.px, bounds.left, bounds.right), Utils.minMax(actor.py, bounds.top, bounds.bottom));
}
