namespace Qvx.Game;

/// <summary>What stands behind the isles lies in documents of its own. The map holds only places for it, named like the pictures.</summary>
public partial class LogicMapParadise
{
    const int LAST_CHECK = 32;

    static readonly string[] BACKGROUNDS =
    [
        "FX_PARADISE_BG_01", "FX_PARADISE_BG_02", "FX_PARADISE_BG_03", "FX_PARADISE_BG_04", "FX_PARADISE_BG_05", "FX_PARADISE_BG_06",
        "FX_PARADISE_BG_07", "FX_PARADISE_BG_08", "FX_PARADISE_BG_TOPCAVERN", "FX_PARADISE_MOUNTAIN_BOSSES", "FX_PARADISE_MOUNTAIN_FALAISE",
        "FX_PARADISE_MOUNTAIN_FOREST_01", "FX_PARADISE_MOUNTAIN_FOREST_02", "FX_PARADISE_MOUNTAIN_FOREST_03", "FX_PARADISE_MOUNTAIN_FOREST_04",
        "FX_PARADISE_MOUNTAIN_FOREST_05", "FX_PARADISE_MOUNTAIN_FOREST_06", "FX_PARADISE_MOUNTAIN_FORESTTREE",
        "FX_PARADISE_MOUNTAIN_PATCHCAVERN_01", "FX_PARADISE_SUN", "FX_PARADISE_SUN_SCARED",
    ];

    public readonly List<GameEffect> allBG = [];

    public override void CreateMissingBG()
    {
        // whatever flies behind the isles flies before it
        back = get("backMc");
        AddBGFromMC(back, layers.backgroundVisual);
        layers.container!.addChildAt(back, 0);
        night = back.getChildByName("nightMc")!;
        AddBGFromMC(clip, layers.backgroundVisual);
        AddBGFromMC(getLvlNodeVisual("Cavern"), layers.backFxVisual);
        var opening = getLvlNodeVisual("anim_OpenParadise");
        foreach (var scene in new[] { opening, getLvlNodeVisual("animBrokeTree") })
        {
            AddBGFromMC(scene, layers.backgroundVisual);
            AddBGFromCheck(scene);
        }
        AddBGFromMC(getLvlNodeVisual("animParadiseTreeBGRightMc"), layers.backgroundVisual);
        foreach (var sun in new[] { "animSunWakeUpTree", "animSunWakeUpTree>animSunIdle" })
            foreach (var part in childrenOf(opening?.getChildByPath(sun) as MovieClip))
                addBGToMovieClip(part);
    }

    static List<MovieClip> childrenOf(MovieClip? parent)
    {
        var children = new List<MovieClip>();
        for (var child = parent?.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip part)
                children.Add(part);
        return children;
    }

    /// <summary>By part of the name: a place may get two pictures.</summary>
    void AddBGFromMC(MovieClip? parent, DisplayObjectContainer layer)
    {
        foreach (var place in childrenOf(parent))
            foreach (var name in BACKGROUNDS)
                if (place.name.Contains(name, StringComparison.Ordinal))
                    attach(place, name, layer);
    }

    /// <summary>By the whole name.</summary>
    void addBGToMovieClip(MovieClip place)
    {
        if (Array.IndexOf(BACKGROUNDS, place.name) >= 0) attach(place, place.name, layers.backgroundVisual);
    }

    void AddBGFromCheck(MovieClip? parent)
    {
        for (var i = 0; i <= LAST_CHECK; i++)
            foreach (var place in childrenOf(parent?.getChildByName("check_" + i) as MovieClip))
                addBGToMovieClip(place);
    }

    void attach(MovieClip place, string name, DisplayObjectContainer layer)
    {
        var picture = GameEffect.createFx(layer, ModelFlashAnimationEnum.getFromId(name), 0, 0);
        picture.renderComponent!.animView.addChildOnNewParent(place);
        allBG.Add(picture);
    }
}
