namespace Qvx.Game;

/// <summary>What an options screen shows on its right. It has the focus while it listens.</summary>
public abstract class UIOption_Panel(ModelFlashAnimation modelAnim) : UIBase(modelAnim)
{
    public UIBase? screenToRefresh;
    protected ViewOptionContent? optionContent;

    /// <summary>The screen around it does not lie in front of it.</summary>
    public override bool isCovered() => hasAPopupUI() || hasReassignControllersUI();

    public virtual ButtonSelect? getSelectedButton() => null;
    public virtual void unselectButton() { }
    public virtual void onBack() { }
}

/// <summary>A panel whose rows are a menu.</summary>
public abstract class OptionRows : UIOption_Panel
{
    public const float LEFT_ARROW = 776;
    const float RIGHT_ARROW = 935;

    protected readonly Menu menu;
    protected bool anySettingChanged;

    protected static MetaOptionsSettings settings => MetaGameProgress.instance.metaOptions.metaOptionsSettings;

    /// <summary>-1 or 1 where a row has its arrows, 0 on its name and below all rows.</summary>
    protected static int arrowUnderPointer =>
        KeyManager.mousePos.y >= ViewOptionContent.BOTTOM || KeyManager.mousePos.x < LEFT_ARROW ? 0 : KeyManager.mousePos.x > RIGHT_ARROW ? 1 : -1;

    protected OptionRows(ModelFlashAnimation anim, ViewOptionContent host) : base(anim)
    {
        optionContent = host;
        menu = new Menu(this) { selectsFirst = false, okSound = ModelSoundEnum.playUIOkSoundSmall, onBack = onBack };
    }

    public override void enableInput(bool b)
    {
        base.enableInput(b);
        if (b && menu.buttons.Length > 0) menu.show(menu.buttons.getButton(0)!);
        else menu.buttons.deselect();
    }

    public override ButtonSelect? getSelectedButton() => menu.selected;
    public override void unselectButton() => menu.buttons.deselect();

    /// <summary>The focus goes back to the column.</summary>
    public override void onBack()
    {
        enableInput(false);
        save();
        optionContent?.CloseContentCallback?.call();
    }

    public void save()
    {
        if (!anySettingChanged) return;
        anySettingChanged = false;
        SaveGameManager.instance.Save();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        save();
    }
}
