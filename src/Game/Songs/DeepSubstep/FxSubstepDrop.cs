/*
 * Lets a drop fall from above the view until it touches the water or the lower edge, hurting
 * heroes on its way. start looks up the water and throws a first spray; update tests for hits and
 * calls burst once the drop is below floor. burst throws the second spray, stirs the water if
 * there is some, and destroys the drop. Both sprays come from createParticle, steered by
 * rotParticleStartOffset and numbered by numParticle.
 */
namespace Qvx.Game;

/// <summary>Where the song has no water it bursts at the bottom of the view.</summary>
public class FxSubstepDrop : Spawn
{
    const uint COLOUR = 0xFF2071;
    const float ABOVE = 50, WIDTH = 0.75f;
    const int PUFFS = 5;

    public bool hasToCreateRipple = true;
    public int numParticle;
    public int rotParticleStartOffset = 90;
    public FxSubstepWaterSpawn? fxWater;

    public FxSubstepDrop()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.FX_SUBSTEP_LAVA_PARTICLE_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        var difficulty = MetaGameProgress.instance.modelGameDifficulty;
        physicComponent.gravY = difficulty.isExpert() ? 1.2f : difficulty.isHard() ? 0.6f : 0.4f;
        LogicRotate.addToActor(this).rotateSpeed = 15;
    }

    public static Spawn create() => new FxSubstepDrop();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.getRandomXInBounds(draw(0)), CameraFlash.mainCamera.boundsFOV.top - ABOVE);

    public override void start()
    {
        base.start();
        fxWater = FxSubstepWaterSpawn.getWater();
        for (var i = 0; i < PUFFS; i++)
            for (var force = 1; force <= 3; force++) createParticle(force + 0.1f * i, 0, 0.025f, 0);
        EffectSquash.addToActor(this).numRevolution = 2;
    }

    /// <summary>
    /// y grows downwards, so the smaller value is the higher surface. Without water, MaxValue
    /// leaves the lower edge of the view.
    /// </summary>
    float floor => MathF.Min(CameraFlash.mainCamera.boundsFOV.bottom, fxWater?.fxWater?.getHeightAt(px) ?? float.MaxValue);

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var radius = WIDTH * renderComponent!.animView.anim!.width;
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, radius, 0, 0);
        if (py > floor) burst();
    }

    public void burst()
    {
        if (hasToCreateRipple)
        {
            // A fast drop may already be well below the surface; pieces and wave should start on
            // it.
            py = floor;
            // Turns the spray from downwards to upwards: createParticle now draws between 240 and
            // 300 degrees instead of 60 and 120.
            rotParticleStartOffset = 270;
            for (var i = 0; i < PUFFS; i++)
                for (var force = 1; force <= 3; force++) createParticle(i + force, 0, 0.025f, 0.02f);
            fxWater?.fxWater?.fakeWaveSmall(px, 0.5f);
        }
        destroy();
    }

    static float around(float size) => MathFlash.random() * size - size / 2;

    void createParticle(float force, float wait, float speed, float falls)
    {
        var piece = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.HERO_PARTICULE_SQUARE, px + around(20), py + around(20));
        var physic = piece.addPhysic();
        var view = piece.renderComponent!.animView;
        view.gotoAndStop(1);
        Utils.setColorOknar(view.anim, COLOUR);
        // Counting on gives the pieces different draws: 0 to 14 at the start, 15 to 29 in the
        // burst.
        var direction = draw(numParticle++) * 60 + rotParticleStartOffset - 30;
        // The random part adds up to half the force either way, so a force of 2 varies by 1 on
        // both axes.
        physic.vx = force * MyMath.myCos(direction) + around(force);
        physic.vy = force * MyMath.mySin(direction) + around(force);
        physic.gravY = falls;
        // The goals are set to 0, so the piece shrinks away, and it is destroyed when the effect
        // ends.
        var shrink = EffectScaleBackTo1.addToActor(piece, 1, 1);
        (shrink.scaleGotoX, shrink.scaleGotoY, shrink.ease, shrink.destroyActorOnEnd) = (0, 0, 0.05f, true);
        var fade = LogicFadeInAlphaToDestroy.addToActor(piece);
        (fade.wait, fade.alphaFadeSpeed) = (wait, speed);
        LogicSlowDownFadeOut.addToActor(piece);
    }
}
