using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Assets.TrustShot;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// One cut along the line, and it tickles. The picture tips out, and where it was is a door: light, a drum, a crown. The smallest brings the tie back,
/// the press steps in, and fits. Then the letter folds up again, and has lost nothing.
/// </summary>
static class DoorShot
{
    const uint NEAR = 0xFF2B6B87, CUT = 0xFFF08A1D, INSIDE = 0xFFFFE08A, GROUND = 0xFFF0A850;
    const float PRESS_X = 1000, EDGE_ON = 2.56f, OPEN = 2.8f, COMES = 3.2f, FAR = 4, WAITS = 4.4f, STEPS = 6.35f, IN = 6.6f, GONE = 7, SHUTS = 7.1f;
    const float FOLDS = (SHUTS + DOOR_SHUTS) / 2;
    /// <summary>How long its picture looks when it lies in front of the door, as a bridge.</summary>
    const float LIES = 0.72f;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("DOOR", 2);
        Lay(shot);
        // the night around it is dimmed, and nobody in it
        shot.Paint(GateShot.GROUND).From(On(FAR)).Alpha(0.5f).Hold(On(SHUTS)).To(On(DOOR_SHUTS)).Alpha(0);
        var (x, y, size) = Picture;
        shot.Letter(LETTER_X, FLOOR, SIZE, "4 shows 7 shows 7.5 giggles~ 7.9 shows", "", FAR);
        drawDoor(shot, x, y, size, light => light.From(On(FAR)).Hold(On(SHUTS)).To(On(DOOR_SHUTS)).Alpha(0));
        shot.Put(bridge(book)).During(On(FAR), On(FOLDS)).At(x, y + GuestArt.BOTTOM * size).Scale(size, -size * LIES)
            .Hold(On(SHUTS)).To(On(FOLDS), Ease.EaseInQuad).Scale(size, 0);
        shot.Press(PRESS_X, FLOOR, size, "4 awe 4.5 awe", hasTie: false, from: FAR, to: TIE_BACK);
        drawGuest(shot, x, y, size);
        drawSmallest(shot, x, y, size);
        drawFlap(shot, x, y + GuestArt.BOTTOM * size, size);

        shot.Put(drawNear(book)).Until(On(FAR) - 1);
        return shot;
    }

    /// <summary>A hole, what is behind it, and the light that falls out on whatever is before it.</summary>
    static void drawDoor(Symbol shot, float x, float y, float size, Action<Piece> shines)
    {
        foreach (var (halo, alpha) in new[] { (1.2f, 0.3f), (1.1f, 0.5f) })
            shines(shot.Put(new Sketch(LastGuest.Cut.At(0, 10, 0, halo, halo), Alpha(INSIDE, alpha))).At(x, y).Scale(size));
        shot.Put(drawInside(shot.Document)).From(On(SNIP)).At(x, y).Scale(size);
        shines(shot.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Polygon(-124, 92, 124, 92, 330, 320, -330, 320), Alpha(INSIDE, 0.36f))).At(x, y).Scale(size));
    }

    /// <summary>Cut out and tipped over, one sees the back of its picture, which is paper.</summary>
    static Symbol bridge(Document book) => book.Once("REEL_BRIDGE", card => card.Put(new Sketch()
        .Fill(LastGuest.Cut.At(0, -GuestArt.BOTTOM - 14), 0xFFD39A5C).Fill(LastGuest.Cut.At(0, -GuestArt.BOTTOM), 0xFFFFF3D2)));

    /// <summary>From near: the blade goes around, with light behind its cut. What it has cut tips out, and somebody comes with a tie.</summary>
    static Symbol drawNear(Document book)
    {
        const float x = 400, y = 540, size = 1.44f, letter = size / LetterFront.PRINT, sill = y + GuestArt.BOTTOM * size;
        const float letterX = x - LetterFront.PRINT_X * letter, letterY = y - (LetterFront.PRINT_Y - LetterFront.FOOT) * letter;
        var near = book.Scene("NEAR", 1);
        // nearly as bright as the press: so nothing flickers where that passes
        near.Paint(NEAR);
        near.Letter(letterX, letterY, letter, "0 still" + Sway(0.3f, SNIP, 0.2f, "tickled", "tickleb"), "0 fitsnods 0.3 fitslaugh", 0, SNIP);
        near.Letter(letterX, letterY, letter, "2 tickled 2.3 tickleb 2.6 tickled 3 still", "", SNIP);
        drawDoor(near, x, y, size, light => light.From(On(SNIP)).Alpha(0).To(On(OPEN)).Alpha(1));
        near.Put(bridge(book)).From(On(EDGE_ON)).At(x, sill).Scale(size, 0).To(On(OPEN), Ease.EaseOutQuad).Scale(size, -size * LIES);
        near.Press(x, sill + (LastGuest.FOOT - GuestArt.BOTTOM) * size, size, "2 fitslaugh", from: SNIP, to: EDGE_ON)
            .To(On(SNIP) + 5, Ease.EaseOutQuad).Scale(size * 1.05f).To(On(EDGE_ON), Ease.EaseInQuad).At(x, sill).Scale(size, size * 0.03f);

        // beside the crown, which one should see
        const float comesX = x + 80 * size;
        near.Hero(4, 0, 0).From(On(COMES)).At(comesX, y + 74 * size).Scale(0.4f).To(On(COMES) + 10, Ease.EaseOutBack).Scale(1.26f);
        near.Put(TieShot.Tie(book)).From(On(COMES)).At(comesX, y + 56 * size).Scale(0.4f).To(On(COMES) + 10, Ease.EaseOutBack)
            .At(comesX, y + 16 * size).Scale(1.54f);
        drawCut(near, x, y, size);
        return near;
    }

    /// <summary>Up on the left and down on the right: its lower edge is only folded.</summary>
    static void drawCut(Symbol near, float x, float y, float size)
    {
        const float press = 2, cut = 0.83f;
        int starts = On(0.2f), ends = On(SNIP);
        Dashes(near, x, y, size, _ => 1, way => way > cut ? ends : starts + (int)((ends - starts) * way / cut));

        var points = Solid.Along(LastGuest.Cut.At(0, 0, 0, 1.1f, 1.1f), (int)((ends - starts) / cut));
        var slit = near.Document.Once("REEL_SLIT", card => card.Put(new Sketch(Outline.Box(50, 10).Soft(5), CUT)));
        var cutter = near.Press(0, 0, press, "0 cuts 2 cuts 2.3 startled~ 3 awe", hasTie: false);
        for (var i = 0; i < ends - starts; i++)
        {
            var ((px, py), (nextX, nextY)) = (points[i], points[i + 1]);
            near.Put(slit).During(starts + i, ends).At(x + (px + nextX) / 2 * size, y + (py + nextY) / 2 * size)
                .Turn(MathF.Atan2(nextY - py, nextX - px) * 180 / MathF.PI);
            // it leans up and down, as its arm is too short for all of the way
            var lean = -26 - py * 0.1f;
            var (sin, cos) = MathF.SinCos(lean * MathF.PI / 180);
            float armX = LastGuest.TIP_X * cos - LastGuest.TIP_Y * sin, armY = LastGuest.TIP_X * sin + LastGuest.TIP_Y * cos;
            if (i > 0) cutter.To(starts + i, Ease.Linear);
            cutter.At(x + px * size - armX * press, y + py * size - armY * press).Turn(lean);
            if (i == 0) cutter.Hold(starts);
        }
        cutter.To(On(OPEN)).At(1120, 470).Turn(0);
    }

    /// <summary>With its tie on it dares, and fits to the hair. Then it goes on, towards the drum, and only when it is in the door shuts.</summary>
    static void drawGuest(Symbol shot, float x, float y, float size)
    {
        var (leaps, fits, stands) = (On(STEPS) - 16, On(STEPS), FLOOR - LastGuest.FOOT * size);
        shot.Tock(STEPS, x, y, 2);
        shot.Press(PRESS_X, FLOOR, size, "5 awe 5.2 touched~ 5.7 crouch 6 hopa 6.3 fits= 7 fits", from: TIE_BACK, to: SHUTS)
            .Hold(leaps).To(leaps + 7, Ease.EaseOutQuad).At((PRESS_X + x) / 2, stands - 130).To(fits, Ease.EaseInQuad).At(x, y).To(fits + 4).At(x, y + 4)
                .To(fits + 8).At(x, y)
            .Hold(On(IN)).To(On(GONE), Ease.EaseInOutSine).At(x, y + 26 * size).Scale(size * 0.34f).To(On(SHUTS), Ease.Linear).Alpha(0);
    }

    /// <summary>The picture comes up again, and the letter has lost nothing.</summary>
    static void drawFlap(Symbol shot, float x, float sill, float size)
    {
        var whole = sill - GuestArt.BOTTOM * size;
        shot.Press(0, 0, 1, "7 fitsback", from: FOLDS).At(x, sill).Scale(size, size * 0.03f)
            .To(On(DOOR_SHUTS), Ease.EaseInQuad).At(x, whole).Scale(size).To(On(DOOR_SHUTS) + 4, Ease.EaseOutQuad).Scale(size * 1.05f, size * 0.96f)
            .To(On(DOOR_SHUTS) + 10).Scale(size);
    }

    /// <summary>With the tie on its head; and up to where it belongs.</summary>
    static void drawSmallest(Symbol shot, float x, float y, float size)
    {
        const float waitsX = 800;
        var (doorX, doorY, waits, gives) = (x + 80 * size, y + 60 * size, On(WAITS), On(TIE_BACK));
        shot.Hero(4, 0, 0, 0.9f).From(On(FAR)).At(doorX, doorY).Leaps(WAITS, waitsX, FLOOR + 14, 90, 12).Leaps(TIE_BACK + 0.5f, 740, FLOOR + 14, 60, 14)
            // in behind it, just before it shuts
            .Until(On(SHUTS) + 2).Leaps(6.3f, 740, FLOOR + 14, 60, 16).Hold(On(GONE) - 14).To(On(GONE) - 6, Ease.EaseOutQuad).At((740 + x) / 2, doorY - 110)
                .To(On(SHUTS), Ease.EaseInQuad).At(x + 30, doorY).Scale(0.3f);
        shot.Put(TieShot.Tie(shot.Document)).During(On(FAR), gives - 1).At(doorX, doorY - 50).Scale(1.1f)
            .Hold(waits - 12).To(waits - 6, Ease.EaseOutQuad).At((x + waitsX) / 2, doorY - 150).To(waits, Ease.EaseInQuad).At(waitsX, FLOOR - 90)
            .To(gives - 8, Ease.EaseOutQuad).At((waitsX + PRESS_X) / 2 - 20, FLOOR - 60).Turn(-14).To(gives - 1, Ease.EaseInQuad)
                .At(PRESS_X, FLOOR - 12 * size).Turn(0);
        shot.Tock(TIE_BACK, PRESS_X, FLOOR - 12);
    }

    /// <summary>What one sees through the hole: the table that was laid all the time.</summary>
    static Symbol drawInside(Document book) => book.Once("REEL_INSIDE", inside =>
    {
        var cut = LastGuest.Cut;
        inside.Put(new Sketch().Fill(cut, INSIDE).Add(new VectorShape(Outline.Bar(-200, 40, 400, 80)) { Fill = GROUND, Within = cut })
            .Add(new VectorShape(cut) { Stroke = 0xFFB06A22, StrokeWidth = 5, StrokeInside = true }));
        for (var i = 0; i < 6; i++) inside.Put(FeastArt.Flag(book, i)).At(-88 + i * 35, -84 + MathF.Abs(i - 2.5f) * -4).Scale(0.8f);
        inside.Put(Trails.Drum(130, Trails.Look.Done)).At(4, 34);
        inside.Put(FeastArt.Crown(book)).At(4, 30).Scale(0.5f);
    });
}
