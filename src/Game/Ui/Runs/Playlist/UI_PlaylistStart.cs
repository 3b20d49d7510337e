/*
 * Shows how far the playlist has come before the next song begins. The clip plays to frame SHOWS,
 * stops there for a moment and goes on to its end, where afterIntro opens the countdown screen and
 * destroys this one. The countdown calls back later: its punch stops the music loop, and its end
 * runs callbackOnEnd. The loop comes from outside through registerBeat, and without one the screen
 * runs silently and does not dance.
 */
namespace Qvx.Game;

/// <summary>Introduces the next song of a playlist.</summary>
public class UI_PlaylistStart : UIBase, IPausableScreen
{
    const int SHOWS = 100;
    const float HOLDS = 1000;

    public readonly ViewPlaylistProgression viewProgress;
    public Callback? callbackOnEnd;
    LogicChallengePreviewEffect? logicChallengeLoop;

    FlashAnimationView view => renderComponent!.animView;

    public UI_PlaylistStart(MetaBeatPointChallengeResult metaChallenge) : base(ModelFlashAnimationEnum.UI_PLAYLISTSTART)
    {
        viewProgress = new ViewPlaylistProgression(this, child("playlistMc"));
        viewProgress.setMeta(metaChallenge);
        viewProgress.startProgressAnimNoComplete();
        viewProgress.quickGoto();
        view.isLooping = false;
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(showNextLvl), SHOWS);
        view.addEndCallback(new Callback(afterIntro));
        ChallengeGrounds.choose(this);
    }

    /// <summary>
    /// Keeps the loop as well as listening to it, because pause, unpause and onPunch have to reach
    /// it.
    /// </summary>
    public void registerBeat(LogicChallengePreviewEffect loop)
    {
        logicChallengeLoop = loop;
        loop.callbackOnBeat = new Callback(onBeat);
    }

    /// <summary>Opens itself again when it ends.</summary>
    public static void DEBUG_createFakeResult()
    {
        var screen = new UI_PlaylistStart(MetaBeatPointChallengeResult.DEBUG_createEveryRibbon()) { callbackOnEnd = new Callback(DEBUG_createFakeResult) };
        screen.registerBeat(screen.addComponent(new LogicChallengePreviewEffect()));
        screen.logicChallengeLoop!.playChallengeLoopAtMid();
    }

    void showNextLvl()
    {
        view.stop();
        // view.play resumes the clip from SHOWS, so that it can reach its end callback.
        CallbackTimerEffect.addWaitCallFctToActor(this, view.play, HOLDS, true);
    }

    void afterIntro()
    {
        // The lambda reads callbackOnEnd when the countdown ends, not now. The fields outlive
        // destroy, so both callbacks still work after this screen is gone.
        UI_SelectYourBeat.createLetsgo(new Callback(() => callbackOnEnd?.call())).callbackOnPunch = new Callback(onPunch);
        destroy();
    }

    void onPunch()
    {
        // By the time of the punch the loop may be missing or already destroyed.
        if (logicChallengeLoop is { destroyed: false } loop) loop.stopInstant();
    }

    void onBeat()
    {
        // The loop may still send beats after this screen has gone.
        if (destroyed) return;
        viewProgress.animDance();
        EffectKickBackUI.addToActor(this, visual!, 0, -5);
    }

    public void pause()
    {
        logicChallengeLoop?.pause();
        view.stop();
    }

    public void unpause()
    {
        logicChallengeLoop?.unpause();
        view.play();
    }
}
