namespace Qvx.Tests.App;

/// <summary>Devices come and go; every press goes the way of a real one.</summary>
public class PlayersTests
{
    static PlayerManager players => PlayerManager.instance;

    public PlayersTests() => GameStatics.reset();

    static void step(int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            InputManager.update();
            InputMapping.update();
        }
    }

    static Pad plugIn(PadModel model = PadModel.XboxOne)
    {
        var pad = Input.ConnectScriptedPad(model);
        step();
        return pad;
    }

    static void press(Pad pad, PadButton button)
    {
        Input.Send(pad, button, true);
        step();
    }

    static Pad sitDown(PadModel model = PadModel.XboxOne)
    {
        var pad = plugIn(model);
        join(pad);
        return pad;
    }

    static void join(Pad pad)
    {
        press(pad, PadButton.Start);
        players.seatWhoeverJoins();
        Input.Send(pad, PadButton.Start, false);
        step();
    }

    static void joinWithKeys()
    {
        Input.Send(Key.Space, true);
        step();
        players.seatWhoeverJoins();
        // a menu answers
        InputManager.inputOk();
        Input.Send(Key.Space, false);
        step();
    }

    static Pad plugInAgain(Pad lost)
    {
        var pad = Input.ConnectScriptedPad(lost.Model, lost.Name, lost.Identity);
        step();
        return pad;
    }

    static void unplug(params Pad[] pads)
    {
        foreach (var pad in pads) Input.Disconnect(pad);
        step();
    }

    /// <summary>"1", "2": the first and the second of these pads; "K": the keyboard.</summary>
    static string seats(params Pad[] pads) => string.Join(" ", players.metaPlayers.toArray().Select(slot =>
        slot.hasKeyboard() ? "K" : slot.hasAController() ? $"{Array.FindIndex(pads, pad => pad.Id == slot.getControllerId()) + 1}" : "-"));

    [Fact]
    public void a_place_is_taken_by_a_press_and_not_by_a_plug()
    {
        Pad idle = plugIn(), late = plugIn();
        Assert.Equal("- - - -", seats());
        joinWithKeys();
        join(late);
        Assert.Equal("K 2 - -", seats(idle, late));
    }

    /// <summary>Somebody turns the volume up, or goes to another program.</summary>
    [Theory]
    [InlineData(Key.LeftAlt), InlineData(Key.LeftSuper), InlineData(Key.PrintScreen), InlineData((Key)128)]
    public void a_key_that_is_not_for_the_game_takes_no_place(Key key)
    {
        Input.Send(key, true);
        step();
        Assert.Equal("- - - -", seats());
        Input.Send(Key.F, true);
        step();
        Assert.Equal("K - - -", seats());
    }

    /// <summary>Where the players are, and how long a device has to rest there until another one goes on for it.</summary>
    sealed class Place(int restsFor) : GameScene
    {
        public override int? handsOverAfter => restsFor;
    }

    sealed class LastSong : TillItsOverScene
    {
        public override int? handsOverAfter => 0;
    }

    /// <summary>
    /// An evening in words: where one is; K or the number of a pad for its button to join, "x1" for another button, "~1" for its stick, "o1" for a click
    /// of that, "?K" for a finger that strays over the keyboard, "M" for a click of the mouse; "_1" for a pad that is held on a button, "=1" for one that
    /// steers on until "~1"; "wait" for three seconds, "sleep" for ten; "-1" and "+1" for a battery that dies and a new one; "begin" for the next song,
    /// "lost" for the question after one that is lost.
    /// </summary>
    [Theory]
    // alone, the menu opened with the keyboard, then the pad: one hero
    [InlineData("title K menu 1 song ~1", "1 - - -")]
    [InlineData("title K menu 1 song xK", "1 - - -")]
    [InlineData("title K song ~1", "K - - -")]
    [InlineData("title K song x1", "1 - - -")]
    [InlineData("title K map ~1", "1 - - -")]
    // the keyboard has played, and the friend is one more
    [InlineData("title K song xK 1", "K 1 - -")]
    [InlineData("title K menu 1 K", "1 K - -")]
    [InlineData("title 1 menu K", "1 K - -")]
    [InlineData("title 1 2", "1 2 - -")]
    [InlineData("title 1 menu 2 song 3", "1 2 3 -")]
    // a click has opened the menu
    [InlineData("menu ~1 x2 1", "2 1 - -")]
    [InlineData("song ~1", "1 - - -")]
    // a pad is put aside, and its stick clicks
    [InlineData("title K menu o1", "K - - -")]
    [InlineData("title K song o1 xK lost o1", "K - - -")]
    [InlineData("title K map o1", "K - - -")]
    [InlineData("title 1 song -1 xK +1 o1", "K - - -")]
    [InlineData("title 1 2 last -2 o3", "1 - - -")]
    [InlineData("menu o1", "1 - - -")]
    [InlineData("menu M o1 o1", "- - - -")]
    [InlineData("menu M ~1 o1", "1 - - -")]
    // a battery dies: keys, another pad, and the same one again
    [InlineData("title 1 song -1 xK", "K - - -")]
    [InlineData("title 1 song -1 ~2", "2 - - -")]
    [InlineData("title 1 song -1 ?K x2", "2 - - -")]
    [InlineData("title 1 2 map -1 ?K begin", "2 - - -")]
    [InlineData("title 1 song -1 xK +1 ~1", "K - - -")]
    [InlineData("title 1 song -1 xK +1 x1", "1 - - -")]
    [InlineData("title 1 song -1 xK map +1 ~1", "K - - -")]
    [InlineData("title 1 2 song -2 -1 +2 ~2", "2 - - -")]
    [InlineData("title 1 2 map -2 -1 +2 ~2", "- 2 - -")]
    [InlineData("title 1 2 map -2 -1 +2 ~2 begin", "2 - - -")]
    // others play, and a friend's place is kept until a song begins without him
    [InlineData("title 1 2 3 song -2 -1 +2 x2", "- - 3 -")]
    [InlineData("title 1 2 3 song -2 -1 +2 2", "- 2 3 -")]
    [InlineData("title 1 2 3 song -2 3 begin -1 +2 x2", "2 - 3 -")]
    // the friend has gone, and his pad is taken up
    [InlineData("title 1 2 map -2 +2 ~2", "2 - - -")]
    // nobody joins on a map; two stay two
    [InlineData("title 1 map xK x1", "1 - - -")]
    [InlineData("title 1 2 map xK", "1 2 - -")]
    // somebody steers, and a finger strays, or a hand; the pad was put down on its face
    [InlineData("title 1 map _1 xK", "1 - - -")]
    [InlineData("title 1 map _1 xK xK xK", "1 - - -")]
    [InlineData("title 1 map _1 xK wait xK", "K - - -")]
    [InlineData("title 1 map _1 xK wait ~1 xK", "1 - - -")]
    [InlineData("title 1 map _1 sleep xK", "K - - -")]
    // nobody joins where a lost song is talked about: alone, another device goes on
    [InlineData("title K song xK lost x1", "1 - - -")]
    [InlineData("title K song xK lost ~1", "K - - -")]
    [InlineData("title 1 song lost xK", "K - - -")]
    [InlineData("title 1 2 song lost xK", "1 2 - -")]
    [InlineData("title K song xK 1 -1 +1 lost x1", "K - - -")]
    [InlineData("title 1 song -1 xK +1 lost x1", "1 - - -")]
    // one machine is one player: the old device has to rest
    [InlineData("title 1 room xK", "1 - - -")]
    [InlineData("title 1 room wait xK", "K - - -")]
    [InlineData("title 1 room =1 xK wait xK", "K - - -")]
    [InlineData("title 1 room =1 xK wait ~1 xK", "1 - - -")]
    [InlineData("title 1 room -1 xK +1 x1", "1 - - -")]
    // in the last song nobody can join: whoever has lost a pad there is waited for, and nobody else comes in
    [InlineData("title 1 2 last -2 ~3 +2 ~2", "1 2 - -")]
    [InlineData("title 1 2 last -2 ~3 x3 +2 x2", "1 3 - -")]
    [InlineData("title 1 2 last -2 xK +2 ~2", "1 K - -")]
    [InlineData("title 1 2 last -2 xK +2 x2", "1 2 - -")]
    [InlineData("title 1 2 last -1 -2 +2 xK", "K 2 - -")]
    [InlineData("title 1 2 last -1 begin +1", "1 2 - -")]
    [InlineData("title 1 2 last x3 xK", "1 2 - -")]
    // and only there
    [InlineData("title 1 2 last -2 map begin x3", "3 - - -")]
    [InlineData("title 1 2 last -2 map wait +2", "1 - - -")]
    public void whoever_takes_something_up_plays_with_it(string evening, string expected)
    {
        // the mouse lies in the picture
        Input.SendMouse(9, 9);
        Pad[] pads = [plugIn(), plugIn(), plugIn()];
        bool joins = true, asks = false;
        foreach (var word in evening.Split(' '))
        {
            var number = word[^1] - '1';
            if (word is "title" or "menu" or "song" or "map" or "room" or "last" or "lost")
            {
                joins = word is "title" or "menu" or "song";
                asks = word == "lost";
                step(2);
                ask();
                GameScene.instance = word switch
                {
                    "song" => new GameplayScene(),
                    "map" => new Place(0),
                    "room" => new Place(180),
                    "last" => new LastSong(),
                    _ => null!,
                };
            }
            else if (word == "begin") players.moveUp();
            else if (word == "wait") step(200);
            else if (word == "sleep") step(600);
            else if (word[0] == '=') Input.Send(pads[number], PadAxis.LeftX, 1);
            else if (word[0] == '_') press(pads[number], PadButton.LeftShoulder);
            else if (word[0] == '-') unplug(pads[number]);
            else if (word[0] == '+') pads[number] = plugInAgain(pads[number]);
            else use(word);
        }
        Assert.Equal(expected, seats(pads));

        void use(string word)
        {
            var pad = word[^1] is 'K' or 'M' ? null : pads[word[^1] - '1'];
            foreach (var isDown in new[] { true, false })
            {
                if (word == "M") Input.Send(MouseButton.Left, isDown);
                else if (word[0] == '~') Input.Send(pad!, PadAxis.LeftX, isDown ? 1 : 0);
                else if (pad == null) Input.Send(word == "K" ? Key.Space : word == "xK" ? Key.Left : Key.X, isDown);
                else Input.Send(pad, word[0] == 'x' ? PadButton.West : word[0] == 'o' ? PadButton.LeftStick : PadButton.South, isDown);
                step();
                ask();
            }
        }

        void ask()
        {
            if (joins) players.seatWhoeverJoins();
            if (asks) InputManager.inputOk();
        }
    }

    [Fact]
    public void two_pads_that_drop_out_together_keep_their_places()
    {
        Pad first = sitDown(), second = sitDown();
        unplug(first, second);
        second = plugInAgain(second);
        // it must not take the place of whoever still waits
        Assert.Equal("- - - -", seats());
        first = plugInAgain(first);
        join(second);
        Assert.Equal("1 2 - -", seats(first, second));
    }

    [Fact]
    public void a_pad_takes_its_place_back_from_the_keyboard_when_it_is_pressed()
    {
        Pad lost = sitDown(), other = plugIn();
        unplug(lost);
        joinWithKeys();
        lost = plugInAgain(lost);
        // perhaps it is only being charged
        Assert.Equal("K - - -", seats());
        join(other);
        join(lost);
        Assert.Equal("1 2 - -", seats(lost, other));
    }

    [Fact]
    public void whoever_has_taken_another_pad_keeps_it()
    {
        Pad lost = sitDown(), other = plugIn();
        unplug(lost);
        join(other);
        lost = plugInAgain(lost);
        join(lost);
        Assert.Equal("2 1 - -", seats(lost, other));
    }

    [Theory]
    [InlineData(1, false, "Local", new[] { 1 })]
    [InlineData(2, false, "None", new[] { 2 })]
    [InlineData(2, true, "Local", new[] { 2 })]
    public void a_lost_pad_empties_the_slots_of_guests(int player, bool isOnline, string type, int[] raised)
    {
        var pads = new[] { sitDown(), sitDown() };
        if (isOnline) MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.ONLINE;
        List<int> lost = [];
        InputManager.PlayerControllerDisconnected += lost.Add;
        Input.Disconnect(pads[player - 1]);
        step();
        Assert.Equal(type, players.metaPlayers[player - 1].modelPlayerType.id);
        Assert.False(players.metaPlayers[player - 1].isActive());
        Assert.Equal(raised, lost);
    }

    [Fact]
    public void a_pad_that_comes_back_is_player_ones_again()
    {
        var pad = sitDown(PadModel.Ps4);
        unplug(pad);
        Assert.Equal("- - - -", seats());
        Assert.Equal(plugInAgain(pad).Id, players.getFirstPlayer().getControllerId());
        Assert.Equal(VersionInfo.ControllerType.PS4, VersionInfo.controllerType);
    }

    [Fact]
    public void while_somebody_plays_with_keys_free_pads_do_not_drive_the_menus()
    {
        players.getFirstPlayer().setKeyboard();
        var free = plugIn();
        press(free, PadButton.South);
        Assert.False(InputManager.inputOk());
        players.getFirstPlayer().unassignKeyboard();
        Input.Send(free, PadButton.South, false);
        step();
        press(free, PadButton.South);
        Assert.True(InputManager.inputOk());
        InputManager.inputDisabled = true;
        Assert.False(InputManager.inputOk());
    }

    /// <summary>Steps after the click in which the stick goes half its way.</summary>
    [Theory]
    [InlineData(PadAxis.RightY, -1, true), InlineData(PadAxis.RightY, 0, false), InlineData(PadAxis.RightX, 4, false), InlineData(PadAxis.LeftY, 0, true)]
    public void a_stick_accepts_when_it_is_clicked_and_not_when_it_is_pushed_hard(PadAxis axis, int pushed, bool expected)
    {
        var pad = sitDown();
        var accepts = false;
        Input.Send(pad, PadButton.RightStick, true);
        for (var i = 0; i < 10; i++)
        {
            if (i == pushed) Input.Send(pad, axis, 0.5f);
            step();
            accepts |= InputManager.inputOk();
        }
        Assert.Equal(expected, accepts);
    }

    [Fact]
    public void a_press_counts_in_one_step_and_a_tap_between_two_steps_is_not_lost()
    {
        players.getFirstPlayer().setKeyboard();
        Input.Send(Key.Space, true);
        step();
        Assert.True(players.getFirstPlayer().isDashingInput());
        step();
        Assert.False(players.getFirstPlayer().isDashingInput());
        Input.Send(Key.Space, false);
        step();
        Input.Send(Key.Space, true);
        Input.Send(Key.Space, false);
        step();
        Assert.True(players.getFirstPlayer().isDashingInput());
    }

    [Fact]
    public void prompts_follow_the_device_used_last()
    {
        var pad = sitDown(PadModel.Xbox360);
        press(pad, PadButton.East);
        step();
        Assert.Equal((int)VersionInfo.ControllerType.xbox360, InputManager.getFrameOfButtonPlatform());
        Input.Send(Key.X, true);
        step(2);
        Assert.Equal(4, InputManager.getFrameOfButtonPlatform());
        // its battery is dead, and a friend goes on, whose buttons mean something else
        var other = sitDown(PadModel.SwitchPro);
        unplug(pad);
        press(other, PadButton.East);
        step();
        Assert.Equal(5, InputManager.getFrameOfButtonPlatform());
    }

    /// <summary>Frames 5 and 6 of the prompts show A, or its place, on the right.</summary>
    [Theory]
    [InlineData(PadModel.XboxOne, 3, PadButton.South, PadButton.East)]
    [InlineData(PadModel.Ps4, 1, PadButton.South, PadButton.East)]
    [InlineData(PadModel.Ps5, 9, PadButton.South, PadButton.East)]
    [InlineData(PadModel.Other, 3, PadButton.South, PadButton.East)]
    [InlineData(PadModel.SwitchPro, 5, PadButton.East, PadButton.South)]
    [InlineData(PadModel.JoyCon, 6, PadButton.East, PadButton.South)]
    public void a_pad_does_what_its_prompts_say(PadModel model, int frame, PadButton accept, PadButton back)
    {
        var (first, second) = (sitDown(model), plugIn(model));
        press(first, accept);
        Assert.Equal((true, false, frame), (InputManager.inputOk(), InputManager.inputBack(), InputManager.getFrameOfButtonPlatformExcludingKeyboard()));
        press(first, back);
        Assert.Equal((false, true), (InputManager.inputOk(), InputManager.inputBack()));
        // on its way in, too
        press(second, back);
        Assert.Null(players.seatWhoeverJoins());
        press(second, accept);
        Assert.Equal(second.Id, players.seatWhoeverJoins()?.getControllerId());
    }

    [Fact]
    public void sticks_and_arrows_move_alike()
    {
        var pad = sitDown();
        var player = players.getFirstPlayer();
        Input.Send(pad, PadAxis.LeftX, 0.1f);
        step();
        Assert.Equal(0, player.getAxisOfAction(ModelControlActionEnum.AXIS_MOVE_X));
        Input.Send(pad, PadAxis.LeftX, -1);
        step();
        Assert.Equal(-1, player.getAxisOfAction(ModelControlActionEnum.AXIS_MOVE_X), 3);
        player.setKeyboard();
        Input.Send(Key.S, true);
        step();
        Assert.Equal(1, player.getAxisOfAction(ModelControlActionEnum.AXIS_MOVE_Y));
    }

    /// <summary>What the system has on the keys Q, C and Y, and what signs say then. Our letters are also on keys of other scripts.</summary>
    [Theory]
    [InlineData("ACY", "azerty", "ACY"), InlineData("'JF", "dvorak", "'JF"), InlineData("QCZ", "qwerty", "QCZ"), InlineData("", "qwerty", "QCY")]
    public void signs_name_keys_as_the_system_does_until_somebody_chooses_a_layout(string printed, string layout, string signs)
    {
        var usual = InputManager.printedBySystem;
        InputManager.printedBySystem = key => printed == "" ? null : printed["QCY".IndexOf(key.ToString(), StringComparison.Ordinal)];
        try
        {
            string read() => string.Concat(new[] { Keyboard.Q, Keyboard.C, Keyboard.Y }.Select(InputManager.GetKeyForCurrentLayout));
            var settings = MetaGameProgress.instance.metaOptions.metaOptionsSettings;
            // as every save has it that was written before anybody asked
            settings.decode(new() { ["kbLayout"] = "qwerty" });
            Assert.Equal((layout, signs), (settings.currentKBLayout.id, read()));
            settings.decode(settings.encode());
            Assert.Equal((layout, signs), (settings.currentKBLayout.id, read()));
            settings.decode(new() { ["kbLayout"] = "azerty" });
            Assert.Equal("ACY", read());
            settings.nextKeyboardLayout(-1);
            settings.decode(settings.encode());
            Assert.Equal("QCY", read());
        }
        finally
        {
            InputManager.printedBySystem = usual;
        }
    }

    [Fact]
    public void an_unknown_keyboard_layout_kills_the_keyboard_and_a_known_one_brings_it_back()
    {
        var player = players.getFirstPlayer();
        player.setKeyboard();
        Input.Send(Key.A, true);
        player.inputPlayer.setKeyboardLayout("nothing");
        step();
        Assert.Equal(0, player.getAxisOfAction(ModelControlActionEnum.AXIS_MOVE_X));
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.currentKBLayout = ModelKeyboardLayoutEnum.AZERTY;
        player.UpdateKeyboardMapping();
        step();
        Assert.Equal(-1, player.getAxisOfAction(ModelControlActionEnum.AXIS_MOVE_X));
        Assert.Equal("Z", InputManager.GetKeyForCurrentLayout(Keyboard.W));
    }

    [Fact]
    public void leaving_a_room_closes_the_gaps()
    {
        players.getFirstPlayer().setKeyboard();
        var pad = plugIn();
        players.metaPlayers[2].SetOnlinePlayer("X", 7, 0, 50, true);
        players.metaPlayers[3].setController(pad.Id);
        players.FillGapsInPlayerList();
        Assert.Equal(["Local", "Online", "Local", "None"], players.metaPlayers.toArray().Select(slot => slot.modelPlayerType.id));
        Assert.Equal(7ul, players.metaPlayers[1].clientId);
        Assert.Equal(pad.Id, players.metaPlayers[2].getControllerId());
    }

    [Fact]
    public void a_peer_cannot_bring_more_players_than_there_are_slots()
    {
        players.AddClientPlayer(new MultiplayerClient { clientId = 9, numPlayers = int.MaxValue, playerName = "Crowd" });
        Assert.Equal(3, players.getNumOnlinePlayers());
        Assert.Equal("Crowd (3)", players.metaPlayers[3].playerName);
        players.UpdateFromMemberList([new("player9", 9, 0), new("player2", 9, 0)], [new() { clientId = 9, playerName = "Crowd" }]);
        Assert.Equal(1, players.getNumOnlinePlayers());
    }

    [Fact]
    public void the_room_decides_who_sits_where()
    {
        players.getFirstPlayer().setKeyboard();
        players.AddOnlineInfosToLocalPlayers("Me", 1);
        players.UpdateFromMemberList([new("player1", 2, 0), new("player2", 1, 0)], [new() { clientId = 2, playerName = "Host" }]);
        Assert.True(players.metaPlayers[0].modelPlayerType.isOnline());
        Assert.True(players.metaPlayers[1].hasKeyboard());
        Assert.Equal("Me", players.metaPlayers[1].playerName);
    }

    [Fact]
    public void whoever_loses_the_pad_while_a_room_is_found_has_a_place_in_it()
    {
        var pad = sitDown();
        unplug(pad);
        _ = new MultiplayerRoom(new(), SocketMatchmaker.Instance);
        players.AddOnlineInfosToLocalPlayers("Me", 1);
        players.UpdateFromMemberList([new("player1", 2, 0), new("player2", 1, 0)], [new() { clientId = 2, playerName = "Host" }]);
        step();
        Assert.Equal("- 1 - -", seats(plugInAgain(pad)));
    }

    /// <summary>Somebody has looked into a room with the mouse, and takes up the pad in the next song: still one player.</summary>
    [Fact]
    public void a_keyboard_that_has_only_opened_the_menu_makes_way_for_a_pad_also_after_a_room()
    {
        var pad = plugIn();
        Input.Send(Key.F, true);
        step();
        Assert.Equal("K - - -", seats(pad));
        players.AddOnlineInfosToLocalPlayers("Me", 1);
        players.UpdateFromMemberList([new("player1", 2, 0), new("player2", 1, 0)], [new() { clientId = 2, playerName = "Host" }]);
        players.ClearOnlineInformation();
        players.FillGapsInPlayerList();
        join(pad);
        Assert.Equal("1 - - -", seats(pad));
    }

    [Fact]
    public void rumble_needs_a_pad_and_the_option()
    {
        var pad = sitDown();
        players.getFirstPlayer().RumbleController(1.7f, 0.5f);
        Assert.Equal((1f, 1f, 0.5f), pad.LastRumble);
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.rumbleEnabled = false;
        players.getFirstPlayer().RumbleController(0.2f, 0.1f);
        Assert.Equal((1f, 1f, 0.5f), pad.LastRumble);
    }
}
