/*
 * Lets a beam and a wall throw up water when their warning ends, unless their side is horizontal.
 * Each fetches the water in start(), makes a wave in onWarningTimeComplete() and hands
 * createParticle to Splash.over, which calls it back for pairs of drops over time. createParticle
 * turns draws into a flight, and Splash.drop turns that flight to the side of the strike.
 * numParticle is the place in the row of draws, so the number and order of draws decide how later
 * drops fly. Drops of the wall also pass through Splash.arm, which decides by difficulty whether
 * they hurt.
 */
namespace Qvx.Game;

/// <summary>A beam that splashes where it meets the water.</summary>
public class SubStepBeam : BeamOnCamEdge
{
    const int SPRAY = 15;

    public FxSubstepWaterSpawn? fxWater;
    public int numParticle;
    public bool canDoDamage;

    public static Spawn create() => new SubStepBeam();

    public override void start()
    {
        base.start();
        fxWater = FxSubstepWaterSpawn.getWater();
    }

    public override void HandleCollision()
    {
        // Until the warning is over canDoDamage is false and the collision of the base is skipped,
        // so the beam touches nobody while it is only announced.
        if (canDoDamage) base.HandleCollision();
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        canDoDamage = true;
        if (modelSide.isHorizontal()) return;
        if (scale >= 1)
        {
            fxWater?.fxWater?.fakeWaveSmall(px, 0.5f);
            // The drops grow in number with the beam: scale 1 gives 15 pairs, scale 1.5 gives
            // ceil(22.5) = 23 pairs. Below scale 1 there is a tiny wave and no drop.
            Splash.over(this, MathFlash.ceilInt(scale * SPRAY), createParticle);
        }
        else fxWater?.fxWater?.fakeWaveTiny(px);
    }

    public void createParticle(int side)
    {
        // The side, 1 or -1, turns away and along but not up, so the two drops of a pair part
        // while both rise. A draw of 0.5 gives 60 away, 2 along and -18 up; negative is upwards.
        float away = (draw(numParticle) * 80 + 20) * side, along = (2 * draw(numParticle + 1) + 1) * side, up = draw(numParticle + 2) * -12 - 12;
        var drop = Splash.drop(px, CameraFlash.mainCamera.boundsFOV.bottom, modelSide.getAngle() - 90, away, along, up, scale);
        drop.renderComponent!.animView.setScale(draw(numParticle + 3) * 0.5f * scale + 0.5f);
        drop.renderComponent.animView.anim!.alpha = 0.25f;
        numParticle += 3;
    }
}

/// <summary>A wall that makes the whole sea swing.</summary>
public class SubStepWall : Wall
{
    const int SPRAY = 15;

    public FxSubstepWaterSpawn? fxWater;
    public int numParticle;

    public static Spawn create() => new SubStepWall();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // Set after the base has read its parameters, so whatever scale came from them is replaced
        // before refresh() uses it.
        scale = 1;
        refresh();
    }

    public override void start()
    {
        base.start();
        fxWater = FxSubstepWaterSpawn.getWater();
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        if (modelSide.isHorizontal()) return;
        fxWater?.fxWater?.fakeWaveBig(px, 1);
        Splash.over(this, SPRAY, createParticle);
    }

    public void createParticle(int side)
    {
        // The three draws are taken in this order, away, along, up; swapping the lines would
        // change the flight of each drop.
        var away = (draw(numParticle++) * 80 + 20) * side;
        var along = (draw(numParticle++) * 3 + 2) * side;
        var up = draw(numParticle++) * -16 - 16;
        var drop = Splash.drop(px, CameraFlash.mainCamera.boundsFOV.bottom - 200, modelSide.getAngle() - 90, away, along, up, 1);
        var difficulty = MetaGameProgress.instance.modelGameDifficulty;
        Splash.arm(drop, difficulty.isHard() || difficulty.isExpert());
    }
}

static class Splash
{
    const float BETWEEN = 5, FALLS = 0.75f;
    const int RADIUS = 20;
    /// <summary>As large as it hits.</summary>
    const float LARGER = 1.9f;

    /// <summary>Pairs of drops, one after another, also when whatever struck is gone.</summary>
    public static void over(Spawn spawn, int pairs, Action<int> create)
    {
        // Pair i waits i * 5, so 15 pairs start between 0 and 70. Both drops of a pair come from
        // one callback, side 1 drawing first.
        for (var i = 0; i < pairs; i++)
            TimerBasedOnMusic.addWaitCallbackToNewActor(spawn, new Callback(() =>
            {
                create(1);
                create(-1);
            }), i * BETWEEN);
    }

    /// <param name="turned">Degrees between straight up and where it leaps.</param>
    public static GameEffect drop(float x, float y, float turned, float away, float along, float up, float scale)
    {
        // With turned 0 the cosine is 1 and the sine 0: the drop flies by (along, up) and falls
        // straight down. Scale stands only beside the sines, so it matters only to turned strikes.
        float cos = MyMath.myCos(turned), sin = MyMath.mySin(turned);
        var drop = GameEffect.createFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_WATER_BOAT_PARTICLE_PINK_ANIM, x + cos * away, y - sin * away);
        var physic = drop.physicComponent = PhysicComponent.addToActor(drop).moveFirst();
        (physic.vx, physic.vy) = (cos * along - sin * up * scale, cos * up - sin * along * scale);
        (physic.gravX, physic.gravY) = (-FALLS * sin, FALLS * cos);
        LogicDestroyOutsideOfCamBounds.addToActor(drop);
        return drop;
    }

    /// <summary>Drops that hurt are solid, others faint.</summary>
    public static void arm(GameEffect drop, bool hurts)
    {
        // A harmless drop leaves here before it gets a collision circle, so its faint look and its
        // lack of targets belong together.
        if (!hurts)
        {
            drop.renderComponent!.animView.anim!.alpha = 0.5f;
            return;
        }
        drop.renderComponent!.setAnim(ModelFlashAnimationEnum.FX_SUBSTEP_LAVA_PARTICLE_ANIM);
        drop.renderComponent.animView.setScale(LARGER);
        var circle = CollisionCircleComponent.addToActor(drop);
        circle.circleCol.radius = RADIUS;
        circle.setTargets(Hero.allCollisionEnemy);
    }
}
