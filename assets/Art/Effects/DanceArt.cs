/*
 * Draws bars that move as scenery, and blades, pistons and a cross that hit. The bars share one
 * symbol: steps turns a height function into keyframes, and dance gives every bar its own heights
 * at them. The hurting shapes carry hit circles or boxes that have to follow the drawing in time
 * and size. DrawEqualizers and Draw are separate entries and do not need each other.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What dances with the music: bars behind the action, which are only scenery, and bars, pistons and crosses, which hurt.</summary>
static class DanceArt
{
    const int BARS = 40;
    /// <summary>
    /// Bars of 24 stand 31 apart, which leaves gaps of 7. LOW is a share of HEIGHT: at rest a bar
    /// is 45 high.
    /// </summary>
    const float PITCH = 31, BAR = 24, HEIGHT = 300, LOW = 0.15f;
    static readonly uint SCENERY = Alpha(Mist, 0.16f);

    public static void DrawEqualizers(Document book)
    {
        var bar = book.Symbol("EQUALIZER_BAR");
        // The card is moved up by half its height, so its foot is at 0 and scaling makes it grow
        // from the floor.
        bar.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Card(BAR, HEIGHT, 8).At(0, -HEIGHT / 2), SCENERY));
        var dynamic = book.Symbol(FX_EQUALIZER_DYNAMIC);
        for (var i = 0; i < BARS; i++) dynamic.Put(bar, "item" + i).At(place(i), 0).Scale(1, LOW);

        // Opening ends at LOW and closing starts there, so the clips join without a jump.
        dance(book.Symbol(FX_EQUALIZER_OPEN, 30), bar, [(1, _ => 0), (30, _ => LOW)]);
        dance(book.Symbol(FX_EQUALIZER_CLOSE, 20), bar, [(1, _ => LOW), (20, _ => 0)]);
        // Ten bars are left out at either end, and the middle twenty remain.
        dance(book.Symbol(FX_EQUALIZER_CLOSE_SMALL, 20), bar, [(1, _ => LOW), (20, _ => 0)], BARS / 4);
        // a wave from the left, two from the middle, and a roar
        dance(book.Symbol(FX_EQUALIZER_BORN_SURVIVOR, 96), bar, steps(12, 8, (i, t) => hump(i - t * 5.5f, 5)));
        // The distance from the middle, 19.5, makes both halves alike. The crests move out by 2.8
        // a step and are at 19.6, the outermost bars, on step 7.
        dance(book.Symbol(FX_EQUALIZER_NATURAL_PREDATOR, 96), bar, steps(12, 8, (i, t) => hump(MathF.Abs(i - 19.5f) - t * 2.8f, 3)));
        dance(book.Symbol(FX_EQUALIZER_YOURE_BORN_SURVIVOR, 96), bar, steps(8, 12, (i, t) =>
            (8 - t) / 8f * (0.4f + 0.6f * MathF.Abs(MathF.Sin(i * 1.7f + t * 2)))));
    }

    static float place(int i) => (i - (BARS - 1) / 2f) * PITCH;
    /// <summary>
    /// A parabola: 1 in the middle, 0.75 at half the width, and 0 from the width on.
    /// </summary>
    static float hump(float distance, float width) => MathF.Max(0, 1 - distance * distance / (width * width));

    /// <summary>
    /// Frames count from 1, so step 0 is on frame 1 and not 0. The last step adds nothing to LOW,
    /// which brings the bars to rest: 12 times 8 ends on frame 96.
    /// </summary>
    static (int Frame, Func<int, float> Height)[] steps(int every, int count, Func<int, int, float> height) =>
        [.. Enumerable.Range(0, count + 1).Select(t => (t == 0 ? 1 : t * every, (Func<int, float>)(i => LOW + (t == count ? 0 : height(i, t)))))];

    static void dance(Symbol symbol, Symbol bar, (int Frame, Func<int, float> Height)[] steps, int leaveOut = 0)
    {
        for (var i = leaveOut; i < BARS - leaveOut; i++)
        {
            // The first step gives only the height to start with; its frame is not read.
            var piece = symbol.Put(bar).At(place(i), 0).Scale(1, steps[0].Height(i));
            foreach (var (frame, height) in steps.Skip(1)) piece.To(frame, Ease.EaseOutQuad).Scale(1, height(i));
        }
    }

    public static void Draw(Document book)
    {
        VectorPath[] blades = [Cuts.Out("-29 -29, 12 -29, 29 0, 12 29, -29 29, -14 0"), Outline.Regular(4, 31), Outline.Star(8, 30, 20), Outline.Square(52)];
        for (var i = 0; i < blades.Length; i++) drawSpectrum(book, "FX_SPECTRUM_BAR_SIDE_" + (i + 1), blades[i]);
        drawPiston(
            book, book.Symbol(FX_PISTON_ANIM, 22), "-10 -50, 300 -50, 360 0, 300 50, -10 50", sketch => sketch.Fill(Outline.Bar(30, -12, 220, 24), Shade),
            46, 310, 20);
        // a slice of toast, and it is awake
        drawPiston(
            book, book.Symbol(FX_PISTON_2_ANIM, 22), "-10 -42, 268 -42, 274 -58 348 -56 356 -24, 360 -8 360 8 356 24, 348 56 274 58 268 42, -10 42",
            sketch => sketch
                .Fill(Cuts.Out("0 -28, 276 -28, 284 -44 336 -42 342 -18, 345 -6 345 6 342 18, 336 42 284 44 276 28, 0 28"), Body)
                .Fill(Outline.Circle(11).At(312, -17), Cream).Fill(Outline.Circle(11).At(312, 17), Cream)
                .Fill(Outline.Circle(5).At(315, -15), Ink).Fill(Outline.Circle(5).At(315, 15), Ink).Fill(Outline.Ellipse(6, 11).At(290, 0), Ink)
                .Fill(Cuts.Out("90 -28, 210 -28, 196 -4 ~0.1, 110 -8 ~0.1"), Shade)
                .Fill(Outline.Circle(6).At(60, 8), Shade).Fill(Outline.Circle(5).At(160, 14), Shade),
            43, 280, 52);
        drawPlus(book.Symbol(FX_PLUS_ANIM, 105));
    }

    /// <summary>Code scales the clip within, and turns the one within that.</summary>
    static void drawSpectrum(Document book, string id, VectorPath blade)
    {
        var shape = book.Symbol(id + "_SHAPE");
        shape.Put(new Sketch().Strike(blade, 4).Fill(Outline.Regular(4, 9), Shade));
        // The circle is in the innermost clip, so it scales and turns along with the blade.
        shape.HitCircle(25);
        var bar = book.Symbol(id + "_BAR");
        bar.Put(shape);
        book.Symbol(id).Put(bar);
    }

    /// <summary>It shows where it will come out as long as it is in.</summary>
    /// <param name="stem">Half as wide as it hits up to its neck.</param>
    /// <param name="head">The same from there on.</param>
    static void drawPiston(Document book, Symbol piston, string outline, Func<Sketch, Sketch> decorate, float stem, float neck, float head)
    {
        // The piston comes out from frame 2 to 6, hits from 6 to 20 while it is fully out, and is
        // in again on 21, when the lane is marked once more.
        const int from = 6, until = 20, end = 22;
        const float foot = 5, reach = 350;
        var lane = new Sketch().Warning(Cuts.Out(outline), shownAt: 1.65f);
        // it hits in front of its base, too
        piston.Put(book.Once("PISTON_BASE", symbol => symbol.Put(
            new Sketch().Fill(Outline.Box(56, 124), Ink).Fill(Outline.Box(44, 112), Mist).Fill(Outline.Box(12, 76), Ink))));
        piston.Put(lane).Until(from - 1);
        piston.Put(lane).From(until + 1);
        piston.Put(decorate(new Sketch().Strike(Cuts.Out(outline), 8)))
            .During(2, end - 1).Scale(0.1f, 1).To(from, Ease.EaseInQuad).Scale(1).Hold(until).To(end - 1).Scale(0.1f, 1);
        // The two boxes meet at the neck. With a neck of 310 the stem covers 5 to 310 and the head
        // 310 to 350, so the drawn tip at 360 does not hit.
        piston.HitBox(neck - foot, 2 * stem, "colStem").During(from, until).At((foot + neck) / 2, 0);
        piston.HitBox(reach - neck, 2 * head, "colHead").During(from, until).At((neck + reach) / 2, 0);
    }

    static void drawPlus(Symbol plus)
    {
        const int turned = 30, grows = 64, large = 71, shrinks = 103;
        const float arm = 16;
        var outline = Cuts.Out($"{-arm} -38, 0 -50, {arm} -38, {arm} {-arm}, 38 {-arm}, 50 0, 38 {arm}, {arm} {arm}, {arm} 38, 0 50, {-arm} 38, "
            + $"{-arm} {arm}, -38 {arm}, -50 0, -38 {-arm}, {-arm} {-arm}");
        move(plus.Put(new Sketch { Detail = 2 }.Strike(outline, 4).Fill(Outline.Regular(4, 10), Shade)), 1, 1);
        // Scale sets a box's size instead of multiplying it, so each box passes its size divided
        // by 50. The f matters: 88 / 50 in whole numbers would be 1.
        move(plus.HitBox(88, 2 * arm, "colAcross"), 88 / 50f, 2 * arm / 50);
        move(plus.HitBox(2 * arm, 88, "colUpright"), 2 * arm / 50, 88 / 50f);

        // The turn jumps from 90 back to 0 on frame 64. Nobody sees it, since a cross looks the
        // same after a quarter turn, and the two boxes just trade places.
        void move(Piece piece, float x, float y) => piece
            .To(turned, Ease.EaseInOutQuad).Turn(90).Hold(grows).Turn(0)
            .To(large, Ease.EaseOutQuad).Scale(2 * x, 2 * y).Hold(shrinks).To(plus.Frames, Ease.EaseInQuad).Scale(x, y);
    }
}
