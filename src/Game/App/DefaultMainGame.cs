/*
 * Builds the five interface layers that the windows are put into, and drives windows, their
 * effects and music in each step. The constructor publishes the instance, but the layer fields
 * stay null until init has run, so init has to come before anything that opens a window.
 * EmptyMainGame supplies the empty steps that a game overrides.
 */
namespace Qvx.Game;

/// <summary>What a top-level game can do.</summary>
public class EmptyMainGame : FlashSprite
{
    public virtual void init() { }
    public virtual void updateFlash(FlashEvent e) { }
    public virtual void update() { }
}

/// <summary>The layers of the interface, and the steps of screens and sound.</summary>
public class DefaultMainGame : EmptyMainGame
{
    public static FlashSprite UI_CONTAINER_ABOVE_NO_CLICK = null!;
    public static FlashSprite UI_CONTAINER_ABOVE = null!;
    public static FlashSprite UI_CONTAINER_BLUR = null!;
    public static FlashSprite UI_CONTAINER = null!;
    public static FlashSprite UI_CONTAINER_BELOW = null!;
    public static JukeBox jukeBox = new();
    public static DefaultMainGame instanceDefault = null!;

    public DefaultMainGame() => instanceDefault = this;

    public override void init()
    {
        GameStatics.init();
        // The order of these calls is the order of drawing: a layer added later lies over the
        // earlier ones.
        UI_CONTAINER_BELOW = addLayer(nameof(UI_CONTAINER_BELOW));
        UI_CONTAINER = addLayer(nameof(UI_CONTAINER));
        UI_CONTAINER_BLUR = addLayer(nameof(UI_CONTAINER_BLUR));
        UI_CONTAINER_ABOVE = addLayer(nameof(UI_CONTAINER_ABOVE));
        UI_CONTAINER_ABOVE_NO_CLICK = addLayer(nameof(UI_CONTAINER_ABOVE_NO_CLICK));
        // Both switches are needed: the first covers the layer itself, the second what lies in it.
        // Clicks then reach the layers beneath.
        UI_CONTAINER_ABOVE_NO_CLICK.mouseEnabled = false;
        UI_CONTAINER_ABOVE_NO_CLICK.mouseChildren = false;
        UIBase.defaultUIContainer = UI_CONTAINER;
    }

    FlashSprite addLayer(string name)
    {
        var layer = new FlashSprite(name);
        addChild(layer);
        return layer;
    }

    public override void update()
    {
        UIBase.manager.update();
        UIBase.uiFxManager.update();
        jukeBox.update();
    }
}
