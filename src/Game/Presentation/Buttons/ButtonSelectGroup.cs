/*
 * Keeps buttons in order and moves one selection among them by button, index or step. Each way
 * ends in selectButton, which ignores null and buttons outside the group. selectedButton is held
 * apart from the list, so it may name a button that was removed; its index is then -1.
 */
namespace Qvx.Game;

/// <summary>Buttons in order, at most one of them selected; stepping wraps around.</summary>
public class ButtonSelectGroup
{
    VectorFlash<ButtonSelect> _btns = new();

    public ButtonSelect? selectedButton { get; private set; }
    public int Length => _btns.length;

    public void addButton(ButtonSelect button) => _btns.addIfNotIn(button);

    public void addButton(ButtonSelect button, int index)
    {
        if (!contains(button)) _btns.insert(button, index);
    }

    public void removeButton(ButtonSelect button) => _btns.remove(button);

    /// <summary>The selection stays as it was.</summary>
    public void removeAllButton() => _btns = new();
    public void clear() => removeAllButton();

    public ButtonSelect? getButton(int i)
    {
        // A bad index is logged, and the lookup is made all the same.
        if (i < 0 || i >= Length) Log.Error("index  error " + i);
        return _btns[i];
    }

    public int getButtonIndex(ButtonSelect? button) => button == null ? -1 : _btns.IndexOf(button);
    public int getSelectedButtonIndex() => getButtonIndex(selectedButton);
    public bool contains(ButtonSelect? button) => getButtonIndex(button) >= 0;
    public bool isFirstBtnSelected() => getSelectedButtonIndex() == 0;
    public bool isLastBtnSelected() => getSelectedButtonIndex() + 1 == Length;

    /// <summary>Selecting the selected button again restarts its animation.</summary>
    public void selectButton(ButtonSelect? button)
    {
        if (button == null || !contains(button)) return;
        // Comes before the new selection, so that choosing the same button again ends with it
        // selected.
        selectedButton?.deselect();
        selectedButton = button;
        button.select();
    }

    public void selectButtonFromIndex(int i) => selectButton(getButton(i));
    public void selectNext() => selectMod(1);
    public void selectPrev() => selectMod(-1);

    public void selectMod(int step)
    {
        if (selectedButton == null || Length == 0) return;
        var i = getSelectedButtonIndex() + step;
        // Of four buttons, 3 plus 1 leads to 0, and 0 minus 1 to 3. Longer steps past an end also
        // land on the opposite end, without counting on. If the selected button was removed,
        // stepping forward from -1 gives the first.
        selectButton(_btns[i < 0 ? Length - 1 : i >= Length ? 0 : i]);
    }

    public void deselect()
    {
        // Goes through all buttons in the list, so each one that is not disabled returns to its
        // idle look.
        foreach (var button in _btns) button.deselect();
        selectedButton = null;
    }

    public void destroy()
    {
        foreach (var button in _btns) button.Destroy();
        removeAllButton();
    }
}
