/*
 * Draws two halves of a card rising out of a hole on threads, and four figures that jump in after
 * them. The layers follow the order of the calls: the hole, the halves, then the front of the rim
 * alone to hide what is still inside, then the figures and a black fade. Movement is keyed in
 * frames, from on(...) or counted back from the end.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.CavernFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What comes back is the post, in two equal halves. The four look at each other, and jump.</summary>
static class HalvesShot
{
    const float X = 640, RIM = 560;

    public static Symbol Draw(Document book, string name, int frames)
    {
        var shot = book.Framed(name, frames);
        shot.Paint(Land.Isle.Ground);
        shot.Disc(X, 300, 330, Land.Isle.Layer1);
        shot.Floor(470, 0xFF06222B);
        shot.Put(new Sketch().Fill(Outline.Ellipse(300, 78), Land.Paradise.Middle).Fill(Outline.Ellipse(272, 62), 0xFF080C22)).At(X, RIM);

        foreach (var side in new[] { -1, 1 })
        {
            // Each slanted fill is deepest at the inner edge, so side by side the two make one
            // V-shaped flap. The side is in the name to keep the mirrored drawings apart.
            var half = book.Once("REEL_HALF" + side, card => card.Put(new Sketch().Card(Outline.Box(86, 118), Cream, CreamEdge, 7)
                .Fill(side < 0 ? Outline.Polygon(-43, -59, 43, -59, 43, 8) : Outline.Polygon(-43, -59, 43, -59, -43, 8), CreamEdge)));
            var x = X + side * 62;
            // Both take the same keys, so the thread's end at -50 stays just behind the card's top
            // at -59.
            foreach (var piece in new[] { shot.Put(new Sketch(Outline.Bar(-2, -900, 4, 850), Cream)), shot.Put(half) })
                piece.At(x, RIM + 60).Scale(0.5f, 0.2f).To(on(0.6f), Ease.EaseOutQuad).At(x, 330).Scale(1).To(on(1.1f)).At(x, 350).To(frames).At(x, 344);
        }
        // what is still in the hole is not seen
        shot.Put(new Sketch().Fill(Outline.Ellipse(300, 78), Land.Paradise.Middle).Cut(Outline.Ellipse(272, 62)).Cut(Outline.Bar(-310, -90, 620, 92)))
            .At(X, RIM);
        for (var player = 1; player <= 4; player++)
        {
            float x = player switch { 1 => 250, 2 => 360, 3 => 920, _ => 1030 }, floor = player is 1 or 4 ? 590 : 680;
            // They start 9 frames apart and take 30 to land, so the last is gone at on(2.6) + 66,
            // and frames should not be less.
            var jumps = on(2.6f) + player * 9;
            shot.Hero(player, x, floor, 0.86f).LeapsTo(on(0.8f) + player * 2, x + (X - x) * 0.06f, floor, 34, 14)
                .LeapsTo(on(1.8f) + player * 3, x + (X - x) * 0.12f, floor, 16, 12).Until(jumps + 30)
                .Hold(jumps - 6).To(jumps, Ease.EaseOutQuad).Scale(1, 0.66f).To(jumps + 14, Ease.EaseOutQuad).At((x + X) / 2, 330).Scale(0.82f, 0.94f).Turn(180)
                .To(jumps + 30, Ease.EaseInQuad).At(X + (x - X) * 0.2f, RIM + 20).Scale(0.3f).Turn(360);
        }
        shot.Paint(0xFF000000).From(frames - 24).Alpha(0).To(frames, Ease.Linear).Alpha(1);
        return shot;
    }
}
