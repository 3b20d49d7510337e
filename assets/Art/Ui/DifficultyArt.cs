/*
 * Builds four difficulty pop-ups, each from its row and its choices listed from left to right. The
 * shared draw splits the card's width into columns and gives every choice a button and a
 * description with a small stage. Pieces are kept in the book under ids, so that pop-ups of the
 * same make-up share them; an id therefore has to name whatever changes the look, such as the
 * number of choices. STAY times all the parts together.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>How hard shall it be? A card across the screen, and the choices side by side on it.</summary>
static class DifficultyArt
{
    const float LEFT = 64, GAP = 36, TOP = 96, HEIGHT = 640, WIDTH = 1280 - 2 * LEFT;
    static readonly Stay STAY = new(50, 51, 100);

    readonly record struct Choice(string Name, string Says, params string[] Lines);
    static readonly Choice
        PARTY = new("party", "AUTO_PARTY_1", "AUTO_PARTYMODE_SMALL_1", "AUTO_PARTYMODE_SMALL_2", "AUTO_PARTYMODE_SMALL_3"),
        NORMAL = new("normal", "AUTO_NORMAL_0", "AUTO_NORMAL_SMALL_1", "AUTO_NORMAL_SMALL_2", "AUTO_NORMAL_SMALL_3"),
        HARD = new("hard", "AUTO_HARD_0", "AUTO_HARD_SMALL_1", "AUTO_HARD_SMALL_2", "AUTO_HARD_SMALL_3");

    public static void Draw(Document book)
    {
        draw(book, UI_MAINMENU_PRACTICE_DIFFPOPUP_02, PARTY, NORMAL, HARD);
        draw(book, UI_MAINMENU_PRACTICE_DIFFPOPUP, PARTY, NORMAL);
        draw(book, UI_MAINMENU_CHALLENGE_DIFFPOPUP, NORMAL, HARD);
        draw(book, UI_MAINMENU_STORY_DIFFPOPUP, NORMAL, HARD);
    }

    static void draw(Document book, ModelFlashAnimation row, params ReadOnlySpan<Choice> choices)
    {
        var popUp = book.Symbol(row, STAY.Gone).Stop(STAY.Idle);
        popUp.Put(book.Card(1360, HEIGHT, Stock.Low, Corner.None)).At(-40, TOP).Comes(STAY, -1400);
        popUp.Put(book.Once("DIFFICULTY_HEADER", header => header.Words("AUTO_DIFFICULTY_0", 0, 0, 64, 700)), "headerMc").At(LEFT, TOP + 74).Comes(STAY, -1400);
        // Three choices get (1152 - 2 * 36) / 3 = 360 each, two get (1152 - 36) / 2 = 558, and
        // either way the last column ends 64 before the right edge.
        var column = (WIDTH - (choices.Length - 1) * GAP) / choices.Length;
        var size = choices.Length > 2 ? 26 : 32;
        for (var i = 0; i < choices.Length; i++)
        {
            // Taken apart into locals because the lambda below needs them, and a lambda can't
            // capture a span such as choices.
            var (name, says, lines) = choices[i];
            var x = LEFT + i * (column + GAP);
            // A button and its description get the same order, so that they travel as a pair; the
            // prompts have 4, after the third choice.
            popUp.Put(drawButton(book, $"DIFFICULTY_{name}{choices.Length}", says, column), name + "Btn").At(x, TOP + 190).Comes(STAY, -1400, order: i + 1);
            // the second frame is for Chinese, which needs nothing else here
            var about = book.Once($"DIFFICULTY_ABOUT_{name}{choices.Length}", words =>
            {
                for (var line = 0; line < lines.Length; line++) words.Words(lines[line], 0, line * size * 1.6f, size, column - 28);
                // The description starts 28 inside its column, so this is the column's middle: 152
                // + 28 = 180 of 360.
                words.Put(drawStage(book, name, column - 56)).At(column / 2 - 28, 192);
            }, 2);
            popUp.Put(about, name + "Desc").At(x + 28, TOP + 278).Comes(STAY, -1400, order: i + 1);
        }
        popUp.Put(drawPrompts(book), "tutoBtn").At(820, TOP + HEIGHT - 60).Comes(STAY, -1400, order: 4);
    }

    /// <summary>What one will meet there: friends, a beam, or more of them.</summary>
    static Symbol drawStage(Document book, string name, float width) => book.Once($"DIFFICULTY_STAGE_{name}{width}", stage =>
    {
        const float height = 104, piece = 17;
        stage.Put(new Sketch(Outline.Card(width, height, 0, 24, 0, 0), Ground));
        for (var player = 1; player <= (name == "party" ? 4 : 1); player++) stage.Put(book.Player(player, piece)).At(width * (player * 0.2f - 0.5f), 0);
        float[] beams = name switch { "party" => [], "normal" => [0.2f], _ => [-0.12f, 0.04f, 0.2f, 0.36f] };
        for (var i = 0; i < beams.Length; i++)
        {
            var isHalf = beams.Length > 1;
            var length = isHalf ? height * 0.6f : height;
            // Each of several beams is 62.4 of 104 long, and a shift of 20.8 down or up sets them
            // in turn against the lower and the upper edge. A single beam fills the height.
            stage.Put(new Sketch().Strike(Outline.Box(18, length), 3, false)).At(beams[i] * width, isHalf ? (height - length) / (i % 2 == 0 ? 2 : -2) : 0);
        }
    });

    static Symbol drawButton(Document book, string id, string says, float column)
    {
        if (book.Has(id)) return book.Get(id);
        var button = book.PlateButton(id, column, 88);
        button.Label(says, 28, 42, column - 56, 8);
        return button;
    }

    /// <summary>An older pop-up has its "backMc" on the row itself.</summary>
    static Symbol drawPrompts(Document book)
    {
        const string id = "DIFFICULTY_PROMPTS";
        // Every pop-up asks for this row, and going on a second time would put another "backMc" on
        // it.
        if (book.Has(id)) return book.Get(id);
        var prompts = book.PromptRow(id, 236);
        prompts.Put(book.Once("NO_GLYPH", _ => { }, 9), "backMc");
        return prompts;
    }
}
