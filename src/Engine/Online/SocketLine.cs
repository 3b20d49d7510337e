/*
 * Carries game messages over LiteNetLib in a star: a machine either holds up to four guests in
 * seats or is itself connected to one host. The socket's thread receives messages, passes a
 * guest's broadcasts on at once and files a copy in a queue; Poll, on the game's thread, hands the
 * copies to the listener together with connections, departures and questions. The seats are shared
 * through volatile access, the queue with its counters and spare letters through a lock on the
 * queue. Open comes before asking, knocking or sending. The events need the listener that Poll
 * sets.
 */
using System.Diagnostics;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Security.Cryptography;
using LiteNetLib;
using LiteNetLib.Layers;

namespace Qvx.Engine;

/// <summary>The line of the real network.</summary>
public sealed class SocketLine : ILine, INetEventListener
{
    /// <summary>
    /// The header is two bytes, the addressee and then the speaker. LONGEST includes it, so a
    /// message itself has at most 4094 bytes.
    /// </summary>
    const int HEADER = 2, LONGEST = 4096, MOST_WAITING = 1024, MOST_STRANGERS = 128, GUESTS = 4, TICK_MS = 5, SILENCE_MS = 4000, LOOKS_EVERY_MS = 2000;
    const double ASKS_AGAIN_EVERY_MS = 60_000;
    const uint LOOPBACK = 0x7F000001;

    /// <summary>What the socket's thread has received for the game.</summary>
    sealed class Letter
    {
        public readonly byte[] Bytes = new byte[LONGEST];
        public int Length, Seat;
        /// <summary>
        /// Remembered so that a letter can be discarded if its connection was dropped while it
        /// waited.
        /// </summary>
        public NetPeer? Peer;
    }

    /// <summary>
    /// The library keeps whatever strangers send until the game asks for it, and that may be never. So only a handful a step comes in.
    /// </summary>
    sealed class Gate(SocketLine line) : PacketLayerBase(0)
    {
        /// <summary>
        /// Poll sets this back to 0. While nobody polls it stays above the limit, and strangers are
        /// shut out.
        /// </summary>
        public int Strangers;

        public override void ProcessInboundPacket(ref IPEndPoint from, ref byte[] data, ref int length)
        {
            // A length of 0 makes the library discard the datagram. The address is compared first,
            // so connected machines are never counted; the 129th datagram of strangers since the
            // last Poll is the first to be discarded.
            if (!line.isConnectedTo(from) && Interlocked.Increment(ref Strangers) > MOST_STRANGERS) length = 0;
        }

        public override void ProcessOutBoundPacket(ref IPEndPoint to, ref byte[] data, ref int offset, ref int length) { }
    }

    readonly bool isLoopback;
    readonly Gate gate;
    readonly NetManager net;
    readonly byte[] secret = RandomNumberGenerator.GetBytes(16);
    /// <summary>
    /// One buffer for every Send, so Send belongs to one thread. What is passed on for guests uses
    /// the received bytes instead.
    /// </summary>
    readonly byte[] outgoing = new byte[LONGEST];
    /// <summary>
    /// The lock on this queue also guards spare and numWaiting; they change together.
    /// </summary>
    readonly Queue<Letter> waiting = new();
    readonly Stack<Letter> spare = new();
    /// <summary>Of each speaker: whoever talks too much silences nobody else.</summary>
    readonly int[] numWaiting = new int[GUESTS + 1];
    /// <summary>Written by the game's thread, read by the socket's.</summary>
    readonly NetPeer?[] guests = new NetPeer?[GUESTS];
    /// <summary>
    /// Set on a guest from the moment it knocks, before the connection stands. While it is set,
    /// Send takes everything to the host.
    /// </summary>
    NetPeer? host;
    RouterPort? router;
    /// <summary>All of them: a VPN hides friends near by from the others.</summary>
    Network[] networks = [];
    /// <summary>In the network that leads farthest; 0 without any.</summary>
    uint ownIp;
    /// <summary>
    /// All on the clock of Now: when the port was opened, when the networks are looked at next, and
    /// when the router may be asked again.
    /// </summary>
    double openedAt, looksAt, asksAgainAt;
    ILineListener? listener;

    /// <summary>A line that never leaves this machine is for tests.</summary>
    public SocketLine(bool isLoopback = false)
    {
        this.isLoopback = isLoopback;
        // without a logger of ours the library prints a line for every bad datagram
        NetDebug.Logger = new Silence();
        gate = new Gate(this);
        // With UnsyncedReceiveEvent messages arrive on the socket's thread, which lets the host
        // pass them on while its game stands still; the other events wait for PollEvents. There is
        // one channel for each guest and one for the host.
        net = new NetManager(this, gate)
        {
            AutoRecycle = true, UnsyncedReceiveEvent = true, UpdateTime = TICK_MS, DisconnectTimeout = SILENCE_MS, UnconnectedMessagesEnabled = true,
            BroadcastReceiveEnabled = true, ChannelsCount = GUESTS + 1, MaxFragmentsCount = 4, IPv6Enabled = false,
            EnableStatistics = true,
        };
    }

    sealed class Silence : INetLogger
    {
        public void WriteNet(NetLogLevel level, string str, params object[] args) { }
    }

    public double Now => Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
    public ReadOnlyMemory<byte> Secret => secret;
    public LineAddress Inside => ownIp == 0 ? default : new(ownIp, (ushort)net.LocalPort);
    public LineAddress Outside => router?.Outside ?? default;

    /// <summary>
    /// On this machine's own addresses the port has to match as well, since a second copy of the
    /// game may run beside this one.
    /// </summary>
    public bool IsOwn(LineAddress address) =>
        !address.IsNone && (address == Outside
            || address.Port == net.LocalPort && (address.Ip == LOOPBACK || Array.Exists(networks, network => network.Own == address.Ip)));

    public bool IsNear(LineAddress address) => address.Ip == LOOPBACK || Array.Exists(networks, network => network.Holds(address.Ip));

    public void SeenAt(LineAddress address)
    {
        // Without a router Outside is none, so past this line there is one. It is asked at most
        // once a minute, however often friends report another address.
        if (IsNear(address) || Outside.IsNone || address.Ip == Outside.Ip || Now < asksAgainAt) return;
        asksAgainAt = Now + ASKS_AGAIN_EVERY_MS;
        router!.LookAgain();
    }

    public bool Open(bool isForHost)
    {
        // Makes the next Poll look at the networks without waiting.
        looksAt = 0;
        // A guest may stay on whatever port it has. A host needs one of the known ports, since a
        // search asks only those; if it has another, the line is stopped and started anew.
        if (net.IsRunning && (!isForHost || isKnownPort(net.LocalPort))) return true;
        net.Stop();
        var address = isLoopback ? IPAddress.Loopback : IPAddress.Any;
        try
        {
            for (var i = 0; i < LineAddress.PORTS; i++)
                if (net.Start(address, IPAddress.IPv6Any, LineAddress.FIRST_PORT + i))
                    return found();
            // Port 0 lets the system choose any free one. That is enough for a guest, while a host
            // that finds all known ports taken gets false.
            return !isForHost && net.Start(address, IPAddress.IPv6Any, 0) && found();
        }
        catch (SocketException e)
        {
            Log.Tell("No port for online play: " + e.Message);
            return false;
        }
    }

    static bool isKnownPort(int port) => port is >= LineAddress.FIRST_PORT and < LineAddress.FIRST_PORT + LineAddress.PORTS;

    bool found()
    {
        openedAt = Now;
        ownIp = isLoopback ? LOOPBACK : farthestAddress();
        // Without a route the adapters are searched right here, not in the background, so that
        // Inside can be known when Open returns.
        if (ownIp == 0) look();
        return true;
    }

    /// <summary>A cable is plugged in, or the wireless network comes up, while a room is open.</summary>
    void lookAround()
    {
        if (isLoopback || Now < looksAt) return;
        // Set before the task starts, so the next steps do not start one each.
        looksAt = Now + LOOKS_EVERY_MS;
        // it may take longer than a step
        Task.Run(look);
    }

    void look()
    {
        var found = findNetworks();
        // The list is replaced as a whole, because the game's thread may be reading the old one
        // meanwhile.
        networks = found;
        // two machines on a cable have no way to anywhere else
        var before = ownIp;
        // The address of the route comes first, then that of the first adapter that is up. If
        // there is none, Find gives an empty Network and the address is 0.
        ownIp = farthestAddress() is not 0 and var own ? own : Array.Find(found, network => network.IsUp).Own;
        if (ownIp != before && ownIp != 0) router?.LookAgain();
    }

    /// <summary>
    /// Machines has a 1 for each bit that differs between machines of the network. If it is 255,
    /// Everybody is the own address with 255 as its last byte, and Holds accepts any address that
    /// differs in that byte only.
    /// </summary>
    readonly record struct Network(uint Own, uint Machines, bool IsUp)
    {
        /// <summary>Reaches all who are there.</summary>
        public uint Everybody => Own | Machines;
        public bool Holds(uint ip) => (ip | Machines) == Everybody;
    }

    static Network[] findNetworks()
    {
        try
        {
            // some adapters pass for down although they work
            return [.. NetworkInterface.GetAllNetworkInterfaces().SelectMany(adapter => adapter.GetIPProperties().UnicastAddresses
                .Where(address => address.Address.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(address.Address))
                .Select(address => new Network(
                    numberOf(address.Address), machinesBehind(numberOf(address.IPv4Mask)), adapter.OperationalStatus != OperationalStatus.Down)))];
        }
        catch (NetworkInformationException e)
        {
            Log.Debug("The networks cannot be listed: " + e.Message);
            // With an empty list only loopback counts as near, and a search does without the
            // broadcasts to single networks.
            return [];
        }
    }

    // an adapter without a mask leads to one machine, not to all of them
    static uint machinesBehind(uint mask) => mask == 0 ? 0 : ~mask;

    static uint numberOf(IPAddress address) => LineAddress.From(new IPEndPoint(address, 0)).Ip;

    // connecting a datagram socket sends nothing, but tells which way would be taken
    static uint farthestAddress()
    {
        try
        {
            using var way = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
            way.Connect(new IPAddress([192, 0, 2, 1]), 9);
            return LineAddress.From((IPEndPoint)way.LocalEndPoint!).Ip;
        }
        catch (SocketException)
        {
            // No route at all; look then falls back on the adapters.
            return 0;
        }
    }

    public void OpenToOutside()
    {
        // RouterPort counts its outside ports from the first known one, so any other port is left
        // out. Repeated calls keep the one that is there.
        if (!isLoopback && isKnownPort(net.LocalPort)) router ??= new RouterPort(net.LocalPort);
    }

    public void Ask(LineAddress to, ReadOnlySpan<byte> question)
    {
        if (!net.IsRunning) return;
        if (!to.IsNone)
        {
            net.SendUnconnectedMessage(question, to.ToEndPoint());
            return;
        }
        // A room may be on any of the known ports, so all of them are asked.
        for (var i = 0; i < LineAddress.PORTS; i++)
        {
            var port = LineAddress.FIRST_PORT + i;
            // two copies on one machine do not hear each other's broadcast everywhere
            if (port != net.LocalPort) net.SendUnconnectedMessage(question, new IPEndPoint(IPAddress.Loopback, port));
            if (isLoopback) continue;
            // The general broadcast may leave by one adapter only, so each network gets its own as
            // well. A machine can therefore hear the same question more than once.
            net.SendBroadcast(question.ToArray(), port);
            foreach (var network in networks) net.SendUnconnectedMessage(question, new LineAddress(network.Everybody, (ushort)port).ToEndPoint());
        }
    }

    public void Knock(LineAddress at, ReadOnlySpan<byte> ticket)
    {
        var old = host;
        // Forgotten before it is disconnected: its end then matches no connection, and the
        // listener does not take it for the loss of the new host.
        host = null;
        if (old != null) net.DisconnectPeer(old);
        host = net.Connect(at.ToEndPoint(), ticket);
    }

    public void Send(int to, ReadOnlySpan<byte> message, bool isReliable)
    {
        if (message.Length + HEADER > LONGEST) throw new ArgumentException("A message is too long for the line");
        (outgoing[0], outgoing[1]) = ((byte)to, ILine.HOST);
        message.CopyTo(outgoing.AsSpan(HEADER));
        ReadOnlySpan<byte> all = outgoing.AsSpan(0, HEADER + message.Length);
        // A guest sends everything to the host, and the header says whom it is for. A host sends
        // to all or to one seat; for an empty seat or a number out of range nothing is sent.
        if (host != null) send(host, all, ILine.HOST, isReliable);
        else if (to == ILine.EVERYBODY) pass(all, ILine.HOST, isReliable);
        else if ((uint)to < GUESTS && Volatile.Read(ref guests[to]) is { } guest) send(guest, all, ILine.HOST, isReliable);
        // Sends now instead of at the library's next tick, up to 5 ms later.
        net.TriggerUpdate();
    }

    /// <summary>In a list of all speakers the host is the last.</summary>
    static int placeOf(int speaker) => Math.Min(speaker, GUESTS);

    // a channel for each speaker: late news of one must not silence another
    static void send(NetPeer to, ReadOnlySpan<byte> all, int speaker, bool isReliable)
    {
        // Reliable messages of all speakers share channel 0 and one order. Sequenced delivery
        // discards whatever is older than the last arrival on its channel, so there each speaker
        // has a channel: guests 0 to 3, and the host, whose number is 254, channel 4.
        if (isReliable) to.Send(all, 0, DeliveryMethod.ReliableOrdered);
        else to.Send(all, (byte)placeOf(speaker), DeliveryMethod.Sequenced);
    }

    /// <summary>
    /// Called from the game's thread by Send and from the socket's for guests, hence the volatile
    /// reads. The speaker does not get its own words back; the host has no seat, so for it nobody
    /// is skipped.
    /// </summary>
    void pass(ReadOnlySpan<byte> all, int speaker, bool isReliable)
    {
        for (var seat = 0; seat < GUESTS; seat++)
            if (seat != speaker && Volatile.Read(ref guests[seat]) is { } guest)
                send(guest, all, speaker, isReliable);
    }

    public void Drop(int seat, int reason)
    {
        ReadOnlySpan<byte> why = [(byte)reason];
        for (var i = 0; i < GUESTS; i++)
        {
            if (seat != i && seat != ILine.EVERYBODY || guests[i] is not { } guest) continue;
            // The seat is emptied before the connection is ended, so the disconnection finds no
            // seat and Went is not called for a guest that was dropped on purpose.
            Volatile.Write(ref guests[i], null);
            net.DisconnectPeer(guest, why);
        }
        // A guest's own line to its host ends here, in the same order.
        if (seat is not (ILine.HOST or ILine.EVERYBODY) || host is not { } old) return;
        host = null;
        net.DisconnectPeer(old, why);
    }

    public void Poll(ILineListener toWhom)
    {
        // Comes before PollEvents, whose handlers call the listener.
        listener = toWhom;
        Volatile.Write(ref gate.Strangers, 0);
        if (net.IsRunning) lookAround();
        net.PollEvents();
        while (true)
        {
            Letter? letter;
            // The lock is held only to take one letter out. The listener runs without it, so the
            // socket's thread can go on filing.
            lock (waiting)
                if (!waiting.TryDequeue(out letter)) return;
            hand(letter);
        }
    }

    void hand(Letter letter)
    {
        // a connection that was dropped has no more to say
        if (letter.Peer == host || seatOf(letter.Peer!) >= 0) listener!.Heard(letter.Seat, letter.Bytes.AsSpan(0, letter.Length));
        // A spare letter must not keep a finished connection in memory.
        letter.Peer = null;
        lock (waiting)
        {
            // Only now is there room for another letter of this speaker, as the letter can be used
            // again.
            numWaiting[placeOf(letter.Seat)]--;
            spare.Push(letter);
        }
    }

    /// <summary>Its last words come before the news that it has gone.</summary>
    void handAllOf(NetPeer peer)
    {
        Letter[] all;
        lock (waiting)
        {
            // Both groups keep their order: the letters of this connection are taken out, the
            // others go back into the queue as they were.
            all = [.. waiting.Where(letter => letter.Peer == peer)];
            if (all.Length == 0) return;
            Letter[] others = [.. waiting.Where(letter => letter.Peer != peer)];
            waiting.Clear();
            foreach (var letter in others) waiting.Enqueue(letter);
        }
        // Outside the lock, since the listener is called for each of them.
        foreach (var letter in all) hand(letter);
    }

    /// <summary>On the socket's thread.</summary>
    void INetEventListener.OnNetworkReceive(NetPeer peer, NetPacketReader reader, byte channel, DeliveryMethod method)
    {
        var bytes = reader.GetRemainingBytesSegment().AsSpan();
        // Too short for a header, or too long for a letter: ignored.
        if (bytes.Length is < HEADER or > LONGEST) return;
        // On a guest everything comes from the host, and the second byte says who spoke first: the
        // host itself or another guest.
        if (peer == host)
        {
            keep(bytes[HEADER..], bytes[1], peer);
            return;
        }
        var seat = seatOf(peer);
        if (seat < 0) return;
        // who speaks is told by the connection
        bytes[1] = (byte)seat;
        // Passed on here, on the socket's thread, with the header and the kind of delivery it came
        // with. A message for anybody else is not passed on, but the host's own game hears it in
        // either case.
        if (bytes[0] == ILine.EVERYBODY)
        {
            pass(bytes, seat, method == DeliveryMethod.ReliableOrdered);
            net.TriggerUpdate();
        }
        keep(bytes[HEADER..], seat, peer);
    }

    void INetEventListener.OnNetworkReceiveUnconnected(IPEndPoint from, NetPacketReader reader, UnconnectedMessageType type) =>
        listener!.Asked(LineAddress.From(from), reader.GetRemainingBytesSpan());

    void keep(ReadOnlySpan<byte> bytes, int seat, NetPeer peer)
    {
        lock (waiting)
        {
            // A speaker with 1024 letters waiting loses further ones, reliable or not, until Poll
            // has handed some out.
            if (numWaiting[placeOf(seat)] >= MOST_WAITING) return;
            numWaiting[placeOf(seat)]++;
            if (!spare.TryPop(out var letter)) letter = new Letter();
            // Copied, because the library takes its packet back when the handler returns.
            bytes.CopyTo(letter.Bytes);
            (letter.Length, letter.Seat, letter.Peer) = (bytes.Length, seat, peer);
            waiting.Enqueue(letter);
        }
    }

    bool isConnectedTo(IPEndPoint address)
    {
        // Read once into a local, because the game's thread may clear host between the test and
        // its use.
        if (host is { } current && isAt(current, address)) return true;
        foreach (var guest in guests)
            if (guest != null && isAt(guest, address))
                return true;
        return false;
    }

    static bool isAt(NetPeer peer, IPEndPoint address) => peer.Port == address.Port && peer.Address.Equals(address.Address);

    int seatOf(NetPeer peer)
    {
        for (var seat = 0; seat < GUESTS; seat++)
            if (Volatile.Read(ref guests[seat]) == peer)
                return seat;
        return -1;
    }

    void INetEventListener.OnConnectionRequest(ConnectionRequest request)
    {
        // The listener decides: a seat from 0 to 3, or a reason below 0. A reason of -3 travels as
        // 3 and reaches the other side as Went with 3.
        var answer = listener!.Knocked(LineAddress.From(request.RemoteEndPoint), request.Data.GetRemainingBytesSpan());
        if (answer < 0)
        {
            // without a peer, which would cost memory and time for each of them
            request.RejectForce([(byte)-answer]);
            return;
        }
        // whoever comes back is faster than the end of the old connection
        if (guests[answer] is { } old)
        {
            // Emptied first, so the end of the old connection is not reported as the departure of
            // the guest who is just coming back.
            Volatile.Write(ref guests[answer], null);
            net.DisconnectPeerForce(old);
        }
        // The seat is filled before the connection is reported, so that Came can find it.
        Volatile.Write(ref guests[answer], request.Accept());
    }

    void INetEventListener.OnPeerConnected(NetPeer peer)
    {
        // A connection that is neither the host nor in a seat has been replaced or dropped
        // meanwhile, and nobody is told.
        if (peer == host) listener!.Came(ILine.HOST);
        else if (seatOf(peer) is >= 0 and var seat) listener!.Came(seat);
    }

    void INetEventListener.OnPeerDisconnected(NetPeer peer, DisconnectInfo info)
    {
        var reason = info.AdditionalData is { AvailableBytes: > 0 } why ? why.GetByte() : 0;
        // Has to run while the host or the seat is still set, since hand lets only letters of
        // current connections be heard.
        handAllOf(peer);
        if (peer == host)
        {
            host = null;
            listener!.Went(ILine.HOST, reason);
        }
        else if (seatOf(peer) is >= 0 and var seat)
        {
            Volatile.Write(ref guests[seat], null);
            listener!.Went(seat, reason);
        }
    }

    void INetEventListener.OnNetworkError(IPEndPoint from, SocketError error) { }
    void INetEventListener.OnNetworkLatencyUpdate(NetPeer peer, int latency) { }
    void INetEventListener.OnMessageDelivered(NetPeer peer, object userData) { }
    void INetEventListener.OnNtpResponse(LiteNetLib.Utils.NtpPacket packet) { }
    void INetEventListener.OnPeerAddressChanged(NetPeer peer, IPEndPoint before) { }

    public void Dispose()
    {
        var seconds = (Now - openedAt) / 1000;
        // The rates are averages since the port was opened. A line that was open for a second or
        // less is not reported.
        if (net.IsRunning && seconds > 1)
            Log.Info($"The line is closed: {net.Statistics.BytesSent / seconds / 1000:0.0} KB/s sent, {net.Statistics.PacketsSent / seconds:0} packets/s");
        router?.Dispose();
        // Tells the connected machines that the line ends, so they need not wait 4 seconds for the
        // silence to be noticed.
        net.Stop(true);
    }
}
