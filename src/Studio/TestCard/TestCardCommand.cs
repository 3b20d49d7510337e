namespace Qvx.Studio;

/// <summary>Shows at a glance whether pictures and texts come out right on this machine.</summary>
public static class TestCardCommand
{
    /// <summary>Without "--shot FILE" a window opens, until somebody closes it.</summary>
    public static int run(string[] args)
    {
        var shot = Array.IndexOf(args, "--shot");
        if (shot >= 0 && shot + 1 == args.Length)
        {
            Console.Error.WriteLine("--shot needs the name of a PNG file");
            return 2;
        }
        if (shot >= 0)
        {
            Screenshot.Take(start, 70).SavePng(args[shot + 1]);
            return 0;
        }
        using var host = new Host(new HostOptions { Title = "QVX test card" });
        start(host);
        host.Run();
        return 0;
    }

    static void start(Host host) => host.Step = new TestCard(host).step;
}
