using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Small parts of large fights: a king of blades, triangles that turn kind, rings that leave squares.</summary>
static class TheatreArt
{
    /// <summary>It stands tall on one beat and wide on the next, turns, and at last lies down.</summary>
    public static void DrawKing(Document book)
    {
        const int falls = 8, gone = 30;
        var crown = Cuts.Out(
            "-64 80, -64 52, -40 40, -52 -20, -80 -56, -34 -42, -12 -64, -12 -84, 12 -84, 12 -64, 34 -42, 80 -56, 52 -20, 40 40, 64 52, 64 80");
        foreach (var (row, x, y, turn) in new[]
        {
            (ENEMY_MIDBOSS_VARDUM_UNLOCKED_1_ANIM, 1.1f, 0.92f, 0f), (ENEMY_MIDBOSS_VARDUM_UNLOCKED_2_ANIM, 0.96f, 1.06f, 0f),
            (ENEMY_MIDBOSS_VARDUM_UNLOCKED_TURNS_ANIM, 1f, 1f, 45f), (ENEMY_MIDBOSS_VARDUM_UNLOCKED_OUT_ANIM, 1f, 1f, 0f),
        })
        {
            var isOut = row == ENEMY_MIDBOSS_VARDUM_UNLOCKED_OUT_ANIM;
            var king = book.Symbol(row, isOut ? gone : 1);
            var piece = king.Put(new Sketch().Strike(crown, 6).Fill(Outline.Bar(-52, 56, 104, 10), Shade)
                .Fill(Curves.Join(Outline.Circle(11).At(-19, -6), Outline.Circle(11).At(19, -6)), Ink)
                .Fill(Curves.Join(Outline.Circle(4).At(-15, -8), Outline.Circle(4).At(23, -8)), Rim)).Scale(x, y).Turn(turn);
            // it topples, and is taken off the board
            if (isOut) piece.To(falls, Ease.EaseInQuad).Turn(90).To(gone, Ease.EaseInQuad).Scale(0);
            king.HitCircle(58).Until(isOut ? falls : 1);
        }
    }

    /// <summary>The triangle that no longer hurts has the colours and the round corners of a player.</summary>
    public static void DrawTriangle(Document book) => book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_BLUE_AMMO_ANIM)
        .Put(new Sketch { Detail = 2 }.Fill(Outline.Regular(3, 24).Soft(7), PlayerEdge[1]).Fill(Outline.Regular(3, 17).Soft(5), Player[1]));

    /// <summary>Two rings of marks. Where a mark is, a square will fly off.</summary>
    public static void DrawCircles(Document book)
    {
        const int lines = 8, turn = 600;
        var mark = book.Symbol("PIPE_MARK");
        mark.Put(new Sketch().Warning(Outline.Square(40)));
        var line = book.Symbol("PIPE_MARKS");
        line.Put(mark, "markMc");
        var warning = book.Symbol("PIPE_WARNING", 30);
        warning.Put(new Sketch(Outline.Polygon(-14, -16, 16, 0, -14, 16), Cutline)).Alpha(0.3f).To(10).Alpha(1).To(30).Alpha(0.3f);
        var both = book.Symbol(BOSS_NEWGAME_PART4_CANON_BIG_CIRCLE_2_ANIM);
        foreach (var (number, radius) in new[] { (1, 190f), (2, 320f) })
        {
            var circle = book.Symbol("PIPE_CIRCLE" + number, turn);
            circle.Put(new Sketch().Add(new VectorShape(Outline.Circle(radius)) { Stroke = Cutline, StrokeWidth = 4, DashOn = 14, DashOff = 8 }));
            place("circleLineMc", 0, lines, line, radius);
            place("warningMc", 1, 3, warning, radius - 52);
            both.Put(circle, "circleMc" + number);

            void place(string name, int first, int count, Symbol what, float reach)
            {
                for (var i = 0; i < count; i++)
                {
                    var (y, x) = MathF.SinCos(i * 2 * MathF.PI / count);
                    circle.Put(what, name + (first + i)).At(x * reach, y * reach).Turn(i * 360f / count);
                }
            }
        }
    }

    /// <summary>Strips of paper reach for the middle of the view, and let go.</summary>
    public static void DrawVines(Document book)
    {
        const int end = 90;
        var vines = book.Symbol(BOSS_FINAL_BOSS_2_OUTRO_PUSHTOWARD_MOUTH_ANIM, end);
        var vine = new Sketch().Fill(Cuts.Out("0 -26, 420 -10 ~0.06, 460 0, 420 10, 0 26 ~-0.06"), Layer2);
        for (var i = 0; i < 8; i++)
        {
            var (y, x) = MathF.SinCos((i + 0.5f) * MathF.PI / 4);
            vines.Put(vine).Turn(i * 45 + 202.5f).At(x * 1150, y * 1150).Hold(1 + i * 2).To(34 + i * 2, Ease.EaseOutQuad).At(x * 620, y * 620)
                .Hold(66).To(end, Ease.EaseInQuad).At(x * 1200, y * 1200);
        }
    }
}
