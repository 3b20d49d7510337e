/*
 * Draws a letter let down until its feet hang at FEET, and a ruler and two pointed legs that come
 * to measure it. Each is keyed on its own, but they share FEET and the frames from RULER and
 * POINTS. So the letter stops swaying just after the ruler's last step.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.CavernFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Night. The letter comes after its post. A ruler stops exactly below it, and two points beside it: somebody is tidy.</summary>
static class MeasuredShot
{
    const float FEET = 560;

    public static Symbol Draw(Document book, string name, int frames)
    {
        var shot = book.Framed(name, frames);
        DownShaftShot.Shaft(shot, 0xFF3A4AA0);
        new Plane(shot, Land.Cavern, 0).Stars(540, 220, 200, 180, 7, 2);
        const float size = 0.94f, hangs = FEET - 160 * size;
        int stops = on(3), fits = on(RULER[^1]), points = on(POINTS);

        shot.Put(new Sketch(Outline.Bar(-2, -800, 4, 800), Cream)).At(640, -200).To(stops, Ease.EaseOutSine).At(640, hangs - 90);
        shot.Acts(FriendArt.Letter(book), "0 emptykind 1 emptypeek 2 emptykind 4 emptykind 4.3 emptyoh~ 5.5 emptyoh 5.7 emptyscared!")
            .Scale(size).At(640, -240).To(stops, Ease.EaseOutSine).At(640, hangs).To(stops + 40).Turn(3).To(fits).Turn(-2).To(fits + 20).Turn(0);

        // it comes in steps, and the last one fits
        var rule = new Sketch().Card(Outline.Box(1500, 54), Cream, CreamEdge, 8);
        for (var mark = -36; mark <= 36; mark++) rule.Fill(Outline.Bar(mark * 20 - 1.5f, -27, 3, mark % 5 == 0 ? 26 : 14), Land.Cavern.Layer1);
        // Each step adds 385, so four steps bring the ruler's middle from -900 to 640, right below
        // the letter. With another number of entries in RULER, the start or the 385 has to change.
        var slides = shot.Put(rule).At(-900, FEET + 32);
        foreach (var step in RULER) slides.Hold(on(step) - 8).To(on(step), Ease.EaseOutQuad).By(385, 0);

        foreach (var side in new[] { -1, 1 })
        {
            // The leg's point is its origin, so At places the tip itself: 190 to either side when
            // it lands, 170 after the last move.
            var leg = shot.Put(new Sketch { Detail = 0.8f }.Strike(Outline.Polygon(-34, -900, 34, -900, 0, 0), 7)).At(640 + side * 560, -120)
                .Turn(side * 34).Hold(points - 20);
            leg.To(points, Ease.EaseInQuad).At(640 + side * 190, FEET - 2).Turn(side * 30).To(points + 6).At(640 + side * 190, FEET + 2)
                // and a little nearer
                .Hold(on(6.8f)).To(on(6.8f) + 5, Ease.EaseOutQuad).At(640 + side * 170, FEET);
        }
        return shot;
    }
}
