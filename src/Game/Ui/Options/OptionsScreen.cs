/*
 * Runs an options screen: a menu column, the panel of the selected button beside it, and cursors
 * that follow the focus. Subclasses fill the column through add, which ties each button to a panel
 * number, and refresh shows that panel. The focus is either in the column or in the panel;
 * takesInput, update and the prompts ask viewOptionsContent which of the two it is. Once close has
 * set isClosing, refresh no longer touches the panel or the cursors, and destroy ends the
 * subscription to the player list.
 */
namespace Qvx.Game;

/// <summary>A column of buttons, and what the chosen one has to offer beside it. Cursors show where everybody is.</summary>
public abstract class OptionsScreen : UIOpenClose
{
    const float DEAF_MS = 200, COLUMN_X = 44, TO_ROW = 17;

    public readonly Menu menu;
    public readonly ViewOptionContent viewOptionsContent;
    readonly ViewUICursorDynamicGroup viewUICursor;
    readonly EffectObject blurBgd = new();
    /// <summary>
    /// Each button of the menu needs an entry, because refresh indexes this without a check; put
    /// buttons in through add, not straight into the menu.
    /// </summary>
    readonly Dictionary<ButtonSelect, int> panels = [];

    public override Modality modality => Modality.Menu;

    protected OptionsScreen(ModelFlashAnimation anim, string content = "contentMc") : base(anim, 30, 35)
    {
        renderComponent!.animView.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE);
        DefaultMainGame.UI_CONTAINER_BLUR.addChildAt(blurBgd, 0);
        // A panel calls this when it gives up the focus, so the cursors return to the column.
        viewOptionsContent = new ViewOptionContent(this, child(content + ">panelContainerMc")) { CloseContentCallback = new Callback(refreshCursor) };
        child(content)?.gotoAndStop(1);
        menu = new Menu(this) { followsPointer = false, okSound = ModelSoundEnum.playUIOkSoundSmall, onBack = goBack, onSelect = refresh };
        var prompts = new ViewButtonTutoOptions(this, child("optionsTutoMc>optionsTutoMc"));
        registerPrompt(prompts.okGroupMc, onOkPrompt);
        registerPrompt(prompts.backGroupMc, onBackPrompt);
        isListeningToInput = false;
        // Input is off for the first DEAF_MS. A screen that began to close in that time is not
        // switched on again.
        CallbackTimerEffect.addWaitCallFctToActor(this, () => isListeningToInput |= !isClosing, DEAF_MS, false);
        viewUICursor = new ViewUICursorDynamicGroup(this, visual!) { otherPlayerGotFast = true };
        // PlayerManager outlives the screen, so destroy has to take this handler off again.
        PlayerManager.instance.PlayerListChanged += refresh;
    }

    bool isClosing;

    /// <summary>A button of the column with the panel that it shows.</summary>
    protected void add(string name, int panel, Action? action = null)
    {
        // A screen whose animation lacks the button simply goes without that row.
        if (child(name) is not ButtonSelect button) return;
        // The entry comes before menu.Add, since a selection runs refresh, which looks it up.
        panels[button] = panel;
        menu.Add(button, action ?? focusOnPanel);
    }

    protected void addPanels()
    {
        add("settingsBtn", ViewOptionContent.PANEL_SETTINGS);
        add("controlsBtn", ViewOptionContent.PANEL_CONTROLS);
        add("casualModeBtn", ViewOptionContent.PANEL_CASUALMODE);
        if (!VersionInfo.isPromoVersionType()) add("creditsBtn", ViewOptionContent.PANEL_CREDITS);
    }

    public override void start()
    {
        base.start();
        refreshCursor();
        viewUICursor.animFromOutsideScreen();
    }

    /// <summary>A click shows the panel; the pointer takes the focus there by itself.</summary>
    void focusOnPanel()
    {
        if (KeyManager.lastInputWasMouse) viewOptionsContent.unselectButton();
        else viewOptionsContent.focusOnPanel();
        refresh();
    }

    /// <summary>
    /// While a panel has the focus the column gives up its input, so one key press does not move
    /// both.
    /// </summary>
    public override bool takesInput() => base.takesInput() && !viewOptionsContent.isPanelActived();

    public override void onIdle()
    {
        base.onIdle();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // The menu is still null while the base constructor runs. Before idleFrame no panel is
        // shown; onIdle calls refresh again to make up for it.
        if (menu?.selected is not { } button || isClosing || renderComponent!.animView.getCurrentFrame() < idleFrame) return;
        onPanel(viewOptionsContent.show(panels[button]));
        refreshCursor();
    }

    protected virtual void onPanel(UIOption_Panel? panel) { }

    void refreshCursor()
    {
        if (viewUICursor == null || isClosing || menu.selected is not { } target) return;
        var hasPanelFocus = viewOptionsContent.isPanelActived();
        foreach (var button in panels.Keys)
            if (button.getChildByName("activeMc") is { } mark) mark.visible = hasPanelFocus && button == target;
        float x = COLUMN_X, y = target.y;
        if (hasPanelFocus && viewOptionsContent.getSelectedBtn() is { } row)
        {
            (x, y) = (-TO_ROW, 0);
            // Adds up the positions of the row and its parents, up to but without the screen's
            // visual. A row at (300, 40) in a panel at (400, 100) directly on the visual gives x =
            // -17 + 300 + 400 = 683 and y = 140.
            for (DisplayObject? node = row; node != null && node != visual; node = node.parent) (x, y) = (x + node.x, y + node.y);
        }
        viewUICursor.setEaseFromSelection();
        viewUICursor.gotoX(x);
        viewUICursor.gotoY(y);
    }

    public override void update()
    {
        base.update();
        // The base update can destroy the screen, so this is asked after it.
        if (destroyed || !isListeningToInput) return;
        // The panel changes its row by itself, so the cursors are moved after it on each update.
        if (viewOptionsContent.isPanelActived()) refreshCursor();
        else if (takesInput())
        {
            viewOptionsContent.focusOnPanelIfNeeded();
            if (!isClosedByKey()) return;
            Menu.playBack();
            goBack();
        }
    }

    /// <summary>
    /// A selected row in the panel wins over the button in the column, as it does in onBackPrompt.
    /// </summary>
    void onOkPrompt()
    {
        if (viewOptionsContent.getSelectedBtn() is { } row) viewOptionsContent.crntPanel!.triggerClickOn(row);
        else triggerClickOn(menu.selected);
    }

    void onBackPrompt()
    {
        // the second click of two that opened it
        if (!isOnIdleFrame()) return;
        Menu.playBack();
        if (viewOptionsContent.getSelectedBtn() != null) viewOptionsContent.onBack();
        else goBack();
    }

    protected virtual void goBack() => close();
    /// <summary>Another press of what opened it.</summary>
    protected virtual bool isClosedByKey() => InputManager.inputOptions();

    public override void close()
    {
        if (isClosing) return;
        // Set before anything else, so that the manager's refresh below cannot show a panel or
        // move the cursors of a closing screen.
        isClosing = true;
        base.close();
        viewOptionsContent.close();
        // those behind show changed texts
        manager.refresh();
        viewUICursor.animGoOutside();
    }

    public override void destroy()
    {
        if (destroyed) return;
        blurBgd.Destroy();
        PlayerManager.instance.PlayerListChanged -= refresh;
        base.destroy();
    }
}

/// <summary>The options of the menus.</summary>
public class UI_OptionsNew : OptionsScreen
{
    public UI_OptionsNew() : base(ModelFlashAnimationEnum.UI_OPTIONSNEW_ANIM)
    {
        addPanels();
        add("closeBtn", ViewOptionContent.PANEL_NONE, close);
    }

    public override void destroy()
    {
        // Checked here as well as in the base, so that a second call does not bring up the
        // background again.
        if (destroyed) return;
        base.destroy();
        UI_Background.show();
    }
}

/// <summary>Pause and options on a map of the story.</summary>
public class UI_OptionsMap : OptionsScreen
{
    public readonly LogicMap currentLogicMap;
    public Callback? backToTitleCallback;

    public UI_OptionsMap(LogicMap logicMap) : base(ModelFlashAnimationEnum.UI_OPTIONSMAP_ANIM)
    {
        currentLogicMap = logicMap;
        addPanels();
        // The lambda reads the field at the click, so the callback can be set after the
        // constructor has run.
        add("backtotitleBtn", ViewOptionContent.PANEL_NONE, () => closeWithCallbackOnEnd(backToTitleCallback));
        add("closeBtn", ViewOptionContent.PANEL_NONE, close);
    }

    public void AddCallbackOnBackToTitle(Callback callback) => backToTitleCallback = callback;

    /// <summary>
    /// Resetting the story is switched off while one of its maps is running; other panels, and
    /// null, fail the cast and are left alone.
    /// </summary>
    protected override void onPanel(UIOption_Panel? panel) => (panel as UI_Options_Settings)?.DisableResetStoryButton();
}

/// <summary>For developers.</summary>
public class UI_OptionsDebug : OptionsScreen
{
    public UI_OptionsDebug() : base(ModelFlashAnimationEnum.UI_OPTIONSDEBUG)
    {
        add("debugBtn", ViewOptionContent.PANEL_DEBUG);
        add("closeBtn", ViewOptionContent.PANEL_NONE, close);
    }

    public override void start()
    {
        base.start();
        // Outside debug builds the screen is destroyed as soon as it has started.
        if (!VersionInfo.isDebug) destroy();
    }
}
