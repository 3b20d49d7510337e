namespace Qvx.Game;

public static class TextFactory
{
    public static ModelLanguage CRNT_LANG = new("en");

    public static readonly TextInstance
        NULL = new(),
        OBTAIN_BP = new(),
        REQUIREMENT_DASH = new(),
        REQUIREMENT_SAVE_FRIENDS = new(),
        REQUIREMENT_PLAY_CHALLENGES = new(),
        REQUIREMENT_NO_DASH = new(),
        REQUIREMENT_GET_RANK_B = new(),
        REQUIREMENT_GET_RANK_A = new(),
        REQUIREMENT_GET_RANK_S = new(),
        REQUIREMENT_PLAYLIST_20 = new(),
        REQUIREMENT_PLAYLIST_BOSS_RUN = new(),
        REQUIREMENT_BEAT_CHALLENGE_RANK_A = new(),
        REQUIREMENT_FINISH_WITH_RANK_S_AND_NO_DASH = new(),
        REQUIREMENT_GET_RANK_S_NORMAL = new(),
        REQUIREMENT_GET_RANK_S_HARD = new(),
        TIP_2 = new(),
        TIP_3 = new(),
        TIP_4 = new(),
        TIP_5 = new(),
        TIP_6 = new(),
        TIP_7 = new(),
        TIP_8 = new(),
        TIP_9 = new(),
        TIP_10 = new(),
        TIP_11 = new(),
        TIP_12 = new(),
        TIP_13 = new(),
        TIP_14 = new(),
        TIP_15 = new(),
        TIP_16 = new(),
        TIP_17 = new();

    public static TextInstance? getTextInstance(string id) => null;

    public static readonly TextInstance
        ERROR_MSG_GENERIC_ONLINE = new(),
        ERROR_MSG_ONLINE_ERROR_JOINING = new(),
        ERROR_MSG_ONLINE_TRY_AGAIN_STEAM = new();
}
