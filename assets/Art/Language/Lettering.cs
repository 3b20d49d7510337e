namespace Qvx.Assets;

/// <summary>Capitals of one stroke's width, for what is written on things.</summary>
static class Lettering
{
    // on a grid of two by three, lines apart by bars
    static readonly Dictionary<char, string> STROKES = new()
    {
        ['A'] = "0 3 0 .8 .7 0 1.3 0 2 .8 2 3|0 2 2 2",
        ['C'] = "2 .6 1.4 0 .6 0 0 .6 0 2.4 .6 3 1.4 3 2 2.4", ['D'] = "0 0 1.2 0 2 .8 2 2.2 1.2 3 0 3 0 0",
        ['E'] = "2 0 0 0 0 3 2 3|0 1.5 1.6 1.5", ['F'] = "2 0 0 0 0 3|0 1.5 1.6 1.5", ['G'] = "2 .5 1.4 0 .6 0 0 .6 0 2.4 .6 3 2 3 2 1.7 1.2 1.7",
        ['H'] = "0 0 0 3|2 0 2 3|0 1.5 2 1.5", ['I'] = "1 0 1 3", ['J'] = "2 0 2 2.4 1.4 3 .6 3 0 2.4", ['K'] = "0 0 0 3|2 0 0 1.8|.8 1.2 2 3",
        ['N'] = "0 3 0 0 2 3 2 0", ['P'] = "0 3 0 0 1.5 0 2 .5 2 1.2 1.5 1.7 0 1.7",
        ['Q'] = "1.4 3 .6 3 0 2.4 0 .6 .6 0 1.4 0 2 .6 2 2.4 1.4 3|1.2 2.1 2.1 3.1",
        ['R'] = "0 3 0 0 1.5 0 2 .5 2 1.2 1.5 1.7 0 1.7|1.1 1.7 2 3", ['S'] = "2 .4 1.5 0 .5 0 0 .5 0 1 .5 1.5 1.5 1.5 2 2 2 2.5 1.5 3 .5 3 0 2.6",
        ['T'] = "0 0 2 0|1 0 1 3", ['U'] = "0 0 0 2.4 .6 3 1.4 3 2 2.4 2 0", ['W'] = "0 0 .4 3 1 1.2 1.6 3 2 0", ['Y'] = "0 0 1 1.5 2 0|1 1.5 1 3",
    };

    /// <summary>A word around its middle, so high, and turned around the middle of the sketch.</summary>
    public static Sketch Write(this Sketch sketch, string word, float x, float y, float height, uint colour, float weight = 0.2f, float turn = 0)
    {
        const float wide = 2, apart = 1.1f;
        var unit = height / 3;
        x -= (word.Length * (wide + apart) - apart) * unit / 2;
        foreach (var letter in word)
        {
            if (STROKES.TryGetValue(letter, out var strokes))
                foreach (var stroke in strokes.Split('|')) sketch.Line(line(stroke, x, y - height / 2, unit).At(0, 0, turn), colour, height * weight, false);
            x += (wide + apart) * unit;
        }
        return sketch;
    }

    static VectorPath line(string stroke, float x, float y, float unit)
    {
        var points = Array.ConvertAll(stroke.Split(' '), number => float.Parse(number, System.Globalization.CultureInfo.InvariantCulture) * unit);
        var path = new VectorPath().MoveTo(x + points[0], y + points[1]);
        for (var i = 2; i < points.Length; i += 2) path.LineTo(x + points[i], y + points[i + 1]);
        return path;
    }
}
