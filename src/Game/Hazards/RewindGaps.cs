using static Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Game;

/// <summary>Attacks that a song leaves out after it was wound back to one of its checkpoints, where they would leave no way out.</summary>
public static class RewindGaps
{
    static readonly (ModelSoundTrack Track, bool IsHard, int Checkpoint, int First, int Last)[] gaps =
    [
        (CORE, false, 62_350, 1316, 1353),
        (CORE, true, 62_800, 871, 890),
        (PAPER_DOLLS, false, 93_450, 698, 698),
        (PAPER_DOLLS, true, 93_450, 702, 702),
        (BORN_SURVIVOR, false, 82_350, 9488, 9488),
        (BORN_SURVIVOR, false, 82_350, 9490, 9490),
        (BORN_SURVIVOR, true, 82_350, 10_997, 10_998),
    ];

    public static bool contains(MetaSpawn entry)
    {
        if (ActorNormalLevelLogic.getNormalLevelLogic() is not { logicRewindMusic: { } rewind } level) return false;
        var track = level.getCurrentModelSong();
        var isHard = MetaGameProgress.instance.modelGameDifficulty.isHard();
        foreach (var gap in gaps)
            if (gap.Track == track && gap.IsHard == isHard && gap.Checkpoint == rewind.lastRewindCheckpoint && entry.idInSong >= gap.First
                && entry.idInSong <= gap.Last)
                return true;
        return false;
    }
}
