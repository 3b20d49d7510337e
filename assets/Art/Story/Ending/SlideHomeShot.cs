/*
 * Builds a two-bar shot in which a flight of steps tips over into a slope and the figures on it
 * slide down to the left. yAt gives the height of the slope at any x, and fallsAt the frame at
 * which it gives way there; steps and riders both use them, so a figure loses its footing together
 * with the step below it. Riders and wind lines live in a scene of their own, made by drawRiders,
 * and Draw then moves that scene as a whole. sits adds the fall and the bumps to a single rider.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The tower's stairs, which took three songs to climb, lie down. Whoever stands on them sits, and slides.</summary>
static class SlideHomeShot
{
    const float SLOPE = 20, TOP_X = 1240, TOP_Y = 190, STEP = 90;
    static readonly float FALL = MathF.Tan(SLOPE * MathF.PI / 180);
    static readonly Land land = Land.Tower;

    /// <summary>
    /// y grows downwards and the slope descends to the left: x = 1240 gives 190, x = 240 gives
    /// about 554. Right of TOP_X it goes on rising, which the wind lines rely on.
    /// </summary>
    static float yAt(float x) => TOP_Y + (TOP_X - x) * FALL;
    /// <summary>When the step there lies down, from above to below.</summary>
    static int fallsAt(float x) => On(STAIRS_FALL) + (int)((TOP_X + 50 - x) / STEP);

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("SLIDE", 2);
        shot.Paint(land.Layer2);
        shot.Disc(300, 190, 190, land.Middle);
        shot.Disc(300, 190, 150, land.Accent);
        new Plane(shot, land, 1.6f).Stars(440, 30, 560, 220, 12, 3);
        shot.Disc(520, 900, 420, land.Tone(1.4f));
        // the tower, its door, and a corner that hangs in a window
        shot.Flat(1030, -60, 420, 900, land.Ground);
        shot.Put(new Sketch(Outline.Card(150, 190, 70, 70, 0, 0), land.Middle)).At(1250, TOP_Y - 78);
        shot.Put(new Sketch(Outline.Card(120, 170, 56, 56, 0, 0), land.Layer1)).At(1140, 590);
        shot.Put(Triangles.Card(40, 8)).At(1140, 610).Hold(On(CORNER_RINGS)).To(On(CORNER_RINGS) + 4).Turn(9).To(On(CORNER_RINGS) + 12).Turn(-6)
            .To(On(CORNER_RINGS) + 22).Turn(0);
        shot.Put(Triangles.Sound(book)).During(On(CORNER_RINGS), On(CORNER_RINGS) + 39).At(1140, 610).Scale(1.2f);

        var step = book.Once("REEL_STEP", slab => slab.Put(new Sketch().Card(Outline.Box(104, 15), Cream, land.Far, 9)));
        // Begins at TOP_X + 50, the x at which fallsAt adds nothing, so each further step gives
        // way one frame later. The slabs are 104 wide but 90 apart and overlap by 14, which leaves
        // no gaps.
        for (var x = TOP_X + 50; x > -160; x -= STEP)
        {
            var falls = fallsAt(x);
            // Tips too far, to -26 degrees, swings back to -17 and comes to rest at -20, the angle
            // of the slope.
            shot.Put(step).At(x, yAt(x) + 8).Hold(falls - 3).To(falls, Ease.EaseInQuad).At(x, yAt(x) + 14).Turn(-SLOPE - 6)
                .To(falls + 4, Ease.EaseOutQuad).Turn(-SLOPE + 3).To(falls + 9).Turn(-SLOPE);
        }

        // all together, faster and faster
        var riders = drawRiders(book);
        // The y offset is the x offset times FALL, so the group stays on the slope: 1300 to the
        // left is about 473 down. It covers 70 in the first beat and 1230 in the next five.
        shot.Put(riders).Hold(On(2)).To(On(3), Ease.EaseInQuad).At(-70, 70 * FALL).To(On(8), Ease.EaseInSine).At(-1300, 1300 * FALL);
        return shot;
    }

    static Symbol drawRiders(Document book)
    {
        var riders = book.Scene("RIDERS", 2);
        // wind behind them
        for (var i = 0; i < 6; i++)
        {
            var x = 1270 + i % 3 * 60f;
            riders.Put(new Sketch(Outline.Box(240 - i * 18, 5), land.Accent)).From(On(4)).At(x, yAt(x) - 26 - i * 30).Turn(-SLOPE).Scale(0, 1).To(On(6))
                .Scale(1);
        }
        sits(riders.Plays(FriendArt.Letter(book), "0 emptyhappy 1 emptyhappy 1.3 emptyscared~ 2.4 emptyhappy~"
            + Sway(3, 8, 0.5f, "emptycheer", "emptyhappy")).Scale(0.86f), 1170, LetterFront.FOOT * 0.86f);
        sits(riders.Plays(LastGuest.Build(book), "0 hopa 0.5 hopb 1 hopa 1.3 startled~ 2.4 whee~" + Sway(3, 8, 0.5f, "whee", "wheeb")).Scale(0.84f), 930,
            LastGuest.FOOT * 0.84f);
        for (var player = 1; player <= 4; player++) sits(riders.Hero(player, 0, 0, 0.72f), 350 + player * 92, 53 * 0.72f);
        return riders;
    }

    /// <summary>Stands until its step gives way, hangs in the air for a moment, and sits; then every bump throws it up.</summary>
    static void sits(Piece who, float x, float foot)
    {
        var (sin, cos) = MathF.SinCos(SLOPE * MathF.PI / 180);
        // foot is the distance from the figure's origin to its sole, already scaled. Leaning the
        // figure about its sole moves the origin: with a foot of 100 it lies 34 to the left and 94
        // up, and the sole still touches the slope at x.
        float y = yAt(x), seatX = x - sin * foot, seatY = y - cos * foot;
        var falls = fallsAt(x);
        who.At(x, y - foot).Hold(falls).To(falls + 7, Ease.EaseOutQuad).At(x, y - foot - 46).Turn(8).To(falls + 16, Ease.EaseInQuad).At(seatX, seatY)
            .Turn(-SLOPE);
        for (var beat = 3; beat < 8; beat++)
        {
            // The bump runs down the row from the top, one frame later per 60 of x: 2 frames after
            // the beat at x = 1170, 14 at x = 442. It counts from the starting place, not from
            // where the slide has taken the rider.
            var bump = On(beat) + (int)((1290 - x) / 60);
            who.Hold(bump).To(bump + 6, Ease.EaseOutQuad).At(seatX, seatY - 20).Turn(-SLOPE + 6).To(bump + 12, Ease.EaseInQuad).At(seatX, seatY).Turn(-SLOPE);
        }
    }
}
