using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Drums on a coil, and a wheel of them. The game carries a hero on the child that moves.</summary>
static class Springs
{
    /// <summary>Down by then, and let go.</summary>
    const int DOWN = 20, FRAMES = 42, ROUND = 90;
    const float TALL = 0.66f, PRESSED = 0.36f;

    /// <summary>The spring alone. Its skin is at the origin.</summary>
    public static Symbol Spring(this Document book, Land land, float width = 92) => book.Once($"SPRING_{land.Accent:X}_{width}", spring =>
    {
        spring.Stop(FRAMES);
        float tall = width * TALL, pressed = width * PRESSED, rx = width * 0.36f;
        var coil = new VectorPath().MoveTo(-rx, 0);
        for (var i = 1; i <= 6; i++) coil.LineTo(i % 2 == 0 ? -rx : rx, -tall * i / 6);
        var foot = new Sketch { Detail = 1.5f }.Slab(rx * 1.1f, rx * 0.34f, width * 0.07f, land.Tone(2.2f), land.Tone(4));
        spring.Put(foot).At(0, tall);
        piece(new Sketch { Detail = 1.5f }.Add(new VectorShape(coil)
        {
            Stroke = land.Accent, StrokeWidth = width * 0.075f,
            StrokeInside = false, StrokeRound = true
        }),
            null, y => (tall, 1 - y / tall));
        var skin = book.Once($"{spring.Id}_SKIN", top => top.Put(Trails.Drum(width, new Trails.Look(Cream, Gold, GoldEdge))
            .Fill(Outline.Polygon(-15, 5, 0, -7, 15, 5, 15, 11, 0, 0, -15, 11).At(0, -2, 0, width / 92, width / 92), GoldEdge)));
        piece(new Sketch(), skin, y => (y, 1));

        void piece(Sketch sketch, Symbol? clip, Func<float, (float Y, float Long)> at)
        {
            var part = clip == null ? spring.Put(sketch) : spring.Put(clip, "topTrampoline");
            Piece to(float y) => part.At(0, at(y).Y).Scale(1, at(y).Long);
            to(0);
            foreach (var (frame, y, ease) in new[]
            {
                // the hero leaves a moment later
                (DOWN, pressed, Ease.EaseOutQuad), (DOWN + 2, pressed, Ease.Linear), (DOWN + 6, -pressed, Ease.EaseOutQuad),
                (DOWN + 11, pressed * 0.4f, Ease.EaseInOutSine), (DOWN + 16, -pressed * 0.2f, Ease.EaseInOutSine), (FRAMES, 0, Ease.EaseInOutSine),
            })
            {
                part.To(frame, ease);
                to(y);
            }
        }
    }, FRAMES);

    /// <summary>A node of a map that throws heroes up.</summary>
    public static Symbol SpringNode(this Document book, string id, Land land, float width = 92)
    {
        var node = book.Symbol(id, 2).Stop(1, 2);
        node.Put(book.Spring(land, width), "spring");
        return node;
    }

    /// <summary>
    /// A record whose springs "jump01" and so on go round. The game turns it by a quarter and plays it from frame 1: it comes from where it was.
    /// </summary>
    public static Symbol JumpWheel(this Document book, string id, Land land, float radius, int springs, bool isRight = true)
    {
        var (turning, wheel, clip) = (book.Symbol(id + "_SPRINGS"), book.Symbol(id + "_WHEEL"), book.Symbol(id, ROUND));
        new Plane(turning, land, 1.4f).Gear(0, 0, radius * 0.86f, springs * 3);
        for (var i = 0; i < springs; i++)
        {
            var angle = 360f * i / springs;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            var place = book.Once($"{id}_PLACE", jump => jump.Put(book.SpringNode($"{id}_NODE", land, 80), "springNode"));
            turning.Put(place, $"jump{i + 1:00}").At(radius * sin, -radius * cos).Turn(angle);
        }
        wheel.Put(turning, "childMc");
        float quarter = isRight ? -90 : 90;
        clip.Put(wheel, "mcWheel").Turn(quarter).To(Game.JumpWheel.TURNED - 4, Ease.EaseOutBack).Turn(0);
        return clip;
    }
}
