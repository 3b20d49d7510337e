/*
 * Builds a saw from three named children, so that code can move or switch them one by one: a
 * dashed rail 400 high, a bar across it and the spinning blade, put last. The hit circle belongs
 * to the blade symbol and goes wherever the blade goes.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A blade on an upright rail, and the bar across it that code shows while it hurts.</summary>
static class SawArt
{
    const int TEETH = 14;
    const float RADIUS = 40, RAIL = 400;

    public static void Draw(Document book)
    {
        const int turn = 4;
        var blade = book.Symbol("SAW_BLADE", turn);
        var disc = new Sketch { Detail = 2 }.Strike(Outline.Star(TEETH, RADIUS, RADIUS * 0.78f), 3).Fill(Outline.Circle(RADIUS * 0.5f), Shade);
        for (var i = 0; i < 3; i++) disc.Fill(Outline.Circle(5).At(0, -RADIUS * 0.3f).At(0, 0, i * 120), Strike);
        // Four frames turn the blade by one tooth, about 25.7 degrees, after which its toothed
        // edge looks the same.
        blade.Put(disc.Fill(Outline.Circle(5), Rim)).To(turn + 1, Ease.Linear).Turn(360f / TEETH);
        blade.HitCircle(RADIUS * 0.9f);

        var rail = book.Symbol("SAW_RAIL");
        rail.Put(new Sketch().Add(new VectorShape(new VectorPath().MoveTo(0, -RAIL / 2).LineTo(0, RAIL / 2))
        {
            Stroke = Cutline, StrokeWidth = 8,
            StrokeInside = false, DashOn = 14, DashOff = 8
        }));

        const float half = 25;
        var outline = Outline.Card(RAIL + 2 * half, 2 * half, half, half, half, half);
        // Frame 1 is the warning and frame 2 the solid bar, in one outline, so the frame shown
        // chooses between them.
        var bar = book.Symbol("SAW_BAR", 2);
        bar.Put(new Sketch().Warning(outline)).Until(1);
        bar.Put(new Sketch().Strike(outline)).From(2);

        var saw = book.Symbol(ModelFlashAnimationEnum.ENEMY_SAW_ON_RAIL_ANIM);
        saw.Put(rail, "center");
        saw.Put(bar, "barMc");
        saw.Put(blade, "saw");
    }
}
