/*
 * Packs a score into a deflated byte array and back. Write and Read wrap the private write and
 * read, which walk the same fields in the same order: strings and counts through the binary
 * writer, everything else as raw struct rows with a count in front. A layout number at the start
 * rejects data whose struct sizes differ, and Read also bounds the unpacked size and the playing
 * time.
 */
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>Scores as bytes: some kilobytes a song, because the samples are made when it loads.</summary>
public static class ScoreFile
{
    /// <summary>The kind of these assets in a bundle.</summary>
    public const string KIND = "score";

    /// <summary>No song comes near these; a damaged one may claim anything.</summary>
    const int LARGEST = 32_000_000, LONGEST_MS = 30 * 60_000;

    /// <summary>Rows are stored as they lie in memory, so their sizes tell a file of another version apart.</summary>
    static readonly int VERSION = layout();

    public static byte[] Write(Score score)
    {
        var bytes = new MemoryStream();
        // The writer must be closed before ToArray, since deflate holds back its last bytes until
        // then; a closed MemoryStream still hands out its content.
        using (var file = new BinaryWriter(new DeflateStream(bytes, CompressionLevel.Optimal))) write(file, score);
        return bytes.ToArray();
    }

    public static Score Read(byte[] bytes)
    {
        using var file = new BinaryReader(unpack(bytes));
        var score = read(file);
        // The range test also fails for NaN and infinity, which a tempo of 0 produces, so such a
        // score is refused too.
        return score.LengthMs is >= 0 and <= LONGEST_MS ? score : throw new InvalidDataException($"A score of {score.LengthMs} ms");
    }

    static MemoryStream unpack(byte[] bytes)
    {
        using var packed = new DeflateStream(new MemoryStream(bytes), CompressionMode.Decompress);
        var plain = new MemoryStream();
        var part = new byte[1 << 16];
        for (int size; (size = packed.Read(part)) > 0;)
        {
            plain.Write(part, 0, size);
            // Checked after each piece of at most 64 KB, so memory stays bounded however far a
            // small input expands.
            if (plain.Length > LARGEST) throw new InvalidDataException("A score without end");
        }
        plain.Position = 0;
        return plain;
    }

    static void write(BinaryWriter file, Score score)
    {
        file.Write(VERSION);
        file.Write(score.Name);
        // Single structs go through rows as well and carry a count of 1, which is why read takes
        // element 0.
        rows(file, [new Head(score.Bpm, score.BeatsPerBar, score.OffsetMs, score.Swing, score.SwingBeats, score.Loops ? 1 : 0, score.TailMs, score.Room)]);
        file.Write(score.Sections.Length);
        foreach (var section in score.Sections)
        {
            file.Write(section.Name);
            rows(file, [new Place(section.Kind, section.FirstBar, section.Bars, section.Energy)]);
        }
        file.Write(score.Tracks.Length);
        foreach (var track in score.Tracks)
        {
            file.Write(track.Name);
            file.Write((byte)track.Role);
            rows(file, [new Body(track.Patch.Gain, track.Patch.Glide, track.Patch.Chorus, track.Patch.LowCut)]);
            rows(file, track.Patch.Layers);
            rows(file, track.Notes);
            rows(file, track.Rides);
            rows(file, [track.Mix]);
        }
    }

    static Score read(BinaryReader file)
    {
        if (file.ReadInt32() != VERSION) throw new InvalidDataException("This score was written by another version of the game");
        var name = file.ReadString();
        var head = rows<Head>(file)[0];
        var sections = new Section[file.ReadCount()];
        for (var i = 0; i < sections.Length; i++)
        {
            var title = file.ReadString();
            var place = rows<Place>(file)[0];
            sections[i] = new Section(title, place.Kind, place.FirstBar, place.Bars, place.Energy);
        }
        var tracks = new Track[file.ReadCount()];
        for (var i = 0; i < tracks.Length; i++)
        {
            var title = file.ReadString();
            var role = (Role)file.ReadByte();
            var body = rows<Body>(file)[0];
            var patch = new Patch(rows<Layer>(file)) { Gain = body.Gain, Glide = body.Glide, Chorus = body.Chorus, LowCut = body.LowCut };
            // Initializers run in the order they are written, and that order is the file's: notes,
            // rides, mix. Rearranging them would read the wrong bytes.
            tracks[i] = new Track(title, role, patch) { Notes = rows<Note>(file), Rides = rows<Ride>(file), Mix = rows<Mix>(file)[0] };
        }
        return new Score
        {
            Name = name, Bpm = head.Bpm, BeatsPerBar = head.BeatsPerBar, OffsetMs = head.OffsetMs, Swing = head.Swing, SwingBeats = head.SwingBeats,
            Loops = head.Loops != 0, TailMs = head.TailMs, Room = head.Room, Sections = sections, Tracks = tracks,
        };
    }

    /// <summary>
    /// Score, Patch and Section hold references and cannot be copied as bytes, so these structs
    /// carry their plain values. Loops travels as an int, and anything but 0 reads as true.
    /// </summary>
    readonly record struct Head(float Bpm, int BeatsPerBar, float OffsetMs, float Swing, float SwingBeats, int Loops, float TailMs, Room Room);
    readonly record struct Body(float Gain, float Glide, float Chorus, float LowCut);
    readonly record struct Place(SectionKind Kind, int FirstBar, int Bars, float Energy);

    /// <summary>
    /// The factors give each size its own decimal digits. Layer has 132 bytes and adds 13200; one
    /// more float makes that 13600, and older files no longer match. Room counts through Head.
    /// </summary>
    static int layout() =>
        Unsafe.SizeOf<Head>() + 100 * Unsafe.SizeOf<Layer>() + 100_000 * Unsafe.SizeOf<Mix>() + 10_000_000 * Unsafe.SizeOf<Ride>();

    static void rows<T>(BinaryWriter file, ReadOnlySpan<T> list) where T : unmanaged
    {
        file.Write(list.Length);
        // Writes the bytes with no length of their own; the row count before them is all the
        // reader has to go by.
        file.Write(MemoryMarshal.AsBytes(list));
    }

    static T[] rows<T>(BinaryReader file) where T : unmanaged
    {
        var list = new T[file.ReadCount(Unsafe.SizeOf<T>())];
        // Reads past the BinaryReader straight into the array, which works because the reader does
        // not buffer ahead. Data that ends too soon throws instead of leaving rows half filled.
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(list.AsSpan()));
        return list;
    }
}
