/*
 * Gathers the static helpers of the game: lenient parsing, the length of the last step, formulas,
 * and small wrappers for text and lists. The parse methods turn bad text into a fallback value
 * instead of throwing, and the overloads for objects go through text first. Step times and the
 * formula parser are static state shared by all callers, and reset puts them back to their
 * starting values.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>Parsing that never fails, step times, and the game's one formula parser.</summary>
public static class FlashUtils
{
    /// <summary>
    /// Stands for "no names" both when the parser is built and when a formula is evaluated, so
    /// nothing may be added to it.
    /// </summary>
    public static readonly List<string> emptyArray = [];
    public static readonly Parser parser = new(emptyArray);

    /// <summary>Seconds of the last step.</summary>
    public static float lastDeltaTime;
    /// <summary>The last step in sixtieths of a second.</summary>
    public static float lastDeltaTimeInFrame = 1;

    internal static void reset()
    {
        lastDeltaTime = 0;
        lastDeltaTimeInFrame = 1;
        parser.randomValue = 0;
    }

    public static float myParseFloat(string? s) =>
        float.TryParse(s, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : float.NaN;

    /// <summary>
    /// Only these four spellings are true; " true" with a space is false. A boxed true arrives from
    /// the object overload as "True".
    /// </summary>
    public static bool myParseBool(string? s) => s is "true" or "True" or "TRUE" or "1";
    public static int myParseInt(string? s) => parse(s, int.MinValue);
    public static uint myParseUInt(string? s) => parse(s, 0u);
    public static long myParseLong(string? s) => parse(s, long.MinValue);
    public static byte myParseByte(string? s) => parse(s, (byte)0);
    public static ushort myParseUShort(string? s) => parse(s, (ushort)0);

    /// <summary>
    /// A null object gives 0, but a null string gives NaN in the overload for strings. Text that is
    /// no number gives NaN either way.
    /// </summary>
    public static float myParseFloat(object? o) => o == null ? 0 : myParseFloat(textOf(o));
    public static bool myParseBool(object? o) => myParseBool(textOf(o));
    public static int myParseInt(object? o) => myParseInt(textOf(o));
    public static uint myParseUInt(object? o) => myParseUInt(textOf(o));
    public static long myParseLong(object? o) => myParseLong(textOf(o));
    public static byte myParseByte(object? o) => myParseByte(textOf(o));
    public static ushort myParseUShort(object? o) => myParseUShort(textOf(o));

    /// <summary>
    /// Takes whole numbers only: "1.5", null and values out of range all give the fallback, so
    /// "300" as a byte becomes 0. For int and long the fallback is the lowest value and stands out;
    /// for the unsigned types it looks like a real 0.
    /// </summary>
    static T parse<T>(string? s, T fallback) where T : struct, System.Numerics.INumberBase<T> =>
        T.TryParse(s, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    static string? textOf(object? o) => Convert.ToString(o, CultureInfo.InvariantCulture);

    public static bool myIsNan(float f) => float.IsNaN(f);
    /// <summary>Not a number counts as finite here.</summary>
    public static bool myIsFinite(float f) => !float.IsInfinity(f);

    public static VectorFlash<string> mySplit(string s, string sep) => new(s.Split(sep));
    /// <summary>
    /// string.Replace throws when the text to find is empty, so that case returns the input
    /// unchanged.
    /// </summary>
    public static string myReplace(string s, string old, string with) => old.Length == 0 ? s : s.Replace(old, with, StringComparison.Ordinal);

    /// <summary>Whether the text needs the font with the wide cover: Greek, Cyrillic, East Asian scripts.</summary>
    public static bool checkIfStringHasForeignCharacters(string s)
    {
        // Works on UTF-16 units: 880 to 1327 is Greek and Cyrillic, while é (233) passes as
        // ordinary. Surrogates lie above 10000, so an emoji counts as foreign too.
        foreach (var c in s)
            if (c is >= (char)880 and <= (char)1327 or >= (char)10000)
                return true;
        return false;
    }

    public static Color IntToColor(uint color) => Color.FromRgb(color);

    public static float myGetTime() => (float)(EngineTime.Now * 1000);
    public static float myGetDeltaTime() => lastDeltaTime * 1000;
    /// <summary>
    /// Hands out lastDeltaTime as it is, in seconds; myGetDeltaTime is the one that multiplies by
    /// 1000.
    /// </summary>
    public static float myGetDeltaTimeInMs() => lastDeltaTime;
    public static float myGetDeltaTimeInFrame() => lastDeltaTimeInFrame;

    /// <summary>0 for a formula that cannot be read or has no result.</summary>
    public static float getResultOfFormula(string s)
    {
        try
        {
            // levels are written on several threads
            lock (parser)
            {
                // parse leaves its outcome in parser.success, so parsing, the check and eval must
                // stay under one lock, or another thread's formula could change the flag in
                // between.
                var tokens = parser.parse(s);
                if (!parser.success) return 0;
                var result = parser.eval(tokens, emptyArray);
                return float.IsNaN(result) ? 0 : result;
            }
        }
        catch (Exception e) when (e is FormatException or InvalidOperationException)
        {
            return 0;
        }
    }

    public static bool isValidFormula(string s) => !float.IsNaN(parser.eval(parser.parse(s), emptyArray));
    public static void SetParserRandom(float r) => parser.randomValue = r;

    /// <summary>Moves the point by the positions of the node and of its parents from the document; their turns and scales do not count.</summary>
    public static Point localToGlobal(DisplayObject? visual, Point p)
    {
        // Stops before the first parent without a metaDisplayObject, whose position is not added.
        // A node at (5, 2) in a documented parent at (10, 0) moves (0, 0) to (15, 2). The caller's
        // own point is changed and returned; a null node leaves it as it was.
        for (var node = visual; node != null; node = node.parent?.metaDisplayObject == null ? null : node.parent)
        {
            p.x += node.x;
            p.y += node.y;
        }
        return p;
    }

    public static void navigateToURL(string url) => Window.OpenAddress(url);

    public static string myGetQualifiedClassName(object o) => o.GetType().FullName!;

    /// <summary>
    /// Appends to dest and keeps what is already there.
    /// </summary>
    public static void CopyArray<T>(List<T> src, List<T> dest) => dest.AddRange(src);
    public static void RemoveFromArray<T>(List<T> src, T elem) => src.Remove(elem);
    public static void InsertAt<T>(List<T> src, T elem, int index) => src.Insert(index, elem);
    public static int myIndexOf<T>(List<T> list, T elem) => list.IndexOf(elem);
    /// <summary>
    /// A new list with the same elements: changing the list leaves the source alone, changing an
    /// element does not.
    /// </summary>
    public static List<T> mySlice<T>(List<T> list) => [.. list];
}
