/*
 * Checks the table of texts and the languages that fill it: numbering, lookup by name, choice by
 * system language, replacement by a loaded table and stepping through the languages. Entries are
 * reached as static members or by name, and their text is read through the current language or a
 * given one. The current language is static state, so the constructor resets it, and xUnit runs
 * that before each test case.
 */
namespace Qvx.Tests.Presentation;

public class TextFactoryTests
{
    public TextFactoryTests() => GameStatics.reset();

    [Fact]
    public void entries_are_numbered_in_order()
    {
        Assert.Equal(0, TextFactory.NULL.id);
        Assert.Equal(" ", TextFactory.NULL.getText());
        Assert.Equal(748, TextFactory.AUTO_DISCOVER_YORV_PELAXIN_0.id);
        // what was added later comes behind, so that the numbers before it stay
        Assert.Equal(ModelLanguageEnum.ENGLISH.texts.length, TextFactory.GetNextTextId());
        Assert.True(TextFactory.AUTO_ITS_OVER_0.id > TextFactory.AUTO_DISCOVER_YORV_PELAXIN_0.id);
    }

    /// <summary>
    /// Pairs of language and region are tried in order: in "nl NL, fr CA, de AT" Dutch is unknown,
    /// so French wins before German is looked at. The predicate turns Japanese down, as a missing
    /// font would.
    /// </summary>
    [Theory]
    [InlineData("de DE", "de")]
    [InlineData("pt PT", "pt")]
    [InlineData("pt BR", "pt-BR")]
    [InlineData("zh CN", "zh-Hans")]
    [InlineData("zh TW", "zh-Hant")]
    [InlineData("nl NL, fr CA, de AT", "fr")]
    [InlineData("nl NL", "")]
    // no font here has its letters
    [InlineData("ja JP, fr FR", "fr")]
    public void the_game_speaks_the_first_language_of_the_system_that_it_knows(string preferred, string expected) =>
        Assert.Equal(expected, ModelLanguageEnum.getFromSystem(
            preferred.Split(", ").Select(pair => (pair[..2], pair[3..])), row => row != ModelLanguageEnum.JAPANESE).id);

    [Theory]
    [InlineData("AUTO_JOYSTICKS_0", true)]
    [InlineData("PS4_ONLINE_SESSION_NAME", true)]
    [InlineData("AUTO_DEBUG_LIVES", false)]
    [InlineData("auto_joysticks_0", false)]
    public void text_fields_find_auto_entries_only(string name, bool isFound) =>
        Assert.Equal(isFound, TextFactory.getTextInstance(name) != null);

    [Fact]
    public void a_language_table_replaces_the_english_texts()
    {
        var french = ModelLanguageEnum.FRANCAIS;
        Assert.Equal("TheOnlyButton", french.getText(TextFactory.ID_ACTION_DASH.id));
        // Keys and texts pair up by position. An unknown key is logged and passed over, and the
        // one after it is still read.
        french.copyFromMetaAsset(new MetaLanguageAsset { keys = ["NO_SUCH_KEY", "OBTAIN_BP"], texts = ["?", "Gagne [x] points"] });
        TextFactory.CRNT_LANG = french;
        Assert.Equal("Gagne 12 points", TextFactory.OBTAIN_BP.replaceX("12"));
        // The loaded table replaces the whole set: TheOnlyButton, which French gave before, is
        // gone.
        Assert.Equal("", TextFactory.ID_ACTION_DASH.getText());
        Assert.Equal("", TextFactory.getMsg(-1));
        Assert.Contains(Log.Recent, line => line.Text.Contains("NO_SUCH_KEY"));
    }

    [Fact]
    public void languages_go_round()
    {
        // PSEUDO comes last, so one step on from it wraps to ENGLISH, and one step back from
        // ENGLISH wraps to it.
        Assert.Same(ModelLanguageEnum.PSEUDO, ModelLanguageEnum.getNext(ModelLanguageEnum.RUSSIAN, 1));
        Assert.Same(ModelLanguageEnum.ENGLISH, ModelLanguageEnum.getNext(ModelLanguageEnum.PSEUDO, 1));
        Assert.Same(ModelLanguageEnum.PSEUDO, ModelLanguageEnum.getNext(ModelLanguageEnum.ENGLISH, -1));
        Assert.Equal("Pseudo", TextFactory.NULL.getTextFromLang(ModelLanguageEnum.PSEUDO));
    }
}
