namespace Qvx.Engine;

/// <summary>Where a line may end.</summary>
static class LineBreaks
{
    const string NOT_FIRST = "、。，．・：；？！」』】〉》）］｝ー々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ…‥%‰℃,.:;?!)]}";
    const string NOT_LAST = "「『【〈《（［｛([{";

    /// <summary>After spaces and hyphens; between East Asian characters nearly everywhere, but Korean keeps its words.</summary>
    public static bool CanBreakBefore(string text, int index)
    {
        if (index <= 0 || index >= text.Length) return false;
        char before = text[index - 1], after = text[index];
        if (after is ' ' or '\u3000' || char.IsLowSurrogate(after)) return false;
        if (before is ' ' or '\u3000' or '-' or '\u2013' or '\u2014' or '/' or '\u200B') return !char.IsDigit(after) || before is ' ' or '\u3000';
        if (!isIdeographic(before) && !isIdeographic(after)) return false;
        // endings and foreign words of Japanese stay whole
        if (isHiragana(after) || isKatakana(before) && isKatakana(after)) return false;
        return !NOT_FIRST.Contains(after) && !NOT_LAST.Contains(before);
    }

    static bool isHiragana(char c) => c is >= '\u3041' and <= '\u309F';
    static bool isKatakana(char c) => c is >= '\u30A0' and <= '\u30FF';

    static bool isIdeographic(char c) =>
        c is >= '\u2E80' and <= '\u312F' or >= '\u3190' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF' || char.IsSurrogate(c);
}
