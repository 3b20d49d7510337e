namespace Qvx.Game;

/// <summary>What lies in documents of its own.</summary>
public partial class LogicMapVolcan_Entry
{
    static readonly string[] BACKGROUNDS =
        ["FX_VOLCAN_ENTRY_BG_01", "FX_VOLCAN_ENTRY_BG_02", "FX_VOLCAN_ENTRY_BG_03", "FX_VOLCAN_ENTRY_BG_04", "FX_VOLCAN_ENTRY_BG_05"];
    static readonly string[] MOUNTAINS = ["FX_VOLCAN_ENTRY_MOUNTAIN_01", "FX_VOLCAN_ENTRY_MOUNTAIN_02", "FX_VOLCAN_ENTRY_MOUNTAIN_03"];

    MovieClip back = null!;

    public override void CreateMissingBG()
    {
        // the boat sails behind the map, but before this
        back = get("backMc");
        foreach (var places in new[] { clip, back })
        {
            // mountains stand in their place, everything else before the isles
            addPictures(places, MOUNTAINS);
            addPictures(places, BACKGROUNDS, layers.ammoVisual);
        }
        layers.container!.addChildAt(back, 0);
    }
}
