/*
 * Shows a header and two messages written at construction, and closes through onOk on a click or
 * on the OK or back input.
 */
namespace Qvx.Game;

/// <summary>A notice that is closed with OK.</summary>
public class UI_PopUpNewOkOnly : UIOpenClose
{
    /// <summary>
    /// Read when onOk runs, so createQuestionOkOnly can set it after the constructor has registered
    /// the click; null is accepted there.
    /// </summary>
    public Callback? okCallback;

    public UI_PopUpNewOkOnly(ModelFlashAnimation animation, string header, string msg1, string msg2) : base(animation, 30, 35)
    {
        renderComponent!.animView.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE);
        write("headerMc", "headerTxt", header);
        write("contentMc", "msg1Txt", msg1);
        write("contentMc", "msg2Txt", msg2);
        registerClick(child("buttonTutoMc"), onOk);
    }

    void write(string clip, string field, string text)
    {
        // A missing clip, or a child that is no TextField, is passed over and its text is dropped.
        if (child(clip)?.getChildByName(field) is TextField txt) txt.text = text;
    }

    public static UI_PopUpNewOkOnly createQuestionOkOnly(string header, string msg1Txt, string msg2Txt, Callback? onOk) =>
        new(ModelFlashAnimationEnum.UI_POPUPOKONLY_ANIM, header, msg1Txt, msg2Txt) { okCallback = onOk };

    public override void update()
    {
        base.update();
        if (!destroyed && isListeningToInput && isOnIdleFrame() && (InputManager.inputOk() || InputManager.inputBack())) onOk();
    }

    public void onOk() => closeWithCallbackOnEnd(okCallback);
}
