/*
 * Draws a single picture that puts the canvas, the atlas, the texts and the input to use, and
 * redraws all of it on each step. A caller sets step as the step of the host; it advances the
 * tune, clears the canvas and runs the draw methods in a fixed order, the blurred part first. The
 * sprites and labels go through two helpers, sprite and write, while the count of steps drives the
 * turning pictures and the waves.
 */
using System.Numerics;

namespace Qvx.Studio;

/// <summary>One picture with everything that the canvas can do. Names stand beside what they name, so that a fault is easy to tell.</summary>
sealed class TestCard(Host host)
{
    static readonly Tint CREAM = Tint.Rgb(0xFFF2DC), MIST = Tint.Rgb(0x9DC3C4);
    static readonly (string Name, Tint Tint)[] TINTS =
    [
        ("neutral", Tint.NEUTRAL), ("black", new(0, 0, 0, 1)), ("white", new(1, 1, 1, 1)), ("darker", new(0.3f, 0.3f, 0.3f, 1)),
        ("redder", new(0.8f, 0.4f, 0.4f, 1)), ("half seen", new(0.5f, 0.5f, 0.5f, 0.5f)),
    ];
    /// <summary>
    /// The Japanese and both Chinese lines hold 直, one code point whose shape differs by language,
    /// so a layout that ignores its language shows here.
    /// </summary>
    static readonly (string Language, string Text)[] TEXTS =
    [
        ("en", "Wave after wave, dash through it. AV To 0123"), ("pl", "Zażółć gęślą jaźń, ŁÓDŹ"), ("el", "Ξεσκεπάζω την ψυχοφθόρα"),
        ("ru", "Съешь ещё этих мягких булок"), ("ja", "もう一度リズムにのって、直進"), ("ko", "리듬에 맞춰 다시 한번"),
        ("zh-Hans", "跟着节拍再来一次，直线"), ("zh-Hant", "跟著節拍再來一次，直線"),
    ];

    readonly Canvas canvas = host.Canvas;
    readonly SpriteAtlas art = host.Atlases.Add(TestCardArt.PICTURES);
    /// <summary>
    /// Keyed by text and size alone: alignment, language and spacing stay those of the first call
    /// with that pair, so a label that needs others must differ in text or size.
    /// </summary>
    readonly Dictionary<(string, float), TextLayout> texts = [];
    readonly Vector2[] water = new Vector2[32 * 6];
    readonly TestCardTune tune = new();
    /// <summary>
    /// Kept out of texts because their words change; there, each new reading of the clock would add
    /// one more entry.
    /// </summary>
    readonly TextLayout clock = new() { Size = 22 }, pressed = new() { Size = 22 };
    int steps;

    public void step()
    {
        steps++;
        Input.BeginStep();
        tune.step();
        canvas.Clear();
        canvas.Background = 0x0A2E3A;
        drawBlurred();
        drawTints();
        drawTurned();
        drawDanger();
        drawWater();
        drawTexts();
        drawState();
    }

    /// <summary>The clock of the tune, and what keys and pads do.</summary>
    void drawState()
    {
        clock.Text = tune.Clock;
        var held = Enum.GetValues<Key>().Where(Input.Held).Select(key => key.ToString())
            .Concat(Input.Pads.SelectMany(pad => Enum.GetValues<PadButton>().Where(pad.Held).Select(button => $"{pad.Name}: {button}")));
        pressed.Text = string.Join(", ", held) is { Length: > 0 } names ? names : $"press keys; {Input.Pads.Count} pads";
        canvas.Draw(clock, Matrix3x2.CreateTranslation(40, 540), CREAM);
        canvas.Draw(pressed, Matrix3x2.CreateTranslation(40, 572), MIST);
    }

    /// <summary>First, so that the blur takes nothing else.</summary>
    void drawBlurred()
    {
        for (var i = 0; i < 4; i++) sprite(i, 760 + i * 115, 80, 1, 0, Tint.NEUTRAL);
        canvas.Blur();
        write("blurred", 640, 128, 18, MIST);
    }

    void drawTints()
    {
        for (var i = 0; i < TINTS.Length; i++)
        {
            sprite(TestCardArt.FACE, 70 + i * 100, 80, 1, 0, TINTS[i].Tint);
            write(TINTS[i].Name, 70 + i * 100, 128, 18, MIST, TextAlign.Centre);
        }
    }

    void drawTurned()
    {
        // Seven pictures grow from 0.5 to 1.1 in scale, each a radian ahead of the one before; at
        // 0.01 radians a step, a full turn takes about 628 steps.
        for (var i = 0; i < TestCardArt.PICTURES.Length; i++) sprite(i, 70 + i * 125, 225, 0.5f + i * 0.1f, steps * 0.01f + i, Tint.NEUTRAL);
        // free corners, as a skewed clip has them
        canvas.Draw(art[TestCardArt.SQUARE], new(950, 190), new(1080, 170), new(970, 270), new(1060, 260), Tint.NEUTRAL);
        // Twelve spokes 30 degrees apart (0.5236 is a twelfth of a turn), from 0.5 to 6 wide.
        for (var i = 0; i < 12; i++) canvas.Line(new(1160, 225), new Vector2(1160, 225) + 60 * direction(i * 0.5236f), 0.5f + i * 0.5f, CREAM);
    }

    void drawDanger()
    {
        // The first two boxes overlap from x 240 to 300 and y 330 to 370 and the third stands
        // apart, so both cases can be seen.
        canvas.Danger([new Box(40, 300, 300, 70), new Box(240, 330, 60, 100), new Box(380, 300, 120, 120)], 1);
        write("in danger", 40, 380, 18, MIST);
    }

    void drawWater()
    {
        var at = 0;
        for (var i = 0; i < 32; i++)
        {
            // The right edge of a slice is the left edge of the next, from the same formula, so no
            // gap opens between them. Two triangles of three corners fill each slice, hence 32 * 6
            // places.
            Vector2 left = surface(i), right = surface(i + 1);
            water[at++] = left;
            water[at++] = right;
            water[at++] = left with { Y = 720 };
            water[at++] = left with { Y = 720 };
            water[at++] = right;
            water[at++] = right with { Y = 720 };
        }
        canvas.Triangles(water, Tint.Rgb(0x164B5A, 0.8f));
    }

    Vector2 surface(int slice) => new(slice * 40, 670 + 12 * MathF.Sin(slice * 0.4f + steps * 0.05f));

    void drawTexts()
    {
        write("test card", 40, 420, 80, CREAM, spacing: -0.035f);
        for (var i = 0; i < TEXTS.Length; i++)
        {
            write(TEXTS[i].Language, 550, 312 + i * 38, 18, MIST);
            write(TEXTS[i].Text, 640, 306 + i * 38, 28, CREAM, language: TEXTS[i].Language);
        }
    }

    /// <summary>
    /// The order matters: scale and turn happen about the picture's own origin, and moving it first
    /// would swing it round the corner of the canvas.
    /// </summary>
    void sprite(int index, float x, float y, float scale, float turn, Tint tint) =>
        canvas.Draw(art[index], Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(x, y), tint);

    void write(string text, float x, float y, float size, Tint colour, TextAlign align = TextAlign.Left, string language = "", float spacing = 0)
    {
        if (!texts.TryGetValue((text, size), out var layout))
            texts.Add((text, size), layout = new TextLayout { Text = text, Size = size, Align = align, Language = language, LetterSpacing = spacing });
        canvas.Draw(layout, Matrix3x2.CreateTranslation(x, y), colour);
    }

    static Vector2 direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
