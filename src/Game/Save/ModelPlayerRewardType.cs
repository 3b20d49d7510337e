/*
 * Sorts players into local guest, local player and online player, and tells where their beat
 * points go. A guest's go to bank and account, a local player's to the account alone, and for an
 * online player both questions are answered no.
 */
namespace Qvx.Game;

/// <summary>How the beat points of a player are credited.</summary>
public class ModelPlayerRewardType(string id) : ModelBase(id)
{
    public bool hasToApplyBPToBankAndAccount() => isLocalGuest();
    public bool hasToApplyBPToAccountOnly() => isEquals(ModelPlayerRewardTypeEnum.LOCAL_PLAYER);
    public bool isLocalGuest() => isEquals(ModelPlayerRewardTypeEnum.LOCAL_PLAYER_GUEST);
    public bool isOnline() => isEquals(ModelPlayerRewardTypeEnum.ONLINE_PLAYER);
}

public static class ModelPlayerRewardTypeEnum
{
    public static readonly ModelPlayerRewardType NULL = new("");
    /// <summary>
    /// Set before the rows, which are added to it in textual order.
    /// </summary>
    public static readonly Catalogue<ModelPlayerRewardType> ALL = new(NULL);

    public static readonly ModelPlayerRewardType
        LOCAL_PLAYER_GUEST = ALL.add(new ModelPlayerRewardType("localPlayerGuest")),
        LOCAL_PLAYER = ALL.add(new ModelPlayerRewardType("localPlayer")),
        ONLINE_PLAYER = ALL.add(new ModelPlayerRewardType("onlinePlayer"));

    public static ModelPlayerRewardType getFromId(string? id) => ALL.getFromId(id);
    public static ModelPlayerRewardType getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
