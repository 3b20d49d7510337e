/*
 * Plays parts of a clip when named messages arrive, for two effects on one base. A message goes
 * through the MESSAGES table of the piston or the cross to play, which sets the clip to a first
 * frame, gives LogicGotoFrame the last one and hangs a single deed on a frame between. The deed
 * jolts the art or, for the cross, adds to its lasting rotation. Parameters set rotation and size,
 * which refresh carries to the view. The clip sleeps during the warning and is woken when that
 * ends.
 */
namespace Qvx.Game;

/// <summary>What moves by words of the song: each plays a part of its clip, and the machine jolts when it arrives. It hurts by its art.</summary>
public abstract class FxMachine : EffectSpawn
{
    const int JOLT = 15, FADE = 30;

    public float size = 100;
    /// <summary>Degrees.</summary>
    public float rotation;
    public readonly LogicGotoFrame logicGoto;
    LogicCallbackOnFrame? lFrame;

    protected FxMachine(ModelFlashAnimation look)
    {
        show(layers.backFxVisual, look);
        view.stop();
        logicGoto = addComponent(new LogicGotoFrame(1, clip));
    }

    protected int lastFrame => view.getNbFrames();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        size = m.getNumber(ModelParamEnum.SIZE);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.rotation = rotation;
        // Size is a percentage: 100 leaves the art as drawn, 50 halves it.
        view.setScale(size / 100);
        base.refresh();
    }

    public override void start()
    {
        base.start();
        if (isAsleep) setAwake(clip, false);
    }

    public override void onWarningTimeComplete() => setAwake(clip, true);

    /// <summary>From one frame to another, with a deed on the way.</summary>
    protected void play(int from, int to, int onFrame, Action deed)
    {
        // At most one deed is pending. A new message drops the old one, so a cross told to expand
        // before frame 5 of its turn does not add that turn to its rotation.
        lFrame?.destroyAndRemoveFromActor();
        clip!.gotoAndStop(from);
        logicGoto.frame = to;
        lFrame = LogicCallbackOnFrame.addCallbackOnFrame(this, new Callback(deed), onFrame, clip);
    }

    protected void onExpanded() => EffectShakeRotateUI.addToActor(this, clip!, JOLT);

    protected void fadeOut()
    {
        // The component doubles as the mark that a fade has begun, so a repeated message adds no
        // second flash.
        if (getComponent<LogicFadeInAlphaToDestroy>() != null) return;
        EffectFadeOut.addToActor(this, FADE, 0xFFFFFF);
        LogicFadeInAlphaToDestroy.addToActor(this).wait = 0;
    }
}

/// <summary>A piston that comes out and goes back.</summary>
public class FxPiston() : FxMachine(ModelFlashAnimationEnum.FX_PISTON_ANIM)
{
    const int OUT = 20, OUT_JOLT = 6;

    /// <summary>
    /// lastFrame is read when the message arrives, so "retract" fits whichever art applyParams
    /// chose.
    /// </summary>
    static readonly Messages<FxPiston> MESSAGES = new()
    {
        { "expand", piston => piston.play(1, OUT, OUT_JOLT, piston.onExpanded) },
        { "retract", piston => piston.play(OUT, piston.lastFrame, piston.lastFrame - 1, piston.onExpanded) },
        { "fadeOut", piston => piston.fadeOut() },
    };

    public static Spawn create() => new FxPiston();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        // The art comes first because base.applyParams calls refresh, where waitBehind reads the
        // clip's frames. logicGoto was built on the constructor's clip, so it has to be pointed at
        // the one now in use.
        view.setAnim(m.getFlashAnimStr("visual", ModelFlashAnimationEnum.FX_PISTON_ANIM));
        view.stop();
        logicGoto.visualMc = clip;
        base.applyParams(m);
    }

    public override void refresh()
    {
        base.refresh();
        if (!destroyed) waitBehind();
    }

    public override void update()
    {
        base.update();
        // The base step may have ended the piston, so its clip is touched only after asking again.
        if (!destroyed) waitBehind();
    }

    /// <summary>As long as it is in, it only shows where it will come out.</summary>
    void waitBehind() => LogicWaitBehind.place(view, clip!.currentFrame == 1 || clip.currentFrame == lastFrame);

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public static void foretell(Forecast ahead) =>
        ahead.danger.band(ahead.x, ahead.y, ahead.turn, ahead.size * 0.45f, 0, ahead.lasts, length: ahead.size * 3.5f);

    /// <summary>
    /// At size 100 the band gets 52 and a length of 370. The angle is read from the view, where
    /// refresh has put rotation.
    /// </summary>
    public override void foretell(Foretold danger, float from, float to) =>
        danger.band(px, py, renderComponent!.animView.rotation, 52 * size / 100, 0, Foretold.FOREVER, length: 3.7f * size);
}

/// <summary>A cross that turns, grows and shrinks.</summary>
public class FxPlus : FxMachine
{
    const int TURNED = 30, TURNS = 5, SMALL = 64, LARGE = 71, SHRINKS = 103;

    static readonly Messages<FxPlus> MESSAGES = new()
    {
        { "rotate", plus => plus.rotateMod(0) },
        { "rotateAt", (plus, degrees) => plus.rotateMod(degrees) },
        { "expand", plus => plus.play(SMALL, LARGE, LARGE - 1, plus.onExpanded) },
        { "retract", plus => plus.play(SHRINKS, plus.lastFrame, plus.lastFrame - 1, plus.onExpanded) },
        { "fadeOut", plus => plus.fadeOut() },
    };

    readonly LogicDestroyOutsideOfCamBounds logicDestroy;

    public FxPlus() : base(ModelFlashAnimationEnum.FX_PLUS_ANIM)
    {
        physicComponent = PhysicComponent.addToActor(this);
        logicDestroy = LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new FxPlus();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The margin equals the size, which is known only after the base has read it.
        logicDestroy.offset = size;
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    /// <summary>It turns within its clip, and by so much for good.</summary>
    public void rotateMod(float degrees) => play(1, TURNED, TURNS, () => rotate(degrees));

    void rotate(float degrees)
    {
        // Keeps the angle within one turn: 300 and 90 give 30. The remainder keeps its sign, so 0
        // and -90 stay -90.
        rotation = (rotation + degrees) % 360;
        refresh();
    }

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, size, 0, Foretold.FOREVER);
}
