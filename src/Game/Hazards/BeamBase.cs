namespace Qvx.Game;

/// <summary>
/// What every beam shares: a look whose frames follow the music, a straight line that hurts, a kick of the camera at the strike,
/// a shake while it burns, and a texture that messages start and stop.
/// </summary>
public abstract class BeamBase : Spawn
{
    public const float BASE_BEAM_RADIUS = 12.5f;
    public const float BEAM_RADIUS_ZIPPER_SMALL = 7.025f;

    const int SHAKE = 20;
    const int KICK_BACK_X = 20, KICK_BACK_Y = 10, KICK_BACK_STEPS = 10;

    public float radius = BASE_BEAM_RADIUS;
    public LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    public bool kickbackCamOnStrike = true;
    /// <summary>Degrees.</summary>
    public float angle;
    /// <summary>Thickness; negative values mirror it.</summary>
    public float scale = 1;
    public ModelFlashAnimation modelAnim;
    public bool shakeOnIdle;
    public EffectShakeConstant effectShake;
    /// <summary>The line that hurts starts one radius ahead, so that its round end does not reach behind the beam.</summary>
    public bool mustOffsetCol;

    protected BeamBase()
    {
        GameScene.instance.enemyManager.add(this);
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.BEAM);
        LogicWaitBehind.addToActor(this, crumbles);
        modelAnim = plainLook;
        renderComponent = RenderComponent.addToActor(this, layer, modelAnim);
        effectShake = EffectShakeConstant.addToActorConstant(this, 0, 0);
        effectShake.enabled = false;
        effectShake.onShakeApplied.addCallback(new Callback(onShakeApplied));
        setRandomPos();
    }

    protected virtual ModelFlashAnimation plainLook => ModelFlashAnimationEnum.ENEMY_BEAM_ANIM;
    /// <summary>Or it hurts until it is gone.</summary>
    protected virtual bool crumbles => true;
    protected virtual DisplayObjectContainer layer => CameraFlashContainers.instance.enemyVisual;

    protected FlashAnimation? art => renderComponent?.animView.anim;
    protected MovieClip? beamMc => art?.getChildByName("beamMc") as MovieClip;
    /// <summary>Where the beam points as it is shown. The clip's own rotation is less exact.</summary>
    protected float direction => renderComponent!.animView.rotation;
    /// <summary>The moving texture of some looks.</summary>
    protected MovieClip? textureMc => beamMc?.getChildByName("beamMc") as MovieClip;

    /// <summary>Counted from its place. What one sees begins where it hits.</summary>
    protected virtual float artStart => mustOffsetCol ? 0 : -MathF.Abs(radius);

    /// <summary>How long the line is that hurts.</summary>
    protected abstract float reach { get; }

    public override void setRandomPos() => placeInView(50, 40);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelAnim = m.getFlashAnimStr("visual", plainLook);
        angle = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        if (m.hasParam(ModelParamEnum.SIZE)) scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        shakeOnIdle = m.getBool(ModelParamEnum.SHAKE_ON_IDLE);
        if (m.hasParam(ModelParamEnum.AUTO_SHAKE_CAM)) kickbackCamOnStrike = m.getBool(ModelParamEnum.AUTO_SHAKE_CAM);
    }

    public override void refresh()
    {
        if (destroyed) return;
        showLook();
        if (beamMc is { } beam) beam.x = artStart;
        effectShake.shakeForceX = MyMath.mySin(angle) * SHAKE;
        effectShake.shakeForceY = MyMath.myCos(angle) * SHAKE;
        base.refresh();
    }

    protected virtual void showLook()
    {
        renderComponent!.setAnim(modelAnim);
        renderComponent.animView.rotation = angle;
        if (art is { } clip) clip.rotation = angle;
        if (beamMc is not { } beam) return;
        // or the next frame of the art would take the size back
        beam.updateInternal = false;
        beam.scaleY = scale;
    }

    /// <summary>Mirrored art lies a little off its line.</summary>
    protected void shiftMirrored(float offset)
    {
        if (scale >= 0) return;
        px += MyMath.mySin(direction) * offset;
        py += MyMath.myCos(direction) * offset;
        if (beamMc is { } beam) beam.y = offset;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        beamMc?.gotoAndStop(renderComponent!.animView.getCurrentFrame());
        if (canHurt()) HandleCollision();
    }

    protected virtual bool canHurt() => timeline.isInIdleTime();

    public virtual void HandleCollision()
    {
        if (art == null) return;
        float cos = MyMath.myCos(direction), sin = MyMath.mySin(direction);
        var ahead = mustOffsetCol ? radius : 0;
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px + cos * ahead, py + sin * ahead, radius, cos * reach, sin * reach);
    }

    public override void onWarningTimeComplete()
    {
        if (kickbackCamOnStrike) kickback();
        effectShake.enabled = shakeOnIdle;
    }

    public override void onOutroTimeComplete() => effectShake.enabled = false;

    public void kickback() => EffectKickBackElastic.addToActor(
        CameraFlash.mainCamera.actorForTransform, MyMath.myCos(angle) * KICK_BACK_X, MyMath.mySin(angle) * KICK_BACK_Y, KICK_BACK_STEPS);

    // the art follows each jolt at once
    void onShakeApplied() => renderComponent!.refresh();

    public override void receiveMessage(string str)
    {
        if (str == "playZipperAnim") playZipperAnim();
        else if (str == "stopZipperAnim") stopZipperAnim();
    }

    public virtual void playZipperAnim() => textureMc?.recurPlay();
    public virtual void stopZipperAnim() => textureMc?.recurStop();

    public override void foretell(Foretold danger, float from, float to)
    {
        if (timeline.isIdleTimeComplete()) return;
        var angle = renderComponent!.animView.rotation * MathF.PI / 180;
        var physic = physicComponent;
        danger.add(new(
            px + (physic?.vx ?? 0) * from, py + (physic?.vy ?? 0) * from, StableMathF.Cos(angle), StableMathF.Sin(angle),
            MathF.Abs(radius), (this as BeamBorderless)?.height ?? 2000, from, to, 0));
    }
}
