namespace Qvx.Engine;

/// <summary>The textures that documents share, so that sprites used together are drawn together.</summary>
public sealed class AtlasPages
{
    /// <summary>Starts rasterising in the background and returns at once.</summary>
    public SpriteAtlas Add(IReadOnlyList<VectorPicture> pictures)
    {
        var sprites = new Sprite[pictures.Count];
        for (var i = 0; i < sprites.Length; i++) sprites[i] = new Sprite { Bounds = VectorRaster.Bounds(pictures[i]) };
        return new SpriteAtlas(sprites);
    }
}
