/*
 * Holds two flasks that fly in different ways. QOL_Bomb moves by its PhysicComponent, and its
 * update waits for the lower edge of the view, where QOLExplosion breaks it and destroys it. Its
 * landing mark is made in start, handed to the shockwaves by explode, and let go in destroy.
 * QOL_BombGolem leaves the flight to ThrownBomb and adds effects at the start and a growing tilt.
 */
namespace Qvx.Game;

/// <summary>A flask that is lobbed in from the right, and breaks on the floor.</summary>
public class QOL_Bomb : Enemy
{
    const float SIZE = 0.5f;
    const int TURNS = 3, BORDER = 200;

    public readonly QOLExplosion explosion;
    /// <summary>Shows what its shockwaves will hit.</summary>
    public ShockwaveMark? fxWarning;

    public QOL_Bomb()
    {
        explosion = new QOLExplosion(this, 0, true);
        renderComponent!.animView.setScale(SIZE);
        LogicRotate.addToActor(this).rotateSpeed = TURNS;
        physicComponent = PhysicComponent.addToActor(this);
        (physicComponent.vx, physicComponent.vy, physicComponent.gravY) = (-5, -4, 0.1f);
        refresh();
    }

    public static Spawn create() => new QOL_Bomb();

    protected override RenderComponent createRender() =>
        RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_QOL_POTION_TRIANGLE);

    public override void setRandomPos()
    {
        px = CameraFlash.mainCamera.boundsFOV.right;
        py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(draw(0), BORDER);
    }

    public override void start()
    {
        base.start();
        fxWarning = Bomb.markLanding(this);
    }

    public override void update()
    {
        base.update();
        // The check comes after the base update, which may already have destroyed the flask. Since
        // explode ends by destroying its piece, the flask breaks once.
        if (!destroyed && py >= CameraFlash.mainCamera.boundsFOV.bottom) explosion.explode(mark: fxWarning);
    }

    public override void destroy()
    {
        // A second call stops here, so the mark is let go a single time.
        if (destroyed) return;
        base.destroy();
        fxWarning?.letGo();
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        // The mark is null until start has run, and nothing is foretold before that.
        if (fxWarning is not { } warning) return;
        danger.steps(warning.px, warning.py, 90, -13, 13, 0);
        danger.flying(this, 40);
    }

    public override int hasAnnounced(Actor newcomer) => BombShockwavePart.isFromBomb(newcomer) ? ALWAYS : 0;
}

/// <summary>A round one, thrown across the view. It tumbles more and more.</summary>
public class QOL_BombGolem() : ThrownBomb(HOW)
{
    const int TILT = 500, POP = 2;

    static readonly Throw HOW = new(ModelFlashAnimationEnum.FX_QOL_BOMB, 6, 0, 1, true, false);

    public static Spawn create() => new QOL_BombGolem();

    public override void start()
    {
        base.start();
        EffectScaleBackTo1.addToActor(this, POP, POP);
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_QOL_EXPLOSION, startPos.x, startPos.y);
    }

    public override void update()
    {
        base.update();
        if (destroyed || renderComponent!.animView.anim?.firstChild is not { } body) return;
        var from = modelSide.getAngle() - 90;
        // Eases the tilt from its side's angle less 90 up to 500 degrees. The progress is squared
        // before the cubic ease, so most of the turn comes late: with from at 0 and left at 0.5,
        // the progress is 0.25 and the tilt about 8 degrees.
        body.rotation = Easing.easeInCubic((1 - left) * (1 - left), from, TILT - from, 1);
    }
}
