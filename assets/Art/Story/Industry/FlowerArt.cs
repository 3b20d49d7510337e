using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Flowers with faces. The works take them in round and give them back flat; later all of them stand up again.</summary>
static class FlowerArt
{
    const uint PETAL = 0xFFFFE0A0, FOLD = 0xFFE8B76A, STALK = 0xFF3F9A80, LEAF = 0xFF6FC4A6, EDGE = 0xFFB98A45;
    const int LANDS = 150, STEP = 166, MOVES = 170, SQUEEZED = 564;
    const float TALL = 74;

    /// <summary>Grows from its root upwards.</summary>
    public static Sketch Whole(bool isGlad = true)
    {
        var flower = new Sketch().Fill(Outline.Bar(-4, -TALL, 8, TALL), STALK)
            .Fill(Cuts.Out("0 -16, -34 -34 ~0.2, 0 -8 ~0.2"), LEAF).Fill(Cuts.Out("0 -26, 0 -20, 32 -46 ~0.2"), LEAF);
        var petals = Outline.Star(7, 40, 25).Soft(10).At(0, -TALL - 22);
        flower.Fill(petals.At(0, 6), EDGE).Fill(petals, PETAL).Fill(Outline.Circle(19).At(0, -TALL - 22), FOLD);
        foreach (var side in new[] { -7, 7 }) flower.Fill(Outline.Ellipse(3, 4.6f).At(side, -TALL - 26), Ink);
        var mouth = new VectorPath().MoveTo(-6, -TALL - 15).BowTo(6, -TALL - 15, isGlad ? -0.3f : 0.3f);
        return flower.Line(mouth, Ink, 3, false);
    }

    /// <summary>What is left of it is as thin as a ticket.</summary>
    public static Sketch Flat() => new Sketch().Fill(Outline.Ellipse(62, 8).At(0, -2), EDGE).Fill(Outline.Ellipse(62, 7).At(0, -5), PETAL)
        .Fill(Outline.Ellipse(26, 3.4f).At(0, -5), FOLD);

    public static Symbol Dance(Document book, bool isLeft) => book.Once($"FLOWER_DANCE_{isLeft}", flower =>
    {
        var side = isLeft ? 1 : -1;
        flower.Put(Whole()).To(8, Ease.EaseOutQuad).Scale(1.1f, 0.86f).To(30).Turn(side * 13).Scale(0.96f, 1.06f)
            .To(38, Ease.EaseOutQuad).Scale(1.1f, 0.86f).To(61).Turn(0).Scale(1);
    }, 60);

    /// <summary>It falls out of the pipe, waits for the belt three times, and is a ticket.</summary>
    public static void DrawOnBelt(Document book)
    {
        const float step = ClawHallArt.BELT_STEP, belt = -8;
        const int moving = ClawHallArt.BELT_FRAMES;
        var scene = book.Symbol(FX_INDUSTRY_PLANTS_PART3, 750);
        var flower = scene.Put(Whole()).Until(SQUEEZED).At(0, -500).Scale(0).Hold(96).Scale(0.7f, 1.2f)
            .To(LANDS, Ease.EaseInQuad).At(0, belt).Scale(0.9f, 1.15f).To(LANDS + 4, Ease.EaseOutQuad).Scale(1.3f, 0.6f).To(LANDS + 16, Ease.EaseOutBack)
            .Scale(1);
        for (var i = 0; i < 3; i++)
        {
            var start = MOVES + i * STEP;
            flower.Hold(start).To(start + 8, Ease.EaseOutQuad).At(i * step + 30, belt).Turn(-14)
                .To(start + moving, Ease.Linear).At((i + 1) * step, belt).Turn(0).To(start + moving + 12, Ease.EaseOutQuad).Turn(12).To(start + moving + 30)
                .Turn(0);
        }
        // it sees what comes, and makes itself small
        flower.Hold(SQUEEZED - 14).To(SQUEEZED, Ease.EaseInQuad).Scale(1.5f, 0.08f);
        var last = MOVES + 3 * STEP;
        scene.Put(Flat()).From(SQUEEZED + 1).At(step * 3, belt).Hold(last).To(last + moving, Ease.Linear).At(step * 4, belt)
            .To(last + moving + 14, Ease.EaseOutQuad).At(step * 4 + 90, belt + 16).Turn(50).To(750, Ease.EaseInQuad).At(step * 4 + 104, 160).Turn(90)
            .Scale(0.6f);
    }
}
