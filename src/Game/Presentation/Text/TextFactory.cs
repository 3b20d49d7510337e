namespace Qvx.Game;

public static class TextFactory
{
    public static ModelLanguage CRNT_LANG = new("en");

    public static TextInstance? getTextInstance(string id) => null;
}
