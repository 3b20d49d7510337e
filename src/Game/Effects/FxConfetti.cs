/*
 * Makes coloured scraps that tumble down the view. An FxConfetti draws its motion and colour in
 * its constructor, and randomize sends it back to the top with new ones once it has dropped below
 * the camera. FxConfettiMakingOfDrop makes scraps on a timer at the place of a clip, overrides the
 * motion and place that their constructor drew, and leaves their removal to a bounds check.
 */
namespace Qvx.Game;

/// <summary>A scrap of paper that falls for ever.</summary>
public class FxConfetti : GameEffect
{
    const int HALF_WIDTH = 640, OUTSIDE = 50;

    public float spawnAtX, spawnAtY = -436.8f;
    public bool randomizeWhenOutsideOfCam = true;
    readonly LogicRotate rotate;

    public FxConfetti()
    {
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_CONFETTI_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        rotate = LogicRotate.addToActor(this);
        randomize();
        physicComponent.vy = between(3, 7);
        // randomize puts a scrap just above the view; this extra drop spreads a new bunch over the
        // height, so that it does not come down as one row.
        py += between(0, (int)ResolutionManager.FLASH_HEIGHT);
    }

    public static void createBunch(int num)
    {
        for (var i = 0; i < num; i++) _ = new FxConfetti();
    }

    /// <summary>
    /// Both ends can be drawn: for -2 to 2 the factor is 5, so a random 0.5 gives 2.5, floored to
    /// 2, and the result is 0.
    /// </summary>
    internal static int between(int least, int most) => least + MathFlash.floorInt(MathFlash.random() * (most - least + 1));

    public void randomize()
    {
        (physicComponent!.vx, physicComponent.vy) = (between(-2, 2), between(2, 5));
        rotate.rotateSpeed = between(15, 30);
        setPos(spawnAtX + between(-HALF_WIDTH, HALF_WIDTH), spawnAtY - OUTSIDE);
        Utils.setColorOknar(renderComponent!.animView.anim, (uint)(between(0, 255) << 16 | between(0, 255) << 8 | between(0, 255)));
    }

    public override void update()
    {
        base.update();
        if (!destroyed && randomizeWhenOutsideOfCam && py >= CameraFlash.mainCamera.boundsFOV.bottom + OUTSIDE) randomize();
    }
}

/// <summary>Pours confetti out of a clip, the way that it points.</summary>
public class FxConfettiMakingOfDrop : GameEffect
{
    const float SPEED = 2, GRAVITY = 0.01f, KICK = -100;
    const int EVERY = 10, SPREAD = 30, AHEAD = 5, WIDTH = 2560, ABOVE = 500, BELOW = 2050;

    readonly MovieClip anim;
    readonly SimpleTimer simpleTimer;
    readonly Rectangle bounds;

    public FxConfettiMakingOfDrop(MovieClip pAnim)
    {
        anim = pAnim;
        setPos(anim.x, anim.y);
        simpleTimer = SimpleTimer.addToActor(EVERY, this);
        // The height takes py off again, so the lower edge lies at 1550 plus half of FLASH_HEIGHT
        // wherever the clip stands.
        bounds = new Rectangle(-WIDTH / 2, py - ABOVE, WIDTH, BELOW - py + ResolutionManager.FLASH_HEIGHT / 2);
    }

    public static void createBunch(int num) => FxConfetti.createBunch(num);

    public override void update()
    {
        base.update();
        if (destroyed || !simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        createConfetti();
    }

    void createConfetti()
    {
        // Without this flag the scrap would jump to the top of the view instead of leaving the
        // bounds.
        var scrap = new FxConfetti { randomizeWhenOutsideOfCam = false };
        var physic = scrap.physicComponent!;
        var angle = anim.rotation + FxConfetti.between(-SPREAD, SPREAD);
        (physic.vx, physic.vy, physic.gravY) = (SPEED * MyMath.myCos(angle), SPEED * MyMath.mySin(angle), GRAVITY);
        // Needs the new velocity: at an angle of 0 it is (2, 0), which puts the scrap 10 further
        // right, besides the random spread.
        scrap.setPos(px + FxConfetti.between(-SPREAD, SPREAD) + AHEAD * physic.vx, py + FxConfetti.between(-SPREAD, SPREAD) + AHEAD * physic.vy);
        EffectKickBack.addToActor(scrap, KICK * physic.vx, KICK * physic.vy);
        scrap.addComponent(new LogicDestroyOutsideOfBounds { bounds = bounds });
    }
}
