/*
 * Draws the flooded hall as a backdrop and a map whose parts play their own timelines. The water
 * clip holds the level and the platform that drops once the water has sunk, and each of three pipe
 * clips shows one tap being shut. Nothing here starts these clips: they are built with fixed
 * stopping frames and put under names. Node positions, ladders, taps and trails share the WAY
 * table, while hammers, anvils and drums repeat matching numbers by hand, so moving a node can
 * mean changing several methods.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A hall full of water, from the right to the left. Three pipes pour, and each song turns one off; then the water sinks, and what was a pinwheel on an island
/// is a pinwheel on a mountain.
/// </summary>
static class FloodArt
{
    public const float FLOOR = 300, ISLE_X = -2530, ISLE_Y = 214;
    const float BALCONY = 110, WATER = 392, SECOND = -20, THIRD = -440, FOURTH = -880, WHEEL_1 = -3400, WHEEL_2 = -2850;
    /// <summary>The water's clip stands there with none, one and two levels won. It begins to sink a moment before.</summary>
    const int ONE = 211, TWO = 413, FRAMES = 668;
    /// <summary>
    /// Frames of the pipe clip: the first knock on the tap, the second knock with which the tap is
    /// shut, and the last frame, where the clip stops.
    /// </summary>
    const int HIT = 47, DROPS = 100, OFF_FRAMES = 130;
    /// <summary>
    /// The x of each node on the pier, from right to left. Positions carry meaning: 8 to 10 have
    /// the ladders and taps above them, and 13 is the spring, which must stay equal to WHEEL_2. The
    /// wide gaps after 2 and 4 leave room for the hammers at -540 and -1020, their midpoints.
    /// </summary>
    static readonly float[] WAY = [0, -190, -380, -700, -860, -1180, -1360, -1540, -1740, -1990, -2240, -2440, -2640, -2850, -3180, -3530];
    static readonly Land land = WorksArt.Land;

    public static void Draw(Document book)
    {
        drawBack(book);
        var map = book.Symbol(MAP_INDUSTRY_PART1);
        map.Put(drawWater(book), "anim_StatesWaterLevel");
        foreach (var (i, name) in new[] { "Right", "Center", "Left" }.Index())
            map.Put(drawPipe(book, i), "anim_TurnOffWater_" + name).At(WAY[8 + i], BALCONY);
        drawPier(book, map);
        drawNodes(book, map);
        map.Put(book.JumpWheel("FLOOD_WHEEL_1", land, 180, 6, false), "JumpWheel_01").At(WHEEL_1, SECOND);
        map.Put(book.JumpWheel("FLOOD_WHEEL_2", land, 180, 6), "JumpWheel_02").At(WHEEL_2, THIRD);
        foreach (var (i, x) in new[] { -540f, -1020 }.Index()) map.Put(WorksArt.Hammer(book), "saw" + i).At(x, FLOOR);
        // An empty place, raised by the pinwheel's own ground height so that its ground comes to
        // lie on top of the island.
        map.Put(book.Place(), "anim_Helico_State").At(ISLE_X, ISLE_Y - PinwheelArt.GROUND);
        map.Put(ParadiseArt.Button(book), "btnHelico").At(ISLE_X, ISLE_Y - 230);
        PipesArt.Draw(book, map);
        WindArt.Draw(book);
        map.Put(WindArt.DrawThrow(book), "animThrowPlayer").At(WHEEL_2, THIRD);

        var reach = book.Once("FLOOD_REACH", water => water.Put(new Sketch(Outline.Bar(0, 0, 100, 10), Ink)));
        // Invisible, and only marks where the water is: 100 wide and scaled by 60, it reaches from
        // x -4700 to 1300.
        map.Put(reach, "WaterContainer").At(-4700, WATER).Scale(60, 1).Alpha(0);
        map.Put(book.Symbol("FX_CAM_SPOT_MAP_INDUSTRY_PART1"), "camSpot0").At(-2140, 180).Scale(1.24f);
    }

    static void drawNodes(Document book, Symbol map)
    {
        var step = Trails.Node(book, "FLOOD_STEP", land, 70);
        var level = Trails.Node(book, "FLOOD_LEVEL", land);
        for (var i = 0; i < WAY.Length; i++) map.Put(i == 13 ? book.SpringNode("FLOOD_SPRING", land) : step, "nodePart1_" + i).At(WAY[i], FLOOR);
        for (var i = 0; i < 3; i++) map.Put(level, $"nodeLevel{i + 1}").At(WAY[8 + i], BALCONY);
        // the way that comes down has drums on it
        var hidden = book.Once("FLOOD_HIDDEN", _ => { }, 2);
        // These nodes draw nothing, since their drums belong to the platform in the water clip.
        // That stands at -2960 with drums at -80 and 110, which gives the same -3040 and -2850;
        // move one and the other must follow.
        foreach (var (i, x) in new[] { WAY[13], -3040 }.Index()) map.Put(hidden, "nodePart2_" + i).At(x, SECOND);
        foreach (var (i, x) in new[] { WHEEL_1, -3210 }.Index()) map.Put(step, "nodePart3_" + i).At(x, THIRD);
        for (var i = 0; i < 7; i++) map.Put(step, "nodePart4_" + i).At(WHEEL_2 - i * 170, FOURTH);
    }

    static void drawPier(Document book, Symbol map)
    {
        var ways = new Plane(map, land, 3);
        for (var x = 60f; x > -3700; x -= 420) map.Pillar(x, FLOOR + 50, 40, 1100, 3.2f);
        // up to each tap
        for (var i = 8; i < 11; i++)
        {
            foreach (var side in new[] { -26, 14 }) map.Flat(WAY[i] + side, BALCONY + 20, 12, FLOOR - BALCONY - 30, land.Tone(1.6f));
            // Rungs at 166, 204 and 242. The limit keeps them clear of the pier's deck at 300.
            for (var y = BALCONY + 56; y < FLOOR - 26; y += 38) map.Flat(WAY[i] - 26, y, 52, 11, land.Tone(1));
            map.Deck(WAY[i] - 84, BALCONY, 168, 58);
        }
        map.Deck(-3640, FLOOR, 3740, 66);
        foreach (var x in new[] { -630f, -1110 }) map.Deck(x, FLOOR + 6, 180, 50, 4);
        // Joins each node to the next one on its left, leaving 42 free at either side and sagging
        // by 8 in the middle. Two nodes closer than 84 would turn the trail inside out.
        for (var i = 0; i + 1 < WAY.Length; i++)
            ways.Trail(0, WAY[i + 1] + 42, FLOOR + 2, (WAY[i] + WAY[i + 1]) / 2, FLOOR + 10, WAY[i] - 42, FLOOR + 2);
        map.Deck(WHEEL_1 - 70, THIRD, 330, 66);
        ways.Trail(0, WHEEL_1 + 42, THIRD + 2, WHEEL_1 + 95, THIRD + 10, -3210 - 42, THIRD + 2);
        // Runs from -3940 to -2780, which leaves 70 beyond the first and last of the seven nodes
        // above it.
        map.Deck(WHEEL_2 - 1090, FOURTH, 1160, 66);
    }

    /// <summary>What belongs to the water: how high it is, and the way that comes down when there is none left.</summary>
    static Symbol drawWater(Document book)
    {
        var water = book.Symbol("FLOOD_WATER", FRAMES);
        // The level falls by 130, then to 260 and at last to 620 below its start. The first two
        // falls end 4 frames before ONE and TWO, so the water is at rest where the clip stands.
        water.Put(book.Place(), "WaterLevel").At(0, WATER).Hold(134).To(ONE - 4).At(0, WATER + 130).Hold(350).To(TWO - 4).At(0, WATER + 260)
            .Hold(552).To(640).At(0, WATER + 620);
        var way = book.Once("FLOOD_WAY", deck =>
        {
            deck.Pillar(-20, -900, 26, 900, 2.4f);
            deck.Pillar(100, -900, 26, 900, 2.4f);
            deck.Deck(-145, 0, 360, 66);
            var drums = new Plane(deck, land, 3);
            drums.Trail(0, -38, 2, 15, 10, 68, 2);
            foreach (var x in new[] { -80, 110 }) drums.Drum(x, 0, 70, Trails.Look.Open(land));
        });
        // Waits 1300 above its place until frame 598, when the last fall of the water is under
        // way. It drops to 90 above its goal, springs back to 130, hangs there, and lands at frame
        // 666, just before the clip stops at 668.
        water.Put(way).At(-2960, SECOND - 1300).Hold(598).To(633, Ease.EaseInQuad).At(-2960, SECOND - 90).To(641, Ease.EaseOutQuad).At(-2960, SECOND - 130)
            .Hold(654).To(666, Ease.EaseInQuad).At(-2960, SECOND);
        return water.Stop(FRAMES);
    }

    /// <summary>A triangle knocks at the tap, and the tap gives in.</summary>
    static Symbol drawPipe(Document book, int i)
    {
        const float tapX = 64, tapY = -132, mouthX = 128, mouthY = -64;
        var pipe = book.Symbol("FLOOD_PIPE" + i, OFF_FRAMES);
        // the water hides its lower end
        pipe.Put(WorksArt.Jet(book, 46, 1200)).At(mouthX, mouthY).Until(DROPS + 6).Hold(HIT + 12).To(DROPS - 8).Scale(0.5f, 1)
            .To(DROPS + 6, Ease.EaseInQuad).Scale(0.05f, 1);
        // Takes over on the frame where the jet ends, by then thinned to a twentieth of its width.
        pipe.Put(WorksArt.Drip(book, 360, 90)).At(mouthX, mouthY + 6).From(DROPS + 6);
        var steel = book.Once("FLOOD_STEEL", tube => new Plane(tube, land, 2.3f).Pipe(58, 0, -1400, 0, tapY, mouthX, tapY, mouthX, mouthY));
        var body = pipe.Put(steel);
        // Both knocks shake the steel for 12 frames and bring it back to (0, 0), so the second
        // starts from rest.
        foreach (var knock in new[] { HIT, DROPS }) body.Hold(knock).To(knock + 3, Ease.Linear).At(6, 3).To(knock + 7).At(-4, 0).To(knock + 12).At(0, 0);
        var tap = new Sketch().Line(Outline.Circle(27), land.Accent, 9).Fill(Outline.Box(50, 8), land.Accent).Fill(Outline.Box(8, 50), land.Accent)
            .Fill(Outline.Circle(9), land.Edge);
        // The first knock turns the tap to 70 degrees and it slips back to 40. Then it goes to
        // 760, which is two full turns more, and arrives just as the jet gives out.
        pipe.Put(tap).At(tapX, tapY).Hold(HIT).To(HIT + 6, Ease.EaseOutQuad).Turn(70).To(HIT + 16).Turn(40).To(DROPS, Ease.EaseInOutCubic).Turn(760);
        // Meets the tap at frame 47, bounces off and leaves upwards by frame 90. The second shake
        // at frame 100 therefore comes from the tap closing, not from another hit.
        pipe.Put(Triangles.Card(28, 7)).During(4, DROPS - 10).At(0, -20).Scale(0).To(16, Ease.EaseOutQuad).Scale(1).At(0, -70).Hold(30)
            .To(HIT, Ease.EaseInQuad).At(tapX - 34, tapY + 6).Turn(330).To(HIT + 14, Ease.EaseOutQuad).At(tapX - 100, tapY - 60).Turn(360)
            .To(DROPS - 10, Ease.EaseInQuad).At(tapX - 160, tapY - 500);
        pipe.Put(Triangles.Sound(book)).At(tapX, tapY).During(HIT, HIT + 39);
        return pipe.Stop(OFF_FRAMES);
    }

    static void drawBack(Document book)
    {
        var back = book.Symbol(FX_MAP_INDUSTRY_PART1_BACK);
        back.Wall(-5200, -2200, 7000, 2900, 0.7f);
        back.Wall(-5200, 700, 7000, 1000, 2.2f);
        var gears = 0;
        foreach (var (x, y, radius, depth, isLeft) in new[]
        {
            (-330f, -120f, 190f, 1.15f, false), (-640, 30, 120, 1.25f, true), (-1240, -160, 230, 1.1f, true), (-2100, -420, 200, 1.15f, false),
            (-2960, 90, 160, 1.2f, true), (-3420, -20, 290, 1.1f, false), (-3080, -640, 210, 1.15f, true), (-3900, -300, 240, 1.2f, true),
            (-3900, 260, 190, 1.1f, false),
            (-900, 640, 260, 1.4f, false), (-2050, 720, 220, 1.5f, true),
        })
            back.Put(WorksArt.BeatGear(book, radius, depth, radius > 180 ? 16 : 12, isLeft: isLeft), "deco" + gears++).At(x, y);
        var works = new Plane(back, land, 1.7f);
        works.Pipe(50, -90, -1500, -90, -330, -900, -330, -900, -1500);
        works.Pipe(44, -2480, -1500, -2480, -230, -2760, -230, -2760, -1500);
        // The minus makes x positive before the remainder is taken, as C# would otherwise give a
        // negative one. The three get 16, 27 and 8, so they don't move as one.
        foreach (var x in new[] { -1330, -1420, -1510 }) works.Piston(x, -270, 60, 140, 72, -x / 8 % 30);
        works.Lamp(-420, -1400, 1120, 120, 520);
        works.Lamp(ISLE_X + 30, -1400, 1130, 130, 540);
        drawMountain(back);
    }

    /// <summary>An island, as long as one does not see the rest.</summary>
    static void drawMountain(Symbol back)
    {
        // Reaches from y 214 down to 1114. With the water at 392 only the top 178 stand out, and
        // the falling level uncovers the rest. The shaded shape repeats the right-hand outline of
        // the face, so a change there has to be made in both.
        var rock = new Plane(back, land, 2.9f);
        rock.Put(rock.Blank()
            .Fill(Outline.Polygon(-120, 0, 120, 0, 128, 120, 190, 210, 176, 330, 262, 470, 340, 900, -330, 900, -270, 520, -190, 400, -206, 240, -134, 140),
            rock.Face)
            .Fill(Outline.Polygon(30, 0, 120, 0, 128, 120, 190, 210, 176, 330, 262, 470, 340, 900, 120, 900, 60, 480, 90, 260), rock.Fold), ISLE_X, ISLE_Y);
        rock.Isle(ISLE_X, ISLE_Y, 270, 16, false, 0.2f);
    }
}
