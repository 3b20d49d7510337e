using Qvx.Engine;
using Qvx.Game;

if (CommandLine.answer(args) is { } answer)
{
    var isAsked = args.Contains("--help");
    MessageBox.Answer(answer, isAsked);
    return isAsked ? 0 : 2;
}

// --headless STEPS plays without window and sound, as fast as the machine can
var steps = CommandLine.stepsIn(args);

return CrashReport.Guard(() =>
{
    CrashReport.Message = () => TextFactory.GAME_STOPPED.getBoxText();
    if (steps == 0) Log.Threshold = LogLevel.Note;
    foreach (var word in CommandLine.unknown(args)) Log.Tell($"{word} means nothing here; --help tells what does");
    var variant = StartVariants.choose(args);
    using var claim = steps == 0 ? OneCopy.begin(variant, args) : null;
    using var host = new Host(new HostOptions
    {
        Title = "QVX", Arguments = args, HasWindow = steps == 0, IsRemembered = true, Monitor = MetaScreenInfo.chosenMonitor,
    });
    if (steps == 0)
    {
        // random places and pieces differ from one start to the next
        SeededRandom.Shared.Seed(Random.Shared.Next());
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
