using static Qvx.Assets.OptionsArt;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The rows of the options, as high as the game stacks them, and the panels that they stand on.</summary>
static class SettingsArt
{
    /// <summary>The left arrow begins where it hears the mouse, and stands out a little.</summary>
    const float SIZE = 25, CHOICE = 2 * (MIDDLE - OptionRows.LEFT_ARROW - 8);
    /// <summary>Beside a choice there is less room for words.</summary>
    public const float BESIDE_CHOICE = MIDDLE - CHOICE / 2 - LABEL_X - 18;

    public static void Draw(Document book)
    {
        book.Symbol(UI_OPTIONS_SETTINGS_ANIM).Put(book.Place(), "emptyMc").At(0, TOP);
        book.Symbol(UI_SETTINGS_ELEMENT_CATEGORY).Words("categoryTxt", LABEL_X, 14, 22, 500, Stock.Mint.Face);
        book.Symbol(UI_SETTINGS_ELEMENT_SPACER).Put(new Sketch(Outline.Bar(LABEL_X, 2, 1216 - LABEL_X, 3), Layer2));

        drawRow(book, UI_SETTINGS_ELEMENT_SLIDER, "sliderBtn", 25).Put(book.Slider(TRACK, 22), "sliderMc").At(TRACK_X - LABEL_X, 0);
        drawRow(book, UI_SETTINGS_ELEMENT_CHECKBOX, "checkboxBtn", 26).Put(book.Tick(), "checkboxMc").At(MIDDLE - LABEL_X, 0);
        Choose(drawRow(book, UI_SETTINGS_ELEMENT_DROPDOWN, "dropdownBtn", 28, BESIDE_CHOICE));

        const float width = 330;
        var apply = book.PlateButton("SETTINGS_APPLY", width, 36);
        apply.Holder("labelMc", width / 2, 24, width - 40, 8, field: "labelTxt", align: "c");
        book.Symbol(UI_SETTINGS_ELEMENT_BUTTON).Put(apply, "selectBtn").At(MIDDLE - width / 2, 17);

        drawCasual(book);
        drawDebug(book);
    }

    /// <summary>A row button whose origin is where its words begin. The players' cursors stand left of it.</summary>
    public static Symbol Row(Document book, string id, float height, float width = LABEL_WIDTH)
    {
        var button = book.RowButton(id, ROW_X - LABEL_X, 1300 - ROW_X, height);
        button.Label("labelTxt", 0, SIZE, width, 5);
        return button;
    }

    static Symbol drawRow(Document book, ModelFlashAnimation line, string name, float height, float width = LABEL_WIDTH)
    {
        var button = Row(book, $"{line.id}_{name}", height + 5, width);
        book.Symbol(line).Put(button, name).At(LABEL_X, height / 2);
        return button;
    }

    /// <summary>One of many values, where the game expects the mouse on its arrows.</summary>
    public static void Choose(Symbol button)
    {
        button.Put(button.Document.Choice(CHOICE)).At(MIDDLE - LABEL_X, 0);
        button.Words("optionTxt", MIDDLE - LABEL_X, -1, 22, TRACK - 20, Cream, "c");
    }

    static void drawCasual(Document book)
    {
        var panel = book.Symbol(UI_OPTIONS_CASUALMODE);
        var button = Row(book, "CASUAL_ROW", 48);
        button.Put(book.Tick(36), "checkboxMc").At(MIDDLE - LABEL_X, 0);
        panel.Put(button, "assistModeBtn").At(LABEL_X, 96);
        panel.Words("AUTO_CASUAL_MODE_DESC", LABEL_X, 220, 28, 1216 - LABEL_X, Cream, lines: 4);
    }

    static void drawDebug(Document book)
    {
        string[] rows = [
            "livesBtn", "completeGameBtn", "allAchievementsBtn", "noneBtn", "storyModeBtn", "challengeOnlineBtn", "playlistBtn", "partyModeBtn",
            "challengeLocalBtn", "fpsBtn", "allDebugDisplayBtn",
        ];
        var panel = book.Symbol(UI_OPTIONS_PANELDEBUG);
        for (var i = 0; i < rows.Length; i++)
        {
            var button = Row(book, "DEBUG_" + rows[i], 40, 420);
            button.Put(book.Tick(), "checkboxMc").At(MIDDLE + 160 - LABEL_X, 0);
            panel.Put(button, rows[i]).At(LABEL_X, TOP + 26 + i * 44);
        }
    }
}
