/*
 * Gives the text of an entry in the current language, and links entries to the names of the static
 * fields that hold them. init copies English into the other languages; tryToLoadDataFromBundles
 * then replaces the texts of those whose asset is found, and the rest keep their English. Called
 * the other way round, init would overwrite what was loaded.
 */
using System.Reflection;

namespace Qvx.Game;

/// <summary>Every text that players see.</summary>
public static partial class TextFactory
{
    static Dictionary<string, TextInstance>? dictOfVarName;
    static Dictionary<int, string>? dictOfVarNameByIndex;

    /// <summary>Every language starts as English.</summary>
    public static void init()
    {
        checkToBuildInternalVariableNameTables();
        ModelLanguageEnum.allCopyFromEnglish();
        // Must follow the copy: the dummy text only goes into slots that the list already has.
        ModelLanguageEnum.PSEUDO.DEBUG_SetDummyText();
    }

    public static void tryToLoadDataFromBundles()
    {
        foreach (var language in ModelLanguageEnum.ALL)
        {
            // English is the source of the copies, and the pseudo language keeps its dummy text,
            // so neither is read from an asset.
            if (language.isEquals(ModelLanguageEnum.ENGLISH) || language.isPseudo()) continue;
            var asset = AssetManager.LoadAssetFromBundleOrResourceSync(ModelLanguageEnum.languageAssetFolder, language.id + ".asset");
            if (asset is MetaLanguageAsset table) language.copyFromMetaAsset(table);
        }
    }

    /// <summary>In small letters, unless the language needs its capitals.</summary>
    public static string small(string text) => CRNT_LANG.isEquals(ModelLanguageEnum.GERMAN) ? text : text.ToLowerInvariant();

    public static string getMsg(int id) => id < 0 ? "" : CRNT_LANG.getText(id);

    /// <summary>Finds auto entries only.</summary>
    public static TextInstance? getTextInstance(string id) => findTextInstanceFromNameOfVar(id);

    public static TextInstance? findTextInstanceFromNameOfVar(string id)
    {
        // Compares with autoId, not with the field name that getTextInstanceFromStaticVariableName
        // goes by; the first match wins.
        foreach (var entry in AUTO_TEXT)
            if (entry.autoId == id)
                return entry;
        return null;
    }

    public static TextInstance? getTextInstanceFromStaticVariableName(string name)
    {
        checkToBuildInternalVariableNameTables();
        return dictOfVarName!.GetValueOrDefault(name);
    }

    public static string? getStaticVariableNameFromID(int i)
    {
        checkToBuildInternalVariableNameTables();
        return dictOfVarNameByIndex!.GetValueOrDefault(i);
    }

    static void checkToBuildInternalVariableNameTables()
    {
        // Both tables are built together on first need, so a lookup by name or id also works
        // before init.
        if (dictOfVarName == null || dictOfVarNameByIndex == null) createInternalVariableNameTables();
    }

    public static void createInternalVariableNameTables()
    {
        dictOfVarName = [];
        dictOfVarNameByIndex = [];
        foreach (var field in typeof(TextFactory).GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            // Public static fields that hold something other than a TextInstance, or null, are
            // passed over.
            if (field.GetValue(null) is not TextInstance entry) continue;
            dictOfVarName[field.Name] = entry;
            // When two fields hold the same id, both names find their entry, but the id keeps only
            // the name met last.
            dictOfVarNameByIndex[entry.id] = field.Name;
        }
    }

    internal static void reset() => CRNT_LANG = ModelLanguageEnum.ENGLISH;
}
