namespace Qvx.Assets;

/// <summary>
/// The film before the cavern: the feast is to begin again, and the harp tree is dumb. A shot is a file and a symbol, and lasts two slow bars.
/// </summary>
static class DescentArt
{
    const int FRAMES = 25 * 60;
    /// <summary>Of the cavern's music.</summary>
    const float BEAT = 3600 / 88f;
    const int BEATS = 8;

    static readonly Func<Document, string, int, Symbol>[] SHOTS =
        [DumbHarpShot.Draw, EmptyRootsShot.Draw, DownShaftShot.Draw, MeasuredShot.Draw, HalvesShot.Draw];

    /// <summary>The frame of a beat, from 0.</summary>
    public static int Slow(float beat) => 1 + (int)(beat * BEAT);

    public static void Draw(Document book)
    {
        var film = book.Symbol(FullScreenVideo.CAVERN.id!, FRAMES);
        for (var i = 0; i < SHOTS.Length; i++)
        {
            int from = Slow(i * BEATS), to = Math.Min(Slow((i + 1) * BEATS) - 1, FRAMES);
            film.Put(SHOTS[i](book, $"FILM_{i + 1}", to - from + 1)).During(from, to);
        }
    }
}
