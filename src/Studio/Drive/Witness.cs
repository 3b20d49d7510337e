/*
 * Watches one run of the game from two sides. What is static is read from the running game at the
 * moment of asking and stores nothing, so it also serves without an instance. An instance gathers
 * what would otherwise be gone: steps and a checksum through Look, which has to be called once a
 * step, and hits, deaths and errors through callbacks between construction and Dispose. Report
 * puts both together.
 */
using System.Diagnostics;
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Sees what goes on in the game, and remembers what counts.</summary>
sealed class Witness : IDisposable
{
    const float FAINT = 0.1f;

    /// <summary>
    /// Sorted by plain character codes, so places are listed alike whatever the order of the deaths
    /// and the language of the machine.
    /// </summary>
    readonly SortedDictionary<string, int> deathsAt = new(StringComparer.Ordinal);
    /// <summary>
    /// Start value of the 64-bit FNV-1a hash, whose multiplier stands in add.
    /// </summary>
    ulong checksum = 14695981039346656037;

    public int Hits { get; private set; }
    public int Deaths { get; private set; }
    public int Errors { get; private set; }
    public int Steps { get; private set; }

    public Witness()
    {
        // The manager must exist by now, and only what happens from here on is counted.
        RegisterManager.instance.HitCallback += countHit;
        RegisterManager.instance.DeathCallback += countDeath;
        Log.Written += countError;
    }

    /// <summary>
    /// The logic is asked for only while there is a scene.
    /// </summary>
    public static ActorNormalLevelLogic? Level => scene == null ? null : ActorNormalLevelLogic.getNormalLevelLogic();
    public static ModelMap? Map => UI_Map.current?.modelMap;
    /// <summary>A song, a map with its scenes, or all other screens.</summary>
    public static string Place => Level is { } level ? LevelNames.Of(level.modelSong) : nameOf(typeof(ModelMapEnum), Map) ?? "screens";

    /// <summary>Where the hero of a map stands and may go on, counted in the order in which the map made its nodes.</summary>
    public static (string Name, int Number)? Node =>
        UI_Map.current?.logicMap?.logicNavigateInMap is { enabled: true, HasDestination: false, currentNode: { } node } way
            ? (node.name, way.metaMapGraph.graph.nodes().IndexOf(node)) : null;

    /// <summary>What the players of a map steer instead of a hero.</summary>
    public static VehicleControl? Vehicle => scene?.fxManager.actorList.Select(VehicleControl? (actor) => actor switch
    {
        Boat { isSteered: true } boat => boat.boatControl,
        Helico { helicoControl: { enabled: true, isListening: true } } helico => helico.helicoControl,
        _ => null,
    }).FirstOrDefault(control => control != null);

    /// <summary>
    /// 0 stands for no level or no music too; LastMoments forgets its moments on it.
    /// </summary>
    public static double MusicMs => Level?.music?.sfxViewDynamic.position ?? 0;
    /// <summary>Of a song, in hundredths.</summary>
    public static double Progress => Level?.modelSong.metaSong is { } song ? 100 * MusicMs / song.getEndOfSong() : 0;
    /// <summary>All music that can be heard now. What fades out soon cannot.</summary>
    public static int Songs =>
        JukeBox.allDynamicMusics.toArray().Count(track => track.sfxViewDynamic is { isPlaying: true, volume: > FAINT })
            + JukeBox.allSounds.toArray().Count(sound =>
                sound.sfxView is { bindToMusicVolume: true, isPlaying: true, hasFinishedPlaying: false, volume: > FAINT });
    /// <summary>
    /// Destroyed heroes may still be in the list and are passed over. Without a scene this is
    /// empty, not null, so callers can go through it at once.
    /// </summary>
    public static IEnumerable<Hero> Heroes => scene?.heroManager.actorList.OfType<Hero>().Where(hero => !hero.destroyed) ?? [];

    static GameScene? scene => MainGame.instance?.gameSceneManager.gameScene;

    /// <summary>Every text that can be read on the screen.</summary>
    public static IEnumerable<string> Texts => textsIn(MainGame.stage);

    /// <summary>In the picture, not in the world.</summary>
    public static (float X, float Y) PlaceOf(Actor? actor)
    {
        // Without an actor it gives the same as for the upper left corner.
        if (actor == null) return (0, 0);
        var view = CameraFlash.mainCamera.boundsFOV;
        // If the view begins at 200 and is twice as wide as the canvas, an actor at 1000 is at
        // (1000 - 200) / 2 = 400.
        return ((actor.px - view.x) * Canvas.WIDTH / view.width, (actor.py - view.y) * Canvas.HEIGHT / view.height);
    }

    /// <summary>After each step.</summary>
    public void Look()
    {
        // Counted without a scene too, as TryOut measures its patience by it.
        Steps++;
        // The order of screens, heroes, enemies and items is part of the checksum; changing it
        // changes the sum of the same run.
        foreach (var screen in UIBase.manager.actorList) add(screen);
        if (scene is not { } shown) return;
        foreach (var manager in new[] { shown.heroManager, shown.enemyManager, shown.itemManager })
            foreach (var actor in manager.actorList)
                add(actor);
    }

    /// <summary>
    /// Lists are copied out here, so the report stays as it is when the game goes on. Map, node and
    /// level are null where there is none.
    /// </summary>
    public Dictionary<string, object?> Report() => new()
    {
        ["seconds"] = Math.Round(Steps / (double)Host.STEPS_A_SECOND, 2),
        ["screens"] = UIBase.manager.actorList.Select(object? (screen) => screen.GetType().Name).Where(name => name is not nameof(Actor)).ToList(),
        ["map"] = nameOf(typeof(ModelMapEnum), Map),
        ["node"] = Node?.Name,
        ["level"] = nameOf(typeof(ModelStoryCheckpointEnum), Level?.modelSong),
        ["musicMs"] = (int)MusicMs,
        ["players"] = PlayerManager.instance.getNumActivePlayers(),
        ["heroes"] = Heroes.Select(object? (hero) => describe(hero)).ToList(),
        ["hits"] = Hits,
        ["deaths"] = Deaths,
        ["deathsAt"] = deathsAt.ToDictionary(place => place.Key, place => (object?)place.Value),
        ["errors"] = Errors,
        ["texts"] = Texts.Select(object? (text) => text).ToList(),
        ["results"] = Results(),
        ["checksum"] = checksum.ToString("x16"),
    };

    /// <summary>By the clock of the machine: the same in all programs on it that play in step.</summary>
    public static double SongBeganAt => Math.Round(Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency - MusicMs, 1);

    /// <summary>What everybody in a room must agree on: the songs of the run, and who has won what.</summary>
    public static string Results()
    {
        var run = MetaGameProgress.instance.metaBeatPointResult;
        // Only a challenge has a list of songs; elsewhere it stays empty.
        var songs = (Level as ActorChallengeLevelLogic)?.ChallengeSongCompleted.Select(song => song.id) ?? [];
        // A row reads player:rank:ribbons, such as 1:3:a+b. Ribbons are sorted, so two machines
        // that got them in different order still agree.
        var won = run.list.Select(level => string.Join(" ", level.listAll.Where(row => !row.isNull())
            .Select(row => $"{row.modelPlayer.id}:{row.modelRank.id}:{string.Join('+', row.listRibbons.Select(ribbon => ribbon.modelRibbon.id).Order())}")));
        return $"songs {string.Join(' ', songs)}; {string.Join("; ", won)}";
    }

    public void Dispose()
    {
        // The manager and the log would otherwise go on holding this witness and counting into it.
        RegisterManager.instance.HitCallback -= countHit;
        RegisterManager.instance.DeathCallback -= countDeath;
        Log.Written -= countError;
    }

    void countHit(ModelPlayer player, float hp) => Hits++;

    void countDeath(ModelPlayer player)
    {
        Deaths++;
        // The place is taken at the moment of death; the first one there counts from 0 to 1.
        deathsAt[Place] = deathsAt.GetValueOrDefault(Place) + 1;
    }

    void countError(LogLevel level, string text)
    {
        // Warnings and the like pass uncounted.
        if (level == LogLevel.Error) Errors++;
    }

    /// <summary>
    /// The bits of px fill the lower half and those of py the upper. As it multiplies after each
    /// actor, order counts as well as place, and the smallest difference in a coordinate shows. The
    /// product is meant to overflow and wrap.
    /// </summary>
    void add(Actor actor) =>
        checksum = (checksum ^ BitConverter.SingleToUInt32Bits(actor.px) ^ (ulong)BitConverter.SingleToUInt32Bits(actor.py) << 32) * 1099511628211;

    static string describe(Hero hero)
    {
        var (x, y) = PlaceOf(hero);
        return string.Create(CultureInfo.InvariantCulture, $"player {hero.modelPlayer.playerId} at {x:0} {y:0}, {hero.lifeComponent.hp} lives");
    }

    /// <summary>
    /// Looks for the public field that holds this very object, not an equal one. A row that is in
    /// no field gives null, and Place then says "screens".
    /// </summary>
    static string? nameOf(Type table, ModelBase? row) =>
        row == null ? null : Array.Find(table.GetFields(), field => ReferenceEquals(field.GetValue(null), row))?.Name;

    /// <summary>
    /// Goes down depth first and does not enter a hidden container, so visible texts inside of it
    /// are left out. Texts come one by one, and whoever has found his can stop.
    /// </summary>
    static IEnumerable<string> textsIn(DisplayObjectContainer? container)
    {
        // Without a container the comparison with null is false, and nothing is returned.
        for (var i = 0; i < container?.numChildren; i++)
            switch (container.getChildAt(i))
            {
                case TextField { visible: true, text: not "" } text: yield return text.text; break;
                case DisplayObjectContainer { visible: true } inner:
                    foreach (var text in textsIn(inner)) yield return text;
                    break;
            }
    }
}
