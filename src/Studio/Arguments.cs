/*
 * Turns the words of a command into typed values. Every lookup with a value goes through option,
 * and a value that is missing or can't be parsed gives the default instead of an error.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>The words behind a command: names first, then options with two dashes.</summary>
static class Arguments
{
    /// <summary>
    /// Stops at the first option, so in "a b --size 640x360 c" the names are a and b.
    /// </summary>
    public static string[] names(this string[] args) => [.. args.TakeWhile(arg => !arg.StartsWith("--", StringComparison.Ordinal))];
    /// <summary>
    /// Needs an exact match, and gives null when the name is the last word.
    /// </summary>
    public static string? option(this string[] args, string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
    public static int number(this string[] args, string name, int usual) =>
        int.TryParse(args.option(name), CultureInfo.InvariantCulture, out var value) ? value : usual;

    /// <summary>"--size 640x360"</summary>
    public static (int Width, int Height) size(this string[] args) =>
        args.option("--size")?.Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h)
            ? (w, h) : (Canvas.WIDTH, Canvas.HEIGHT);

    /// <summary>"--hard", or "--difficulty" with any name</summary>
    public static ModelGameDifficulty difficulty(this string[] args) =>
        args.Contains("--hard") ? ModelGameDifficultyEnum.HARD
        : ModelGameDifficultyEnum.ALL.toArray().FirstOrDefault(row => args.option("--difficulty") is { Length: > 0 } name
            && row.id!.StartsWith(name, StringComparison.OrdinalIgnoreCase))
            ?? ModelGameDifficultyEnum.NORMAL;
}
