/*
 * Builds honeycomb fields out of rooms that can change their layout and strike. A Room draws its
 * six layouts and one shared hit clip in its constructor, and offers them as a single symbol with
 * a layout on each frame. drawField and drawEnd then place many copies of that symbol, named by
 * number, through put. Walls are measured as shares of the radius, so both sizes of room use the
 * same code.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A honeycomb through which the camera travels. Some sides of its rooms are blades: on a word all of them draw in, turn on to the next side,
/// and come out again. Whole rooms can strike, too.
/// </summary>
static class HoneycombArt
{
    const int LAYOUTS = 6, FRAMES = 108, DRAWN_IN = 16, TURNED = 60, STRIKE = 100;
    const int FRAMES_OF_HIT = 15, FOLDED = 40;
    /// <summary>
    /// The distance from the middle of a hexagon to its side, as a share of the distance to its
    /// corner: the cosine of 30 degrees.
    /// </summary>
    const float APOTHEM = 0.866f;
    const float RADIUS = 208, SMALL = 132;

    // the sides of each layout that are blades, from the right on clockwise; the first layout is for one who arrives
    static readonly int[][] EASY = [[], [0], [], [2], [4], []], HARD = [[], [0, 3], [1], [2, 4], [5], [3]];

    public static void Draw(Document book)
    {
        // Each room needs an id of its own, because the names of all its symbols in the document
        // start with it.
        Room wide = new(book, "COMB", RADIUS, EASY), full = new(book, "COMB_HARD", RADIUS, HARD);
        Room small = new(book, "COMB_END", SMALL, [[], [0], [2], [4], [1], [3]]), smallFull = new(book, "COMB_END_HARD", SMALL, HARD);
        drawField(book.Symbol(FX_DAVEZEZ_STAGE_EASY_ANIM, FOLDED), wide.Symbol);
        drawField(book.Symbol(FX_DAVEZEZ_STAGE_ANIM, FOLDED), full.Symbol);
        drawEnd(book.Symbol(FX_DAVEZEZ_STAGE_END_EASY_2_ANIM, 2), small.Symbol);
        drawEnd(book.Symbol(FX_DAVEZEZ_STAGE_END_ANIM, 2), smallFull.Symbol);
    }

    /// <summary>Rooms in rows of four wherever the camera comes: to the right, down, and to the right again.</summary>
    static void drawField(Symbol field, Symbol room)
    {
        // The width of four rooms, about 360 each. Rows are shifted by 90 to either side, half a
        // room between neighbours. The numbers run on through all places, so changing the table
        // renames the rooms after it.
        const float across = 1440.6f;
        var count = 0;
        foreach (var (place, from, to) in new[] { (0, -1, 1), (1, -1, 4), (2, 2, 4), (3, 2, 4) })
            for (var row = from; row <= to; row++)
                for (var column = 0; column < 4; column++)
                    put(field, room, count++, place * across + (column - 1.5f) * across / 4 + (row % 2 == 0 ? -90 : 90), row * RADIUS * 1.5f);
    }

    static void drawEnd(Symbol field, Symbol room)
    {
        const float pitch = SMALL * APOTHEM * 2;
        for (var i = 0; i < 24; i++) put(field, room, i, (i % 4 - 1.5f) * pitch + (i / 4 % 2 - 0.5f) * pitch / 2, (i / 4 - 2.5f) * SMALL * 1.5f);
    }

    static void put(Symbol field, Symbol room, int i, float x, float y)
    {
        var piece = field.Put(room, "hex" + i).At(x, y);
        // The long fields fold up, each room shrinking to nothing by the last frame. Fields of two
        // frames stay as they are.
        if (field.Frames > 2) piece.To(field.Frames, Ease.EaseInQuad).Scale(0);
    }

    sealed class Room
    {
        readonly Document book;
        readonly string id;
        readonly float radius;

        public Symbol Symbol { get; }

        public Room(Document book, string id, float radius, int[][] layouts)
        {
            (this.book, this.id, this.radius) = (book, id, radius);
            Symbol = book.Symbol(id + "_ROOM", LAYOUTS).Stop(1);
            var hit = drawHit();
            // Layout i is on frame i + 1 alone, so the frame of the room chooses the layout. There
            // must be at least six lists of sides.
            for (var i = 0; i < LAYOUTS; i++) Symbol.Put(drawHexagon(i, layouts[i], hit), "hexagon" + i).During(i + 1, i + 1);
        }

        VectorPath hexagon(float size) => Outline.Regular(6, radius * size);

        Symbol drawHexagon(int layout, int[] sides, Symbol hit)
        {
            var room = book.Symbol($"{id}_{layout}", FRAMES);
            room.Put(hit, "warningHitMc");
            room.Put(new Sketch { Detail = 0.5f }.Fill(hexagon(0.95f), Alpha(Cream, 0.045f)).Cut(hexagon(0.89f))).Turn(-60)
                .To(TURNED, Ease.EaseInOutSine).Turn(0);
            // A layout without blades still has the hit clip and the turning outline from above.
            if (sides.Length == 0) return room;
            Sketch blade = new(), remains = new(), marks = new();
            foreach (var side in sides)
            {
                blade.Strike(wall(side, true), 5, glows: false);
                remains.Rest(wall(side, false));
                marks.Warning(wall(side, true), 4);
            }
            // Everything starts one side back, at -60, where the old blades fade. The marks turn
            // on to the new side by frame 60 and wait there until the blades come on 100.
            room.Put(remains).Until(DRAWN_IN).Turn(-60).Alpha(1).To(DRAWN_IN).Alpha(0);
            room.Put(marks).During(DRAWN_IN, STRIKE - 1).Turn(-60).Alpha(0).To(DRAWN_IN + 8).Alpha(1).To(TURNED, Ease.EaseInOutSine).Turn(0);
            room.Put(blade).From(STRIKE).Scale(1.04f).To(FRAMES - 2).Scale(1);
            foreach (var side in sides)
            {
                var (y, x) = MathF.SinCos(side * MathF.PI / 3);
                // The box is centred between the back of the wall and the tips of its teeth. It is
                // 0.15 of the radius thick, so it ends halfway along the teeth.
                var reach = radius * (0.95f * APOTHEM - 0.09f);
                room.HitBox(radius * 0.15f, radius * 0.84f, "colWall" + side).From(STRIKE).At(x * reach, y * reach).Turn(side * 60);
            }
            return room;
        }

        // its back lies along the side, its teeth point into the room
        VectorPath wall(int side, bool hasTeeth)
        {
            float back = radius * 0.95f * APOTHEM, front = back - radius * 0.13f, half = radius * 0.44f, low = half + radius * 0.07f * 0.58f;
            var points = new List<float> { back, -low, back, low, front, half };
            const int teeth = 5;
            // Each tooth adds its tip and then its foot, going from half to -half. The fifth foot
            // lands on -half and closes the front, which a wall without teeth has to add itself.
            for (var i = 0; hasTeeth && i < teeth; i++)
                points.AddRange([front - radius * 0.07f, half - (i + 0.5f) * 2 * half / teeth, front, half - (i + 1) * 2 * half / teeth]);
            if (!hasTeeth) points.AddRange([front, -half]);
            return Outline.Polygon([.. points]).At(0, 0, side * 60);
        }

        /// <summary>The first frame warns, the last is empty, and all between them strikes.</summary>
        Symbol drawHit()
        {
            const float size = 0.88f;
            const int blink = 28;
            var warning = book.Symbol(id + "_WARNING", blink);
            warning.Put(new Sketch { Detail = 0.5f }.Warning(hexagon(size), 6))
                .Scale(0.96f).To(8, Ease.EaseOutQuad).Scale(1).To(blink, Ease.Linear).Scale(0.96f);
            var strike = book.Symbol(id + "_STRIKE");
            strike.Put(new Sketch { Detail = 0.5f }.Strike(hexagon(size), 9).Fill(Outline.Ring(radius * 0.5f, radius * 0.36f), Shade)
                .Fill(Outline.Star(6, radius * 0.3f, radius * 0.12f), Shade));
            var hit = book.Symbol(id + "_HIT", FRAMES_OF_HIT);
            hit.Put(warning, "warningMc").Hold(2).Scale(0);
            // Hold and Scale switch at once: the strike is hidden on frame 1, appears on 2 as the
            // warning vanishes, and is gone on 15.
            hit.Put(strike, "hitMc").Scale(0).Hold(2).Scale(1.05f).To(6).Scale(1).Hold(FRAMES_OF_HIT).Scale(0);
            // A box as wide as one side and as high as the room joins two opposite sides. Three of
            // them, 60 degrees apart, cover the hexagon exactly.
            for (var i = 0; i < 3; i++)
                hit.HitBox(radius * size, radius * size * APOTHEM * 2, "colRoom" + i).During(2, FRAMES_OF_HIT - 1).Turn(30 + i * 60);
            return hit;
        }
    }
}
