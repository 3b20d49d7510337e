using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// What all shots of the films share: their clock, flat grounds and those who play. Everything is told in beats of the theme, from 0;
/// whoever stands is put where its feet are.
/// </summary>
static class Reel
{
    public const int BEAT = EndingFilm.BEAT, BAR = EndingFilm.BAR;
    public const float MID_X = 640, MID_Y = 360, WIDE = 1400, TALL = 840;
    const float LEFT = MID_X - WIDE / 2, TOP = MID_Y - TALL / 2;
    /// <summary>Of a player's piece: from its middle down to the ground.</summary>
    const float FOOT = 53;

    /// <summary>The frame of a beat.</summary>
    public static int On(float beat) => 1 + (int)MathF.Round(beat * BEAT);

    public static Symbol Shot(this Document book, string name, int bars) => book.Symbol("FILM_" + name, bars * BAR).Stop(bars * BAR);

    /// <summary>The whole view in one colour, and from a height on in another.</summary>
    public static Piece Paint(this Symbol shot, uint colour) => shot.Flat(LEFT, TOP, WIDE, TALL, colour);
    public static Piece Floor(this Symbol shot, float y, uint colour) => shot.Flat(LEFT, y, WIDE, TOP + TALL - y, colour);
    public static Piece Disc(this Symbol shot, float x, float y, float radius, uint colour) =>
        shot.Put(shot.Document.Once($"REEL_DISC{colour:X}", disc => disc.Put(new Sketch(Outline.Circle(100), colour)))).At(x, y).Scale(radius / 100);

    /// <summary>Water up to a height, with its bar of waves.</summary>
    public static Piece Water(this Symbol shot, float y, float wave, uint colour) =>
        new Plane(shot, new Land(colour, colour, colour, colour, colour, colour, colour, colour), 0).Sea(y, wave);

    /// <summary>A light from above, and where it falls.</summary>
    public static Piece Spot(this Symbol shot, float x, float floor, float radius, float light = 0.14f)
    {
        var cone = shot.Document.Once($"REEL_SPOT{light}", spot => spot.Put(new Sketch { Detail = 0.5f }
            .Fill(Outline.Polygon(-34, -600, 34, -600, 100, 0, -100, 0), Alpha(Cream, light)).Fill(Outline.Ellipse(100, 11), Alpha(Cream, light))));
        return shot.Put(cone).At(x, floor).Scale(radius / 100, 1.2f);
    }

    /// <summary>A flat shadow on the ground.</summary>
    public static Piece Shadow(this Symbol shot, float x, float y, float width, uint colour) =>
        shot.Put(shot.Document.Once($"REEL_SHADOW{colour:X}", disc => disc.Put(new Sketch(Outline.Ellipse(100, 12), colour)))).At(x, y).Scale(width / 200, 1);

    // the four

    /// <summary>Stands on the floor. Its size is that of a piece of radius 52.</summary>
    public static Piece Hero(this Symbol shot, int player, float x, float floor, float size = 1) =>
        shot.Put(shot.Document.Once("REEL_HERO" + player, hero => hero.Put(new Sketch { Detail = 1.5f }.Card(
            Outline.Player(player, 52).At(0, player == 4 ? -6 : player == 2 ? 3 : 0), Player[player], PlayerEdge[player], 8))))
            .At(x, floor - FOOT * size).Scale(size);

    /// <summary>Crouches, leaps, comes down on that very frame, and settles.</summary>
    public static Piece Leaps(this Piece piece, int lands, float x, float floor, float height, int air = 22, float turn = 0)
    {
        var from = piece.Keys[^1];
        float size = from.ScaleY, side = from.ScaleX, foot = FOOT * MathF.Abs(size), y = floor - foot;
        var start = lands - air;
        return piece.Hold(Math.Max(from.Frame, start - 7))
            .To(start - 2, Ease.EaseOutQuad).At(from.X, from.Y + foot * 0.24f).Scale(side * 1.16f, size * 0.76f)
            .To(start + air / 2, Ease.EaseOutQuad).At((from.X + x) / 2, MathF.Min(from.Y, y) - height).Scale(side * 0.94f, size * 1.08f)
            .Turn(from.Rotation + turn / 2)
            .To(lands, Ease.EaseInQuad).At(x, y).Scale(side, size).Turn(from.Rotation + turn)
            .To(lands + 4, Ease.EaseOutQuad).At(x, y + foot * 0.2f).Scale(side * 1.16f, size * 0.8f)
            .To(lands + 10).At(x, y - foot * 0.04f).Scale(side * 0.97f, size * 1.04f)
            .To(lands + 15).At(x, y).Scale(side, size);
    }

    /// <summary>On the spot, a beat each.</summary>
    public static Piece Bounces(this Piece piece, float fromBeat, float toBeat, float height, float every = 1)
    {
        for (var beat = fromBeat; beat <= toBeat; beat += every)
        {
            var at = piece.Keys[^1];
            piece.Leaps(On(beat), at.X, at.Y + FOOT * MathF.Abs(at.ScaleY), height, 16);
        }
        return piece;
    }
}
