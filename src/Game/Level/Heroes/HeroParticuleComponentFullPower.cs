/*
 * Adds full-power particles to the plain trail of the base class: a second trail while the hero
 * moves, a glow while isEmanating is set, and the bursts of the dash and of lazerAtk. All come
 * from createFullPower, which leaves their colour alone and turns its own fullPowerAngle, so the
 * two trails do not disturb each other's direction.
 */
namespace Qvx.Game;

/// <summary>A hero at full power glows in all directions.</summary>
public class HeroParticuleComponentFullPower : HeroParticuleComponent
{
    const int WIDE_SPREAD = 25;

    public bool isEmanating = true;
    float fullPowerAngle = 180;

    public override void update()
    {
        base.update();
        if (hero.physicComponent!.isMoving())
        {
            if (heroDash.isDashing) createFullPower(2, 10, 0.05f);
            else if (MathFlash.random() < 0.5f) createFullPower(3, 0, 0.05f);
        }
        if (isEmanating) createParticuleEmanate();
    }

    public GameEffect createFullPower(float force, float wait, float alphaSpeed)
    {
        var particle = GameEffectPlayOnce.createStaticFx(layer, ModelFlashAnimationEnum.HERO_PARTICULE_FULL_POWER,
            hero.px + around(WIDE_SPREAD), hero.py + around(WIDE_SPREAD));
        throwBack(particle, ref fullPowerAngle, force, wait, alphaSpeed);
        return particle;
    }

    public void createParticuleEmanate()
    {
        var physic = createFullPower(5, 30, 0.025f).physicComponent!;
        // createFullPower has thrown the particle backwards. That is stopped, so only the pull in
        // a random direction moves it.
        physic.stopMovement();
        var angle = MathFlash.random() * 360;
        physic.gravX = 0.25f * MyMath.myCos(angle);
        physic.gravY = 0.25f * MyMath.mySin(angle);
    }

    public void emanePower() => createParticuleEmanate();

    public override void createDashParticule()
    {
        // Replaces the burst of the base class: the 30 particles are full-power ones here.
        var burst = GameEffectPlayOnce.createStaticFx(layer, ModelFlashAnimationEnum.HERO_DASH_ANIM, hero.px, hero.py);
        Utils.setColorOknar(burst.renderComponent!.animView.anim, hero.modelPlayer.color);
        for (var k = 3; k <= 12; k++)
            for (var force = k - 2; force <= k; force++)
                createFullPower(force, 0, 0.025f);
    }

    public void lazerAtk()
    {
        for (var i = 0; i < 20; i++) createParticuleLazer();
    }

    public void createParticuleLazer()
    {
        var particle = createFullPower(20, 30, 0.05f);
        // createFullPower has already added a shrink from scale 1. It must go first, or two
        // effects would work on the same scale.
        particle.destroyAndRemoveAllComponent<EffectScaleBackTo1>();
        shrink(particle, 2);
        particle.physicComponent!.vx = around(10);
        // Upwards, at a speed between 5 and 10, as y grows downwards.
        particle.physicComponent.vy = -5 - MathFlash.random() * 5;
    }
}
