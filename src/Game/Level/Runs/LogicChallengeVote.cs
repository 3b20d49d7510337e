/*
 * Runs the vote for the next song of a challenge. startVote resets the seed, draws three songs and
 * opens the screen; heroes vote by where they stand. registerVotes counts them per song id,
 * SelectVoteWinner finds the highest count, and pickWinner closes the vote and starts loading the
 * song. The isHeroInSpot test underlies all counting.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Offers three songs of the run, each in a third of the screen, and plays the one on which most heroes stand.</summary>
public class LogicChallengeVote(ActorChallengeLevelLogic director) : ActorComponent
{
    const int SONGS = 3;
    /// <summary>
    /// Half the height of a third, so a spot reaches from its centre to both its borders.
    /// </summary>
    const float SPOT = ResolutionManager.FLASH_HEIGHT / 3 * 0.5f;

    public readonly ActorChallengeLevelLogic actorChallengeGame = director;
    public bool m_IsVoting;
    public UI_VoteSongs? voteUI;
    /// <summary>The last ones that were counted: a song's id for each.</summary>
    public List<string> votes = [];
    public ModelStoryCheckpoint CurrentSongVote1 = Level.NULL, CurrentSongVote2 = Level.NULL, CurrentSongVote3 = Level.NULL, WinningSong = Level.NULL;

    public virtual void startVote()
    {
        m_IsVoting = true;
        WinningSong = Level.NULL;
        // The seed is reset before the songs are drawn, since GetRandomIndex of the director makes
        // the draw.
        actorChallengeGame.ResetChallengeSeed();
        PickVoteSongs();
        showVoteUI();
    }

    public void showVoteUI() => voteUI = new UI_VoteSongs(actorChallengeGame);

    public virtual void PickVoteSongs()
    {
        actorChallengeGame.drawSongs(SONGS);
        // A copy, from which each take removes its song, so no list entry is offered twice and the
        // director's own list stays whole until pickWinner. With A, B, C, D and the indices 2, 0,
        // 1 the offer is C, A, D. Fewer than three songs would make take fail.
        List<ModelStoryCheckpoint> left = [.. actorChallengeGame.allChallengesSongs];
        (CurrentSongVote1, CurrentSongVote2, CurrentSongVote3) = (take(), take(), take());

        ModelStoryCheckpoint take()
        {
            var i = actorChallengeGame.GetRandomIndex(left.Count);
            var song = left[i];
            left.RemoveAt(i);
            return song;
        }
    }

    public ModelStoryCheckpoint[] songs => [CurrentSongVote1, CurrentSongVote2, CurrentSongVote3];

    /// <summary>1 to 3 from the top, 0 for any other.</summary>
    public int GetSongIndex(ModelStoryCheckpoint song) => Array.FindIndex(songs, song.isEquals) + 1;
    /// <summary>
    /// Centre of a third: for a height H, index 1 gives H/6, 2 gives H/2 and 3 gives 5H/6. Index 0,
    /// a song not on offer, lands at -H/6, above the screen.
    /// </summary>
    public static float getYOfSpot(int index) => (index - 1) * 2 * (ResolutionManager.FLASH_HEIGHT / 6) + ResolutionManager.FLASH_HEIGHT / 6;
    /// <summary>
    /// Measured from the top of the view, which is why isHeroInSpot takes the camera's y off the
    /// hero's.
    /// </summary>
    public float getYOfModelSong(ModelStoryCheckpoint song) => getYOfSpot(GetSongIndex(song));

    /// <summary>Whoever stands on a border votes for both.</summary>
    public virtual bool isHeroInSpot(Hero? hero, ModelStoryCheckpoint song) =>
        hero is { destroyed: false } && MathF.Abs(getYOfModelSong(song) - (hero.py - CameraFlash.mainCamera.boundsFOV.y)) <= SPOT;

    public virtual int getNumVoteInSpot(ModelStoryCheckpoint song)
    {
        var votes = 0;
        foreach (var hero in heroes)
            if (isHeroInSpot(hero as Hero, song)) votes++;
        return votes;
    }

    static List<Actor> heroes => GameScene.instance.heroManager.actorList;
    public virtual bool isAtLeastOneHeroInSpot(ModelStoryCheckpoint song) => getNumVoteInSpot(song) > 0;
    /// <summary>
    /// More than half of the heroes in the list: 2 of 2, 2 of 3, 3 of 4.
    /// </summary>
    public virtual bool isMajorityInSpot(ModelStoryCheckpoint song) => getNumVoteInSpot(song) >= heroes.Count / 2 + 1;
    public bool isFirstLocalPlayerInSpot(ModelStoryCheckpoint song) =>
        isHeroInSpot(Hero.getHeroFromModelPlayer(PlayerManager.instance.GetFirstLocalPlayer()?.modelPlayer ?? ModelPlayerEnum.NULL), song);

    /// <summary>
    /// Two heroes on A and one on C give [A, A, C], which ConsolidateVotes turns into A: 2, C: 1. A
    /// song without votes is missing from the table and counts as 0.
    /// </summary>
    public List<string> getArrayOfVote() => [.. songs.SelectMany(song => Enumerable.Repeat(song.id!, getNumVoteInSpot(song)))];
    public static Dictionary<string, int> ConsolidateVotes(List<string> votes) => votes.CountBy(id => id).ToDictionary();

    public virtual void registerVotes()
    {
        votes = getArrayOfVote();
        SelectVoteWinner(ConsolidateVotes(votes));
    }

    /// <summary>Only what is on offer counts. Chance decides between equals, also when nobody stands anywhere.</summary>
    public void SelectVoteWinner(Dictionary<string, int> table)
    {
        // With A: 2 and C: 2 the most is 2, and chance picks between A and C. With an empty table
        // the most is 0 and all three songs are in the draw.
        var most = songs.Max(count);
        pickWinner(Utils.pickRandomIn([.. songs.Where(song => count(song) == most)]));

        int count(ModelStoryCheckpoint song) => table.GetValueOrDefault(song.id!);
    }

    public virtual void pickWinner(ModelStoryCheckpoint song)
    {
        m_IsVoting = false;
        WinningSong = song;
        // The two losers leave the selection as well, not just the winner.
        foreach (var offered in songs) actorChallengeGame.RemoveSongFromSelection(offered);
        actorChallengeGame.logicChallengeStartLevel.startSong(song);
        voteUI?.showWinner(song);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (voteUI is { destroyed: false } screen)
        {
            // Cleared first, so that tearing down the vote does not set off what normally follows
            // the closing of the screen.
            screen.callbackOnClose = null;
            screen.destroy();
        }
        UIBase.manager.destroyAll<UI_VoteTuto>();
    }
}
