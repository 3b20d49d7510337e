namespace Qvx.Assets;

/// <summary>What lies behind a level, and what belongs to its course. Who draws into which document.</summary>
static class StageDrawings
{
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_INGAMEVISUALS, StageArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BACKGROUNDS, SceneryArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, WaterArt.DrawLevelWater),
        (ModelFlaEnum.QVX_MAPFX, StageArt.DrawEffects),
        (ModelFlaEnum.QVX_MAPFX, WaterArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TUTORIAL, TutorialArt.Draw),
    ];
}
