/*
 * Level entries that act on CameraFlash.mainCamera. The four one-shot spawns do their work in
 * applyParams, after the base call, and keep no state: each reads numbers from the parameter group
 * and hands the camera a kick, a shake, a place or a velocity. FxCamBreath lasts longer: its
 * constructor registers it, start hangs a sway component on the camera's actor, receiveMessage
 * changes how strong that sway is, and destroy takes it off again.
 */
namespace Qvx.Game;

/// <summary>The picture jerks away from a side on the beat.</summary>
public class CamBeatEffect : OneShotSpawn
{
    const int STEPS = 10;

    public static Spawn create() => new CamBeatEffect();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        float force = m.getNumber(ModelParamEnum.SPEED), angle = m.getSide().getOpposite().getAngle();
        // The vertical part is halved: a force of 20 at an angle of 90 kicks by 0 on x and 10 on
        // y.
        EffectKickBackElastic.addToActor(
            CameraFlash.mainCamera.actorForTransform, force * MyMath.myCos(angle), force * MyMath.mySin(angle) * 0.5f, STEPS);
    }
}

/// <summary>The picture shakes.</summary>
public class CamShakeEffect : OneShotSpawn
{
    public static Spawn create() => new CamShakeEffect();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The position parameter is read as the strength of the shake on each axis, so the entry
        // must carry one.
        var force = m.getPosition()!;
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, force.xAsNumber(), force.yAsNumber());
    }
}

/// <summary>Puts the camera at a place of the world.</summary>
public class CamPosEffect : OneShotSpawn
{
    public static Spawn create() => new CamPosEffect();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var place = m.getPosition()!;
        CameraFlash.mainCamera.setPos(place.xAsNumber(), place.yAsNumber());
    }
}

/// <summary>Lets the camera drift, until another one stops it.</summary>
public class CamMoveEffect : OneShotSpawn
{
    public static Spawn create() => new CamMoveEffect();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The position parameter is read as a velocity. It stays in the camera's physics component
        // after this spawn is done, so an entry of 0, 0 ends the drift.
        var velocity = m.getPosition()!;
        (CameraFlash.mainCamera.physicComponent!.vx, CameraFlash.mainCamera.physicComponent.vy) = (velocity.xAsNumber(), velocity.yAsNumber());
    }
}

/// <summary>The camera sways for as long as this is there. A new one takes over from the last.</summary>
public class FxCamBreath : Spawn
{
    static readonly Messages<FxCamBreath> MESSAGES = new()
    {
        { "intense", breath => breath.logicCamBreath?.setForIntenseMoment() },
        { "normal", breath => breath.logicCamBreath?.setForNormal() },
        { "insane", breath => breath.logicCamBreath?.setForInsane() },
    };

    /// <summary>
    /// Null before start and after destroy; messages that come in then do nothing.
    /// </summary>
    public LogicMapCavernCamBreath? logicCamBreath;

    public FxCamBreath()
    {
        GameScene.instance.enemyManager.add(this);
        GameScene.instance.enemyManager.destroyFirstXOfClass(1, typeof(FxCamBreath));
        doNotDestroyFlag = ActorNormalLevelLogic.getNormalLevelLogic()?.getCurrentModelSong() == ModelSoundTrackEnum.FLOWERS_OF_MERCURY;
    }

    public static Spawn create() => new FxCamBreath();

    public override void setRandomPos() { }

    public override void start()
    {
        base.start();
        logicCamBreath = CameraFlash.mainCamera.actorForTransform.addComponent(new LogicMapCavernCamBreath());
        logicCamBreath.start();
        logicCamBreath.setForIndustryCloseToMe();
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public override void destroy()
    {
        if (destroyed) return;
        // The sway belongs to the camera's actor and not to this spawn, so it has to be taken off
        // here or the camera would go on swaying.
        logicCamBreath?.destroyAndRemoveFromActor();
        logicCamBreath = null;
        base.destroy();
    }
}
