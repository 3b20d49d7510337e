using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The hall where flowers go in round and come out flat: a claw, a belt and a squeezer, and a way past all three.</summary>
static class ClawHallArt
{
    /// <summary>What the pinwheel can see: the hall ends there.</summary>
    public const float LEFT = -1200, RIGHT = 5000, TOP = 0, BOTTOM = 1450;
    /// <summary>Heroes walk there, before the belt.</summary>
    public const float WAY = 1080;
    /// <summary>Where the claw's scene begins: beside the landing place.</summary>
    public const float X = 2300, Y = 820;
    public const float SQUEEZER_X = 3825, BELT_Y = 1008, BELT_STEP = 300;
    public const float LEVEL_X = 3520;
    const float BELT_X = 2860, BELT_LENGTH = 1440, FLOOR = 1096, WATER = 1330, FLOOR_LEFT = 2060, FLOOR_RIGHT = 4740;
    /// <summary>It hangs so low that only heroes get through.</summary>
    const float GATE = 2620;
    /// <summary>The belt moves on for so long, once every second beat.</summary>
    public const int BELT_FRAMES = 43;

    public static readonly Land Land = Land.Industry;

    static readonly float[] WALK = [2240, 2560, 2880, 3200, LEVEL_X];
    /// <summary>Stone that hangs from above and stands up from below: the way leads over and under it.</summary>
    static readonly (float X, float Y, float Width, float Height)[] WALLS =
        [(-320, 1090, 420, 740), (320, 250, 380, 520), (960, 1130, 420, 660), (1560, 300, 360, 620), (GATE, 470, 90, 940)];

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_INDUSTRY_PART3);
        var water = book.Once("CLAW_WATER", reach => reach.Put(new Sketch(Outline.Bar(0, 0, 100, 10), Ink)).Scale((RIGHT - LEFT) / 100, 1).Alpha(0));
        map.Put(water, "WaterContainer").At(LEFT, WATER);
        drawWalls(map);
        map.Put(drawBelt(book), "convoyeurMc").At(BELT_X, BELT_Y);
        map.Put(drawDancers(book), "plantsDanceMc").At(4400, FLOOR);
        map.Put(book.Place(), "plantContainerMc").At(SQUEEZER_X - BELT_STEP * 3, BELT_Y);
        drawPipes(map);
        drawFloor(map);
        map.Put(ClawArt.Draw(book), "anim_HelicoRescue").At(X, Y);
        map.Put(SqueezerArt.Draw(book), "triangleSqueezeMc").At(SQUEEZER_X, BELT_Y);

        map.Put(drawArrival(book), "anim_Intro").At(-700, 400);
        map.Put(book.Place(), "HelicoStartPos").At(-700, 400);
        map.Put(book.Place(), "Helipad_02_LandingPos").At(WALK[0], WAY - 50);
        var drum = Trails.Node(book, "CLAW_DRUM", Land);
        for (var i = 0; i < WALK.Length; i++) map.Put(drum, "topNode" + i).At(WALK[i], WAY);
        // sunk long ago
        map.Put(drum, "botNode0").At(WALK[0], WATER + 70);
    }

    /// <summary>The pinwheel comes nearer with its eyes shut, and bumps into the hall twice.</summary>
    static Symbol drawArrival(Document book)
    {
        var scene = book.Symbol("CLAW_ARRIVAL", 80);
        var dust = book.Once("CLAW_DUST", puff => puff.Smoke(90, Land.Top), Puffs.FRAMES);
        foreach (var (frame, x, y) in new[] { (14, 40f, 36f), (40, 60f, 110f) }) scene.Put(dust).At(x, y).During(frame, frame + Puffs.FRAMES - 1);
        scene.Put(book.Place(), "camFollowMc").At(20, 20).Scale(0.5f)
            .To(13).At(30, 30).Scale(0.6f).To(16, Ease.EaseOutQuad).At(40, 22).To(40).At(60, 70).Scale(0.74f).To(43, Ease.EaseOutQuad).At(66, 60)
            .To(80).At(120, 110).Scale(1);
        return scene.Stop(80);
    }

    static void drawWalls(Symbol map)
    {
        var book = map.Document;
        var stone = new Plane(map, Land, 2.7f);
        foreach (var (x, y, width, height) in WALLS)
        {
            var block = new Sketch().Fill(Outline.Box(width, height).Soft(26), stone.Face);
            var isHanging = y < 700;
            // a seam, and a lamp at the end that one must find the way around
            block.Fill(Outline.Bar(-width / 2, (isHanging ? height / 2 - 64 : -height / 2 + 40), width, 12), stone.Fold);
            for (var i = 0; i < 4; i++) block.Fill(Outline.Circle(9).At(-width / 2 + width * (i + 0.5f) / 4, isHanging ? height / 2 - 32 : -height / 2 + 22),
                stone.Lit);
            map.Put(block).At(x, y);
            map.FlightWall(width, height).At(x, y);
            if (isHanging) stone.Lamp(x, y + height / 2 - 4, 56, 60, 190);
        }
        map.FlightWall(RIGHT - LEFT, 120, "floorMc").At((LEFT + RIGHT) / 2, BOTTOM + 20);
        map.FlightWall(RIGHT - LEFT, 80).At((LEFT + RIGHT) / 2, TOP - 40);
        map.FlightWall(80, BOTTOM).At(LEFT - 20, BOTTOM / 2);
        map.FlightWall(FLOOR_RIGHT - FLOOR_LEFT, 300).At((FLOOR_LEFT + FLOOR_RIGHT) / 2, FLOOR + 150);
        map.FlightWall(60, 1000, "openDoorCol").At(GATE, 560);
        map.FlightWall(60, 1000, "closeDoorCol").At(WALK[1], 560);
    }

    /// <summary>Arrows show which way it goes. It always goes there.</summary>
    static Symbol drawBelt(Document book)
    {
        const float thick = 44, every = 100;
        var belt = book.Symbol("CLAW_BELT", BELT_FRAMES);
        var band = new Sketch(Outline.Bar(0, 0, BELT_LENGTH, thick).Soft(thick / 2), Land.Tone(3.6f));
        for (var x = thick / 2; x < BELT_LENGTH; x += every)
            band.Fill(Outline.Circle(thick * 0.3f).At(x, thick / 2), Land.Tone(2)).Fill(Outline.Circle(thick * 0.1f).At(x, thick / 2), Land.Tone(4));
        belt.Put(new Sketch(Outline.Bar(8, -8, BELT_LENGTH - 16, 12), Land.Tone(2.2f)));
        var arrow = new Sketch(Outline.Polygon(0, -7, 14, -7, 24, -2, 14, 3, 0, 3, 8, -2), Land.Accent);
        for (var x = 20f; x < BELT_LENGTH - every * 3 - 20; x += every)
            belt.Put(arrow).At(x, 0).To(BELT_FRAMES + 1, Ease.Linear).At(x + every * 3, 0);
        belt.Put(band);
        return belt;
    }

    static void drawPipes(Symbol map)
    {
        var near = new Plane(map, Land, 1.9f);
        var mouth = SQUEEZER_X - BELT_STEP * 3;
        // flowers fall out here, round
        near.Pipe(96, mouth, 200, mouth, 560);
        // and out here, flat
        near.Pipe(86, BELT_X + BELT_LENGTH + 40, 1210, BELT_X + BELT_LENGTH + 40, 1130);
    }

    static void drawFloor(Symbol map)
    {
        var floor = new Plane(map, Land, 3.1f);
        const float long_ = (FLOOR_RIGHT - FLOOR_LEFT) / 100;
        map.Put(new Sketch(Outline.Bar(0, 0, 100, 26), Land.Top).Fill(Outline.Bar(0, 26, 100, 14), Land.Edge)).At(FLOOR_LEFT, FLOOR).Scale(long_, 1);
        map.Put(new Sketch(Outline.Bar(0, 0, 100, 500), floor.Face)).At(FLOOR_LEFT, FLOOR + 40).Scale(long_, 1);
        for (var x = FLOOR_LEFT + 130; x < FLOOR_RIGHT; x += 260) map.Put(new Sketch(Outline.Bar(-9, 0, 18, 420), floor.Fold)).At(x, FLOOR + 60);
        for (var i = 1; i < WALK.Length; i++) floor.Trail(0, WALK[i - 1] + 56, WAY + 26, (WALK[i] + WALK[i - 1]) / 2, WAY + 30, WALK[i] - 56, WAY + 26);
        // one lands on a record
        map.Put(new Sketch(Outline.Ellipse(150, 22), Land.Edge).Fill(Outline.Ellipse(150, 22).At(0, -8), Land.Tone(4))
            .Fill(Outline.Ellipse(110, 15).At(0, -8), Land.Tone(3))
            .Fill(Outline.Ellipse(54, 8).At(0, -8), Land.Accent)).At(WALK[0], FLOOR + 6);
    }

    /// <summary>They have not been round here yet, and dance while they can.</summary>
    static Symbol drawDancers(Document book)
    {
        var place = book.Symbol("CLAW_DANCERS");
        for (var i = 0; i < 4; i++) place.Put(FlowerArt.Dance(book, i % 2 == 0)).At(i * 84 - 130, i % 2 * 6).Scale(0.8f + i % 3 * 0.1f);
        return place;
    }

    /// <summary>Records turn on the wall, and the farther, the slower.</summary>
    public static void DrawBack(Document book)
    {
        var back = book.Symbol(FX_MAP_INDUSTRY_PART3_BACK);
        back.Put(new Sketch(Outline.Square(100), Land.Tone(1.3f))).At((LEFT + RIGHT) / 2, (TOP + BOTTOM) / 2)
            .Scale((RIGHT - LEFT + 400) / 100, (BOTTOM + 400) / 100);
        Plane far = new(back, Land, 1.6f), near = new(back, Land, 2.1f);
        for (var x = LEFT; x < RIGHT; x += 620)
        {
            far.Put(new Sketch(Outline.Bar(-34, TOP - 200, 68, BOTTOM + 400), far.Face), x, 0);
            far.Pipe(44, x - 300, 170 + (x + 1200) % 370, x + 330, 170 + (x + 1200) % 370);
        }
        var number = 0;
        foreach (var (x, y, radius) in new[] { (-820f, 960f, 190f), (-80f, 420f, 250f), (640f, 860f, 210f), (1260f, 520f, 240f), (2000f, 880f, 200f),
            (2700f, 330f, 280f), (3500f, 420f, 230f), (4380f, 380f, 300f) })
            back.Put(drawGear(book, near, radius), "deco" + number++).At(x, y);
    }

    /// <summary>A cog further with each beat.</summary>
    static Symbol drawGear(Document book, Plane plane, float radius)
    {
        const int cogs = 12, turns = 14, frames = 30;
        var gear = book.Symbol($"CLAW_GEAR_{radius}", frames);
        var whole = book.Symbol($"CLAW_RECORD_{radius}");
        var record = new Plane(whole, Land, plane.Depth);
        record.Gear(0, 0, radius, cogs);
        whole.Put(new Sketch(Outline.Circle(radius * 0.37f), record.Lit).Cut(Outline.Circle(radius * 0.06f)));
        gear.Put(whole).To(turns, Ease.EaseOutBack).Turn(360f / cogs).Hold(frames);
        return gear.Stop(frames);
    }
}
