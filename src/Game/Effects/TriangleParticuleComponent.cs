/*
 * Sheds one tinted, faint particle per update from the position of the actor it is attached to.
 * Each particle gets its own drift, scaling and fade, and needs nothing more from this component.
 * For a clip inside a scene, follow builds a bare actor that tracks the clip and attaches the
 * component to it, with the front layer as container.
 */
namespace Qvx.Game;

/// <summary>Triangles of the maps shed a faint particle a step.</summary>
public class TriangleParticuleComponent : ActorComponent
{
    const uint COLOR = 0xD5F6FC;
    const float FAINT = 0.25f, SPEED = 2, FAR = 20;

    public DisplayObjectContainer container = CameraFlashContainers.instance.mapBackVisual;

    public static TriangleParticuleComponent addToActor(Actor actor) => actor.addComponent(new TriangleParticuleComponent());

    /// <summary>In front of a scene, from a place that moves in it.</summary>
    public static GameEffect follow(MovieClip scene)
    {
        var source = new GameEffect();
        // Without such a child the caller still gets an actor, but one that neither follows nor
        // sheds anything.
        if (scene.getChildByName("triangleParticlePos") is not MovieClip place) return source;
        source.addComponent(new LogicFollowMovieClip(place));
        addToActor(source).container = CameraFlashContainers.instance.foreFxVisual;
        return source;
    }

    /// <summary>
    /// One draw sets the distance and a second the sign, so the result lies between -size and size.
    /// </summary>
    static float spread(float size) => MathFlash.random() * size * (MathFlash.random() > 0.5f ? 1 : -1);

    public override void update()
    {
        base.update();
        var particle = GameEffectPlayOnce.createStaticFx(container, ModelFlashAnimationEnum.HERO_PARTICULE_CIRCLE, (int)actor!.px, (int)actor.py);
        var clip = particle.renderComponent!.animView.anim!;
        particle.renderComponent.animView.gotoAndStop(1);
        // Gravity is a tenth of the starting speed on the same axis, so it pushes the particle
        // onwards: vx of 1 gives gravX of 0.1.
        var physic = particle.addPhysic();
        (physic.vx, physic.vy) = (spread(SPEED), spread(SPEED));
        (physic.gravX, physic.gravY) = (physic.vx * 0.1f, physic.vy * 0.1f);
        particle.moveBy(spread(FAR), spread(FAR));
        var pop = EffectScaleBackTo1.addToActor(particle, 0, 0);
        (pop.ease, pop.destroyActorOnEnd) = (0.05f, true);
        Utils.setColorOknar(clip, COLOR);
        clip.alpha = FAINT;
        LogicFadeInAlphaToDestroy.addToActor(particle).wait = 30;
        LogicSlowDownFadeOut.addToActor(particle);
    }
}
