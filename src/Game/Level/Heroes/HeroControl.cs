/*
 * Reads moveInput in each step and writes the velocity to the physics component. While
 * HeroDashComponent.isDashing is set, speed jumps to speedDash; otherwise it eases back to
 * speedNormal. The isDashing field here is only the wish for a dash, which HeroDashComponent may
 * refuse. Positions and long stillness are reported to RegisterManager on the way.
 */
namespace Qvx.Game;

/// <summary>Turns the move input of a step into the hero's velocity.</summary>
public class HeroControl : ActorComponent
{
    public const float SPEED = 5, DASH_SPEED = 20;
    const int STILL_STEPS = 60, STEPS_BETWEEN_POSITIONS = 30;

    /// <summary>While set, every hero stands still.</summary>
    public static bool PAUSE_CONTROL;

    /// <summary>Written each step by whoever steers.</summary>
    public readonly Point moveInput = new();
    public bool isDashing;
    /// <summary>The dash began without a direction.</summary>
    public bool shouldDashForward;
    public Hero hero = null!;
    public float speed = SPEED, speedNormal = SPEED, speedDash = DASH_SPEED;
    public HeroDashComponent dashComponent = null!;
    public int NoMoveFrame;
    public int positionCheckFrame;

    public static HeroControl addToActor(Actor actor) => actor.addComponent(new HeroControl());

    public override void start()
    {
        base.start();
        hero = (Hero)actor!;
        dashComponent = hero.getComponent<HeroDashComponent>()!;
    }

    public override void update()
    {
        base.update();
        if (PAUSE_CONTROL) hero.physicComponent!.stopMovement();
        else applyMoveInputToHero();
    }

    public void applyMoveInputToHero()
    {
        if (dashComponent.isDashing) speedUp();
        else
        {
            shouldDashForward = false;
            // Closes a tenth of the gap in each step: after a dash 20, 18.5, 17.15 and on towards
            // 5.
            speed += (speedNormal - speed) * 0.1f;
        }
        if (isMoving()) move();
        else stand();
        // The counter has to reach 31, so a position is reported in every 31st step that is not
        // paused.
        if (++positionCheckFrame <= STEPS_BETWEEN_POSITIONS) return;
        positionCheckFrame = 0;
        RegisterManager.instance.RegisterPlayerPosition(hero.modelPlayer, hero.px, hero.py);
    }

    void speedUp()
    {
        // Holds in the first step of a dash, before speed is raised, so a missing direction is
        // judged once, at the start.
        if (speed != speedDash)
        {
            shouldDashForward = !isMoving();
            speed = speedDash;
        }
        // A direction given during the dash ends the forward dash. Without one, x is 1 and y is
        // drawn between -0.25 and 0.25.
        if (isMoving() || !shouldDashForward) shouldDashForward = false;
        else
        {
            moveInput.x = 1;
            moveInput.y = MathFlash.random() * 0.5f - 0.25f;
        }
    }

    void move()
    {
        // The input is not brought to length 1 here, so its length scales the pace: 0.5 at speed 5
        // gives 2.5.
        hero.physicComponent!.vx = moveInput.x * speed;
        hero.physicComponent.vy = moveInput.y * speed;
        NoMoveFrame = 0;
    }

    void stand()
    {
        if (hero.physicComponent!.isMoving())
        {
            hero.physicComponent.stopMovement();
            hero.heroRenderer.animIdleSquash();
        }
        // Reported in each step from the 61st still one on, until move sets the counter back.
        if (++NoMoveFrame > STILL_STEPS) RegisterManager.instance.RegisterNoMovement(hero.modelPlayer);
    }

    public void resetInput()
    {
        moveInput.x = moveInput.y = 0;
        isDashing = false;
    }

    public bool isMoving() => moveInput.x != 0 || moveInput.y != 0;
}
