using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// What all places of the works are made of: walls, decks, belts, gears that turn on the beat, pipes and water. What hurts here is crimson and has
/// teeth: saws, rollers, hammers and the doors that lead to them.
/// </summary>
static class WorksArt
{
    public static readonly Land Land = Assets.Land.Industry;
    /// <summary>What no lamp reaches, and the water.</summary>
    public const uint DARK = 0xFF0C0A12, WATER = 0xFF3E87A4, FOAM = 0xFFBFE6F2;
    public const float BELT = 58;
    const float ROLLER = 96;
    /// <summary>Frames of a gear's step, and of a hammer's two beats.</summary>
    const int STEP = 40, HAMMER = 170;

    // large and flat

    /// <summary>From its upper left corner. However large, it costs nothing.</summary>
    public static Piece Flat(this Symbol place, float x, float y, float width, float height, uint colour) =>
        place.Put(place.Document.Once($"WORKS_FLAT{colour:X}", flat => flat.Put(new Sketch(Outline.Square(100), colour))))
            .At(x + width / 2, y + height / 2).Scale(width / 100, height / 100);

    /// <summary>Plates, one on the other. From its upper left corner.</summary>
    public static void Wall(this Symbol place, float x, float y, float width, float height, float depth, float plate = 230)
    {
        place.Flat(x, y, width, height, Land.Tone(depth));
        for (var seam = y + plate; seam < y + height; seam += plate) place.Flat(x, seam, width, 5, Land.Tone(depth + 0.35f));
    }

    /// <summary>What heroes walk on: its upper side is seen, too. Its surface is at y.</summary>
    public static void Deck(this Symbol place, float x, float y, float width, float height, float depth = 2.6f)
    {
        place.Flat(x, y - 22, width, 44, Land.Top);
        place.Flat(x, y + 22, width, 13, Land.Edge);
        place.Flat(x, y + 35, width, height - 35, Land.Tone(depth));
        place.Flat(x, y + 35, width, 10, Land.Tone(depth + 0.8f));
        var rivet = place.Document.Once("WORKS_RIVET", dot => dot.Put(new Sketch { Detail = 2 }.Fill(Outline.Circle(5), Land.Tone(1.4f))));
        if (height > 70)
            for (var at = x + 24; at < x + width - 10; at += 92) place.Put(rivet).At(at, y + 62);
    }

    /// <summary>Holds up what lies on it.</summary>
    public static void Pillar(this Symbol place, float x, float y, float width, float height, float depth = 3)
    {
        place.Flat(x - width / 2, y, width, height, Land.Tone(depth));
        place.Flat(x + width * 0.14f, y, width * 0.36f, height, Land.Tone(depth + 0.7f));
        place.Flat(x - width * 0.62f, y, width * 1.24f, 18, Land.Tone(depth - 0.8f));
    }

    /// <summary>The round end of a pipe, seen from the side of whoever comes out of it.</summary>
    public static Sketch Hole(float radius, float flat = 0.6f) => new Sketch()
        .Fill(Outline.Ellipse(radius * flat * 1.24f, radius * 1.2f).At(-radius * 0.1f, 0), Land.Tone(2.2f))
        .Fill(Outline.Ellipse(radius * flat * 1.12f, radius * 1.1f), Land.Tone(0.9f))
        .Fill(Outline.Ellipse(radius * flat, radius), DARK);

    // things that move

    /// <summary>Code plays it on the beat: one cog further, a little too far, and back.</summary>
    public static Symbol BeatGear(Document book, float radius, float depth, int cogs = 14, uint label = 0, bool isLeft = false) =>
        book.Once($"WORKS_GEAR_{radius}_{depth}_{label:X}_{isLeft}", gear =>
        {
            var wheel = book.Symbol(gear.Id + "_WHEEL");
            new Plane(wheel, Land, depth).Gear(0, 0, radius, cogs, label);
            var turn = 720f / cogs * (isLeft ? 1 : -1);
            gear.Put(wheel).Turn(turn).To(4, Ease.Linear).Turn(turn).To(24, Ease.EaseOutBack).Turn(0);
        }, STEP);

    /// <summary>A belt on rollers, from its left end; its arrows run to the right. Its surface is at 0.</summary>
    public static Symbol Belt(Document book, float width, int run = 48) => book.Once($"WORKS_BELT_{width}_{run}", belt =>
    {
        var rolls = (int)MathF.Round(width / ROLLER);
        var step = (width - BELT) / rolls;
        belt.Flat(BELT / 2, 0, width - BELT, BELT, Land.Tone(4.2f));
        belt.Flat(BELT / 2, 0, width - BELT, 8, Land.Tone(2.2f));
        belt.Flat(BELT / 2, BELT - 6, width - BELT, 6, Land.Tone(2.8f));
        var arrow = book.Once("WORKS_ARROW", sign => sign.Put(new Sketch { Detail = 1.5f }
            .Fill(Outline.Polygon(-9, -11, -1, -11, 8, 0, -1, 11, -9, 11, 0, 0), Cream)));
        for (var i = 0; i < rolls; i++)
            belt.Put(arrow).At(BELT / 2 + i * step, BELT / 2 + 2).To(run + 1, Ease.Linear).At(BELT / 2 + (i + 1) * step, BELT / 2 + 2);
        var roll = book.Once($"WORKS_ROLL_{run}", wheel => wheel.Put(new Sketch(Outline.Circle(BELT / 2), Land.Tone(3.3f))
            .Fill(Outline.Circle(BELT * 0.34f), Land.Tone(2.2f)).Fill(Outline.Box(7, BELT * 0.56f), Land.Tone(3.6f))
            .Fill(Outline.Box(BELT * 0.56f, 7), Land.Tone(3.6f)))
            .To(run + 1, Ease.Linear).Turn(90), run);
        for (var i = 0; i <= rolls; i++) belt.Put(roll).At(BELT / 2 + i * step, BELT / 2);
    }, run);

    /// <summary>Water that falls out of a pipe, from its mouth at 0 down.</summary>
    public static Symbol Jet(Document book, float width, float height) => book.Once($"WORKS_JET_{width}_{height}", jet =>
    {
        jet.Flat(-width / 2, 0, width, height, FOAM);
        jet.Flat(-width * 0.36f, 0, width * 0.16f, height, 0xFFFFFFFF);
        jet.Flat(width * 0.2f, 0, width * 0.2f, height, 0xFF7FC3DC);
        var drop = book.Once("WORKS_STREAK", streak => streak.Put(new Sketch(Outline.Box(6, 70).Soft(3), 0xFFFFFFFF)));
        for (var i = 0; i < 5; i++)
        {
            var x = width * (0.16f * i - 0.32f);
            jet.Put(drop).At(x, height * i / 5).To(25, Ease.Linear).At(x, height * (i + 1) / 5 - 30);
        }
    }, 24);

    /// <summary>Falls now and then, and makes a ring where it lands.</summary>
    public static Symbol Drip(Document book, float height, int every = 144) => book.Once($"WORKS_DRIP_{height}_{every}", drip =>
    {
        drip.Put(new Sketch(Cuts.Drop(22, 1, 7), FOAM)).During(1, 60).Scale(0.2f).To(24).Scale(1).To(60, Ease.EaseInQuad).At(0, height);
        drip.Put(new Sketch().Line(Outline.Ellipse(26, 7), FOAM, 3)).During(60, 90).At(0, height + 20).Scale(0.2f).To(90, Ease.EaseOutQuad).Scale(1.2f)
            .Alpha(0);
    }, every);

    // what hurts

    /// <summary>Two of them pull in whatever comes near.</summary>
    public static Symbol Roller(Document book, float radius, bool isLeft = false, bool isAsleep = false) =>
        book.Once($"WORKS_ROLLER_{radius}_{isLeft}_{isAsleep}", roller =>
        {
            var outline = Outline.Star(12, radius, radius * 0.84f);
            uint cross = isAsleep ? Land.Mix(Rest, DARK, 0.3f) : Shade;
            var wheel = (isAsleep ? new Sketch().Rest(outline) : new Sketch().Strike(outline, 6))
                .Fill(Outline.Ring(radius * 0.62f, radius * 0.5f), cross).Fill(Outline.Box(radius * 0.14f, radius * 1.1f), cross)
                .Fill(Outline.Box(radius * 1.1f, radius * 0.14f), cross).Fill(Outline.Circle(radius * 0.2f), isAsleep ? Land.Tone(4) : Rim);
            roller.Put(wheel).To(isAsleep ? 1 : 73, Ease.Linear).Turn(isAsleep ? 0 : isLeft ? -90 : 90);
        }, isAsleep ? 1 : 72);

    /// <summary>A round blade whose teeth lean into its turn.</summary>
    public static Symbol Saw(Document book, float radius) => book.Once($"WORKS_SAW_{radius}", saw =>
    {
        const int teeth = 14;
        var rim = new VectorPath();
        for (var i = 0; i < teeth; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2 * MathF.PI / teeth);
            var (tipSin, tipCos) = MathF.SinCos((i + 0.86f) * 2 * MathF.PI / teeth);
            if (i == 0) rim.MoveTo(cos * radius * 0.8f, sin * radius * 0.8f);
            else rim.LineTo(cos * radius * 0.8f, sin * radius * 0.8f);
            rim.LineTo(tipCos * radius, tipSin * radius);
        }
        saw.Put(new Sketch().Strike(rim.Close(), 5).Fill(Outline.Ring(radius * 0.52f, radius * 0.44f), Shade).Fill(Outline.Circle(radius * 0.16f), Rim)
            .Fill(Outline.Box(radius * 0.1f, radius * 0.8f), Shade)).To(25, Ease.Linear).Turn(360f / teeth * 6);
    }, 24);

    /// <summary>A door with teeth; behind it is nothing. Its threshold is at 0.</summary>
    public static Symbol Maw(Document book, float width, float height) => book.Once($"WORKS_MAW_{width}_{height}", maw =>
    {
        maw.Flat(-width / 2 - 22, -height - 26, width + 44, height + 26, Land.Tone(3.4f));
        maw.Flat(-width / 2, -height, width, height, DARK);
        // they chew slowly
        var half = Outline.Bar(-width / 2, -height * 0.16f, width, height * 0.16f);
        var fangs = new VectorPath().MoveTo(width / 2, -1).SawTo(-width / 2, -1, 7, height * 0.13f).Close();
        var teeth = new Sketch().Strike(Curves.Join(half, fangs), 4, false);
        maw.Put(teeth).At(0, -height * 0.84f).To(36).At(0, -height * 0.76f).To(73).At(0, -height * 0.84f);
        maw.Put(teeth).At(0, -height * 0.16f).Scale(1, -1).To(36).At(0, -height * 0.22f).To(73).At(0, -height * 0.16f);
    }, 72);

    /// <summary>
    /// Comes down on one beat, and leaves the way free on the next; dashes tell when it will strike again. The way is at 0, and the hammer hangs from far
    /// above.
    /// </summary>
    public static Symbol Hammer(Document book, float rod = 560) => book.Once($"WORKS_HAMMER_{rod}", hammer =>
    {
        const float up = -270, down = -36, half = 74;
        const int next = Game.LogicMapIndustryDeco_Saw.SECOND_HALF;
        hammer.Put(new Sketch().Warning(Outline.Box(half * 2, 120))).At(0, -60).During(next + 14, HAMMER).Alpha(0).To(next + 22).Alpha(1);
        var head = book.Symbol(hammer.Id + "_HEAD");
        head.Flat(-17, -rod, 34, rod, Land.Tone(2.8f));
        head.Flat(3, -rod, 14, rod, Land.Tone(3.5f));
        head.Put(new Sketch().Fill(Outline.Box(half * 1.5f, 30).At(0, -62), Land.Tone(2))
            .Strike(Cuts.Out($"{-half} -48, {half} -48, {half} 24, {-half} 24 ^5 22"), 6).Fill(Outline.Box(half * 1.4f, 12).At(0, -22), Shade));
        hammer.Put(head, "pistonMc").At(0, down).To(3, Ease.Linear).At(0, down + 4).To(8).At(0, down).Hold(28).To(56).At(0, up)
            .Hold(HAMMER - 30).To(HAMMER - 16).At(0, up - 14);
    }, HAMMER);

    // who passes by

    /// <summary>Grows in pipes, is round and sings; what the works make of it is flat.</summary>
    public static Symbol Flower(Document book, bool isFlat) => book.Once($"WORKS_FLOWER_{isFlat}", flower =>
    {
        const uint petal = 0xFFFFD9A0, edge = 0xFFC98B4B, heart = 0xFF7A4A2C;
        if (isFlat)
        {
            flower.Put(new Sketch().Card(Outline.Ellipse(42, 9), petal, edge, 5).Fill(Outline.Ellipse(15, 4), heart));
            return;
        }
        var petals = new VectorPath[7];
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            petals[i] = Outline.Circle(15).At(cos * 22, sin * 22);
        }
        petals[6] = Outline.Circle(22);
        flower.Put(new Sketch().Card(Curves.Join(petals), petal, edge, 7).Fill(Outline.Circle(13), heart).Fill(Outline.Circle(4).At(-4, -4), petal));
    });
}
