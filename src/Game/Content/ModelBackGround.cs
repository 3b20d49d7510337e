namespace Qvx.Game;

public class ModelBackGround(string id, uint stageColor = 0, int frame = 1) : ModelBase(id)
{
    public readonly uint stageColor = stageColor;
    public readonly int frame = frame;
}

public static class ModelBackGroundEnum
{
    public static readonly ModelBackGround NULL = new("");
    public static readonly Catalogue<ModelBackGround> ALL = new(NULL);

    public static readonly ModelBackGround
        BLACK = ALL.add(new ModelBackGround("black")),
        WHITE = ALL.add(new ModelBackGround("white", 0xFFFFFF));

    public static ModelBackGround getFromId(string? id) => ALL.getFromId(id);
    public static ModelBackGround getFromIndex(int index) => ALL.getFromIndex(index);
    public static ModelBackGround pickRandom() => BLACK;
}
