/*
 * Shows one pooled clip at a time and moves it by a frame count of its own. setAnim gives the old
 * clip back, takes one for the new row and starts the count at 1. Each update then advances the
 * count by elapsed time or by game speed, in single steps, so that callbacks of frames passed over
 * still run, and ends with refresh. Callbacks run inside these steps and may swap or remove the
 * clip, which is why anim is tested again and again.
 */
namespace Qvx.Game;

/// <summary>
/// Frames are counted here, and the clip only follows. All sums are single precision: attacks are timed by them.
/// </summary>
public partial class FlashAnimationView
{
    const float SECOND = 1000;

    public bool timeBased = true;
    public bool checkCallback = true;
    /// <summary>Off for clips whose pictures stand for a number, such as the lives.</summary>
    public bool syncAnim = true;
    public bool controlChildrenTimeLineRecursively;
    public string debugAnimName = "";
    public DisplayObjectContainer? visual;
    public FlashAnimation? anim { get; private set; }
    public ModelFlashAnimation modelAnim { get; private set; } = ModelFlashAnimation.NULL_;

    public float fps = 60;
    public bool isPlaying = true;
    public bool isLooping = true;
    /// <summary>Frame steps made at the end of the clip.</summary>
    public int loops;

    /// <summary>
    /// Time too short for a frame, kept for the next update.
    /// </summary>
    float accumulatedDeltaTime;
    /// <summary>
    /// Holds the fraction between updates when advancing by speed. Advancing by time moves only the
    /// whole count.
    /// </summary>
    float currentframeAsfloat = 1;
    int currentframeAsInt = 1;

    public FlashAnimationView(DisplayObjectContainer container) => visual = container;

    /// <summary>Makes a destroyed view new.</summary>
    public void Init(DisplayObjectContainer container)
    {
        visual = container;
        timeBased = checkCallback = syncAnim = isPlaying = isLooping = true;
        controlChildrenTimeLineRecursively = false;
        x = y = rotation = 0;
        scaleX = scaleY = 1;
        // Old scales of 0 differ from the scales of 1 above, so the next refresh writes the scale.
        oldX = oldY = oldScaleX = oldScaleY = oldRotation = 0;
        fps = 60;
        loops = 0;
        restartCount();
    }

    public bool hasAnim() => anim != null;

    /// <summary>Nothing happens when the row is shown already. Callbacks belong to the animation and go with it.</summary>
    public void setAnim(ModelFlashAnimation row)
    {
        if (row.isEquals(modelAnim)) return;
        destroyAnimation();
        // Set after destroyAnimation, which puts modelAnim back to NULL_.
        modelAnim = row;
        debugAnimName = "";
        if (!row.isNull) show(AnimationManager.createAnimation(row));
        // Callbacks for a new animation must therefore be added after setAnim; earlier ones are
        // lost here.
        clearCallbacks();
        restartCount();
    }

    void show(FlashAnimation clip)
    {
        anim = clip;
        clip.transform.colorTransform.clear();
        // The clip itself stands, because the view moves it, while the clips below run on their
        // own.
        clip.gotoAndStop(1);
        recurPlay(clip);
        visual?.addChild(clip);
        bounds.width = clip.width;
        bounds.height = clip.height;
        clip.x = x;
        clip.y = y;
        clip.scaleX = scaleX;
        clip.scaleY = scaleY;
        clip.rotation = rotation;
        loops = 0;
        // Overrides an earlier play or stop. A clip of one frame stands still, so update makes no
        // steps and reaches no end callbacks unless play is called.
        isPlaying = clip.totalFrames > 1;
    }

    void restartCount()
    {
        accumulatedDeltaTime = 0;
        setCount(1);
    }

    void setCount(int frame)
    {
        currentframeAsfloat = frame;
        currentframeAsInt = frame;
    }

    public void update()
    {
        if (anim == null) return;
        // stop only clears the flag, and others may set the field directly, so the clip is halted
        // here.
        if (!isPlaying) anim.stop();
        else if (timeBased) advanceByTime();
        else advanceBySpeed();
        refresh();
    }

    void advanceByTime()
    {
        var frameTime = SECOND / fps;
        // A frame time of zero would keep the loop below from ending. The negated test also
        // catches NaN. With fps at 0 the frame time is infinite, which passes, but then no step is
        // made.
        if (!(frameTime > 0)) return;
        var time = GameSpeed.getDeltaTime() + accumulatedDeltaTime;
        accumulatedDeltaTime = 0;
        // At 60 fps a frame lasts about 16.7, so a delta of 40 makes two steps and leaves about
        // 6.7. Time of exactly one frame waits for the next update.
        while (time > frameTime)
        {
            time -= frameTime;
            // Asked at each step, since a callback may stop the view; the remaining time is then
            // used up without steps. If a callback shows another animation, the remaining steps go
            // to that one.
            if (isPlaying) gotoNextFrame();
        }
        accumulatedDeltaTime = time;
        if (anim != null && syncAnim && anim.currentFrame != currentframeAsInt) anim.gotoAndStop(currentframeAsInt);
    }

    void advanceBySpeed()
    {
        currentframeAsfloat += GameSpeed.speed;
        // From 3.5 at speed 0.75 the sum is 4.25, which makes one step from 3 to 4. A negative
        // speed steps backwards. The number is fixed before the loops because a step may reset
        // both counts.
        var steps = MathFlash.floorInt(currentframeAsfloat) - currentframeAsInt;
        for (; steps > 0; steps--) gotoNextFrame();
        for (; steps < 0; steps++) gotoPrevFrame();
        if (syncAnim) anim?.gotoAndStop(currentframeAsInt);
    }

    /// <summary>
    /// End callbacks run on arrival at the last frame, and the wrap comes one step later: with 3
    /// frames, the second step calls them and the third returns to 1 and raises loops.
    /// </summary>
    void gotoNextFrame()
    {
        if (anim == null) return;
        if (currentframeAsInt < anim.totalFrames)
        {
            var clip = anim;
            currentframeAsInt++;
            checkOnFrameCallbacks();
            // A frame callback may have shown another animation, whose end callbacks must not run
            // for the old clip's last frame.
            if (clip == anim && currentframeAsInt >= clip.totalFrames) checkEndCallbacks();
            return;
        }
        // The jump checks no frame callbacks, so one waiting for exactly frame 1 is not called by
        // the wrap.
        if (isLooping) gotoAndPlay(1);
        checkEndCallbacks();
        loops++;
    }

    void gotoPrevFrame()
    {
        if (anim == null) return;
        if (currentframeAsInt > 1)
        {
            currentframeAsInt--;
            checkOnFrameCallbacks();
            return;
        }
        // Going backwards, the end callbacks run on the step past frame 1, and loops is not
        // raised.
        if (isLooping) setCount(anim.totalFrames);
        checkEndCallbacks();
    }

    public void play() => isPlaying = true;
    public void stop() => isPlaying = false;

    public void gotoAndStop(int frame)
    {
        isPlaying = false;
        if (anim != null)
            if (anim.currentFrame != frame) anim.gotoAndStop(frame);
            else anim.stop();
        // The count takes the frame as given, without limiting it to the clip's length, and no
        // callbacks run.
        setCount(frame);
    }

    public void gotoAndPlay(int frame)
    {
        isPlaying = true;
        if (anim != null && anim.currentFrame != frame) anim.gotoAndPlay(frame);
        setCount(frame);
    }

    public void gotoAndStopLastFrame() => gotoAndStop(getNbFrames());
    /// <summary>
    /// A draw of 0.5 over 10 frames gives frame 6, and the view is left stopped there.
    /// </summary>
    public void gotoAndPlayRandomFrame() => gotoAndStop(MathFlash.floorInt(MathFlash.random() * getNbFrames()) + 1);

    /// <summary>
    /// Read from the clip, not from the count: inside a callback the clip has not followed yet, and
    /// with syncAnim off update does not move it.
    /// </summary>
    public int getCurrentFrame() => anim?.currentFrame ?? 1;
    public int getNbFrames() => anim?.totalFrames ?? 1;
    public bool isOnLastFrame() => anim != null && anim.currentFrame >= anim.totalFrames;
    public bool isOnFirstFrame() => getCurrentFrame() == 1;

    /// <summary>Starts all clips below on frame 1.</summary>
    public static void recurPlay(DisplayObjectContainer clip) => restartBelow(clip, true);
    public static void recurStop(DisplayObjectContainer clip) => restartBelow(clip, false);

    /// <summary>
    /// The clip passed in is left alone. Children of one frame are not restarted, but what lies
    /// below them is.
    /// </summary>
    static void restartBelow(DisplayObjectContainer clip, bool isPlaying)
    {
        for (var node = clip.firstChild; node != null; node = node.nextSibling)
        {
            if (node is not MovieClip child) continue;
            restartBelow(child, isPlaying);
            if (child.totalFrames <= 1) continue;
            if (isPlaying) child.gotoAndPlay(1);
            else child.gotoAndStop(1);
        }
    }

    public void destroyAnimation()
    {
        if (anim == null) return;
        // The clip is brought back to rest before it enters the pool. gotoAndStop also clears
        // isPlaying, which show sets anew.
        recurStop(anim);
        gotoAndStop(1);
        anim.rotation = 0;
        anim.transform.colorTransform.clear();
        AnimationManager.destroy(anim);
        anim.removeFromParent();
        anim = null;
        modelAnim = ModelFlashAnimation.NULL_;
    }

    /// <summary>After this only <see cref="Init"/> brings the view back.</summary>
    public void destroy()
    {
        destroyAnimation();
        visual = null;
        x = y = scaleX = scaleY = rotation = 0;
        // destroyAnimation leaves the callbacks in place, so they are dropped here.
        clearCallbacks();
        isPlaying = isLooping = false;
        loops = 0;
        setCount(1);
    }

    /// <summary>The direct children whose symbol has one of the names, in child order.</summary>
    public static List<DisplayObject> getChildOfClassesString(DisplayObjectContainer container, string[] names, List<DisplayObject> output)
    {
        output.Clear();
        for (var child = container.firstChild; child != null; child = child.nextSibling)
            if (Array.IndexOf(names, child.className) >= 0)
                output.Add(child);
        return output;
    }
}
