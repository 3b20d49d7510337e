namespace Qvx.Game;

/// <summary>Takes the code of a friend, or a part of the name of a room near by.</summary>
public class ViewCommunitySearch : ViewBase
{
    readonly ViewCommunityRoom viewCommunityRoom;
    public readonly CommunityInputText searchInputText;
    bool isWrong;

    public ViewCommunitySearch(ViewCommunityRoom pViewCommunityRoom, DisplayObject? pVisual) : base(pViewCommunityRoom.ui, pVisual)
    {
        viewCommunityRoom = pViewCommunityRoom;
        searchInputText = new CommunityInputText(pViewCommunityRoom.ui, child("mcSearchTxt"));
        refresh();
    }

    public bool IsInFocus() => searchInputText.isFocus();
    public CommunityInputText? typing => searchInputText.isListeningToInput() ? searchInputText : null;

    public void SetFocus(bool inFocus)
    {
        if (!inFocus && typing != null) searchInputText.ListenToInput(false);
        searchInputText.Focus(inFocus);
        refreshButtons();
    }

    /// <summary>A glass to begin with, and a cross while one writes.</summary>
    void refreshButtons()
    {
        foreach (var (name, isForWriting) in new[] { ("btn_Search", false), ("btn_SearchClose", true) })
        {
            if (child("mcSearchState>" + name) is not ButtonSelect button) continue;
            button.visible = isForWriting == (typing != null);
            if (IsInFocus()) button.select();
            else button.deselect();
        }
    }

    public void Reset()
    {
        searchInputText.Reset();
        isWrong = false;
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (searchInputText == null) return;
        write("mcSearchTxt>labelTxt", (isWrong ? TextFactory.REFUSED_WRONG_CODE : TextFactory.TYPE_CODE).getText());
        refreshButtons();
    }

    /// <summary>It looks like a code, and is none.</summary>
    public void Error()
    {
        searchInputText.Error();
        isWrong = true;
        refresh();
    }

    /// <summary>Begins to write, or looks for what was written.</summary>
    public void OK()
    {
        var hasWritten = typing != null;
        searchInputText.ListenToInput(!hasWritten);
        isWrong = false;
        refresh();
        if (hasWritten) viewCommunityRoom.search(searchInputText.currentText);
    }

    public void Cancel()
    {
        searchInputText.CancelChanges();
        searchInputText.ListenToInput(false);
        refreshButtons();
    }
}
