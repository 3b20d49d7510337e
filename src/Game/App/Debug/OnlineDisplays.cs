/*
 * Shows the state of the network room and the names of recent packets. NetworkingDebugView builds
 * its text from MultiplayerRoom.Instance at each write. DebugPacketVisualizer gives up the
 * inherited text field and draws two layouts of its own, which change only when a caller reports a
 * packet.
 */
namespace Qvx.Game;

public class NetworkingDebugView : DebugDisplay
{
    /// <summary>
    /// This text stands only until the result of write replaces it.
    /// </summary>
    public NetworkingDebugView() : base(330, 20) => textField!.Text = "Not in a network game";

    protected override string write()
    {
        if (MultiplayerRoom.Instance is not { } room) return "NO NETWORK";
        var data = room.roomData;
        var level = ModelStoryCheckpointEnum.getFromNId(data.modelSongPlaying);
        return $"In room ID: {data.id}/{data.seed}\nMode:{data.mode}\nRoom Data\nNumLevelPlayed:{data.numLevelPlayed}\n"
            + $"Song Playing:{level.modelSoundTrack.name}\nStarted:{data.isGameStarted}\nSongs played:{string.Join(",", data.songsPlayedInRun)}\n"
            + (room.IsHost() ? "HOST\n" : "CLIENT\n");
    }
}

/// <summary>The last packets of both directions, for whoever tells it of them.</summary>
public class DebugPacketVisualizer : DebugDisplay
{
    const int MAX_LOGS = 10;

    public static DebugPacketVisualizer? instance;

    readonly List<string> inPacketQueue = [], outPacketQueue = [];
    public TextLayout packetsInTF = new() { Size = 11, Weight = TextWeight.SemiBold }, packetsOutTF = new() { Size = 11, Weight = TextWeight.SemiBold };

    public DebugPacketVisualizer() : base(0, 0)
    {
        textField = null;
        instance = this;
    }

    public void PrintOutgoingPacket(MetaMultiplayerPacket packet) => packetsOutTF.Text = "PACKETS OUT\n" + add(outPacketQueue, packet);
    public void PrintIncomingPacket(MetaMultiplayerPacket packet) => packetsInTF.Text = "PACKETS IN \n" + add(inPacketQueue, packet);

    static string add(List<string> queue, MetaMultiplayerPacket packet)
    {
        queue.Add(packet.GetType().Name);
        // Trimmed after the add, so the eleventh packet pushes out the first and at most ten names
        // remain, oldest on top.
        if (queue.Count > MAX_LOGS) queue.RemoveAt(0);
        return string.Concat(queue.Select(entry => entry + "\n"));
    }

    /// <summary>
    /// Nothing to return here, because draw below takes its text from the two layouts.
    /// </summary>
    protected override string write() => "";

    public override void draw(Canvas canvas)
    {
        draw(canvas, packetsOutTF, 330, 170);
        draw(canvas, packetsInTF, 540, 170);
    }
}
