using System.Net;

namespace Qvx.Engine;

/// <summary>Where a machine can be reached. The default one stands for everybody near by, or for nobody.</summary>
public readonly record struct LineAddress(uint Ip, ushort Port)
{
    /// <summary>A room is opened on the first of these that is free, so that a search need not look further.</summary>
    public const int FIRST_PORT = 24680, PORTS = 8;

    public bool IsNone => Ip == 0;

    public static LineAddress From(IPEndPoint point)
    {
        var bytes = point.Address.MapToIPv4().GetAddressBytes();
        return new((uint)(bytes[0] << 24 | bytes[1] << 16 | bytes[2] << 8 | bytes[3]), (ushort)point.Port);
    }

    public IPEndPoint ToEndPoint() => new(new IPAddress([(byte)(Ip >> 24), (byte)(Ip >> 16), (byte)(Ip >> 8), (byte)Ip]), Port);
    public override string ToString() => ToEndPoint().ToString();
}

/// <summary>
/// Carries messages between up to four machines. Guests are connected to the host alone: what they say to everybody it passes on at once,
/// even while its game stands still.
/// </summary>
public interface ILine : IDisposable
{
    /// <summary>Instead of a seat: all others; and the host, as its guests see it.</summary>
    const int EVERYBODY = 255, HOST = 254;

    /// <summary>Milliseconds. They go on while the game stands still.</summary>
    double Now { get; }

    /// <summary>Known to this machine alone, and another one in every start.</summary>
    ReadOnlyMemory<byte> Secret { get; }

    /// <summary>
    /// Where friends in the same network find this machine, none without a network; and where others do, none when no router lets them in.
    /// Both may change.
    /// </summary>
    LineAddress Inside { get; }
    LineAddress Outside { get; }

    /// <summary>Also by another adapter than the one of <see cref="Inside"/>.</summary>
    bool IsOwn(LineAddress address);

    /// <summary>In one of this machine's own networks, where no router keeps strangers out.</summary>
    bool IsNear(LineAddress address);

    /// <summary>
    /// After a line was broken a friend sees this machine there. Its router is asked anew: it may be another one, or have forgotten the port.
    /// </summary>
    void SeenAt(LineAddress address);

    /// <summary>Begins to listen; false when this machine has no port to spare.</summary>
    bool Open(bool isForHost);

    /// <summary>Asks the router to let friends from elsewhere in, until the line is closed.</summary>
    void OpenToOutside();

    /// <summary>To somebody who is not connected, or to everybody near by.</summary>
    void Ask(LineAddress to, ReadOnlySpan<byte> question);

    /// <summary>Asks a host to be let in. The answer is a call of <see cref="ILineListener.Came"/> or <see cref="ILineListener.Went"/>.</summary>
    void Knock(LineAddress host, ReadOnlySpan<byte> ticket);

    /// <summary>A guest reaches the host, or everybody; the host reaches single guests, too.</summary>
    void Send(int to, ReadOnlySpan<byte> message, bool isReliable);

    /// <summary>Ends one connection, and says why; all of them for <see cref="EVERYBODY"/>.</summary>
    void Drop(int seat, int reason);

    /// <summary>Tells all that has happened since the last call.</summary>
    void Poll(ILineListener listener);
}

public interface ILineListener
{
    /// <summary>Somebody who is not connected says something.</summary>
    void Asked(LineAddress from, ReadOnlySpan<byte> question);
    /// <summary>The seat of whoever may come in, or the reason why not, below 0.</summary>
    int Knocked(LineAddress from, ReadOnlySpan<byte> ticket);
    void Came(int seat);
    /// <summary>With the reason that the other side gave, or 0 when the line just broke.</summary>
    void Went(int seat, int reason);
    /// <summary>What the host says comes from <see cref="ILine.HOST"/>; what it only passes on, from the seat of whoever said it.</summary>
    void Heard(int seat, ReadOnlySpan<byte> message);
}
