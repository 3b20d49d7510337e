namespace Qvx.Game;

/// <summary>
/// What songs show, and the attacks that grow out of it. It stands where its entry says, follows the music by its clock or by
/// <see cref="LogicSyncRenderWithTimeline"/>, hears words by a table of <see cref="Messages{T}"/> and draws its choices by <see cref="Spawn.draw"/>.
/// </summary>
public abstract class EffectSpawn : Spawn
{
    protected EffectSpawn() => GameScene.instance.enemyManager.add(this);

    protected static CameraFlashContainers layers => CameraFlashContainers.instance;
    protected FlashAnimationView view => renderComponent!.animView;
    protected FlashAnimation? clip => renderComponent?.animView.anim;

    public override void setRandomPos() { }

    protected void show(DisplayObjectContainer layer, ModelFlashAnimation look) => renderComponent = RenderComponent.addToActor(this, layer, look);

    protected void endWithClip() => view.addEndCallback(new Callback(destroy));

    /// <summary>For those that shake the picture: the camera itself stays.</summary>
    protected static void shakeCamera(float x, float y) => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, x, y);

    /// <summary>
    /// For attacks that come at once, as a rule: an entry may let them warn first. Until the strike they are there, dull and harmless.
    /// </summary>
    protected bool isAsleep => !timeline.isWarningTimeComplete();

    public static void setAwake(DisplayObjectContainer? clip, bool isAwake)
    {
        if (clip == null) return;
        clip.SetVisualColEnabledRecur(isAwake);
        // crimson turns into dull rose, and pale rims into grey
        if (isAwake) Utils.resetColor(clip);
        else Utils.setColorOknar(clip, 0.33f, 0.42f, 0.45f, 1);
        clip.alpha = isAwake ? 1 : 0.55f;
    }

    /// <summary>What stands there from one moment to the next is dull and harmless for so many steps.</summary>
    public static void wakeLater(Actor actor, int steps)
    {
        setAwake(actor.renderComponent?.animView.anim, false);
        CallbackWaitEffect.addWaitCallFctToActor(actor, () => setAwake(actor.renderComponent?.animView.anim, true), steps);
    }

    public static bool isSong(ModelSoundTrack track) => ActorNormalLevelLogic.getNormalLevelLogic()?.getCurrentModelSong() == track;
}
