/*
 * Draws the pieces of a court attack from Draw: pot and trumpet are posed figures with a timeline,
 * while crown, scepter and clipping are still pictures. The still ones get their hit shapes right
 * beside the drawing, in the same coordinates, so both have to be changed together. The trumpet is
 * played into a child symbol that also carries its hit shapes, and that child is nested under a
 * name.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The court of a tyrant whom nobody has seen: his glue pot, his trumpets, his crown and his scepter.</summary>
static class CourtArt
{
    public static void Draw(Document book)
    {
        drawPot(book);
        drawTrumpet(book);

        var crown = book.Symbol(FX_TELVO_CROWN);
        var points = Cuts.Out("-58 44, -74 -34, -34 -2, 0 -56, 34 -2, 74 -34, 58 44");
        crown.Put(new Sketch().Strike(points, 6).Fill(Outline.Bar(-58, 22, 116, 12), Shade).Fill(Outline.Circle(8).At(0, 2), Rim)
            .Fill(Outline.Circle(5).At(-36, 10), Rim).Fill(Outline.Circle(5).At(36, 10), Rim));
        // The wide box covers the band from y 2 to 42, and colPoint the middle point from -46 to
        // 14, so they overlap by 12 and leave no gap. The outer points stay free.
        crown.HitBox(112, 40).At(0, 22);
        crown.HitBox(34, 60, "colPoint").At(0, -16);

        var scepter = book.Symbol(FX_TELVO_SCEPTER);
        scepter.Put(new Sketch().Strike(Cuts.Out("-8 -92, 8 -92, 11 140, 0 158, -11 140"), 5)
            .Fill(Outline.Bar(-9, -40, 18, 9), Shade).Fill(Outline.Bar(-10, 60, 20, 9), Shade));
        scepter.Put(new Sketch().Strike(Outline.Star(7, 44, 24), 5).Fill(Outline.Circle(13), Shade).Fill(Outline.Circle(6), Rim)).At(0, -116);
        scepter.HitBox(18, 230).At(0, 30);
        // 34 lies halfway between the star's inner 24 and outer 44, so the tips reach beyond what
        // hits. Its centre has to stay the one the star is put at.
        scepter.HitCircle(34).At(0, -116);

        var clipping = book.Symbol(FX_TELVO_CONFETTI);
        clipping.Put(new Sketch { Detail = 2 }.Strike(Cuts.Out("-21 -12, 2 -18 ~0.1, 21 -9 ~-0.1, 17 14, -4 9 ~0.1, -19 15 ~-0.1"), 3.5f)
            .Fill(Outline.Bar(-12, -5, 22, 5).At(0, 0, 8), Shade));
        // The paper is about 42 by 33; the box is smaller, so its corners do not count.
        clipping.HitBox(32, 22);
    }

    /// <summary>It looks, tips over and pours; what it pours comes out of its middle.</summary>
    static void drawPot(Document book)
    {
        var pot = new Figure(book, "GLUE_POT", new Poses("""
            rest    lid 0.4 tilt 14 lookx -0.6 looky 0.5
            breath  lid 0.5 tilt 14 lookx -0.3 looky 0.7 squash 0.05
            pour    lid 0.1 tilt 26 lookx -0.8 looky 0.9 turn -104 x 78 y -20
            """)) { RimWidth = 7 };
        pot.Add("lug", "-132 -34, -104 -54, 104 -54, 132 -34, 104 -14, -104 -14", Body);
        pot.InFront().Add("pot", "-92 -72, 92 -72, 112 20 70 84 36 88, -36 88, -70 84 -112 20 -92 -72", Strike)
            .Shade(Outline.Bar(-120, 40, 240, 60), Body);
        pot.Add("rim", "-104 -90, 104 -90, 98 -66, -98 -66", Body);
        pot.Eye("pot", -38, -10, 24, -1, Body).Eye("pot", 32, -6, 34, 1, Body);
        // Pour is keyed at 108 and 160, which holds the pot tipped over for 52 frames before it
        // rights itself.
        pot.Play(FX_TELVO_CAULDRON, 176, "1 rest 60 breath 108 pour! 160 pour 176 rest");
    }

    /// <summary>Its bell is where code lets the clippings out: to the left, and a little up. It takes a deep breath first.</summary>
    static void drawTrumpet(Document book)
    {
        const int frames = 51;
        var trumpet = new Figure(book, "TRUMPET", new Poses("""
            rest    lid 0.3 tilt 10 lookx -0.8 looky -0.2
            breath  lid 0.7 tilt 10 lookx 0.2 looky 0.4 coil.wide 0.2 coil.long 0.2 horn.long -0.08 x 16
            blow    lid 0 tilt 24 lookx -1 looky -0.4 horn.long 0.06 horn.wide 0.2 x -10
            """)) { RimWidth = 6 };
        // down its length from the mouthpiece
        trumpet.Add("horn", "-9 -60, 9 -60, 12 150 ~-0.02, 62 262 ~-0.2, 48 282 ~0.1, -48 282 ~0.1, -62 262 ~0.1, -12 150 ~-0.2", Strike, 0, 0, null, 106)
            .Shade("-70 236, 70 236, 70 300, -70 300", Body);
        trumpet.InFront();
        // Each valve is 24 further left and 7 higher, a slope of about 16 degrees. That is the
        // tilt of the valves and of the horn, which is drawn downwards and turned by 90 + 16.
        for (var i = 0; i < 3; i++) trumpet.Add("valve" + i, Outline.Bar(-7, -44, 14, 50), Body, -118 - i * 24, -38 - i * 7, null, 16);
        trumpet.Add("coil", Outline.Circle(46), Strike, -58, 0);
        trumpet.Eye("coil", 0, 0, 29, -1, Body);
        var child = book.Symbol("TRUMPET_BLOWS", frames);
        trumpet.Play(child, "1 rest 40 breath 49 blow 51 rest");
        // The hit shapes belong to the child and have no keys, so they stay put while the figure
        // shifts by 16 and -10.
        child.HitBox(220, 26, "colHorn").At(-120, -34).Turn(16);
        // A point 262 down the horn, where the bell is widest, lands at about -252, -72 after the
        // turn of 106. Change that angle and these boxes have to be placed anew.
        child.HitBox(40, 96, "colBell").At(-252, -72).Turn(16);
        child.HitCircle(42, "colCoil").At(-58, 0);
        book.Symbol(FX_TELVO_TRUMPET).Put(child, "childMc");
    }
}
