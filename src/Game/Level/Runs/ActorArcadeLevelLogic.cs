/*
 * Leads through a playlist or a party, song by song. PlayNextSong takes a song off the list and
 * hands it to LogicArcadeStartLevel; when its last checkpoint is passed, LogicArcadeEndLevel ends
 * and unloads it and reaches ContinueFlow. From there a party calls PlayNextSong at once, while a
 * playlist first shows its results and then, if songs are left, a call for the next one. When
 * PlayNextSong finds no song it fades to the menu. LogicArcadePlayers gives the dead of a party
 * their own kind of ghost.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// Plays the songs of a list, each with its results; or a party, in which one song follows the other, nobody is ever out for long,
/// and without a list it never ends.
/// </summary>
public class ActorArcadeLevelLogic(List<ModelStoryCheckpoint>? practiceList, bool isParty, bool isRandom) : ActorRunLevelLogic
{
    const float FIRST_SONG_AFTER = 250;

    public readonly bool isParty = isParty;
    public readonly bool isRandom = isRandom;
    /// <summary>What is left of the chosen songs; a party from the main menu has none.</summary>
    public readonly List<ModelStoryCheckpoint>? practiceList = practiceList == null ? null : [.. practiceList];
    /// <summary>
    /// Songs still to come in a party. It is filled for a playlist as well, but PlayNextSong then
    /// draws from practiceList.
    /// </summary>
    public readonly List<ModelStoryCheckpoint> partyList = [];
    public ModelStoryCheckpoint LastPlayedPlaylistLevel { get; private set; } = Level.NULL;

    public override int levelStartShortDelay => isParty ? 120 : 60;
    public override int levelStartShortDelayShowCredits => 30;
    public override bool isAssistModeOn() => isParty;
    public override ModelArcadeGamePlayType getTypeOfGameplay() => isParty ? ModelArcadeGamePlayTypeEnum.PARTY_MODE : ModelArcadeGamePlayTypeEnum.PLAYLIST;

    protected override void addLogicPlayers() => logicPlayers = addComponent(new LogicArcadePlayers(this));
    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicArcadeStartLevel(this));
    protected override void addLogicEndLevel() => logicEndLevel = addComponent(new LogicArcadeEndLevel(this));

    public override void start()
    {
        base.start();
        FeedPartyList();
        metaBeatChallengeResult.startRunNew(getTypeOfGameplay());
        // A playlist must come with a list; only a party may have null here, and PlayNextSong
        // relies on the same rule.
        if (!isParty) metaBeatChallengeResult.metaPlaylist = new MetaPlayList(practiceList!);
        logicRewindMusic.infiniteRewind = true;
        CallbackTimerEffect.addWaitCallFctToActor(this, PlayNextSong, FIRST_SONG_AFTER, true);
    }

    /// <summary>
    /// Clears first, so that a refill doubles nothing. Without a chosen list the unlocked songs are
    /// looked up anew at each refill. With one, its songs are copied, so a party uses up partyList
    /// and leaves practiceList whole.
    /// </summary>
    public void FeedPartyList()
    {
        partyList.Clear();
        if (practiceList != null) partyList.AddRange(practiceList);
        else
            foreach (var level in Level.ALL_MULTI)
                if (!level.modelSoundTrack.isGreyedOutInPractice() && level.isUnlockedInPlaylist())
                    partyList.Add(level);
    }

    public void PlayNextSong()
    {
        AnimationManager.clearCache();
        // Only a party without a chosen list is filled again, which is why it goes on for ever;
        // one with a list ends in the menu.
        if (isParty && partyList.Count == 0 && isPartyModeFromMainMenu()) FeedPartyList();
        var songs = isParty ? partyList : practiceList!;
        // Also reached right after a refill, if no song is unlocked.
        if (songs.Count == 0)
        {
            fadeToMenu();
            return;
        }
        // With 4 songs a draw of 0.6 gives 2.4 and so index 2; the Min keeps a draw of 1 from
        // pointing past the end. In all other cases the first is taken, which keeps the order of
        // the list.
        var i = isParty && isRandom ? Math.Min((int)(MathFlash.random() * songs.Count), songs.Count - 1) : 0;
        LastPlayedPlaylistLevel = songs[i];
        // Taken out, so it cannot come again before a refill, and the next in order moves to index
        // 0.
        songs.RemoveAt(i);
        ((LogicArcadeStartLevel)logicStartLevel).play(LastPlayedPlaylistLevel);
    }

    /// <summary>From its first beat, as if it had not been tried.</summary>
    public void restartSong()
    {
        // ribbons are for heroes, and a ghost is none
        logicPlayers.resurrectAllPlayers(false);
        ActivateRibbons();
        metaBeatChallengeResult.restartLevel();
        logicRewindMusic.rewindMusicToRestart();
        // Only after ActivateRibbons, which needs the players as heroes.
        logicPlayers.destroyAllPlayers();
    }

    public override void ManageResult()
    {
        if (!isParty) base.ManageResult();
    }

    public bool isPartyModeFromMainMenu() => practiceList == null;
    /// <summary>
    /// Also true without any list, as in a party from the main menu.
    /// </summary>
    public bool isOutOfPracticeSongs() => practiceList is not { Count: > 0 };

    public void fadeToMenu()
    {
        modelSong = Level.NULL;
        logicUIPause.enabled = false;
        logicChallengeMusicLoop.fadeToStopNoDestroy();
        EffectFlashColorFadeIn.create(0, 120, new Callback(LeaveToPracticeMenu));
    }

    void LeaveToPracticeMenu()
    {
        // The fade takes a while, and the actor may have been destroyed in the meantime.
        if (destroyed) return;
        // A party with a chosen list goes back to the practice menu like a playlist, at the song
        // played last.
        if (isPartyModeFromMainMenu())
        {
            LeaveToMainMenu();
            return;
        }
        MainGame.instance.gameSceneManager.destroyScene();
        JukeBox.fadeAllMusicToDestroy(1);
        _ = new UI_Practice(LastPlayedPlaylistLevel);
        EffectFlashColor.create(0, 60);
    }
}

/// <summary>In a party the dead float about at once, and come back by themselves.</summary>
public class LogicArcadePlayers(ActorArcadeLevelLogic director) : LogicPlayersNormalLevel(director)
{
    public override bool isPartyMode() => director.isParty;

    public override void heroDead(Hero h)
    {
        if (!isPartyMode())
        {
            base.heroDead(h);
            return;
        }
        h.destroy();
        createGhost(h).setForPartyMode();
        // This path does not go through base.heroDead, so the death is counted here.
        MetaGameProgress.instance.metaStats.numPlayerDeath.value++;
    }
}

public class LogicArcadeStartLevel(ActorArcadeLevelLogic director) : LogicRunStartLevel(director)
{
    public override void startLevel()
    {
        base.startLevel();
        // Whoever joins a running party comes in without the cinematic; where nothing checks for
        // new players there is nothing to set.
        if (director.isParty && director.logicCheckForNewPlayers is { } joining) joining.playCinematicOnAdd = false;
    }
}

public class LogicArcadeEndLevel(ActorArcadeLevelLogic director) : LogicRunEndLevel(director)
{
    /// <summary>
    /// A little longer than the fade, so that the song is not unloaded before the fade is over.
    /// </summary>
    const int UNLOAD_AFTER = FADE + 10;
    const float NEXT_OF_PARTY_AFTER = 20;

    /// <summary>The call for the next song while it is shown.</summary>
    public UI_SelectYourBeat? m_LetsGoUI;

    public override void onCompleteLastCheckpoint()
    {
        if (isGameOver) return;
        endSong();
        // Pausing stays off while the song fades and is unloaded, until ContinueFlow allows it
        // again.
        director.logicUIPause.enabled = false;
        CallbackWaitEffect.addWaitCallFctToActor(director, UnloadLastSongAndContinue, UNLOAD_AFTER);
    }

    void UnloadLastSongAndContinue()
    {
        director.leaveSong();
        // A party skips the triangle and waits only briefly; in a playlist the end of the triangle
        // leads to ContinueFlow.
        if (director.isParty) CallbackTimerEffect.addWaitCallFctToActor(director, ContinueFlow, NEXT_OF_PARTY_AFTER, true);
        else createTriangle();
    }

    protected override void onTriangleEnded() => ContinueFlow();

    void ContinueFlow()
    {
        director.ResetCameraAndHeroes();
        // Must come before PlayNextSong, which switches pausing off again through fadeToMenu when
        // no song is left.
        director.logicUIPause.enabled = true;
        if (!director.isParty)
        {
            showResults(afterResultUI);
            return;
        }
        director.PlayNextSong();
        showCrownAnim();
    }

    void showCrownAnim()
    {
        if (director.metaBeatChallengeResult.getLast() is not { } last) return;
        // Several players may share the most points, and one without a hero at this moment is
        // passed over.
        foreach (var row in last.getPlayerWithMostBP()) Hero.getHeroFromModelPlayer(row.modelPlayer)?.heroRenderer.animCrown();
    }

    void afterResultUI()
    {
        m_EndResultsUI = null;
        if (director.metaBeatChallengeResult.isAllLevelsComplete())
        {
            // No call for a next song is shown here; once the list is empty, PlayNextSong leads to
            // the menu.
            director.PlayNextSong();
            return;
        }
        director.modelSong = ModelStoryCheckpointEnum.NULL;
        m_LetsGoUI = UI_SelectYourBeat.createLetsgo(new Callback(AfterLetsGo));
        m_LetsGoUI.callbackOnPunch = new Callback(director.logicChallengeMusicLoop.stopInstant);
    }

    void AfterLetsGo()
    {
        // Forgotten before the next song starts, so that destroy does not touch a call that has
        // been answered.
        m_LetsGoUI = null;
        director.PlayNextSong();
    }

    public override void destroy()
    {
        if (destroyed) return;
        // A call still on show when the level is left has to go with it.
        m_LetsGoUI?.destroy();
        m_LetsGoUI = null;
        base.destroy();
    }
}
