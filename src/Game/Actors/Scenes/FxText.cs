namespace Qvx.Game;

/// <summary>A short text in the scene that ends with its animation. Whoever makes it need not add it to the scene.</summary>
public class FxText : GameEffect
{
    public FxText(string msg)
    {
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_TEXT_ANIM);
        if (txt is { } field) field.text = msg;
        // without art it would never end
        if (renderComponent.animView.getNbFrames() > 1) renderComponent.animView.addEndCallback(new Callback(destroy));
        else destroy();
    }

    public MovieClip? txtMc => renderComponent?.animView.anim?.getChildByName("txtMc") as MovieClip;
    public TextField? txt => txtMc?.getChildByName("txt") as TextField;
}
