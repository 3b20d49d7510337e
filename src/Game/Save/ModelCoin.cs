/*
 * Turns beat points into coins and breaks coins into smaller ones. ModelCoinEnum builds its table
 * from the least value to the greatest, so a coin's index is its place in ALL, and the loops that
 * make change walk down that index. They append to a list that the caller passes in. A
 * ModelCoinList can break one of its largest coins: it asks the coin for its change and sorts
 * itself again.
 */
namespace Qvx.Game;

/// <summary>Beat points are shown as coins, like change.</summary>
public class ModelCoin(string id, int coinValue, int frame, int index) : ModelBase(id)
{
    public readonly int coinValue = coinValue;
    public readonly int frame = frame;
    public readonly int index = index;
    /// <summary>
    /// Filled at the first break and kept, since the change for a coin stays the same.
    /// </summary>
    readonly ModelCoinList smallerValue = new();

    public bool isCoin1() => isEqualFast(ModelCoinEnum.COIN_1);
    public bool isEqualFast(ModelCoin other) => index == other.index;

    /// <summary>What the coin breaks into: at least one of them is a single point.</summary>
    public ModelCoinList extractInSmallerValue(ModelCoinList output)
    {
        if (smallerValue.length == 0)
        {
            // One point is held back so that the coin cannot come out as itself: 25 is split as
            // 24, four 5s and four 1s, and the point held back makes a fifth 1.
            ModelCoinEnum.getInBigCoupure(coinValue - 1, smallerValue);
            smallerValue.push(ModelCoinEnum.COIN_1);
        }
        output.pushAll(smallerValue);
        return output;
    }
}

public static class ModelCoinEnum
{
    public static readonly ModelCoin NULL = new("", 0, -1, -1);
    /// <summary>
    /// Must stand above the coins: static fields are set in textual order, and create adds to ALL.
    /// </summary>
    public static readonly Catalogue<ModelCoin> ALL = new(NULL);

    // the names of the last three promise less than they are worth
    public static readonly ModelCoin
        COIN_1 = create(1),
        COIN_5 = create(5),
        COIN_25 = create(25),
        COIN_125 = create(125),
        COIN_500 = create(500),
        COIN_2500 = create(2_500),
        COIN_10000 = create(10_000),
        COIN_25000 = create(50_000),
        COIN_50000 = create(250_000),
        COIN_100000 = create(1_000_000);

    static ModelCoin create(int value) => ALL.add(new ModelCoin("coin" + (ALL.length + 1), value, ALL.length + 1, ALL.length));

    public static ModelCoin getFromId(string? id) => ALL.getFromId(id);
    public static ModelCoin getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;

    public static ModelCoin getHighestBelowOrEqualToValue(int value)
    {
        for (var i = ALL.length - 1; i >= 0; i--)
            if (ALL[i].coinValue <= value)
                return ALL[i];
        return NULL;
    }

    /// <summary>As few coins as possible.</summary>
    public static ModelCoinList getInBigCoupure(int num, ModelCoinList output) => getInCoupureLessOrEqualTo(num, ALL[^1], output);

    /// <summary>Coins as small as they may be without filling the screen.</summary>
    public static ModelCoinList getInSmallCoupure(int value, int coinMax, ModelCoinList output)
    {
        // Tried from the smallest coin up. The limit counts the chosen kind alone: 34 with a
        // coinMax of 6 takes six 5s, and four 1s come on top.
        foreach (var coin in ALL)
            if (value / coin.coinValue <= coinMax)
                return getInCoupureLessOrEqualTo(value, coin, output);
        return getInBigCoupure(value, output);
    }

    public static ModelCoinList getInCoupureLessOrEqualTo(int num, ModelCoin modelCoinHighest, ModelCoinList output)
    {
        // Each value divides the next one, so taking the most of each kind gives the fewest coins.
        // A num of zero or less, or NULL with its index of -1, adds nothing.
        for (var i = modelCoinHighest.index; i >= 0 && num > 0; i--)
        {
            addMultipleCoinInArray(num / ALL[i].coinValue, ALL[i], output);
            num %= ALL[i].coinValue;
        }
        return output;
    }

    /// <summary>How many coins that takes.</summary>
    public static int getMinimumWithMax(int value, ModelCoin modelCoin)
    {
        var count = 0;
        for (var i = modelCoin.index; i > 0; i--)
        {
            count += value / ALL[i].coinValue;
            value %= ALL[i].coinValue;
        }
        // What is left are single points: 37 from the 25 down is 1 + 2 + 2, five coins.
        return count + value;
    }

    public static void addMultipleCoinInArray(int n, ModelCoin modelCoin, ModelCoinList output)
    {
        for (var i = 0; i < n; i++) output.push(modelCoin);
    }
}

public class ModelCoinList : VectorFlash<ModelCoin>
{
    static readonly ModelCoinList temp = new();

    public void sortOnValue() => sort((a, b) => b.coinValue.CompareTo(a.coinValue));
    /// <summary>
    /// Tests values, not the number of coins: five 1s pass, and so does an empty list.
    /// </summary>
    public bool isOnly1CoinOrLess() => Array.TrueForAll(toArray(), coin => coin.coinValue <= 1);

    /// <summary>
    /// Counts runs of equal neighbours, so the list must be sorted: 25, 5, 5, 1 has one stacked
    /// coin and three kinds.
    /// </summary>
    public int getNumDifferentCoin() => length == 0 ? 0 : length - getNumStacked();

    public int getNumStacked()
    {
        var count = 0;
        for (var i = 1; i < length; i++)
            if (this[i].isEqualFast(this[i - 1]))
                count++;
        return count;
    }

    /// <summary>Breaks one coin of the largest kind.</summary>
    public void extractFirstBigCoin()
    {
        if (length == 0 || this[0].isCoin1()) return;
        var kind = this[0];
        // The last coin of the kind is taken. The search ends at index 0 at the latest, where kind
        // came from.
        var i = length - 1;
        while (!this[i].isEqualFast(kind)) i--;
        RemoveAt(i);
        temp.clear();
        pushAll(kind.extractInSmallerValue(temp));
        sortOnValue();
    }
}
