/*
 * Draws the yard at the foot of the tower as one map symbol, with the scenery, the moving scenes
 * and the empty named places and nodes that belong to it. Draw works from back to front, so what
 * is put later covers what came earlier: sky, tower, rooms, yard, then switches, gates and stairs.
 * The positions are shared constants, and the order of ROOMS is also the order of the friends'
 * signs on the gates. DrawFar is called separately: Draw puts only empty places under the four
 * background names, and DrawFar fills the symbols of those names.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The foot of the tower: three levels, three rooms with a switch in each, three doors in a row, and stairs that are not there yet.</summary>
static class TowerYardArt
{
    public static readonly Land Tower = Land.Tower;
    public const uint NIGHT = 0xFF0C0A12;
    /// <summary>
    /// y grows downwards. WAY is the height of the nodes and FLOOR that of the gates; the floor's
    /// slab begins at FLOOR - 18, which is 300 and so equals WAY. Move one and the other has to
    /// follow.
    /// </summary>
    public const float WAY = 300, FLOOR = 318;
    /// <summary>Three doors, one right behind the other.</summary>
    public const float GATE_X = 1070, GATE_STEP = 62, GATE = 330;
    /// <summary>Up to the door with the slot.</summary>
    public static readonly (float X, float Y)[] STAIRS = [(1360, 296), (1540, 250), (1720, 194), (1900, 130), (2090, 58), (2290, 56)];
    public const float DOOR_X = 2460, DOOR_Y = 60, TOP_X = 2600, TOP_Y = -1500;
    /// <summary>
    /// BOAT_WATER does two things: it is the height of the boat's room, and drawRooms knows that
    /// room by it.
    /// </summary>
    const float LEFT = -1300, RIGHT = 3200, LOW = 556, MOAT = 640, BOAT_WATER = 600;

    /// <summary>The rooms look into the yard: boat, pinwheel, letter.</summary>
    public static readonly (float X, float Y)[] ROOMS = [(-420, BOAT_WATER), (420, 62), (-560, 62)];

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_INDUSTRY_PART4);
        var back = book.Symbol("TOWER_BACK", Diorama.LOOP);
        back.Flat(LEFT - 600, -2800, RIGHT - LEFT + 1200, 4000, Tower.Tone(3.2f));
        var sky = new Diorama(book, back, Tower).Plane(1.4f, 5, isFlat: true);
        sky.Stars(LEFT, -2500, RIGHT - LEFT, 2300, 90);
        sky.Moon(TOP_X + 60, TOP_Y - 260, 330);
        map.Put(back, "mcChutes");
        map.Put(book.Place(), "mcChuteTrap");

        // The names must match those in DrawFar letter for letter, number included.
        foreach (var (number, x, y) in new[] { (1, -500f, -60f), (2, 700f, -120f), (3, 1750f, -160f), (4, 2700f, -700f) })
            map.Put(book.Place(), $"FX_INDUSTRY_PART4_BG_0{number}").At(x, y);
        drawTower(map);
        drawRooms(map);
        water(map, "SurfaceWater", LEFT, MOAT, RIGHT - LEFT);
        // up to the stone with the button
        water(map, "BoatWater", ROOMS[0].X - 700, BOAT_WATER, 570);
        drawYard(map);

        SwitchArt.Draw(map);
        for (var i = 0; i < 3; i++) drawGate(map, i);
        map.Put(StairsArt.Draw(book), "anim_TrailToFinalBoss").At(STAIRS[0].X, WAY);
        map.Put(YardFilms.DrawHorn(book), "anim_PlantUpTunnel").At(760, FLOOR);
        map.Put(book.Place(), "bossGuitarContainerMc").At(TOP_X, TOP_Y);

        // The nodes are numbered in one row: 0 to 3 on the yard, 300 apart, then 4 to 9 on the six
        // entries of STAIRS. The three low ones have names of their own and count from 1.
        var drum = Trails.Node(book, "TOWER_DRUM", Tower);
        for (var i = 0; i < 4; i++) map.Put(drum, "node" + i).At(i * 300, WAY);
        for (var i = 0; i < STAIRS.Length; i++) map.Put(drum, "node" + (i + 4)).At(STAIRS[i].X, STAIRS[i].Y);
        for (var i = 1; i < 4; i++) map.Put(drum, "nodeLevel" + i).At(i * 300, LOW - 18);
        map.Put(YardFilms.DrawHeap(book), "anim_Group_Arrive").At(0, WAY);
        map.Put(GoodbyeArt.Draw(book), "anim_GoodBye").At(STAIRS[^1].X, STAIRS[^1].Y);
        // while the last door is shut, one looks at it
        map.Put(book.Symbol("FX_CAM_SPOT_MAP_INDUSTRY_PART4"), "camSpot3Mc").At(1360, 270).Scale(1.15f);
    }

    /// <summary>
    /// An invisible bar, with alpha 0, that only marks where water is. Its 100 units are stretched
    /// to the width wanted: 570 becomes a scale of 5.7. The symbol is kept by name, so one name can
    /// stand for one width only. BoatWater runs from -1120 to -550, which is the left edge of the
    /// stone that carries the boat's button.
    /// </summary>
    static void water(Symbol map, string name, float x, float y, float width)
    {
        var reach = map.Document.Once("TOWER_" + name, sea => sea.Put(new Sketch(Outline.Bar(0, 0, 100, 10), Ink)).Scale(width / 100, 1).Alpha(0));
        map.Put(reach, name).At(x, y);
    }

    /// <summary>One does not see its end from here.</summary>
    static void drawTower(Symbol map)
    {
        map.Flat(DOOR_X - 70, TOP_Y + 160, 520, 2400, Tower.Tone(2.4f));
        map.Flat(DOOR_X + 250, TOP_Y + 160, 200, 2400, Tower.Tone(2.9f));
        // Five bands, from -1140 down to -100, each with a window below it.
        for (var y = TOP_Y + 360; y < 0; y += 260)
        {
            map.Flat(DOOR_X - 90, y - 70, 560, 22, Tower.Tone(1.8f));
            // The windows step sideways without chance: the remainder of y + 1500 gives 144 for
            // the first band and 100 for the second. Adding 1500 keeps the number positive, since
            // a remainder in C# takes the sign of the left side and would push windows out to the
            // left.
            map.Put(new Sketch(Outline.Card(44, 92, 22, 22, 0, 0), y % 520 == 0 ? Tower.Accent : Tower.Tone(3.8f)))
                .At(DOOR_X + 60 + (y + 1500) % 370 * 0.4f, y + 50);
        }
        map.Flat(DOOR_X - 130, TOP_Y + 130, 640, 50, Tower.Tone(1.5f));
        // before the door there is room for a long goodbye
        map.Flat(STAIRS[^2].X - 170, STAIRS[^1].Y + 2, 660, 34, Tower.Top);
        map.Flat(STAIRS[^2].X - 170, STAIRS[^1].Y + 36, 660, 14, Tower.Edge);
        map.Flat(STAIRS[^2].X - 110, STAIRS[^1].Y + 50, 90, 700, Tower.Tone(2.6f));
    }

    static void drawRooms(Symbol map)
    {
        foreach (var (x, y) in ROOMS)
        {
            // The boat's room is open water and gets no walls or floor here; SwitchArt draws its
            // stones. Comparing floats is exact, as both sides come from one constant.
            if (y == BOAT_WATER) continue;
            // The back wall is 318 high and starts 300 above the room's point, so it ends at y +
            // 18, just where the floor begins.
            map.Flat(x - 500, y - 300, 920, 318, Tower.Tone(3.1f));
            map.Flat(x - 500, y - 322, 920, 22, Tower.Tone(1.7f));
            new Plane(map, Tower, 2.6f).Lamp(x + 40, y - 300, 60, 54, 170);
            map.Flat(x - 500, y + 18, 920, 18, Tower.Top);
            map.Flat(x - 500, y + 36, 920, 12, Tower.Edge);
        }
    }

    static void drawYard(Symbol map)
    {
        // The floor ends here, behind the third gate at 1194. Further on there are only the
        // stairs.
        const float end = 1290;
        map.Flat(LEFT, FLOOR - 18, end - LEFT, 36, Tower.Top);
        map.Flat(LEFT, FLOOR + 18, end - LEFT, 13, Tower.Edge);
        map.Flat(LEFT, FLOOR + 31, end - LEFT, 60, Tower.Tone(2.3f));
        for (var x = LEFT + 120; x < end; x += 300) map.Flat(x, FLOOR + 91, 46, 600, Tower.Tone(2.7f));
        // each level has a balcony of its own, over the water
        for (var i = 1; i < 4; i++)
        {
            // Ropes hang from FLOOR + 60, which is 378, down to 548, so their ends are hidden by
            // the board put over them at LOW.
            var rope = new Sketch(Outline.Bar(-3, 0, 6, 170), Tower.Tone(1.2f));
            foreach (var side in new[] { -74, 74 }) map.Put(rope).At(i * 300 + side, FLOOR + 60);
            map.Put(new Sketch().Card(Outline.Box(190, 30).Soft(4), Tower.Top, Tower.Edge, 10)).At(i * 300, LOW);
        }
        var way = new Plane(map, Tower, 3);
        // Each path keeps 58 units away from the nodes at both ends, so it doesn't run through the
        // drums.
        for (var i = 0; i < 3; i++) way.Trail(0, i * 300 + 58, WAY + 18, i * 300 + 150, WAY + 22, i * 300 + 242, WAY + 18);
        for (var i = 1; i < 4; i++) way.Trail(0, i * 300, WAY + 56, i * 300 + 5, 430, i * 300, LOW - 54);
    }

    /// <summary>It slams from above; its sign tells whom it waits for.</summary>
    static void drawGate(Symbol map, int i)
    {
        // The gate's symbol has three stops. Frame 1 is shut, open is up, and the last is shut
        // again after the slam.
        const int open = 74, shut = 146;
        var book = map.Document;
        var gate = book.Symbol("TOWER_GATE" + i, shut);
        var door = new Sketch().Fill(Outline.Bar(-22, -GATE, 44, GATE), i % 2 == 0 ? Tower.Tone(1) : Tower.Tone(1.3f))
            .Fill(Outline.Bar(8, -GATE, 14, GATE), Tower.Tone(2))
            .Fill(Outline.Bar(-22, -16, 44, 16), Tower.Edge);
        for (var rivet = 0; rivet < 5; rivet++) door.Fill(Outline.Circle(5).At(-8, -40 - rivet * 62), Tower.Top);
        // The door rattles until 26, rises until 74 and falls to the floor on 100. Then it jumps
        // up by 22, lies still from 116 and is held to the end.
        gate.Put(door).To(20, Ease.EaseOutQuad).At(0, -14).To(26, Ease.EaseInQuad).At(0, 0).To(open - 6, Ease.EaseInOutSine).At(0, -GATE + 6)
            .To(open, Ease.EaseOutBack).At(0, -GATE + 20)
            .To(open + 10).At(0, -GATE).To(open + 26, Ease.EaseInCubic).At(0, 0).To(open + 34, Ease.EaseOutQuad).At(0, -22).To(open + 42, Ease.EaseInQuad)
            .At(0, 0).Hold(shut);
        var dust = book.Once("TOWER_DUST", puff => puff.Smoke(150, Tower.Top), Puffs.FRAMES);
        // The dust begins on the frame of the slam, open + 26, and runs its own length once.
        gate.Put(dust).During(open + 26, open + 25 + Puffs.FRAMES);
        map.Put(gate.Stop(1, open, shut), "anim_Gate" + (i + 1)).At(GATE_X + i * GATE_STEP, FLOOR);
        // The sign is put on the map, not into the gate, so it stays in place when the door moves.
        // Signs count from 0, the gate's name from 1.
        map.Put(SwitchArt.Sign(book, i)).At(GATE_X + i * GATE_STEP, FLOOR - GATE - 44).Scale(0.62f);
        foreach (var (side, x) in new[] { ("L", -17f), ("R", 17f) })
        {
            // Built at the first lamp and used for both sides of the three gates, so nothing
            // inside may depend on side, x or i.
            var light = book.Once("TOWER_LIGHT", lamp =>
            {
                lamp.Put(new Sketch(Outline.Circle(9), Tower.Tone(3.5f)));
                // The gold disc is there from 11 to 39 and full at 22. That makes the three stops
                // dark, lit and dark.
                lamp.Put(new Sketch(Outline.Circle(7), Gold)).During(11, 39).Scale(0).To(22, Ease.EaseOutBack).Scale(1).Hold(30).To(39).Scale(0);
                lamp.Stop(1, 22, 40);
            }, 40);
            map.Put(light, $"anim_Gate{i + 1}_Light{side}").At(GATE_X + i * GATE_STEP + x, FLOOR - GATE - 92);
        }
    }

    /// <summary>What stands behind the yard, in four pictures.</summary>
    public static void DrawFar(Document book)
    {
        // The fourth picture is only clouds and leaves the loop before the towers and the gear.
        for (var i = 1; i <= 4; i++)
        {
            var far = book.Symbol($"FX_INDUSTRY_PART4_BG_0{i}");
            var plane = new Plane(far, Tower, 1.9f);
            if (i == 4)
            {
                for (var cloud = 0; cloud < 5; cloud++) new Plane(far, Tower, 1.2f + cloud * 0.1f).Cloud(cloud * 260 - 500, cloud % 2 * 130 - 60, 360, cloud);
                continue;
            }
            // The remainders vary the last number of each tower while keeping it between 560 and
            // 859: picture 1 gets 650, 780 and 610.
            for (var tower = 0; tower < 3; tower++)
                new Plane(far, Tower, 2.2f + (tower + i) % 3 * 0.22f).Tower(tower * 400 - 440 + i * 30, 420, 560 + (tower * 130 + i * 90) % 300);
            plane.Gear(i * 160 - 300, -110, 120, 12);
        }
    }
}
