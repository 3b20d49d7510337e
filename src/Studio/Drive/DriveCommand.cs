/*
 * Turns a command line, and a script if there is one, into a run of the game, a report and an exit
 * code. Drive sorts the script's lines into options and phrases, builds a Driver from OptionsOf,
 * hands it the phrases one by one, and reports even when one of them fails. StartOf decides what
 * the game opens with and wraps the chosen variant in delegates that work only once the game
 * starts. The log threshold and the switch against hits are static, so they are set back after a
 * run.
 */
using System.Text.RegularExpressions;

namespace Qvx.Studio;

/// <summary>Plays the whole game from a script, without a window and as fast as the machine can.</summary>
static class DriveCommand
{
    /// <summary>
    /// Driver.Do understands most of these phrases, so a change there needs one here. run replaces
    /// the word KINDS before it prints the text.
    /// </summary>
    const string HELP = """
        drive [--script FILE] [--keys "down 2, confirm, play"] plays the real program from its first step, with a save of its own.

        down 3; confirm; right+dash; f9     presses keys: a name of the keyboard, or confirm, back, pause, dash
        pad2 a; pad1 stickright             the same on a pad, plugged in when first named. The system takes it for a real one
        pad2 plug nintendo; pad2 unplug     plugs it in, or pulls it out; "pad2 plug" brings back the same. Others: KINDS
        pad2 stuck x; pad2 stuck stickup 30 a button that stays down, a stick that lies there, in hundredths; until it is used
        hold right 40; hold pad1 stickup 9  for so many steps of 1/60 s
        wait 60; click 640 300              steps; a place in the picture of 1280 x 720
        point 640 300; wheel -3             the pointer rests there; the wheel turns so many notches towards you
        until screen UI_MainMenu02          waits; also: level TUTO_1, progress > 40 (of a song), map MAP_PARADISE, text continue, music 40000, not screen ...
        confirm until screen UI_MainMenu02  presses again and again until it comes
        until node 5; until node nodeIntro0 the hero of a map stands there and may go on
        expect hits 0; expect x > 400       or player2 x > 400; also y, players, here, heroes, lives, scene, deaths, errors, completed TUTO_1, all of "until"
        expect songs 1                      so many pieces of music can be heard
        expect flawless 2                   so many songs of this run brought rank A or better here
        play; play until music 20000        computer heroes take over: to the end of the level, or until something comes; on maps they flee from marks
        hands careful; hands careless; hands off    computer heroes from here on, good ones or those who only wander
        quit; start                         closes the program; starts it again with the same save
        until closed                        somebody has chosen the way out
        type K7QM2R9XTB                     letters, as a keyboard writes them
        try pad1; try keys; try mouse       somebody takes it up, and something must obey: a screen, a ride, or one hero, its own
        invincible on; invincible off       nothing hits the heroes
        shot NAME                           a picture, where --shots tells

        Phrases stand on lines of their own or between commas; # begins a comment; lines with -- hold options.
        --live     sixty steps a second, for friends in other processes: with --room or +connect_lobby CODE, and --loopback
        --window   in a window, with sound, and tells how much memory each place takes
        --shots DIR [--every MS]  pictures, and one of the end     --report FILE   what was there at the end, as JSON
        --level NAME, --map ROW   begins there                     --after LEVEL   the story so far, with that level just won
        --title                   begins at the title all the same
        --save FILE     goes on from this save, and leaves the new one there
        --players N               friends join in every level      --language L    de, fr, ja ...
        --before "pad1 plug ps4"  what is there when the program starts; pads stay plugged in from one start to the next
        --rehearsed               computer heroes have played all levels before that the script waits for
        --seconds N               goes on for so long              --size WxH      of pictures
        --lag N                   music is N times as fast as the game, as on a machine that cannot keep up
        --machines 4 [--line "delay 75, jitter 30, loss 5"]      several machines at once, each closed until it starts:
        machine1 start --room; machine2 start +connect_lobby machine1; machine2 confirm; all until screen UI_Lobby
        machine1 cut; machine1 mend         its line breaks, and comes back      machine1 freeze 180  it stands still for so many steps
        machine1 cut machine3               only the line between the two        --line "twins 2"   they have the same address, each at home
        --line "towns omms"                 each in another town; its router opens a port, or it is mild or strict, and opens none
        machine3 noise 2000                 it sends nonsense                    expect same results  of the run, on all that are open
        machine1 song HYPE                  plays that next, friends come later  expect same stage    the same view, and the same attacks in it
        Anything that the game itself understands goes on to it: --hard, --invincible, --chapter NAME, --start NAME ...
        """;

    public static int run(string[] args)
    {
        if (args.Length == 0)
        {
            Console.WriteLine(HELP.Replace("KINDS", VirtualPad.Kinds));
            return 2;
        }
        // The threshold holds for the whole process, so it is remembered here and put back after
        // the run.
        var usual = Log.Threshold;
        Log.Threshold = args.Contains("--live") ? LogLevel.Info : LogLevel.Error;
        var code = Drive(args, Console.Out);
        Log.Threshold = usual;
        return code;
    }

    /// <param name="look">Called after every step, with a window to read pictures from.</param>
    public static int Drive(string[] args, TextWriter output, Action<Host>? look = null)
    {
        var lines = args.option("--script") is { } file ? File.ReadAllLines(file) : [];
        // Option lines of the script come after the command line's own words, and from here on
        // both count alike.
        string[] all = [.. args, .. lines.Where(isOptions).SelectMany(words)];
        // Phrases from --keys come after those of the script, and --keys may itself stand in an
        // option line of the script.
        string[] phrases = [.. lines.Where(line => !isOptions(line)).Append(all.option("--keys") ?? "").SelectMany(PhrasesOf)];
        // Several machines have a room of their own that plays the phrases; nothing below, such as
        // --seconds or the report, is done here for them.
        if (all.Contains("--machines")) return new MachineRoom(all).Run(phrases, output);
        // It stands outside the try so that a run that breaks off can still be reported. It stays
        // null when the options are wrong or the start fails, and then there is only the message.
        Driver? driver = null;
        var code = 0;
        try
        {
            // The rehearsal is played while the options are put together, so it is over before the
            // driver and its game exist.
            driver = new Driver(OptionsOf(all) with
            {
                Look = look,
                Rehearsals = all.Contains("--rehearsed") ? rehearse(phrases, all.Contains("--hard")) : new(),
            });
            foreach (var phrase in phrases) driver.Do(phrase);
            // The seconds count from the beginning of the run: with --seconds 10 and 400 steps
            // used by the phrases, 600 - 400 = 200 remain. Without the option, or when the phrases
            // took longer, the number is not positive and Run does nothing.
            driver.Run(all.number("--seconds", 0) * Host.STEPS_A_SECOND - driver.Witness.Steps);
        }
        catch (Exception e)
        {
            // A script that cannot go on needs only its sentence; anything else is printed whole,
            // with its stack trace.
            output.WriteLine(e is DriveException ? e.Message : e);
            code = 1;
        }
        // "invincible on" sets this static switch, which would otherwise outlive the driver and
        // reach the next run in the same process.
        VersionInfo.DEBUG_NoHitHero = false;
        if (driver == null) return code;
        // Picture and report come before Dispose, which takes the host and its window away.
        // Without a window, or after "quit", Shot does nothing.
        driver.Shot("end");
        var seen = driver.Witness.Report();
        if (all.Contains("--live")) seen["songBeganAt"] = Witness.SongBeganAt;
        var report = Json.Write(seen, indented: true);
        if (all.option("--report") is { } to) File.WriteAllText(to, report);
        // A failed run prints its report even if it also went to a file.
        if (code != 0 || all.option("--report") == null) output.WriteLine(report);
        // Only here is the save written back to the file of --save.
        driver.Dispose();
        return code;
    }

    /// <summary>
    /// "down 2, confirm # menu" gives "down 2" and "confirm". Empty pieces are dropped, so a blank
    /// line or one that is all comment gives no phrase.
    /// </summary>
    internal static string[] PhrasesOf(string line) => line.Split('#')[0].Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>As on a command line, several words within quotation marks are one.</summary>
    static IEnumerable<string> words(string line) => Regex.Matches(line, "\"([^\"]*)\"|\\S+").Select(word => word.Value.Trim('"'));

    /// <summary>Some attacks only show how far they reach when they strike.</summary>
    static Dictionary<ModelStoryCheckpoint, StageRecord> rehearse(string[] phrases, bool isHard) => Repertoire.Rehearse(
        phrases.Select(phrase => phrase.Split(' ')).Where(words => words is [.., "until", "level", _])
            .Select(words => DirectStart.findLevel(words[^1]) ?? throw new DriveException("There is no level " + words[^1])),
        isHard ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL);

    /// <summary>
    /// The dashes must be the first characters of the line; behind a space they would be read as a
    /// phrase.
    /// </summary>
    static bool isOptions(string line) => line.StartsWith("--", StringComparison.Ordinal);

    internal static Driver.Options OptionsOf(string[] args)
    {
        var (width, height) = args.size();
        // --every comes in milliseconds and becomes whole steps: 500 gives 500 * 60 / 1000 = 30.
        // Below 17 it gives 0, and the driver then takes no regular pictures. --window also means
        // --live, so the game keeps real time where somebody watches.
        return new(
            args, StartOf(args), args.option("--save"), args.number("--players", 1), args.option("--shots"),
            args.number("--every", 0) * Host.STEPS_A_SECOND / 1000, width, height)
        {
            IsLive = args.Contains("--live") || args.Contains("--window"), IsInWindow = args.Contains("--window"), Lag = args.number("--lag", 1),
            Before = args.option("--before") ?? "",
        };
    }

    /// <summary>
    /// Driver calls this again when "start" brings more words, so all it needs must come from args.
    /// Names are looked up at once, and a wrong one throws before any game is opened.
    /// </summary>
    internal static StartVariant StartOf(string[] args)
    {
        if (CommandLine.answer(args) is { } complaint) throw new DriveException(complaint);
        var start = StartVariants.choose(args);
        // The options below replace or wrap this delegate in turn: --map puts its own in place,
        // then --after builds on what is there.
        var open = start.open;
        if (args.option("--map") is { } name)
        {
            var map = DirectStart.member<ModelMap>(typeof(ModelMapEnum), name) ?? throw new DriveException("There is no map " + name);
            open = game => game.StartMap(map);
        }
        if (args.option("--after") is { } won)
        {
            var level = DirectStart.findLevel(won) ?? throw new DriveException("There is no level " + won);
            // This keeps the delegate as it is now. The new one must call place and not open,
            // which by then is itself and would never end. Without --map and --title the story
            // opens, whatever the variant would have done.
            var place = args.option("--map") == null && !args.Contains("--title") ? game => game.StartStoryMode() : open;
            open = game =>
            {
                // a save that goes on knows better
                var story = MetaGameProgress.instance.metaStoryProgress;
                if (story.isNewGame())
                {
                    story.completeUpToSongAndIncluding(level, true);
                    // Asked only after the line above has marked the levels, because the answer
                    // depends on them.
                    story.hasCompletedStoryMode = story.metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.TOWER_BOSS_3).isCompleted();
                }
                place(game);
            };
        }
        // Null leaves the language as the save has it.
        var language = args.option("--language") is { } id ? languageOf(id) : null;
        // The copy leaves start as it was, so prepare still finds the variant's own preparation
        // there and does not call itself.
        return start with { open = open, prepare = () => prepare(start, language, args.Contains("--machines")) };
    }

    /// <summary>
    /// The variant's preparation goes first, so that language and settings chosen here have the
    /// last word. The question about photosensitivity is only ever marked as asked, never as open
    /// again.
    /// </summary>
    static void prepare(StartVariant start, ModelLanguage? language, bool isOneOfSeveral)
    {
        // Remembered because the variant's preparation may change it; the value from before is put
        // back afterwards.
        var keepsAll = VersionInfo.useSave;
        start.prepare?.Invoke();
        // this save is nobody's
        VersionInfo.useSave = keepsAll;
        var settings = MetaGameProgress.instance.metaOptions.metaOptionsSettings;
        // The settings and the language in use are two places, and both must agree.
        if (language != null) settings.selectedLanguage = TextFactory.CRNT_LANG = language;
        // at several machines sit people who have played before
        settings.askedPhotosensitiveMode |= isOneOfSeveral;
    }

    /// <summary>
    /// Upper and lower case count alike, and an unknown id is answered with the list of those there
    /// are.
    /// </summary>
    static ModelLanguage languageOf(string id) =>
        Array.Find(ModelLanguageEnum.ALL.toArray(), row => row.id!.Equals(id, StringComparison.OrdinalIgnoreCase))
        ?? throw new DriveException($"There is no language {id}, but: {string.Join(' ', ModelLanguageEnum.ALL.toArray().Select(row => row.id))}");
}
