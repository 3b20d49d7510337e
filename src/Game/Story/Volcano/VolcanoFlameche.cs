/*
 * Makes the embers that rise through the view and the sparks that drip from a moving lid. On a
 * timer, LogicVolcanFlameche takes an ember from its pool or creates one, and the ember fades in,
 * shrinks, fades out and comes back through onEnd when destroyed. Init therefore has to set up
 * everything a used ember needs for another life. LogicVolcanoPlatformParticle works alone: its
 * owner sets x and y, and it works out the speed of the sparks from how y changes.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Embers that rise through the view, all the time.</summary>
public class LogicVolcanFlameche : ActorComponent
{
    const int EVERY = 2;

    readonly SimpleTimer simpleTimer = new() { waitMax = EVERY };
    readonly ActorPool<VolcanoFlameche> spare = new();
    /// <summary>
    /// Made once and shared by all the embers, so no new delegate is needed for each.
    /// </summary>
    Action<VolcanoFlameche>? giveBack;

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        createRainDrop();
    }

    public void createRainDrop()
    {
        var ember = spare.Unpool();
        if (ember == null) ember = new VolcanoFlameche();
        else ember.Init();
        // Has to be set for each life, since destroy clears it.
        ember.onEnd = giveBack ??= take;
    }

    /// <summary>Those that outlive the map are let go.</summary>
    void take(VolcanoFlameche ember)
    {
        // Once this component is destroyed, nothing would take embers out of the pool again.
        if (!destroyed) spare.Pool(ember);
    }
}

/// <summary>One of them: it fades in, wobbles, shrinks and is gone.</summary>
public class VolcanoFlameche : GameEffect
{
    const float FADES_IN = 0.01f, SHRINKS_TO = 0.25f, SHRINKS = 0.005f, FROM_BELOW = 100;
    const int BURNS = 600;

    public Action<VolcanoFlameche>? onEnd;
    public LogicAlphaOnOff logicAlpha { get; private set; } = null!;
    public float scale { get; private set; }

    public override void Init()
    {
        base.Init();
        renderComponent = RenderComponent.addToActorAgain(this, CameraFlashContainers.instance.mapBackVisual, FX_WATER_BOAT_PARTICLE_PINK_DARK_ANIM);
        physicComponent = PhysicComponent.addToActorAgain(this);
        LogicDestroyOutsideOfCamBounds.addToActor(this);
        // Between 0.1 and 0.4.
        scale = MathFlash.random() * 0.3f + 0.1f;
        // A used ember may still carry the speed of its last life.
        physicComponent.stopMovement();
        physicComponent.gravX = (MathFlash.random() * 0.1f - 0.05f) * 0.5f;
        // Always upwards, as the result lies between -0.075 and -0.025; a random 0.5 gives -0.05.
        // The sideways pull above is at most 0.025 either way.
        physicComponent.gravY = ((MathFlash.random() - 0.5f) * 0.1f - 0.1f) * 0.5f;
        var camera = CameraFlash.mainCamera;
        // Starts somewhere in the lowest 100 of the view.
        setPos(camera.getRandomXInBounds(MathFlash.random()), camera.boundsFOV.bottom - FROM_BELOW + MathFlash.random() * FROM_BELOW);
        var view = renderComponent.animView;
        view.setScale(scale);
        view.anim!.alpha = 0;
        logicAlpha = addComponent(new LogicAlphaOnOff(view.anim) { easeSpeed = FADES_IN });
        var shrink = EffectScaleBackTo1.addToActor(this, scale, scale);
        // The effect gets a goal of a quarter of the starting size instead, so an ember of 0.4
        // shrinks towards 0.1.
        shrink.scaleGotoX = shrink.scaleGotoY = scale * SHRINKS_TO;
        shrink.ease = SHRINKS;
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(this, fadeToDestroy, BURNS, false);
        EffectRotate.addToActorAdvanced(this, MathFlash.random() * 100, MathFlash.random() * 200, MathFlash.random() * 3, MathFlash.random() * 3);
        refresh();
    }

    public void fadeToDestroy()
    {
        // The fade-in stops first, or it would pull the alpha up while the fade-out takes it down.
        logicAlpha.enabled = false;
        LogicFadeInAlphaToDestroy.addToActor(this);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // onEnd is emptied before the call, because the call may pool the ember, and whoever takes
        // it next sets a new one. The check on destroyed above keeps an ember from being pooled
        // twice in one life.
        var end = onEnd;
        onEnd = null;
        end?.Invoke(this);
    }

    public override void OnPool()
    {
        base.OnPool();
        // The scene may already be gone, and then there is no manager to remove it from.
        MainGame.instance.gameSceneManager.gameScene?.fxManager.remove(this);
    }
}

/// <summary>Sparks that drip from a lid. Its owner moves the point that they come from.</summary>
public class LogicVolcanoPlatformParticle : ActorComponent
{
    const int EVERY = 3, BURNS = 30;
    const float BEYOND_VIEW = 100, GONE = 500;

    readonly SimpleTimer timer = new() { waitMax = EVERY };
    public float x, y;
    /// <summary>
    /// A yLast of 0 means that no height has been noted yet.
    /// </summary>
    float yLast, vy;

    public override void update()
    {
        base.update();
        timer.update();
        checkToCreateNew();
    }

    void checkToCreateNew()
    {
        if (!timer.isCompleted()) return;
        timer.reset();
        // The speed is the way the lid has sunk since the last tick: from 300 to 306 gives 6. A
        // rising lid gives 0, and the first tick leaves vy as it is.
        if (yLast != 0) vy = MathF.Max(0, y - yLast);
        // Noted even when the point is out of view, so that the first spark back in view does not
        // get a jump in height as its speed.
        yLast = y;
        if (CameraFlash.mainCamera.IsPosInFieldOfView(x, y, BEYOND_VIEW, BEYOND_VIEW)) createParticle();
    }

    /// <summary>They fall as fast as the lid does.</summary>
    public GameEffect createParticle()
    {
        var spark = GameEffect.createFx(CameraFlashContainers.instance.mapBackVisual, FX_WATER_BOAT_PARTICLE_PINK_DARK_ANIM, x, y);
        var size = MathFlash.random() * 0.2f + 0.2f;
        // Larger sparks get a little less pull and spread: a size of 0.2 gives 0.95 and one of 0.4
        // gives 0.9.
        var light = 1 - 0.25f * size;
        spark.renderComponent!.animView.setScale(size);
        var physics = spark.physicComponent = PhysicComponent.addToActor(spark);
        (physics.gravY, physics.vx, physics.vy) = (light * 0.25f, light * MathFlash.random() - 0.5f, vy);
        spark.moveBy(MathFlash.random() * 120 - 60, MathFlash.random() * 10 - 5);
        // About half of them also get this fade, whose length is cut to a whole number: 0.95 * 15
        // + 15 = 29.25 becomes 29.
        if (MathFlash.random() < 0.5f) EffectFadeOut.addToActor(spark, (int)(light * 15 + 15), 0xFFFFFF);
        LogicFadeInAlphaToDestroy.addToActor(spark).wait = BURNS;
        LogicDestroyOutsideOfCamBounds.addToActor(spark).offset = GONE;
        return spark;
    }
}
