/*
 * Runs scenes and small games backwards in phases, starting from phase 0. The base class keeps the
 * speed lines, brakes the music below zero and ends the rewind; each subclass decides in its
 * update what moves and when finishAnim is due. finishAnim removes the component, shows a burst
 * and calls the callback last, while destroy restores the music and takes the lines away even if
 * the end was never reached. Subclasses override both to put their own clips, rows or speeds in
 * order.
 */
namespace Qvx.Game;

/// <summary>A scene of a map went wrong: it runs back behind speed lines, and the music with it.</summary>
public abstract class MapRewind(JukeboxDynamicMusicComponent? music) : ActorComponent
{
    const float SLOWEST = -10, SLOWS_DOWN = 0.01f, FADES_IN = 0.1f;
    const int SHAKE = 50;

    /// <summary>0 while it slows down, then it runs backwards.</summary>
    public int phase;
    public Callback? callbackOnEnd;
    public UIEffect? speedLine;
    public readonly JukeboxDynamicMusicComponent? music = music;

    protected void showLines()
    {
        speedLine = UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_SPEED_LINE_ANIM, 0, 0);
        // The lines start unseen, and fadeLinesIn raises them from there.
        if (speedLine.renderComponent!.animView.anim is { } clip) clip.alpha = 0;
    }

    /// <summary>True once they are there, or gone already.</summary>
    protected bool fadeLinesIn()
    {
        // Without lines to wait for the answer is true, so a rewind that waits on them cannot get
        // stuck.
        if (speedLine is not { destroyed: false } || speedLine.renderComponent!.animView.anim is not { } clip) return true;
        // At 0.1 a call it takes about ten calls to reach full alpha, and only the call after that
        // answers true.
        if (clip.alpha < 1) clip.alpha = MathF.Min(1, clip.alpha + FADES_IN);
        else return true;
        return false;
    }

    protected static void giveCameraBack(LogicMap logicMap) =>
        logicMap.actorMapLogic.cameraLogic.enabled = logicMap.logicCamStatic.enabled = true;

    /// <summary>
    /// Without music this is 1 at all times, so whatever is derived from it stays at normal speed.
    /// </summary>
    protected float musicSpeed => music?.sfxViewDynamic.playbackSpeed ?? 1;

    protected void slowDown() => brake(0, SLOWS_DOWN);
    protected void speedUpBackwards(float by) => brake(SLOWEST, by);

    void brake(float slowest, float by)
    {
        // The limit is checked before the step, so the speed may end up to one step below it. From
        // 1, slowDown needs about 100 updates to reach 0; speedUpBackwards goes on below zero
        // towards -10.
        if (music != null && musicSpeed > slowest) music.sfxViewDynamic.playbackSpeed -= by;
    }

    /// <summary>The scene begins anew, out of a burst.</summary>
    public virtual void finishAnim()
    {
        if (destroyed) return;
        // Taken before the removal and called at the very end, so that the next scene starts when
        // this rewind is already gone. The check above keeps it to one call.
        var callback = callbackOnEnd;
        destroyAndRemoveFromActor();
        UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_SPEED_LINE_END_ANIM, 0, 0).renderComponent!.animView.fps = 30;
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SHAKE, SHAKE);
        callback?.call();
    }

    /// <summary>Also when somebody leaves the map in the middle of it.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The speed may be anything down to about -10 here, and the song would go on with it.
        if (music != null) music.sfxViewDynamic.playbackSpeed = 1;
        speedLine?.destroy();
    }
}

/// <summary>Clips that frame drivers move roll back to a frame, faster and faster.</summary>
public class LogicRewindMap(LogicMap logicMap, JukeboxDynamicMusicComponent? music) : MapRewind(music)
{
    const float FASTER = 4, MUSIC = 0.03f;

    public readonly LogicMap logicMap = logicMap;
    public IReadOnlyList<LogicGotoFrame> logicGotoFrame = [];
    public int frameToGo;
    public float speed = 1;

    public static LogicRewindMap addToActor(
        LogicMap logicMap, Actor actor, Callback? callback, IReadOnlyList<LogicGotoFrame> frameDrivers, int frameToGo, JukeboxDynamicMusicComponent? music) =>
        actor.addComponent(new LogicRewindMap(logicMap, music) { callbackOnEnd = callback, logicGotoFrame = frameDrivers, frameToGo = frameToGo });

    public override void start()
    {
        base.start();
        rewind();
    }

    public void rewind()
    {
        // Each driver gets its present frame as its goal and no speed, so the clips stand still
        // while the music slows down.
        foreach (var driver in logicGotoFrame) (driver.frame, driver.spd) = (driver.visualMc!.currentFrame, 0);
        (phase, speed) = (0, 1);
        showLines();
    }

    public override void update()
    {
        base.update();
        if (phase == 0) slowToStop();
        else rollBack();
    }

    void slowToStop()
    {
        slowDown();
        if (!fadeLinesIn()) return;
        phase = 1;
        // The goal changes while the speed is still 0; the clips set off in the next update, when
        // rollBack gives them one.
        foreach (var driver in logicGotoFrame) driver.frame = frameToGo;
        giveCameraBack(logicMap);
    }

    void rollBack()
    {
        speedUpBackwards(MUSIC);
        var (moving, isBack) = (0, false);
        foreach (var driver in logicGotoFrame)
        {
            // Disabled drivers count neither as moving nor as back. If all are disabled, moving
            // stays 0 and the rewind ends at once.
            if (!driver.enabled) continue;
            moving++;
            // The fraction is cut off: at 1.9 a clip still gets 1, at 2.1 it gets 2. The speed
            // grows only while every driver is enabled.
            driver.spd = (int)speed;
            // The first clip that is back ends the rewind for all; finishAnim puts the others on
            // the same frame.
            isBack |= driver.visualMc!.currentFrame <= frameToGo;
        }
        // what nobody moves will never come back
        if (isBack || moving == 0) finishAnim();
        else if (moving == logicGotoFrame.Count) speed += FASTER * EngineTime.STEP;
    }

    public override void finishAnim()
    {
        if (destroyed) return;
        foreach (var driver in logicGotoFrame)
        {
            // Clips may be short of the frame or past it, so each is set exactly there with its
            // normal speed, before the base class calls the callback that may play them again.
            driver.quickGoto(frameToGo);
            driver.spd = 1;
        }
        base.finishAnim();
    }
}

/// <summary>Platforms that have sunk rise again by a distance, faster and faster, and never sooner than the music needs.</summary>
public class LogicRewind_Volcan(LogicMap logicMap) : MapRewind(null)
{
    const float FASTER = 1.1f;

    public readonly LogicMap logicMap = logicMap;
    public IReadOnlyList<MovieClip> rowsToMove = [];
    /// <summary>
    /// Despite its name, maxDelay is the least time that the rise takes, counted from the moment
    /// the lines are there.
    /// </summary>
    public float rewindDistance, totalMove, speed = 1, maxDelay = 2;

    /// <summary>The rows have let go of the hero.</summary>
    public static LogicRewind_Volcan addToActor(Actor actor, LogicMap logicMap, Callback? callback, IReadOnlyList<MovieClip> rows, float rewindDistance) =>
        actor.addComponent(new LogicRewind_Volcan(logicMap) { callbackOnEnd = callback, rowsToMove = rows, rewindDistance = rewindDistance });

    public override void start()
    {
        base.start();
        showLines();
    }

    public override void update()
    {
        base.update();
        if (phase == 0)
        {
            if (!fadeLinesIn()) return;
            phase = 1;
            giveCameraBack(logicMap);
            return;
        }
        // Multiplied at each update, so it grows by a tenth of itself: 1.1, 1.21, 1.33 and so on.
        speed *= FASTER;
        // The last step is cut to what is left: with a distance of 100 and 98 done, the rows rise
        // by 2, however fast they are. After that the step is 0.
        var up = MathF.Min(speed * EngineTime.STEP, rewindDistance - totalMove);
        totalMove += up;
        foreach (var row in rowsToMove) row.y -= up;
        maxDelay -= EngineTime.STEP;
        // Both have to be fulfilled: rows that are up early wait for the delay, and a long way
        // goes on after it.
        if (maxDelay <= 0 && totalMove >= rewindDistance) finishAnim();
    }
}

/// <summary>Clips that go round run backwards, slower or faster as they were.</summary>
public class LogicRewind_Helico(IReadOnlyList<LogicMovieClipSpeedModifier> allSpeedModifier) : MapRewind(null)
{
    const float BRAKES = 3, LINES = 0.5f, LASTS = 1;

    public readonly IReadOnlyList<LogicMovieClipSpeedModifier> allSpeedModifier = allSpeedModifier;
    public Callback? callbackOnLineAppeared;
    /// <summary>
    /// Used twice: first the wait between full lines and callbackOnLineAppeared, then, set to
    /// LASTS, the wait until the end.
    /// </summary>
    public float delay = LINES;

    public override void start()
    {
        base.start();
        foreach (var clip in allSpeedModifier) clip.SetLoopBack();
        showLines();
    }

    public override void update()
    {
        base.update();
        // Each clip loses the same amount in every phase, so clips that began at different speeds
        // keep their difference.
        foreach (var clip in allSpeedModifier) clip.currentPlaySpeed -= BRAKES * EngineTime.STEP;
        if (phase == 0)
        {
            if (fadeLinesIn()) phase = 1;
            return;
        }
        delay -= EngineTime.STEP;
        if (delay > 0) return;
        // Phase 2 means that the callback has been called and the second wait is over too.
        if (phase == 2)
        {
            finishAnim();
            return;
        }
        (phase, delay) = (2, LASTS);
        callbackOnLineAppeared?.call();
    }

    public override void finishAnim()
    {
        if (destroyed) return;
        // The callback runs in here, before the clips loop forwards again, so a play speed that it
        // gives them is overwritten with 1 below.
        base.finishAnim();
        foreach (var clip in allSpeedModifier)
        {
            clip.SetLoop();
            clip.currentPlaySpeed = 1;
        }
    }
}

/// <summary>A small game on a map whose things have a speed of their own.</summary>
public interface IRewoundGame
{
    /// <summary>
    /// The rewind is added to this actor.
    /// </summary>
    Actor stage { get; }
    JukeboxDynamicMusicComponent? music { get; }
    /// <summary>
    /// Gets the speed of the music at every update of a rewind, below zero as well, and 1 when the
    /// rewind is destroyed.
    /// </summary>
    void setSpeed(float speed);
}

/// <summary>All time slows down and runs back for a while, and whatever attacked is gone.</summary>
public abstract class GameRewind(JukeboxDynamicMusicComponent? music, int lasts) : MapRewind(music)
{
    const int STOPS = 90;

    public Callback? callbackOnRewind;
    protected float faster = 0.01f;

    protected static T begin<T>(Actor actor, T rewind, Callback? callback) where T : GameRewind
    {
        SlowDownMusic.putEverythingNotTimeBased();
        // Set before the component joins the actor, so it is there whenever the rewind ends.
        rewind.callbackOnEnd = callback;
        return actor.addComponent(rewind);
    }

    public override void start()
    {
        base.start();
        // the game's own speed changes meanwhile
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(actor!, rewind, STOPS, false);
        // Both waits start now. With 90 and a total of 210, the way back has the remaining 120.
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(actor!, finishAnim, lasts, false);
    }

    public void rewind()
    {
        // The wait belongs to the actor, which may outlive this rewind.
        if (destroyed) return;
        phase = 1;
        showLines();
        callbackOnRewind?.call();
    }

    public override void update()
    {
        base.update();
        if (phase == 0) slowDown();
        else
        {
            speedUpBackwards(faster);
            // The answer is not needed, since the timer set in start ends this rewind.
            fadeLinesIn();
        }
        var speed = musicSpeed;
        // The game brakes later than the music, then runs back twice as fast: music at 0.25 gives
        // 0.5, music at -0.5 gives -1. At exactly 0, or at 1 and above, the game speed stays as it
        // was.
        if (speed is > 0 and < 1) GameSpeed.speed = MathF.Sqrt(speed);
        else if (speed < 0) GameSpeed.speed = 2 * speed;
    }

    public override void finishAnim()
    {
        if (destroyed) return;
        // Cleared before the base class calls the callback, so the new attempt does not begin
        // among old enemies.
        GameScene.instance.enemyManager.destroy();
        GameScene.instance.fxManager.destroyAll<CheckPoint>();
        base.finishAnim();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Reset here and not in finishAnim, so that a rewind broken off halfway does not leave the
        // game slow or running backwards.
        GameSpeed.speed = 1;
    }
}

/// <summary>The same for a game whose things have a speed of their own.</summary>
public class LogicRewind_TrashGamePlay(IRewoundGame logicTrash) : GameRewind(logicTrash.music, BEGINS_ANEW)
{
    const int BEGINS_ANEW = 210;
    const float FIRST = 0.01f, LATER = 0.03f;

    public readonly IRewoundGame logicTrash = logicTrash;
    public int livesLeft = 3, numMaxLive = 3;

    public static LogicRewind_TrashGamePlay addToActor(IRewoundGame trashScript, Callback? callback) =>
        begin(trashScript.stage, new LogicRewind_TrashGamePlay(trashScript), callback);

    public override void update()
    {
        // Chosen before the base update, which uses it. With all lives left 100 updates take 1 off
        // the speed of the music, otherwise 3, so later rewinds run back faster.
        faster = livesLeft >= numMaxLive ? FIRST : LATER;
        base.update();
        // Comes after the base update, so the things of the game get the speed that the music has
        // just been given.
        logicTrash.setSpeed(musicSpeed);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The base class resets the music and the game speed, but the game's own things only hear
        // of it through this call.
        logicTrash.setSpeed(1);
    }
}
