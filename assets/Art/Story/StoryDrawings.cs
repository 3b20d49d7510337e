namespace Qvx.Assets;

/// <summary>Maps and what happens on them. Who draws into which document.</summary>
static class StoryDrawings
{
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_MAPFX, NodeArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENUSTORYSELECTCHAPTER, LandViews.Draw),
    ];
}
