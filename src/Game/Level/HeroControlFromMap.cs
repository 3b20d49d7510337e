/*
 * Each update turns the offset from the actor to gotoPoint into a direction in moveInput, scales
 * it by speed and hands it to the physics component as velocity. Once the way left is no longer
 * than one step, the actor is set on the point and callbackOnArrive runs. Callers write gotoPoint
 * and the callback, and choose the pace through speedNormal, which speed follows gradually.
 */
namespace Qvx.Game;

/// <summary>Walks a hero of the story map straight to a point and tells when it is there.</summary>
public class HeroControlFromMap : ActorComponent
{
    const float NORMAL = 10, FROM_ANOTHER_MAP = 5, FROM_ANOTHER_MAP_CAVERN = 7;

    /// <summary>Its direction in this step.</summary>
    public readonly Point moveInput = new();
    public readonly Point gotoPoint = new();
    public float speed = NORMAL, speedNormal = NORMAL, speedDash = 20;
    public float thresholdDead = 0.3f;
    /// <summary>Forgotten after its call.</summary>
    public Callback? callbackOnArrive;
    HeroDashComponent? dashComponent;

    public static HeroControlFromMap addToActor(Actor actor) => actor.addComponent(new HeroControlFromMap());

    public override void start()
    {
        base.start();
        dashComponent = actor!.getComponent<HeroDashComponent>();
    }

    public override void update()
    {
        base.update();
        moveInput.setTo(gotoPoint.x - actor!.px, gotoPoint.y - actor.py);
        // At speed 10 an offset of 8 would be overshot, so the actor is set on the point instead.
        if (moveInput.length <= speed)
        {
            quickGoto();
            callCallback();
        }
        // Works on the raw offset, before it gets length 1: (0.2, 40) becomes (0, 40) and then (0,
        // 1), without a sideways drift.
        applyThreshold();
        moveInput.normalize(1);
        applyMoveInputToHero();
    }

    public void applyThreshold()
    {
        if (MathF.Abs(moveInput.x) < thresholdDead) moveInput.x = 0;
        if (MathF.Abs(moveInput.y) < thresholdDead) moveInput.y = 0;
    }

    public void applyMoveInputToHero()
    {
        // After a dash the speed eases back by a tenth of the gap: 20, 19, 18.1 and on towards 10.
        speed = dashComponent is { isDashing: true } ? speedDash : speed + (speedNormal - speed) * 0.1f;
        var physic = actor!.physicComponent!;
        if (isMoving()) (physic.vx, physic.vy) = (moveInput.x * speed, moveInput.y * speed);
        else if (physic.isMoving()) physic.stopMovement();
    }

    public void callCallback() => Callback.callOnce(ref callbackOnArrive);
    public bool isMoving() => moveInput.x != 0 || moveInput.y != 0;
    public bool canMove() => enabled || VersionInfo.DEBUG_freeMoveInMap;

    public void quickGoto()
    {
        actor!.setPos(gotoPoint.x, gotoPoint.y);
        moveInput.setTo(0, 0);
    }

    public void instantPlaceOnPosition(float x, float y)
    {
        gotoPoint.setTo(x, y);
        quickGoto();
        actor!.physicComponent!.stopMovement();
        // late in a step it would be seen once more where it was
        actor.renderComponent?.refresh();
    }

    public void stopOnGotoPoint()
    {
        quickGoto();
        EffectSquash.addToActor(actor!).numRevolution = 2;
    }

    /// <summary>
    /// With the goal at its own feet the next update counts as an arrival, so a waiting
    /// callbackOnArrive still runs then.
    /// </summary>
    public void stopWhereYouAre()
    {
        gotoPoint.setTo(actor!.px, actor.py);
        moveInput.setTo(0, 0);
        applyMoveInputToHero();
    }

    public void setSpeedToNormal() => speedNormal = NORMAL;
    public void setSpeedToComingFromAnotherMap() => speedNormal = FROM_ANOTHER_MAP;
    public void setSpeedToComingFromAnotherMapCavern() => speedNormal = FROM_ANOTHER_MAP_CAVERN;
}
