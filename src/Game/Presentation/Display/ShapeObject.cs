/*
 * Shows one picture by holding its document and its index there. Sprite and picture are looked up
 * at each request, so a sprite loaded later is found without reloading the node.
 */
namespace Qvx.Game;

/// <summary>One picture of a document.</summary>
public class ShapeObject() : DisplayObject(DisplayKind.Shape)
{
    ModelFlaAsset? document;
    public int idInSpriteCollection;
    public float textureWidth, textureHeight;

    /// <summary>Null while the document's pictures are not loaded.</summary>
    public Sprite? sprite => document?.atlas?[idInSpriteCollection];

    /// <summary>What it was drawn from.</summary>
    internal VectorPicture? picture => document?.pictures[idInSpriteCollection];

    /// <summary>
    /// The size given by the record; scaleX and scaleY do not enter into it.
    /// </summary>
    public override float width => textureWidth;
    public override float height => textureHeight;

    public override void LoadFromMeta(MetaDisplayObject record)
    {
        base.LoadFromMeta(record);
        document = record.modelFlaAsset;
        idInSpriteCollection = record.shapeObjectInfo.idInSpriteCollection;
        textureWidth = hitWidth = record.width;
        textureHeight = hitHeight = record.height;
    }

    public override void Clear()
    {
        base.Clear();
        // A spare node in the pool thus holds on to no document, and its sprite and picture are
        // null.
        document = null;
        idInSpriteCollection = 0;
        textureWidth = textureHeight = 0;
    }
}
