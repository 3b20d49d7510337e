/*
 * Runs the song vote from splash to exit. The constructor builds three panels and a timer, then
 * delayed calls lead through splash and present, which introduces the songs in turn and opens the
 * vote with startVote. While the timer runs, update plays the favoured song through
 * LogicVotePreviewEffect, whose beat callbacks come back to the panels; when it completes,
 * stopVotes registers the result. The screen then waits for showWinner, which sends the panels
 * out, and update destroys it once all three are out. The tutorial and waiting screens stand apart
 * from this path.
 */
namespace Qvx.Game;

/// <summary>Three songs play a few bars each; then everybody stands on the one they want until the time is over.</summary>
public class UI_VoteSongs : UIBase, IPausableScreen
{
    const float SPLASH_AFTER = 500, FIRST_SONG_AFTER = 500, WINNER_LEAVES_AFTER = 1500;
    const int PREVIEW_MS = 2000, FADE = 30, LAST_FADE = 120;

    public readonly ViewSongVote viewSongVote1, viewSongVote2, viewSongVote3;
    public readonly ViewSongVoteTimer viewSongVoteTimer;
    readonly ViewSongVote[] panels;
    readonly LogicGotoFrame logiciGotoFrame;
    readonly LogicVotePreviewEffect logicSpawn;
    readonly LogicChallengePreviewEffect musicLoop;
    readonly LogicChallengeVote logicVote;
    public Callback? callbackOnClose;
    /// <summary>The songs are being shown.</summary>
    public bool hasSelectYourBeatFxFinished { get; private set; }
    UI_SelectYourBeat? m_selectBeatUI;
    /// <summary>
    /// Stays true once the vote has ended. stopTimer disables the timer, so neither timer test
    /// would then tell that a vote took place.
    /// </summary>
    bool hasVoted;

    public UI_VoteSongs(ActorChallengeLevelLogic actorLogicChallenge) : base(ModelFlashAnimationEnum.UI_VOTE_SONG_ANIM)
    {
        (logicVote, musicLoop) = (actorLogicChallenge.logicChallengeVote, actorLogicChallenge.logicChallengeMusicLoop);
        renderComponent!.animView.stop();
        putBelowHeroes();
        viewSongVoteTimer = new ViewSongVoteTimer(this, child("timerMc"));
        panels =
        [
            viewSongVote1 = new ViewSongVote(this, child("songMc1"), logicVote, logicVote.CurrentSongVote1, MetaVoteSongPollAnim.SONG_1),
            viewSongVote2 = new ViewSongVote(this, child("songMc2"), logicVote, logicVote.CurrentSongVote2, MetaVoteSongPollAnim.SONG_2),
            viewSongVote3 = new ViewSongVote(this, child("songMc3"), logicVote, logicVote.CurrentSongVote3, MetaVoteSongPollAnim.SONG_3),
        ];
        // Stays on frame 1, where it is invisible, until stopVotes sends it to the last frame.
        logiciGotoFrame = addComponent(new LogicGotoFrame(1, child("endTimerMc")) { invisibleOnFirstFrame = true });
        logiciGotoFrame.quickGoto();
        logicSpawn = addComponent(new LogicVotePreviewEffect(this));
        refresh();
        after(SPLASH_AFTER, splash);
    }

    /// <summary>The heroes move about on this screen.</summary>
    void putBelowHeroes()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        setPos(view.x, view.y);
    }

    void after(float ms, Action deed) => CallbackTimerEffect.addWaitCallFctToActor(this, deed, ms, false);

    void splash()
    {
        m_selectBeatUI = new UI_SelectYourBeat(new Callback(present)) { callbackOnPunch = new Callback(musicLoop.stopInstant) };
        logicSpawn.fadeToStop(FADE);
    }

    void present()
    {
        // Cleared first, so that a later destroy does not destroy a splash that has already called
        // back.
        m_selectBeatUI = null;
        if (destroyed) return;
        hasSelectYourBeatFxFinished = true;
        for (var i = 0; i < panels.Length; i++)
        {
            // Each lambda needs its own panel, as it runs after the loop, when i is already 3.
            var panel = panels[i];
            // With three panels the introductions start 500, 2500 and 4500 ms after the splash,
            // and the vote opens at 6500 ms.
            after(FIRST_SONG_AFTER + i * PREVIEW_MS, () => introduce(panel));
        }
        after(FIRST_SONG_AFTER + panels.Length * PREVIEW_MS, startVote);
    }

    /// <summary>
    /// True from the moment the timer starts, also after it has stopped. It keeps a late delayed
    /// call from disturbing a running vote or restarting one that is over.
    /// </summary>
    bool isVoteOn => hasVoted || viewSongVoteTimer.isTimerRunning() || viewSongVoteTimer.isTimerCompleted();

    void introduce(ViewSongVote panel)
    {
        if (isVoteOn) return;
        foreach (var other in panels) other.setIntroToIdle();
        panel.setIntro();
        logicSpawn.playWinningSong(panel.modelSong);
    }

    void startVote()
    {
        if (isVoteOn) return;
        foreach (var panel in panels)
        {
            panel.setIntroToIdle();
            panel.startVoting();
        }
        viewSongVoteTimer.startTimer();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Runs once: stopVotes disables the timer, and isTimerCompleted is false for a disabled
        // timer.
        if (viewSongVoteTimer.isTimerCompleted()) stopVotes();
        else if (viewSongVoteTimer.isTimerRunning()) logicSpawn.playWinningSong(getFavouredSong());
        if (Array.TrueForAll(panels, panel => panel.isOut())) destroy();
    }

    /// <summary>Of several the last one, and the first song when nobody agrees.</summary>
    ModelStoryCheckpoint getFavouredSong()
    {
        // Online only the first local player's spot counts, so the music follows that player and
        // not the group.
        var isOnline = MetaGameProgress.instance.modelTypeOfGame.isOnline();
        var favoured = viewSongVote1;
        foreach (var panel in panels)
            if (isOnline ? panel.isLocalPlayerHeroInSpot() : panel.isMajorityOfHeroInSpot()) favoured = panel;
        return favoured.modelSong;
    }

    void stopVotes()
    {
        hasVoted = true;
        viewSongVoteTimer.stopTimer();
        logicVote.registerVotes();
        foreach (var panel in panels) panel.stopVoting();
        logiciGotoFrame.setFrameToLast();
        JukeBox.playSound(ModelSoundEnum.ID_SFX_UI_PRESS_START_2);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_BASS_BOOM);
        logicSpawn.fadeToStop(LAST_FADE);
    }

    public void showWinner(ModelStoryCheckpoint modelSong)
    {
        foreach (var panel in panels) panel.setWinOrOut(modelSong);
        // The losers leave at once, the winner 1500 ms later and to the left, so its win animation
        // shows in between.
        after(WINNER_LEAVES_AFTER, () => Array.Find(panels, panel => panel.modelSong.isEquals(modelSong))?.animOutLeft());
    }

    public void animBeatBig() => beat(panel => panel.animBeatBig());
    public void animBeatMedium() => beat(panel => panel.animBeatMedium());

    void beat(Action<ViewSongVote> dance)
    {
        if (destroyed || !viewSongVoteTimer.isTimerRunning()) return;
        foreach (var panel in panels)
            if (panel.isMajorityOfHeroInSpot()) dance(panel);
    }

    public void pause()
    {
        enabled = false;
        musicLoop.pause();
        logicSpawn.pause();
        visual!.recurStop();
        viewSongVoteTimer.pause();
    }

    public void unpause()
    {
        enabled = true;
        musicLoop.unpause();
        logicSpawn.unpause();
        visual!.recurPlay();
        viewSongVoteTimer.unpause();
    }

    public override void destroy()
    {
        if (destroyed) return;
        // base.destroy comes first, so callbackOnClose runs when the screen is already destroyed;
        // the guard above keeps it from being called twice.
        base.destroy();
        callbackOnClose?.call();
        m_selectBeatUI?.destroy();
        m_selectBeatUI = null;
    }
}

/// <summary>Plays what is voted on, and lets the screen move to it.</summary>
public class LogicVotePreviewEffect : LogicSpawnCreatorPreview
{
    const int FADE = 30;

    /// <summary>
    /// The song last asked for. update asks on every frame of the vote, so an unchanged song
    /// returns early and its preview is not restarted.
    /// </summary>
    ModelStoryCheckpoint wanted = ModelStoryCheckpointEnum.NULL;
    PreviewSfx? lastFadingPreview;

    public LogicVotePreviewEffect(UI_VoteSongs ui)
    {
        callbackOnBig = new Callback(ui.animBeatBig);
        callbackOnMedium = new Callback(ui.animBeatMedium);
    }

    public void playWinningSong(ModelStoryCheckpoint song)
    {
        if (song == wanted) return;
        wanted = song;
        // both would play through the same channel
        if (lastFadingPreview?.modelSong == song) lastFadingPreview.destroy();
        // Going from A to B keeps A's fading preview here. Going back to A destroys it, then B's
        // becomes the fading one and A starts anew.
        lastFadingPreview = fadeToStop(FADE);
        playWhenRead(song);
    }

    public void pause() => previewSfx?.sfx?.pause();
    public void unpause() => previewSfx?.sfx?.unpause();
}

/// <summary>Explains the vote once.</summary>
public class UI_VoteTuto : UIBase
{
    /// <summary>
    /// Read when the animation ends, so it can be set after construction; by then the tutorial is
    /// destroyed.
    /// </summary>
    public Callback? callbackOnEnd;

    public UI_VoteTuto() : base(ModelFlashAnimationEnum.UI_VOTE_SONG_TUTO_ANIM) => renderComponent!.animView.addEndCallback(new Callback(() =>
    {
        destroy();
        callbackOnEnd?.call();
    }));
}

/// <summary>Somebody else still votes.</summary>
public class UI_Vote_Wait() : UIOpenClose(ModelFlashAnimationEnum.UI_VOTE_WAIT_ANIM, 45, 55);
