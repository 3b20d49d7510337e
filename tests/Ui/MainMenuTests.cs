/*
 * Drives the main menu and its options by keys, pads and pointer, and reads the result from the
 * actors on screen and the settings. open creates the menu and runs until it takes input; shown
 * finds the actor of a type that is up now, so it must be asked again after a screen has been
 * replaced. Options open over the menu with O or by constructing UI_OptionsNew, and their column
 * of buttons picks the panel held in viewOptionsContent.crntPanel. Waits are counted in steps, and
 * an assertion made too early would see a screen still moving.
 */
using Data = Qvx.Game.MetaSettingsDataType;

namespace Qvx.Tests.Ui;

/// <summary>The main menu and the options as they are, by keys and pads.</summary>
public class MainMenuTests : ScreenStage
{
    const int OPENS = 100, MOVES = 60, OPTIONS_OPEN = 45, FINGER = 6;

    static MetaOptionsSettings settings => MetaGameProgress.instance.metaOptions.metaOptionsSettings;
    static T? shown<T>() where T : Actor => UIBase.manager.getFirst<T>();

    UI_MainMenu02 open()
    {
        var menu = UI_MainMenu02.create();
        run(OPENS);
        Assert.True(menu.canInput());
        return menu;
    }

    static string chosen(UI_MainMenu02 menu) => menu.menu.selected!.name;

    [Fact]
    public void The_buttons_go_round_and_leave_out_the_one_that_only_the_party_opens()
    {
        var menu = open();
        // Lazy: the keys are pressed only while Assert.Equal walks the sequence, so walking it
        // elsewhere would move the selection again. Six presses from storyModeBtn go once round
        // the five buttons and one further.
        var names = Enumerable.Range(0, 6).Select(_ =>
        {
            press(Key.Down);
            return chosen(menu);
        });
        Assert.Equal(["challengeModeBtn", "playlistBtn", "partyBtn", "exitBtn", "storyModeBtn", "challengeModeBtn"], names);
        Assert.Same(menu, UI_MainMenu02.create());
    }

    [Theory]
    [InlineData("PartyMode", "partyBtn")]
    [InlineData("onlineMode", "challengeModeBtn")]
    [InlineData("storyMode", "storyModeBtn")]
    public void Whoever_leaves_a_game_finds_the_row_that_led_there(string game, string row)
    {
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.getFromId(game);
        // open calls create, which hands back the menu made here instead of a second one.
        UI_MainMenu02.createSkipIntro();
        Assert.Equal(row, chosen(open()));
    }

    [Fact]
    public void The_list_of_songs_is_one_way_in_and_leads_back()
    {
        var menu = open();
        // Kept from before the menu is destroyed: the new menu must go on with the same music
        // object.
        var music = menu.logicMusic;
        press(Key.Down);
        press(Key.Down);
        press(Key.Space);
        run(MOVES);
        Assert.True(menu.destroyed);
        Assert.NotNull(shown<UI_Practice>());
        run(OPENS);
        press(Key.Escape);
        run(OPENS + MOVES);
        Assert.Equal((true, music), (shown<UI_MainMenu02>()!.canInput(), shown<UI_MainMenu02>()!.logicMusic));
    }

    /// <summary>
    /// Completing TUTO_1 is enough for "continue"; hasCompletedStoryMode goes before it and also
    /// brings the badge.
    /// </summary>
    [Theory]
    [InlineData(false, false, "new game", false)]
    [InlineData(true, false, "continue", false)]
    [InlineData(true, true, "chapter select", true)]
    public void The_story_button_says_how_far_the_story_is(bool isBegun, bool isCompleted, string text, bool hasBadge)
    {
        var story = MetaGameProgress.instance.metaStoryProgress;
        if (isBegun) story.completeUpToSong(ModelStoryCheckpointEnum.TUTO_1, true);
        story.hasCompletedStoryMode = isCompleted;
        var menu = open();
        Assert.Equal(text, ((TextField)menu.visual!.getChildByPath("buttonMc>storyModeBtn>txtMc>txt")!).text);
        Assert.Equal(hasBadge, menu.child("buttonMc>storyModeBtn>notifMc")!.visible);
    }

    [Fact]
    public void A_theme_that_changes_late_does_not_follow_whoever_has_begun_to_play()
    {
        var menu = open();
        press(Key.Space);
        Assert.NotNull(shown<UI_MainMenu_Transition>());
        // The story has begun to leave the menu, so the switch must start no music on dummyActor.
        menu.switchMusicToGuitar();
        Assert.Null(MainGame.dummyActor.getComponent<LogicMap_Music>());
    }

    [Fact]
    public void Exit_ends_the_program()
    {
        var hasQuit = false;
        // Replaced so that exitBtn only sets a flag here; one Up from the first row goes round to
        // that button.
        MainGame.quit = () => hasQuit = true;
        open();
        press(Key.Up);
        press(Key.Space);
        Assert.True(hasQuit);
    }

    [Fact]
    public void Options_change_at_once_and_give_the_focus_back()
    {
        var menu = open();
        press(Key.O);
        run(OPTIONS_OPEN);
        var options = shown<UI_OptionsNew>()!;
        Assert.IsType<UI_Options_Settings>(options.viewOptionsContent.crntPanel);
        press(Key.Space);
        // One Left takes 0.05 off full volume, and JukeBox must follow while the panel is still
        // open.
        press(Key.Left);
        Assert.Equal(0.95f, settings.musicVolume, 0.001f);
        Assert.Equal(0.95f, JukeBox.MUSIC_VOLUME, 0.001f);
        // up from the first row is the last one; the column stays where it is
        var rows = MetaSettings.GetMetaSettingsElements().Select(element => element.dataType).Where(row => row != Data.None).ToList();
        // The number of Ups is rows.Count minus the index: with 10 rows and index 8, two presses
        // pass 9 and stop on 8. None entries are filtered out above because the focus does not
        // stop on them.
        for (var row = rows.Count; row > rows.IndexOf(Data.PhotosensitiveMode); row--) press(Key.Up);
        press(Key.Space);
        Assert.Equal((true, 0), (settings.photosensitiveMode, options.menu.index));
        // Escape goes back one level, here from the panel to the column. Two Downs reach the third
        // button, one Space enters its panel and the next ticks the first row.
        press(Key.Escape);
        press(Key.Down);
        press(Key.Down);
        press(Key.Space);
        press(Key.Space);
        Assert.True(settings.assistModeEnabled);
        press(Key.Escape);
        press(Key.Escape);
        run(OPTIONS_OPEN);
        Assert.Equal((true, true), (options.destroyed, menu.canInput()));
    }

    [Fact]
    public void The_pointer_sets_options_too()
    {
        // 932 is the middle of the slider, hence 0.5, and 1070 lies far enough right for 1; 780
        // and 1085 hit the arrows on either side of the language.
        const float track = 932, left = 780, right = 1085, end = 1070;
        open();
        _ = new UI_OptionsNew();
        run(OPTIONS_OPEN);
        var content = shown<UI_OptionsNew>()!.viewOptionsContent;
        click(track, rowY(content, Data.MusicVolume));
        Assert.Equal(0.5f, settings.musicVolume, 0.05f);
        // a tap on a touchpad is over within a step
        point(track, rowY(content, Data.SFXVolume));
        Input.Send(MouseButton.Left, true);
        Input.Send(MouseButton.Left, false);
        run(1);
        Assert.Equal(0.5f, settings.sfxVolume, 0.05f);
        // a hand that strays still holds the slider that it took
        point(track, rowY(content, Data.MusicVolume));
        Input.Send(MouseButton.Left, true);
        run(2);
        // The pointer moves to the end and onto the row of the other slider while the button is
        // held: the first must go to 1 and the second stay near 0.5.
        point(end, rowY(content, Data.SFXVolume));
        Input.Send(MouseButton.Left, false);
        run(2);
        Assert.Equal((1, true), (settings.musicVolume, settings.sfxVolume < 0.6f));
        click(right, rowY(content, Data.Language));
        Assert.NotEqual(ModelLanguageEnum.ENGLISH, TextFactory.CRNT_LANG);
        click(left, rowY(content, Data.Language));
        Assert.Equal(ModelLanguageEnum.ENGLISH, TextFactory.CRNT_LANG);
        click(track, rowY(content, Data.PhotosensitiveMode));
        Assert.True(settings.photosensitiveMode);
        // another button of the column takes the panel away
        click(150, 330);
        Assert.IsType<UI_Options_CasualMode>(content.crntPanel);
    }

    [Fact]
    public void Every_tick_and_slider_shows_what_it_has_changed()
    {
        const float track = 932;
        open();
        _ = new UI_OptionsNew();
        run(OPTIONS_OPEN);
        var content = shown<UI_OptionsNew>()!.viewOptionsContent;
        foreach (var row in MetaSettings.GetMetaSettingsElements().Where(element => element.type is MetaSettingsType.Slider or MetaSettingsType.Checkbox))
        {
            // Looks the view up again at each call. Any other kind of view gives null twice, which
            // fails the assertion below.
            object? look() => ((UI_Options_Settings)content.crntPanel!).viewOf(row.dataType) switch
            {
                ViewOptionSlider slider => slider.prct,
                ViewOptionCheckBox box => box.isOn,
                _ => null,
            };
            var before = look();
            click(track, rowY(content, row.dataType));
            Assert.True(!Equals(before, look()), $"{row.dataType} stays at {before}");
        }
    }

    static float rowY(ViewOptionContent content, Data row)
    {
        var visual = ((UI_Options_Settings)content.crntPanel!).viewOf(row)!.visualRaw!;
        var y = 0f;
        // y is relative to the parent, so the sum up to the root gives the height on the stage, as
        // long as no parent is scaled.
        for (DisplayObject? node = visual; node != null; node = node.parent) y += node.y;
        return y;
    }

    [Fact]
    public void Keys_are_named_as_they_are_printed_and_devices_change_hands()
    {
        open();
        var pad = Input.ConnectScriptedPad();
        press(Key.O);
        run(OPTIONS_OPEN);
        press(Key.Down);
        press(Key.Space);
        press(Key.Down);
        press(Key.Right);
        var panel = shown<UI_Options_Controls_Simple>()!;
        // Right has chosen another layout, on which the key in the place of W is printed Z.
        Assert.Equal("Z", ((TextField)panel.visual!.getChildByPath("controlMc>wKeyMc>keyTxt")!).text);

        // the wrong button after all
        press(Key.Up);
        press(Key.Space);
        run(FINGER);
        press(Key.Escape);
        run(MOVES);
        Assert.Null(shown<UI_ReassignControllers>());

        // all put their devices down, then the pad comes first
        press(Key.Space);
        run(70);
        // This Space must not put the keyboard in first place yet; the pad's Start takes that, and
        // the next Space makes the keyboard second.
        press(Key.Space, FINGER);
        Assert.False(PlayerManager.instance.getFirstPlayer().isActive());
        press(pad, PadButton.Start);
        run(FINGER);
        press(Key.Space, FINGER);
        Assert.Equal((pad.Id, true), (PlayerManager.instance.getFirstPlayer().getControllerId(), PlayerManager.instance.metaPlayers[1].hasKeyboard()));
        press(pad, PadButton.East);
        run(MOVES);
        Assert.Equal((null, true), (shown<UI_ReassignControllers>(), panel.takesInput()));
        // a pad has no layout to choose
        press(pad, PadButton.Down);
        Assert.Equal("oneHandModeBtn", panel.getSelectedButton()!.name);
    }

    [Fact]
    public void Credits_roll_round_without_taking_the_focus()
    {
        open();
        press(Key.O);
        run(OPTIONS_OPEN);
        for (var i = 0; i < 3; i++) press(Key.Down);
        press(Key.Space);
        var roll = shown<UI_Options_Credits>()!.child("emptyMc")!;
        run(100);
        Assert.InRange(roll.y, 480, 600);
        var lowest = roll.y;
        // y falls while the roll climbs, so the first rise is the jump back to the start at 700.
        // The 6000 steps only bound the loop.
        for (var i = 0; i < 6000 && roll.y <= lowest; i++)
        {
            lowest = roll.y;
            run(1);
        }
        Assert.Equal(700, roll.y);
        press(Key.Up);
        Assert.IsType<UI_Options_CasualMode>(shown<UI_OptionsNew>()!.viewOptionsContent.crntPanel);
    }

    [Fact]
    public void Friends_join_without_choosing_anything_and_leave_by_holding()
    {
        var menu = open();
        var pad = Input.ConnectScriptedPad();
        run(2);
        press(pad, PadButton.Start);
        run(MOVES);
        var join = menu.viewMultiplayerJoin;
        Assert.Equal((2, 2, true), (PlayerManager.instance.getNumActivePlayers(), join.getNumVisible(), menu.canInput()));
        Assert.Equal(46, join.players[1].visual!.x - join.players[0].visual!.x, 1f);

        Input.Send(pad, PadButton.Back, true);
        // Back has to be held: 90 steps are not enough, 110 are.
        run(90);
        Assert.Equal(2, PlayerManager.instance.getNumActivePlayers());
        run(20);
        Assert.Equal(1, PlayerManager.instance.getNumActivePlayers());
        run(MOVES);
        Assert.Equal(1, join.getNumVisible());
    }
}
