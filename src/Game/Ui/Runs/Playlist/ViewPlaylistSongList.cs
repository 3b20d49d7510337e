/*
 * Builds a row for each song and keeps the playlist in selectedSongs, from which refreshAllViews
 * hands every row its place. A cursor index from btnGroup is used directly on views, so both must
 * stay in the same order as the song list. ViewPlayListSort reorders that song list, then calls
 * refreshPosOfViews to bring rows and buttons back in line.
 */
namespace Qvx.Game;

/// <summary>Every song in a row of its own. Ticked ones make the playlist, in the order of ticking.</summary>
public class ViewPlaylistSongList : ViewBase
{
    public const float DIST_BETWEEN_SONG = 38.5f;
    const int SHINE_AFTER = 120, SHINE_EVERY = 180, SHINE_NEXT = 5;

    public readonly VectorFlash<ViewPlaylistSong> views = new();
    public readonly MetaPlayList metaSongList;
    public readonly ButtonSelectGroup btnGroup = new();
    /// <summary>
    /// The playlist itself: the position here is the playing order, and the rows only hold copies
    /// of it until the next refresh.
    /// </summary>
    public readonly VectorFlash<ModelStoryCheckpoint> selectedSongs = new();
    public readonly float offSetY;
    public readonly UI_Practice uiPractice;
    public bool isRandomized;

    public ViewPlaylistSongList(
        UI_Practice pUiPractice, DisplayObject? pVisual, ModelFlashAnimation songViewVisual, float iOffSetY, ModelStoryCheckpoint? pSongToSelect)
        : base(pUiPractice, pVisual)
    {
        (uiPractice, offSetY) = (pUiPractice, iOffSetY);
        // The spread makes a new list, so sorting it leaves ALL_MULTI in its own order.
        metaSongList = new MetaPlayList([.. ModelStoryCheckpointEnum.ALL_MULTI]);
        foreach (var song in metaSongList.modelSongList)
        {
            var row = new ViewPlaylistSong(pUiPractice, visual!, song, songViewVisual);
            // The row is not pushed yet, so views.length is its own index: the third row lands 2 ×
            // 38.5 = 77 below offSetY.
            row.gotoY(offSetY + DIST_BETWEEN_SONG * views.length);
            row.refresh();
            views.push(row);
            btnGroup.addButton(row.btnSong);
            pUiPractice.registerPrompt(row.clip, () => onClick(row));
        }
        // A null or unknown song selects the first row.
        if (views.length > 0) select(getModelStoryCheckpointIndex(pSongToSelect));
        CallbackWaitEffect.addWaitCallFctToActor(pUiPractice, flashSRank, SHINE_AFTER);
    }

    /// <summary>Nothing while the cursor is elsewhere.</summary>
    public ViewPlaylistSong? getViewSelected() => btnGroup.getSelectedButtonIndex() is >= 0 and var i ? views[i] : null;
    public ModelStoryCheckpoint getModelSongSelected() => getViewSelected()?.modelSong ?? ModelStoryCheckpointEnum.NULL;
    public ViewPlaylistSong? getViewFromModel(ModelStoryCheckpoint level) => Array.Find(views.toArray(), row => row.modelSong.isEquals(level));
    /// <summary>
    /// FindIndex gives -1 for a song that is not listed, and Max turns that into 0. The result
    /// therefore cannot tell a missing song from the first one.
    /// </summary>
    public int getModelStoryCheckpointIndex(ModelStoryCheckpoint? level) =>
        level == null ? 0 : Math.Max(0, metaSongList.modelSongList.FindIndex(level.isEquals));
    /// <summary>
    /// Needs a selected row. It uses the clip's present y, which differs from the target while the
    /// row is still easing.
    /// </summary>
    public float getYOfSelected() => getViewSelected()!.clip.y + visual!.y;
    public bool canShowIndex() => !isRandomized;

    public void select(int i) => btnGroup.selectButtonFromIndex(i);

    /// <summary>As they were last time.</summary>
    public void tick(IEnumerable<ModelStoryCheckpoint> songs)
    {
        // Songs are appended in the order given. One without a row, or with a locked one, is left
        // out: a missing row yields null, which is not equal to false.
        foreach (var song in songs)
            if (getViewFromModel(song)?.isLocked() == false)
                selectedSongs.push(song);
        refreshAllViews();
    }

    /// <summary>
    /// Acts on the row under the cursor. A locked row only shakes and plays a sound, and the
    /// playlist stays as it was.
    /// </summary>
    public void ToggleCurrentSong()
    {
        if (getViewSelected() is not { } row) return;
        if (row.isLocked())
        {
            EffectShakeUI.addToActor(actor!, row.clip, 10, 10);
            JukeBox.playSound(ModelSoundEnum.ID_SFX_HIT_2, 0.25f);
            return;
        }
        if (selectedSongs.contains(row.modelSong))
        {
            selectedSongs.remove(row.modelSong);
            // The rows still hold their old places until the refresh at the end, and this
            // comparison relies on it. Removing place 1 of 0 to 3 pops the rows at 2 and 3, whose
            // numbers are about to drop.
            foreach (var other in views)
                if (other.indexInList > row.indexInList) other.animIndexChanged();
            row.animRemoved();
            JukeBox.playSound(ModelSoundEnum.SFX_YUB_UI_CURSOR_OK_SMALL);
        }
        else
        {
            selectedSongs.push(row.modelSong);
            row.animAdd();
            JukeBox.playSound(ModelSoundEnum.SFX_YUB_UI_CURSOR_OK);
        }
        refreshAllViews();
    }

    public void onClick(ViewPlaylistSong row)
    {
        if (!uiPractice.takesInput()) return;
        // The cursor moves first, because ToggleCurrentSong takes its row from the selected
        // button.
        btnGroup.selectButton(row.btnSong);
        ToggleCurrentSong();
        uiPractice.UnSelectRandom();
        uiPractice.StartPreview();
    }

    public override void refresh()
    {
        base.refresh();
        if (views != null) refreshAllViews();
    }

    public void refreshAllViews()
    {
        foreach (var row in views)
        {
            // An unticked song gives -1, the value isSongSelected reads as not selected.
            row.indexInList = selectedSongs.IndexOf(row.modelSong);
            row.showIndex = canShowIndex();
            row.refresh();
        }
    }

    public void animDanceSelected()
    {
        if (btnGroup.selectedButton is { } button) EffectKickBackUI.addToActor(actor!, button, -10, 0);
    }

    public void animRandomActivated()
    {
        foreach (var row in views)
            if (row.isSongSelected()) row.animRandomChanged();
    }

    /// <summary>A light runs down the hard ranks.</summary>
    public void flashSRank()
    {
        // Row 0 has no delay and row 10 waits 50, so the flash travels down the list.
        for (var i = 0; i < views.length; i++) CallbackWaitEffect.addWaitCallFctToActor(actor!, views[i].flashSRank, SHINE_NEXT * i);
        // Each run books the next one, so a single call starts an endless cycle. With more than 36
        // rows a new wave starts before the last row of the old one, as 5 × 36 = 180.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, flashSRank, SHINE_EVERY);
    }

    /// <summary>After the list of songs was sorted.</summary>
    public void refreshPosOfViews()
    {
        // The button is remembered rather than its index, since the same song may have another
        // index after sorting.
        var selected = btnGroup.selectedButton;
        btnGroup.removeAllButton();
        for (var i = 0; i < metaSongList.modelSongList.Count; i++)
        {
            // A song without a row is skipped but still uses up its slot, because the position
            // comes from i.
            if (getViewFromModel(metaSongList.modelSongList[i]) is not { } row) continue;
            row.gotoY(offSetY + DIST_BETWEEN_SONG * i);
            btnGroup.addButton(row.btnSong);
            row.refresh();
        }
        // Compares the target positions, because clip.y is still on its way. Afterwards views
        // matches the order in which the buttons were added, as getViewSelected needs.
        views.sort((a, b) => a.gotoEaseOut.gotoPos.y.CompareTo(b.gotoEaseOut.gotoPos.y));
        btnGroup.selectButton(selected);
    }
}

/// <summary>Buttons that sort the list.</summary>
public class ViewPlayListSort : ViewBase
{
    /// <summary>
    /// This is the order in which selectNext and selectPrev step. The names are also the cases in
    /// sortPlayList, so a renamed button would fall to sorting by name.
    /// </summary>
    static readonly string[] BUTTONS = ["sortBySelected", "sortBySongBtn", "sortByArtistBtn", "sortByDiffBtn", "sortByCompletionBtn"];

    public readonly ButtonSelectGroup btnGroup = new();
    public readonly MetaPlayList metaPlaylistOfSelected = new();
    /// <summary>
    /// Assigned by the owner after construction; until then sortPlayList returns without sorting.
    /// </summary>
    public ViewPlaylistSongList? viewPlayList;

    public ViewPlayListSort(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        foreach (var name in BUTTONS)
            if (child(name) is ButtonSelect button) btnGroup.addButton(button);
        btnGroup.selectButton(child("sortBySongBtn") as ButtonSelect);
        sortPlayList();
    }

    /// <summary>
    /// Reorders the songs only. The rows stay where they are until refreshPosOfViews runs, which
    /// selectMod does right after; other callers must do it themselves.
    /// </summary>
    public void sortPlayList()
    {
        if (viewPlayList?.metaSongList is not { } songs) return;
        switch (btnGroup.selectedButton?.name)
        {
            case "sortBySelected": songs.sortByIsSelected(metaPlaylistOfSelected); break;
            case "sortByArtistBtn": songs.sortByArtist(); break;
            case "sortByDiffBtn": songs.sortByDiff(); break;
            case "sortByCompletionBtn": songs.sortByCompletion(); break;
            // Covers sortBySongBtn as well as no selected button.
            default: songs.sortByName(); break;
        }
    }

    public void selectNext() => selectMod(1);
    public void selectPrev() => selectMod(-1);

    void selectMod(int step)
    {
        btnGroup.selectMod(step);
        sortPlayList();
        viewPlayList?.refreshPosOfViews();
    }
}
