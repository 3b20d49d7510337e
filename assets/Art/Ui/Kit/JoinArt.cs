using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The panel that says who plays: four holes, and the pieces that have joined. Menus and maps share it.</summary>
static class JoinArt
{
    const int SHOWN = 30, PLAYERS = 4;
    /// <summary>The game stands players this far apart; the panel is enlarged to give them air.</summary>
    const float STEP = 46, ZOOM = 1.5f;
    const float RADIUS = 26, LEFT = 24;

    /// <summary>Its origin is the left end, halfway down.</summary>
    public static Piece PutJoin(this Symbol on, float x, float y) => on.Put(on.Document.join(), "multiplayersMc").At(x, y).Scale(ZOOM);

    static Symbol join(this Document book) => book.Once("JOIN", panel =>
    {
        const float own = 1 / ZOOM;
        var card = book.Symbol("JOIN_CARD");
        card.Put(book.Card(PLAYERS * STEP * ZOOM + 96, 76, Stock.Low)).At(-72, -36);
        // whoever leaves makes room for the next, so the holes fit everybody
        for (var i = 0; i < PLAYERS; i++) card.Put(Cards.Hole(Outline.Circle(RADIUS + 3), 4, Ink, Ground)).At(LEFT + i * STEP * ZOOM, 0);
        panel.Put(card).Scale(own);
        for (var player = 1; player <= PLAYERS; player++)
            panel.Put(drawPlayer(book, player), $"P{player}View").At(LEFT * own + (player - 1) * STEP, 0).Scale(own);
        panel.Put(drawPrompts(book), "joinMc").At((PLAYERS * STEP * ZOOM + 60) * own, 0).Scale(own);
    });

    /// <summary>The first player is always there, the others from frame 30 on. The game puts the piece into "ShapeMc" and gives it its colour.</summary>
    static Symbol drawPlayer(Document book, int player)
    {
        var view = book.Symbol($"JOIN_{player}", SHOWN).Stop(1, SHOWN);
        Piece come(Piece piece) => player == 1 ? piece : piece.Pops(12);
        come(view.Put(new Sketch(Outline.Player(player, 23), PlayerEdge[player])).At(0, 5));
        come(view.Put(book.Place(), "ShapeMc").Turn(90).Scale(1.15f));
        come(view.Put(Device(book), "controlsMc").At(20, 24));
        view.Put(drawMeter(book), "leaveAnimMc").At(0, 34);
        return view;
    }

    /// <summary>It fills while somebody holds the button to leave; the game shows the one of that player.</summary>
    static Symbol drawMeter(Document book) => book.States("JOIN_LEAVE", 100, meter =>
    {
        for (var player = 1; player <= PLAYERS; player++)
        {
            var bar = book.Symbol($"JOIN_METER_{player}");
            bar.Put(new Sketch(Outline.Bar(0, -4, 54, 8), Player[player]));
            meter.Put(bar, $"P{player}Meter").At(-27, 0).Scale(0, 1).To(100, Ease.Linear).Scale(1);
        }
        // the panel tells the button for everybody
        meter.Put(book.Glyph(Press.View, "cKeyMc/cKeyTxt"), "okMc").Scale(0);
    });

    /// <summary>Nothing, a keyboard, a pad.</summary>
    public static Symbol Device(Document book) => book.States("JOIN_DEVICE", 3, device =>
    {
        var keyboard = new Sketch(Outline.Box(38, 24).Soft(5), Ink).Fill(Outline.Box(34, 20).Soft(4), Cream).Fill(Outline.Box(20, 4).At(0, 5), Ink);
        foreach (var x in new[] { -9, 0, 9 }) keyboard.Fill(Outline.Box(5, 5).At(x, -4), Ink);
        device.Put(keyboard).During(2, 2);
        device.Put(new Sketch(Outline.Card(34, 22, 10, 10, 5, 5), Ink).Fill(Outline.Card(30, 18, 9, 9, 4, 4), Cream)
            .Fill(Outline.Circle(3).At(-8, -1), Ink).Fill(Outline.Circle(3).At(8, -1), Ink)).During(3, 3);
    });

    /// <summary>
    /// How to join, and from two players on how to leave. It stands on 1, 31 and 61 for one, two and three players, and on 75 when all are there.
    /// </summary>
    static Symbol drawPrompts(Document book)
    {
        const int two = 31, full = 75;
        const float small = 0.66f, apart = 18, size = 20, width = 212;
        // in the colour of whoever comes next
        var words = book.Symbol("JOIN_WORDS", PLAYERS - 1).Stop(1);
        words.Words("AUTO_PRESS_JOIN_JAP_0", 0, 0, size, width, Player[2]).Hold(2).Colour(Player[3]).Hold(3).Colour(Player[4]);
        var leave = book.Symbol("JOIN_LEAVE_PROMPT");
        leave.Put(book.Glyph(Press.View, "cKeyMc/cKeyTxt"), "okMc").Scale(small);
        leave.Words("AUTO_LEAVE_0", 32, 0, size, width);

        var prompts = book.Symbol("JOIN_PROMPTS", full).Stop(1, two, 61, full);
        Piece join(Piece piece) => piece.To(two).By(0, -apart).Hold(full - 8).To(full).Alpha(0);
        join(prompts.Put(book.Glyph(Press.Accept), "okMc").Scale(small));
        join(prompts.Put(words, "textMc").At(32, 0));
        prompts.Put(leave, "leaveMc").At(0, apart).Alpha(0).Hold(two - 8).To(two).Alpha(1).Hold(full - 8).To(full).At(0, 0);
        return prompts;
    }
}
