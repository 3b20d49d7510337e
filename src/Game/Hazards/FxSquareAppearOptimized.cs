namespace Qvx.Game;

/// <summary>The piece that wheels and lines are made of. It hurts by its art.</summary>
public class FxSquareAppearOptimized : AppearingPiece
{
    static readonly ActorPool<FxSquareAppearOptimized> m_pool = new();

    public static int PoolSize() => m_pool.Size;
    public static FxSquareAppearOptimized create() => m_pool.Unpool() ?? new FxSquareAppearOptimized();

    /// <summary>A piece of a larger attack.</summary>
    public static FxSquareAppearOptimized create(
        Spawn owner, ModelFlashAnimation look, float x, float y, float size, float rotation = 0, bool stays = true)
    {
        var piece = create();
        piece.appear(owner, look, x, y, size, rotation, stays);
        return piece;
    }

    protected override void goToPool() => m_pool.Pool(this);
}
