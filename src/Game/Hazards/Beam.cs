using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A ray that shows a thin line first, fires on the beat and hurts every hero on its way until its time is over.</summary>
public class Beam : BeamBase
{
    public const float BEAM_RADIUS_ZIPPER = 59.55f;
    public const float BEAM_ZIPPER_OFFSET = 4.275f;
    public const float BEAM_ZIPPER_SMALL_OFFSET = 0.4f;

    const int TINT_START = 2, TINT_END = 8;
    const float BROAD = 45;

    /// <summary>From the strike to the outro.</summary>
    public bool isDoingDmg;
    /// <summary>Hurts from its creation on, not only after the strike.</summary>
    public bool startColAtStart;

    public Beam() => refresh();

    public static Spawn createBeam() => new Beam();

    protected override float reach => 2000;
    protected override bool canHurt() => startColAtStart || base.canHurt();

    protected static bool isCalm => MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        if (modelAnim == ENEMY_BEAM_2_ANIM || modelAnim == ENEMY_BEAM_ZIPPER || modelAnim == ENEMY_BEAM_ZIPPER_SMALL) mustOffsetCol = true;
        refresh();
    }

    protected override void showLook()
    {
        base.showLook();
        measure();
    }

    protected void measure()
    {
        if (modelAnim == ENEMY_BEAM_ZIPPER)
        {
            radius = BEAM_RADIUS_ZIPPER;
            shiftMirrored(BEAM_ZIPPER_OFFSET);
        }
        else if (modelAnim == ENEMY_BEAM_ZIPPER_SMALL)
        {
            radius = BEAM_RADIUS_ZIPPER_SMALL;
            shiftMirrored(BEAM_ZIPPER_SMALL_OFFSET);
        }
        else radius = scale * BASE_BEAM_RADIUS;
    }

    public override void onWarningTimeComplete()
    {
        // several broad ones in a row would be too much light for some eyes
        if (!isCalm && MathF.Abs(radius) < BROAD)
        {
            CallbackWaitEffect.addWaitCallFctToActor(this, AddTint, TINT_START);
            CallbackWaitEffect.addWaitCallFctToActor(this, RemoveTint, TINT_END);
        }
        shootBeam();
        base.onWarningTimeComplete();
    }

    public override void onOutroTimeComplete()
    {
        stopBeamDmg();
        base.onOutroTimeComplete();
    }

    public virtual void shootBeam() => isDoingDmg = true;
    public virtual void stopBeamDmg() => isDoingDmg = false;

    public void AddTint() => Utils.setColorOknar(beamMc, 0xFFFFFF);
    public virtual void RemoveTint() => Utils.resetColor(beamMc);

    public static void foretell(Forecast ahead) => ahead.danger.band(ahead.x, ahead.y, ahead.turn, BASE_BEAM_RADIUS * ahead.scale, 0, ahead.lasts);
}
