/*
 * Base and variants of a popup that offers two or three difficulties as buttons with descriptions.
 * Input is off until the clip reaches its idle frame; then onIdle selects a first choice, and
 * update handles moving, confirming and closing. confirm plays its effects and calls onConfirmed
 * after a delay, where the variants part: the playlist popups save the choice and start the
 * countdown screen, while NormalOrHard leaves and reports from destroy. The parent screen has to
 * have its input switched off while the popup is open, and leave gives it back.
 */
namespace Qvx.Game;

/// <summary>How hard shall it be? The choices stand side by side, each with a description.</summary>
public abstract class DifficultyPopUp : UIBase
{
    const int IDLE = 50, CLOSED = 100, WHITE_STEPS = 30;
    const float EASE = 0.1f, DIM_WORDS = 0.3f, DIM_BUTTON = 0.5f, CONFIRMED_AFTER = 300;

    readonly string[] choices;
    public readonly LogicGotoFrame logicGoto;
    public readonly ButtonSelectGroup btnSelectGroup = new();
    public readonly UIBase uiParent;
    public Callback? callbackOnSelect;

    public override Modality modality => Modality.Popup;

    /// <summary>The choices from left to right; the buttons are called like them.</summary>
    protected DifficultyPopUp(ModelFlashAnimation look, UIBase parent, params string[] choices) : base(look)
    {
        (this.choices, uiParent) = (choices, parent);
        renderComponent!.animView.stop();
        logicGoto = addComponent(new LogicGotoFrame(IDLE, visual) { callbackOnReach = new Callback(onIdle) });
        for (var i = 0; i < choices.Length; i++)
        {
            // A for loop has one variable for all its rounds, so the handlers need their own copy;
            // otherwise each click would report choices.Length.
            var choice = i;
            if (buttonOf(i) is not { } button) continue;
            btnSelectGroup.addButton(button);
            // the second frame is for Chinese
            if (choices[i] != "party") descriptionOf(i)?.gotoAndStop(TextFactory.CRNT_LANG.isChinese() ? 2 : 1);
            registerPrompt(button, () => onClick(choice));
            registerPrompt(descriptionOf(i), () => onClick(choice));
        }
        var prompts = new ViewButtonTutoPopup(this, child("tutoBtn"));
        registerPrompt(prompts.backGroupMc, close);
        registerPrompt(prompts.acceptGroupMc, confirm);
        // onIdle turns input on. Before that no button is selected, and confirm needs one.
        enableInput(false);
    }

    ButtonSelect? buttonOf(int choice) => child(choices[choice] + "Btn") as ButtonSelect;
    MovieClip? descriptionOf(int choice) => child(choices[choice] + "Desc");
    /// <summary>
    /// The index in the button group is used as index into choices, so the buttons must be added in
    /// the same order. Without a selection the first choice counts as selected.
    /// </summary>
    int selected => Math.Max(0, btnSelectGroup.getSelectedButtonIndex());
    protected bool isSelected(string choice) => choices[selected] == choice;

    public bool isPartySelected() => isSelected("party");
    public bool isNormalSelected() => isSelected("normal");
    public bool isHardSelected() => isSelected("hard");
    public MovieClip? getDescOfSelectedBtn() => descriptionOf(selected);

    protected virtual string firstChoice => "normal";
    protected string choice => choices[selected];

    protected virtual void onIdle()
    {
        // The remembered choice may not be offered here: "hard" in a popup with only "party" and
        // "normal" falls back to "normal". If that is missing too, IndexOf gives -1 and Max turns
        // it into the first choice.
        selectBtn(Math.Max(0, Array.IndexOf(choices, choices.Contains(firstChoice) ? firstChoice : "normal")), 0);
        enableInput(true);
    }

    /// <summary>
    /// direction is -1 or 1 for a step with the keys and sets the side to which the description
    /// kicks. 0 selects without sound or kick, as on opening and on a click.
    /// </summary>
    void selectBtn(int choice, int direction)
    {
        // The old button has to play its way out before selectButton replaces it as
        // selectedButton.
        btnSelectGroup.selectedButton?.gotoAndPlay("out");
        btnSelectGroup.selectButton(buttonOf(choice));
        btnSelectGroup.selectedButton?.gotoAndPlay("over");
        if (direction == 0 || getDescOfSelectedBtn() is not { } words) return;
        ModelSoundEnum.playRandomUIMove();
        EffectKickBackUI.addToActor(this, words, 5 * direction, 0);
    }

    public override void update()
    {
        base.update();
        // The base update may have destroyed the popup, and its parts must not be touched after
        // that.
        if (destroyed) return;
        if (logicGoto.isOnFrame())
            for (var i = 0; i < choices.Length; i++)
            {
                ease(descriptionOf(i), i == selected ? 1 : DIM_WORDS);
                ease(buttonOf(i), i == selected ? 1 : DIM_BUTTON);
            }
        if (takesInput()) checkForInput();
    }

    static void ease(MovieClip? part, float alpha)
    {
        // Covers a tenth of the remaining way per update: from 1 towards 0.3 it goes to 0.93, then
        // 0.867, and slows down as it gets near.
        if (part != null) part.alpha += (alpha - part.alpha) * EASE;
    }

    void checkForInput()
    {
        // Max and Min hold the selection at the ends of the row, with no jump to the other side. A
        // step against the end still plays sound and kick.
        if (InputManager.inputUiLeft()) selectBtn(Math.Max(0, selected - 1), -1);
        else if (InputManager.inputUiRight()) selectBtn(Math.Min(choices.Length - 1, selected + 1), 1);
        else if (InputManager.inputOk()) confirm();
        else if (InputManager.inputBack()) close();
    }

    /// <summary>
    /// The first click on a choice selects it, and a click on the selected one confirms. Button and
    /// description share this handler.
    /// </summary>
    void onClick(int choice)
    {
        if (!takesInput()) return;
        if (choice == selected) confirm();
        else selectBtn(choice, 0);
    }

    public void confirm()
    {
        if (!takesInput()) return;
        JukeBox.playSound(ModelSoundEnum.SFX_GRAB_COIN_2);
        // Input goes off before the delay, so a second press cannot queue onConfirmed again.
        enableInput(false);
        var button = btnSelectGroup.selectedButton!;
        EffectScaleBackTo1.addToActorWithSpecificMc(this, button, 1.25f, 1.25f);
        EffectShakeRotateUI.addToActor(this, button, 15);
        EffectFadeOut.addToActorWithSpecificMc(this, button, WHITE_STEPS, 0xFFFFFF);
        CallbackTimerEffect.addWaitCallFctToActor(this, onConfirmed, CONFIRMED_AFTER, true);
    }

    /// <summary>
    /// Runs once the confirm effects have had their time. The popup is still open with its input
    /// off, so the variant has to take it down.
    /// </summary>
    protected abstract void onConfirmed();

    public void close()
    {
        if (!takesInput()) return;
        ModelSoundEnum.playUIBackSound();
        leave();
    }

    /// <summary>
    /// Shared way out for cancelling and, in NormalOrHard, for confirming. The parent gets its
    /// input back at once, while the popup is still playing its closing frames.
    /// </summary>
    protected virtual void leave()
    {
        enableInput(false);
        uiParent.enableInput(true);
        logicGoto.frame = CLOSED;
        // Replaces onIdle as the callback; if that stayed, reaching the closing frame would select
        // a button and turn input on again.
        logicGoto.callbackOnReach = new Callback(() => destroy());
    }
}

/// <summary>The playlist asks: a party, or results?</summary>
public class UI_Practice_DiffPopup_02 : DifficultyPopUp
{
    public UI_Practice_DiffPopup_02(UIBase pParent)
        : base(ModelFlashAnimationEnum.UI_MAINMENU_PRACTICE_DIFFPOPUP_02, pParent, "party", "normal", "hard") { }

    protected UI_Practice_DiffPopup_02(ModelFlashAnimation look, UIBase pParent, params string[] choices) : base(look, pParent, choices) { }

    /// <summary>
    /// The last confirmed choice, read when the popup reaches its idle frame; the base class checks
    /// whether it is offered here.
    /// </summary>
    protected override string firstChoice => MetaGameProgress.instance.metaLocalMulti.lastChoice;

    protected override void onConfirmed()
    {
        MetaGameProgress.instance.metaLocalMulti.lastChoice = choice;
        SaveGameManager.instance.Save();
        // The popup and its parent stay up behind the countdown until its punch, when onPunch
        // removes both. goToGame only passes the end of the countdown on to callbackOnSelect.
        UI_SelectYourBeat.createLetsgo(new Callback(goToGame)).callbackOnPunch = new Callback(onPunch);
    }

    void onPunch()
    {
        destroy();
        uiParent.destroy();
        UI_Background.hide();
    }

    void goToGame() => callbackOnSelect?.call();
}

public class UI_Practice_DiffPopup(UIBase pParent)
    : UI_Practice_DiffPopup_02(ModelFlashAnimationEnum.UI_MAINMENU_PRACTICE_DIFFPOPUP, pParent, "party", "normal");

public class UI_Challenge_DiffPopup(UIBase pParent, bool pReEnableUIInputsOnClose)
    : NormalOrHard(ModelFlashAnimationEnum.UI_MAINMENU_CHALLENGE_DIFFPOPUP, pParent, pReEnableUIInputsOnClose);

public class UI_Story_DiffPopup(UIBase pParent, bool pReEnableUIInputsOnClose)
    : NormalOrHard(ModelFlashAnimationEnum.UI_MAINMENU_STORY_DIFFPOPUP, pParent, pReEnableUIInputsOnClose);

/// <summary>Tells when it has gone, and whether somebody has chosen.</summary>
public abstract class NormalOrHard(ModelFlashAnimation look, UIBase pParent, bool pReEnableUIInputsOnClose) : DifficultyPopUp(look, pParent, "normal", "hard")
{
    public Callback? callbackOnCancel;
    /// <summary>
    /// Must be set before leave, because both leave and destroy read it to tell a choice from a
    /// cancel.
    /// </summary>
    public bool selected { get; private set; }

    protected override void onConfirmed()
    {
        selected = true;
        leave();
    }

    protected override void leave()
    {
        base.leave();
        // Corrects what base.leave has just done: after a choice the parent stays without input,
        // and after a cancel it gets input only if the caller asked for that.
        uiParent.enableInput(pReEnableUIInputsOnClose && !selected);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The caller hears of the outcome after the popup is gone, not at the moment of
        // confirming. Being destroyed without a choice counts as a cancel.
        if (selected) Callback.callOnce(ref callbackOnSelect);
        else Callback.callOnce(ref callbackOnCancel);
    }
}
