/*
 * Applies the wave of Squash to the scale of a display object, wider as it gets flatter. Unlike
 * EffectSquash it does not weaken from turn to turn.
 */
namespace Qvx.Game;

/// <summary>Squashes a display object.</summary>
public class EffectSquashUI : Squash
{
    public DisplayObject displayObj = null!;

    public EffectSquashUI() => (xScaleMax, yScaleMax) = (0.2f, -0.2f);

    /// <summary>
    /// Needs a render component whose view already has its anim, and squashes that anim rather than
    /// the view around it.
    /// </summary>
    public static EffectSquashUI addToActor(Actor actor) => addToActorWithSpecificDisplayObj(actor, actor.renderComponent!.animView.anim!);
    public static EffectSquashUI addToActorWithSpecificDisplayObj(Actor actor, DisplayObject d) => addToActorWithSpecificDisplayObjAndRevolution(actor, d, -1);

    public static EffectSquashUI addToActorWithSpecificDisplayObjAndRevolution(Actor actor, DisplayObject d, int numRevolution) =>
        actor.addComponent(new EffectSquashUI { displayObj = d, numRevolution = numRevolution });

    public static void squashAllChild(Actor actor, MovieClip mc)
    {
        for (var child = mc.firstChild; child != null; child = child.nextSibling)
        {
            // The components all go on the one actor, not on the children. With 60 degrees an
            // update a turn counts only once rot is past 360, so two turns end in the 13th update.
            var squash = addToActorWithSpecificDisplayObjAndRevolution(actor, child, 2);
            (squash.xScaleMax, squash.yScaleMax, squash.speedRot) = (0.1f, -0.1f, 60);
        }
    }

    protected override void stretch(float x, float y)
    {
        displayObj.scaleX += x;
        displayObj.scaleY += y;
    }
}
