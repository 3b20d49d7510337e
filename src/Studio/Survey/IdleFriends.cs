namespace Qvx.Studio;

/// <summary>Four who touch nothing. Whoever is down returns at the next checkpoint, so they last longer than one of them would.</summary>
static class IdleFriends
{
    const int FRIENDS = 4, ROOM = 4711, LONGEST = 60 * 900;

    /// <summary>There nobody can lose: its end is a part of the story.</summary>
    static readonly ModelSoundTrack LAST_FIGHT = ModelSoundTrackEnum.TILL_ITS_OVER;

    public static bool Win(ModelStoryCheckpoint level, bool isHard)
    {
        if (level.modelSoundTrack == LAST_FIGHT) return false;
        using var host = new Host(new HostOptions { HasWindow = false, Width = Canvas.WIDTH, Height = Canvas.HEIGHT });
        var game = new PlayedLevel(host, level, isHard ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL, FRIENDS, 1, true);
        while (!game.IsOver && game.Steps < LONGEST)
        {
            // some attacks lie elsewhere in another room
            MyMath.setRoomSeed(ROOM);
            game.Step();
        }
        return !game.IsGameOver;
    }
}
