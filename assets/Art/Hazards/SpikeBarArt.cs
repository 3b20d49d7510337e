/*
 * Draws the spiked bars of a chase, an arrow for its direction, and the beam and bead of full
 * power. Both bars come from one private method and differ only in the tooth they are given: a
 * warning band comes first, then a body with a row of teeth above and below from frame 61 to 110.
 * The arrow is four still frames, while beam and bead grow, stay and shrink.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>For running away: bars whose teeth dance, and the arrow that tells where to go.</summary>
static class SpikeBarArt
{
    const int STRIKE = 61, END = 110;
    static readonly int[] POSES = [80, 90, 100];
    const float FROM = -18, LENGTH = 796, HALF = 40, TOOTH = 34;

    public static void DrawBars(Document book)
    {
        draw(book, ENEMY_SPIKE_BAR, Outline.Polygon(-TOOTH / 2, 0, 0, -16, TOOTH / 2, 0));
        draw(book, ENEMY_SPIKE_BAR_2, Outline.Polygon(-TOOTH / 2, 0, TOOTH / 2 - 4, -16, TOOTH / 2, 0));
    }

    static void draw(Document book, ModelFlashAnimation row, VectorPath tooth)
    {
        var id = row.id!;
        var band = book.Symbol(id + "_WARNING");
        band.Put(BeamArt.WarningBand(book, id + "_BAND", LENGTH, HALF)).At(FROM, 0);

        // both rows slide against each other from pose to pose
        var row1 = book.Symbol(id + "_TEETH");
        var teeth = new Sketch();
        // The row keeps a tooth's width free at both ends, which leaves 22 teeth from 16 to 730.
        // It can thus slide by 17 either way and stay within the length of the bar.
        for (var x = FROM + TOOTH; x < FROM + LENGTH - TOOTH; x += TOOTH) teeth.Fill(tooth.At(x, 0), Palette.Strike);
        row1.Put(teeth);

        var bar = book.Symbol(row, END);
        bar.Put(book.Symbol(id + "_HEAD"), "animMc");
        BeamArt.Warn(bar, band, STRIKE);
        foreach (var side in new[] { 1, -1 })
        {
            // The lower row is the upper one mirrored. Upper teeth stand at -17, 0 and 17 on
            // frames 80, 90 and 100, and lower ones at 17, 0 and -17, so they pass each other in
            // the middle pose.
            var piece = bar.Put(row1).During(STRIKE, END).At(0, -26 * side).Scale(1, side);
            for (var i = 0; i < POSES.Length; i++) piece.To(POSES[i], Ease.EaseOutQuad).At((i - 1) * side * TOOTH / 2, -26 * side);
            // The body shrinks to 0.6 of its height, from 28 to about 17 on either side, so the
            // teeth move in to 16 and stay attached to it.
            piece.To(END, Ease.EaseInQuad).At(0, -16 * side);
        }
        var body = new Sketch().Strike(Outline.Bar(FROM, -28, LENGTH, 56), 5);
        for (var x = FROM + 40; x < FROM + LENGTH - 40; x += 68) body.Fill(Outline.Polygon(x, -14, x + 30, 0, x, 14, x + 12, 0), Shade);
        bar.Put(body).During(STRIKE, END).Scale(1, 1.25f).To(STRIKE + 6, Ease.EaseOutQuad).Scale(1).Hold(POSES[^1]).To(END, Ease.EaseInQuad).Scale(1, 0.6f);
    }

    /// <summary>Right, left, down, up. It is kind, so it is cream.</summary>
    public static void DrawArrow(Document book)
    {
        var arrow = book.Symbol(FX_ONTHERUN_ARROW_ALL, 4);
        var outline = Outline.Polygon(-100, -28, 10, -28, 10, -84, 110, 0, 10, 84, 10, 28, -100, 28);
        var turns = new[] { 0, 180, 90, 270 };
        // One arrow per frame, so the order of turns decides which frame means which direction;
        // changing it would send players the wrong way.
        for (var i = 0; i < turns.Length; i++)
            arrow.Put(new Sketch().Card(outline.At(0, 0, turns[i]).Soft(12), Cream, CreamEdge, 8)).During(i + 1, i + 1);
    }

    /// <summary>What heroes with full power fire upwards.</summary>
    public static void DrawFullPower(Document book)
    {
        const int end = 28;
        const float height = 900;
        var laser = book.Symbol(FX_FULL_POWER_LAZER, end);
        // The widest bar goes first, so that the narrower ones lie on it as a bright core. They
        // stand on the origin and reach up 900, and only their width changes.
        foreach (var (width, colour) in new[] { (54, GoldEdge), (40, Gold), (18, Cream) })
            laser.Put(new Sketch(Outline.Bar(-width / 2f, -height, width, height), colour))
                .Scale(0.2f, 1).To(4, Ease.EaseOutQuad).Scale(1.15f, 1).To(18).Scale(1).To(end, Ease.EaseInQuad).Scale(0, 1);

        // The bead grows until the strike of PIECE and starts to shrink at its outro; the symbol's
        // length follows from that outro.
        var (strike, _, outro) = AttackFrames.PIECE;
        var bead = book.Symbol(FX_FULL_POWER_LAZER_PARTICLE, outro + 14);
        bead.Put(new Sketch { Detail = 2 }.Fill(Outline.Regular(4, 12), GoldEdge).Fill(Outline.Regular(4, 9), Gold))
            .Scale(0).To(strike, Ease.EaseInQuad).Scale(1).Hold(outro).To(outro + 14).Scale(0);
    }
}
