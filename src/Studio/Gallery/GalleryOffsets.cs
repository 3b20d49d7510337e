/*
 * Fills a table of pages for effects that displace, turn or squash something for a while. The
 * first group gets only on.piece and works on the actor. The second also gets on.clip, so the
 * display object is changed while the actor carries the component. Pages that treat children one
 * by one ask for the FAMILY art.
 */
namespace Qvx.Studio;

/// <summary>Offsets that are taken back, on actors and on display objects.</summary>
static class GalleryOffsets
{
    /// <summary>
    /// The number in an entry times nine is the length of its page in steps. The elastic kicks need
    /// 30 steps and get 4 * 9 = 36, so their end is seen too.
    /// </summary>
    public static readonly GalleryPage[] ALL =
    [
        new("EffectShake", "a shake that dies away", 4, on => EffectShake.addToActor(on.piece, 200, 200)),
        new("EffectShakeConstant", "a shake until somebody removes it", 4, on => EffectShakeConstant.addToActorConstant(on.piece, 60, 120)),
        new("EffectKickBack", "a push that shrinks away", 4, on => EffectKickBack.addToActor(on.piece, 300, -150)),
        new("EffectKickBackElastic", "a push out and back in 30 steps", 4, on => EffectKickBackElastic.addToActor(on.piece, 300, 0, 30)),
        new("EffectRotate", "an orbit, from its full width on", 45, on => EffectRotate.addToActorAdvanced(on.piece, 200, 120, 1, 1)),
        new(
            "EffectRotateWithTween", "an orbit that grows from nothing", 40,
            on => on.piece.addComponent(new EffectRotateWithTween { xDistance = 200, yDistance = 120, speedRotX = 3, speedRotY = 3 })),
        new("EffectSquash", "squash and stretch, weaker with each turn", 3, on => EffectSquash.addToActor(on.piece).numRevolution = 2),
        new("EffectAddTween", "a move by a fixed amount that stays", 4, on => EffectAddTween.addToActor(on.piece, 300, 100)),
        new("EffectRotateFadeOut", "a spin that rests on its first angle", 23, on => on.piece.addComponent(new EffectRotateFadeOut())),
        new("TenAtOnce", "ten offsets on an actor that walks by itself; all end", 12, on =>
        {
            // The walk makes the point of the page visible: after 108 steps at 3 a step the actor
            // should be 324 further on, however many offsets came and went.
            on.push(on.piece, 3, 0);
            // Counting from 1 keeps every shake above zero, with sizes from 20 to 100.
            for (var i = 1; i <= 5; i++)
            {
                EffectShake.addToActor(on.piece, i * 20, i * 20);
                // The upright pushes are 40, 20, 0, -20 and -40, which cancel out, while the five
                // of 40 sideways add up to 200.
                EffectKickBack.addToActor(on.piece, 40, 60 - i * 20);
            }
        }),

        new("EffectShakeUI", "a shake by whole units", 4, on => EffectShakeUI.addToActor(on.piece, on.clip, 200, 200)),
        new("EffectShakeConstantUI", "a shake until somebody removes it", 4, on => EffectShakeConstantUI.addToActorConstant(on.piece, on.clip, 60, 120)),
        new("EffectShakeRotateUI", "a rattle by whole degrees", 3, on => EffectShakeRotateUI.addToActor(on.piece, on.clip, 90)),
        new("EffectKickBackUI", "a push that shrinks away", 4, on => EffectKickBackUI.addToActor(on.piece, on.clip, 300, -150)),
        new("EffectKickBackElasticUI", "a push out and back in 30 steps", 4, on => EffectKickBackElasticUI.addToActor(on.piece, on.clip, 300, 0, 30)),
        new("EffectRotateUI", "an orbit with a rocking that runs down", 45, on =>
        {
            var orbit = EffectRotateUI.addToActorAdvanced(on.piece, on.clip, 200, 120, 1, 1);
            orbit.rotDistance = 30;
            // Step 200 is about the middle of the 405 steps, so the pictures are shared between
            // the full orbit and its running down.
            on.after(200, orbit.slowDownToDestroy);
        }),
        new("EffectRotateMC", "an orbit of a clip", 45, on => EffectRotateMC.addToActorAdvanced(on.piece, 200, 120, 1, 2, on.clip)),
        new("EffectRotateInSin", "a slow rocking", 45, on => on.piece.addComponent(new EffectRotateInSin(on.clip) { rotMax = 40 })),
        new("EffectSquashUI", "squash and stretch of every child", 2, on => EffectSquashUI.squashAllChild(on.piece, on.clip)) { Art = GalleryArt.FAMILY },
        new(
            "LogicShakeAllChild", "shakes every child, harder and harder", 10,
            on => on.piece.addComponent(new LogicShakeAllChild(on.clip)).startShake()) { Art = GalleryArt.FAMILY },
    ];
}
