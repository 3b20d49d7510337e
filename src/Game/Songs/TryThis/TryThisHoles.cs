/*
 * Runs black holes that wander closed and open on command. TryThisBlackHoleMsg finds its targets
 * as soon as its params arrive, strikes them and destroys itself; a stage passes the strike on to
 * LogicTryThisBlackHole, which hands it to all of its holes or to alternate ones. A hole then
 * counts down with a growing ring, goes to FRAME_IDLE, checks for hits while it is there, and
 * closes on a timer. List order and angle draws must stay the same, since close resets the
 * counters to repeat them. LogicTryThisFirstDoor moves the door clip between two frames.
 */
namespace Qvx.Game;

/// <summary>Puts a hole on every mark of a stage, and lets all of them strike, or every other one.</summary>
public class LogicTryThisBlackHole(Spawn spawn, MovieClip visual) : ActorComponent
{
    const string HOLE = "hole";
    const float WIDTH = 200, HEIGHT = 100, SPEED = 0.5f;

    public readonly List<TryThisBlackHole> list = [];
    /// <summary>
    /// Index of the next draw. Each hole uses two, so hole k starts from draws 2k and 2k + 1.
    /// </summary>
    int offset;
    /// <summary>Which half is next.</summary>
    bool half;

    public override void start()
    {
        base.start();
        for (var child = visual.firstChild; child != null; child = child.nextSibling)
        {
            // Only movie clips with this word in their name are marks. The mark itself is hidden
            // below, since the new hole is drawn as a spawn of its own.
            if (child is not MovieClip || !child.name.Contains(HOLE)) continue;
            var hole = new TryThisBlackHole();
            hole.setPos(child.x, child.y);
            hole.goRound(WIDTH, HEIGHT, SPEED, nextAngle(), nextAngle());
            hole.showAtOnce();
            child.visible = false;
            list.Add(hole);
        }
    }

    float nextAngle() => MyMath.randomFromMetaSpawn(spawn.metaSpawn, offset++) * 360;

    public void strike(TryThisBlackHoleMsg msg)
    {
        if (msg.isHalf) strikeHalf(msg);
        else strikeAll(msg);
    }

    public void strikeAll(TryThisBlackHoleMsg msg) => strikeEach(msg, 0, 1);

    public void strikeHalf(TryThisBlackHoleMsg msg)
    {
        // With five holes the first half is 0, 2 and 4, the next 1 and 3. Destroyed holes stay in
        // the list, so the halves do not shift.
        strikeEach(msg, half ? 1 : 0, 2);
        half = !half;
    }

    void strikeEach(TryThisBlackHoleMsg msg, int from, int step)
    {
        for (var i = from; i < list.Count; i += step)
            if (!list[i].destroyed)
                list[i].strike(msg);
    }

    /// <summary>They outlive a rewind with their stage.</summary>
    public void keep()
    {
        foreach (var hole in list) hole.doNotDestroyFlag = true;
    }

    /// <summary>From here on it goes as it did from the beginning, however long the players have played before: friends may come at any time.</summary>
    public void close()
    {
        (offset, half) = (0, false);
        // Destroyed holes use up their two draws here as well, so that the others get the same
        // angles as in start.
        foreach (var hole in list)
        {
            hole.close();
            (hole.effectRotate.rotX, hole.effectRotate.rotY) = (nextAngle(), nextAngle());
        }
    }

    public override void destroy()
    {
        base.destroy();
        foreach (var hole in list) hole.destroy();
    }
}

/// <summary>A hole that wanders, closed and harmless, until the song tells it to strike. It stands still while it is open.</summary>
public class TryThisBlackHole : EffectSpawn
{
    /// <summary>Of the art at scale 1.</summary>
    const float RADIUS = 180;
    /// <summary>On this frame it is open, and hurts.</summary>
    public const int FRAME_IDLE = 10;
    const float SHORTEST_WARNING = 100, SLOW_FADE = 0.01f;

    static readonly Messages<TryThisBlackHole> MESSAGES = new() { { "fadeOut", hole => LogicFadeInAlphaToDestroy.addToActor(hole) } };

    public float speed = 1, size = 1;
    public bool doNotFlashWhite = true, fadeInAlpha;
    public readonly EffectRotate effectRotate;
    public readonly LogicGotoFrame logicGoto;
    public readonly LogicTryThisBlackHoleWarning logicWarning;

    public TryThisBlackHole()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.ENEMY_BLACK_HOLE_TRY_THIS_ANIM);
        // The last frame is the closed one. logicGoto gets it as its first goal, and alpha 0 hides
        // the hole until start or showAtOnce.
        view.gotoAndStopLastFrame();
        logicGoto = addComponent(new LogicGotoFrame(view.getNbFrames(), clip));
        logicWarning = addComponent(new LogicTryThisBlackHoleWarning(clip!.getChildByName("scaleWarningMc")));
        effectRotate = EffectRotate.addToActor(this);
        clip.alpha = 0;
        refresh();
    }

    public static Spawn create() => new TryThisBlackHole();

    public void goRound(float width, float height, float degrees, float fromX, float fromY)
    {
        (effectRotate.xDistance, effectRotate.yDistance) = (width, height);
        effectRotate.speedRotX = effectRotate.speedRotY = degrees;
        (effectRotate.rotX, effectRotate.rotY) = (fromX, fromY);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // SIZE is a diameter: 360 gives scale 1, 180 gives 0.5.
        size = m.getNumber(ModelParamEnum.SIZE) / (2 * RADIUS);
        speed = m.getNumber(ModelParamEnum.SPEED);
        doNotFlashWhite = m.getBool(ModelParamEnum.DONT_FLASH_WHITE) || MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode;
        fadeInAlpha = m.getBool(ModelParamEnum.FADE_IN_ALPHA);
        goRound(m.getNumberStr("xDistance"), m.getNumberStr("yDistance"), speed, draw(0) * 360, draw(1) * 360);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (destroyed) return;
        view.setScale(size);
        if (clip!.getChildByName("warningMc") is { } warning) warning.alpha = 0.5f;
        if (clip.getChildByName("whiteAnimMc") is not MovieClip white) return;
        if (doNotFlashWhite) white.gotoAndStop(1);
        else white.gotoAndPlay(1);
    }

    public override void start()
    {
        base.start();
        if (fadeInAlpha) addComponent(new LogicAlphaOnOff(clip!) { easeSpeed = SLOW_FADE });
        else showAtOnce();
    }

    public void showAtOnce() => clip!.alpha = 1;

    public bool isStriking() => clip?.currentFrame == FRAME_IDLE;

    /// <summary>
    /// Opening and closing are both timed from now. A warning of 100 or less opens at once; with
    /// 800 the ring grows for 800 ms and then onStrike runs. The ring of an earlier strike is
    /// stopped first.
    /// </summary>
    public void strike(TryThisBlackHoleMsg msg)
    {
        logicWarning.stop();
        var warning = msg.metaSpawn.getTimeline().warningAsNumber();
        if (warning <= SHORTEST_WARNING) onStrike();
        else
        {
            logicWarning.play(warning);
            CallbackTimerEffect.addWaitCallFctToActor(this, onStrike, warning, true);
        }
        CallbackTimerEffect.addWaitCallFctToActor(this, onStopStrike, msg.timeline.getTimeLeftOutro(), true);
    }

    public void onStrike()
    {
        // Jumps to frame 1 and then sets the goal, so the opening plays from its start even if the
        // hole was open already.
        logicGoto.quickGoto(1);
        logicGoto.frame = FRAME_IDLE;
        shakeCamera(10, 10);
    }

    public void onStopStrike()
    {
        if (logicGoto.visualMc != null) logicGoto.setFrameToLast();
    }

    /// <summary>Forgets the strikes that it was told.</summary>
    public void close()
    {
        if (destroyed) return;
        // Waiting callbacks go first, or a strike told before the rewind would still open the
        // hole. onStopStrike then makes the last frame the goal, which has to be set before
        // quickGoto jumps.
        destroyAndRemoveAllComponent<CallbackTimerEffect>();
        logicWarning.stop();
        onStopStrike();
        logicGoto.quickGoto();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Its depth follows the goal frame, but wandering and hits follow the current one: while
        // it is still on its way to frame 10 it moves on and does not hurt.
        LogicWaitBehind.place(view, logicGoto.frame != FRAME_IDLE);
        effectRotate.enabled = !isStriking();
        if (isStriking()) checkCollision();
    }

    public void checkCollision() => CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, view.scaleX * RADIUS, 0, 0);

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    /// <summary>
    /// The radius is 190 * size against the 180 of checkCollision, a margin of 10 at size 1.
    /// </summary>
    public override void foretell(Foretold danger, float from, float to)
    {
        // it may open where it is, or a little further on
        if (isStriking() || !logicWarning.simpleTimer.isCompleted()) danger.disc(px, py, 190 * size, 0, Foretold.FOREVER);
    }
}

/// <summary>A ring that grows while it counts down.</summary>
public class LogicTryThisBlackHoleWarning : ActorComponent
{
    public readonly SimpleTimerTimeBased simpleTimer = new();
    public readonly DisplayObject? visual;

    public LogicTryThisBlackHoleWarning(DisplayObject? pVisual)
    {
        visual = pVisual;
        // Starts out completed, which keeps the ring hidden until play.
        stop();
    }

    public void play(float ms)
    {
        simpleTimer.waitMaxInMs = ms;
        simpleTimer.reset();
        show();
    }

    public void stop()
    {
        simpleTimer.complete();
        show();
    }

    public override void update()
    {
        base.update();
        simpleTimer.update();
        show();
    }

    void show()
    {
        if (visual == null) return;
        // The ring grows quickly at first and slowly later: with half the time left its scale is 1
        // - 0.25 = 0.75. Once completed it is hidden.
        var left = simpleTimer.getPrctLeft();
        visual.visible = !simpleTimer.isCompleted();
        visual.scaleX = visual.scaleY = 1 - left * left;
    }
}

/// <summary>Tells black holes to strike: those that it addresses, and through a stage all of its own, or half of them.</summary>
public class TryThisBlackHoleMsg : Spawn
{
    public bool isHalf;

    public static Spawn create() => new TryThisBlackHoleMsg();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        isHalf = m.getBool(ModelParamEnum.IS_HALF);
        // Runs over a copy, so a strike that changes the set of actors cannot break the loop. A
        // hole addressed directly strikes whatever isHalf says; only a stage looks at it.
        foreach (var actor in MetaSpawnTarget.getActors(this).ToArray())
        {
            (actor as FxTryThisStage)?.strike(this);
            (actor as TryThisBlackHole)?.strike(this);
        }
        destroy();
    }
}

/// <summary>Holds the first door of the stage.</summary>
public class LogicTryThisFirstDoor(FxTryThisStage pFxTryThisStage) : ActorComponent
{
    const int OPEN = 30, CLOSED = 80;

    public readonly FxTryThisStage fxTryThisStage = pFxTryThisStage;
    /// <summary>
    /// The door clip is looked up once, here, so the stage must show its clip before it makes this
    /// component.
    /// </summary>
    public readonly LogicGotoFrame logicGoto = new(1, pFxTryThisStage.firstDoorMc);

    public override void start()
    {
        base.start();
        actor!.addComponent(logicGoto);
    }

    public void open() => logicGoto.frame = OPEN;
    public void close4() => logicGoto.frame = CLOSED;
}
