namespace Qvx.Game;

/// <summary>The common red bullet: it spins and sways on its way.</summary>
public class RedAmmo : Ammo
{
    public RedAmmo()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.ENEMY_REDAMMO_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        LogicRotate.addToActor(this).rotateSpeed = 1;
        EffectRotate.addToActorAdvanced(this, 3, 3, 10, 10);
    }

    protected override bool hurtsByCircle => false;
}
