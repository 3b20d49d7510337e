/*
 * Owns the panel that is open and decides when it has the focus. show replaces the panel and fades
 * the new one in without input; focusOnPanel, or the pointer by way of focusOnPanelIfNeeded, then
 * gives it the input. crntPanel and logicAlpha belong together: destroyCurrentPanel clears both,
 * so logicAlpha is never set without a panel.
 */
namespace Qvx.Game;

/// <summary>Shows one panel at a time beside a column of buttons.</summary>
public class ViewOptionContent : ViewBase
{
    public const int PANEL_NONE = 0, PANEL_SETTINGS = 1, PANEL_CONTROLS = 2, PANEL_CASUALMODE = 3, PANEL_CREDITS = 4, PANEL_DEBUG = 5;
    /// <summary>Where the prompts begin.</summary>
    public const float BOTTOM = 636;
    const float FADE = 0.1f, SLIDE = -15, LEFT = 370;

    public int crntPanelId;
    public UIOption_Panel? crntPanel;
    LogicAlphaOnOff? logicAlpha;
    /// <summary>A panel has given the focus back.</summary>
    public Callback? CloseContentCallback;

    public ViewOptionContent(UIBase screen, DisplayObject? visual) : base(screen, visual) => visualMc?.gotoAndStop(1);

    /// <summary>The panel of that id, or none.</summary>
    public UIOption_Panel? show(int id)
    {
        // The open panel is kept with its choice and scrolling, and only brought up to date.
        if (id == crntPanelId)
        {
            crntPanel?.refresh();
            return crntPanel;
        }
        crntPanelId = id;
        // The old panel goes before the new one is made, so there are never two of them here. An
        // id without a panel, such as PANEL_NONE, just leaves the place empty.
        destroyCurrentPanel();
        crntPanel = createPanel(id);
        if (crntPanel is not { } panel || visual == null) return crntPanel;
        panel.screenToRefresh = screen;
        panel.refresh();
        if (id != PANEL_CREDITS) EffectKickBack.addToActor(panel, SLIDE, 0);
        panel.visual!.alpha = 0;
        // Showing is not choosing: the column of buttons keeps the focus until focusOnPanel is
        // called.
        panel.enableInput(false);
        logicAlpha = panel.addComponent(new LogicAlphaOnOff(panel.visual) { easeSpeed = FADE });
        panel.renderComponent!.animView.addChildOnNewParent(visual);
        return panel;
    }

    UIOption_Panel? createPanel(int id) => id switch
    {
        PANEL_SETTINGS => new UI_Options_Settings(this),
        PANEL_CONTROLS => new UI_Options_Controls_Simple(this),
        PANEL_CASUALMODE => new UI_Options_CasualMode(this),
        PANEL_CREDITS => new UI_Options_Credits(),
        PANEL_DEBUG => VersionInfo.isDebug ? new UI_Options_PanelDebug(this) : new UI_Options_Settings(this),
        _ => null,
    };

    /// <summary>The panel has the focus.</summary>
    public bool isPanelActived() => crntPanel is { isListeningToInput: true };

    /// <summary>A panel with nothing to choose does not take it.</summary>
    public void focusOnPanel()
    {
        if (crntPanel == null) return;
        // The choice is looked up with the input on, and if there is none the input is taken back.
        crntPanel.enableInput(true);
        if (crntPanel.getSelectedButton() == null) crntPanel.enableInput(false);
    }

    /// <summary>The pointer is over it.</summary>
    public void focusOnPanelIfNeeded()
    {
        // a tap is already for what it hits
        if (!KeyManager.lastInputWasMouse && !KeyManager.IsMousePressed() || crntPanel == null || isPanelActived()) return;
        if (KeyManager.mousePos.x < LEFT || KeyManager.mousePos.y >= BOTTOM) return;
        focusOnPanel();
        // Comes last, because focusOnPanel keeps the focus only if it finds a chosen button.
        unselectButton();
    }

    public void unselectButton() => crntPanel?.unselectButton();
    public ButtonSelect? getSelectedBtn() => crntPanel?.getSelectedButton();

    public void onBack()
    {
        if (isPanelActived()) crntPanel!.onBack();
    }

    public override void refresh()
    {
        base.refresh();
        crntPanel?.refresh();
    }

    public void destroyCurrentPanel()
    {
        crntPanel?.destroy();
        crntPanel = null;
        logicAlpha = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyCurrentPanel();
    }

    /// <summary>The panel fades out and ends itself.</summary>
    public void close()
    {
        // Without a panel that was faded in there is nothing to fade out.
        if (logicAlpha == null) return;
        logicAlpha.setOff();
        // Bound to this very panel, so the callback ends the right one even if another has been
        // shown meanwhile.
        logicAlpha.callbackOnReach = new Callback(crntPanel!.destroy);
    }
}
