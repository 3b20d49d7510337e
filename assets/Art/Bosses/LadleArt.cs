/*
 * Draws the ladle boss: Build puts the figure together from a handle, three drops and a bowl, and
 * Draw plays its one attack and hands it the clips it waits in.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The wax ladle: it rides on what it spills.</summary>
static class LadleArt
{
    public static Figure Build(Document book)
    {
        var ladle = new Figure(book, "WAX_LADLE", new Poses("""
            rest    lid 0.2 tilt 10 lookx -0.9 looky 0.4 handle -4
            breath  lid 0.2 tilt 20 lookx -0.8 handle 6 turn -6 y 14
            tip     lid 0 tilt 26 lookx -1 looky 0.7 handle 22 turn -40 drop0.long 0.5 drop1.long 0.7 drop2.long 0.3
            """)) { RimWidth = 10, Detail = 0.5f };
        ladle.Add("handle", Curves.Join(Cuts.Out("-16 30, -70 -330 ~-0.24, -44 -360, 26 30 ~0.27"), Outline.Circle(92).At(-104, -372)), Body, 150, -60);
        // The tip pose stretches drop0 to drop2 by these names, each by its own amount (0.5, 0.7,
        // 0.3), so they do not run down in step.
        ladle.Add("drop0", Cuts.Drop(200, 30, 44), Strike, -84, 60);
        ladle.Add("drop1", Cuts.Drop(128, 20, 30), Strike, 4, 100);
        ladle.Add("drop2", Cuts.Drop(190, 14, 26), Strike, 78, 50);
        // wax runs over its lip
        const string wax =
            "-280 -130, 230 -130, 230 -40, 190 10 150 -40 120 -20, "
                + "110 90 56 80 50 -10, 30 -50 -30 -50 -46 -10, -50 140 -124 130 -130 0, -150 -50 -200 -30 -280 -60";
        ladle.Add("bowl", "-250 -110, 196 -92 ~-0.02, 206 90 100 150 -20 150, -120 150 -180 50 -250 -110", Body).Shade(wax, Strike);
        // The eye belongs to the handle and swings with it. Its centre repeats that of the circle
        // joined into the handle, so both have to move together, and its 64 has to stay below the
        // circle's 92.
        return ladle.Eye("handle", -104, -372, 64, -1, Shade);
    }

    public static void Draw(Document book)
    {
        var ladle = Build(book);
        ladle.Play(FX_BOSS_VOLCAN_LASER_SHOOT_ANIM, 60, "1 rest 31 tip! 61 rest");
        ladle.Waits("FX_BOSS_VOLCAN_");
    }
}
