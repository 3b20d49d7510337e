/*
 * Puts a sickle and a tissue-paper dancer into the Document, starting from Draw. The sickle has
 * one pose and is played over a single frame. The dancer is played through four poses into a
 * symbol of its own, which is then nested in the one for FX_GHOST_DANCE. Poses reach the parts by
 * name, so a key such as shoel or hem has to match the name given to Add.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>A ball at midnight: tissue paper that dances, and a sickle that asks for the next one.</summary>
static class BallArt
{
    public static void Draw(Document book)
    {
        var sickle = new Figure(book, "SICKLE", new Poses("rest")) { RimWidth = 6 };
        sickle.Add("handle", "-168 -9, 74 -7, 74 7, -168 9 ~0.04", Body).Shade(Outline.Bar(-120, -10, 12, 20), Shade)
            .Shade(Outline.Bar(-20, -10, 12, 20), Shade);
        sickle.InFront().Add("blade", "52 -20, 100 -26, 170 -16 190 50 150 104, 154 50 130 18 100 16, 52 16", Strike)
            .Shade("90 -8, 150 -4 168 40 152 90, 150 40 130 8 90 4", Body);
        sickle.Play(FX_PLENU_SCYTHE, 1, "1 rest");
        drawDancer(book);
    }

    /// <summary>It waits on its tenth frame. On a word it throws up its arms and its new shoes, shows them to both sides, and waits again.</summary>
    static void drawDancer(Document book)
    {
        // The halts and the pose keys are both built from these two, so each halt falls on a key.
        // Rest is keyed at 1 and again at 10, which keeps the figure still up to the first halt.
        const int waits = 10, end = 72;
        const float shoe = 0.42f;
        var ghost = new Figure(book, "TISSUE", new Poses("""
            rest    lid 0.3 looky 0.5 left 24 right -24 open 0.3
            up      lid 0 looky -0.6 left 140 right -140 open 1 y -26 squash -0.08 shoel 24 shoer -24
            left    lid 0.2 lookx -0.9 left 96 right -30 turn -13 x -26 open 0.6 hem 12 shoel 42 shoel.y -34 shoel.x -20
            right   lid 0.2 lookx 0.9 left 30 right -96 turn 13 x 26 open 0.6 hem -12 shoer -42 shoer.y -34 shoer.x 20
            """)) { RimWidth = 7, Detail = 0.8f };
        ghost.Add("left", "-14 0, -22 70 ~0.1, -10 112, 12 104, 18 60, 14 0", Body, -62, -50).Late(3);
        ghost.Add("right", "-14 0, -18 60, -12 104, 10 112, 22 70, 14 0 ~0.1", Body, 62, -50).Late(3);
        foreach (var (name, x, leans) in new[] { ("shoel", -112, 46), ("shoer", 72, -22) })
        {
            // Shoe and trimmings take the same shrinking and shift, or they would slip off each
            // other: x 34 of a cut lands at 34 * 0.42 + 24, about 38.
            static VectorPath worn(VectorPath part) => part.At(24, 0, 0, shoe, shoe);
            ghost.Add(name, worn(Bodies.Pump), Shade, x, 158)
                .Shade(worn(Cuts.Out("34 52, -14 20, -20 84")), Rim).Shade(worn(Cuts.Out("34 52, 82 26, 80 92")), Rim)
                .Shade(worn(Cuts.Out("100 84, 150 100 186 126 194 146, 146 122 120 110 100 104")), Rim);
            // The leg hangs on its shoe and follows it. Its top edge is counted from there: on the
            // left from -112 + 46 = -66 to -42, on the right from 50 to 74.
            ghost.Add(name + "leg", Outline.Polygon(leans, -88, leans + 24, -88, 22, 20, -2, 20), Body, 0, 0, name).Under();
        }
        ghost.InFront().Add("hem", "-86 0, 86 0, 94 54, -94 54 ^5 34", Strike, 0, 40).Late(5);
        ghost.Add("head", "-86 50, -92 -40 -64 -150 0 -150, 64 -150 92 -40 86 50", Strike);
        ghost.Eye("head", -32, -62, 22, -1, Body).Eye("head", 34, -66, 30, 1, Body).Mouth("head", 2, -16, 56, Strike);
        var dancer = ghost.PlayHurting(book.Symbol("TISSUE_DANCES", end).Stop(waits, end), $"1 rest {waits} rest 17 up! 34 left! 51 right! {end} rest");
        // everybody has to make room
        book.Symbol(FX_GHOST_DANCE).Put(dancer).At(0, -30);
    }
}
