using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Nobody pulls it any more: it hops ahead, from drum to drum. Each goes down under it, and throws up who comes next. The ladle comes along, with a guest
/// in its bowl.
/// </summary>
static class DrumsShot
{
    const float STEP = 236, FIRST = 1130, SURFACE = 530, DRUM = 206, PRESS = 0.92f, LADLE = 0.42f;
    const int DRUMS = 5;

    static float xOf(float drum) => FIRST - drum * STEP;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("DRUMS", 2);
        shot.Paint(RowingShot.SKY);
        shot.Disc(280, 210, 150, Cream);
        // the mountain is far away, and does nobody any harm
        new Plane(shot, Land.Volcano, 0.6f).Tier(1010, 170, 200, 660, 330, 0);
        shot.Water(424, 20, 0xFF62B4D8);
        drawLadle(shot);
        for (var i = 0; i < DRUMS; i++) drawDrum(shot, i);
        // who follows is thrown up by the drum
        for (var player = 3; player >= 1; player--)
        {
            var hero = shot.Hero(player, xOf(-0.9f), SURFACE - 140, 0.82f);
            for (var i = 0; i < DRUMS + 2; i++)
                hero.Leaps(i + 0.8f + player * 0.1f, xOf(i) + (player - 2) * 44, SURFACE, 150 + player % 2 * 70, 24, player % 2 == 0 ? -180 : 180);
        }
        // behind it: nothing may splash over its face
        for (var i = 0; i < DRUMS; i++) shot.Splash(i, xOf(i), SURFACE + 50, 1.7f);
        drawPress(shot);
        shot.Water(SURFACE + 66, 30, RowingShot.SEA);
        return shot;
    }

    static void drawDrum(Symbol shot, int i)
    {
        var drum = shot.Put(Trails.Drum(DRUM, Trails.Look.Done)).At(xOf(i), SURFACE);
        // the press, the four, and the ladle
        foreach (var (beat, deep) in new[] { (i + 0f, 50f), (i + 1, 16), (i + 2.5f, 56) })
            if (beat < 7.2f)
                drum.Hold(On(beat)).To(On(beat) + 5, Ease.EaseOutQuad).At(xOf(i), SURFACE + deep).To(On(beat) + 14).At(xOf(i), SURFACE - deep * 0.5f)
                    .To(On(beat) + 22).At(xOf(i), SURFACE);
    }

    static void drawPress(Symbol shot)
    {
        var line = "0 hopb ";
        for (var beat = 1; beat < 8; beat++) line += $"{beat - 1}.5 {(beat == 3 ? "proud" : "hopa")} {beat}.1 hopb ";
        var press = shot.Press(xOf(0), SURFACE + 6, PRESS, line);
        const float y = SURFACE + 2 - LastGuest.FOOT * PRESS;
        foreach (var beat in LANDS)
        {
            var (lands, x) = (On(beat), xOf(beat));
            if (beat > 0) press.To(lands - 14, Ease.EaseOutQuad).At(x + STEP / 2, y - 150).To(lands, Ease.EaseInQuad).At(x, y);
            press.To(lands + 5, Ease.EaseOutQuad).At(x, y + 50).To(lands + 10).At(x, y + 10);
        }
        press.To(On(6), Ease.EaseOutQuad).At(-300, y - 100);
    }

    /// <summary>It is not made for hopping, and enjoys it all the more.</summary>
    static void drawLadle(Symbol shot)
    {
        const float y = SURFACE - 300 * LADLE, riderX = -130, rider = 1.6f;
        var book = shot.Document;
        var both = book.Scene("LADLE", 2);
        var hero = both.Hero(4, riderX, -80, rider);
        for (var i = 0; i <= DRUMS; i++) hero.Leaps(i + 2.7f, riderX, -80, 90, 16);
        both.Plays(LadleArt.Build(book, true), "0 kind" + Sway(2, 8, 0.5f, "wavesl", "wavesr"));

        var ladle = shot.Put(both).At(1500, y).Scale(LADLE).Hold(On(1.8f));
        for (var i = 0; i <= DRUMS; i++)
        {
            var lands = On(i + 2.5f);
            ladle.To(lands - 12, Ease.EaseOutQuad).At(xOf(i - 0.5f), y - 120).To(lands, Ease.EaseInQuad).At(xOf(i), y + 30)
                .To(lands + 6, Ease.EaseOutQuad).At(xOf(i), y + 84).To(lands + 14).At(xOf(i), y + 10);
        }
    }
}
