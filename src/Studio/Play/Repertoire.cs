namespace Qvx.Studio;

/// <summary>What computer heroes know of the levels that they come to: the rehearsed ones by heart, in all others what a good player sees.</summary>
sealed class Repertoire(Dictionary<ModelStoryCheckpoint, StageRecord> rehearsed) : IDisposable
{
    ModelStoryCheckpoint? level;

    public Foresight Foresight { get; private set; } = new();

    public static Dictionary<ModelStoryCheckpoint, StageRecord> Rehearse(IEnumerable<ModelStoryCheckpoint> levels, ModelGameDifficulty difficulty) =>
        levels.Distinct().ToDictionary(level => level, level => StageRecord.Play(level, difficulty.isHard()));

    /// <summary>Each step, before new heroes get their hands.</summary>
    public void Follow()
    {
        if (Witness.Level?.modelSong is not { } now) return;
        var stage = rehearsed.GetValueOrDefault(now);
        // with another number of the room the song would strike elsewhere, and a level draws one when it begins
        if (stage != null) MyMath.setRoomSeed(stage.Room);
        if (now == level) return;
        level = now;
        Foresight.LookAway();
        Foresight = stage != null ? new Rehearsal(stage) : new Foresight();
    }

    public void Dispose() => Foresight.LookAway();
}
