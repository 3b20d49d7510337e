/*
 * Throws the burst of a dash at a point of the user interface, in the shape, trail and colour of
 * the player. The movement comes from the same fly method as in the levels, so a change there
 * shows in the menus too.
 */
namespace Qvx.Game;

/// <summary>The burst of a dash for the cursors of menus.</summary>
public class HeroParticuleComponentInUI(ModelPlayer pModelPlayer)
{
    const int SPREAD = 10;

    public float rotationParticule = 180;
    public readonly MetaPlayer metaPlayer = PlayerManager.instance.getFromModel(pModelPlayer)!;
    public readonly Point pos = new();

    public void createDashParticule(float x, float y)
    {
        // Kept for createParticule, which scatters its particles around the last point given here.
        pos.setTo(x, y);
        tinted(UIEffect.createStaticUiFx(ModelFlashAnimationEnum.HERO_DASH_ANIM, x, y));
        for (var k = 3; k <= 12; k++)
            for (var force = k - 2; force <= k; force++)
                createParticule(force, 0, 0.025f);
    }

    public UIEffect createParticule(float force, float wait, float alphaSpeed)
    {
        var particle = tinted(UIEffect.createStaticUiFx(
            metaPlayer.metaPlayerInfo.GetTrail().particuleAnim, pos.x + HeroParticuleComponent.around(SPREAD), pos.y + HeroParticuleComponent.around(SPREAD)));
        // A cursor has no velocity to fly against, so the angle aims at 180 degrees, and the
        // spread comes from the scatter in fly.
        rotationParticule = Utils.GetHomingAngle2(rotationParticule, 180, 0.5f);
        HeroParticuleComponent.fly(particle, metaPlayer, rotationParticule, force, wait, alphaSpeed);
        return particle;
    }

    UIEffect tinted(UIEffect effect)
    {
        Utils.setColorOknar(effect.renderComponent!.animView.anim, metaPlayer.modelPlayer.color);
        return effect;
    }
}
