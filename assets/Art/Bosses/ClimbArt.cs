/*
 * Draws the two figures of one boss document, a stapler and a pair of punch pliers. Stapler and
 * Punch build them from named parts and poses; Draw then plays single clips with them and hands
 * them the waiting ones by the beginning of their names. Poses, child parts and eyes refer to
 * parts by text, so a part has to be renamed in all of these at once.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The two that climb the tower: a stapler with long arms, and punch pliers that call themselves a flower.</summary>
static class ClimbArt
{
    /// <summary>It holds on with staples, and its tongue is a strip of them.</summary>
    public static Figure Stapler(Document book)
    {
        var stapler = new Figure(book, "STAPLER", new Poses("""
            rest    lid 0.2 lookx -0.7 looky 0.3 top 12 reach 0
            breath  lid 0.3 lookx -0.5 looky 0.4 top 18 reach 8 y 10
            gape    lid 0 pupil -0.3 lookx -0.7 looky 0.3 top 30 reach -10
            snap    lid 0.5 tilt 20 lookx -0.6 top 0 reach 16 x -30
            """)) { RimWidth = 8 };
        var staple = Cuts.Out("-64 0, 64 0, 64 104, 34 76, 34 30, -34 30, -34 76, -64 104");
        foreach (var (hand, x, length, turn) in new[] { (0, 150f, 330f, 204f), (1, 140f, 230f, -58f) })
        {
            stapler.Add("arm" + hand, Cuts.Arm(length, 22, 15), Body, x, 30, null, turn).With("reach").Late(6 * hand);
            // The hand sits at the arm's length, where the arm ends. Its turn of -turn - 90
            // cancels that of the arm, so both staples stand at -90 at first: 204 - 294 and -58 -
            // 32. "reach" moves the arm alone, and the hand swings along as its child.
            stapler.Add("hand" + hand, staple.At(0, -14), Strike, 0, length, "arm" + hand, -turn - 90);
        }
        stapler.InFront().Add("base", "-350 -8, -300 -30, 110 -30, 110 40 ~0.3, -322 40", Shade, 0, 70);
        stapler.Add("tongue", "-268 0, -10 0 ^8 26, -10 30, -268 30", Rim, 0, 22).Soft();
        stapler.Add("top", "-430 -18, -352 -112 ~0.26, -20 -146 ~0.05, 20 34 ~0.5, -352 20, -366 92, -384 20, -400 92, -418 20", Strike, 76, 60)
            .Shade("-460 -14, 160 -30, 160 120, -460 120", Body);
        return stapler.Eye("top", -30, -64, 56, 1, Body);
    }

    /// <summary>Tubes of every size are its petals.</summary>
    public static Figure Punch(Document book)
    {
        var punch = new Figure(book, "PUNCH", new Poses("""
            rest    lid 0.3 tilt 10 stem -5 looky 0.3
            breath  lid 0.4 tilt 10 stem 5 head 30
            spit    lid 0 pupil -0.4 tilt 20 looky -0.6 stem 0 head 120 y -30 squash -0.08
            """)) { RimWidth = 10, Detail = 0.5f };
        var handle = Cuts.Out("-16 -20, 20 -20, 74 330 ~0.16, 34 336 ~0.5, -16 -20 ~-0.19");
        punch.Add("handler", handle, Shade, 0, 60, null, 8).With("stem");
        // Both handles take "stem" with the same factor, so they lean to one side together instead
        // of closing: at stem 5 they stand at 13 and -3.
        punch.Add("handlel", handle.Mirror(), Body, 0, 60, null, -8).With("stem");
        punch.InFront().Add("head", Outline.Circle(66), Strike).Shade(Outline.Circle(20), Body);
        float[] tubes = [66, 54, 44, 35, 28, 22];
        var angle = -100f;
        for (var i = 0; i < tubes.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            var (size, colour, lid) = (tubes[i], i % 2 == 0 ? Strike : Body, i % 2 == 0 ? Body : Shade);
            // The centre lies 62 plus the tube's own radius from the middle, so a tube of any size
            // overlaps the head's edge at 66 by 4. The first is 128 away at -100 degrees, about
            // (-22, -126).
            punch.Add("tube" + i, Outline.Circle(size), colour, cos * (62 + size), sin * (62 + size), "head").Under();
            punch.Eye("tube" + i, 0, 0, size * 0.62f, -1, lid);
            // The step grows with the sizes of both neighbours: from 66 to 54 it is 120 * 0.54 + 8
            // = 72.8, which puts the second tube at -27.2 degrees. The last tube has no neighbour
            // to read.
            if (i + 1 < tubes.Length) angle += (tubes[i] + tubes[i + 1]) * 0.54f + 8;
        }
        return punch;
    }

    public static void Draw(Document book)
    {
        var stapler = Stapler(book);
        stapler.Play(BOSS_FINAL_BOSS_1_CANNON_2_ANIM, 60, "1 rest 20 gape 31 snap! 61 rest");
        var punch = Punch(book);
        punch.Play(BOSS_FINAL_BOSS_1_FLOWER_JUMP_ANIM, 85, "1 rest 40 spit! 86 rest");
        // The stapler's beginning below fits the flower's clips too, so the narrower one comes
        // first.
        punch.Waits("BOSS_FINAL_BOSS_1_FLOWER");
        stapler.Waits("BOSS_FINAL_BOSS_1_");
    }
}
