using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>One tear, and who happens to stand below it.</summary>
static class TearShot
{
    const float FLOOR = 610, SIZE = 1.9f, PRESS_X = 900, HERO_X = 690, EYE_X = PRESS_X - 55 * SIZE, EYE_Y = FLOOR - 16 - 100 * SIZE;
    const uint TEAR = 0xFFCFE8FF;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("TEAR", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(900, 330, 420, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        int lands = On(4), falls = lands - 16;
        shot.Press(PRESS_X, FLOOR + 4, SIZE, 1, 2 * BAR, $"1 weeps {On(1)} blinks {On(1.4f)} weeps {On(3)} sigh {lands + 4} weeps {On(5)} notices~ "
            + $"{2 * BAR} notices");

        shot.Put(new Sketch { Detail = 2 }.Fill(Cuts.Drop(52, 2, 15), TEAR)).Until(lands).At(EYE_X, EYE_Y + 20).Scale(0)
            .Hold(On(1.5f)).To(On(2.5f)).Scale(1).To(falls - 4).Scale(1.5f, 1.7f).At(EYE_X - 6, EYE_Y + 60)
            .To(lands, Ease.EaseInQuad).At(EYE_X - 8, FLOOR - 120).Scale(1.3f, 2);
        shot.Put(book.Once("REEL_WET", splash => splash.Splash(220, 90, TEAR), 30)).During(lands, lands + 29).At(EYE_X - 8, FLOOR - 70);

        for (var player = 1; player <= 3; player++) shot.Hero(player, 60 + player * 104, FLOOR + 20, 0.9f)
            .Leaps(On(5 + player * 0.25f), 90 + player * 104, FLOOR + 20, 24, 14);
        // wet; it shakes itself, and looks up
        var x = EYE_X - 8;
        var small = shot.Hero(4, HERO_X - 160, FLOOR + 30, 0.9f).Leaps(On(1), x, FLOOR + 30, 70).Hold(lands);
        var stand = small.Keys[^1];
        small.To(lands + 3, Ease.EaseOutQuad).At(x, stand.Y + 22).Scale(1.24f, 0.5f).To(lands + 10).At(x, stand.Y - 4).Scale(0.82f, 1);
        for (var i = 0; i < 6; i++) small.To(lands + 14 + i * 4, Ease.Linear).At(x + (i % 2 == 0 ? 9 : -9), stand.Y).Turn(i % 2 == 0 ? 16 : -16).Scale(0.9f);
        small.To(lands + 42).At(x, stand.Y).Turn(0).Leaps(On(6.5f), x - 30, FLOOR + 30, 40);
        return shot;
    }
}
