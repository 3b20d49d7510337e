using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Options and pause: a column of bars on the left, and what the chosen one opens on a large card from the right.</summary>
static class OptionsArt
{
    const float PANEL_X = 476, STRIP_Y = 636, LONGEST = 412, SHORTER = 10, WORDS_X = 64, AROUND = 84;
    /// <summary>Where rows begin, where their words do, and where the game looks for the mouse on a slider.</summary>
    public const float ROW_X = 500, LABEL_X = 528, LABEL_WIDTH = 258, TRACK_X = 800, TRACK = 265, MIDDLE = TRACK_X + TRACK / 2, TOP = 34;
    const float PANEL_WIDTH = 1300 - PANEL_X;

    static readonly (string Name, string Text)[] PANELS =
    [
        ("settingsBtn", "AUTO_SETTINGS_0"), ("controlsBtn", "AUTO_CONTROLS_0"), ("casualModeBtn", "AUTO_OPTION_CASUAL_MODE_MENU"),
        ("creditsBtn", "AUTO_CREDITS_0"),
    ];

    public static void Draw(Document book)
    {
        var options = draw(book, UI_OPTIONSNEW_ANIM, 84, "contentMc", [.. PANELS, ("closeBtn", "AUTO_BACK_0")]);
        var map = draw(book, UI_OPTIONSMAP_ANIM, 84, "contentMc", [.. PANELS, ("backtotitleBtn", "AUTO_BACKTOTITLE_0"), ("closeBtn", "AUTO_BACK_0")]);
        var debug = draw(book, UI_OPTIONSDEBUG, 84, "contentMc", [("debugBtn", "AUTO_DEBUG"), ("closeBtn", "AUTO_BACK_0")]);
        foreach (var screen in new[] { options, map, debug }) screen.Words("AUTO_OPTIONS_1", WORDS_X, 76, 64, LONGEST - WORDS_X).Comes(Stay.Usual, -700);

        // the game writes on the two last ones, which mean something else in every mode
        var pause = draw(book, UI_PAUSENEW_ANIM, 72, "pauseContentMc",
            [.. PANELS, ("resumeBtn", "AUTO_RESUME_0"), ("exitBtn", ""), ("backToTitleBtn", "")]);
        var song = book.Symbol("PAUSE_HEADER");
        song.Words("smallSongTxt", 0, 0, 36, LONGEST - WORDS_X);
        song.Words("longSongTxt", 0, 0, 28, LONGEST - WORDS_X, lines: 2);
        song.Words("artistTxt", 0, 46, 22, LONGEST - WORDS_X, Mist);
        pause.Put(song, "pauseHeaderMc").At(WORDS_X, 56).Comes(Stay.Usual, -700);
    }

    static Symbol draw(Document book, ModelFlashAnimation row, float pitch, string content, (string Name, string Text)[] bars)
    {
        var screen = book.Symbol(row, Stay.Usual.Gone).Stop(Stay.Usual.Idle);
        screen.Put(new Sketch(Outline.Bar(-20, -20, PANEL_X + 40, 760), Ground)).Comes(Stay.Usual, -700);
        var panel = book.Once("OPTIONS_PANEL", symbol =>
        {
            symbol.Put(book.Card(PANEL_WIDTH, 760, Stock.Low.Bare, Corner.None)).At(PANEL_X, -20);
            symbol.Places("panelContainerMc");
        });
        screen.Put(panel, content).Comes(Stay.Usual, 900);

        // long lists scroll away under this strip
        var prompts = book.Once("OPTIONS_PROMPTS", symbol =>
        {
            symbol.Put(book.Card(PANEL_WIDTH, 110, Stock.Dark, Corner.TopLeft)).At(PANEL_X, STRIP_Y);
            symbol.Put(book.PromptRow("OPTIONS_PROMPT_ROW", 236, "okGroupMc/okMc"), "optionsTutoMc").At(820, STRIP_Y + 42);
        });
        screen.Put(prompts, "optionsTutoMc").Comes(Stay.Usual, 900, order: 1);

        var height = pitch - 16;
        var size = bars.Select((bar, i) => Wording.Fitting(bar.Text, height * 0.62f, LONGEST - i * SHORTER - AROUND)).Min();
        for (var i = 0; i < bars.Length; i++)
        {
            // the chosen bar slides out until it touches the panel
            var length = LONGEST - i * SHORTER;
            var bar = book.BarButton($"{row.id}_{bars[i].Name}", length, height);
            bar.Holder("textMc", WORDS_X, size, length - AROUND, says: bars[i].Text, second: "text2Mc");
            bar.Put(book.Once("ACTIVE_MARK", drawMark), "activeMc").At(length - 30, 0).Reacts();
            screen.Put(bar, bars[i].Name).At(0, 132 + height / 2 + i * pitch).Comes(Stay.Usual, -600, order: i);
        }
        return screen;
    }

    /// <summary>The panel to the right has been entered.</summary>
    static void drawMark(Symbol mark) => mark.Put(new Sketch(Outline.Circle(17), Ink).Fill(Outline.Polygon(-5, -9, 9, 0, -5, 9), Stock.Mint.Face));
}
