using Qvx.Engine;
using Qvx.Game;

// --headless STEPS plays without window and sound, as fast as the machine can
var headless = Array.IndexOf(args, "--headless");
var steps = headless >= 0 && headless + 1 < args.Length && int.TryParse(args[headless + 1], out var number) ? number : 0;

if (CommandLine.answer(args) is { } answer)
{
    Console.WriteLine(answer);
    return args.Contains("--help") ? 0 : 2;
}

return CrashReport.Guard(() =>
{
    CrashReport.Message = () => TextFactory.GAME_STOPPED.getText();
    var variant = StartVariants.choose(args);
    using var host = new Host(new HostOptions
    {
        Title = "QVX", Arguments = args, HasWindow = steps == 0, IsRemembered = true, Monitor = MetaScreenInfo.chosenMonitor,
    });
    if (steps == 0)
    {
        // random places and pieces differ from one start to the next
        SeededRandom.Shared.Seed(Random.Shared.Next());
        Log.Threshold = LogLevel.Note;
        _ = new QVX_Init(host, variant, user: LocalUser.Read());
        if (VersionInfo.isDebug) Log.Threshold = LogLevel.Info;
        host.Run();
        // friends need not wait for somebody who has closed the game
        SocketMatchmaker.Instance.close();
        return;
    }
    using var game = new SteadyGame(host, variant);
    host.RunSteps(steps);
    var screens = UIBase.manager.actorList.Select(screen => screen.GetType().Name).Distinct();
    Console.WriteLine($"{steps} steps played without a window; on screen: {string.Join(", ", screens)}");
});
