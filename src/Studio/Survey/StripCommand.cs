/*
 * Plays each chosen song in its own offscreen host and copies pictures from it into one sheet,
 * saved as PNG after the last song. For each picture the game runs on to a share of the song's
 * length, then further until something has just struck, so pictures must be taken from left to
 * right. Both waits are bounded, so a song that stalls still fills its row.
 */
namespace Qvx.Studio;

/// <summary>Songs side by side as pictures: a row for each, from its first strike to its last.</summary>
static class StripCommand
{
    /// <summary>
    /// PATIENCE and AFTER_STRIKE count steps of the game, not milliseconds.
    /// </summary>
    const int PICTURES = 8, WIDTH = 320, HEIGHT = 180, PATIENCE = 240, AFTER_STRIKE = 9;

    public static int run(string[] args)
    {
        GameStatics.init();
        var levels = LevelNames.Pick(args.names());
        if (args.names().Length == 0 || levels.Length == 0 || args.option("--out") is not { } file)
        {
            Console.Error.WriteLine("strip SONG... --out FILE.png [--difficulty hard] [--pictures N]");
            return 2;
        }
        var pictures = args.number("--pictures", PICTURES);
        var sheet = new PixelImage(WIDTH * pictures, HEIGHT * levels.Length);
        for (var row = 0; row < levels.Length; row++)
        {
            using var host = new Host(new HostOptions { HasWindow = true, IsOffscreen = true, Width = WIDTH, Height = HEIGHT });
            var game = new PlayedLevel(host, levels[row], args.difficulty(), 1, 1, true);
            VersionInfo.DEBUG_NoHitHero = true;
            while (!game.IsOver && game.MusicMs <= 0) game.Step();
            var end = endOf(levels[row].metaSong!);
            // Aims at 0.6 into each equal share: of 160 seconds and eight pictures, the first
            // waits for 12 seconds and the last for 152.
            for (var i = 0; i < pictures; i++)
            {
                // a triangle at the end waits for heroes, and these never move
                for (var silent = 0; !game.IsOver && silent < PATIENCE && game.MusicMs < end * (i + 0.6f) / pictures;)
                {
                    var before = game.MusicMs;
                    step();
                    // Only steps in a row without progress count; music that moves again starts
                    // the patience anew.
                    silent = game.MusicMs == before ? silent + 1 : 0;
                }
                // when something has just struck
                for (var wait = 0; wait < PATIENCE && !game.IsOver && !hasJustStruck(); wait++) step();
                // Taken even if the game is over or no strike came, so no place in the row stays
                // empty.
                host.Window!.ReadPixels(host.Canvas).CopyTo(sheet, i * WIDTH, row * HEIGHT);
            }

            void step()
            {
                VersionInfo.DEBUG_NoHitHero = true;
                game.Step();
            }
        }
        // The flag is static and would outlast the hosts.
        VersionInfo.DEBUG_NoHitHero = false;
        sheet.SavePng(file);
        return 0;
    }

    /// <summary>The last fight says itself when it is over: long before its music is.</summary>
    static float endOf(MetaSong song) =>
        (song.allSpawnsInOrder!.Find(entry => entry.metaParams.getString(ModelParamEnum.TEXT) == FxBossFinal3Intro.END) ?? song.getAllCheckPoint()[^1])
            .getTimeline().time();

    /// <summary>
    /// True between 9 and 12 steps after a strike, both ends excluded, for spawns that have a
    /// warning time and are not destroyed.
    /// </summary>
    static bool hasJustStruck()
    {
        const float step = 1000f / Host.STEPS_A_SECOND;
        foreach (var actor in GameScene.instance.enemyManager.actorList)
            if (actor is Spawn { destroyed: false } spawn && spawn.metaSpawn.getTimeline().hasWarningTime()
                && spawn.timeline.getTimeSinceStrike() is var since && since > AFTER_STRIKE * step && since < (AFTER_STRIKE + 3) * step)
                return true;
        return false;
    }
}
