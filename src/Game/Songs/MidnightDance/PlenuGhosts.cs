/*
 * Holds the ghosts of the song: small ones that shed scraps and burst, and a large one that only
 * dances. PlenuGhost gives the small ones their picture, physics, scraps and the "explode"
 * message. Its two heirs differ in their path, as one drifts from outside to the middle and the
 * other circles outwards from there. The large ghost has a message table of its own, and restarts
 * the clips inside its picture when it is told to dance.
 */
namespace Qvx.Game;

/// <summary>A little ghost. It sheds scraps, and bursts when it is told to.</summary>
public abstract class PlenuGhost : Prop
{
    static readonly Messages<PlenuGhost> MESSAGES = new() { { "explode", ghost => ghost.explode() } };

    public readonly LogicGhostParticle logicParticle;

    protected PlenuGhost()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_LITTLE_GHOST);
        physicComponent = PhysicComponent.addToActor(this);
        logicParticle = addComponent(new LogicGhostParticle());
    }

    void explode()
    {
        // Before destroy, because the scraps start from the place of the ghost that carries the
        // component.
        logicParticle.explode();
        destroy();
    }

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    /// <summary>
    /// It moves on, so the disc of 55 is only promised for a short time after from, whatever to
    /// says.
    /// </summary>
    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 55, from, from + 2 * Foretold.SURE);
}

/// <summary>It drifts in from outside, towards the middle.</summary>
public class PlenuLittleGhost : PlenuGhost
{
    const int OUTSIDE = 100, CIRCLE = 75, CIRCLE_SPEED = 2, ROCKS = 20, ROCK_SPEED = 5;

    public readonly BehaviorGoto logicGoto;
    public readonly LogicRotateDance logicRotateDance;

    public PlenuLittleGhost()
    {
        logicGoto = addComponent(new BehaviorGoto());
        // The middle as it is now; a camera that moves later does not take the goal along.
        logicGoto.gotoPos.setTo(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        EffectRotate.addToActorAdvanced(this, CIRCLE, CIRCLE, CIRCLE_SPEED, CIRCLE_SPEED);
        logicRotateDance = addComponent(new LogicRotateDance(clip) { angle = ROCKS, rotSpeed = ROCK_SPEED });
    }

    public static Spawn create() => new PlenuLittleGhost();

    public override void setRandomPos()
    {
        // First a place in the view, then the drawn side pushes it 100 units past that edge.
        placeInView(0, 0);
        ModelSideEnum.pickRandomSide(draw(2)).setToCamEdgeWithOffset2(this, OUTSIDE);
    }

    public override void update()
    {
        // Set ahead of the base, so that the components see it in the same step. Near its goal the
        // ghost sheds nothing.
        logicParticle.enabled = !logicGoto.isNearbyGoto();
        base.update();
    }
}

/// <summary>It comes out of the middle, and circles away.</summary>
public class PlenuLittleGhostOut : PlenuGhost
{
    public readonly EffectRotateWithTween effectRotate;

    public PlenuLittleGhostOut()
    {
        effectRotate = addComponent(new EffectRotateWithTween { xDistance = 800, yDistance = 600, speedRotX = 1, speedRotY = 1 });
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new PlenuLittleGhostOut();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        // The angles wait for this call because draws need the entry of the spawn. Draws of 0.25
        // and 0.5 start the two axes at 90 and 180 degrees.
        base.applyParams(m);
        (effectRotate.effectRotate.rotX, effectRotate.effectRotate.rotY) = (draw(0) * 360, draw(1) * 360);
    }
}

/// <summary>Scraps that nobody needs to see alike.</summary>
public class LogicGhostParticle() : LogicEmit(10)
{
    /// <summary>
    /// Plain random numbers, not draws of the spawn, so they differ from one play to the next. A
    /// force of 10 gives -5 to 5 sideways and 3 to 9 upwards.
    /// </summary>
    protected override void emit(float force) => let(
        CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_GHOST_PARTICLE, actor!.px + MathFlash.random() * 10 - 5, actor.py,
        (MathFlash.random() - 0.5f) * force, (-0.3f - 0.6f * MathFlash.random()) * force);
}

/// <summary>A large one that dances in front of everybody.</summary>
public class PlenuGhostDance : Prop
{
    const int DANCE = 11;

    static readonly Messages<PlenuGhostDance> MESSAGES = new()
    {
        { "dance", ghost => recurPlay(ghost.clip!) },
        { "destroy", ghost => ghost.destroy() },
    };

    public PlenuGhostDance() => show(layers.foreFxVisual, ModelFlashAnimationEnum.FX_GHOST_DANCE);

    public static Spawn create() => new PlenuGhostDance();

    /// <summary>What is inside comes first.</summary>
    static void recurPlay(DisplayObjectContainer container)
    {
        // Goes down through clips of a single frame, too, but does not restart them. The container
        // passed in is not restarted itself.
        for (var child = container.firstChild; child != null; child = child.nextSibling)
        {
            if (child is not MovieClip limb) continue;
            recurPlay(limb);
            if (limb.totalFrames > 1) limb.gotoAndPlay(DANCE);
        }
    }

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    /// <summary>
    /// Nothing here moves it, so the disc holds for good.
    /// </summary>
    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 170, from, Foretold.FOREVER);
}
