/*
 * Draws the wheel boss, a toothed wheel with a club and a hub that carries the eye. Build keeps
 * these as separate parts so that poses can turn wheel and club on their own, and Draw plays two
 * attacks before it hands over the waiting clips.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>A pinking wheel: all of it is one wheel, and a handle that it swings like a club.</summary>
static class PinkingWheelArt
{
    public static Figure Build(Document book)
    {
        // Eleven points stand 360 / 11 = 32.7 degrees apart, so wheel 33 moves the star on by
        // about one point, and 360 is a whole turn. The club adds to its own 52: kick gives 152,
        // up gives 0, which is upright.
        var wheel = new Figure(book, "PINKING_WHEEL", new Poses("""
            rest    lid 0.42 tilt 24 lookx 0.7 looky 0.3 club 0
            breath  lid 0.5 tilt 24 lookx 0.5 looky 0.4 club -8 wheel 33 y 8
            kick    lid 0.2 tilt 22 lookx 0.8 club 100 wheel 180
            up      lid 0 tilt 26 looky -1 lookx 0 club -52 wheel 360 y -60 squash -0.1
            """)) { RimWidth = 9, Detail = 0.6f };
        wheel.Add("wheel", Outline.Star(11, 186, 132), Strike).Shade(Outline.Ring(112, 92), Body).Holes.Add(Outline.Circle(50));
        wheel.InFront();
        wheel.Add("club", "-36 -52, -18 -180 ~-0.08, -50 -290 ~0.1, -80 -420 80 -420 50 -290, 18 -180 ~0.1, 36 -52 ~-0.08", Body, 0, 0, null, 52)
            .Shade(Outline.Bar(-80, -206, 160, 20), Shade).Shade(Outline.Bar(-80, -176, 160, 10), Shade);
        // The eye sits on the hub and not on the wheel, or it would spin with the teeth. The hub's
        // 78 also covers the wheel's hole of 50.
        wheel.Add("hub", Outline.Circle(78), Strike);
        return wheel.Eye("hub", 0, 0, 56, -1, Body);
    }

    public static void Draw(Document book)
    {
        var wheel = Build(book);
        wheel.Play(ENEMY_REZADER_KICK_ANIM, 60, "1 rest 30 kick! 61 rest");
        wheel.Play(ENEMY_REZADER_UPPERCUT_ANIM, 120, "1 rest 85 up! 120 rest");
        wheel.Waits("ENEMY_REZADER_");
    }
}
