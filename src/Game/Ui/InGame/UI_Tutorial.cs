/*
 * Plays two instructions and then closes. The clip halts at frame 30 until a wait of 240 is over,
 * all players have joined or the skip is pressed, then goes on at 35. From frame 75 the second
 * instruction can be skipped; otherwise it closes 200 after the idle frame 335. The waits are not
 * cancelled by a skip, so each checks the frame before it acts.
 */
namespace Qvx.Game;

/// <summary>Tells visitors of a fair how to join, and then how to dash. Whoever knows it is not held up.</summary>
public class UI_Tutorial : UIOpenClose
{
    const int FIRST = 30, BETWEEN = 35, SECOND = 75, IDLE = 335, CLOSE = 340;
    const int FIRST_LASTS = 240, SECOND_LASTS = 200;
    const int FRAME_RATE = 60;

    FlashAnimationView view => renderComponent!.animView;

    public UI_Tutorial() : base(ModelFlashAnimationEnum.UI_TUTORIAL_ANIM, IDLE, CLOSE)
    {
        view.fps = FRAME_RATE;
        view.addCallbackOnFrame(new Callback(stopOnInstruction1), FIRST);
        var demo = child("demoMc");
        DisplayObject? press = demo?.getChildByName("pressXMc"), pressInJapanese = demo?.getChildByName("pressToJoinJapMc");
        foreach (var button in new[] { press, pressInJapanese, child("tutoBox2")?.getChildByName("btnX") }) addComponent(new ViewButtonTuto(this, button));
        var isJapanese = TextFactory.CRNT_LANG.isEquals(ModelLanguageEnum.JAPANESE);
        press?.visible = !isJapanese;
        pressInJapanese?.visible = isJapanese;
    }

    public static void showTuto(Callback callbackOnClose) => new UI_Tutorial().callbackOnClose = callbackOnClose;

    /// <summary>
    /// Also true on the way to frame 30, so a full party can jump to 35 before the clip has halted.
    /// </summary>
    public bool isOnInstruction1() => view.getCurrentFrame() <= FIRST;
    public bool isOnInstruction2() => view.getCurrentFrame() is >= SECOND and <= CLOSE;
    public static bool is4PlayerJoined() => PlayerManager.instance.isAllPlayerActive();

    public void stopOnInstruction1()
    {
        view.gotoAndStop(FIRST);
        CallbackWaitEffect.addWaitCallFctToActor(this, afterIntructions1, FIRST_LASTS);
    }

    public void afterIntructions1()
    {
        // After a skip the clip is already at 35 or later, and the wait that is still running does
        // nothing.
        if (isOnInstruction1()) view.gotoAndPlay(BETWEEN);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (isOnInstruction1() && (is4PlayerJoined() || InputManager.inputSecretSkip())) afterIntructions1();
        else if (isOnInstruction2() && InputManager.inputSecretSkip()) closeIfOnIdleFrame();
    }

    public override void onIdle()
    {
        base.onIdle();
        CallbackWaitEffect.addWaitCallFctToActor(this, closeIfOnIdleFrame, SECOND_LASTS);
    }

    public void closeIfOnIdleFrame()
    {
        // Keeps a late wait from closing again once the clip has gone past 340.
        if (isOnInstruction2()) close();
    }
}
