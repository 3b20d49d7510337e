using System.Globalization;

namespace Qvx.Assets;

/// <summary>What small pieces are cut to, by their names, in a circle of radius 10: an outline, and what is marked in it.</summary>
static class Silhouettes
{
    const float RADIUS = 10;

    /// <summary>
    /// How many teeth, how deep, how far they lean, how flat their ends are, how long every second one is, and the corners of the mark (0: round).
    /// </summary>
    static readonly (int Teeth, float Root, float Lean, float Flat, float Second, int Mark)[] WHEELS =
    [
        (8, 0.64f, 0, 0, 1, 0),          // pinking wheel
        (9, 0.7f, 0.5f, 0, 1, 4),        // saw
        (4, 0.6f, 0, 0, 1, 0),           // throwing star
        (8, 0.72f, 0, 0.5f, 1, 6),       // cog
        (3, 0.34f, 0.35f, 0.3f, 1, 3),   // propeller
        (16, 0.78f, 0, 0, 1, 0),         // burr
        (6, 0.4f, 0, 0.42f, 1, 6),       // windlass
        (7, 0.48f, 0, 0, 1, 0),          // spur
        (8, 0.4f, 0, 0, 0.62f, 4),       // compass
        (5, 0.46f, 0, 0, 1, 5),          // star
        (5, 0.62f, 0.6f, 0.16f, 1, 0),   // cutter
        (12, 0.56f, 0, 0, 0.74f, 0),     // sun
        (3, 0.5f, 0, 0, 1, 3),           // thorn
        (6, 0.5f, 0.5f, 0, 0.8f, 3),     // whirl
    ];

    public static (VectorPath Outline, VectorPath Mark) Of(string name)
    {
        var number = numberIn(name);
        if (name.Contains("GHOST")) return ghost(name);
        if (name.Contains("PAVING")) return (Cuts.Out("-9 -7, 7 -10, 10 4, -2 10, -10 4"), Cuts.Out("-4 -3, 4 -4, 5 2, -2 5"));
        if (name.Contains("SPADE")) return (Spade(), Outline.Bar(-1.2f, -5, 2.4f, 9));
        if (name.Contains("POTION")) return (Flask(), Curves.Join(Outline.Circle(3).At(-1.6f, 4), Outline.Circle(1.5f).At(3, 1)));
        if (name.Contains("ROUND_SPIKES")) return Wheel(number);
        return number switch
        {
            2 => (Outline.Regular(4, RADIUS * 1.3f), Outline.Regular(4, 5)),
            3 => (Outline.Card(20, 20, 8), Outline.Circle(3.4f)),
            4 => (Cuts.Out("-10 -10, 10 -10, 4 0, 10 10, -10 10, -4 0"), Outline.Square(3.6f)),
            5 => (Cuts.Out("-10 -10, 10 -10, 10 10, -10 10 ^3 -5"), Outline.Square(5).At(0, -3)),
            6 => (Cuts.Out("-10 -5, -5 -5, -5 -10, 5 -10, 5 -5, 10 -5, 10 5, 5 5, 5 10, -5 10, -5 5, -10 5"), Outline.Square(4)),
            _ => (Outline.Square(20), Outline.Square(6)),
        };
    }

    /// <summary>Where a small piece hits: a flask is round below, an hourglass thin in its middle, and a cross open at its corners.</summary>
    public static (float Radius, float Below) Core(string name) =>
        name.Contains("POTION") ? (7.2f, 3.2f) : name.Contains("ROUND_SPIKES") ? (9, 0) : (numberIn(name) switch { 4 => 6, 6 => 8.5f, _ => 9 }, 0);

    static int numberIn(string name) =>
        name.Split('_').Reverse().Select(word => int.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : 0)
            .FirstOrDefault(number => number > 0, 1);

    /// <summary>One of fourteen. No two have the same shadow.</summary>
    public static (VectorPath Outline, VectorPath Mark) Wheel(int number)
    {
        var (teeth, root, lean, flat, second, mark) = WHEELS[(number - 1) % WHEELS.Length];
        var path = new VectorPath();
        void add(float tooth, float reach)
        {
            var (sin, cos) = MathF.SinCos((tooth / teeth - 0.25f) * MathF.Tau);
            if (path.Points.Count == 0) path.MoveTo(cos * reach, sin * reach);
            else path.LineTo(cos * reach, sin * reach);
        }
        for (var i = 0; i < teeth; i++)
        {
            var reach = RADIUS * 1.1f * (i % 2 == 0 ? 1 : second);
            add(i - 0.5f, RADIUS * root);
            add(i + lean - flat / 2, reach);
            if (flat > 0) add(i + lean + flat / 2, reach);
        }
        return (path.Close(), mark == 0 ? Outline.Circle(RADIUS * root * 0.5f) : Outline.Regular(mark, RADIUS * root * 0.56f));
    }

    /// <summary>How much card a wheel has, as a part of what the first has.</summary>
    public static float Fullness(int number) => area(number) / area(1);

    static float area(int number)
    {
        var (teeth, root, _, flat, second, _) = WHEELS[(number - 1) % WHEELS.Length];
        var reach = 1.1f * (1 + second) / 2;
        // a tooth is a kite between two gaps, and a flat end widens it
        return teeth * (root * reach * MathF.Sin(MathF.PI * (1 - flat) / teeth) + reach * reach * MathF.Sin(MathF.Tau * flat / teeth) / 2);
    }

    /// <summary>Tissue paper with a torn hem. They dance with raised arms; the evil one has horns.</summary>
    static (VectorPath Outline, VectorPath Mark) ghost(string name)
    {
        var look = name.Contains("EVIL") ? "-9 7, -9 -2, -11 -12, -4 -9 ~0.1, 4 -9 ~0.1, 11 -12 ~0.1, 9 -2, 9 7, -9 7 ^3 5"
            : name.Contains("LITTLE") ? "-7 6, -7 -2, -7 -12 7 -12 7 -2, 7 6, -7 6 ^2 4"
            : name.EndsWith('2') ? "-8 8, -7 1, -12 4, -8 -4, -7 -14 7 -14 7 -4, 12 -9, 8 2, 8 8, -8 8 ^4 4"
            : name.EndsWith('3') ? "-8 8, -7 2, -12 -9, -7 -4, -7 -14 7 -14 8 -4, 12 4, 7 1, 8 8, -8 8 ^4 4"
            : "-8 8, -7 2, -13 -8, -7 -4, -7 -14 7 -14 7 -4, 13 -8, 7 2, 8 8, -8 8 ^3 4";
        var eye = name.Contains("EVIL") ? Cuts.Out("-5 -4, -1 -1, -4 1") : Outline.Ellipse(1.5f, 2.2f).At(-3, -4);
        return (Cuts.Out(look), Curves.Join(eye, eye.Mirror(), Outline.Ellipse(1.8f, name.Contains("EVIL") ? 1 : 2.4f).At(0, 2.4f)));
    }

    /// <summary>A flask that nobody should open.</summary>
    public static VectorPath Flask() =>
        Cuts.Out("-4.6 -11, 4.6 -11, 4.6 -8.6, 3 -8.6, 3 -4, 10 -1 10 10 2 11, -2 11, -10 10 -10 -1 -3 -4, -3 -8.6, -4.6 -8.6");

    /// <summary>For digging: the blade, and where its handle begins.</summary>
    public static VectorPath Spade() => Cuts.Out("0 -12, 7 -10 9.5 -5 9.5 0, 9.5 7, 2.4 7, 2.4 11, -2.4 11, -2.4 7, -9.5 7, -9.5 0, -9.5 -5 -7 -10 0 -12");
}
