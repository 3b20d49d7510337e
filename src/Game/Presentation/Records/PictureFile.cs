/*
 * Stores the vector pictures of a document inside the stream that FlaFile opened. A picture holds
 * shapes, and a shape holds a path, its colours, numbers and flags, and possibly a second path.
 * Writers and readers come in pairs that must keep the same order, because the bytes carry no
 * field names.
 */
namespace Qvx.Game;

/// <summary>Vector pictures as bytes.</summary>
static class PictureFile
{
    public static void write(BinaryWriter file, VectorPicture picture)
    {
        file.Write(picture.Detail);
        file.Write(picture.Shapes.Length);
        foreach (var shape in picture.Shapes) write(file, shape);
    }

    public static VectorPicture read(BinaryReader file)
    {
        var detail = file.ReadSingle();
        // Detail is read into a local first because the constructor argument, which reads the
        // shapes, runs before the initialiser.
        return new VectorPicture(FlaFile.many(file, readShape)) { Detail = detail };
    }

    static void write(BinaryWriter file, VectorShape shape)
    {
        write(file, shape.Path);
        foreach (var colour in new[] { shape.Fill, shape.Stroke, shape.Hatch, shape.Glow }) file.Write(colour);
        foreach (var number in new[] { shape.StrokeWidth, shape.DashOn, shape.DashOff, shape.DashPhase, shape.HatchWidth,
            shape.HatchSpacing, shape.HatchPhase, shape.GlowBlur })
            file.Write(number);
        file.Write(shape.StrokeInside);
        file.Write(shape.StrokeRound);
        file.Write(shape.Cut);
        // The flag separates a missing second path from an empty one, which would still write its
        // two zero counts.
        file.Write(shape.Within != null);
        if (shape.Within != null) write(file, shape.Within);
    }

    static VectorShape readShape(BinaryReader file)
    {
        var path = readPath(file);
        uint colour() => file.ReadUInt32();
        float number() => file.ReadSingle();
        // The assignments run as written and each consumes bytes, so sorting them differently
        // would swap values without an error.
        return new VectorShape(path)
        {
            Fill = colour(), Stroke = colour(), Hatch = colour(), Glow = colour(),
            StrokeWidth = number(), DashOn = number(), DashOff = number(), DashPhase = number(),
            HatchWidth = number(), HatchSpacing = number(), HatchPhase = number(), GlowBlur = number(),
            StrokeInside = file.ReadBoolean(), StrokeRound = file.ReadBoolean(), Cut = file.ReadBoolean(),
            Within = file.ReadBoolean() ? readPath(file) : null,
        };
    }

    static void write(BinaryWriter file, VectorPath path)
    {
        file.Write(path.Verbs.Count);
        // A verb takes one byte, so its number must not exceed 255.
        foreach (var verb in path.Verbs) file.Write((byte)verb);
        // The count is of single floats, not of coordinate pairs.
        file.Write(path.Points.Count);
        foreach (var point in path.Points) file.Write(point);
    }

    static VectorPath readPath(BinaryReader file)
    {
        var path = new VectorPath();
        for (var left = file.ReadCount(); left > 0; left--) path.Verbs.Add((PathVerb)file.ReadByte());
        for (var left = file.ReadCount(sizeof(float)); left > 0; left--) path.Points.Add(file.ReadSingle());
        return path;
    }
}
