/*
 * Holds what a symbol and a placed object share. What a record is follows from its values, not
 * from a type field: a sprite index other than -1 makes it a shape, a font name makes it a text
 * field.
 */
namespace Qvx.Game;

/// <summary>Symbols, and what is placed in them, have this in common.</summary>
public class MetaDisplayObject
{
    public string name = "";
    public string theClassName = "";
    /// <summary>
    /// A value of -1 refers to no symbol; searches descend into a record from 0 upwards.
    /// </summary>
    public int theClassId = -1;
    public ModelFlaAsset? modelFlaAsset;
    public Meta2DTransform transform = new();
    public bool isButton;
    public float width, height;
    public MetaTextFieldInfo textFieldInfo = new();
    public MetaShapeObjectInfo shapeObjectInfo = new();

    public bool isNull => name == "";
    public bool isShape => shapeObjectInfo.idInSpriteCollection != -1;
    public bool isTextField => textFieldInfo.fontName != "";
}

public class MetaTextFieldInfo
{
    public string text = "";
    public int textSize = 12;
    public string textId = "-1";
    public string textAlign = "l";
    public string fontName = "";
}

public class MetaShapeObjectInfo
{
    public int idInSpriteCollection = -1;
    public float anchorX, anchorY;
}
