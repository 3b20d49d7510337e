namespace Qvx.Engine;

/// <summary>The sprites of one document, in the order of its pictures.</summary>
public sealed class SpriteAtlas : IDisposable
{
    readonly Sprite[] sprites;

    internal SpriteAtlas(Sprite[] sprites) => this.sprites = sprites;

    public int Count => sprites.Length;
    public Sprite this[int index] => sprites[index];

    /// <summary>Sprites have their bounds at once, but show nothing before this is true. Always true without a window.</summary>
    public bool IsReady => true;

    /// <summary>Gives the room on the pages back.</summary>
    public void Dispose() { }
}
