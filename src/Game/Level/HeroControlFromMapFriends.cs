/*
 * Each update reads the player's axes first and lets them decide who moves the hero. With input,
 * and for 60 steps after it, controlComponent is enabled and this class writes no velocity.
 * Otherwise controlComponent is off, autoMove aims at a point turning around follow, and
 * applyMoveInputToHero makes that a velocity. A player whose input is disconnected is removed, but
 * only while nobody steers by hand.
 */
namespace Qvx.Game;

/// <summary>A friend on the story map: circles around the hero who leads, until its own player steers it.</summary>
public class HeroControlFromMapFriends : ActorComponent
{
    const float DEAD_ZONE = 0.3f, FIRST_RADIUS = 60;
    const int GRACE = 60;

    /// <summary>How far from the leader.</summary>
    public readonly TweenNumberComponent distFromHero = new() { gotoValue = FIRST_RADIUS };
    public Hero? follow;
    public float speedAuto = 5;
    public bool manualControl;
    readonly Point moveInput = new();
    Hero hero = null!;
    float speed = 5, rot, rotSpeed = 5;
    /// <summary>Steps without input until it circles again.</summary>
    int waitManual;

    public static HeroControlFromMapFriends addToActor(Actor actor) => actor.addComponent(new HeroControlFromMapFriends());

    public override void start()
    {
        base.start();
        hero = (Hero)actor!;
        hero.addComponent(distFromHero);
        distFromHero.value = FIRST_RADIUS;
        // Pace (5 to 8 a step) and starting angle are drawn for each friend, so several of them do
        // not circle as one.
        rotSpeed += 3 * MathFlash.random();
        rot = 360 * MathFlash.random();
    }

    public bool isMoving() => moveInput.x != 0 || moveInput.y != 0;

    public override void update()
    {
        base.update();
        listenToController();
        // Without input waitManual falls from 60 to 0 while manual control lasts; the 61st step
        // makes it -1 and ends it, and circling begins one step later.
        if (isMoving()) (manualControl, waitManual) = (true, GRACE);
        else if (manualControl) manualControl = --waitManual >= 0;
        else if (hero.metaPlayer.isDisconnectInput())
        {
            deconnnectAndDie();
            return;
        }
        else
        {
            autoMove();
            applyMoveInputToHero();
        }
        hero.controlComponent.enabled = manualControl;
    }

    void listenToController()
    {
        moveInput.x = axis(ModelControlActionEnum.AXIS_MOVE_X, ModelControlActionEnum.AXIS_MOVE_X_ALT);
        moveInput.y = axis(ModelControlActionEnum.AXIS_MOVE_Y, ModelControlActionEnum.AXIS_MOVE_Y_ALT);
    }

    /// <summary>
    /// Below 0.3 an axis counts as untouched, or a stick slightly off centre would keep manual
    /// control alive. Larger values pass unscaled.
    /// </summary>
    float axis(ModelControlAction main, ModelControlAction oneHand) =>
        hero.metaPlayer.getAxis(main, oneHand) is var value && MathF.Abs(value) < DEAD_ZONE ? 0 : value;

    void deconnnectAndDie()
    {
        PlayerManager.instance.disconnectPlayer(hero.modelPlayer);
        hero.destroy();
    }

    void autoMove()
    {
        // Without a living leader moveInput keeps the zeros read from the axes, so the friend
        // stands still.
        if (follow is not { destroyed: false }) return;
        rot += rotSpeed;
        moveInput.x = MathF.Truncate(follow.px + distFromHero.value * MyMath.myCos(rot)) - hero.px;
        moveInput.y = MathF.Truncate(follow.py + distFromHero.value * MyMath.mySin(rot)) - hero.py;
        // An offset of (30, 40) has length 50 and scale 0.02, which gives the direction (0.6,
        // 0.8). The test for 0 matters when speed is below 1 and its floor is 0.
        var length = MathF.Sqrt(moveInput.x * moveInput.x + moveInput.y * moveInput.y);
        // close enough: it rests
        var scale = length < MathF.Floor(speed) || length == 0 ? 0 : 1 / length;
        moveInput.x *= scale;
        moveInput.y *= scale;
    }

    void applyMoveInputToHero()
    {
        speed = hero.dashComponent.isDashing ? hero.controlComponent.speedDash : speed + (speedAuto - speed) * 0.1f;
        var physic = hero.physicComponent!;
        if (isMoving()) (physic.vx, physic.vy) = (moveInput.x * speed, moveInput.y * speed);
        else if (physic.isMoving())
        {
            physic.stopMovement();
            hero.heroRenderer.animIdleSquash();
        }
    }
}
