using System.Diagnostics;

namespace Qvx.Studio;

/// <summary>The first map of the story, with everything on it.</summary>
public static class MapFigures
{
    static readonly StartVariant START = new("Bench", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false };

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("map.ready", "ms until a map can be seen", () => open((_, ms) => ms)),
        new("map.step", "ms a step on it, 95th percentile", () => open((host, _) => BenchCommand.TailMs(() => host.RunSteps(1), 600, 60))),
    ];

    static double open(Func<Host, double, double> measure)
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        using var game = new SteadyGame(host, START).startUp();
        host.RunSteps(10);
        MetaGameProgress.instance.metaStoryProgress.completeUpToSongAndIncluding(ModelStoryCheckpointEnum.TUTO_3, true);
        var start = Stopwatch.GetTimestamp();
        MainGame.instance.StartMap(ModelMapEnum.MAP_TUTORIAL);
        while (UI_Map.current!.logicMap == null || !CameraFlash.mainCamera.gameVisualContainer.container!.visible) host.RunSteps(1);
        return measure(host, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}
