namespace Qvx.Studio;

/// <summary>Four who touch nothing. Whoever is down returns at the next checkpoint, so they last longer than one of them would.</summary>
static class IdleFriends
{
    /// <summary>Rooms whose numbers are close to each other are alike.</summary>
    const int ROOM = 4711, ROOMS = 6;
    const int FRIENDS = 4, LONGEST = 60 * 900;

    /// <summary>There nobody can lose: its end is a part of the story.</summary>
    static readonly ModelSoundTrack LAST_FIGHT = ModelSoundTrackEnum.TILL_ITS_OVER;

    /// <summary>In another room some attacks lie elsewhere. Few songs have any that matter: in the others the second room ends as the first.</summary>
    public static bool Win(ModelStoryCheckpoint level, bool isHard)
    {
        if (level.modelSoundTrack == LAST_FIGHT) return false;
        var ends = new HashSet<int>();
        for (var room = 1; room <= ROOMS; room++)
        {
            if (play(level, isHard, room * ROOM) is not { } steps) return true;
            ends.Add(steps);
            if (room == 2 && ends.Count == 1) break;
        }
        return false;
    }

    /// <summary>After how many steps they have lost; null when they win.</summary>
    static int? play(ModelStoryCheckpoint level, bool isHard, int room)
    {
        using var host = new Host(new HostOptions { HasWindow = false, Width = Canvas.WIDTH, Height = Canvas.HEIGHT });
        var game = new PlayedLevel(host, level, isHard ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL, FRIENDS, 1, true);
        while (!game.IsOver && game.Steps < LONGEST)
        {
            MyMath.setRoomSeed(room);
            game.Step();
        }
        return game.IsGameOver ? game.Steps : null;
    }
}
