/*
 * Renders each named symbol in a game of its own and pastes the pictures into one PNG, with a band
 * of lines for each symbol. run resolves the names first, so nothing is drawn when one of them is
 * unknown, and then lets draw fill the bands from top to bottom. One offscreen host serves all
 * symbols, and draw gives it a new step for each.
 */
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>Frames of symbols side by side, with their children and what hurts marked: a row for each.</summary>
static class SheetCommand
{
    const int COLUMNS = 6, WIDTH = 400, HEIGHT = 225;

    public static int run(string[] args)
    {
        var names = args.names();
        var rows = names.Select(find).ToArray();
        if (names.Length == 0 || args.option("--out") is not { } file)
        {
            Console.Error.WriteLine("sheet [DOCUMENT/]SYMBOL... --out FILE.png [--frames N,N,...] [--names]");
            return 2;
        }
        if (Array.IndexOf(rows, null) is >= 0 and var missing)
        {
            Console.Error.WriteLine("There is no symbol named " + names[missing]);
            return 1;
        }
        using var host = new Host(new HostOptions { IsOffscreen = true, Width = WIDTH, Height = HEIGHT });
        // Eight frames need (8 + 5) / 6 = 2 lines, 450 pixels; without --frames the division gives
        // 0 and Math.Max keeps one line, enough for the six that spread picks at most.
        var moments = args.option("--frames")?.Split(',').Select(int.Parse).ToArray();
        // as many lines for each as its frames need
        var height = HEIGHT * Math.Max(1, ((moments?.Length ?? 0) + COLUMNS - 1) / COLUMNS);
        var sheet = new PixelImage(WIDTH * COLUMNS, height * rows.Length);
        for (var i = 0; i < rows.Length; i++) draw(host, rows[i]!, moments, args.Contains("--names"), sheet, i * height);
        sheet.SavePng(file);
        return 0;
    }

    internal static ModelFlashAnimation? find(string name)
    {
        if (name.Split('/') is [var document, var part]) return new ModelFlashAnimation(part, ModelFlaEnum.getFromId(document));
        // An id wins; only a name that is no id is tried as a field of the catalogue.
        var row = ModelFlashAnimationEnum.getFromId(name);
        if (!row.isNull) return row;
        return typeof(ModelFlashAnimationEnum).GetField(name)?.GetValue(null) as ModelFlashAnimation;
    }

    static void draw(Host host, ModelFlashAnimation row, int[]? frames, bool hasNames, PixelImage sheet, int y)
    {
        GameStatics.reset();
        var game = new KarvoskFlashManager(host);
        var view = new SymbolView(game, host.Canvas, ArtBook.Draw(row.modelFla!, out _)) { hasNames = hasNames };
        game.metaFlaGroup.getMetaFlaFromModel(row.modelFla!)!.use(view.document);
        view.show(row.id!);
        host.Step = view.draw;
        var moments = frames ?? spread(view.clip.totalFrames);
        for (var i = 0; i < moments.Length; i++)
        {
            // The clip moves before the steps run, so that ReadPixels finds the new frame drawn.
            view.clip.gotoAndStop(moments[i]);
            host.RunSteps(2);
            host.Window!.ReadPixels(host.Canvas).CopyTo(sheet, i % COLUMNS * WIDTH, y + i / COLUMNS * HEIGHT);
        }
    }

    /// <summary>
    /// 11 frames give 1, 3, 5, 7, 9, 11; 3 frames give 1, 1, 1, 2, 2, 3, which Distinct cuts to 1,
    /// 2, 3.
    /// </summary>
    static int[] spread(int frames) => [.. Enumerable.Range(0, COLUMNS).Select(i => 1 + i * (frames - 1) / (COLUMNS - 1)).Distinct()];
}
