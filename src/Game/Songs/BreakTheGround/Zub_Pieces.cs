/*
 * Holds three spawns whose animation follows the timeline through LogicSyncRenderWithTimeline, set
 * up in each constructor with strike, idle and outro frames. Zub_Arrow takes its flight from the
 * parameters, but its physics stay off until the warning is over. Zub_BlockDestroy hangs its shake
 * and its burst on frames of its own animation and throws RoundSpikes from there. Zub_Intro only
 * shows its animation. Each one describes its danger zone in foretell.
 */
namespace Qvx.Game;

/// <summary>A spade that aims, draws back and lunges, and flies on.</summary>
public class Zub_Arrow : EffectSpawn
{
    const int STRIKE = 149, IDLE = 150, OUTRO = 151, LUNGE = 10;
    const float SMALLEST = 0.1f;

    public readonly LogicSyncRenderWithTimeline logicSync;
    public float speed = 5, rotation, scale = 1;

    public Zub_Arrow()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.ENEMY_SPADE_FLY);
        view.sendToBack();
        logicSync = LogicSyncRenderWithTimeline.addToActor(this, STRIKE, IDLE, OUTRO);
        physicComponent = PhysicComponent.addToActor(this);
        // The velocity is set in applyParams already, so the spade would drift off during its
        // warning if physics ran.
        physicComponent.enabled = false;
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new Zub_Arrow();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        speed = m.getNumber(ModelParamEnum.SPEED);
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        // SIZE is a percentage, so 50 gives 0.5. A size of 0 becomes 0.1, which keeps the spade
        // visible.
        if (scale == 0) scale = SMALLEST;
        (physicComponent!.vx, physicComponent.vy) = (MyMath.myCos(rotation) * speed, MyMath.mySin(rotation) * speed);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.rotation = rotation;
        view.setScale(scale);
        base.refresh();
    }

    public override void onWarningTimeComplete()
    {
        // The sync must let go of the view before the animation can play on freely, once and
        // without looping.
        logicSync.enabled = false;
        view.isLooping = false;
        view.play();
        startMoving();
    }

    /// <summary>The push back dies away while it flies already.</summary>
    void startMoving()
    {
        // With rotation 0 and speed 5, x is 50: the spade is kicked by -50 and moved by +50 as the
        // kick starts. The two cancel out at first, and as the kick fades the spade lunges ahead.
        float x = physicComponent!.vx * LUNGE, y = physicComponent.vy * LUNGE;
        EffectKickBack.addToActor(this, -x, -y).onStart.addCallback(new Callback(() =>
        {
            physicComponent.enabled = true;
            moveBy(x, y);
        }));
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (from > 0) danger.band(px, py, rotation, 45 * scale, from, from + 2 * Foretold.SURE);
        else danger.flying(this, 45);
    }
}

/// <summary>A slab of the pavement. It cracks, and bursts into spades.</summary>
public class Zub_BlockDestroy : EffectSpawn
{
    const int STRIKE = 120, IDLE = 217, OUTRO = 218, SHAKES = 158, BURSTS = 160, FORCE = 10;
    const int MIN_OFFSET_LEFT = 280, MIN_OFFSET_RIGHT = 70;
    const int PIECES = 8, MORE_PIECES = 12, PIECE = 30;
    const float SPEEDS_UP = 0.1f;

    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    /// <summary>Of its pieces.</summary>
    public float speed = 3;
    public float size = 1;

    public Zub_BlockDestroy()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.ENEMY_BLOCK_DESTROY);
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, STRIKE, IDLE, OUTRO);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(shake), SHAKES);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(explode), BURSTS);
    }

    public static Spawn create() => new Zub_BlockDestroy();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        size = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        view.setScale(size);
        refresh();
    }

    void shake() => shakeCamera(FORCE, FORCE);

    void explode()
    {
        // Normal throws 8 pieces 45 degrees apart, starting at 0. Otherwise there are 12, 30
        // degrees apart, turned by a draw.
        if (MetaGameProgress.instance.modelGameDifficulty.isNormal()) burst(PIECES, 0);
        else burst(MORE_PIECES, draw(0) * 360);
    }

    void burst(int count, float from)
    {
        for (var i = 0; i < count; i++) createParticle2(from + i * 360f / count);
    }

    void createParticle2(float angle)
    {
        // The pieces scale with the slab: a size of 0.5 gives them 15.
        var spade = new RoundSpikes { modelFlashAnim = ModelFlashAnimationEnum.FX_SPADE_GROUND_SMALL, size = size * PIECE, outOfBoundsBuffer = beyondView() };
        spade.setPos(px, py);
        var physics = spade.physicComponent!;
        (physics.vx, physics.vy) = (MyMath.myCos(angle) * speed, MyMath.mySin(angle) * speed);
        (physics.gravX, physics.gravY) = (physics.vx * SPEEDS_UP, physics.vy * SPEEDS_UP);
        spade.refresh();
    }

    /// <summary>What is born just outside the view may come in.</summary>
    float beyondView()
    {
        // Only the sides count. At size 1, a slab 100 left of the view gives its pieces a buffer
        // of 280, but one 300 away gives 0; on the right the limit is 70. A slab inside the view
        // gives 0 as well.
        var view = CameraFlash.mainCamera.boundsFOV;
        float left = view.left - px, right = px - view.right;
        return left > 0 && left <= size * MIN_OFFSET_LEFT ? size * MIN_OFFSET_LEFT
            : right > 0 && right <= size * MIN_OFFSET_RIGHT ? size * MIN_OFFSET_RIGHT : 0;
    }

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 110 * size, from, from + 2 * Foretold.SURE);
}

/// <summary>Opens the song.</summary>
public class Zub_Intro : EffectSpawn
{
    const int STRIKE = 230, IDLE = 291, OUTRO = 290;

    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;

    public Zub_Intro()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_SPADE_INTRO);
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, STRIKE, IDLE, OUTRO);
    }

    public static Spawn create() => new Zub_Intro();

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 170, from, from + 2 * Foretold.SURE);
}
