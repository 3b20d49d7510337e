using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>
/// A room: four cards with a hole each for the piece of a friend, and ten holes for the letters that lead here. Heroes move about on it,
/// so all of it belongs below them.
/// </summary>
static class LobbyArt
{
    const int IDLE = 70, CLOSING = 127, FRAMES = 150, PLAYERS = 4, LETTERS = 10;
    const float LEFT = 64, WIDTH = 275, PITCH = 292, TOP = 116, HEIGHT = 204, FOOT = 90, SEAT_Y = 106, WORDS_X = 24;
    const float LETTER = 84, LETTER_PITCH = 108, GROUP = 36, CODE_Y = 426;
    static readonly Stay STAY = new(IDLE, CLOSING, FRAMES);

    public static void Draw(Document book)
    {
        var lobby = book.Symbol(UI_MAINMENU_LOBBY, FRAMES);
        lobby.Put(new Sketch(Outline.Bar(-20, -20, 1320, 760), Ground)).Comes(STAY, 0, -780);
        lobby.Put(drawCode(book), "codeMc").At(0, CODE_Y).Comes(STAY, 0, 340, 2);
        lobby.Put(drawHeader(book), "headerMc").At(LEFT, 62).Comes(STAY, -700);
        for (var player = 1; player <= PLAYERS; player++)
            lobby.Put(drawCard(book, player), $"Player{player}StatusView").At(LEFT + (player - 1) * PITCH, TOP).Comes(STAY, 0, -460, player);
        lobby.Put(drawMenu(book), "menuBtn").At(LEFT, 636).Comes(STAY, 0, 200, 4);
        var status = book.Symbol("LOBBY_STATUS");
        status.Words("status_txt", 0, 0, 34, 900);
        lobby.Put(status, "lobbyStatusMc").At(LEFT, 674).Comes(STAY, 0, 200, 4);
        lobby.Put(drawOthers(book), "othersMc").At(LEFT, 500).Comes(STAY, -900, order: 4);
        lobby.Put(drawCountdown(book), "nextStepDelay").At(1216, 590).Comes(STAY, 700);
        lobby.Places("profileBtn");
        drawOverlay(book);
    }

    static Symbol drawHeader(Document book) => book.States("LOBBY_HEADER", 2, header =>
    {
        var title = book.Symbol("LOBBY_TITLE");
        title.Words("txt", 0, 0, 56, 800);
        header.Put(title, "headerTxtMc");
        var hard = book.Symbol("LOBBY_HARD");
        hard.Put(new Sketch(Outline.Star(16, 34, 28, 2), Cream));
        hard.Words("AUTO_HARD_0", 46, 0, 28, 220);
        header.Put(hard, "diffTxtMc").At(860, 0);
    });

    /// <summary>Somebody plays here; nobody yet; and a third look while the hero stands in its own seat.</summary>
    static Symbol drawCard(Document book, int player) => book.States($"LOBBY_CARD_{player}", 3, card =>
    {
        var seat = Outline.Player(player, 62);
        foreach (var (from, stock, edge, ground) in new[] { (1, Stock.Low, Ink, Ground), (3, Stock.Bright, CreamEdge, PlayerEdge[player]) })
        {
            card.Put(book.Card(WIDTH, HEIGHT, stock)).During(from, from);
            card.Put(Cards.Hole(seat, 8, edge, ground)).At(WIDTH / 2, SEAT_Y).During(from, from);
            card.Put(book.Card(WIDTH, FOOT, Stock.Dark, Corner.None)).At(0, HEIGHT).During(from, from);
        }
        card.Put(new Sketch().Add(new VectorShape(Outline.Bar(2, 2, WIDTH - 4, HEIGHT + FOOT - 4))
        { Stroke = Layer2, StrokeWidth = 4, DashOn = 16, DashOff = 12 })).During(2, 2);
        card.Put(new Sketch().Add(new VectorShape(seat) { Stroke = PlayerEdge[player], StrokeWidth = 4, DashOn = 12, DashOff = 8 }))
            .At(WIDTH / 2, SEAT_Y).During(2, 2);
        putWords(book, card, HEIGHT + 28, 26, 0.42f, 64);
        // whose machine leads
        card.Put(book.Once("LOBBY_HOST", sign => sign.Put(new Sketch(Outline.Circle(17), Cream).Fill(Outline.Polygon(-5, -8, 9, 0, -5, 8), Ink))), "hostMc")
            .At(30, 32);
    });

    /// <summary>Name and bank, as the game fills them.</summary>
    static void putWords(Document book, Symbol card, float y, float size, float bankSize, float bankBelow)
    {
        var name = book.States($"LOBBY_NAME_{size}", PLAYERS, symbol =>
        {
            var words = book.Symbol($"LOBBY_NAME_{size}_WORDS");
            words.Words("nameTxt", 0, 0, size, WIDTH - 2 * WORDS_X, 0);
            var piece = symbol.Put(words, "nameMc").Colour(Player[1]);
            for (var player = 2; player <= PLAYERS; player++) piece.Hold(player).Colour(Player[player]);
        });
        card.Put(name, "playerNameMc").At(WORDS_X, y);
        var bank = book.Once("LOBBY_BANK", symbol =>
        {
            var number = book.Symbol("LOBBY_BANK_NUMBER");
            number.Words("numTxt", 0, 0, 80, 320, Gold, "r");
            symbol.Put(number, "numMc").At(704, 0);
        });
        card.Put(bank, "bpBankPlayerMc").At(WORDS_X + 6, y + bankBelow / 2).Scale(bankSize * 0.78f);
        // the seat tells whose it is
        card.Put(book.Once("LOBBY_LOOKING", looking => looking.Stop(1), PLAYERS), "lookingMc");
    }

    /// <summary>The letters drop into their holes: three, three and four, as one reads them out.</summary>
    static Symbol drawCode(Document book) => book.Once("LOBBY_CODE", code =>
    {
        code.Put(new Sketch(Outline.Bar(-20, 0, 1320, 196), Layer1));
        code.Put(drawLetters(book), "lettersMc");
        // in their place
        var nowhere = book.Symbol("LOBBY_NOWHERE");
        nowhere.Words("AUTO_NO_NETWORK", 0, 0, 56, 1000);
        code.Put(nowhere, "nowhereMc").At(LEFT, 104);
    });

    static Symbol drawLetters(Document book) => book.Once("LOBBY_LETTERS", code =>
    {
        code.Words("AUTO_READ_CODE", LEFT, 28, 24, 620);
        var near = book.Symbol("LOBBY_NEAR");
        near.Words("AUTO_NEAR_ONLY", 0, 0, 22, 520, Stock.Mint.Face, "r");
        code.Put(near, "nearMc").At(1216, 28);
        for (var i = 0; i < LETTERS; i++)
        {
            var letter = book.Once("LOBBY_LETTER", symbol =>
            {
                symbol.Put(new Sketch().Card(Outline.Card(LETTER, 104, 0, 18, 0, 0), Cream, CreamEdge, 9));
                symbol.Words("txt", 0, -2, 64, LETTER, Ink, "c");
            });
            code.Put(letter, $"char{i}Mc").At(LEFT + LETTER / 2 + i * LETTER_PITCH + (i < 3 ? 0 : i < 6 ? GROUP : 2 * GROUP), 114);
        }
    });

    /// <summary>The host starts; with the second frame nobody can be invited any more.</summary>
    static Symbol drawMenu(Document book) => book.States("LOBBY_MENU", 2, menu =>
    {
        var start = book.Symbol("LOBBY_START");
        start.Put(new Sketch(Outline.Bar(0, 0, 420, 94), Cream));
        // it fills while the key is held
        start.Put(book.Once("LOBBY_HOLD", hold => hold.Put(new Sketch(Outline.Bar(0, 0, 420, 94), Gold))), "holdMc").Scale(0, 1);
        start.Put(book.Glyph(Press.Start), "okMc").At(56, 44);
        start.Words("AUTO_HOLD_TO_START", 108, 42, 32, 290, Ink);
        menu.Put(start, "hostMc");
        // the second one says that it has worked
        var invite = book.States("LOBBY_INVITE", 2, symbol =>
        {
            symbol.Put(book.Glyph(Press.Fourth, "cKeyMc/cKeyTxt"), "okMc");
            symbol.Words("AUTO_INVITE_FRIENDS", 44, 0, 28, 420).During(1, 1);
            symbol.Words("AUTO_CODE_COPIED", 44, 0, 28, 420, Gold).During(2, 2);
        });
        // one piece all the time: its prompt belongs to the device that was used last
        menu.Put(invite, "inviteMc").At(500, 42).Hold(2).Alpha(0);
        // for the mouse; everybody else has a key to ask with
        var back = book.PlateButton("LOBBY_BACK", 150, 48);
        back.Label("AUTO_BACK_0", 20, 24, 110, 8);
        menu.Put(back, "backBtn").At(1002, 44);
    });

    /// <summary>Why one is alone: with the same version one would have met.</summary>
    static Symbol drawOthers(Document book) => book.Once("LOBBY_OTHERS", others =>
    {
        others.Words("AUTO_OTHERS_VERSION", 0, 0, 30, 600, lines: 2);
        others.Words("AUTO_UPDATE_BOTH", 0, 62, 26, 600, Stock.Mint.Face);
    });

    static Symbol drawCountdown(Document book) => book.Once("LOBBY_COUNTDOWN", countdown =>
    {
        countdown.Words("LOBBY_MATCH_STARTS_IN", -240, 46, 30, 520, Cream, "r");
        countdown.Words("txt_NextStepDelay", 0, 0, 170, 230, Cream, "r");
    });

    /// <summary>The same four in a song, small and at the edge, as long as somebody asks who is who.</summary>
    static void drawOverlay(Document book)
    {
        const int frames = 20;
        const float height = 78;
        var overlay = book.Symbol(UI_PLAYERSVIEW, frames).Stop(1, frames);
        for (var player = 1; player <= PLAYERS; player++)
        {
            var number = player;
            var card = book.States($"ONLINE_CARD_{player}", 2, symbol =>
            {
                symbol.Put(book.Card(WIDTH, height, Stock.Dark, Corner.BottomRight, 20)).During(1, 1);
                symbol.Put(book.Card(WIDTH, height, Stock.Low, Corner.BottomRight, 20)).During(2, 2);
                symbol.Put(new Sketch(Outline.Player(number, 17), Player[number])).At(WIDTH - 34, 28);
                putWords(book, symbol, 26, 21, 0.34f, 56);
                // a friend may still come
                symbol.Words("codeTxt", WORDS_X, 54, 20, WIDTH - 2 * WORDS_X).During(2, 2);
            });
            overlay.Put(card, $"Player{player}StatusView").At(LEFT + (player - 1) * PITCH, -height - 20)
                .Hold(1 + player).To(frames - PLAYERS + player, Qvx.Game.EasingFloat.Ease.EaseOutQuad).At(LEFT + (player - 1) * PITCH, 0);
        }
    }
}
