using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>
/// What the letter never turns to anybody: its front, with a stamp, and a picture of the one whom it is for. An arm lies over that until the goodbye.
/// </summary>
static class EnvelopeArt
{
    const uint KRAFT = 0xFFF4B988, FOLD = 0xFFE39A66, EDGE = 0xFFA9633A;
    public const float STAMP_X = -82, STAMP_Y = -66, STAMP_TURN = -8;

    public static Symbol Stamp(Document book) => book.Once("ENVELOPE_STAMP", stamp =>
    {
        const float half = 33, high = 37;
        var paper = new Sketch(Outline.Box(2 * half, 2 * high), White);
        for (var i = 0; i < 8; i++)
            foreach (var side in new[] { -1, 1 })
            {
                paper.Cut(Outline.Circle(3).At(side * half, (i - 3.5f) * 9.6f));
                if (i < 7) paper.Cut(Outline.Circle(3).At((i - 3) * 9.6f, side * high));
            }
        stamp.Put(paper.Fill(Outline.Box(50, 58), 0xFF2F8FD0).Fill(Outline.Regular(3, 21).At(0, 4), Gold).Cut(Outline.Regular(3, 8).At(0, 4)));
    });

    /// <summary>What is in it: a card in which four are missing. So far is it from one hole to the next.</summary>
    public static Sketch Card(float step = 30, float hole = 11)
    {
        var card = new Sketch().Card(Outline.Card(step * 4.4f, step * 1.6f, 0, step * 0.47f, 0, 0), Cream, CreamEdge, step / 6);
        for (var i = 0; i < 4; i++) card.Fill(Outline.Player(i + 1, hole).At((i - 1.5f) * step, 0), Ink);
        return card;
    }

    /// <summary>Of the tower's door: as much of the letter as gets in.</summary>
    public static Sketch Slot => new Sketch(Outline.Box(344, 116).Soft(8), Land.Tower.Tone(2)).Fill(Outline.Box(310, 84), Land.Tower.Accent);

    public static Sketch Eyes
    {
        get
        {
            var face = new Sketch(Outline.Box(250, 84), KRAFT);
            foreach (var x in new[] { -62, 62 }) face.Fill(Outline.Circle(19).At(x, -6), Ink).Fill(Outline.Circle(6).At(x - 5, -13), Cream);
            return face;
        }
    }

    /// <summary>So it has been on its way already.</summary>
    public static Sketch Postmark()
    {
        var ink = new Sketch().Line(Outline.Circle(19), Rest, 4).Line(Outline.Circle(8), Rest, 4);
        for (var wave = 0; wave < 3; wave++)
        {
            var y = -11 + wave * 11f;
            ink.Line(new VectorPath().MoveTo(-24, y).QuadTo(-36, y - 9, -48, y).QuadTo(-60, y + 9, -72, y), Rest, 4, false);
        }
        return ink;
    }

    /// <summary>From behind, as it were. Its arm may leave an eye free.</summary>
    public static Symbol Front(Document book, string id, bool isStamped, bool peeks)
    {
        var front = book.Symbol(id);
        front.Put(new Sketch(Cuts.Out("-104 14, -104 0, -24 -118 ~0.05, -9 -134 9 -134 24 -118, 104 0 ~0.05, 104 14"), KRAFT)).At(0, -104);
        front.Put(new Sketch(Cuts.Out("0 -62, 96 -14 ~0.1, 96 18, 0 62 ~0.1"), KRAFT)).At(-118, 26).Scale(-1, 1).Turn(-14);
        foreach (var leg in new[] { -58, 58 })
            front.Put(new Sketch().Card(Outline.Polygon(-44, -10, 44, -10, 34, 40, -34, 40).Pillow(16), FOLD, EDGE, 8)).At(leg, 118);
        front.Put(new Sketch().Card(Outline.Box(250, 226).Pillow(30, 0.012f), Cream, EDGE, 12));
        if (peeks) front.Put(GuestArt.Small(book).Play(book.Symbol(id + "_GUEST", 1), "1 smart")).At(14, 22).Scale(0.56f);
        var (reach, top) = peeks ? (2, -70) : (-66, -28);
        front.Put(new Sketch().Card(Cuts.Out($"128 {top}, {reach + 26} {top + 12} ~0.06, {reach} {top + 40} {reach} 60 {reach + 26} 84, 128 92 ~0.06"),
            KRAFT, FOLD, 6));
        if (!isStamped) return front;
        front.Put(Stamp(book)).At(STAMP_X, STAMP_Y).Turn(STAMP_TURN);
        front.Put(Postmark()).At(-12, -82);
        return front;
    }
}
