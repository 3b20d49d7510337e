/*
 * Puts one symbol at a time on the stage of the game and draws notes over it: guides through its
 * origin, numbered children, frame labels and the outlines of its hit shapes. The constructor
 * hooks the outline callbacks into the renderer and shows the first symbol. After that, show swaps
 * the clip and fits it, and draw has to run once for each step, since it also updates the game.
 */
using System.Numerics;
using Qvx.Game;

namespace Qvx.Studio;

/// <summary>Shows one symbol of a document as large as the view allows, and writes beside it what code may rely on.</summary>
public sealed class SymbolView
{
    const float WIDTH = 900, HEIGHT = 540, MAX_ZOOM = 4;
    const float MID_X = 500, MID_Y = 400;
    const float LIST_X = 1000, LIST_Y = 32, LINE = 18;
    const int LINES = 36;
    static readonly Tint WORDS = Tint.Rgb(0xFFF2DC), FAINT = Tint.Rgb(0x9DC3C4, 0.8f), HITS = Tint.Rgb(0xFF3B5C),
        BADGES = Tint.Rgb(0x07232C, 0.7f), GUIDES = Tint.Rgb(0x9DC3C4, 0.25f);

    readonly KarvoskFlashManager game;
    readonly Canvas canvas;
    public readonly ModelFlaAsset document;
    readonly FlashSprite table = new("table") { x = MID_X, y = MID_Y };
    int index;

    public MovieClip clip { get; private set; } = new();
    public bool hasNames = true;
    /// <summary>
    /// Follows index, so show sets that before it loads the clip.
    /// </summary>
    MetaMovieClip symbol => document.allSymbols[index];

    public SymbolView(KarvoskFlashManager game, Canvas canvas, ModelFlaAsset document)
    {
        this.game = game;
        this.canvas = canvas;
        this.document = document;
        game.karvoskStage.stage.color = 0x0B2F3A;
        game.karvoskStage.stage.addChild(table);
        game.karvoskStage.displayRenderer.CircleCol = drawCircle;
        game.karvoskStage.displayRenderer.RectCol = drawSquare;
        show(0);
    }

    public void show(int newIndex)
    {
        // Wraps round at both ends: of 10 symbols, -1 gives 9 and 10 gives 0. The document must
        // have at least one symbol, or the remainder divides by zero.
        index = (newIndex + document.allSymbols.Length) % document.allSymbols.Length;
        table.removeChild(clip);
        clip = new MovieClip();
        clip.LoadFromMeta(symbol);
        table.addChild(clip);
        fit();
    }

    public void showNext(int step) => show(index + step);

    /// <summary>
    /// Takes the first symbol whose whole class name matches, whatever the case. If there is none,
    /// the symbol on view stays.
    /// </summary>
    public bool show(string className)
    {
        var found = Array.FindIndex(document.allSymbols, s => s.theClassName.Equals(className, StringComparison.OrdinalIgnoreCase));
        if (found < 0) return false;
        show(found);
        return true;
    }

    void fit()
    {
        // The tighter side decides: a clip of 300 by 90 would allow 3 and 6, so it gets 3. Sides
        // below 1 count as 1, which keeps an empty clip from dividing by zero.
        var zoom = Math.Min(MAX_ZOOM, Math.Min(WIDTH / Math.Max(1, clip.width), HEIGHT / Math.Max(1, clip.height)));
        table.scaleX = table.scaleY = zoom;
        // The zoom sits on table and this offset on the clip, so it is reckoned in unscaled units
        // and holds at any zoom.
        clip.x = -clip.regX - clip.width / 2;
        clip.y = -clip.regY - clip.height / 2;
    }

    public void draw()
    {
        // Before anything is measured, so that guides and badges use the positions after this
        // update.
        game.update();
        var origin = clip.localToGlobal(new Point());
        canvas.Line(new Vector2(0, origin.y), new Vector2(Canvas.WIDTH, origin.y), 1, GUIDES);
        canvas.Line(new Vector2(origin.x, 0), new Vector2(origin.x, Canvas.HEIGHT), 1, GUIDES);
        if (hasNames) drawChildren();
        write(symbol.theClassName, 32, 24, 34, WORDS);
        write($"{document.docName} {index + 1}/{document.allSymbols.Length}   frame {clip.currentFrame}/{clip.totalFrames}{labels()}", 32, 68, 20, WORDS);
    }

    /// <summary>A number on each child, and its name beside the picture.</summary>
    void drawChildren()
    {
        var number = 0;
        for (var child = clip.firstChild; child != null; child = child.nextSibling)
        {
            number++;
            var at = child.localToGlobal(new Point());
            canvas.Rectangle(new Box(at.x - 9, at.y - 9, 18, 18), BADGES);
            write(number.ToString(), at.x, at.y - 8, 13, WORDS, TextAlign.Centre);
            // Children after the 36th keep their badge but get no row, as the list would run off
            // the view; the last row is at 32 + 36 * 18 = 680.
            if (number <= LINES)
                write($"{number}  {child.name}{(child.className == "" ? "" : "  " + child.className)}", LIST_X, LIST_Y + number * LINE, 14, FAINT);
        }
    }

    /// <summary>
    /// The label of the current frame stands in brackets, the others with their frame. With "in" at
    /// 1 and "out" at 12, frame 1 gives "[in]   out 12". Both lists are read by the same index, so
    /// they must run in parallel.
    /// </summary>
    string labels()
    {
        var text = "";
        for (var i = 0; i < symbol.frameLabels.Count; i++)
            text += symbol.frameLabelsId[i] == clip.currentFrame ? $"   [{symbol.frameLabels[i]}]" : $"   {symbol.frameLabels[i]} {symbol.frameLabelsId[i]}";
        return text;
    }

    void write(string text, float x, float y, float size, Tint colour, TextAlign align = TextAlign.Left) =>
        canvas.Draw(new TextLayout { Text = text, Size = size, Weight = TextWeight.SemiBold, Align = align }, Matrix3x2.CreateTranslation(x, y), colour);

    void drawCircle(float x, float y, float radius)
    {
        const int SIDES = 32;
        var from = toView(x + radius, y);
        // Starts at angle zero and runs up to SIDES itself, so that the last chord closes the
        // circle.
        for (var i = 1; i <= SIDES; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / SIDES);
            var to = toView(x + radius * cos, y + radius * sin);
            canvas.Line(from, to, 2, HITS);
            from = to;
        }
    }

    void drawSquare(RectangleLines square)
    {
        drawLine(square.l1);
        drawLine(square.l2);
        drawLine(square.l3);
        drawLine(square.l4);
    }

    void drawLine(Line line) => canvas.Line(toView(line.x1, line.y1), toView(line.x2, line.y2), 2, HITS);

    /// <summary>
    /// Hit shapes are measured from the middle of the view, the canvas from its corner.
    /// </summary>
    static Vector2 toView(float x, float y) => new(x + Canvas.WIDTH / 2, y + Canvas.HEIGHT / 2);
}
