/*
 * Builds the title animation, in a plain version and in one with a partner's stamp after it. Both
 * go through draw, which puts letters, cut marks, shears and players on one timeline and hands the
 * symbol back, so that DrawQZ can add to it. The bite at frame 280 is the hinge: loose letters and
 * seated pieces end there, and on the next frame one logo and the falling pieces show instead.
 * LETTERS and PIECES feed both sides of that change, which keeps them in the same places.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The name of the game falls into place on the beat, is marked for cutting, and the shears bite: the players fall out.</summary>
static class TitleArt
{
    /// <summary>
    /// With these numbers the letters land at 96, 125 and 154, their cut marks follow at 183, 212
    /// and 241, and the shears enter at 241 with the last mark.
    /// </summary>
    const int BEAT = 29, FIRST = 96, SHEARS = FIRST + 5 * BEAT, BITE = 280, MUSIC = 300, FRAMES = 330;
    /// <summary>
    /// Letters and the cut printed on them both use HEIGHT; with different heights the line would
    /// not fit its letter.
    /// </summary>
    const float X = 538, Y = 372, HEIGHT = 294;
    public const float START_X = 72, START_Y = 654;

    /// <summary>From the middle of the name.</summary>
    static readonly (char Letter, float X)[] LETTERS = [('Q', -319), ('V', -5), ('X', 320)];

    /// <summary>A piece sits in its hole until the bite; then it lies where it fell.</summary>
    readonly record struct Fall(int Player, float Radius, float HoleX, float HoleY, float HoleTurn, float X, float Y, float Turn, string? Name = null);
    /// <summary>
    /// Taken apart by position in draw, so the order of the numbers matters: swapped floats still
    /// compile. Rows are also put in this order, later ones in front.
    /// </summary>
    static readonly Fall[] PIECES =
    [
        new(3, 57, 322, 482, 20, 330, 486, 20),
        new(2, 55, 533, 269, 180, 590, 132, -16, "triangleRoseMc"),
        new(4, 61, 205, 358, 0, 622, 636, 0),
        new(1, 35, 858, 372, 0, 752, 596, 18, "noteBlueMc"),
    ];

    public static void Draw(Document book) => draw(book, UI_INTRO_02_ZOLEM, FRAMES);

    /// <summary>A partner's name is stamped below: a plate, a letter, another one, and all of it once more.</summary>
    public static void DrawQZ(Document book)
    {
        const int plateLands = 442, q = 477, z = 514, last = 549;
        const float x = 1000, y = 616, height = 96;
        // The frames beyond the usual 330 belong to the stamps; the common part simply rests in
        // its last pose.
        var title = draw(book, UI_INTRO_02_QZ, last + 2);
        var plate = book.Symbol("TITLE_PLATE");
        plate.Put(book.Card(330, 132, Stock.Prize)).At(-165, -66);
        title.Put(plate).Until(last).At(x, y).Scale(0).Hold(plateLands - 8).Scale(5).To(plateLands, Ease.EaseInQuad).Scale(1);
        var logo = book.Symbol("TITLE_PARTNER");
        logo.Put(plate);
        foreach (var (letter, at, frame) in new[] { ('Q', -66f, q), ('Z', 62f, z) })
        {
            var stamp = book.Letter(letter, new Stock(Ink, Ink, 0), height);
            // Invisible at scale 0 until eight frames before its beat, then it drops from five
            // times its size.
            title.Put(stamp).Until(last).At(x + at, y).Scale(0).Hold(frame - 8).Scale(5).To(frame, Ease.EaseInQuad).Scale(1);
            logo.Put(stamp).At(at, 0);
        }
        // Takes over on the frame where the single stamps end, made of the same plate and letters,
        // so that it can move as one.
        title.Put(logo, "qzLogoMc").At(x, y).Scale(0).Hold(last).Scale(1.1f).Turn(-4);
    }

    static Symbol draw(Document book, ModelFlashAnimation row, int frames)
    {
        var title = book.Symbol(row, frames).Stop(frames);
        title.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(470), Layer1).Fill(Outline.Circle(280), Layer2)).At(90, 760).Scale(0.2f)
            .To(FIRST, Ease.EaseOutQuad).Scale(1);
        title.Put(drawBeat(book), "triangleBackMc").At(X, Y).Scale(0).Hold(BITE + 1).Scale(1);
        // The halves mirror each other, their angles adding up to 180. They shut within six
        // frames, up to the bite, and open again until the music.
        foreach (var isFront in new[] { false, true })
            title.Put(ShearsArt.Half(book, isFront, isFront ? 57 : 123, 2 * BEAT)).At(1262, Y).Turn(isFront ? 52 : 128).Scale(1.72f).Enters(SHEARS, 1100)
                .Hold(BITE - 6).To(BITE, Ease.EaseInQuad).Turn(isFront ? 84 : 96)
                .To(MUSIC, Ease.EaseOutBack).Turn(isFront ? 57 : 123);

        // the letters come one by one; bitten they are one thing, which dances
        for (var i = 0; i < LETTERS.Length; i++)
        {
            var (letter, x) = LETTERS[i];
            title.Put(drawLetter(book, letter)).Until(BITE).At(X + x, Y).Lands(FIRST + i * BEAT);
            title.Put(drawCut(letter, x)).During(FIRST + (i + 3) * BEAT, BITE).At(X + x, Y);
        }
        // Waits at scale 0 until 281, the frame after the loose letters and marks have ended.
        title.Put(drawLogo(book), "logoMc").At(X, Y).Scale(0).Hold(BITE + 1).Scale(1);

        foreach (var (player, radius, holeX, holeY, holeTurn, x, y, turn, name) in PIECES)
        {
            // Timed by player number and not by row, half a beat apart. The product is halved as a
            // whole number: player 2 gets 96 + 145 / 2 = 168.
            title.Put(book.Player(player, radius, holeTurn)).Until(BITE).At(holeX, holeY).Lands(FIRST + (player + 3) * BEAT / 2);
            // A second copy, already drawn at its final turn. It rises to halfway across, 60 above
            // the higher of hole and resting place, then drops: player 2 goes from (533, 269) over
            // (561.5, 72) to (590, 132).
            title.Put(book.Player(player, radius, turn), name).At(holeX, holeY).Scale(0).Hold(BITE + 1).Scale(1)
                .To(BITE + 9, Ease.EaseOutQuad).At((x + holeX) / 2, MathF.Min(y, holeY) - 60)
                .To(MUSIC, Ease.EaseInQuad).At(x, y);
        }

        title.Put(Start(book), "startTextMc").At(START_X, START_Y).Enters(MUSIC - 16, -600);
        var version = book.Symbol("TITLE_VERSION");
        version.Words("versionTxt", 0, 0, 18, 300, Mist);
        title.Put(version, "versionMc").At(START_X, 60);
        return title;
    }

    /// <summary>What to press; the main menu lets it leave.</summary>
    public static Symbol Start(Document book) => book.Once("TITLE_START", place =>
    {
        var start = book.Symbol("TITLE_START_WORDS");
        start.Words("AUTO_PRESS_2", 0, 0, 32, 480);
        place.Put(start, "startMc");
    });

    static Symbol drawLetter(Document book, char letter) => book.Letter(letter, Stock.Bright with { Thickness = 16 }, HEIGHT);

    /// <summary>Where the shears will bite, as far as it crosses this letter.</summary>
    static Sketch drawCut(char letter, float x)
    {
        // Taking x away puts one straight line into each letter's own coordinates. Q starts it at
        // -161 and X at -800, yet on the title both begin at 58, so the pieces join up.
        var line = new VectorPath().MoveTo(-480 - x, 26).LineTo(560 - x, -2);
        return CutLetters.Print(letter, new VectorShape(line) { Stroke = Strike, StrokeWidth = 7, DashOn = 28, DashOff = 16 }, HEIGHT);
    }

    /// <summary>The game plays it from its start on every beat.</summary>
    static Symbol drawBeat(Document book)
    {
        const int beat = 20;
        var back = book.Symbol("TITLE_BEAT", beat).Stop(beat);
        // It ends fully transparent and stops there, so nothing is seen until it is played again.
        back.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Player(2, 330), Layer2)).Scale(0.8f).To(beat, Ease.EaseOutQuad).Scale(1.25f).Alpha(0);
        return back;
    }

    static Symbol drawLogo(Document book)
    {
        var logo = book.Symbol("TITLE_LOGO");
        foreach (var (letter, x) in LETTERS)
        {
            logo.Put(drawLetter(book, letter)).At(x, 0);
            logo.Put(drawCut(letter, x)).At(x, 0);
        }
        return logo;
    }
}
