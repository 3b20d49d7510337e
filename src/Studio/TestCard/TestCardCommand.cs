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
        using var host = new Host(new HostOptions { Title = "QVX test card", IsOffscreen = shot >= 0 });
        var card = new TestCard(host);
        host.Step = card.step;
        if (shot < 0)
        {
            host.Run();
            return 0;
        }
        host.RunSteps(70);
        host.Window!.ReadPixels(host.Canvas).SavePng(args[shot + 1]);
        return 0;
    }
}
