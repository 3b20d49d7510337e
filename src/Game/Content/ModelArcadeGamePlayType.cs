/*
 * Names the kinds of run and answers questions about them. The questions compare a row with the
 * fixed rows of the catalogue, and the broader ones build on the narrower: isChallenge asks
 * isOnline, which asks for the single kinds. A new kind thus answers no to them until it is added
 * there.
 */
using static Qvx.Game.ModelArcadeGamePlayTypeEnum;

namespace Qvx.Game;

/// <summary>The kind of run in which songs are played outside the story.</summary>
public class ModelArcadeGamePlayType(string pId) : ModelBase(pId)
{
    public bool isChallenge() => isOnline() || isEquals(CHALLENGE_LOCAL);
    /// <summary>
    /// Local wireless counts as online too; of the challenges only CHALLENGE_LOCAL does not.
    /// </summary>
    public bool isOnline() => isGlobalMatchMaking() || isFriends() || isLocalWireless() || isEquals(CHALLENGE_COMMUNITY);
    public bool isGlobalMatchMaking() => isEquals(CHALLENGE_ONLINE);
    public bool isFriends() => isEquals(CHALLENGE_FRIENDS_PRIVATE);
    public bool isLocalWireless() => isEquals(CHALLENGE_LOCAL_WIRELESS);
    public bool isPlaylist() => isEquals(PLAYLIST);
    public bool isPartyMode() => isEquals(PARTY_MODE);
    public bool isStoryMode() => isEquals(STORY_MODE);
}

public static class ModelArcadeGamePlayTypeEnum
{
    public static readonly ModelArcadeGamePlayType NULL = new("");
    /// <summary>
    /// Must stand below NULL and above the rows, since static fields are set in the order written.
    /// </summary>
    public static readonly Catalogue<ModelArcadeGamePlayType> ALL = new(NULL);

    public static readonly ModelArcadeGamePlayType
        CHALLENGE_LOCAL = ALL.add(new ModelArcadeGamePlayType("challengeLocal")),
        CHALLENGE_ONLINE = ALL.add(new ModelArcadeGamePlayType("challengeOnline")),
        CHALLENGE_FRIENDS_PRIVATE = ALL.add(new ModelArcadeGamePlayType("challengeFriendsPrivate")),
        CHALLENGE_COMMUNITY = ALL.add(new ModelArcadeGamePlayType("challengeCommunity")),
        CHALLENGE_LOCAL_WIRELESS = ALL.add(new ModelArcadeGamePlayType("challengeLocalWireless")),
        PLAYLIST = ALL.add(new ModelArcadeGamePlayType("playList")),
        PARTY_MODE = ALL.add(new ModelArcadeGamePlayType("partyMode")),
        STORY_MODE = ALL.add(new ModelArcadeGamePlayType("storyMode"));

    public static ModelArcadeGamePlayType getFromId(string? id) => ALL.getFromId(id);
    public static ModelArcadeGamePlayType getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
