/*
 * Checks how a text field chooses its words, its font and its size. The helper make loads a field
 * from a record of a centred text in a box 200 wide; the tests then vary the name, the language,
 * the font rule, the text or the height and read back what the field made of it. The language is
 * static state, so the constructor resets it before each case.
 */
namespace Qvx.Tests.Presentation;

public class TextFieldTests
{
    public TextFieldTests() => GameStatics.reset();

    static TextField make(string name = "title", string text = "hello", string id = "-1", string font = "RoundBold", float height = 40)
    {
        var field = new TextField();
        field.LoadFromMeta(new MetaDisplayObject
        {
            name = name, width = 200, height = height,
            textFieldInfo = new MetaTextFieldInfo { text = text, textId = id, fontName = font, textSize = 34, textAlign = "c" },
        });
        return field;
    }

    [Fact]
    public void A_name_that_begins_with_AUTO_beats_the_text_of_the_record()
    {
        var entry = TextFactory.AUTO_ONLINE_0;
        Assert.Equal("hello", make().text);
        // The text id is matched against autoId. An AUTO name goes first, so an unknown id does
        // not disturb it, and an AUTO name without an entry shows itself in brackets.
        Assert.Equal(entry.getText(), make(id: entry.autoId).text);
        Assert.Equal(entry.getText(), make(entry.autoId, id: "unknown").text);
        Assert.Equal("[AUTO_NOTHING]", make("AUTO_NOTHING").text);
    }

    [Fact]
    public void Texts_follow_the_language()
    {
        TextFactory.init();
        var layer = new FlashSprite("layer");
        TextField translated = make("AUTO_ONLINE_0"), literal = make();
        layer.addChild(translated);
        layer.addChild(literal);
        TextFactory.CRNT_LANG = ModelLanguageEnum.PSEUDO;
        // The report to the layer reaches its children: the field with an entry takes the new
        // text, the literal one keeps its own.
        layer.ReportLanguageChanged();
        Assert.Equal(("Pseudo", "hello"), (translated.text, literal.text));
    }

    /// <summary>
    /// ACCORDING_TO_TEXT goes by the letters and not by the language: with Japanese set, "Anna"
    /// stays in RoundBold, and "あんな" gets noto rather than NotoJP.
    /// </summary>
    [Theory]
    [InlineData(FontPick.FONT_PICK_ACCORDING_TO_LANGUAGE, "Anna", "NotoJP")]
    [InlineData(FontPick.FONT_PICK_FROM_META, "Anna", "RoundBold")]
    [InlineData(FontPick.FONT_PICK_NOTO, "Anna", "noto")]
    [InlineData(FontPick.FONT_PICK_ACCORDING_TO_TEXT, "Anna", "RoundBold")]
    [InlineData(FontPick.FONT_PICK_ACCORDING_TO_TEXT, "あんな", "noto")]
    public void The_font_follows_its_rule(FontPick rule, string text, string expected)
    {
        TextFactory.CRNT_LANG = ModelLanguageEnum.JAPANESE;
        var field = make();
        field.setFontPicking(rule);
        field.text = text;
        Assert.Equal(expected, field.fontName);
    }

    [Fact]
    public void Long_texts_get_smaller_before_they_take_another_line()
    {
        var field = make(text: "short");
        var small = field.textWidth;
        // Centred text in a box of 200 ends half its own width to the right of 100.
        Assert.Equal(100 + small / 2, field.textRight, 0.01f);
        field.text = "a little too long";
        Assert.InRange(field.textWidth, 195, 200.5f);
        // Shrinking has a limit: on one line this text still takes more than 300, and only line
        // breaks bring it back within 200.
        field.text = "much too long for a box as small as this one";
        Assert.True(field.textWidth > 300);
        field.PATCH_forceSingleLine = false;
        Assert.True(field.textWidth <= 200);
        Assert.True(make(text: field.text, height: 90).textWidth <= 200, "A box with room for two lines breaks by itself");
    }

    /// <summary>
    /// Light alone leads to font 1, but LightOrBold leads to 0, so Bold outweighs it.
    /// </summary>
    [Theory]
    [InlineData("RoundBold", 0)]
    [InlineData("LightOrBold", 0)]
    [InlineData("Some Light Font", 1)]
    [InlineData("noto", 1)]
    [InlineData("NotoKR", 3)]
    public void Documents_name_fonts_loosely(string name, int index) => Assert.Equal(index, ModelFontEnum.getFromFontName(name).index);
}
