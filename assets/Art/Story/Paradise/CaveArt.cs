using static Qvx.Assets.GuestArt;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Where the guest lives. Its tools hang on the wall, each on its nail, and what it has cut lies about. Glad of the bell, it cuts itself a bow tie.
/// </summary>
static class CaveArt
{
    /// <summary>How large the guest is here, and how long after the cut the tie sits.</summary>
    public const float GUEST = 0.8f;
    public const int TIES = 18;
    const uint TOOL = 0xFF7C3767;
    const float WALL = BellArt.HALL_Y - 86, PAPER_X = 44, HIGH = 44 * GUEST;

    public static void Draw(Symbol cavern, int snips, float floor)
    {
        var book = cavern.Document;
        // each hangs by the hole that it looks through, or where its screw was
        hang("SHEARS", ShearsArt.Build(book), "wide", -286, -40, 0.25f, 0, 0);
        hang("STAMP", StampArt.Build(book), "rest", -170, -64, 0.27f, -40, -330);
        hang("KNIFE", LetterKnifeArt.Build(book), "nailed", 160, -78, 0.2f, 0, -560);
        hang("LADLE", LadleArt.Build(book), "nailed", 272, -56, 0.24f, 46, -432);
        foreach (var (x, y, length, turn) in new[] { (-236f, 22f, 62f, -16f), (-196, 40, 88, 6), (-128, 66, 70, -12), (150, 62, 84, 12), (212, 34, 62, -8) })
            cavern.Put(new Sketch().Card(Outline.Box(length, 15), Cream, CreamEdge, 5)).At(x, floor + y).Turn(turn);
        drawPaper(cavern, snips, floor);

        void hang(string name, Figure tool, string pose, float x, float y, float size, float nailX, float nailY)
        {
            var hung = book.Symbol("CAVE_" + name);
            hung.Put(tool.Rest(book.Symbol("CAVE_SHADOW_" + name), "1 " + pose, TOOL)).At(-nailX * size, -nailY * size).Scale(size);
            hung.Put(new Sketch(Outline.Circle(6), Cream));
            var piece = cavern.Put(hung).At(x, WALL + y).Hold(snips);
            for (var swing = 0; swing < 5; swing++) piece.To(snips + 4 + swing * 7).Turn((swing % 2 == 0 ? 7 : -7) * (1 - swing / 5f));
            piece.To(snips + 40).Turn(0);
        }
    }

    /// <summary>Sticks out behind the ruler.</summary>
    static void drawPaper(Symbol cavern, int snips, float floor)
    {
        var ruler = floor + TOP * GUEST;
        cavern.Put(paper(2 * HIGH)).During(snips - 30, snips - 1).At(PAPER_X, ruler + 2 * HIGH).To(snips - 14, Ease.EaseOutQuad).At(PAPER_X, ruler);
    }

    /// <summary>What the blade has cut off jumps up, turns over, and lands as a tie.</summary>
    public static void DrawTie(Symbol cavern, int snips, float floor) => cavern.Put(paper(HIGH)).During(snips, snips + TIES + 3)
        .At(PAPER_X, floor + TOP * GUEST - HIGH / 2)
        .To(snips + 8, Ease.EaseOutQuad).At(PAPER_X / 2, floor - 200 * GUEST).Turn(-190)
        .To(snips + TIES, Ease.EaseInQuad).At(0, floor + 88 * GUEST).Turn(-360)
        .To(snips + TIES + 3).Scale(0.8f, 0.6f);

    static Sketch paper(float high) => new Sketch().Card(Outline.Box(88 * GUEST, high), MINT, MINT_EDGE, 4);
}
