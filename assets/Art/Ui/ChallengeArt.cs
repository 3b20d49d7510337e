/*
 * Builds the menu screen and the panel of bars inside it, which keeps a timeline of its own. Draw
 * places the coin, title, banks, room pieces and prompts, and most of them share TRIPS, so they
 * come and go with the screen's frames. drawBars makes the four bars, which slide away and back by
 * the panel's own frames, so the bars can give way to the rooms while the rest of the menu stays.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Four ways into a run, as bars like those of the menu before it, and the coin that a run is about.</summary>
static class ChallengeArt
{
    /// <summary>
    /// Two clocks: IDLE, LEAVES and FRAMES count on the screen, CLOSED and OPEN on the panel of
    /// bars. A change to one set does not move the other.
    /// </summary>
    const int IDLE = 55, LEAVES = 105, FRAMES = 140, CLOSED = 75, OPEN = 110;
    const float LONGEST = 600, SHORTER = 26, FIRST_Y = 216, PITCH = 100, HEIGHT = 84, WORDS_X = 72, AROUND = 124, BOTTOM = 680;
    static readonly Trip[] TRIPS = [Trip.In(1, IDLE), Trip.Out(LEAVES, FRAMES)];

    // the last two are named by the game
    static readonly (string Name, string Says)[] BARS =
    [
        ("localCouchBtn", "AUTO_LOCAL_0"), ("globalMatchMakingBtn", "AUTO_ONLINE_GLOBAL_MATCHMAKING"), ("friendsBtn", ""), ("localWirelessBtn", ""),
    ];

    public static void Draw(Document book)
    {
        var menu = book.Symbol(UI_MAINMENU_CHALLENGE, FRAMES);
        var coin = book.Symbol("CHALLENGE_COIN");
        coin.Put(ResultArt.Coin());
        for (var song = 0; song < 3; song++) coin.Put(new Sketch(ResultArt.Beat(song), Ink)).At((song - 1) * 84, 0);
        menu.Put(coin).At(980, 384).Scale(0.78f).Trips(900, 0, 1, TRIPS);
        menu.Words("AUTO_CHALLENGE_0", 64, 66, 64, 700).Trips(0, -200, 0, TRIPS);
        menu.Put(drawBars(book), "btnContainerMc");
        menu.Put(book.Once("CHALLENGE_SPOILERS", note => note.Words("AUTO_SPOILER_WARN_0", 0, 0, 20, 620, Mist)), "spoilerTxt")
            .At(WORDS_X, 602).Trips(-700, 0, 4, TRIPS);
        // belongs to the rooms
        menu.Put(book.Once("CHALLENGE_ROOMS", title => title.Words("txt", 0, 0, 25, 300)), "mcLocalWirelessTxt").Scale(0);

        menu.Put(ResultCards.Bank(book), "bpBankMc").At(840, 64).Scale(0.56f).Trips(0, -160, 0, TRIPS);
        menu.Put(ResultCards.PendingBank(book), "bankAnimMc").At(840, 116).Scale(0.56f);
        menu.Put(RoomsArt.Content(book), "contentRoomMc");
        menu.Put(RoomsArt.Community(book), "menuCommunityMc");
        menu.Put(RoomsArt.Name(book), "nameMc").At(RoomsArt.PANEL_X, RoomsArt.PANEL_Y);

        // Put before the switch and the prompts, so that it lies beneath them.
        menu.Put(book.Card(1360, 120, Stock.Dark, Corner.None)).At(-40, 636).Trips(0, 160, 0, TRIPS);
        menu.Places("multiplayersSwitchMc");
        menu.PutJoin(72, BOTTOM).Trips(0, 140, 3, TRIPS);
        const float step = 230, small = 0.85f;
        var prompts = book.PromptRow("CHALLENGE_PROMPTS", step);
        prompts.Put(book.Glyph(Press.Menu, "oKeyMc/OKeyTxt"), "optionsMc").At(-step, 0);
        prompts.Words("AUTO_OPTIONS_1", 40 - step, 0, 26, step - 80);
        // The row is scaled about its own origin, and its first button sits one step left of that.
        // Adding step * small makes up for it: 694 + 195.5 - 195.5 puts the button at 694.
        menu.Put(prompts, "optionsMc").At(694 + step * small, BOTTOM).Scale(small).Trips(0, 140, 4, TRIPS);
    }

    /// <summary>They leave until frame 75, when rooms take their place, and are back at the end, where the game begins.</summary>
    static Symbol drawBars(Document book)
    {
        var panel = book.Symbol("CHALLENGE_BARS", OPEN).Stop(CLOSED, OPEN);
        for (var i = 0; i < BARS.Length; i++)
        {
            var (name, says) = BARS[i];
            // Each bar is 26 shorter than the one above: 600, 574, 548, 522. The words inside take
            // their width from it, so they shrink along.
            var length = LONGEST - i * SHORTER;
            var bar = book.BarButton("CHALLENGE_" + name, length, HEIGHT);
            var details = book.Symbol($"CHALLENGE_{name}_DETAILS");
            details.Words("txt", 0, 0, 19, length - AROUND, 0, text: name == "localCouchBtn" ? "AUTO_LOCAL_COUCH_DESC" : "");
            bar.Put(details, "detailsMc").At(WORDS_X, 22).Colour(Cream).Reacts(0, chosen: Ink);
            if (says != "") bar.Label(says, WORDS_X, 36, length - AROUND, y: -14);
            else
            {
                // A bar without words of its own gets a title under the names mcTxt1 and mcTxt2;
                // the second is there but transparent.
                var title = book.Symbol($"CHALLENGE_{name}_TITLE");
                title.Words("txt", 0, 0, 36, length - AROUND, 0);
                bar.Put(title, "mcTxt1").At(WORDS_X, -14).Colour(Cream).Reacts(0, chosen: Ink);
                bar.Put(title, "mcTxt2").Alpha(0);
            }
            panel.Put(bar, name).At(0, FIRST_Y + i * PITCH).Trips(-760, 0, i, Trip.Out(1, 40), Trip.In(CLOSED, OPEN));
        }
        return panel;
    }
}
