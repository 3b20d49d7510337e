/*
 * Carries the view's place, scale and turn over to the clip, and orders the clip within its
 * container. Callers set the fields freely; refresh, which update runs last, compares them with
 * the values it last wrote and passes on only what changed.
 */
namespace Qvx.Game;

public partial class FlashAnimationView
{
    public float x, y;
    public float scaleX = 1, scaleY = 1;
    /// <summary>Degrees.</summary>
    public float rotation;
    /// <summary>Place and size of the clip as last applied.</summary>
    public readonly Rectangle bounds = new();

    /// <summary>
    /// A change made directly on the clip goes unnoticed here and stays until the view's own value
    /// changes.
    /// </summary>
    float oldX, oldY, oldScaleX, oldScaleY, oldRotation;

    /// <summary>Gives the clip the view's place, scale and turn, without moving on.</summary>
    public void refresh()
    {
        if (anim == null) return;
        if (x != oldX || y != oldY)
        {
            anim.x = oldX = x;
            anim.y = oldY = y;
        }
        if (scaleX != oldScaleX || scaleY != oldScaleY)
        {
            anim.scaleX = oldScaleX = scaleX;
            anim.scaleY = oldScaleY = scaleY;
        }
        // Folded before the comparison, so that a turn from 10 to 370 counts as no change.
        foldRotation();
        if (rotation != oldRotation) anim.rotation = oldRotation = rotation;
        // Only the place is renewed. The size was taken in show, before the view's scale was
        // applied.
        bounds.x = anim.x;
        bounds.y = anim.y;
    }

    void foldRotation()
    {
        if (rotation is >= 0 and <= 360) return;
        // a formula may have divided by zero
        if (!float.IsFinite(rotation)) rotation = oldRotation;
        // The remainder keeps its sign: -450 gives -90, and then 270. Exactly 360 never gets here
        // and stays 360.
        rotation %= 360;
        if (rotation < 0) rotation += 360;
    }

    public void setScale(float s) => scaleX = scaleY = s;

    public void addChildOnNewParent(DisplayObjectContainer container)
    {
        visual = container;
        if (anim != null) container.addChild(anim);
    }

    public void sendToBack()
    {
        if (anim != null) visual?.addChildAt(anim, 0);
    }

    public void sendToTop()
    {
        if (anim != null) visual?.addChild(anim);
    }
}
