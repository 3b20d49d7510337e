/*
 * Builds four full screens for a run: its start, the start of a playlist, the warning of a boss,
 * and the end. Draw makes them all in the given document, and each method works without the
 * others. The two starts share drawGround, which sets up the screen and its label before they add
 * their own parts. A Stay made at the top ties the length of a screen to the entrances of its
 * parts, while the boss screen counts its frames by hand from the punch.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What comes between the songs of a run: which one is next, the boss, and the end of it.</summary>
static class RunArt
{
    const int SONGS = 3, HOLD = 120;

    public static void Draw(Document book)
    {
        drawStart(book);
        drawPlaylist(book);
        drawBoss(book);
        drawGameOver(book);
    }

    /// <summary>A giant coin without beats; the one of the coming song falls into its place while the screen holds its breath.</summary>
    static void drawStart(Document book)
    {
        // The screen lasts 150 frames, and each part takes its times from this stay, so a longer
        // HOLD moves them all.
        var stay = new Stay(HOLD, HOLD + 2, HOLD + 30);
        var start = drawGround(book, UI_CHALLENGESTART, stay);
        var header = book.Symbol("RUN_HEADER");
        var title = book.Symbol("RUN_HEADER_WORDS");
        title.Words("AUTO_CHALLENGE_RUN", 0, 0, 88, 620, Cream, lines: 2);
        header.Put(title, "partMc");
        start.Put(header, "headerMc").At(64, 300).Comes(stay, -900);
        start.Put(ResultArt.Coin(), "coinMc").At(980, 360).Comes(stay, 900);
        for (var song = 0; song < SONGS; song++)
        {
            // Three places 84 apart around the middle of the coin: 896, 980 and 1064.
            var x = 980 - 84 + song * 84;
            start.Put(ResultArt.Missing(song)).At(x, 360).Comes(stay, 900);
            // Stops on its first frame, so a beat does not fall by itself when the screen starts;
            // it has to be played. The empty place is put before it and therefore lies under it.
            // Places count from 0, but the names from 1.
            var mark = book.Symbol($"RUN_SONG_{song}", 40).Stop(1, 40);
            mark.Put(new Sketch(ResultArt.Beat(song), Ink)).Lands(24, 620);
            start.Put(mark, $"Challenge_0{song + 1}").At(x, 360).Comes(stay, 900);
        }
    }

    static void drawPlaylist(Document book)
    {
        const int hold = 100;
        var stay = new Stay(hold, hold + 2, hold + 30);
        var start = drawGround(book, UI_PLAYLISTSTART, stay);
        start.Words("AUTO_PLAYLIST_0", 560, 360, 100, 660).Comes(stay, 900);
        // The list comes from the left and the words from the right, so they meet.
        start.Put(ResultArt.List(book), "playlistMc").At(0, 360).Comes(stay, -520);
    }

    /// <summary>
    /// The symbol is as long as the stay and stops on its last frame, so it does not start over.
    /// The grounds go in first, to lie under the label and whatever the caller adds.
    /// </summary>
    static Symbol drawGround(Document book, ModelFlashAnimation row, Stay stay)
    {
        var screen = book.Symbol(row, stay.Gone).Stop(stay.Gone);
        ResultArt.PutGrounds(screen, stay);
        var hard = book.Once("RUN_HARD", label =>
        {
            label.Put(book.Card(300, 64, Stock.Bright, Corner.TopRight, 24)).At(-72, -32);
            label.Words("AUTO_HARD_0", 0, -2, 34, 200, Ink);
        });
        screen.Put(hard, "hardcoreLabel").At(64, 120).Comes(stay, -500, order: 2);
        return screen;
    }

    /// <summary>It waits for its punch behind a dashed line, and then opens its mouth.</summary>
    static void drawBoss(Document book)
    {
        // Up to frame 39 there is the warning, and from 40 the jaws and the name; both sides are
        // derived from punch, so they change places without a gap.
        const int punch = 40, frames = 150;
        const float height = 300, tooth = 64;
        var warning = book.Symbol(UI_CHALLENGEBOSSWARNING, frames).Stop(frames);
        warning.Put(new Sketch().Warning(Outline.Box(1400, height - tooth))).Until(punch - 1).At(640, 360).Scale(1, 0)
            .Hold(2).To(12, Ease.EaseOutQuad).Scale(1);
        warning.Put(book.Once("BOSS_WARNING", words => words.Words("AUTO_WARNING_0", 0, 0, 90, 1000, Cutline, "c"))).During(8, punch - 1).At(640, 360);

        var jaw = book.Once("BOSS_JAW", symbol => symbol.Put(new Sketch { Detail = 0.75f }.Strike(Outline.Saw(1500, tooth, 44, height / 2), 10)));
        // Each jaw is turned to face the other and starts 40 from the middle. It opens by 124 in
        // six frames and falls back by 10, to rest at 154 on frame 52. From frame 136 it moves
        // another 620, off the screen.
        foreach (var side in new[] { -1, 1 })
            warning.Put(jaw).From(punch).At(640, 360 + side * 40).Turn(side * 90)
                .To(punch + 6, Ease.EaseOutQuad).By(0, side * 124).To(punch + 12).By(0, side * -10)
                .Hold(frames - 14).To(frames, Ease.EaseInQuad).By(0, side * 620);
        // Keeps time with the jaws: it swings to 0.96 by frame 46, settles on 52, and shrinks from
        // 136 as they leave.
        warning.Put(book.Once("BOSS_WORDS", words => words.Words("AUTO_BOSS_0", 0, 0, 180, 1100, Cream, "c"))).From(punch).At(640, 360).Scale(1.3f)
            .To(punch + 6, Ease.EaseOutQuad).Scale(0.96f).To(punch + 12).Scale(1)
            .Shrinks(frames - 14);
    }

    /// <summary>The run is over: its coin breaks, and one may begin another.</summary>
    static void drawGameOver(Document book)
    {
        // the way out is played when somebody tries again
        var stay = new Stay(HOLD, 199, 232);
        var over = book.Symbol(UI_CHALLENGEGAMEOVER, stay.Gone);
        over.Put(new Sketch(Outline.Bar(-20, -20, 1320, 760), Ground));
        over.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(430), Layer1)).At(310, 450);
        // two halves of the coin slide apart along a cut
        foreach (var side in new[] { -1, 1 })
        {
            // Both halves share the edge at x 0 and are placed alike, so until they move the coin
            // looks whole. They reach 340 out, beyond its radius of 300, so only the cut trims it.
            var half = Outline.Polygon(0, -340, side * 340, -340, side * 340, 340, 0, 340).At(0, 0, 16);
            var coin = new Sketch { Detail = 0.75f }.Add(new VectorShape(Outline.Star(22, 300, 268, 4)) { Fill = Gold, Within = half })
                .Add(new VectorShape(Outline.Circle(226)) { Fill = Cream, Within = half });
            // The halves fall in as one, wait until frame 50, and are 26 to the side and 12 up or
            // down by 58. They leave at the stay's close, like the words beside them.
            over.Put(coin).At(310, 400).Enters(1, 0, -800).Hold(50).To(58, Ease.EaseOutQuad).By(side * 26, side * 12).Turn(side * 5)
                .Leaves(stay.Close, 0, 800, 30);
        }
        over.Words("AUTO_CHALLENGE_RUN", 680, 300, 64, 540).Comes(stay, 900);
        var prompts = book.Symbol("RUN_OVER_PROMPTS");
        prompts.Prompt(0, 0, "yesMc", Press.Accept, "AUTO_CONTINUE_0", 200);
        prompts.Prompt(270, 0, "backMc", Press.Back, "AUTO_BACK_0", 200);
        over.Put(prompts, "buttonTutoMc").At(712, 420).Comes(stay, 900, order: 3);
    }
}
