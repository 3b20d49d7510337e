/*
 * Lays out the texts of drawn screens in each language and reports those larger than their field.
 * Fields are taken from the records of an ArtBook document, filled through TextField and measured.
 * The current language is static state in TextFactory, so it has to be set before a field loads
 * its text. An empty list of reports means that everything fits.
 */
using Qvx.Assets;

namespace Qvx.Tests.Content;

/// <summary>Screens must read in all languages.</summary>
public class ScreenTextTests
{
    /// <summary>
    /// Drawn once, when first asked for, and shared by later tests, as xUnit makes a new instance
    /// of the class for each.
    /// </summary>
    static readonly Lazy<ModelFlaAsset> POPUPS = new(() => ArtBook.Draw(ModelFlaEnum.QVX_INTERFACES_02, out _));

    public ScreenTextTests()
    {
        GameStatics.reset();
        TextFactory.init();
        // Comes after the reset and init, and fills the languages with their texts; without it the
        // fields could not be measured in translation.
        foreach (var language in TextBook.Languages) ModelLanguageEnum.getFromId(language).copyFromMetaAsset(TextBook.Write(language));
    }

    /// <summary>
    /// A font name is what tells a text field from other children.
    /// </summary>
    static IEnumerable<MetaDisplayObject> fields(ModelFlaAsset document) => document.allSymbols.OfType<DrawnClip>()
        .SelectMany(symbol => symbol.tracks).Select(track => track.record).Where(record => record.textFieldInfo.fontName != "");

    static MetaDisplayObject[] tableFields(string document) =>
        [.. fields(ArtBook.Draw(ModelFlaEnum.getFromId(document), out _)).Where(record => record.name.StartsWith("AUTO_"))];

    static IEnumerable<string> overflows(MetaDisplayObject record, string name, Func<string>? text = null)
    {
        foreach (var language in TextBook.Languages.Prepend("en"))
        {
            // Stays set after the loop, so code that depends on a language must choose its own.
            TextFactory.CRNT_LANG = ModelLanguageEnum.getFromId(language);
            var field = new TextField();
            field.LoadFromMeta(record);
            // Text is a function so that it is asked for only now, in the language just set; a
            // ready string would be the same in every pass.
            if (text != null) field.text = text();
            var layout = field.layOut(out _, out _);
            // lines are a little closer than the box allows for
            if (layout.Width > record.width + 2 || layout.Height > record.height + 2)
                yield return $"{name} {language}: {layout.Width:0}x{layout.Height:0} in {record.width}x{record.height}";
        }
    }

    [Theory]
    [InlineData("QVX_INTERFACES_02")]
    [InlineData("QVX_INTERFACES_MAINMENU")]
    [InlineData("QVX_INTERFACES_OPTIONS")]
    [InlineData("QVX_INTERFACES_MULTIPLAYER")]
    public void Words_fit_into_their_fields_in_every_language(string document)
    {
        var records = tableFields(document);
        // Without this, a document with no AUTO_ fields would pass unchecked.
        Assert.NotEmpty(records);
        Assert.Empty(records.SelectMany(record => overflows(record, record.name)));
    }

    [Fact]
    public void Messages_of_pop_ups_fit_into_two_lines()
    {
        // This one field stands for the box in which each message is measured.
        var message = fields(POPUPS.Value).First(record => record.name == "msg1Txt");
        string[] names = [.. typeof(TextFactory).GetFields().Select(field => field.Name)
            .Where(name => name.EndsWith("_MSG1") || name.EndsWith("_MSG2") || name.StartsWith("ERROR_MSG_"))];
        // Names are found by reflection and their endings, so a renaming could silently empty the
        // list; the count guards against that.
        Assert.True(names.Length > 40);
        Assert.Empty(names.SelectMany(name => overflows(message, name, () => TextFactory.getTextInstanceFromStaticVariableName(name)!.getText())));
    }
}
