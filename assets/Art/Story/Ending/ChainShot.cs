/*
 * Draws a chain of figures that moves left over a row of gears, one gear a beat, and colours each
 * gear it touches. drawChain builds the chain as one scene with its last figure at x 0, so Draw
 * only has to move that scene from gear to gear. drawGear reads the same FIRST_X, STEP and On(i),
 * which keeps touch and colour together.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Over the works, all in a chain. The last one's feet touch a grey gear on every beat: it turns again, and has a colour.</summary>
static class ChainShot
{
    const float STEP = 128, FIRST_X = 1170, GEAR_Y = 690, GEAR = 78, FEET = GEAR_Y - GEAR + 4;
    static readonly Land land = Land.Industry;
    /// <summary>
    /// One for each touched gear, so GEARS may have at most eight entries.
    /// </summary>
    static readonly uint[] COLOURS = [Player[1], Player[2], Player[3], Player[4], GuestArt.MINT, GuestArt.ROSE, Cream, Gold];

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("CHAIN", 2);
        shot.Paint(land.Middle);
        shot.Disc(330, 190, 330, land.Tone(0.6f));
        new Plane(shot, land, 1.5f).Gear(1010, 420, 300, 18);
        // Two more than are touched: they stay grey and carry the row on to the left.
        for (var i = 0; i < GEARS.Length + 2; i++) drawGear(shot, i);

        var chain = shot.Put(drawChain(book)).At(FIRST_X, 0);
        // Halfway between two gears it is 40 higher, and on beat i + 1 it is down at gear i + 1:
        // the first move ends at 1170 - 128 = 1042.
        for (var i = 0; i < GEARS.Length; i++)
            chain.To(On(i) + 14, Ease.EaseOutSine).At(FIRST_X - (i + 0.5f) * STEP, -40).To(On(i + 1), Ease.EaseInSine).At(FIRST_X - (i + 1) * STEP, 0);
        return shot;
    }

    static void drawGear(Symbol shot, int i)
    {
        var book = shot.Document;
        // Colour 0 gives the bare gear without a ring.
        Symbol gear(uint colour) => book.Once($"REEL_GEAR{colour:X}", wheel =>
        {
            new Plane(wheel, land, 3).Gear(0, 0, GEAR, 12);
            if (colour != 0) wheel.Put(new Sketch(Outline.Ring(GEAR * 0.8f, GEAR * 0.28f), colour));
        });
        var (x, turn, touched) = (FIRST_X - i * STEP, i * 15f, On(i));
        if (i == 0 || i >= GEARS.Length) shot.Put(gear(0)).At(x, GEAR_Y).Turn(turn);
        else shot.Put(gear(0)).Until(touched - 1).At(x, GEAR_Y).Turn(turn);
        if (i >= GEARS.Length) return;
        // From the next beat on, even gears turn by 30 and odd ones by -30, as meshed wheels do:
        // gear 1 goes from 15 to -15, gear 2 from 30 to 60.
        var turns = shot.Put(gear(COLOURS[i])).From(touched).At(x, GEAR_Y + 14).Turn(turn).Scale(1.08f, 0.9f).To(touched + 8, Ease.EaseOutBack)
            .At(x, GEAR_Y).Scale(1);
        // with its neighbours, and against them
        for (var next = touched + BEAT; next < 2 * BAR; next += BEAT) turns.Hold(next - 8).To(next, Ease.EaseOutBack).Turn(turn += i % 2 == 0 ? 30 : -30);
        shot.Tock(i, x, GEAR_Y - GEAR, 0.8f);
    }

    /// <summary>From the feet of the last, which touch the gears, up to the pinwheel.</summary>
    static Symbol drawChain(Document book)
    {
        var chain = book.Scene("CHAIN", 2);
        chain.Plays(PinwheelArt.Pinwheel(book), "0 gust1 1 gust2 3 gust3 5 panic1 7.9 glad").At(-592, 92).Scale(1.36f).Turn(14);
        for (var player = 1; player <= 4; player++)
        {
            float x = -406 - (4 - player) * 46, y = 204 - (4 - player) * 13;
            // The player's number is added to the frames of its swing, so the movement runs
            // through the four a frame apart.
            var hero = chain.Hero(player, x, y + 26, 0.5f);
            for (var beat = 0; beat < 8; beat++) hero.To(On(beat) + 14 + player).At(x, y - 8).Turn(14).To(On(beat + 1) + player).At(x, y + 5).Turn(-10);
        }
        chain.Press(-176, FEET - 96, 0.74f, Sway(0, 8, 0.5f, "held", "heldb")).Turn(18).To(BAR).Turn(22).To(2 * BAR).Turn(16);
        chain.Plays(FriendArt.Letter(book), Sway(0, 8, 0.5f, "emptycheer", "emptyhappy")).At(0, FEET - LetterFront.FOOT * 0.7f).Scale(0.7f).Turn(-6);
        return chain;
    }
}
