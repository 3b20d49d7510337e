/*
 * Draws the two-bar shot in which the press is pulled out of a pipe by a boat and its crew, and
 * flies over to them. Draw lays everything from back to front: the dark opening, the press, the
 * pipe that covers its rear, the crew, and the water over the boat's foot. No method hands
 * anything to the next; press, lip, crew and splashes keep together only because all take their
 * frames from PULLS and PLOP.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The only way out of the works is a pipe, and somebody is square. Pull, pull, pull, plop.</summary>
static class PipeShot
{
    const float MOUTH = 800, PIPE_Y = 300, HIGH = 262, SEA = 590, SIZE = 1.16f, BOAT_X = 190, BOAT = 1.16f, INSIDE = MOUTH + 50;
    static readonly Land land = Land.Industry;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("PIPE", 2);
        shot.Paint(land.Layer1);
        shot.Disc(330, 250, 320, land.Layer2);
        for (var seam = 0; seam < 4; seam++) shot.Flat(MOUTH - 60, 40 + seam * 190, 700, 6, land.Ground);
        // The opening reaches from 780 to 900, and the pipe drawn later starts at 860, so the dark
        // shows only at the mouth.
        shot.Flat(MOUTH - 20, PIPE_Y - HIGH / 2, 120, HIGH, land.Ground);
        // behind it: nothing may steam over its eyes
        shot.Put(shot.Document.Puff("PLOP", puff => puff.Smoke(260, Cream)))
            .During(On(PLOP), On(PLOP) + Puffs.FRAMES - 1).At(MOUTH - 10, PIPE_Y);
        drawPress(shot);
        drawPipe(shot);
        drawCrew(shot);
        shot.Water(SEA, 26, 0xFF2D7CA6);
        foreach (var pull in PULLS) shot.Splash(pull, BOAT_X + 150, SEA + 6);
        return shot;
    }

    static void drawPress(Symbol shot)
    {
        // Press is given the height of the feet, so FOOT * SIZE is added to bring its origin to
        // PIPE_Y + 4, the height which the keys below use.
        var press = shot.Press(INSIDE, PIPE_Y + 4 + LastGuest.FOOT * SIZE, SIZE,
            "0 stuck 0.7 stuck 1 strains! 1.8 stuck 2.7 stuck 3 strains! 3.8 stuck 4.7 stuck 5 strains! 6.8 strains 7 cheers= 7.6 cheersb");
        for (var i = 0; i < PULLS.Length; i++)
        {
            // each time a little more of it comes out
            var pull = On(PULLS[i]);
            // The first pull drags it from 850 to 806 and lets it slip back to 850; the second
            // reaches 776 and settles at 834, the third 746 and 818. A pull fills the frames from
            // 4 before its beat to 24 after, so the next must not begin sooner.
            press.Hold(pull - 4).To(pull, Ease.EaseInQuad).At(INSIDE - 44 - i * 30, PIPE_Y + 4).Scale(SIZE * (1.12f + i * 0.08f), SIZE * 0.92f)
                .To(pull + 14).At(INSIDE - 30 - i * 30, PIPE_Y + 4).To(pull + 24, Ease.EaseOutBack).At(INSIDE - i * 16, PIPE_Y + 4).Scale(SIZE);
        }
        var plop = On(PLOP);
        press.Hold(plop - 8).To(plop, Ease.EaseInQuad).At(INSIDE - 180, PIPE_Y + 4).Scale(SIZE * 1.3f, SIZE * 0.8f)
            .To(plop + 14, Ease.EaseOutQuad).At(500, 160).Scale(SIZE).Turn(-90).To(2 * BAR, Ease.EaseInQuad).At(BOAT_X + 60, 380).Turn(-190);
    }

    /// <summary>It lies in front of whoever is in it, and is not used to that either.</summary>
    static void drawPipe(Symbol shot)
    {
        shot.Flat(MOUTH + 60, PIPE_Y - HIGH / 2 - 14, 600, HIGH + 28, land.Tone(1.3f));
        shot.Flat(MOUTH + 60, PIPE_Y + HIGH / 2 - 40, 600, 54, land.Tone(1.9f));
        var lip = shot.Put(new Sketch().Fill(Outline.Box(64, HIGH + 70).Soft(14), land.Tone(0.7f)).Fill(Outline.Bar(-32, HIGH / 2 - 22, 64, 54).Soft(14),
            land.Tone(1.3f)))
            .At(MOUTH + 70, PIPE_Y);
        foreach (var pull in PULLS) lip.Hold(On(pull)).To(On(pull) + 4).Scale(1.1f, 1.06f).To(On(pull) + 14).Scale(1);
        var plop = On(PLOP);
        // The lip bulges at a pull, but here it is squeezed narrow and tall just as the press gets
        // free.
        lip.Hold(plop - 3).To(plop + 2).Scale(0.8f, 1.2f).To(plop + 14, Ease.EaseOutBack).Scale(1);
    }

    /// <summary>The boat rows away with all its might, and they hang between it and the blade; each time all come back.</summary>
    static void drawCrew(Symbol shot)
    {
        var book = shot.Document;
        var crew = book.Scene("CREW", 2);
        crew.Plays(VehicleArt.Boat(book), "0 happy 0.7 breath 1 rev! 2.6 happy 3 rev! 4.6 happy 5 rev! 7 lookup~ 7.7 scared").Scale(-BOAT, BOAT)
            .At(BOAT_X, SEA - 36);
        for (var player = 1; player <= 4; player++)
        {
            // They form a slanting chain from the boat up towards the pipe, from (210, 506) to
            // (360, 242). Hero wants a floor, and 42 is about its foot of 53 * 0.8, so y is the
            // middle of the piece.
            float x = BOAT_X + 20 + (player - 1) * 50, y = SEA - 84 - (player - 1) * 88;
            var hero = crew.Hero(player, x, y + 42, 0.8f).Turn(-30);
            foreach (var pull in PULLS) hero.Hold(On(pull) - 4).To(On(pull) + 2, Ease.EaseOutQuad).Scale(0.72f, 0.94f).To(On(pull) + 24).Scale(0.8f);
            var plop = On(PLOP);
            // From -30 to -390 is one whole turn, so each comes down with the lean it had, side by
            // side at 90, 130, 170 and 210.
            hero.Hold(plop).To(plop + 12, Ease.EaseOutQuad).At(x - 40, y - 60 - player * 10).Turn(-200).To(2 * BAR, Ease.EaseInQuad)
                .At(BOAT_X - 140 + player * 40, SEA - 90).Turn(-390);
        }
        // The tug moves the whole scene, so boat and heroes stay together while each hero's own
        // keys only stretch it.
        var all = shot.Put(crew);
        foreach (var pull in PULLS) all.Hold(On(pull) - 4).To(On(pull) + 2, Ease.EaseOutQuad).At(-46, 10).To(On(pull) + 26).At(0, 0);
    }
}
