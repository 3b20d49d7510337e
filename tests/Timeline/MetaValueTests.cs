/*
 * Checks how a value turns its text into a number and a truth. Plain texts and sums are worked out
 * when set, while a text with random is worked out anew at each read. The setters differ in which
 * of the stored forms they change.
 */
namespace Qvx.Tests.Timeline;

public class MetaValueTests
{
    [Theory]
    [InlineData("12.5", 12.5f, false)]
    [InlineData("-3", -3f, false)]
    [InlineData("1", 1f, true)]
    [InlineData("true", 0f, true)]
    [InlineData("True", 0f, false)]
    [InlineData("2*3", 6f, false)]
    [InlineData("(1+2)*10", 30f, false)]
    [InlineData("[1,2]", 0f, false)]
    [InlineData("left", 0f, false)]
    [InlineData("", 0f, false)]
    [InlineData(null, 0f, false)]
    public void Texts_read_as_numbers_and_truths(string? text, float number, bool truth)
    {
        var value = new MetaValue();
        // A first value of 7 shows whether anything of it is left when the next text is no number,
        // empty or null.
        value.setValueAndBakeIfNeeded("7");
        value.setValueAndBakeIfNeeded(text);
        Assert.Equal((number, truth), (value.getSimpleValueAsNumber(), value.getSimpleValueAsBool()));
    }

    [Fact]
    public void A_random_text_is_drawn_at_each_read()
    {
        var value = new MetaValue();
        value.setValueAndBakeIfNeeded("100+random(10)");
        FlashUtils.SetParserRandom(0.5f);
        // The drawn fraction is multiplied by 10: 100 + 0.5 * 10 = 105, and 102 with 0.2.
        Assert.Equal(105, value.getSimpleValueAsNumber());
        FlashUtils.SetParserRandom(0.2f);
        Assert.Equal(102, value.getSimpleValueAsNumber());
    }

    [Fact]
    public void A_value_keeps_what_it_was_set_as()
    {
        var value = new MetaValue();
        value.setValueAsString("5");
        // Setting a string this way does not parse it, so the number stays 0.
        Assert.Equal(0, value.getSimpleValueAsNumber());
        value.setValueAsNumber(1.5f);
        Assert.Equal(("1.5", 1.5f), (value.getSimpleValue(), value.getSimpleValueAsNumber()));
        value.setValueAsBool(true);
        // Setting a truth changes the text to "1" but leaves the earlier number, so the two
        // disagree here.
        Assert.Equal(("1", true, 1.5f), (value.getSimpleValue(), value.getSimpleValueAsBool(), value.getSimpleValueAsNumber()));
    }
}
