/*
 * Draws the three stages of one boss into a single document. Trimmer, Guillotine and Press each
 * build a figure with its own parts and poses and share nothing but the document. Draw builds one
 * after the other, plays one attack with each, and then hands out the waiting clips by the
 * beginnings of their names. These beginnings lie within each other, so their order counts.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The last enemy in its three sizes. One small eye and one large one, and whatever is below: all that stays the same.</summary>
static class PressArt
{
    /// <summary>Small: a trimmer that lost its paper.</summary>
    public static Figure Trimmer(Document book)
    {
        var trimmer = new Figure(book, "TRIMMER", new Poses("""
            rest    lid 0.3 tilt -20 looky 0.5 smile -1 open 0.62
            breath  lid 0.55 tilt -26 looky 0.7 open 0.8 lever 12 squash 0.05
            chop    lid 0.1 tilt 24 looky 0.4 open 1 lever 44 y 10 squash 0.08
            """));
        // The lever stands at -44 and the pose adds to it: 12 in breath lifts it a little less,
        // and 44 in chop brings it to 0, flat along the board.
        trimmer.Add("lever", "-24 -20, 230 -20, 236 -30, 330 -44 330 36 236 20, 230 10, -24 20 ~0.12", Body, -116, -120, null, -44);
        trimmer.Add("board", "-130 -112, 130 -112, 146 96, -146 96 ^6 20", Strike).Shade(Outline.Bar(-160, 64, 320, 80), Body);
        trimmer.Eye("board", -62, -36, 36, -1, Body).Eye("board", 50, -34, 54, 1, Body).Mouth("board", 6, 72, 120, Strike, 4);
        trimmer.InFront().Add("drop", Cuts.Drop(56, 2, 17), Rim, -64, -8).Soft();
        return trimmer;
    }

    /// <summary>Grown: the guillotine. Its blade is its upper lip.</summary>
    public static Figure Guillotine(Document book)
    {
        // The "blade.y" values shift the blade from where it was added, at -20. Between raise and
        // drop it falls from -60 to 120, 180 in all.
        var guillotine = new Figure(book, "GUILLOTINE", new Poses("""
            rest    lid 0.34 tilt 20 lookx -0.2 looky 0.7
            breath  lid 0.44 tilt 20 lookx 0.2 looky 0.7 blade.y 16
            raise   lid 0.1 tilt 26 looky 0.9 blade.y -60
            drop    blade.y 120 lid 0.5 tilt 24 looky 0.8
            """)) { RimWidth = 8 };
        guillotine.Add("post0", "-24 -330, 24 -300, 30 250, -30 250", Body, -196, 0);
        guillotine.Add("post1", "-24 -360, 24 -390, 30 250, -30 250", Body, 196, 0);
        guillotine.Add("foot", "-270 60, -214 0, 214 0 ^7 44, 270 60", Shade, 0, 206);
        // In the drop pose the lower right corner comes to -20 + 110 + 120 = 210, just past the
        // foot's line at 206. Whoever changes the blade's height, its place or the pose has to
        // check this sum.
        guillotine.InFront().Add("blade", "-214 -210, 214 -250 ~0.05, 214 110, -214 -10 ~0.04", Strike, 0, -20)
            .Shade("-230 -60, 230 60, 230 140, -230 20", Rim);
        // Both eyes belong to the blade, so they rise and fall with it while the posts stand
        // still.
        return guillotine.Eye("blade", -98, -130, 52, -1, Body).Eye("blade", 88, -116, 66, 1, Body);
    }

    /// <summary>Whole: the press that everything goes under.</summary>
    public static Figure Press(Document book)
    {
        var press = new Figure(book, "PRESS", new Poses("""
            rest    lid 0.46 lidr -0.2 tilt 16 looky 0.8 lookx 0.2
            breath  lid 0.56 lidr -0.2 tilt 16 looky 0.8 lookx -0.2 head.y 14
            bite    lid 0.5 tilt 26 looky 0.9 head.y 90
            """)) { RimWidth = 9 };
        press.Add("frame", "-400 420, -330 -260 ~0.04, 330 -260 ~0.14, 400 420 ~0.04, 290 420, 236 -160 ~-0.04, -236 -160 ~-0.12, -290 420 ~-0.04", Body);
        // The wheel is squeezed to 0.3 of its height, so the ring of 210 reaches up and down by 63
        // and looks as if seen nearly from the side. The function ignores its argument and gives
        // the same spot at any moment.
        press.Add("wheel", Curves.Join(Outline.Ring(210, 164), Outline.Bar(-190, -17, 380, 34)), Shade, 0, -470).Placed(_ => new Spot(0, -470, 1, 0.3f));
        press.Add("screw", "-40 120, -40 -230 ^8 16, 40 -230, 40 120 ^8 16", Strike, 0, -250);
        press.Add("bed", "-330 80, -300 0, 300 0 ^9 64, 330 80", Shade, 0, 350);
        // In the bite the lower edge comes to -10 + 100 + 90 = 180, which is still 170 above the
        // line of the bed at 350; the teeth of both reach into that space.
        press.InFront().Add("head", "-200 -150, 200 -150 ~0.1, 270 100 ~0.04, -270 100 ^8 60, -200 -150 ~0.04", Strike, 0, -10);
        return press.Eye("head", -110, -34, 52, -1, Body).Eye("head", 78, -30, 82, 1, Body);
    }

    public static void Draw(Document book)
    {
        var trimmer = Trimmer(book);
        trimmer.Play(BOSS_FINAL_BOSS_2_HEAD_MOUTH_ATK_ANIM, 60, "1 rest 31 chop! 61 rest");
        var guillotine = Guillotine(book);
        guillotine.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_MUNCH_ANIM, 60, "1 rest 20 raise 31 drop! 61 rest");
        var press = Press(book);
        // The attack has 62 frames here, so the closing rest stands on 63, one past the end: a
        // loop then goes on with frame 1 without holding the pose twice.
        press.Play("BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_ATK", 62, "1 rest 30 bite! 63 rest");
        // From the narrowest beginning to the widest: the guillotine's also fits the names of the
        // press, and the trimmer's fits those of both.
        press.Waits("BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE");
        guillotine.Waits("BOSS_FINAL_BOSS_2_HEAD_KARVOSK");
        trimmer.Waits("BOSS_FINAL_BOSS_2_");
    }
}
