using Qvx.Game;

namespace Qvx.Studio;

/// <summary>Shows the symbols of a document in a window, or saves pictures of them.</summary>
public static class ViewCommand
{
    public static int run(string[] args)
    {
        var names = args.TakeWhile(arg => !arg.StartsWith("--")).ToArray();
        if (names.Length == 0)
        {
            Console.Error.WriteLine("view DOCUMENT [SYMBOL] [--shot FILE.png] [--frame N]");
            return 2;
        }
        GameStatics.init();
        var shot = valueOf(args, "--shot");
        using var host = new Host(new HostOptions { Title = "view " + string.Join(' ', names) });
        var game = new KarvoskFlashManager(host);
        if (game.metaFlaGroup.getMetaFlaFromModel(ModelFlaEnum.getFromId(names[0]))?.modelFlaAsset is not { } document)
        {
            Console.Error.WriteLine("No document " + names[0]);
            return 1;
        }
        var view = new SymbolView(game, host.Canvas, document);
        if (names.Length > 1 && !view.show(names[1]))
        {
            Console.Error.WriteLine($"No symbol {names[1]} in {names[0]}");
            return 1;
        }
        return 0;
    }

    static string? valueOf(string[] args, string option)
    {
        var i = Array.IndexOf(args, option);
        return i >= 0 && i + 1 < args.Length ? args[i + 1] : null;
    }
}
