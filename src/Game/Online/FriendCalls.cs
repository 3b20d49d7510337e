namespace Qvx.Game;

/// <summary>
/// How friends find each other again. Anybody near by can say that he is this room, so nobody goes anywhere for that: a friend signs all that he says,
/// for whoever has called, and for the address that was called.
/// </summary>
sealed class FriendCalls(RoomCircle circle, ILine line, HostDoor door, Passport passport)
{
    public const uint CALL = 0x2A585651, ANSWER = 0x2B585651;
    /// <summary>A call is as long as its answer: nobody can be flooded through a friend.</summary>
    const int LENGTH = 160;

    readonly PacketReader reader = new();
    readonly PacketWriter writer = new();
    /// <summary>A signature takes long to judge.</summary>
    readonly AddressTally judged = new(most: 20, windowMs: 1000);
    /// <summary>A count of its own: what somebody says of an address must not use up what its owner may ask here.</summary>
    readonly AddressTally tried = new(most: 20, windowMs: 1000);

    public void call(CircleMember friend)
    {
        call(friend.inside);
        if (friend.outside != friend.inside) call(friend.outside);
    }

    public void call(LineAddress at, bool isBack = false)
    {
        if (at.IsNone) return;
        writer.clear().writeInt32((int)CALL);
        writer.writeUInt64(circle.room.id);
        CircleMember.writeAddress(writer, at);
        writer.writeUInt64(door.numberFor(at));
        writer.writeBool(isBack);
        while (writer.length < LENGTH) writer.writeByte(0);
        line.Ask(at, writer.written);
    }

    public void hearCall(LineAddress from, ReadOnlySpan<byte> call)
    {
        reader.open(call[sizeof(uint)..]);
        var id = reader.readUInt64();
        var (at, number, isBack) = (CircleMember.readAddress(reader), reader.readUInt64(), reader.readBool());
        if (reader.isBroken || call.Length < LENGTH || id != circle.room.id || !door.mayAnswer(from)) return;
        if (!circle.isLooking) answer(from, at, number, isBack);
        // perhaps it is the one who is looked for, and his router lets in nobody but those whom he has called
        else if (!isBack) this.call(from, isBack: true);
    }

    /// <summary>Perhaps only one of them can call.</summary>
    public void answerBack(FriendAnswer heard)
    {
        if (!heard.IsBack) answer(heard.From, heard.SeenAt, heard.Number, isBack: true);
    }

    /// <summary>Somebody may be there; nobody is called more often than he could use.</summary>
    public void tryAt(LineAddress at)
    {
        if (at.IsNone || line.IsOwn(at) || tried.isFull(at, line.Now)) return;
        tried.add(at);
        call(at, isBack: true);
    }

    void answer(LineAddress to, LineAddress at, ulong number, bool isBack)
    {
        if (!door.isThisDoor(at)) return;
        writer.clear().writeInt32((int)ANSWER);
        writer.writeUInt64(number);
        writer.writeUInt64(door.numberFor(to));
        CircleMember.writeAddress(writer, to);
        writer.writeUInt64(circle.host!.id);
        writer.writeUInt16(circle.part.Run);
        writer.writeBool(circle.part.HasCompany);
        writer.writeBool(isBack);
        CircleMember.writeAddress(writer, circle.host.inside);
        CircleMember.writeAddress(writer, circle.host.outside);
        var words = wordsFor(writer.written, number, at);
        writer.writeBytes(passport.publicKey);
        writer.writeBytes(passport.sign(words));
        line.Ask(to, writer.written);
    }

    byte[] wordsFor(ReadOnlySpan<byte> said, ulong number, LineAddress at) => [.. said, .. circle.room.wordsFor(number, at)];

    /// <summary>Null when nobody has called there, or when it is no friend, or somebody else who speaks for him.</summary>
    public FriendAnswer? readAnswer(LineAddress from, ReadOnlySpan<byte> answer)
    {
        reader.open(answer[sizeof(uint)..]);
        var isCalled = reader.readUInt64() == door.numberFor(from);
        var heard = new FriendAnswer
        {
            From = from, Number = reader.readUInt64(), SeenAt = CircleMember.readAddress(reader), Host = reader.readUInt64(),
            Run = reader.readUInt16(), HasCompany = reader.readBool(), IsBack = reader.readBool(),
            Inside = CircleMember.readAddress(reader), Outside = CircleMember.readAddress(reader),
        };
        var (key, signature) = (reader.readBytes(Passport.KEY).ToArray(), reader.readBytes(Passport.SIGNATURE).ToArray());
        if (reader.isBroken || circle.findAnywhere(Passport.idOf(key)) is not { } friend || friend == circle.me) return null;
        if (!isCalled)
        {
            // a router may let out by another port than the one that was called; a stranger would learn the room's id
            if (!heard.IsBack && (from.Ip == friend.inside.Ip || from.Ip == friend.outside.Ip)) tryAt(from);
            return null;
        }
        if (judged.isFull(from, line.Now)) return null;
        judged.add(from);
        var said = answer[..^(Passport.KEY + Passport.SIGNATURE)];
        return Passport.isSigned(wordsFor(said, door.numberFor(from), from), key, signature) ? heard with { Friend = friend } : null;
    }
}

/// <summary>What a friend says of himself.</summary>
readonly record struct FriendAnswer
{
    public CircleMember Friend { get; init; }
    /// <summary>Himself, or whose guest he is.</summary>
    public ulong Host { get; init; }
    public int Run { get; init; }
    public bool HasCompany { get; init; }
    /// <summary>To an answer, or to somebody who has been called himself: it goes no further.</summary>
    public bool IsBack { get; init; }
    /// <summary>Where that host can be found.</summary>
    public LineAddress Inside { get; init; }
    public LineAddress Outside { get; init; }
    /// <summary>Where he has spoken from, and where he sees this machine.</summary>
    public LineAddress From { get; init; }
    public LineAddress SeenAt { get; init; }
    /// <summary>For whoever answers him, or comes to his door.</summary>
    public ulong Number { get; init; }

    public bool IsHost => Host == Friend.id;
}
