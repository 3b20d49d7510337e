/*
 * Moves and rocks display objects by offsets that are taken back before the next are added, so
 * other changes to position and rotation survive. EffectRotateUI adds a rotation to Orbit's
 * offsets and can fade all three widths until it removes itself. EffectRotateMC does the plain
 * orbit for a clip. EffectRotateInSin does not use Orbit and only rocks.
 */
namespace Qvx.Game;

/// <summary>Moves a display object on an orbit and rocks it. It begins in the middle, and can run down.</summary>
public class EffectRotateUI : Orbit
{
    const float NOTHING_LEFT = 0.1f;

    public float rotRot;
    public float speedRotRot = 1;
    public float rotDistance;
    public float rotApplied;
    public DisplayObject? visual;
    public bool isSlowingDown;
    public float speedEaseOfDestroy = 0.99f;

    public static EffectRotateUI addToActor(Actor actor, DisplayObject visual) => actor.addComponent(new EffectRotateUI { visual = visual });

    public static EffectRotateUI addToActorAdvanced(Actor actor, DisplayObject visual, float distX, float distY, float speedRotX, float speedRotY) =>
        actor.addComponent(new EffectRotateUI { visual = visual, xDistance = distX, yDistance = distY, speedRotX = speedRotX, speedRotY = speedRotY });

    protected override void move(float x, float y) => visual?.moveBy(x, y);

    public override void start()
    {
        // Cosine of 90 and sine of 0 are both 0, so the first offset is nothing and the object
        // does not jump. A rotX set before start() is lost.
        rotX = 90;
        base.start();
    }

    public override void applyChanges()
    {
        base.applyChanges();
        // Rocking begins at its full width, as rotRot starts at 0 and its cosine is 1.
        rotApplied = MyMath.myCos(rotRot) * rotDistance;
        if (rotApplied != 0 && visual != null) visual.rotation += rotApplied;
    }

    public override void cancelPreviousChanges()
    {
        // The base class moves the object back and clears its offsets; the rotation has to follow
        // here, as the base class knows nothing of it.
        base.cancelPreviousChanges();
        if (rotApplied != 0 && visual != null) visual.rotation -= rotApplied;
        rotApplied = 0;
    }

    public override void update()
    {
        base.update();
        // Without a visual the phases and the slowing down stand still as well, and go on after
        // changeVisual().
        if (visual == null) return;
        cancelPreviousChanges();
        applyChanges();
        turn();
        rotRot = wrap(rotRot + speedRotRot * GameSpeed.speed);
        if (!isSlowingDown) return;
        // Shrinks by updates, not by game speed: at 0.99 a width of 30 needs about 570 updates to
        // fall to 0.1.
        xDistance *= speedEaseOfDestroy;
        yDistance *= speedEaseOfDestroy;
        rotDistance *= speedEaseOfDestroy;
        if (shouldDestroyOfSlowDown()) destroyAndRemoveFromActor();
    }

    public void slowDownToDestroy() => isSlowingDown = true;
    /// <summary>
    /// Tests both sides of zero, because a negative distance shrinks towards zero from below.
    /// </summary>
    public bool isSmallEnough(float n) => n is >= -NOTHING_LEFT and <= NOTHING_LEFT;
    public bool shouldDestroyOfSlowDown() => isSmallEnough(xDistance) && isSmallEnough(yDistance) && isSmallEnough(rotDistance);

    public void changeVisual(DisplayObject pVisual)
    {
        // The offsets sit in the old object, so they must come out before the reference changes.
        // The new one gets its first offset in the next update.
        cancelPreviousChanges();
        visual = pVisual;
    }

    /// <summary>After somebody has set the object down: what was added before is gone, and must not be taken back.</summary>
    public void setBackToStartPos()
    {
        // Only forgets the offsets and moves nothing. The phases go back to the middle, but rotRot
        // keeps its place.
        resetChanges();
        rotApplied = 0;
        rotX = 90;
        rotY = 0;
    }

    public override void destroy()
    {
        // Must run first: it ends in cancelPreviousChanges(), which still needs the visual to take
        // the offset and the rotation out.
        base.destroy();
        visual = null;
    }
}

/// <summary>Moves a clip on an orbit, from its full width on.</summary>
public class EffectRotateMC : Orbit
{
    public MovieClip mc = null!;

    public static EffectRotateMC addToActorAdvanced(Actor actor, float distX, float distY, float speedRotX, float speedRotY, MovieClip i_MC) =>
        actor.addComponent(new EffectRotateMC { mc = i_MC, xDistance = distX, yDistance = distY, speedRotX = speedRotX, speedRotY = speedRotY });

    protected override void move(float x, float y) => mc.moveBy(x, y);

    public override void update()
    {
        base.update();
        cancelPreviousChanges();
        applyChanges();
        turn();
    }

    /// <summary>
    /// Can be called at any time, since the old offset is taken back from its stored value and not
    /// from the phases. Two separate draws also change the figure: x and y no longer start a fixed
    /// angle apart.
    /// </summary>
    public void SetRandomRot()
    {
        rotX = SeededRandom.Shared.Value() * 360;
        rotY = SeededRandom.Shared.Value() * 360;
    }
}

/// <summary>A slow rocking.</summary>
public class EffectRotateInSin(DisplayObject pVisual) : ActorComponent
{
    public readonly DisplayObject visual = pVisual;
    public float rotSpeed = 1;
    public float rotMax = 10;
    public float rot;
    public float rotApplied;

    public override void update()
    {
        base.update();
        // Takes out exactly what was added last, so a change to rotMax between updates leaves
        // nothing behind.
        visual.rotation -= rotApplied;
        rot += rotSpeed;
        // Takes off one round only, which is enough while rotSpeed is no more than 360.
        if (rot >= 360) rot -= 360;
        visual.rotation += rotApplied = MyMath.mySin(rot) * rotMax;
    }

    public override void destroy()
    {
        base.destroy();
        visual.rotation -= rotApplied;
        rotApplied = 0;
    }
}
