/*
 * Builds a scrolling list of setting rows from MetaSettings and passes what the player does on to
 * settings. The constructor places the rows from top to bottom, and bind ties each one that can be
 * chosen to its element, to OnChangeSetting and to menu. Keys and clicks go through press or
 * change to the binding, while a held slider is fed by drag from update until the button is let
 * go. Each way ends in refresh, which has the bindings bring the views up to date. Scrolling only
 * sets the target of logicGoto, which moves the rows there.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using Data = Qvx.Game.MetaSettingsDataType;

namespace Qvx.Game;

/// <summary>Sound, picture, language and more: a row for each setting of the list. Most act at once, the picture when it is applied.</summary>
public class UI_Options_Settings : OptionRows
{
    const int MAX_SCREEN_Y_SCROLL = 600;
    const float TRACK_LEFT = 800, TRACK_RIGHT = 1065, REFRESH_MS = 250, NOTCH = 40;

    readonly List<SettingViewDataBinding> m_viewDataBindings = [];
    /// <summary>
    /// Its gotoPos is where the list is heading; its display may still be on the way.
    /// </summary>
    readonly EffectGotoEaseOutUI logicGoto;
    readonly float home;
    bool resetStoryProgressLocked;
    /// <summary>The slider that the pointer holds.</summary>
    Data held = Data.None;
    float nextY;

    public UI_Options_Settings(ViewOptionContent host) : base(UI_OPTIONS_SETTINGS_ANIM, host)
    {
        var rows = child("emptyMc")!;
        home = rows.y;
        logicGoto = EffectGotoEaseOutUI.addToActor(this, rows.x, home, rows);
        foreach (var element in MetaSettings.GetMetaSettingsElements()) addRow(element);
        menu.setSides(() => change(-1), () => change(1));
        menu.onSelect = UpdateScrolling;
        refresh();
    }

    void addRow(IMetaSettingsElement element)
    {
        switch (element)
        {
            case MetaSettingsCategoryHeaderElement row:
                new ViewOptionHeader(this, place(UI_SETTINGS_ELEMENT_CATEGORY, 25 + 16)?.getChildByName("categoryTxt")).labelTextInstance = row.text;
                break;
            case MetaSettingsSpacerElement:
                // With the 18 below, a spacer takes up 28 in all.
                nextY += 10;
                place(UI_SETTINGS_ELEMENT_SPACER, 8 + 10);
                break;
            case MetaSettingsSliderElement row:
                bind(element, row.text, new ViewOptionSlider(this, place(UI_SETTINGS_ELEMENT_SLIDER, 25 + 10)?.getChildByName("sliderBtn")));
                break;
            case MetaSettingsCheckboxElement row:
                bind(element, row.text, new ViewOptionCheckBox(this, place(UI_SETTINGS_ELEMENT_CHECKBOX, 26 + 10)?.getChildByName("checkboxBtn")));
                break;
            case MetaSettingsDropdownElement row:
                var choice = place(UI_SETTINGS_ELEMENT_DROPDOWN, 28 + 10)?.getChildByName("dropdownBtn");
                // The size of the picture has its own view, since it shows a MetaResolution
                // instead of a ModelBase.
                var isSize = row.dataType == Data.VideoResolution;
                bind(element, row.text, isSize ? new ViewOptionDropDownResolutions(this, choice) : new ViewOptionDropDown(this, choice));
                break;
            case MetaSettingsButtonElement row:
                bind(element, row.text, new ViewOptionButton(this, place(UI_SETTINGS_ELEMENT_BUTTON, 35 + 10)?.getChildByName("selectBtn")));
                break;
        }
    }

    MovieClip? place(ModelFlashAnimation row, float height)
    {
        var render = RenderComponent.addToActor(this, child("emptyMc")!, row);
        // The row takes the height reached so far, and only then does nextY move on for the next
        // one.
        render.yVisualOffset = nextY;
        render.refresh();
        nextY += height;
        return render.animView.anim;
    }

    void bind(IMetaSettingsElement element, TextInstance label, ViewOption view)
    {
        view.labelTextInstance = label;
        // Bindings and menu buttons are added in step, so that menu.index also finds the binding.
        // A row added to only one of them would shift all rows after it. Headers and spacers are
        // in neither.
        m_viewDataBindings.Add(new SettingViewDataBinding(view, element, OnChangeSetting));
        menu.Add(view.visualRaw, press);
    }

    /// <summary>
    /// No choice is a negative index, and gives None here and Spacer below, which no case in press
    /// matches.
    /// </summary>
    Data selected => menu.index is >= 0 and var i ? m_viewDataBindings[i].Element.dataType : Data.None;
    MetaSettingsType selectedType => menu.index is >= 0 and var i ? m_viewDataBindings[i].Element.type : MetaSettingsType.Spacer;

    /// <summary>A key toggles or applies; the pointer also steps through what a row can be.</summary>
    void press()
    {
        if (!KeyManager.lastInputWasMouse || selectedType is MetaSettingsType.Checkbox or MetaSettingsType.Button) change(0);
        else if (arrowUnderPointer == 0) return;
        else if (selectedType == MetaSettingsType.Dropdown) change(arrowUnderPointer);
        else
        {
            // Drags at once, so a plain click already sets the slider.
            held = selected;
            drag();
        }
    }

    void change(int mod)
    {
        if (menu.index < 0) return;
        m_viewDataBindings[menu.index].ApplySettingChange(mod);
        anySettingChanged = true;
        if (mod != 0) ModelSoundEnum.playUIOkSoundSmall();
        refresh();
    }

    void OnChangeSetting(IMetaSettingsElement element, int mod)
    {
        // The pattern covers both types, so left and right do nothing to a button or a check box;
        // these answer only to 0.
        if (mod != 0 && element.type is MetaSettingsType.Button or MetaSettingsType.Checkbox) return;
        var screen = settings.metaScreenInfo;
        switch (element.dataType)
        {
            case Data.Fullscreen: screen.toggleFullscreen(); break;
            case Data.VideoResolution: screen.metaResolution.setResolutionMod(mod); break;
            case Data.Monitor: screen.nextMonitor(mod); break;
            case Data.Language: settings.nextLanguage(mod); break;
            case Data.KeyboardLayout: settings.nextKeyboardLayout(mod); break;
            // If nothing differs from the current screen, the guard fails and the default case
            // gets the element. The same happens to a locked story reset.
            case Data.ApplyChanges when !screen.isEqualsToCurrentScreenSettings(settings.vSyncEnabled): ApplyVideoSettings(); break;
            case Data.ResetStoryProgress when !resetStoryProgressLocked:
                UI_PopUpNew.createResetStoryProgress(new Callback(SaveGameManager.instance.ResetStory), null);
                break;
            default: settings.change(element.dataType, mod); break;
        }
    }

    public void ApplyVideoSettings()
    {
        // Asked before the settings are applied, while the chosen monitor can still differ from
        // the current one.
        if (settings.metaScreenInfo.isMonitorChanged())
            UI_PopUpNewOkOnly.createQuestionOkOnly(
                TextFactory.AUTO_WARNING_0.getText(), TextFactory.MONITOR_CHANGE_WARNING_DESC.getText(),
                TextFactory.MONITOR_CHANGE_WARNING_DESC_2.getText(), null);
        settings.applyVideoSettings();
        // the window takes a moment, and perhaps another size than it was asked for
        CallbackTimerEffect.addWaitCallFctToActor(this, takeWindow, REFRESH_MS, false);
    }

    void takeWindow()
    {
        settings.metaScreenInfo.copyFromCurrentScreen();
        refresh();
    }

    /// <summary>Not in the middle of the story.</summary>
    public void DisableResetStoryButton()
    {
        // The flag stops the action in OnChangeSetting, the view only shows it. Nothing here
        // unlocks it again, and a new panel starts unlocked, so it has to be told anew.
        resetStoryProgressLocked = true;
        (viewOf(Data.ResetStoryProgress) as ViewOptionButton)?.Disable(true);
    }

    public ViewBase? viewOf(Data type) => m_viewDataBindings.Find(binding => binding.Element.dataType == type)?.View;

    public override void refresh()
    {
        foreach (var binding in m_viewDataBindings ?? []) binding.RefreshBinding();
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (settings.metaScreenInfo.followWindow()) refresh();
        // The wheel rests while a slider is held, and while something covers the panel.
        if (held != Data.None) drag();
        else if (KeyManager.GetMouseWheel() is var notches and not 0 && !isCovered()) scrollTo(scrolled + notches * NOTCH);
    }

    /// <summary>It follows until it is let go, wherever the pointer strays.</summary>
    void drag()
    {
        // The left end of the track, 800, gives 0, the middle, 932.5, gives 0.5 and the right end,
        // 1065, gives 1. Past the ends the value leaves that range and is passed on as it is.
        settings.slideTo(held, (KeyManager.mousePos.x - TRACK_LEFT) / (TRACK_RIGHT - TRACK_LEFT));
        anySettingChanged = true;
        // Checked after the slide, so the place where the pointer lets go still counts.
        if (!KeyManager.IsMouseDown()) held = Data.None;
        refresh();
    }

    public override void enableInput(bool b)
    {
        base.enableInput(b);
        UpdateScrolling();
    }

    /// <summary>The chosen row stays on the screen. Otherwise the list rests: a row that is pointed at must not slide away.</summary>
    void UpdateScrolling()
    {
        // The first row brings the list back to its top, with any header above it. Any other row
        // only pushes the list further up: at 750 it asks for 600 - 750 = -150, while at 300 it
        // asks for 300 and the list stays where it is.
        if (menu.selected is { } row) scrollTo(menu.index == 0 ? 0 : MathF.Min(scrolled, MAX_SCREEN_Y_SCROLL - yOf(row)));
    }

    /// <summary>
    /// Measured at the target, not at the display, so quick turns of the wheel add up: two notches
    /// of -1 make -80 even if the list has barely moved.
    /// </summary>
    float scrolled => logicGoto.gotoPos.y - home;

    void scrollTo(float y)
    {
        var last = menu.buttons.getButton(menu.buttons.Length - 1)!;
        // With the last row at 900 the list moves between -300 and 0. With the last row at 400 the
        // lower bound would be 200, and the outer Min holds a short list at 0.
        logicGoto.gotoPos.y = home + MathF.Min(MathF.Max(y, MAX_SCREEN_Y_SCROLL - yOf(last)), 0);
    }

    /// <summary>While the list is not scrolled.</summary>
    float yOf(DisplayObject row)
    {
        // Takes out how far the display has moved by now. With home at 120 and the display at 20
        // this starts at 100, and the walk up through the display adds the 20 back, so the result
        // is the same at any moment of the scroll.
        var y = home - logicGoto.display!.y;
        for (DisplayObject? node = row; node != null && node != screenToRefresh?.visual; node = node.parent) y += node.y;
        return y;
    }
}
