/*
 * Shows a window of at most eight text bars over a list that may be longer, and marks one line as
 * chosen. The constructor makes the bars once; from then on select slides the window by rewriting
 * their texts and frames, so a bar belongs to no fixed line. Input comes from outside, through
 * move and select.
 */
namespace Qvx.Game;

/// <summary>Bars of text to choose from, for screens that have no art of their own.</summary>
public class ListOfLines : FlashSprite
{
    const int SHOWN = 8, LINE = 72, CHOSEN = 2;

    static readonly ModelFlashAnimation BAR = new("LIST_BAR", ModelFlaEnum.QVX_INTERFACES_02);

    readonly (string Name, string Detail)[] lines;
    readonly MovieClip[] bars;

    public int selected { get; private set; }

    public ListOfLines((string Name, string Detail)[] lines, float y)
    {
        this.lines = lines;
        this.y = y;
        bars = new MovieClip[Math.Min(SHOWN, lines.Length)];
        for (var i = 0; i < bars.Length; i++)
        {
            addChild(bars[i] = createClip(BAR));
            bars[i].y = i * LINE;
        }
        select(0);
    }

    /// <summary>Of a symbol that the catalogue does not list.</summary>
    public static MovieClip createClip(ModelFlashAnimation row)
    {
        var clip = new MovieClip();
        if (row.getMetaDisplayObject() is { } record) clip.LoadFromMeta(record);
        return clip;
    }

    public static TextField createLine(float size, float width, string align = "l") =>
        new() { size = size, width = width, height = size * 1.4f, align = align };

    public void move(int by) => select(((selected + by) % lines.Length + lines.Length) % lines.Length);

    public void select(int line)
    {
        if (lines.Length == 0) return;
        selected = line;
        var first = Math.Clamp(selected - bars.Length / 2, 0, lines.Length - bars.Length);
        for (var i = 0; i < bars.Length; i++)
        {
            bars[i].gotoAndStop(first + i == selected ? CHOSEN : 1);
            write(i, "nameTxt", lines[first + i].Name);
            write(i, "detailTxt", lines[first + i].Detail);
        }
    }

    void write(int bar, string field, string text)
    {
        if (bars[bar].getChildByName(field) is TextField txt) txt.text = text;
    }
}
