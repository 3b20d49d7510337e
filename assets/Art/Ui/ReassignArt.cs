/*
 * Draws the screen where controllers are handed out: a card, a hero icon and a device slot for
 * each of four players, with a button and prompts below. The four columns reuse one hero and one
 * slot symbol, so what differs between players is the frame they stand on and their names on the
 * screen.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Who plays with what: four holes, which devices fill in the order in which they are pressed.</summary>
static class ReassignArt
{
    const int PLAYERS = 4, JOINED = 16;
    /// <summary>
    /// Cards are 32 apart and keep 64 to both sides: the last middle is 196 + 3 * 296 = 1084, its
    /// right edge 1216 of 1280.
    /// </summary>
    const float CARD = 264, FIRST_X = 64 + CARD / 2, STEP = 296, SLOT_Y = 330;
    static readonly Stay STAY = new(25, 26, 50);

    public static void Draw(Document book)
    {
        var screen = book.Symbol(UI_OPTIONS_REASSIGN_CONTROLLERS, STAY.Gone).Stop(STAY.Idle);
        screen.Put(new Sketch(Outline.Bar(-20, -20, 1320, 760), Ground)).Comes(STAY, 0, -780);
        screen.Words("AUTO_REASSIGN_CONTROLLERS", 64, 92, 60, 1100).Comes(STAY, -1200);
        for (var player = 1; player <= PLAYERS; player++)
        {
            var x = FIRST_X + (player - 1) * STEP;
            screen.Put(book.Card(CARD, 300, Stock.Low)).At(x - CARD / 2, SLOT_Y - 140).Comes(STAY, 0, 600, player);
            screen.Put(drawHero(book), $"p{player}heroMc").At(x, SLOT_Y - 40).Comes(STAY, 0, 600, player);
            screen.Put(drawSlot(book), $"p{player}CtrlMc").At(x, SLOT_Y + 90).Comes(STAY, 0, 600, player);
        }
        var all = book.PlateButton("REASSIGN_ALL", 400, 64);
        all.Label("AUTO_REASSIGN_ALL", 32, 32, 340, 8);
        screen.Put(all, "reassignAllBtn").At(64, 590).Comes(STAY, -600);

        var prompts = book.Symbol("REASSIGN_PROMPTS");
        var group = book.Symbol("REASSIGN_PROMPT_GROUP");
        // The same name is used on two levels, so the path to the row is
        // controlsMc/optionsTutoMc/optionsTutoMc.
        group.Put(book.PromptRow("REASSIGN_PROMPT_ROW", 236, "okGroupMc/okMc"), "optionsTutoMc");
        prompts.Put(group, "optionsTutoMc");
        screen.Put(prompts, "controlsMc").At(820, 664).Comes(STAY, 0, 120);
    }

    static Symbol drawHero(Document book) => book.Once("REASSIGN_HERO", hero => hero.Put(book.States("REASSIGN_ICON", PLAYERS, icons =>
    {
        for (var player = 1; player <= PLAYERS; player++) icons.Put(book.Player(player, 64)).During(player, player);
    }), "playerIconMc"));

    /// <summary>The button to press on frame 1, and on the last one the device that was pressed.</summary>
    static Symbol drawSlot(Document book) => book.Once("REASSIGN_SLOT", slot =>
    {
        // JOINED is also the length of the symbol, so the second stop is its last frame.
        slot.Stop(1, JOINED);
        slot.Put(book.Glyph(Press.Accept), "okMc").Shrinks(1);
        // Starts three frames after the button begins to shrink, so one gives way to the other.
        slot.Put(JoinArt.Device(book), "controllerMc").Scale(2).Pops(4);
    }, JOINED);
}
