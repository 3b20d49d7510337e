/*
 * Two screens that lead into the next song of a challenge run, each with a callback for whoever
 * opened it. The start screen plays its animation, stops at frame 120 for a second while the
 * song's own clip plays, then runs to its end, calls back and goes. The boss warning stands still
 * first, then cuts the music, plays its animation and calls back when a timer runs out. Both use
 * the music loop of the ActorChallengeLevelLogic they are given.
 */
namespace Qvx.Game;

/// <summary>Which song of the run comes next. It holds its breath for a second while the song falls into its place.</summary>
public class UI_ChallengeStart : UIBase, IPausableScreen
{
    /// <summary>
    /// SHOWS is a frame of the screen's animation, HOLDS a time in milliseconds.
    /// </summary>
    const int SHOWS = 120, SONGS = 3;
    const float HOLDS = 1000;

    public readonly ActorChallengeLevelLogic actorChallengeLevelLogic;
    readonly LogicGotoFrame coming;
    public Callback? AfterResultCallback;

    FlashAnimationView view => renderComponent!.animView;

    public UI_ChallengeStart(ActorChallengeLevelLogic director, Callback afterResultCallback) : base(ModelFlashAnimationEnum.UI_CHALLENGESTART)
    {
        (actorChallengeLevelLogic, AfterResultCallback) = (director, afterResultCallback);
        director.logicChallengeMusicLoop.callbackOnBeat = new Callback(onBeat);
        // Songs count from 0 but their clips from 1: with one song done, next is 1 and
        // Challenge_02 stays visible. The clamp keeps a finished run on the third clip.
        var next = Math.Clamp(director.GetChallengeProgression(), 0, SONGS - 1);
        for (var i = 0; i < SONGS; i++)
            if (i != next && child($"Challenge_0{i + 1}") is { } other) other.visible = false;
        coming = addComponent(new LogicGotoFrame(1, child($"Challenge_0{next + 1}")));
        coming.quickGoto();
        ChallengeGrounds.choose(this);
        view.isLooping = false;
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(ShowChallengeProgression), SHOWS);
        view.addEndCallback(new Callback(EndChallengeIntro));
        refresh();
    }

    void ShowChallengeProgression()
    {
        // Two clips take turns: the song's clip plays while the screen stands still, and the timer
        // sets the screen going again.
        coming.setFrameToLast();
        view.stop();
        CallbackTimerEffect.addWaitCallFctToActor(this, view.play, HOLDS, true);
    }

    void EndChallengeIntro()
    {
        if (destroyed) return;
        // The call has to come before destroy, which empties the field.
        Callback.callOnce(ref AfterResultCallback);
        destroy();
    }

    void onBeat()
    {
        // The music loop belongs to the director and can outlive this screen, so a beat may still
        // arrive.
        if (destroyed) return;
        EffectKickBackUI.addToActor(this, visual!, 0, -5);
        if (child("headerMc")?.firstChild is { } title) EffectKickBackUI.addToActor(this, title, 0, -5);
    }

    public void pause()
    {
        actorChallengeLevelLogic.logicChallengeMusicLoop.pause();
        enabled = false;
    }

    public void unpause()
    {
        actorChallengeLevelLogic.logicChallengeMusicLoop.unpause();
        enabled = true;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // A screen that is destroyed early must not call back later.
        AfterResultCallback = null;
    }
}

/// <summary>Silence, a warning, and the boss opens its mouth.</summary>
public class UI_ChallengeBossWarning : UIBase
{
    const int PUNCH = 40, SHAKE = 50, FRAMES_A_SECOND = 60;
    const float WAITS = 1500;

    public readonly ActorChallengeLevelLogic actorChallengeLogic;
    public Callback? callbackOnDestroy;

    FlashAnimationView view => renderComponent!.animView;

    public UI_ChallengeBossWarning(ActorChallengeLevelLogic director, Callback callback) : base(ModelFlashAnimationEnum.UI_CHALLENGEBOSSWARNING)
    {
        (actorChallengeLogic, callbackOnDestroy) = (director, callback);
        view.isLooping = false;
        // Held on frame 1 until warn plays it, so the punch at frame 40 can't come during the
        // wait.
        view.gotoAndStop(1);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(punch), PUNCH);
        CallbackTimerEffect.addWaitCallFctToActor(this, warn, WAITS, true);
    }

    void warn()
    {
        // The closing timer is as long as the animation at 60 frames a second: 120 frames give
        // 2000 milliseconds.
        CallbackTimerEffect.addWaitCallFctToActor(this, end, 1000 * (view.getNbFrames() / FRAMES_A_SECOND), true);
        actorChallengeLogic.logicChallengeMusicLoop.stopInstant();
        view.play();
        play(ModelSoundEnum.SFX_CHALLENGE_BOSS_GLITCH);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SHAKE, SHAKE);
        UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_SPEED_LINE_END_ANIM, 0, 0).renderComponent!.animView.fps = 30;
    }

    static void play(ModelSound row)
    {
        // A sound may not be played at all, hence the test. One that is follows the music volume.
        if (JukeBox.playSound(row) is { } sound) sound.sfxView.bindToMusicVolume = true;
    }

    void punch()
    {
        EffectShake.addToActor(this, SHAKE, SHAKE);
        play(ModelSoundEnum.SFX_UI_CHALLENGE_BOSS_BATTLE);
        play(ModelSoundEnum.SFX_CHALLENGE_BOSS_PUNCH);
    }

    void end()
    {
        // Here the screen goes first and the callback after, so what the callback opens doesn't
        // meet this one.
        destroy();
        Callback.callOnce(ref callbackOnDestroy);
    }
}
