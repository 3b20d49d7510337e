/*
 * Slows the music and derives the game's speed from it. SlowDownMusic schedules its steps in
 * start: lives, tick, rewind, finish. Meanwhile update lowers the playback speed, past zero once
 * rewind has set phase to 1, and finishAnim restores the speeds, returns to the checkpoint and
 * calls callbackOnBack. SlowDownMusicToGameOver goes down to a standstill and then calls its
 * callback. Both write the global GameSpeed.speed.
 */
namespace Qvx.Game;

/// <summary>The rewind as players see it: the music stops, runs backwards faster and faster, and the game with it.</summary>
public class SlowDownMusic : ActorComponent
{
    const float SLOWEST = -10;

    /// <summary>0 while slowing down, 1 while running backwards.</summary>
    public int phase;
    public Callback? callbackOnBack;
    public Callback? callbackOnRewind;
    public UIEffect? speedLine;
    public EffectShakeConstant? shake, shakeLine;
    public int livesLeft;
    public FxBackground? fxBackground;
    /// <summary>
    /// May be null: update then changes no speed, but the scheduled steps still run through to
    /// finishAnim.
    /// </summary>
    public readonly JukeboxDynamicMusicComponent? music;
    public bool showLives = true;
    public UI_Lives? uiLives;
    public int numMaxLive = 5;
    /// <summary>
    /// Read in start, so it must be set before; it skips the lives and shortens the whole to 60
    /// frames.
    /// </summary>
    public bool isRestarting;

    static CameraFlash camera => CameraFlash.mainCamera;

    public SlowDownMusic(JukeboxDynamicMusicComponent? music)
    {
        this.music = music;
        putEverythingNotTimeBased();
    }

    public static SlowDownMusic addToActor(Actor actor, Callback c, int livesLeft, JukeboxDynamicMusicComponent? music) =>
        actor.addComponent(new SlowDownMusic(music) { callbackOnBack = c, livesLeft = livesLeft });

    /// <summary>Clips follow the game's speed from now on, also backwards.</summary>
    public static void putEverythingNotTimeBased() => putActorNotTimeBased(GameScene.instance.enemyManager.actorList);

    /// <summary>
    /// Reaches just the actors in the list at this moment; those that appear later need a call of
    /// their own. Actors without a view are passed over.
    /// </summary>
    public static void putActorNotTimeBased(List<Actor> list)
    {
        foreach (var actor in list)
        {
            if (actor.renderComponent?.animView is not { } view) continue;
            view.timeBased = false;
            view.controlChildrenTimeLineRecursively = true;
            view.checkCallback = false;
        }
    }

    public override void start()
    {
        base.start();
        fxBackground = GameScene.instance.findActorByName("FxBackground") as FxBackground;
        numMaxLive = MetaGameProgress.instance.modelTypeOfGame.isStoryMode() ? 5 : 3;
        if (isRestarting)
        {
            wait(rewind, 15);
            wait(finishAnim, 60);
            return;
        }
        // The full number of lives gets the long version, ending after 300 frames; with fewer it
        // ends after 170. The order is the same in both: lives, tick, rewind, finish.
        var isShort = livesLeft < numMaxLive;
        wait(showUILives, isShort ? 20 : 75);
        wait(playUiLivesAnim, isShort ? 80 : 135);
        wait(rewind, isShort ? 90 : 145);
        wait(finishAnim, isShort ? 170 : 300);
    }

    /// <summary>
    /// The waits hang on the actor, not on this component, so they can fire after it is destroyed.
    /// That is why rewind and finishAnim check destroyed.
    /// </summary>
    void wait(Action action, int frames) => CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(actor!, action, frames, false);

    public void showUILives()
    {
        // Starts at one less than livesLeft: 3 shows 2.
        if (showLives) uiLives = new UI_Lives(livesLeft - 1);
    }

    public void playUiLivesAnim() => uiLives?.playTickAnim();

    public void rewind()
    {
        if (destroyed) return;
        phase = 1;
        speedLine = UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_SPEED_LINE_ANIM, 0, 0);
        // Starts invisible; update adds 0.1 each time, so the lines are full after about ten
        // updates.
        if (speedLine.renderComponent!.animView.anim is { } clip) clip.alpha = 0;
        // Both shakes start without force and get it from update.
        shake = EffectShakeConstant.addToActorConstant(camera.actorForTransform, 0, 0);
        shakeLine = EffectShakeConstant.addToActorConstant(speedLine, 0, 0);
        callbackOnRewind?.call();
    }

    public override void update()
    {
        base.update();
        if (music == null) return;
        var view = music.sfxViewDynamic;
        if (phase == 0)
        {
            // From 1 it takes about 100 updates to reach a standstill.
            if (view.playbackSpeed > 0) view.playbackSpeed -= 0.01f;
        }
        else
        {
            // Runs backwards more gently with all lives left: 0.01 per update, otherwise 0.03.
            // With 5 of 5 lives ten updates take off 0.1, with 4 of 5 they take off 0.3.
            if (view.playbackSpeed > SLOWEST) view.playbackSpeed -= livesLeft > numMaxLive - 1 ? 0.01f : 0.03f;
            if (speedLine is { destroyed: false } && speedLine.renderComponent!.animView.anim is { alpha: < 1 } clip) clip.alpha += 0.1f;
        }
        var speed = view.playbackSpeed;
        // The root keeps the game faster than the music while both slow down: 0.25 gives 0.5.
        // Backwards the game runs at twice the music's speed: -1 gives -2. At exactly 0, or at 1
        // and above, the last value stays.
        if (speed is > 0 and < 1) GameSpeed.speed = MathF.Sqrt(speed);
        else if (speed < 0) GameSpeed.speed = 2 * speed;
        // Shakes up and down with half the speed of the bands, and just while they run backwards.
        // Without shown bands there is no shake.
        if (fxBackground?.fake3d is { } bands && ParallaxFake3d.speed < 0 && shake != null && shakeLine != null)
        {
            shake.shakeForceX = shakeLine.shakeForceX = 0;
            shake.shakeForceY = shakeLine.shakeForceY = bands.physicComponent!.vx / 2;
        }
    }

    public void finishAnim()
    {
        if (destroyed) return;
        shake?.destroyAndRemoveFromActor();
        shakeLine?.destroyAndRemoveFromActor();
        // Speeds are normal again before the checkpoint is reset and callbackOnBack runs, so
        // neither works in a game running backwards.
        if (music != null) music.sfxViewDynamic.playbackSpeed = 1;
        GameSpeed.speed = 1;
        fxBackground?.fake3d?.setSpeed(ParallaxFake3d.speed);
        if (getCheckPointLogic() is { } checkpoints) checkpoints.onResetFromCheckpoint();
        else
        {
            // Without checkpoints the way back leads to the start of the level.
            camera.setPos(0, 0);
            camera.updateBounds();
        }
        camera.physicComponent?.stopMovement();
        callbackOnBack?.call();
        speedLine?.destroy();
        destroyAndRemoveFromActor();
        UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_SPEED_LINE_END_ANIM, 0, 0).renderComponent!.animView.fps = 30;
        EffectShake.addToActor(camera.actorForTransform, 50, 50);
    }

    public static LogicCheckPointCheck? getCheckPointLogic() => CheckPoint.getCheckPointLogic();

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Also covers a removal in the middle of the rewind, which would otherwise leave the game
        // running backwards.
        GameSpeed.speed = 1;
        if (speedLine is { destroyed: false }) speedLine.destroy();
    }
}

/// <summary>The music slows down to silence, and the game with it.</summary>
public class SlowDownMusicToGameOver(JukeboxDynamicMusicComponent? music) : ActorComponent
{
    public Callback? callbackOnBack;
    public readonly JukeboxDynamicMusicComponent? music = music;
    public float speed = 0.005f;

    public static SlowDownMusicToGameOver addToActor(Actor actor, JukeboxDynamicMusicComponent? music) =>
        actor.addComponent(new SlowDownMusicToGameOver(music));

    public override void start()
    {
        base.start();
        // With 0.005 the music needs 200 updates to stop and the fade gets 500, so the fade does
        // not destroy it before the standstill. speed is read here and must be set before start.
        music?.fadeToDestroy((int)((int)(1 / speed) * 2.5f));
    }

    public override void update()
    {
        base.update();
        // Once the music is gone, the game speed stays as it is and the callback is not called.
        if (music is not { destroyed: false }) return;
        var view = music.sfxViewDynamic;
        // At the standstill the callback runs once, since the component then removes itself.
        // Without a callback it stays and holds the game at the music's speed.
        if (view.playbackSpeed > 0) view.playbackSpeed -= speed;
        else if (callbackOnBack != null)
        {
            callCallbackAndDestroy();
            return;
        }
        GameSpeed.speed = view.playbackSpeed;
    }

    public void callCallbackAndDestroy()
    {
        callbackOnBack?.call();
        destroyAndRemoveFromActor();
    }
}
