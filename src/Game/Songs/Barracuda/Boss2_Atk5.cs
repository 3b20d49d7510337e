/*
 * Times one attack by the frames of an animation: the constructor sets callbacks for the shot on
 * frame 95 and for destruction at the end. After that initWithMetaspawn moves the jaw from its
 * random place to an edge, and refresh turns it to fit. On hard the animation is held until
 * startAnim. The shot sends a fan of Boss2BarracudaAtk5Ammo through weaponComponent and lays rows
 * of FxSpectrumBar beside it, in two waves.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A jaw at one edge of the view: it shows, snaps, throws a fan of blobs and bars along its edge, and is gone.</summary>
public class Boss2_Atk5 : Enemy
{
    const int SNAPS_ON = 95, SHOTS = 5, FAN = 90, MUZZLE = 208;

    public ModelSide modelSide = ModelSideEnum.ANY;
    public readonly WeaponSpreadComponent weaponComponent;

    FlashAnimationView view => renderComponent!.animView;
    static bool isHard => BossMoves.byDifficulty(false, true, false);

    public Boss2_Atk5()
    {
        // The inherited look goes first. The new one has to be in place before view is used, as
        // view reads renderComponent afresh.
        renderComponent!.destroyAndRemoveFromActor();
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, BOSS_BARRACUDA_ATK_5_SIDE_ANIM);
        view.addEndCallback(new Callback(destroy));
        view.addCallbackOnFrame(new Callback(shoot), SNAPS_ON);
        if (view.anim is { } clip) clip.alpha = 0.5f;
        setRandomPos();
        refresh();
        weaponComponent = WeaponSpreadComponent.addWeaponSpreadToActor(this);
        (weaponComponent.ammoNum, weaponComponent.angle, weaponComponent.ammoClass) = (isHard ? 2 * SHOTS : SHOTS, FAN, typeof(Boss2BarracudaAtk5Ammo));
        // The rest is for hard only: the animation stands still until the timer calls startAnim,
        // so the shot on frame 95 waits as well.
        if (!isHard) return;
        view.stop();
        TimerBasedOnMusic.addWaitCallFctToActor(this, startAnim, 500);
    }

    public static Spawn create() => new Boss2_Atk5();

    protected override bool hurtsByCircle => false;
    public override void setRandomPos() => placeInView(200, 200);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        modelSide = m.metaParams.getSide();
        if (modelSide.hasToPickRandomSide()) modelSide = ModelSideEnum.pickRandomSide(draw(0));
        modelSide.setToCamEdgeWithOffset2(this, 0);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (!destroyed) view.rotation = modelSide.getAngle() - 90;
    }

    public void startAnim()
    {
        view.play();
        view.fps = isHard ? 90 : 60;
    }

    public void shoot()
    {
        if (view.anim is { } clip) clip.alpha = 1;
        shootBothSide(77, 170);
        var scene = GameScene.instance;
        // The second wave, deeper in and closer together. Its wait hangs on the dummy actor, not
        // on the jaw, so it can outlast jaw and scene; hence both checks.
        CallbackTimerEffect.addWaitCallFctToActor(MainGame.dummyActor, () =>
        {
            if (scene == GameScene.instance && !destroyed) shootBothSide(223, 88);
        }, 50, true);
        // The angle of the side points out of the view, so half a turn more points in. At angle 0
        // that gives cos = -1 and sin = 0: the fan starts 208 left of the jaw and flies left at 5,
        // or at 8 on hard.
        var inwards = modelSide.getAngle() + 180;
        float cos = MyMath.myCos(inwards), sin = MyMath.mySin(inwards), speed = isHard ? 8 : 5;
        weaponComponent.startOffset.setTo(cos * MUZZLE, sin * MUZZLE);
        weaponComponent.shoot(cos * speed, sin * speed);
        CameraFlash.mainCamera.kickback(modelSide.getOpposite().getAngle(), 25);
    }

    /// <summary>Two rows that run apart along the edge, and soon fade.</summary>
    public void shootBothSide(float x, float y)
    {
        // in the jaw's own sense: so far into the view, and so far to either side
        float angle = modelSide.getAngle(), cos = MyMath.myCos(angle + 180), sin = MyMath.mySin(angle + 180);
        // At angle 0 with x = 77 and y = 170, the rows sit at px - 77 and at py - 170 and py +
        // 170, turned by -90 and 90.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var row = new FxSpectrumBar
            {
                rotation = angle + 90 * side, reversed = side > 0, basedOnTimeline = false,
                widthCurrentPosition = 0, width = 600, widthOffset = 600, widthRandom = 0,
            };
            row.setPos(px + cos * x + sin * y * side, py + sin * x - cos * y * side);
            CallbackTimerEffect.addWaitCallFctToActor(row, () => row.fadeOut(0.1f), 500, true);
        }
    }

    /// <summary>Its jaws open before it spits.</summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is Boss2BarracudaAtk5Ammo && isNear(newcomer, 300) ? 60 : 0;
}

/// <summary>A blob that grows on its way.</summary>
public class Boss2BarracudaAtk5Ammo : Ammo
{
    const float GROWS = 0.01f;

    public Boss2BarracudaAtk5Ammo()
    {
        renderComponent!.setAnim(BOSS_BARRACUDA_ATK_5_AMMO_ANIM);
        renderComponent.animView.setScale(0.5f);
        renderComponent.animView.gotoAndPlayRandomFrame();
        renderComponent.animView.play();
        physicComponent = PhysicComponent.addToActor(this);
        if (renderComponent.animView.anim is { } clip) CheckNewCollisions(clip);
    }

    protected override bool hurtsByCircle => false;

    public override void start()
    {
        base.start();
        // The velocity has to be set by now: it gives the heading, and the blob jumps ten steps of
        // it ahead, which is 50 at a speed of 5.
        renderComponent!.animView.rotation = physicComponent!.getAngle();
        moveBy(10 * physicComponent.vx, 10 * physicComponent.vy);
    }

    public override void update()
    {
        base.update();
        // The base update may have ended the blob. Otherwise it grows from 0.5 to 1 in 50 updates,
        // and on from there.
        if (destroyed) return;
        renderComponent!.animView.setScale(renderComponent.animView.scaleX + GROWS);
    }
}
