using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Assets.TrustShot;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// It tickles. The picture tips out, and where it was is a door: light, a drum, a crown. The smallest brings the tie back, the press steps in, and fits.
/// Then the letter folds up again, and has lost nothing.
/// </summary>
static class DoorShot
{
    const uint INSIDE = 0xFFFFE08A, GROUND = 0xFFF0A850, SHADE = 0xFF40283A;
    const float PRESS_X = 1000, OPEN = 2.7f, COMES = 3.4f, WAITS = 4.3f, STEPS = 6.5f, IN = 7, SHUTS = DOOR_SHUTS - 0.3f;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("DOOR", 2);
        Lay(shot);
        drawLaugh(shot);
        var (x, y, size) = Picture;
        // as long as the door is open, there is light on the ground
        shot.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Polygon(-110, 0, 110, 0, 470, 130, -20, 130), Alpha(INSIDE, 0.34f))).From(On(SNIP) + 6)
            .At(x, FLOOR - 40)
            .Alpha(0).To(On(OPEN)).Alpha(1).Hold(On(SHUTS)).To(On(DOOR_SHUTS)).Alpha(0);
        shot.Letter(LETTER_X, FLOOR, SIZE, "2 giggles 2.3 giggleb 2.6 giggles 3 shows~ 6 shows 7.5 giggles~ 7.9 shows", "", SNIP)
            // against the light
            .Colour(SHADE, 0).To(On(WAITS)).Colour(SHADE, 0.46f).Hold(On(SHUTS)).To(On(DOOR_SHUTS)).Colour(SHADE, 0);
        shot.Put(drawInside(book)).From(On(SNIP)).At(x, y).Scale(size);

        shot.Press(PRESS_X, FLOOR, size, "2 startled 3 awe", hasTie: false, from: SNIP, to: TIE_BACK);
        drawGuest(shot, x, y, size);
        drawSmallest(shot, x, y, size);
        drawPicture(shot, x, y, size);
        return shot;
    }

    /// <summary>From behind: the blade goes round, and the letter cannot keep still.</summary>
    static void drawLaugh(Symbol shot)
    {
        const float size = 1.9f, high = FLOOR - LetterFront.FOOT * size;
        shot.Press(1110, FLOOR, 1.5f, Sway(0, SNIP, 0.3f, "trembles", "cuts"), hasTie: false, to: SNIP);
        var letter = shot.Plays(FriendArt.Letter(shot.Document), Sway(0, SNIP, 0.25f, "emptylaugh", "emptylaughb"), 0, SNIP).At(LETTER_X, high).Scale(size);
        for (var frame = 5; frame < On(SNIP) - 4; frame += 5) letter.To(frame, Ease.Linear).At(LETTER_X + (frame % 2 == 0 ? 9 : -9), high - frame % 3 * 9);
    }

    /// <summary>With its tie on it dares, and fits to the hair.</summary>
    static void drawGuest(Symbol shot, float x, float y, float size)
    {
        var (leaps, fits, stands) = (On(STEPS) - 16, On(STEPS), FLOOR - LastGuest.FOOT * size);
        shot.Press(PRESS_X, FLOOR, size, "5 awe 5.3 touched~ 5.8 hopes~ 6 crouch 6.3 hopa 6.5 fits= 7 fits", from: TIE_BACK, to: DOOR_SHUTS)
            .Hold(leaps).To(leaps + 7, Ease.EaseOutQuad).At((PRESS_X + x) / 2, stands - 110).To(fits, Ease.EaseInQuad).At(x, y).To(fits + 5).At(x, y + 4)
                .To(fits + 9).At(x, y)
            // on, towards the drum
            .Hold(On(IN)).To(On(DOOR_SHUTS), Ease.EaseInSine).At(x, y + 6).Scale(size * 0.74f);
    }

    /// <summary>Cut out, it tips towards us and is a bridge; at the end it folds up, and the door is shut.</summary>
    static void drawPicture(Symbol shot, float x, float y, float size)
    {
        var low = y + 92 * size;
        shot.Press(0, 0, 1, "2 fits 7.4 fits 7.7 fitsback", from: SNIP).At(x, y).Scale(size)
            .To(On(SNIP) + 7, Ease.EaseInQuad).At(x, y + 12).Scale(size * 1.03f, size * 0.88f)
            .To(On(OPEN), Ease.EaseInQuad).At(x, low + 4).Scale(size * 1.1f, size * -0.14f)
            .To(On(OPEN) + 5, Ease.EaseOutQuad).Scale(size * 1.1f, size * -0.06f).To(On(OPEN) + 11).Scale(size * 1.1f, size * -0.1f)
            .Hold(On(SHUTS)).To(On(DOOR_SHUTS), Ease.EaseInQuad).At(x, y).Scale(size).To(On(DOOR_SHUTS) + 4, Ease.EaseOutQuad).Scale(size * 1.05f, size * 0.96f)
                .To(On(DOOR_SHUTS) + 10).Scale(size);
    }

    /// <summary>Out of the light, with the tie on its head; and up to where it belongs.</summary>
    static void drawSmallest(Symbol shot, float x, float y, float size)
    {
        const float waitsX = 800;
        var (doorY, comes, waits, gives) = (y + 60 * size, On(COMES), On(WAITS), On(TIE_BACK));
        shot.Hero(4, 0, 0, 0.9f).From(comes).At(x - 6, doorY).Scale(0.2f).To(comes + 10, Ease.EaseOutBack).Scale(0.9f)
            .Leaps(WAITS, waitsX, FLOOR + 14, 90, 18).Leaps(TIE_BACK + 0.2f, 880, FLOOR + 14, 110, 20).Leaps(6.2f, 880, FLOOR + 14, 40, 16)
            // just before it shuts
            .Until(On(DOOR_SHUTS)).Hold(On(IN) - 6).To(On(IN) + 2, Ease.EaseOutQuad).At((880 + x) / 2, doorY - 190).To(On(SHUTS) + 4, Ease.EaseInQuad)
                .At(x + 20, doorY).Scale(0.4f);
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
