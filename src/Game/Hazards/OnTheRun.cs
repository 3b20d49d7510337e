/*
 * Holds two spawns: an arrow that only points to a side, and a bar of spikes that strikes and then
 * hurts along its length. The arrow's side picks one of four frames, and its outro hands it to a
 * fade. The bar's clip has two drivers in turn, both made in start: logicSync during the warning,
 * then logicGoto, which moves it between the poses at frames 80, 90 and 100. Dance messages change
 * the pose, and the outro runs the clip to its last frame before the bar is destroyed.
 */
namespace Qvx.Game;

/// <summary>A big arrow that tells where to go. It hurts nobody.</summary>
public class OnTheRun_Go : Spawn
{
    public ModelSide modelSide = ModelSideEnum.RIGHT;
    public readonly LogicAlphaOnOff logicAlpha;

    public OnTheRun_Go()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_ONTHERUN_ARROW_ALL);
        var clip = renderComponent.animView.anim!;
        clip.alpha = 0;
        logicAlpha = addComponent(new LogicAlphaOnOff(clip) { easeSpeed = 0.1f, autoDestroyOnReach = true });
        refresh();
    }

    public static Spawn create() => new OnTheRun_Go();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelSide = m.getSide();
        if (modelSide.isAny()) modelSide = ModelSideEnum.pickRandomSide(draw(0));
        refresh();
    }

    /// <summary>
    /// What is not left, down or up gets frame 1, so applyParams settles an open side first.
    /// </summary>
    public int getFrame() => modelSide.isLeft() ? 2 : modelSide.isDown() ? 3 : modelSide.isUp() ? 4 : 1;

    public override void refresh()
    {
        base.refresh();
        if (!destroyed) renderComponent!.animView.gotoAndStop(getFrame());
    }

    public override void onOutroTimeComplete() => LogicFadeInAlphaToDestroy.addToActor(this).wait = 0;
}

/// <summary>A bar of spikes. Once it has struck it hurts until it is gone, and dances when the song says so.</summary>
public class OnTheRun_Spike : Spawn
{
    const int POSE_1 = 80, POSE_2 = 90, POSE_3 = 100;
    const float LENGTH = 720, HEAD = 20;
    /// <summary>A room full of them is a room full of stripes: for calm players all is the same dark crimson.</summary>
    static readonly Color CALM = new(0.3f, 0.15f, 0.42f, 1);

    public float radius = 40;
    /// <summary>Where it reaches to, in degrees.</summary>
    public float rotationOffset = 180;
    public float scale = 1;
    public LogicGotoFrame? logicGoto;
    public LogicSyncRenderWithTimeline? logicSync;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_SPIKE_BAR;

    public OnTheRun_Spike()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, modelAnim);
        physicComponent = PhysicComponent.addToActor(this);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new OnTheRun_Spike();

    FlashAnimationView view => renderComponent!.animView;

    public override void setRandomPos()
    {
        px = CameraFlash.mainCamera.boundsFOV.left;
        py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(draw(100), 100);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        rotationOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        modelAnim = m.getFlashAnimStr("visual");
        refresh();
    }

    public override void start()
    {
        logicGoto = addComponent(new LogicGotoFrame(1, view.anim) { enabled = false });
        followMusic();
        base.start();
    }

    protected virtual void followMusic()
    {
        logicSync = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.ROUND_WALL);
        // The bar has to outlive the timeline to play its closing frames; onOutroTimeComplete sees
        // to its end.
        logicSync.destroyActorOnEnd = false;
    }

    public override void refresh()
    {
        base.refresh();
        if (destroyed) return;
        renderComponent!.setAnim(modelAnim);
        view.rotation = rotationOffset;
        view.setScale(scale);
        view.refresh();
        waitBehind();
    }

    public override void onWarningTimeComplete()
    {
        if (logicGoto == null) return;
        // logicSync lets go before logicGoto takes over, or both would set the frame of one clip.
        if (logicSync != null) logicSync.enabled = false;
        logicGoto.enabled = true;
        view.stop();
        logicGoto.frame = POSE_1;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        waitBehind();
        checkToDmg();
    }

    void waitBehind() => LogicWaitBehind.place(view, !canAttack());
    /// <summary>
    /// Decides both where the bar is drawn and whether it hurts, so an override changes the two
    /// together.
    /// </summary>
    public virtual bool canAttack() => timeline.isWarningTimeComplete();
    public DisplayObject? getAnimMc() => destroyed ? null : renderComponent?.animView.anim?.getChildByName("animMc");

    public void checkToDmg()
    {
        // A visual without a child named animMc hurts nobody.
        if (!canAttack() || getAnimMc() is not { } head) return;
        if (AppearLooks.isCalm) Utils.setColorOknar(view.anim, CALM.R, CALM.G, CALM.B, 1);
        // The harm follows the head's x in the clip. With head.x 0, rotation 180 and scale 1 it
        // starts 20 left of px and reaches 720 further left, with a radius of 40; a scale of 0.5
        // halves all three.
        float cos = MyMath.myCos(rotationOffset) * scale, sin = MyMath.mySin(rotationOffset) * scale, from = head.x + HEAD;
        CollisionCircleComponent.attackTargets(
            this, Hero.allCollisionEnemy, px + from * cos, py + from * sin, radius * scale, LENGTH * cos, LENGTH * sin);
    }

    public override void receiveMessage(string str)
    {
        if (str == "dance") dance();
    }

    public void dance()
    {
        // No dance before start, without a clip, or once the clip is on its way to the end.
        if (logicGoto is not { visualMc: not null } driver || driver.isSetToLast()) return;
        // 80 goes to 90 and 90 to 100. From 100 the clip first jumps back to 80, so that the next
        // line can send it on to 90.
        if (driver.frame == POSE_3) driver.quickGoto(POSE_1);
        if (driver.frame is POSE_1 or POSE_2) driver.frame += POSE_2 - POSE_1;
    }

    public override void onOutroTimeComplete()
    {
        // With no clip the last frame would never be reached, so the bar goes at once.
        if (logicGoto is not { visualMc: not null } driver)
        {
            destroy();
            return;
        }
        // Poses 80 and 100 leave from frame 100, while 90 runs on from where it is.
        if (driver.frame != POSE_2) driver.quickGoto(POSE_3);
        driver.setFrameToLast();
        driver.callbackOnReach = new Callback(destroy);
    }
}
