using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>Plays a scene of a map as its art is, without the game, and takes a picture every so many frames through the scene's own camera.</summary>
static class FilmCommand
{
    const int COLUMNS = 5, WIDTH = 480, HEIGHT = 270;
    const string CAMERA = "camFollowMc";

    public static int run(string[] args)
    {
        var names = args.names();
        if (names.Length == 0 || args.option("--out") is not { } file || SheetCommand.find(names[0]) is not { } row)
        {
            Console.Error.WriteLine("film MAP [CHILD] --out FILE.png [--every 60] [--from N] [--to N] [--behind SYMBOL]");
            return 2;
        }
        using var host = new Host(new HostOptions { IsOffscreen = true, Width = WIDTH, Height = HEIGHT });
        GameStatics.reset();
        var game = new KarvoskFlashManager(host);
        var document = ArtBook.Draw(row.modelFla!, out _);
        game.metaFlaGroup.getMetaFlaFromModel(row.modelFla!)!.use(document);
        var world = new FlashSprite("world");
        game.karvoskStage.stage.addChild(world);
        if (args.option("--behind") is { } behind) add(behind);
        var map = add(row.id!);
        if (names.Length > 1 && map.getChildByName(names[1]) is not MovieClip)
        {
            Console.Error.WriteLine($"{row.id} has no clip {names[1]}");
            return 1;
        }
        var scene = names.Length > 1 ? (MovieClip)map.getChildByName(names[1])! : map;
        int number(string option, int usual) => int.Parse(args.option(option) ?? $"{usual}");
        int every = number("--every", 60), from = number("--from", 1), to = Math.Min(number("--to", int.MaxValue), scene.totalFrames);
        var pictures = (to - from) / every + 1;
        var sheet = new PixelImage(WIDTH * COLUMNS, HEIGHT * ((pictures + COLUMNS - 1) / COLUMNS));
        host.Step = () =>
        {
            look(world, scene);
            game.update();
        };
        scene.gotoAndPlay(1);
        for (var (taken, steps) = (0, 0); taken < pictures && steps < scene.totalFrames * 2; steps++)
        {
            host.RunSteps(1);
            // a scene that stops for the game goes on here
            scene.play();
            if (scene.currentFrame < from + taken * every) continue;
            host.Window!.ReadPixels(host.Canvas).CopyTo(sheet, taken % COLUMNS * WIDTH, taken / COLUMNS * HEIGHT);
            taken++;
        }
        sheet.SavePng(file);
        return 0;

        MovieClip add(string symbol)
        {
            var clip = new MovieClip();
            clip.LoadFromMeta(document.allSymbols.First(known => known.theClassName == symbol));
            world.addChild(clip);
            return clip;
        }
    }

    /// <summary>The camera's place is the middle of the view, and its scale how much of the land one sees. Without a camera one sees the whole clip.</summary>
    static void look(FlashSprite world, MovieClip scene)
    {
        // films and screens are drawn into the view
        if (scene.parent == world && scene.getChildByName(CAMERA) == null) return;
        float x = scene.regX + scene.width / 2, y = scene.regY + scene.height / 2;
        var zoom = Math.Min(1, Math.Min(Canvas.WIDTH / scene.width, Canvas.HEIGHT / scene.height));
        if (scene.getChildByName(CAMERA) is { } camera) (x, y, zoom) = (camera.x, camera.y, 1 / camera.scaleX);
        for (DisplayObject? parent = scene; parent != null && parent != world; parent = parent.parent) (x, y) = (x + parent.x, y + parent.y);
        world.scaleX = world.scaleY = zoom;
        (world.x, world.y) = (Canvas.WIDTH / 2 - x * zoom, Canvas.HEIGHT / 2 - y * zoom);
    }
}
