/*
 * Holds the texts of one language in a list indexed by entry id, and the table of keys and texts
 * that a language file carries. copyFromMetaAsset finds the entry of each key through TextFactory,
 * so the rows of a file may stand in another order than the ids. The constructor of
 * MetaLanguageAsset goes the other way and puts id i into row i.
 */
namespace Qvx.Game;

/// <summary>A language and its text of every entry.</summary>
public class ModelLanguage(string id, string fullName, string steamAPICode, ModelFont? useSpecificFont = null) : ModelBase(id)
{
    public VectorFlash<string> texts = new();
    public readonly string fullName = fullName;
    public string translationBy = "";
    public readonly string steamAPICode = steamAPICode;
    /// <summary>For letters that the fonts of the documents lack.</summary>
    public readonly ModelFont useSpecificFont = useSpecificFont ?? ModelFontEnum.NULL;

    /// <summary>
    /// Fills the gap before an id with empty texts: at length 2, id 4 pushes three, and then slot 4
    /// is set.
    /// </summary>
    public void addText(int id, string text)
    {
        while (texts.length <= id) texts.push("");
        texts[id] = text;
    }

    public string getText(int id) => hasTextAt(id) ? texts[id] : "";
    /// <summary>
    /// As uint, -1 becomes 4294967295, so one comparison refuses negative ids as well as those past
    /// the end.
    /// </summary>
    public bool hasTextAt(int id) => (uint)id < (uint)texts.length;
    public bool haveText(int id) => hasTextAt(id) && texts[id] != null;
    public bool hasData() => texts.length > 0;
    /// <summary>
    /// Takes a clone because addText and DEBUG_SetDummyText write into the list in place; a shared
    /// list would change both languages.
    /// </summary>
    public void copyFrom(ModelLanguage modelLanguage) => texts = modelLanguage.texts.clone();

    /// <summary>What the table lacks reads as empty, not as English.</summary>
    public void copyFromMetaAsset(MetaLanguageAsset asset)
    {
        texts = new VectorFlash<string>(asset.keys.Length);
        for (var i = 0; i < asset.keys.Length; i++)
        {
            var entry = TextFactory.getTextInstanceFromStaticVariableName(asset.keys[i]);
            // A key without an entry, or a row without a text, is logged and passed over; the
            // remaining rows still load.
            if (entry != null && i < asset.texts.Length) addText(entry.id, asset.texts[i]);
            else Log.Info($"WARNING : TextFactory :{fullName}: asset has deprecated key ({asset.keys[i]})");
        }
        if (VersionInfo.isDebug) logMissingKeyFromAsset(asset);
    }

    public void logMissingKeyFromAsset(MetaLanguageAsset asset)
    {
        // Goes by the length of this language's own list, and skips ids that no static field
        // names.
        for (var id = 0; id < texts.length; id++)
        {
            var key = TextFactory.getStaticVariableNameFromID(id);
            if (key != null && !asset.hasKey(key)) Log.Warn($"WARNING : TextFactory :{fullName}: no text found for {key}");
        }
    }

    public void DEBUG_SetDummyText()
    {
        // Replaces only slots that this list already has, so the English texts must have been
        // copied in before; an empty list stays empty.
        for (var id = 0; id < ModelLanguageEnum.ENGLISH.texts.length && id < texts.length; id++) texts[id] = "Pseudo";
    }

    public bool isPseudo() => isEquals(ModelLanguageEnum.PSEUDO);
    public bool isChinese() => isEquals(ModelLanguageEnum.CHINESE_SIMPLIFIED) || isEquals(ModelLanguageEnum.CHINESE_TRADITIONAL);
    /// <summary>Not every system has letters for it.</summary>
    public bool canBeWritten() => fullName.All(letter => TextLayout.CanShow(letter, id!));
    public bool isVisible() => !string.IsNullOrEmpty(id);
    public string getEnglishName() => fullName;
    public override string toString() => fullName;
    public bool hasToBeAddedToSpecialThanks() => translationBy != "";
    public string getSpecialThanksText() => $"{fullName.ToUpperInvariant()} BY\n{translationBy}";
}

/// <summary>The texts of one language as its file holds them: two arrays side by side.</summary>
public class MetaLanguageAsset
{
    public string[] keys = [];
    public string[] texts = [];

    public MetaLanguageAsset() { }

    public MetaLanguageAsset(ModelLanguage language)
    {
        keys = new string[language.texts.length];
        texts = language.texts.toArray();
        // An id without a named field gets an empty key instead of being left out, which keeps row
        // and id equal and both arrays equally long.
        for (var id = 0; id < keys.Length; id++) keys[id] = TextFactory.getStaticVariableNameFromID(id) ?? "";
    }

    public bool hasKey(string key) => Array.IndexOf(keys, key) >= 0;
}
