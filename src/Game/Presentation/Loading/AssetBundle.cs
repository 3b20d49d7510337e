using System.Security.Cryptography;
using System.Text;

namespace Qvx.Game;

/// <summary>
/// A file of assets, read whole. Each has a name, bytes, and a kind that says which reader makes an object of them.
/// An asset is made once and then shared. A sum over the file tells damage before anything is made of it.
/// </summary>
public sealed class AssetBundle
{
    const uint MAGIC = 0x42585651;
    public const int VERSION = 2;

    sealed class Entry(string kind, byte[] data)
    {
        public readonly string Kind = kind;
        public byte[]? Data = data;
        public object? Asset;
    }

    readonly Dictionary<string, Entry> entries = [];

    /// <summary>Where it was loaded from.</summary>
    public string name = "";
    public IReadOnlyCollection<string> names => entries.Keys;
    public bool Contains(string name) => entries.ContainsKey(name);
    public void Add(string name, string kind, byte[] data) => entries.Add(name, new Entry(kind, data));

    /// <summary>Null when the bundle lacks it. May run on any thread.</summary>
    public object? Load(string name)
    {
        if (!entries.TryGetValue(name, out var entry)) return null;
        lock (entry)
        {
            if (entry.Asset == null && entry.Data != null)
            {
                entry.Asset = AssetReaders.read(entry.Kind, entry.Data);
                // notes are small, and what is played of them may be forgotten
                if (entry.Kind != ScoreFile.KIND) entry.Data = null;
            }
            return entry.Asset;
        }
    }

    /// <summary>Of music and sounds: whoever asks again gets a new one. Whoever plays the old one keeps it.</summary>
    public void Forget(string name)
    {
        if (!entries.TryGetValue(name, out var entry)) return;
        lock (entry)
            if (entry.Data != null) entry.Asset = null;
    }

    /// <summary>The bytes of an asset of a kind, as long as nobody has loaded it.</summary>
    public byte[] rawOf(string kind, string? name = null) =>
        entries.First(entry => entry.Value.Kind == kind && (name == null || entry.Key == name)).Value.Data!;

    internal void destroyAssets()
    {
        foreach (var entry in entries.Values) (entry.Asset as IDisposable)?.Dispose();
    }

    public static AssetBundle Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        if (reader.ReadUInt32() != MAGIC || reader.ReadInt32() != VERSION) throw new InvalidDataException("not a bundle of this version");
        var sum = reader.ReadBytes(SHA256.HashSizeInBytes);
        if (!sum.AsSpan().SequenceEqual(SHA256.HashData(bytes.AsSpan((int)reader.BaseStream.Position)))) throw new InvalidDataException("damaged");
        var bundle = new AssetBundle();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var name = reader.ReadString();
            var kind = reader.ReadString();
            bundle.Add(name, kind, reader.ReadBytes(reader.ReadCount()));
        }
        return bundle;
    }

    /// <summary>Of all assets of a kind. Only while nothing of the bundle was loaded.</summary>
    public byte[] SumOf(string kind)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var (name, entry) in entries)
        {
            if (entry.Kind != kind) continue;
            sum.AppendData(Encoding.UTF8.GetBytes(name));
            sum.AppendData(entry.Data!);
        }
        return sum.GetHashAndReset();
    }

    /// <summary>Whether that makes another file: one with the same bytes stays as it is. Only for bundles of which nothing was loaded yet.</summary>
    public bool Write(string file)
    {
        var content = new MemoryStream();
        using (var writer = new BinaryWriter(content, Encoding.UTF8))
        {
            writer.Write(entries.Count);
            foreach (var (name, entry) in entries)
            {
                writer.Write(name);
                writer.Write(entry.Kind);
                writer.Write(entry.Data!.Length);
                writer.Write(entry.Data);
            }
        }
        var bytes = content.ToArray();
        byte[] whole = [.. BitConverter.GetBytes(MAGIC), .. BitConverter.GetBytes(VERSION), .. SHA256.HashData(bytes), .. bytes];
        if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(whole)) return false;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file + ".new", whole);
        File.Move(file + ".new", file, true);
        return true;
    }
}
