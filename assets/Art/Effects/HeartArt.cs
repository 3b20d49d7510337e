using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// How the last song begins: the four lie there, cut out. Whoever was ever helped by them comes, and knocks in time, until their colours are back.
/// Then the friends stay below the fight, small, and some of them are what keeps the four safe.
/// </summary>
static class HeartArt
{
    const int LENGTH = 11000, WOKEN = 3520, LEAVES = 3400, GONE = 3500;
    const float BAR = 130.85f, FIRST = 11, FLOOR = 236;
    /// <summary>Where the game plays the sounds of glowing and of three shocks.</summary>
    const int GLOW_1 = 2571, GLOW_2 = 3142;
    static readonly int[] SHOCKS = [3316, 3388, 3515];

    static int at(float bar) => (int)MathF.Round(FIRST + bar * BAR);

    public static void Draw(Document book)
    {
        var film = book.Symbol(FX_TILL_ITS_OVER_ANIM, LENGTH);
        film.Put(book.Once("HEART_GOAL", _ => { }), "camFollowMc");
        film.Put(drawLine(book)).Until(WOKEN);
        // it rises behind the floor
        comes(film, FriendArt.Sun(book), "1 scared 48 shiver 96 scared", "1 happy 33 warm~ 66 happy 98 warm~ 132 happy", 12, 22.5f, (0, 620), (0, -30), 0.62f,
            (0, 250), 46.5f);
        film.Put(new Sketch(Outline.Bar(-700, 0, 1400, 160), Land.Tower.Layer1)).Until(WOKEN).At(0, FLOOR + 34).Alpha(0).To(40).Alpha(1)
            .Hold(LEAVES).To(GONE, Ease.EaseInQuad).At(0, 420);
        comes(film, FriendArt.Letter(book), "1 trudgel 25 trudger 49 trudgel",
            "1 happy 33 brave! 66 happy 98 brave! 132 happy", 2, 16, (-900, 176), (-300, 176), 0.56f, (-270, 284), 51.5f, 72.75f);
        comes(film, VehicleArt.Boat(book), "1 scared 48 breath 96 scared",
            "1 breath 33 happy! 66 breath 98 happy! 132 breath", 6, 18, (960, 186), (330, 186), 0.46f, (290, 290), 61.5f, 69.75f);
        comes(film, PinwheelArt.Pinwheel(book), "1 sad 48 droop 96 sad", "1 happy 132 round", 9, 20, (700, -500), (490, 110), 0.5f, (510, 262));
        comes(film, FriendArt.Bird(book), "1 up 12 down 24 up", "1 up 12 down 24 up", 10.5f, 21, (-800, -420), (-480, 30), 0.5f, (-575, 225));
        comes(film, FriendArt.Dj(book), "1 off 48 beat 96 off", "1 beat 33 cheer! 66 off 98 cheer! 132 beat", 13.5f, 22, (-900, 60), (-500, 166), 0.4f,
            (-470, 277));

        int[] glows = [at(17), GLOW_1, at(22), GLOW_2];
        for (var player = 1; player <= 4; player++) drawPiece(film, player, glows[player - 1]);
        foreach (var shock in SHOCKS)
            film.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Ring(150, 132), Alpha(Cream, 0.4f))).During(Math.Min(shock, WOKEN - 26), WOKEN).At(0, FLOOR)
                .Scale(0.4f).To(shock + 26, Ease.EaseOutQuad).Scale(5).Alpha(0);
    }

    /// <summary>A line across the view that beats with the song.</summary>
    static Symbol drawLine(Document book)
    {
        const int bar = 131;
        var line = book.Symbol("HEART_LINE", bar);
        line.Put(new Sketch { Detail = 0.5f }.Fill(
            Outline.Polygon(
                -800, -4, -140, -4, -110, -40, -84, -4, -56, -4, -30, 90, 20, -190, 52, 60, 72, -4, 130, -4, 160, -30, 190, -4, 800, -4,
                800, 4, 186, 4, 160, -18, 134, 4, 66, 4, 50, 84, 20, -150, -28, 116, -62, 4, -88, 4, -110, -26, -136, 4, -800, 4),
            Alpha(Cream, 0.12f)))
            .Scale(1, 0.4f).To(5, Ease.EaseOutQuad).Scale(1, 1.15f).To(30).Scale(1, 0.4f).Hold(66).To(70, Ease.EaseOutQuad).Scale(1, 1).To(bar).Scale(1, 0.4f);
        return line;
    }

    /// <summary>
    /// Sad at first; from a bar on it knocks, and it leaves the stage to the four. From its place below it grows for a bar before each shelter that it gives.
    /// </summary>
    static void comes(
        Symbol film, Figure figure, string sad, string glad, float bar, float turns, (float X, float Y) from, (float X, float Y) to, float scale,
        (float X, float Y) below, params float[] shelters)
    {
        const int walk = 260;
        const float small = 0.65f, grown = 0.95f, rises = 26;
        var book = film.Document;
        Symbol play(string kind, int frames, string movement) => figure.Play(book.Symbol($"HEART_{bar}_{kind}".Replace('.', '_'), frames), movement);
        film.Put(play("SAD", 96, sad)).During(at(bar), at(turns) - 1).At(from.X, from.Y).Scale(scale).To(at(bar) + walk, Ease.EaseOutQuad).At(to.X, to.Y);
        var friend = film.Put(play("GLAD", 131, glad)).From(at(turns)).At(to.X, to.Y).Scale(scale)
            .Hold(LEAVES).To(GONE, Ease.EaseInOutSine).At(below.X, below.Y).Scale(scale * small);
        foreach (var shelter in shelters)
            friend.Hold(at(shelter - 1.25f)).To(at(shelter - 1.1f), Ease.EaseOutBack).At(below.X, below.Y - rises).Scale(scale * grown)
                .Hold(at(shelter + 0.3f)).To(at(shelter + 0.45f), Ease.EaseInQuad).At(below.X, below.Y).Scale(scale * small);
    }

    static void drawPiece(Symbol film, int player, int glows)
    {
        const float size = 34;
        float x = (player - 2.5f) * 92, lies = player % 2 == 0 ? 20 : -16;
        // each falls on its own beat
        var falls = at(player * 0.25f) - 10;
        film.Put(new Sketch().Card(Outline.Player(player, size), Land.Tower.Middle, Land.Tower.Layer2, 8)).During(falls, glows + 8)
            .At(x, -460).Turn(lies - 90).To(falls + 20, Ease.EaseInQuad).At(x, FLOOR).Turn(lies);
        var piece = film.Put(new Sketch().Card(Outline.Player(player, size), Player[player], PlayerEdge[player], 8)).During(glows, WOKEN)
            .At(x, FLOOR).Turn(lies).Scale(0).To(glows + 14, Ease.EaseOutBack).Scale(1);
        foreach (var shock in SHOCKS[..2])
            piece.Hold(shock).To(shock + 12, Ease.EaseOutQuad).At(x, FLOOR - 60 - player * 8).Turn(0).To(shock + 30, Ease.EaseInQuad).At(x, FLOOR).Turn(lies);
        piece.Hold(SHOCKS[1] + 60).To(WOKEN - 10, Ease.EaseInQuad).At(x * 0.4f, 150).Turn(360);
    }
}
