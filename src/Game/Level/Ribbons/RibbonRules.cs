/*
 * Builds the rules that judge one player in a song. The two tables hold functions, not rules,
 * because a rule carries its own counts and belongs to one player. StoryJudge calls
 * addAmongFriends for its seats at the first moment that is not a return, with its own scene
 * already in place: Ribbon_Supervisor, for one, reads the number of players while it is
 * constructed.
 */
namespace Qvx.Game;

/// <summary>The rules by which every player is judged.</summary>
public static class RibbonRules
{
    /// <summary>
    /// Ribbon_RescueFriend looks up its ribbon by number, so ids from ribbon_Rescue1 to
    /// ribbon_Rescue10 are needed.
    /// </summary>
    const int RESCUES = 10;

    static readonly Func<ModelPlayer, RibbonBase>[] OWN_PLAY =
    [
        player => new Ribbon_NoDash(player),
        player => new Ribbon_NoDamage(player),
        player => new Ribbon_NoDeath(player),
        player => new Ribbon_RankB(player),
        player => new Ribbon_DontStop(player),
        player => new Ribbon_SpeedKing(player),
        player => new Ribbon_ComeGetMe(player),
        player => new Ribbon_OnTheEdge(player),
        player => new Ribbon_DangerZone(player),
        player => new Ribbon_SlowPoke(player),
        player => new Ribbon_BadGameDesign(player),
        player => new Ribbon_DeathWish(player),
        player => new Ribbon_WaitWhat(player),
    ];

    static readonly Func<ModelPlayer, RibbonBase>[] AMONG_FRIENDS =
    [
        player => new Ribbon_BFF(player),
        player => new Ribbon_NeverSayDie(player),
        player => new Ribbon_SoleSurvivor(player),
        player => new Ribbon_NoShapeLeftBehind(player),
        player => new Ribbon_MyTurn(player),
        player => new Ribbon_StrongFinish(player),
        player => new Ribbon_IGotYourBack(player),
        player => new Ribbon_Fearless(player),
        player => new Ribbon_TeamCarrier(player),
        player => new Ribbon_First(player),
        player => new Ribbon_CloseShave(player),
        player => new Ribbon_HuhGuys(player),
        player => new Ribbon_Sacrifice(player),
        player => new Ribbon_DeadWeight(player),
        player => new Ribbon_OneMoreTime(player),
        player => new Ribbon_FirstDeath(player),
        player => new Ribbon_Supervisor(player),
        player => new Ribbon_CompleteDeadAlone(player),
        player => new Ribbon_SavedByTheBell(player),
        player => new Ribbon_AwCmon(player),
    ];

    /// <summary>For these it is enough to know the player alone.</summary>
    public static void addOwnPlay(List<RibbonBase> rules, ModelPlayer player)
    {
        // Adds without clearing, so one list can hold the rules of several players; isOwn tells
        // them apart.
        foreach (var create in OWN_PLAY) rules.Add(create(player));
    }

    /// <summary>
    /// Adds 30 rules for a player, 20 from the table and 10 for rescues; in a boss battle 28.
    /// </summary>
    public static void addAmongFriends(List<RibbonBase> rules, ModelPlayer player, bool isBossBattle)
    {
        foreach (var create in AMONG_FRIENDS)
        {
            var rule = create(player);
            // a boss has few checkpoints, or none
            if (!isBossBattle || rule is not (Ribbon_NeverSayDie or Ribbon_Supervisor)) rules.Add(rule);
        }
        // Only the rule for 10 stays won beyond its number: 12 rescues leave that one won and 1 to
        // 9 lost.
        for (var rescues = 1; rescues <= RESCUES; rescues++) rules.Add(new Ribbon_RescueFriend(player, rescues, rescues == RESCUES));
    }
}
