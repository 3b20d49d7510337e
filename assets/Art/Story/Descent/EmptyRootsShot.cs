/*
 * Draws a tree whose three roots each end in an empty triangular frame, with a drop falling from
 * each one. Draw stacks the parts from back to front, so the order of its calls decides what
 * covers what. Scenery and figures come first; then the loop adds a limb, frame, missing card and
 * drop for each root.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.CavernFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Below the feast the tree has three roots. Each held a corner once.</summary>
static class EmptyRootsShot
{
    const float GROUND = 170, TREE = 640;
    static readonly Land land = Land.Cavern;

    public static Symbol Draw(Document book, string name, int frames)
    {
        var shot = book.Framed(name, frames);
        shot.Paint(Land.Paradise.Layer2);
        shot.Disc(640, GROUND + 30, 220, Land.Paradise.Middle);
        shot.Floor(GROUND, land.Ground);
        shot.Disc(640, 760, 480, land.Layer1);
        shot.Flat(-60, GROUND, Reel.WIDE, 10, Land.Paradise.Top);
        new Plane(shot, Land.Paradise, 0.6f).Tree(TREE, GROUND + 4, 130, 3);
        shot.Press(TREE - 90, GROUND + 2, 0.2f, "0 puzzled");
        for (var player = 1; player <= 4; player++) shot.Hero(player, TREE - 180 - player * 22, GROUND + 1, 0.16f);

        var wood = 0xFF1B6E70u;
        (float X, float Y, float BendX, float BendY)[] roots = [(290, 450, 480, 240), (650, 560, 620, 360), (1000, 440, 820, 240)];
        for (var i = 0; i < roots.Length; i++)
        {
            var (x, y, bendX, bendY) = roots[i];
            shot.Put(new Sketch { Detail = 0.8f }.Fill(Curves.Limb(TREE, GROUND - 6, bendX, bendY, x, y, 74, 30), wood));
            // a frame, and nothing in it
            shot.Put(new Sketch().Add(new VectorShape(Outline.Regular(3, 92))
            {
                Fill = land.Tone(5), Stroke = wood, StrokeWidth = 17,
                StrokeInside = false
            })).At(x, y + 74);
            // DROPS is read by the root's index, so it needs an entry for each root, or this
            // throws.
            var falls = on(DROPS[i]);
            shot.Put(Cards.Missing(Outline.Regular(3, 58))).At(x, y + 78).Alpha(0.5f).Hold(falls).To(falls + 6, Ease.EaseOutQuad).Alpha(1).Scale(1.16f)
                .To(falls + 26).Scale(1);
            // It grows for 26 frames and lets go on the frame the card begins to light up. It
            // reaches y 800 after 30 frames wherever it starts, so the middle one, from 560 + 150
            // = 710, falls slower.
            shot.Put(new Sketch(Cuts.Drop(40, 2, 12), 0xFFCFE8FF)).During(falls - 26, falls + 40).At(x, y + 150).Scale(0).To(falls).Scale(1)
                .To(falls + 30, Ease.EaseInQuad).At(x, 800).Scale(1, 1.3f);
        }
        return shot;
    }
}
