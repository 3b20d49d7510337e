/*
 * Brings a level from its song to running play. initLevel loads the music, gives its view to the
 * scheduler and keeps it silent, so it has to run before the rest. playLevelIntro sets the
 * rewinds, chooses an intro, counts the try and creates heroes. The intros put waiting effects on
 * the level actor, which show credits, give lives and at last call startLevel; that one sets the
 * scheduler and the music going from 0.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>From the loaded level to the playing music: rewinds, credits, lives, heroes, and the first beat.</summary>
public class LogicStartLevel(ActorNormalLevelLogic pActorNormal) : ActorComponent
{
    /// <summary>
    /// LogicRewindMusic treats the last one as the game over, so 3 means two rewinds.
    /// </summary>
    public const int INITIAL_REWIND_COUNT = 3;

    public readonly ActorNormalLevelLogic actorNormalLogic = pActorNormal;
    public UI_InGameCredits? uiCredits;
    public bool hasToShowIngameUI = true;
    /// <summary>
    /// Both timers are filled by playNormalLevelIntro and set to null when they fire, so a value
    /// means that the wait is still running.
    /// </summary>
    public CallbackWaitEffect? m_ShowCreditsTimer;
    public CallbackWaitEffect? m_StartLevelTimer;

    static MetaGameProgress progress => MetaGameProgress.instance;
    ModelStoryCheckpoint level => actorNormalLogic.metaLevelProgress.modelSong;

    public virtual void initLevel(ModelStoryCheckpoint modelSong)
    {
        // Without a song nothing is loaded and the scheduler gets no view.
        if (modelSong.isNull) return;
        Log.Info("initLevel : " + modelSong.id);
        actorNormalLogic.music = JukeBox.loadDynamicMusic(modelSong.audioClip);
        var view = actorNormalLogic.music.sfxViewDynamic;
        actorNormalLogic.logicEnemyCreator!.sfxView = view;
        actorNormalLogic.logicEnemyCreator.skipCallbackToCurrentPosition();
        // Stays silent through the intro, until startLevel plays it.
        view.stop();
        // no music plays yet
        LogicMap_Music.unloadIdleSongs(modelSong);
        KarvoskFlashManager.getInstance().metaFlaGroup.tidy();
        QVXRichPresence.UpdatePresence(modelSong);
    }

    public virtual void playLevelIntro()
    {
        if (VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18)) actorNormalLogic.logicRewindMusic.infiniteRewind = true;
        else SetInitialRewinds();
        // With the tutorial the intro is chosen when it closes, but the lines below run at once,
        // so the heroes are there meanwhile.
        if (isConferenceWelcome()) UI_Tutorial.showTuto(new Callback(OnTutorialOver));
        else checkForSpecificLevelIntro();
        // Asked before countTry writes to the progress.
        CheckPoint.showCheckpointTuto = progress.IsEmpty();
        // Comes after the choice of intro, because hasToExplainBossIntro asks for the first try
        // and numTries rises here.
        countTry();
        if (!isTillItsOver()) createHeroes();
    }

    bool isConferenceWelcome() =>
        VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18) && actorNormalLogic.getCurrentModelSong().isEquals(ModelSoundTrackEnum.CHRONOS);

    protected void countTry()
    {
        progress.numPlay++;
        if (!actorNormalLogic.metaLevelProgress.isNull()) actorNormalLogic.metaLevelProgress.numTries++;
    }

    protected void createHeroes() => actorNormalLogic.logicPlayers.createHeroesAccordingToPlayers(false, false, false);
    public virtual void SetInitialRewinds() => actorNormalLogic.logicRewindMusic.rewindLeft = INITIAL_REWIND_COUNT;
    public void OnTutorialOver() => checkForSpecificLevelIntro();

    public void checkForSpecificLevelIntro()
    {
        // The first match wins. Lives come at 740 with the explained boss, at 120 with another
        // boss and at once on an ordinary level; the last song gets none from here.
        if (hasToExplainBossIntro()) playBossExplainIntro();
        else if (hasToBeTillItsOverIntro()) playTillItsOverLevelIntro();
        else
        {
            playNormalLevelIntro();
            if (IsBossLevel()) wait(giveBossLives, 120);
            else GiveNormalLives();
        }
    }

    /// <summary>
    /// &amp;&amp; binds tighter than ||, so the debug switch is enough by itself, while otherwise
    /// all three conditions must hold.
    /// </summary>
    public virtual bool hasToExplainBossIntro() =>
        VersionInfo.DEBUG_ALWAYS_INTRO_PROMO_FIRSTBLOOM
        || isBossPromoLevel() && actorNormalLogic.metaLevelProgress.isFirstTry() && VersionInfo.isPromoVersionType();

    public virtual bool hasToBeTillItsOverIntro() => isTillItsOver();
    public bool isTillItsOver() => level.modelSoundTrack.isEquals(ModelSoundTrackEnum.TILL_ITS_OVER);
    public bool IsBossLevel() => level.isBossBattle();
    public bool isBossPromoLevel() => level.isEquals(Level.PROMO_3) || level.isEquals(Level.PROMO_3A) || level.isEquals(Level.PROMO_3B);

    CallbackWaitEffect wait(Action action, int frames) => CallbackWaitEffect.addWaitCallFctToActor(actorNormalLogic, action, frames);

    public void playNormalLevelIntro()
    {
        m_ShowCreditsTimer = wait(() => showCredits(), actorNormalLogic.levelStartShortDelayShowCredits);
        m_StartLevelTimer = wait(() => startLevel(), actorNormalLogic.levelStartShortDelay);
    }

    public void playBossExplainIntro()
    {
        string[] lines = [TextFactory.BOSS_1_TXT_1.getText(), TextFactory.BOSS_1_TXT_2.getText(), TextFactory.BOSS_1_TXT_3.getText()];
        // These waits run side by side, counted from now: a line at 120, 330 and 540, then
        // credits, lives and flash together at 740.
        wait(() => showTxt(lines[0]), 120);
        wait(() => showTxt(lines[1]), 330);
        wait(() => showTxt(lines[2]), 540);
        wait(() => showCredits(), 740);
        wait(giveBossLives, 740);
        wait(animMoreLives, 740);
        wait(() => startLevel(), actorNormalLogic.levelStartLongDelay + 80);
    }

    /// <summary>The heroes of the last song appear by themselves.</summary>
    public void playTillItsOverLevelIntro()
    {
        FxBossFinal3Intro.create();
        // Set before startLevel, which reads it.
        hasToShowIngameUI = false;
        startLevel();
    }

    public void playWithoutIntro() => wait(() => startLevel(), 120);

    /// <summary>
    /// Creates the heroes and counts the try, which playWithoutIntro leaves out. Rewinds and lives
    /// stay as they are.
    /// </summary>
    public void playLevelWithoutIntro()
    {
        playWithoutIntro();
        CheckPoint.showCheckpointTuto = progress.IsEmpty();
        createHeroes();
        countTry();
    }

    public virtual void showCredits()
    {
        uiCredits = new UI_InGameCredits(actorNormalLogic.modelSong);
        m_ShowCreditsTimer = null;
    }

    public void showTillItsOverCredits() => showCredits();

    /// <summary>Shown like the words that a song says.</summary>
    public static void showTxt(string str)
    {
        // The entry is made by hand and spawned immediately, so the text appears without the
        // scheduler.
        var entry = MetaSpawn.createInTime(ModelSpawnEnum.TEXT_ON_BOTTOM, 0);
        entry.metaParams.setStringToKey(ModelParamEnum.TEXT, str);
        entry.createSpawn();
    }

    public virtual void startLevel()
    {
        // It has just fired, so ClearTimers must not find it any more.
        m_StartLevelTimer = null;
        var director = actorNormalLogic;
        // Set here, so that a player who joins during the intro does not set off the cinematic.
        if (director.logicCheckForNewPlayers != null) director.logicCheckForNewPlayers.playCinematicOnAdd = true;
        director.fxBackground.onLevelStart();
        var scheduler = director.logicEnemyCreator!;
        // The scheduler needs its song before it is switched on.
        scheduler.metaSong = director.modelSong.metaSong;
        scheduler.enabled = true;
        scheduler.play();
        scheduler.putMusicTo(0);
        if (hasToShowIngameUI) showUIProgress();
        // Counts the heroes alive at this moment, not the connected players.
        progress.metaStats.addNewGameWithxPlayers(director.logicPlayers.getNumNotDestroyed());
    }

    public void showUIProgress()
    {
        if (actorNormalLogic.ui is not { } ui) return;
        ui.Show(true);
        ui.startProgressIntro();
        ui.refresh();
    }

    /// <summary>
    /// Calls off a normal intro that is still waiting, so that neither the credits nor the start
    /// follow. The waits of the other intros are not kept in these fields.
    /// </summary>
    public void ClearTimers()
    {
        actorNormalLogic.removeComponent(m_ShowCreditsTimer);
        actorNormalLogic.removeComponent(m_StartLevelTimer);
        m_ShowCreditsTimer = m_StartLevelTimer = null;
    }

    public void GiveNormalLives()
    {
        // A rewind creates new heroes, so their lives must be refreshed after it as well as now.
        actorNormalLogic.logicRewindMusic.callbackAfterRewind.addCallback(new Callback(refreshHeroLives));
        refreshHeroLives();
    }

    public void giveBossLives() => GiveNormalLives();
    public void refreshHeroLives() => actorNormalLogic.logicPlayers.refreshPlayersLives();

    public void animMoreLives()
    {
        JukeBox.playSound(ModelSoundEnum.ID_SFX_POWERUP_2);
        EffectFlashColor.create(0x00F6FC, 15);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The credits may have ended by themselves, hence the test.
        if (uiCredits is { destroyed: false }) uiCredits.destroy();
    }
}
