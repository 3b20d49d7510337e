/*
 * Names two kinds of reward, local and online, without a catalogue.
 */
namespace Qvx.Game;

public class ModelRewardType(string id) : ModelBase(id);

public static class ModelRewardTypeEnum
{
    public static readonly ModelRewardType NULL = new(""), LOCAL_PLAYER = new("localPlayer"), ONLINE_PLAYER = new("onlinePlayer");
}
