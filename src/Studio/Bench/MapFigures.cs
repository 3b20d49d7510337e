/*
 * Measures how long a story map takes to appear and how long its steps take after that. Each
 * figure goes through open, which starts a game on its own host, unlocks progress, starts the map
 * and steps until it shows. It then passes the host and the waiting time to measure: the ready
 * figures return that time, and the step figures ignore it and run the host further.
 */
using System.Diagnostics;

namespace Qvx.Studio;

/// <summary>The first maps of the story, with everything on them.</summary>
public static class MapFigures
{
    static readonly StartVariant START = new("Bench", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false };

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("map.ready", "ms until a map can be seen", () => open(ModelMapEnum.MAP_TUTORIAL, (_, ms) => ms)),
        new("map.step", "ms a step on it, 95th percentile", () => open(ModelMapEnum.MAP_TUTORIAL, steps(600))),
        new("map.feast.ready", "ms until the land of the feast can be seen", () => open(ModelMapEnum.MAP_PARADISE, (_, ms) => ms)),
        new("map.feast.step", "ms a step of its opening, 95th percentile", () => open(ModelMapEnum.MAP_PARADISE, steps(1800))),
        new("map.mountain.ready", "ms until the way to the mountain can be seen", () => open(ModelMapEnum.MAP_VOLCAN_ENTRY, (_, ms) => ms)),
        new("map.mountain.step", "ms a step of its opening, 95th percentile", () => open(ModelMapEnum.MAP_VOLCAN_ENTRY, steps(1800))),
        new("map.belt.ready", "ms until the belt of waste paper can be seen", () => open(ModelMapEnum.MAP_INDUSTRY_PART2, (_, ms) => ms)),
        new("map.belt.step", "ms a step while it runs, 95th percentile", () => open(ModelMapEnum.MAP_INDUSTRY_PART2, steps(1800))),
        new("map.rides.step", "ms a step where boat, helicopter and wheel are, 95th percentile", () => open(ModelMapEnum.MAP_PROMO_SANDBOX, steps(600))),
    ];

    /// <summary>
    /// Each measured call is one host step, after 60 steps of warm-up on the visible map.
    /// </summary>
    static Func<Host, double, double> steps(int count) => (host, _) => BenchCommand.TailMs(() => host.RunSteps(1), count, 60);

    static double open(ModelMap map, Func<Host, double, double> measure)
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        using var game = new SteadyGame(host, START).startUp();
        host.RunSteps(10);
        // Story progress is filled in before the map starts, so the map is built with these songs
        // already completed.
        MetaGameProgress.instance.metaStoryProgress.completeUpToSongAndIncluding(ModelStoryCheckpointEnum.TUTO_3, true);
        var start = Stopwatch.GetTimestamp();
        // The wait ends only when the map logic exists and the game container is visible; either
        // alone is not enough. As it checks between steps, the result is rounded up to a whole
        // step.
        MainGame.instance.StartMap(map);
        while (UI_Map.current!.logicMap == null || !CameraFlash.mainCamera.gameVisualContainer.container!.visible) host.RunSteps(1);
        // The elapsed time is taken before measure is entered, so its own steps do not count.
        return measure(host, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}
