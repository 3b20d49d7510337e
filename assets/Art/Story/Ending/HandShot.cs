using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The hand that nobody took, since it is a blade. The smallest sits down on it, and it does not cut.</summary>
static class HandShot
{
    const float FLOOR = 610, SIZE = 1.72f, PRESS_X = 1090, HAND_X = PRESS_X - (100 + 230) * SIZE, HAND_Y = FLOOR - (100 + 96 + 22) * SIZE;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("HAND", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(960, 330, 420, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        int sits = On(4);
        // its hand trembles as long as nobody takes it
        shot.Press(PRESS_X, FLOOR + 4, SIZE, 1, 2 * BAR, $"1 sinks {On(0.9f)} hand~ " + Acting.Round(On(1.6f), sits - 10, 7, "shakes", "shakesb")
            + $"{sits - 4} hand {sits} startled= {On(5.2f)} startled {On(6)} touched~ {2 * BAR} touched");
        for (var player = 1; player <= 3; player++)
            shot.Hero(player, 120 + player * 96, FLOOR + 30, 0.86f).Leaps(On(1.4f) + player * 4, 40 + player * 90, FLOOR + 30, 30, 14)
                .Leaps(On(5.4f) + player * 5, 70 + player * 90, FLOOR + 30, 50, 16);
        var seat = HAND_Y + 8;
        var small = shot.Hero(4, 520, FLOOR + 30, 0.86f).Leaps(On(2.4f), 480, FLOOR + 30, 30, 14).Leaps(sits, HAND_X, seat, 120, 26);
        small.Hold(On(5)).To(On(5.3f)).Turn(14).To(On(5.8f)).Turn(-12).To(On(6.2f)).Turn(0).Leaps(On(7), HAND_X, seat, 34, 16);
        return shot;
    }
}
