/*
 * Builds the developer displays on a ScreenStage and compares the text they show. Most of them
 * write it in update, so textOf updates once before reading. The packet view writes at once when a
 * packet is printed, and its two text fields are read directly.
 */
using Qvx.Tests.Ui;

namespace Qvx.Tests.App;

/// <summary>What the read-outs for developers say.</summary>
public class DebugDisplayTests : ScreenStage
{
    static string textOf(DebugDisplay display)
    {
        display.update();
        return display.textField!.Text;
    }

    [Fact]
    public void The_frame_rate_begins_ten_times_too_high_and_settles()
    {
        var display = new FPSDisplay();
        Assert.Equal("600.00 fps", textOf(display));
        // The reading approaches the true rate over many updates, so 200 are run before it is
        // compared again.
        for (var i = 0; i < 200; i++) display.update();
        Assert.Equal("60.00 fps", textOf(display));
    }

    [Fact]
    public void The_log_keeps_the_last_thirteen_messages_and_no_warnings()
    {
        DebugDisplays.create();
        // Kept in a variable so that the display can still be read after the reset below.
        var display = OnScreenLogQVX.instance!;
        // Not kept, because the display takes messages only while it is active.
        Log.Info("nobody looks yet");
        DebugDisplays.setActive("OnScreenLog", true);
        for (var i = 1; i <= 20; i++) Log.Info($"message {i}");
        Log.Warn("elsewhere");
        // Of 20 messages the 13 from 8 to 20 remain, and the warning is missing.
        Assert.Equal(string.Concat(Enumerable.Range(8, 13).Select(i => $"\n [Log] : message {i}")), textOf(display));
        DebugDisplays.reset();
        Log.Info("nobody looks any more");
        Assert.DoesNotContain("any more", textOf(display));
    }

    [Fact]
    public void Of_eleven_packets_the_last_ten_are_seen()
    {
        var display = new DebugPacketVisualizer();
        // The first of eleven packets and the only one of its kind, so its absence shows that the
        // oldest is dropped.
        display.PrintOutgoingPacket(new MetaMultiplayerPacketRoomData());
        for (var i = 0; i < 10; i++) display.PrintOutgoingPacket(new MetaMultiplayerPacketStartNewRun());
        Assert.Equal("PACKETS OUT\n" + string.Concat(Enumerable.Repeat("MetaMultiplayerPacketStartNewRun\n", 10)), display.packetsOutTF.Text);
        display.PrintIncomingPacket(new MetaMultiplayerPacketRoomData());
        Assert.Equal("PACKETS IN \nMetaMultiplayerPacketRoomData\n", display.packetsInTF.Text);
    }

    [Fact]
    public void Slots_and_rooms_are_spelled_out()
    {
        PlayerManager.instance.getFirstPlayer().setKeyboard();
        // Only the beginning is compared; what follows it is left open.
        Assert.StartsWith("PlayerManager\nPlayer 1 (Local) Contr.Type= ", textOf(new PlayerManagerDebugger()));
        Assert.Equal("NO NETWORK", textOf(new NetworkingDebugView()));
        Assert.StartsWith("Pool Debugger\nRenderComponent: ", textOf(new PoolDebugger()));
    }
}
