using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;

namespace Qvx.Assets;

/// <summary>The hand that nobody took, since it is a blade. The smallest sits down on it, and it does not cut.</summary>
static class HandShot
{
    const float FLOOR = 610, SIZE = 1.72f, PRESS_X = 1090, HAND_X = PRESS_X - 260 * SIZE, HAND_Y = FLOOR - 208 * SIZE;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("HAND", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(960, 330, 420, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        // it trembles as long as nobody takes it
        shot.Press(PRESS_X, FLOOR + 4, SIZE, "0 sinks 0.9 hand~" + Sway(1.6f, 3.6f, 0.24f, "shakes", "shakesb") + "3.8 hand 4 startled= 5.2 startled 6 "
            + "touched~", hasTie: false);
        for (var player = 1; player <= 3; player++)
            shot.Hero(player, 120 + player * 96, FLOOR + 30, 0.86f).Leaps(1.4f + player * 0.14f, 40 + player * 90, FLOOR + 30, 30, 14)
                .Leaps(5.4f + player * 0.17f, 70 + player * 90, FLOOR + 30, 50, 16);
        var small = shot.Hero(4, 520, FLOOR + 30, 0.86f).Leaps(2.4f, 480, FLOOR + 30, 30, 14).Leaps(SITS_ON_BLADE, HAND_X, HAND_Y, 120, 26);
        small.Hold(On(5)).To(On(5.3f)).Turn(14).To(On(5.8f)).Turn(-12).To(On(6.2f)).Turn(0).Leaps(7, HAND_X, HAND_Y, 34, 16);
        return shot;
    }
}
