/*
 * Brings a display object to a place by writing its position directly, so nothing is taken back at
 * the end. EffectGotoEaseOutUI covers a part of the remaining way in each update and stays on its
 * actor, so moving gotoPos sets it gliding again. EffectGotoElasticUI runs once along a curve
 * fixed in start(), lands on the target and removes itself.
 */
namespace Qvx.Game;

/// <summary>Glides a display object to a place that its owner may move.</summary>
public class EffectGotoEaseOutUI : ActorComponent
{
    public readonly Point gotoPos = new();
    public readonly Point ease = new(0.03f, 0.03f);
    public DisplayObject? display;
    /// <summary>
    /// Compared with the squared distance: (1, 1) gives 2 and jumps, (2, 0) gives 4 and glides on.
    /// At 0 it would never jump, and the object would stop less than one unit short.
    /// </summary>
    public int threshold = 3;

    public static EffectGotoEaseOutUI addToActor(Actor actor, float x, float y, DisplayObject displayObject)
    {
        var glide = new EffectGotoEaseOutUI { display = displayObject };
        (glide.gotoPos.x, glide.gotoPos.y) = (x, y);
        return actor.addComponent(glide);
    }

    public override void update()
    {
        base.update();
        if (display == null) return;
        // The cast drops the fraction, so 100.7 left counts as 100 and moves the object by 3.
        int dx = (int)(gotoPos.x - display.x), dy = (int)(gotoPos.y - display.y);
        display.x += ease.x * dx;
        display.y += ease.y * dy;
        // Squared as long, since an int overflows from a distance of 46341 on.
        if ((long)dx * dx + (long)dy * dy < threshold) quickGoto();
    }

    public void quickGoto()
    {
        if (display == null) return;
        display.x = gotoPos.x;
        display.y = gotoPos.y;
    }
}

/// <summary>Swings a display object to a place.</summary>
public class EffectGotoElasticUI : ActorComponent
{
    public DisplayObject displayObj = null!;
    public readonly Point to = new(), from = new(), delta = new();
    public float prct;
    public float prctMod = 0.025f;

    public static EffectGotoElasticUI addToActor(Actor actor, float x, float y, DisplayObject displayObj)
    {
        var swing = new EffectGotoElasticUI { displayObj = displayObj };
        (swing.to.x, swing.to.y) = (x, y);
        return actor.addComponent(swing);
    }

    /// <summary>
    /// The way is measured here and not in addToActor, so it begins wherever the object stands now.
    /// A later change of "to" does not bend the curve; it only shows in the final jump.
    /// </summary>
    public override void start()
    {
        base.start();
        (from.x, from.y) = (displayObj.x, displayObj.y);
        (delta.x, delta.y) = (to.x - from.x, to.y - from.y);
    }

    public override void update()
    {
        base.update();
        // At 0.025 an update the swing takes about 40 updates, whatever the game speed.
        prct += prctMod;
        displayObj.x = Easing.easeInOutElastic(prct, from.x, delta.x, 1, 250, 0.75f);
        displayObj.y = Easing.easeInOutElastic(prct, from.y, delta.y, 1, 0, 0);
        // The last step sets the target itself, because prct may have run past 1 and the curve
        // need not end exactly there.
        if (prct < 1) return;
        (displayObj.x, displayObj.y) = (to.x, to.y);
        destroyAndRemoveFromActor();
    }
}
