/*
 * Draws fourteen blades that fly in from 740 to 310 by frame 64, wait until frame 92 and close to
 * 160 at frame 120. The warning band, 30 to either side of 160, shows where they will end. When
 * the blades are gone, a burst starts from that same radius on the next frame.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Blades that come from outside the view, stand around everybody, and close to a ring. A dashed band tells where.</summary>
static class RingArt
{
    const int STANDS = 64, GOES_ON = 92, CLOSED = 120, END = 137, BLADES = 14;
    const float FAR = 740, AROUND = 310, NEAR = 160, BLADE = 30;

    public static void Draw(Document book)
    {
        var ring = book.Symbol(ENEMY_RING_SHRINK_ANIM, END);
        var band = Outline.Ring(NEAR + BLADE, NEAR - BLADE);
        ring.Put(new Sketch().Warning(band)).Until(CLOSED - 1).Scale(0).To(8, Ease.EaseOutQuad).Scale(1.06f).To(12).Scale(1);

        var blade = new Sketch { Detail = 2 }
            // together they are a saw, with its teeth ahead
            .Strike(Outline.Polygon(-20, -30, -24, 0, -20, 30, 14, 48, 16, 14, 26, -30), 3)
            .Fill(Outline.Polygon(-12, -18, -12, 18, 8, 26, 10, -18), Shade);
        for (var i = 0; i < BLADES; i++)
        {
            var angle = i * 360f / BLADES;
            var (y, x) = MathF.SinCos(angle * MathF.PI / 180);
            // The hit circle goes through the same keyframes as its blade, so both stay together
            // on the whole way. It needs no turn, being round.
            close(ring.Put(blade), x, y, angle);
            close(ring.HitCircle(BLADE * 0.8f), x, y, 0);
        }
        HeroEffects.Burst(ring, BLADES, new Sketch(Outline.Polygon(-16, -10, 20, 0, -16, 10), Rest), NEAR, NEAR + 90, CLOSED + 1, END, 70);
    }

    static void close(Piece piece, float x, float y, float turn) =>
        piece.Until(CLOSED).At(x * FAR, y * FAR).Turn(turn).To(STANDS, Ease.EaseOutQuad).At(x * AROUND, y * AROUND)
            .To(GOES_ON).At(x * AROUND, y * AROUND).To(CLOSED, Ease.EaseInQuad).At(x * NEAR, y * NEAR);
}
