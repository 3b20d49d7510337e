/*
 * Turns a square about its middle and fires from its four corners during the idle time. Each
 * update adds rotSpeed, refreshes the view and calls checkToShake, which switches the shaking and
 * passes on to shoot. There simpleTimer holds the shots back until its pause is over, and weapon
 * sends one out for each corner.
 */
namespace Qvx.Game;

/// <summary>A turning square that shoots small ones from its corners while it shakes.</summary>
public class SquareCorner : Spawn
{
    const int PAUSE = 3, SPEED = 5;

    public float rotation;
    public float rotSpeed;
    public readonly EffectShakeConstant effectShake;
    public readonly WeaponWaveComponent weapon;
    public readonly SimpleTimer simpleTimer;

    public SquareCorner()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_SQUARE_CORNER_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.SQUARE_CORNER);
        LogicWaitBehind.addToActor(this);
        effectShake = EffectShakeConstant.addToActorConstant(this, 5, 5);
        // Off until checkToShake finds the idle time, so it stands still during the warning.
        effectShake.enabled = false;
        weapon = WeaponWaveComponent.addToActor(this);
        weapon.angleSpeed = 15;
        weapon.angle = 10;
        weapon.ammoClass = typeof(SquareCornerAmmo);
        simpleTimer = SimpleTimer.addToActor(PAUSE, this);
    }

    public static Spawn create() => new SquareCorner();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        // The parameter is in tenths of a degree a step: 20 turns it by 2.
        rotSpeed = m.getNumber(ModelParamEnum.ROT_SPEED) * 0.1f;
        refresh();
    }

    public override void refresh()
    {
        renderComponent!.animView.rotation = rotation;
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // It turns before it shoots, so that the shots leave along the corners as they are now
        // drawn.
        rotation += rotSpeed;
        refresh();
        checkToShake();
    }

    public void checkToShake()
    {
        if (destroyed) return;
        effectShake.enabled = timeline.isInIdleTime();
        if (effectShake.enabled) shoot();
    }

    public void shoot()
    {
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        // Corners lie at 45, 135, 225 and 315 degrees from the square's own rotation. The timer is
        // reset once for all four, so they fire together.
        for (var corner = 45; corner < 360; corner += 90) shootAtRot(rotation + corner);
    }

    public void shootAtRot(float rotation) => weapon.shoot(MyMath.myCos(rotation) * SPEED, MyMath.mySin(rotation) * SPEED);

    public override void foretell(Foretold danger, float from, float to)
    {
        // After the idle time no more shots come, so nothing is announced.
        if (timeline.isIdleTimeComplete()) return;
        danger.add(new(px, py, 0, 0, 85, 0, from, to, 0));
    }
}
