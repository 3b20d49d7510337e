/*
 * Puts together the boat of a map from components for picture, movement, steering, tilt, landing,
 * entering and spray. The boat itself deals with what touches several of them: being hit, which
 * takes the steering away for a while, and the heavier setting for the tunnel. The tilt reads
 * isSteered and the speed in its update to choose between rocking and lifting the bow, and tells
 * the renderer which way to face.
 */
namespace Qvx.Game;

/// <summary>Sails on the sea of a map. The friends are inside.</summary>
public class Boat : Actor
{
    const int STUNNED = 30, BLINKS = 60;

    public readonly BoatRenderer boatRenderer;
    public readonly BoatPhysics boatPhysics;
    public readonly BoatControl boatControl;
    public readonly BoatRotation boatRotation;
    public readonly BoatTryToLand boatTryToLand;
    public readonly BoatTryToEnter boatTryToEnter;
    public readonly BoatParticle boatParticle;
    public readonly ActorMapLogic actorGameLogic;

    public Boat(ActorMapLogic pActorGameLogic)
    {
        actorGameLogic = pActorGameLogic;
        GameScene.instance.fxManager.add(this);
        // The renderer is both the actor's picture and a field with its own type, which the tilt
        // uses; it has to exist before idle is called below.
        renderComponent = boatRenderer = addComponent(new BoatRenderer(CameraFlashContainers.instance.foreFxVisual));
        boatPhysics = addComponent(new BoatPhysics(this));
        boatControl = addComponent(new BoatControl(this));
        boatRotation = addComponent(new BoatRotation(this));
        boatTryToLand = addComponent(new BoatTryToLand(this));
        boatTryToEnter = addComponent(new BoatTryToEnter(this));
        boatParticle = addComponent(new BoatParticle(this));
        addComponent(new BoatCrew(this));
        boatRenderer.idle();
        refresh();
    }

    /// <summary>It is under way, and no hit has taken the wheel out of the hands.</summary>
    public bool isSteered => boatControl is { enabled: true, isStunned: false };

    public void placeOnNode(MetaMapNode node)
    {
        setPos(node.x, node.y);
        refresh();
    }

    public void SetBoundaries(float i_Min, float i_Max) => boatPhysics.SetBoundaries(i_Min, i_Max);

    /// <param name="dx2">How far to the right of the boat the enemy is.</param>
    public void getHitByEnemy(float dx2)
    {
        // Ignores hits while stunned or not under way, so hits can't add up or prolong the stun.
        if (!isSteered) return;
        EffectShake.addToActor(this, 30, 30);
        (physicComponent!.vx, physicComponent.vy) = (dx2 > 0 ? -5 : 5, -10);
        boatControl.isStunned = true;
        CallbackWaitEffect.addWaitCallFctToActor(this, getCOntrolBack, STUNNED);
        EffectBlinking.addToActor(this, BLINKS, EffectBlinking.HURT);
        ModelSoundEnum.playRandomHit();
        PlayerManager.instance.SetHitVibrationToPlayer(PlayerManager.instance.leader.modelPlayer);
    }

    public void getCOntrolBack() => boatControl.isStunned = false;

    /// <summary>A heavy boat in a narrow tunnel.</summary>
    public void setForIndustry()
    {
        boatParticle.setBlue();
        (boatControl.speed, boatControl.speedJump, boatRotation.vxToRotRatio) = (0.4f, -10, 15);
        // Adds a new component on each call, so one call per boat is enough.
        addComponent(new BoatPushedWater(this));
    }
}

public class BoatRenderer(DisplayObjectContainer parentVisual) : RenderComponent(parentVisual)
{
    const float SQUASH = 0.2f;

    public float lastscale;

    public void idle() => setAnim(ModelFlashAnimationEnum.FX_BOAT_IDLE_ANIM);

    /// <summary>The sail takes the wind from one side or the other.</summary>
    public void setScaleVoile(float scale)
    {
        // The tilt calls this on each update in motion. Without the test the boat would be
        // squashed all the time and not just when it turns.
        if (scale == lastscale) return;
        actor!.face(lastscale = scale);
        actor!.squash(SQUASH);
    }
}

/// <summary>Rocks while it waits, and lifts its bow when it is fast.</summary>
public class BoatRotation(Boat boat) : ActorComponent
{
    const float ROCKS = 1.5f, ROCKING = 20, SETTLES = 0.2f, IN_WATER = 0.75f, EASE = 0.05f;

    public float rotation;
    public float vxToRotRatio = 5;

    public override void update()
    {
        base.update();
        var view = boat.boatRenderer.animView;
        if (!boat.isSteered)
        {
            // Here rotation is the phase of the rocking and not the angle on show: at 1.5 a step,
            // one full swing takes 240 updates.
            rotation = (rotation + ROCKS) % 360;
            view.rotation = Utils.GetHomingAngle2(view.rotation, ROCKING * MyMath.mySin(rotation), SETTLES);
            return;
        }
        var vx = boat.physicComponent!.vx;
        // Speed counts without its sign, as the boat is turned round to face the other way. At vx
        // 4 and ratio 5 this gives -20, or -15 below the water line.
        var target = -MathF.Abs(vx * vxToRotRatio) * (boat.boatPhysics.isLowerThanWater() ? IN_WATER : 1);
        view.rotation = Utils.GetHomingAngle2(view.rotation, target - view.rotation, EASE);
        // At a standstill the boat keeps the side it last faced.
        if (vx != 0) boat.boatRenderer.setScaleVoile(MathF.Sign(vx));
    }
}
