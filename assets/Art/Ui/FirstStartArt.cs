/*
 * Builds the full-screen pages shown before the title. drawGround makes the base of each: ground,
 * a large shape and a small player of the same number, and a stop at the idle frame. ask adds a
 * header, lines and two buttons to it, while the splash and the warning add their own texts.
 * Whatever is put on a page must use the same Stay as its ground, or it would come and go at
 * another time.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>What comes before the title: warnings, and the questions of the first start. A piece of the ground is missing on each.</summary>
static class FirstStartArt
{
    const float X = 72, WIDTH = 1136;
    static readonly Stay ASKS = new(60, 61, 90);

    public static void Draw(Document book)
    {
        ask(book, UI_PHOTOSENSITIVE_ANIM, 2, "AUTO_PHOTO_MODE_HEADER", "AUTO_YES_0", "AUTO_NO_0", "AUTO_PHOTO_MODE_DESC_1", "AUTO_PHOTO_MODE_DESC_2");
        // Here the "no" on the left is to play without saving, and "yes" is to continue with a new
        // save.
        ask(book, UI_SAVEERROR_ANIM, 4, "AUTO_SAVE_ERROR_HEADER", "AUTO_CONTINUE_NEW_SAVE_0", "AUTO_WITHOUT_SAVING_0",
            "AUTO_SAVE_ERROR_DESC_1", "AUTO_SAVE_ERROR_DESC_2", "AUTO_SAVE_ERROR_DESC_3", "AUTO_SAVE_ERROR_DESC_4");

        var splash = drawGround(book, UI_AUTOSAVESPLASH_ANIM, 3, ASKS, 90);
        splash.Put(CornerArt.Saving(book)).At(X + 46, 250).Scale(1.6f).Comes(ASKS, -400);
        splash.Words("AUTO_THIS_0", X, 344, 44, WIDTH).Comes(ASKS, -1300, order: 1);
        splash.Words("AUTO_DO_0", X, 414, 30, WIDTH, Mist, lines: 2).Comes(ASKS, -1300, order: 2);
    }

    /// <summary>Of another document; the game sets the sizes of its texts.</summary>
    public static void DrawWarning(Document book)
    {
        var stay = new Stay(50, 51, 80);
        var warning = drawGround(book, UI_WARNING_ANIM, 1, stay, 80);
        warning.Words("AUTO_SEIZUR_WARNING_TITLE_0", X, 200, 36, WIDTH).Comes(stay, -1300);
        warning.Text("AUTO_SEIZUR_WARNING_DESC_0", 26, WIDTH, Cream, lines: 6).By(X, 360).Comes(stay, -1300, order: 1);
    }

    static Symbol drawGround(Document book, ModelFlashAnimation row, int piece, Stay stay, int frames)
    {
        // The callers pass as frames the last number of their Stay, 90 or 80; the two have to
        // change together.
        var screen = book.Symbol(row, frames).Stop(stay.Idle);
        // Reaches 20 past the screen on every side and has no entrance, so it is there from the
        // first frame.
        screen.Put(new Sketch(Outline.Bar(-20, -20, 1320, 760), Ground));
        screen.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Player(piece, 330), Layer1)).At(1060, 250).Comes(stay, 700);
        screen.Put(book.Player(piece, 150, 24)).At(1130, 630).Comes(stay, 500, order: 2);
        return screen;
    }

    /// <summary>A question over the whole screen, and two bars to answer it.</summary>
    static void ask(Document book, ModelFlashAnimation row, int piece, string header, string yes, string no, params ReadOnlySpan<string> lines)
    {
        var question = drawGround(book, row, piece, ASKS, 90);
        question.Words(header, X, 110, 64, WIDTH).Comes(ASKS, -1300);
        // Lines stand 72 apart to leave room for two rows each; the fourth is at 426, and a sixth
        // at 570 would run into the buttons at 600.
        for (var i = 0; i < lines.Length; i++) question.Words(lines[i], X, 210 + i * 72, 28, WIDTH, lines: 2).Comes(ASKS, -1300, order: i + 1);
        // no is on the left, and chosen first
        const float width = 420;
        // The buttons stand at 72 and 516. Their ids below hold the row's id, since each question
        // labels its own pair.
        foreach (var (name, says, x) in new[] { ("noBtn", no, X), ("yesBtn", yes, X + width + 24) })
        {
            var button = book.PlateButton($"{row.id}_{name}", width, 84);
            button.Label(says, 32, 38, width - 64, 8);
            question.Put(button, name).At(x, 600).Comes(ASKS, 0, 240, order: 4);
        }
    }
}
