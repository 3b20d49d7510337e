/*
 * Glides to gotoPoint, whitens during the warning, then fires rows until the idle time is over and
 * leaves to the left. nextBurst starts the firing once, and shoot then calls itself again through
 * a music timer. onOutroTimeComplete sets goAway, after which update only speeds the triangle up.
 * Objects are reused: destroy hands them to the pool, and Init must put back whatever a former
 * life has changed.
 */
namespace Qvx.Game;

/// <summary>A triangle that glides in, grows white, fires rows of three to the left and shoots away after them. From a pool.</summary>
public class TriangleShoot : Enemy
{
    const int SHOTS = 3, ROW = 55, SPEED = -10, RECOIL = 10;
    /// <summary>Milliseconds of the music from row to row.</summary>
    const float PAUSE = 83;
    const float RADIUS = 10;

    public readonly Point gotoPoint = new();
    public WeaponWallAmmo? weaponComponent;
    public bool goAway, isShooting;
    public CallbackTimerEffect? waitingForNextBurst;

    public static Spawn create() => SpawnPoolManager.UnpoolSpawn(typeof(TriangleShoot)) ?? new TriangleShoot();

    protected override RenderComponent createRender() => RenderComponent.addToActorAgain(
        this, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.ENEMY_TRIANGLE_SHOOT_ANIM);

    public override void Init()
    {
        base.Init();
        gotoPoint.setTo(0, 0);
        goAway = isShooting = false;
        setRandomPos();
        circleColComponent!.circleCol.radius = 25;
        weaponComponent = WeaponWallAmmo.addWeaponWallToActor(this);
        (weaponComponent.ammoNum, weaponComponent.totalDistance, weaponComponent.startOffset.x) = (SHOTS, ROW, -10);
        physicComponent = PhysicComponent.addToActorAgain(this);
        var wobble = EffectRotate.addToActor(this);
        (wobble.rotX, wobble.rotY) = (50, 10);
        refresh();
    }

    public override void setRandomPos()
    {
        var camera = CameraFlash.mainCamera;
        setPos(camera.boundsFOV.right, camera.boundsFOV.y + camera.boundsFOV.height * draw(0));
        // The stopping place keeps 100 away from the top and bottom of the view if draw gives 0 to
        // 1.
        gotoPoint.setTo(camera.px + 100 + 300 * draw(1), camera.boundsFOV.top + 100 + (camera.boundsFOV.height - 200) * draw(2));
    }

    /// <summary>It enters at the height where it will stop.</summary>
    public override void applyParams(MetaSpawnParamGroup m)
    {
        // Both axes are drawn first, then replaced where the entry names a position, so an entry
        // may fix just one of them.
        setRandomPos();
        var position = m.getPosition()!;
        if (position.xUsed) gotoPoint.x = position.xInWorldWithoutRandom();
        if (position.yUsed) gotoPoint.y = position.yInWorldWithoutRandom();
        py = gotoPoint.y;
        refresh();
    }

    public override void start()
    {
        base.start();
        // This timer and onWarningTimeComplete both lead to nextBurst, whichever comes first. Its
        // fraction done also drives the whitening in update.
        waitingForNextBurst = CallbackTimerEffect.addWaitCallFctToActor(this, nextBurst, metaSpawn.getTimeline().warningAsNumber(), true);
    }

    public override void onWarningTimeComplete() => nextBurst();

    public void nextBurst()
    {
        // Lets only the first of the two calls start the rows, and none after the end.
        if (isShooting || destroyed) return;
        isShooting = true;
        shoot();
    }

    public void shoot()
    {
        weaponComponent!.shoot(SPEED, 0);
        EffectKickBack.addToActor(this, RECOIL, 0);
        // Asked after the shot, so at least one row is fired. Each call plans just the next one.
        if (!timeline.isIdleTimeComplete()) TimerBasedOnMusic.addWaitCallFctToActor(this, shoot, PAUSE);
    }

    public override void onOutroTimeComplete() => startGetAway();

    public void startGetAway()
    {
        goAway = true;
        DangerZone.refreshInThisStep();
        // From now on update returns before it sets the colour, so the tint has to be cleared
        // here.
        Utils.resetColor(renderComponent!.animView.anim);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // The hurting circle follows the drawn size and replaces the radius of 25 from Init.
        circleColComponent!.circleCol.radius = RADIUS * renderComponent!.animView.scaleX;
        if (goAway)
        {
            // One more to the left in each step, so it leaves faster and faster.
            physicComponent!.vx--;
            return;
        }
        // Covers a fiftieth of the way left: from 100 away it moves 2, then 1.96.
        px += (gotoPoint.x - px) * 0.02f;
        py += (gotoPoint.y - py) * 0.02f;
        Utils.setColorOknar(renderComponent.animView.anim, 1, 1, 1, isShooting ? 0 : waitingForNextBurst?.getPrctDone() ?? 0);
        refresh();
    }

    public override void destroy()
    {
        // Keeps a second call from putting the same triangle into the pool twice.
        if (destroyed) return;
        base.destroy();
        weaponComponent = null;
        waitingForNextBurst = null;
        SpawnPoolManager.PoolSpawn(typeof(TriangleShoot), this);
    }
}
