/*
 * Four enemy moves share a base class that sets up their look, physics, hit circle and place. The
 * two kicks do their harm with a large circle and move across the view from the right edge. The
 * uppercut and the fireball keep a circle of radius 1 and work mainly through what they throw:
 * beams spreading from the strike, or a ball on each update of the idle time. Positions and speeds
 * come from draw with fixed or counted keys.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A move of a fighter. It hurts by a circle from its first moment on.</summary>
public abstract class RezAder : Enemy
{
    protected const int RADIUS = 100;

    protected RezAder(ModelFlashAnimation look, float radius = 1)
    {
        renderComponent!.setAnim(look);
        // Has to stand before setRandomPos, which runs the override of the derived class ahead of
        // that class's constructor body; the bicycle kick already sets its speed there.
        physicComponent = PhysicComponent.addToActor(this);
        circleColComponent!.circleCol.radius = radius;
        setRandomPos();
        refresh();
    }

    protected static CameraFlash camera => CameraFlash.mainCamera;
    protected FlashAnimationView view => renderComponent!.animView;
}

/// <summary>It trembles at the right edge, and then it is at the left.</summary>
public class RezAderKick() : RezAder(ENEMY_REZADER_KICK_ANIM, RADIUS)
{
    const int SHAKE = 30, WAIT = 500, PULL = -5;

    public static Spawn create() => new RezAderKick();

    public override void setRandomPos() => setPos(camera.boundsFOV.right, camera.getRandomYInBounds(draw(0)));

    public override void start()
    {
        base.start();
        EffectShake.addToActor(this, 0, SHAKE);
        CallbackTimerEffect.addWaitCallFctToActor(this, kick, WAIT, true);
    }

    public override void onWarningTimeComplete() => kick();
    /// <summary>
    /// Called by the timer and by the end of the warning, whichever comes first. It sets the pull
    /// instead of adding to it, so the second call changes nothing.
    /// </summary>
    void kick() => physicComponent!.gravX = PULL;

    public static void foretell(Forecast ahead) => ahead.danger.band(ahead.x, ahead.y, 180, 0.8f * RADIUS, 0, 30);
}

/// <summary>It flies in from the right, turning, and falls.</summary>
public class RezAderBicycleKick : RezAder
{
    const int BORDER = 200, ABOVE = 100, TURN = 3;
    const float FALLS = 0.3f;

    public RezAderBicycleKick() : base(ENEMY_REZADER_BICYCLEKICK_ANIM, RADIUS)
    {
        physicComponent!.gravY = FALLS;
        LogicRotate.addToActor(this).rotateSpeed = TURN;
    }

    public static Spawn create() => new RezAderBicycleKick();

    public override void setRandomPos()
    {
        // For draws from 0 to 1 the speed below is 20 to 25 to the left, and from 2 down to 4 up,
        // so it may rise before its gravity of 0.3 wins. It starts at an angle between -60 and -30
        // degrees.
        setPos(camera.boundsFOV.right, camera.getRandomYInBoundsAwayFromBorder(draw(0), BORDER) - ABOVE);
        (physicComponent!.vx, physicComponent.vy) = (-20 - 5 * draw(1), 2 - 6 * draw(2));
        view.rotation = 30 * draw(3) - 60;
    }
}

/// <summary>It leaps up at the lower edge, and rays spread from it to both sides.</summary>
public class RezAderUppercut : RezAder
{
    const int BORDER = 200, RAYS = 4, APART = 30, LATER = 100;

    public RezAderUppercut() : base(ENEMY_REZADER_UPPERCUT_ANIM)
    {
        timeline.callbackOnStrike = new Callback(punch);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.UPPERCUT);
        LogicWaitBehind.addToActor(this, isBody: true);
    }

    public static Spawn create() => new RezAderUppercut();

    public override void setRandomPos() => setPos(camera.getRandomXInBoundsAwayFromBorder(draw(0), BORDER), camera.boundsFOV.bottom);

    void punch()
    {
        // Pairs of beams go out at 30, 60, 90 and 120 from the middle with waits of 100, 200, 300
        // and 400. The middle beam, last in the code, is the first to appear, which makes nine in
        // all.
        for (var i = 1; i <= RAYS; i++)
        {
            shootLater(px + i * APART, i * LATER);
            shootLater(px - i * APART, i * LATER);
        }
        shootBeam((int)px);
    }

    void shootLater(float x, float wait) => TimerBasedOnMusic.addWaitCallbackToNewActor(this, new Callback<int>(shootBeam, (int)x), wait);

    void shootBeam(int x)
    {
        var beam = (BeamOnCamEdge)BeamOnCamEdge.createBeamOnCamEdge();
        beam.syncWithMusic(ModelSpawnEnum.BEAM_ON_CAMEDGE, this);
        beam.px = x;
        beam.pointTo(ModelSideEnum.UP);
        beam.kickbackCamOnStrike = false;
        // The uppercut has already warned by the time it strikes, so its beams come without a
        // warning of their own.
        beam.skipWarningTime();
    }

    public static void foretell(Forecast ahead) => ahead.danger.band(ahead.x, ahead.y, 270, 128, 0, ahead.lasts);

    /// <summary>
    /// Answers for beams that have no warning time; a beam that still warns by itself is not
    /// covered.
    /// </summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is BeamOnCamEdge beam && !beam.metaSpawn.getTimeline().hasWarningTime() ? ALWAYS : 0;
}

/// <summary>It takes a deep breath in the corner, and throws a second of balls to the left.</summary>
public class RezAderFireball : RezAder
{
    const int BORDER = 100, SHAKE = 3;
    const float MUZZLE_X = -70.4f, MUZZLE_Y = -150.4f;

    /// <summary>Balls so far, and the keys of their draws.</summary>
    public int stuffShooted;

    public RezAderFireball() : base(ENEMY_REZADER_FIREBALL_ANIM)
    {
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.FIREBALL);
        LogicWaitBehind.addToActor(this, isBody: true);
    }

    public static Spawn create() => new RezAderFireball();

    public override void setRandomPos() => setPos(camera.boundsFOV.right - BORDER, camera.boundsFOV.bottom);

    public override void update()
    {
        base.update();
        // The base update may have destroyed it, and a destroyed move must not throw. While idle
        // time lasts, each update lets out one ball.
        if (destroyed || !timeline.isInIdleTime()) return;
        shootBall(++stuffShooted);
        EffectShake.addToActor(this, SHAKE, SHAKE);
    }

    void shootBall(int n)
    {
        // Ball n uses the keys n, n + 1 and n + 3, so neighbours share draws: key 4 sets the size
        // of ball 1, the fall of ball 3 and the pace of ball 4. For draws from 0 to 1 the size
        // lies between 50 and 125.
        var ball = new RoundSpikes { size = MathF.Floor((3 * draw(n + 3) + 2) * 25) };
        ball.setPos(px + MUZZLE_X, py + MUZZLE_Y);
        (ball.physicComponent!.vx, ball.physicComponent.vy) = (-25 - 5 * draw(n), 12 * draw(n + 1) - 8);
        ball.refresh();
    }

    public override int hasAnnounced(Actor newcomer) => newcomer is RoundSpikes ? ALWAYS : 0;
}
