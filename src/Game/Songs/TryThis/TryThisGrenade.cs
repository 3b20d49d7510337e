/*
 * Throws a bomb from one edge of the view to the opposite one and lets it burst there.
 * initWithMetaspawn picks the landing point and side, and must come before start, which places the
 * BlackHole that marks the spot. update moves the bomb by the share of the warning that has
 * passed; at the end createDropAndDestroy sets off splash, kick, sparks and drops. TryThisGrenade
 * adds shockwaves timed through the same strikeWithMe, and a danger zone refreshed when it starts
 * and when it is destroyed.
 */
using static Qvx.Game.ModelSideEnum;

namespace Qvx.Game;

/// <summary>What sets one thrown bomb apart from another.</summary>
public readonly record struct Throw(
    ModelFlashAnimation Look, float Turns,
    /// <summary>How far from the edge it starts, to the right or down, and the draw of its height.</summary>
    float Offset, int KeyY,
    /// <summary>Its place goes with the shakes of the picture, and its sparks stand on whole units.</summary>
    bool GoesWithShakes, bool OnWholeUnits);

/// <summary>Look at where it lands, not at the bomb: the hole is marked from the throw on.</summary>
public abstract class ThrownBomb : Enemy
{
    const int BURSTS = 15, BURST_PAUSE = 50, DROPS = 15, DROP_PAUSE = 5;
    const int KICK = 30, HOLE_STAYS = 500, HOLE_GROWS = 4;

    readonly Throw how;
    /// <summary>Where it lands.</summary>
    public ModelSide modelSide = NULL;
    public readonly Point gotoPos = new(), startPos = new();
    public int numParticle;
    /// <summary>Shows from the throw on what it will hit.</summary>
    BlackHole? hole;

    protected ThrownBomb(Throw how)
    {
        this.how = how;
        renderComponent!.setAnim(how.Look);
        // only tells others how it moves
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.enabled = false;
        LogicRotate.addToActor(this).rotateSpeed = how.Turns;
    }

    protected override RenderComponent createRender() =>
        RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.NULL);

    /// <summary>From 1 at the throw to 0 at the landing.</summary>
    protected float left => timeline.getTimeLeftWarningPrct();

    public override void setRandomPos() { }

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var view = CameraFlash.mainCamera.boundsFOV;
        // Draws are shares of the view: with x 100, width 800 and a draw of 0.25 the point is at
        // 300. The side chosen below then moves it to an edge.
        gotoPos.setTo(view.x + draw(0) * view.width, view.y + draw(how.KeyY) * view.height);
        var position = m.metaParams.getPosition()!;
        if (how.GoesWithShakes) position.setPosToPoint(gotoPos, draw(0), draw(-1));
        else position.setPosToPoint2(gotoPos, draw(0), draw(-1));
        modelSide = m.metaParams.getSide();
        if (modelSide.hasToPickRandomSide()) modelSide = pickRandomSide(draw(0));
        modelSide.setToCamEdgePoint(gotoPos);
        // The bomb takes the landing point and is moved from there to the opposite edge; startPos
        // is copied only after that, since update measures the flight from it.
        setPos(gotoPos.x, gotoPos.y);
        modelSide.getOpposite().setToCamEdgeWithOffset(this, how.Offset);
        startPos.setTo(px, py);
        refresh();
    }

    public override void start()
    {
        base.start();
        hole = strikeWithMe(new BlackHole(), ModelSpawnEnum.BLACK_HOLE, HOLE_STAYS);
        (hole.isFlashWhite, hole.speed) = (false, HOLE_GROWS);
        hole.refresh();
    }

    /// <summary>It warns from now on where this lands, and strikes when it does.</summary>
    protected T strikeWithMe<T>(T other, ModelSpawn type, float stays) where T : Spawn
    {
        // The entry is due when the bomb lands: at time 10000 with 1200 of warning left it is set
        // for 11200, with a warning of 1200, so both count down together.
        var entry = MetaSpawn.createInTime(type, timeline.getTimeMs() + timeline.getTimeLeftWarning());
        entry.getTimeline().setWarning(timeline.getTimeLeftWarning());
        entry.getTimeline().setOutro(stays);
        other.initWithMetaspawn(entry);
        other.timeline.basedOnJukebox = timeline.basedOnJukebox;
        other.setPos(gotoPos.x, gotoPos.y);
        return other;
    }

    public override void update()
    {
        // The place comes from the time, not from a speed. Halfway, x has covered 0.5 cubed, 1/8
        // of its way, and y, fed with the square, only 1/64. The old place is kept because the
        // velocity is the difference made by this step.
        float x = px, y = py, flown = 1 - left;
        setPos(
            Easing.easeInCubic(flown, startPos.x, gotoPos.x - startPos.x, 1),
            Easing.easeInCubic(flown * flown, startPos.y, gotoPos.y - startPos.y, 1));
        (physicComponent!.vx, physicComponent.vy) = (px - x, py - y);
        base.update();
        if (destroyed) return;
        // A time before the warning ends the bomb without a splash, and the hole goes with it.
        if (timeline.isBeforeWarning()) destroy();
        else if (timeline.isIdleTimeComplete()) createDropAndDestroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        hole?.destroy();
    }

    /// <summary>
    /// The hole is let go before destroy, which would otherwise take it along. The repeated
    /// callbacks can run after the bomb is destroyed and still read gotoPos, modelSide and
    /// numParticle, so destroy must leave those alone.
    /// </summary>
    void createDropAndDestroy()
    {
        // it stays for a while
        hole = null;
        var splash = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_VOLCANO_BIG_SPLASH_BOAT_LAND_ANIM, gotoPos.x, gotoPos.y);
        splash.renderComponent!.animView.rotation = modelSide.getAngle() - 90;
        CameraFlash.mainCamera.kickbackIfNoOtherKickback(modelSide.getOpposite().getAngle(), KICK);
        Repeated.start(BURSTS, BURST_PAUSE, createExplosion);
        Repeated.start(DROPS, DROP_PAUSE, _ =>
        {
            shootParticle1(1);
            shootParticle1(-1);
        }, followsMusic: true);
        destroy();
    }

    void createExplosion(int i)
    {
        // Sparks spread with their index: number 0 is at the landing x, number 10 up to 250 to
        // either side, while y stays within 50. Draws 2i and 2i + 1 keep the two apart.
        float x = gotoPos.x + i * (50 * draw(2 * i) - 25), y = gotoPos.y + 100 * draw(2 * i + 1) - 50;
        if (how.OnWholeUnits) (x, y) = (MathF.Truncate(x), MathF.Truncate(y));
        BossMoves.spark(CameraFlashContainers.instance.foreFxVisual, x, y);
    }

    /// <summary>A drop that leaves the edge and falls back to it, whichever it is.</summary>
    void shootParticle1(int direction)
    {
        // Turns the drop's axes to the landing side. For angle 90, the bottom, edge is 0: drops
        // start 20 to 100 beside the landing point, leave upwards at 8 to 16, and the pull of 0.75
        // brings them down again. The sign of direction picks the half.
        var edge = modelSide.getAngle() - 90;
        float cos = MyMath.myCos(edge), sin = MyMath.mySin(edge);
        var beside = (draw(numParticle++) * 80 + 20) * direction;
        var drop = GameEffect.createFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_LAVA_PARTICLE_ANIM, gotoPos.x + beside * cos, gotoPos.y - beside * sin);
        LogicDestroyOutsideOfCamBounds.addToActor(drop);
        float along = (MathFlash.random() * 6 + 4) * direction, away = -8 - 8 * MathFlash.random();
        var physics = drop.physicComponent = PhysicComponent.addToActor(drop);
        (physics.vx, physics.vy) = (along * cos - away * sin, away * cos - along * sin);
        (physics.gravX, physics.gravY) = (-0.75f * sin, 0.75f * cos);
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        danger.disc(gotoPos.x, gotoPos.y, 200, from, from + Foretold.SURE);
        danger.flying(this, 50);
    }
}

/// <summary>A pepper mill. Shockwaves run apart where it lands.</summary>
public class TryThisGrenade() : ThrownBomb(HOW)
{
    const int WAVES_STAY = 500, WAVES_AHEAD = 100, ZONE = 1500, ZONE_WIDTH = 200;

    static readonly Throw HOW = new(ModelFlashAnimationEnum.FX_TRY_THIS_GRENAGE_ANIM, 10, -50, 0, false, true);

    public static Spawn create() => new TryThisGrenade();

    public override void start()
    {
        base.start();
        beamGroupAttack();
        DangerZone.refreshDangerZone();
    }

    void beamGroupAttack()
    {
        var waves = strikeWithMe(new BombShockwaveGroup(), ModelSpawnEnum.BOMB_SHOCKWAVE_GROUP, WAVES_STAY);
        waves.modelSide = modelSide;
        // Done after strikeWithMe has set the times; it shifts the waves' timeline by -100 against
        // the landing.
        waves.metaSpawn.getTimeline().addTime(-WAVES_AHEAD);
    }

    /// <summary>Along its way.</summary>
    public override void drawDangerZone(DangerZone dangerZone)
    {
        if (!metaSpawn.getTimeline().hasWarningTime()) return;
        // The cast drops tiny remainders of cosine and sine, so the checks for 0 below hold. At
        // angle 180 wide is -1500 and high is 0: the left corner moves back by 1500, and the
        // rectangle is 1500 by 200.
        int wide = (int)(MyMath.myCos(modelSide.getAngle()) * ZONE), high = (int)(MyMath.mySin(modelSide.getAngle()) * ZONE);
        float x = px, y = py;
        if (modelSide.isHorizontal()) y -= ZONE_WIDTH / 2f;
        else x -= ZONE_WIDTH / 2f;
        dangerZone.drawRectangle(
            x + Math.Min(wide, 0), y + Math.Min(high, 0), wide == 0 ? ZONE_WIDTH : Math.Abs(wide), high == 0 ? ZONE_WIDTH : Math.Abs(high));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        DangerZone.refreshDangerZone();
    }
}
