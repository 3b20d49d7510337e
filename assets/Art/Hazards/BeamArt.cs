/*
 * Draws beams and their warnings as symbols in a Document. Draw and DrawZippers pass a row and a
 * length to drawPlain or drawZipper; both call begin, which makes the timeline, adds the warning
 * and nests it in the row's symbol, and then add the strike and the closing strips. The warning
 * ends just before STRIKE, the strike gives way at OUTRO, and the strips run from there to END.
 * Warn, WarningBand and Strips take sizes and frames as arguments, so that BlastArt can build its
 * bar from them too.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Rays. They begin at their origin and point right; code sets their thickness and walks them through their frames.</summary>
static class BeamArt
{
    const int END = 165;
    /// <summary>
    /// Warn sets keys at frames 8, 11 and strike - 6, so STRIKE has to be above 17 to keep them in
    /// order. OUTRO has to leave frames before END for the strips.
    /// </summary>
    static readonly int STRIKE = AttackFrames.BEAM.strike, OUTRO = AttackFrames.BEAM.outro;
    const float HALF = 12.5f;

    /// <summary>Long pieces are laid out of equal ones, in which dashes and hatch come out even.</summary>
    const float TILE = 660;

    /// <summary>
    /// Rounds the number of pieces up, so none is longer than TILE: 2624.75 / 660 is 3.98, hence 4
    /// pieces of 656.19, while 241.75 stays one piece.
    /// </summary>
    static float tileOf(float length) => length / MathF.Ceiling(length / TILE);

    public static void Draw(Document book)
    {
        drawPlain(book, ENEMY_BEAM_ANIM, 2624.75f);
        drawPlain(book, ENEMY_BEAM_2_ANIM, 1345.75f);
        drawPlain(book, ENEMY_BEAM_3_ANIM, 1365);
    }

    public static void DrawZippers(Document book)
    {
        drawZipper(book, ENEMY_BEAM_ZIPPER, 2624.75f, 59.55f);
        drawZipper(book, ENEMY_BEAM_ZIPPER_SMALL, 2624.75f, 7.025f);
        drawZipper(book, ENEMY_BEAM_BLESS_ZIP_M, 241.75f, 49.525f);
        drawZipper(book, ENEMY_BEAM_BLESS_ZIP_S, 241.3f, 7.025f);
    }

    static void drawPlain(Document book, ModelFlashAnimation row, float length)
    {
        var beam = begin(book, row, length, HALF);
        var body = book.Symbol(row.id + "_BODY");
        body.Put(new Sketch { Detail = 0.25f }.Add(new VectorShape(Outline.Bar(0, -HALF, length, 2 * HALF))
        {
            Fill = Body,
            Glow = Alpha(Body, 0.55f), GlowBlur = 22
        }));
        body.Put(new Sketch(Outline.Bar(0, -HALF, length, 2 * HALF), Strike));
        // the rim is twice as wide at first
        var rim = new Sketch(Outline.Bar(0, 0, length, 2.6f), Rim);
        beam.Put(body).During(STRIKE, OUTRO - 1);
        // The bar starts at its own y = 0, so a negative scale on the lower one lets both lie
        // inwards from the edges; they thin from 5.2 to 2.6 in six frames.
        beam.Put(rim).During(STRIKE, OUTRO - 1).At(0, -HALF).Scale(1, 2).To(STRIKE + 6).Scale(1);
        beam.Put(rim).During(STRIKE, OUTRO - 1).At(0, HALF).Scale(1, -2).To(STRIKE + 6).Scale(1, -1);
        Strips(beam, length, HALF, OUTRO, END);
    }

    static void drawZipper(Document book, ModelFlashAnimation row, float length, float half)
    {
        var beam = begin(book, row, length, half);
        // Moved instead of bounded by During: it waits far above the beam, at -2595.5 for a half
        // of 59.55, comes to 0 for the strike and leaves again at OUTRO.
        beam.Put(Zip(book, row.id + "_ZIP", length, half), "beamMc").At(0, -10 * half - 2000).Hold(STRIKE).At(0, 0).Hold(OUTRO).At(0, -10 * half - 2000);
        Strips(beam, length, half, OUTRO, END);
    }

    static Symbol begin(Document book, ModelFlashAnimation row, float length, float half)
    {
        var beam = book.Symbol(row.id + "_BEAM", END);
        Warn(beam, WarningBand(book, row.id + "_WARNING", length, half), STRIKE);
        book.Symbol(row, END).Put(beam, "beamMc");
        return beam;
    }

    /// <summary>Opens, waits, and pulls in just before the strike.</summary>
    public static void Warn(Symbol beam, Symbol warning, int strike) =>
        beam.Put(warning, "warningMc")
            .Until(strike - 1).Scale(1, 0)
            .To(8, Ease.EaseOutQuad).Scale(1, 1.06f)
            .To(11).Scale(1)
            .Hold(strike - 6)
            .To(strike - 1, Ease.EaseInQuad).Scale(1, 0.72f);

    public static Symbol WarningBand(Document book, string id, float length, float half)
    {
        var warning = book.Symbol(id);
        warning.Put(new Sketch().Warning(Outline.Bar(0, -half, length, 2 * half)));
        return warning;
    }

    /// <summary>What is left: strips that thin out and slide apart.</summary>
    public static void Strips(Symbol beam, float length, float half, int outro, int end, float from = 0)
    {
        const int count = 4;
        var height = 2 * half / count;
        for (var i = 0; i < count; i++)
        {
            // The middle of each quarter: a half of 12.5 gives -9.375, -3.125, 3.125 and 9.375.
            // The 1.5 below is the middle index of four strips and has to change with count.
            var y = -half + height * (i + 0.5f);
            beam.Put(new Sketch(Outline.Bar(from, -height * 0.4f, length, height * 0.8f), Rest)).During(outro, end)
                .At(0, y).To(end, Ease.EaseOutQuad).At(0, y * 1.3f + (i - 1.5f) * 7).Scale(1, 0.05f);
        }
    }

    /// <summary>Two rows of teeth that run into each other.</summary>
    public static Symbol Zip(Document book, string id, float length, float half, string? collision = null)
    {
        const int frames = 30;
        var tooth = MathF.Max(12, half * 1.1f);
        var reach = tileOf(length);
        // An even count ends a tile on the side opposite to where it began, so the next one
        // carries on the pattern. A half of 59.55 gives 656.19 / 65.5, so 10 teeth, which are then
        // widened to 65.62 to fill the tile.
        var count = Math.Max(2, (int)(reach / tooth) / 2 * 2);
        tooth = reach / count;
        var slide = length < TILE ? 0 : 2 * tooth;
        var tile = new Sketch(Outline.Bar(0, -half, reach, 2 * half), Strike);
        for (var i = 0; i < count; i++)
        {
            float x = i * tooth, side = i % 2 == 0 ? 1 : -1;
            tile.Fill(Outline.Polygon(x, side * half, x + tooth * 0.5f, -side * half * 0.45f, x + tooth, side * half), i % 2 == 0 ? Body : Shade);
        }
        var zip = book.Symbol(id, frames);
        // Two teeth further on the pattern looks the same, so the loop can start over. The last
        // key is at 31 of 30 frames, so that position is not shown twice. The - 1 keeps a rounding
        // error from adding a tile.
        for (var x = -slide; x < length - slide - 1; x += reach) zip.Put(tile).At(x, 0).To(frames + 1, Ease.Linear).At(x + slide, 0);
        var rim = MathF.Min(9, half / 4);
        zip.Put(new Sketch(Outline.Bar(0, -half, length, rim), Rim));
        zip.Put(new Sketch(Outline.Bar(0, half - rim, length, rim), Rim));
        if (collision != null) zip.HitBox(length, 2 * half, collision).At(length / 2, 0);
        return zip;
    }
}
