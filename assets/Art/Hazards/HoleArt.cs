/*
 * Draws the black hole as one symbol of 246 frames with three child symbols on it: a warning seen
 * until the strike, blades from the strike to the outro, and a white flash over them. Draw sets
 * these times from AttackFrames, while the private methods build the children on short timelines
 * of their own. From the outro on, two broken rings turn opposite ways, shrink and fade.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The black hole: a disc of blades around nothing.</summary>
static class HoleArt
{
    const int END = 246;
    static readonly int STRIKE = AttackFrames.BLACK_HOLE.strike, OUTRO = AttackFrames.BLACK_HOLE.outro;
    const float RADIUS = 180;

    public static void Draw(Document book)
    {
        // Keyframes must go up in time, so STRIKE - 6 has to stay after frame 12, and OUTRO before
        // END. The warning turns invisible at the strike but stays on the timeline under its name
        // until OUTRO.
        var hole = book.Symbol(ModelFlashAnimationEnum.ENEMY_BLACK_HOLE_ANIM, END);
        hole.Put(drawWarning(book), "warningMc")
            .Until(OUTRO).Scale(0)
            .To(8, Ease.EaseOutQuad).Scale(1.04f)
            .To(12).Scale(1)
            .Hold(STRIKE - 6)
            .To(STRIKE - 1, Ease.EaseInQuad).Scale(0.9f)
            .Hold(STRIKE).Alpha(0);
        hole.Put(drawBlades(book)).During(STRIKE, OUTRO - 1);
        hole.Put(drawFlash(book), "whiteAnimMc").Alpha(0).Hold(STRIKE).Alpha(1).Hold(OUTRO).Alpha(0);
        foreach (var (radius, turn) in new[] { (RADIUS * 0.92f, 70), (RADIUS * 0.56f, -50) })
            hole.Put(new Sketch().Add(new VectorShape(Outline.Circle(radius)) { Stroke = Rest, StrokeWidth = 16, DashOn = 90, DashOff = 46 }))
                .From(OUTRO)
                .To(END, Ease.EaseOutQuad).Turn(turn).Scale(0.72f).Alpha(0);
    }

    /// <summary>Arrows between two rings point to where everything will be pulled.</summary>
    static Symbol drawWarning(Document book)
    {
        const int turn = 96, arrows = 8;
        var warning = book.Symbol("BLACK_HOLE_WARNING", turn);
        warning.Put(new Sketch().Warning(Outline.Circle(RADIUS), 7)).To(turn + 1, Ease.Linear).Turn(22.5f);
        // nothing is filled: somebody may stand in it
        var ring = new Sketch().Add(new VectorShape(Outline.Circle(72)) { Stroke = Cutline, StrokeWidth = 7, DashOn = 24, DashOff = 14 });
        warning.Put(ring).To(turn + 1, Ease.Linear).Turn(-45);
        for (var i = 0; i < arrows; i++)
        {
            // Turned by its own angle plus 180, an arrow points to the middle. Its centre goes
            // from 142 to 104 twice in 96 frames; with 18 to either side it keeps between the
            // rings at 72 and 180.
            var (sin, cos) = MathF.SinCos(i * 2 * MathF.PI / arrows);
            warning.Put(new Sketch(Outline.Polygon(-18, -18, 18, 0, -18, 18), Cutline)).Turn(i * 360f / arrows + 180)
                .At(cos * 142, sin * 142)
                    .To(turn / 2, Ease.Linear).At(cos * 104, sin * 104)
                    .Hold(turn / 2 + 1).At(cos * 142, sin * 142)
                    .To(turn, Ease.Linear).At(cos * 104, sin * 104);
        }
        return warning;
    }

    static Symbol drawBlades(Document book)
    {
        const int turn = 50;
        var hole = book.Symbol("BLACK_HOLE_BLADES", turn);
        hole.Put(new Sketch().Strike(Outline.Circle(RADIUS), 12));
        var blades = new Sketch();
        for (var i = 0; i < 7; i++)
        {
            var blade = new VectorPath().MoveTo(0, 0).QuadTo(RADIUS * 0.5f, -RADIUS * 0.46f, RADIUS * 0.9f, -RADIUS * 0.12f)
                .QuadTo(RADIUS * 0.55f, -RADIUS * 0.2f, 0, 0).Close();
            blades.Fill(blade.At(0, 0, i * 360f / 7), Shade);
        }
        // A seventh of a turn brings one blade to where the next one was. That pose belongs to
        // frame 51, one past the last, so the loop does not show it twice.
        hole.Put(blades).To(turn + 1, Ease.Linear).Turn(-360f / 7);
        hole.Put(new Sketch(Outline.Circle(RADIUS * 0.4f), Rim).Fill(Outline.Circle(RADIUS * 0.4f - 8), Ink));
        return hole;
    }

    /// <summary>Its first frame stands for no flashing.</summary>
    static Symbol drawFlash(Document book)
    {
        // Frames 11 to 16 are empty too, so a loop is one fading flash and then seven blank
        // frames.
        var flash = book.Symbol("BLACK_HOLE_FLASH", 16);
        flash.Put(new Sketch(Outline.Ring(RADIUS, RADIUS - 22), White)).During(2, 10).Alpha(0.9f).To(10, Ease.EaseOutQuad).Alpha(0);
        return flash;
    }
}
