/*
 * Runs an enemy capsule that covers ground by playing a tumble and then moving by the distance it
 * showed. The pill's own clip is empty and carries place and rotation, while pillRenderer, nested
 * in it, carries size, mirroring and frames. rotate starts a tumble; endRotate closes it and, with
 * autoRotate, arranges the next. jump and its return go through logicEaseIn, while jump2 hides the
 * pill and plays an effect in its place.
 */
namespace Qvx.Game;

/// <summary>A capsule that tumbles across the stage, a step at a time. Messages make it hop, jump for fun, tumble once and fade away.</summary>
public class Pills : Enemy
{
    const int FIRST_FRAME = 40, FADE = 30, SQUASHED = 25;
    /// <summary>Units a tumble, at size 1, and milliseconds from one to the next.</summary>
    const float TUMBLE = 240, REST = 200;
    const float USUAL_BPM = 115;

    static readonly Messages<Pills> MESSAGES = new()
    {
        { "jump", pill => pill.jump() },
        { "jump2", pill => pill.jump2() },
        { "rotate", pill => pill.rotate() },
        { "fadeOut", pill => pill.fadeOut() },
    };

    public float jumpDistance = 100;
    public float bpm = USUAL_BPM;
    public float size = 1;
    public readonly Point posBack = new();
    /// <summary>The capsule; it lies in the clip of the pill.</summary>
    public readonly FlashAnimationView pillRenderer;
    public readonly LogicGotoEaseIn2 logicEaseIn;
    /// <summary>Its way, in degrees.</summary>
    public float rotation;
    /// <summary>It tumbles backwards.</summary>
    public bool invert;
    public bool autoShakeCam, autoRotate;

    public Pills()
    {
        // pillRenderer attaches to the clip of this view, so the empty art has to be set first.
        renderComponent!.setAnim(ModelFlashAnimationEnum.EMPTY);
        pillRenderer = new FlashAnimationView(renderComponent.animView.anim!) { isLooping = false };
        pillRenderer.setAnim(ModelFlashAnimationEnum.ENEMY_PILLS_ANIM);
        pillRenderer.isLooping = false;
        setRandomPos();
        // the first tumble is under way
        tumbleFrom(FIRST_FRAME);
        logicEaseIn = addComponent(new LogicGotoEaseIn2 { enabled = false });
        logicEaseIn.tweenEaseIn.ease = 0.1f;
        refresh();
    }

    public static Spawn create() => new Pills();

    // the capsule is not always where the pill is
    protected override bool hurtsByCircle => false;

    /// <summary>It may leave the view and come back.</summary>
    public override void Init()
    {
        base.Init();
        // base.Init provides this component, so it can be removed only after that call.
        logicDestroyOutSideOfCamBounds!.destroyAndRemoveFromActor();
        logicDestroyOutSideOfCamBounds = null;
    }

    public override void setRandomPos()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        setPos(view.right, view.bottom);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        bpm = m.getNumber(ModelParamEnum.BPM);
        // Written this way round, the test catches not only 0 and less but NaN too.
        if (!(bpm > 0)) bpm = USUAL_BPM;
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        size = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        invert = m.getBool(ModelParamEnum.INVERT);
        autoShakeCam = m.getBool(ModelParamEnum.AUTO_SHAKE_CAM);
        autoRotate = m.getBool(ModelParamEnum.AUTO_ROTATE);
        jumpDistance = m.getNumber(ModelParamEnum.JUMP_DISTANCE);
        refresh();
    }

    /// <summary>
    /// Taken one to one: 115 beats a minute play 115 frames a second.
    /// </summary>
    public float bpmToFPS() => bpm;

    float scaleX => invert ? size : -size;

    public override void refresh()
    {
        base.refresh();
        // pillRenderer is null until the constructor sets it, so a refresh from the base
        // constructor would have to stop here.
        if (destroyed || pillRenderer == null) return;
        pillRenderer.fps = bpmToFPS();
        (pillRenderer.scaleX, pillRenderer.scaleY) = (scaleX, size);
        renderComponent!.animView.rotation = rotation;
        pillRenderer.refresh();
    }

    public override void update()
    {
        base.update();
        // pillRenderer is not a component of the actor, so update and destroy pass the calls on by
        // hand.
        if (!destroyed) pillRenderer.update();
    }

    public override void destroy()
    {
        if (destroyed) return;
        pillRenderer.destroy();
        base.destroy();
    }

    void tumbleFrom(int frame)
    {
        pillRenderer.gotoAndPlay(frame);
        // One callback a tumble: a rotate in mid-tumble starts again at frame 1, and a second
        // callback would move the pill twice at the end.
        if (!isTumbling) pillRenderer.addEndCallback(new Callback(endRotate));
        isTumbling = true;
    }

    bool isTumbling;

    public void rotate() => tumbleFrom(1);

    public void endRotate()
    {
        // Cleared first, so that the next tumble adds its callback again.
        isTumbling = false;
        kickCam();
        var way = rotation + (invert ? 180 : 0);
        // Size 0.5 at rotation 0 moves 120 to the right, or 120 to the left when inverted.
        moveBy(TUMBLE * size * MyMath.myCos(way), TUMBLE * size * MyMath.mySin(way));
        // Without this an enabled logicEaseIn would still aim at the old place.
        logicEaseIn.quickGoto(px, py);
        // Back to the first pose in the same step as the move, or the capsule would show the
        // distance twice.
        pillRenderer.gotoAndStop(1);
        if (autoRotate) CallbackTimerEffect.addWaitCallFctToActor(this, rotate, REST, true);
        refresh();
    }

    public void kickCam()
    {
        if (autoShakeCam) EffectKickBack.addToActor(CameraFlash.mainCamera.actorForTransform, MyMath.mySin(rotation) * 10, MyMath.myCos(rotation) * 10);
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public void jump()
    {
        posBack.setTo(px, py);
        // Square to the way: at rotation 0 and a distance of 100 it aims at 100 above py.
        hop(px + jumpDistance * MyMath.myCos(rotation - 90), py + jumpDistance * MyMath.mySin(rotation - 90));
        logicEaseIn.tweenEaseIn.callbackOnReach = new Callback(squash);
    }

    void hop(float x, float y)
    {
        logicEaseIn.startEaseIn(x, y);
        logicEaseIn.enabled = true;
    }

    public void squash()
    {
        EffectShakeRotateUI.addToActor(this, pillRenderer.anim!, 5);
        EffectFadeOut.addToActor(this, 5, 0xFFFFFF);
        CallbackWaitEffect.addWaitCallFctToActor(this, goBack, SQUASHED);
    }

    public void goBack() => hop(posBack.x, posBack.y);

    public void jump2()
    {
        renderComponent!.animView.anim!.visible = false;
        var fun = GameEffect.createFx(CameraFlashContainers.instance.enemy2Visual, ModelFlashAnimationEnum.FX_PILLS_FUNNY_JUMP_ANIM, px, py);
        var view = fun.renderComponent!.animView;
        (view.scaleX, view.scaleY, view.rotation) = (scaleX, size, rotation);
        // The effect is an actor of its own and may outlast the pill, hence the check in
        // afterJump2.
        view.addEndCallback(new Callback(() =>
        {
            fun.destroy();
            afterJump2();
        }));
    }

    public void afterJump2()
    {
        if (!destroyed) renderComponent!.animView.anim!.visible = true;
    }

    public void fadeOut()
    {
        // A second message would otherwise start another flash and fade.
        if (getComponent<LogicFadeInAlphaToDestroy>() != null) return;
        EffectFadeOut.addToActor(this, FADE, 0xFFFFFF);
        LogicFadeInAlphaToDestroy.addToActor(this).wait = 0;
    }
}
