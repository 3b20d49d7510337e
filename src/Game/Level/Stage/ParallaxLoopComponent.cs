/*
 * Covers a width with copies of one animation and wraps their positions, so a few views look like
 * an endless row. addToActor attaches the component and calls refresh, which creates the views and
 * gives them their art. From then on update places them from the camera's distance to the actor.
 * scale and setColor touch only views that exist, so they belong after refresh.
 */
namespace Qvx.Game;

/// <summary>A row of copies of one clip that scrolls without end.</summary>
public class ParallaxLoopComponent(DisplayObjectContainer pParentVisual) : ActorComponent
{
    readonly List<FlashAnimationView> _animViews = [];
    public float widthPerPart = 600;
    public float widthToCover = Canvas.WIDTH;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.NULL;
    /// <summary>1 stays with the world, 0 with the screen.</summary>
    public float speed = 0.75f;
    public float padding;
    public int minY = -99_999_999, maxY = 99_999_999;
    public readonly DisplayObjectContainer parentVisual = pParentVisual;
    public readonly Point visualOffset = new();

    public IReadOnlyList<FlashAnimationView> animViews => _animViews;

    public static ParallaxLoopComponent addToActor(Actor actor, float widthPerPart, DisplayObjectContainer parentVisual, ModelFlashAnimation animId)
    {
        // Width and art are set before refresh, which counts and fills the copies from them; the
        // component is attached first because refresh reads the actor's position.
        var band = actor.addComponent(new ParallaxLoopComponent(parentVisual) { widthPerPart = widthPerPart, modelAnim = animId });
        band.refresh();
        return band;
    }

    /// <summary>
    /// Keeps one copy more than the width needs, since the row may start almost a whole part to the
    /// left. To cover 900 with parts of 300 it makes 4. A width of zero or less adds none, which
    /// also prevents an endless loop.
    /// </summary>
    public void checkToCoverWidth()
    {
        while (widthPerPart > 0 && widthPerPart * _animViews.Count < widthToCover + widthPerPart) _animViews.Add(new FlashAnimationView(parentVisual));
    }

    public override void refresh()
    {
        base.refresh();
        checkToCoverWidth();
        for (var i = 0; i < _animViews.Count; i++)
        {
            var view = _animViews[i];
            view.x = actor!.px + widthPerPart * i;
            view.y = actor.py;
            view.setAnim(modelAnim);
            view.addChildOnNewParent(parentVisual);
            view.refresh();
        }
    }

    /// <summary>
    /// Leaves widthPerPart alone, so the caller has to pass a width that already fits the scale.
    /// </summary>
    public void scale(float x, float y)
    {
        foreach (var view in _animViews)
        {
            (view.scaleX, view.scaleY) = (x, y);
            view.refresh();
        }
    }

    public void setColor(float r, float g, float b, float prct)
    {
        if (modelAnim.isNull) return;
        foreach (var view in _animViews) Utils.setColorOknar255(view.anim, r, g, b, prct);
    }

    public override void update()
    {
        base.update();
        var camera = CameraFlash.mainCamera;
        var view = camera.boundsFOV;
        // The remainder keeps the sign of the distance, so the next line moves a positive start
        // one part left. With parts of 300, a distance of 650 gives -50, and -650 gives 50, then
        // -250.
        var x = -((visualOffset.x + speed * (camera.px - actor!.px) - view.width / 2) % widthPerPart);
        if (x > 0) x -= widthPerPart;
        var y = Math.Clamp(visualOffset.y - (speed * (camera.py - actor.py) - view.height / 2) + view.y, minY, maxY);
        foreach (var copy in _animViews)
        {
            copy.x = view.x + x;
            copy.y = y;
            copy.update();
            x += widthPerPart + padding;
        }
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var view in _animViews) view.destroy();
        _animViews.Clear();
    }
}
