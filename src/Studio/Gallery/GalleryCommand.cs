/*
 * Picks the pages whose name contains the first argument and either plays them in a window or
 * saves a sheet of pictures for each. Both ways go through `open`, which resets the game's statics
 * and builds a new stand before a page is shown.
 */
namespace Qvx.Studio;

/// <summary>Shows every behaviour that actors can borrow, one page each, in a window or as pictures.</summary>
public static class GalleryCommand
{
    const int COLUMNS = 3, WIDTH = 426, HEIGHT = 240;

    public static int run(string[] args)
    {
        var shot = Array.IndexOf(args, "--shot");
        if (shot >= 0 && shot + 1 == args.Length)
        {
            Console.Error.WriteLine("--shot needs the name of a folder");
            return 2;
        }
        // A name counts only as the first argument; without one the empty text is contained in
        // each name, so all pages are taken.
        var name = args.Length > 0 && shot != 0 ? args[0] : "";
        var pages = Array.FindAll(GalleryPage.ALL, page => page.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
        if (pages.Length == 0)
        {
            Console.Error.WriteLine("No page " + name);
            return 2;
        }
        if (shot < 0) play(pages);
        else save(pages, args[shot + 1]);
        return 0;
    }

    internal static GalleryStand build(Host host)
    {
        GameStatics.reset();
        return new GalleryStand(host);
    }

    /// <summary>No page finds what another has left behind: a camera elsewhere, a song that plays on, a boss that has bleached everything.</summary>
    static GalleryStand open(Host host, GalleryPage page)
    {
        var stand = build(host);
        stand.show(page);
        return stand;
    }

    static void play(GalleryPage[] pages)
    {
        Console.WriteLine("Left, right: page. Space: from the start.");
        using var host = new Host(new HostOptions { Title = "QVX gallery" });
        GalleryStand stand = null!;
        int page = 0, left = 0;
        host.Step = () =>
        {
            // the game itself takes in the keys of a step
            var turn = (Input.Down(Key.Right) ? 1 : 0) - (Input.Down(Key.Left) ? 1 : 0);
            page = (page + turn + pages.Length) % pages.Length;
            // `left` starts at 0, so the first step opens a page before `stand` is used. A page of
            // length 3 gets four steps, and the fifth opens it afresh.
            if (turn != 0 || left-- == 0 || Input.Down(Key.Space))
            {
                stand = open(host, pages[page]);
                left = pages[page].Length;
            }
            stand.step();
        };
        host.Run();
    }

    static void save(GalleryPage[] pages, string folder)
    {
        using var host = new Host(new HostOptions { IsOffscreen = true, Width = WIDTH, Height = HEIGHT });
        foreach (var page in pages)
        {
            host.Step = open(host, page).step;
            // Three by three cells, 1278 by 720 in all; a tenth moment would fall below the sheet.
            var sheet = new PixelImage(WIDTH * COLUMNS, HEIGHT * COLUMNS);
            for (var i = 0; i < GalleryPage.MOMENTS; i++)
            {
                // Picture i is taken after 2 + i * Every steps: with Every 13 that is 2, 15, 28.
                host.RunSteps(i == 0 ? 2 : page.Every);
                host.Window!.ReadPixels(host.Canvas).CopyTo(sheet, i % COLUMNS * WIDTH, i / COLUMNS * HEIGHT);
            }
            sheet.SavePng(Path.Combine(folder, page.Name + ".png"));
        }
    }
}
