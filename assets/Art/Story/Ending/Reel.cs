using System.Globalization;
using static Qvx.Assets.Palette;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// What all shots of the films share: their clock, flat grounds and those who play. Time is told in beats of the theme, from 0;
/// whoever stands is put where its feet are.
/// </summary>
static class Reel
{
    public const float MID_X = 640, MID_Y = 360, WIDE = 1400, TALL = 840;
    const float LEFT = MID_X - WIDE / 2, TOP = MID_Y - TALL / 2;
    /// <summary>Of a player's piece: from its middle down to the ground.</summary>
    const float FOOT = 53;

    /// <summary>The frame of a beat.</summary>
    public static int On(float beat) => 1 + (int)MathF.Round(beat * BEAT);

    public static Symbol Shot(this Document book, string name, int bars) => book.Framed("FILM_" + name, bars * BAR);

    /// <summary>What moves within a shot, for so many bars. Then it waits: the shot follows the music, and may end a little later.</summary>
    public static Symbol Scene(this Document book, string name, int bars) => book.Symbol("REEL_" + name, bars * BAR).Stop(bars * BAR);

    /// <summary>As large as the view: the studio looks at it through a camera that stands still.</summary>
    public static Symbol Framed(this Document book, string id, int frames)
    {
        var shot = book.Symbol(id, frames).Stop(frames);
        shot.Put(book.Place(), "camFollowMc").At(MID_X, MID_Y);
        return shot;
    }

    /// <summary>
    /// Shots, one after the other, and their first frames. The next one lies behind the end of each: so its pictures are fine as soon as one sees them.
    /// </summary>
    public static void Splice(this Symbol film, IReadOnlyList<(int From, Symbol Shot)> shots)
    {
        const int ready = 20;
        for (var i = 0; i < shots.Count; i++)
        {
            var (from, shot) = shots[i];
            var last = from + shot.Frames - 1;
            if (i + 1 < shots.Count) film.Put(shots[i + 1].Shot).During(last - ready, last);
            film.Put(shot).During(from, last);
        }
    }

    // grounds

    public static Piece Paint(this Symbol shot, uint colour) => shot.Flat(LEFT, TOP, WIDE, TALL, colour);
    /// <summary>From there down to the edge of the picture.</summary>
    public static Piece Floor(this Symbol shot, float y, uint colour) => shot.Flat(LEFT, y, WIDE, TOP + TALL - y, colour);
    /// <summary>A square and four caps: so even the largest takes little room in the atlas.</summary>
    public static Piece Disc(this Symbol shot, float x, float y, float radius, uint colour) => shot.Put(shot.Document.Once($"REEL_DISC{colour:X}", disc =>
    {
        const float side = 70.71f, over = 9;
        disc.Flat(-side, -side, 2 * side, 2 * side, colour);
        var cap = new VectorPath().MoveTo(-side, over - side).LineTo(-side, -side).CubicTo(-31.66f, -109.76f, 31.66f, -109.76f, side, -side)
            .LineTo(side, over - side).Close();
        for (var turn = 0; turn < 360; turn += 90) disc.Put(new Sketch(cap, colour)).Turn(turn);
    })).At(x, y).Scale(radius / 100);

    /// <summary>Water up to a height, with its bar of waves.</summary>
    public static Piece Water(this Symbol shot, float y, float wave, uint colour) =>
        new Plane(shot, new Land(colour, colour, colour, colour, colour, colour, colour, colour), 0).Sea(y, wave);

    /// <summary>A light from above, and where it falls.</summary>
    public static Piece Spot(this Symbol shot, float x, float floor, float radius) =>
        shot.Put(shot.Document.Once("REEL_SPOT", spot => spot.Put(new Sketch { Detail = 0.5f }
            .Fill(Outline.Polygon(-34, -600, 34, -600, 100, 0, -100, 0), Alpha(Cream, 0.14f)).Fill(Outline.Ellipse(100, 11), Alpha(Cream, 0.14f)))))
            .At(x, floor).Scale(radius / 100, 1.2f);

    public static Piece Garland(this Symbol shot, float x, float y, float toX, float toY, int flags, float hang = 60)
    {
        Piece? last = null;
        for (var i = 0; i < flags; i++)
        {
            var t = i / (flags - 1f);
            last = shot.Put(FeastArt.Flag(shot.Document, i)).At(x + (toX - x) * t, y + (toY - y) * t + hang * 4 * t * (1 - t)).Scale(1.6f)
                .Turn((0.5f - t) * -22);
        }
        return last!;
    }

    // who plays

    /// <summary>Poses and their beats, "0 alone 1.5 sigh". The last one stays. It is there all the time, or between two beats.</summary>
    public static Piece Plays(this Symbol shot, Figure figure, string poses, float from = 0, float to = float.MaxValue) =>
        shot.Act(figure, On(from), to < shot.Frames ? On(to) - 1 : shot.Frames, InFrames(poses));

    /// <summary>For a clip that is there from a frame on.</summary>
    public static string InFrames(string poses, int first = 1) => InFrames(poses, beat => On(beat) - first + 1);

    public static string InFrames(string poses, Func<float, int> frameOf)
    {
        var words = poses.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < words.Length; i += 2) words[i] = $"{frameOf(float.Parse(words[i], CultureInfo.InvariantCulture))}";
        return string.Join(' ', words);
    }

    /// <summary>To and fro between poses, so many beats each.</summary>
    public static string Sway(float from, float to, float every, params ReadOnlySpan<string> poses)
    {
        var line = " ";
        for (var i = 0; from + i * every < to; i++) line += string.Create(CultureInfo.InvariantCulture, $"{from + i * every:0.###} {poses[i % poses.Length]} ");
        return line;
    }

    /// <summary>Seen once, however long its shot lasts.</summary>
    public static Symbol Puff(this Document book, string name, Action<Symbol> draw) =>
        book.Once("REEL_" + name, puff => draw(puff.Stop(Puffs.FRAMES)), Puffs.FRAMES);

    /// <summary>On a beat something snaps into its place.</summary>
    public static void Tock(this Symbol shot, float beat, float x, float y, float size = 1) =>
        shot.Put(shot.Document.Puff("TOCK", puff => puff.Sparks(240, Cream)))
        .During(On(beat), On(beat) + Puffs.FRAMES - 1).At(x, y).Scale(size);

    public static void Splash(this Symbol shot, float beat, float x, float y, float size = 1) =>
        shot.Put(shot.Document.Puff("SPLASH", drops => drops.Splash(240, 110, 0xFFE6F6FB)))
            .During(On(beat), On(beat) + Puffs.FRAMES - 1).At(x, y).Scale(size);

    // the four

    /// <summary>Stands on the floor. Its size is that of a piece of radius 52.</summary>
    public static Piece Hero(this Symbol shot, int player, float x, float floor, float size = 1) =>
        shot.Put(shot.Document.Once("REEL_HERO" + player, hero => hero.Put(new Sketch { Detail = 1.5f }.Card(
            Outline.Player(player, 52).At(0, player == 4 ? -6 : player == 2 ? 3 : 0), Player[player], PlayerEdge[player], 8))))
            .At(x, floor - FOOT * size).Scale(size);

    /// <summary>Crouches, leaps, comes down on that very beat, and settles. It is in the air for so many frames.</summary>
    public static Piece Leaps(this Piece piece, float beat, float x, float floor, float height, int air = 22, float turn = 0) =>
        piece.LeapsTo(On(beat), x, floor, height, air, turn);

    public static Piece LeapsTo(this Piece piece, int lands, float x, float floor, float height, int air = 22, float turn = 0)
    {
        var from = piece.Keys[^1];
        float size = from.ScaleY, foot = FOOT * size, y = floor - foot;
        var start = lands - air;
        return piece.Hold(Math.Max(piece.First, start - 7))
            .To(start - 1, Ease.EaseOutQuad).At(from.X, from.Y + foot * 0.2f).Scale(size * 1.12f, size * 0.8f)
            .To(start + air / 2, Ease.EaseOutQuad).At((from.X + x) / 2, MathF.Min(from.Y, y) - height).Scale(size * 0.94f, size * 1.08f)
            .Turn(from.Rotation + turn / 2)
            .To(lands, Ease.EaseInQuad).At(x, y).Scale(size).Turn(from.Rotation + turn)
            .To(lands + 4, Ease.EaseOutQuad).At(x, y + foot * 0.18f).Scale(size * 1.14f, size * 0.82f)
            .To(lands + 10).At(x, y - foot * 0.04f).Scale(size * 0.97f, size * 1.04f)
            .To(lands + 15).At(x, y).Scale(size);
    }
}
