namespace Qvx.Game;

/// <summary>Steps to both sides that show where lines of bars will stand, each until its own bar strikes.</summary>
public class ShockwaveMark : GameEffect
{
    int lines;

    public ShockwaveMark(float x, float y, ModelSide side)
    {
        renderComponent = RenderComponent.addToActor(
            this, CameraFlashContainers.instance.fake3dVisual, ModelFlashAnimationEnum.FX_WARNING_SHOCKWAVE_GROUP_ANIM);
        renderComponent.animView.rotation = side.getAngle() - 90;
        setPos(x, y);
        refresh();
    }

    FlashAnimation? clip => renderComponent?.animView.anim;
    DisplayObjectContainer? wing(bool isLeft) => clip?.getChildByName(isLeft ? "leftMc" : "rightMc") as DisplayObjectContainer;

    /// <summary>For lines that run to the left only.</summary>
    public void hideRight()
    {
        if (wing(false) is { } right) right.visible = false;
    }

    public void show(float alpha)
    {
        if (clip != null) clip.alpha = alpha;
    }

    public void begin() => lines++;

    /// <summary>The bar of this number stands, of a line that runs this way.</summary>
    public void strike(int bar, float stepX, float stepY)
    {
        if (destroyed) return;
        var turn = renderComponent!.animView.rotation;
        var isLeft = stepX * MyMath.myCos(turn) + stepY * MyMath.mySin(turn) < 0;
        // the step in the middle belongs to the left
        var step = wing(isLeft || bar == 0)?.firstChild;
        for (var i = isLeft || bar == 0 ? bar : bar - 1; i > 0; i--) step = step?.nextSibling;
        if (step != null) step.visible = false;
    }

    public void end()
    {
        if (--lines == 0) destroy();
    }

    /// <summary>Whoever announced them is gone: what strikes already goes on.</summary>
    public void letGo()
    {
        if (lines == 0) destroy();
    }
}
