/*
 * Maps a fixed group of row buttons onto a list of any length: row i shows room m_listOffset + i.
 * Keys come in through move, clicks through onClick, fresh lists through setRooms, and the visible
 * rows are redrawn by refresh. lastSelectedIndex keeps the row while the focus is elsewhere, so
 * that SetFocus(true) can light it again.
 */
namespace Qvx.Game;

/// <summary>A window on rooms: a few rows, and as many rooms as there are.</summary>
public abstract class ViewRoomRows<TRoom> : ViewBase where TRoom : BaseRoomData
{
    protected const string NONE = "...";

    protected readonly ButtonSelectGroup buttonGroup = new();
    int m_listOffset, lastSelectedIndex;

    public List<TRoom>? roomList { get; private set; }
    public bool m_InFocus { get; private set; }

    /// <summary>A click chooses a room; the next one on it enters.</summary>
    protected ViewRoomRows(ViewWithKeys owner, DisplayObject? visual, int rows, Action onChoose, Action onEnter) : base(owner.screen!, visual)
    {
        for (var i = 0; i < rows; i++)
        {
            // A missing button is left out, so the group can be shorter than rows; the rest of the
            // code counts with buttonGroup.Length.
            if (child($"room{i + 1}Btn") is not ButtonSelect row) continue;
            buttonGroup.addButton(row);
            owner.registerClick(row, () =>
            {
                // a panel may lie over it
                if (owner.takesInput) onClick(row, onChoose, onEnter);
            });
        }
        // Calls show before the constructor body of a derived class has run, so an override must
        // not count on what is set there.
        refresh();
    }

    void onClick(ButtonSelect row, Action onChoose, Action onEnter)
    {
        var index = buttonGroup.getButtonIndex(row);
        // Entering needs a row that is already lit and in focus. Any other click just notes the
        // row, and a click below the last room does nothing.
        if (m_InFocus && row == buttonGroup.selectedButton) onEnter();
        else if (m_listOffset + index < count)
        {
            lastSelectedIndex = index;
            m_InFocus = false;
            onChoose();
        }
    }

    int count => roomList?.Count ?? 0;

    public void SetFocus(bool inFocus)
    {
        m_InFocus = inFocus;
        if (inFocus) buttonGroup.selectButtonFromIndex(lastSelectedIndex);
        else buttonGroup.deselect();
    }

    /// <summary>In the list of rooms; -1 when none is chosen.</summary>
    public int GetIndex() => buttonGroup.selectedButton == null ? -1 : m_listOffset + buttonGroup.getSelectedButtonIndex();

    /// <summary>
    /// The index can lie past the end when the list is empty or has shrunk, hence the check against
    /// count.
    /// </summary>
    public TRoom? selected => GetIndex() is var index && index >= 0 && index < count ? roomList![index] : null;

    public void Reset() => m_listOffset = lastSelectedIndex = 0;

    /// <summary>Whoever has chosen a room keeps it, wherever it is now.</summary>
    public void setRooms(List<TRoom>? rooms)
    {
        // Read before the list is swapped, for selected looks into roomList.
        var chosen = selected?.roomId;
        roomList = rooms;
        // Leaves no empty rows while rooms are hidden above: 12 rooms in 5 rows allow offsets 0 to
        // 7, 3 rooms allow just 0.
        m_listOffset = Math.Clamp(m_listOffset, 0, Math.Max(0, count - buttonGroup.Length));
        var at = chosen == null ? -1 : rooms?.FindIndex(room => room.roomId == chosen) ?? -1;
        // If the room is gone the row stays, pulled up to the last room when needed: row 4 with 3
        // rooms left becomes row 2.
        if (at >= 0) scrollTo(at);
        else lastSelectedIndex = Math.Clamp(lastSelectedIndex, 0, Math.Max(0, count - m_listOffset - 1));
        if (m_InFocus && buttonGroup.getSelectedButtonIndex() != lastSelectedIndex) SetFocus(true);
        refresh();
    }

    void scrollTo(int index)
    {
        // Scrolls as little as possible. With 5 rows and offset 0, room 6 gives offset 2 and row
        // 4; from offset 4, room 3 gives offset 3 and row 0.
        m_listOffset = Math.Clamp(m_listOffset, index - buttonGroup.Length + 1, index);
        lastSelectedIndex = index - m_listOffset;
    }

    /// <summary>False at either end.</summary>
    public bool move(int by)
    {
        var to = GetIndex() + by;
        if (!m_InFocus || to < 0 || to >= count) return false;
        scrollTo(to);
        SetFocus(true);
        refresh();
        ModelSoundEnum.playRandomUIMove();
        return true;
    }

    public override void refresh()
    {
        base.refresh();
        for (var i = 0; i < buttonGroup.Length; i++) show(buttonGroup.getButton(i)!, m_listOffset + i < count ? roomList![m_listOffset + i] : null);
    }

    protected virtual void show(ButtonSelect row, TRoom? room)
    {
        if (row.getChildByName("roomDiffMc") is not MovieClip difficulty) return;
        // Without a room diff is null, which matches neither value, so an empty row shows no
        // difficulty.
        difficulty.visible = room?.diff is (int)MultiplayerDiffEnum.Normal or (int)MultiplayerDiffEnum.Hard;
        difficulty.gotoAndStop(room?.diff == (int)MultiplayerDiffEnum.Hard ? 2 : 1);
    }
}
