namespace Qvx.Game;

// When songs begin, by the clock of the circle. The host says it, and again to whoever comes later.
public sealed partial class RoomCircle
{
    const double HEAD_START = 300;

    ushort startOf, placeOf;
    double startAt, zeroAt;

    /// <summary>All have loaded, or waited long enough.</summary>
    public void agreeOnStart(ModelStoryCheckpoint level)
    {
        (startOf, startAt) = (level.nId, now + HEAD_START);
        tellSong(ILine.EVERYBODY);
    }

    /// <summary>Null until the host has named a moment.</summary>
    public double? getStart(ModelStoryCheckpoint level) => startOf == level.nId && startOf != 0 ? startAt : null;

    /// <summary>A new vote: what was agreed on is over.</summary>
    public void forgetStart()
    {
        (startOf, placeOf) = (0, 0);
        if (isHost) tellSong(ILine.EVERYBODY);
    }

    /// <summary>It is being wound back; the host says anew where it goes on.</summary>
    public void forgetPlace()
    {
        placeOf = 0;
        tellSong(ILine.EVERYBODY);
    }

    /// <summary>The host's music is there now, in milliseconds.</summary>
    public void placeSong(ModelStoryCheckpoint level, double position)
    {
        (placeOf, zeroAt) = (level.nId, now - position);
        tellSong(ILine.EVERYBODY);
    }

    /// <summary>Where the music should be; null while nobody knows.</summary>
    public double? getPlace(ModelStoryCheckpoint level) => placeOf == level.nId && placeOf != 0 ? now - zeroAt : null;

    void tellSong(int to)
    {
        if (!isHost) return;
        begin(Kind.SongStarts).writeUInt16(startOf);
        writer.writeDouble(startAt);
        line.Send(to, writer.written, true);
        begin(Kind.SongPlace).writeUInt16(placeOf);
        writer.writeDouble(zeroAt);
        line.Send(to, writer.written, true);
    }
}
