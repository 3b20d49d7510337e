/*
 * Finds a tool by the first word of the command line, runs it with the words after it, and returns
 * its exit code. One table feeds both the search in run and the list that help prints, so a new
 * row is found and listed without further changes. With --help among the words, the row's own line
 * is printed through tell and the tool does not run. An unknown name gives the whole list and 2.
 */
namespace Qvx.Studio;

/// <summary>The table of the workshop's commands: a new command is one class and one row.</summary>
public static class Commands
{
    /// <summary>
    /// Run gets only the words after the name, and what it returns becomes the result of run.
    /// </summary>
    sealed record Command(string Name, string Help, Func<string[], int> Run);

    /// <summary>
    /// Names are compared exactly, capitals included, and the first match wins: a second row with
    /// the same name would be listed but never run. The order here is the order of the printed
    /// list.
    /// </summary>
    static readonly Command[] ALL =
    [
        new("help", "this list", _ => help()),
        new("build", "writes the bundles that the game loads, as far as they have changed", BuildCommand.run),
        new("check", "fails on content that would break the game", CheckCommand.run),
        new("table", "prints a catalogue: NAME", TableCommand.run),
        new("sheet", "frames of symbols side by side: SYMBOL... --out FILE.png [--frames N,N] [--names]", SheetCommand.run),
        new("film", "a scene of a map through its own camera, a picture a second: MAP [CHILD] --out FILE.png [--every 60]", FilmCommand.run),
        new("show", "a full picture of anything: SCREEN|SYMBOL... --shots DIR [--language L|all] [--size WxH] [--frame N]", ShowCommand.run),
        new("testcard", "everything the canvas can do, in a window or as a picture: [--shot FILE.png]", TestCardCommand.run),
        new("view", "plays the symbols of a document: DOCUMENT [SYMBOL] [--shot FILE.png] [--frame N]", ViewCommand.run),
        new("gallery", "every behaviour that actors can borrow, and all hazards, a page each: [NAME] [--shot FOLDER]", GalleryCommand.run),
        new("bench", "the figures we keep an eye on; NAME... picks some", BenchCommand.run),
        new("steps", "ten seconds of the smallest game, told in words", StepsCommand.run),
        new("play", "computer-driven heroes play LEVEL, or a whole evening: --mode challenge|playlist|party; without arguments it tells more", PlayCommand.run),
        new("survey", "plays levels and says what is wrong with them: [SONG...]", SurveyCommand.run),
        new("same", "plays songs as two machines would, and says what hurts only on one of them: [SONG...]", SameCommand.run),
        new("drive", "plays the whole program from a script, as a person would; without arguments it tells how", DriveCommand.run),
        new("soak", "plays by itself for hours; faults become scripts: [--hours N] [--seed S] [--machines N] [--out DIR] [--shots DIR]", SoakCommand.run),
        new("strip", "songs side by side as pictures: SONG... --out FILE.png [--difficulty NAME] [--pictures N]", StripCommand.run),
        new("people", "how hard songs are for modelled people: [SONG...] [--normal] [--hard] [--people N], or a fight: --map MAP", PeopleCommand.run),
        new("light", "fails on flashes and stripes that hurt calm players: [SONG...|all] [--scripts FILE,FILE] [--usual] [--every STEPS] [--shots DIR]",
            LightCommand.run),
        new("sight", "fails on what hits unseen or unmarked, and on crimson that hurts nobody: [SONG|MAP...] [--normal|--hard] [--shots DIR]",
            SightCommand.run),
        new("result", "judges a run, song by song: S,NoDash B,Rescue2 then A A [--difficulty hard] [--rewinds N]", ResultCommand.run),
        new("listen", "renders a song or sound and measures it: SONG... [--out FILE.wav] [--picture FILE.png]", ListenCommand.run),
    ];

    public static int run(string[] args)
    {
        // Without words the list is shown, by the same path as the command help.
        var name = args.Length == 0 ? "help" : args[0];
        foreach (var command in ALL)
            if (command.Name == name)
            {
                // The flag counts at any place, so "build --out x --help" prints the line for
                // build and writes nothing.
                if (args.Contains("--help")) return tell(command);
                // between two lines of a table nobody wants to read which level begins
                Log.Threshold = LogLevel.Warning;
                // Without words "help" has matched although args is empty: Min gives 0 and the
                // slice is empty, where args[1..] would throw. For "view A B" it gives A and B.
                return command.Run(args[Math.Min(1, args.Length)..]);
            }
        // The complaint goes to the error stream, while the list after it goes to the normal
        // output.
        Console.Error.WriteLine($"Unknown command: {name}");
        help();
        return 2;
    }

    /// <summary>
    /// It returns a code only so that it fits into the table; after an unknown name run ignores it
    /// and returns 2.
    /// </summary>
    static int help()
    {
        foreach (var command in ALL) tell(command);
        return 0;
    }

    /// <summary>
    /// Names are padded on the right to ten characters, so the texts line up; a longer name is not
    /// cut but pushes its text along.
    /// </summary>
    static int tell(Command command)
    {
        Console.WriteLine($"{command.Name,-10} {command.Help}");
        return 0;
    }
}
