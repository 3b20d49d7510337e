namespace Qvx.Studio;

/// <summary>Plays levels as calm players see them, and fails on light that could hurt them.</summary>
static class LightCommand
{
    const int LONGEST = 60 * 60 * 6, COLUMNS = 10;

    /// <summary>What moves and bursts most.</summary>
    static readonly string[] FIGHTS = ["FIRST_BLOOM", "BARRACUDA", "TILL_ITS_OVER"];

    public static int run(string[] args)
    {
        var names = args.names();
        var isCalm = !args.Contains("--usual");
        var code = 0;
        foreach (var name in names.Length == 0 ? FIGHTS : names)
        {
            if (PlayCommand.find(name) is not { } level)
            {
                Console.Error.WriteLine($"There is no level {name}");
                return 2;
            }
            var (flashes, at) = measure(level, isCalm, args.number("--seconds", 0) * Host.STEPS_A_SECOND, args.option("--shots"), name);
            var isTooMuch = flashes > FlashMeter.MOST;
            var when = flashes == 0 ? "" : $", after {at / 1000f:0.0} s";
            Console.WriteLine($"{name,-24} {flashes,2} flashes a second at most{when}{(isTooMuch ? ": TOO MUCH" : "")}");
            if (isTooMuch) code = 1;
        }
        return code;
    }

    static (int Flashes, int AtMs) measure(ModelStoryCheckpoint level, bool isCalm, int most, string? shots, string name)
    {
        using var host = new Host(new HostOptions { IsOffscreen = true, Width = FlashMeter.WIDTH, Height = FlashMeter.HEIGHT });
        var game = new PlayedLevel(host, level, ModelGameDifficultyEnum.NORMAL, 1, 1, false);
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode = isCalm;
        VersionInfo.DEBUG_NoHitHero = true;
        var meter = new FlashMeter();
        var (worst, at) = (0, 0);
        var second = new Queue<PixelImage>();
        while (!game.IsOver && game.Steps < (most == 0 ? LONGEST : most))
        {
            game.Step();
            var picture = host.Window!.ReadPixels(host.Canvas);
            second.Enqueue(picture);
            if (second.Count > Host.STEPS_A_SECOND) second.Dequeue();
            var flashes = meter.Look(picture);
            if (flashes <= worst) continue;
            (worst, at) = (flashes, (int)game.MusicMs);
            if (shots != null && flashes > FlashMeter.MOST) sheetOf(second).SavePng(Path.Combine(shots, $"{name}-{flashes:00}.png"));
        }
        VersionInfo.DEBUG_NoHitHero = false;
        return (worst, at);
    }

    /// <summary>The second before, picture by picture.</summary>
    static PixelImage sheetOf(IEnumerable<PixelImage> second)
    {
        var pictures = second.ToArray();
        var sheet = new PixelImage(FlashMeter.WIDTH * COLUMNS, FlashMeter.HEIGHT * ((pictures.Length + COLUMNS - 1) / COLUMNS));
        for (var i = 0; i < pictures.Length; i++) pictures[i].CopyTo(sheet, i % COLUMNS * FlashMeter.WIDTH, i / COLUMNS * FlashMeter.HEIGHT);
        return sheet;
    }
}
