/*
 * Draws what a fight on a rising lift needs: the passing wall, the lift with its six lids, the
 * warnings and blows on a lid, and the leaps of the ladle and of a seal. Draw fills these symbols
 * one after another, and they meet in shared numbers: STRIKES and BEAT for time, and heights
 * counted from the lift's origin. Warnings loop on BEAT and are taken away before the leaping
 * figure reaches the lids. Small parts made with Once are reused by several symbols.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The lift that the wax ladle fishes for: two trays with three lids each, one above the other. The wall behind it counts the floors, and each is a little
/// brighter.
/// </summary>
static class LiftFightArt
{
    /// <summary>
    /// STRIKES is the frame on which a blow lands, and BEAT is the length of one swell of a
    /// warning.
    /// </summary>
    const int FLOORS = 11, STRIKES = 30, BEAT = 26;
    // of the lift, like its nodes
    const float APART = 200, ABOVE = -110, BELOW = 90, LID = 104, TRAY = 286;

    static readonly Land land = Land.Volcano;

    public static void Draw(Document book)
    {
        ShaftArt.Draw(book);
        drawWall(book);
        drawLift(book);
        drawBlows(book);
        drawLadle(book);
        drawSeal(book);
    }

    // the shaft

    static void drawWall(Document book)
    {
        const int round = 30;
        const float wide = 1500, apart = 300;
        var wall = book.Symbol(FX_ELEVATOR_BG_VOLCAN, round);
        wall.Put(ShaftArt.Floors(book, FLOORS, land), "floorMc");
        // beams of the shaft rush by
        var beam = book.Once("LIFT_BEAM", beam => beam.Put(new Sketch().Fill(Outline.Box(wide, 26), land.Tone(4.2f))
            .Fill(Outline.Box(wide, 5).At(0, -11), land.Tone(3))));
        // Four beams, each moving down to the place of the next. The last key is on frame 31 of a
        // clip of 30, so frame 30 is still one step of 10 short, and the jump to frame 1 is not
        // seen.
        for (var i = -2; i < 2; i++) wall.Put(beam).Alpha(0.35f).At(0, i * apart).To(round + 1, Ease.Linear).At(0, (i + 1) * apart);
    }

    // the lift

    static void drawLift(Document book)
    {
        var lift = book.Symbol(FX_ELEVATOR_VOLCAN);
        lift.Put(speedLines(book), "SpeedLines");
        // Again 100 long, so the scales below are lengths divided by 100: the piece between the
        // trays is 200 long and gets 2.
        var cord = book.Once("LIFT_CORD", cord => cord.Put(new Sketch(Outline.Bar(-2.5f, 0, 5, 100), land.Accent)));
        foreach (var side in new[] { -1, 1 })
        {
            lift.Put(cord).At(side * (TRAY - 12), ABOVE + 10).Scale(1, (BELOW - ABOVE) / 100);
            // far up they meet
            float x = side * (TRAY - 12), y = -620;
            // Length and angle of a line from the edge of the tray to a point high above the
            // middle. For x = 274 it rises 510, so the scale is about 5.8 and the turn about 152
            // degrees, which swings the hanging cord up and inwards.
            lift.Put(cord).At(x, ABOVE + 10).Scale(1, MathF.Sqrt(x * x + (y - ABOVE) * (y - ABOVE)) / 100)
                .Turn(180 - MathF.Atan2(x, ABOVE - y) * 180 / MathF.PI);
        }
        // the others hold on to the cords
        foreach (var (i, way) in new[] { -0.3f, 0.2f, 0.32f }.Index())
            lift.Put(book.Player(i + 2, 14)).At(MathF.Sign(way) * (TRAY - 12) * (1 - MathF.Abs(way)), ABOVE + 10 + (-630 - ABOVE) * MathF.Abs(way));
        var tray = book.Once("LIFT_TRAY", drawTray);
        // The trays come after cords and riders and so cover their ends. They lie 14 below the
        // nodes.
        foreach (var y in new[] { ABOVE, BELOW }) lift.Put(tray).At(0, y + 14);
        var nodes = book.Symbol("LIFT_NODES");
        var lid = Trails.Node(book, "LIFT_LID", land, LID);
        // The numbers run around the lift: 0 at the lower left, 1 to 3 along the top, then 4 and 5
        // back along the bottom. In the lower row they read 0, 5, 4 from left to right.
        foreach (var (i, x, y) in new[] { (1, -APART, ABOVE), (2, 0, ABOVE), (3, APART, ABOVE), (0, -APART, BELOW), (5, 0, BELOW), (4, APART, BELOW) })
            nodes.Put(lid, "elevatorNode" + i).At(x, y);
        lift.Put(nodes, "nodeGroup");
    }

    /// <summary>A drum as flat as a plate.</summary>
    static void drawTray(Symbol tray)
    {
        const float flat = 0.11f, thick = 24;
        var shell = Curves.Join(Outline.Ellipse(TRAY, TRAY * flat).At(0, thick), Outline.Bar(-TRAY, 0, TRAY * 2, thick), Outline.Ellipse(TRAY, TRAY * flat));
        var lace = new VectorPath().MoveTo(-TRAY, 4);
        for (var i = 1; i <= 28; i++)
        {
            // Half a turn along the front rim, with points in turn 4 and 21 below it, so the
            // zigzag stays within the side of the tray.
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 28);
            lace.LineTo(-TRAY * cos, TRAY * flat * sin + (i % 2 == 0 ? 4 : thick - 3));
        }
        tray.Put(new Sketch().Fill(shell, land.Tone(3.4f))
            .Add(new VectorShape(lace) { Stroke = land.Accent, StrokeWidth = 4, StrokeInside = false, StrokeRound = true, Within = shell })
            .Fill(Outline.Ellipse(TRAY, TRAY * flat), land.Accent).Fill(Outline.Ellipse(TRAY * 0.97f, TRAY * flat * 0.88f).At(0, -1), land.Tone(1.5f)));
    }

    /// <summary>Time runs back: code takes the clip to 100, and then to its end.</summary>
    static Symbol speedLines(Document book)
    {
        const int last = 120, gone = 100, round = 20;
        var lines = book.Symbol("LIFT_SPEED", last);
        var line = book.Once("LIFT_SPEED_LINE", line => line.Put(new Sketch(Outline.Box(5, 240).Soft(2), Cream)));
        for (var i = 0; i < 16; i++)
        {
            var chance = new Chance(last, i);
            // Even lines go to the left and odd ones to the right, at least 300 from the middle,
            // so that they pass outside the trays.
            float x = chance.Between(300, 620) * (i % 2 * 2 - 1);
            // Starts are staggered by 0 to 16 frames and repeat every 20. None starts at frame 100
            // or later, and the latest, from 98, ends on 117, so the clip's end is empty.
            for (var from = 2 + i % 5 * 4; from < gone; from += round)
                lines.Put(line).During(from, from + round - 1).Alpha(0.3f).At(x, 620).To(from + round - 1, Ease.Linear).At(x, -620);
        }
        return lines.Stop(last);
    }

    // blows on a lid

    static void drawBlows(Document book)
    {
        foreach (var (mark, blow, isAbove) in new[]
        {
            (FX_TARGET_X_VOLCAN_TOP, FX_FALLING_ROCK_VOLCAN, true), (FX_TARGET_X_VOLCAN, FX_FALLING_ROCK_VOLCAN_BOTTOM, false),
        })
        {
            // The direction is in the name. Without it both warnings would share the first symbol
            // drawn, and one would point the wrong way.
            var warning = book.Once("LIFT_CUT" + isAbove, cut => drawMark(cut, isAbove), BEAT);
            book.Symbol(mark, BEAT).Put(warning);
            var strike = book.Symbol(blow, STRIKES + 20);
            var drop = book.Once("LIFT_DROP", drop => drop.Put(new Sketch().Strike(Cuts.Drop(120, 8, 34).At(0, -86), 5)));
            // one falls, the other leaps out of the wax
            if (isAbove) strike.Put(drop).Until(STRIKES - 1).At(0, -760).Hold(8).To(STRIKES, Ease.EaseInQuad).At(0, -20);
            else strike.Put(drop).During(14, STRIKES - 1).At(0, 170).Turn(180).Scale(0.2f).To(18).At(0, 150).Scale(1).To(STRIKES, Ease.EaseOutQuad).At(0, 20);
            var splat = book.Once("LIFT_SPLAT", splat => splat.Put(new Sketch()
                .Strike(Cuts.Out("-84 8, -64 -14 -30 -22 0 -22, 30 -22 64 -14 84 8, 60 24 -60 24 -84 8"), 5)
                .Fill(Outline.Ellipse(46, 10).At(0, -4), Body)));
            // Takes over on the frame after the drop is gone, so the two are never seen together.
            // It is flat 18 frames later, before the clip ends.
            strike.Put(splat).During(STRIKES, STRIKES + 18).Scale(1.16f).To(STRIKES + 6).Scale(1)
                .Hold(STRIKES + 8).To(STRIKES + 18, Ease.EaseInQuad).Scale(1.1f, 0);
        }
    }

    /// <summary>The lid, and where it will come from. On each beat it swells.</summary>
    static void drawMark(Symbol cut, bool isAbove)
    {
        var lid = new Sketch().Warning(Cuts.Out("-90 -46, 90 -46, 90 22, 60 40 -60 40 -90 22"));
        cut.Put(lid).Scale(1.06f).To(8).Scale(1);
        var way = isAbove ? -1 : 1;
        for (var i = 0; i < 3; i++)
        {
            // The tip of an arrow lies on the side of the lid: above it the tips are at -72, -98
            // and -124, with the arms further out.
            float y = way * (72 + i * 26);
            var arrow = new Sketch(Outline.Polygon(-22, y + way * 16, 0, y, 22, y + way * 16, 22, y + way * 24, 0, y + way * 8, -22, y + way * 24), Cutline);
            // The outermost lights up on frame 2, the next on 8 and the innermost on 14, so the
            // light runs towards the lid. All have faded again by the end of the beat.
            cut.Put(arrow).Alpha(0.25f).Hold(2 + (2 - i) * 6).Alpha(1).To(BEAT).Alpha(0.25f);
        }
    }

    // the ladle itself

    static void drawLadle(Document book)
    {
        // code hits on these frames; the origin lies below the lower lid in the middle
        const int out_ = 90, low = 97, top = 120, back = 150, lands = 157, end = 176;
        const float size = 0.4f, head = -158, half = 90, wax = -40, lower = -190, highest = -424;
        var leap = book.Symbol(FX_VOLCAN_ELEVATOR_FLOWER_JUMP, end);
        // The warning covers the whole path of the leap, from 36 above its highest point down to
        // the wax.
        var column = book.Once("LADLE_CUT", cut => cut.Put(new Sketch().Warning(Outline.Bar(-half, highest - 36, 2 * half, wax - highest + 36)))
            .Alpha(1).To(13).Alpha(0.7f).To(BEAT).Alpha(1), BEAT);
        leap.Put(column).Until(low - 1);
        // One path for two pieces. The second argument is how far the part that should follow it
        // lies from the piece's origin: the ladle passes -158 and is put 158 lower, so that its
        // head and the headMc place, which passes 0, move as one.
        static Piece way(Piece piece, float from) => piece.At(0, wax + 150 - from).Hold(40).To(64).At(0, wax + 40 - from)
            .Hold(74).To(86).At(0, wax + 110 - from)
            .To(out_, Ease.Linear).At(0, wax - from).To(low, Ease.Linear).At(0, lower - from).To(top, Ease.EaseOutQuad).At(0, highest - from)
            .To(back, Ease.EaseInQuad).At(0, lower - from).To(lands, Ease.Linear).At(0, wax + 60 - from).To(lands + 8, Ease.Linear).At(0, wax + 260 - from);
        var ladle = leap.Act(LadleArt.Build(book), 30, lands + 8,
            $"30 rest 74 breath 86 duck {out_} rest! {top} breath {back} rest {lands + 8} duck");
        way(ladle.Scale(size), head);
        way(leap.Put(book.Place(), "headMc"), 0);

        // a seal leaps over a lid: between the lower lids, and down again between the next
        const int dives = 168;
        var arc = book.Symbol(FX_VOLCAN_ELEVATOR_FLOWER_JUMP_CIRCLE, end);
        (float X, float Y)[] path =
            [(-230, 150), (-150, 80), (-104, 0), (-76, -90), (-44, -160), (0, -200), (44, -160), (76, -90), (104, 0), (150, 80), (230, 150)];
        // One frame for each point of the path, so both lists need the same length. The highest
        // point falls on top, 120. It climbs in steps of 6 frames and comes down in steps of 8 to
        // 12.
        int[] frames = [out_, 96, 102, 108, 114, top, 128, 137, 146, 156, dives];
        var band = new VectorPath();
        // Walks the path forwards on one side and backwards on the other to make a closed band 80
        // wide.
        for (var i = 0; i < 2 * path.Length; i++)
        {
            var j = i < path.Length ? i : 2 * path.Length - 1 - i;
            var (before, after) = (path[Math.Max(0, j - 1)], path[Math.Min(path.Length - 1, j + 1)]);
            // The direction at a point comes from its two neighbours, or from the point itself at
            // an end. Dividing by the length over 40 leaves a sideways step of 40. At (0, -200)
            // the direction is 88 to the right, so one edge is at -240 and, with -40 on the way
            // back, the other at -160.
            float dx = after.X - before.X, dy = after.Y - before.Y, long_ = MathF.Sqrt(dx * dx + dy * dy) / (i < path.Length ? 40 : -40);
            float x = path[j].X + dy / long_, y = path[j].Y - dx / long_;
            if (i == 0) band.MoveTo(x, y);
            else band.LineTo(x, y);
        }
        arc.Put(book.Once("SEAL_CUT", cut => cut.Put(new Sketch().Warning(band.Close())).Alpha(1).To(13).Alpha(0.7f).To(BEAT).Alpha(1), BEAT)).Until(out_ + 6);
        var seal = book.Once("LIFT_SEAL", drawSealCard);
        // The trailing discs are put first and the seal last, on top of them. Each disc follows
        // the same path 4 frames later than the one before it and is smaller, with a radius from
        // 16 down to 8.
        for (var late = 3; late >= 0; late--)
        {
            var piece = late == 0 ? arc.Put(seal, "headMc") : arc.Put(new Sketch().Rest(Outline.Circle(20 - 4 * late)));
            piece.At(path[0].X, path[0].Y + 120).Scale(late == 0 ? 0.8f : 1).Hold(out_ - 8 + late * 4);
            for (var i = 0; i < path.Length; i++) piece.To(frames[i] + late * 4, Ease.Linear).At(path[i].X, path[i].Y).Turn(late == 0 ? i * 40 : 0);
            piece.To(dives + 4 + late * 4, Ease.Linear).At(path[^1].X, path[^1].Y + 120);
        }
    }

    /// <summary>
    /// The single drawing of the seal. Both users ask for it under the same name, so it does not
    /// matter which of them runs first.
    /// </summary>
    static void drawSealCard(Symbol seal) => seal.Put(new Sketch().Strike(Outline.Star(12, 50, 41), 6)
        .Fill(Outline.Circle(29), Body).Fill(Cuts.Out("-19 -13, 19 -13, 19 13, -19 13"), Shade).Fill(Cuts.Out("-19 -13, 19 -13, 0 5"), Rim));

    static void drawSeal(Document book) => book.Symbol(FX_VOLCAN_BALL_FLOWER).Put(book.Once("LIFT_SEAL", drawSealCard));
}
