namespace Qvx.Game;

/// <summary>One picture of a document.</summary>
public class ShapeObject() : DisplayObject(DisplayKind.Shape)
{
    public int idInSpriteCollection;
    public float textureWidth, textureHeight;

    /// <summary>Null while the document's pictures are not loaded.</summary>
    public Sprite? sprite => metaDisplayObject?.modelFlaAsset?.atlas?[idInSpriteCollection];

    public override float width => textureWidth;
    public override float height => textureHeight;

    public override void LoadFromMeta(MetaDisplayObject record)
    {
        base.LoadFromMeta(record);
        idInSpriteCollection = record.shapeObjectInfo.idInSpriteCollection;
        textureWidth = hitWidth = record.width;
        textureHeight = hitHeight = record.height;
    }

    public override void Clear()
    {
        base.Clear();
        idInSpriteCollection = 0;
        textureWidth = textureHeight = 0;
    }
}
