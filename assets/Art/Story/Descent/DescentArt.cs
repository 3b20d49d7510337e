namespace Qvx.Assets;

/// <summary>
/// The film before the cavern: the feast is to begin again, and the harp tree is dumb. A shot is a file and a symbol, and lasts two slow bars.
/// </summary>
static class DescentArt
{
    const int FRAMES = 25 * 60;

    static readonly Func<Document, string, int, Symbol>[] SHOTS =
        [DumbHarpShot.Draw, EmptyRootsShot.Draw, DownShaftShot.Draw, MeasuredShot.Draw, HalvesShot.Draw];

    /// <summary>Poses and slow beats.</summary>
    public static Piece Acts(this Symbol shot, Figure figure, string poses) => shot.Act(figure, 1, shot.Frames, Reel.InFrames(poses, CavernFilm.on));

    public static void Draw(Document book)
    {
        var shots = new (int From, Symbol Shot)[SHOTS.Length];
        for (var i = 0; i < shots.Length; i++)
        {
            int from = CavernFilm.on(i, 0), to = Math.Min(CavernFilm.on(i + 1, 0) - 1, FRAMES);
            shots[i] = (from, SHOTS[i](book, $"FILM_{i + 1}", to - from + 1));
        }
        book.Framed(FullScreenVideo.CAVERN.id!, FRAMES).Splice(shots);
    }
}
