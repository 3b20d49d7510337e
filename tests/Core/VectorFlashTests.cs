/*
 * Pins the list type VectorFlash, whose indexing is more lenient than that of a .NET list. Reads
 * beyond the end give the default value, writes there grow the list, and negative positions throw.
 * Most of the second test runs on one list, so each step depends on the one before.
 */
namespace Qvx.Tests.App;

public class VectorFlashTests
{
    static VectorFlash<string> letters(string text) => new([.. text.Select(letter => letter.ToString())]);

    [Fact]
    public void Reading_past_the_end_is_soft_and_writing_there_fills_the_gap()
    {
        var vector = new VectorFlash<int>([1, 2, 3]);
        Assert.Equal(0, vector[5]);
        vector[5] = 9;
        Assert.Equal([1, 2, 3, 0, 0, 9], vector.toArray());
        // The value comes first and the index second.
        vector.setAt(7, 6);
        Assert.Equal(7, vector.length);
        Assert.Equal("i <= -1", Assert.ThrowsAny<Exception>(() => vector.setAt(1, -1)).Message);
        Assert.ThrowsAny<Exception>(() => vector[-1]);
        Assert.Null(new VectorFlash<string>().pickRandom());
    }

    [Fact]
    public void Changes_happen_in_place_but_reversing_and_joining_two_make_copies()
    {
        var vector = letters("abcd");
        vector.splice(1, 2);
        Assert.Equal("a,d", vector.join(","));
        // Builds a separate string object, so the duplicate is recognised by value.
        vector.addIfNotIn(new string('d', 1));
        vector.unshift("d");
        // Of d, a, d only the first d goes.
        vector.remove("d");
        Assert.Equal("ad", vector.join(""));
        Assert.Equal("da", vector.reverse().join(""));
        Assert.Equal("adad", vector.concat(vector).join(""));
        Assert.Equal("ad", vector.join(""));
        // Appending a list to itself must stop after the original items: a, d, a, d.
        vector.pushAll(vector);
        Assert.Equal(("a", "d", 2), (vector.shift(), vector.pop(), vector.length));
        vector.sort((x, y) => string.CompareOrdinal(x, y));
        Assert.Equal("ad", vector.join(""));
    }
}
