using System.Globalization;

namespace Qvx.Game;

/// <summary>What players can say when they start the game.</summary>
public static class CommandLine
{
    const string WIDTH_ARG = "-w", HEIGHT_ARG = "-h", FULLSCREEN_ARG = "-f", DISABLE_SAVE_ARG = "-ds", NEW_SAVE_ARG = "-ns";
    const int SMALLEST = 320, LARGEST = 16384;

    const string HELP = """
        -w WIDTH -h HEIGHT   size of the window        -f yes|no   full screen
        -ds                  without a save            -ns         with a new save
        --room               opens a room for friends  --public    plays with anybody in the network; both also with --hard
        +connect_lobby CODE  enters a friend's room    --name NAME what friends read
        --calm               fewer flashes             --volume MUSIC [EFFECTS], from 0 to 1
        For developers: --level NAME, --chapter NAME, --start NAME, --hard, --headless STEPS; and without a save --invincible, --unlocked
        """;

    /// <summary>What to say instead of starting; null when all can be understood.</summary>
    public static string? answer(string[] arguments)
    {
        for (var i = 0; i < arguments.Length; i++)
        {
            var value = i + 1 < arguments.Length ? arguments[i + 1] : null;
            switch (arguments[i])
            {
                case "--help": return HELP;
                case WIDTH_ARG or HEIGHT_ARG when !isSize(value, out _): return $"{arguments[i]} needs a number from {SMALLEST} to {LARGEST}";
                case "--level" when !DirectStart.hasLevel(value): return $"There is no level \"{value}\"";
                case "--chapter" when !DirectStart.hasChapter(value): return $"There is no chapter \"{value}\"";
            }
        }
        return null;
    }

    public static void read(string[] arguments)
    {
        var screen = MetaGameProgress.instance.metaOptions.metaOptionsSettings.metaScreenInfo;
        var mustApply = false;
        for (var i = 0; i < arguments.Length; i++)
        {
            var value = i + 1 < arguments.Length ? arguments[i + 1] : null;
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
        if (mustApply) MetaGameProgress.instance.metaOptions.metaOptionsSettings.applyVideoSettings();
    }

    static bool isSize(string? text, out int size) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out size) && size is >= SMALLEST and <= LARGEST;
}
