using Qvx.Engine;
using Qvx.Game;

// --headless STEPS plays without window and sound, as fast as the machine can
var headless = Array.IndexOf(args, "--headless");
var steps = headless >= 0 && headless + 1 < args.Length && int.TryParse(args[headless + 1], out var number) ? number : 0;

return CrashReport.Guard(() =>
{
    // random places and pieces differ from one start to the next; runs without a window are all the same
    if (steps == 0) SeededRandom.Shared.Seed(Random.Shared.Next());
    using var host = new Host(new HostOptions { Title = "QVX", Arguments = args, HasWindow = steps == 0 });
    _ = new QVX_Init(host, StartVariants.choose(args));
    if (steps == 0) host.Run();
    else
    {
        // files are read within the step that asks for them, so every run is the same
        AssetManager.isSteady = true;
        host.RunSteps(steps);
        Console.WriteLine($"{steps} steps played without a window; on screen: {string.Join(", ", UIBase.manager.actorList.Select(screen => screen.GetType().Name).Distinct())}");
    }
});
