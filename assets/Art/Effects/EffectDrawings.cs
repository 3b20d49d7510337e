namespace Qvx.Assets;

/// <summary>What songs show beside their attacks. Who draws into which document.</summary>
static class EffectDrawings
{
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL = [];
}
