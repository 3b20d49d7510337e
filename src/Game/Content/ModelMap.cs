namespace Qvx.Game;

public class ModelMap(string id, int frame) : ModelBase(id)
{
    public readonly int frame = frame;
    public ModelFla[] flasToLoad = [];

    public List<ModelStoryCheckpoint> getSongsToLoad() => [];
    public ModelBackGround getRandomBackground() => ModelBackGroundEnum.pickRandom();
}

public static class ModelMapEnum
{
    public static readonly ModelMap NULL = new("", -1);
    public static readonly VectorFlash<ModelMap> ALL = new();

    public static readonly ModelMap
        MAP_CAVERN = new("MAP_CAVERN", 1),
        MAP_CAVERN_ELEVATOR = new("MAP_CAVERN_ELEVATOR", 1),
        MAP_INDUSTRY_ENTRY = new("MAP_INDUSTRY_ENTRY", 1),
        MAP_INDUSTRY_PART1 = new("MAP_INDUSTRY_PART1", 1),
        MAP_INDUSTRY_PART2 = new("MAP_INDUSTRY_PART2", 1),
        MAP_INDUSTRY_PART3 = new("MAP_INDUSTRY_PART3", 1),
        MAP_INDUSTRY_PART4 = new("MAP_INDUSTRY_PART4", 1),
        MAP_INDUSTRY_PART5 = new("MAP_INDUSTRY_PART5", 1),
        MAP_PARADISE = new("MAP_PARADISE", 1),
        MAP_PARADISE_ENTRY = new("MAP_PARADISE_ENTRY", 1),
        MAP_PARADISE_ENTRY_END = new("MAP_PARADISE_ENTRY_END", 1),
        MAP_PARADISE_NEW_GAME = new("MAP_PARADISE_NEW_GAME", 1),
        MAP_PROMO_EVENT = new("MAP_PROMO_EVENT", 1),
        MAP_PROMO_QZ_EVENT = new("MAP_PROMO_QZ_EVENT", 1),
        MAP_TUTORIAL = new("MAP_TUTORIAL", 1),
        MAP_VOLCAN_ELEVATOR = new("MAP_VOLCAN_ELEVATOR", 1),
        MAP_VOLCAN_EXIT = new("MAP_VOLCAN_EXIT", 1),
        MAP_VOLCAN_ENTRY = new("MAP_VOLCAN_ENTRY", 1),
        MAP_VOLCAN_PART1 = new("MAP_VOLCAN_PART1", 1),
        MAP_VOLCAN_PART2 = new("MAP_VOLCAN_PART2", 1);
}
