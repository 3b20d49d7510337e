using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>
/// Checkmate in Neon: the men move as they do on a board of squares, each its own way. First one at a time, then two; in the end the queen does what she wants,
/// and the edge of the board closes in.
/// </summary>
static class VardumUnlockedLevel
{
    const float SQUARE = 120;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = isHard ? Entrances.Stands(Bodies.Rook) : fortress };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 4, pawn, fromBar: 2);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(6, 2.5f), knight);
                    script.On(section, Role.Bass, script.Pick(6, 3), turn % 2 == 0 ? rook : bishop);
                    break;
                case SectionKind.Build:
                    level.Frame(start + 4, end - start - 4);
                    script.On(section, Role.Lead, script.Pick(3, 2), pawn);
                    break;
                case SectionKind.Drop:
                    script.On(section, Role.Lead, script.Pick(4.5f, turn == 0 ? 3 : 2), turn == 0 ? castle : turn == 1 ? bishop : queen);
                    script.On(section, Role.Snare, script.Pick(4, 2), isHard ? knight : pawn);
                    break;
                case SectionKind.Break:
                    level.Queen(start + 4, end - 6, script.Pick(2, 1));
                    script.On(section, Role.Bass, script.Pick(8, 5), pawn);
                    break;
                case SectionKind.Outro:
                    level.Frame(start + 4, end - start - 4);
                    script.On(section, Role.Lead, 6, knight);
                    break;
            }
        });
        foreach (var x in new[] { 0, 1 }) rook(level, new Stroke(x, script.LastBar, 0.3f + x * 0.4f, 1, 4, 1) { Elsewhere = 0.5f });
        return isHard ? script.End(castle) : script.End();
    }

    // lines stand on a grid around the middle of the view, and so do all men
    static float file(float x) => LevelSheet.WIDTH / 2 + MathF.Round((x - LevelSheet.WIDTH / 2) / SQUARE) * SQUARE;
    static float rank(float y) => LevelSheet.HEIGHT / 2 + MathF.Round((y - LevelSheet.HEIGHT / 2) / SQUARE) * SQUARE;

    static void pawn(LevelSheet level, Stroke s) =>
        level.Piece(s.Beat, file(s.AnyX), rank(s.Y), ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM, SQUARE * 1.6f, 0, s.Warn, 1.5f);

    /// <summary>Along a line, at the height of the note.</summary>
    static void rook(LevelSheet level, Stroke s)
    {
        if (s.IsEven) level.Line(s.Beat, file(30), rank(s.Y), 0, ENEMY_APPEAR_SQUARE_PRE_PARADISE_6_ANIM, 11, SQUARE, 0.25f, warn: s.Warn);
        else level.Line(s.Beat, file(s.AnyX), 0, 90, ENEMY_APPEAR_SQUARE_PRE_PARADISE_6_ANIM, 7, SQUARE, 0.25f, warn: s.Warn, isFloored: true);
    }

    /// <summary>Aslant from the floor or the ceiling.</summary>
    static void bishop(LevelSheet level, Stroke s)
    {
        var isUp = s.Pitch > 0.5f;
        level.Line(
            s.Beat, file(s.AnyX), isUp ? LevelSheet.HEIGHT : 0, (isUp ? -90 : 90) + (s.AnyX < LevelSheet.WIDTH / 2 ? -45 : 45) * (isUp ? -1 : 1),
            ENEMY_APPEAR_SQUARE_PRE_PARADISE_4_ANIM, 12, SQUARE, 0.25f, warn: s.Warn);
    }

    /// <summary>It does not move for a while.</summary>
    static void fortress(LevelSheet level, Stroke s) =>
        level.Body(s.Beat, Bodies.Rook, s.Elsewhere * LevelSheet.WIDTH, warn: s.Warn + 2, hold: level.BeatsFor(4.4f));

    /// <summary>From where it stands two ahead and one aside, a square after another.</summary>
    static void knight(LevelSheet level, Stroke s)
    {
        float x = file(Math.Clamp(s.AnyX, 200, 1080)), y = rank(Math.Clamp(s.Y, 190, 530)), side = s.IsEven ? SQUARE : -SQUARE;
        level.Body(s.Beat, Bodies.Horse, x, y - SQUARE * 1.1f, SQUARE * 1.2f, s.IsEven ? 0 : 180, warn: s.Warn, hold: 1.5f);
        for (var step = 1; step < 4; step++)
            level.Piece(
                level.Heard(s.Beat + step * 0.5f), step == 3 ? x + side : x, y + (Math.Min(step, 2) - 1) * SQUARE,
                ENEMY_APPEAR_SQUARE_PRE_PARADISE_3_ANIM, SQUARE, 0, s.Warn, 1.5f);
    }

    static void queen(LevelSheet level, Stroke s)
    {
        var up = s.Y > LevelSheet.HEIGHT / 2 ? -1 : 1;
        if (s.Index % 4 == 3) level.Curve(s.Beat, 40, s.Y, up * 30, ENEMY_APPEAR_SQUARE_PRE_PARADISE_5_ANIM, 14, 90, 0.25f, up * -4, s.Warn, 1);
        else if (s.IsEven) castle(level, s with { Index = s.Index / 2 });
        else bishop(level, s);
    }

    /// <summary>Two rooks side by side.</summary>
    static void castle(LevelSheet level, Stroke s)
    {
        rook(level, s with { Pitch = Math.Min(s.Pitch, 0.8f) });
        rook(level, s with { Pitch = Math.Min(s.Pitch, 0.8f) + 0.2f, Elsewhere = (s.Elsewhere + 0.1f) % 1 });
    }
}
