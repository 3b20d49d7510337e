/*
 * Saves a picture of each named screen or symbol, once for each wanted language. For every picture
 * take starts a game of its own, lets ScreenMaker open the screen or else puts the symbol on the
 * stage, runs some steps and reads the pixels. The album writes them to the folder and gathers
 * them on sheets. A name that fails is reported and the others go on.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Anything as a full picture: screens in the running game, and symbols as large as they fit.</summary>
static class ShowCommand
{
    /// <summary>
    /// Steps before the picture is taken: a screen gets time to open, while a symbol stands still
    /// and needs only a few.
    /// </summary>
    const int OPENED = 150, SETTLED = 4;
    const float MARGIN = 0.9f, MAX_ZOOM = 8;
    const uint GROUND = 0x0B2F3A;

    public static int run(string[] args)
    {
        if (args.names() is not { Length: > 0 } names || args.option("--shots") is not { } folder)
        {
            Console.Error.WriteLine("""
                show SCREEN|SYMBOL... --shots DIR [--language L|all] [--size WxH] [--frame N] [--level NAME]
                UI_GameOver, or with the call that opens it: UI_PopUpNew.createBackToMap; ENEMY_BEAM, or with its document: QVX_MAPFX/ARROW
                --frame: steps after a screen was opened, or the frame of a symbol; --level: the screen opens in the middle of it
                """);
            return 2;
        }
        // The threshold is shared by the whole process, so it is put back at the end.
        var usual = Log.Threshold;
        Log.Threshold = LogLevel.Error;
        var album = new Album(folder);
        var failed = 0;
        foreach (var name in names)
            foreach (var language in languages(args.option("--language")))
            {
                try
                {
                    // A slash would lead into another folder, hence the dot. The language is added
                    // only when asked for: QVX_MAPFX/ARROW is then saved as QVX_MAPFX.ARROW. and
                    // the id.
                    album.Add(name.Replace('/', '.') + (args.option("--language") == null ? "" : "." + language.id), take(name, language, args));
                }
                // whatever a screen fails with when it is opened out of its turn
                catch (Exception e)
                {
                    // Screens are opened by reflection, which wraps their exceptions; the
                    // innermost one tells the real cause.
                    Console.Error.WriteLine($"{name} cannot be shown: {e.GetBaseException()}");
                    failed++;
                }
            }
        album.Close();
        Log.Threshold = usual;
        // One failure is enough for 1, even if the other pictures were saved.
        return failed == 0 ? 0 : 1;
    }

    static ModelLanguage[] languages(string? wanted) => wanted switch
    {
        null => [ModelLanguageEnum.ENGLISH],
        "all" => [.. ModelLanguageEnum.ALL.toArray().Where(row => !row.isPseudo())],
        _ => [ModelLanguageEnum.getFromId(wanted)],
    };

    static PixelImage take(string name, ModelLanguage language, string[] args)
    {
        var (width, height) = args.size();
        // New for each picture, so no screen or language is left over from the one before. The
        // game, declared later, is disposed before its host.
        using var host = new Host(new HostOptions { IsOffscreen = true, Width = width, Height = height });
        var start = new StartVariant("Show", VersionInfo.VersionType.Normal, _ => TextFactory.CRNT_LANG = language)
        { flags = () => VersionInfo.useSave = false };
        using var game = new SteadyGame(host, start).startUp();
        var frame = args.number("--frame", 0);
        if (ScreenMaker.Find(name) is { } screen)
        {
            // Started before Open, which then finds a level running and does not start its own.
            if (args.option("--level") is { } level) ScreenMaker.StartLevel(host, DirectStart.findLevel(level) ?? ModelStoryCheckpointEnum.TUTO_1);
            screen.Open(host);
            // For a screen the frame is a number of steps; below, for a symbol, it is a frame of
            // the clip.
            host.RunSteps(frame > 0 ? frame : OPENED);
        }
        else if (SheetCommand.find(name) is { } symbol && symbol.getMetaDisplayObject() is { } meta)
        {
            put(meta, frame);
            host.RunSteps(SETTLED);
        }
        else throw new ArgumentException("there is no screen and no symbol of that name");
        return host.Window!.ReadPixels(host.Canvas);
    }

    /// <summary>In the middle of the picture; in the middle of its time unless a frame is named.</summary>
    static void put(MetaMovieClip symbol, int frame)
    {
        var clip = new MovieClip();
        clip.LoadFromMeta(symbol);
        // Frames count from 1: a clip of 9 stops at 5, one of 10 also at 5. This precedes the
        // measuring below, so that the zoom fits the frame shown.
        clip.gotoAndStop(frame > 0 ? frame : (clip.totalFrames + 1) / 2);
        // The tighter side decides: a clip a quarter as wide and half as high as the canvas gets
        // 0.9 * 2 = 1.8. Sizes below 1 count as 1, which avoids a division by zero.
        var zoom = Math.Min(MAX_ZOOM, MARGIN * Math.Min(Canvas.WIDTH / Math.Max(1, clip.width), Canvas.HEIGHT / Math.Max(1, clip.height)));
        (clip.x, clip.y) = (-clip.regX - clip.width / 2, -clip.regY - clip.height / 2);
        // The clip is centred on the origin of this parent, so the zoom grows it evenly around the
        // middle of the canvas.
        var table = new FlashSprite { x = Canvas.WIDTH / 2, y = Canvas.HEIGHT / 2, scaleX = zoom, scaleY = zoom };
        table.addChild(clip);
        MainGame.stage.color = GROUND;
        DefaultMainGame.UI_CONTAINER_ABOVE.addChild(table);
    }
}
