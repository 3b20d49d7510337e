/*
 * Plays a line of triangles, first in step with the timeline, then freely once the warning is
 * over. The free run starts a camera shake at frame 155 and ends it with the clip.
 */
namespace Qvx.Game;

/// <summary>A line of triangles that goes off one after the other, and shakes the picture towards its end.</summary>
public class DavezezTriangleLine : EffectSpawn
{
    const int STRIKE = 120, IDLE = 222, OUTRO = 223;
    const int SHAKES = 155, FORCE = 5;

    public readonly LogicSyncRenderWithTimeline logicSync;
    public EffectShakeConstant? effectShake;

    public DavezezTriangleLine()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_DAVEZEZ_TRIANGLE_LINE_ANIM);
        logicSync = LogicSyncRenderWithTimeline.addToActor(this, STRIKE, IDLE, OUTRO);
    }

    public static Spawn create() => new DavezezTriangleLine();

    /// <summary>From here on it plays by itself.</summary>
    public override void onWarningTimeComplete()
    {
        // The sync has to let go first, or it would compete with the free play for the frame.
        logicSync.enabled = false;
        view.isLooping = false;
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(startShake), SHAKES);
        view.addEndCallback(new Callback(onEndAnim));
        view.play();
    }

    /// <summary>
    /// The shake sits on the camera's actor, not on this one, so it would outlast the line. Hence
    /// both the end of the clip and destroy remove it; setting it to null makes a second call
    /// harmless.
    /// </summary>
    public void startShake() => effectShake ??= EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, FORCE, FORCE);

    public void destroyShake()
    {
        effectShake?.destroyAndRemoveFromActor();
        effectShake = null;
    }

    public void onEndAnim() => destroyShake();
    public override void onOutroTimeComplete() => destroy();

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyShake();
    }
}
