/*
 * Checks the words the program was started with and applies those about window and save. answer
 * tests each option listed in VALUES and returns a text to show in place of a start, or null; read
 * goes through the words itself and writes sizes, full screen and save switches into the settings
 * and VersionInfo. The two take values differently: textAfter joins all words up to the next
 * option, read looks only at the next word. Levels, chapters, volumes and variants are tested with
 * the lookups of DirectStart and StartVariants, so both sides agree on what exists.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>What players can say when they start the game.</summary>
public static class CommandLine
{
    const string WIDTH_ARG = "-w", HEIGHT_ARG = "-h", FULLSCREEN_ARG = "-f", DISABLE_SAVE_ARG = "-ds", NEW_SAVE_ARG = "-ns";
    public const string STEPS_ARG = "--headless", NAME_ARG = "--name", CONNECT_ARG = "+connect_lobby";
    /// <summary>
    /// Both ends are allowed. The check in isSize and the messages in VALUES use the same two
    /// numbers, so they cannot drift apart.
    /// </summary>
    const int SMALLEST = 320, LARGEST = 16384;

    /// <summary>A line each, as boxes keep no columns.</summary>
    const string HELP = """
        -w WIDTH -h HEIGHT: size of the window
        -f yes|no: full screen
        -ds: without a save
        -ns: with a new save; the old one is kept beside it
        --calm: fewer flashes
        --volume MUSIC [EFFECTS]: from 0 to 1

        --room: opens a room for friends
        --public: plays with anybody in the network
        --hard: with one of these two a hard run
        +connect_lobby CODE: enters a friend's room
        --name NAME: what friends read

        For developers: --level NAME, --chapter NAME, --start NAME,
        --expert, --collisions, --hp, --loopback, --headless STEPS,
        and without a save --invincible, --lives, --unlocked
        """;

    /// <summary>What has to follow an option.</summary>
    static readonly (string Option, Func<string, bool> IsFine, string Needs)[] VALUES =
    [
        (WIDTH_ARG, text => isSize(text, out _), $"a number from {SMALLEST} to {LARGEST}"),
        (HEIGHT_ARG, text => isSize(text, out _), $"a number from {SMALLEST} to {LARGEST}"),
        (FULLSCREEN_ARG, text => text is "yes" or "no" or "true" or "false" or "1" or "0", "yes or no"),
        (NAME_ARG, text => text != "", "what friends shall read"),
        (CONNECT_ARG, text => text != "", "the letters that a friend's lobby shows"),
        ("--volume", DirectStart.areVolumes, "a number from 0 to 1, like 0.5, or two: for the music and for the effects"),
        ("--level", DirectStart.hasLevel, "the name of a level, like CHRONOS"),
        ("--chapter", DirectStart.hasChapter, "the name of a chapter, like CHAPTER_VOLCANO_1"),
        ("--start", text => StartVariants.find(text) != null, "one of " + string.Join(", ", StartVariants.ALL.Select(variant => variant.name))),
        (STEPS_ARG, text => isCount(text, out _), "a number of steps, 60 for a second"),
    ];

    /// <summary>What to say instead of starting; null when all can be understood.</summary>
    public static string? answer(string[] arguments)
    {
        // Help goes before the checks, so it is shown even beside a value that would be refused.
        if (arguments.Contains("--help")) return HELP;
        // The order of the table decides which complaint comes first. An absent option gives null
        // and is skipped; one without a value gives "", which fails its test and gets the shorter
        // text. So -w 100 is answered with: -w needs a number from 320 to 16384, not "100".
        foreach (var (option, isFine, needs) in VALUES)
            if (textAfter(arguments, option) is { } text && !isFine(text))
                return text == "" ? $"{option} needs {needs}" : $"{option} needs {needs}, not \"{text}\"";
        return null;
    }

    /// <summary>Options that mean nothing are passed over, but not in silence.</summary>
    public static IEnumerable<string> unknown(string[] arguments) =>
        arguments.Where(word => isOption(word) && !HELP.Split([' ', '\n', ',', ':']).Contains(word));

    /// <summary>All words up to the next option: names and codes are often written in several. Null without the option.</summary>
    public static string? textAfter(string[] arguments, string option) =>
        Array.IndexOf(arguments, option) is >= 0 and var i ? string.Join(' ', arguments.Skip(i + 1).TakeWhile(word => !isOption(word))).Trim() : null;

    /// <summary>How many steps to play without a window; 0 for a game as people play it.</summary>
    public static int stepsIn(string[] arguments) => isCount(textAfter(arguments, STEPS_ARG), out var steps) ? steps : 0;

    /// <summary>
    /// Needs a second character, so a lone "-" still belongs to a value: --name Big - Fish gives
    /// "Big - Fish". The plus is there for +connect_lobby.
    /// </summary>
    static bool isOption(string word) => word is ['-' or '+', _, ..];

    /// <summary>
    /// NumberStyles.None takes digits alone: "+5", "1,000" and " 5" fail, as do null and numbers
    /// too large for an int.
    /// </summary>
    static bool isCount(string? text, out int count) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out count) && count > 0;

    /// <summary>
    /// QVX_Init.SyncInit calls this before SaveGameManager.Load, so the save switches are set when
    /// loading begins.
    /// </summary>
    public static void read(string[] arguments)
    {
        var screen = MetaGameProgress.instance.metaOptions.metaOptionsSettings.metaScreenInfo;
        var mustApply = false;
        for (var i = 0; i < arguments.Length; i++)
        {
            // Null after the last word; isSize refuses that, and -f asks for a value itself.
            var value = i + 1 < arguments.Length ? arguments[i + 1] : null;
            // The index does not jump over a value. It comes round as a word of its own, and a
            // number matches no case.
            switch (arguments[i])
            {
                case WIDTH_ARG when isSize(value, out var width):
                    screen.metaResolution.width = width;
                    mustApply = true;
                    break;
                case HEIGHT_ARG when isSize(value, out var height):
                    screen.metaResolution.height = height;
                    mustApply = true;
                    break;
                case FULLSCREEN_ARG when value != null:
                    screen.isFullscreen = value is "true" or "1" or "yes";
                    mustApply = true;
                    break;
                case DISABLE_SAVE_ARG:
                    VersionInfo.useSave = false;
                    break;
                case NEW_SAVE_ARG:
                    VersionInfo.DEBUG_ForceNewSaveData = true;
                    break;
            }
        }
        // Once after the loop, so that width and height given together are applied in one go.
        if (mustApply) MetaGameProgress.instance.metaOptions.metaOptionsSettings.applyVideoSettings();
    }

    /// <summary>
    /// size is filled in even when the answer is false, as with 100; use it only after true.
    /// </summary>
    static bool isSize(string? text, out int size) => isCount(text, out size) && size is >= SMALLEST and <= LARGEST;

    /// <summary>Whether this start leaves the save alone, whatever happens in the game.</summary>
    public static bool isWithoutSave(string[] arguments) => arguments.Contains(DISABLE_SAVE_ARG);
}
