/*
 * Lists the gallery's story pages: the tree, the storms and the kinds of debris. page gives each
 * an empty piece and useArt, which GalleryStand calls before it loads the scene. Make then starts
 * the effect itself, with the stand's own argument ignored, since these effects are not built from
 * the stand's helpers.
 */
namespace Qvx.Studio;

/// <summary>What happens at big moments of the story. None of it hurts.</summary>
static class GalleryStory
{
    static readonly ModelFla[] DOCUMENTS =
    [
        ModelFlaEnum.QVX_MAPPREPARADISE, ModelFlaEnum.QVX_MAPVOLCAN_ENTRY, ModelFlaEnum.QVX_MAPINDUSTRY_PART4_BG_01, ModelFlaEnum.QVX_MAPPARADISE,
    ];

    /// <summary>
    /// Drawn when a page first needs it and then kept, so building the list draws nothing. Entry i
    /// belongs to DOCUMENTS[i], which useArt relies on.
    /// </summary>
    static readonly Lazy<ModelFlaAsset[]> art = new(() => Array.ConvertAll(DOCUMENTS, document => Qvx.Assets.ArtBook.Draw(document, out _)));

    public static readonly GalleryPage[] ALL =
    [
        page("tree 1", "the triangle finds the left socket", 84, _ => tree(scene => scene.PlayTriangleAnimation1(null))),
        page("tree 2", "and another one the right", 84, _ => tree(scene => scene.PlayTriangleAnimation2(null))),
        page("storm", "over the volcano", 15, _ => FxThunderLoop.createForVolcano()),
        page("storm of the tower", "twice as large", 15, _ => FxThunderLoop.createForTower()),
        debris<LogicThrowDebrisAllOver>("a tree breaks"),
        debris<LogicThrowDebrisAllOverNewGame>("something falls apart"),
        debris<LogicThrowDebrisTrailer>("blue spikes"),
        debris<LogicThrowDebrisAllOverVolcanoBlue>("the mountain spits"),
        debris<LogicThrowDebrisAllOverIndustryFriendSaved>("a friend is free"),
        debris<LogicThrowDebrisAllOverCavernIntro>("light gathers"),
        debris<LogicMapIndustry_Part5_ThrowDebrisCharging>("strength gathers"),
    ];

    static GalleryPage page(string name, string caption, int every, Action<GalleryStand> make) =>
        new("story " + name, caption, every, make) { Art = ModelFlashAnimationEnum.EMPTY, Use = useArt };

    static void useArt(KarvoskFlashManager game)
    {
        GalleryHazards.useArt(game);
        for (var i = 0; i < DOCUMENTS.Length; i++) game.metaFlaGroup.getMetaFlaFromModel(DOCUMENTS[i])!.use(art.Value[i]);
    }

    /// <summary>
    /// The type gives both behaviour and name, as in "story LogicThrowDebrisTrailer". The behaviour
    /// sits on the camera's actor, not on the stand's empty piece.
    /// </summary>
    static GalleryPage debris<T>(string caption) where T : LogicThrowDebris, new() =>
        page(typeof(T).Name, caption, 8, _ => CameraFlash.mainCamera.actorForTransform.addComponent(new T()));

    static void tree(Action<FxPreParadise> play)
    {
        var scene = new FxPreParadise();
        play(scene);
        scene.CreateWater();
    }
}
