using System.Collections;

namespace Qvx.Game;

/// <summary>
/// The buttons of a screen, one below the other. Keys, pads and the pointer choose one; confirm or a click presses it.
/// <code>new Menu(this) { { "yesBtn", yes }, { "noBtn", no } }</code>
/// </summary>
public class Menu : ActorComponent, IEnumerable
{
    readonly UIBase screen;

    public readonly ButtonSelectGroup buttons = new();
    public readonly LogicListScroll scroll = new() { enabled = false, disabledByOverlappingMenusOrPopup = false };
    /// <summary>Called for the back input.</summary>
    public Action? onBack;
    /// <summary>Called after another button was chosen.</summary>
    public Action? onSelect;
    public Action okSound = ModelSoundEnum.playUIOkSound;
    /// <summary>Chooses the first button when the screen starts.</summary>
    public bool selectsFirst = true;
    /// <summary>The pointer chooses by passing over; off, it has to click.</summary>
    public bool followsPointer = true;
    /// <summary>Buttons that cannot be chosen now are passed over.</summary>
    public Func<ButtonSelect, bool> canSelect = _ => true;
    bool isListening;

    public ButtonSelect? selected => buttons.selectedButton;
    public int index => buttons.getSelectedButtonIndex();

    public Menu(UIBase screen)
    {
        this.screen = screen;
        scroll.selectUpCallback = new Callback(() => move(-1));
        scroll.selectDownCallback = new Callback(() => move(1));
        screen.addComponent(scroll);
        screen.addComponent(this);
    }

    /// <summary>Left and right do something here.</summary>
    public void setSides(Action left, Action right)
    {
        scroll.selectLeftCallback = new Callback(() => act(left));
        scroll.selectRightCallback = new Callback(() => act(right));
    }

    void act(Action deed)
    {
        if (screen.takesInput()) deed();
    }

    public void Add(string path, Action deed) => Add(screen.child(path), deed);

    public void Add(DisplayObject? visual, Action deed)
    {
        if (visual is not ButtonSelect button)
        {
            Log.Error($"{screen.GetType().Name}: {visual?.name ?? "what is missing"} is no button");
            return;
        }
        buttons.addButton(button);
        screen.registerClick(button, () => press(button, deed));
        if (followsPointer) button.addEventListener(MouseEvent.MOUSE_OVER, _ => follow(button));
        else screen.lightUp(button, button);
    }

    // whoever drags something may stray over the rest
    void follow(ButtonSelect button)
    {
        if (!KeyManager.isMouseDown) act(() => select(button));
    }

    public override void start()
    {
        base.start();
        if (selectsFirst && selected == null && buttons.Length > 0) show(buttons.getButton(0)!);
    }

    public override void update()
    {
        base.update();
        scroll.enabled = screen.takesInput();
        // the press that opened it is not for it
        var isNew = !isListening;
        isListening = scroll.enabled;
        if (isNew || !isListening) return;
        if (InputManager.inputOk()) screen.triggerClickOn(selected);
        else if (onBack != null && InputManager.inputBack())
        {
            playBack();
            onBack();
        }
    }

    /// <summary>Every way back is heard and felt.</summary>
    public static void playBack()
    {
        ModelSoundEnum.playUIBackSound();
        PlayerManager.instance.SetBackVibrationToAllPlayers();
    }

    void press(ButtonSelect button, Action deed)
    {
        if (!canSelect(button)) return;
        if (button != selected) show(button);
        okSound();
        PlayerManager.instance.SetSelectVibrationToAllPlayers();
        deed();
    }

    public void move(int by)
    {
        if (!screen.takesInput()) return;
        var to = selected == null ? -by : index;
        for (var i = 0; i < buttons.Length; i++)
        {
            to = (to + by + buttons.Length) % buttons.Length;
            if (!canSelect(buttons.getButton(to)!)) continue;
            select(buttons.getButton(to)!);
            return;
        }
    }

    /// <summary>As a player does, with its sound.</summary>
    public void select(ButtonSelect button)
    {
        if (button == selected || !buttons.contains(button) || !canSelect(button)) return;
        show(button);
        ModelSoundEnum.playRandomUIMove();
        PlayerManager.instance.SetNavVibrationToAllPlayers();
        onSelect?.Invoke();
    }

    /// <summary>Without a sound.</summary>
    public void show(ButtonSelect button)
    {
        var old = selected;
        buttons.selectButton(button);
        if (old != button && old is { isDisabled: false }) old.gotoAndPlay("out");
        if (!button.isDisabled) button.gotoAndPlay("over");
    }

    IEnumerator IEnumerable.GetEnumerator()
    {
        for (var i = 0; i < buttons.Length; i++) yield return buttons.getButton(i);
    }
}
