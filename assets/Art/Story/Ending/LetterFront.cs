using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>The letter from its front, which it turns away as a rule: a stamp, and a picture of whom it is for.</summary>
static class LetterFront
{
    const uint KRAFT = 0xFFF4B988, FOLD = 0xFFE39A66, LINING = 0xFFFFE3C2;
    /// <summary>Where its picture is, and how large.</summary>
    public const float PRINT_X = 8, PRINT_Y = 34, PRINT = 0.6f, FOOT = 160;

    static readonly Poses MOODS = new("""
        shows   hood 1 left 1 right 1 left.turn 10 right.turn -10
        showsb  hood 0.92 left 0.94 right 0.94 left.turn 2 right.turn -2 squash 0.02 y 3
        still   hood 1 left 0.8 right 0.8 left.turn -30 right.turn 30
        points  hood 1 left 1 right 0.6 left.turn 60 right.turn 40 turn 3
        giggles hood 0.7 left 1 right 1 left.turn 46 right.turn -46 turn 4 squash 0.06 y 8
        giggleb hood 1 left 0.8 right 0.8 left.turn -20 right.turn 20 turn -4 squash -0.05 y -6
        stands  hood 1 left 1 right 1 left.turn 24 right.turn -24
        closes  hood -0.96 left -0.9 right -0.9 squash 0.02
        """);

    static Figure build(Document book)
    {
        var letter = new Figure(book, "LETTER_FRONT", MOODS) { Edge = CreamEdge, Thickness = 12 };
        static VectorPath flap(float half, float high) => Cuts.Out(
            $"{-half} 14, {-half} 0, {half * -0.22f} {-high} ~0.05, "
            + $"{half * -0.08f} {high * -1.13f} {half * 0.08f} {high * -1.13f} {half * 0.22f} {-high}, {half} 0 ~0.05, {half} 14");
        letter.Add("body", Outline.Box(250, 226).Pillow(30, 0.012f), Cream);
        foreach (var (leg, x) in new[] { ("legl", -58f), ("legr", 58f) })
            letter.Add(leg, Outline.Polygon(-44, -20, 44, -20, 34, 50, -34, 50).Pillow(16), FOLD, x, 98, "body").Under();
        letter.Flap("left", "body", flap(72, 104), new Sketch(flap(72, 104), KRAFT), FOLD, -116, 26, -90);
        letter.Flap("right", "body", flap(72, 104), new Sketch(flap(72, 104), KRAFT), FOLD, 116, 26, 90);
        letter.Flap("hood", "body", flap(108, 118), new Sketch(flap(108, 118), KRAFT).Fill(flap(80, 90), LINING), KRAFT, 0, -104);
        return letter;
    }

    /// <summary>On its feet. The picture has moods of its own.</summary>
    public static Piece Letter(this Symbol shot, float x, float floor, float size, int from, int to, string movement, string print)
    {
        var book = shot.Document;
        var all = book.Symbol($"{shot.Id}_FRONT{shot.Parts.Count}", to - from + 1);
        var frames = all.Frames;
        all.Act(build(book), 1, frames, shift(movement, from));
        all.Put(EnvelopeArt.Stamp(book)).At(EnvelopeArt.STAMP_X, EnvelopeArt.STAMP_Y).Turn(EnvelopeArt.STAMP_TURN);
        if (print != "") all.Act(PressMoods.Press(book, true), 1, frames, shift(print, from)).At(PRINT_X, PRINT_Y).Scale(PRINT);
        return shot.Put(all.Stop(frames)).During(from, to).At(x, floor - FOOT * size).Scale(size);
    }

    static string shift(string movement, int from)
    {
        var words = movement.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < words.Length; i += 2) words[i] = $"{int.Parse(words[i]) - from + 1}";
        return string.Join(' ', words);
    }
}
