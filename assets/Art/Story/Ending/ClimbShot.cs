using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>It fills the door, so the light is gone: only eyes. A drum a bar it climbs, the crown sinks, and for a bar nobody breathes.</summary>
static class ClimbShot
{
    public const float BIG_X = 690, BIG_Y = 500, BIG = 330;
    const float FLOOR = 630, SIZE = 0.72f;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("CLIMB", 4);
        shot.Paint(RuinsShot.NIGHT);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        var spot = shot.Spot(BIG_X, FLOOR + 14, 330);
        spot.Alpha(0).Hold(On(7)).To(On(8)).Alpha(1);

        (float X, float Y, float Width)[] steps = [(300, 610, 130), (450, 566, 180), (BIG_X, BIG_Y, BIG)];
        foreach (var (x, y, width) in steps) shot.Put(Trails.Drum(width, Trails.Look.Done)).At(x, y);

        // the first thing that one sees of it are its eyes
        var press = shot.Press(130, FLOOR + 24, SIZE, 1, 4 * BAR, $"1 peeks {On(1)} peeksl {On(2)} peeksr {On(3)} peeks {On(3.4f)} crouch {On(3.7f)} leap "
            + $"{On(4)} crouch {On(4.5f)} peeksr {On(5.5f)} peeksl {On(7.3f)} crouch {On(7.7f)} leap {On(8)} crouch "
            + $"{On(8.6f)} up {On(10)} peeksr {On(11)} up {On(11.3f)} crouch {On(11.7f)} leap {On(12)} crouch {On(12.5f)} holds~ {4 * BAR} holds", true);
        for (var i = 0; i < 3; i++)
        {
            var (x, y, _) = steps[i];
            var lands = On(4 + i * 4);
            press.Hold(lands - 16).To(lands - 7, Ease.EaseOutQuad).At((press.Keys[^1].X + x) / 2, y - 200 * SIZE - 70).To(lands, Ease.EaseInQuad)
                .At(x, y + 8 - 100 * SIZE);
        }
        // the dark lies on all of it; it lifts a little with every step
        shot.Paint(0xFF070718).Alpha(0.97f).Hold(On(3)).To(On(5)).Alpha(0.55f).Hold(On(7)).To(On(8.5f)).Alpha(0);
        drawEyes(shot);
        shot.Put(new Sketch(Outline.Bar(-2, -700, 4, 640), Mist)).At(BIG_X, 40).Hold(On(8)).To(On(14), Ease.EaseOutSine).At(BIG_X, 230);
        shot.Put(FeastArt.Crown(book)).Scale(0.74f).At(BIG_X, 40).Hold(On(8)).To(On(14), Ease.EaseOutSine).At(BIG_X, 230);
        return shot;
    }

    /// <summary>Its own, and then more and more: somebody is there.</summary>
    static void drawEyes(Symbol shot)
    {
        var book = shot.Document;
        var eye = book.Once("REEL_EYE", ball => ball.Put(new Sketch(Outline.Circle(30), Cream)));
        var pupil = book.Once("REEL_PUPIL", ball => ball.Put(new Sketch(Outline.Circle(13), Ink)));
        // shut, open, a blink, and all look up at the same time
        void pair(float x, float y, float left, float right, float apart, float opens, float blinks, float until = 16)
        {
            foreach (var (side, size) in new[] { (-1, left), (1, right) })
            {
                float eyeX = x + side * apart, look = x < BIG_X ? 9 : -9;
                var (from, blink, last) = (On(opens), On(blinks), On(until) - 1);
                shot.Put(eye).During(from, last).At(eyeX, y).Scale(size, 0).To(from + 6, Ease.EaseOutQuad).Scale(size).Hold(blink)
                    .To(blink + 3, Ease.Linear).Scale(size, 0.04f).To(blink + 8).Scale(size);
                shot.Put(pupil).During(from, last).At(eyeX, y).Scale(size, 0).To(from + 6, Ease.EaseOutQuad).Scale(size).To(from + 20)
                    .At(eyeX + look * size, y + 3 * size)
                    .Hold(blink).To(blink + 3, Ease.Linear).Scale(size, 0).To(blink + 8).Scale(size).Hold(Math.Max(blink + 9, On(12)))
                        .To(Math.Max(blink + 16, On(12) + 10)).At(eyeX + look * size * 0.8f, y - 9 * size);
            }
        }
        pair(1080, 300, 1, 1, 44, 5, 7.2f);
        pair(260, 250, 0.8f, 0.8f, 34, 6, 9.3f);
        pair(1150, 520, 0.9f, 1.2f, 46, 7, 10.6f);
        pair(440, 130, 0.5f, 0.5f, 20, 9, 11);
        pair(930, 150, 0.7f, 0.7f, 30, 9.5f, 13.2f);
        pair(90, 420, 0.9f, 0.9f, 40, 10, 13.6f);
        pair(960, 620, 0.5f, 0.5f, 20, 10.5f, 14.2f);
        pair(1180, 140, 0.5f, 0.5f, 22, 11, 14.4f);
        pair(170, 110, 0.45f, 0.45f, 18, 11.5f, 14);
    }
}
