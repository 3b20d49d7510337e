/*
 * Makes two kinds of platform that come out of the lava, and the component that lets spikes drip
 * from their lids. LavaPlatform is moved by physics: it is thrown up, hangs for a while and falls
 * out of the view. LavaPlatformAnimated stays in place and follows the frames of its clip, first
 * in step with the warning, then freely up to its burst and its end. Both hand themselves to
 * LavaPlatformParticle, which looks for the lid in their clip, so the render component must be
 * there before it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The lid of a drum. Where the song has water, it makes waves on its way up and down.</summary>
public class LavaPlatform : Spawn
{
    const int THROWN = -20;

    /// <summary>Steps that it still hangs.</summary>
    public int wait = 15;
    public readonly LavaPlatformParticle logicParticle;
    public readonly LogicMoveSubStepWaterIfPresent logicMoveWater = new();

    public LavaPlatform()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, FX_BOSS_VOLCAN_LAVA_PLATFORM_ANIM);
        renderComponent.animView.sendToBack();
        physicComponent = PhysicComponent.addToActor(this);
        (physicComponent.vy, physicComponent.gravY) = (THROWN, 1);
        LogicDestroyOutsideOfCamBounds.addToActor(this);
        logicParticle = addComponent(new LavaPlatformParticle(this));
    }

    public static Spawn create() => new LavaPlatform();

    /// <summary>The song places it.</summary>
    public override void setRandomPos() { }

    public override void start()
    {
        base.start();
        logicMoveWater.fakeWaveMedium(px);
    }

    public override void update()
    {
        base.update();
        // From -20 with a pull of 1 it climbs for about 20 steps, some 200 units. After that each
        // step uses up one of wait and takes away the speed that gravity gave, and at 0 it falls.
        if (destroyed || physicComponent!.vy < 0 || wait <= 0) return;
        wait--;
        physicComponent.vy = 0;
    }
}

/// <summary>One that shows where it will be, drips from its strike on, and bursts.</summary>
public class LavaPlatformAnimated : Spawn
{
    const int BURSTS_AT = 180, WAVE_AFTER = 5, WHITE = 0xFFFFFF;

    public readonly LavaPlatformParticle logicParticle;
    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    public FxSubstepWater? fxWater;

    FlashAnimationView view => renderComponent!.animView;
    MovieClip? part(string name) => view.anim?.getChildByName(name) as MovieClip;

    public LavaPlatformAnimated()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(
            this, CameraFlashContainers.instance.backFxVisual,
            AppearLooks.isCalm ? FX_BOSS_VOLCAN_LAVA_PLATFORM_ANIMATED_PM_ANIM : FX_BOSS_VOLCAN_LAVA_PLATFORM_ANIMATED_ANIM);
        view.sendToBack();
        // Also fires on a later frame, so a step that jumps over 180 does not lose the burst.
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(explode), BURSTS_AT);
        view.addEndCallback(new Callback(destroy));
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.LAVA_PLATFORM);
        // Only built here, which starts the trembling. The drips need its update, and so wait
        // until onWarningTimeComplete attaches it.
        logicParticle = new LavaPlatformParticle(this);
        show(true);
    }

    public static Spawn create() => new LavaPlatformAnimated();

    /// <summary>The song places it.</summary>
    public override void setRandomPos() { }

    void show(bool b)
    {
        // A look or frame without this child is left as it is.
        if (part("lavaPlatformMc") is { } lid) lid.visible = b;
    }

    public override void start()
    {
        base.start();
        fxWater = LogicOnVolcanWater.findWater();
    }

    public override void refresh()
    {
        base.refresh();
        if (AppearLooks.isCalm) part("warningMc")?.gotoAndStop(1);
    }

    public override void onWarningTimeComplete()
    {
        addComponent(logicParticle);
        // The water is read when the wave is due, not now, and without water nothing happens.
        CallbackWaitEffect.addWaitCallFctToActor(this, () => fxWater?.fakeWaveMedium(px, 1), WAVE_AFTER);
        // Has to let go of the frame before the clip can play by itself.
        logicRenderBasedOnWarning.enabled = false;
        view.play();
    }

    public void explode()
    {
        show(false);
        EffectFlashColor.create2(WHITE, 10, 0.5f);
        var weapon = WeaponCircleComponent.addWeaponCircleToActor(this);
        // The first difficulty gets 15 shots at speed 15, the others 25 or 35 at speed 12. The
        // weapon lives for this one salvo.
        weapon.ammoNum = BossMoves.byDifficulty(15, 25, 35);
        weapon.circleVelocity = BossMoves.byDifficulty(15, 12, 12);
        weapon.shoot(0, 0);
        weapon.destroyAndRemoveFromActor();
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backFxVisual, HERO_DASH_ANIM, px, py).renderComponent!.animView.setScale(1.5f);
    }
}

/// <summary>The lid trembles from the first moment, and drips a spike every third step while this is attached.</summary>
public class LavaPlatformParticle : ActorComponent
{
    const int WIDTH = 120, TREMBLES = 5;

    readonly Spawn boss;
    readonly SimpleTimer simpleTimer = new() { waitMax = 3 };
    readonly Point pTemp = new();
    public readonly EffectShakeRotateUI? effectShakeConstantRotate;
    public int offset;

    public LavaPlatformParticle(Spawn boss)
    {
        this.boss = boss;
        if (lid?.firstChild is not { } card) return;
        effectShakeConstantRotate = EffectShakeRotateUI.addToActor(boss, card, TREMBLES);
        effectShakeConstantRotate.speedFadeRot = 1;
    }

    MovieClip? lid => boss.renderComponent!.animView.anim?.getChildByName("lavaPlatformMc") as MovieClip;

    public override void update()
    {
        base.update();
        simpleTimer.update();
        // Without a lid the timer is not reset, so the next spike comes as soon as there is one
        // again.
        if (!simpleTimer.isCompleted() || lid is not { } clip) return;
        simpleTimer.reset();
        // The same point is used each time and localToGlobal overwrites it, so it must go back to
        // the lid's own origin first.
        pTemp.x = pTemp.y = 0;
        clip.localToGlobal(pTemp);
        // From the screen to the world, where the spikes live.
        var place = CameraFlash.mainCamera.getCoordInWorldFromStartingPos((int)pTemp.x, (int)pTemp.y);
        LogicBossVolcanRoundAtkParticle.drip(boss, place.x, place.y, WIDTH, ref offset);
    }
}
