/*
 * Gathers the state of this machine's heroes, with the music position and whether it is in the
 * lobby, into one group packet and sends it unreliably. A timer on the director paces update, and
 * sendUpdatePacket can also be called directly. Group and hero packets are created once and filled
 * again for each sending.
 */
namespace Qvx.Game;

/// <summary>Tells friends where the heroes of this machine are, thirty times a second.</summary>
public class LogicMultiplayerSendUpdatePackets(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const float EVERY_MS = 33;

    readonly MetaMultiplayerPacketUpdateGroup metaPacketGroup = new();
    readonly List<MetaMultiplayerPacketUpdate> myPackets = [];
    SimpleTimerTimeBased simpleTimer = null!;

    public override void start()
    {
        base.start();
        metaPacketGroup.clientId = director.multiplayerRoom.roomState?.myClient?.clientId ?? 0;
        simpleTimer = SimpleTimerTimeBased.addToActor(EVERY_MS, director);
    }

    public override void update()
    {
        base.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        sendUpdatePacket();
    }

    public void sendUpdatePacket()
    {
        // Nothing goes out while the song is being wound back or this machine is still catching
        // up.
        if (director.logicRewindMusic.isRewinding() || director.isBehind) return;
        metaPacketGroup.clear();
        metaPacketGroup.musicPos = getMusicPos();
        metaPacketGroup.inLobby = director.isInLobby;
        var slots = PlayerManager.instance.metaPlayers;
        for (var i = 0; i < slots.length; i++)
        {
            if (!slots[i].modelPlayerType.isLocal()) continue;
            // Packets are kept by slot number, not by count of local heroes: if only slot 2 is
            // local, three exist and one is sent.
            var packet = getPacket(i);
            packet.decodeFromModelPlayer(slots[i].modelPlayer);
            metaPacketGroup.addUpdatePacket(packet);
        }
        director.multiplayerRoom.sendPacketUnreliable(metaPacketGroup);
    }

    public int getMusicPos() => director.logicRewindMusic.isRewinding() ? 0 : Math.Max(0, (int)(director.music?.sfxViewDynamic.position ?? 0));

    public MetaMultiplayerPacketUpdate getPacket(int i)
    {
        while (myPackets.Count <= i) myPackets.Add(new MetaMultiplayerPacketUpdate());
        return myPackets[i];
    }
}
