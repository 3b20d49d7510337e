/*
 * Keeps the heroes of the room's players together with a record for each in onlineHeros, which
 * holds the own players too. isRemote separates the two: a friend's hero gets a
 * HeroInputMultiplayer instead of local input and loses its collisions with enemies and items.
 * Records come and go through addPlayerIfNotIn and the remove methods, which the room state logic
 * calls. Ghosts of friends follow the same split, and collecting one sends word to the others.
 */
namespace Qvx.Game;

/// <summary>The heroes of all machines. Only the own ones are steered, hit and rewarded here; the others do what their machines tell.</summary>
public class LogicMultiplayerPlayers : LogicPlayersNormalLevel
{
    const int FROM_THE_LEFT = 260, ROWS = 100;
    /// <summary>Milliseconds. Until then whoever has saved a friend has said so, by a clock that may be a little behind.</summary>
    const int SAVED_BY_SOMEBODY = 500;

    readonly ActorMultiplayerLevelLogic actorMultiplayerGame;
    public readonly MetaMultiplayerHeroGroup onlineHeros = new();

    public LogicMultiplayerPlayers(ActorMultiplayerLevelLogic director) : base(director)
    {
        actorMultiplayerGame = director;
        state?.RegisterRoomMemberDataChangeCallback(OnRoomMemberDataChange);
    }

    MultiplayerRoomState? state => actorMultiplayerGame.multiplayerRoom.roomState;

    /// <summary>
    /// No record counts as not remote, so a hero without one is treated like an own hero.
    /// </summary>
    static bool isRemote(MetaMultiplayerHero? record) => record is { metaClient.isMe: false };

    public override void createHeroesAccordingToPlayers(bool invincibleFromRespawn, bool playRespawnAnim, bool invincibleFromRewind)
    {
        base.createHeroesAccordingToPlayers(invincibleFromRespawn, playRespawnAnim, invincibleFromRewind);
        // Walks over a copy, so that a change of the list while heroes are made can't break the
        // loop.
        foreach (var record in onlineHeros.metas.ToArray())
            if (isRemote(record) && record.metaClient.isReady && record.isInLobby == actorMultiplayerGame.isInLobby)
                resurrectIfDead(record.modelPlayer, invincibleFromRespawn);
    }

    /// <summary>
    /// An own player may return at once; a friend needs a record and must be on the same side of
    /// the lobby's door.
    /// </summary>
    public override bool isPlayerResurectable(ModelPlayer modelPlayer) =>
        PlayerManager.instance.getFromModel(modelPlayer)?.modelPlayerType.isLocal() == true
        || onlineHeros.getFromModel(modelPlayer) is { } record && record.isInLobby == actorMultiplayerGame.isInLobby;

    public Hero resurrectIfDead(ModelPlayer player, bool invincibleOnRespawn)
    {
        // Whoever lives is handed back as is, without fresh invincibility.
        if (getPlayer(player) is { } alive) return alive;
        var hero = resurrectPlayer(player);
        if (!invincibleOnRespawn) return hero;
        hero.heroCooldown.setInvincibleFromRespawn();
        hero.heroCooldown.setCannotCollectGhostFromRespawn();
        hero.heroRenderer.SetResurectState();
        return hero;
    }

    public override Hero resurrectPlayer(ModelPlayer modelPlayer)
    {
        // Has to be asked before the base call: afterwards the hero is there, and a return
        // couldn't be told from a repeated call.
        if (getPlayer(modelPlayer) == null) actorMultiplayerGame.ribbonManager?.write(Deed.Returns, modelPlayer);
        var hero = base.resurrectPlayer(modelPlayer);
        if (onlineHeros.getFromModel(modelPlayer) is not { } record) return hero;
        record.hero = hero;
        hero.heroDisconnect.enabled = false;
        if (!isRemote(record)) return hero;
        hero.heroInputLocal.enabled = false;
        hero.heroRenderer.canSquashWhenIdle = false;
        hero.removeCollisionEnemy();
        hero.removeCollisionItem();
        // The hero may be one that has this component already; a second would steer it twice.
        if (hero.getComponent<HeroInputMultiplayer>() == null) hero.addComponent(new HeroInputMultiplayer(record, actorMultiplayerGame));
        return hero;
    }

    /// <summary>A row for each slot, whoever is missing.</summary>
    public override void placeHeroToOriginalPosition(Hero h)
    {
        var rows = ModelPlayerEnum.getPlayerMaxPerGame() - 1;
        // The rows are centred on the camera. With four seats, rows is 3 and the players 1 to 4
        // stand at -150, -50, 50 and 150 from the middle.
        h.setPos(camera.boundsFOV.x + FROM_THE_LEFT, camera.py + ROWS * (h.modelPlayer.playerId - 1) - rows * ROWS * 0.5f);
    }

    public override HeroGhost createGhost(Hero h)
    {
        var ghost = base.createGhost(h);
        ghost.callbackOnOutOfScreen = new Callback(() => OnGhostOutOfScreen(ghost));
        // An own ghost keeps its normal movement; a friend's is moved by its record.
        if (onlineHeros.getFromModel(h.modelPlayer) is not { } record || !isRemote(record)) return ghost;
        record.ghost = ghost;
        ghost.addComponent(new HeroInputGhostMultiplayer(record));
        return ghost;
    }

    void OnGhostOutOfScreen(HeroGhost ghost)
    {
        if (onlineHeros.getFromModel(ghost.modelPlayer) is { } record && isRemote(record)) record.ghost = null;
    }

    public override void onCollectGhost(HeroGhost ghost)
    {
        base.onCollectGhost(ghost);
        actorMultiplayerGame.ribbonManager?.write(Deed.IsSaved, ghost.modelPlayer, delay: SAVED_BY_SOMEBODY);
        // For an own ghost it ends here, so a machine that hears of its own player's rescue
        // doesn't send it on again.
        if (onlineHeros.getFromModel(ghost.modelPlayer) is not { } record || !isRemote(record)) return;
        record.ghost = null;
        actorMultiplayerGame.logicMultiplayerSendEventPackets.sendResurrectPlayer(record);
    }

    public override void onCollectGhostFromResurrectAll(HeroGhost ghost)
    {
        // In resurrectAllFromCheckPoint a friend's ghost is thus destroyed without reviving
        // anybody.
        if (!isRemote(onlineHeros.getFromModel(ghost.modelPlayer))) base.onCollectGhostFromResurrectAll(ghost);
    }

    /// <summary>Friends come back when their own machine says so.</summary>
    public override void resurrectAllFromCheckPoint()
    {
        foreach (var ghost in GameScene.instance.itemManager.appendAllInstanceOf<HeroGhost>([]))
        {
            if (ghost.destroyed) continue;
            onCollectGhostFromResurrectAll(ghost);
            ghost.destroy();
        }
        // Catches own players who had no ghost left to collect; those just revived are returned
        // unchanged by resurrectIfDead.
        foreach (var record in onlineHeros.metas)
            if (!isRemote(record))
                resurrectIfDead(record.modelPlayer, true);
    }

    /// <summary>Only the host winds back; the others wait for its word.</summary>
    public override bool rewindIfAllHeroesDead() => actorMultiplayerGame.IsHost() && actorMultiplayerGame is { isInLobby: false, modelSong.isNull: false }
        && base.rewindIfAllHeroesDead();

    /// <summary>
    /// Goes through the own heroes as well, since they have records too. It doesn't call heroDead,
    /// and it clears the record's hero so that nobody keeps using a destroyed one.
    /// </summary>
    public void KillAllOnlineHeroes()
    {
        foreach (var record in onlineHeros.metas)
        {
            if (getPlayer(record.modelPlayer) is { } hero)
            {
                hero.heroCollisionWithEnemy.animDie();
                hero.destroy();
            }
            record.hero = null;
        }
    }

    void OnRoomMemberDataChange(ModelPlayer player)
    {
        // Takes over the room's newer data about the client; if either the record or the client is
        // unknown, nothing happens.
        if (onlineHeros.getFromModel(player) is { } record && state?.getClientFromId(record.metaClient.clientId) is { } client)
            record.UpdateMultiplayerClient(client);
    }

    public void addPlayerIfNotIn(MultiplayerClient client, int playerId)
    {
        // Without a slot in PlayerManager no record is made. The call is repeated on later room
        // changes, so it can succeed then.
        if (getOnlinePlayer(client, playerId) == null && PlayerManager.instance.getFromClientIdAndPlayerId(client.clientId, playerId) is { } slot)
            onlineHeros.addPlayer(client, playerId, slot.modelPlayer);
    }

    public void removePlayerIfNotIn(List<MultiplayerClient> clients)
    {
        onlineHeros.removePlayersIfClientNotIn(clients);
        // Whoever left may have been the last one alive, and then no further death would bring the
        // rewind about.
        rewindIfAllHeroesDead();
    }

    public void removePlayersFromClient(MultiplayerClient client) => onlineHeros.removeAllPlayerFromClient(client);
    public MetaMultiplayerHero? getOnlinePlayer(MultiplayerClient client, int playerId) => onlineHeros.getOnlinePlayer(client, playerId);
    public MetaMultiplayerHero? getOnlinePlayerWithIds(ulong clientId, int playerId) => onlineHeros.getOnlinePlayerWithIds(clientId, playerId);
    /// <summary>
    /// Own records are passed over, so with no friends in the list the answer is true.
    /// </summary>
    public bool AreAllOnlinePlayersInLobby() => onlineHeros.metas.TrueForAll(record => !isRemote(record) || record.isInLobby);
    public bool AreAllOnlinePlayersMissing() => onlineHeros.metas.TrueForAll(record => !isRemote(record) || !isShown(record.modelPlayer));
    public static bool IsLocalPlayerHeroPresent() => PlayerManager.instance.GetFirstLocalPlayer() is { } own && isShown(own.modelPlayer);

    /// <summary>
    /// A floating ghost counts as being there, so a dead friend who can still be saved isn't
    /// missing.
    /// </summary>
    static bool isShown(ModelPlayer player) => getPlayer(player) != null || HeroGhost.getHeroFromModelPlayer(player) != null;

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        onlineHeros.Clear();
        state?.UnregisterRoomMemberDataChangeCallback(OnRoomMemberDataChange);
    }
}
