/*
 * Keeps the record of a long run: Look, called after each step, samples the running program, and
 * Report turns the samples into text at the end. Look also rebuilds News, which a caller compares
 * with its former value to notice that play stands still, and throws when the camera or a hero has
 * no finite position. Measure is called between evenings and adds a row on memory, actors and
 * speed once an hour of steps has gathered. The sets of things seen are never cleared, so one
 * instance has to last through all evenings.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Qvx.Studio;

/// <summary>What a night of play has seen, what it has never seen, and what grew.</summary>
sealed class Diary
{
    /// <summary>
    /// MINUTE and HOUR count steps, not time on the clock. MINUTE has to stay a multiple of EVERY,
    /// because Look tests for it only on each tenth step.
    /// </summary>
    const int CELL = 200, PART_MS = 20_000, EVERY = 10, MINUTE = 60 * Host.STEPS_A_SECOND, HOUR = 60 * MINUTE;
    /// <summary>With all falls. A song that nobody can lose would go on for ever.</summary>
    const int LONGEST_SONG = 8 * MINUTE;

    sealed record Figures(double Hours, double Megabytes, int Actors, double MsAStep);

    readonly Dictionary<string, int> stepsOfKinds = [];
    readonly SortedSet<string> screens = [], levels = [], attacks = [], nodes = [], allNodes = [], settings = [];
    readonly Dictionary<string, string?> firstSettings = [];
    readonly SortedDictionary<string, int> warnings = [];
    readonly List<Figures> growth = [];
    readonly Complaints complaints = new();
    /// <summary>
    /// mostActors starts again with each row of growth, while crowd holds the record of the whole
    /// run, the one that crowded describes.
    /// </summary>
    int steps, stepsBefore, mostActors, crowd, songSince;
    string crowded = "", song = "";
    long since = Stopwatch.GetTimestamp();

    public double Hours => steps / (double)HOUR;

    /// <summary>Changes whenever something new happens: a screen, a node, a view, a song, a part of it.</summary>
    public string News { get; private set; } = "";

    public void Hear(LogLevel level, string text)
    {
        if (level == LogLevel.Warning) warnings[text] = warnings.GetValueOrDefault(text) + 1;
    }

    /// <summary>After each step.</summary>
    public void Look()
    {
        if (++steps % EVERY != 0) return;
        var camera = CameraFlash.mainCamera;
        // One sum tests all three numbers, since a NaN or an infinity in any of them leaves the
        // sum not finite.
        if (camera != null && !float.IsFinite(camera.px + camera.py + camera.boundsFOV.width)) throw new DriveException("the camera is nowhere");
        if (Witness.Heroes.Any(hero => !float.IsFinite(hero.px + hero.py))) throw new DriveException("a hero is nowhere");
        complaints.Look(EVERY);
        var news = new StringBuilder();
        foreach (var actor in UIBase.manager.actorList)
            if (actor is UIBase screen)
            {
                screens.Add(screen.GetType().Name);
                news.Append(screen.GetType().Name).Append(' ');
            }
        var level = Witness.Level;
        var kind = level != null ? MetaGameProgress.instance.modelTypeOfGame.id ?? "" : Witness.Map != null ? "maps" : "menus";
        // One look stands for the ten steps since the last, so the kind found now is credited with
        // all of them.
        stepsOfKinds[kind] = stepsOfKinds.GetValueOrDefault(kind) + EVERY;
        var scene = (level as ActorTutorialLevelLogic)?.getSceneIndex();
        news.Append(CultureInfo.InvariantCulture, $"{level?.modelSong.id} {scene} ");
        // So far news holds only screens, level and scene. When that part changes, the eight
        // minutes start again.
        if (news.ToString() is var now && now != song) (song, songSince) = (now, steps);
        // Music at 45000 ms is part 2, so a song that goes on makes news every 20 seconds. After
        // eight minutes with the same screens, level and scene the number is left out, and a song
        // without end then counts as a standstill.
        if (steps - songSince < LONGEST_SONG) news.Append(CultureInfo.InvariantCulture, $"{(int)(Witness.MusicMs / PART_MS)} ");
        // the names of all who made this pass by for minutes
        if (GameScene.instance is CreditsPartyScene) news.Append(steps / MINUTE);
        if (level != null) levels.Add(level.modelSong.id ?? "");
        if (Witness.Map is { } map)
        {
            if (Witness.Node is { } node) nodes.Add(map.id + " " + node.Name);
            // Only maps that were entered add their nodes, so the report names what was missed
            // there and not on maps never visited.
            if (UI_Map.current?.logicMap?.metaMapGraph?.graph is { } graph)
                foreach (var thing in graph.nodes())
                    allNodes.Add(map.id + " " + ((MetaMapNode)thing).name);
            // With cells of 200 a camera at 450 is in cell 2, and moving on to 590 is no news, but
            // 600 is.
            news.Append(CultureInfo.InvariantCulture, $"{map.id} {Witness.Node?.Name} {(int)(camera!.px / CELL)} {(int)(camera.py / CELL)}");
        }
        News = news.ToString();
        if (MainGame.instance?.gameSceneManager.gameScene is { } shown) lookAtActors(shown);
        if (steps % MINUTE == 0) lookAtSettings();
    }

    void lookAtSettings()
    {
        // TryAdd stores the first value met and fails from then on, and only then are the two
        // compared. A setting changed and put back between two of these looks goes unnoticed.
        foreach (var (name, value) in MetaGameProgress.instance.metaOptions.metaOptionsSettings.encode())
            if (!firstSettings.TryAdd(name, value?.ToString()) && firstSettings[name] != value?.ToString())
                settings.Add(name);
    }

    void lookAtActors(GameScene scene)
    {
        ActorObjectManager[] managers = [scene.heroManager, scene.enemyManager, scene.itemManager, scene.ammoManager, scene.logicManager];
        var count = 0;
        foreach (var manager in managers)
            foreach (var actor in manager.actorList)
            {
                count++;
                if (actor is Spawn spawn && spawn.metaSpawn?.metaParams.modelSpawn.id is { } id) attacks.Add(id);
            }
        mostActors = Math.Max(mostActors, count);
        // Only a new record goes on to the grouping by type, so an equal count keeps the earlier
        // description.
        if (count <= crowd) return;
        crowd = count;
        var kinds = managers.SelectMany(manager => manager.actorList).CountBy(actor => actor.GetType().Name).OrderByDescending(kind => kind.Value).Take(3);
        crowded = $"{count} actors, {Witness.Level?.modelSong.id ?? Witness.Map?.id}: {string.Join(", ", kinds.Select(kind => $"{kind.Value} {kind.Key}"))}";
    }

    /// <summary>At the end of an evening.</summary>
    public void Measure()
    {
        // Short evenings add up: with 15 minutes each, about every fourth call adds a row.
        if (steps - stepsBefore < HOUR) return;
        // Passing true collects garbage first, so the row shows what is still held. The
        // milliseconds come from the clock and include the time between evenings.
        growth.Add(new(Hours, GC.GetTotalMemory(true) / 1e6, mostActors, Stopwatch.GetElapsedTime(since).TotalMilliseconds / (steps - stepsBefore)));
        (stepsBefore, mostActors, since) = (steps, 0, Stopwatch.GetTimestamp());
    }

    public string Report()
    {
        var text = new StringBuilder();
        foreach (var (kind, count) in stepsOfKinds.OrderByDescending(pair => pair.Value))
            text.AppendLine(CultureInfo.InvariantCulture, $"{kind,-14} {count / (double)HOUR:0.0} h");
        // The expected screens are found by reflection, so a new concrete subclass turns up as
        // never seen without being listed anywhere.
        tell("screens", screens, typeof(UIBase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UIBase)) && !type.IsAbstract)
            .Select(type => type.Name).Where(name => !name.StartsWith("DEPRECATED", StringComparison.Ordinal)));
        tell("levels", levels, ModelStoryCheckpointEnum.ALL_MULTI.toArray().Select(row => row.id ?? ""));
        tell("attacks", attacks, ModelSpawnEnum.ALL.toArray().Select(row => row.id ?? ""));
        tell("nodes of these maps", nodes, allNodes);
        tell("settings", settings, firstSettings.Keys);
        foreach (var (warning, count) in warnings) text.AppendLine(CultureInfo.InvariantCulture, $"{count} x {warning}");
        text.AppendLine("at most " + crowded);
        text.AppendLine("hours     MB  actors  ms a step");
        foreach (var row in growth)
            text.AppendLine(CultureInfo.InvariantCulture, $"{row.Hours,5:0.0} {row.Megabytes,6:0} {row.Actors,7} {row.MsAStep,10:0.000}");
        return text.ToString();

        void tell(string what, ICollection<string> seen, IEnumerable<string> all)
        {
            // With a seen, and a, b, b and an empty name in all, only one b is left.
            var never = all.Where(name => name != "" && !seen.Contains(name)).Distinct().Order().ToList();
            text.AppendLine(CultureInfo.InvariantCulture, $"{seen.Count} {what}; never seen: {string.Join(", ", never)}");
        }
    }
}
