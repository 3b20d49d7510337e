/*
 * Builds a toothed wheel with an eye in its hub and a club that swings about the same centre, and
 * plays it through a kick, a spinning kick, an uppercut and a fireball. Draw makes the figure once
 * and hands it to the helpers. The last two moves first show a warning area, through warn, with
 * timing from AttackFrames.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A pinking wheel: all of it is one wheel, and a handle that it swings like a club.</summary>
static class PinkingWheelArt
{
    public static Figure Build(Document book)
    {
        // A wheel of 33 in breath is about one tooth, since eleven teeth stand 32.7 degrees apart.
        // Up turns it once around and blow twice.
        var wheel = new Figure(book, "PINKING_WHEEL", new Poses("""
            rest    lid 0.42 tilt 24 lookx 0.7 looky 0.3 club 0
            breath  lid 0.5 tilt 24 lookx 0.5 looky 0.4 club -8 wheel 33 y 8
            kick    lid 0.2 tilt 22 lookx -0.8 club -142 wheel -180
            kickb   lid 0.2 tilt 22 lookx -0.8 club -150 wheel -360
            cycle   lid 0.2 tilt 22 lookx -0.8 club 0 wheel 0
            cycleb  lid 0.2 tilt 22 lookx -0.8 club -360 wheel 360
            low     lid 0.5 tilt 24 lookx 0 looky -0.6 club 100 y 150
            up      lid 0 tilt 26 looky -1 lookx 0 club -52 wheel 360 y -160 squash -0.1
            aim     lid 0.4 tilt 24 lookx -0.9 looky -0.2 club -100 wheel 0 x 40 y -230
            blow    lid 0 tilt 26 lookx -1 looky -0.2 club -128 wheel -720 x 40 y -250
            """)) { RimWidth = 9, Detail = 0.6f };
        // The hole has radius 50 and the hub 78, so the hub hides it.
        wheel.Add("wheel", Outline.Star(11, 186, 132), Strike).Shade(Outline.Ring(112, 92), Body).Holes.Add(Outline.Circle(50));
        wheel.InFront();
        // The shaded bars are 160 wide, far wider than the shaft, and show only where the club is.
        wheel.Add("club", "-36 -52, -18 -180 ~-0.08, -50 -290 ~0.1, -80 -420 80 -420 50 -290, 18 -180 ~0.1, 36 -52 ~-0.08", Body, 0, 0, null, 52)
            .Shade(Outline.Bar(-80, -206, 160, 20), Shade).Shade(Outline.Bar(-80, -176, 160, 10), Shade);
        wheel.Add("hub", Outline.Circle(78), Strike);
        return wheel.Eye("hub", 0, 0, 56, -1, Body);
    }

    public static void Draw(Document book)
    {
        var wheel = Build(book);
        wheel.Play(ENEMY_REZADER_KICK_ANIM, 30, "1 kick 31 kickb");
        // Club and wheel make one full turn in opposite directions, so frame 31 looks like frame 1
        // and the loop closes.
        wheel.Play(ENEMY_REZADER_BICYCLEKICK_ANIM, 30, "1 cycle 31 cycleb");
        drawUppercut(book, wheel);
        drawFireball(book, wheel);
        wheel.Waits("ENEMY_REZADER_");
    }

    /// <summary>Rays will stand from its place to either side.</summary>
    static void drawUppercut(Document book, Figure wheel)
    {
        const float half = 134;
        var (strike, _, outro) = AttackFrames.UPPERCUT;
        var uppercut = book.Symbol(ENEMY_REZADER_UPPERCUT_ANIM, outro + 16);
        // The bar is 268 wide, stands on the origin and reaches 60 above the height of a level.
        warn(uppercut, Outline.Bar(-half, -LevelSheet.HEIGHT - 60, 2 * half, LevelSheet.HEIGHT + 60), strike);
        wheel.Wakes(uppercut, _ => "1 low 5 up~ 60 up");
    }

    /// <summary>Balls will fly out of the corner in a fan.</summary>
    static void drawFireball(Document book, Figure wheel)
    {
        var (strike, _, outro) = AttackFrames.FIREBALL;
        var fireball = book.Symbol(ENEMY_REZADER_FIREBALL_ANIM, outro + 16);
        // The area opens to the left, from 270 high near the wheel to 680 at x -1300.
        warn(fireball, Outline.Polygon(-60, -250, -1300, -660, -1300, 20, -60, 20), strike);
        wheel.Wakes(fireball, _ => "1 aim 31 blow 61 aim");
    }

    /// <summary>
    /// The warning fades in over 12 frames and is gone when strike begins, so strike has to lie
    /// later than 12 for it to show in full.
    /// </summary>
    static void warn(Symbol move, VectorPath area, int strike) =>
        move.Put(new Sketch { Detail = 0.7f }.Warning(area, 5)).Until(strike - 1).Alpha(0).To(12, Ease.EaseOutQuad).Alpha(1);
}
