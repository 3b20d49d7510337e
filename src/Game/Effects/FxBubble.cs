/*
 * Shows a bubble in step with its timeline and fires two rings of BossFinal2Ammo when the warning
 * ends. Both rings come from explode, which reads the fields at the moment it runs, so changing
 * them in between shapes the second ring.
 */
namespace Qvx.Game;

/// <summary>It swells while it warns, and bursts into a ring of shots, and a moment later into a second one between them.</summary>
public class FxBubble : EffectSpawn
{
    const int BORDER = 100, SECOND_RING = 150;
    const float USUAL_SPEED = 15;

    public int numSpikes = 16;
    public float speed = USUAL_SPEED;
    public ModelSide modelSide = ModelSideEnum.ANY;
    /// <summary>Degrees.</summary>
    public float rotExplodeOffset;
    public int randomOffset;

    public FxBubble()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_BUBBLE_ANIM);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.BUBBLE);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new FxBubble();

    /// <summary>
    /// Each call takes two new draw indices, so placing it again doesn't reuse the earlier ones.
    /// </summary>
    public override void setRandomPos() => placeInView(BORDER, BORDER, randomOffset++, randomOffset++);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        numSpikes = (int)MathFlash.round(m.getNumber(ModelParamEnum.NUM_SPIKES));
        rotExplodeOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        speed = m.getNumber(ModelParamEnum.SPEED);
        if (speed <= 0) speed = USUAL_SPEED;
        modelSide = m.getSide();
        // A given position wins; the side is only used when neither coordinate is set.
        if (m.getPosition()!.isAtLeastOneUsed()) return;
        if (modelSide.hasToPickRandomSide()) modelSide = ModelSideEnum.pickRandomSide(draw(randomOffset++));
        modelSide.setToCamEdge(this);
        refresh();
    }

    public override void onWarningTimeComplete()
    {
        // Without spikes there is nothing to shoot, and the division below would fail to give an
        // angle.
        if (numSpikes < 1) return;
        explode();
        speed *= 0.9f;
        // Half a gap: 16 spikes stand 22.5 degrees apart, so the second ring is turned by 11.25.
        // It is also slower, 13.5 instead of 15.
        rotExplodeOffset += 360f / numSpikes * 0.5f;
        TimerBasedOnMusic.addWaitCallbackToNewActor(this, new Callback(explode), SECOND_RING);
    }

    public void explode()
    {
        var weapon = WeaponCircleComponent.addWeaponCircleToActor(this);
        weapon.ammoClass = typeof(BossFinal2Ammo);
        weapon.ammoNum = numSpikes;
        weapon.rotOffset = rotExplodeOffset;
        weapon.circleVelocity = speed;
        weapon.shoot(0, 0);
    }

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 130, from, from + 30);

    public override int hasAnnounced(Actor newcomer) => newcomer is BossFinal2Ammo ? ALWAYS : 0;
}
