/*
 * Moves a block to its goal during its warning and turns it into a blow when it arrives.
 * CavernDrop settles side, goal and start in initWithMetaspawn, sets the position in update from
 * the time left, and calls land just once, guarded by hasLanded. The subclasses prepare their
 * effect in aim, ahead of the fall, and set it going in land: a growing ripple for one, a splash
 * with a black hole and flying drops for the other. The block's art vanishes on landing, but the
 * actor lives on until its effect has ended and calls destroy.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A block that falls from one side of the view to its goal while it warns, slowly at first.</summary>
public abstract class CavernDrop : EffectSpawn
{
    const int OFFSET = -50;

    public ModelSide modelSide = ModelSideEnum.ANY;
    public readonly Point gotoPos = new(), startPos = new();
    protected bool hasLanded;

    protected CavernDrop(float scale, float spin)
    {
        show(layers.ammoVisual, ENEMY_SQUARE_ANIM);
        view.setScale(scale);
        physicComponent = PhysicComponent.addToActor(this);
        LogicRotate.addToActor(this).rotateSpeed = spin;
    }

    protected abstract void land();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        modelSide = m.metaParams.getSide();
        if (modelSide.hasToPickRandomSide()) modelSide = ModelSideEnum.pickRandomSide(draw(0));
        // Without a position in the parameters gotoPos keeps its value. A random side and the
        // position use the same draw.
        m.metaParams.getPosition()?.setPosToPoint(gotoPos, draw(0));
        // aim comes before setPos because a subclass may move gotoPos, as the golem does when it
        // puts it on the edge.
        aim();
        setPos(gotoPos.x, gotoPos.y);
        // to the right of its edge, or below it
        modelSide.getOpposite().setToCamEdgeWithOffset(this, OFFSET);
        startPos.setTo(px, py);
        refresh();
    }

    /// <summary>Called when side and place are known.</summary>
    protected virtual void aim() { }

    /// <summary>How far it has come, along and down the view.</summary>
    protected virtual (float X, float Y) way(float time) => (time * time * time, time * time * time);

    public override void update()
    {
        // Read before base.update, so that the velocity set below is the whole step: from 100 to
        // 112 gives 12. The position itself comes from the clock, so this velocity does not add up
        // in it.
        float fromX = px, fromY = py;
        base.update();
        if (destroyed || hasLanded) return;
        // With the default way, half of the warning brings the block 0.125 of its path, and three
        // quarters about 0.42.
        var (x, y) = way(1 - timeline.getTimeLeftWarningPrct());
        setPos(startPos.x + (gotoPos.x - startPos.x) * x, startPos.y + (gotoPos.y - startPos.y) * y);
        (physicComponent!.vx, physicComponent.vy) = (px - fromX, py - fromY);
        if (!timeline.isIdleTimeComplete()) return;
        hasLanded = true;
        physicComponent.stopMovement();
        renderComponent!.setAnim(ModelFlashAnimation.NULL_);
        land();
    }
}

/// <summary>It makes a ripple that cuts. Before, there is only the ripple's outline.</summary>
public class CavernWaterDrop() : CavernDrop(2, 15)
{
    const int ABOVE = 50, RADIUS = 145;

    GameEffect? fxRipple;

    public static Spawn create() => new CavernWaterDrop();

    public override void setRandomPos()
    {
        var bounds = CameraFlash.mainCamera.boundsFOV;
        setPos(CameraFlash.mainCamera.getRandomXInBounds(draw(0)), bounds.top - ABOVE);
        gotoPos.setTo(px, bounds.bottom);
        startPos.setTo(px, py);
    }

    protected override void aim()
    {
        // land needs the effect made here, and plays it on from frame 2.
        fxRipple = GameEffect.createFx(layers.backFxVisual, ENEMY_WATER_DROP_ANIM, gotoPos.x, gotoPos.y);
        fxRipple.renderComponent!.animView.gotoAndStop(1);
    }

    protected override void land()
    {
        var ripple = fxRipple!.renderComponent!.animView;
        ripple.gotoAndPlay(2);
        ripple.addEndCallback(new Callback(destroy));
        if (ripple.anim is { } wave) fxRipple.CheckNewCollisions(wave);
    }

    public override void update()
    {
        base.update();
        if (destroyed || !hasLanded || fxRipple?.renderComponent?.animView.anim?.getChildByName("mcWave") is not { } wave) return;
        // The hit circle sits on the ripple, not on the block, and grows with the wave clip: a
        // scaleX of 0.5 gives a radius of 72.5. Without that clip nothing is hit.
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, fxRipple.px, fxRipple.py, RADIUS * wave.scaleX, 0, 0);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxRipple?.destroy();
    }

    public static void foretell(Forecast ahead) => ahead.disc(138, until: 10);
}

/// <summary>It crosses the whole view and bursts at the other edge: blades, a hole, and much that flies.</summary>
public class CavernWaterDropGolem() : CavernDrop(5, 6)
{
    const int SPRAY = 15, HOLE = 500, HOLE_GROWS = 4, KICK = 30, BAND = 200, BAND_LENGTH = 1500;
    const float SCALE = 2;

    int numParticle;
    BladeSplash? splash;

    public static Spawn create() => new CavernWaterDropGolem();

    public override void setRandomPos()
    {
        var r = draw(0);
        setPos(CameraFlash.mainCamera.getRandomXInBounds(r), CameraFlash.mainCamera.getRandomYInBounds(r));
        gotoPos.setTo(px, py);
        startPos.setTo(px, py);
    }

    public override void start()
    {
        base.start();
        DangerZone.refreshDangerZone();
    }

    protected override void aim()
    {
        // The goal is put on the edge first, since the splash is built at that point and land uses
        // it again.
        modelSide.setToCamEdgePoint(gotoPos);
        splash = new BladeSplash(FX_GOLEM_SPLASH_ANIM, gotoPos.x, gotoPos.y, modelSide, SCALE);
    }

    protected override (float X, float Y) way(float time)
    {
        // Down the view it lags behind: at half time x is 0.125 and y only about 0.016.
        var x = time * time * time;
        return (x, x * x);
    }

    protected override void land()
    {
        splash!.strike(destroy);
        BladeSplash.burstRow(metaSpawn, gotoPos.x, gotoPos.y);
        CameraFlash.mainCamera.kickbackIfNoOtherKickback(modelSide.getOpposite().getAngle(), KICK);
        openHole();
        Splash.over(this, SPRAY, createParticle);
        // hasLanded is already set here, so drawDangerZone no longer draws the band.
        DangerZone.refreshDangerZone();
    }

    void openHole()
    {
        var hole = (BlackHole)BlackHole.create();
        hole.syncWithMusic(ModelSpawnEnum.BLACK_HOLE, this);
        hole.skipWarningTime();
        hole.metaSpawn.getTimeline().setOutro(HOLE);
        hole.setPos(gotoPos.x, gotoPos.y);
        hole.isFlashWhite = false;
        hole.speed = HOLE_GROWS;
        hole.showWarning(false);
        hole.refresh();
    }

    void createParticle(int side)
    {
        // A draw of 0.5 gives 60 on side 1. Each drop takes one key from numParticle for this,
        // while its other numbers come from MathFlash.random.
        var away = (80 * draw(numParticle++) + 20) * side;
        var along = (6 * MathFlash.random() + 4) * side;
        Splash.drop(gotoPos.x, gotoPos.y, modelSide.getAngle() - 90, away, along, -8 - 8 * MathFlash.random(), 1);
    }

    public override void update()
    {
        base.update();
        if (!destroyed) splash?.attack(this);
    }

    public override void drawDangerZone(DangerZone zone)
    {
        if (hasLanded || !metaSpawn.getTimeline().hasWarningTime()) return;
        var camera = CameraFlash.mainCamera;
        // The band is centred on the block in its width and on the camera in its length: with px
        // at 300 it covers 200 to 400.
        if (modelSide.isVertical()) zone.drawRectangle(px - BAND / 2, camera.py - BAND_LENGTH / 2, BAND, BAND_LENGTH);
        else zone.drawRectangle(camera.px - BAND_LENGTH / 2, py - BAND / 2, BAND_LENGTH, BAND);
    }

    public override void destroy()
    {
        // The splash holds destroy as its callback, so a second call has to end here.
        if (destroyed) return;
        base.destroy();
        splash?.destroy();
        splash = null;
        DangerZone.refreshDangerZone();
    }
}
