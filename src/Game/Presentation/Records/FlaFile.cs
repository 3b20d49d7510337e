/*
 * Turns a document into bytes and back, for drawn clips with their tracks and keys. The bytes
 * carry no field names or offsets, so write and read must visit the same values in the same order
 * and width, from the document down through clip, track and key. Pictures are handed to
 * PictureFile, which uses many from here for its own lists. Lists are stored as a count followed
 * by their items. Placed records keep a class id and the document instead of a symbol, so a track
 * may refer to a symbol that is read later.
 */
using System.Text;

namespace Qvx.Game;

/// <summary>A document as bytes.</summary>
public static class FlaFile
{
    public const string KIND = "fla";
    /// <summary>
    /// Change this with the byte layout: read compares it first and refuses data that bears another
    /// number, as nothing later would notice shifted fields.
    /// </summary>
    const int VERSION = 1;

    public static byte[] write(ModelFlaAsset document)
    {
        using var stream = new MemoryStream();
        // The writer is closed before the bytes are taken, so whatever it still holds is flushed;
        // ToArray also works on a closed MemoryStream.
        using (var file = new BinaryWriter(stream, Encoding.UTF8))
        {
            file.Write(VERSION);
            file.Write(document.docName);
            file.Write(document.pictures.Length);
            foreach (var picture in document.pictures) PictureFile.write(file, picture);
            file.Write(document.allSymbols.Length);
            // Every symbol must be a DrawnClip; another kind of MetaMovieClip makes the cast
            // throw.
            foreach (var symbol in document.allSymbols) write(file, (DrawnClip)symbol);
        }
        return stream.ToArray();
    }

    public static ModelFlaAsset read(byte[] data)
    {
        using var file = new BinaryReader(new MemoryStream(data), Encoding.UTF8);
        if (file.ReadInt32() != VERSION) throw new InvalidDataException("a document of another version");
        var document = new ModelFlaAsset { docName = file.ReadString() };
        document.pictures = many(file, PictureFile.read);
        document.allSymbols = new MetaMovieClip[file.ReadCount()];
        for (var i = 0; i < document.allSymbols.Length; i++)
        {
            var symbol = document.allSymbols[i] = readClip(file, document);
            (symbol.theClassId, symbol.modelFlaAsset) = (i, document);
        }
        return document;
    }

    /// <summary>
    /// Runs the reader once per item, in order, so the callback must consume exactly the bytes of
    /// one item. A count of zero gives an empty array.
    /// </summary>
    internal static T[] many<T>(BinaryReader file, Func<BinaryReader, T> read)
    {
        var list = new T[file.ReadCount()];
        for (var i = 0; i < list.Length; i++) list[i] = read(file);
        return list;
    }

    static void write(BinaryWriter file, DrawnClip clip)
    {
        file.Write(clip.theClassName);
        file.Write(clip.isButton);
        file.Write(clip.numFrames);
        file.Write(clip.frameLabels.Count);
        // Name and frame number come from two parallel lists and are stored as pairs, so
        // frameLabelsId needs at least as many entries as frameLabels.
        for (var i = 0; i < clip.frameLabels.Count; i++)
        {
            file.Write(clip.frameLabels[i]);
            file.Write(clip.frameLabelsId[i]);
        }
        file.Write(clip.stopFrames.Count);
        foreach (var frame in clip.stopFrames) file.Write(frame);
        // One rectangle stands for the whole clip: that of frame 1.
        var bounds = clip.boundsAt(1);
        foreach (var side in new[] { bounds.x, bounds.y, bounds.width, bounds.height }) file.Write(side);
        file.Write(clip.tracks.Length);
        foreach (var track in clip.tracks) write(file, track);
    }

    static DrawnClip readClip(BinaryReader file, ModelFlaAsset document)
    {
        var className = file.ReadString();
        var isButton = file.ReadBoolean();
        var frames = file.ReadInt32();
        var labels = many(file, from => (name: from.ReadString(), frame: from.ReadInt32()));
        var stops = many(file, from => from.ReadInt32());
        var bounds = new Rectangle(file.ReadSingle(), file.ReadSingle(), file.ReadSingle(), file.ReadSingle());
        // The tracks are read inside this call, after the locals above have consumed what precedes
        // them in the bytes. Moving one of those reads into the initialiser would run it too late.
        return new DrawnClip(frames, many(file, from => readTrack(from, document)), stops, bounds)
        {
            theClassName = className,
            isButton = isButton,
            width = bounds.width,
            height = bounds.height,
            frameLabels = [.. labels.Select(label => label.name)],
            frameLabelsId = [.. labels.Select(label => label.frame)],
        };
    }

    static void write(BinaryWriter file, DrawnTrack track)
    {
        var record = track.record;
        file.Write(record.name);
        file.Write(record.theClassName);
        file.Write(record.theClassId);
        file.Write(record.shapeObjectInfo.idInSpriteCollection);
        // This flag tells the reader whether text values follow. It depends on fontName, so a
        // record with text but an empty font name is stored without its text and size.
        file.Write(record.isTextField);
        if (record.isTextField)
        {
            var text = record.textFieldInfo;
            file.Write(text.text);
            file.Write(text.textSize);
            file.Write(text.textId);
            file.Write(text.textAlign);
            file.Write(text.fontName);
            file.Write(record.width);
            file.Write(record.height);
        }
        file.Write(track.first);
        file.Write(track.last);
        file.Write(track.keys.Length);
        foreach (var key in track.keys) write(file, key);
    }

    static DrawnTrack readTrack(BinaryReader file, ModelFlaAsset document)
    {
        // Initialisers run in written order, so the order of these assignments is part of the
        // format.
        var record = new MetaDisplayObject
        {
            name = file.ReadString(), theClassName = file.ReadString(), theClassId = file.ReadInt32(),
            modelFlaAsset = document
        };
        record.shapeObjectInfo.idInSpriteCollection = file.ReadInt32();
        // When the flag is false the record keeps its default text info, whose empty font name
        // makes isTextField false again, and width and height stay 0.
        if (file.ReadBoolean())
        {
            record.textFieldInfo = new MetaTextFieldInfo
            {
                text = file.ReadString(), textSize = file.ReadInt32(), textId = file.ReadString(), textAlign = file.ReadString(), fontName = file.ReadString(),
            };
            (record.width, record.height) = (file.ReadSingle(), file.ReadSingle());
        }
        return new DrawnTrack(record, file.ReadInt32(), file.ReadInt32(), many(file, readKey));
    }

    static void write(BinaryWriter file, in DrawnKey key)
    {
        file.Write(key.Frame);
        foreach (var number in new[] { key.X, key.Y, key.ScaleX, key.ScaleY, key.Rotation, key.Alpha, key.TintPrct }) file.Write(number);
        file.Write(key.Tint);
        // A missing ease becomes -1 and comes back as null, while an ease numbered 3 is stored as
        // 3. Ease numbers must stay within 0 to 127 to survive the signed byte.
        file.Write((sbyte)(key.Ease is { } ease ? (int)ease : -1));
    }

    static DrawnKey readKey(BinaryReader file)
    {
        var frame = file.ReadInt32();
        float next() => file.ReadSingle();
        // Declarators run from left to right, matching the array in write; tintPrct comes before
        // the tint itself.
        float x = next(), y = next(), scaleX = next(), scaleY = next(), rotation = next(), alpha = next(), tintPrct = next();
        var tint = file.ReadUInt32();
        var ease = file.ReadSByte();
        return new DrawnKey(frame, x, y, scaleX, scaleY, rotation, alpha, ease < 0 ? null : (EasingFloat.Ease)ease) { Tint = tint, TintPrct = tintPrct };
    }
}
