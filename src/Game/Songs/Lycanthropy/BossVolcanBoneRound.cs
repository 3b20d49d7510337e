/*
 * Plays one long leap and makes the water answer it. The animation is synced to the music up to
 * its strike, then runs on freely and ends the actor when it is over. At the strike,
 * tryToSplashWater looks up the water and books splashes at the place of the leap and at the place
 * of the dive. Each splash makes a wave and a LogicBoneDroplets, which throws its drops at once
 * and draws its numbers through a counter on the leap.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Something long leaps out of the water and dives back in far to the right. Where it breaks the surface, the water splashes.</summary>
public class BossVolcanBoneRound : Spawn
{
    const float USUAL = 1.5f;
    const int LEAP = 900;

    // in steps from its strike on
    static readonly int[] LEAVES = [0, 14, 28, 42], DIVES = [80, 94, 108, 122];

    public float size = USUAL;
    public bool hasToShakeWater;
    /// <summary>
    /// Looked up at the strike; null before that, or if there is no water.
    /// </summary>
    public FxSubstepWater? fxWater;
    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    /// <summary>
    /// Running index for the draws of the drops. It lives here so that later splashes go on in the
    /// row instead of repeating the first.
    /// </summary>
    public int numParticle;

    FlashAnimationView view => renderComponent!.animView;

    public BossVolcanBoneRound()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemy2Visual, FX_BOSS_VOLCAN_JUMP_CIRCLE_ANIM);
        view.setScale(USUAL);
        view.addEndCallback(new Callback(destroy));
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(tryToSplashWater), AttackFrames.VOLCAN_LEAP.strike);
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.VOLCAN_LEAP);
    }

    public static Spawn create() => new BossVolcanBoneRound();

    /// <summary>The song places it.</summary>
    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The parameter is in percent of the usual scale: 100 gives 1.5, -100 gives -1.5. Zero
        // would make it invisible, so it becomes 1.
        size = m.getNumber(ModelParamEnum.SIZE) * 0.01f * USUAL;
        if (size == 0) size = 1;
        hasToShakeWater = m.getBool(ModelParamEnum.BOSS_VOLCAN_SPLASH);
        refresh();
    }

    public override void refresh()
    {
        // A negative size mirrors it from left to right, while the absolute value keeps it
        // upright.
        if (destroyed) return;
        (view.scaleX, view.scaleY) = (size, MathF.Abs(size));
        base.refresh();
        if (AppearLooks.isCalm) (view.anim?.getChildByName("warningMc") as MovieClip)?.gotoAndStop(1);
    }

    public override void onWarningTimeComplete()
    {
        // The sync goes off first, or it could set the frame back after the jump to the strike.
        logicRenderBasedOnWarning.enabled = false;
        view.gotoAndPlay(AttackFrames.VOLCAN_LEAP.strike);
    }

    public void tryToSplashWater()
    {
        fxWater = LogicOnVolcanWater.findWater();
        if (!hasToShakeWater || fxWater == null) return;
        // Four splashes at px as it leaves, at 0 to 42 steps, and four 900 further right as it
        // dives, at 80 to 122.
        foreach (var wait in LEAVES) CallbackWaitEffect.addWaitCallbackToActor(this, new Callback<float>(splashAt, 0), wait);
        foreach (var wait in DIVES) CallbackWaitEffect.addWaitCallbackToActor(this, new Callback<float>(splashAt, LEAP), wait);
    }

    void splashAt(float offset)
    {
        // Asked at each splash, because the water can go while the later ones still wait.
        if (fxWater is not { destroyed: false }) return;
        fxWater.fakeWaveMedium(px + offset, 2);
        new LogicBoneDroplets(this, px + offset);
        LogicOnVolcanWater.splash(px + offset, py);
    }
}

/// <summary>On hard and expert they are hot, and hurt; else they are only half there.</summary>
public class LogicBoneDroplets : LogicVolcanSpurt
{
    /// <summary>
    /// BELOW_EDGE is negative, so the drops start 200 above the bottom edge of the view.
    /// </summary>
    const int RADIUS = 20, BELOW_EDGE = -200;
    const float SIZE_OF_ART = 25;

    readonly BossVolcanBoneRound ring;
    readonly float x;

    /// <summary>
    /// The fields must be set before send, as shootParticle reads ring and x. The 15 is the number
    /// for this spurt, not the counter of the same name on the ring.
    /// </summary>
    public LogicBoneDroplets(BossVolcanBoneRound ring, float x)
    {
        (this.ring, this.x, numParticle) = (ring, x, 15);
        send();
    }

    protected override void shootParticle(int direction)
    {
        var isHot = BossMoves.byDifficulty(false, true, true);
        float draw() => BossMoves.draw(ring, ring.numParticle++);
        // Between 20 and 100 to the side for draws from 0 to 1; a draw of 0.5 gives 60.
        var offset = (80 * draw() + 20) * direction;
        var drop = createDrop(
            isHot ? ENEMY_ROUND_SPIKES_ANIM : FX_WATER_BOAT_PARTICLE_PINK_ANIM, x + offset, CameraFlash.mainCamera.boundsFOV.bottom + BELOW_EDGE,
            (2 * draw() + 1) * direction, -12 * draw() - 12);
        var view = drop.renderComponent!.animView;
        if (isHot)
        {
            // 20 / 25 scales the art to 0.8, so that it matches the radius of the circle that
            // hits. Only hot drops get such a circle.
            view.setScale(RADIUS / SIZE_OF_ART);
            var circle = CollisionCircleComponent.addToActor(drop);
            circle.circleCol.radius = RADIUS;
            circle.setTargets(Hero.allCollisionEnemy);
        }
        else if (view.anim is { } clip) clip.alpha = 0.5f;
    }
}
