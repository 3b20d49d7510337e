/*
 * Draws a spider of six two-part legs, a cap and a head with one eye. Build makes the figure, and
 * Draw and DrawLift each build it anew in the document they get, because their clips have other
 * names and lengths. The legs come from the table LEGS, one row for each pair, and are mirrored by
 * the sign of their side.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Dividers with too many legs. Its knees stand above its head.</summary>
static class SpiderArt
{
    static readonly Poses POSES = new("""
        rest    lid 0.14 looky 0.7 lookx -0.3 pupil -0.3
        breath  lid 0.3 tilt 12 looky 0.5 lookx -0.6 legs 9 y 12
        rear    lid 0 pupil -0.5 looky 0.9 lookx 0 legs -16 y -50
        stab    lid 0.4 tilt 20 looky 1 lookx 0 legs 20 y 46 squash 0.06
        """);

    /// <summary>
    /// The numbers of a row belong together, since all feet have to end at about one height. For
    /// the first pair that is 8 + 290 * cos 128 + 540 * cos 10 = 361; the others come to 357 and
    /// 353.
    /// </summary>
    static readonly (float Up, float Thigh, float Out, float Needle)[] LEGS = [(128, 290, 10, 540), (112, 210, 6, 430), (92, 126, -3, 350)];

    public static Figure Build(Document book)
    {
        var spider = new Figure(book, "DIVIDERS", POSES) { RimWidth = 8, Detail = 0.6f };
        for (var i = 0; i < 6; i++)
        {
            // Even legs get side -1 and odd ones 1, and two legs share a row: leg 5 is side 1, row
            // 2. The loop's 6 is therefore twice the length of LEGS.
            var (side, row, (up, thigh, angle, needle)) = (i % 2 * 2 - 1, i / 2, LEGS[i / 2]);
            var colour = row == 1 ? Body : Strike;
            var point = Curves.Join(Cuts.Needle(needle, 15, 0.012f), Outline.Circle(26));
            // The factor is -side, 0 and side for the three rows, so the middle thighs keep still
            // while the other two pairs swing against each other.
            spider.Add("thigh" + i, Cuts.Arm(thigh, 19, 14), colour, side * 62, 8, null, -side * up).With("legs", side * (row - 1)).Late(i * 3);
            // The needle takes back the thigh's turn but for Out: on the right, -128 + 118 leaves
            // -10, almost straight down. In the first row the "legs" factors cancel as well, so
            // those needles keep their slant.
            spider.Add("needle" + i, point, colour, 0, thigh, "thigh" + i, side * (up - angle)).With("legs", side).Late(i * 3);
        }
        spider.InFront().Add("cap", "-15 0, -26 -84, 26 -84 ~0.12, 15 0", Body, 0, -66, null, 9);
        spider.Add("head", Outline.Circle(92), Strike);
        return spider.Eye("head", 0, 0, 60, -1, Body);
    }

    public static void Draw(Document book)
    {
        var spider = Build(book);
        spider.Play(FX_SPIDER_WALK, 48, "1 rest 25 breath 49 rest");
        spider.Play(BOSS_SPIDER_ATTACK01, 60, "1 rest 20 rear 31 stab! 61 rest");
        spider.Waits("BOSS_");
        spider.Waits("FX_SPIDER_");
    }

    /// <summary>It climbs after a lift, and code hits.</summary>
    public static void DrawLift(Document book)
    {
        var spider = Build(book);
        foreach (var symbol in new[] { "FX_ELEVATOR_BOSS_LOOP", "FX_ELEVATOR_BOSS_CLIMB_CAVERN" }) spider.Play(symbol, 40, "1 rest 21 breath 41 rest");
        spider.Play("FX_ELEVATOR_BOSS_ATTACK_CAVERN", 60, "1 rest 20 rear 31 stab! 61 rest");
        spider.Play("FX_ELEVATOR_BOSS_ATTACK_BALL", 140, "1 rest 60 rear 105 stab! 141 rest");
        // "stab" stands on 50 and again on 150, which holds the pose in between. The three sides
        // share the same keys.
        foreach (var side in new[] { "LAST", "LEFT", "RIGHT" })
            spider.Play("FX_ELEVATOR_BOSS_ATTACK_LASER_" + side, 200, "1 rest 30 rear 50 stab! 150 stab 201 rest");
    }
}
