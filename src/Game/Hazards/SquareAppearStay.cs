/*
 * Keeps a square at gotoPoint and strikes with a turned rectangle once its warning is over.
 * setRandomPos and applyParams set the resting place, and onWarningTimeComplete puts the square
 * there and sets canAttack. From then on update strikes in each step, and it draws the square back
 * whenever the physics component reports no movement.
 */
namespace Qvx.Game;

/// <summary>A square that pops up and stays. Whatever pushes it away, it comes back.</summary>
public class SquareAppearStay : Enemy
{
    const float SIZE_OF_ART = 39;
    const int SMALLEST = 10;

    public float size = SMALLEST;
    public readonly Point gotoPoint = new();
    public float scale;
    public bool canAttack;

    public SquareAppearStay()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_ANIM);
        renderComponent.animView.isLooping = false;
        physicComponent = PhysicComponent.addToActor(this);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new SquareAppearStay();

    public override void setRandomPos()
    {
        var camera = CameraFlash.mainCamera;
        px = gotoPoint.x = camera.px + 100 + draw(0) * 300;
        py = gotoPoint.y = camera.getRandomYInBoundsAwayFromBorder(draw(1), 100);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // Sizes below 10 are raised to 10. A size of 78 gives scale 2.
        size = MathF.Max(SMALLEST, m.getNumber(ModelParamEnum.SIZE));
        scale = size / SIZE_OF_ART;
        renderComponent!.animView.setScale(scale);
        // The base call may have moved the square, so its resting place is taken again; otherwise
        // update would pull it back to the old one.
        gotoPoint.x = px;
        gotoPoint.y = py;
        refresh();
    }

    public override void onWarningTimeComplete()
    {
        setPos(gotoPoint.x, gotoPoint.y);
        canAttack = true;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // While a push still moves it, nothing pulls against that. Afterwards a tenth of the way
        // left is covered each step: at game speed 1, a distance of 100 shrinks to 90, then 81.
        if (!physicComponent!.isMoving())
        {
            px += (gotoPoint.x - px) * 0.1f * GameSpeed.speed;
            py += (gotoPoint.y - py) * 0.1f * GameSpeed.speed;
        }
        if (canAttack)
            CollisionRectangleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, scale * 0.5f, scale * 0.5f, renderComponent!.animView.rotation);
    }

    public static void foretell(Forecast ahead) => ahead.disc(ahead.size * 0.32f);

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, size * 0.5f, 0, Foretold.FOREVER);
}
