/*
 * Creates particles around the hero that fly against its velocity while they shrink and fade. A
 * moving hero leaves them at random from update, and createDashParticule throws a whole burst.
 * Both go through createParticule, then throwBack for the direction, then fly for the movement.
 * The angle is carried over from particle to particle, so the stream swings round when the hero
 * turns. start has to run first, as it fetches the hero and its dash component.
 */
namespace Qvx.Game;

/// <summary>Everything flies off against the way of the hero: so one sees in a crowd where each is going.</summary>
public class HeroParticuleComponent : ActorComponent
{
    protected const int SPREAD = 10;

    /// <summary>Where the particles fly to, in degrees.</summary>
    public float rotationParticule = 180;
    public HeroDashComponent heroDash = null!;
    public Hero hero = null!;

    protected static DisplayObjectContainer layer => CameraFlashContainers.instance.backFxVisual;

    public static HeroParticuleComponent addToActor(Actor actor) => actor.addComponent(new HeroParticuleComponent());

    public override void start()
    {
        base.start();
        hero = (Hero)actor!;
        heroDash = hero.getComponent<HeroDashComponent>()!;
    }

    public override void update()
    {
        base.update();
        // About every second step leaves a particle. In a dash this trail pauses.
        if (hero.physicComponent!.isMoving() && !heroDash.isDashing && MathFlash.random() < 0.5f) createParticule(3, 0, 0.05f);
    }

    public GameEffect createParticule(float force, float wait, float alphaSpeed)
    {
        var particle = GameEffectPlayOnce.createStaticFx(layer, hero.metaPlayer.metaPlayerInfo.GetTrail().particuleAnim,
            (int)(hero.px + around(SPREAD)), (int)(hero.py + around(SPREAD)));
        throwBack(particle, ref rotationParticule, force, wait, alphaSpeed);
        Utils.setColorOknar(particle.renderComponent!.animView.anim, hero.modelPlayer.color);
        return particle;
    }

    /// <summary>Sends a fresh particle off against the hero's way, shrinking and fading.</summary>
    protected void throwBack(GameEffect particle, ref float angle, float force, float wait, float alphaSpeed)
    {
        var speed = hero.physicComponent!;
        // A hero at rest has no way to fly against, so 180 degrees, straight left, is taken
        // instead.
        var backwards = speed.isMoving() ? Utils.getRotation(-speed.vx, -speed.vy) : 180;
        angle = Utils.GetHomingAngle2(angle, backwards, 0.5f);
        fly(particle, hero.metaPlayer, angle, force, wait, alphaSpeed);
        // Starts the particle behind the hero: with vx 4 it is moved 12 to the left.
        particle.moveBy(-3 * speed.vx, -3 * speed.vy);
    }

    internal static void fly(Actor particle, MetaPlayer player, float angle, float force, float wait, float alphaSpeed)
    {
        particle.renderComponent!.animView.gotoAndStop(player.metaPlayerInfo.GetShape().frame);
        // A GameEffectPlayOnce brings its own way of getting a physic. Other actors get a new
        // component, which is also stored in physicComponent for later use.
        var physic = particle is GameEffectPlayOnce pooled ? pooled.addPhysic() : particle.physicComponent = PhysicComponent.addToActor(particle);
        // The scatter is up to half the force on each axis: force 4 at 180 degrees gives vx
        // between -6 and -2 and vy between -2 and 2.
        physic.vx = force * MyMath.myCos(angle) + around(force / 2);
        physic.vy = force * MyMath.mySin(angle) + around(force / 2);
        shrink(particle, 1);
        var fade = LogicFadeInAlphaToDestroy.addToActor(particle);
        fade.wait = wait;
        fade.alphaFadeSpeed = alphaSpeed;
        LogicSlowDownFadeOut.addToActor(particle);
    }

    protected static void shrink(Actor particle, float from)
    {
        var pop = EffectScaleBackTo1.addToActor(particle, from, from);
        pop.ease = 0.05f;
        // The scale goes to 0, and with it the particle itself ends.
        pop.scaleGotoX = pop.scaleGotoY = 0;
        pop.destroyActorOnEnd = true;
    }

    /// <summary>
    /// A random 0 gives -distance, 0.5 gives 0, and values near 1 come close to +distance.
    /// </summary>
    internal static float around(float distance) => (MathFlash.random() * 2 - 1) * distance;

    public virtual void createDashParticule()
    {
        var burst = GameEffectPlayOnce.createStaticFx(layer, ModelFlashAnimationEnum.HERO_DASH_ANIM, (int)hero.px, (int)hero.py);
        Utils.setColorOknar(burst.renderComponent!.animView.anim, hero.modelPlayer.color);
        // Ten rounds of three make 30 particles: forces 1, 2, 3 in the first round, 10, 11, 12 in
        // the last.
        for (var k = 3; k <= 12; k++)
            for (var force = k - 2; force <= k; force++)
                createParticule(force, 0, 0.025f);
    }
}
