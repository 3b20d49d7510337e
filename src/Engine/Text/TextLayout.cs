namespace Qvx.Engine;

public enum TextAlign { Left, Centre, Right }

public enum TextWeight { Light, Regular, Medium, SemiBold, Bold, Black }

/// <summary>
/// A text ready to draw. Keep it and change it: it is laid out again only when something really changed.
/// Its origin is the top of the first line, at the left end, middle or right end after <see cref="Align"/>.
/// </summary>
public sealed class TextLayout
{
    public string Text { get; set; } = "";
    /// <summary>Height of the em square in stage units.</summary>
    public float Size { get; set; } = 24;
    public TextWeight Weight { get; set; } = TextWeight.Bold;
    public TextAlign Align { get; set; }
    /// <summary>Added after each letter, as a part of the size: -0.03 is 3 % tighter.</summary>
    public float LetterSpacing { get; set; }
    /// <summary>From one baseline to the next, as a multiple of the size.</summary>
    public float LineHeight { get; set; } = 1.2f;
    /// <summary>Lines break at this width; 0 breaks only at line feeds.</summary>
    public float WrapWidth { get; set; }
    /// <summary>Which East Asian forms to prefer where languages share characters: "ja", "ko", "zh-Hans", "zh-Hant".</summary>
    public string Language { get; set; } = "";

    public float Width => 0;
    public float Height => 0;
    public int LineCount => 0;
}
