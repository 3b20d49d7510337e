namespace Qvx.Game;

/// <summary>
/// Shows which button to press, as it looks on the device that was used last. With one hand mode on it takes turns with the one on the other half.
/// </summary>
public class ViewButtonTuto : ViewBase
{
    /// <summary>The last frame of a button.</summary>
    public const int ONE_HAND = 10;
    const int IN_TURN = 90;

    public bool isKeyBoardIncluded = true;

    public ViewButtonTuto(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        visualMc?.gotoAndStop(1);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // a clip may know no more than keyboard and pad
        visualMc?.gotoAndStop(
            visualMc.totalFrames == 2 ? InputManager.getFrameOfIsKeyboardOrController()
            : InputManager.oneHandMode && !InputManager.hasUsedKeyboardLast && EngineTime.Steps / IN_TURN % 2 == 1 ? ONE_HAND
            : isKeyBoardIncluded ? InputManager.getFrameOfButtonPlatform()
            : InputManager.getFrameOfButtonPlatformExcludingKeyboard());
    }

    public override void update()
    {
        base.update();
        if (EngineTime.Steps % IN_TURN == 0) refresh();
    }
}

/// <summary>Shows the buttons of several devices in turn.</summary>
public class ViewButtonLooping : ViewBase
{
    readonly List<int> m_frameList = [];
    int m_currentIndex;

    public ViewButtonLooping(Actor actor, DisplayObject? visual) : base(actor, visual) => visualMc?.gotoAndStop(1);

    public void UpdateControllerTypes(List<VersionInfo.ControllerType> types)
    {
        m_frameList.Clear();
        foreach (var type in types) m_frameList.Add((int)type);
        if (InputManager.oneHandMode && types.Exists(type => type != VersionInfo.ControllerType.Keyboard)) m_frameList.Add(ViewButtonTuto.ONE_HAND);
    }

    public void DisplayNext()
    {
        if (++m_currentIndex >= m_frameList.Count) m_currentIndex = 0;
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (m_currentIndex >= m_frameList.Count) m_currentIndex = 0;
        visualMc?.gotoAndStop(m_frameList.Count == 0 ? 1 : m_frameList[m_currentIndex]);
    }
}

/// <summary>A row of prompts: drawn once for the keyboard and once for pads, with the buttons named.</summary>
public class ViewButtonRow : ViewBase
{
    readonly ViewButtonTuto[] glyphs;

    /// <summary>Buttons that the row does not have are left out.</summary>
    public ViewButtonRow(Actor actor, DisplayObject? visual, params string[] buttons) : base(actor, visual)
    {
        glyphs = [.. buttons.Select(child).OfType<MovieClip>().Select(clip => new ViewButtonTuto(actor, clip))];
        refresh();
    }

    protected virtual int frame => InputManager.getFrameOfIsKeyboardOrController();

    public override void refresh()
    {
        base.refresh();
        visualMc?.gotoAndStop(frame);
        foreach (var glyph in glyphs ?? []) glyph.refresh();
    }
}

public class ViewButtonTutoPopup(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual, "acceptGroupMc>okMc", "backGroupMc>backMc")
{
    public MovieClip? acceptGroupMc => child("acceptGroupMc");
    public MovieClip? backGroupMc => child("backGroupMc");
}

public class ViewButtonTutoAnykey(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual, "okMc");

/// <summary>Somebody looks for a new pad: the way back is on the keyboard.</summary>
public class ViewButtonTutoPopupNewController(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual)
{
    protected override int frame => 2;

    public override void refresh()
    {
        base.refresh();
        child("backMc")?.gotoAndStop((int)VersionInfo.ControllerType.Keyboard);
    }
}

public class ViewButtonTutoOptions(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual, "backGroupMc>backMc", "okGroupMc>okMc")
{
    public MovieClip? okGroupMc => child("okGroupMc");
    public MovieClip? backGroupMc => child("backGroupMc");

    /// <summary>A question in front has prompts of its own.</summary>
    public override void update()
    {
        base.update();
        if (visualRaw != null) visualRaw.visible = screen?.isCovered() != true;
    }
}

public class ViewButtonTutoMainMenu : ViewButtonRow
{
    static readonly string[] OPTIONS = ["optionsMc", "AUTO_OPTIONS_1"];

    public MovieClip? optionsMc => child("optionsMc");
    public MovieClip? acceptGroupMc => child("acceptGroupMc");
    public MovieClip? backGroupMc => child("backGroupMc");

    public ViewButtonTutoMainMenu(Actor actor, DisplayObject? visual)
        : base(actor, visual, "optionsMc", "progressMc", "acceptGroupMc>okMc", "backGroupMc>backMc", "customizeMc>iconMc")
    {
        if (child("customizeMc>iconMc") is { } icon) icon.visible = false;
        if (child("PlayerView") is { } plate) _ = new PlayerExpView(actor, plate, PlayerManager.instance.getFirstPlayer(), null, null);
    }

    /// <summary>The key, and the word beside it.</summary>
    public void showOptions(bool isShown)
    {
        foreach (var name in OPTIONS)
            if (visual?.getChildByPath(name) is { } part)
                part.visible = isShown;
    }

    public override void refresh()
    {
        base.refresh();
        // what is printed on the key depends on the keyboard
        if (InputManager.GetKeyForCurrentLayout(Keyboard.O) is { Length: > 0 } key && visual?.getChildByPath("optionsMc>oKeyMc>OKeyTxt") is TextField label)
            label.text = key;
        if (visual?.getChildByPath("playerNameTxt") is TextField name) name.text = PlayerManager.instance.getFirstPlayer().playerName;
    }
}

public class ViewButtonTutoConfirmChanges(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual, "okMc")
{
    protected override int frame => 1;
}

public class ViewButtonTutoCustomization(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual, "backMc", "optionsMc");
public class ViewButtonTutoDifficulty(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual, "okMc", "backMc");
