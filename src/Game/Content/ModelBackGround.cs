namespace Qvx.Game;

public class ModelBackGround(string id) : ModelBase(id);

public static class ModelBackGroundEnum
{
    public static readonly ModelBackGround NULL = new("");
    public static readonly Catalogue<ModelBackGround> ALL = new(NULL);

    public static ModelBackGround getFromId(string? id) => ALL.getFromId(id);
    public static ModelBackGround getFromIndex(int index) => ALL.getFromIndex(index);
}
