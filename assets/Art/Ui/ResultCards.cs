using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What a song brought to each player: a rank cut out of a ribbon, new ribbons one by one, and a bank that fills with coins.</summary>
static class ResultCards
{
    public const float X = 392, WIDTH = 1300 - X, HEIGHT = 116, MIDDLE = 404;
    const int PLAYERS = 4, RANKS = 17;
    /// <summary>Moments of a card: its rank strikes, and it has told all.</summary>
    const int RANK = 130, STANDS = 355;

    /// <summary>Where things are on a card.</summary>
    sealed record Plan(
        float Height, (float X, float Y) Icon, (float X, float Scale) Rank, (float X, float Y, float Scale) Bank, (float X, float Y, float Size) Name,
        (float X, float Y, float Scale) Ribbon);

    static readonly Plan
        row = new(HEIGHT, (64, 52), (172, 1), (246, 74, 0.84f), (246, 19, 25), (236, 8, 1)),
        // who plays alone has the whole page: a rank as large as the song was hard
        solo = new(320, (346, 62), (156, 2.5f), (308, 146, 0.78f), (402, 60, 34), (304, 204, 0.9f));

    /// <summary>A frame for each number of players: the fewer, the more air is between them.</summary>
    public static Symbol Draw(Document book) => book.States("RESULT_CARDS", PLAYERS, cards =>
    {
        for (var player = 1; player <= PLAYERS; player++)
        {
            var card = cards.Put(drawCard(book, player, $"{player}", row), $"Player{player}ResultView").At(0, -HEIGHT / 2).Scale(0);
            for (var count = 2; count <= PLAYERS; count++)
            {
                var pitch = 146 + (PLAYERS - count) * 24;
                card.Hold(count).At(0, -HEIGHT / 2 + (player - (count + 1) / 2f) * pitch).Scale(player <= count ? 1 : 0);
            }
        }
        cards.Put(drawCard(book, 1, "SOLO", solo), "SoloResultView").At(0, -solo.Height / 2).Hold(2).Scale(0);
    });

    static Symbol drawCard(Document book, int player, string id, Plan plan)
    {
        var card = book.Symbol("RESULT_CARD_" + id, STANDS + 12).Stop(STANDS);
        card.Put(byPlayer(book, $"RESULT_BACK_{plan.Height}", _ => book.Card(WIDTH, plan.Height, Stock.Dark, Corner.BottomLeft)), "playerCardBackMc");
        // the piece dances over its hole
        card.Put(byPlayer(book, "RESULT_HOLE", number => book.Once($"RESULT_HOLE_{number}",
            hole => hole.Put(Cards.Hole(Outline.Player(number, 40), 6, Ink, Layer1)))), "playerIconMc").At(plan.Icon.X, plan.Icon.Y + 2);
        card.Put(Dance(book), "danceMc").At(plan.Icon.X, plan.Icon.Y);

        // the rank hangs over the edge of the card
        var ribbon = book.States("RESULT_RANK_RIBBON", 6, symbol =>
        {
            var cloth = Outline.Polygon(-50, 0, 50, 0, 50, 142, 0, 120, -50, 142);
            for (var look = 1; look <= 6; look++) symbol.Put(new Sketch(cloth, look <= PLAYERS ? Player[look] : look == 5 ? Gold : Cream)).During(look, look);
        });
        var (rankX, large) = plan.Rank;
        card.Put(ribbon, "rankBackMc").At(rankX, 0).Scale(large, 0).Hold(RANK - 20).To(RANK, Ease.EaseOutBack).Scale(large);
        foreach (var isHard in new[] { false, true })
            card.Put(book.Ranks(isHard, 84 * large), isHard ? "txtRankHardMc" : "txtRankMc").At(rankX, 56 * large).Pops(RANK - 8);

        card.Put(Bank(book), "beatPointsMc").At(plan.Bank.X, plan.Bank.Y).Scale(plan.Bank.Scale);
        var name = book.Once($"RESULT_NAME_{plan.Name.Size}", symbol =>
        {
            var words = book.Symbol($"RESULT_NAME_WORDS_{plan.Name.Size}");
            words.Words("nameTxt", 0, 0, plan.Name.Size, plan.Name.Size * 11, Mist);
            symbol.Put(words, "nameMc");
        }, PLAYERS);
        card.Put(name, "playerNameMc").At(plan.Name.X, plan.Name.Y);
        card.Put(drawRankReward(book), "ribbonRankMc").At(rankX, 146 * large - 146);
        card.Put(drawNewRibbon(book), "ribbonAddAnimMc").At(plan.Ribbon.X, plan.Ribbon.Y).Scale(plan.Ribbon.Scale);
        return card;
    }

    /// <summary>A look for each player.</summary>
    static Symbol byPlayer(Document book, string id, Func<int, Symbol> look) => book.States(id, PLAYERS, symbol =>
    {
        for (var player = 1; player <= PLAYERS; player++) symbol.Put(look(player)).During(player, player);
    });

    public static Symbol Dance(Document book) => book.Once("RESULT_DANCE", dance =>
    {
        dance.Stop(1, 76).Put(byPlayer(book, "RESULT_ICON", number => book.Player(number, 36)), "playerIconMc").Hops(2, 34).Hops(20, 34).Hops(40, 56);
    }, 76);

    /// <summary>Room for a row of coins, and what they are worth.</summary>
    public static Symbol Bank(Document book) => book.Once("BANK", bank =>
    {
        var number = book.Symbol("BANK_NUMBER");
        number.Words("numTxt", 0, 0, 42, 190, Gold, "r");
        bank.Put(number, "numMc").At(704, 0);
    });

    /// <summary>What the last run brought slides in on a card, and its coins fly into the bank above.</summary>
    public static Symbol PendingBank(Document book) => book.Once("BANK_PENDING", pending =>
    {
        var stay = new Stay(55, 60, 80);
        pending.Stop(1, 55, 80).Put(book.Card(900, 84, Stock.Low, Corner.BottomLeft, 30)).At(-30, -42).Comes(stay, 900);
        pending.Put(Bank(book), "bpBankMc").Comes(stay, 900);
    }, 80);

    /// <summary>The coins of a rank, until they fly into the bank. The rank itself stands on the card.</summary>
    static Symbol drawRankReward(Document book) => book.States("RESULT_RANK_REWARD", 6, symbol =>
    {
        var nothing = book.Symbol("RESULT_NO_RANK", RANKS).Stop(1);
        foreach (var name in new[] { "txtRankMc", "txtRankHardMc" }) symbol.Put(nothing, name);
        symbol.Places("rankSBackMc");
        symbol.Put(book.Once("RESULT_NO_STAR", star => star.Stop(1), 2), "rankSStarBackMc");
        symbol.Put(Reward(book, "RANK", Gold), "bpRewardMc").At(0, 146).Scale(0.4f);
    });

    /// <summary>The game throws a heap of coins around the origin.</summary>
    public static Symbol Reward(Document book, string id, uint colour) => book.Once("REWARD_" + id, reward =>
    {
        var isRank = id == "RANK";
        foreach (var name in new[] { "numOneDigitMc", "numTwoDigitMc" })
        {
            var number = book.Symbol($"REWARD_{id}_{name}_TXT");
            number.Words("numTxt", 0, 0, isRank ? 70 : 36, isRank ? 180 : 90, colour, "r");
            var digits = book.Symbol($"REWARD_{id}_{name}");
            digits.Put(number, name.Replace("Mc", "TxtMc"));
            // below the ribbon, or on it
            reward.Put(digits, name).At(isRank ? 180 : -80, 0);
        }
    });

    /// <summary>A new ribbon unrolls over the coins, stands on frame 20, and rolls up.</summary>
    static Symbol drawNewRibbon(Document book) => book.Once("RESULT_NEW_RIBBON", ribbon =>
    {
        const float width = 610, height = 100, reward = width - 90, words = reward - 170;
        var content = book.Symbol("RIBBON_CONTENT");
        content.Words("txt_RibbonTitle", 30, 32, 35, words, Ink);
        content.Words("txt_RibbonDesc", 30, 70, 20, words, Ink, lines: 2);
        content.Put(Reward(book, "RIBBON", Ink), "bpRewardMc").At(reward, 50).Scale(0.7f);
        var cloth = book.States("RIBBON_CLOTH", 5, symbol =>
        {
            var outline = Outline.Polygon(0, 0, width + 24, 0, width, height / 2, width + 24, height, 0, height);
            for (var look = 1; look <= 5; look++) symbol.Put(new Sketch(outline, look <= PLAYERS ? Player[look] : Gold)).During(look, look);
            symbol.Put(content, "ribbonContentMc");
        });
        ribbon.Stop(1, 20, 43).Put(cloth, "newRibbonMc").Scale(0, 1).Hold(2).To(14, Ease.EaseOutBack).Scale(1).Hold(30).To(42, Ease.EaseInCubic).Scale(0, 1);
    }, 43);
}
