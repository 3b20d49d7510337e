using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Nobody pulls it any more: it hops ahead, from drum to drum. Each goes down under it, and throws up who comes next.</summary>
static class DrumsShot
{
    const float STEP = 236, FIRST = 1130, SURFACE = 560, DRUM = 206;
    const int DRUMS = 5;

    static float xOf(int drum) => FIRST - drum * STEP;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("DRUMS", 2);
        shot.Paint(RowingShot.SKY);
        shot.Disc(280, 230, 150, 0xFFFFF2DC);
        // the mountain is far away, and has blue water in it
        new Plane(shot, Land.Volcano, 0.6f).Tier(1010, 200, 200, 660, 330, 0);
        shot.Water(444, 20, RowingShot.SEA);

        for (var i = 0; i < DRUMS; i++)
        {
            var x = xOf(i);
            shot.Put(book.Once("REEL_RING", ring => ring.Put(new Sketch(Outline.Ellipse(DRUM * 0.66f, 42), 0xFF6DB6DA)))).At(x, SURFACE + 40);
            var drum = new Plane(shot, Land.Volcano, 0).Drum(x, SURFACE, DRUM, Trails.Look.Done);
            // the press, the four, and the ladle
            foreach (var (beat, deep) in new[] { (i + 0f, 46f), (i + 1, 16), (i + 2.5f, 60) })
                if (beat < 7.6f) drum.Hold(On(beat)).To(On(beat) + 5, Ease.EaseOutQuad).At(x, SURFACE + deep).To(On(beat) + 14)
                    .At(x, SURFACE - deep * 0.5f).To(On(beat) + 22).At(x, SURFACE);
            shot.Put(book.Once("REEL_DRUM_SPLASH", drops => drops.Splash(330, 120, RowingShot.FOAM), 30)).During(On(i), On(i) + 29).At(x, SURFACE + 50);
        }
        drawLadle(shot);
        // who follows is thrown up by the drum
        for (var player = 4; player >= 1; player--)
        {
            var hero = shot.Hero(player, xOf(0) + 210, SURFACE - 140, 0.82f);
            for (var i = 0; i < DRUMS + 2; i++) hero.Leaps(On(i + 1) + player * 3 - 6, xOf(i) + (player - 2.5f) * 40, SURFACE, 150 + player % 2 * 70, 24,
                player % 2 == 0 ? -180 : 180);
        }
        const float size = 0.92f;
        var press = shot.Press(xOf(0) + 40, SURFACE + 6, size, 1, 2 * BAR, steps(), true);
        for (var i = 0; i < DRUMS + 1; i++)
        {
            var lands = On(i);
            var y = SURFACE + 2 - PressMoods.FOOT * size;
            if (i > 0) press.To(lands - 14, Ease.EaseOutQuad).At(xOf(i) + STEP / 2, y - 150).To(lands, Ease.EaseInQuad).At(xOf(i), y);
            press.To(lands + 5, Ease.EaseOutQuad).At(xOf(i), y + 46).To(lands + 10).At(xOf(i), y + 10);
        }
        return shot;

        static string steps()
        {
            var line = "1 hopb ";
            for (var i = 1; i < 8; i++) line += $"{On(i) - 14} {(i == 3 ? "proud" : "hopa")} {On(i) + 3} hopb ";
            return line + $"{2 * BAR} hopa";
        }
    }

    /// <summary>It would like to come, too, and is not made for hopping.</summary>
    static void drawLadle(Symbol shot)
    {
        const float size = 0.42f, foot = 300 * size;
        var ladle = shot.Act(LadleArt.Build(shot.Document, true), 1, 2 * BAR, $"1 proud {On(2)} proud {On(2.5f)} treads~ {On(3)} whoal {On(3.5f)} treadsb "
            + $"{On(4)} whoar {On(4.5f)} treads {On(5)} whoal {On(5.5f)} treadsb {On(6.2f)} whoar {On(6.5f)} oh~ {2 * BAR} hangs")
            .At(1500, SURFACE - foot).Scale(size).Hold(On(1.8f));
        for (var i = 0; i < 5; i++)
        {
            var lands = On(i + 2.5f);
            ladle.To(lands - 12, Ease.EaseOutQuad).At(xOf(i) + STEP * 0.5f, SURFACE - foot - 120).To(lands, Ease.EaseInQuad)
                .At(xOf(i), SURFACE - foot + 30).To(lands + 6, Ease.EaseOutQuad).At(xOf(i), SURFACE - foot + 84)
                .To(lands + 14).At(xOf(i), SURFACE - foot + 10);
        }
    }
}
