/*
 * Moves clips frame by frame from an actor's update, each component by a rule of its own: stepping
 * to a target, going round, following a song, keeping to a time, obeying a switch or running at a
 * fractional speed. Each writes the clip's frame itself, so two of them on one clip would work
 * against each other. Frames count from 1. Where there is a callback, update sets the frame first
 * and then compares it with the target, so the callback finds the clip already moved.
 */
namespace Qvx.Game;

/// <summary>Steps a clip towards a frame and tells once when it stands there. It sets the clip's visibility in every step.</summary>
public class LogicGotoFrame(int pFrame, MovieClip? pVisualMc) : ActorComponent
{
    /// <summary>
    /// The value is a sixtieth of a second; LogicGotoFrameTimeBased multiplies it by 1000 to get
    /// milliseconds.
    /// </summary>
    public const float ONE_FRAME_IN_MS = 0.016666668f;

    public Callback? callbackOnReach;
    public int frame = pFrame;
    public MovieClip? visualMc = pVisualMc;
    public bool invisibleOnLastFrame, invisibleOnFirstFrame;
    public bool autoSetVisible = true;
    public bool relativeToTime;
    /// <summary>Frames an update; with more than one a clip can pass its target and come back.</summary>
    public int spd = 1;

    /// <summary>
    /// Relative to time, an update that took two sixtieths of a second at spd 2 gives 4 steps. The
    /// result may be a fraction, which the callers round.
    /// </summary>
    internal static float stepsOf(int spd, bool relativeToTime) => relativeToTime ? spd * (FlashUtils.lastDeltaTime / ONE_FRAME_IN_MS) : spd;

    public override void update()
    {
        base.update();
        if (visualMc == null) return;
        // A target beyond the end would never be met, so it becomes the last frame. Storing it
        // back keeps the error from being logged in every update.
        frame = Moment.Within(visualMc, frame);
        var s = stepsOf(spd, relativeToTime);
        if (s > 0 && visualMc.currentFrame != frame)
        {
            // Chosen once for all steps of this update, so a step past the target does not turn
            // the clip round before the next update.
            var isForward = visualMc.currentFrame < frame;
            // Fractions round up: s = 0.5 takes one step, s = 1.5 takes two.
            for (var taken = 0; taken == 0 || s > taken; taken++)
                if (isForward) visualMc.nextFrame();
                else visualMc.prevFrame();
        }
        // Tested even when no step was taken, so a clip that already stands on the target reports
        // too.
        if (isOnFrame()) Callback.callOnce(ref callbackOnReach);
        if (autoSetVisible) visualMc.visible = shouldBeVisible();
    }

    public void quickGoto(int pFrame)
    {
        frame = pFrame;
        quickGoto();
    }

    /// <summary>
    /// Jumps without telling; callbackOnReach waits for the next update, which finds the clip on
    /// its target.
    /// </summary>
    public void quickGoto() => visualMc?.gotoAndStop(frame);

    /// <summary>Waits on its first frame, unseen.</summary>
    public void hideAtStart()
    {
        // Makes 1 the target as well, otherwise the next update would step the clip away from its
        // start.
        quickGoto(1);
        invisibleOnFirstFrame = true;
        visualMc!.visible = false;
    }

    /// <summary>From now on also its first frame is seen.</summary>
    public void showFromStart()
    {
        invisibleOnFirstFrame = false;
        visualMc!.visible = true;
    }

    /// <summary>To its end, and whatever plays in it begins anew.</summary>
    public void playFromStart()
    {
        showFromStart();
        quickGoto(1);
        FlashAnimationView.recurPlay(visualMc!);
        // Has to come after quickGoto(1), which has just made 1 the target.
        setFrameToLast();
    }

    public bool isOnLastFrame() => visualMc!.currentFrame == visualMc.totalFrames;
    public bool isOnFrame() => visualMc!.currentFrame == frame;
    public void setFrameToLast() => frame = visualMc!.totalFrames;
    /// <summary>
    /// Not a plain equality, because a target beyond the end stays as it was given until update
    /// limits it.
    /// </summary>
    public bool isSetToLast() => frame >= visualMc!.totalFrames;

    /// <summary>
    /// With both flags set, a clip of 10 frames is seen from frame 2 to frame 9.
    /// </summary>
    public bool shouldBeVisible() =>
        !(invisibleOnLastFrame && visualMc!.currentFrame >= visualMc.totalFrames) && !(invisibleOnFirstFrame && visualMc!.currentFrame < 2);
}

/// <summary>Goes round and round through a clip, forwards or backwards.</summary>
public class LogicGotoFrameLoop(MovieClip? pVisualMc) : ActorComponent
{
    public MovieClip? visualMc = pVisualMc;
    public bool relativeToTime;
    public int spd = 1;

    public static LogicGotoFrameLoop addToActor(Actor actor, MovieClip pVisualMc) => actor.addComponent(new LogicGotoFrameLoop(pVisualMc));

    public override void update()
    {
        base.update();
        if (visualMc == null) return;
        // Forward steps round up and backward steps drop the fraction: 1.5 moves two frames on,
        // -1.5 moves one back. A spd of 0 takes the backward branch and stays put.
        var s = LogicGotoFrame.stepsOf(spd, relativeToTime);
        if (spd >= 1)
            for (var taken = 0; s > taken; taken++)
                visualMc.gotoAndStop(visualMc.currentFrame >= visualMc.totalFrames ? 1 : visualMc.currentFrame + 1);
        else
            for (var left = Math.Abs((int)s); left > 0; left--)
                visualMc.gotoAndStop(visualMc.currentFrame <= 1 ? visualMc.totalFrames : visualMc.currentFrame - 1);
    }
}

/// <summary>
/// Shows the frame that belongs to the position of a song, until a frame is reached. Without music it waits; when the song begins anew or stops, the clip
/// runs on, so that no scene waits for ever.
/// </summary>
public class LogicGotoFrameSyncWithMusic(MovieClip pVisualMc, DynamicMusic? pMusic = null) : ActorComponent
{
    const float STEP_MS = 1000 / 60f;

    public readonly MovieClip visual = pVisualMc;
    public DynamicMusic? music = pMusic;
    /// <summary>
    /// In milliseconds: the position last read, the position that counts as frame 1, and the time
    /// between them that decides the frame.
    /// </summary>
    public float musicPos, musicPosStart, delta;
    public int newFrame;
    /// <summary>
    /// Has to be set by whoever uses the constructor: newFrame is at least 1, so a target of 0
    /// would count as reached at once.
    /// </summary>
    public int frame;
    public Callback? callbackOnReach;
    /// <summary>
    /// Tells a song that has not begun, for which the clip waits, from one that has stopped, after
    /// which the clip runs on.
    /// </summary>
    bool hasPlayed;

    /// <summary>From its first frame to its last, beginning now, also when the song is over already.</summary>
    public static LogicGotoFrameSyncWithMusic play(Actor actor, MovieClip scene, DynamicMusic music, Action? onEnd = null)
    {
        scene.gotoAndStop(1);
        FlashAnimationView.recurPlay(scene);
        var driver = new LogicGotoFrameSyncWithMusic(scene, music) { frame = scene.totalFrames, callbackOnReach = onEnd == null ? null : new Callback(onEnd) };
        // Set by hand so that a song which is already over does not leave the clip waiting on
        // frame 1.
        driver.hasPlayed = true;
        driver.startAnim();
        return actor.addComponent(driver);
    }

    public void startAnim() => musicPos = musicPosStart = music?.position ?? 0;
    public void quickGoto() => visual.gotoAndStop(frame);

    public override void update()
    {
        base.update();
        if (music == null) return;
        if (music.isPlaying) followMusic(music);
        else if (hasPlayed) delta += STEP_MS;
        // Sixty frames a second, counted from 1: a delta of 500 ms gives 30 + 1 = frame 31.
        newFrame = Utils.minMax(MathFlash.floorInt(delta / 1000 * 60) + 1, 1, visual.totalFrames);
        visual.gotoAndStop(Math.Min(newFrame, frame));
        if (newFrame >= frame) Callback.callOnce(ref callbackOnReach);
    }

    void followMusic(DynamicMusic song)
    {
        // When the position falls back by more than length * 500, the start is moved so that delta
        // grows by just one step. With delta 5000 and a new position of 20, the start becomes
        // about -4996.7 and delta about 5016.7, so the clip neither jumps back nor halts.
        var position = song.position;
        // the song has begun anew
        if (hasPlayed && position < musicPos - song.length * 500) musicPosStart = position - delta - STEP_MS;
        (musicPos, hasPlayed) = (position, true);
        delta = musicPos - musicPosStart;
    }
}

/// <summary>Takes a clip to a frame within a time.</summary>
public class LogicGotoFrameTimeBased : ActorComponent
{
    public Callback? callbackOnReach;
    public int frameTogo, frameStart, frameDelta;
    public readonly MovieClip? visualMc;
    public bool invisibleOnLastFrame, invisibleOnFirstFrame;
    public bool autoSetVisible = true;
    public readonly SimpleTimerTimeBased simpleTimer = new();
    public readonly float speed;

    public LogicGotoFrameTimeBased(int pFrame, MovieClip? pVisualMc, float pSpeed)
    {
        visualMc = pVisualMc;
        speed = pSpeed;
        setFrameTogo(pFrame);
    }

    /// <summary>
    /// Starts a new run from the frame where the clip stands now. 30 frames at speed 2 take 30 *
    /// 16.67 / 2 = 250 ms; the sign of speed does not matter.
    /// </summary>
    public void setFrameTogo(int pFrame)
    {
        frameTogo = pFrame;
        frameStart = visualMc?.currentFrame ?? 1;
        frameDelta = pFrame - frameStart;
        simpleTimer.waitMaxInMs = MathF.Abs(frameDelta * LogicGotoFrame.ONE_FRAME_IN_MS * 1000 / speed);
        simpleTimer.reset();
    }

    public override void update()
    {
        base.update();
        if (visualMc == null) return;
        simpleTimer.update();
        // Rounding down treats the directions differently. From 1 to 5 the target shows only at
        // full time; from 10 to 5 it shows once more than four fifths have passed, as -4.1 becomes
        // -5.
        visualMc.gotoAndStop(frameStart + MathFlash.floorInt(simpleTimer.getPrctCompleted() * frameDelta));
        if (isOnFrame()) Callback.callOnce(ref callbackOnReach);
        if (autoSetVisible) visualMc.visible = shouldBeVisible();
    }

    public void quickGoto(int pFrame)
    {
        frameTogo = pFrame;
        quickGoto();
    }

    public void quickGoto() => visualMc?.gotoAndStop(frameTogo);
    public bool isOnLastFrame() => visualMc!.currentFrame == visualMc.totalFrames;
    public bool isOnFrame() => visualMc!.currentFrame == frameTogo;
    public void setFrameToLast() => setFrameTogo(visualMc!.totalFrames);

    public bool shouldBeVisible() =>
        !(invisibleOnLastFrame && isOnLastFrame()) && !(invisibleOnFirstFrame && visualMc!.currentFrame < 2);
}

/// <summary>Steps a clip towards its last frame while on, towards its first while off.</summary>
public class LogicOnOffNextFrame(MovieClip pVisualToToggle) : ActorComponent
{
    public bool isOn;
    public MovieClip visualToToggle = pVisualToToggle;
    public bool invisibleOnFirstFrame;

    public void setOnOff(bool b) => isOn = b;
    public void gotoFirstFrame() => visualToToggle.gotoAndStop(1);
    public void gotoLastframe() => visualToToggle.gotoAndStop(visualToToggle.totalFrames);

    public void quickGoto()
    {
        if (isOn) gotoLastframe();
        else gotoFirstFrame();
    }

    public override void update()
    {
        base.update();
        if (isOn) visualToToggle.nextFrame();
        else visualToToggle.prevFrame();
        // Visibility is left alone while the flag is off, so clearing the flag does not bring a
        // hidden clip back.
        if (invisibleOnFirstFrame) visualToToggle.visible = visualToToggle.currentFrame > 1;
    }
}

/// <summary>Plays a clip at any speed, also part of a frame an update.</summary>
public class LogicMovieClipSpeedModifier(MovieClip? pVisualMc) : ActorComponent
{
    public MovieClip? visualMc = pVisualMc;
    public float currentPlaySpeed = 1;
    /// <summary>
    /// Keeps the fraction between updates: at speed 0.25 the clip moves on every fourth update. The
    /// clip's own frame is not read back, so a jump made elsewhere is overwritten.
    /// </summary>
    public float currentFrame = 1;
    public bool loop = true, loopBack;

    public void SetLoop()
    {
        (loop, loopBack) = (true, false);
        if (currentFrame <= 1) currentFrame = 1;
    }

    public void SetLoopBack()
    {
        (loop, loopBack) = (false, true);
        if (visualMc != null && currentFrame >= visualMc.totalFrames) currentFrame = visualMc.totalFrames;
    }

    /// <summary>
    /// Going back needs a negative speed. In a clip of 10 frames a count of -0.5 wraps to 9.5 and 0
    /// wraps to 10. With both loop flags off the count still changes, but the clip is not moved.
    /// </summary>
    public override void update()
    {
        base.update();
        if (visualMc == null) return;
        currentFrame += currentPlaySpeed;
        if (loop)
        {
            if (currentFrame > visualMc.totalFrames) currentFrame = 1;
        }
        else if (!loopBack) return;
        else if (currentFrame <= 0) currentFrame = currentFrame % visualMc.totalFrames + visualMc.totalFrames;
        // Going back, a count such as 0.4 has not wrapped yet and rounds down to 0, which is shown
        // as frame 1.
        visualMc.gotoAndStop(Math.Max(1, MathFlash.floorInt(currentFrame)));
    }
}
