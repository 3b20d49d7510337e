/*
 * Checks the song list: choosing, ticking, previews, scrolling, and the popups that follow. The
 * constructor unlocks the songs and open waits until the screen takes input; order then gives the
 * ticked songs as their places in Level.ALL_MULTI. That list is shared and offer shortens it, so
 * all keeps the full one and Dispose puts it back for the tests after. The switch for any order is
 * a row between the last song and the first, and it counts when keys go round.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Ui;

/// <summary>The choice of songs by keys and pointer, with the art as it is.</summary>
public sealed class PlaylistTests : ScreenStage, IDisposable
{
    const int OPENS = 80, RESTS = 20;

    readonly ModelStoryCheckpoint[] all = Level.ALL_MULTI.toArray();

    public PlaylistTests() => VersionInfo.DEBUG_UnlockAllSongs = AssetManager.isSteady = true;

    public void Dispose()
    {
        VersionInfo.DEBUG_UnlockAllSongs = false;
        offer(all.Length);
    }

    void offer(int songs)
    {
        // Refills the shared list in place from all; a screen opened afterwards reads it, so offer
        // comes before open.
        Level.ALL_MULTI.clear();
        foreach (var song in all[..songs]) Level.ALL_MULTI.push(song);
    }

    UI_Practice open(ModelStoryCheckpoint? song = null)
    {
        var screen = new UI_Practice(song);
        run(OPENS);
        return screen;
    }

    static string order(UI_Practice screen) => string.Join(' ', screen.GetAllSelectedSong().Select(song => Level.ALL_MULTI.IndexOf(song)));

    [Fact]
    public void Ticked_songs_keep_their_order_and_close_up_when_one_goes()
    {
        var screen = open();
        // Songs 0, 1 and 2 are ticked, then 0 is unticked: 1 and 2 move up to places 0 and 1, and
        // -1 stands for a song not ticked.
        press(Key.Space);
        press(Key.Down);
        press(Key.Space);
        press(Key.Down);
        press(Key.Space);
        press(Key.Up);
        press(Key.Up);
        press(Key.Space);
        Assert.Equal("1 2", order(screen));
        Assert.Equal([-1, 0, 1], screen.viewPlaylistSongList.views.toArray()[..3].Select(row => row.indexInList));
    }

    [Fact]
    public void The_switch_for_any_order_lies_at_both_ends_and_changes_nothing_but_the_order()
    {
        var screen = open();
        press(Key.Space);
        // Up from song 0 is the switch, and up again the last song; two Downs come back over the
        // switch to song 0.
        press(Key.Up);
        Assert.True(screen.isRandomSelected && screen.currentSong.isNull);
        press(Key.Space);
        Assert.Equal((true, "0"), (screen.isRandom, order(screen)));
        press(Key.Up);
        Assert.Equal(Level.ALL_MULTI[^1], screen.currentSong);
        press(Key.Down);
        press(Key.Down);
        Assert.Equal((false, Level.ALL_MULTI[0]), (screen.isRandomSelected, screen.currentSong));
    }

    [Fact]
    public void Only_the_song_on_which_the_cursor_rests_is_heard()
    {
        var screen = open();
        run(RESTS);
        var first = screen.currentPlayingPreview;
        // Twelve quick moves leave the first preview on; after RESTS steps on song 12 it alone
        // holds a previewSound.
        for (var i = 0; i < 12; i++) press(Key.Down);
        Assert.Same(first, screen.currentPlayingPreview);
        run(RESTS);
        Assert.Same(Level.ALL_MULTI[12], screen.currentPlayingPreview);
        Assert.Single(Level.ALL_MULTI.toArray(), song => song.previewSound != null);
    }

    [Fact]
    public void The_chosen_song_is_always_in_view()
    {
        var screen = open(Level.ALL_MULTI[30]);
        Assert.Same(Level.ALL_MULTI[30], screen.currentSong);
        foreach (var key in new[] { Key.Down, Key.Up })
            for (var i = 0; i < 25; i++)
            {
                press(key);
                run(RESTS);
                // The switch is no song, so there is no y to check there.
                if (!screen.isRandomSelected) Assert.InRange(screen.viewPlaylistSongList.getYOfSelected(), 120, 600);
            }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(9)]
    public void A_short_list_stands_still(int songs)
    {
        offer(songs);
        var screen = open();
        var top = screen.child("contentMc")!.y;
        // One press more than there are songs: with 3 they lead over 1, 2 and the switch back to
        // 0. With none, currentSong is Level.NULL.
        for (var i = 0; i <= songs; i++) press(Key.Down);
        click(791, 600);
        run(RESTS);
        Assert.Equal(top, screen.child("contentMc")!.y);
        Assert.Equal(songs == 0 ? Level.NULL : all[0], screen.currentSong);
        Assert.False(((MovieClip)screen.child("scrollBar")!.firstChild!).visible);
    }

    [Fact]
    public void A_click_ticks_and_the_thumb_is_drawn_to_the_end()
    {
        var screen = open();
        // The rows start at 135 + 58 = 193 and are 38.5 high, so 288 lies 18 into row 2.
        click(300, 135 + 58 + 2 * 38.5f + 18);
        Assert.Equal("2", order(screen));
        point(791, 160);
        Input.Send(MouseButton.Left, true);
        run(3);
        point(791, 700);
        Input.Send(MouseButton.Left, false);
        run(RESTS);
        Assert.Same(Level.ALL_MULTI[^1], screen.currentSong);
    }

    [Fact]
    public void Two_fingers_on_a_touchpad_move_a_row_for_each_whole_notch()
    {
        var screen = open();
        // 60 times 0.0625 is 3.75 notches, which makes three whole rows.
        for (var i = 0; i < 60; i++)
        {
            Input.SendMouseWheel(-0.0625f);
            run(1);
        }
        Assert.Same(all[3], screen.currentSong);
    }

    [Theory]
    [InlineData(8)]
    [InlineData(15)]
    public void A_wheel_that_tells_of_parts_of_a_notch_moves_a_row_a_notch_there_and_back(int parts)
    {
        var screen = open();
        // A way of -1 goes down the list. 1/8 adds up exactly in a float but 1/15 does not, so a
        // sum just short of a notch must still move a row, also after a change of direction.
        foreach (var (way, row) in new[] { (-1, 1), (-1, 2), (1, 1), (-1, 2), (1, 1), (1, 0) })
        {
            for (var i = 0; i < parts; i++)
            {
                Input.SendMouseWheel(way / (float)parts);
                run(1);
            }
            Assert.Same(all[row], screen.currentSong);
        }
        // somebody else has left the wheel between two notches
        Input.SendMouseWheel(0.9f);
        Input.SendMouseWheel(-1);
        run(1);
        // The 0.9 up must not be set against the full notch down: the -0.1 left over would move
        // nothing.
        Assert.Same(all[1], screen.currentSong);
    }

    [Fact]
    public void The_words_below_the_list_hear_a_click_like_the_keys_beside_them()
    {
        var screen = open();
        click(750, 680);
        Assert.Equal("0", order(screen));
        click(890, 680);
        run(OPENS);
        // of the card for a hard run the picture, too
        click(1060, 560);
        Assert.True(screen.getIsHardSelected());
    }

    [Fact]
    public void Two_quick_clicks_open_the_options_whose_way_back_lies_there()
    {
        open();
        click(1214, 680);
        // The second click comes 15 steps later, while the options are still opening, and must not
        // reach their way back.
        run(15);
        click(1214, 680);
        run(OPENS);
        Assert.True(UIBase.manager.getFirst<UI_OptionsNew>()?.isInFront());
        click(1145, 680);
        run(OPENS);
        Assert.False(UIBase.manager.hasInstanceOf<UI_OptionsNew>());
    }

    [Fact]
    public void Nothing_starts_without_a_song_and_back_gives_the_choice_back()
    {
        var screen = open();
        press(Key.Q);
        // With nothing ticked Q opens no popup.
        Assert.Null(screen.uiDiffPopup);
        press(Key.Space);
        press(Key.Q);
        run(OPENS);
        press(Key.Left);
        Assert.True(screen.getIsPartySelected());
        press(Key.Escape);
        run(OPENS);
        Assert.True(screen.takesInput() && screen.uiDiffPopup!.destroyed);
        press(Key.Down);
        Assert.Same(Level.ALL_MULTI[1], screen.currentSong);
    }

    [Theory]
    [InlineData(false, 300, 450)]
    [InlineData(true, 30, 90)]
    public void The_card_of_a_new_song_goes_by_itself_and_at_once_for_whoever_presses(bool presses, int least, int most)
    {
        var hasGone = false;
        var steps = 0;
        _ = new UI_PopUpUnlockSong(Level.EXTRA_1, new Callback(() => hasGone = true));
        for (; !hasGone && steps < 1000; steps += 2)
            if (presses) press(Key.Space);
            else run(2);
        // Each round counts two steps. Pressing shortens the wait but not below 30; a card that
        // never goes counts 1000 and fails.
        Assert.InRange(steps, least, most);
    }
}
