namespace Qvx.Engine;

/// <summary>A damaged file may name any count. None is believed that the rest of the file cannot hold.</summary>
public static class ReaderCounts
{
    public static int ReadCount(this BinaryReader file, int bytesEach = 1) => file.Fit(file.ReadInt32(), bytesEach);

    public static int Fit(this BinaryReader file, int count, int bytesEach = 1)
    {
        var left = file.BaseStream.Length - file.BaseStream.Position;
        return count >= 0 && count <= left / bytesEach ? count : throw new InvalidDataException($"{count} parts announced where {left} bytes are left");
    }
}
