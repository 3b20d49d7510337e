/*
 * Checks the shared parts of the screens, such as menus, popups, button prompts and cursors, on
 * art drawn by the constructor. Choice is a three-row menu whose actions append to log, and the
 * popups' callbacks append to it too, so one string tells what was answered and in which order.
 * Popups need time: a test runs OPENS steps before it presses for an answer and CLOSES steps
 * before it looks for the callback.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Ui;

public class KitTests : ScreenStage
{
    const string TEXTS = "headerMc>'headerTxt' contentMc>'msg1Txt' contentMc>'msg2Txt' ";
    const string ANSWERS = "buttonTutoMc:2>acceptGroupMc>okMc:10 buttonTutoMc:2>backGroupMc>backMc:10";
    const int OPENS = 30, CLOSES = 20;

    string log = "";

    public KitTests() => draw(
        (UI_PAUSENEW_ANIM, 1, "[oneBtn] [twoBtn] [threeBtn]"),
        (UI_POPUPNEW_ANIM, 50, TEXTS + ANSWERS),
        (UI_POPUPOKONLY_ANIM, 50, TEXTS + "[buttonTutoMc]>okMc:9"),
        (UI_POPUPNEWCONTROLLER_ANIM, 50, "'headerTxt' 'msg1Txt' 'msg2Txt' buttonTutoMc:2>backMc:9"),
        (FX_UI_CURSOR_ANIM, 1, "heroMc trailMc"));

    class Choice : UIBase
    {
        public readonly Menu menu;

        public Choice(KitTests test) : base(UI_PAUSENEW_ANIM) => menu = new Menu(this)
        {
            { "oneBtn", () => test.log += " 1" },
            { "twoBtn", () => test.log += " 2" },
            { "threeBtn", () => test.log += " 3" },
        };
    }

    [Fact]
    public void Keys_choose_and_press_and_go_round_while_the_game_stands_still()
    {
        var screen = new Choice(this) { menu = { onBack = () => log += " back" } };
        run(1);
        Assert.Equal(0, screen.menu.index);
        // From row 0: Space logs 1, Up goes round to row 2 and Space logs 3, two Downs go round
        // through row 0 to row 1 where Space logs 2, then Escape calls onBack.
        foreach (var key in new[] { Key.Space, Key.Up, Key.Space, Key.Down, Key.Down, Key.Space, Key.Escape }) press(key);
        Assert.Equal(" 1 3 2 back", log);
        // held it waits, then it runs
        press(Key.Down, 30);
        Assert.Equal(2, screen.menu.index);
        // One step down from row 2 would end on row 0; row 1 shows that the held key has repeated.
        press(Key.Down, 40);
        Assert.Equal(1, screen.menu.index);
    }

    [Fact]
    public void The_pointer_chooses_and_presses()
    {
        var screen = new Choice(this);
        // The rows lie 100 apart, so y 220 is row 2, 120 row 1 and 20 row 0.
        point(50, 220);
        Assert.Equal(2, screen.menu.index);
        click(50, 120);
        Assert.Equal((1, " 2"), (screen.menu.index, log));
        screen.enableInput(false);
        click(50, 20);
        Assert.Equal((1, " 2"), (screen.menu.index, log));
    }

    [Fact]
    public void A_popup_answers_when_it_stands_and_keeps_the_rest_still()
    {
        _ = new Choice(this);
        var popup = UI_PopUpNew.createLeaveStage(new Callback(() => log += " yes"), new Callback(() => log += " no"));
        // Neither the menu beneath nor the popup, still opening, may take this press; the empty
        // log further down proves both.
        press(Key.Space);
        Assert.Equal("LEAVE TRACK", ((TextField)popup.visual!.getChildByPath("headerMc>headerTxt")!).text);
        run(OPENS);
        press(Key.Escape);
        Assert.Equal("", log);
        run(CLOSES);
        Assert.Equal((" no", true), (log, popup.destroyed));
        run(1);
        press(Key.Space);
        Assert.Equal(" no 1", log);
    }

    [Fact]
    public void A_question_in_the_middle_of_a_fight_is_not_answered_by_the_next_dash()
    {
        UI_PopUpNew.createQuitMultiplayer(new Callback(() => log += " yes"), new Callback(() => log += " no"), true);
        // The second Space comes at least 32 steps in, when the popups of the other tests would
        // already answer, and is still ignored.
        foreach (var pause in new[] { 12, 20 })
        {
            run(pause);
            press(Key.Space);
        }
        run(CLOSES);
        Assert.Equal("", log);
        press(Key.Space);
        run(CLOSES);
        Assert.Equal(" yes", log);
    }

    /// <summary>Its prompt and its clicks belong to the piece itself.</summary>
    [Fact]
    public void An_invitation_is_the_same_after_the_room_was_full()
    {
        var lobby = new UIBase(ModelFlashAnimationEnum.UI_MAINMENU_LOBBY);
        var menu = lobby.child("menuBtn")!;
        menu.gotoAndStop(1);
        var invite = lobby.child("menuBtn>inviteMc>okMc");
        menu.gotoAndStop(2);
        run(1);
        // Frame 2 keeps inviteMc and only has its alpha at 0, which is why the same okMc is found
        // again on frame 1.
        Assert.Equal(0, lobby.child("menuBtn>inviteMc")!.alpha);
        menu.gotoAndStop(1);
        run(1);
        Assert.Same(invite, lobby.child("menuBtn>inviteMc>okMc"));
        Assert.Equal(1, lobby.child("menuBtn>inviteMc")!.alpha);
    }

    [Fact]
    public void Only_the_newest_popup_is_answered()
    {
        UI_PopUpNew.createLeaveStage(new Callback(() => log += " leave"), null);
        UI_PopUpNewOkOnly.createQuestionOkOnly("", "", "", new Callback(() => log += " ok"));
        run(OPENS);
        press(Key.Space);
        // The extra step lets the older popup, now in front, take input before Space is pressed
        // again.
        run(CLOSES + 1);
        Assert.Equal(" ok", log);
        press(Key.Space);
        run(CLOSES);
        Assert.Equal(" ok leave", log);
    }

    /// <summary>
    /// Escape refuses and leaves controllerId at -1; another key, here P, accepts and gives the
    /// keyboard's 0.
    /// </summary>
    [Theory]
    [InlineData(true, -1, " no")]
    [InlineData(false, 0, " yes")]
    public void A_new_controller_answers_with_any_button_but_back(bool back, int device, string expected)
    {
        var popup = UI_PopUpNewController.createPressOnNewController(new Callback(() => log += " yes"), new Callback(() => log += " no"));
        run(OPENS);
        press(back ? Key.Escape : Key.P);
        run(CLOSES);
        Assert.Equal((device, expected), (popup.controllerId, log));
    }

    /// <summary>
    /// Row 2 of buttonTutoMc is for pads and row 1 for the keyboard. The PS5 pad is not given to
    /// the first player and still sets the prompt; with a null model an Xbox pad speaks first, then
    /// P on the keyboard has the last word and frame 4 shows.
    /// </summary>
    [Theory]
    [InlineData(PadModel.XboxOne, true, 3, 2)]
    [InlineData(PadModel.Ps4, true, 1, 2)]
    [InlineData(PadModel.Ps5, false, 9, 2)]
    [InlineData(null, false, 4, 1)]
    public void Prompts_show_the_buttons_of_the_device_used_last(PadModel? model, bool isFirst, int glyph, int row)
    {
        var popup = UI_PopUpNew.createLeaveStage(null, null);
        var pad = Input.ConnectScriptedPad(model ?? PadModel.XboxOne);
        run(2);
        if (isFirst) PlayerManager.instance.getFirstPlayer().setController(pad.Id);
        Input.Send(pad, PadButton.North, true);
        run(2);
        if (model == null) press(Key.P);
        Assert.Equal((glyph, row), (popup.child("buttonTutoMc>acceptGroupMc>okMc")!.currentFrame, popup.child("buttonTutoMc")!.currentFrame));
    }

    [Fact]
    public void With_one_hand_mode_on_prompts_show_in_turn_what_either_hand_reaches()
    {
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.oneHandMode = true;
        var glyph = UI_PopUpNew.createLeaveStage(null, null).child("buttonTutoMc>acceptGroupMc>okMc")!;
        Assert.Equal([4], shown());
        var pad = Input.ConnectScriptedPad(PadModel.XboxOne);
        run(2);
        PlayerManager.instance.getFirstPlayer().setController(pad.Id);
        Input.Send(pad, PadButton.North, true);
        run(2);
        Assert.Equal([3, ViewButtonTuto.ONE_HAND], shown());

        // Takes the glyph's frame over 300 steps and keeps the distinct ones in ascending order,
        // so the test need not know when the glyph changes.
        IEnumerable<int> shown() => Enumerable.Range(0, 300).Select(_ =>
        {
            run(1);
            return glyph.currentFrame;
        }).Distinct().Order();
    }

    [Fact]
    public void Cursors_stand_side_by_side_and_the_last_one_has_a_trail()
    {
        var screen = new Choice(this);
        PlayerManager.instance.metaPlayers[2].setController(Input.ConnectScriptedPad().Id);
        var cursors = screen.addComponent(new ViewUICursorDynamicGroup(screen, screen.visual!));
        cursors.refresh();
        cursors.gotoX(100);
        cursors.gotoY(200);
        run(60);
        ViewUICursorDynamic[] all = [cursors.viewPlayer1, cursors.viewPlayer2, cursors.viewPlayer3, cursors.viewPlayer4];
        Assert.Equal([true, false, true, false], all.Select(cursor => cursor.isShown));
        // Players 1 and 3 are shown; the third stands 15 to the left of the first, and only it, as
        // the last, has the trail.
        Assert.Equal([(100, 200), (85, 200)], all.Where(cursor => cursor.isShown).Select(cursor => ((int)cursor.visualRaw!.x, (int)cursor.visualRaw.y)));
        Assert.Equal([false, true], all.Where(cursor => cursor.isShown).Select(cursor => cursor.child("trailMc")!.visible));
        screen.destroy();
        run(60);
        Assert.Empty(UIBase.uiFxManager.actorList);
    }
}
