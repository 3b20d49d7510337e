namespace Qvx.Assets;

/// <summary>What songs show beside their attacks. Who draws into which document.</summary>
static class EffectDrawings
{
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_INGAMEVISUALS, BurstArt.DrawCannon),
        (ModelFlaEnum.QVX_INGAMEVISUALS, BurstArt.DrawBorder),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, BurstArt.DrawBubble),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, DanceArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, StrandArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_DAVEZEZ, StrandArt.DrawHexagons),
        (ModelFlaEnum.QVX_INGAMEVISUALS_LUNARWHALE, WhaleArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE4, DanceArt.DrawEqualizers),
    ];
}
