/*
 * Collects ribbon ids under each player's number, either one by one without repeats or as whole
 * lists.
 */
namespace Qvx.Game;

/// <summary>The numbers of the ribbons that each player has collected.</summary>
public class MetaChallengeResult
{
    public readonly Dictionary<int, List<byte>> collectedRibbons = [];

    public void CollectRibbon(ModelPlayer player, ModelRibbon ribbon)
    {
        if (!collectedRibbons.TryGetValue(player.playerId, out var ribbons)) collectedRibbons[player.playerId] = ribbons = [];
        if (!ribbons.Contains(ribbon.ribbonId)) ribbons.Add(ribbon.ribbonId);
    }

    public void InjectRibbons(Dictionary<int, List<byte>> ribbonsDict)
    {
        // Replaces the player's list with the given one itself, so later CollectRibbon calls add
        // to the caller's list.
        foreach (var (playerId, ribbons) in ribbonsDict) collectedRibbons[playerId] = ribbons;
    }
}
