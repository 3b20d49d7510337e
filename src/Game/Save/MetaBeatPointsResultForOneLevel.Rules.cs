/*
 * Adds and takes ribbons by rules that look at the group as well as at the single row. judgeGroup
 * first notes what each row has won alone, then applies the group rules, sets the achievements and
 * cuts the ribbons to the best. The note lets the group rules run again from the same start when a
 * friend's result arrives late. The other checks can be called by themselves and write straight
 * into the rows.
 */
using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Game;

/// <summary>What the group has won or lost, judged when the level is over.</summary>
public partial class MetaBeatPointsResultForOneLevel
{
    /// <summary>
    /// Counts the seats of PlayerManager, not the rows of this result.
    /// </summary>
    static int activeSlots => PlayerManager.instance.getNumActivePlayers();

    /// <summary>Some ribbons make others pointless.</summary>
    public void CheckVoidRibbon()
    {
        foreach (var row in listAll)
        {
            if (row.hasRibbon(RIBBON_NODASH)) row.removeRibbon(RIBBON_SLOW_POKE);
            if (row.hasRibbon(RIBBON_SOLE_SURVIVOR)) row.removeRibbon(RIBBON_TEAM_CARRIER);
            // Comes last, so a row with rank C that had both RIBBON_NODASH and RIBBON_SLOW_POKE
            // ends with neither.
            if (row.modelRank.isEquals(ModelRankEnum.RANK_C)) row.removeRibbon(RIBBON_NODASH);
        }
    }

    public void CheckNoRewindRibbon()
    {
        // Provisional: CheckAllRankARibbon takes it back when it gives RIBBON_DEAM_TEAM.
        if (activeSlots > 1 && RegisterManager.instance.numRewind < 1) AddRibbonToAllLocalPlayer(RIBBON_POWER_PLAY);
    }

    public void checkPlayingOnlineBonus(ModelArcadeGamePlayType playType)
    {
        if (!playType.isOnline()) return;
        var others = PlayerManager.instance.getNumOnlinePlayers();
        // Two others in a game without global matchmaking give TEAM_BONUS_PLAYING_2_FRIENDS; with
        // none the ribbon is null and nothing is added.
        var ribbon = playType.isGlobalMatchMaking()
            ? others > 0 ? TEAM_BONUS_PLAYING_STRANGERS : TEAM_BONUS_PLAY_ONLINE_END_UP_ALONE
            : others switch { 1 => TEAM_BONUS_PLAYING_1_FRIENDS, 2 => TEAM_BONUS_PLAYING_2_FRIENDS, 3 => TEAM_BONUS_PLAYING_3_FRIENDS, _ => null };
        if (ribbon != null) AddRibbonToAllLocalNotGuestPlayer(new MetaRibbon(ribbon, modelGameDiff));
    }

    /// <summary>The song is over, and each has been judged alone.</summary>
    public void judgeGroup(MetaBeatPointChallengeResult run)
    {
        foreach (var row in listAll) row.rememberWhatWasWonAlone();
        judgeTogether();
        // Before the sorting, which may drop RIBBON_NODASH from the best three.
        if (run.isChallenge() || run.isPlaylist()) CheckRankSAndNoDashAchievement();
        SortAllRibbons();
    }

    /// <summary>In this order: whoever came late has no rank that counts for the group.</summary>
    void judgeTogether()
    {
        CheckRibbonsAmongFriends();
        CheckLateToPartyRibbon();
        CheckAllRankARibbon();
    }

    public void CheckAllRankARibbon()
    {
        // Empty rows do not spoil it: A, S and two empty rows pass, A and C do not.
        if (activeSlots < 2 || !listAll.All(row => row.isNull() || row.modelRank.isHigherOrEqual(ModelRankEnum.RANK_A))) return;
        AddRibbonToAllPlayer(RIBBON_DEAM_TEAM);
        RemoveRibbonToAllPlayer(RIBBON_POWER_PLAY);
    }

    public void CheckRankSAndNoDashAchievement()
    {
        var profile = MetaGameProgress.instance.metaPlayerProfile;
        foreach (var row in listAll)
        {
            if (!row.isLocalSlot() || !row.hasRibbon(RIBBON_NODASH)) continue;
            profile.hasCompleted1TrackWithoutDashing = true;
            if (row.modelRank.isRankS()) profile.hasFinishedRankSWithoutDash = true;
        }
    }

    /// <summary>Whoever came late wins nothing else, and the rank for the rest of a song counts for nobody.</summary>
    public void CheckLateToPartyRibbon()
    {
        foreach (var row in listAll)
        {
            if (!row.hasRibbon(RIBBON_LATE_TO_THE_PARTY)) continue;
            row.listRibbons.RemoveAll(won => !won.modelRibbon.isEquals(RIBBON_LATE_TO_THE_PARTY));
            // Cleared first, since setRankAndDifficulty would let an S stand against the C.
            row.modelRank = ModelRankEnum.NULL;
            row.setRankAndDifficulty(ModelRankEnum.RANK_C, modelGameDiff);
        }
    }

    public void CheckZeroRibbon()
    {
        // The rank ribbon is not in the list before it is baked, so a player with nothing but a
        // rank gets this one.
        foreach (var row in listAll)
            if (row.isLocalSlot() && !row.hasAnyRibbon())
                row.addRibbon(new MetaRibbon(RIBBON_0_RIBBON, modelGameDiff));
    }

    public void SortAllRibbons() => Array.ForEach(listAll, row => row.sortRibbons());

    /// <summary>The rank counts like a ribbon.</summary>
    public void bakeSameRibbonInTeamBonus() => Array.ForEach(listAll, row => row.addRibbon(row.metaRibbonRank));
}
