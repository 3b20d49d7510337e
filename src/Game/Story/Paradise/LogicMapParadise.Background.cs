/*
 * Fills the empty places of the map with pictures, first in the far background and then in the map
 * and its scenes. The background clip leaves the map clip for the bottom of the shared container,
 * so hideAll and destroy have to deal with it separately. The night clip found here is the one
 * that buildAnimations hands to logicBG.
 */
namespace Qvx.Game;

/// <summary>What stands behind the isles lies in documents of its own. The map holds only places for it, named like the pictures.</summary>
public partial class LogicMapParadise
{
    /// <summary>
    /// The last number tried, so check_0 to check_32, 33 names in each scene; a name without a
    /// movie clip passes null on.
    /// </summary>
    const int LAST_CHECK = 32;

    static readonly string[] BACKGROUNDS =
    [
        "FX_PARADISE_BG_01", "FX_PARADISE_BG_02", "FX_PARADISE_BG_03", "FX_PARADISE_BG_04", "FX_PARADISE_BG_05", "FX_PARADISE_BG_06",
        "FX_PARADISE_BG_07", "FX_PARADISE_BG_08", "FX_PARADISE_BG_TOPCAVERN", "FX_PARADISE_MOUNTAIN_BOSSES", "FX_PARADISE_MOUNTAIN_FALAISE",
        "FX_PARADISE_MOUNTAIN_FOREST_01", "FX_PARADISE_MOUNTAIN_FOREST_02", "FX_PARADISE_MOUNTAIN_FOREST_03", "FX_PARADISE_MOUNTAIN_FOREST_04",
        "FX_PARADISE_MOUNTAIN_FOREST_05", "FX_PARADISE_MOUNTAIN_FOREST_06", "FX_PARADISE_MOUNTAIN_FORESTTREE",
        "FX_PARADISE_MOUNTAIN_PATCHCAVERN_01", "FX_PARADISE_SUN", "FX_PARADISE_SUN_SCARED",
    ];

    public override void CreateMissingBG()
    {
        // whatever flies behind the isles flies before it
        back = get("backMc");
        addPictures(back, BACKGROUNDS);
        layers.container!.addChildAt(back, 0);
        night = back.getChildByName("nightMc")!;
        addPictures(clip, BACKGROUNDS);
        foreach (var places in new[] { "Cavern", "anim_OpenParadise", "animBrokeTree", "animParadiseTreeBGRightMc" }) addPictures(get(places), BACKGROUNDS);
        foreach (var scene in new[] { "anim_OpenParadise", "animBrokeTree" })
            for (var i = 0; i <= LAST_CHECK; i++) addPictures(get(scene).getChildByName("check_" + i) as MovieClip, BACKGROUNDS, isWhole: true);
        // The second path reads anim_OpenParadise>animSunWakeUpTree>animSunIdle, a clip inside the
        // first.
        foreach (var sun in new[] { "animSunWakeUpTree", "animSunWakeUpTree>animSunIdle" })
            addPictures(get("anim_OpenParadise>" + sun), BACKGROUNDS, isWhole: true);
    }
}
