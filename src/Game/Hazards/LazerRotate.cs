/*
 * Turns a bar about a point, with a thickness and speed that messages can change while it lives.
 * LogicRotate does the turning; refresh hands it the speed and stretches the bar's clip, and
 * update keeps that clip on the same frame as the view. No hit test is made here, so the forecasts
 * rebuild the bar from its size as two opposite bands.
 */
namespace Qvx.Game;

/// <summary>A long bar that turns around a point like the hand of a clock. It hurts by the collision shapes in its art.</summary>
public class LazerRotate : Spawn
{
    const int SHAKE = 30;
    /// <summary>For each unit of its size.</summary>
    public const float RADIUS = 3.2f;

    /// <summary>
    /// setRotateSpeed and setSize only write fields, doubleSize writes and refreshes, and setScaleX
    /// goes straight to the clip and is kept in no field.
    /// </summary>
    static readonly Messages<LazerRotate> MESSAGES = new()
    {
        { "doubleSize", laser => laser.doubleSize() },
        { "setRotateSpeed", (laser, speed) => laser.rotateSpeed = speed },
        { "setScaleX", (laser, scale) => laser.setScaleX(scale) },
        { "setSize", (laser, size) => laser.height = size },
    };

    /// <summary>The thickness.</summary>
    public float height = 4;
    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    public readonly LogicRotate logicRotate;
    /// <summary>Degrees a step.</summary>
    public float rotateSpeed = 3;
    public float rotationOffset;

    public LazerRotate()
    {
        GameScene.instance.enemyManager.add(this);
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.BEAM);
        LogicWaitBehind.addToActor(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_LAZER_ROTATE_ANIM);
        logicRotate = LogicRotate.addToActor(this);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new LazerRotate();

    MovieClip? mcLazerRotate => renderComponent!.animView.anim?.getChildByName("mcLazerRotate") as MovieClip;

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotationOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        // A parameter of 30 gives 3 degrees a step, the same as the default.
        rotateSpeed = m.getNumber(ModelParamEnum.ROTATE_SPEED) * 0.1f;
        height = m.getNumber(ModelParamEnum.SIZE);
        // The offset goes to logicRotate here and not in refresh, so a later refresh changes the
        // speed without handing over the offset again.
        logicRotate.rotate(rotationOffset);
        refresh();
    }

    /// <summary>Messages about the speed and the size wait for this.</summary>
    public override void refresh()
    {
        if (destroyed) return;
        base.refresh();
        logicRotate.rotateSpeed = rotateSpeed;
        if (mcLazerRotate is not { } bar) return;
        bar.updateInternal = false;
        // A height of 4 leaves the clip at scale 1; 8 gives a scaleY of 2.
        bar.scaleY = height * 0.25f;
    }

    public override void update()
    {
        base.update();
        if (!destroyed) mcLazerRotate?.gotoAndStop(renderComponent!.animView.getCurrentFrame());
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public void doubleSize()
    {
        EffectShake.addToActor(this, SHAKE, SHAKE);
        // From the defaults one message gives 8 and 6, a second one 16 and 12.
        height *= 2;
        rotateSpeed *= 2;
        refresh();
    }

    void setScaleX(float scale)
    {
        if (mcLazerRotate is { } bar) bar.scaleX = scale;
    }

    public static void foretell(Forecast ahead)
    {
        // it turns from its warning on
        var turns = ahead.m.getNumber(ModelParamEnum.ROTATE_SPEED) * 0.1f;
        // With a speed parameter of 30 and a warned of 60, the forecast starts 3 * 60 = 180
        // degrees past the first turn. A size of 4 gives a radius of 12.8.
        ahead.danger.both(ahead.x, ahead.y, ahead.turn + turns * ahead.warned, ahead.size * RADIUS, 0, ahead.lasts, turns: turns);
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (to <= 0) return;
        // The drawn rotation already holds the turn so far, so unlike the static forecast this one
        // adds nothing for the warning.
        for (var end = 0; end < 360; end += 180) danger.band(px, py, renderComponent!.animView.rotation + end, height * RADIUS, from, to, rotateSpeed);
    }
}
