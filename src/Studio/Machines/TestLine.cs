using System.Buffers.Binary;

namespace Qvx.Studio;

/// <summary>
/// A line within one process, which counts steps instead of time. It keeps to the rules of the real one: guests reach the host alone,
/// and what they tell everybody goes on while the host's game stands still.
/// </summary>
sealed class TestLine : ILine
{
    /// <summary>Four bytes about the letter, and the addresses of both ends.</summary>
    internal const int HEADER = 4 + 2 * ADDRESS;
    const int ADDRESS = 6;
    const int NEAR_BY = 1, GUESTS = 4, SILENCE_MS = 4700, PULSE_MS = 500, ROUTER_MS = 1000, HOLE_MS = 120_000;
    /// <summary>Each machine has an address for itself and one at its router, and new ones after each move.</summary>
    const int MACHINES = 16, ROUTER = MACHINES, NEXT_HOME = 2 * MACHINES;
    const uint FIRST_IP = 0x0A000000;
    /// <summary>Routers like to give the same address to the first machine in each home.</summary>
    static readonly LineAddress TWIN = new(0xC0A80105, LineAddress.FIRST_PORT);

    enum Kind : byte { Question, Ticket, Welcome, Refusal, Farewell, Pulse, Message }

    readonly bool isTwin, isMild;
    readonly Action<int, byte[], bool> send;
    readonly byte[] secret = new byte[16];
    readonly Queue<Action<ILineListener>> waiting = new();
    readonly LineAddress[] guests = new LineAddress[GUESTS];
    readonly Dictionary<LineAddress, double> heardAt = [];
    /// <summary>When. Routers let in an answer, but not for ever.</summary>
    readonly Dictionary<LineAddress, double> called = [];
    /// <summary>One number for each guest and one for the host: what came over a line that was dropped meanwhile is not told any more.</summary>
    readonly int[] ties = new int[GUESTS + 1];
    LineAddress own, outside, host, asked;
    bool isOpen;
    double pulseAt, opensAt;

    /// <summary>
    /// The last argument sends: to whom, 0 for all, and whether it must arrive. Each line of a machine has a number of its own, or a room opened
    /// after a new start would pass for an older one that still goes on. Twins are at home elsewhere, each with the same address there.
    /// </summary>
    public TestLine(int machine, int number, double now, Action<int, byte[], bool> send, bool isTwin = false)
    {
        (own, this.send, this.isTwin, Now) = (AddressOf(machine), send, isTwin, now);
        BinaryPrimitives.WriteInt32LittleEndian(secret, machine);
        BinaryPrimitives.WriteInt32LittleEndian(secret.AsSpan(sizeof(int)), number);
    }

    public static LineAddress AddressOf(int machine) => new(FIRST_IP + (uint)machine, LineAddress.FIRST_PORT);
    static int machineAt(LineAddress address) => (int)(address.Ip - FIRST_IP) % MACHINES;
    static bool isAtRouter(LineAddress address) => (address.Ip - FIRST_IP & ROUTER) != 0;

    public double Now { get; private set; }
    public ReadOnlyMemory<byte> Secret => secret;
    public LineAddress Inside => isTwin ? TWIN : own;
    public LineAddress Outside => Now < opensAt ? default : isTwin ? own : outside;
    public bool IsOwn(LineAddress address) => address == Inside || address == Outside;
    public bool IsNear(LineAddress address) => isTwin ? address.Ip == TWIN.Ip : !isAtRouter(address) && !Far.Contains(machineAt(address));

    /// <summary>Machines in other towns.</summary>
    public HashSet<int> Far { get; } = [];

    /// <summary>
    /// In another town than all others, behind a router that opens a port (o) or none. Without one it is seen at the same place by everybody (m, mild),
    /// or calls each from another port, as those of phone networks do (s, strict).
    /// </summary>
    public char Town
    {
        init
        {
            Far.UnionWith(Enumerable.Range(1, MACHINES - 1));
            (HasRouter, IsClosed, isMild) = (true, value != 'o', value == 'm');
        }
    }

    /// <summary>Its router gives ports to those who ask.</summary>
    public bool HasRouter { get; init; }

    /// <summary>Its router gives none, and lets in nobody but those who have been called.</summary>
    public bool IsClosed { get; set; }

    /// <summary>From the cable to a wireless network, say.</summary>
    public void Move()
    {
        own = own with { Ip = own.Ip + NEXT_HOME };
        OpenToOutside();
        opensAt = Now + ROUTER_MS;
    }

    public void SeenAt(LineAddress address) { }

    public bool Open(bool isForHost) => isOpen = true;

    public void OpenToOutside() => outside = HasRouter && !IsClosed ? atRouter : default;

    LineAddress atRouter => own with { Ip = own.Ip + ROUTER };

    /// <summary>Where another machine sees this one.</summary>
    LineAddress addressFor(int machine) =>
        isTwin || !Far.Contains(machine) || !HasRouter && !IsClosed ? own
            : IsClosed && !isMild ? atRouter with { Port = (ushort)(LineAddress.FIRST_PORT + 100 + machine) } : atRouter;

    bool isLetIn(LineAddress from, LineAddress to) =>
        to.IsNone || to == addressFor(machineAt(from)) && (to.Ip == own.Ip || !IsClosed || Now - called.GetValueOrDefault(from, double.MinValue) < HOLE_MS);

    public void Ask(LineAddress to, ReadOnlySpan<byte> question)
    {
        // what is for everybody near by does not leave a home
        if (to.IsNone && !isTwin) post(default, Kind.Question, NEAR_BY, 0, question, false);
        else if (to == TWIN && isTwin)
        {
            var body = question.ToArray();
            waiting.Enqueue(listener => listener.Asked(TWIN, body));
        }
        else if (!to.IsNone && to != TWIN) post(to, Kind.Question, 0, 0, question, false);
    }

    public void Knock(LineAddress at, ReadOnlySpan<byte> ticket)
    {
        Drop(ILine.HOST, 0);
        // whoever knocks at his own door hears nothing
        asked = at == TWIN ? own : at;
        heardAt[asked] = Now;
        post(asked, Kind.Ticket, 0, 0, ticket, true);
    }

    public void Send(int to, ReadOnlySpan<byte> message, bool isReliable)
    {
        if (!host.IsNone) post(host, Kind.Message, to, 0, message, isReliable);
        else if (to == ILine.EVERYBODY) pass(ILine.HOST, message, isReliable);
        else if ((uint)to < GUESTS && !guests[to].IsNone) post(guests[to], Kind.Message, to, ILine.HOST, message, isReliable);
    }

    void pass(int speaker, ReadOnlySpan<byte> message, bool isReliable)
    {
        for (var seat = 0; seat < GUESTS; seat++)
            if (seat != speaker && !guests[seat].IsNone)
                post(guests[seat], Kind.Message, ILine.EVERYBODY, speaker, message, isReliable);
    }

    public void Drop(int seat, int reason)
    {
        for (var i = 0; i < GUESTS; i++)
        {
            if (seat != i && seat != ILine.EVERYBODY) continue;
            ties[i]++;
            if (!guests[i].IsNone) post(guests[i], Kind.Farewell, reason, 0, [], true);
            guests[i] = default;
        }
        if (seat is not (ILine.HOST or ILine.EVERYBODY)) return;
        ties[GUESTS]++;
        if (!host.IsNone || !asked.IsNone) post(host.IsNone ? asked : host, Kind.Farewell, reason, 0, [], true);
        host = asked = default;
    }

    void tell(int tie, Action<ILineListener> news)
    {
        var number = ties[tie];
        waiting.Enqueue(listener =>
        {
            if (ties[tie] == number) news(listener);
        });
    }

    public void Poll(ILineListener listener)
    {
        while (waiting.TryDequeue(out var news)) news(listener);
    }

    /// <summary>Once a step, whether the game steps or not.</summary>
    public void Tick(double now)
    {
        Now = now;
        if (!isOpen) return;
        if (now >= pulseAt)
        {
            pulseAt = now + PULSE_MS;
            foreach (var guest in guests)
                if (!guest.IsNone)
                    post(guest, Kind.Pulse, 0, 0, [], false);
            if (!host.IsNone) post(host, Kind.Pulse, 0, 0, [], false);
        }
        for (var seat = 0; seat < GUESTS; seat++)
            if (!guests[seat].IsNone && now - heardAt[guests[seat]] > SILENCE_MS)
                lose(seat, 0);
        if (!host.IsNone && now - heardAt[host] > SILENCE_MS || !asked.IsNone && now - heardAt[asked] > SILENCE_MS) loseHost(0);
    }

    /// <summary>What the cable brings.</summary>
    public void Receive(byte[] letter)
    {
        if (!isOpen || letter.Length < HEADER) return;
        var (from, at) = (readAddress(letter, 4), readAddress(letter, 4 + ADDRESS));
        if (!isLetIn(from, at)) return;
        heardAt[from] = Now;
        byte to = letter[1], speaker = letter[2];
        var body = letter[HEADER..];
        switch ((Kind)letter[0])
        {
            case Kind.Question when to == NEAR_BY && (isTwin || Far.Contains(machineAt(from))): break;
            case Kind.Question: waiting.Enqueue(listener => listener.Asked(from, body)); break;
            case Kind.Ticket: waiting.Enqueue(listener => admit(listener, from, body)); break;
            case Kind.Welcome when from == asked:
                (host, asked) = (from, default);
                tell(GUESTS, listener => listener.Came(ILine.HOST));
                break;
            case Kind.Refusal when from == asked: loseHost(to); break;
            case Kind.Farewell when from == host: loseHost(to); break;
            case Kind.Farewell when seatOf(from) is >= 0 and var seat: lose(seat, to); break;
            // its question to be let in may still wait
            case Kind.Farewell: waiting.Enqueue(listener => leave(listener, from, to)); break;
            case Kind.Message when from == host: tell(GUESTS, listener => listener.Heard(speaker, body)); break;
            case Kind.Message when seatOf(from) is >= 0 and var seat:
                if (to == ILine.EVERYBODY) pass(seat, body, letter[3] == 1);
                tell(seat, listener => listener.Heard(seat, body));
                break;
        }
    }

    void admit(ILineListener listener, LineAddress from, byte[] ticket)
    {
        var answer = listener.Knocked(from, ticket);
        if (answer < 0)
        {
            post(from, Kind.Refusal, -answer, 0, [], true);
            return;
        }
        ties[answer]++;
        guests[answer] = from;
        heardAt[from] = Now;
        post(from, Kind.Welcome, 0, 0, [], true);
        listener.Came(answer);
    }

    void leave(ILineListener listener, LineAddress guest, int reason)
    {
        if (seatOf(guest) is not (>= 0 and var seat)) return;
        guests[seat] = default;
        listener.Went(seat, reason);
    }

    int seatOf(LineAddress guest) => Array.IndexOf(guests, guest);

    void lose(int seat, int reason)
    {
        guests[seat] = default;
        tell(seat, listener => listener.Went(seat, reason));
    }

    void loseHost(int reason)
    {
        host = asked = default;
        tell(GUESTS, listener => listener.Went(ILine.HOST, reason));
    }

    void post(LineAddress to, Kind kind, int first, int second, ReadOnlySpan<byte> body, bool mustArrive)
    {
        called[to] = Now;
        var machine = to.IsNone ? 0 : machineAt(to);
        byte[] letter = [(byte)kind, (byte)first, (byte)second, mustArrive ? (byte)1 : (byte)0, .. new byte[2 * ADDRESS], .. body];
        writeAddress(letter, 4, addressFor(machine));
        writeAddress(letter, 4 + ADDRESS, to);
        send(machine, letter, mustArrive);
    }

    static void writeAddress(byte[] letter, int at, LineAddress address)
    {
        BinaryPrimitives.WriteUInt32LittleEndian(letter.AsSpan(at), address.Ip);
        BinaryPrimitives.WriteUInt16LittleEndian(letter.AsSpan(at + sizeof(uint)), address.Port);
    }

    static LineAddress readAddress(byte[] letter, int at) =>
        new(BinaryPrimitives.ReadUInt32LittleEndian(letter.AsSpan(at)), BinaryPrimitives.ReadUInt16LittleEndian(letter.AsSpan(at + sizeof(uint))));

    public void Dispose()
    {
        Drop(ILine.EVERYBODY, 0);
        isOpen = false;
    }
}
