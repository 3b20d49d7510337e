/*
 * Keeps the friends' heroes in line with the updates their machines send. An update group is
 * stored, each entry is decoded into its player's record, and unless a rewind is settling the hero
 * is then created, killed or taken away to match. An entry without a record makes
 * LogicMultiplayerUpdateRoomState compare the records with the room's clients; that class also
 * does so when the room changes, and moves heroes whose player got another slot. Both go by the
 * lobby flag of the last packet, so that friends on the other side of the door have no hero here.
 */
namespace Qvx.Game;

/// <summary>Brings, kills and removes the heroes of other machines as these tell it.</summary>
public class LogicMultiplayerReceiveUpdatePlayers(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const float SETTLES_AFTER = 1000;
    /// <summary>Steps. An update from before the revival must not kill again.</summary>
    const int SAFE_STEPS = 180;

    public readonly MetaMultiplayerPacketList packetsReceived = new();
    /// <summary>
    /// False from onRewind until the timer of onAfterRewind has run out. Updates are still decoded
    /// meanwhile, but they neither kill nor create.
    /// </summary>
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
        // Stored before the entries are read, because a missing record leads to
        // checkClientPresence, which looks at this client's last packet.
        packetsReceived.addPacket(group);
        var displayHero = group.inLobby == director.isInLobby;
        // The place in the list is the player's number on its own machine; together with the
        // client id it finds the record.
        for (var i = 0; i < group.updatePackets.Count; i++)
            if (updatePlayerData(group.updatePackets[i], i, group.inLobby) is { } record && hasToUpdateExistence)
                updatePlayerExistence(record, displayHero);
    }

    public MetaMultiplayerHero? updatePlayerData(MetaMultiplayerPacketUpdate update, int playerIndex, bool inLobby)
    {
        if (players.getOnlinePlayerWithIds(update.clientId, playerIndex) is not { } record)
        {
            // whoever is on the other side of the lobby's door has none
            if (inLobby != director.isInLobby) return null;
            /// <summary>
            /// The record is made now if it can be, but this update is given up; a later one will
            /// find it. The default change names nobody as having left, so no message is shown.
            /// </summary>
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
            // Whoever went through the lobby's door hasn't died, so the hero goes without
            // animation or ghost.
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
        // At 180 updates or fewer the hero is spared, from 181 on it can die. A hero without this
        // component isn't spared.
        if (hero.getComponent<HeroInputMultiplayer>() is { numTimeUpdated: <= SAFE_STEPS }) return;
        hero.heroCollisionWithEnemy.animDie();
        players.heroDead(hero);
    }

    void createPlayerIfNotAlive(MetaMultiplayerHero record, MetaMultiplayerPacketUpdate last)
    {
        // The friend lives on its own machine but floats here, as when word of the rescue hasn't
        // arrived: the ghost is collected now.
        if (HeroGhost.getHeroFromModelPlayer(record.modelPlayer) is { destroyed: false } ghost)
        {
            players.onCollectGhost(ghost);
            ghost.destroy();
        }
        else if (LogicPlayersNormalLevel.getPlayer(record.modelPlayer) == null)
        {
            var hero = players.resurrectPlayer(record.modelPlayer);
            // Place and life come from the update, not from the usual start of a new hero.
            hero.setPos(last.px, last.py);
            hero.lifeComponent.hp = last.life;
        }
    }

    /// <summary>Ghosts have floated away in what was played through, but friends wait to be touched still.</summary>
    internal void bringBackGhosts()
    {
        foreach (var record in players.onlineHeros.metas)
        {
            // Own players, living friends and friends not heard from yet are left alone.
            if (record.metaClient.isMe || record.getLastPacket() is not { life: <= 0 } last) continue;
            // A ghost outside the picture couldn't be touched.
            if (LogicPlayersNormalLevel.getPlayer(record.modelPlayer) != null || !CameraFlash.mainCamera.IsPosInFieldOfView(last.px, last.py, 0, 0)) continue;
            if (HeroGhost.getHeroFromModelPlayer(record.modelPlayer) is { destroyed: false } ghost) ghost.destroy();
            // A ghost is made from a hero, so one is set up at the friend's last place just to die
            // there.
            var hero = players.resurrectPlayer(record.modelPlayer);
            hero.setPos(last.px, last.py);
            players.heroDead(hero);
        }
    }

    public void clearReceivedPackets()
    {
        foreach (var record in players.onlineHeros.metas) record.lastReceivedPacket.clear();
    }

    public void onRewind()
    {
        // A timer left from an earlier rewind would otherwise allow updates again in the middle of
        // this one.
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
    bool haveSlotsChanged;

    public override void start()
    {
        base.start();
        PlayerManager.instance.PlayerListChanged += onSlotsChanged;
        players.placeAllHeroToOriginalPosition();
        director.logicMultiplayerSendUpdatePackets.enabled = true;
        room.RegisterOnRoomTopologyChangedCallback(updatePlayersFromRoomState);
        // Clients who were in the room before the callback was registered are picked up here.
        updatePlayersFromRoomState(default);
    }

    /// <summary>
    /// Just notes it; update reseats once, even if the list changed several times in between.
    /// </summary>
    void onSlotsChanged() => haveSlotsChanged = true;

    public override void update()
    {
        base.update();
        if (!haveSlotsChanged) return;
        haveSlotsChanged = false;
        reseat();
    }

    /// <summary>After a change of host a friend may sit in another slot. The hero stays where it is, and changes its shape.</summary>
    void reseat()
    {
        // Place stays null for somebody without a living hero, who then gets a new record but
        // isn't revived.
        var moved = new List<(MetaMultiplayerHero Record, ModelPlayer To, (float X, float Y, float Life)? Place)>();
        foreach (var record in players.onlineHeros.metas)
        {
            if (PlayerManager.instance.getFromClientIdAndPlayerId(record.metaClient.clientId, record.playerID) is not { } slot
                || slot.modelPlayer.isEquals(record.modelPlayer)) continue;
            var hero = LogicPlayersNormalLevel.getPlayer(record.modelPlayer);
            moved.Add((record, slot.modelPlayer, hero == null ? null : (hero.px, hero.py, hero.lifeComponent.hp)));
        }
        // Everybody leaves the old slot before anybody takes a new one. If two friends swap slots
        // 1 and 2, moving them one by one would destroy the hero just put into the other's slot.
        foreach (var (record, _, _) in moved)
        {
            LogicPlayersNormalLevel.getPlayer(record.modelPlayer)?.destroy();
            players.onlineHeros.removePlayer(record);
        }
        foreach (var (record, to, place) in moved)
        {
            // The new record is told which side of the door its player is on, as the old one knew
            // it.
            players.onlineHeros.addPlayer(record.metaClient, record.playerID, to).isInLobby = record.isInLobby;
            if (place is not { } there) continue;
            var hero = players.resurrectPlayer(to);
            hero.setPos(there.X, there.Y);
            hero.lifeComponent.hp = there.Life;
        }
    }

    public void updatePlayersFromRoomState(RoomMembersChangeEventData change)
    {
        if (room.roomState == null) return;
        // The message is for a run in which the last friend has gone, leaving one client in the
        // room.
        if (change.memberLeft != 0 && !director.isInLobby && room.roomState.allClients.Count == 1)
            LogicStartLevel.showTxt(whyAlone(ActorMultiplayerLevelLogic.circle).getText());
        // Records are added first and then removed, so the refresh below sees the list as the room
        // has it.
        checkAllClientPresence();
        checkAllHeroPresence();
        director.refresh();
        QVXRichPresence.UpdatePresence(director.modelSong.isNull ? null : director.modelSong);
    }

    /// <summary>
    /// Having stood still goes before lost friends if both are true.
    /// </summary>
    static TextInstance whyAlone(RoomCircle circle) =>
        circle.hasStoodStill ? TextFactory.STOOD_STILL : circle.hasLostFriends ? TextFactory.AUTO_LINE_LOST : TextFactory.AUTO_FRIENDS_LEFT;

    public void checkAllClientPresence() => room.roomState!.allClients.ForEach(checkClientPresence);

    public void checkClientPresence(MultiplayerClient client)
    {
        // A client not heard from yet passes as being on this side and gets its records.
        if (director.logicMultiplayerUpdatePlayers.packetsReceived.getLastPacketFromClient(client.clientId) is MetaMultiplayerPacketUpdateGroup last
            && last.inLobby != director.isInLobby)
        {
            players.removePlayersFromClient(client);
            return;
        }
        for (var i = 0; i < client.numPlayers; i++) players.addPlayerIfNotIn(client, i);
    }

    /// <summary>
    /// May also start a rewind, if those who remain are dead.
    /// </summary>
    public void checkAllHeroPresence() => players.removePlayerIfNotIn(room.roomState!.allClients);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        PlayerManager.instance.PlayerListChanged -= onSlotsChanged;
        room.UnregisterOnRoomTopologyChangedCallback(updatePlayersFromRoomState);
    }
}
