namespace Qvx.Game;

/// <summary>The rules by which every player is judged, in order.</summary>
public static class RibbonRules
{
    const int RESCUES = 10;

    static readonly Func<Hero, RibbonBase>[] ALL =
    [
        hero => new Ribbon_NoDash(hero),
        hero => new Ribbon_NoDamage(hero),
        hero => new Ribbon_NoDeath(hero),
        hero => new Ribbon_RankB(hero),
        hero => new Ribbon_DontStop(hero),
        hero => new Ribbon_SpeedKing(hero),
        hero => new Ribbon_ComeGetMe(hero),
        hero => new Ribbon_OnTheEdge(hero),
        hero => new Ribbon_BFF(hero),
        hero => new Ribbon_NeverSayDie(hero),
        hero => new Ribbon_SoleSurvivor(hero),
        hero => new Ribbon_NoShapeLeftBehind(hero),
        hero => new Ribbon_DangerZone(hero),
        hero => new Ribbon_MyTurn(hero),
        hero => new Ribbon_StrongFinish(hero),
        hero => new Ribbon_IGotYourBack(hero),
        hero => new Ribbon_Fearless(hero),
        hero => new Ribbon_TeamCarrier(hero),
        hero => new Ribbon_SlowPoke(hero),
        hero => new Ribbon_First(hero),
        hero => new Ribbon_CloseShave(hero),
        hero => new Ribbon_HuhGuys(hero),
        hero => new Ribbon_Sacrifice(hero),
        hero => new Ribbon_DeadWeight(hero),
        hero => new Ribbon_OneMoreTime(hero),
        hero => new Ribbon_FirstDeath(hero),
        hero => new Ribbon_BadGameDesign(hero),
        hero => new Ribbon_DeathWish(hero),
        hero => new Ribbon_Supervisor(hero),
        hero => new Ribbon_CompleteDeadAlone(hero),
        hero => new Ribbon_SavedByTheBell(hero),
        hero => new Ribbon_AwCmon(hero),
        hero => new Ribbon_WaitWhat(hero),
    ];

    public static void addAll(List<RibbonBase> rules, Hero hero, bool isBossBattle)
    {
        foreach (var create in ALL)
        {
            var rule = create(hero);
            // a boss has few checkpoints, or none
            if (!isBossBattle || rule is not (Ribbon_NeverSayDie or Ribbon_Supervisor)) rules.Add(rule);
        }
        for (var rescues = 1; rescues <= RESCUES; rescues++) rules.Add(new Ribbon_RescueFriend(hero, rescues, rescues == RESCUES));
    }
}
