namespace Qvx.Game;

/// <summary>Brings, kills and removes the heroes of other machines as these tell it.</summary>
public class LogicMultiplayerReceiveUpdatePlayers(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const float SETTLES_AFTER = 1000;
    /// <summary>Steps. An update from before the revival must not kill again.</summary>
    const int SAFE_STEPS = 180;

    public readonly MetaMultiplayerPacketList packetsReceived = new();
    public bool hasToUpdateExistence { get; private set; } = true;
    CallbackTimerEffect? settling;

    LogicMultiplayerPlayers players => director.logicMultiplayerPlayers;
    MultiplayerRoomState? state => director.multiplayerRoom.roomState;

    public override void start()
    {
        base.start();
        director.multiplayerRoom.m_Network?.RegisterReceivePacketCallback(OnPacketReceived);
    }

    void OnPacketReceived(MetaMultiplayerPacket packet)
    {
        if (packet is MetaMultiplayerPacketUpdateGroup group && state?.getClientFromId(group.clientId) is { isMe: false }) updatePlayersGroup(group);
    }

    public void updatePlayersGroup(MetaMultiplayerPacketUpdateGroup group)
    {
        packetsReceived.addPacket(group);
        var displayHero = group.inLobby == director.isInLobby;
        for (var i = 0; i < group.updatePackets.Count; i++)
            if (updatePlayerData(group.updatePackets[i], i, group.inLobby) is { } record && hasToUpdateExistence)
                updatePlayerExistence(record, displayHero);
    }

    public MetaMultiplayerHero? updatePlayerData(MetaMultiplayerPacketUpdate update, int playerIndex, bool inLobby)
    {
        if (players.getOnlinePlayerWithIds(update.clientId, playerIndex) is not { } record)
        {
            director.logicMultiplayerUpdateRoomState.updatePlayersFromRoomState(default);
            return null;
        }
        record.decodeUpdatePacket(update);
        record.isInLobby = inLobby;
        return record;
    }

    public void updatePlayerExistence(MetaMultiplayerHero record, bool displayHero)
    {
        if (!displayHero)
        {
            LogicPlayersNormalLevel.getPlayer(record.modelPlayer)?.destroy();
            record.hero = null;
        }
        else if (record.getLastPacket() is { } last)
        {
            if (last.life <= 0) killPlayerIfNotDead(record);
            else createPlayerIfNotAlive(record, last);
        }
    }

    public void killPlayerIfNotDead(MetaMultiplayerHero record)
    {
        if (LogicPlayersNormalLevel.getPlayer(record.modelPlayer) is not { } hero) return;
        if (hero.getComponent<HeroInputMultiplayer>() is { numTimeUpdated: <= SAFE_STEPS }) return;
        hero.heroCollisionWithEnemy.animDie();
        players.heroDead(hero);
    }

    void createPlayerIfNotAlive(MetaMultiplayerHero record, MetaMultiplayerPacketUpdate last)
    {
        if (HeroGhost.getHeroFromModelPlayer(record.modelPlayer) is { destroyed: false } ghost)
        {
            players.onCollectGhost(ghost);
            ghost.destroy();
        }
        else if (LogicPlayersNormalLevel.getPlayer(record.modelPlayer) == null)
        {
            var hero = players.resurrectPlayer(record.modelPlayer);
            hero.setPos(last.px, last.py);
            hero.lifeComponent.hp = last.life;
        }
    }

    public void clearReceivedPackets()
    {
        foreach (var record in players.onlineHeros.metas) record.lastReceivedPacket.clear();
    }

    public void onRewind()
    {
        settling?.destroyAndRemoveFromActor();
        settling = null;
        hasToUpdateExistence = false;
    }

    public void onAfterRewind() => settling = CallbackTimerEffect.addWaitCallFctToActor(director, () => hasToUpdateExistence = true, SETTLES_AFTER, true);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        director.multiplayerRoom.m_Network?.UnregisterReceivePacketCallback(OnPacketReceived);
    }
}

/// <summary>A record for every player of the room, on this side of the lobby's door.</summary>
public class LogicMultiplayerUpdateRoomState(ActorMultiplayerLevelLogic director) : ActorComponent
{
    MultiplayerRoom room => director.multiplayerRoom;
    LogicMultiplayerPlayers players => director.logicMultiplayerPlayers;

    public override void start()
    {
        base.start();
        players.placeAllHeroToOriginalPosition();
        director.logicMultiplayerSendUpdatePackets.enabled = true;
        room.RegisterOnRoomTopologyChangedCallback(updatePlayersFromRoomState);
        updatePlayersFromRoomState(default);
    }

    public void updatePlayersFromRoomState(RoomMembersChangeEventData change)
    {
        if (room.roomState == null) return;
        checkAllClientPresence();
        checkAllHeroPresence();
        director.refresh();
        QVXRichPresence.UpdatePresence(director.modelSong.isNull ? null : director.modelSong);
    }

    public void checkAllClientPresence() => room.roomState!.allClients.ForEach(checkClientPresence);

    public void checkClientPresence(MultiplayerClient client)
    {
        if (director.logicMultiplayerUpdatePlayers.packetsReceived.getLastPacketFromClient(client.clientId) is MetaMultiplayerPacketUpdateGroup last
            && last.inLobby != director.isInLobby)
        {
            players.removePlayersFromClient(client);
            return;
        }
        for (var i = 0; i < client.numPlayers; i++) players.addPlayerIfNotIn(client, i);
    }

    public void checkAllHeroPresence() => players.removePlayerIfNotIn(room.roomState!.allClients);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        room.UnregisterOnRoomTopologyChangedCallback(updatePlayersFromRoomState);
    }
}
