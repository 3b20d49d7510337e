/*
 * Keeps a web of cells in the background and turns messages into patterns on it. The constructor
 * makes a component of each numbered child of the clip; a message then picks cells and, in most
 * patterns, lets a timed effect call the show, hide or warn callback of each. The animation a cell
 * is playing serves as its state, going from warning to strike to fade, and delayed callbacks
 * check it before they act. SpiderBG_MSG is a separate spawn that warns one cell with the times of
 * its own entry and shakes the camera when that warning is over.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A web behind everything. Its song makes single cells and whole patterns of them warn and strike.</summary>
public class SpiderBG : EffectSpawn
{
    static readonly Messages<SpiderBG> MESSAGES = new()
    {
        { "animShowCenter", web => web.showOneByOne() },
        { "animShowCenterReverse", web => web.byDistance(0.00005f, cell => cell.show) },
        { "animDisappearCenterReverse", web => web.byDistance(0.0001f, cell => cell.hide) },
        { "random1", web => web.warnRandomly() },
        { "random2", web => web.warnEveryThird() },
        { "quad1", web => web.warnEverySecond(web.lists.Count - 1, -2) },
        { "quad2", web => web.warnEverySecond(0, 2) },
        { "pulse", web => web.pulse() },
        { "instantShow", web => web.showAll() },
    };

    /// <summary>Percent.</summary>
    public float size = 100;
    public bool isHardcore;
    /// <summary>
    /// The index is the number in the child's name, web0 first. Filling stops at the first number
    /// without a movie clip, so cells behind a gap would be left out.
    /// </summary>
    public readonly List<SpiderBG_Web> lists = [];
    /// <summary>
    /// Shared by warnRandomly and setWarningToRandom, so using one shifts the draws of the other.
    /// </summary>
    int numRandom;

    public SpiderBG()
    {
        show(layers.backgroundVisual, BG_BOSS_SPIDER);
        view.isLooping = false;
        while (clip?.getChildByName($"web{lists.Count}") is MovieClip cell) lists.Add(addComponent(new SpiderBG_Web(cell)));
        BossSpider.destroyOtherBoss1<SpiderBG>();
    }

    public static Spawn create() => new SpiderBG();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        size = m.getNumber(ModelParamEnum.SIZE);
        if (m.hasParamStr("hardcore")) isHardcore = m.getBoolStr("hardcore");
        view.setScale(size / 100);
        // Each cell keeps its own copy, which it reads when a default warning starts.
        foreach (var cell in lists) cell.isHardcore = isHardcore;
        refresh();
    }

    public override void receiveMessage(string text) => MESSAGES.receiveWhole(this, text);
    public override void onOutroTimeComplete() => destroy();

    public void setWarningTo(int i, float warning, float outro)
    {
        // Numbers outside the web are ignored.
        if (i >= 0 && i < lists.Count) lists[i].setWarning(warning, outro);
    }

    /// <summary>Any cell in the view that has nothing to do.</summary>
    public void setWarningToRandom(float warning, float outro) => pick(lists.FindAll(isInView), cell => cell.isIdle, ref numRandom)?.setWarning(warning, outro);

    bool isInView(SpiderBG_Web cell) => CameraFlash.mainCamera.IsPosInFieldOfView(px + cell.visual.x, py + cell.visual.y, 0, 0);

    void after(float steps, Callback deed) => CallbackWaitEffect.addWaitCallbackToActor(this, deed, steps);

    /// <summary>Squared, from the middle of the view.</summary>
    float distanceOf(SpiderBG_Web cell) =>
        MyMath.distSquared(cell.visual.x, cell.visual.y, CameraFlash.mainCamera.px - px, CameraFlash.mainCamera.py - py);

    void showOneByOne()
    {
        List<SpiderBG_Web> near = [.. lists];
        near.Sort((one, other) => distanceOf(one).CompareTo(distanceOf(other)));
        // The rank counts here, not the distance: one cell every two steps, so the tenth nearest
        // comes after 18.
        for (var i = 0; i < near.Count; i++) after(2 * i, near[i].show);
    }

    void byDistance(float stepsPerUnit, Func<SpiderBG_Web, Callback> deed)
    {
        // The distance is squared, so the wave slows down outwards: at 0.0001 a cell 100 away
        // waits 1 step and one 500 away waits 25.
        foreach (var cell in lists) after(distanceOf(cell) * stepsPerUnit, deed(cell));
    }

    void warnRandomly()
    {
        // Moves on by two or three cells at random, starting with cell 0. The wait follows the
        // index, so cell 10, if hit, warns after 5 steps.
        for (var i = 0; i < lists.Count; i += draw(numRandom++) < 0.5f ? 3 : 2) after(i * 0.5f, lists[i].warn);
    }

    /// <summary>The rings of the web have twelve cells each.</summary>
    void warnEveryThird()
    {
        const int ring = 12;
        // Even rings take the cells 0, 3, 6 and 9, odd rings 2, 5, 8 and 11, so the pattern is
        // shifted from ring to ring. Cells from 72 on are left out.
        for (var i = 0; i < Math.Min(lists.Count, 6 * ring); i++)
            if (i % ring % 3 == i / ring % 2 * 2) after(1, lists[i].warn);
    }

    void warnEverySecond(int from, int step)
    {
        // Backwards the waits count from the end: 0.25, 0.75, 1.25 steps; forwards they are 0,
        // 0.5, 1. With an even number of cells the two directions warn different halves. An empty
        // web gives a start of -1 and no round.
        for (var i = from; i >= 0 && i < lists.Count; i += step) after((step < 0 ? from + 1 - i : i) * 0.25f, lists[i].warn);
    }

    void pulse()
    {
        // The pulse has to return to the size the song asked for, not to 1: at 50 percent it
        // swells to 0.515 and goes back to 0.5.
        var full = size / 100;
        var swell = EffectScaleBackTo1.addToActor(this, 1.03f * full, 1.03f * full);
        (swell.scaleGotoX, swell.scaleGotoY, swell.ease) = (full, full, 0.3f);
        BossMoves.blink(this, 5, 0.25f);
    }

    void showAll()
    {
        foreach (var cell in lists) cell.quickShow();
    }
}

/// <summary>One cell of the web.</summary>
public class SpiderBG_Web : ActorComponent
{
    const float WARNING = 1500, WARNING_HARDCORE = 750, OUTRO = 1000, SECOND = 1000, FPS = 60;

    public readonly MovieClip visual;
    public readonly FlashAnimationView animView;
    public readonly Callback show, hide, warn;
    public bool isHardcore;
    readonly Callback strikes, fades;

    public SpiderBG_Web(MovieClip visual)
    {
        this.visual = visual;
        visual.gotoAndStop(1);
        visual.isLooping = visual.visible = false;
        animView = new FlashAnimationView(visual) { isLooping = false };
        (show, hide, warn) = (new Callback(animAppear), new Callback(animDisappear), new Callback(setWarningDefault));
        (strikes, fades) = (new Callback(strike), new Callback(fade));
    }

    /// <summary>
    /// Hidden, shown and fading cells count as idle too; only a warning or a strike keeps a cell
    /// busy.
    /// </summary>
    public bool isIdle => !animView.modelAnim.isEquals(BG_BOSS_SPIDER_DMG) && !animView.modelAnim.isEquals(BG_BOSS_SPIDER_WARNING);

    void play(ModelFlashAnimation look, float fps = FPS)
    {
        visual.visible = true;
        animView.setAnim(look);
        animView.fps = fps;
        animView.gotoAndPlay(1);
    }

    public void animAppear()
    {
        if (!visual.visible) play(BG_BOSS_SPIDER_APPEAR);
    }

    public void quickShow()
    {
        animAppear();
        // A cell that is warning or striking is left alone; only the clip of appearing jumps to
        // its end.
        if (animView.modelAnim.isEquals(BG_BOSS_SPIDER_APPEAR)) animView.gotoAndStopLastFrame();
    }

    /// <summary>Its clip stays, so only a warning brings it back.</summary>
    public void animDisappear()
    {
        if (visual.visible) play(BG_BOSS_SPIDER_DISAPPEAR);
    }

    public void setWarningDefault() => setWarning(isHardcore ? WARNING_HARDCORE : WARNING, OUTRO);

    /// <summary>Times of an older warning go on: they may cut this one short.</summary>
    public void setWarning(float warning, float outro)
    {
        // The clip is stretched over the warning: 1500 plays it at 40 frames a second and 750 at
        // 80, so 60 frames last just as long as the warning. The lower limit of 1 prevents a
        // division by zero.
        play(BG_BOSS_SPIDER_WARNING, FPS * SECOND / MathF.Max(1, warning));
        // Strike does nothing unless the warning clip is playing, so play has to come first even
        // when there is no time to warn.
        if (warning <= 0) strike();
        else CallbackTimerEffect.addWaitCallbackToActor(actor!, strikes, warning, true);
        CallbackTimerEffect.addWaitCallbackToActor(actor!, fades, warning + outro, true);
        // in front of its neighbours
        visual.parent?.addChild(visual);
    }

    void strike()
    {
        // A cell may have been told to disappear since the callback was set; then it must not
        // strike.
        if (animView.modelAnim.isEquals(BG_BOSS_SPIDER_WARNING)) play(BG_BOSS_SPIDER_DMG);
    }

    void fade()
    {
        if (animView.modelAnim.isEquals(BG_BOSS_SPIDER_DMG)) play(BG_BOSS_SPIDER_DMG_OUT);
    }

    public override void update()
    {
        base.update();
        animView.update();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        animView.destroy();
    }
}

/// <summary>Asks one cell of the web to strike with its own times.</summary>
public class SpiderBG_MSG : EffectSpawn
{
    const int SHAKE = 5;

    Held bg;

    public static Spawn create() => new SpiderBG_MSG();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        if (GameScene.instance.enemyManager.getFirst<SpiderBG>() is not { } web) return;
        bg = new Held(web);
        var entry = metaSpawn.getTimeline();
        // Without the random flag SIZE is the number of the cell here, not a percentage as it is
        // for SpiderBG.
        if (m.getBool(ModelParamEnum.PICK_ONLY_ONE_RANDOM)) web.setWarningToRandom(entry.warningAsNumber(), entry.outroAsNumber());
        else web.setWarningTo((int)m.getNumber(ModelParamEnum.SIZE), entry.warningAsNumber(), entry.outroAsNumber());
    }

    public override void onWarningTimeComplete()
    {
        if (bg.target is not SpiderBG web) return;
        // The shake goes with the size of the web: 5 at 100 percent, 2.5 at 50.
        var force = web.size * SHAKE / 100;
        shakeCamera(force, force);
        destroy();
    }
}
