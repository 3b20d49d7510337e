/*
 * Draws the flight section of the works into several named symbols: a backdrop, and a map holding
 * walls, pistons, a plant belt, loose machines and markers. Draw fills the backdrop first and then
 * adds to the map in a set order, because pieces put later cover earlier ones. The constants
 * describe one hollow shape, shared by the drawn walls, the collision boxes and the checkpoints,
 * so a changed edge moves them together. Bird paths and most backdrop positions are plain numbers
 * and must be adjusted by hand.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The way through the works by air: along above the belt, down a shaft, back below, and out through the floor. Pistons open it on the beat, and birds fly
/// ahead to
/// the next corner.
/// </summary>
static class FlightArt
{
    // what the view may reach stands in the game; this is drawn to it
    const float CEILING = -1720, SLAB = 150, FLOOR = 1130, SHAFT = 4500, RIGHT = 5360, LEFT = 110, HOLE = 700, WEST = -2900;
    /// <summary>
    /// Length in frames of one piston round. The presses over the plant belt use it too, so both
    /// kinds of machine repeat at the same rate.
    /// </summary>
    const int PISTON = 170;
    static readonly Land land = WorksArt.Land;

    public static void Draw(Document book)
    {
        drawBack(book);
        var map = book.Symbol(MAP_INDUSTRY_PART2);
        // they come out of the walls
        map.Put(drawPistons(book), "pistonGroup1Mc").At(2300, CEILING);
        // The walls have to follow the pistons: a withdrawn head rests just behind the ceiling or
        // belt line, and the wall covers it there.
        drawWalls(book, map);
        drawRoom(book, map);
        map.Put(drawPlants(book), "animPlantMc").At(3500, 520);
        var wheels = book.Symbol("FLIGHT_WHEELS");
        // Four pieces stand 420 apart, from y -1080 down to 180 on the map, turned by 0, 40, 80
        // and 120 degrees so that they don't look alike.
        for (var i = 0; i < 4; i++)
        {
            var half = book.Once("FLIGHT_HALF", wheel => new Plane(wheel, land, 2.1f).Gear(0, 0, 150, 14, land.Accent));
            wheels.Put(half, "part" + i).At(0, i * 420).Turn(i * 40);
        }
        map.Put(wheels, "anim_DemiWheelTurn").At(RIGHT + 152, -1080);
        TrashArt.Draw(book, map);
        drawMarks(book, map);
    }

    static void drawBack(Document book)
    {
        var back = book.Symbol(FX_MAP_INDUSTRY_PART2_BACK);
        back.Wall(WEST, -2700, 9200, 2700, 0.85f, 260);
        back.Wall(WEST, 0, 9200, 2600, 1.3f, 260);
        var gears = 0;
        foreach (var (x, y, radius, depth, isLeft) in new[]
        {
            (-420f, -1290f, 200f, 1.25f, false), (420, -1000, 160, 1.3f, true), (1100, -1350, 280, 1.2f, false), (1560, -980, 170, 1.3f, true),
            (2620, -1260, 240, 1.2f, true),
            (3500, -1080, 290, 1.25f, false), (4060, -1420, 170, 1.3f, true), (4940, -1300, 260, 1.2f, false), (4900, -260, 280, 1.35f, true),
            (4700, 560, 230, 1.7f, false),
            (2300, 760, 290, 1.7f, true), (1500, 420, 200, 1.75f, false), (900, 800, 240, 1.7f, true), (3900, 860, 190, 1.75f, true),
            (3100, 900, 150, 1.7f, false),
        })
            back.Put(WorksArt.BeatGear(book, radius, depth, radius > 180 ? 16 : 12, isLeft: isLeft), "deco" + gears++).At(x, y);
        var works = new Plane(back, land, 1.8f);
        foreach (var x in new[] { 760f, 2000, 4300 }) works.Lamp(x, CEILING, 190, 130, 560);
        // below they have light, too
        var below = new Plane(back, land, 2.1f);
        // Both ends start at y 100, which is 50 above the slab's underside, so the pipe seems to
        // come out of the slab. The upper pipe does the same with the ceiling, starting at -1900
        // where the ceiling's face is at -1720.
        below.Pipe(46, 4420, 100, 4420, 300, 3700, 300, 3700, 100);
        below.Pipe(46, 2080, 100, 2080, 330, 1240, 330, 1240, 100);
        foreach (var x in new[] { 4080f, 2380, 1080 }) below.Lamp(x, SLAB, 170, 130, 700);
        works.Pipe(60, 1400, -1900, 1400, -1500, 2900, -1500, 2900, -1900);
    }

    /// <summary>Each wall is what one sees and what one touches.</summary>
    static void drawWalls(Document book, Symbol map)
    {
        // The five boxes leave the route open between them. The floor slab stops at SHAFT while
        // the right wall begins at RIGHT, which leaves a shaft 860 wide; the ground starts at HOLE
        // while the left wall ends at LEFT, which leaves a way out 590 wide. The ceiling runs 1200
        // past RIGHT to cover the top of the right wall.
        solid(WEST, CEILING - 900, RIGHT - WEST + 1200, 900, "ceilingMc");
        solid(WEST, TrashArt.BELT_Y, SHAFT - WEST, SLAB - TrashArt.BELT_Y, "floorMc");
        solid(RIGHT, CEILING, 1200, FLOOR + 900 - CEILING, "rightMc");
        solid(HOLE, FLOOR, RIGHT - HOLE, 1400, "groundMc");
        solid(WEST, SLAB, LEFT - WEST, 2400, "leftMc");
        // edges catch the light
        map.Flat(WEST, CEILING - 26, RIGHT - WEST, 26, land.Tone(2.2f));
        // This strip and the one on the right wall lie inside their walls, at SHAFT - 26 and from
        // RIGHT onwards, so the light edge doesn't make the shaft look narrower than its collision
        // boxes.
        map.Flat(SHAFT - 26, TrashArt.BELT_Y, 26, SLAB - TrashArt.BELT_Y, land.Tone(2.2f));
        map.Flat(RIGHT, CEILING, 26, FLOOR - CEILING, land.Tone(2.2f));
        map.Flat(HOLE, FLOOR, RIGHT - HOLE, 22, land.Top);
        map.Flat(HOLE, FLOOR + 22, RIGHT - HOLE, 12, land.Edge);
        map.Flat(LEFT - 26, SLAB, 26, 2400, land.Tone(2.2f));
        map.Flat(LEFT, SLAB - 26, SHAFT - LEFT, 26, land.Tone(2.2f));

        // Takes the top left corner, as the drawn wall does, but the collision box is placed by
        // its centre, hence the added halves. For the ground, a corner at (700, 1130) with a size
        // of 4660 by 1400 gives a centre at (3030, 1830).
        void solid(float x, float y, float width, float height, string name)
        {
            map.Wall(x, y, width, height, 3, 210);
            map.FlightWall(width, height, name).At(x + width / 2, y + height / 2);
        }
    }

    static void drawMarks(Document book, Symbol map)
    {
        map.FlightCheckpoint(0, 260, 960).At(420, -1240);
        map.FlightCheckpoint(1, 200, 960).At(2600, -1240);
        // Width and position both come from the shaft's sides, so this mark reaches from wall to
        // wall: 860 wide around x 4930. The last one does the same for the hole, 590 wide around x
        // 405. The numbers 0 to 4 follow the route.
        map.FlightCheckpoint(2, RIGHT - SHAFT, 200).At((SHAFT + RIGHT) / 2, -650);
        map.FlightCheckpoint(3, 900, 300).At((SHAFT + RIGHT) / 2, 420);
        map.FlightCheckpoint(4, HOLE - LEFT, 180).At((HOLE + LEFT) / 2, FLOOR - 60);
        // only there while somebody flies
        var air = book.Symbol("FLIGHT_AIR", 480);
        // Fills the full height between ceiling and belt, from x -1290 to -990, so nothing passes
        // it on the left.
        air.FlightThorns(300, TrashArt.BELT_Y - CEILING).At(-1140, (TrashArt.BELT_Y + CEILING) / 2);
        drawBirds(book, air);
        map.Put(air, "collisionMc");
    }

    /// <summary>A pair on each stretch. They wait for nobody, but they come again.</summary>
    static void drawBirds(Document book, Symbol air)
    {
        var bird = FriendArt.Bird(book).Play(book.Symbol("FLIGHT_BIRD", 20), "1 up 11 down 21 up");
        (float X, float Y)[][] ways =
        [
            [(500, -1300), (1500, -1160), (2500, -1330), (3600, -1180)], [(2900, -1200), (3900, -1250), (4860, -1160), (4930, -500)],
            [(4930, -900), (4940, -200), (4900, 420), (4200, 640)], [(4700, 600), (3500, 900), (2300, 860), (1300, 920)],
            [(2000, 900), (1200, 860), (520, 900), (410, 1500)],
        ];
        foreach (var way in ways)
            for (var i = 0; i < 2; i++)
            {
                // Only the first and last points decide which way a bird faces. The third path
                // starts at x 4930 and ends at 4200, so its birds are mirrored for the whole
                // flight, even where they briefly go right.
                var side = way[^1].X >= way[0].X ? 0.5f : -0.5f;
                var piece = air.Put(bird).At(way[0].X - i * 90, way[0].Y + i * 54).Scale(0);
                piece.To(12 + i * 6, Ease.EaseOutQuad).Scale(side, 0.5f);
                // Each leg ends 130 frames after the one before, however long it is, so longer
                // legs are flown faster. The first bird arrives at frames 142, 272 and 402, the
                // second 6 frames later. A fifth point would fall on frame 532, beyond the
                // symbol's 480.
                for (var leg = 1; leg < way.Length; leg++)
                    piece.To(12 + i * 6 + leg * 130, Ease.Linear).At(way[leg].X - i * 90 * MathF.Sign(side), way[leg].Y + i * 54);
                // Shrunk to nothing at frames 440 and 446, before the 480 frames run out, so the
                // jump back to the start of the path is not seen.
                piece.To(440 + i * 6).Scale(0);
            }
    }

    /// <summary>Machines without a name. Code shows only those that are near.</summary>
    static void drawRoom(Document book, Symbol map)
    {
        var room = book.Symbol("FLIGHT_ROOM");
        Symbol[] things =
        [
            book.Once("FLIGHT_PISTONS", thing => { foreach (var x in new[] { -80, 0, 80 }) new Plane(thing, land, 2)
                .Piston(x, 0, 58, 150, 72, Math.Abs(x) / 8); }, 144),
            book.Once("FLIGHT_PANEL", thing => new Plane(thing, land, 2.2f).Panel(0, -60, 300, 110, 3)),
            book.Once("FLIGHT_TANK", thing =>
            {
                var steel = new Plane(thing, land, 1.9f);
                steel.Put(steel.Blank().Fill(Outline.Box(150, 220).Soft(40).At(0, -110), steel.Face).Fill(Outline.Bar(20, -214, 40, 208).Soft(16), steel.Fold)
                    .Fill(Outline.Circle(26).At(-24, -150), steel.Lit), 0, 0);
            }),
            book.Once("FLIGHT_HORN", thing => new Plane(thing, land, 2.1f).Bell(0, 0, 0, -170, 84)),
        ];
        for (var i = 0; i < 22; i++)
        {
            // on the belt's floor beyond the belt, and on the ground below
            var isBelow = i >= 10;
            float x = isBelow ? 4300 - (i - 10) * 300 : 2860 + i * 170, y = isBelow ? FLOOR + 8 : TrashArt.BELT_Y + 6;
            // Keeps machines 120 away from the shaft and the hole. With these numbers only i = 9
            // is dropped, as its x of 4390 exceeds 4380, so the names go from part8 to part10.
            if (!isBelow && x > SHAFT - 120 || isBelow && x < HOLE + 120) continue;
            // The i / 4 shifts the choice after four pieces, so the row doesn't simply repeat: the
            // indices begin 0, 3, 2, 1, 1, 0, 3, 2. Sizes go round through 0.8, 0.96 and 1.12.
            room.Put(things[(i * 3 + i / 4) % things.Length], "part" + i).At(x, y).Scale(0.8f + i % 3 * 0.16f);
        }
        map.Put(room, "firstRoomMc");
    }

    /// <summary>From above and from below in turns, so that there is always a way.</summary>
    static Symbol drawPistons(Document book)
    {
        const float tall = 560;
        // Taken from the game's own timing, so that the warning below moves along if that value
        // changes.
        const int next = Game.LogicMapIndustryDeco_Saw.SECOND_HALF;
        var group = book.Symbol("FLIGHT_PISTON_GROUP");
        var piston = book.Symbol("FLIGHT_PISTON", PISTON);
        // Covers the full 560 that the head will reach, and fades in during the last part of the
        // round. It has to come before the loop's end, because the head is out again from the
        // first frame.
        piston.Put(new Sketch().Warning(Outline.Box(150, tall))).At(0, tall / 2).During(next + 14, PISTON).Alpha(0).To(next + 24).Alpha(1);
        var head = book.Once("FLIGHT_PISTON_HEAD", rod =>
        {
            rod.Flat(-34, -tall, 68, tall - 60, land.Tone(2.2f));
            rod.Flat(6, -tall, 28, tall - 60, land.Tone(2.9f));
            rod.Put(new Sketch().Fill(Outline.Box(120, 26).At(0, -112), land.Tone(1.6f)).Strike(Cuts.Out("-75 -100, 75 -100, 75 -22, -75 -22 ^5 22"), 6));
            // The two harmful boxes meet without a gap: this one covers the head from -100 to 0,
            // the next one the rod from -560 to -100. The origin is the tip of the head.
            rod.FlightThorns(150, 100).At(0, -50);
            rod.FlightThorns(68, tall - 100).At(0, -tall / 2 - 50);
        });
        // Begins 20 short of full reach and strikes by frame 4, stays out until 44 and is back at
        // -6 by frame 74. From then to frame 170 the way is open.
        piston.Put(head).At(0, tall - 20).To(4, Ease.Linear).At(0, tall).Hold(44).To(74).At(0, -6).Hold(PISTON);
        for (var i = 0; i < 4; i++)
        {
            var isBelow = i % 2 == 1;
            // Even ones hang from the ceiling. Odd ones are moved down to the belt and flipped, so
            // the same clip strikes upwards.
            group.Put(piston, "saw" + i).At(i * 400, isBelow ? TrashArt.BELT_Y - CEILING : 0).Scale(1, isBelow ? -1 : 1);
        }
        return group;
    }

    /// <summary>Round at one end and flat at the other, once more; then somebody stamps it.</summary>
    static Symbol drawPlants(Document book)
    {
        const float length = 1500;
        var plants = book.Symbol("FLIGHT_PLANTS");
        var far = new Plane(plants, land, 2);
        far.Pipe(120, 0, -700, 0, -150);
        // Mirrored, so it runs left from x 60 to -1440. The presses, the punch and the flower
        // therefore use negative x.
        plants.Put(WorksArt.Belt(book, length, 40)).At(60, 0).Scale(-1, 1);
        var press = book.Symbol("FLIGHT_PRESS", PISTON);
        press.Flat(-10, -500, 20, 330, land.Tone(2.6f));
        press.Put(new Sketch().Fill(Outline.Bar(-60, -70, 120, 62).Soft(8), land.Tone(2.6f)).Fill(Outline.Bar(-60, -18, 120, 10), land.Accent)).At(0, -110)
            .To(4, Ease.Linear).At(0, -6).Hold(16).To(44).At(0, -110).Hold(PISTON);
        for (var i = 0; i < 2; i++) plants.Put(press, "saw" + i).At(-420 - i * 440, 0);
        var punch = book.Symbol("FLIGHT_PUNCH", 40);
        punch.Put(new Sketch().Card(Outline.Box(130, 90).Soft(10), land.Accent, land.Edge, 10).Fill(Outline.Circle(24), land.Tone(2)))
            .At(-90, -60).To(5, Ease.EaseInQuad).At(0, -50).Hold(14).To(40).At(-90, -60);
        plants.Put(punch, "punchPlantMc").At(-length + 30, 0);

        var flower = book.Symbol(FX_PLANT_INDUSTRY_PART2_0, 480);
        const int lands = 40, first = 160, second = 300, end = 470;
        // Moves the flower at an even speed from 0 at frame 40 to -1330 at frame 470. It gives
        // about -371 at frame 160 and -804 at frame 300, under the near edges of the presses at
        // -420 and -860, where the flower changes shape.
        float at(int frame) => -(length - 170) * (frame - lands) / (end - lands);
        flower.Put(WorksArt.Flower(book, false)).Until(first).At(0, -200).To(lands, Ease.EaseInQuad).At(0, -34).To(first, Ease.Linear).At(at(first), -34)
            .Turn(-300);
        // Each of the three shapes starts at the x where the last one ended, so the swap shows as
        // a change of form and not as a jump.
        flower.Put(WorksArt.Flower(book, false)).During(first, second).At(at(first), -14).Scale(1.2f, 0.5f).To(second, Ease.Linear).At(at(second), -14);
        flower.Put(WorksArt.Flower(book, true)).From(second).At(at(second), -8).To(end, Ease.Linear).At(at(end), -8).Hold(476)
            .To(480, Ease.EaseOutQuad).At(at(end) + 60, -90).Turn(80);
        return plants;
    }
}
