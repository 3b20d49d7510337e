using static Qvx.Game.ModelStoryCheckpointEnum;
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Game;

/// <summary>After these levels the story goes on elsewhere than on their own map.</summary>
public static class StoryPath
{
    static readonly (ModelStoryCheckpoint Completed, ModelMap Next)[] NEXT_MAPS =
    [
        (FAKE_SONG_VOLCAN_ELEVATOR, Map.MAP_VOLCAN_ELEVATOR),
        (FAKE_SONG_VOLCAN_ELEVATOR_OUT, Map.MAP_VOLCAN_PART2),
        (FAKE_SONG_CAVERN_ELEVATOR, Map.MAP_CAVERN_ELEVATOR),
        (FAKE_SONG_CAVERN_ELEVATOR_OUT, Map.MAP_PARADISE_ENTRY),
        (PARADISE_ENTRY_BOSS, Map.MAP_PARADISE_ENTRY_END),
        (FAKE_SONG_PARADISE_CREDITS, Map.MAP_PARADISE_NEW_GAME),
        (PARADISE_BOSS, Map.MAP_VOLCAN_ENTRY),
        (FAKE_SONG_1ST_TRIANGLE_CUTSCENE, Map.MAP_PARADISE),
        (TOWER_BOSS_3, Map.MAP_CAVERN),
        (VOLCAN_PART2_2, Map.MAP_VOLCAN_EXIT),
        (TOWER_BOSS_1, Map.MAP_INDUSTRY_PART5),
        (FAKE_SONG_INDUSTRY_GAMEPLAY_HELICO, Map.MAP_INDUSTRY_PART3),
        (FAKE_SONG_INDUSTRY_TRIANGLE_ANIM, Map.MAP_INDUSTRY_PART4),
    ];

    public static ModelMap getMapAfter(ModelStoryCheckpoint completed)
    {
        foreach (var (song, next) in NEXT_MAPS)
            if (song.isEquals(completed))
                return next;
        // builds for fairs leave out what lies between
        if (completed.isEquals(TUTO_BOSS) && VersionInfo.isPromoVersionType()) return Map.MAP_PARADISE;
        // whoever comes from outside the story may choose one
        return completed.map.isNull ? Map.MAP_STORY_SELECT : completed.map;
    }
}
