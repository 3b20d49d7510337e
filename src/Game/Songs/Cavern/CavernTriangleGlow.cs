using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A triangle that glows when it is told to, and is dark again.</summary>
public abstract class GlowingTriangle : EffectSpawn
{
    public int rotation;

    protected GlowingTriangle(ModelFlashAnimation look)
    {
        show(layers.enemyVisual, look);
        view.isLooping = false;
        view.gotoAndStopLastFrame();
    }

    protected abstract ModelFlashAnimation glow { get; }

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotation = (int)m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.rotation = rotation;
        base.refresh();
    }

    public override void receiveMessage(string str)
    {
        if (str == "animGlow") setAnimToEnd(glow);
    }

    /// <summary>Once, and it rests on the last frame.</summary>
    public void setAnimToEnd(ModelFlashAnimation look) => renderComponent!.setAnimFromBeginning(look);
    public void rest() => view.gotoAndStopLastFrame();
}

/// <summary>It fires a ray.</summary>
public class CavernTriangleLaser() : GlowingTriangle(FX_TRIANGLE_LASER_ANIM)
{
    protected override ModelFlashAnimation glow => FX_TRIANGLE_LASER_ANIM;

    public static Spawn create() => new CavernTriangleLaser();
}

/// <summary>One of those on the walls of a shaft. It fires balls at the other wall.</summary>
public class CavernTriangleGlow() : GlowingTriangle(EMPTY)
{
    const int SIZE = 50, DRAWS_BACK = 26;
    const float PULL = 0.1f;

    public int numShoot;

    protected override ModelFlashAnimation glow => FX_TRIANGLE_GLOW_ANIM;

    public static Spawn create() => new CavernTriangleGlow();

    /// <summary>The ball draws back first, and hurts when it is on its way.</summary>
    public RoundSpikes shootHorizontal()
    {
        var inwards = px > CameraFlash.mainCamera.px ? -1 : 1;
        var ball = new RoundSpikes { size = SIZE };
        ball.setPos(px, py);
        (ball.physicComponent!.vx, ball.physicComponent.vy, ball.physicComponent.gravX) = (-inwards, 0, PULL * inwards);
        ball.wakesAfter = DRAWS_BACK;
        numShoot++;
        return ball;
    }
}
