/*
 * Draws a dim tunnel, a table laid out in three rooms, and a hole that strikes, all as vector
 * symbols in the Document it is given. The three methods do not call each other. Each asks the
 * book for a symbol with a length in frames, puts sketches into it and chains keys behind each
 * Put, so the values after To(n) or Hold(n) belong to frame n. Instance names such as hole0, room1
 * or warningMc are what code finds the parts by, so they have to stay in step with it.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Places that belong to one song: a tunnel with an eye at its end, and a long table with black holes on its plates.</summary>
static class PlaceArt
{
    const int RUN = 120;

    /// <summary>Thin light on any ground: it lies behind everything, and hurts nobody.</summary>
    public static void DrawTunnel(Document book)
    {
        // The lids stay open until frame 220, are shut to 8% of their height at 228 and are open
        // again at 240, where the loop can start over without a jump.
        const int blink = 240;
        var eye = book.Symbol("TUNNEL_EYE", blink);
        var lids = Cuts.Out("-150 0, 150 0 ~0.3, -150 0 ~0.3");
        // The cut takes a disc of radius 46 out of the lids and the next fill puts one of radius
        // 20 back, so a gap 26 wide is left around the pupil.
        eye.Put(new Sketch().Fill(lids, Alpha(Cream, 0.1f)).Cut(Outline.Circle(46)).Fill(Outline.Circle(20), Alpha(Cream, 0.14f)))
            .Hold(blink - 20).To(blink - 12).Scale(1, 0.08f).To(blink).Scale(1);
        book.Symbol(FX_INTO_THE_ZONE_BACK_ANIM).Put(eye);

        // One frame longer than RUN, so that the last key, on frame 120, lies inside the symbol.
        var frame = book.Symbol(FX_INTO_THE_ZONE_LINE_ANIM, RUN + 1);
        const float width = 1500, height = 900;
        // The two cut factors differ so that the border is equally thick all round: (1500 - 1410)
        // / 2 and (900 - 810) / 2 are both 45.
        frame.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Box(width, height), Alpha(Cream, 0.09f)).Cut(Outline.Box(width * 0.94f, height * 0.9f)))
            .Scale(0.14f).Alpha(0).Turn(-24).To(RUN / 3, Ease.EaseInQuad).Scale(0.24f).Alpha(0.8f).Turn(-16)
            .To(RUN, Ease.EaseInQuad).Scale(1.25f).Alpha(1).Turn(0);

        const int sinks = 60;
        var square = book.Symbol(FX_INTO_THE_ZONE_SQUARE_IN_ANIM, sinks);
        // A border 12 thick that starts 320 wide and sinks to 4, with a quarter turn on the way.
        square.Put(new Sketch().Fill(Outline.Square(200), Alpha(Cream, 0.16f)).Cut(Outline.Square(176)))
            .Scale(1.6f).Alpha(0).To(10).Alpha(1).To(sinks, Ease.EaseOutQuad).Scale(0.02f).Turn(90);
    }

    /// <summary>The camera comes from the left: starters, the main course, and below it the dessert.</summary>
    public static void DrawTable(Document book)
    {
        const int opens = 80, lifts = 90;
        // The second room lies 1400 to the right of the first, the third 900 below the second.
        const float course = 1400, dessert = 900;
        (float X, float Y)[] rooms = [(0, 0), (course, 0), (course, dessert)];
        var plate = book.Symbol("PLATE");
        plate.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(150), Alpha(Cream, 0.06f)).Cut(Outline.Circle(104))
            .Fill(Outline.Ring(96, 90), Alpha(Cream, 0.06f)));
        var cutlery = book.Symbol("CUTLERY");
        cutlery.Put(new Sketch { Detail = 0.5f }
            .Fill(Cuts.Out("-8 150, -8 0, -26 -30, -26 -130, -14 -130, -14 -50, -6 -50, -6 -130, 6 -130, 6 -50, 14 -50, 14 -130, 26 -130, 26 -30, 8 0, 8 150"),
                Alpha(Cream, 0.06f)));

        var stage = book.Symbol(FX_TRY_THIS_STAGE_ANIM);
        // Runs on through the rooms and is not reset: hole0 to hole3 are in the first room, hole4
        // to hole7 in the second, hole8 to hole11 in the last.
        var count = 0;
        foreach (var (x, y) in rooms)
            for (var i = 0; i < 4; i++)
            {
                // Even numbers go left and odd ones right, the first two above and the last two
                // below: 0 is at (-310, -150) from the middle of the room, 3 at (310, 150).
                float px = x + (i % 2 == 0 ? -310 : 310), py = y + (i < 2 ? -150 : 150);
                stage.Put(plate).At(px, py);
                // Cutlery lies 200 beyond its plate, on the outer side, and is turned round on the
                // right.
                stage.Put(cutlery).At(px + (i % 2 == 0 ? -200 : 200), py).Turn(i % 2 == 0 ? 0 : 180);
                // marks for code
                stage.Put(book.Once("PLATE_MARK", _ => { }), "hole" + count++).At(px, py);
            }
        // Starts at 1 because the first room is the origin of the stage, so there is no room0.
        for (var i = 1; i < rooms.Length; i++) stage.Put(book.Once("PLATE_MARK", _ => { }), "room" + i).At(rooms[i].X, rooms[i].Y);
        // The door draws nothing; its length of 80 frames is all it brings.
        stage.Put(book.Once("TABLE_DOOR", _ => { }, opens), "firstDoorMc");

        // a bell as large as the room is lifted off the last course
        var bell = book.Symbol("TABLE_BELL", lifts).Stop(1);
        var cover = new Sketch { Detail = 0.5f }.Fill(Cuts.Out("-470 250, 470 250 ~0.36, 470 282, -470 282"), Alpha(Cream, 0.07f))
            .Fill(Outline.Circle(34).At(0, -112), Alpha(Cream, 0.07f));
        bell.Put(cover).To(lifts, Ease.EaseInQuad).At(0, -900).Turn(12);
        stage.Put(bell, "lastRoomIntro").At(course, dessert);
        stage.Put(book.Once("TABLE_PATCH", patch => patch.Put(
                new Sketch { Detail = 0.5f }.Fill(Outline.Star(24, 340, 300), Alpha(Cream, 0.05f)).Cut(Outline.Circle(240)))), "lastRoomPatch")
            .At(course, dessert);

        // hands of a card clock count the guests in
        const int intro = 150;
        // The plates appear on frames 1, 15, 29, 43 and 57 and drop in the same order. The last
        // one is down at frame 148, so a sixth plate or slower steps need a longer intro.
        var opening = book.Symbol(FX_TRY_THIS_INTRO_ANIM, intro);
        for (var i = 0; i < 5; i++)
            opening.Put(plate).At(-520 + i * 260, 0).Pops(1 + i * 14).Hold(110 + i * 4).To(136 + i * 3, Ease.EaseInQuad).At(-520 + i * 260, 700);
    }

    /// <summary>Closed it is a crumb that wanders; it strikes on one frame only, on which code holds it.</summary>
    public static void DrawHole(Document book)
    {
        // Taken from the enemy's own class, so picture and code agree on the frame that strikes.
        // It has to stay well below end, as the rings need the frames between.
        const int open = TryThisBlackHole.FRAME_IDLE, end = 26;
        const float radius = 180;
        var hole = book.Symbol(ENEMY_BLACK_HOLE_TRY_THIS_ANIM, end);
        hole.Put(book.Once("TASTING_CRUMB", crumb => crumb.Put(new Sketch(Outline.Circle(12), Rest))), "warningMc");
        hole.Put("BLACK_HOLE_WARNING").During(1, open - 1);
        hole.Put("BLACK_HOLE_BLADES").During(open, open);
        // Two dashed rings, of radius 165.6 and 100.8, turn against each other while they shrink
        // and fade after the strike.
        foreach (var (size, turn) in new[] { (0.92f, 70), (0.56f, -50) })
            hole.Put(new Sketch().Add(new VectorShape(Outline.Circle(radius * size)) { Stroke = Rest, StrokeWidth = 16, DashOn = 90, DashOff = 46 }))
                .During(open + 1, end - 1).To(end - 1, Ease.EaseOutQuad).Turn(turn).Scale(0.4f).Alpha(0);
        // Hold makes steps and not fades: white is there on the striking frame and gone on the
        // next.
        hole.Put("BLACK_HOLE_FLASH", "whiteAnimMc").Alpha(0).Hold(open).Alpha(1).Hold(open + 1).Alpha(0);
        hole.Put("BLACK_HOLE_WARNING", "scaleWarningMc");
    }
}
