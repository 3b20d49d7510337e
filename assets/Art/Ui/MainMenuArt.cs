using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The menu is a xylophone: each bar is shorter than the one above. On the right a window to the island.</summary>
static class MainMenuArt
{
    const int FRAMES = 370, COLUMN = 426;
    const float LONGEST = 560, SHORTER = 44, FIRST_Y = 162, PITCH = 84, LARGEST = 44, WORDS_X = 72, AROUND = 130;
    /// <summary>The game keeps the column of buttons this much higher.</summary>
    const float LIFTED = 100;
    const float PROMPTS_X = 890, PROMPTS_Y = 672;

    // in, to the title and back, to the playlist and back, to a challenge and back
    static readonly Trip[] TRIPS = [Trip.In(1, 81), Trip.Out(81, 124), Trip.Out(126, 170), Trip.In(190, 245), Trip.Out(249, 300), Trip.In(350, 370)];

    static readonly (string Name, string Text)[] BARS =
    [
        ("storyModeBtn", ""), ("challengeModeBtn", "AUTO_CHALLENGE_1"), ("playlistBtn", "AUTO_PLAYLIST_0"),
        ("partyBtn", "AUTO_PARTY_1"), ("exitBtn", "AUTO_EXIT_0"),
    ];

    static float length(int bar) => LONGEST - bar * SHORTER;
    // all bars speak in one size
    static readonly Lazy<float> SIZE = new(() => BARS.Select((bar, i) => Wording.Fitting(bar.Text, LARGEST, length(i) - AROUND)).Min());

    public static void Draw(Document book)
    {
        var menu = book.Symbol(UI_MAINMENU_02, FRAMES);
        menu.Put(WindowArt.Draw(book)).At(WindowArt.X, WindowArt.Y).Trips(900, 0, 1, TRIPS);
        menu.Put(book.Place(), "progressContainerMc").At(WindowArt.X, WindowArt.Y).Trips(900, 0, 1, TRIPS);
        menu.Put(book.Logo(30)).At(64, 74).Trips(0, -140, 0, TRIPS);
        menu.Put(drawColumn(book), "buttonMc").At(0, -LIFTED);

        // the title's prompt makes room, and is back when the title is
        menu.Put(TitleArt.Start(book), "startTextMc").At(TitleArt.START_X, TitleArt.START_Y)
            .Trips(-600, 0, 0, Trip.Out(1, 20), Trip.In(98, 124), Trip.Out(125, 126));
        menu.Places("gamertagMc", "multiplayersSwitchMc");
        menu.Put(drawUnlock(book), "unlockMc").At(740, 486);
        menu.PutJoin(72, PROMPTS_Y).Trips(0, 140, 3, TRIPS);

        const float step = 230, small = 0.85f;
        var prompts = book.PromptRow("MENU_PROMPTS", step);
        prompts.Put(book.Glyph(Press.Menu, "oKeyMc/OKeyTxt"), "optionsMc").At(-step, 0);
        prompts.Words("AUTO_OPTIONS_1", 40 - step, 0, 26, step - 80);
        menu.Put(prompts, "optionsMc").At(PROMPTS_X, PROMPTS_Y).Scale(small).Trips(0, 300, 4, TRIPS);
    }

    static Symbol drawColumn(Document book)
    {
        var column = book.Symbol("MENU_COLUMN", COLUMN);
        // in, to the party and back, to the title, to the playlist, to a challenge, back from there, out once more
        Trip[] trips =
        [
            Trip.In(1, 84), Trip.Out(84, 137), Trip.In(138, 203), Trip.Out(216, 254), Trip.Out(261, 297),
            Trip.Out(298, 334), Trip.In(335, 383), Trip.Out(384, COLUMN),
        ];
        column.Places("figureContentMc", "mcExitBtnBG", "mcBoutExit");
        // the game writes the way out here, too; ours stands on its bar
        column.Put(book.Place(), "exitContentMc").Alpha(0);
        for (var i = 0; i < BARS.Length; i++)
            column.Put(drawBar(book, i), BARS[i].Name).At(0, FIRST_Y + LIFTED + i * PITCH).Trips(-700, 0, i, trips);
        // only the party opens this one
        var party = book.BarButton("MENU_startPartyBtn", LONGEST);
        party.Label("AUTO_START_PARTY_0", WORDS_X, SIZE.Value, LONGEST - AROUND);
        column.Put(party, "startPartyBtn").At(0, FIRST_Y + LIFTED + 3 * PITCH).Trips(-700, 0, 0, Trip.In(85, 137), Trip.Out(138, 203));

        foreach (var row in new[] { FX_EXIT_TEXT, FX_EXIT_TEXT_OVER })
            book.Symbol(row).Words("AUTO_EXIT_0", 0, 0, SIZE.Value, length(BARS.Length - 1) - AROUND, 0);
        return column;
    }

    static Symbol drawBar(Document book, int i)
    {
        var (name, says) = BARS[i];
        var bar = book.BarButton("MENU_" + name, length(i));
        switch (name)
        {
            case "storyModeBtn":
                bar.Holder("txtMc", WORDS_X, SIZE.Value, length(i) - AROUND, second: "txtMc2");
                bar.Put(book.Player(2, 18), "notifMc").At(length(i) - 74, 0).Reacts();
                break;
            case "exitBtn":
                bar.Put(book.Place(), "buttonContentMc").At(WORDS_X, 0).Colour(Cream).Reacts(0, chosen: Ink);
                bar.Put(book.Place(), "buttonContentOverMc").Alpha(0);
                break;
            default:
                bar.Holder("buttonTextMc", WORDS_X, SIZE.Value, length(i) - AROUND, says: says);
                break;
        }
        return bar;
    }

    /// <summary>What was unlocked, until frame 200, and what comes next.</summary>
    static Symbol drawUnlock(Document book)
    {
        const int turn = 200, idle = 35, gone = 50;
        // it comes from the right edge and stays cropped by it
        const float width = 640, height = 112, right = 476, words = 116;
        Symbol draw(string name, Stock stock)
        {
            var card = book.Symbol("MENU_" + name);
            card.Put(book.Card(width, height, stock, Corner.TopLeft)).At(0, -height / 2);
            return card;
        }
        var met = draw("newUnlockMc", Stock.Prize);
        met.Put(Rewards.Ribbon(2, 56, 96, stock: new Stock(Ink, Gold, 0))).At(60, -height / 2);
        met.Words("requirementTxt", words, 0, 28, right - words, Ink, lines: 2);
        var next = draw("nextUnlockMc", Stock.Bright);
        next.Put(Rewards.Ribbon(2, 56, 84, isEarned: false)).At(60, -height / 2 + 8);
        next.Words("partyLvlTxt", words, -32, 20, right - words - 90, Ink);
        next.Words("progressTxt", right, -32, 20, 90, Ink, "r");
        next.Words("requirementTxt", words, 14, 26, right - words, Ink, lines: 2);

        var panel = book.Symbol("MENU_UNLOCK_PANEL", turn + 20);
        panel.Put(met, "newUnlockMc").Enters(1, 700).Leaves(turn - 14, 700);
        panel.Put(next, "nextUnlockMc").Enters(turn, 700);
        var unlock = book.Symbol("MENU_UNLOCK", gone).Stop(1, idle, gone);
        unlock.Put(panel, "panel").Comes(new Stay(idle - 1, idle + 1, gone), 700);
        return unlock;
    }
}
