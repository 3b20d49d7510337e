/*
 * Builds the panel of the controls from three parts, one above the other: the button to reassign,
 * the picture of the device, and the row for playing with one hand. drawPicture makes a timeline
 * with a frame for each device; on frame 9 it shows keys, and on the others the pad from drawPad.
 * drawHalves adds the pictures and words for either hand below the one-hand row. The sizes and
 * columns of the rows come from OptionsArt and SettingsArt, so the panel lines up with them.
 */
using static Qvx.Assets.OptionsArt;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The panel of the controls: what one holds in one's hands, and what each part of it does.</summary>
static class ControlsArt
{
    /// <summary>The picture has a frame for each device; all but this one show a pad.</summary>
    const int DEVICES = 11, KEYBOARD = 9;
    const float TOP_Y = 64, LAYOUT_Y = 134, PICTURE_Y = 330, HAND_Y = 530;

    public static void Draw(Document book)
    {
        var panel = book.Symbol(UI_OPTIONS_CONTROLS_SIMPLE_ANIM);
        var assign = book.PlateButton("CONTROLS_ASSIGN", 480, 52);
        assign.Label("AUTO_REASSIGN_CONTROLLERS", 28, 26, 430, 8);
        panel.Put(assign, "changeGripBtn").At(LABEL_X, TOP_Y);
        panel.Put(drawPicture(book), "controlMc");
        panel.Places("disclaimerMc");

        var hand = book.Symbol("CONTROLS_ONE_HAND");
        var row = SettingsArt.Row(book, "CONTROLS_ONE_HAND_ROW", 44);
        // The row itself is placed at LABEL_X, so that is taken off to bring the tick to MIDDLE on
        // the panel.
        row.Put(book.Tick(32), "checkboxMc").At(MIDDLE - LABEL_X, 0);
        hand.Put(row, "oneHandModeBtn").At(LABEL_X, 0);
        drawHalves(book, hand);
        panel.Put(hand, "oneHandModeMc").At(0, HAND_Y);
    }

    /// <summary>Either hand has a stick, the press on it, and a shoulder. The left one goes back by it, too.</summary>
    static void drawHalves(Document book, Symbol hand)
    {
        // Each group holds the left picture, the right one 44 further, and its word 28 after that.
        // A word of 92 ends 164 into the group, 32 before the next one starts.
        const float SIZE = 0.8f, STEP = 44, GROUP = 196, ROOM = 92, Y = 60;
        var words = book.Symbol("CONTROLS_ONE_HAND_WORDS");
        (string Word, string Name, Symbol Left, Symbol Right)[] parts =
        [
            ("AUTO_MOVE_0", "Stick", stick(book, false), stick(book, false)), ("AUTO_ACCEPT_0", "StickClick", stick(book, true), stick(book, true)),
            ("AUTO_DASH_0", "Trigger", book.Glyph(Press.Left), book.Glyph(Press.Right)),
        ];
        for (var i = 0; i < parts.Length; i++)
        {
            var x = LABEL_X + 24 + i * GROUP;
            hand.Put(parts[i].Left, $"l{parts[i].Name}Mc").At(x, Y).Scale(SIZE);
            hand.Put(parts[i].Right, $"r{parts[i].Name}Mc").At(x + STEP, Y).Scale(SIZE);
            words.Words(parts[i].Word, x + STEP + 28, Y, 20, ROOM);
        }
        // The fourth group has one picture only, as just the left hand goes back. It belongs to
        // the words and has no name of its own.
        words.Put(Prompts.LeftSide(true)).At(LABEL_X + 24 + 3 * GROUP, Y).Scale(SIZE);
        words.Words("AUTO_BACK_0", LABEL_X + 52 + 3 * GROUP, Y, 20, ROOM);
        hand.Put(words, "wordsMc");
    }

    /// <summary>
    /// The name holds isPressed, so the plain and the pressed stick are two symbols; without it
    /// they would share one.
    /// </summary>
    static Symbol stick(Document book, bool isPressed) =>
        book.Once($"GLYPH_STICK_{isPressed}", stick => stick.Stop(1).Put(Prompts.Stick(isPressed)), ViewButtonTuto.ONE_HAND);

    static Symbol drawPicture(Document book)
    {
        var picture = book.Symbol("CONTROLS_PICTURE", DEVICES).Stop(1);
        // Hides a piece by scale 0 on all frames but 9. It stays on the timeline throughout, where
        // the pad is really taken off.
        Piece keyboard(Piece piece) => piece.Scale(0).Hold(KEYBOARD).Scale(1).Hold(KEYBOARD + 1).Scale(0);

        var layout = SettingsArt.Row(book, "CONTROLS_LAYOUT_ROW", 36, SettingsArt.BESIDE_CHOICE);
        SettingsArt.Choose(layout);
        keyboard(picture.Put(layout, "layoutBtn").At(LABEL_X, LAYOUT_Y));

        var keys = book.Symbol("CONTROLS_KEYS");
        // The first word stands at 709, halfway between the letters around 612 and the arrows
        // around 806, as it speaks for both.
        foreach (var (name, x) in new[] { ("AUTO_MOVE_0", 709f), ("AUTO_DASH_0", 1008f), ("AUTO_PAUSE_1", 1168f) })
            keys.Words(name, x, 78, 26, 170, Mist, "c");
        // letters or arrows, as one likes
        foreach (var (x, y, turn) in new[] { (806, -28, -90), (748, 20, 180), (806, 20, 90), (864, 20, 0) })
            keys.Put(Prompts.Cap(52).Fill(Outline.Polygon(-6, -9, 9, 0, -6, 9).At(0, -4, turn), Ink)).At(x, y);
        keys.Put(Prompts.Cap(110)).At(975, 20);
        keys.Put(book.Key(Press.Accept)).At(1066, 20);
        keys.Put(Prompts.Cap(64)).At(1168, 20);
        keys.Words("escTxt", 1168, 17, 20, 60, Ink, "c", text: "esc");
        keys.Words("AUTO_OPTIONS_1", 846, 160, 26, 240);
        keys.Words("AUTO_LEAVE_0", 594, 160, 26, 150);
        keyboard(picture.Put(keys).At(0, PICTURE_Y - 70));
        // These are separate pieces, not part of the keys symbol, so each can be reached by name,
        // such as wKeyMc. They repeat its offset of PICTURE_Y - 70 to stay in line with it, and
        // must move when it moves.
        foreach (var (letter, x, y) in new[] { ('W', 612f, -28f), ('A', 554f, 20f), ('S', 612f, 20f), ('D', 670f, 20f), ('C', 554f, 160f), ('O', 806f, 160f) })
        {
            var cap = book.Symbol($"CONTROLS_KEY_{letter}");
            cap.Put(Prompts.Cap(52));
            cap.Words("keyTxt", 0, -3, 20, 52, Ink, "c", text: letter.ToString());
            keyboard(picture.Put(cap, char.ToLowerInvariant(letter) + "KeyMc").At(x, PICTURE_Y - 70 + y));
        }

        var pad = drawPad(book);
        // Put twice, up to frame 8 and again from 10, which leaves frame 9 to the keys.
        picture.Put(pad).Until(KEYBOARD - 1).At(MIDDLE - 60, PICTURE_Y - 20);
        picture.Put(pad).From(KEYBOARD + 1).At(MIDDLE - 60, PICTURE_Y - 20);
        return picture;
    }

    /// <summary>A pad that any family would know, and lines from its parts to what they do.</summary>
    static Symbol drawPad(Document book) => book.Once("CONTROLS_PAD", pad =>
    {
        var sketch = new Sketch();
        foreach (var side in new[] { -1, 1 }) sketch.Fill(Outline.Card(110, 50, 24, 24, 0, 0).At(side * 110, -104), Mist);
        sketch.Card(Outline.Card(380, 200, 90, 90, 96, 96), Cream, CreamEdge, 14);
        // the stick, four buttons, and the one for a pause
        sketch.Fill(Outline.Circle(46).At(-106, -10), CreamEdge).Fill(Outline.Circle(32).At(-106, -14), Ink);
        // The remainder keeps its sign in C#, so i from 0 to 3 gives left, up, right and down: for
        // i = 0 the steps are -1 and 0, for i = 3 they are 0 and 1.
        for (var i = 0; i < 4; i++) sketch.Fill(Outline.Circle(17).At(106 + (i - 1) % 2 * 34, -10 + (i - 2) % 2 * 34), Ink);
        sketch.Fill(Outline.Box(40, 14).Soft(6).At(0, -40), Ink);
        pad.Put(sketch);
        foreach (var (name, x, y, fromY) in new[] { ("AUTO_MOVE_0", -106f, 170f, 40f), ("AUTO_DASH_0", 106f, 170f, 50f), ("AUTO_PAUSE_1", 0f, -190f, -48f) })
        {
            var up = y < 0 ? 22 : -22;
            pad.Put(new Sketch().Line(new VectorPath().MoveTo(x, fromY).LineTo(x, y + up), Mist, 4, false));
            pad.Words(name, x, y, 28, 240, Cream, "c");
        }
    });
}
