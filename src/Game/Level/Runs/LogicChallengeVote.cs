using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Offers three songs of the run and plays the one that wins. Until there is a screen to vote on, chance decides.</summary>
public class LogicChallengeVote(ActorChallengeLevelLogic director) : ActorComponent
{
    const int SONGS = 3;

    public readonly ActorChallengeLevelLogic actorChallengeGame = director;
    public bool m_IsVoting;
    public ModelStoryCheckpoint CurrentSongVote1 = Level.NULL, CurrentSongVote2 = Level.NULL, CurrentSongVote3 = Level.NULL, WinningSong = Level.NULL;

    public virtual void startVote()
    {
        m_IsVoting = true;
        WinningSong = Level.NULL;
        actorChallengeGame.ResetChallengeSeed();
        PickVoteSongs();
        registerVotes();
    }

    public virtual void PickVoteSongs()
    {
        actorChallengeGame.drawSongs(SONGS);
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

    public virtual void registerVotes() => pickWinner(Utils.pickRandomIn([CurrentSongVote1, CurrentSongVote2, CurrentSongVote3]));

    public virtual void pickWinner(ModelStoryCheckpoint song)
    {
        m_IsVoting = false;
        WinningSong = song;
        foreach (var offered in new[] { CurrentSongVote1, CurrentSongVote2, CurrentSongVote3 }) actorChallengeGame.RemoveSongFromSelection(offered);
        actorChallengeGame.logicChallengeStartLevel.startSong(song);
    }
}
