namespace Qvx.Game;

/// <summary>How well the players of this machine did in a run that friends go on with: whoever closes the game and comes back still has it.</summary>
public sealed class FinishedSongs
{
    /// <summary>Each run of a room has another seed.</summary>
    int run;
    readonly List<(ushort Song, byte[] Ranks)> songs = [];

    static IEnumerable<MetaBeatPointsResultPlayer> ownIn(MetaBeatPointsResultForOneLevel level) =>
        level.listAll.Where(row => !row.isNull() && !row.modelPlayerRewardType.isOnline());

    public void add(int seed, ModelStoryCheckpoint song, MetaBeatPointsResultForOneLevel level)
    {
        if (run != seed) songs.Clear();
        run = seed;
        songs.RemoveAll(finished => finished.Song == song.nId);
        songs.Add((song.nId, [.. ownIn(level).Select(row => row.getRankByte())]));
    }

    /// <summary>What it brought was counted when it was won.</summary>
    public void bringBack(int seed, ModelStoryCheckpoint song, MetaBeatPointsResultForOneLevel level)
    {
        if (run != seed || songs.Find(finished => finished.Song == song.nId).Ranks is not { } ranks) return;
        level.hasAppliedToProgress = true;
        foreach (var (row, rank) in ownIn(level).Zip(ranks))
        {
            row.clearRibbons();
            row.setRankAndDifficulty(ModelRankEnum.getFromNId(rank), level.modelGameDiff);
            row.addRibbon(row.metaRibbonRank);
        }
    }

    public void write(PacketWriter writer)
    {
        writer.writeInt32(run);
        writer.writeByte(songs.Count);
        foreach (var (song, ranks) in songs)
        {
            writer.writeUInt16(song);
            writer.writeByte(ranks.Length);
            writer.writeBytes(ranks);
        }
    }

    public void read(PacketReader reader)
    {
        run = reader.readInt32();
        for (var left = reader.readByte(); left > 0 && !reader.isBroken; left--)
            songs.Add((reader.readUInt16(), reader.readBytes(reader.readByte()).ToArray()));
    }
}
