/*
 * Writes a clip as 16-bit stereo PCM, a 44-byte header followed by left and right samples in turn.
 */
namespace Qvx.Studio;

static class WavFile
{
    public static void Write(string path, SoundClip clip)
    {
        using var file = new BinaryWriter(File.Create(path));
        var bytes = clip.Frames * 4;
        file.Write("RIFF"u8);
        // Counts what follows this field: 36 bytes of header, then the samples.
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(clip.Rate);
        file.Write(clip.Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        for (var i = 0; i < clip.Frames; i++)
        {
            // Clamped first, because a value beyond 1 would not fit into a short.
            file.Write((short)MathF.Round(Math.Clamp(clip.Left[i], -1, 1) * 32767));
            file.Write((short)MathF.Round(Math.Clamp(clip.Right[i], -1, 1) * 32767));
        }
    }
}
