/*
 * Builds one 1410-frame timeline, ROOTS_DIVE, in which a falling corner is turned upright and four
 * players are set down around it. Draw lays the pieces down in depth order, since later ones cover
 * earlier ones: light, ruler, corner, the four from drawFour, the spider from drawDividers, then
 * the darkness with the eyes on top. They take most of their frames from the same constants, so
 * that a moment can be shifted for the pieces tied to it.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A corner falls into the dark, and four after it. The great dividers put all of them where they belong: exactly a span apart.</summary>
static class DiveArt
{
    const int CONTACT = 64, MUSIC = 90, TURNS = 260, STOPS = 640, THREADS = 700, DARK = 930, UP = 1100, FRAMES = 1410;
    const float FLOOR = 200, SPAN = 130;

    public static Symbol Draw(Document book)
    {
        var scene = book.Symbol("ROOTS_DIVE", FRAMES).Label("contact", CONTACT).Label("startMusic", MUSIC).Label("startTurning", TURNS)
            .Label("stopTurning", STOPS)
            .Label("startParticules", THREADS).Label("allBlack", DARK).Label("goingUp", UP);
        var light = new Sketch { Detail = 0.5f }.Fill(Outline.Circle(190), Alpha(Gold, 0.14f)).Fill(Outline.Circle(120), Alpha(Gold, 0.18f));
        scene.Put(light).Until(UP + 80).At(0, -1500).To(CONTACT, Ease.EaseInQuad).At(0, FLOOR - 64).Hold(DARK).To(DARK + 60).Scale(0.6f)
            .Hold(UP).To(UP + 80, Ease.EaseInCubic).At(0, -1600);
        // a ruler around the place where it has to stand
        var circle = new Sketch().Line(Outline.Ellipse(SPAN * 2.4f, 44), Land.Cavern.Accent, 3);
        for (var i = 0; i < 24; i++)
        {
            // Steps of 15 degrees, with larger dots at 0, 90, 180 and 270. The half width of 130 *
            // 2.4 = 312 takes in the outermost places at 260.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 12);
            circle.Fill(Outline.Circle(i % 6 == 0 ? 6 : 3).At(cos * SPAN * 2.4f, sin * 44), Land.Cavern.Accent);
        }
        scene.Put(circle).During(170, DARK + 50).At(0, FLOOR + 14).Scale(0).To(200, Ease.EaseOutBack).Scale(1).Hold(DARK).To(DARK + 50).Alpha(0);
        var corner = scene.Put(book.Once("DIVE_CORNER", card => card.Put(Triangles.Card(84, 14)))).Until(UP + 80).At(0, -1500).Turn(-300)
            .To(CONTACT, Ease.EaseInQuad).At(-20, FLOOR - 60).Turn(0).To(CONTACT + 16, Ease.EaseOutQuad).At(-34, FLOOR - 130).Turn(-14)
            .To(CONTACT + 30, Ease.EaseInQuad).At(-44, FLOOR - 56).Turn(8).To(CONTACT + 40).Turn(6).Hold(TURNS);
        // a notch a beat, until it is exactly right
        for (var i = 0; i < 9; i++) corner.Hold(TURNS + i * 41).To(TURNS + 8 + i * 41, Ease.EaseOutQuad).At(-44 + (i + 1) * 4.9f, FLOOR - 58)
            .Turn(6 + (i + 1) * 39.4f);
        // The last notch, i = 8, ends at frame 596 with x = -44 + 9 * 4.9 = 0.1 and turn = 6 + 9 *
        // 39.4 = 360.6: centred and upright, before STOPS.
        corner.Hold(UP).To(UP + 16, Ease.EaseOutQuad).At(0, FLOOR - 50).To(UP + 80, Ease.EaseInCubic).At(0, -1600);
        drawFour(book, scene);
        drawDividers(book, scene);

        // only eyes
        scene.Put(new Sketch { Detail = 0.3f }.Fill(Outline.Box(1900, 1200), 0xFF080B1C)).From(DARK).Alpha(0).To(DARK + 50).Alpha(0.9f).Hold(UP)
            .To(UP + 30).Alpha(0.7f);
        // Put after the darkness, so they show on top of it. A blink takes 9 frames and starts at
        // DARK + 80 + i * 9, so the next pair closes just as this one is open again.
        for (var i = 0; i < 4; i++)
            foreach (var side in new[] { -1, 1 })
                scene.Put(new Sketch(Outline.Circle(6), Player[i + 1])).From(DARK + 40).At(placeOf(i) + side * 9, FLOOR - 6).Scale(0).To(DARK + 50).Scale(1)
                    .Hold(DARK + 80 + i * 9).To(DARK + 84 + i * 9, Ease.Linear).Scale(1, 0.1f).To(DARK + 89 + i * 9, Ease.Linear).Scale(1);
        scene.Put(book.Place(), "triangleParticlePos").At(0, FLOOR - 60);
        scene.Put(book.Place(), "camFollowMc").At(0, -1500).Scale(1.1f).To(CONTACT + 4, Ease.EaseInQuad).At(0, 60).Scale(1.1f).To(150).At(0, 90).Scale(0.8f)
            .To(220).At(0, 10).Scale(1.05f).Hold(TURNS + 60).To(STOPS - 40).At(0, 110).Scale(0.62f).Hold(STOPS + 40).To(THREADS + 40).At(0, 0).Scale(1.05f)
            .Hold(DARK).To(UP).At(0, 90).Scale(0.8f).Hold(FRAMES);
        return scene.Stop(FRAMES);
    }

    /// <summary>
    /// Gives -260, -130, 130 and 260; the change from i - 2 to i - 1 leaves 0 free for the corner.
    /// </summary>
    static float placeOf(int i) => (i < 2 ? i - 2 : i - 1) * SPAN;

    /// <summary>They land in a heap beside it, and are set down one by one.</summary>
    static void drawFour(Document book, Symbol scene)
    {
        for (var i = 0; i < 4; i++)
        {
            var lands = CONTACT + 20 + i * 10;
            float x = 110 + i * 30, place = placeOf(i);
            // The odd ones land 26 higher, then bounce down to the floor. From TURNS + 20 on they
            // are lifted over 82 frames apart, which is two of the corner's notches of 41; the
            // last stands at frame 556.
            scene.Put(book.Player(i + 1, 20)).At(x, -1500 - i * 60).Hold(i * 4 + 2).To(lands, Ease.EaseInQuad).At(x, FLOOR - 2 - i % 2 * 26).Turn(360)
                .To(lands + 12, Ease.EaseOutQuad).At(x, FLOOR - 60).To(lands + 24, Ease.EaseInQuad).At(x, FLOOR - 2)
                .Hold(TURNS + 20 + i * 82).To(TURNS + 34 + i * 82, Ease.EaseOutQuad).At((x + place) / 2, FLOOR - 120)
                .To(TURNS + 50 + i * 82, Ease.EaseInQuad).At(place, FLOOR - 2);
        }
    }

    static void drawDividers(Document book, Symbol scene)
    {
        const int comes = 150, gone = 900;
        // Pairs of frame and pose. The measuring poses change every 41 frames, in step with the
        // corner's notches, and the spider is gone at 900, before DARK.
        scene.Act(SpiderArt.Build(book), comes, gone, $"{comes} measure 200 measure 220 measurel 240 measurer {TURNS} measure "
                + Acting.Round(TURNS + 41, STOPS - 20, 41, "measurel", "measure", "measurer", "measure") + $"{STOPS} measure! {THREADS - 10} measure "
                + Acting.Round(THREADS, 790, 12, "laugh", "laughb") + $"800 measure {gone} measure")
            .Scale(0.62f).At(0, -1100).To(200, Ease.EaseOutQuad).At(0, -190).Hold(810).To(gone, Ease.EaseInQuad).At(0, -1300);
    }
}
