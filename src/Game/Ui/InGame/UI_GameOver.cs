/*
 * Extends GameOverScreen with the plot of a lost level. FALL follows the clip as it plays and
 * decides when presses count. The first four presses each wind the scene back, and the fifth
 * starts the turn, long with the TURN cues or quick with two timers. Both ways end in a fade whose
 * callback, onEndFade, destroys the screen, unloads the assets and calls gameOverCallback.
 */
namespace Qvx.Game;

/// <summary>The fifth no turns the game over: the scene runs backwards, everybody is up again, and the level begins anew.</summary>
public class UI_GameOver : GameOverScreen
{
    const int LAST_NO = 4, SIGN = 312;

    static readonly Cues<UI_GameOver> FALL = new(ModelFlashAnimationEnum.UI_GAMEOVER_ANIM)
    {
        { 150, screen => screen.listen(true), Cue.OrPast },
        { 180, screen => screen.shatter(), Cue.OrPast },
        { SIGN, screen => screen.listen(false), Cue.OrPast },
        { 339, screen => screen.playLongAnim = true, Cue.OrPast },
    };

    /// <summary>
    /// Watched only on the long way; the quick one uses timers instead. makeMusicGoFast must come
    /// before onNOT, which ends the music that it speeds up.
    /// </summary>
    static readonly Cues<UI_GameOver> TURN = new(ModelFlashAnimationEnum.UI_GAMEOVER_ANIM, screen => screen.onEndAnim())
    {
        { 400, screen => screen.makeMusicGoFast(), Cue.OrPast },
        { 470, screen => screen.onNOT(), Cue.OrPast },
    };

    public readonly Callback? gameOverCallback;
    readonly bool isKnown;
    JukeboxSfxComponent? sfxNotOver;
    LogicCallbackOnBeatOnSfx? logicBeatSfx;
    bool playLongAnim, hasTurned;

    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;

    public UI_GameOver(JukeboxDynamicMusicComponent? pMusicGameOver, Callback? pGameOverCallback) : base(ModelFlashAnimationEnum.UI_GAMEOVER_ANIM)
    {
        (musicGameOver, gameOverCallback, isKnown) = (pMusicGameOver, pGameOverCallback, story.hasEverSeenGameOver);
        // Set only after isKnown has taken the old value; the other way round, even the first
        // showing would count as known.
        story.hasEverSeenGameOver = true;
        // A first showing starts with the long way. Later ones are quick unless the clip gets as
        // far as frame 339, where FALL turns the long way on.
        playLongAnim = !isKnown;
        FALL.watch(clip, this, this);
    }

    /// <summary>Whoever has seen it before need not see it all.</summary>
    void listen(bool isEarly)
    {
        // FALL asks twice: true at frame 150 opens input for those who know the screen, false at
        // SIGN for those who do not.
        if (isEarly == isKnown) isListeningToInput = true;
    }

    void shatter()
    {
        if (!isKnown) JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_SHATTER);
    }

    public override void update()
    {
        base.update();
        if (destroyed || hasTurned || !takesInput() || !isPressed()) return;
        // Raises numHit before the check below, so presses one to four give 1 to 4 and rewind, and
        // the fifth gives 5 and turns.
        sayNo();
        if (numHit <= LAST_NO) rewindABit();
        else startNotOverAnim();
    }

    /// <summary>
    /// The volume uses the count before it is raised: 0.2 at the first no, 0.3 at the second, 0.6
    /// at the fifth.
    /// </summary>
    void sayNo() => sayNo(0.2f, 0.1f, LAST_NO);

    void startNotOverAnim()
    {
        hasTurned = true;
        isListeningToInput = false;
        // A second no within the fifth press, on top of the one from update, so numHit ends at 6.
        sayNo();
        holdAtNotOver(0.01f);
        musicGameOver?.fadeTo(2, 10);
        if (playLongAnim)
        {
            TURN.watch(clip, this, this);
            CallbackWaitEffect.addWaitCallFctToActor(this, goOnShaking, 60);
            return;
        }
        // Must follow holdAtNotOver, which sets the frame to NOT_OVER and the speed to 1 and would
        // undo this.
        logicGotoFrame.setFrameToLast();
        logicGotoFrame.spd = 2;
        CallbackWaitEffect.addWaitCallFctToActor(this, makeMusicGoFastQuick, 60);
        CallbackWaitEffect.addWaitCallFctToActor(this, onEndAnimQuick, 120);
    }

    void makeMusicGoFastQuick()
    {
        // Relies on the tween that holdAtNotOver has made, so it can run only after the turn has
        // begun.
        makeMusicGoFast();
        logicGotoFrame.spd = 3;
    }

    void onEndAnimQuick()
    {
        musicGameOver?.fadeToDestroy(120);
        fadeOut(60);
    }

    void onNOT()
    {
        // Clears musicGameOver as well, so from here on the looping sound is the one that plays on
        // and is faded at the end.
        breakOff();
        sfxNotOver = JukeBox.playSoundLoop(ModelSoundEnum.ID_MUSIC_DIE_NOT_OVER, true);
        if (sfxNotOver != null) logicBeatSfx = addComponent(new LogicCallbackOnBeatOnSfx(sfxNotOver) { callback = new Callback(onBeat) });
    }

    void onEndAnim()
    {
        sfxNotOver?.fadeToDestroy(360);
        fadeOut(120);
    }

    void fadeOut(int frames)
    {
        // Stops the flashes and shakes of onBeat while the screen goes dark. On the quick way
        // there is no beat logic, hence the check.
        if (logicBeatSfx != null) logicBeatSfx.enabled = false;
        EffectFlashColorFadeIn.create(0, frames, new Callback(onEndFade));
    }

    /// <summary>Only here the level begins again: who leaves for an invitation does not take it along.</summary>
    public void onEndFade()
    {
        // The fade may finish after the screen was destroyed from elsewhere; then the level must
        // not start.
        if (destroyed) return;
        destroy();
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(ModelStoryCheckpointEnum.MUSIC_GAMEOVER);
        gameOverCallback?.call();
    }
}
