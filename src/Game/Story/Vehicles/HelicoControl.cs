/*
 * Steers the helicopter and makes it look alive. HelicoControl turns the stick, or input written
 * by a script, into speed on the actor's physicComponent. HelicoRotateBasedOnPhysic reads that
 * speed and moveInput in each update to turn and tilt the body, move the eyes and sway while
 * nobody steers. HelicoParticule adds puffs at the rotor while it is steered in flight. These two
 * only follow: neither writes to input or speed.
 */
namespace Qvx.Game;

/// <summary>The stick flies it in all directions.</summary>
public class HelicoControl : VehicleControl
{
    public bool isListeningToInput = true;
    /// <summary>Off, and not listening: a script writes the input.</summary>
    public bool resetInputIfNotListen = true;
    /// <summary>A hit has its own word for it, so that it gives nothing back that a scene has taken meanwhile.</summary>
    public bool isStunned;

    /// <summary>
    /// Helico.canBeHurt asks this too, so taking the input away also keeps it from harm.
    /// </summary>
    public bool isListening => isListeningToInput && !isStunned;

    public override void update()
    {
        base.update();
        // A stun clears the input as long as isListeningToInput is on. Only when a scene has
        // turned off both that and resetInputIfNotListen does moveInput stay as the script wrote
        // it.
        if (isListening) readStick();
        else if (isListeningToInput || resetInputIfNotListen) moveInput.setTo(0, 0);
        applyThreshold();
        var physic = actor!.physicComponent!;
        physic.vx = accelerate(physic.vx, moveInput.x);
        physic.vy = accelerate(physic.vy, moveInput.y);
    }
}

/// <summary>Turns towards where it flies, leans into it, looks there, and hovers while nobody steers.</summary>
public class HelicoRotateBasedOnPhysic(Helico helico) : ActorComponent
{
    const float HOVERS = 15, HOVER_SPEED = 3, SQUASH = 0.1f, FLASHES = 0.25f, FARTHEST_LOOK = 150;
    const int FLASH = 5, MIDDLE_OF_TURN = 15;

    public readonly Point velocityOfHelice = new(), pEye1 = new(), pEye2 = new();
    /// <summary>
    /// 1 is right, -1 left, 0 before the first steering; lastSide is from the update before.
    /// </summary>
    public int side, lastSide;
    public EffectRotate rotateEffect = null!;
    /// <summary>Something that it cannot take its eyes from.</summary>
    public Point? lookAt;

    /// <summary>Before anybody has steered it looks to the right.</summary>
    public int sideSeen => side == 0 ? 1 : side;

    public override void start()
    {
        base.start();
        rotateEffect = EffectRotate.addToActorAdvanced(helico, 0, HOVERS, 0, HOVER_SPEED);
        rotateEffect.enabled = false;
    }

    public override void update()
    {
        base.update();
        if (helico.helicoRender.body is { } body) turn(body);
        rotateEyes();
        hoverHelicoWhenStatic();
    }

    void turn(MovieClip body)
    {
        var (physic, input, frame) = (helico.physicComponent!, helico.helicoControl.moveInput, body.currentFrame);
        // lookAt beats the stick. Flying straight up or down leaves the side as it was.
        if (lookAt != null) side = lookAt.x >= helico.px ? 1 : -1;
        else if (input.x != 0) side = MathF.Sign(input.x);
        if (helico.helicoRender.helice is { } rotor) velocityOfHelice.setTo(rotor.x, rotor.y);
        // it finishes its turn faster when it stands
        var steps = helico.helicoControl.isMoving() ? 1 : 2;
        // Right counts the frames down and left counts them up: from frame 20, standing and facing
        // right, it goes to 18.
        if (side != 0) body.gotoAndStop(frame - side * steps);
        // in whole numbers: upright until it looks to the left
        body.rotation = physic.vx + physic.vy * ((frame - MIDDLE_OF_TURN) / -MIDDLE_OF_TURN);
        if (lastSide != 0 && lastSide != side)
        {
            helico.squash(SQUASH);
            EffectFadeOut.addToActorWithPrct(helico, FLASH, 0xFFFFFF, FLASHES);
        }
        lastSide = side;
    }

    void rotateEyes()
    {
        if (helico.helicoRender is not { eye1: { } eye1, eye2: { } eye2 }) return;
        float dx = helico.physicComponent!.vx, dy = helico.physicComponent.vy;
        if (lookAt != null)
        {
            (dx, dy) = (lookAt.x - helico.px, lookAt.y - helico.py);
            // The eyes go a tenth of the way, but at most 15: a target 300 away gives 0.05 and so
            // 15. The inner Max avoids dividing by 0 when the target is at the helicopter's own
            // place.
            var shorter = 0.1f * MathF.Min(1, FARTHEST_LOOK / MathF.Max(1, MathF.Sqrt(dx * dx + dy * dy)));
            (dx, dy) = (dx * shorter, dy * shorter);
        }
        // The eye on the far side moves fully and the near one by half, so they draw closer: dx 10
        // puts eye1 at -8 and eye2 at 13.
        pEye1.setTo((dx > 0 ? 1 : 0.5f) * dx - 18, dy - 7);
        pEye2.setTo((dx < 0 ? 1 : 0.5f) * dx + 8, dy - 7);
        look(eye1, pEye1);
        look(eye2, pEye2);
    }

    /// <summary>
    /// Covers 80 percent of the remaining way at each update, so the eyes trail a little.
    /// </summary>
    static void look(MovieClip eye, Point to) => eye.moveBy((to.x - eye.x) * 0.8f, (to.y - eye.y) * 0.8f);

    void hoverHelicoWhenStatic()
    {
        rotateEffect.enabled = helico.helicoControl.enabled && !helico.helicoControl.isMoving();
        if (rotateEffect.enabled) return;
        // Takes the sway back, so that no tilt or shift is left once somebody steers.
        rotateEffect.rotY = 0;
        rotateEffect.resetChanges();
    }
}

/// <summary>Puffs from the rotor.</summary>
public class HelicoParticule(Helico helico) : ActorComponent
{
    const float FORCE = 10, WAIT = 30, FADES = 0.01f;

    readonly Point pHelice = new();

    public override void update()
    {
        base.update();
        if (helico.helicoRender.isFlying() && helico.helicoRender.isShown && helico.helicoControl.isMoving()) createParticule(FORCE, WAIT, FADES);
    }

    public GameEffect? createParticule(float force, float wait, float alphaSpeed)
    {
        if (helico.helicoRender.helice is not { } rotor) return null;
        CameraFlashContainers.instance.placeInWorld(rotor, pHelice);
        var puff = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.HERO_PARTICULE_CIRCLE, pHelice.x, pHelice.y);
        var physic = puff.addPhysic();
        physic.vx = rotor.x * 0.1f + force * MathFlash.random() - force / 2;
        physic.vy = rotor.y * 0.1f + force * MathFlash.random() - force / 2;
        var shrink = EffectScaleBackTo1.addToActor(puff, 1, 1);
        (shrink.scaleGotoX, shrink.scaleGotoY, shrink.ease, shrink.destroyActorOnEnd) = (0, 0, 0.05f, true);
        var fade = LogicFadeInAlphaToDestroy.addToActor(puff);
        (fade.wait, fade.alphaFadeSpeed) = (wait, alphaSpeed);
        LogicSlowDownFadeOut.addToActor(puff);
        return puff;
    }
}
