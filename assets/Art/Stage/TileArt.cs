using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Tiles that fill their square at first and then fly apart: code gives them the colours of the picture that they break up.
/// And tiles in a player's own colours that land, stay, and close the picture.
/// </summary>
static class TileArt
{
    const int FRAMES = 40, LANDING = 16;
    const float SIDE = 101;

    public static void Draw(Document book)
    {
        drawPair(book, FX_SQUARE_CONSTRUCTION_ANIM_ANIM, FX_SQUARE_CONSTRUCTION_CHALLENGE_ANIM, Outline.Square(62).Soft(8), 1);
        drawPair(book, FX_CIRCLE_CONSTRUCTION_ANIM_ANIM, FX_CIRCLE_CONSTRUCTION_CHALLENGE_ANIM, Outline.Circle(34), 4);
        drawPair(book, FX_PENTAGON_CONSTRUCTION_ANIM_ANIM, FX_PENTAGON_CONSTRUCTION_CHALLENGE_ANIM, Outline.Regular(5, 38).Soft(9), 3);
        drawPair(book, FX_TRIANGLE_CONSTRUCTION_ANIM_ANIM, FX_TRIANGLE_CONSTRUCTION_CHALLENGE_ANIM, Outline.Regular(3, 40).Soft(8), 2);
        drawTile(book, FX_TRIANGLE_BIG_CONSTRUCTION_ANIM, Outline.Regular(3, 58).Soft(10));
        drawSpikes(book, FX_SPIKE_CONSTRUCTION_ANIM, 11);
        drawSpikes(book, FX_SPIKE_CONSTRUCTION_ANIM_2, 14);
        drawSpikes(book, FX_SPIKE_CONSTRUCTION_ANIM_3, 9);
    }

    /// <summary>The press's own: together they fill the sky, alone they spin away.</summary>
    static void drawSpikes(Document book, ModelFlashAnimation row, int points)
    {
        var tile = book.Symbol(row, FRAMES);
        tile.Put(new Sketch(Outline.Star(points, 108, 78), Shade).Fill(Outline.Star(points, 84, 58, 8), Body).Fill(Outline.Circle(26), Shade))
            .To(FRAMES, Ease.EaseInQuad).Scale(0.1f).Turn(140).Alpha(0);
    }

    static void drawPair(Document book, ModelFlashAnimation tile, ModelFlashAnimation challenge, VectorPath piece, int player)
    {
        drawTile(book, tile, piece);
        drawChallengeTile(book, challenge, piece, player);
    }

    static void drawChallengeTile(Document book, ModelFlashAnimation row, VectorPath piece, int player)
    {
        var card = book.Symbol(row.id + "_CARD");
        card.Put(new Sketch(Outline.Square(SIDE), PlayerEdge[player]).Fill(piece, Player[player]));
        var square = book.Symbol(row.id + "_SQUARE");
        square.Put(card, "cardMc");
        var tile = book.Symbol(row, LANDING);
        tile.Put(square, "squareMc").Scale(0.2f).To(LANDING, Ease.EaseOutQuad).Scale(1);
        if (player == 2) tile.Put(book.Symbol(row.id + "_PIECE"), "square2");
    }

    /// <summary>A card whose piece comes out as it bursts.</summary>
    static void drawTile(Document book, ModelFlashAnimation row, VectorPath piece)
    {
        var card = book.Symbol(row.id + "_CARD");
        card.Put(new Sketch(Outline.Square(SIDE), 0xFF000000 | TileWall.CARD));
        var square = book.Symbol(row.id + "_SQUARE");
        square.Put(card, "cardMc");
        var tile = book.Symbol(row, FRAMES);
        var isTriangle = row.id!.Contains("TRIANGLE", StringComparison.Ordinal);
        tile.Put(square, "squareMc").To(FRAMES, Ease.EaseInQuad).Scale(0.1f).Alpha(0);
        var second = book.Symbol(row.id + "_PIECE");
        second.Put(new Sketch(piece, Alpha(White, 0.16f)));
        tile.Put(second, isTriangle ? "square2" : "pieceMc").Alpha(0).To(3).Alpha(1).To(FRAMES, Ease.EaseOutQuad).Scale(0.3f).Turn(200);
    }
}
