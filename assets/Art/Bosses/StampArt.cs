/*
 * Draws the stamp boss from a knob, a block with two eye slots and a toothed sole, then plays its
 * punch and hands it the clips it waits in.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>A stamp that puts itself on top of itself.</summary>
static class StampArt
{
    public static Figure Build(Document book)
    {
        var stamp = new Figure(book, "STAMP", new Poses("""
            rest    lid 0.34 lidr 0.16 lookx 0.2 looky 0.4
            breath  lid 0.44 lidr 0.16 lookx -0.2 looky 0.4 squash 0.05 y 8 knob 4
            lift    lid 0.1 looky 1 y -90 squash -0.08 knob -6
            press   lid 0.7 squash 0.14 y 20 looky 1
            """)) { RimWidth = 8, Detail = 0.7f };
        // The knob's foot ends at -96 + 10 = -86, below the block's top edge at -120. This overlap
        // of 34 keeps the two joined while the "knob" pose tips it.
        stamp.Add("knob", "-26 10, -36 -66 ~-0.2, -136 -110 -96 -252 4 -252, 104 -252 136 -110 36 -66, 26 10 ~-0.2", Body, 0, -96, null, -7)
            .Shade(Outline.Ellipse(110, 130).At(-34, -190), Strike);
        stamp.Add("block", "-100 -120, 100 -120, 168 84 ~-0.08, -168 84, -100 -120 ~-0.08", Strike).Shade(Outline.Bar(-200, 52, 400, 60), Body);
        stamp.Add("sole", "-192 0, 192 0, 192 28, -192 28 ^8 32", Shade, 0, 96);
        return stamp.Slot("block", -46, -30, 66, 112, -1, Body).Slot("block", 42, -30, 66, 112, 1, Body);
    }

    public static void Draw(Document book)
    {
        var stamp = Build(book);
        stamp.Play(BOSS_NEWGAME_PART1_PUNCH_LOOP_ANIM, 60, "1 rest 20 lift 31 press! 61 rest");
        // The beginning stops inside a word, so it fits BOSS_NEWGAME_PART1 and whatever else goes
        // on with P.
        stamp.Waits("BOSS_NEWGAME_P");
    }
}
