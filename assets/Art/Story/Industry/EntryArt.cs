using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The way into the works: a dark pipe with water in it, a ledge that no boat can climb, a wheel of springs, and a belt that runs the wrong
/// way.</summary>
static class EntryArt
{
    public const float TUNNEL_X = -3000, WATER_Y = 60, QUAY_X = 1390;
    const float LEDGE_Y = -100, LOW_Y = 196, HIGH_Y = -500, WHEEL_X = 2400, WHEEL_Y = -90;
    /// <summary>Where the belt begins, its surface, and how long it is.</summary>
    public const float BELT_X = 4360, BELT_Y = -440, BELT_LONG = 1180;
    public const float LEFT_PIPE = BELT_X + 60, RIGHT_DOOR = BELT_X + BELT_LONG + 20, CHUTE = BELT_X + 560;
    /// <summary>Where one waits for the belt.</summary>
    public static readonly (float X, float Y) BOARDING = (4200, HIGH_Y);

    static readonly (float X, float Y)[] HIGH = [(WHEEL_X, HIGH_Y), (2600, HIGH_Y), (2900, HIGH_Y), (3060, HIGH_Y), (3380, HIGH_Y), (3520, HIGH_Y),
        (3840, HIGH_Y), (3990, HIGH_Y)];
    static readonly Land land = WorksArt.Land;

    public static void Draw(Document book)
    {
        drawBack(book);
        var map = book.Symbol(MAP_INDUSTRY_ENTRY);
        drawLedges(map);
        drawHall(book, map);
        drawNodes(book, map);
        // only those at its very side can be reached, and those on top can be left
        map.Put(book.JumpWheel("ENTRY_WHEEL", land, 165, 8), "anim_JumpWheel").At(WHEEL_X, WHEEL_Y);
        foreach (var (i, x) in new[] { 3220f, 3680 }.Index()) map.Put(WorksArt.Hammer(book), "saw" + i).At(x, HIGH_Y);
        TunnelArt.Draw(book, map);
        SortingArt.Draw(book, map);

        var reach = book.Once("ENTRY_REACH", water => water.Put(new Sketch(Outline.Bar(0, 0, 100, 10), Ink)));
        map.Put(reach, "waterContainer").At(TUNNEL_X - 400, WATER_Y).Scale((QUAY_X - TUNNEL_X + 450) / 100, 1).Alpha(0);
    }

    static void drawNodes(Document book, Symbol map)
    {
        var step = Trails.Node(book, "ENTRY_STEP", land, 70);
        for (var i = 0; i < 4; i++) map.Put(step, "nodePart1_" + i).At(1440 + i * 190, LEDGE_Y);
        foreach (var (i, x) in new[] { 2590f, 2260, 1820 }.Index()) map.Put(step, "nodePart1_Return_" + i).At(x, LOW_Y);
        for (var i = 0; i < HIGH.Length; i++) map.Put(i < 7 ? step : Trails.Node(book, "ENTRY_LEVEL", land), "nodePart2_" + i).At(HIGH[i].X, HIGH[i].Y);
        map.Put(step, "nodePart3_0").At(BOARDING.X, BOARDING.Y);
    }

    /// <summary>What heroes walk on, from the quay to the last drum.</summary>
    static void drawLedges(Symbol map)
    {
        var ways = new Plane(map, land, 3);
        foreach (var x in new[] { WHEEL_X + 100, 2985, 3450, 3915, BOARDING.X }) map.Pillar(x, HIGH_Y + 60, 54, 1500, 3.2f);
        const float wall = QUAY_X + 36;
        map.Flat(wall, LEDGE_Y + 20, 860, 900, land.Tone(2.6f));
        for (var y = 40; y < 800; y += 170) map.Flat(wall, y, 860, 6, land.Tone(3.1f));
        map.Flat(wall, LEDGE_Y + 20, 40, 900, land.Tone(1.9f));
        map.Deck(QUAY_X, LEDGE_Y, 740, 110);
        // below the wheel, and up again
        map.Flat(1700, LOW_Y - 150, 1080, 130, land.Tone(4));
        map.Deck(1700, LOW_Y, 1080, 700);
        for (var y = LEDGE_Y + 50; y < LOW_Y - 30; y += 40) map.Flat(1792, y, 56, 12, land.Tone(1));
        foreach (var side in new[] { 0, 48 }) map.Flat(1788 + side, LEDGE_Y + 20, 12, LOW_Y - LEDGE_Y - 30, land.Tone(1.6f));
        ways.Trail(0, 1480, LEDGE_Y + 2, 1535, LEDGE_Y + 10, 1590, LEDGE_Y + 2);
        ways.Trail(0, 1670, LEDGE_Y + 2, 1725, LEDGE_Y + 10, 1780, LEDGE_Y + 2);
        ways.Trail(0, 1860, LEDGE_Y + 2, 1915, LEDGE_Y + 10, 1970, LEDGE_Y + 2);
        ways.Trail(0, 2540, LOW_Y + 2, 2420, LOW_Y + 12, 2310, LOW_Y + 2);
        ways.Trail(0, 2210, LOW_Y + 2, 2040, LOW_Y + 12, 1870, LOW_Y + 2);

        foreach (var (x, width) in new[] { (WHEEL_X - 60, 320f), (2840, 290), (3310, 280), (3770, 290) })
            map.Deck(x, HIGH_Y, width, 76);
        // a hammer strikes an anvil, not the air
        foreach (var x in new[] { 3130f, 3590 }) map.Deck(x, HIGH_Y + 6, 180, 50, 4);
        for (var i = 2; i + 1 < HIGH.Length; i++)
            ways.Trail(0, HIGH[i].X + 40, HIGH_Y + 2, (HIGH[i].X + HIGH[i + 1].X) / 2, HIGH_Y + 10, HIGH[i + 1].X - 40, HIGH_Y + 2);
        ways.Trail(0, HIGH[0].X + 40, HIGH_Y + 2, (HIGH[0].X + HIGH[1].X) / 2, HIGH_Y + 10, HIGH[1].X - 40, HIGH_Y + 2);
        map.Deck(BOARDING.X - 76, HIGH_Y, 152, 76);
    }

    /// <summary>Where things are sorted: a chute above, a pipe on the left, and on the right a door that one should not go through.</summary>
    static void drawHall(Document book, Symbol map)
    {
        map.Pillar(BELT_X + 200, BELT_Y + 40, 60, 1500, 3.4f);
        map.Pillar(BELT_X + BELT_LONG - 200, BELT_Y + 40, 60, 1500, 3.4f);
        map.Put(WorksArt.Maw(book, 190, 250)).At(RIGHT_DOOR + 40, BELT_Y);
        map.Flat(RIGHT_DOOR + 157, -2200, 900, 3200, land.Tone(3.4f));
        map.Flat(RIGHT_DOOR - 77, -2200, 300, 2200 + BELT_Y - 270, land.Tone(3.4f));
        map.Flat(RIGHT_DOOR - 77, BELT_Y, 300, 1500, land.Tone(3.4f));
    }

    /// <summary>Behind the water: a pipe that gets lighter towards its end, then the hall with its gears.</summary>
    static void drawBack(Document book)
    {
        const float ceiling = -470, step = 540;
        var back = book.Symbol(FX_MAP_INDUSTRY_ENTRY_BACK);
        var left = TUNNEL_X - 1300;
        for (var i = 0; left < QUAY_X + 36; i++, left += step)
        {
            var depth = 4.6f - i * 0.38f;
            back.Flat(left, ceiling, step + 1, 1400, land.Tone(depth));
            back.Flat(left, -2200, step + 1, 2200 + ceiling, land.Tone(MathF.Min(5, depth + 1)));
            back.Flat(left, ceiling, step + 1, 26, land.Tone(depth - 0.5f));
            // ribs of the pipe
            back.Flat(left - 30, ceiling, 60, 1400, land.Tone(depth + 0.5f));
            back.Flat(left - 30, ceiling, 16, 1400, land.Tone(depth - 0.4f));
            var wall = new Plane(back, land, depth + 0.45f);
            if (i % 2 == 1) wall.Pipe(36, left + 90, ceiling + 10, left + 90, -190, left + 330, -190, left + 330, 400);
            // the light of one more would end at the wall
            if (i is > 3 and < 10 && i % 2 == 0) wall.Lamp(left + step / 2, ceiling + 20, 120, 90, 330);
            if (i > 2) back.Put(WorksArt.Drip(book, WATER_Y - ceiling - 50, 130 + i * 17)).At(left + step * 0.3f, ceiling + 30);
        }
        TunnelArt.DrawMouth(back);

        back.Wall(QUAY_X + 36, -2200, 5200, 3600, 0.75f);
        var gears = 0;
        foreach (var (x, y, radius, depth, isLeft) in new[]
        {
            (1700f, -520f, 210f, 1.15f, false), (1985, -330, 120, 1.25f, true), (2860, -160, 250, 1.2f, false), (3260, 30, 150, 1.3f, true),
            (3420, -880, 200, 1.1f, true), (3700, -120, 170, 1.2f, false), (4560, -850, 230, 1.1f, false), (4880, -640, 120, 1.25f, true),
            (5230, -900, 170, 1.15f, true), (4500, -40, 240, 1.25f, true),
        })
            back.Put(WorksArt.BeatGear(book, radius, depth, radius > 180 ? 16 : 12, isLeft: isLeft), "deco" + gears++).At(x, y);
        var works = new Plane(back, land, 1.9f);
        works.Pipe(56, QUAY_X + 10, -760, 2240, -760, 2240, -1500);
        works.Pipe(40, 2560, -1500, 2560, -720, 3160, -720, 3160, -1500);
        foreach (var x in new[] { 1480, 1560, 1640 }) works.Piston(x, -790, 56, 130, 72, x / 8 % 30);
        foreach (var x in new[] { 2100f, 3060, 4080 }) works.Lamp(x, -1400, x < 2500 ? 860 : 620, 120, 520);
    }
}
