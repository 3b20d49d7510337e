using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The six shapes of the players. Unturned they look to the left.</summary>
static class HeroArt
{
    const int SHAPES = 6, LIFE_FRAMES = 13;
    const float RADIUS = 20;

    public static void Draw(Document book)
    {
        drawHero(book);
        drawShapes(book.Symbol(HERO_SHAPE, 2 * SHAPES), 2 * SHAPES, shape => new Sketch(Facing(shape, RADIUS + (shape > SHAPES ? 4 : 0)), Tinted));
        drawGhost(book);
        drawCooldowns(book);
        book.Symbol(HERO_NAME).Text("player_name_TXT", 20, 240, Cream, "c").At(-120, -62);
    }

    /// <summary>Shape 7 and on are the full-power looks of 1 and on.</summary>
    public static VectorPath Facing(int shape, float radius) => Outline.Player((shape - 1) % SHAPES + 1, radius).At(0, 0, -90);

    static uint colour(int shape) => Player[(shape - 1) % SHAPES + 1];
    static uint edge(int shape) => PlayerEdge[(shape - 1) % SHAPES + 1];

    static void drawHero(Document book)
    {
        var container = book.Symbol("HERO_CONTAINER", 2 * SHAPES);
        // what shows when the life is gone: the empty piece, its edge and a line that sets it off from everything
        var back = book.Symbol("HERO_BACK", 2 * SHAPES);
        drawShapes(back, 2 * SHAPES, shape => new Sketch(Facing(shape, RADIUS + 4), shape > SHAPES ? Gold : Ground)
            .Fill(Facing(shape, RADIUS), Ink).Line(Facing(shape, RADIUS), colour(shape), 4));
        var body = book.Symbol("HERO_BODY", 2 * SHAPES);
        for (var shape = 1; shape <= 2 * SHAPES; shape++) body.Put(drawLife(book, shape), $"life{shape}Mc").During(shape, shape);
        var shield = book.Symbol("HERO_SHIELD", SHAPES);
        drawShapes(shield, SHAPES, shape => new Sketch(Facing(shape, RADIUS + 2), Cream).Line(Facing(shape, RADIUS + 2), colour(shape), 5));

        container.Put(back, "heroBackMc");
        container.Put(body, "heroMc");
        container.Put(shield, "heroShieldMc");
        book.Symbol(HERO_ANIM, 2 * SHAPES).Put(container, "heroContainerMc");
    }

    static Symbol drawLife(Document book, int shape)
    {
        var life = book.Symbol($"HERO_LIFE_{shape}", LIFE_FRAMES);
        life.Put(new Sketch(Facing(shape, RADIUS), colour(shape))).To(LIFE_FRAMES, Ease.Linear).Scale(0);
        life.Put(new Sketch().Line(Facing(shape, RADIUS), shape > SHAPES ? White : Cream, 3));
        return life;
    }

    /// <summary>A clip with a shape a frame, each in a clip of its own.</summary>
    static void drawShapes(Symbol symbol, int count, Func<int, Sketch> draw)
    {
        for (var shape = 1; shape <= count; shape++)
        {
            var inner = symbol.Document.Symbol($"{symbol.Id}_{shape}");
            inner.Put(draw(shape));
            symbol.Put(inner, $"shape{shape}Mc").During(shape, shape);
        }
    }

    /// <summary>Hollow like the hole that the piece has left, in a ring that says: touch me.</summary>
    static void drawGhost(Document book)
    {
        const int beat = 60;
        var body = book.Symbol("GHOST_BODY", SHAPES);
        drawShapes(body, SHAPES, shape => new Sketch(Facing(shape, 17), Alpha(colour(shape), 0.25f)).Line(Facing(shape, 17), colour(shape), 4));
        var help = book.Symbol("GHOST_HELP", SHAPES);
        drawShapes(help, SHAPES, shape => new Sketch(Cuts.Out("-17 -94, 17 -94, 17 -58, 6 -58, 0 -48, -6 -58, -17 -58"), colour(shape))
            .Fill(Outline.Bar(-3, -88, 6, 14), Ink).Fill(Outline.Square(6).At(0, -67), Ink));
        var ghost = book.Symbol(HERO_GHOST_ANIM, beat);
        ghost.Put(new Sketch().Add(new VectorShape(Outline.Circle(29)) { Stroke = Cream, StrokeWidth = 3, DashOn = 9, DashOff = 6 }))
            .To(beat / 2).Scale(1.12f).Turn(60)
            .To(beat).Scale(1).Turn(118);
        ghost.Put(body, "heroMc").To(beat / 2).Scale(1.08f).To(beat).Scale(1);
        ghost.Put(help, "helpMc").To(beat / 4, Ease.EaseOutQuad).At(0, -6).To(beat / 2, Ease.EaseInQuad).At(0, 0);
        var clock = book.Symbol("GHOST_CLOCK");
        clock.Put("COOLDOWN_RING", "cooldownMc");
        ghost.Put(clock, "cooldownMc");
    }

    /// <summary>A ring of beats that go out one by one.</summary>
    static void drawCooldowns(Document book)
    {
        const int beats = 20, frames = 3;
        var ring = book.Symbol("COOLDOWN_RING", beats * frames + 1);
        for (var beat = 0; beat < beats; beat++)
            ring.Put(new Sketch(Outline.Box(5, 8).At(0, -37).At(0, 0, 360f * beat / beats), Cream)).Until((beats - beat) * frames);
        book.Symbol(HERO_COOLDOWN_ANIM).Put(ring, "cooldownMc");
        book.Symbol(HERO_COOLDOWN_DISCONNECT).Put(ring, "cooldownMc");
    }
}
