namespace Qvx.Game;

public enum Deed : byte
{
    /// <summary>Is in play again, or for the first time.</summary>
    Returns,
    /// <summary>Some friend has been there; who it was the friend tells.</summary>
    IsSaved,
    Dies, DriftsAway, Rescues,
    /// <summary>A checkpoint lies behind all, and then also who of this machine was beyond its line.</summary>
    Passes, Leads,
}

/// <summary>Milliseconds since the story began, which player of its machine, and what else belongs to the deed: a friend's machine, or a checkpoint.</summary>
public readonly record struct Happening(int Time, Deed Deed, byte Player, ulong About, byte Detail);

/// <summary>
/// What the players of one machine did in a song, by the clock of the room. Who was first, or left alone, only all machines together know:
/// each tells its story when the song is over, and all judge alike.
/// </summary>
public sealed class SongStory
{
    /// <summary>Bytes: all fits into one message, also when three careless friends sit at one machine. For checkpoints there is always room.</summary>
    const int ROOM = 2700, SHORT = 6, LONG = 15;
    const int MOST = 500;
    const int LONGEST = 3_600_000;

    readonly List<Happening> happenings = [];
    double began;
    int size;

    static int sizeOf(Deed deed) => deed < Deed.Rescues ? SHORT : LONG;

    public IEnumerable<(double Time, Happening What)> all => happenings.Select(happening => (began + happening.Time, happening));

    public void add(double time, Deed deed, int player, ulong about = 0, int detail = 0)
    {
        if (happenings.Count == 0) began = time;
        if (happenings.Count == MOST || size > ROOM && deed < Deed.Passes) return;
        size += sizeOf(deed);
        happenings.Add(new(Math.Clamp((int)(time - began), 0, LONGEST), deed, (byte)player, about, (byte)detail));
    }

    public void write(PacketWriter writer)
    {
        writer.writeDouble(began);
        writer.writeInt32(happenings.Count);
        foreach (var happening in happenings)
        {
            writer.writeInt32(happening.Time);
            writer.writeByte((int)happening.Deed);
            writer.writeByte(happening.Player);
            if (sizeOf(happening.Deed) == SHORT) continue;
            writer.writeUInt64(happening.About);
            writer.writeByte(happening.Detail);
        }
    }

    public void read(PacketReader reader)
    {
        began = reader.readTime();
        happenings.Clear();
        for (var left = reader.readCount(SHORT, MOST); left > 0; left--)
        {
            var happening = new Happening(reader.readInt32(0, LONGEST), (Deed)reader.readByte(), reader.readByte(), 0, 0);
            if (sizeOf(happening.Deed) == LONG) happening = happening with { About = reader.readUInt64(), Detail = reader.readByte() };
            if (happening.Deed > Deed.Leads || happening.Player >= ModelPlayerEnum.getPlayerMaxPerGame()) reader.fail();
            happenings.Add(happening);
        }
    }
}
