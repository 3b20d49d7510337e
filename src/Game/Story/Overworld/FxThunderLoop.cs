using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A storm stands over the place for as long as the scene lasts.</summary>
public class FxThunderLoop : Actor
{
    const int HIGHER = 134;

    static readonly int[] STRIKES = [10, 123, 299, 438, 553];

    FlashAnimationView view => renderComponent!.animView;
    static bool isCalm => MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode;

    public FxThunderLoop(ModelFlashAnimation modelAnim)
    {
        GameScene.instance.fxManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.fore2FxVisual, modelAnim);
        setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py - HIGHER);
        onAnim();
        refresh();
    }

    public static FxThunderLoop createForVolcano() => new(isCalm ? FX_VOLCANO_THUNDER_LOOP_PM : FX_VOLCANO_THUNDER_LOOP);

    public static FxThunderLoop createForTower()
    {
        var storm = new FxThunderLoop(isCalm ? FX_TOWER_THUNDER_LOOP_PM : FX_TOWER_THUNDER_LOOP);
        storm.view.setScale(2);
        return storm;
    }

    // sounds and end are forgotten once they came, so each round asks anew
    void onAnim()
    {
        foreach (var frame in STRIKES) view.registerSound(frame, ModelSoundEnum.SFX_YUB_GENERIC_LIGHTNING);
        view.addEndCallback(new Callback(onAnim));
    }
}
