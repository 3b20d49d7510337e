namespace Qvx.Assets;

/// <summary>Bosses and the set pieces of single songs. Who draws into which document.</summary>
static class BossDrawings
{
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL = [];
}
