/*
 * Carries the common life of a menu screen: the constructor disables input and sends the clip to
 * its idle frame, where onIdle enables input again. start separately schedules the cursor, and
 * skipToIdle shortens both. While idle, update turns back and options into actions, and the
 * prompts on screen call the same methods by click. Later animations go through playFromTo, which
 * reuses the one logicGoto that also tells whether the clip has arrived.
 */
namespace Qvx.Game;

/// <summary>What the menus between title and modes share: buttons, prompts, who plays, and an opening that nothing interrupts.</summary>
public abstract class UI_MainMenuBase : UIBase
{
    const int CURSOR_AFTER = 30, WHITE_STEPS = 15, KICK = 25;

    public readonly LogicGotoFrame logicGoto;
    public readonly ViewButtonTutoMainMenu optionsButtonTuto;
    public readonly ViewMultiplayerJoin viewMultiplayerJoin;
    public readonly Menu menu;
    bool hasCursorInit;

    public ButtonSelectGroup buttonGroup => menu.buttons;

    /// <summary>A menu is all that runs: the scene before it ends.</summary>
    protected UI_MainMenuBase(ModelFlashAnimation visualId, int idleFrame) : base(visualId)
    {
        optionsButtonTuto = new ViewButtonTutoMainMenu(this, child("optionsMc"));
        registerPrompt(optionsButtonTuto.optionsMc, OnClickOptions);
        // Bound to virtual methods, so a click on the prompt runs the subclass's OnBack or
        // OnAccept.
        registerPrompt(optionsButtonTuto.backGroupMc, OnBack);
        registerPrompt(optionsButtonTuto.acceptGroupMc, OnAccept);
        viewMultiplayerJoin = new ViewMultiplayerJoin(this, child("multiplayersMc"));
        if (child("multiplayersSwitchMc") is { } other) other.visible = false;
        // its own move sound on top of the usual one: it has music to drown
        menu = new Menu(this) { selectsFirst = false, okSound = confirm, onSelect = ModelSoundEnum.playRandomUIMove };
        logicGoto = addComponent(new LogicGotoFrame(idleFrame, visual) { callbackOnReach = new Callback(onIdle) });
        if (VersionInfo.isVersionType(VersionInfo.VersionType.Promo))
            addComponent(new LogicInactivity(new Callback(() => DemoLevelScene.startInsteadOf(this))) { destroyOnCall = true });
        // The clip does not run by itself: logicGoto moves it, and so knows when it has arrived.
        renderComponent!.animView.stop();
        enableInput(false);
        MainGame.instance.gameSceneManager.destroyScene();
        MainGame.m_singlePlayerMode = false;
        GameSpeed.speed = 1;
    }

    public override void start()
    {
        base.start();
        initCursorWait();
    }

    protected virtual void initCursorWait() => CallbackWaitEffect.addWaitCallFctToActor(this, initCursor, CURSOR_AFTER);

    public void initCursor()
    {
        // Runs once. With no buttons yet it returns before setting the flag, so a later call can
        // still place the cursor.
        if (hasCursorInit || buttonGroup.Length == 0) return;
        hasCursorInit = true;
        // Keeps a selection made before the wait was over, such as the row a subclass picked in
        // its constructor, and otherwise takes the first button.
        menu.show(menu.selected ?? buttonGroup.getButton(0)!);
    }

    static void confirm()
    {
        UI_Background.dance();
        ModelSoundEnum.playUIOkSound();
    }

    /// <summary>Nothing moves, and nothing lies in front.</summary>
    public abstract bool canInput();

    public override void update()
    {
        base.update();
        // base.update may have destroyed the menu. Back is looked at before options, so when both
        // are pressed only back counts.
        if (destroyed || !canInput()) return;
        if (InputManager.inputBack()) OnBack();
        else if (InputManager.inputOptions())
        {
            _ = new UI_OptionsNew();
            PlayerManager.instance.SetSelectVibrationToAllPlayers();
        }
    }

    protected virtual void OnBack() { }
    /// <summary>
    /// Clicks the selected button for the player, so key and mouse run the same handler with the
    /// same checks.
    /// </summary>
    protected virtual void OnAccept() => triggerClickOn(menu.selected);

    public void OnClickOptions()
    {
        if (!hasAPopupOrMenuUI()) _ = new UI_OptionsNew();
    }

    protected virtual void onIdle()
    {
        // Arriving counts once. If the callback stayed, reaching the frame again could enable
        // input in the middle of something else.
        logicGoto.callbackOnReach = null;
        enableInput(true);
    }

    /// <summary>For those who come back from somewhere near.</summary>
    public virtual void skipToIdle()
    {
        logicGoto.quickGoto();
        // Places the cursor now; the call that start has scheduled then finds the flag set and
        // does nothing.
        initCursor();
    }

    /// <summary>Plays a stretch of the screen's clip.</summary>
    protected void playFromTo(int from, int to, Action? onReach = null)
    {
        // Jumps to the first frame, then sets the target: playFromTo(126, 170) shows only that
        // stretch. An omitted onReach clears the callback, so one left from an earlier stretch
        // cannot fire at the new end.
        logicGoto.quickGoto(from);
        logicGoto.frame = to;
        logicGoto.callbackOnReach = onReach == null ? null : new Callback(onReach);
    }

    public static void shakeUI(UIBase ui) => EffectShakeUI.addToActor(ui, ui.visual!, 5, 0);
    public void animBtnShakeLeft(DisplayObject? mc) => kick(mc, -KICK);
    public void animBtnShakeRight(DisplayObject? mc) => kick(mc, KICK);

    void kick(DisplayObject? mc, float x)
    {
        // A button that is missing from the clip is passed over. The sign of x gives the side: -25
        // for left, 25 for right.
        if (mc == null) return;
        EffectKickBackUI.addToActor(this, mc, x, 0);
        EffectFadeOut.addToActorWithSpecificMc(this, mc, WHITE_STEPS, 0xFFFFFF);
    }

    /// <summary>Says that this cannot be chosen now.</summary>
    public void animBtnShakeError(DisplayObject? mc)
    {
        if (mc == null) return;
        EffectShakeUI.addToActor(this, mc, KICK, 0);
        EffectFadeOut.addToActorWithSpecificMc(this, mc, WHITE_STEPS, 0x333333);
        ModelSoundEnum.playRandomHit();
    }

    /// <summary>From the tenth party level on, guitars join in.</summary>
    public static ModelStoryCheckpoint getMusicToPlay() => MetaGameProgress.instance.metaRewardAnimation.isGuitarThemePlaying()
        ? ModelStoryCheckpointEnum.MUSIC_QVXTHEME_GUITAR
        : ModelStoryCheckpointEnum.MUSIC_QVXTHEME;
}
