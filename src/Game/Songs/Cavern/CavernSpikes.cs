/*
 * Drives rows of spikes on an edge of the view and the triangles that drop out of them. A row
 * shows its art, settles its side in applyParams and sets its angle on each refresh; the two kinds
 * differ in whether their place follows the camera. LogicTriangleBunch listens to the messages of
 * its row, wraps the triangle clips found in the art and passes each order on to one
 * LogicTriangleSingle. That one plays its clip, waits FALL steps through a callback on the row,
 * and then strikes at the landing point it worked out in start.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A row of spikes that grows out of an edge. Triangles hang in it, and fall when its song says so. It outlives a rewind.</summary>
public abstract class SpikeRow : EffectSpawn
{
    public ModelSide side = ModelSideEnum.DOWN;

    protected SpikeRow(ModelFlashAnimation look, AttackFrames frames)
    {
        doNotDestroyFlag = true;
        LogicSyncRenderWithTimeline.addToActor(this, frames);
        show(layers.enemyVisual, look);
        addComponent(new LogicTriangleBunch());
        refresh();
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        side = m.getSide();
        if (side.hasToPickRandomSide()) side = ModelSideEnum.pickRandomSide(draw(0));
        place();
        refresh();
    }

    protected virtual void place() { }

    public override void update()
    {
        base.update();
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        // it is drawn as it hangs from above
        view.rotation = side.getOpposite().getAngle() - 90;
        base.refresh();
    }
}

/// <summary>It leaps out on the beat, and stays at its edge when the camera moves.</summary>
public class CavernSpikes() : SpikeRow(FX_SUBSTEP_SPIKES_ANIM, AttackFrames.SPIKES)
{
    const int SHAKE = 30;

    EffectShake? logicShake;

    public static Spawn create() => new CavernSpikes();

    /// <summary>
    /// The shake runs along one axis for a straight edge: at an angle of 90 the sine gives 30 for x
    /// and the cosine 0 for y, at an angle of 0 it is the reverse.
    /// </summary>
    public override void onWarningTimeComplete() =>
        logicShake = EffectShake.addToActor(this, MathF.Abs(MyMath.mySin(side.getAngle())) * SHAKE, MathF.Abs(MyMath.myCos(side.getAngle())) * SHAKE);

    public override void refresh()
    {
        if (destroyed) return;
        // The edge position is set afresh each time, so the shake added next does not pile up from
        // step to step. Until the warning ends logicShake is null and nothing is added.
        side.setToCenterOfEdge(this);
        if (logicShake is { destroyed: false }) moveBy(logicShake.shakeAppliedX, logicShake.shakeAppliedY);
        base.refresh();
    }
}

/// <summary>It creeps in, and stays in its place of the world.</summary>
public class CavernSpikesSlow() : SpikeRow(FX_SUBSTEP_SPIKES_SLOW_ANIM, AttackFrames.SPIKES_SLOW)
{
    public static Spawn create() => new CavernSpikesSlow();

    /// <summary>
    /// Runs from applyParams and not from refresh, so later camera moves do not carry the row
    /// along.
    /// </summary>
    protected override void place()
    {
        var middle = CameraFlash.mainCamera.startingPos;
        setPos(middle.x, middle.y);
        side.setToCamEdge(this);
    }
}

/// <summary>Hears which triangles of a row shall fall.</summary>
public class LogicTriangleBunch : ActorComponent
{
    const int SHAKE = 15;

    static readonly Messages<LogicTriangleBunch> MESSAGES = new()
    {
        { "triangle", (bunch, i) => bunch.shootAt(i) },
        { "triangleRandom", bunch => bunch.shootRandom() },
    };

    /// <summary>The first triangle stands here twice: songs count from it.</summary>
    public readonly List<LogicTriangleSingle> triangleList = [];
    /// <summary>Tries so far, and the key of the next draw.</summary>
    public int numFall;
    Callback? callback;
    LogicListenToSpawnMsg? listenMsg;

    Spawn row => (Spawn)actor!;

    public override void start()
    {
        base.start();
        listenMsg = row.logicListen;
        listenMsg.onReceiveMsg.addCallback(callback = new Callback(() => MESSAGES.receive(this, listenMsg.lastMsg)));
        removeAll();
        if (row.renderComponent?.animView.anim?.firstChild is not MovieClip group) return;
        for (var i = 0; group.getChildByName($"triangle{i}") is MovieClip visual; i++)
        {
            triangleList.Add(row.addComponent(new LogicTriangleSingle(visual)));
            // With clips triangle0, triangle1 and triangle2 the list holds 0, 0, 1, 2: orders 0
            // and 1 both drop the first triangle, and order 2 drops triangle1. The first also has
            // two entries in a random pick.
            if (i == 0) triangleList.Add(triangleList[0]);
        }
    }

    void removeAll()
    {
        foreach (var triangle in triangleList) triangle.destroyAndRemoveFromActor();
        triangleList.Clear();
    }

    public bool shootAt(int i)
    {
        // Counted before the range check, so a failed try still changes the key of the next draw.
        numFall++;
        if (i < 0 || i >= triangleList.Count) return false;
        triangleList[i].shoot();
        return true;
    }

    public void shootRandom()
    {
        // With an empty list shootAt would fail each time, and the loop below would not end.
        if (triangleList.Count == 0) return;
        while (!shootAt(Utils.pickIntBetween(BossMoves.draw(row, numFall), 0, triangleList.Count - 1))) { }
        shakeAllY();
    }

    public void shakeAllY()
    {
        foreach (var triangle in triangleList) EffectShakeUI.addToActor(row, triangle.visual, SHAKE, 0);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The callback sits on the listener of the row, not on this component, so it has to be
        // taken off by hand.
        if (callback != null) listenMsg?.onReceiveMsg.removeCallback(callback);
        removeAll();
    }
}

/// <summary>A triangle of a row: it falls, and blades leap up where it lands. Then it can fall again.</summary>
public class LogicTriangleSingle(MovieClip visual) : ActorComponent
{
    /// <summary>Steps from the word to the ground; whoever draws it falls as long.</summary>
    public const int FALL = 56;

    const int BELOW = 50, KICK = 10, SPRAY = 15;
    const float SCALE = 1.5f;

    public readonly MovieClip visual = visual;
    public readonly Point gotoPos = new();
    MetaSpawn metaSpawn = MetaSpawn.NULL_META;
    int numParticle;
    BladeSplash? splash;

    public override void start()
    {
        base.start();
        visual.gotoAndStop(1);
        metaSpawn = ((Spawn)actor!).metaSpawn;
        // Taken once: the camera's starting x plus the clip's own x, and the bottom of the view as
        // it is at this moment.
        gotoPos.setTo(CameraFlash.mainCamera.startingPos.x + visual.x, CameraFlash.mainCamera.boundsFOV.bottom);
    }

    public void shoot()
    {
        visual.gotoAndPlay(1);
        splash?.destroy();
        splash = new BladeSplash(FX_SUBSTEP_SPLASH_ANIM, gotoPos.x, gotoPos.y + BELOW, ModelSideEnum.DOWN, SCALE);
        CallbackWaitEffect.addWaitCallFctToActor(actor!, crash, FALL);
    }

    public override void update()
    {
        base.update();
        // A clip of 60 frames halts from frame 58 on, until shoot plays it from 1 again.
        if (visual.currentFrame >= visual.totalFrames - 2) visual.stop();
        splash?.attack(actor!);
    }

    void crash()
    {
        splash?.strike(() => splash = null);
        CameraFlash.mainCamera.kickbackIfNoOtherKickback(90, KICK);
        BladeSplash.burstRow(metaSpawn, gotoPos.x, gotoPos.y);
        Splash.over((Spawn)actor!, SPRAY, createParticle);
        new LogicMoveSubStepWaterIfPresent().fakeWaveMedium(gotoPos.x);
    }

    void createParticle(int side)
    {
        float draw() => MyMath.randomFromMetaSpawn(metaSpawn, numParticle++);
        // Each drop uses three keys in a row, for away, for along and for the draw inside the drop
        // call, so the order of these lines decides the result. Draws of 0.5 on side -1 give -60,
        // -3.5 and -24.
        var away = (80 * draw() + 20) * side;
        var along = (3 * draw() + 2) * side;
        var drop = Splash.drop(gotoPos.x, gotoPos.y, 0, away, along, -16 - 16 * draw(), 1);
        var options = MetaGameProgress.instance.metaOptions;
        Splash.arm(drop, options.isDifficultyHard() || options.isDifficultyExpert());
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        splash?.destroy();
    }
}
