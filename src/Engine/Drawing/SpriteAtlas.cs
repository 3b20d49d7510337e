namespace Qvx.Engine;

/// <summary>The sprites of one document, in the order of its pictures.</summary>
public sealed class SpriteAtlas : IDisposable
{
    readonly AtlasPages pages;
    readonly Sprite[] sprites;

    internal SpriteAtlas(AtlasPages pages, IReadOnlyList<VectorPicture> pictures)
    {
        this.pages = pages;
        sprites = new Sprite[pictures.Count];
        for (var i = 0; i < sprites.Length; i++) sprites[i] = new Sprite(this, pictures[i]);
    }

    public int Count => sprites.Length;
    public Sprite this[int index] => sprites[index];
    internal ReadOnlySpan<Sprite> Sprites => sprites;

    /// <summary>Sprites have their bounds at once, but show nothing before this is true. Always true without a window.</summary>
    public bool IsReady { get; internal set; }
    internal bool IsCalm => pages.IsCalm;
    internal bool IsDisposed { get; private set; }

    internal void Sharpen(Sprite sprite, float scaleX, float scaleY) => pages.Sharpen(sprite, scaleX, scaleY);

    /// <summary>Gives the room on the pages back.</summary>
    public void Dispose()
    {
        if (IsDisposed) return;
        IsDisposed = true;
        pages.Remove(this);
    }
}
