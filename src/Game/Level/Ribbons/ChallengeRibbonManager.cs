/*
 * Runs the judging of ribbons from the start of a song to the saved result. CreateRibbons makes
 * the judges, and ActivateCallbacks has to follow it, since creating them switches listening off.
 * From then on the events of RegisterManager go to the judges, and in a room also into the story
 * as deeds. CheckUnlockedRibbons then asks each judge, adds what was won to the pending level and,
 * once everybody is judged, goes on to CheckGroupRibbons, which completes the level and saves. The
 * pending level must exist throughout, as nearly every step writes to it.
 */
namespace Qvx.Game;

/// <summary>
/// Gives every player of this computer a judge for each ribbon, tells the judges what happens, and hands over what was won when the song is over.
/// In a room the rules among friends wait until then: what they need to know is written down, and everybody judges it together.
/// </summary>
public class ChallengeRibbonManager : ActorComponent
{
    readonly ActorNormalLevelLogic challengeLevelLogic;
    readonly MetaBeatPointChallengeResult metaBeatChallengeResult;
    readonly Callback onNewPlayerCallback;
    /// <summary>
    /// Stays null outside a room, which turns write into a no-op there.
    /// </summary>
    SongStory? story;
    /// <summary>
    /// The first keeps the subscriptions from doubling, the second keeps the group step to one run
    /// for each song.
    /// </summary>
    bool isListening, groupRibbonChecked;

    public readonly List<RibbonBase> allRibbons = [];

    static MetaGameProgress progress => MetaGameProgress.instance;
    static RegisterManager hub => RegisterManager.instance;
    ActorMultiplayerLevelLogic? online => challengeLevelLogic as ActorMultiplayerLevelLogic;
    /// <summary>
    /// Looked up anew at each use, so it follows whatever level is pending; there is no check for
    /// null.
    /// </summary>
    MetaBeatPointsResultForOneLevel level => metaBeatChallengeResult.pendingLvl!;

    public ChallengeRibbonManager(ActorNormalLevelLogic director, MetaBeatPointChallengeResult pResult)
    {
        challengeLevelLogic = director;
        metaBeatChallengeResult = pResult;
        onNewPlayerCallback = new Callback(onNewPlayer);
        director.addComponent(this);
    }

    /// <summary>New judges for the heroes of this moment.</summary>
    public void CreateRibbons()
    {
        // The old judges must not hear anything more, and the new ones hear nothing until
        // ActivateCallbacks is called.
        DisableCallbacks();
        allRibbons.Clear();
        var isBossBattle = challengeLevelLogic.modelSong.isBossBattle();
        // Falls back to client id 0 while the room state or the own client is not there yet.
        if (online != null) story = level.beginStory(online.multiplayerRoom.roomState?.myClient?.clientId ?? 0, isBossBattle);
        foreach (var actor in GameScene.instance.heroManager.actorList)
        {
            // Heroes played on other machines get no judges here; their own machine judges them.
            if (actor is not Hero hero || !hero.metaPlayer.modelPlayerType.isLocal()) continue;
            RibbonRules.addOwnPlay(allRibbons, hero.modelPlayer);
            // In a room the rules among friends are left out, and each local hero is entered in
            // the story as returning instead.
            if (online == null) RibbonRules.addAmongFriends(allRibbons, hero.modelPlayer, isBossBattle);
            else write(Deed.Returns, hero.modelPlayer);
        }
        if (challengeLevelLogic.logicCheckForNewPlayers is { } joining) joining.onNewPlayer = onNewPlayerCallback;
    }

    public void ActivateCallbacks()
    {
        // A second subscription would make each handler run twice, and one dash would count as
        // two.
        if (isListening) return;
        isListening = true;
        hub.DashCallback += onDash;
        hub.DashHitCallback += onDashHit;
        hub.FirstHitCallback += onFirstHit;
        hub.HitCallback += onHit;
        hub.DeathCallback += onDeath;
        hub.FirstDeathCallback += onFirstDeath;
        hub.GhostOutOfTheScreenCallback += onGhostOutOfTheScreen;
        hub.NoMovementCallback += onNoMovement;
        hub.positionCallback += onPosition;
        hub.ResurectPlayerCallback += onResurectPlayer;
        hub.CheckPointReachedCallback += onCheckpoint;
        hub.LastCheckPointReachedCallback += onLastCheckpoint;
    }

    public void DisableCallbacks()
    {
        // The list below has to mirror the one in ActivateCallbacks. A handler missing here would
        // stay subscribed and be added once more at the next activation.
        if (!isListening) return;
        isListening = false;
        hub.DashCallback -= onDash;
        hub.DashHitCallback -= onDashHit;
        hub.FirstHitCallback -= onFirstHit;
        hub.HitCallback -= onHit;
        hub.DeathCallback -= onDeath;
        hub.FirstDeathCallback -= onFirstDeath;
        hub.GhostOutOfTheScreenCallback -= onGhostOutOfTheScreen;
        hub.NoMovementCallback -= onNoMovement;
        hub.positionCallback -= onPosition;
        hub.ResurectPlayerCallback -= onResurectPlayer;
        hub.CheckPointReachedCallback -= onCheckpoint;
        hub.LastCheckPointReachedCallback -= onLastCheckpoint;
    }

    /// <summary>For all machines of a room; what others do they write themselves.</summary>
    internal void write(Deed deed, ModelPlayer player, ulong about = 0, int detail = 0, int delay = 0)
    {
        // Drops the deed without a story, for a player without a slot, or for one from another
        // machine, so callers need not check. The time written is the circle's present time plus
        // the delay.
        if (story != null && PlayerManager.instance.getFromModel(player) is { } slot && slot.modelPlayerType.isLocal())
            story.add(ActorMultiplayerLevelLogic.circle.now + delay, deed, slot.onlinePlayerId, about, detail);
    }

    /// <summary>Before the dead come back.</summary>
    internal void pass(ulong checkpoint)
    {
        // One entry stands for the whole machine, made in the name of its first local player;
        // without one nothing is written.
        if (PlayerManager.instance.GetFirstLocalPlayer() is { } own) write(Deed.Passes, own.modelPlayer, checkpoint);
    }

    // ---- what the judges hear

    void onDash(ModelPlayer player) => tell(player, static (ribbon, _) => ribbon.onDash());
    void onDashHit(ModelPlayer player) => tell(player, static (ribbon, _) => ribbon.onDashHit());
    void onFirstHit(ModelPlayer player) => tell(player, static (ribbon, _) => ribbon.onFirstHit());
    void onHit(ModelPlayer player, float currentHealth) => tell(player, static (ribbon, health) => ribbon.onHit(health), currentHealth);
    void onFirstDeath(ModelPlayer player) => tell(player, static (ribbon, _) => ribbon.onFirstDeath());
    void onNoMovement(ModelPlayer player) => tell(player, static (ribbon, _) => ribbon.onNoMovement());
    void onPosition(ModelPlayer player, float px, float py) => tell(player, static (ribbon, x) => ribbon.onPosition(x), px);

    /// <summary>
    /// Reaches only the judges of the player concerned. The value travels as an argument so that
    /// the static lambdas need to capture nothing; reports without a value ignore it.
    /// </summary>
    void tell(ModelPlayer player, Action<RibbonBase, float> report, float value = 0)
    {
        foreach (var ribbon in allRibbons)
            if (ribbon.isOwn(player))
                report(ribbon, value);
    }

    /// <summary>
    /// Each judge hears a death in one of two ways. With players A and B here, the death of A is
    /// onDeath for the judges of A and onDeathOfFriend for those of B.
    /// </summary>
    void onDeath(ModelPlayer player)
    {
        write(Deed.Dies, player);
        foreach (var ribbon in allRibbons)
            if (ribbon.isOwn(player)) ribbon.onDeath();
            else ribbon.onDeathOfFriend(player);
    }

    void onGhostOutOfTheScreen(ModelPlayer player)
    {
        write(Deed.DriftsAway, player);
        foreach (var ribbon in allRibbons)
            if (ribbon.isOwn(player)) ribbon.onGhostOutOfTheScreen();
            else ribbon.onFriendOutOfTheScreen();
    }

    void onResurectPlayer(ModelPlayer player, ModelPlayer friend, float px, float py)
    {
        // The deed belongs to the rescuer and names the rescued friend by client id, so a friend
        // without a slot leaves no entry. The judges below are told in either case.
        if (online != null && PlayerManager.instance.getFromModel(friend) is { } slot)
            write(Deed.Rescues, player, slot.clientId, StoryJudge.describeRescue(player, slot.onlinePlayerId, px));
        // The rescuer's judges get onRescue, the friend's get onRescued, and those of a third
        // player hear nothing.
        foreach (var ribbon in allRibbons)
            if (ribbon.isOwn(player)) ribbon.onRescue(friend, px);
            else if (ribbon.isOwn(friend)) ribbon.onRescued(player);
    }

    void onCheckpoint(ModelPlayer first)
    {
        write(Deed.Leads, first, (ulong)challengeLevelLogic.logicCheckPoint.lastCheckPoint);
        // All judges are told, not just those of the first player, because some rules depend on
        // somebody else leading or on the dead coming back.
        allRibbons.ForEach(ribbon => ribbon.onCheckpoint(first));
    }

    void onLastCheckpoint(ModelPlayer first)
    {
        // END takes the place of the checkpoint number, so the story can tell the finish from the
        // checkpoints before it.
        write(Deed.Leads, first, StoryJudge.END);
        allRibbons.ForEach(ribbon => ribbon.onLastCheckpoint(first));
    }

    /// <summary>Whoever comes in the middle of a song wins one ribbon only; the judges begin with the next song.</summary>
    void onNewPlayer()
    {
        // Ignored while nobody listens, so a player who joins before the judges are active gets no
        // ribbon for being late.
        if (!isListening || challengeLevelLogic.logicCheckForNewPlayers?.modelPlayerAdded is not { } player) return;
        // The level is matched to the present players before any ribbon is added; the other two
        // places that hand out ribbons keep the same order.
        level.setModelAccordingToPlayerManager(metaBeatChallengeResult);
        level.addRibbonToPlayer(player, ModelRibbonEnum.RIBBON_LATE_TO_THE_PARTY);
    }

    /// <summary>As all players of this machine do where others play already.</summary>
    public void comeLate()
    {
        level.setModelAccordingToPlayerManager(metaBeatChallengeResult);
        level.AddRibbonToAllLocalPlayer(ModelRibbonEnum.RIBBON_LATE_TO_THE_PARTY);
    }

    /// <summary>
    /// Goes to all judges, even those of players not involved, since Ribbon_First keeps a count for
    /// everybody.
    /// </summary>
    public void exchange(ModelPlayer one, ModelPlayer other) => allRibbons.ForEach(ribbon => ribbon.onExchange(one, other));

    // ---- the end of the song

    public void CheckUnlockedRibbons()
    {
        // Call this once a song: a second call would judge again, reopen the group step and, in a
        // challenge, raise numChallengeCompleted twice.
        level.setModelAccordingToPlayerManager(metaBeatChallengeResult);
        foreach (var ribbon in allRibbons)
        {
            // Some rules, such as Ribbon_First or Ribbon_OnTheEdge, set isCompleted only here, so
            // it must come before the test.
            ribbon.CheckCompletion();
            if (ribbon.isCompleted) level.addRibbonToPlayer(ribbon.modelPlayerToCheck, ribbon.ribbonToUnlock);
        }
        level.CheckVoidRibbon();
        level.CheckNoRewindRibbon();
        level.checkPlayingOnlineBonus(metaBeatChallengeResult.modelGamePlay);
        checkChallengeRibbons();
        // Set only after all the ribbons of this machine have been added.
        level.isJudgedHere = true;
        groupRibbonChecked = false;
        // If ribbons from other players are still missing, the level stays pending until a later
        // call of CheckGroupRibbons.
        if (isEverybodyJudged()) CheckGroupRibbons();
    }

    /// <summary>
    /// Without online players there is nobody to wait for. Otherwise the director must be that of a
    /// room and the ribbons of all players must have arrived.
    /// </summary>
    bool isEverybodyJudged() =>
        PlayerManager.instance.getNumOnlinePlayers() == 0 || challengeLevelLogic is ActorMultiplayerLevelLogic online && level.GotRibbonFromAllPlayers(online);

    void checkChallengeRibbons()
    {
        // Nothing is given outside a challenge, nor while only its first level is completed.
        if (!metaBeatChallengeResult.isChallenge() || metaBeatChallengeResult.isOnlyFirstLvlCompleted()) return;
        level.AddRibbonToAllLocalPlayer(ModelRibbonEnum.RIBBON_COMPLETE_CHALLENGE);
        progress.checkForRankAEverywhere(metaBeatChallengeResult);
        progress.metaPlayerProfile.numChallengeCompleted++;
    }

    /// <summary>What the group has won together. Once a song, whoever asks.</summary>
    public void CheckGroupRibbons()
    {
        if (groupRibbonChecked) return;
        // Set before the work starts, so a call made from within it returns at once.
        groupRibbonChecked = true;
        // The order matters: the group is judged on the level while it is still pending, then the
        // level is completed, the experience is applied, and saving comes last so that it includes
        // all of it.
        level.judgeGroup(metaBeatChallengeResult);
        challengeLevelLogic.ManageResult();
        metaBeatChallengeResult.completePendingLvl();
        metaBeatChallengeResult.applyXpToProgress();
        SaveGameManager.instance.Save();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The hub is static and outlives this component, so without this it would go on calling
        // the judges of a scene that is gone.
        DisableCallbacks();
    }
}
