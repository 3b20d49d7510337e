/*
 * Opens a document by name and hands it to a SymbolView, which either runs in a window with keys
 * or is saved as one picture. Wrong arguments, an unknown document or an unknown symbol end with a
 * message and exit code 2.
 */
using Qvx.Game;

namespace Qvx.Studio;

/// <summary>Shows the symbols of a document in a window, or saves a picture of one.</summary>
public static class ViewCommand
{
    public static int run(string[] args)
    {
        var names = args.names();
        if (names.Length == 0) return fail("view DOCUMENT [SYMBOL] [--shot FILE.png] [--frame N]");
        var shot = args.option("--shot");
        GameStatics.init();
        using var host = new Host(new HostOptions { Title = string.Join(' ', names), IsOffscreen = shot != null });
        var game = new KarvoskFlashManager(host);
        if (game.metaFlaGroup.getMetaFlaFromModel(ModelFlaEnum.getFromId(names[0]))?.modelFlaAsset is not { } document) return fail("No document " + names[0]);
        var view = new SymbolView(game, host.Canvas, document);
        if (names.Length > 1 && !view.show(names[1])) return fail($"No symbol {names[1]} in {names[0]}");

        // Comes after the symbol is chosen, because show makes a new clip. Without a number the
        // clip stays where it is.
        if (int.TryParse(args.option("--frame"), out var frame)) view.clip.gotoAndStop(frame);
        if (shot == null) play(host, view);
        else save(host, view, shot);
        return 0;
    }

    static void play(Host host, SymbolView view)
    {
        Console.WriteLine("Left, right: frame. Space: play. Up, down: symbol. N: names.");
        var keys = new ViewKeys();
        host.Step = () =>
        {
            // Keys first, so that a press shows in the same step.
            keys.update(view);
            view.draw();
        };
        host.Run();
    }

    static void save(Host host, SymbolView view, string file)
    {
        // Otherwise the steps below could play on past the frame that was asked for.
        view.clip.stop();
        host.Step = view.draw;
        host.RunSteps(2);
        host.Window!.ReadPixels(host.Canvas).SavePng(file);
    }

    static int fail(string why)
    {
        Console.Error.WriteLine(why);
        return 2;
    }
}
