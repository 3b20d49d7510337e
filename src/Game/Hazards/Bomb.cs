/*
 * Throws a bomb in an arc from the right edge of the view and turns its landing into shockwaves.
 * Once placed, start runs the fall ahead of time and puts a mark where it will end. update waits
 * for the bottom edge, then explode shows the burst, hands the mark to a line of shockwaves and
 * destroys the bomb. The burst is an actor of its own that goes when its animation ends.
 */
namespace Qvx.Game;

/// <summary>It is thrown in from the right, and where it comes down it sends a line of shockwaves across the view.</summary>
public class Bomb : Enemy
{
    const int FLASH = 5, STEP_X = -100, STEP_Y = -50;
    /// <summary>
    /// In steps; it ends the calculation for something that does not reach the bottom, such as a
    /// thing that rises without gravity.
    /// </summary>
    const int LONGEST_FALL = 600;

    /// <summary>Shows what its shockwaves will hit.</summary>
    public ShockwaveMark? fxWarning;

    public Bomb()
    {
        // twice in the list, it falls twice as fast
        GameScene.instance.enemyManager.add(this);
        // Has to exist before setRandomPos, which writes the upward speed into it.
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.vx = -5;
        physicComponent.gravY = 0.1f;
        setRandomPos();
        LogicRotate.addToActor(this).rotateSpeed = 10;
        refresh();
    }

    public static Spawn create() => new Bomb();

    protected override RenderComponent createRender() =>
        RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_BOMB_ANIM);

    public override void setRandomPos()
    {
        px = CameraFlash.mainCamera.boundsFOV.right;
        py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(draw(0), 200);
        // A draw of 0 gives -5 and a draw of 1 gives -2; negative is upward, so the bomb rises
        // before it falls.
        physicComponent!.vy = draw(1) * 3 - 5;
    }

    public override void start()
    {
        // The mark is worked out from place and speed as they are now, so both must be set before
        // the start.
        base.start();
        fxWarning = markLanding(this);
        fxWarning.hideRight();
    }

    /// <summary>Where something that falls will reach the bottom, and send shockwaves.</summary>
    public static ShockwaveMark markLanding(Actor falling)
    {
        float x = falling.px, y = falling.py, bottom = CameraFlash.mainCamera.boundsFOV.bottom;
        var physics = falling.physicComponent!;
        var vy = physics.vy;
        for (var i = 0; i < LONGEST_FALL && y < bottom; i++)
        {
            // Gravity joins the speed before the speed moves the point: from -5 with gravity 0.1,
            // the first step is -4.9. vy is a copy, so the falling actor keeps its own speed.
            x += physics.vx;
            y += vy += physics.gravY;
        }
        return new ShockwaveMark(x, bottom, ModelSideEnum.DOWN);
    }

    public override void update()
    {
        base.update();
        if (!destroyed && py >= CameraFlash.mainCamera.boundsFOV.bottom) explode();
    }

    public void explode()
    {
        new ExplosionStar().setPos(px, py);
        new FxText("BOOM!").setPos(px, py);
        EffectFlashColor.create(0xFFFFFF, FLASH);
        // The line gets the mark while the bomb still holds it; destroy lets go of it right after.
        shockwave();
        destroy();
    }

    public void shockwave()
    {
        var end = CameraFlash.mainCamera.boundsFOV.x + STEP_X;
        var count = 1;
        // One part at the landing point and one for each 100 until past the left edge. With that
        // edge at 0 and a landing at 250, the loop passes 250, 150, 50 and -50, which makes 5.
        for (var x = px; x > end; x += STEP_X) count++;
        new ShockwaveLine(this, count, STEP_X, STEP_Y, (line, x, y) => BombShockwavePart.strikeNow(line, ModelSideEnum.DOWN, x, y), fxWarning);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // There is no mark yet if the bomb goes before its start.
        fxWarning?.letGo();
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (fxWarning is not { } warning) return;
        danger.steps(warning.px, warning.py, 90, -13, 0, 0);
    }

    public override int hasAnnounced(Actor newcomer) => BombShockwavePart.isFromBomb(newcomer) ? ALWAYS : 0;
}

/// <summary>The burst of a bomb.</summary>
public class ExplosionStar : Spawn
{
    public ExplosionStar()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_EXPLOSION_STAR_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        setRandomPos();
        renderComponent.animView.addEndCallback(new Callback(destroy));
    }

    /// <summary>
    /// The bomb moves its burst to the point of impact right after creating it, so this place does
    /// not last there.
    /// </summary>
    public override void setRandomPos() => placeInView(200, 200, 0, 100);
}
