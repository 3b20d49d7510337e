/*
 * Draws the tool bag boss: four tools stick out behind a bag that carries the face, and a tear
 * hangs in front. Build puts the parts together, with the mouth painted straight into the bag's
 * picture. Draw plays the head attack and hands over the waiting clips.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The tool bag: it weeps, and throws what it has on its head.</summary>
static class ToolBagArt
{
    public static Figure Build(Document book)
    {
        var bag = new Figure(book, "TOOL_BAG", new Poses("""
            rest    lid 0.36 tilt -20 lookx -0.2 looky 0.4 tools -3
            breath  lid 0.6 tilt -26 looky 0.6 squash 0.06 tools 4 y 8 drop.y 60
            stab    lid 0.1 tilt 24 lookx -0.8 looky 0.2 tools -34 turn -8 saw.long 0.3 awl.long 0.3
            """)) { RimWidth = 8, Detail = 0.8f };
        // The four tools share the key "tools" and differ in their delays of 0, 4, 8 and 6 frames,
        // so they rattle one after another. Their lower ends reach below the bag's top edge, which
        // hides them.
        bag.Add("saw", "-40 40, -30 -270 ^7 24 0 0.7, 40 -226 ~0.12, 44 40", Body, -120, -130, null, -30).With("tools");
        var marks = Curves.Join(Outline.Bar(-30, -250, 26, 10), Outline.Bar(-30, -210, 40, 10), Outline.Bar(-30, -170, 26, 10), Outline.Bar(-30, -130, 40, 10));
        bag.Add("rule", Outline.Bar(-26, -290, 52, 320), Shade, -14, -140, null, -7).With("tools").Late(4).Shade(marks, Rim);
        // Needles and arms are cut pointing down, so both are turned by 180. The grip runs from 20
        // up to -60, just where the needle starts.
        var awl = Curves.Join(Cuts.Needle(210, 13, 0.02f).At(0, -60, 180), Cuts.Arm(80, 26, 20).At(0, 20, 180));
        bag.Add("awl", awl, Strike, 74, -140, null, 13).With("tools").Late(8);
        bag.Add("hook", Curves.Join(Outline.Ring(54, 26).At(0, -110), Outline.Bar(-14, -66, 28, 110)), Body, 158, -130, null, 38).With("tools").Late(6);
        bag.InFront().Add("bag", "-170 -130, 190 -136 ~-0.07, 220 10 286 196 120 200, -140 204 ~0.04, -330 200 -220 0 -170 -130", Strike)
            .Shade("-300 -150, 300 -150, 300 -92, -300 -86 ~-0.05", Body);
        // its mouth is the zip
        var teeth = new VectorPath().MoveTo(-120, 138).BowTo(118, 124, 0.16f);
        // This mouth is no part of its own, so no pose opens it; it moves with the bag. A dashed
        // line makes the teeth, 9 on and 12 off, one every 21.
        bag.Get("bag").Picture.Fill(Cuts.Out("-124 126, 116 112 ~0.17, 122 138, -118 152 ~-0.15"), Ink)
            .Add(new VectorShape(teeth) { Stroke = Rim, StrokeWidth = 22, StrokeInside = false, DashOn = 9, DashOff = 12 });
        bag.Eye("bag", -84, 14, 52, -1, Body).Eye("bag", 62, 4, 40, 1, Body);
        bag.Brow("bag", -92, -58, 96, -1, Shade).Brow("bag", 70, -56, 80, 1, Shade);
        // The tear is a separate part because the breath pose lets it fall by 60 through "drop.y"
        // while the bag stays.
        bag.InFront().Add("drop", Cuts.Drop(64, 2, 20), Rim, 92, 36).Soft();
        return bag;
    }

    public static void Draw(Document book)
    {
        var bag = Build(book);
        bag.Play(BOSS_CLOSETOME_ATK_HEAD_ANIM, 60, "1 rest 31 stab! 61 rest");
        bag.Waits("BOSS_CLOSETOME_");
    }
}
