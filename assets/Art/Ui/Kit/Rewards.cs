using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What players take home. Reward is gold; what is still to be earned is a dashed line.</summary>
static class Rewards
{
    const int VALUES = 10;

    /// <summary>Ten values, a frame each: one to three beats on a round, a scalloped and a starred coin, and the last has a hole. Frame 11 is empty.</summary>
    public static Symbol Coin(this Document book, float radius = 34) => book.States($"COIN_{radius}", VALUES + 1, coin =>
    {
        for (var value = 1; value <= VALUES; value++)
        {
            var face = book.Symbol($"COIN_{radius}_{value}");
            face.Put(drawCoin(value, radius));
            coin.Put(face, $"coin{value}Mc").During(value, value);
        }
    });

    static Sketch drawCoin(int value, float radius)
    {
        int rank = (value - 1) / 3, beats = (value - 1) % 3 + 1;
        var rim = rank switch
        {
            0 => Outline.Circle(radius),
            1 => Outline.Star(12, radius * 1.06f, radius * 0.9f).Soft(radius * 0.1f),
            2 => Outline.Star(14, radius * 1.1f, radius * 0.84f),
            _ => Outline.Star(8, radius * 1.16f, radius * 0.8f),
        };
        var lift = -radius * 0.08f;
        var coin = new Sketch().Card(rim.At(0, lift), Gold, GoldEdge, MathF.Round(radius * 0.2f));
        if (value == VALUES) return coin.Fill(Outline.Player(1, radius * 0.36f).At(0, lift), Ink);
        coin.Fill(Outline.Circle(radius * 0.72f).At(0, lift), rank == 0 ? GoldEdge : rank == 1 ? Cream : Ink);
        if (rank == 0) coin.Fill(Outline.Circle(radius * 0.62f).At(0, lift), Gold);
        for (var beat = 0; beat < beats; beat++)
        {
            var height = radius * (beat == 1 || beats == 1 ? 0.8f : 0.5f);
            coin.Fill(Outline.Box(radius * 0.17f, height).At((beat - (beats - 1) / 2f) * radius * 0.32f, lift), rank == 2 ? Gold : rank == 1 ? Ink : GoldEdge);
        }
        return coin;
    }

    /// <summary>A ribbon that hangs from its top edge, with the shape of what it is for.</summary>
    public static Sketch Ribbon(int shape, float width, float height, bool isEarned = true, Stock? stock = null)
    {
        var cloth = Outline.Polygon(-width / 2, 0, width / 2, 0, width / 2, height, 0, height - width / 2, -width / 2, height);
        if (!isEarned) return Cards.Missing(cloth);
        var (face, edge, _) = stock ?? Stock.Prize;
        return new Sketch(cloth, face).Fill(Outline.Player(shape, width * 0.25f).At(0, width * 0.62f), edge);
    }

    /// <summary>Ranks as results count them: frame 1 is empty, then four for each of the four players. The hard ones stand on a star.</summary>
    public static Symbol Ranks(this Document book, bool isHard, float height = 84) => book.States($"RANKS_{isHard}_{height}", 17, ranks =>
    {
        for (var frame = 2; frame <= 17; frame++)
        {
            var letter = CutLetters.OfRank((frame - 2) % 4 + 1);
            var rank = book.Once($"RANK_{letter}_{isHard}_{height}", symbol =>
            {
                if (isHard) symbol.Put(new Sketch(Outline.Star(14, height * 0.62f, height * 0.52f), Ink));
                symbol.Put(book.Letter(letter, new Stock(isHard ? Cream : Ink, Ink, 0), height * (isHard ? 0.62f : 1)));
            });
            ranks.Put(rank, $"rank{frame}Mc").During(frame, frame);
        }
    });

    /// <summary>A flying coin turns once and hops.</summary>
    public static Piece Tosses(this Piece coin, int frame) => coin.Hold(frame)
        .To(frame + 5, Ease.EaseOutQuad).By(0, -28).Scale(0.1f, 1)
        .To(frame + 9, Ease.EaseOutQuad).By(0, -12).Scale(1)
        .To(frame + 18, Ease.EaseInQuad).By(0, 40);
}
