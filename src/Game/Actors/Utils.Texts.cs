/*
 * Turns numbers, frame counts and player names into text for the screen. Both time texts get their
 * parts from split and pad them with PutZero. Numbers are written in the invariant culture, so
 * they look the same whatever the machine's language.
 */
using System.Globalization;

namespace Qvx.Game;

public static partial class Utils
{
    /// <summary>5 with two digits is 05.</summary>
    public static string PutZero(int n, int digits)
    {
        var text = n.ToString(CultureInfo.InvariantCulture);
        var written = n < 1 ? 1 : text.Length;
        // Max keeps the count from going below 0, which the string constructor refuses; 123 with
        // two digits stays 123.
        return new string('0', Math.Max(0, digits - written)) + text;
    }

    /// <summary>1234567 is 1,234,567.</summary>
    public static string PutVirgules(int n) => n.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>A name as this machine can show it: friends may have letters that no font has here.</summary>
    public static string showable(string name)
    {
        var shown = string.Concat(name.Where(letter => TextLayout.CanShow(letter, TextFactory.CRNT_LANG.id!)));
        // A name that lost all its letters becomes "Player"; one that was empty stays empty.
        return shown == "" && name != "" ? "Player" : shown;
    }

    public static string FrameToTime(int frame, int fps)
    {
        split(frame, fps, out var minutes, out var seconds, out var hundredths);
        return $"{PutZero(minutes, 2)}:{PutZero(seconds, 2)}:{PutZero(hundredths, 2)}";
    }

    /// <summary>Parts without a label are left out.</summary>
    public static string FrameToTimeAdvanced(int frame, int fps, string? minuteLabel, string? secondLabel, string? msLabel)
    {
        split(frame, fps, out var minutes, out var seconds, out var hundredths);
        List<string> parts = [];
        if (minuteLabel != null) parts.Add($"{PutZero(minutes, 2)} {minuteLabel}");
        if (secondLabel != null) parts.Add($"{PutZero(seconds, 2)} {secondLabel}");
        // The value under msLabel is in hundredths, not thousandths.
        if (msLabel != null) parts.Add($"{PutZero(hundredths, 2)} {msLabel}");
        return string.Join(":", parts);
    }

    /// <summary>
    /// Whole divisions cut off and do not round. 3725 frames at 60 fps are 1 minute, 62 % 60 = 2
    /// seconds and 5 * 100 / 60 = 8 hundredths. Minutes run on past 59, and an fps of 0 throws.
    /// </summary>
    static void split(int frame, int fps, out int minutes, out int seconds, out int hundredths)
    {
        minutes = frame / (60 * fps);
        seconds = frame / fps % 60;
        hundredths = frame % fps * 100 / fps;
    }
}
