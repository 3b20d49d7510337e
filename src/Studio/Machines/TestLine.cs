using System.Buffers.Binary;

namespace Qvx.Studio;

/// <summary>
/// A line within one process, which counts steps instead of time. It keeps to the rules of the real one: guests reach the host alone,
/// and what they tell everybody goes on while the host's game stands still.
/// </summary>
sealed class TestLine : ILine
{
    const int HEADER = 8, NEAR_BY = 1, GUESTS = 4, SILENCE_MS = 4700, PULSE_MS = 500;
    const int MACHINES = 16, FIRST_HOLE = 100;
    const uint FIRST_IP = 0x0A000000;
    /// <summary>Routers like to give the same address to the first machine in each home.</summary>
    static readonly LineAddress TWIN = new(0xC0A80105, LineAddress.FIRST_PORT);

    enum Kind : byte { Question, Ticket, Welcome, Refusal, Farewell, Pulse, Message }

    /// <summary>The machine at first, and so many more for each move.</summary>
    int place;
    readonly bool isTwin;
    readonly Action<int, byte[], bool> send;
    readonly byte[] secret = new byte[16];
    readonly Queue<Action<ILineListener>> waiting = new();
    /// <summary>Places by seat, and the host's; 0 for nobody.</summary>
    readonly int[] guests = new int[GUESTS];
    readonly double[] heardAt = new double[256];
    readonly HashSet<int> called = [];
    /// <summary>One number for each guest and one for the host: what came over a line that was dropped meanwhile is not told any more.</summary>
    readonly int[] ties = new int[GUESTS + 1];
    int host, asked;
    bool isOpen;
    double pulseAt;

    /// <summary>
    /// The last argument sends: to whom, 0 for all, and whether it must arrive. Each line of a machine has a number of its own, or a room opened
    /// after a new start would pass for an older one that still goes on. Twins are at home elsewhere, each with the same address there.
    /// </summary>
    public TestLine(int machine, int number, double now, Action<int, byte[], bool> send, bool isTwin = false)
    {
        (place, this.send, this.isTwin, Now) = (machine, send, isTwin, now);
        BinaryPrimitives.WriteInt32LittleEndian(secret, machine);
        BinaryPrimitives.WriteInt32LittleEndian(secret.AsSpan(sizeof(int)), number);
    }

    public static LineAddress AddressOf(int machine) => new(FIRST_IP + (uint)machine, LineAddress.FIRST_PORT);

    public double Now { get; private set; }
    public ReadOnlyMemory<byte> Secret => secret;
    public LineAddress Inside => isTwin ? TWIN : AddressOf(place);
    public LineAddress Outside => isTwin ? AddressOf(place) : outside;
    public bool IsOwn(LineAddress address) => address == Inside || address == Outside;
    public bool IsNear(LineAddress address) => isTwin ? address.Ip == TWIN.Ip : !Far.Contains(machineAt(placeOf(address)));

    static int placeOf(LineAddress address) => (int)(address.Ip - FIRST_IP);
    static int machineAt(int place) => place % MACHINES;

    /// <summary>From the cable to a wireless network.</summary>
    public void Move() => place += MACHINES;

    /// <summary>Machines in other towns.</summary>
    public HashSet<int> Far { get; } = [];

    public void SeenAt(LineAddress address) { }

    public bool Open(bool isForHost) => isOpen = true;

    /// <summary>Its router gives ports to those who ask.</summary>
    public bool HasRouter { get; init; }
    LineAddress outside;

    /// <summary>Its router gives none.</summary>
    public bool IsClosed { get; set; }

    public void OpenToOutside() => outside = HasRouter && !IsClosed ? AddressOf(place) with { Port = LineAddress.FIRST_PORT + 1 } : default;

    public void Ask(LineAddress to, ReadOnlySpan<byte> question)
    {
        // what is for everybody near by does not leave a home
        if (to.IsNone && !isTwin) post(0, Kind.Question, NEAR_BY, 0, question, false);
        else if (to == TWIN && isTwin)
        {
            var body = question.ToArray();
            waiting.Enqueue(listener => listener.Asked(TWIN, body));
        }
        else if (!to.IsNone && to != TWIN) post(placeOf(to), Kind.Question, 0, 0, question, false, to.Port);
    }

    public void Knock(LineAddress at, ReadOnlySpan<byte> ticket)
    {
        Drop(ILine.HOST, 0);
        // whoever knocks at his own door hears nothing
        asked = at == TWIN ? place : placeOf(at);
        heardAt[asked] = Now;
        post(asked, Kind.Ticket, 0, 0, ticket, true, at.Port);
    }

    public void Send(int to, ReadOnlySpan<byte> message, bool isReliable)
    {
        if (host != 0) post(host, Kind.Message, to, 0, message, isReliable);
        else if (to == ILine.EVERYBODY) pass(ILine.HOST, message, isReliable);
        else if ((uint)to < GUESTS && guests[to] != 0) post(guests[to], Kind.Message, to, ILine.HOST, message, isReliable);
    }

    void pass(int speaker, ReadOnlySpan<byte> message, bool isReliable)
    {
        for (var seat = 0; seat < GUESTS; seat++)
            if (seat != speaker && guests[seat] != 0)
                post(guests[seat], Kind.Message, ILine.EVERYBODY, speaker, message, isReliable);
    }

    public void Drop(int seat, int reason)
    {
        for (var i = 0; i < GUESTS; i++)
        {
            if (seat != i && seat != ILine.EVERYBODY) continue;
            ties[i]++;
            if (guests[i] != 0) post(guests[i], Kind.Farewell, reason, 0, [], true);
            guests[i] = 0;
        }
        if (seat is not (ILine.HOST or ILine.EVERYBODY)) return;
        ties[GUESTS]++;
        if (host + asked != 0) post(host + asked, Kind.Farewell, reason, 0, [], true);
        host = asked = 0;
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
                if (guest != 0)
                    post(guest, Kind.Pulse, 0, 0, [], false);
            if (host != 0) post(host, Kind.Pulse, 0, 0, [], false);
        }
        for (var seat = 0; seat < GUESTS; seat++)
            if (guests[seat] != 0 && now - heardAt[guests[seat]] > SILENCE_MS)
                lose(seat, 0);
        if (host != 0 && now - heardAt[host] > SILENCE_MS || asked != 0 && now - heardAt[asked] > SILENCE_MS) loseHost(0);
    }

    /// <summary>What the cable brings.</summary>
    public void Receive(int from, byte[] letter)
    {
        if (!isOpen || letter.Length < HEADER || !isLetIn(from, letter)) return;
        from += letter[4] * MACHINES;
        var at = AddressOf(from) with { Port = (ushort)(LineAddress.FIRST_PORT + letter[6]) };
        heardAt[from] = Now;
        byte to = letter[1], speaker = letter[2];
        var body = letter[HEADER..];
        switch ((Kind)letter[0])
        {
            case Kind.Question when to == NEAR_BY && isTwin: break;
            case Kind.Question: waiting.Enqueue(listener => listener.Asked(at, body)); break;
            case Kind.Ticket: waiting.Enqueue(listener => admit(listener, from, at, body)); break;
            case Kind.Welcome when from == asked:
                (host, asked) = (from, 0);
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

    void admit(ILineListener listener, int from, LineAddress at, byte[] ticket)
    {
        var answer = listener.Knocked(at, ticket);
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

    void leave(ILineListener listener, int guest, int reason)
    {
        if (seatOf(guest) is not (>= 0 and var seat)) return;
        guests[seat] = 0;
        listener.Went(seat, reason);
    }

    int seatOf(int guest) => Array.IndexOf(guests, guest);

    void lose(int seat, int reason)
    {
        guests[seat] = 0;
        tell(seat, listener => listener.Went(seat, reason));
    }

    void loseHost(int reason)
    {
        host = asked = 0;
        tell(GUESTS, listener => listener.Went(ILine.HOST, reason));
    }

    /// <summary>Where both have moved to, and the ports of both go before what is said.</summary>
    void post(int to, Kind kind, int first, int second, ReadOnlySpan<byte> body, bool mustArrive, int port = LineAddress.FIRST_PORT)
    {
        called.Add(machineAt(to));
        byte[] moves = [(byte)(place / MACHINES), (byte)(to / MACHINES)], ports = [(byte)portFor(machineAt(to)), (byte)(port - LineAddress.FIRST_PORT)];
        send(machineAt(to), [(byte)kind, (byte)first, (byte)second, mustArrive ? (byte)1 : (byte)0, .. moves, .. ports, .. body], mustArrive);
    }

    /// <summary>A closed router gives another port to each friend in another town, and nobody else comes through it.</summary>
    int holeFor(int machine) => IsClosed && Far.Contains(machine) ? FIRST_HOLE + machine : 0;
    int portFor(int machine) => Far.Contains(machine) && !Outside.IsNone ? Outside.Port - LineAddress.FIRST_PORT : holeFor(machine);

    bool isLetIn(int from, byte[] letter)
    {
        // a call to all near by goes wherever they are
        var isHere = letter[5] == place / MACHINES || (Kind)letter[0] == Kind.Question && letter[1] == NEAR_BY;
        return isHere && (holeFor(from) == 0 || called.Contains(from) && ((Kind)letter[0] > Kind.Ticket || letter[7] == holeFor(from)));
    }

    public void Dispose()
    {
        Drop(ILine.EVERYBODY, 0);
        isOpen = false;
    }
}
