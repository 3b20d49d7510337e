using System.Globalization;

namespace Qvx.Studio;

/// <summary>Plays a level without a window, as fast as the machine can, and tells what happened as JSON.</summary>
static class PlayCommand
{
    const int LONGEST = 60 * 60 * 15, GOODBYE = 90;

    public static int run(string[] args)
    {
        if (args.option("--mode") is { } mode) return PlayedEvening.run(args, mode, Console.Out);
        if (args.Length == 0 || find(args[0]) is not { } level)
        {
            Console.Error.WriteLine(PlayedEvening.HELP);
            Console.Error.WriteLine("play LEVEL [--seconds N] [--players N] [--seed N] [--difficulty normal|hard|expert] [--idle] [--calm] "
                + "[--shots DIR --every MS|hit] [--report FILE]");
            return 2;
        }
        var shots = args.option("--shots");
        // who plays by computer has seen the level before
        var repertoire = args.Contains("--idle") ? null : new Repertoire(Repertoire.Rehearse([level], args.difficulty()));
        using var host = createHost(args);
        var game = new PlayedLevel(host, level, args.difficulty(), args.number("--players", 1), args.number("--seed", 1), args.Contains("--idle"), repertoire);
        int most = args.number("--seconds", 0) * Host.STEPS_A_SECOND, every = args.number("--every", 2000) * Host.STEPS_A_SECOND / 1000, taken = 0;
        if (most == 0) most = LONGEST;
        // whatever hits must look dangerous in that very step, so flashes are off
        var atHits = args.option("--every") == "hit";
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode |= atHits || args.Contains("--calm");
        // a moment more, so that the last picture shows how it ended
        for (var left = GOODBYE; game.Steps < most && left > 0; left -= game.IsOver ? 1 : 0)
        {
            var hits = game.Hits;
            game.Step();
            if (shots != null && (atHits ? game.Hits > hits : game.Steps % every == 0))
                host.Window!.ReadPixels(host.Canvas).SavePng(Path.Combine(shots, string.Create(CultureInfo.InvariantCulture, $"{++taken:0000}.png")));
        }
        var report = Json.Write(game.Report(), indented: true);
        if (args.option("--report") is { } file) File.WriteAllText(file, report);
        else Console.WriteLine(report);
        return 0;
    }

    /// <summary>With pictures, if they are asked for.</summary>
    public static Host createHost(string[] args)
    {
        var hasPictures = args.Contains("--shots");
        var width = args.number("--width", Canvas.WIDTH);
        return new Host(new HostOptions { HasWindow = hasPictures, IsOffscreen = hasPictures, Width = width, Height = width * 9 / 16 });
    }

    /// <summary>By the name of its row, or of the row of its music.</summary>
    internal static ModelStoryCheckpoint? find(string name)
    {
        if (typeof(ModelStoryCheckpointEnum).GetField(name)?.GetValue(null) is ModelStoryCheckpoint level) return level;
        if (typeof(ModelSoundTrackEnum).GetField(name)?.GetValue(null) is not ModelSoundTrack track) return null;
        // maps play some of them, too
        return Array.Find(ModelStoryCheckpointEnum.ALL_MULTI.toArray(), row => row.modelSoundTrack == track)
            ?? ModelStoryCheckpointEnum.getFromSoundtrack(track);
    }
}
