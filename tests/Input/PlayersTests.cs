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
        Assert.Null(players.seatWhoeverPresses());
        Input.Send(Key.F, true);
        step();
        Assert.True(players.seatWhoeverPresses()?.hasKeyboard());
    }

    [Fact]
    public void a_pad_that_goes_before_its_press_is_answered_leaves_the_place_free()
    {
        var pad = plugIn();
        press(pad, PadButton.Start);
        players.seatWhoeverChooses();
        unplug(pad);
        players.seatWhoeverChooses();
        Assert.Equal("- - - -", seats());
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

    /// <summary>In a song the first hero would stand idle; on a ride there is none.</summary>
    [Theory]
    [InlineData(false, "2 - - -")]
    [InlineData(true, "- 2 - -")]
    public void when_all_have_gone_whoever_is_back_first_plays(bool isRide, string expected)
    {
        Pad first = sitDown(), second = sitDown();
        unplug(first, second);
        second = plugInAgain(second);
        press(second, PadButton.West);
        Assert.True(isRide ? players.seatWhoeverLeads() : players.seatWhoeverBegins());
        Assert.Equal(expected, seats(first, second));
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
