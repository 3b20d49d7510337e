using System.Numerics;

namespace Qvx.Game;

/// <summary>What lies behind a level, a colour for each tile of a wall: the picture itself seems to break up.</summary>
static class TilePicture
{
    /// <summary>As it was drawn last; null when the level has no scenery.</summary>
    public static PixelImage? take(TileWallLook look, uint ground)
    {
        if (GameScene.instance.logicManager.getFirst<Scenery>()?.renderComponent?.animView.anim is not { } scenery) return null;
        var toTiles = Matrix3x2.CreateTranslation(look.Margin, look.Margin) * Matrix3x2.CreateScale(1f / look.Pitch);
        List<(VectorPicture, Matrix3x2, float)> pictures = [];
        collect(scenery, toTiles, pictures);
        return VectorRaster.Compose(look.Columns, look.Rows, ground | 0xFF000000, pictures);
    }

    static void collect(DisplayObjectContainer container, in Matrix3x2 toTiles, List<(VectorPicture, Matrix3x2, float)> pictures)
    {
        for (var child = container.firstChild; child != null; child = child.nextSibling)
            if (child is DisplayObjectContainer inner) collect(inner, toTiles, pictures);
            else if (child is ShapeObject { picture: { } picture })
                pictures.Add((
                    picture, DisplayObjectRenderer.toView(child.transform.concatenatedMatrix) * toTiles, child.transform.colorTransform.concatColor.A));
    }
}
