/*
 * Turns a song into bytes and back. The layout is a version byte, three header texts, the table of
 * shared texts, then the entries, which point into that table. Each write method has a read
 * counterpart that must take the same fields in the same order, since nothing in the data marks
 * where a field begins.
 */
using System.Text;

namespace Qvx.Game;

/// <summary>
/// The stored form of a song: its entries in order, each with the catalogue places of its type and parameters.
/// Texts are kept once and named by their number; values keep what was computed from them, so loading parses nothing.
/// </summary>
public static class SongFile
{
    /// <summary>The kind of these assets in a bundle.</summary>
    public const string KIND = "song";

    /// <summary>
    /// Has to change with any change of the layout, because read refuses other numbers before it
    /// looks at the rest.
    /// </summary>
    const byte VERSION = 1;

    [Flags]
    enum Value : byte { None = 0, IsReady = 1, IsTrue = 2, HasNumber = 4 }

    public static byte[] write(MetaSong song)
    {
        var texts = new Dictionary<string, int>();
        // Entries go to a buffer of their own because writing them fills the text table, which has
        // to stand before them in the file.
        var entries = new MemoryStream();
        using (var writer = new BinaryWriter(entries))
            foreach (var entry in song.allSpawnsInOrder!)
                writeEntry(writer, entry, texts);

        var file = new MemoryStream();
        using (var writer = new BinaryWriter(file, Encoding.UTF8))
        {
            writer.Write(VERSION);
            writer.Write(song.songName);
            writer.Write(song.artistName);
            writer.Write(song.linkToArtistWeb);
            writer.Write7BitEncodedInt(texts.Count);
            // A text's number is its place here, so the keys must come out in the order in which
            // writeText added them.
            foreach (var text in texts.Keys) writer.Write(text);
            writer.Write7BitEncodedInt(song.allSpawnsInOrder.Count);
            writer.Write(entries.ToArray());
        }
        return file.ToArray();
    }

    static void writeEntry(BinaryWriter writer, MetaSpawn entry, Dictionary<string, int> texts)
    {
        // Shifted by one so that -1, no catalogue place, is stored as 0 and not as a negative
        // number, which would take five bytes. Place 4 is stored as 5.
        writer.Write7BitEncodedInt(entry.modelSpawnIndex + 1);
        writer.Write7BitEncodedInt(entry.randomOffset);
        writer.Write7BitEncodedInt(entry.metaParams.metaParams.Count);
        foreach (var parameter in entry.metaParams.metaParams)
        {
            writer.Write7BitEncodedInt(parameter.keyAsInt + 1);
            // A parameter without a catalogue place is known by its key alone, so the key follows
            // the 0.
            if (parameter.keyAsInt == -1) writeText(writer, parameter.key, texts);
            // The reader picks its branch by the object that createMeta returns for the index, so
            // a parameter has to be of the same kind here as there.
            switch (parameter)
            {
                case MetaSpawnTimeline timeline:
                    writeValue(writer, timeline.timeInMs, texts);
                    writeValue(writer, timeline.warningTime, texts);
                    writeValue(writer, timeline.outroTime, texts);
                    writeText(writer, timeline.name, texts);
                    // Stored in one signed byte, so the id has to stay within -128 to 127.
                    writer.Write((sbyte)timeline.modelUniqueId);
                    break;
                case MetaSpawnParamPosition position:
                    writeValue(writer, position.xRelativeToScreen, texts);
                    writeValue(writer, position.yRelativeToScreen, texts);
                    writer.Write(position.xRandomMargin);
                    writer.Write(position.yRandomMargin);
                    writer.Write(position.xUsed);
                    writer.Write(position.yUsed);
                    break;
                default:
                    writeValue(writer, parameter.metaValue, texts);
                    break;
            }
        }
    }

    static void writeValue(BinaryWriter writer, MetaValue value, Dictionary<string, int> texts)
    {
        // The number is written when it is not zero. Ready, true and 2.5 give flags 7, the text
        // number and four bytes; ready, true and 0 give flags 3 and no number.
        var flags = (value.canBeBaked ? Value.IsReady : 0) | (value.bakedBool ? Value.IsTrue : 0) | (value.bakedNumber != 0 ? Value.HasNumber : 0);
        writer.Write((byte)flags);
        writeText(writer, value.value, texts);
        if (flags.HasFlag(Value.HasNumber)) writer.Write(value.bakedNumber);
    }

    static void writeText(BinaryWriter writer, string text, Dictionary<string, int> texts)
    {
        // The count before adding becomes the number: "all", "0", "all" are written as 0, 1, 0.
        if (!texts.TryGetValue(text, out var number)) texts.Add(text, number = texts.Count);
        writer.Write7BitEncodedInt(number);
    }

    /// <summary>The level that binds the song turns the places into rows.</summary>
    public static MetaSong read(byte[] data)
    {
        using var reader = new BinaryReader(new MemoryStream(data), Encoding.UTF8);
        if (reader.ReadByte() != VERSION) throw new InvalidDataException("not a song of this version");
        // The initializers run in the order written, which has to be the order of the header in
        // the file.
        var song = new MetaSong([]) { songName = reader.ReadString(), artistName = reader.ReadString(), linkToArtistWeb = reader.ReadString() };
        var texts = new string[count(reader)];
        for (var i = 0; i < texts.Length; i++) texts[i] = reader.ReadString();
        var entries = count(reader);
        for (var i = 0; i < entries; i++)
        {
            var entry = readEntry(reader, texts);
            // The id is not stored; it is the entry's place in the song.
            entry.idInSong = i;
            song.allSpawnsInOrder!.Add(entry);
        }
        return song;
    }

    /// <summary>
    /// Sizes pass through Fit before they allocate an array or list or drive a loop.
    /// </summary>
    static int count(BinaryReader reader) => reader.Fit(reader.Read7BitEncodedInt());

    static MetaSpawn readEntry(BinaryReader reader, string[] texts)
    {
        var type = reader.Read7BitEncodedInt() - 1;
        var randomOffset = reader.Read7BitEncodedInt();
        var size = count(reader);
        var parameters = new List<MetaParam>(size);
        for (var i = 0; i < size; i++) parameters.Add(readParam(reader, texts));
        return new MetaSpawn(type, new MetaSpawnParamGroup(type, parameters)) { randomOffset = randomOffset };
    }

    static MetaParam readParam(BinaryReader reader, string[] texts)
    {
        var index = reader.Read7BitEncodedInt() - 1;
        // The empty value of a parameter without a place is a filler that readValue replaces
        // below.
        var parameter = index == -1 ? new MetaParam(readText(reader, texts), "") : ModelParamEnum.getFromIndex(index).createMeta()!;
        switch (parameter)
        {
            case MetaSpawnTimeline timeline:
                readValue(reader, timeline.timeInMs, texts);
                readValue(reader, timeline.warningTime, texts);
                readValue(reader, timeline.outroTime, texts);
                timeline.name = readText(reader, texts);
                timeline.modelUniqueId = reader.ReadSByte();
                break;
            case MetaSpawnParamPosition position:
                readValue(reader, position.xRelativeToScreen, texts);
                readValue(reader, position.yRelativeToScreen, texts);
                position.xRandomMargin = reader.ReadSingle();
                position.yRandomMargin = reader.ReadSingle();
                position.xUsed = reader.ReadBoolean();
                position.yUsed = reader.ReadBoolean();
                break;
            default:
                readValue(reader, parameter.metaValue, texts);
                break;
        }
        return parameter;
    }

    static void readValue(BinaryReader reader, MetaValue value, string[] texts)
    {
        var flags = (Value)reader.ReadByte();
        value.value = readText(reader, texts);
        value.canBeBaked = flags.HasFlag(Value.IsReady);
        value.bakedBool = flags.HasFlag(Value.IsTrue);
        // Sets zero when no number was stored, so that no default from createMeta stays behind.
        value.bakedNumber = flags.HasFlag(Value.HasNumber) ? reader.ReadSingle() : 0;
    }

    static string readText(BinaryReader reader, string[] texts) => texts[reader.Read7BitEncodedInt()];
}
