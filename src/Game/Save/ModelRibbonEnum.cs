/*
 * Holds the table of ribbons and the ways to find one. Each row goes through create, which numbers
 * it by its place, stores it in ALL and puts it into the lists from which a challenge draws.
 * getFromRibbonId turns a number back into its row, while GetRandomRibbon picks from a list chosen
 * by the number of active players. Number, place in the list and draw all follow from the order of
 * the rows, so that order must be the same wherever a number is read. Titles and descriptions come
 * from TextFactory, here called Text.
 */
using Text = Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>An award for the way a song was played. Peers and saves know it by its number.</summary>
public class ModelRibbon(string id, byte ribbonId, TextInstance ribbonTitle, TextInstance ribbonDesc, uint ribbonExp, bool isTeamBonus) : ModelBase(id)
{
    /// <summary>From 1 in the order of the table.</summary>
    public readonly byte ribbonId = ribbonId;
    /// <summary>
    /// Kept as TextInstance, not as strings: getTitle and getDesc ask for the words at each call,
    /// so no earlier answer is held here.
    /// </summary>
    public readonly TextInstance ribbonTitle = ribbonTitle, ribbonDesc = ribbonDesc;
    /// <summary>Beat points at normal difficulty.</summary>
    public readonly uint ribbonExp = ribbonExp;
    /// <summary>
    /// Only stored here: neither create nor GetRandomRibbon looks at it when a ribbon is put into a
    /// list or drawn.
    /// </summary>
    public readonly bool isTeamBonus = isTeamBonus;

    public string getTitle() => ribbonTitle.getText();
    public string getDesc() => ribbonDesc.getText();
    /// <summary>
    /// True for the four ribbons that the rows of ModelRankEnum carry. The search goes through its
    /// ALL, where the NULL rank is not listed, so for another ribbon it ends at NULL and the answer
    /// is false.
    /// </summary>
    public bool isRankRibbon() => !ModelRankEnum.getRankFromRibbon(this).isNull;
}

/// <summary>Every ribbon. The order is data: it gives the numbers.</summary>
public static class ModelRibbonEnum
{
    /// <summary>
    /// Number 0 is free for it because the rows count from 1.
    /// </summary>
    public static readonly ModelRibbon NULL = new("", 0, Text.NULL, Text.NULL, 0, false);
    /// <summary>
    /// The catalogue and both lists must stand above the rows. Static fields are set in textual
    /// order, and create fills all three while the rows are being set.
    /// </summary>
    public static readonly Catalogue<ModelRibbon> ALL = new(NULL);
    /// <summary>What a challenge with several players may ask for, and one with a single player.</summary>
    public static readonly VectorFlash<ModelRibbon> MULTI_PLAYER = new(), SINGLE_PLAYER = new();

    /// <summary>
    /// Append new ribbons at the end. A row put in before RIBBON_RANK_C, which is number 6, would
    /// make that one 7, and a 6 from an earlier save would then mean the newcomer. Draws would
    /// shift too, as the places in the lists move. A row without forMany is open to a single player
    /// as well.
    /// </summary>
    public static readonly ModelRibbon
        TEAM_BONUS_PLAYING_STRANGERS = create(
            "ribbon_teamBonusStrangers", 10, Text.RIBBON_TITLE_PLAYING_WITH_STRANGERS, Text.RIBBON_DESC_PLAYING_WITH_STRANGERS,
            isTeamBonus: true),
        TEAM_BONUS_PLAYING_1_FRIENDS = create(
            "ribbon_teamBonus1Friend", 5, Text.RIBBON_TITLE_PLAYING_WITH_FRIEND, Text.RIBBON_DESC_PLAYING_WITH_FRIEND, isTeamBonus: true),
        TEAM_BONUS_PLAYING_2_FRIENDS = create(
            "ribbon_teamBonus2Friend", 10, Text.RIBBON_TITLE_PLAYING_WITH_FRIEND, Text.RIBBON_DESC_PLAYING_WITH_FRIEND, isTeamBonus: true),
        TEAM_BONUS_PLAYING_3_FRIENDS = create(
            "ribbon_teamBonus3Friend", 15, Text.RIBBON_TITLE_PLAYING_WITH_FRIEND, Text.RIBBON_DESC_PLAYING_WITH_FRIEND, isTeamBonus: true),
        TEAM_BONUS_PLAY_ONLINE_END_UP_ALONE = create(
            "ribbon_teamBonusOnlineNoFriends", 10, Text.RIBBON_TITLE_PLAYING_ONLINE_NO_FRIENDS, Text.RIBBON_DESC_PLAYING_ONLINE_NO_FRIENDS,
            isTeamBonus: true),
        RIBBON_RANK_C = create("ribbon_rankC", 1, Text.EMPTY, Text.EMPTY),
        RIBBON_RANK_B = create("ribbon_rankB", 5, Text.EMPTY, Text.EMPTY),
        RIBBON_RANK_A = create("ribbon_rankA", 10, Text.EMPTY, Text.EMPTY),
        RIBBON_RANK_S = create("ribbon_rankS", 20, Text.EMPTY, Text.EMPTY),
        RIBBON_COMPLETE_CHALLENGE = create(
            "ribbon_completeChallenge", 30, Text.RIBBON_TITLE_COMPLETE_CHALLENGE, Text.RIBBON_DESC_COMPLETE_CHALLENGE, isTeamBonus: true),
        RIBBON_ALL_RANK_A_OR_MORE = create("ribbon_RankAOrMore", 10, Text.EMPTY, Text.EMPTY, forMany: true),
        RIBBON_NODASH = create("ribbon_NoDash", 10, Text.RIBBON_TITLE_NODASH, Text.RIBBON_DESC_NODASH),
        RIBBON_0_RIBBON = create("ribbon_0_Ribbon", 5, Text.RIBBON_TITLE_0_RIBBON, Text.RIBBON_DESC_0_RIBBON),
        RIBBON_DEAM_TEAM = create("ribbon_Dream_Team", 8, Text.RIBBON_TITLE_DREAM_TEAM, Text.RIBBON_DESC_DREAM_TEAM, forMany: true, isTeamBonus: true),
        RIBBON_COME_GET_ME = create("ribbon_Come_Get_Me", 8, Text.RIBBON_TITLE_COME_GET_ME, Text.RIBBON_DESC_COME_GET_ME),
        RIBBON_DANGERZONE = create("ribbon_DangerZone", 8, Text.RIBBON_TITLE_DANGERZONE, Text.RIBBON_DESC_DANGERZONE),
        RIBBON_ON_THE_EDGE = create("ribbon_OnTheEdge", 7, Text.RIBBON_TITLE_ON_THE_EDGE, Text.RIBBON_DESC_ON_THE_EDGE),
        RIBBON_BFF = create("ribbon_BFF", 7, Text.RIBBON_TITLE_BFF, Text.RIBBON_DESC_BFF, forMany: true),
        RIBBON_NEVER_SAY_DIE = create("ribbon_NeverSayDie", 6, Text.RIBBON_TITLE_NEVERSAYDIE, Text.RIBBON_DESC_NEVERSAYDIE, forMany: true),
        RIBBON_SOLE_SURVIVOR = create("ribbon_Sole_Survivor", 6, Text.RIBBON_TITLE_SOLE_SURVIVOR, Text.RIBBON_DESC_SOLE_SURVIVOR),
        RIBBON_DONT_STOP = create("ribbon_Dont_Stop", 5, Text.RIBBON_TITLE_DONT_STOP, Text.RIBBON_DESC_DONT_STOP),
        RIBBON_SPEED_KING = create("ribbon_Speed_King", 5, Text.RIBBON_TITLE_SPEED_KING, Text.RIBBON_DESC_SPEED_KING),
        RIBBON_NO_SHAPE_LEFT_BEHIND = create(
            "ribbon_NoShapeLeftBehind", 5, Text.RIBBON_TITLE_NO_SHAPE_LEFT_BEHIND, Text.RIBBON_DESC_NO_SHAPE_LEFT_BEHIND, forMany: true),
        RIBBON_MY_TURN = create("ribbon_ResurectAll", 5, Text.RIBBON_TITLE_MY_TURN, Text.RIBBON_DESC_MY_TURN, forMany: true),
        RIBBON_STRONG_FINISH = create("ribbon_StrongFinish", 5, Text.RIBBON_TITLE_STRONG_FINISH, Text.RIBBON_DESC_STRONG_FINISH, forMany: true),
        RIBBON_I_GOT_YOUR_BACK = create("ribbon_IGotYourBack", 5, Text.RIBBON_TITLE_I_GOT_YOUR_BACK, Text.RIBBON_DESC_I_GOT_YOUR_BACK, forMany: true),
        RIBBON_FEARLESS = create("ribbon_Fearless", 5, Text.RIBBON_TITLE_FEARLESS, Text.RIBBON_DESC_FEARLESS, forMany: true),
        RIBBON_SLOW_POKE = create("ribbon_SlowPoke", 5, Text.RIBBON_TITLE_SLOW_POKE, Text.RIBBON_DESC_SLOW_POKE),
        RIBBON_POWER_PLAY = create("ribbon_Power_Play", 4, Text.RIBBON_TITLE_POWER_PLAY, Text.RIBBON_DESC_POWER_PLAY, forMany: true),
        RIBBON_TEAM_CARRIER = create("ribbon_TeamCarrier", 4, Text.RIBBON_TITLE_TEAM_CARRIER, Text.RIBBON_DESC_TEAM_CARRIER, forMany: true),
        RIBBON_FIRST = create("ribbon_First", 4, Text.RIBBON_TITLE_FIRST, Text.RIBBON_DESC_FIRST, forMany: true),
        RIBBON_CLOSE_SHAVE = create("ribbon_CloseShave", 4, Text.RIBBON_TITLE_CLOSE_SHAVE, Text.RIBBON_DESC_CLOSE_SHAVE, forMany: true),
        RIBBON_HUH_GUYS = create("ribbon_HuhGuys", 3, Text.RIBBON_TITLE_HUH_GUYS, Text.RIBBON_DESC_HUH_GUYS, forMany: true),
        RIBBON_SACRIFICE = create("ribbon_Sacrifice", 2, Text.RIBBON_TITLE_SACRIFICE, Text.RIBBON_DESC_SACRIFICE, forMany: true),
        RIBBON_DEAD_WEIGHT = create("ribbon_DeadWeight", 1, Text.RIBBON_TITLE_DEADWEIGHT, Text.RIBBON_DESC_DEADWEIGHT, forMany: true),
        RIBBON_ONE_MORE_TIME = create("ribbon_OneMoreTime", 1, Text.RIBBON_TITLE_ONEMORETIME, Text.RIBBON_DESC_ONEMORETIME, forMany: true),
        RIBBON_FIRST_BLOOD = create("ribbon_First_Blood", 1, Text.RIBBON_TITLE_FIRST_BLOOD, Text.RIBBON_DESC_FIRST_BLOOD, forMany: true),
        RIBBON_BAD_GAMEDESIGN = create("ribbon_Bad_GameDesign", 1, Text.RIBBON_TITLE_BAD_GAMEDESIGN, Text.RIBBON_DESC_BAD_GAMEDESIGN),
        RIBBON_DEATH_WISH = create("ribbon_Death_Wish", 1, Text.RIBBON_TITLE_DEATH_WISH, Text.RIBBON_DESC_DEATH_WISH),
        RIBBON_SUPERVISOR = create("ribbon_Supervisor", 1, Text.RIBBON_TITLE_SUPERVISOR, Text.RIBBON_DESC_SUPERVISOR, forMany: true),
        RIBBON_ROUGH_DAY = create("ribbon_RoughDay", 1, Text.RIBBON_TITLE_ROUGH_DAY, Text.RIBBON_DESC_ROUGH_DAY, forMany: true),
        RIBBON_ONLY_DEAD = create("ribbon_Only_Dead", 1, Text.RIBBON_TITLE_ONLY_DEAD, Text.RIBBON_DESC_ONLY_DEAD, forMany: true),
        RIBBON_NO_REMORSE = create("ribbon_No_Remorse", 1, Text.RIBBON_TITLE_NO_REMORSE, Text.RIBBON_DESC_NO_REMORSE, forMany: true),
        RIBBON_SAVED_BY_THEBELL = create("ribbon_SavedByTheBell", 1, Text.RIBBON_TITLE_SAVED_BY_THEBELL, Text.RIBBON_DESC_SAVED_BY_THEBELL, forMany: true),
        RIBBON_AW_CMON = create("ribbon_AwCmon", 1, Text.RIBBON_TITLE_AW_CMON, Text.RIBBON_DESC_AW_CMON, forMany: true),
        RIBBON_WAIT_WHAT = create("ribbon_WaitWhat", 1, Text.RIBBON_TITLE_WAIT_WHAT, Text.RIBBON_DESC_WAIT_WHAT),
        RIBBON_GAMEOVER = create(
            "ribbon_GameOver", 7, Text.RIBBON_TITLE_GAMEOVER_COMEBACK, Text.RIBBON_DESC_GAMEOVER_COMEBACK, forMany: true,
            isTeamBonus: true),
        RIBBON_LATE_TO_THE_PARTY = create("ribbon_LateToTheParty", 1, Text.RIBBON_TITLE_LATE_TO_THE_PARTY, Text.RIBBON_DESC_LATE_TO_THE_PARTY, forMany: true),
        RIBBON_RESCUE_1 = create("ribbon_Rescue1", 1, Text.RIBBON_TITLE_RESCUE_1, Text.RIBBON_DESC_RESCUE_1, forMany: true),
        RIBBON_RESCUE_2 = create("ribbon_Rescue2", 2, Text.RIBBON_TITLE_RESCUE_2, Text.RIBBON_DESC_RESCUE_2, forMany: true),
        RIBBON_RESCUE_3 = create("ribbon_Rescue3", 3, Text.RIBBON_TITLE_RESCUE_3, Text.RIBBON_DESC_RESCUE_3, forMany: true),
        RIBBON_RESCUE_4 = create("ribbon_Rescue4", 4, Text.RIBBON_TITLE_RESCUE_4, Text.RIBBON_DESC_RESCUE_4, forMany: true),
        RIBBON_RESCUE_5 = create("ribbon_Rescue5", 5, Text.RIBBON_TITLE_RESCUE_5, Text.RIBBON_DESC_RESCUE_5, forMany: true),
        RIBBON_RESCUE_6 = create("ribbon_Rescue6", 6, Text.RIBBON_TITLE_RESCUE_6, Text.RIBBON_DESC_RESCUE_6, forMany: true),
        RIBBON_RESCUE_7 = create("ribbon_Rescue7", 7, Text.RIBBON_TITLE_RESCUE_7, Text.RIBBON_DESC_RESCUE_7, forMany: true),
        RIBBON_RESCUE_8 = create("ribbon_Rescue8", 8, Text.RIBBON_TITLE_RESCUE_8, Text.RIBBON_DESC_RESCUE_8, forMany: true),
        RIBBON_RESCUE_9 = create("ribbon_Rescue9", 9, Text.RIBBON_TITLE_RESCUE_9, Text.RIBBON_DESC_RESCUE_9, forMany: true),
        RIBBON_RESCUE_10 = create("ribbon_Rescue10", 10, Text.RIBBON_TITLE_RESCUE_10, Text.RIBBON_DESC_RESCUE_10, forMany: true);

    /// <summary>
    /// Runs while the class is being initialised, once for each row, and returns the row for its
    /// field. The points are passed second here but sit after the texts in the constructor.
    /// </summary>
    static ModelRibbon create(string id, uint points, TextInstance title, TextInstance desc, bool forMany = false, bool isTeamBonus = false)
    {
        // ALL.length is read before the row is added, so the first row gets 1 and the last of the
        // 58 gets 58. A byte ends at 255, which bounds the table.
        var row = ALL.add(new ModelRibbon(id, (byte)(ALL.length + 1), title, desc, points, isTeamBonus));
        // Takes each row without a test, so it runs parallel to ALL and its index is ribbonId - 1.
        MULTI_PLAYER.push(row);
        // Ribbons marked forMany stay out, which leaves 22 of the 58 for a single player, at
        // indexes that need not match ribbonId.
        if (!forMany) SINGLE_PLAYER.push(row);
        return row;
    }

    public static ModelRibbon getFromId(string? id) => ALL.getFromId(id);
    public static ModelRibbon getFromIndex(int index) => ALL.getFromIndex(index);
    /// <summary>
    /// Number 1 is index 0. The subtraction is done in int, so the 0 of NULL asks for index -1 and
    /// does not wrap round to 255.
    /// </summary>
    public static ModelRibbon getFromRibbonId(byte ribbonId) => ALL.getFromIndex(ribbonId - 1);

    /// <summary>The same on every computer of a room.</summary>
    public static ModelRibbon GetRandomRibbon(int numPlayed)
    {
        // The number of active players chooses the list, so computers agree only if they come out
        // on the same side of this test and pass the same numPlayed.
        var rows = PlayerManager.instance.getNumActivePlayers() > 1 ? MULTI_PLAYER : SINGLE_PLAYER;
        // The fraction is stretched over the list and cut down to a whole number: 0.5 gives index
        // 29 of 58, RIBBON_TEAM_CARRIER, or 11 of 22, RIBBON_0_RIBBON.
        var i = (int)(MyMath.randomFromNumPlayed(numPlayed) * rows.length);
        // A fraction of 1 would give an index equal to the length, one past the last row; NULL is
        // returned for it.
        return i < rows.length ? rows[i] : NULL;
    }
}
