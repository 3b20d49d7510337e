/*
 * Draws the progress of the song and fades the bar and its marks in and out. Each update leads to
 * refresh, which reads the music position, moves the cursor and keeps one view per mark. startAnim
 * plays the intro forwards and lets the marks appear at frame 108; animOutro plays it backwards.
 * Both steer logicGoto, whose frame also tells whether the bar is out.
 */
namespace Qvx.Game;

/// <summary>A bar with a mark for every checkpoint but the last, and a cursor that follows the music.</summary>
public class ViewCheckpointProgress : ViewBase
{
    const int MARKS_APPEAR = 108, LEFT = 13;
    const float MARK_Y = 12.4f;

    public float prct;
    public int width = 518;
    public readonly List<FlashAnimationView> views = [];
    public List<MetaSpawn> checkPoint = [];
    public readonly LogicGotoFrame logicGoto;
    /// <summary>
    /// Set only while the marks wait for their frame; null again once they are shown, so the next
    /// intro can register anew.
    /// </summary>
    public LogicCallbackOnFrame? logicCallback;
    public readonly ActorNormalLevelLogic actorNormal;
    public readonly LogicAlphaOnOff? logicAlpha, logicAlphaCheckpoints;
    /// <summary>Where in the music the bar begins.</summary>
    public float musicPositionOffset;
    readonly DisplayObject? cursor;

    MovieClip? marks => child("progressCheckPointMc");

    public ViewCheckpointProgress(UIBase pScreen, DisplayObject? pVisual, ActorNormalLevelLogic pActorNormal) : base(pScreen, pVisual)
    {
        actorNormal = pActorNormal;
        logicGoto = pScreen.addComponent(new LogicGotoFrame(1, child("progressIntroMc")));
        cursor = marks?.getChildByName("cursorSquareMc");
        if (pVisual != null) logicAlpha = pScreen.addComponent(new LogicAlphaOnOff(pVisual) { easeSpeed = 0.05f });
        if (marks is not { } clip) return;
        // Invisible, transparent and switched off alike, so the marks do not flash up before the
        // intro calls for them.
        clip.visible = false;
        clip.alpha = 0;
        logicAlphaCheckpoints = pScreen.addComponent(new LogicAlphaOnOff(clip) { easeSpeed = 0.05f, isOn = false });
    }

    public void startAnim()
    {
        if (logicGoto.visualMc == null) return;
        logicGoto.setFrameToLast();
        logicGoto.visualMc.gotoAndStop(1);
        logicAlphaCheckpoints?.setOff();
        logicAlpha?.setOn();
        // Starts from nothing, so that the fade switched on above can be seen.
        if (visualRaw != null) visualRaw.alpha = 0;
        addCallback();
    }

    public void animOutro()
    {
        // A goal of 1 means that the bar was never brought in or is already leaving, so a second
        // call changes nothing.
        if (logicGoto.frame == 1 || logicGoto.visualMc is not { } intro) return;
        logicGoto.frame = 1;
        // Starts from the last frame even if the intro had not got that far.
        intro.gotoAndStop(intro.totalFrames);
        logicAlphaCheckpoints?.setOff();
    }

    public void show(bool b)
    {
        if (logicAlpha != null) logicAlpha.isOn = b;
        if (logicAlphaCheckpoints != null) logicAlphaCheckpoints.isOn = b;
    }

    public void setCheckPointsVisible()
    {
        logicAlphaCheckpoints?.setOn();
        logicCallback = null;
    }

    public void addCallback()
    {
        if (logicCallback == null && logicGoto.visualMc is { } intro)
            logicCallback = LogicCallbackOnFrame.addCallbackOnFrameOrGreater(screen!, new Callback(setCheckPointsVisible), MARKS_APPEAR, intro);
    }

    public override void update()
    {
        base.update();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // Without a level logic, a song or running music the bar stays as it is.
        if (actorNormal is not { modelSong.metaSong: { } song, music.sfxViewDynamic: { } music }) return;
        var end = song.getEndOfSong();
        // With an offset of 10, an end of 110 and a position of 60 this is 50 / 100 = 0.5, which
        // prctToX turns into 518 * 0.5 + 13 = 272. Positions before the offset give 0, and the
        // divisor of at least 1 prevents a division by zero.
        prct = Math.Clamp(MathF.Max(music.position - musicPositionOffset, 0) / MathF.Max(end - musicPositionOffset, 1), 0, 1);
        if (cursor != null) cursor.x = prctToX(prct);
        checkPoint = song.allCheckPoints;
        refreshViews(end);
    }

    public float prctToX(float n) => width * n + LEFT;

    void refreshViews(float end)
    {
        if (marks is not { } container) return;
        for (var i = 0; i < checkPoint.Count - 1; i++)
        {
            // Views are reused and added only as needed. Five checkpoints make four views; if the
            // list shrinks, the loop below removes the surplus from the end, down to none for an
            // empty list.
            if (i == views.Count) views.Add(createView(container));
            views[i].x = prctToX(checkPoint[i].getTimeline().time() / MathF.Max(end, 1));
            views[i].y = MARK_Y;
            views[i].refresh();
        }
        while (views.Count > 0 && views.Count >= checkPoint.Count) destroyLast();
    }

    static FlashAnimationView createView(MovieClip container)
    {
        var view = new FlashAnimationView(container);
        view.setAnim(ModelFlashAnimationEnum.FX_CHECKPOINTINUI_ANIM);
        return view;
    }

    void destroyLast()
    {
        views[^1].destroy();
        views.RemoveAt(views.Count - 1);
    }

    public override void destroy()
    {
        if (destroyed) return;
        // Marks are objects of their own, so they are destroyed along with the bar.
        base.destroy();
        while (views.Count > 0) destroyLast();
    }
}
