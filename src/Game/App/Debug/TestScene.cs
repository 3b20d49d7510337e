/*
 * Shows the paradise backgrounds inside the clip FX_EXPERIMENT_1, with a camera that follows a
 * marker in its cavern. Loading runs as a chain: start asks for the experiment's bundle, its
 * callback asks for those of the paradise map, and the callback of that builds the scene.
 * startExperiment then fills the places through AddBGFromMC, which keeps its pictures in allBG for
 * destroy.
 */
namespace Qvx.Game;

/// <summary>The backgrounds of paradise in a clip of their own: how they stand together, without a map around them.</summary>
public class TestScene : GameScene
{
    const uint NIGHT = 0x0A0F10;

    /// <summary>
    /// Each entry is both the id of an animation and the text looked for in the names of the
    /// places, so it has to fit both.
    /// </summary>
    static readonly string[] BACKGROUNDS =
    [
        "FX_PARADISE_BG_01", "FX_PARADISE_BG_02", "FX_PARADISE_BG_03", "FX_PARADISE_BG_04", "FX_PARADISE_BG_05", "FX_PARADISE_BG_06",
        "FX_PARADISE_BG_07", "FX_PARADISE_BG_08", "FX_PARADISE_BG_TOPCAVERN", "FX_PARADISE_MOUNTAIN_BOSSES", "FX_PARADISE_MOUNTAIN_FALAISE",
        "FX_PARADISE_MOUNTAIN_FOREST_01", "FX_PARADISE_MOUNTAIN_FOREST_02", "FX_PARADISE_MOUNTAIN_FOREST_03", "FX_PARADISE_MOUNTAIN_FOREST_04",
        "FX_PARADISE_MOUNTAIN_FOREST_05", "FX_PARADISE_MOUNTAIN_FOREST_06", "FX_PARADISE_MOUNTAIN_FORESTTREE", "FX_PARADISE_MOUNTAIN_PATCHCAVERN_01",
        "FX_PARADISE_SUN",
    ];

    public readonly List<GameEffect> allBG = [];

    public override void start()
    {
        base.start();
        LogicLoadAllAssetOfModelFla.loadAllBundleAsync([ModelFlaEnum.QVX_INGAMEVISUALS_EXPERIMENTSOKNAR], new Callback(onExperimentLoaded));
    }

    void onExperimentLoaded() => LogicLoadAllAssetOfModelFla.loadAllBundleAsync(ModelMapEnum.MAP_PARADISE, new Callback(startExperiment));

    void startExperiment()
    {
        // The bundles arrive later, when the scene may already be gone; pictures made then would
        // come after destroy had emptied allBG.
        if (destroyed) return;
        var layers = CameraFlashContainers.instance;
        var experiment = GameEffect.createFx(layers.backFxVisual, ModelFlashAnimationEnum.FX_EXPERIMENT_1, 0, 0);
        var clip = experiment.renderComponent!.animView.anim!;
        var cavern = (MovieClip)clip.getChildByName("Cavern")!;
        experiment.addComponent(new LogicCamFollowMovieClip((MovieClip)cavern.getChildByName("camFollowMc")!));
        // Only direct children are searched, so the cavern, which lies inside the clip, needs a
        // call of its own.
        AddBGFromMC(clip, BACKGROUNDS, layers.backgroundVisual);
        AddBGFromMC(cavern, BACKGROUNDS, layers.backFxVisual);
        FxBackground.setBackGroundColor(NIGHT);
    }

    /// <summary>Each place in the clip gets the picture that its name names.</summary>
    public void AddBGFromMC(MovieClip clip, string[] names, DisplayObjectContainer container)
    {
        // A name only has to contain the entry: a place called FX_PARADISE_SUN_2 would get
        // FX_PARADISE_SUN. The search goes on after a hit, so a place that fits two entries gets
        // two pictures.
        for (var child = clip.firstChild; child != null; child = child.nextSibling)
            foreach (var name in names)
                if (child is MovieClip place && place.name.Contains(name, StringComparison.Ordinal))
                {
                    var picture = GameEffect.createFx(container, ModelFlashAnimationEnum.getFromId(name), 0, 0);
                    picture.renderComponent!.animView.addChildOnNewParent(place);
                    allBG.Add(picture);
                }
    }

    public override void destroy()
    {
        base.destroy();
        for (var i = allBG.Count - 1; i >= 0; i--) allBG[i].destroy();
        allBG.Clear();
    }
}
