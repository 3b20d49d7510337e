namespace Qvx.Assets;

/// <summary>The players' pieces and what they leave behind. Who draws into which document.</summary>
static class HeroDrawings
{
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_INGAMEVISUALS, HeroArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, HeroEffects.Draw),
    ];
}
