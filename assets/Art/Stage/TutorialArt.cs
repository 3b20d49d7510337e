using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>How the first hero comes into the world, and what hands have to do, without a word.</summary>
static class TutorialArt
{
    const int APPEARS = 130, END = 190, CYCLE = 120;

    public static void Draw(Document book)
    {
        drawIntro(book.Symbol(FX_TUTO_ANIM_INTRO, END));
        drawMove(book);
        drawDash(book);
    }

    /// <summary>A dashed square is marked on the dark, piece by piece; rings call, and what was marked comes out of it.</summary>
    static void drawIntro(Symbol intro)
    {
        intro.Put(new Sketch(Outline.Box(1400, 800), Ground)).Until(APPEARS).Hold(APPEARS - 12).To(APPEARS).Alpha(0);
        for (var beat = 0; beat < 4; beat++)
        {
            var start = 10 + beat * 28;
            intro.Put(new Sketch(Outline.Ring(60, 54), beat == 3 ? Player[1] : Mist)).During(start, start + 40)
                .Scale(0.2f).To(start + 40, Ease.EaseOutQuad).Scale(2 + beat * 1.4f).Alpha(0);
        }
        var marked = new Sketch().Add(new VectorShape(Outline.Player(1, 26)) { Stroke = Cream, StrokeWidth = 4, DashOn = 9, DashOff = 7 });
        intro.Put(marked).Until(APPEARS).Scale(0).To(24, Ease.EaseOutQuad).Scale(1).To(94).Turn(180)
            .To(APPEARS - 10, Ease.EaseInQuad).Turn(360).Scale(0.6f).To(APPEARS, Ease.EaseOutQuad).Scale(3).Alpha(0);
        HeroEffects.Burst(intro, 10, new Sketch(Outline.Player(1, 9), Player[1]), 10, 420, APPEARS - 2, END - 8, 300);
    }

    /// <summary>A prompt has a frame for keys, one for pads, and one for either half of a pad. On all of them the square goes where the hand points.</summary>
    static void drawMove(Document book)
    {
        (float X, float Y)[] ways = [(1, 0), (0, 1), (-1, 0), (0, -1)];
        var keys = book.Symbol("TUTO_ARROW_KEYS", CYCLE);
        var stick = book.Symbol("TUTO_STICK", CYCLE);
        var knob = stick.Put(new Sketch(Outline.Circle(34), Alpha(Mist, 0.5f)));
        knob = stick.Put(new Sketch().Card(Outline.Circle(22).At(0, -4), Cream, CreamEdge, 7));
        for (var i = 0; i < ways.Length; i++)
        {
            var (x, y) = ways[i];
            int from = 1 + i * CYCLE / 4, to = from + CYCLE / 4;
            var angle = MathF.Atan2(y, x) * 180 / MathF.PI;
            var arrow = Outline.Polygon(-7, -9, 9, 0, -7, 9).At(x * 58, y == -1 ? -52 : 0, angle);
            Sketch cap(uint face) => new Sketch().Card(Outline.Box(52, 44).Soft(9).At(x * 58, y == -1 ? -52 : 0), face, CreamEdge, 7).Fill(arrow, Ink);
            keys.Put(cap(Cream));
            keys.Put(cap(Player[1])).During(from + 4, to - 4).At(0, 4);
            knob.To(from + 6).At(x * 16, y * 16).Hold(to - 4);
        }
        both(book, FX_TUTO_MOVE_ANIM, keys, stick, book.Symbol("TUTO_MOVED", CYCLE), (hero, start) =>
        {
            for (var i = 0; i < ways.Length; i++) hero.To(start + 12 + i * CYCLE / 4).At(150 + ways[i].X * 26, ways[i].Y * 26).Hold(start + 24 + i * CYCLE / 4);
        });
    }

    /// <summary>Press, and the square shoots through what would have hurt.</summary>
    static void drawDash(Document book)
    {
        var key = book.Symbol("TUTO_SPACE_KEY", CYCLE);
        var space = new VectorPath().MoveTo(-34, -4).LineTo(-34, 8).LineTo(34, 8).LineTo(34, -4);
        Sketch bar(uint face) => new Sketch().Card(Outline.Box(190, 46).Soft(9), face, CreamEdge, 8).Line(space, Ink, 5, false);
        key.Put(bar(Cream));
        key.Put(bar(Player[1])).During(40, 62).At(0, 5);
        var pad = book.Symbol("TUTO_PAD_BUTTONS", CYCLE);
        foreach (var (x, y) in new[] { (0, -30), (30, 0), (0, 30), (-30, 0) })
        {
            pad.Put(new Sketch().Card(Outline.Circle(17).At(x, y), Cream, CreamEdge, 6));
            pad.Put(new Sketch(Outline.Circle(17).At(x, y + 4), Player[1])).During(40, 62);
        }
        var shoulder = book.Symbol("TUTO_SHOULDER", CYCLE);
        shoulder.Put(Prompts.LeftSide(false));
        shoulder.Put(Prompts.LeftSide(false, Player[1])).During(40, 62).At(0, 4);
        var scene = book.Symbol("TUTO_DASHED", CYCLE);
        for (var i = -1; i <= 1; i++) scene.Put(new Sketch().Strike(Outline.Star(10, 18, 13), 3, false)).At(250, i * 34).To(CYCLE + 1, Ease.Linear).Turn(144);
        for (var i = 1; i <= 3; i++)
            scene.Put(new Sketch(Outline.Player(1, 15), Alpha(Player[1], 0.5f - i * 0.12f))).During(44, 76).At(170, 0).Hold(44 + i * 3)
                .To(58 + i * 4, Ease.EaseOutQuad).At(330, 0).To(76).Alpha(0);
        both(book, FX_TUTO_DASH_ANIM, key, pad, scene, (hero, start) => hero.Hold(start + 42).To(start + 56, Ease.EaseOutQuad).At(330, 0).Hold(CYCLE - 8))
            .Put(shoulder).During(3, 3).At(-130, 0);
    }

    static Symbol both(Document book, ModelFlashAnimation row, Symbol keys, Symbol pad, Symbol scene, Action<Piece, int> move)
    {
        var hero = scene.Put(new Sketch(Outline.Player(1, 15), Player[1])).At(row == FX_TUTO_MOVE_ANIM ? 150 : 170, 0);
        move(hero, 1);
        var prompt = book.Symbol(row, 3).Stop(1);
        prompt.Put(keys).During(1, 1).At(-70, 0);
        prompt.Put(pad).During(2, 3).At(-40, 0);
        prompt.Put(scene);
        return prompt;
    }
}
