/*
 * Lists the factories of a song's helper spawns by id; each line becomes a call of SpawnTable.Add.
 * No line gives a foretell, so it stays null, and a repeated id would throw while the table is
 * built.
 */
namespace Qvx.Game;

/// <summary>Messages, tempo and other helpers of a song.</summary>
public static class TimelineSpawns
{
    public static readonly SpawnTable TABLE = new()
    {
        { "SpawnMsg", SpawnMessage.create },
        { "Warning", Warning.create },
        { "EffectDeleteAll", DeleteAllSpawn.create },
        { "TrailEffect", SpawnTrailEffect.create },
        { "EnemyGroupCreator", EnemyGroupCreator.create },
        { "GlitchMusicEffect", GlitchMusicEffect.create },
        { "SlowDownEffect", SlowDownEffect.create },
        { "Beat", BeatHelper.create },
        { "PreviewBeat1", BeatHelper.create },
        { "PreviewBeat2", BeatHelper.create },
        { "PreviewBeat3", BeatHelper.create },
    };
}
