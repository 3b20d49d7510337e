/*
 * Draws the paper belt: rails, saws and a hanging ledge, the heaps one runs on, and the films of
 * arriving, being searched for and being found. Draw places the fixed scenery and the three films
 * on the map, while DrawHeaps is called separately and fills one symbol for each row of nodes. The
 * films are built on frame constants that figures, dust, camera and poses share, so a step is
 * moved by its constant and not in one chain alone. Several positions are held in two methods and
 * have to agree: the plate of the pipe with the intro, and the end of the search with the start of
 * the rescue.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A belt of waste paper. Old tickets and crumpled songs carry whoever runs on them; each was something once. At its end are saws, and above it a ledge with
/// somebody who has been looking for them.
/// </summary>
static class TrashArt
{
    /// <summary>
    /// Heights are negative because y grows downwards. BELT_Y hangs on TRAIL_Y, so the belt stays
    /// 130 below the nodes if the trail is moved.
    /// </summary>
    public const float TRAIL_X = -1000, TRAIL_Y = -930, BELT_Y = TRAIL_Y + 130, SAFE_X = 60, SAFE_Y = -1330;
    /// <summary>Where the hero begins, on the third heap.</summary>
    const float START_X = TRAIL_X + 500, SAWS_X = -1100;
    /// <summary>
    /// Steps of the intro in the order they happen. HERO is the last frame on which the first
    /// figure is shown; the other three play on until eight frames before the end.
    /// </summary>
    const int HITS = 94, SLIDES = 120, FLIPS = 144, OPENS = 159, LANDS = 180, HERO = 206, ALARM = 307, FRAMES = 507;
    /// <summary>
    /// Steps of the rescue, in rising order. They set the poses, the paths, the hearts and the
    /// camera together.
    /// </summary>
    const int CATCH = 42, HUG = 75, DIZZY = 150, AGAIN = 203, RESCUE_FRAMES = 236;
    static readonly Land land = WorksArt.Land;
    /// <summary>
    /// The heaps take a colour by remainder of the length, so colours may be added. The node cards
    /// use only entries 0 and 4, so at least five must stay.
    /// </summary>
    static readonly uint[] PAPERS = [0xFFD9C6A0, 0xFFC9DAD6, 0xFFE3B48A, 0xFFB7C9B0, 0xFFD8D2C4, 0xFFC7B7D6];

    public static void Draw(Document book, Symbol map)
    {
        map.Put(book.Place(), "trailMc").At(TRAIL_X, TRAIL_Y);
        var belts = book.Symbol("TRASH_BELTS", 2);
        const float length = 2000;
        // Each rail is 2000 long. The first covers -300 to 1700 and the second starts at 1660, so
        // they overlap by 40 and no gap shows at the joint. Mirroring makes the belt run to the
        // left, and the shift by its length brings it back to 0 to 2000.
        foreach (var (i, x) in new[] { -300f, length - 340 }.Index())
        {
            // it runs to the left
            var rail = book.Once("TRASH_RAIL", rail => rail.Put(WorksArt.Belt(book, length, 15)).At(length, 0).Scale(-1, 1), 15);
            belts.Put(rail, $"rail{i}Mc").At(x, 0);
        }
        map.Put(belts, "trailConvoyeurMc").At(TRAIL_X, BELT_Y);
        drawSaws(book, map);
        map.Deck(SAFE_X - 110, SAFE_Y, 320, 60);
        // Two bars the ledge seems to hang from, 480 high and ending 20 above it.
        map.Flat(SAFE_X + 150, SAFE_Y - 500, 16, 480, land.Tone(2.4f));
        map.Flat(SAFE_X - 76, SAFE_Y - 500, 16, 480, land.Tone(2.4f));
        map.Put(Trails.Node(book, "TRASH_SAFE", land, 70), "nodeSecured0").At(SAFE_X, SAFE_Y);
        map.Put(drawSearch(book), "animHelicoRescue").At(SAFE_X, SAFE_Y);
        map.Put(drawRescue(book), "helicoEnd").At(SAFE_X, SAFE_Y);
        // This must fit the intro, which starts from the same START_X and TRAIL_Y. The plate lies
        // 330 to the right and 330 + 150 up, which are plateX 330 and plateY -480 in drawIntro;
        // move the pipe alone and the figures hit thin air.
        map.Put(SortingArt.Shaking(book, "TRASH_PIPE", pipe =>
        {
            var steel = new Plane(pipe, land, 2.3f);
            steel.Pipe(110, 0, -900, 0, -20);
            pipe.Flat(-150, -150, 300, 24, land.Accent);
            pipe.Flat(-150, -126, 300, 12, land.Edge);
        }), "anim_TuyauShake_Right").At(START_X + 330, TRAIL_Y - 330);
        map.Put(drawIntro(book), "animIntro").At(START_X, TRAIL_Y);
    }

    /// <summary>Four on crooked arms before a dark door. What they cut falls into it.</summary>
    static void drawSaws(Document book, Symbol map)
    {
        // the belt runs into it
        map.Flat(-2900, BELT_Y - 620, 1640, 620 + WorksArt.BELT, WorksArt.DARK);
        map.Flat(-2900, BELT_Y - 980, 1690, 380, land.Tone(3.2f));
        map.Flat(-1260, BELT_Y - 620, 50, 620 + WorksArt.BELT, land.Tone(2.4f));
        map.Put(new Sketch().Strike(Cuts.Out("-160 0, 160 0, 160 40, -160 40 ^8 36"), 5, false)).At(-1330, BELT_Y - 610);
        var group = book.Symbol("TRASH_SAWS");
        var saw = book.Symbol("TRASH_SAW", 24);
        // The arm is put in first, so the blade covers its end.
        saw.Put(new Sketch(Cuts.Arm(190, 17, 13, -20), land.Tone(2)).Fill(Outline.Circle(20).At(0, 190), land.Tone(1))).At(-190, 0).Turn(-90);
        saw.Put(WorksArt.Saw(book, 86), "sawEdgeMc");
        // One saw symbol is placed four times under numbered names. The heights count from
        // TRAIL_Y, so the lowest, at 130, has its middle on the belt.
        foreach (var (i, (x, y)) in new[] { (-10f, -216f), (-60, -90), (0, 20), (-50, 130) }.Index()) group.Put(saw, "saw" + i).At(x, y);
        map.Put(group, "sawGroup").At(SAWS_X, TRAIL_Y);
    }

    // the heaps

    public static void DrawHeaps(Document book)
    {
        var place = Trails.Node(book, "TRASH_NODE", land, 60);
        // Row, width and number of nodes. The width divided by the nodes gives the distance
        // between them: 200 for most rows, 250 for the second and 225 for the last.
        foreach (var (row, width, nodes) in new[]
        {
            (FX_INDUSTRY_PART2_NODE_STRUCT_0, 200, 1), (FX_INDUSTRY_PART2_NODE_STRUCT_1, 500, 2), (FX_INDUSTRY_PART2_NODE_STRUCT_2, 600, 3),
            (FX_INDUSTRY_PART2_NODE_STRUCT_3, 600, 3), (FX_INDUSTRY_PART2_NODE_STRUCT_4, 800, 4), (FX_INDUSTRY_PART2_NODE_STRUCT_LAST, 900, 4),
        })
            drawHeap(book, place, row, width, nodes);
    }

    /// <summary>Something flat on top for each node, and under it what others have thrown away.</summary>
    static void drawHeap(Document book, Symbol place, Game.ModelFlashAnimation row, float width, int nodes)
    {
        var heap = book.Symbol(row);
        var step = width / nodes;
        // The code of the last character in the row's id stands in for chance: a row gets the same
        // heap each time it is drawn. The id must not be null or empty, or this line throws.
        var seed = row.id![^1];
        for (var i = 0; i < nodes; i++)
        {
            // Nodes sit at 0, -22 or -44 by the seed, but one alone stays at 0. The half width is
            // capped at 112: a step of 250 would give 115, while a step of 200 gives 92.
            float x = step * (i + 0.5f), y = nodes == 1 ? 0 : (seed + i * 2) % 3 * -22, half = MathF.Min(step * 0.46f, 112);
            // From the lowest layer up, so the upper sheets cover the lower ones.
            for (var layer = 3; layer >= 0; layer--)
                for (var side = -1; side <= 1; side += 2)
                {
                    var which = seed + i * 5 + layer * 3 + side;
                    // The layers lie further apart under a higher node, so the heaps end at about
                    // the same depth: the lowest sheet is at 118 for y 0 and at 113 for y -44.
                    // Sheet and colour come from the same number by different remainders, and Abs
                    // keeps the index from going below zero.
                    heap.Put(paper(book, Math.Abs(which) % 5, Math.Abs(which * 7) % PAPERS.Length))
                        .At(x + side * half * (0.3f + 0.12f * layer), y + 44 + layer * (84 - y) / 3.4f).Turn(which * 37 % 50 - 25).Scale(1 + layer * 0.08f);
                }
            heap.Put(new Sketch().Card(Outline.Card(half * 2, 24, 0, 9, 0, 0), PAPERS[(seed + i) % 2 * 4], land.Edge, 8)).At(x, y + 26);
            // Only the last node of the last row is a spring, with the arrow over it. It keeps the
            // name pattern node_ and its number, like the others.
            if (row == FX_INDUSTRY_PART2_NODE_STRUCT_LAST && i == nodes - 1)
            {
                heap.Put(book.SpringNode("TRASH_SPRING", land, 80), "node_" + i).At(x, y);
                heap.Put(up(book)).At(x, y - 120);
            }
            else heap.Put(place, "node_" + i).At(x, y);
            heap.Put(book.Place(), "colMc" + i).At(x, y + 40);
        }
    }

    /// <summary>Here one does not run on.</summary>
    static Symbol up(Document book) => book.Once("TRASH_UP", sign =>
    {
        var arrow = Outline.Polygon(0, -44, 40, 4, 17, 4, 17, 40, -17, 40, -17, 4, -40, 4);
        // The last key lies on 19, one past the 18 frames, and equals the first. So the loop
        // closes without showing the same frame twice.
        sign.Put(new Sketch().Card(arrow, Cream, CreamEdge, 7)).To(9, Ease.EaseOutQuad).At(0, -24).To(19, Ease.EaseInQuad).At(0, 0);
    }, 18);

    /// <summary>
    /// Kept by shape and colour, so a sheet is drawn once however often it lies in a heap. Five
    /// shapes and six colours make at most thirty. A number above 3 gives the cup.
    /// </summary>
    static Symbol paper(Document book, int what, int colour) => book.Once($"TRASH_PAPER_{what}_{colour}", paper =>
    {
        // Fold and mark are the sheet's own colour mixed with the ground, the mark more strongly,
        // so they suit any entry in PAPERS.
        uint face = PAPERS[colour], fold = Land.Mix(face, land.Ground, 0.3f), mark = Land.Mix(face, land.Ground, 0.62f);
        paper.Put(what switch
        {
            // crumpled
            0 => new Sketch(Outline.Polygon(-40, -14, -16, -36, 14, -32, 40, -10, 34, 22, 6, 36, -26, 30), face)
                .Fill(Outline.Polygon(-16, -36, 14, -32, 2, -4, -26, 30, -40, -14), fold).Fill(Outline.Polygon(2, -4, 40, -10, 34, 22), fold),
            // a ticket
            1 => new Sketch(Outline.Box(96, 44), face).Cut(Outline.Circle(9).At(-48, 0)).Cut(Outline.Circle(9).At(48, 0))
                .Fill(Outline.Box(4, 44).At(22, 0), fold)
                .Fill(Outline.Star(5, 12, 5).At(-14, 0), mark),
            // a song
            2 => new Sketch(Outline.Box(74, 92), face).Fill(Outline.Box(56, 3).At(0, -22), mark).Fill(Outline.Box(56, 3).At(0, -10), mark)
                .Fill(Outline.Box(56, 3).At(0, 2), mark).Fill(Outline.Ellipse(7, 5).At(-8, -6), mark).Fill(Outline.Box(3, 26).At(-2, -18), mark)
                .Fill(Outline.Polygon(37, 20, 37, 46, 10, 46), fold),
            // a letter that nobody opened
            3 => new Sketch(Outline.Box(94, 60), face).Fill(Outline.Polygon(-47, -30, 47, -30, 0, 8), fold),
            // a cup
            _ => new Sketch(Outline.Polygon(-30, -40, 30, -40, 21, 40, -21, 40), face).Fill(Outline.Polygon(4, -40, 30, -40, 21, 40, 8, 40), fold)
                .Fill(Outline.Ellipse(30, 8).At(0, -40), mark),
        });
    });

    // how they come here

    static Symbol drawIntro(Document book)
    {
        var scene = book.Symbol("TRASH_INTRO", FRAMES);
        const float plateX = 330, plateY = -480, hatchY = -300;
        // a flap that holds nobody
        var flap = new Sketch(Outline.Bar(0, -8, 150, 16), land.Accent).Fill(Outline.Bar(0, 3, 150, 5), land.Edge);
        // Two halves of one flap, the second mirrored: they cover -80 to 70 and 70 to 220 and meet
        // at 70. They fall open on OPENS, swing back a little, and close again once the first
        // figure is gone.
        foreach (var side in new[] { 1, -1 })
            scene.Put(flap).At(plateX - 260 - side * 150, hatchY).Scale(side, 1).Hold(OPENS).To(OPENS + 7, Ease.EaseInQuad).Turn(side * 96).To(OPENS + 16)
                .Turn(side * 74)
                .Hold(HERO + 20).To(HERO + 50).Turn(0).Until(FRAMES - 1);
        // Where the four land, counted from the first figure's heap at 0. Dust and scraps use the
        // same list.
        float[] heaps = [0, 200, -200, 400];
        for (var i = 0; i < 4; i++)
        {
            // The figures strike the plate two frames apart (94, 96, 98, 100) and land five apart
            // (180, 185, 190, 195).
            int late = i * 4, lands = LANDS + (i == 0 ? 0 : i * 5);
            // Turns are totals, not steps, so the numbers must keep falling for a figure to tumble
            // on the same way. At -1800, five whole turns, it stands upright. Before the fall the
            // four lie at x 10 to 130, on the flap, and hang in the air until OPENS + 4, after the
            // flap has begun to give way.
            var piece = scene.Put(book.Player(i + 1, 20)).During(14, i == 0 ? HERO : FRAMES - 8).At(1700 + i * 60, -1000 - i * 30).Scale(0.6f)
                .To(HITS + late / 2, Ease.EaseInQuad).At(plateX + 30 - i % 2 * 20, plateY - 60 + i * 46).Turn(-900).Scale(1)
                // flat
                .To(HITS + 3 + late / 2, Ease.Linear).Scale(0.4f, 1.4f).Hold(SLIDES).To(FLIPS - 4).At(plateX + 24 - i % 2 * 20, plateY + 60 + i * 20)
                .Scale(0.6f, 1.2f)
                .To(FLIPS + 6, Ease.EaseOutQuad).At(plateX - 130 - i * 20, plateY - 30).Scale(1).Turn(-1260)
                .To(OPENS - 2, Ease.EaseInQuad).At(plateX - 320 + i * 40, hatchY - 26).Turn(-1440)
                .Hold(OPENS + 4).To(lands, Ease.EaseInQuad).At(heaps[i], -4).Turn(-1800)
                .To(lands + 4, Ease.EaseOutQuad).Scale(1.24f, 0.7f).To(lands + 12).Scale(1);
            // The first figure ends on HERO, so the hopping, the fright and the way back are for
            // the other three only.
            if (i == 0) continue;
            // well. It is soft here
            for (var hop = 0; hop < 4; hop++) piece.HopsTo(HERO + 10 + i * 8 + hop * 22, HERO + 28 + i * 8 + hop * 22, heaps[i], -4, 18, 34);
            piece.Hold(ALARM).To(ALARM + 5, Ease.EaseOutQuad).At(heaps[i], -50).Scale(0.86f, 1.2f).To(ALARM + 12, Ease.EaseInQuad).At(heaps[i], -4).Scale(1);
            // A key on each sixth frame, 3 to the right and 3 to the left in turn: 327 leaves 3 by
            // twelve and goes right, 333 leaves 9 and goes left.
            for (var shiver = ALARM + 20; shiver < 430; shiver += 6) piece.To(shiver, Ease.Linear).At(heaps[i] + (shiver % 12 < 6 ? 3 : -3), -4);
            // They set off six frames apart but arrive together on 488, at the first figure's
            // heap.
            piece.HopsTo(436 + i * 6, 488, 0, -4, 18, 60);
        }
        var dust = book.Once("WORKS_DUST", puff => puff.Smoke(100, land.Top), Puffs.FRAMES);
        scene.Put(dust).At(plateX + 20, plateY).During(HITS, HITS + Puffs.FRAMES - 1);
        // These frames repeat the landing frames of the figures, LANDS + i * 5, and so does the
        // start of the scraps below.
        for (var i = 0; i < 4; i++) scene.Put(dust).At(heaps[i], 10).During(LANDS + i * 5, LANDS + i * 5 + Puffs.FRAMES - 1).Scale(0.8f);
        // scraps fly up where they land
        for (var i = 0; i < 10; i++)
        {
            var chance = new Chance(77, i);
            var from = LANDS + i % 4 * 5;
            // The running number deals out shape, colour and heap, so ten scraps are spread over
            // four heaps. Each flies up for 20 frames and sinks for 40.
            scene.Put(paper(book, i % 5, i % PAPERS.Length)).During(from, from + 60).At(heaps[i % 4], 0).Scale(0.5f)
                .To(from + 20, Ease.EaseOutQuad).At(heaps[i % 4] + chance.Between(-110, 110), chance.Between(-190, -80)).Turn(chance.Between(-160, 160))
                .To(from + 60, Ease.EaseInOutSine).At(heaps[i % 4] + chance.Between(-160, 160), 40).Turn(chance.Between(-300, 300));
        }
        drawAlarm(book, scene);
        scene.Put(book.Place(), "camFollowMc").At(700, -520).Scale(1.1f).To(HITS - 8).At(420, -440).Scale(0.8f).Hold(SLIDES + 10).To(LANDS).At(90, -130)
            .Scale(0.74f)
            .Hold(ALARM - 6).To(ALARM + 26).At(-500, -130).Scale(0.7f).Hold(ALARM + 96).To(450).At(20, -200).Scale(1).To(FRAMES - 8).At(0, -239).Scale(1.18f);
        return scene.Stop(FRAMES);
    }

    /// <summary>It turns slowly, and there is nothing behind it but saws.</summary>
    static void drawAlarm(Document book, Symbol scene)
    {
        var beam = book.Once("TRASH_ALARM", lamp =>
        {
            var cone = new Sketch(Outline.Polygon(0, 0, 620, -170, 620, 170), Alpha(Strike, 0.22f));
            // Two cones back to back. They reach a full turn on 121, one past the loop's 120
            // frames, which leaves no jerk at the seam.
            foreach (var turn in new[] { 0, 180 }) lamp.Put(cone).Turn(turn).To(121, Ease.Linear).Turn(turn + 360);
            lamp.Put(new Sketch(Outline.Box(60, 20).At(0, 30), land.Tone(2)).Fill(Outline.Circle(26), Strike).Fill(Outline.Circle(9).At(-8, -8), Rim));
        }, 120);
        scene.Put(beam).During(ALARM, 500).At(-520, -330).Scale(0).To(ALARM + 8, Ease.EaseOutQuad).Scale(1).Hold(488).To(500).Scale(0);
    }

    // who looks for them, and finds them

    static Symbol drawSearch(Document book)
    {
        const int frames = 560;
        var scene = book.Symbol("TRASH_SEARCH", frames);
        // It comes nearer by growing from 0.5 to 0.9. The last place, 260, -190 at scale 0.9, is
        // where drawRescue begins, so the one film can follow the other without a jump.
        scene.Act(PinwheelArt.Pinwheel(book), 1, frames, "1 gust1 90 gust2 180 gust3 270 panic1 360 panic2 450 panic3 560 panic4").At(1500, -360).Scale(0.5f)
            .To(90).At(760, -240).Turn(-12).To(160).At(420, -330).Turn(8).To(250).At(640, -200).Scale(0.62f).Turn(-10).To(360).At(300, -260).Scale(0.76f)
            .Turn(6)
            .To(450).At(420, -160).Scale(0.84f).Turn(-8).To(frames).At(260, -190).Scale(0.9f).Turn(0);
        return scene.Stop(frames);
    }

    static Symbol drawRescue(Document book)
    {
        var scene = book.Symbol("TRASH_RESCUE", RESCUE_FRAMES);
        // The path of the wheel from HUG on is written again in way below, because the four
        // figures ride on it. Change a frame or a place here and there alike, or they come loose
        // from its face.
        scene.Act(PinwheelArt.Pinwheel(book), 1, RESCUE_FRAMES,
                $"1 panic1 20 panic2 {CATCH} bump! {HUG} hug1! {HUG + 20} hug2 {DIZZY - 20} hug1 {DIZZY} hug2 {AGAIN - 20} hug1 {AGAIN} hug2! "
                    + $"{RESCUE_FRAMES} hug3")
            .At(260, -190).Scale(0.9f).To(12).At(330, -300).Scale(1).Turn(-14).To(CATCH, Ease.EaseInQuad).At(96, -62).Turn(10)
            .To(HUG).At(60, -100).Turn(0).To(110).At(90, -130).Turn(8).To(DIZZY).At(40, -120).Turn(-8).To(190).At(110, -110).Turn(10).To(RESCUE_FRAMES)
            .At(160, -85).Turn(0);
        (float X, float Y)[] cheeks = [(-46, -8), (44, -12), (-22, 40), (26, 40)];
        (float Frame, float X, float Y)[] way = [(HUG, 60, -100), (110, 90, -130), (DIZZY, 40, -120), (190, 110, -110), (RESCUE_FRAMES, 160, -85)];
        for (var i = 0; i < 4; i++)
        {
            float x = -60 + i * 44;
            // The first figure starts at 0, on the ledge's node, and the others start at -16, 28
            // and 72. From the jump on, all four use the evenly spaced x.
            var piece = scene.Put(book.Player(i + 1, 20)).At(i == 0 ? 0 : x, -14).Hold(4 + i * 3)
                // somebody! And off the edge with joy
                .To(16 + i * 3, Ease.EaseOutQuad).At(x + 30, -110 - i * 14).Turn(180).To(CATCH + i * 2, Ease.EaseInQuad).At(60 + i * 24, -70).Turn(360)
                .To(CATCH + 14 + i * 2, Ease.EaseOutQuad).At(x + 70, -180).Turn(540);
            // Wheel's place plus the figure's own offset: on HUG the first is at 60 - 46 = 14 and
            // -100 - 8 = -108. The turn stays at 720, two whole turns, so they cling upright.
            foreach (var (frame, atX, atY) in way) piece.To((int)frame, frame == HUG ? Ease.EaseInQuad : Ease.EaseInOutSine)
                .At(atX + cheeks[i].X, atY + cheeks[i].Y).Turn(720);
        }
        var heart = book.Once("TRASH_HEART", sign => sign.Put(new Sketch().Line(Outline.Circle(60), Cream, 5)).Scale(0.4f).To(30, Ease.EaseOutQuad).Scale(1.7f)
            .Alpha(0), 30);
        // The heart lasts 30 frames, both ends counted. The second runs from 203 to 232 and still
        // fits into the 236 of the scene.
        foreach (var frame in new[] { HUG, AGAIN }) scene.Put(heart).At(80, -100).During(frame, frame + 29);
        scene.Put(book.Place(), "camFollowMc").At(0, 60).Scale(1).To(CATCH).At(70, -80).Scale(0.8f).To(HUG + 10).At(76, -100).Scale(0.52f).Hold(DIZZY)
            .To(AGAIN).At(90, -90).Scale(0.6f).To(RESCUE_FRAMES).At(160, -80).Scale(1);
        return scene.Stop(RESCUE_FRAMES);
    }
}
