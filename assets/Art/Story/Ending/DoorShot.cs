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
    const uint CUT = 0xFFF08A1D, INSIDE = 0xFFFFE08A, GROUND = 0xFFF0A850;
    const float PRESS_X = 1000, EDGE_ON = 2.35f, OPEN = 2.6f, COMES = 3.4f, WAITS = 4.3f, STEPS = 6, IN = 6.4f, GONE = 7, SHUTS = 7.1f;
    /// <summary>How long its picture looks when it lies in front of the door, as a bridge.</summary>
    const float LIES = 0.72f;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("DOOR", 2);
        Lay(shot);
        // the night around it is dimmed, and nobody in it
        shot.Paint(GateShot.GROUND).From(On(SNIP)).Alpha(0).To(On(COMES)).Alpha(0.5f).Hold(On(SHUTS)).To(On(DOOR_SHUTS)).Alpha(0);
        drawCut(shot);
        var (x, y, size) = Picture;
        shot.Letter(LETTER_X, FLOOR, SIZE, "2 giggles 2.3 giggleb 2.6 giggles 3 shows~ 7 shows 7.5 giggles~ 7.9 shows", "", SNIP);
        foreach (var (halo, alpha) in new[] { (1.2f, 0.3f), (1.1f, 0.5f) })
            shot.Put(new Sketch(LastGuest.Cut.At(0, 10, 0, halo, halo), Alpha(INSIDE, alpha))).From(On(SNIP)).At(x, y).Scale(size)
                .Alpha(0).To(On(OPEN)).Alpha(1).Hold(On(SHUTS)).To(On(DOOR_SHUTS)).Alpha(0);
        shot.Put(drawInside(book)).From(On(SNIP)).At(x, y).Scale(size);
        // it falls out of the door, on whatever is before it
        shot.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Polygon(-124, 92, 124, 92, 330, 320, -330, 320), Alpha(INSIDE, 0.36f))).From(On(SNIP))
            .At(x, y).Scale(size).Alpha(0).To(On(OPEN)).Alpha(1).Hold(On(SHUTS)).To(On(DOOR_SHUTS)).Alpha(0);

        drawBridge(shot, x, y + GuestArt.BOTTOM * size, size);
        shot.Press(PRESS_X, FLOOR, size, "2 startled 3 awe", hasTie: false, from: SNIP, to: TIE_BACK);
        drawGuest(shot, x, y, size);
        drawSmallest(shot, x, y, size);
        drawPicture(shot, x, y + GuestArt.BOTTOM * size, size);
        return shot;
    }

    /// <summary>From near: the blade goes once around, and light is behind its cut.</summary>
    static void drawCut(Symbol shot)
    {
        const float x = 430, y = 560, size = 1.44f, letter = size / LetterFront.PRINT;
        int starts = On(0.25f), ends = On(SNIP) - 3;
        shot.Letter(x - LetterFront.PRINT_X * letter, y - (LetterFront.PRINT_Y - LetterFront.FOOT) * letter, letter,
            "0 still" + Sway(0.3f, SNIP, 0.2f, "giggles", "giggleb"), "0 fitsnods 0.3 fitslaugh", 0, SNIP);
        int passes(float way) => starts + (int)((ends - starts) * way);
        Dashes(shot, x, y, size, _ => 1, passes);

        var points = Solid.Along(LastGuest.Cut.At(0, 0, 0, 1.1f, 1.1f), ends - starts + 1);
        var slit = shot.Document.Once("REEL_SLIT", card => card.Put(new Sketch(Outline.Box(54, 10).Soft(5), CUT)));
        var press = shot.Press(0, 0, size, "0 cuts 2 cuts", hasTie: false, to: SNIP);
        for (var i = 0; i < points.Count; i++)
        {
            var ((px, py), (nextX, nextY)) = (points[i], points[(i + 1) % points.Count]);
            shot.Put(slit).During(starts + i, On(SNIP) - 1).At(x + (px + nextX) / 2 * size, y + (py + nextY) / 2 * size)
                .Turn(MathF.Atan2(nextY - py, nextX - px) * 180 / MathF.PI);
            // it leans up and down, as its arm is too short for all of the way
            var lean = -10 - py * 0.1f;
            var (sin, cos) = MathF.SinCos(lean * MathF.PI / 180);
            if (i > 0) press.To(starts + i, Ease.Linear);
            float armX = LastGuest.TIP_X * cos - LastGuest.TIP_Y * sin, armY = LastGuest.TIP_X * sin + LastGuest.TIP_Y * cos;
            press.At(x + (px - armX) * size, y + (py - armY) * size).Turn(lean);
            if (i == 0) press.Hold(starts);
        }
    }

    /// <summary>With its tie on it dares, and fits to the hair. Then it goes on, towards the drum, and only when it is in the door shuts.</summary>
    static void drawGuest(Symbol shot, float x, float y, float size)
    {
        var (leaps, fits, stands) = (On(STEPS) - 16, On(STEPS), FLOOR - LastGuest.FOOT * size);
        shot.Press(PRESS_X, FLOOR, size, "5 awe 5.2 touched~ 5.5 crouch 5.8 hopa 6 fits= 7 fits", from: TIE_BACK, to: SHUTS)
            .Hold(leaps).To(leaps + 7, Ease.EaseOutQuad).At((PRESS_X + x) / 2, stands - 130).To(fits, Ease.EaseInQuad).At(x, y).To(fits + 4).At(x, y + 4)
                .To(fits + 8).At(x, y)
            .Hold(On(IN)).To(On(GONE), Ease.EaseInOutSine).At(x, y + 26 * size).Scale(size * 0.34f).To(On(SHUTS), Ease.Linear).Alpha(0);
        shot.Tock(STEPS, x, y, 1.6f);
    }

    /// <summary>Cut out, it tips towards us, and comes back at the end.</summary>
    static void drawPicture(Symbol shot, float x, float sill, float size)
    {
        const float thin = 0.03f;
        float high(float scale) => sill - GuestArt.BOTTOM * size * scale;
        var shuts = On((SHUTS + DOOR_SHUTS) / 2);
        shot.Press(0, 0, 1, "2 fits", from: SNIP, to: EDGE_ON).At(x, high(1)).Scale(size)
            .To(On(SNIP) + 4, Ease.EaseOutQuad).At(x, high(1) + 6).Scale(size * 1.04f)
            .To(On(EDGE_ON), Ease.EaseInQuad).At(x, high(thin)).Scale(size * 1.08f, size * thin);
        shot.Press(0, 0, 1, "7 fitsback", from: (SHUTS + DOOR_SHUTS) / 2).At(x, high(thin)).Scale(size * 1.08f, size * thin).Hold(shuts)
            .To(On(DOOR_SHUTS), Ease.EaseInQuad).At(x, high(1)).Scale(size).To(On(DOOR_SHUTS) + 4, Ease.EaseOutQuad).Scale(size * 1.05f, size * 0.96f)
            .To(On(DOOR_SHUTS) + 10).Scale(size);
    }

    /// <summary>As long as it lies one sees its back, which is paper.</summary>
    static void drawBridge(Symbol shot, float x, float sill, float size)
    {
        var back = shot.Document.Once("REEL_BRIDGE", card => card.Put(new Sketch()
            .Fill(LastGuest.Cut.At(0, -GuestArt.BOTTOM - 14), 0xFFD39A5C).Fill(LastGuest.Cut.At(0, -GuestArt.BOTTOM), 0xFFFFF3D2)));
        shot.Put(back).During(On(EDGE_ON), On((SHUTS + DOOR_SHUTS) / 2)).At(x, sill).Scale(size * 1.08f, 0)
            .To(On(OPEN), Ease.EaseOutQuad).Scale(size * 1.08f, -size * LIES * 1.1f).To(On(OPEN) + 6).Scale(size * 1.08f, -size * LIES * 0.9f)
            .To(On(OPEN) + 12).Scale(size * 1.08f, -size * LIES)
            .Hold(On(SHUTS)).To(On((SHUTS + DOOR_SHUTS) / 2), Ease.EaseInQuad).Scale(size * 1.08f, 0);
    }

    /// <summary>Out of the light, with the tie on its head; and up to where it belongs.</summary>
    static void drawSmallest(Symbol shot, float x, float y, float size)
    {
        const float waitsX = 800;
        var (doorY, comes, waits, gives) = (y + 60 * size, On(COMES), On(WAITS), On(TIE_BACK));
        shot.Hero(4, 0, 0, 0.9f).From(comes).At(x - 6, doorY).Scale(0.2f).To(comes + 10, Ease.EaseOutBack).Scale(0.9f)
            .Leaps(WAITS, waitsX, FLOOR + 14, 90, 18).Leaps(TIE_BACK + 0.2f, 860, FLOOR + 14, 110, 20)
            // in behind it, just before it shuts
            .Until(On(SHUTS) + 2).Leaps(6.3f, 740, FLOOR + 14, 60, 16).Hold(On(GONE) - 14).To(On(GONE) - 6, Ease.EaseOutQuad).At((740 + x) / 2, doorY - 110)
                .To(On(SHUTS), Ease.EaseInQuad).At(x + 30, doorY).Scale(0.3f);
        shot.Put(TieShot.Tie(shot.Document)).During(comes, gives - 1).At(x - 6, doorY - 50).Scale(0.3f).To(comes + 10, Ease.EaseOutBack).Scale(1.1f)
            .Hold(waits - 18).To(waits - 9, Ease.EaseOutQuad).At((x + waitsX) / 2, doorY - 150).To(waits, Ease.EaseInQuad).At(waitsX, FLOOR - 92)
                .To(waits + 6).At(waitsX, FLOOR - 80)
            .Hold(gives - 16).To(gives - 8, Ease.EaseOutQuad).At((waitsX + PRESS_X) / 2, FLOOR - 250).Turn(-14).To(gives - 1, Ease.EaseInQuad)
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
