/*
 * Stops and resumes a level together with its music and the screens over it. pause opens the menu
 * and freezes play; when the menu closes, checkForAssistAndUnpause calls unpause directly or after
 * the assist popup. wasPlaying and positionBeforePause carry the state of the music from one to
 * the other. A lost first controller, reported by an event or found by PerformControllerCheck,
 * leads to the same pause with a message. LogicCooldown is a separate countdown with its own
 * timer.
 */
namespace Qvx.Game;

/// <summary>Lets a player pause the level, and pauses it when the first player's device is gone, unless it is a party.</summary>
public class LogicUIPause(ActorNormalLevelLogic director) : ActorComponent
{
    public readonly ActorNormalLevelLogic actorNormalLevel = director;
    public bool wasPlaying;
    public float positionBeforePause;
    public UIBase? popupNew;
    public bool wasAssistOn;
    bool hasJustResumed;

    static ActorObjectManager screens => UIBase.manager;
    /// <summary>
    /// Null when there is no music or it has been destroyed, so users must test it.
    /// </summary>
    DynamicMusic? music => actorNormalLevel.music is { destroyed: false } track ? track.sfxViewDynamic : null;

    public override void start()
    {
        base.start();
        // The event is static and would go on calling this object after its end, so destroy has to
        // unsubscribe.
        InputManager.PlayerControllerDisconnected += OnPlayerControllerDisconnected;
    }

    public override void update()
    {
        base.update();
        // the key that closed the menu would open it again
        if (inputPause() && !hasJustResumed) pause();
        // Cleared after the test, so a resume blocks the key for one update.
        hasJustResumed = false;
    }

    public static bool inputPause() => InputManager.inputPause() || InputManager.inputOptions();

    public bool canPause()
    {
        // Matchmaking, an unfinished join screen and a challenge result forbid the pause before
        // anything else is asked. A party may then pause even with no hero alive; other games need
        // one, and also a song or one of three selection screens.
        var playType = actorNormalLevel.getTypeOfGameplay();
        if (playType.isGlobalMatchMaking() || screens.getFirst<UI_NewPlayer>() is { hasAdded: false }
            || screens.hasInstanceOf<UI_ChallengeResultBase>()) return false;
        if (playType.isPartyMode()) return true;
        if (actorNormalLevel.logicPlayers.isAllHeroDead()) return false;
        if (!actorNormalLevel.modelSong.isNull && actorNormalLevel.modelSong.metaSong != null) return true;
        return screens.hasInstanceOf<UI_ChallengeStart>() || screens.hasInstanceOf<UI_PlaylistStart>() || screens.hasInstanceOf<UI_VoteSongs>();
    }

    public bool pause()
    {
        // False means that nothing was changed; PauseGameWithPlayerControllerError relies on it.
        if (!canPause() || actorNormalLevel.isPaused()) return false;
        pauseOtherUIs();
        // Taken before the menu opens, so that a change made there can be noticed on resuming.
        wasAssistOn = actorNormalLevel.isAssistModeOn();
        _ = new UI_PauseNew(actorNormalLevel.modelSong) { callbackOnResume = new Callback(checkForAssistAndUnpause) };
        pauseGameWithoutMenu();
        return true;
    }

    public void pauseGameWithoutMenu()
    {
        actorNormalLevel.pause(true);
        // Remembered so that unpause does not start music that was silent before.
        wasPlaying = music is { isPlaying: true };
        if (!wasPlaying) return;
        // Read before stop, which may lose the position.
        positionBeforePause = music!.position;
        music.stop();
    }

    public static void pauseOtherUIs() => forOtherUIs(screen => screen.pause());
    public static void unpauseOtherUIs() => forOtherUIs(screen => screen.unpause());

    static void forOtherUIs(Action<IPausableScreen> action)
    {
        foreach (var kind in new[] { typeof(UI_ChallengeStart), typeof(UI_PlaylistStart), typeof(UI_VoteSongs), typeof(UI_SelectYourBeat) })
            if (screens.getFirst(kind) is IPausableScreen screen)
                action(screen);
    }

    public void checkForAssistAndUnpause()
    {
        // Shown if assist was off before the pause and is on now. The level stays paused until the
        // popup ends.
        if (shouldShowAssistPopup()) _ = new UI_AssistMode(actorNormalLevel) { callbackOnEnd = new Callback(unpause) };
        else unpause();
    }

    public bool shouldShowAssistPopup() => !wasAssistOn && actorNormalLevel.isAssistModeOn();

    public void unpause()
    {
        hasJustResumed = true;
        unpauseOtherUIs();
        actorNormalLevel.pause(false);
        if (!wasPlaying || music == null) return;
        music.play();
        // play comes first and the position is put back on the running music.
        music.position = positionBeforePause;
    }

    public void OnPlayerControllerDisconnected(int playerId)
    {
        // The event also arrives while this component is switched off, hence the test of enabled.
        if (playerId == 1 && enabled) PauseGameWithPlayerControllerError(1);
    }

    /// <summary>
    /// With the pause menu already open, the message is shown on top of it. Without it, a party
    /// gets no message, and other games get one if pause succeeds.
    /// </summary>
    public void PauseGameWithPlayerControllerError(int playerId)
    {
        // whoever has paused already is told, too; at a party nobody can lose, and the music goes on
        if (!screens.hasInstanceOf<UI_PauseNew>() && (actorNormalLevel.getTypeOfGameplay().isPartyMode() || !pause())) return;
        UI_PopUpNewOkOnly.createQuestionOkOnly(
            TextFactory.ERROR_MSG_DISCONNECTED_CONTROLLER_HEADER.getText(),
            TextFactory.ERROR_MSG_DISCONNECTED_CONTROLLER_MSG1.getText().Replace("[x]", playerId.ToString()),
            TextFactory.ERROR_MSG_DISCONNECTED_CONTROLLER_MSG2.getText(),
            null);
    }

    /// <summary>
    /// Catches a controller lost while pause was refused, for example when no hero was alive.
    /// LogicRewindMusic calls it once the heroes are back.
    /// </summary>
    public void PerformControllerCheck()
    {
        if (enabled && PlayerManager.instance.getFirstPlayer().waitsForPad) PauseGameWithPlayerControllerError(1);
    }

    public void StayMultiPlayerGame()
    {
        popupNew = null;
        HeroControl.PAUSE_CONTROL = false;
    }

    public ModelStoryCheckpoint getSong() => actorNormalLevel.modelSong;

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        InputManager.PlayerControllerDisconnected -= OnPlayerControllerDisconnected;
        popupNew?.destroy();
        popupNew = null;
    }
}

/// <summary>A countdown shown by a clip. It calls back again and again once it has run out; its owner ends it.</summary>
public class LogicCooldown(MovieClip? cooldownMc = null) : ActorComponent
{
    const int STEPS = 600;

    /// <summary>
    /// Not added to an actor as a component, so update has to advance it.
    /// </summary>
    public readonly SimpleTimer simpleTimer = new();
    public Callback? callbackOnEnd;
    public readonly MovieClip? cooldownMc = cooldownMc;

    public override void start()
    {
        base.start();
        // start sets the length and begins from zero, so a countdown begun before it loses what it
        // has counted.
        simpleTimer.waitMax = STEPS;
        simpleTimer.reset();
    }

    /// <summary>
    /// Begins again from zero and replaces the earlier callback, even in the middle of a countdown.
    /// </summary>
    public void startCooldown(Callback callback)
    {
        simpleTimer.reset();
        callbackOnEnd = callback;
    }

    public override void update()
    {
        base.update();
        // Drawn before the timer advances, so the clip shows the state before this step.
        refreshCooldown();
        simpleTimer.update();
        if (simpleTimer.isCompleted()) triggerEnd();
    }

    public void refreshCooldown()
    {
        if (cooldownMc is not { } clip) return;
        // A clip of 61 frames goes from 1 at the beginning over 31 halfway to 61 at the end. The
        // clamp keeps it there if the share goes past 1.
        clip.gotoAndStop(Math.Clamp((int)(simpleTimer.getPrctCompleted() * (clip.totalFrames - 1)) + 1, 1, clip.totalFrames));
    }

    public void triggerEnd() => callbackOnEnd?.call();
}
