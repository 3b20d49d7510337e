/*
 * Builds the two screens that list rooms, and the panels that slide in over them to name, create
 * or enter one. Community and Content lay the ground first, then the header, the rows and the
 * create card, then the covers for waiting, so that what is put later lies over what came before.
 * Community also has the field for a code, and puts its two panels last, above even the covers.
 * Name builds a panel that stands alone. Panels go through drawPanel, which gives their parts one
 * entrance, and their fields through drawEntry, which shares its holes for letters with the code
 * field.
 */
using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>
/// Rooms to play in, over the challenge menu: ten holes for the letters of a code, a row for each room near by, and the largest card, with four
/// holes for friends, for a room of one's own.
/// </summary>
static class RoomsArt
{
    const int FRAMES = 93, OPEN = 92, PLAYERS = 4, LETTERS = 10;
    /// <summary>
    /// Words begin at LEFT, and the cards behind them reach MARGIN further out: 64 - 28 = 36 is the
    /// left edge of the search field, the rows and the empty frames. With WIDTH they end at 36 +
    /// 776 = 812, short of the create card at 893.
    /// </summary>
    const float LEFT = 64, MARGIN = 28, WIDTH = 776, ROW = 52, FIRST_ROW = 262, FLOOR = 636;
    public const float PANEL_X = 300, PANEL_Y = 130;
    const float PANEL = 1020, FIELD_WIDTH = 884, FIELD_HEIGHT = 88, LABEL = 270;
    /// <summary>
    /// Ground, header, rows and create card share this one stay and so keep time with each other;
    /// only their order differs. Its last number is the length of both screens, so it has to follow
    /// FRAMES.
    /// </summary>
    static readonly Stay STAY = new(OPEN, OPEN, FRAMES);

    public static Symbol Community(Document book)
    {
        var rooms = book.Symbol("ROOMS", FRAMES);
        drawGround(book, rooms);
        var search = book.Symbol("ROOMS_SEARCH");
        search.Put(drawCode(book), "mcSearchTxt");
        search.Put(drawSigns(book), "mcSearchState").At(WIDTH - 44, 30);
        rooms.Put(search, "viewCommunitySearch").At(LEFT - MARGIN, 36).Comes(STAY, 0, -260, 6);
        rooms.Put(drawHeader(book), "communityRoomListHeaderMc").At(LEFT, 222).Comes(STAY, -900, order: 8);
        var row = drawRow(book);
        // Seven rows fit under the search field: the last is centred at 262 + 6 * 52 = 574, above
        // the floor at 636.
        rooms.Put(drawRows(book, "ROOMS_LIST", row, 7), "communityRoomListMc").At(LEFT, FIRST_ROW).Comes(STAY, -900, order: 10);
        // Lies in the same place as the list and moves with the same order, so either of them can
        // be the one that is seen.
        rooms.Put(drawNobody(book), "emptyMc").At(LEFT - MARGIN, FIRST_ROW - 16).Comes(STAY, -900, order: 10);
        rooms.Put(drawCreate(book), "createBtn").At(893, 318).Comes(STAY, 460, order: 8);
        putWaiting(book, rooms);
        rooms.Put(drawCreatePanel(book), "mcCreateRoom").At(PANEL_X, 20);
        rooms.Put(drawPasswordPanel(book), "mcEnterPassword").At(PANEL_X, PANEL_Y);
        return rooms;
    }

    /// <summary>Rooms of one kind: no codes, no locks, and one row more.</summary>
    public static Symbol Content(Document book)
    {
        var rooms = book.Symbol("PLAIN_ROOMS", FRAMES);
        drawGround(book, rooms);
        rooms.Put(drawHeader(book), "roomListHeaderMc").At(LEFT, 80).Comes(STAY, -900, order: 6);
        var row = book.RowButton("PLAIN_ROOM", -MARGIN, WIDTH, ROW - 8);
        var name = book.Symbol("PLAIN_ROOM_NAME");
        // The words have no colour of their own to keep: the part around them is cream at rest and
        // ink when it reacts, as the star beside it is.
        name.Words("roomNameTxt", 0, 0, 28, 360, 0);
        row.Put(name, "contentMc").Colour(Cream).Reacts(0, 5, Ink);
        row.Put(drawDifficulty(book), "roomDiffMc").At(403, 0).Colour(Cream).Reacts(0, 5, Ink);
        rooms.Put(drawRows(book, "PLAIN_LIST", row, 8), "roomListMc").At(LEFT, 140).Comes(STAY, -900, order: 8);
        rooms.Put(drawCreate(book), "createBtn").At(893, 318).Comes(STAY, 460, order: 8);
        putWaiting(book, rooms);
        return rooms;
    }

    /// <summary>
    /// The card starts 20 outside the screen at the left and the top, so its lower edge is at
    /// FLOOR: -20 + 636 + 20 = 636.
    /// </summary>
    static void drawGround(Document book, Symbol rooms) =>
        rooms.Put(book.Card(1320, FLOOR + 20, new Stock(Ground, Ink, 0), Corner.None)).At(-20, -20).Comes(STAY, 1340);

    /// <summary>First the network, then a room: while there is nothing to choose.</summary>
    static void putWaiting(Document book, Symbol rooms)
    {
        rooms.Put(book.Once("ROOMS_LOADING", loading => loading.Stop(1, 2), 2), "loadingMc");
        rooms.Put(book.States("ROOMS_WAITING", 2, waiting =>
        {
            // As large and in the same place as the ground, so from frame 2 it hides the whole
            // list; frame 1 shows nothing.
            waiting.Put(book.Card(1320, FLOOR + 20, new Stock(Ground, Ink, 0), Corner.None)).At(-20, -20).From(2);
            waiting.Put(ConnectingArt.Waits(book)).From(2);
            // Scaled to nothing on frame 1 rather than left out of it, so the named text is there
            // on both frames.
            waiting.Words("headerTxt", LEFT, 112, 84, 1100).Scale(0).Hold(2).Scale(1);
        }), "loadingWithBackMc");
    }

    /// <summary>Nothing, a letter, a secret one, and where the next one goes: for keys, and for pads, which turn it up and down.</summary>
    static Symbol drawHole(Document book, float width, float height) => book.States($"LETTER_{width}", 5, hole =>
    {
        // The id holds the width alone, so holes of one width must also be of one height.
        const float rim = 3, thick = 5;
        // The face is shorter by its thickness and raised by half of it, which leaves an even rim.
        // A hole 74 high reaches from -37 to 37; its face is 63 high, from -34 to 29, and the edge
        // of 5 below ends at 34.
        var face = Outline.Card(width - 2 * rim, height - 2 * rim - thick, 0, width * 0.24f, 0, 0).At(0, -thick / 2);
        hole.Put(new Sketch(Outline.Card(width, height, 0, width * 0.26f, 0, 0), Ink));
        hole.Put(new Sketch().Card(face, Cream, CreamEdge, thick)).During(2, 3);
        hole.Put(new Sketch(Outline.Circle(width * 0.14f), Ink)).At(0, -thick / 2).During(3, 3);
        hole.Put(new Sketch(Outline.Bar(-width * 0.3f, height * 0.28f, width * 0.6f, 5), Stock.Mint.Face)).During(4, 4);
        float tip = height * 0.45f, foot = height * 0.33f;
        hole.Put(new Sketch(Outline.Polygon(0, -tip, 9, -foot, -9, -foot), Stock.Mint.Face).Fill(Outline.Polygon(0, tip, -9, foot, 9, foot), Stock.Mint.Face))
            .During(5, 5);
        // On frames 4 and 5 there is no cream face under the text, and ink on the ink hole could
        // not be seen, so it turns cream there.
        hole.Words("txt", 0, -thick / 2 - 1, height * 0.66f, width + 8, Ink, "c").Hold(4).Colour(Cream);
    });

    /// <summary>Rests, is chosen, is written in: dark, and then bright.</summary>
    static Symbol drawField(Document book, string id, float width, float height, string says, float x, float y, float room, float size)
    {
        var field = book.Symbol(id, 3).Stop(1, 2, 3);
        field.Put(book.Card(width, height, Stock.Dark)).During(1, 1);
        field.Put(book.Card(width, height, Stock.Bright with { Thickness = 6 })).During(2, 3);
        // An empty label puts no text at all. Elsewhere it turns to ink on frame 2, together with
        // the bright card.
        if (says != "") field.Words(says, x, y, size, room).Hold(2).Colour(Ink);
        return field;
    }

    /// <summary>
    /// Places the holes by their centres, in groups of three, three and four, with gap between the
    /// groups. The code field has x 58, pitch 66 and gap 32: the groups start at 58, 288 and 518,
    /// and the last hole is at 716. Without a gap the row is even.
    /// </summary>
    static void putLetters(Symbol field, Symbol hole, float x, float y, float pitch, float gap = 0)
    {
        for (var i = 0; i < LETTERS; i++) field.Put(hole, $"char{i}Mc").At(x + i * pitch + (i < 3 ? 0 : i < 6 ? gap : 2 * gap), y);
    }

    static Symbol drawCode(Document book)
    {
        var code = drawField(book, "ROOMS_CODE", WIDTH, 146, "labelTxt", MARGIN, 30, WIDTH - 120, 26);
        putLetters(code, drawHole(book, 60, 74), MARGIN + 30, 94, 66, 32);
        return code;
    }

    /// <summary>
    /// Labels that stand below each other on the create panel. They are measured together, so a
    /// change to one text can change the size of all.
    /// </summary>
    static readonly string[] FIELDS = ["AUTO_ROOM_NAME", "AUTO_PASSWORD", "AUTO_CONFIRM_PASSWORD"];

    static Symbol drawEntry(Document book, string id, string says)
    {
        // The smallest of the three fitting sizes serves each entry, so that a long translation of
        // one label does not leave it smaller than its neighbours.
        var field = drawField(
            book, id, FIELD_WIDTH, FIELD_HEIGHT, says, MARGIN, FIELD_HEIGHT / 2, LABEL, FIELDS.Min(field => Wording.Fitting(field, 24, LABEL)));
        // With a label the holes begin after its column, at 28 + 270 + 32 = 330, and the last is
        // centred at 825, inside the 884 of the field. Without one they begin at 53, which puts
        // the edge of the first hole near the margin.
        putLetters(field, drawHole(book, 49, 62), MARGIN + (says == "" ? 25 : LABEL + 32), FIELD_HEIGHT / 2, 55);
        return field;
    }

    /// <summary>A glass while one may look, a cross while one writes.</summary>
    static Symbol drawSigns(Document book)
    {
        var signs = book.Symbol("ROOMS_SIGNS");
        foreach (var name in new[] { "btn_Search", "btn_SearchClose" })
        {
            var sign = book.Symbol("ROOMS_" + name, Symbol.BUTTON_FRAMES).Button();
            // Takes exactly two points, as four numbers; fewer would fail on the index.
            VectorPath line(params float[] points) => new VectorPath().MoveTo(points[0], points[1]).LineTo(points[2], points[3]);
            var sketch = name == "btn_Search"
                ? new Sketch().Line(Outline.Circle(9).At(-3, -3), Cream, 5, false).Line(line(4, 4, 12, 12), Cream, 6, false)
                : new Sketch().Line(line(-9, -9, 9, 9), Cream, 6, false).Line(line(9, -9, -9, 9), Cream, 6, false);
            sign.Put(sketch).Reacts(0, 3, Ink);
            signs.Put(sign, name);
        }
        return signs;
    }

    static Symbol drawHeader(Document book) => book.Once("ROOMS_HEADER", header =>
    {
        header.Words("AUTO_ROOMS_NEAR", 0, 0, 26, 560, Mist);
        // Aligned to the right at 720, where the lines between the rows end.
        header.Words("numRoomTxt", 720, 0, 26, 120, Mist, "r");
    });

    /// <summary>
    /// Puts the same row symbol count times, named from room1Btn upwards, one ROW apart. The
    /// buttons are 8 lower than ROW, which leaves room for the line between them.
    /// </summary>
    static Symbol drawRows(Document book, string id, Symbol row, int count)
    {
        var list = book.Symbol(id);
        for (var i = 0; i < count; i++)
        {
            list.Put(new Sketch(Outline.Bar(0, ROW / 2 - 3, 720, 3), Layer1)).At(0, i * ROW);
            list.Put(row, $"room{i + 1}Btn").At(0, i * ROW);
        }
        return list;
    }

    static Symbol drawRow(Document book)
    {
        var row = book.RowButton("ROOMS_ROW", -MARGIN, WIDTH, ROW - 8);
        row.Label("roomNameTxt", 0, 28, 360, 5);
        // where nobody gets in, all is quiet, and the reason stands in the place of the seats
        row.Label("roomNameClosedTxt", 0, 28, 360, 5, colour: Pale);
        string[] reasons = ["AUTO_ROOM_FULL", "AUTO_OTHER_VERSION"];
        // Both reasons get the size of the one that is harder to fit, so rows that are closed for
        // different reasons look alike.
        var size = reasons.Min(reason => Wording.Fitting(reason, 24, 250));
        foreach (var reason in reasons) row.Words(reason, 632, 0, size, 250, Pale, "r").Reacts(0, 5, Ink);
        row.Put(drawDifficulty(book), "roomDiffMc").At(403, 0).Colour(Cream).Reacts(0, 5, Ink);
        var bow = Outline.Ring(10, 6);
        row.Put(book.Once("LOCK_BOW", sign => sign.Put(new Sketch(bow, Stock.Mint.Face))), "TopLock").At(460, -6).Reacts(0, 5, Ink);
        row.Put(book.Once("LOCK_BODY", sign => sign.Put(new Sketch(Outline.Box(24, 17).Soft(3), Stock.Mint.Face).Fill(Outline.Circle(3), Ink))), "BotLock")
            .At(460, 5).Reacts(0, 5, Ink);
        // One frame more than there are players, as a room may have no one in it: frame n shows n
        // - 1 seats taken. On frame 3 the seats 1 and 2 are coloured, and 3 and 4 are still empty
        // shapes.
        var seats = book.States("ROOMS_SEATS", PLAYERS + 1, symbol =>
        {
            for (var player = 1; player <= PLAYERS; player++)
            {
                var seat = Outline.Player(player, 12);
                symbol.Put(new Sketch(seat, Layer2)).At((player - 1) * 33, 0).Until(player);
                symbol.Put(new Sketch(seat, Palette.Player[player]).Line(seat, Ink, 2)).At((player - 1) * 33, 0).From(player + 1);
            }
        });
        row.Put(seats, "seatsMc").At(520, 0).Reacts(0, 5);
        row.Label("numPlayerTxt", 650, 26, 70, 5);
        row.Label("numPlayerFullTxt", 650, 26, 70, 5, colour: Pale);
        return row;
    }

    /// <summary>
    /// Frame 1 is empty and frame 2 has the star, so an ordinary room needs no sign of its own.
    /// </summary>
    static Symbol drawDifficulty(Document book) =>
        book.States("ROOMS_HARD", 2, symbol => symbol.Put(new Sketch(Outline.Star(10, 12, 9), Cream)).From(2));

    /// <summary>An invitation instead of seven empty rows.</summary>
    static Symbol drawNobody(Document book) => book.Once("ROOMS_EMPTY", empty =>
    {
        const float height = 170;
        var frame = new Sketch().Add(new VectorShape(Outline.Bar(2, 2, WIDTH - 4, height - 4)) { Stroke = Layer2, StrokeWidth = 4, DashOn = 16, DashOff = 12 });
        empty.Put(frame);
        empty.Put(frame).At(0, height + 16);
        empty.Words("txt", MARGIN, height / 2, 34, WIDTH - 2 * MARGIN, lines: 2);
        // The pieces stand in the lower frame and start to hop 6 frames apart, at 7, 13, 19 and
        // 25, so that they follow one another.
        for (var player = 1; player <= PLAYERS; player++)
            empty.Put(book.Player(player, 30)).At(MARGIN + 50 + (player - 1) * 86, height * 1.5f + 26).Hops(1 + player * 6, 30).To(80);
    }, 80);

    static Symbol drawCreate(Document book) => book.Once("ROOMS_CREATE", card =>
    {
        // The lower plate is set down by edge, and the face, its holes and the label are given the
        // same number to react with. Change it here and they stay together.
        const float width = 440, height = 540, edge = 8;
        card.Button();
        card.Put(book.Card(width, height, Stock.Dark, Corner.None)).At(0, -height / 2).Idle();
        card.Put(book.Card(width, height, Stock.Bright.Below, Corner.None)).At(0, edge - height / 2).Chosen();
        card.Put(book.Card(width, height, Stock.Bright.Bare, Corner.None)).At(0, -height / 2).Reacts(0, edge).Chosen();
        for (var player = 1; player <= PLAYERS; player++)
        {
            // Two by two: the remainder picks the column and the whole division the row. Players 1
            // and 2 are at x 124 and 320 in the upper row, 3 and 4 below them. The division has to
            // stay one of integers, or the rows would become slanted.
            float x = 124 + (player - 1) % 2 * 196, y = -132 + (player - 1) / 2 * 192;
            var seat = Outline.Player(player, 76);
            card.Put(Cards.Hole(seat, 8, Ink)).At(x, y).Idle();
            card.Put(Cards.Hole(seat, 8)).At(x, y).Reacts(0, edge).Chosen();
        }
        card.Label("AUTO_CREATE_ROOM", 40, 44, 320, edge, 204);
    }, Symbol.BUTTON_FRAMES);

    /// <summary>
    /// Makes a panel whose card is its first part, lets draw add the rest, and then has all of it
    /// come in together. What draw puts in needs no entrance of its own, but must be put directly
    /// on the panel before draw returns.
    /// </summary>
    static Symbol drawPanel(Document book, string id, int frames, int active, float height, Action<Symbol> draw)
    {
        var card = book.Symbol(id + "_CARD");
        card.Put(book.Card(PANEL, height, Stock.Low, Corner.TopLeft));
        var panel = book.Symbol(id, frames);
        var stay = new Stay(active, active + 1, frames);
        panel.Put(card).Comes(stay, PANEL);
        draw(panel);
        // The card already has its entrance and is skipped; a second part put before draw is
        // called would not be.
        foreach (var part in panel.Parts.Skip(1)) part.Comes(stay, PANEL);
        return panel;
    }

    static Symbol drawCreatePanel(Document book) => drawPanel(book, "ROOMS_CREATE_PANEL", 58, 43, 596, panel =>
    {
        panel.Words("AUTO_CREATE_ROOM", 56, 62, 54, 860);
        panel.Put(drawEntry(book, "ROOMS_NAME", "AUTO_ROOM_NAME"), "mcRoomNameTxt").At(MARGIN, 116);
        var box = book.Symbol("ROOMS_PRIVATE");
        foreach (var (name, isOn) in new[] { ("btn_CheckOff", false), ("btn_CheckOn", true) })
        {
            var button = book.RowButton("ROOMS_" + name, 0, FIELD_WIDTH, 64);
            // Uses the size of the field labels, so that this line matches the entries above and
            // below it.
            button.Label("AUTO_PRIVATE", MARGIN, FIELDS.Min(field => Wording.Fitting(field, 24, LABEL)), LABEL, 5);
            button.Put(isOn ? Controls.Ticked(36) : Controls.Unticked(36)).At(MARGIN + LABEL + 32, 0).Reacts(0, 5);
            box.Put(button, name);
        }
        panel.Put(box, "checkBoxMc").At(MARGIN, 252);
        // Frame 1 hides both entries and frame 2 shows them. They stand 100 apart, so the second
        // ends at 298 + 100 + 88 = 486, above the button, which is centred at 540.
        var secret = book.States("ROOMS_PASSWORDS", 2, both =>
        {
            both.Put(drawEntry(book, "ROOMS_PASSWORD", "AUTO_PASSWORD"), "mcPasswordTxt").Scale(0).Hold(2).Scale(1);
            both.Put(drawEntry(book, "ROOMS_CONFIRM", "AUTO_CONFIRM_PASSWORD"), "mcConfirmPasswordTxt").At(0, FIELD_HEIGHT + 12).Scale(0).Hold(2).Scale(1);
        });
        panel.Put(secret, "passwordMc").At(MARGIN, 298);
        var create = book.PlateButton("ROOMS_OPEN", 330, 72);
        create.Label("AUTO_CREATE_2", 36, 40, 270, 8);
        panel.Put(create, "btn_CreateRoom").At(MARGIN, 540);
    });

    static Symbol drawPasswordPanel(Document book) =>
        drawAsking(book, "ROOMS_PASSWORD_PANEL", "mcPasswordTxt", "AUTO_PASSWORD", "joinBtn", "AUTO_JOIN_1", panel =>
        {
            panel.Put(book.Once("ROOMS_PASSWORD_FOR", header => header.Words("txt", 0, 0, 44, 880)), "headerMc").At(56, 72);
            // Stands between the field, which ends at 136 + 88 = 224, and the button, whose upper
            // edge is at 336 - 36 = 300.
            panel.Put(book.Once("ROOMS_ANSWER", answer => answer.Words("txt", 0, 0, 28, 860, Stock.Mint.Face)), "answerMc").At(56, 260);
        });

    /// <summary>Before the first room of all.</summary>
    public static Symbol Name(Document book) => drawAsking(book, "ROOMS_NAME_PANEL", "mcNameTxt", "", "okBtn", "AUTO_ACCEPT_0", panel =>
        panel.Words("AUTO_YOUR_NAME", 56, 72, 44, 880));

    /// <summary>One field, and a button below it.</summary>
    static Symbol drawAsking(Document book, string id, string field, string label, string button, string says, Action<Symbol> draw) =>
        drawPanel(book, id, 57, 37, 400, panel =>
        {
            // The ids of the field and the button are made from the panel's id, so each panel that
            // asks needs an id of its own.
            panel.Put(drawEntry(book, id + "_FIELD", label), field).At(MARGIN, 136);
            var go = book.PlateButton(id + "_GO", 330, 72);
            go.Label(says, 36, 40, 270, 8);
            panel.Put(go, button).At(MARGIN, 336);
            draw(panel);
        });
}
