namespace Qvx.Game;

/// <summary>What lies in documents of its own. The map holds only places for it, named like the pictures.</summary>
public partial class LogicMapVolcan_Entry
{
    const string MOUNTAIN = "MOUNTAIN";

    static readonly string[] BACKGROUNDS =
    [
        "FX_VOLCAN_ENTRY_BG_01", "FX_VOLCAN_ENTRY_BG_02", "FX_VOLCAN_ENTRY_BG_03", "FX_VOLCAN_ENTRY_BG_04", "FX_VOLCAN_ENTRY_BG_05",
        "FX_VOLCAN_ENTRY_MOUNTAIN_01", "FX_VOLCAN_ENTRY_MOUNTAIN_02", "FX_VOLCAN_ENTRY_MOUNTAIN_03",
    ];

    public readonly List<GameEffect> allBG = [];
    MovieClip back = null!;

    public override void CreateMissingBG()
    {
        addBGFrom(clip);
        // the boat sails behind the map, but before this
        back = get("backMc");
        layers.container!.addChildAt(back, 0);
        addBGFrom(back);
    }

    /// <summary>By part of the name.</summary>
    void addBGFrom(MovieClip parent)
    {
        var places = new List<MovieClip>();
        for (var child = parent.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip place)
                places.Add(place);
        foreach (var place in places)
            foreach (var name in BACKGROUNDS)
                if (place.name.Contains(name, StringComparison.Ordinal))
                    allBG.Add(attach(place, name));
    }

    /// <summary>Mountains stand in their place; everything else stands before the isles.</summary>
    static GameEffect attach(MovieClip place, string name)
    {
        var row = ModelFlashAnimationEnum.getFromId(name);
        if (!name.Contains(MOUNTAIN, StringComparison.Ordinal)) return GameEffect.createFx(layers.ammoVisual, row, place.x, place.y);
        var picture = GameEffect.createFx(layers.backgroundVisual, row, 0, 0);
        picture.renderComponent!.animView.addChildOnNewParent(place);
        return picture;
    }
}
