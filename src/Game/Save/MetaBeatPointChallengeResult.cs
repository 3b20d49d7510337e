/*
 * Holds the finished levels of a run in list and the level in play in pendingLvl. startRunNew or
 * startRunCopyLast sets up the run and opens a first level; completePendingLvl then moves the
 * level in play into list and opens the next, which counts on from it. Opening a level seats the
 * players by PlayerManager and asks modelGamePlay whether the run is online, so that field has to
 * be set first. Points in the level in play have no part in the run's total until it is completed.
 */
namespace Qvx.Game;

/// <summary>The result of a whole run: finished levels in order, and the one in play.</summary>
public class MetaBeatPointChallengeResult
{
    /// <summary>
    /// Also the modulus in updateSongPlayed: when 5 songs have been played, 5 % 3 = 2 levels of the
    /// current challenge lie behind, and pending levels are completed until list holds 2.
    /// </summary>
    public const int SONGS_OF_A_CHALLENGE = 3;

    public readonly List<MetaBeatPointsResultForOneLevel> list = [];
    public uint bpInBankWhenStarted;
    public MetaPlayList metaPlaylist = new();
    public ModelArcadeGamePlayType modelGamePlay = ModelArcadeGamePlayTypeEnum.NULL;
    public ModelGameDifficulty modelGameDiff = ModelGameDifficultyEnum.NORMAL;
    public MetaBeatPointsResultForOneLevel? pendingLvl;

    public void startRunNew(ModelArcadeGamePlayType playType)
    {
        var progress = MetaGameProgress.instance;
        list.Clear();
        metaPlaylist = progress.metaLocalMulti.metaPlaylist;
        bpInBankWhenStarted = progress.metaRewardAnimation.bpInBank;
        modelGameDiff = progress.modelGameDifficulty;
        modelGamePlay = playType;
        open(new MetaBeatPointsResultForOneLevel(modelGameDiff));
    }

    /// <summary>The same players try again; a lost challenge is remembered.</summary>
    public void startRunCopyLast(ModelArcadeGamePlayType playType)
    {
        // Taken before startRunNew, which puts a fresh level in pendingLvl.
        var last = pendingLvl;
        startRunNew(playType);
        if (last == null) return;
        pendingLvl!.copyLocalPlayerBPPointFrom(last);
        // The copied rows name the players of the last level, so they are matched with the present
        // seats once more.
        pendingLvl.setModelAccordingToPlayerManager(this);
        // Comes after the seating, because a row without a player takes no ribbon.
        if (last.hasGameOvered && isChallenge()) pendingLvl.addGameOverRibbon();
    }

    void open(MetaBeatPointsResultForOneLevel level)
    {
        pendingLvl = level;
        level.setModelAccordingToPlayerManager(this);
    }

    public void completePendingLvl()
    {
        pendingLvl!.setModelAccordingToPlayerManager(this);
        // Adds the rank ribbon to the points before the next level is made from them: a start of
        // 100, ribbons of 20 and a rank of 10 let the next level of a local run start at 130.
        addLevelComplete(pendingLvl);
        open(MetaBeatPointsResultForOneLevel.createFromAfterLevel(modelGameDiff, pendingLvl));
    }

    /// <summary>Two players have changed places.</summary>
    public void exchange(ModelPlayer one, ModelPlayer other)
    {
        // Append leaves list as it is and puts the pending level, which may be null, behind it for
        // this loop.
        foreach (var level in list.Append(pendingLvl)) level?.exchange(one, other);
    }

    /// <summary>What was won so far, as by coming late, does not count.</summary>
    public void restartLevel()
    {
        var again = new MetaBeatPointsResultForOneLevel(modelGameDiff);
        // Must come before open: the seating finds a player's starting points by the identity
        // copied here.
        again.copyLocalPlayerBPPointFrom(pendingLvl!);
        open(again);
    }

    /// <summary>Whoever enters a run under way has as many levels behind it as the others.</summary>
    public void updateSongPlayed(int numSongsPlayed)
    {
        while (list.Count < numSongsPlayed % SONGS_OF_A_CHALLENGE) completePendingLvl();
    }

    public void addLevelComplete(MetaBeatPointsResultForOneLevel level)
    {
        // The best three ribbons have been chosen by now, so the rank ribbon can be a fourth.
        level.bakeSameRibbonInTeamBonus();
        list.Add(level);
    }

    /// <summary>
    /// Its rows have no players: it raises the count of finished levels and earns nothing.
    /// </summary>
    public void addEmptyLevelComplete() => list.Add(new MetaBeatPointsResultForOneLevel(ModelGameDifficultyEnum.NORMAL));

    /// <summary>A party earns nothing but fun.</summary>
    public void applyXpToProgress()
    {
        if (!modelGamePlay.isPartyMode()) list.ForEach(level => level.applyAllBPToProgress());
    }

    public int getNumCompleted() => list.Count;
    /// <summary>
    /// Counted from zero, the index of the level in play equals the number of finished ones.
    /// </summary>
    public int getLevelIndex() => list.Count;
    /// <summary>
    /// Also true before any level is finished.
    /// </summary>
    public bool isOnlyFirstLvlCompleted() => list.Count < 2;
    public bool hasExactlyXLevelCompleted(int n) => list.Count == n;
    public MetaBeatPointsResultForOneLevel? getLast() => list.Count == 0 ? null : list[^1];
    public MetaBeatPointsResultForOneLevel? getPendingLvl() => pendingLvl;
    public bool isChallenge() => modelGamePlay.isChallenge();
    public bool isPlaylist() => modelGamePlay.isPlaylist();
    public bool isOnlineMultiplayer() => modelGamePlay.isOnline();
    public bool canSkipResult() => !isOnlineMultiplayer();
    public bool isAllLevelsComplete() => list.Count >= (isChallenge() ? SONGS_OF_A_CHALLENGE : metaPlaylist.getNumSongs());
    public bool isPlaylistOf10Songs() => isPlaylist() && metaPlaylist.getNumSongs() > 9;
    public bool isInPlaylist(ModelStoryCheckpoint song) => metaPlaylist.contains(song);

    /// <summary>
    /// Songs without a boss pass at once; one boss song missing from the playlist makes it false.
    /// </summary>
    public bool isPlaylistOfAllStoryBosses() =>
        isPlaylist() && ModelStoryCheckpointEnum.ALL_MULTI.toArray().All(song => !song.isStoryModeBoss() || isInPlaylist(song));

    public ModelSoundTrack getModelSoundtrackOfIndex(int i) => metaPlaylist.getSongAt(i).modelSoundTrack;
    public ModelSoundTrack getNextSoundtrack() => getModelSoundtrackOfIndex(getNumCompleted());
    public uint getBpTotalRun() => (uint)list.Sum(level => level.getBPTotal());

    public bool hasAtLeastOneLocalPlayerCompleteChallengeWithRankAOrMore() =>
        getAllLocalModelPlayer().Exists(hasPlayerCompletedChallengeWithRankAOrMore);

    /// <summary>
    /// A player needs a row that is not online in each finished level; one who missed a level is
    /// left out.
    /// </summary>
    public List<ModelPlayer> getAllLocalModelPlayer() =>
        [.. ModelPlayerEnum.ALL.toArray().Where(player => list.TrueForAll(level => level.getMetaFromPlayer(player) is { } row
            && !row.modelPlayerRewardType.isOnline()))];

    /// <summary>
    /// The pending level counts too, so the answer is false when there is none or its rank is still
    /// the C it began with.
    /// </summary>
    public bool hasPlayerCompletedChallengeWithRankAOrMore(ModelPlayer player) =>
        list.Append(pendingLvl).All(level => level?.getMetaFromPlayer(player) is { } row && row.modelRank.isHigherOrEqual(ModelRankEnum.RANK_A));

    /// <summary>Three levels with every ribbon there is, to lay out the result screens.</summary>
    public static MetaBeatPointChallengeResult DEBUG_createEveryRibbon()
    {
        var run = new MetaBeatPointChallengeResult { bpInBankWhenStarted = 499, modelGamePlay = ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL };
        for (var i = 0; i < SONGS_OF_A_CHALLENGE; i++)
        {
            // Needs somebody in the first seat, or the ribbons below find no row. In the first
            // round getLast gives null and an unlinked level is made.
            run.open(MetaBeatPointsResultForOneLevel.createFromAfterLevel(run.modelGameDiff, run.getLast()));
            foreach (var ribbon in ModelRibbonEnum.ALL) run.pendingLvl!.addRibbonToPlayer(ModelPlayerEnum.PLAYER_1, ribbon);
            run.addLevelComplete(run.pendingLvl!);
        }
        return run;
    }
}
