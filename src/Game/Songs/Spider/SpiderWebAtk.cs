/*
 * Runs two song effects: a web attack fixed at a point, and a camera sway. The web's picture is
 * synced with its timeline, and it destroys itself once that timeline is before the warning or
 * after the outro. SpiderCam shows nothing of its own: it hangs a tween on the shared main camera,
 * so its destroy has to take that tween off again.
 */
namespace Qvx.Game;

/// <summary>A web that is spun at a point, and cuts.</summary>
public class SpiderWebAtk : EffectSpawn
{
    const int BORDER = 100;

    /// <summary>Percent.</summary>
    public float size = 180;

    public SpiderWebAtk()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_SPIDER_WEB_ATK);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.SPIDER_WEB);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new SpiderWebAtk();

    public override void setRandomPos() => placeInView(BORDER, BORDER);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        size = m.getNumber(ModelParamEnum.SIZE);
        view.setScale(size / 100);
        refresh();
    }

    public override void update()
    {
        base.update();
        if (!destroyed && timeline.isBeforeWarningOrAfterOutro()) destroy();
    }

    public static void foretell(Forecast ahead) => ahead.disc(ahead.size * 0.95f);
}

/// <summary>The camera sways on a flat ellipse, and stops with a jolt wherever it is.</summary>
public class SpiderCam : EffectSpawn
{
    const int WIDE = 400, HIGH = 50, JOLT = 25;
    const float SPEED = 0.4f, GROWS = 0.003f;

    readonly EffectRotateWithTween tween;

    static CameraFlash camera => CameraFlash.mainCamera;

    public SpiderCam()
    {
        // the older one lets go of the camera first
        BossSpider.destroyOtherBoss1<SpiderCam>();
        tween = camera.addComponent(new EffectRotateWithTween { xDistance = WIDE, yDistance = HIGH, speedRotX = SPEED, speedRotY = SPEED });
        tween.tween.ease = GROWS;
    }

    public static Spawn create() => new SpiderCam();

    public override void onOutroTimeComplete()
    {
        // Destroying comes first because it sets the camera's position; the jolt then starts from
        // there and is not overwritten.
        destroy();
        shakeCamera(JOLT, JOLT);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The place is read before the tween is removed and set again after, so the camera stays
        // where the sway left it, whatever the removal does to it.
        float x = camera.px, y = camera.py;
        if (tween.started) tween.cleanAddedComponents();
        tween.destroyAndRemoveFromActor();
        camera.setPos(x, y);
    }
}
