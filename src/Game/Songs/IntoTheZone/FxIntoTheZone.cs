/*
 * Puts up two backdrops, each a spawn placed where the camera is at that moment and ended by its
 * own timeline. The tunnel fills itself with lines in start, then a timer in update adds more. Its
 * lines are children of its clip, so its alpha and rotation carry over to them, and destroy has to
 * take them out before the clip goes. The squares are put straight on the back layer instead, so
 * they don't depend on the clip of their spawner.
 */
namespace Qvx.Game;

/// <summary>A tunnel behind everything. Frames run through it from its first moment on. It hurts nobody.</summary>
public class FxIntoTheZoneBack : EffectSpawn
{
    const int BELOW = 180, EVERY = 7, LENGTH = 120;
    const float SWAY = 3, SWAY_SPEED = 2;

    static readonly Messages<FxIntoTheZoneBack> MESSAGES = new() { { "goNuts", tunnel => tunnel.goNuts() } };

    readonly SimpleTimer simpleTimer = new() { waitMax = EVERY };
    /// <summary>Phase of the sway, in degrees, and how fast it goes on.</summary>
    public float rot, rotSpeed;
    /// <summary>
    /// The angle that the sway swings around. applyParams sets it, and update adds the sway to it.
    /// </summary>
    public float rotOffset;
    public readonly EffectRotate effectRotateGoNuts;
    // while scenes change, the instance is the next one already
    readonly GameScene scene = GameScene.instance;

    public FxIntoTheZoneBack()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_INTO_THE_ZONE_BACK_ANIM);
        view.sendToBack();
        view.fps = 30;
        simpleTimer.reset();
        // Added switched off, so that goNuts only has to enable it.
        effectRotateGoNuts = EffectRotate.addToActorAdvanced(this, 10, 0, 1, 2);
        effectRotateGoNuts.enabled = false;
    }

    public static Spawn create() => new FxIntoTheZoneBack();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py + BELOW);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        view.rotation = rotOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        refresh();
    }

    public override void start()
    {
        base.start();
        clip!.alpha = getAlpha();
        // Starts lines at frames 1, 8, 15 and so on up to 120, 18 in all, spaced as if the timer
        // had been running for a while.
        for (var frame = 1; frame <= LENGTH; frame += EVERY) createLine().renderComponent!.animView.gotoAndPlay(frame);
    }

    public GameEffectPlayOnce createLine() => GameEffectPlayOnce.createStaticFx(clip!, ModelFlashAnimationEnum.FX_INTO_THE_ZONE_LINE_ANIM, 0, 0);

    /// <summary>
    /// Fades in over the warning: with 0.25 of it left, alpha is 0.75.
    /// </summary>
    public float getAlpha() => timeline.isWarningTimeComplete() ? 1 : 1 - timeline.getTimeLeftWarningPrct();

    void goNuts()
    {
        // Until now rot stands at 0 and the tunnel rests at rotOffset. At 2 degrees an update, a
        // full swing of 3 degrees to either side takes 180 updates.
        rotSpeed = SWAY_SPEED;
        effectRotateGoNuts.enabled = true;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        clip!.alpha = getAlpha();
        simpleTimer.update();
        if (simpleTimer.isCompleted())
        {
            simpleTimer.reset();
            createLine();
        }
        rot += rotSpeed;
        view.rotation = MyMath.mySin(rot) * SWAY + rotOffset;
        if (timeline.isBeforeWarningOrAfterOutro()) destroy();
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    // its clip goes back to a pool, and must not take the frames along
    public override void destroy()
    {
        if (destroyed) return;
        var effects = scene.fxManager.actorList;
        // Runs backwards because destroying an effect can shorten the list, and checks i against
        // Count again in case more than one entry went.
        for (var i = effects.Count - 1; i >= 0; i--)
            if (i < effects.Count && effects[i] is GameEffectPlayOnce { destroyed: false, renderComponent: { } line } && line.animView.visual == clip)
                effects[i].destroy();
        // Comes last, as the loop above still compares against clip.
        base.destroy();
    }
}

/// <summary>Drops squares that sink into the distance, one after another. They hurt nobody.</summary>
public class FxIntoTheZoneSquareIn : EffectSpawn
{
    const int EVERY = 10;

    readonly SimpleTimer simpleTimer = new() { waitMax = EVERY };
    public float numSquare;

    public FxIntoTheZoneSquareIn()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.EMPTY);
        simpleTimer.reset();
    }

    public static Spawn create() => new FxIntoTheZoneSquareIn();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void update()
    {
        base.update();
        if (destroyed) return;
        simpleTimer.update();
        if (simpleTimer.isCompleted())
        {
            simpleTimer.reset();
            // Takes px and py as they are now, so a square starts at the spawner's present place.
            GameEffectPlayOnce.createStaticFx(layers.backFxVisual, ModelFlashAnimationEnum.FX_INTO_THE_ZONE_SQUARE_IN_ANIM, px, py);
            numSquare++;
        }
        if (timeline.isBeforeWarningOrAfterOutro()) destroy();
    }
}
