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

    /// <summary>It waits on its tenth frame. On a word it throws up its arms, bows to both sides, and waits again.</summary>
    static void drawDancer(Document book)
    {
        const int waits = 10, end = 72;
        var ghost = new Figure(book, "TISSUE", new Poses("""
            rest    lid 0.3 looky 0.5 left 24 right -24 open 0.3
            up      lid 0 looky -0.6 left 140 right -140 open 1 y -26 squash -0.08
            left    lid 0.2 lookx -0.9 left 96 right -30 turn -13 x -26 open 0.6 hem 12
            right   lid 0.2 lookx 0.9 left 30 right -96 turn 13 x 26 open 0.6 hem -12
            """)) { RimWidth = 7, Detail = 0.8f };
        ghost.Add("left", "-14 0, -22 70 ~0.1, -10 112, 12 104, 18 60, 14 0", Body, -62, -50).Late(3);
        ghost.Add("right", "-14 0, -18 60, -12 104, 10 112, 22 70, 14 0 ~0.1", Body, 62, -50).Late(3);
        ghost.InFront().Add("hem", "-86 0, 86 0, 100 84, -100 84 ^5 44", Strike, 0, 40).Late(5);
        ghost.Add("head", "-86 50, -92 -40 -64 -150 0 -150, 64 -150 92 -40 86 50", Strike);
        ghost.Eye("head", -32, -62, 22, -1, Body).Eye("head", 34, -66, 30, 1, Body).Mouth("head", 2, -16, 56, Strike);
        var dancer = book.Symbol("TISSUE_DANCES", end).Stop(waits, end);
        ghost.Play(dancer, $"1 rest {waits} rest 17 up! 34 left! 51 right! {end} rest");
        dancer.HitBox(164, 256, "colBody").At(0, -14);
        // everybody has to make room
        book.Symbol(FX_GHOST_DANCE).Put(dancer).Scale(1.3f);
    }
}
