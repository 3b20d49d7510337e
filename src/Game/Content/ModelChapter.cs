namespace Qvx.Game;

public class ModelChapter(string id) : ModelBase(id)
{
    public ModelStoryCheckpoint level => ModelStoryCheckpointEnum.NULL;
}

public static class ModelChapterEnum
{
    public static readonly ModelChapter
        CHAPTER_CAVERN_0 = new("mapCavern_0"),
        CHAPTER_INDUSTRY_2 = new("mapIndustry_2");
}
