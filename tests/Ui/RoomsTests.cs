/*
 * Drives the challenge menu through the name panel, the list of rooms, the code field and the
 * panel for a new room, by sending keys, pad buttons and text to Input. The constructor gives a
 * name and walks to the open room view with the code field ready, so a test that needs the name
 * panel goes out with Escape first. Rooms of others are RoomCircle objects on loopback lines,
 * which until moves on together with SocketMatchmaker and the game. Some of what is replaced is
 * static, so Dispose has to clean up.
 */
namespace Qvx.Tests.Ui;

/// <summary>Finding a room: by keys of any keyboard, by a pad alone, by what was copied.</summary>
public sealed class RoomsTests : ScreenStage, IDisposable
{
    const int OPENS = 110, POPUP_OPENS = 60, PANEL_OPENS = 50, CLOSES = 90;
    const string CODE = "menuCommunityMc>viewCommunitySearch>mcSearchTxt", NAME = "menuCommunityMc>mcCreateRoom>mcRoomNameTxt";

    readonly UI_MainMenu02_Challenge menu;
    /// <summary>
    /// Taken before anything is replaced, since field initialisers run ahead of the constructors,
    /// and given back in Dispose.
    /// </summary>
    readonly Func<Key, char?> usual = InputManager.printedBySystem;

    public RoomsTests()
    {
        SocketMatchmaker.openLine = () => new SocketLine(isLoopback: true);
        menu = UI_MainMenu02_Challenge.createSkipIntro();
        run(2);
        press(Key.Up);
        press(Key.Enter);
        // before the first room one says who one is
        run(PANEL_OPENS);
        type("Ännе");
        press(Key.Enter);
        run(PANEL_OPENS);
        Assert.Equal("ÄNNЕ", MetaGameProgress.instance.metaPlayerProfile.name);
        run(OPENS);
        Assert.True(menu.viewCommunityRoom.isOpen());
    }

    public void Dispose()
    {
        host.destroy();
        InputManager.printedBySystem = usual;
        GameStatics.reset();
    }

    /// <summary>
    /// Each place of a field is a clip of its own, from char0Mc on. The texts are joined in order,
    /// so an unused place has to hold an empty text for the comparisons to match.
    /// </summary>
    string read(string field) => string.Concat(Enumerable.Range(0, CommunityInputText.MAX_CHARACTER)
        .Select(i => ((TextField)menu.visual!.getChildByPath($"{field}>char{i}Mc>txt")!).text));

    /// <summary>As a keyboard does: keys, and beside them letters.</summary>
    static void send(string text)
    {
        foreach (var letter in text)
        {
            Input.SendText(letter.ToString());
            // A bare digit would be parsed as a numeric value of the enum, so 7 is looked up as
            // Digit7. A letter without a key of its name, such as Ä, has already gone out as text
            // and ends here.
            if (!Enum.TryParse<Key>(char.IsAsciiDigit(letter) ? $"Digit{letter}" : $"{letter}", ignoreCase: true, out var key)) continue;
            Input.Send(key, true);
            Input.Send(key, false);
        }
    }

    void type(string text)
    {
        send(text);
        run(1);
    }

    /// <summary>An input method may keep all letters to itself, so only keys are sent, and the system says what it has printed on them.</summary>
    [Theory]
    // a German Z, a French Q, its M and what stands at ours, and a space, which elsewhere confirms
    [InlineData('Z', Key.Y, "Z")]
    [InlineData('A', Key.Q, "A")]
    [InlineData('M', Key.Semicolon, "M")]
    [InlineData(',', Key.M, "")]
    [InlineData(null, Key.Space, " ")]
    // French digits need shift, Cyrillic letters have a Latin one on the same key
    [InlineData('É', Key.Digit2, "2")]
    [InlineData(null, Key.Q, "Q")]
    // keys that mean something else as long as nobody types
    [InlineData('O', Key.O, "O")]
    [InlineData('W', Key.W, "W")]
    [InlineData('.', Key.Period, "")]
    public void Every_keyboard_types(char? printed, Key key, string expected)
    {
        // The pressed key alone has a printed letter. What is printed wins if it can be written,
        // and a comma on Key.M writes nothing rather than M; É on Digit2 falls back to 2, and null
        // on Key.Q to Q.
        InputManager.printedBySystem = other => other == key ? printed : null;
        press(Key.Enter);
        press(key);
        Assert.Equal(expected, read(CODE));
        Assert.False(UIBase.hasAPopupOrMenuUI());
    }

    /// <summary>The field is lit, and nobody has pressed enter.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_letter_begins_to_write_and_arrows_lead_out(bool isSlow)
    {
        foreach (var key in new[] { Key.W, Key.A, Key.S, Key.D, Key.O, Key.Digit7 })
        {
            Input.Send(key, true);
            // on a slow machine a whole press fits into a step
            if (!isSlow) run(3);
            Input.Send(key, false);
            run(1);
        }
        Assert.Equal("WASDO7", read(CODE));
        Assert.False(UIBase.hasAPopupOrMenuUI());
        press(Key.Right);
        Assert.True(((ButtonSelect)menu.child("menuCommunityMc>createBtn")!).isSelected);
        // A field left by an arrow keeps its text and goes on behind it, so x becomes the seventh
        // letter.
        press(Key.Left);
        type("x");
        Assert.Equal("WASDO7X", read(CODE));
        // send runs no step, so y and Enter fall into the same one: the letter has to be written
        // before Enter ends the writing.
        if (isSlow) send("y");
        press(Key.Enter);
        Assert.Equal(isSlow ? "WASDO7XY" : "WASDO7X", read(CODE));
        press(Key.Escape);
        Assert.False(menu.viewCommunityRoom.isOpen());
    }

    [Fact]
    public void After_a_wrong_letter_backspace_mends_it()
    {
        type("1800008RDZ");
        press(Key.Enter);
        // After Enter, Backspace takes up the old text again, whereas a letter typed at that point
        // starts a new one, as 18 does below.
        press(Key.Backspace);
        Assert.Equal("1800008RD", read(CODE));
        type("y");
        press(Key.Enter);
        // or all of it once more, until one thinks better of it
        type("18");
        Assert.Equal("18", read(CODE));
        press(Key.Escape);
        Assert.Equal("1800008RDY", read(CODE));
        // Ten letters stand in the field: this takes one away, and the nine presses below take the
        // rest.
        press(Key.Backspace);
        Assert.True(menu.viewCommunityRoom.isOpen());
        // an empty field has nothing to take away: there the key leads back, as everywhere
        for (var i = 0; i < 9; i++) press(Key.Backspace);
        press(Key.Enter);
        press(Key.Backspace);
        Assert.False(menu.viewCommunityRoom.isOpen());
    }

    [Fact]
    public void Ten_letters_fit_and_escape_brings_back_what_was_there()
    {
        press(Key.Enter);
        // Twelve letters are sent and the last two, m and x, are dropped. The Backspace then takes
        // away the tenth, which had fitted.
        type("sofabedroomx");
        Assert.Equal("SOFABEDROO", read(CODE));
        press(Key.Backspace);
        Assert.Equal("SOFABEDRO", read(CODE));
        // The first Enter ends the writing and the second begins it anew, so SOFABEDRO is what
        // Escape restores after z.
        press(Key.Enter);
        press(Key.Enter);
        type("z");
        press(Key.Escape);
        Assert.Equal("SOFABEDRO", read(CODE));
        Assert.True(menu.viewCommunityRoom.isOpen());
    }

    [Fact]
    public void A_pad_writes_alone()
    {
        var pad = Input.ConnectScriptedPad();
        run(2);
        PlayerManager.instance.getFirstPlayer().setController(pad.Id);
        press(pad, PadButton.South);
        foreach (var way in "UURDRULDD")
            press(pad, way switch { 'U' => PadButton.Up, 'D' => PadButton.Down, 'L' => PadButton.Left, _ => PadButton.Right });
        Assert.Equal("B 9", read(CODE));
        press(pad, PadButton.South);
        press(pad, PadButton.East);
        Assert.False(menu.viewCommunityRoom.isOpen());
    }

    [Fact]
    public void Who_plays_with_a_pad_may_write_with_the_keyboard()
    {
        press(Key.Escape);
        run(CLOSES);
        MetaGameProgress.instance.metaPlayerProfile.name = "";
        var pad = Input.ConnectScriptedPad();
        run(2);
        PlayerManager.instance.getFirstPlayer().setController(pad.Id);
        press(pad, PadButton.South);
        run(PANEL_OPENS);
        type("Bo");
        // The blank at the end does not stay in the name, and neither Space nor Enter lets the
        // keyboard join as a second local player.
        press(Key.Space);
        press(Key.Enter);
        Assert.Equal(("BO", 1), (MetaGameProgress.instance.metaPlayerProfile.name, PlayerManager.instance.getNumLocalPlayers()));
    }

    [Fact]
    public void The_next_evening_the_name_can_be_mended()
    {
        press(Key.Escape);
        run(CLOSES);
        // A name that is not confirmed brings the panel back with the old name in it, so Backspace
        // has a last letter to take off.
        MetaGameProgress.instance.metaPlayerProfile.isNameConfirmed = false;
        press(Key.Enter);
        run(PANEL_OPENS);
        press(Key.Backspace);
        // lines run from left to right: the key tells which letter is meant
        Input.SendText("ש");
        press(Key.A);
        press(Key.Enter);
        Assert.Equal("ÄNNA", MetaGameProgress.instance.metaPlayerProfile.name);
    }

    [Fact]
    public void Whoever_was_only_a_number_need_not_wipe_it_out()
    {
        press(Key.Escape);
        run(CLOSES);
        (MetaGameProgress.instance.metaPlayerProfile.name, MetaGameProgress.instance.metaPlayerProfile.isNameConfirmed) = ("", false);
        press(Key.Enter);
        run(PANEL_OPENS);
        press(Key.Enter);
        run(PANEL_OPENS + OPENS);
        Assert.Matches("^PLAYER [0-9]{2}$", MetaGameProgress.instance.metaPlayerProfile.name);
        press(Key.Escape);
        run(CLOSES);
        MetaGameProgress.instance.metaPlayerProfile.isNameConfirmed = false;
        press(Key.Enter);
        run(PANEL_OPENS);
        // A given name such as PLAYER 42 makes way for the first letter typed; were it continued,
        // the result could not be BO.
        type("Bo");
        press(Key.Enter);
        Assert.Equal("BO", MetaGameProgress.instance.metaPlayerProfile.name);
    }

    [Theory]
    [InlineData("{0}", true)]
    [InlineData("Come and play: {0}!", true)]
    [InlineData("code:{0}, we wait for you at the basketball place", true)]
    [InlineData("sofa bed.", false)]
    public void A_code_is_found_in_what_was_copied(string copied, bool hasCode)
    {
        var field = new CommunityInputText(menu, menu.child(CODE));
        for (var secret = 0; secret < 100; secret++)
        {
            var code = RoomCode.Write(new(new(0xC0A80105, LineAddress.FIRST_PORT), secret));
            field.SetText("");
            // Even rounds paste the code whole, odd ones with blanks after its third and sixth
            // character, which have to be taken out again. In the third case basketball has ten
            // letters, as many as the field holds, and must not be mistaken for the code.
            field.Paste(string.Format(copied, secret % 2 == 0 ? code : $"{code[..3]} {code[3..6]} {code[6..]}"));
            // Without a code the text itself is kept as far as it can be written: the point is
            // dropped and SOFA BED remains.
            Assert.Equal(hasCode ? code : "SOFA BED", field.currentText);
        }
    }

    [Fact]
    public void Every_step_leads_back()
    {
        press(Key.Right);
        press(Key.Enter);
        run(POPUP_OPENS);
        Assert.NotNull(UIBase.manager.getFirst<UI_Challenge_DiffPopup>());
        press(Key.Escape);
        run(POPUP_OPENS);
        press(Key.Enter);
        run(POPUP_OPENS);
        // Accepts the difficulty; the 170 steps after it cover the change from the popup to the
        // panel of the new room.
        press(Key.Enter);
        run(2 * POPUP_OPENS + PANEL_OPENS);
        Assert.StartsWith("ROOM ", read(NAME));
        // from the field to its panel, to the rooms, to the challenges, to the main menu
        press(Key.Down);
        press(Key.Enter);
        type("x");
        press(Key.Escape);
        Assert.StartsWith("ROOM ", read(NAME));
        press(Key.Escape);
        run(PANEL_OPENS);
        Assert.True(menu.viewCommunityRoom.isOpen());
        press(Key.Escape);
        run(CLOSES);
        Assert.True(menu.canInput());
        Assert.False(MainGame.m_singlePlayerMode);
        press(Key.Escape);
        run(CLOSES);
        Assert.NotNull(UIBase.manager.getFirst<UI_MainMenu02>());
    }

    [Fact]
    public void Seven_rows_show_any_number_of_rooms()
    {
        const string path = "menuCommunityMc>communityRoomListMc";
        var list = new ViewCommunityRoomScrollList(menu.viewCommunityRoom, menu.child(path));
        string[] names() => [.. Enumerable.Range(1, 7).Select(row => ((TextField)menu.visual!.getChildByPath($"{path}>room{row}Btn>roomNameTxt")!).text)];
        // New objects are made at each call, so the list has to know a chosen room again by its
        // data and not by reference.
        static List<CommunityRoomData> rooms(params int[] numbers) => [.. numbers.Select(i => new CommunityRoomData { roomId = $"{i}", roomName = $"R{i}" })];

        list.setRooms(rooms(1, 2, 3, 4, 5, 6, 7, 8, 9, 10));
        list.SetFocus(true);
        // Twelve moves are more than ten rooms need: the choice stops at R10, and the window shows
        // the last seven.
        for (var i = 0; i < 12; i++) list.move(1);
        Assert.Equal(["R4", "R5", "R6", "R7", "R8", "R9", "R10"], names());
        Assert.Equal("R10", list.selected!.roomName);
        // whoever has chosen a room keeps it; what is left moves up
        list.setRooms(rooms(9, 10));
        Assert.Equal(["R9", "R10", "...", "...", "...", "...", "..."], names());
        Assert.Equal("R10", list.selected!.roomName);
        // R10 is gone, so the choice falls to the one room left, and move(-1) answers false as
        // there is nothing above it.
        list.setRooms(rooms(3));
        Assert.Equal("R3", list.selected!.roomName);
        Assert.False(list.move(-1));
    }

    [Theory]
    [InlineData(3, false, "R", "", "")]
    [InlineData(4, false, "", "R", "This room is full.")]
    [InlineData(1, true, "", "R", "another version")]
    public void A_room_where_nobody_gets_in_is_pale_and_says_why(int players, bool isOther, string name, string paleName, string reason)
    {
        const string path = "menuCommunityMc>communityRoomListMc";
        var list = new ViewCommunityRoomScrollList(menu.viewCommunityRoom, menu.child(path));
        list.setRooms([new() { roomId = "1", roomName = "R", numPlayers = players, isOtherVersion = isOther }]);
        TextField field(string text) => (TextField)menu.visual!.getChildByPath($"{path}>room1Btn>{text}")!;
        Assert.Equal((name, paleName), (field("roomNameTxt").text, field("roomNameClosedTxt").text));
        // Hidden texts are left out, so an open room gives an empty string, and two reasons shown
        // at once would spoil the comparison.
        var reasons = new[] { "AUTO_ROOM_FULL", "AUTO_OTHER_VERSION" }.Select(field).Where(text => text.visible);
        Assert.Equal(reason, string.Concat(reasons.Select(text => text.text)));
    }

    [Fact]
    public void A_friend_with_another_version_is_seen_and_one_is_told_what_to_do()
    {
        // One level is not the sum that host is built with, and by that the room counts as one of
        // another version.
        var older = new RoomCircle(new SocketLine(isLoopback: true), levels: 1);
        Assert.True(older.open(new CircleRoom { name = "OLD", mode = MultiplayerModeEnum.OnlineWithFriends }, "", new CircleMember { name = "Old" }));
        // until updates host and SocketMatchmaker but not older, so the condition has to do that
        // at each look.
        until(() =>
        {
            older.update();
            return menu.visual!.getChildByPath("menuCommunityMc>communityRoomListMc>room1Btn>AUTO_OTHER_VERSION")!.visible;
        });
        press(Key.Down);
        press(Key.Enter);
        Assert.NotNull(UIBase.manager.getFirst<UI_PopUpNewOkOnly>());
        older.destroy();
    }

    [Fact]
    public void Machines_near_by_have_a_list_of_their_own()
    {
        press(Key.Escape);
        run(CLOSES);
        menu.viewContentRoom.modelGameType = ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL_WIRELESS;
        menu.openRoomSelectorToIdle();
        run(OPENS);
        Assert.True(menu.viewContentRoom.isOpen());
        press(Key.Enter);
        run(POPUP_OPENS);
        press(Key.Enter);
        run(2 * POPUP_OPENS);
        Assert.Equal(MultiplayerModeEnum.LocalWireless, MultiplayerRoom.Instance!.roomData.mode);
    }

    readonly RoomCircle host = new(new SocketLine(isLoopback: true), levels: SocketMatchmaker.sumOfLevels());

    /// <summary>
    /// Waits for what needs real time as well as game steps. A round updates both ends, runs one
    /// step and sleeps for pause milliseconds; 3000 rounds at the default of 2 are about six
    /// seconds or more. The condition is asked once more after the loop, so it must still hold
    /// then.
    /// </summary>
    void until(Func<bool> isReached, int pause = 2)
    {
        const int patience = 3000;
        for (var i = 0; i < patience && !isReached(); i++)
        {
            host.update();
            SocketMatchmaker.Instance.update();
            run(1);
            Thread.Sleep(pause);
        }
        Assert.True(isReached());
    }

    /// <summary>Somebody near by opens a room, and it is chosen.</summary>
    void listRoom()
    {
        bool isListed() => ((TextField)menu.visual!.getChildByPath("menuCommunityMc>communityRoomListMc>room1Btn>roomNameTxt")!).text == "SOFA";
        Assert.True(host.open(new CircleRoom { name = "SOFA", mode = MultiplayerModeEnum.OnlineWithCommunity }, "", new CircleMember { name = "Ann" }));
        until(isListed);
    }

    [Fact]
    public void A_code_loses_no_letter_while_a_room_near_by_is_chosen()
    {
        listRoom();
        foreach (var code in new[] { "ADSW7K2M0Q", "DSAW7K2M0Q", "SWAD7K2M0Q", "WASD7K2M0Q" })
        {
            // Leads from the field to the room in the list, where W, A, S and D could be taken for
            // moves. The codes begin with these four in different orders, so a letter swallowed on
            // the way back to the field would be missing.
            press(Key.Down);
            foreach (var letter in code) type(letter.ToString());
            Assert.Equal(code, read(CODE));
        }
    }

    /// <summary>It lets everybody in, and then it never says who sits where.</summary>
    [Fact]
    public void A_host_who_says_no_more_is_left_by_hand_or_after_a_while()
    {
        listRoom();
        press(Key.Down);
        press(Key.Enter);
        // Two members are the host itself and this game. Both ends have to know of the entry
        // before Escape is pressed.
        until(() => host.members.Count == 2 && menu.viewCommunityRoom.logicOnlineCommunity.IsInsideRoom());
        press(Key.Escape);
        until(() => host.members.Count == 1);
        Assert.True(menu.viewCommunityRoom.isOpen());

        press(Key.Enter);
        // The room is still chosen, so Enter goes in again. This time no key follows: the game
        // gives up by itself, and the wait for its popup has a pause of 0 so that the steps pass
        // without sleeping.
        until(() => host.members.Count == 2);
        until(() => UIBase.manager.getFirst<UI_PopUpNewOkOnly>() != null, 0);
        until(() => host.members.Count == 1);

        // the line breaks meanwhile: the screen closes, and says why
        run(POPUP_OPENS);
        press(Key.Enter);
        run(CLOSES);
        press(Key.Enter);
        until(() => host.members.Count == 2 && menu.viewCommunityRoom.logicOnlineCommunity.IsInsideRoom());
        // Calls the handler directly, so the loss comes at a known moment and without waiting for
        // a real line to break.
        SocketMatchmaker.Instance.circle.onLost!(ModelSteamErrorEnum.ERROR_CODE_LOST_CONNECTION_WITH_HOST);
        run(CLOSES);
        Assert.Equal(TextFactory.AUTO_LINE_LOST.getText(), UIBase.manager.getFirst<UI_PopUpNewOkOnly>()!.headerStr);
        Assert.False(menu.viewCommunityRoom.isShown);
    }
}
