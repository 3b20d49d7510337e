/*
 * Two spawns whose art is played in time with the music and whose blows hang on frame numbers. The
 * first takes its look, size and flight time from its meta spawn, shakes the camera twice, then
 * replaces itself with an FxLunarWhaleExplosion that gets the same values. The bar plays to its
 * last blow, can be pushed on early by a message, and drops by gravity once its outro is over.
 * Both also describe their danger areas through foretell, whose numbers have to be kept in line
 * with the art by hand.
 */
namespace Qvx.Game;

/// <summary>Something huge that comes into view with the music, and bursts into a shape. It hurts by its art.</summary>
public class FxLunarWhale : EffectSpawn
{
    /// <summary>
    /// SMALLEST is a floor for size; the other three are frames of the animation.
    /// </summary>
    const int SMALLEST = 10, STRIKE = 120, SECOND_BLOW = 145, BURST = 165;
    const float SHAPE_STAYS = 1500, USUAL_SIZE = 50;

    /// <summary>How long the pieces of its shape fly, in milliseconds.</summary>
    public float timeExploding = 5000;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_LUNARWHALE_SHAPE2_ANIM;
    public float size = 50;

    public FxLunarWhale()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.ENEMY_LUNAR_WHALE_BLOCK2_ANIM);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.LUNAR_WHALE);
        LogicWaitBehind.addToActor(this);
    }

    public static Spawn create() => new FxLunarWhale();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        modelAnim = m.metaParams.getFlashAnimStr("customChoice", modelAnim);
        // The constructor has set the BLOCK2 art, which stays for other shapes. The swap must come
        // before showReach, which looks for the ring in the current clip.
        if (modelAnim == ModelFlashAnimationEnum.FX_LUNARWHALE_SHAPE3_ANIM) view.setAnim(ModelFlashAnimationEnum.ENEMY_LUNAR_WHALE_BLOCK3_ANIM);
        // The length of the outro serves as the flight time of the pieces.
        timeExploding = m.getTimeline().outroAsNumber();
        size = MathF.Max(SMALLEST, m.metaParams.getNumber(ModelParamEnum.SIZE));
        showReach();
    }

    /// <summary>A ring tells how far it will burst.</summary>
    void showReach()
    {
        // Art without a ring is left as it is. The ring is drawn for a size of 50, so a size of
        // 100 scales it to 2 and the floor of 10 to 0.2.
        if (clip?.getChildByName("reachMc") is not { } ring) return;
        ring.updateInternal = false;
        ring.scaleX = ring.scaleY = size / USUAL_SIZE;
    }

    public override void start()
    {
        base.start();
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(shakeCam), STRIKE);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(shakeCam), SECOND_BLOW);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(() => explodeWithAnim()), BURST);
    }

    void shakeCam()
    {
        shakeCamera(5, 5);
        EffectShakeRotateUI.addToActor(this, clip!, 10);
    }

    public override void update()
    {
        base.update();
        // It can have ended during base.update, for instance by bursting, and then its timeline is
        // no longer asked.
        if (!destroyed && timeline.isBeforeWarningOrAfterOutro()) destroy();
    }

    /// <summary>
    /// Hands over to the explosion and ends this spawn. The explosion's start reads modelAnim, size
    /// and timeExploding, so they must be set before it starts, and after syncWithMusic so that
    /// these values stand.
    /// </summary>
    public FxLunarWhaleExplosion explodeWithAnim()
    {
        var explosion = new FxLunarWhaleExplosion();
        explosion.syncWithMusic(ModelSpawnEnum.LUNAR_WHALE_EXPLOSION, this);
        // The explosion fades at the end of its outro, so this sets how long the shape stays.
        explosion.metaSpawn.getTimeline().setOutro(SHAPE_STAYS);
        (explosion.modelAnim, explosion.size, explosion.timeExploding) = (modelAnim, size, timeExploding);
        explosion.setPos(px, py);
        destroy();
        return explosion;
    }

    public static void foretell(Forecast ahead) => ahead.danger.band(ahead.x - 110, ahead.y, 0, 75, 0, ahead.lasts, length: 150);

    public override void foretell(Foretold danger, float from, float to)
    {
        danger.disc(px - 90, py, 125, from, to);
        danger.disc(px + 90, py, 125, from, to);
        // The burst follows the strike. Its radius is 275 at size 50, and the flight time is
        // turned from milliseconds into steps.
        danger.disc(px, py, 5.5f * size, to, to + timeExploding * EngineTime.STEPS_PER_SECOND / 1000);
    }

    /// <summary>It shows how far it will burst.</summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is FxLunarWhaleExplosion && isNear(newcomer, 1) ? ALWAYS : 0;
}

/// <summary>A bar that comes into view with the music, can be told to go a step further, and falls away.</summary>
public class FxLunarWhaleBar : EffectSpawn
{
    const int FIRST_BLOW = 140, SECOND_BLOW = 158, LAST_BLOW = 165;

    /// <summary>Where it falls to, in degrees.</summary>
    public float rotation = 180;
    public readonly LogicSyncRenderWithTimeline logiceSync;

    public FxLunarWhaleBar()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_LUNARWHALEBAR_ANIM);
        logiceSync = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.LUNAR_WHALE_BAR);
        // The bar has to outlive its animation in order to fall; LogicDestroyOutsideOfCamBounds
        // then removes it once it has left the view.
        logiceSync.destroyActorOnEnd = false;
        LogicWaitBehind.addToActor(this);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(() => EffectShakeRotateUI.addToActor(this, clip!, 10)), LAST_BLOW);
        foreach (var blow in new[] { FIRST_BLOW, SECOND_BLOW }) view.addCallbackOnFrameSameFrameOrGreater(new Callback(() => shakeCamera(0, 10)), blow);
        view.isLooping = false;
        physicComponent = PhysicComponent.addToActor(this);
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new FxLunarWhaleBar();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        rotation = m.metaParams.getNumber(ModelParamEnum.ROTATION_OFFSET);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        // The art lies across the direction of the fall: a rotation of 180 turns the view to 270
        // while the bar falls to the left.
        view.rotation = rotation + 90;
        base.refresh();
    }

    public override void receiveMessage(string str)
    {
        if (str != "nextStep") return;
        // Goes off before the jump, or the sync could pull the animation back to the frame of the
        // music. It stays off, so the art plays on by itself.
        logiceSync.enabled = false;
        view.isLooping = false;
        var frame = view.getCurrentFrame();
        // From frame 100 it jumps to 140, from 150 to 158; from 158 on it just plays on.
        if (frame < SECOND_BLOW) view.gotoAndPlay(frame < FIRST_BLOW ? FIRST_BLOW : SECOND_BLOW);
    }

    public override void onOutroTimeComplete()
    {
        // Gravity of length 1 along rotation: 90 degrees gives (0, 1), straight down.
        physicComponent!.gravX = MyMath.myCos(rotation);
        physicComponent.gravY = MyMath.mySin(rotation);
    }

    public static void foretell(Forecast ahead) => ahead.danger.band(0, ahead.y, 0, 28, 0, ahead.lasts);

    /// <summary>
    /// Uses the rotation of the view, not the direction of the fall, and keeps the danger up for 20
    /// steps past the end.
    /// </summary>
    public override void foretell(Foretold danger, float from, float to) => danger.both(px, py, renderComponent!.animView.rotation, 34, from, to + 20);
}
