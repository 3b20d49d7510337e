using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What follows a song of a run: a row for each player from the right edge, and on the left the run as one giant thing.</summary>
static class ResultArt
{
    const int LEAVE = 20, SONGS = 3, LIST_FRAMES = 296;
    const float RUN_X = 78, RUN_Y = 400, TOP_Y = 62, MIDDLE = ResultCards.MIDDLE;

    public static void Draw(Document book)
    {
        drawLightning(book);
        draw(book, UI_CHALLENGERESULT, 320, 440, "AUTO_CHALLENGE_RUN", (screen, stay) =>
        {
            screen.Put(drawRun(book), "progressMc").At(RUN_X, RUN_Y).Comes(stay, -520);
            screen.Put(drawTriangle(book), "progressTriangleUnlockMc").At(310, 100).Comes(stay, -520);
            screen.Put(book.States("RESULT_SMALL", 2, small => small.Put(book.Player(2, 16)).From(2)), "progressSmallMc").At(220, TOP_Y).Comes(stay, 0, -140);
        });
        draw(book, UI_CHALLENGEENDRESULT, 410, 480, "AUTO_CHALLENGE_RUN_TOTAL", (screen, stay) =>
        {
            screen.Put(drawWholeRun(book), "progressMc").At(RUN_X, RUN_Y - 60).Comes(stay, -520);
            screen.Put(book.Place(), "particleContainerMc").At(RUN_X, RUN_Y - 60);
            screen.Put(drawRunBank(book), "bankMc").At(28, 650).Comes(stay, -520, order: 4);
        });
        draw(book, UI_PLAYLISTRESULT, 370, 480, "", (screen, stay) =>
        {
            screen.Put(List(book), "progressMc").At(0, MIDDLE).Comes(stay, -520);
            screen.Put(song(book, 48, 560), "doneSongMc").At(ResultCards.X, TOP_Y - 8).Comes(stay, 900);
            // what comes next is small
            screen.Words("AUTO_NEXT_0", ResultCards.X, 662, 24, 90, Mist).Comes(stay, 900, order: 2);
            screen.Put(song(book, 24, 420), "nextSongMc").At(ResultCards.X + 104, 656).Comes(stay, 900, order: 2);
        });
        draw(book, UI_PLAYLISTENDRESULT, 285, 320, "AUTO_PLAYLIST_RUN_TOTAL", (screen, stay) =>
        {
            var triangle = book.Symbol("RESULT_BIG_TRIANGLE");
            triangle.Put(book.Player(2, 250), "triangleMc");
            screen.Put(triangle, "bigTriangleMc").At(RUN_X + 70, RUN_Y - 40).Comes(stay, -620);
            screen.Put(drawRunBank(book), "bankMc").At(28, 650).Comes(stay, -520, order: 4);
            var go = book.Symbol("RESULT_CONTINUE");
            go.Prompt(0, 0, "backMc", Press.Accept, "AUTO_CONTINUE_0", 170);
            // what is saved shows in the corner beside it, and a hard run over its triangle
            screen.Put(go, "continueMc").At(974, TOP_Y).Comes(stay, 0, -140);
        }, 72);
    }

    /// <summary>A hard run: two bolts strike behind each other, with the thunder of frame 15.</summary>
    static void drawLightning(Document book)
    {
        const int strike = 15, frames = 34;
        var bolt = book.Once("RESULT_BOLT", symbol => symbol.Put(
            new Sketch(Outline.Polygon(40, -10, 190, -10, 96, 300, 214, 268, -40, 740, 20, 392, -96, 430), Cream)));
        var lightning = book.Symbol(FX_LIGHTNING_MULTIPLAYER, frames);
        lightning.Put(bolt).From(strike - 3).At(1040, 0).Scale(1.5f, 1.1f).To(strike + 4, Ease.EaseOutQuad).Scale(1).To(strike + 12).Alpha(0);
        lightning.Put(bolt).From(strike + 3).At(560, 0).Scale(-1.3f, 1.1f).To(strike + 9, Ease.EaseOutQuad).Scale(-0.8f, 1).To(frames - 1).Alpha(0);
    }

    /// <summary>Cards come on their frame, and everything leaves after the idle one.</summary>
    static void draw(
        Document book, ModelFlashAnimation row, int cards, int idle, string title, Action<Symbol, Stay> drawRun, float difficultyX = 940)
    {
        var stay = new Stay(idle, idle + 1, idle + LEAVE);
        var screen = book.Symbol(row, idle + LEAVE);
        PutGrounds(screen, stay);
        drawRun(screen, stay);
        if (title != "") screen.Words(title, ResultCards.X, TOP_Y, 60, 520).Comes(stay, 900);

        var difficulty = book.Once("RESULT_DIFFICULTY", top =>
        {
            var tag = book.Symbol("RESULT_DIFFICULTY_TAG");
            tag.Put(book.Card(170, 40, new Stock(Cream, CreamEdge, 5), Corner.TopRight, 16)).At(0, -20);
            tag.Words("AUTO_HARD_0", 16, -1, 22, 138, Ink);
            top.Stop(1).Put(tag, "diffTxtMc");
        }, 2);
        screen.Put(difficulty, "TopChallengeResult").At(difficultyX, TOP_Y).Comes(stay, 0, -140);
        // only while the screen opens; then the cards take its place
        var hard = book.Once("RESULT_HARD", label => label.Words("AUTO_HARD_0", 0, 0, 150, 860, Layer2));
        screen.Put(hard, "hardcoreLabel").At(ResultCards.X, MIDDLE).Comes(stay, 1000, order: 6);

        // the seconds until it goes on, and how to go on at once
        var next = book.Once("RESULT_NEXT", symbol =>
        {
            var skip = book.Symbol("RESULT_SKIP");
            skip.Put(book.Glyph(Press.Accept), "backMc").Scale(0.8f);
            symbol.Put(skip, "skipMc").At(-64, 0);
            symbol.Put(new Sketch().Card(Outline.Circle(31).At(0, -3), Cream, CreamEdge, 6));
            symbol.Words("txt_NextStepDelay", 0, -4, 30, 56, Ink, "c");
        });
        screen.Put(next, "nextStepDelay").At(1210, TOP_Y).Comes(stay, 0, -140);
        screen.Put(ResultCards.Draw(book), "Player_ChallengeResult").At(ResultCards.X, MIDDLE)
            .Enters(cards - 20, 1000).Leaves(stay.Close, 1000, frames: LEAVE - 1);
    }

    /// <summary>The game hides one of them; a hard run is darker.</summary>
    public static void PutGrounds(Symbol screen, Stay stay)
    {
        foreach (var (name, colour) in new[] { ("normalBG", Ground), ("hardBG", Ink) })
        {
            var ground = screen.Document.Once($"RESULT_{name}", symbol =>
            {
                symbol.Put(new Sketch(Outline.Bar(-20, -20, 1320, 760), colour));
                symbol.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(470), Layer1)).At(120, 400);
            });
            screen.Put(ground, name).Comes(stay, 0, -760);
        }
    }

    public static Sketch Coin() => new Sketch { Detail = 0.75f }.Card(Outline.Star(22, 300, 268, 4), Gold, GoldEdge, 16).Fill(Outline.Circle(226), Cream);
    public static VectorPath Beat(int song) => Outline.Box(52, song == 1 ? 260 : 170);
    public static Sketch Missing(int song) =>
        new Sketch().Add(new VectorShape(Beat(song)) { Stroke = CreamEdge, StrokeWidth = 6, DashOn = 14, DashOff = 8 });
    static float beatX(int song) => -30 + song * 84;

    /// <summary>A giant coin that gets a beat for each song. After the first it stands on frame 60, after the second on the last.</summary>
    static Symbol drawRun(Document book)
    {
        const int step = 60;
        var run = book.Symbol("RESULT_RUN", 2 * step).Stop(2 * step);
        run.Put(Coin());
        for (var song = 0; song < SONGS; song++)
        {
            run.Put(Missing(song)).At(beatX(song), 0);
            // the last one is the boss: it is still missing
            if (song < SONGS - 1) run.Put(new Sketch(Beat(song), Ink)).At(beatX(song), 0).Pops(song * step + 30);
        }
        return run;
    }

    /// <summary>What the run is for: its place is marked after the first song, and it lands there after the second.</summary>
    static Symbol drawTriangle(Document book)
    {
        const int second = 130, end = 190;
        var triangle = book.Symbol("RESULT_TRIANGLE", end).Stop(1, second, end);
        triangle.Put(Cards.Missing(Outline.Player(2, 46))).Pops(90);
        triangle.Put(book.Player(2, 46)).From(second).Lands(end - 20, 400);
        return triangle;
    }

    /// <summary>All three beats, and then it bursts with joy.</summary>
    static Symbol drawWholeRun(Document book)
    {
        const int burst = 85, end = 110;
        var coin = book.Once("RESULT_WHOLE_COIN", symbol => symbol.Put(Coin()));
        var run = book.Symbol("RESULT_WHOLE_RUN", end).Stop(1, end);
        run.Put(coin, "partMc").Hold(burst).To(burst + 6, Ease.EaseOutQuad).Scale(1.12f).To(end).Scale(1);
        for (var song = 0; song < SONGS; song++)
        {
            var mark = book.Symbol($"RESULT_BEAT_{song}");
            mark.Put(new Sketch(Beat(song), Ink));
            var piece = run.Put(mark, $"beat{song}Mc").At(beatX(song), 0);
            if (song == SONGS - 1) piece.Lands(40, 600);
            piece.Hops(burst + song * 3, 60);
        }
        return run;
    }

    static Symbol drawRunBank(Document book) => book.Once("RESULT_BANK", bank =>
    {
        bank.Stop(1, 45).Put(book.Card(410, 62, Stock.Dark, Corner.TopRight, 24)).At(-440, -32).To(20, Ease.EaseOutQuad).At(-40, -32);
        bank.Put(ResultCards.Bank(book), "bpBankMc").Scale(0.5f).Alpha(0).To(20, Ease.EaseOutQuad).Alpha(1);
    }, 45);

    /// <summary>Title and artist of a song; long titles have a field of their own.</summary>
    static Symbol song(Document book, float size, float width) => book.Once($"RESULT_SONG_{size}", words =>
    {
        words.Words("smallSongTxt", 0, 0, size, width);
        words.Words("longSongTxt", 0, 0, size * 0.8f, width);
        words.Words("artistTxt", 0, size * 0.85f, MathF.Max(18, size * 0.5f), width, Mist);
    });

    /// <summary>Four songs of a playlist; a piece hops on from one to the next every 98 frames.</summary>
    public static Symbol List(Document book) => book.Once("RESULT_LIST", list =>
    {
        const int hop = 98, songs = 4, frames = LIST_FRAMES;
        const float pitch = 132, left = 112, first = -(songs - 1) / 2f * pitch;
        // all names in one size, long ones in two lines
        var entry = book.Symbol("RESULT_LIST_SONG");
        foreach (var name in new[] { "smallSongTxt", "longSongTxt" }) entry.Words(name, 0, -14, 20, 216, lines: 2);
        entry.Words("artistTxt", 0, 28, 16, 216, Mist);
        list.Stop(1, frames);
        for (var i = 0; i < songs; i++)
        {
            list.Put(book.Card(372, 104, Stock.Dark)).At(-20, first + i * pitch - 52);
            list.Put(Cards.Hole(Outline.Circle(30), 5, Ink, Ground)).At(56, first + i * pitch);
            list.Put(entry, $"songMc{i + 1}").At(left, first + i * pitch);
        }
        var marker = list.Put(book.Player(2, 28)).At(56, first);
        for (var i = 1; i < songs; i++)
            marker.Hold(i * hop - 40).To(i * hop - 20, Ease.EaseOutQuad).By(30, pitch * 0.4f).To(i * hop, Ease.EaseInQuad).By(-30, pitch * 0.6f);
    }, LIST_FRAMES);
}
