using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What the tool bag reaches out with. Everything is a dashed line first, where it will be, and solid from its beat on.</summary>
static class ToolBagAttacks
{
    const int LONG = 580, SHORT = 330;

    public static void Draw(Document book, Figure bag)
    {
        drawArm(book, "BAG_ARM", LONG);
        drawArm(book, "BAG_SHORT_ARM", SHORT);
        drawCrane(book, bag);
        drawCraneIntro(book, bag);
        drawSaws(book, bag);
        drawGears(book, bag, BOSS_CLOSETOME_ATK_4_ANIM, 118, 130);
        drawGears(book, bag, BOSS_CLOSETOME_ATK_4_HARD, 150, 180);
        drawHug(book, bag);
    }

    /// <summary>A sleeve with an elbow, and a hand. It points to the right. Its line to be cut has the same name and "_CUT".</summary>
    static void drawArm(Document book, string name, float length)
    {
        const float high = 0.7f;
        const int slices = 8;
        var scale = length / Bodies.Elbow.Width;
        Sketch arm = new() { Detail = 0.8f }, cut = new() { Detail = 0.5f };
        var symbol = book.Symbol(name);
        foreach (var part in Bodies.Elbow.Parts)
        {
            arm.Strike(part, 6);
            cut.Warning(part);
            foreach (var box in Solid.Slices(part.At(length / 2, 0, 0, scale, scale * high), slices))
                symbol.HitBox(box.Width, box.Height).At(box.X + box.Width / 2, box.Y + box.Height / 2);
        }
        symbol.Put(Bodies.Elbow.Decorate(arm)).At(length / 2, 0).Scale(scale, scale * high);
        book.Symbol(name + "_CUT").Put(cut).At(length / 2, 0).Scale(scale, scale * high);
    }

    /// <summary>It is told where it will be by a line that already leans to where it will turn.</summary>
    static Piece promise(Symbol attack, string arm, int from, int strike, float turn, float leans) =>
        attack.Put(arm + "_CUT")
            .During(from, strike - 1).Turn(turn).Alpha(0)
            .To(from + 8).Alpha(1)
            .To(strike - 24).Turn(turn + leans)
            .To(strike - 4).Turn(turn);

    /// <summary>Out of the bag within a few frames, which hurts nobody who has read the line.</summary>
    static Piece reach(Symbol attack, string arm, int strike, float turn) =>
        attack.Put(arm).From(strike).Turn(turn).Scale(0.3f, 1).To(strike + 4, Ease.EaseOutQuad).Scale(1);

    /// <summary>Two arms come down on both sides, and the ground breaks open from the middle.</summary>
    static void drawCrane(Document book, Figure bag)
    {
        const int strike = 113, lifts = 250, lands = 285, end = 330;
        var crane = book.Symbol(BOSS_CLOSETOME_ATK_1_ANIM, end);
        crane.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Polygon(0, 360, 640, 40, 640, 360)).Warning(Outline.Polygon(0, 360, -640, 40, -640, 360)))
            .During(lands - 70, lands + 10).Alpha(0).To(lands - 60).Alpha(1);
        foreach (var side in new[] { 1, -1 })
        {
            float at(float degrees) => side > 0 ? degrees : 180 - degrees;
            promise(crane, "BAG_ARM", 50, strike, at(-50), side * 14);
            reach(crane, "BAG_ARM", strike, at(-50)).Hold(strike + 12).To(lifts, Ease.EaseInOutSine).Turn(at(22))
                .To(lands - 8, Ease.EaseOutQuad).Turn(at(12)).To(lands, Ease.EaseInQuad).Turn(at(36))
                .Hold(lands + 10).To(end, Ease.EaseInQuad).Scale(0.1f, 0.4f);
        }
        bag.Play(crane, $"1 rest 50 reach~ {strike} reachb! 180 reach {lifts} reachb {lands - 10} jump {lands} reachb! {end} reach");
    }

    /// <summary>The first time it only wants to see how far its arms go. They turn like a mill.</summary>
    static void drawCraneIntro(Document book, Figure bag)
    {
        const int strike = 185, stops = 328, lands = 364, end = 400;
        var crane = book.Symbol(BOSS_CLOSETOME_ATK_INTRO_ANIM, end);
        foreach (var start in new[] { 0, 180 })
        {
            promise(crane, "BAG_ARM", start == 0 ? 70 : 110, strike, start, 16);
            reach(crane, "BAG_ARM", strike, start)
                .Hold(strike + 8)
                .To(stops, Ease.EaseInOutSine).Turn(start + 118)
                .To(stops + 16, Ease.EaseInQuad).Scale(0.1f, 0.4f);
        }
        bag.Play(crane, $"1 rest 70 empty~ 110 reach {strike} reachb! 250 reach {stops} reachb {lands - 12} jump {lands} sink! {end} rest");
    }

    /// <summary>Code throws chips from their rims, and turns the blade, which is their first child.</summary>
    static void drawSaws(Document book, Figure bag)
    {
        const int away = 238, strike = 80, stops = 229, end = 262;
        var blade = book.Symbol("BAG_BLADE");
        blade.Put(new Sketch().Strike(Outline.Star(18, 80, 62), 6).Fill(Outline.Circle(40), Body).Fill(Outline.Circle(16), Rim).Fill(Outline.Circle(8), Ink));
        blade.HitCircle(70);
        var saw = book.Symbol("BAG_SAW");
        saw.Put(blade, "blade");
        var attack = book.Symbol(BOSS_CLOSETOME_ATK_2_ANIM, end);
        // as the chips will fly: the large ones are slow and sink, the small ones rise
        var stream = Cuts.Out("60 66, 60 -14, 200 -76 ~0.04, 420 -170, 420 170, 300 100 ~-0.03, 150 60");
        (int X, int Y)[] sides = [(-1, 0), (0, 1), (1, 0), (0, -1)];
        for (var i = 0; i < sides.Length; i++)
        {
            var (x, y) = sides[i];
            var angle = y == 0 ? x > 0 ? 0 : 180 : y * 90;
            attack.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Circle(78))).During(16, strike - 1).At(x * away, y * away).Alpha(0).To(24).Alpha(1);
            attack.Put(new Sketch { Detail = 0.4f }.Warning(stream)).During(30, strike + 8).At(x * away, y * away).Turn(angle).Alpha(0).To(40).Alpha(1);
        }
        for (var i = 0; i < sides.Length; i++)
        {
            var (x, y) = sides[i];
            attack.Put(saw, $"saw{i + 1}").Scale(0.6f).Hold(strike - 4).To(strike, Ease.EaseOutQuad).At(x * away, y * away).Scale(1)
                .Hold(stops + 6).To(end - 6, Ease.EaseInQuad).At(0, 0).Scale(0.6f);
        }
        bag.Play(attack, $"1 rest 30 empty~ {strike} reachb! 150 reach {stops} reachb {end} rest");
    }

    /// <summary>Two wheels drop in as lines, one after the other; then they are there, and roll around the bag.</summary>
    static void drawGears(Document book, Figure bag, ModelFlashAnimation row, float radius, float turns)
    {
        const int away = 420, strike = 80, rolls = 113, stops = 250, end = 280;
        var wheel = book.Symbol($"{row.id}_WHEEL", 60);
        wheel.Put(new Sketch { Detail = 0.8f }.Strike(Outline.Star(14, radius, radius * 0.82f), 8).Fill(Outline.Circle(radius * 0.62f), Body)
            .Fill(Outline.Circle(radius * 0.26f), Shade)).To(60, Ease.Linear).Turn(360f / 14 * 5);
        wheel.HitCircle(radius * 0.9f);
        var attack = book.Symbol(row, end);
        var ring = Outline.Ring(away + radius, away - radius);
        attack.Put(new Sketch { Detail = 0.4f }.Add(new VectorShape(ring) { Fill = Wash }))
            .During(52, stops).Alpha(0)
            .To(rolls - 10).Alpha(1)
            .Hold(stops - 10)
            .To(stops).Alpha(0);
        foreach (var (start, drops) in new[] { (0f, 24), (180f, 52) })
        {
            var x = start == 0 ? away : -away;
            attack.Put(new Sketch { Detail = 0.6f }.Warning(Outline.Circle(radius))).During(drops - 12, strike - 1)
                .At(x, -600).To(drops, Ease.EaseInQuad).At(x, 0).To(drops + 5).Scale(1.06f, 0.94f).To(drops + 12).Scale(1);
            var gear = attack.Put(wheel).During(strike, end).At(x, 0).Scale(0.9f).To(strike + 4).Scale(1).Hold(rolls);
            for (var step = 1; step <= 12; step++)
            {
                var (sin, cos) = MathF.SinCos((start + turns * step / 12) * MathF.PI / 180);
                gear.To(rolls + (stops - rolls) * step / 12, Ease.Linear).At(away * cos, away * sin);
            }
            gear.To(end, Ease.EaseInQuad).Scale(0);
        }
        bag.Play(attack, $"1 rest 24 empty! 52 empty! {strike} reachb! 160 reach {stops} reachb! {end} rest");
    }

    /// <summary>It turns with all its arms out, a swing a bar; then it rests, and turns the other way.</summary>
    static void drawHug(Document book, Figure bag)
    {
        const int bars = 8, end = 2290;
        var hug = book.Symbol(BOSS_CLOSETOME_ATK_ROUND_INTRO_ANIM, end);
        foreach (var (arm, start) in new[] { ("BAG_ARM", 0), ("BAG_ARM", 180), ("BAG_SHORT_ARM", 90), ("BAG_SHORT_ARM", 270) })
            foreach (var (from, to, swing) in new[] { (469, 1305, 58f), (1389, 2245, -66f) })
            {
                promise(hug, arm, from - (from > 1000 ? 70 : 110), from, start, swing / 4);
                var piece = reach(hug, arm, from, start).During(from, to + 16).Hold(from + 8);
                for (var bar = 1; bar <= bars; bar++) piece.To(from + 8 + (to - from - 8) * bar / bars).Turn(start + swing * bar);
                piece.To(to + 16, Ease.EaseInQuad).Scale(0.1f, 0.4f);
            }
        var sways = string.Join(' ', Enumerable.Range(8, (end - 420) / 52).Select(i => $"{i * 52} {(i % 2 == 0 ? "reach" : "reachb")}"));
        bag.Play(hug, $"1 rest 120 gasp 240 empty~ {sways} {end} rest");
    }
}
