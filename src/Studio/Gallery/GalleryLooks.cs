/*
 * Fills a table of pages that each put one visual behaviour on a stand. A page only holds a
 * delegate, so nothing is made until that delegate runs with its GalleryStand. It then attaches an
 * effect or component to on.piece, and passes on.clip along where the display object itself is to
 * change. What must happen later is queued with on.after on the instance just made, and
 * GalleryPage.ALL joins this table with the others.
 */
namespace Qvx.Studio;

/// <summary>Colours, alpha, scale and turns.</summary>
static class GalleryLooks
{
    const uint WHITE = 0xFFFFFF, CRIMSON = 0xD70153;

    public static readonly GalleryPage[] ALL =
    [
        new("EffectFadeOut", "a tint that fades away", 4, on => EffectFadeOut.addToActor(on.piece, 30, WHITE)),
        new("EffectFadeIn", "a tint that comes and stays, here black", 8, on =>
        {
            var fade = EffectFadeIn.addToActor(on.piece, 60, 0);
            // The method is bound to this one fade, so the call one step later reaches the effect
            // made here and no other.
            on.after(1, fade.setFadeToBlack);
        }),
        new("EffectFadeInMovieclip", "an alpha that comes", 8, on => EffectFadeInMovieclip.addToActor(on.piece, 60, 0, on.clip)),
        new("EffectBlinking", "a tint on and off every 2 steps", 1, on => EffectBlinking.addToActor(on.piece, 60, WHITE)),
        new("EffectFlashColor", "the screen flashes and clears", 4, on => EffectFlashColor.create(CRIMSON, 30)),
        new("EffectFlashColorFadeIn", "the screen fades to a colour, then something happens", 5, on =>
            EffectFlashColorFadeIn.create(0, 30, new Callback(() => EffectFlashColor.create(0, 15)))),

        new("EffectScaleBackTo1", "a pop back to its size", 2, on => EffectScaleBackTo1.addToActor(on.piece, 4, 4)),
        new("EffectScaleGotoLinear", "shrinks and ends its actor", 13, on => on.piece.addComponent(new EffectScaleGotoLinear())),
        new("EffectBreathingInScale", "a slow pulse without end", 45, on => on.piece.addComponent(new EffectBreathingInScale(on.clip) { scaleDiff = 0.5f })),
        new("LogicSquashBasedOnPhysic", "stretches with its speed", 6, on =>
        {
            // The squash depends on speed, so the piece needs a velocity to begin with; the
            // slow-down then lowers it, which lets one page show both strong and weak stretching.
            on.push(on.piece, 15, 0);
            LogicSlowDownFadeOut.addToActor(on.piece);
            on.piece.addComponent(new LogicSquashBasedOnPhysic());
        }),

        new("LogicRotate", "a steady spin", 3, on => LogicRotate.addToActor(on.piece)),
        new("LogicRotateUI", "a spin that can run down", 6, on =>
        {
            var spin = LogicRotateUI.addToActor(on.piece, on.clip);
            // The page lasts 9 * 6 = 54 steps, so a start at step 10 leaves most of the pictures
            // for the running down.
            on.after(10, spin.slowDownToDestroy);
        }),
        new("LogicRotateDance", "swings to and fro", 4, on => on.piece.addComponent(new LogicRotateDance(on.clip))),
        new("LogicRotateBasedOnPhysic", "faces the way it moves", 8, on =>
        {
            throwUp(on);
            on.piece.addComponent(new LogicRotateBasedOnPhysic());
        }),
        new("LogicRotateBasedOnVelocity", "turns its clip the way it moves, here plus 90 degrees", 8, on =>
        {
            throwUp(on);
            on.piece.addComponent(new LogicRotateBasedOnVelocity { offset = 90 });
        }),

        new("LogicAlphaOnOff", "fades out when off, and in when on", 4, on =>
        {
            var fade = on.piece.addComponent(new LogicAlphaOnOff(on.clip) { easeSpeed = 0.07f });
            // Off at step 3 and on again at step 20 both fit into the 9 * 4 = 36 steps of the
            // page.
            on.after(3, fade.setOff);
            on.after(20, fade.setOn);
        }),
        new("LogicAlphaOnOffGroup", "one after another, in random order", 6, on =>
        {
            var children = new VectorFlash<DisplayObject>();
            // Walks the sibling chain, so direct children are taken and deeper ones are not. A
            // clip without children gives an empty group.
            for (var child = on.clip.firstChild; child != null; child = child.nextSibling) children.push(child);
            var group = on.piece.addComponent(new LogicAlphaOnOffGroup(children));
            on.after(1, () => group.randomlyPutOnWithDelay(200));
        }) { Art = GalleryArt.FAMILY },
    ];

    /// <summary>
    /// Gives the two pages about direction a curved way. The upward 15 is used up by a gravity of
    /// 0.45 after about 33 steps, and those pages last 72, so the pictures show the rise and the
    /// fall.
    /// </summary>
    static void throwUp(GalleryStand on)
    {
        on.piece.setPos(-400, 200);
        on.push(on.piece, 12, -15).gravY = 0.45f;
    }
}
