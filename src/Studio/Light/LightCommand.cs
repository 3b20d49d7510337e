/*
 * Runs each named level or script with a LightMeter of its own, prints the report and returns 1 if
 * any run failed or was too much, otherwise 0. Levels are stepped here by play, scripts by
 * DriveCommand, which gets meter.Look as its callback. Calm settings apply unless --usual is
 * given.
 */
namespace Qvx.Studio;

/// <summary>Plays levels and scripts as calm players see them, and fails on light that could hurt them.</summary>
static class LightCommand
{
    /// <summary>
    /// 21,600 steps: the limit when --seconds is missing or 0, so that a level which is never over
    /// still ends.
    /// </summary>
    const int LONGEST = 60 * 60 * 6;

    /// <summary>What comes nearest to the limits: three bosses that leap and burst, and a room full of bars.</summary>
    static readonly string[] WORST = ["BREAK_AND_BURN", "FIRST_BLOOM", "NEW_GAME", "ON_THE_RUN"];

    public static int run(string[] args)
    {
        var names = args.names();
        var scripts = args.option("--scripts")?.Split(',') ?? [];
        if (names.Length + scripts.Length == 0) names = WORST;
        if (names is ["all"]) names = [.. LevelNames.Playable().Select(LevelNames.Of)];
        var code = 0;
        foreach (var name in names.Concat(scripts))
        {
            // A script is measured only between songs, as songs are covered when levels are
            // played.
            var meter = new LightMeter(args.option("--shots"), args.number("--every", 1), withSongs: !scripts.Contains(name));
            var isPlayed = scripts.Contains(name) ? drive(name, args, meter) : play(name, args, meter);
            meter.Report(Console.Out);
            // One bad run settles the code, but the others still go on and report.
            if (!isPlayed || meter.IsTooMuch) code = 1;
        }
        return code;
    }

    static bool isCalm(string[] args) => !args.Contains("--usual");

    static bool play(string name, string[] args, LightMeter meter)
    {
        if (PlayCommand.find(name) is not { } level)
        {
            Console.Error.WriteLine($"There is no level {name}");
            return false;
        }
        using var host = new Host(LightMeter.Options);
        var game = new PlayedLevel(host, level, ModelGameDifficultyEnum.NORMAL, 1, 1, false);
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode = isCalm(args);
        // Static, so it would outlast this level; it is put back after the loop.
        VersionInfo.DEBUG_NoHitHero = true;
        var most = args.number("--seconds", 0) * Host.STEPS_A_SECOND;
        while (!game.IsOver && game.Steps < (most == 0 ? LONGEST : most))
        {
            game.Step();
            meter.Look(host);
        }
        VersionInfo.DEBUG_NoHitHero = false;
        return true;
    }

    static bool drive(string script, string[] args, LightMeter meter)
    {
        var output = new StringWriter();
        string[] eyes = isCalm(args) ? ["--calm"] : [];
        // The picture must have the stripe meter's size, because LightMeter's buffers and
        // reduction are made for it.
        var code = DriveCommand.Drive(["--script", script, "--size", $"{StripeMeter.WIDTH}x{StripeMeter.HEIGHT}", .. eyes], output, meter.Look);
        if (code != 0) Console.Error.WriteLine($"{script}: {output}");
        return code == 0;
    }
}
