/*
 * Builds a two-bar shot in which a drop swells at the eye of the press and falls on the fourth
 * hero, while the other three leap closer later. The drop, the splash and the hero's squashing all
 * hang on TEAR_LANDS, so they move together when it changes.
 */
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>One tear, and who happens to stand below it.</summary>
static class TearShot
{
    /// <summary>
    /// The eye is worked out from the place and size of the press, and the hero from the eye: 900 -
    /// 55 * 1.9 = 795.5, then 787.5. A new SIZE thus takes drop and hero along.
    /// </summary>
    const float FLOOR = 610, SIZE = 1.9f, PRESS_X = 900, EYE_X = PRESS_X - 55 * SIZE, EYE_Y = FLOOR - 16 - 100 * SIZE, HERO_X = EYE_X - 8;
    const uint DROP = 0xFFCFE8FF;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("TEAR", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(900, 330, 420, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        shot.Press(PRESS_X, FLOOR + 4, SIZE, "0 weeps 1 blinks 1.4 weeps 3 sigh 4.2 weeps 5 notices~", hasTie: false);

        var lands = On(TEAR_LANDS);
        shot.Put(new Sketch { Detail = 2 }.Fill(Cuts.Drop(52, 2, 15), DROP)).Until(lands).At(EYE_X, EYE_Y + 20).Scale(0)
            .Hold(On(1.5f)).To(On(2.5f)).Scale(1).To(lands - 20).Scale(1.5f, 1.7f).At(EYE_X - 6, EYE_Y + 60)
            .To(lands, Ease.EaseInQuad).At(HERO_X, FLOOR - 120).Scale(1.3f, 2);
        shot.Splash(TEAR_LANDS, HERO_X, FLOOR - 70);

        for (var player = 1; player <= 3; player++)
            shot.Hero(player, 60 + player * 104, FLOOR + 20, 0.9f).Leaps(5 + player * 0.25f, 90 + player * 104, FLOOR + 20, 24, 14);
        // wet; it shakes itself, and looks up
        var small = shot.Hero(4, 530, FLOOR + 30, 0.9f).Leaps(1, HERO_X, FLOOR + 30, 70).Hold(lands);
        // Read before the squash, so the shaking can return to the height at which the leap ended.
        var y = small.Keys[^1].Y;
        small.To(lands + 3, Ease.EaseOutQuad).At(HERO_X, y + 22).Scale(1.24f, 0.5f).To(lands + 10).At(HERO_X, y - 4).Scale(0.82f, 1);
        for (var i = 0; i < 6; i++) small.To(lands + 14 + i * 4, Ease.Linear).At(HERO_X + (i % 2 == 0 ? 9 : -9), y).Turn(i % 2 == 0 ? 16 : -16).Scale(0.9f);
        small.To(lands + 42).At(HERO_X, y).Turn(0).Leaps(6.5f, HERO_X - 30, FLOOR + 30, 40);
        return shot;
    }
}
