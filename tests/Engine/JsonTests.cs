/*
 * Checks that Json reads and writes without losing order, type or precision, that text it can't
 * read gives null instead of an exception, and that DataManager's copies share no inner
 * dictionary.
 */
namespace Qvx.Tests.Engine;

public class JsonTests
{
    [Fact]
    public void Comes_back_as_it_was_written()
    {
        // The big number is 2^53 + 1, which a double can't hold, so it survives only if whole
        // numbers are read as long.
        const string TEXT = """{"name":"Ünïted \"q\"\n","b":[1,2.5,-3e-7,true,null,"<&>"],"a":{"big":9007199254740993}}""";
        var value = Assert.IsType<Dictionary<string, object?>>(Json.Read(TEXT));
        Assert.Equal(["name", "b", "a"], value.Keys);
        var list = Assert.IsType<List<object?>>(value["b"]);
        Assert.Equal<object?>([1L, 2.5, -3e-7, true, null, "<&>"], list);
        Assert.Equal(TEXT.Replace("e-7", "E-07"), Json.Write(value));
    }

    [Fact]
    public void Numbers_that_json_lacks_are_written_as_texts() =>
        Assert.Equal("""{"a":"NaN","b":0.1,"c":18446744073709551615}""",
            Json.Write(new Dictionary<string, object?> { ["a"] = float.NaN, ["b"] = 0.1f, ["c"] = ulong.MaxValue }));

    /// <summary>
    /// An escaped half of a surrogate pair is refused too, as a value and as a key.
    /// </summary>
    [Theory]
    [InlineData("{\"a\":")]
    [InlineData("")]
    [InlineData(null)]
    [InlineData("plain")]
    [InlineData("""{"a":"\ud800"}""")]
    [InlineData("""{"\ud800":1}""")]
    public void Text_that_cannot_be_read_is_nothing(string? text) => Assert.Null(Json.Read(text));

    [Fact]
    public void Copies_of_dictionaries_go_all_the_way_down()
    {
        var original = DataManager.stringToDictionnary("""{"inner":{"x":1}}""")!;
        // The change goes into the inner dictionary, which a shallow copy would share with the
        // original.
        var clone = DataManager.cloneDict(original);
        ((Dictionary<string, object?>)clone["inner"]!)["x"] = 2;
        Assert.Equal("""{"inner":{"x":1}}""", Json.Write(original));
        Assert.Null(DataManager.stringToDictionnary("[1]"));
    }
}
