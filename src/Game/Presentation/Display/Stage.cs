namespace Qvx.Game;

/// <summary>The root of all that is shown. Its colour lies behind everything.</summary>
public class Stage : DisplayObjectContainer
{
    public static float STAGE_WIDTH = 720;
    public static float STAGE_HEIGHT = 480;

    public float stageWidth = STAGE_WIDTH;
    public float stageHeight = STAGE_HEIGHT;
    /// <summary>0xRRGGBB.</summary>
    public uint color;

    public override float width => stageWidth;
    public override float height => stageHeight;
}

/// <summary>A plain container made by code.</summary>
public class FlashSprite : DisplayObjectContainer
{
    public FlashSprite() { }
    public FlashSprite(string name) => this.name = name;

    public override string getTypeOfDisplayObject() => "Sprite";
}
