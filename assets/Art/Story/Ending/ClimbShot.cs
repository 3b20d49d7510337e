/*
 * Draws a press climbing three drums in the dark, while pairs of eyes open around it and a crown
 * sinks towards the last drum. Draw relies on its layers: a dark sheet covers floor, drums and
 * press and lifts in two stages, while eyes and crown are put down after it and stay bright.
 * CLIMBS times the leaps in drawPress and also the moment from which pair turns the eyes upwards.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The door is shut, so the light is gone: only eyes. A drum a bar it climbs, the crown sinks, and for a bar nobody breathes.</summary>
static class ClimbShot
{
    public const float BIG_X = 690, BIG_Y = 500, CROWN_Y = 230;
    const float FLOOR = 630, SIZE = 0.72f, START_X = 130;
    /// <summary>
    /// Drum i is reached at CLIMBS[i], so the two lists must be kept in step.
    /// </summary>
    static readonly (float X, float Y, float Width)[] STEPS = [(300, 610, 130), (450, 566, 180), (BIG_X, BIG_Y, 330)];

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("CLIMB", 4);
        shot.Paint(RuinsShot.NIGHT);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        shot.Spot(BIG_X, FLOOR + 14, 330).Alpha(0).Hold(On(7)).To(On(8)).Alpha(1);
        foreach (var (x, y, width) in STEPS) shot.Put(Trails.Drum(width, Trails.Look.Done)).At(x, y);
        drawPress(shot);
        // the dark lies on all of it, and lifts a little with every step
        shot.Paint(0xFF070718).Alpha(0.98f).Hold(On(2.4f)).To(On(4)).Alpha(0.6f).Hold(On(7)).To(On(8.5f)).Alpha(0);
        drawEyes(shot);
        foreach (var part in new[] { shot.Put(new Sketch(Outline.Bar(-2, -800, 4, 740), Mist)), shot.Put(FeastArt.Crown(book)).Scale(0.74f) })
            part.At(BIG_X, -20).Hold(On(8)).To(On(15.6f), Ease.Linear).At(BIG_X, CROWN_Y);
        return shot;
    }

    static void drawPress(Symbol shot)
    {
        // The faces have their beats written out, with leaps at 3.7, 7.7 and 11.7, while the
        // movement below reads CLIMBS. If one is changed, so must the other be.
        var press = shot.Press(START_X, FLOOR + 24, SIZE,
            "0 peeks 3.4 crouch 3.7 leap 4 crouch 4.5 peeksr 5.5 peeksl 7.3 crouch 7.7 leap 8 crouch 8.6 up 10 peeksr 11 up 11.3 crouch 11.7 leap 12 "
                + "crouch 12.5 holds~");
        for (var i = 0; i < STEPS.Length; i++)
        {
            var ((x, y, _), lands) = (STEPS[i], On(CLIMBS[i]));
            // The top of the leap is halfway between the last key's X and the next drum, (130 +
            // 300) / 2 = 215 at first, and 200 * 0.72 + 70 = 214 above it. Taking off FOOT * SIZE
            // sets the feet on the drum, not the middle.
            press.Hold(lands - 16).To(lands - 7, Ease.EaseOutQuad).At((press.Keys[^1].X + x) / 2, y - 200 * SIZE - 70).To(lands, Ease.EaseInQuad)
                .At(x, y + 8 - LastGuest.FOOT * SIZE);
        }
    }

    /// <summary>Its own, and then more and more: somebody is there.</summary>
    static void drawEyes(Symbol shot)
    {
        // as far apart and as unequal as on its face
        pair(shot, START_X - 4, FLOOR + 24 - 139 * SIZE, 0.74f, 1.08f, 36, 0.3f, 3.3f, 1, 1.9f, 2.7f);
        pair(shot, 1080, 300, 1, 1, 44, 5, 16, 7.2f, 10, 13.4f);
        pair(shot, 110, 250, 0.8f, 0.8f, 34, 6, 16, 9.3f, 12.8f, 14.6f);
        pair(shot, 1150, 520, 0.9f, 1.2f, 46, 7, 16, 10.6f, 14.2f);
        pair(shot, 330, 110, 0.5f, 0.5f, 20, 9, 16, 11, 13.8f);
        pair(shot, 930, 150, 0.7f, 0.7f, 30, 9.5f, 16, 13.2f, 15);
        pair(shot, 90, 420, 0.9f, 0.9f, 40, 10, 16, 13.6f);
        pair(shot, 960, 620, 0.5f, 0.5f, 20, 10.5f, 16, 14.2f);
        pair(shot, 1180, 140, 0.5f, 0.5f, 22, 11, 16, 12.6f, 14.8f);
        pair(shot, 170, 110, 0.45f, 0.45f, 18, 11.5f, 16, 14);
    }

    /// <summary>They open, blink and look elsewhere, and in the last bar all look up.</summary>
    static void pair(Symbol shot, float x, float y, float left, float right, float apart, float opens, float until,
        params ReadOnlySpan<float> blinks)
    {
        // The eyes lie apart to either side of x, so 44 puts them 88 from each other. The times
        // are beats; blinks must rise, and start after the first look aside, which ends 20 frames
        // after opening.
        var book = shot.Document;
        var ball = book.Once("REEL_EYE", eye => eye.Put(new Sketch(Outline.Circle(30), Cream)));
        var pupil = book.Once("REEL_PUPIL", eye => eye.Put(new Sketch(Outline.Circle(13), Ink)));
        var (from, up) = (On(opens), On(CLIMBS[2]));
        foreach (var (side, size) in new[] { (-1, left), (1, right) })
        {
            // Both eyes look the same way, at first towards BIG_X, and change sides with each
            // blink. The pair at 1080 starts at -9 times its size.
            float eyeX = x + side * apart, looks = (x < BIG_X ? 9 : -9) * size;
            var white = shot.Put(ball).During(from, On(until) - 1).At(eyeX, y).Scale(size, 0).To(from + 6, Ease.EaseOutQuad).Scale(size);
            var looking = shot.Put(pupil).During(from, On(until) - 1).At(eyeX, y).Scale(size, 0).To(from + 6, Ease.EaseOutQuad).Scale(size).To(from + 20)
                .At(eyeX + looks, y + 3 * size);
            foreach (var beat in blinks)
            {
                var blink = On(beat);
                white.Hold(blink).To(blink + 3, Ease.Linear).Scale(size, 0.04f).To(blink + 8).Scale(size);
                looks = -looks;
                // Only a blink at or after the third climb moves the pupil from 3 below the middle
                // to 9 above it, so a pair that should look up needs a blink that late.
                looking.Hold(blink).To(blink + 3, Ease.Linear).Scale(size, 0).To(blink + 8).Scale(size).At(eyeX + looks, y + (blink < up ? 3 : -9) * size);
            }
        }
    }
}
