/*
 * Draws a bomb flask, a ring of four flasks, a bubble, a pepper mill and a dropper creature as
 * named symbols in a Document, along with the shapes that count as hits. Draw makes its whole set
 * in one call, while DrawMill stands apart and has to be called for itself. The bubble, the bomb
 * and the middle of the four flasks are hit a few units inside their outlines, so a touch on the
 * rim does not count.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Dr. Pomelo cooks: flasks that boil over, something round with a fuse, a pepper mill, and the dropper that helps.</summary>
static class LabArt
{
    /// <summary>It comes from the table of another song.</summary>
    public static void DrawMill(Document book)
    {
        var mill = book.Symbol(FX_TRY_THIS_GRENAGE_ANIM);
        var outline = Cuts.Out(
            "-7 -44, 7 -44, 14 -34, 7 -26, 18 -18 ~0.2, 12 0 ~0.1, 24 34 ~-0.1, 18 44, -18 44, -24 34, -12 0 ~-0.1, -18 -18 ~0.1, -7 -26 ~0.2, -14 -34");
        mill.Put(new Sketch { Detail = 2 }.Strike(outline, 4).Fill(Outline.Bar(-12, -4, 24, 8), Shade).Fill(Outline.Bar(-18, 26, 36, 7), Body));
        // The outline is 48 wide and 88 high, so the box leaves out its rims and corners.
        mill.HitBox(30, 76);
    }

    public static void Draw(Document book)
    {
        drawBomb(book);
        drawFour(book);
        var bubble = book.Symbol(FX_QOL_BUBBLE);
        bubble.Put(new Sketch { Detail = 1.5f }.Strike(Outline.Circle(21), 4).Fill(Outline.Ellipse(5, 7).At(-7, -7, 40), Rim));
        bubble.HitCircle(17);
        drawDropper(book);
    }

    static void drawBomb(Document book)
    {
        const float radius = 46;
        var flask = book.Symbol("POMELO");
        flask.Put(new Sketch { Detail = 1.5f }.Strike(Curves.Join(Outline.Circle(radius), Outline.Box(26, 22).At(0, -radius - 4)), 5)
            .Fill(Outline.Star(8, radius * 0.72f, radius * 0.2f), Body).Fill(Outline.Circle(9), Shade));
        // The fuse starts at y -60, one unit below the top of the neck (-50 - 11), so no gap shows
        // between them.
        flask.Put(new Sketch().Line(new VectorPath().MoveTo(0, -radius - 14).QuadTo(4, -radius - 34, 22, -radius - 34), Rim, 5, inside: false));
        flask.HitCircle(42);
        book.Symbol(FX_QOL_BOMB).Put(flask);
    }

    /// <summary>Their mouths point to all sides.</summary>
    static void drawFour(Document book)
    {
        const int end = 170;
        const float size = 7.2f, reach = 134;
        var (strike, _, outro) = AttackFrames.PIECE;
        var flask = Silhouettes.Flask().At(0, -reach, 0, size, size);
        var four = book.Symbol(ENEMY_APPEAR_SQUARE_QOL_POTION_4, end);
        // One flask stands upright at y -134 and the other three are that same path turned about
        // the origin, so a change to reach or size moves all four.
        var outline = Curves.Join(Outline.Circle(50), flask, flask.At(0, 0, 90), flask.At(0, 0, 180), flask.At(0, 0, 270));
        AppearArt.Life(four, outline, strike, outro, end, sketch =>
        {
            for (var turn = 0; turn < 360; turn += 90)
                sketch.Fill(Outline.Circle(22).At(-12, -reach + 30).At(0, 0, turn), Shade).Fill(Outline.Circle(11).At(24, -reach + 6).At(0, 0, turn), Shade);
            return sketch.Fill(Outline.Circle(18), Ink);
        }, 5, 0.8f);
        for (var side = 0; side < 4; side++)
        {
            // SinCos gives the sine first, hence (y, x). Side 0 points right (1, 0) and side 1
            // down (0, 1); the flask circle then lies 104 from the middle and the neck box 184.
            var (y, x) = MathF.SinCos(side * MathF.PI / 2);
            four.HitCircle(60, "colFlask" + side).At(x * (reach - 30), y * (reach - 30)).During(strike, outro - 1);
            four.HitBox(50, 40, "colNeck" + side).At(x * (reach + 50), y * (reach + 50)).Turn(side * 90).During(strike, outro - 1);
        }
        // Like the shapes on the four sides, it counts from strike to the frame before outro, so
        // the picture does not hit while it appears or leaves.
        four.HitCircle(46).During(strike, outro - 1);
    }

    static void drawDropper(Document book)
    {
        const int round = 60;
        var dropper = new Figure(book, "DROPPER", new Poses("""
            rest    lid 0.2 lookx -0.7 looky 0.2 left 20 right -20
            breath  lid 0.34 lookx -0.5 looky 0.4 left 44 right -44 bulb.long 0.1
            """)) { RimWidth = 4, Detail = 1.6f };
        dropper.Add("left", Cuts.Arm(34, 6, 4), Body, -22, 0);
        dropper.Add("right", Cuts.Arm(34, 6, 4), Body, 22, 0);
        dropper.InFront().Add("tube", "-19 -8, 19 -8, 17 34, 5 50, 3 68, -3 68, -5 50, -17 34", Body);
        dropper.Add("bulb", "-24 0, -44 -34 -26 -66 0 -66, 26 -66 44 -34 24 0", Strike, 0, -2);
        dropper.Eye("bulb", 0, -30, 19, -1, Body);
        var body = book.Symbol("DROPPER_BODY", round);
        // The keys become "1 rest 31 breath 61 rest". Frame 61 is one past the end and repeats
        // frame 1, so the loop closes without a jump.
        dropper.Play(body, $"1 rest {round / 2 + 1} breath {round + 1} rest");
        body.HitCircle(30, "colBulb").At(0, -32);
        body.HitBox(26, 56, "colTube").At(0, 24);
        book.Symbol(FX_QOL_IMP).Put(body, "childMc");

        const int frames = 50;
        var puzzled = book.Symbol(FX_IMP_WTF, frames);
        var bang = new Sketch().Fill(Cuts.Out("-9 -46, 9 -46, 5 0, -5 0"), Cream).Fill(Outline.Circle(7).At(0, 13), Cream);
        // For i = -1, 0, 1 the marks pop at frames 1, 5 and 9, from left to right, with the middle
        // one 20 higher. They shrink together from frame 38.
        for (var i = -1; i <= 1; i++)
            puzzled.Put(bang).At(i * 46, -96 + Math.Abs(i) * 20).Turn(i * 24).Pops(1 + (i + 1) * 4).Shrinks(frames - 12);
    }
}
