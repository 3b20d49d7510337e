/*
 * Defines the game modes as shared rows and lets a mode be asked which one it is. The tests in
 * ModelTypeOfGame compare it with the rows that ModelTypeOfGameEnum enters in ALL; PARTY and
 * PLAYLIST have no test of their own. Ids are matched with exact case, so storyMode is found but
 * StoryMode gives NULL.
 */
namespace Qvx.Game;

/// <summary>The kind of game that is being played.</summary>
public class ModelTypeOfGame(string pId) : ModelBase(pId)
{
    public bool isStoryMode() => isEquals(ModelTypeOfGameEnum.STORY);
    public bool isChallengeMode() => isEquals(ModelTypeOfGameEnum.CHALLENGE);
    public bool isPromoEvent() => isEquals(ModelTypeOfGameEnum.PROMO);
    public bool isOnline() => isEquals(ModelTypeOfGameEnum.ONLINE);
}

public static class ModelTypeOfGameEnum
{
    public static readonly ModelTypeOfGame NULL = new("");
    /// <summary>
    /// The modes below add themselves here during static initialisation, which runs in text order,
    /// so this line has to come first.
    /// </summary>
    public static readonly Catalogue<ModelTypeOfGame> ALL = new(NULL);

    public static readonly ModelTypeOfGame
        STORY = ALL.add(new ModelTypeOfGame("storyMode")),
        PARTY = ALL.add(new ModelTypeOfGame("PartyMode")),
        PLAYLIST = ALL.add(new ModelTypeOfGame("PlaylistMode")),
        CHALLENGE = ALL.add(new ModelTypeOfGame("ChallengeMode")),
        ONLINE = ALL.add(new ModelTypeOfGame("onlineMode")),
        PROMO = ALL.add(new ModelTypeOfGame("promoEvent"));

    public static ModelTypeOfGame getFromId(string? id) => ALL.getFromId(id);
    public static ModelTypeOfGame getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
