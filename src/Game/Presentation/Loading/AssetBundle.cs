using System.Text;

namespace Qvx.Game;

/// <summary>
/// A file of assets, read whole. Each has a name, bytes, and a kind that says which reader makes an object of them.
/// An asset is made once and then shared.
/// </summary>
public sealed class AssetBundle
{
    const uint MAGIC = 0x42585651;
    const int VERSION = 1;

    sealed class Entry(string kind, byte[] data)
    {
        public readonly string Kind = kind;
        public byte[]? Data = data;
        public object? Asset;
    }

    readonly Dictionary<string, Entry> entries = [];

    public IReadOnlyCollection<string> names => entries.Keys;
    public bool Contains(string name) => entries.ContainsKey(name);
    public void Add(string name, string kind, byte[] data) => entries.Add(name, new Entry(kind, data));
    public void Replace(string name, string kind, byte[] data) => entries[name] = new Entry(kind, data);

    /// <summary>Null when the bundle lacks it. May run on any thread.</summary>
    public object? Load(string name)
    {
        if (!entries.TryGetValue(name, out var entry)) return null;
        lock (entry)
        {
            if (entry.Data != null)
            {
                entry.Asset = AssetReaders.read(entry.Kind, entry.Data);
                entry.Data = null;
            }
            return entry.Asset;
        }
    }

    internal void destroyAssets()
    {
        foreach (var entry in entries.Values) (entry.Asset as IDisposable)?.Dispose();
    }

    public static AssetBundle Read(string file)
    {
        using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(file)), Encoding.UTF8);
        if (reader.ReadUInt32() != MAGIC || reader.ReadInt32() != VERSION) throw new InvalidDataException("not a bundle of this version");
        var bundle = new AssetBundle();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var name = reader.ReadString();
            var kind = reader.ReadString();
            var size = reader.ReadInt32();
            var data = reader.ReadBytes(size);
            if (data.Length != size) throw new EndOfStreamException();
            bundle.Add(name, kind, data);
        }
        return bundle;
    }

    /// <summary>Only for bundles of which nothing was loaded yet.</summary>
    public void Write(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (var writer = new BinaryWriter(File.Create(file + ".new"), Encoding.UTF8))
        {
            writer.Write(MAGIC);
            writer.Write(VERSION);
            writer.Write(entries.Count);
            foreach (var (name, entry) in entries)
            {
                writer.Write(name);
                writer.Write(entry.Kind);
                writer.Write(entry.Data!.Length);
                writer.Write(entry.Data);
            }
        }
        File.Move(file + ".new", file, true);
    }
}
