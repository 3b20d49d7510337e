namespace Qvx.Game;

/// <summary>One entry of the text table; what it says depends on the current language.</summary>
public class TextInstance(int id, string autoId)
{
    public readonly int id = id;
    public readonly string autoId = autoId;

    public string getText() => TextFactory.getMsg(id);
    public string toString() => getText();
    /// <summary>In a box of the system. On many a Linux those lack all but western letters, so that English stands below.</summary>
    public string getBoxText() => OperatingSystem.IsLinux() && getText().Any(letter => letter > 'ÿ') ? $"{getText()}\n{getEngText()}" : getText();
    public string replaceX(string value) => FlashUtils.myReplace(getText(), TextConstants.X_CROCHET, value);
    public string getTextFromLang(ModelLanguage l) => l == ModelLanguageEnum.ENGLISH || l.hasTextAt(id) ? l.getText(id) : getEngText();
    public string getEngText() => ModelLanguageEnum.ENGLISH.getText(id);
}

public static class TextConstants
{
    public const string X_CROCHET = "[x]";
}
