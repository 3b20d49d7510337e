/*
 * Shows a window of text lines and marks the selected one. The fields are made once; move wraps
 * around the ends and calls select, which scrolls by rewriting their text and colour.
 */
namespace Qvx.Game;

/// <summary>Plain lines of text to choose from, for screens that have no art of their own.</summary>
public class ListOfLines : FlashSprite
{
    const int SHOWN = 13, LINE = 42;

    static readonly (float R, float G, float B) CHOSEN = (0, 0.96f, 0.98f), OTHER = (0.55f, 0.62f, 0.72f);

    readonly string[] lines;
    readonly TextField[] fields;
    public int selected { get; private set; }

    public ListOfLines(string[] lines, float x, float y, float width, int shown = SHOWN)
    {
        this.lines = lines;
        (this.x, this.y) = (x, y);
        fields = new TextField[Math.Min(shown, lines.Length)];
        for (var i = 0; i < fields.Length; i++)
        {
            addChild(fields[i] = createLine(30, width));
            fields[i].y = i * LINE;
        }
        select(0);
    }

    public static TextField createLine(float size, float width, string align = "l") => new() { size = size, width = width, height = size * 1.4f, align = align };

    public void move(int by) => select(((selected + by) % lines.Length + lines.Length) % lines.Length);

    public void select(int line)
    {
        if (lines.Length == 0) return;
        selected = line;
        var first = Math.Clamp(selected - fields.Length / 2, 0, lines.Length - fields.Length);
        for (var i = 0; i < fields.Length; i++)
        {
            fields[i].text = lines[first + i];
            var (r, g, b) = first + i == selected ? CHOSEN : OTHER;
            Utils.setColorOknar(fields[i], r, g, b, 1);
        }
    }
}
