namespace Qvx.Game;

/// <summary>Drops a plant into a clip some time after a beat.</summary>
public class LogicIndustryEntryPlantGroup(MovieClip pParent) : ActorComponent
{
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_INDUSTRY_ENTRY_PLANT1;
    public readonly MovieClip parent = pParent;
    /// <summary>Frames from the beat to the plant.</summary>
    public float wait = 23;
    public Callback? onCreatePlant;
    /// <summary>From 2 on: only every so many beats.</summary>
    public int everyStepOf;
    public int numBeat;
    public GameEffectPlayOnce? lastPlant;

    public void onBeat()
    {
        if (!enabled) return;
        numBeat++;
        if (everyStepOf < 2 || numBeat % everyStepOf == 0) CallbackWaitEffect.addWaitCallFctToActor(actor!, createPlant, wait);
    }

    public void createPlant()
    {
        if (!enabled || destroyed) return;
        lastPlant = GameEffectPlayOnce.createStaticFx(parent, modelAnim, 0, 0);
        onCreatePlant?.call();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        lastPlant = null;
    }
}
