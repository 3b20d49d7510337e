/*
 * Builds the story's maps and the kinds of node that stand on them, each in its own catalogue. A
 * map is put together from a set of node animations, a factory for its logic, the documents to
 * load, the backgrounds for its levels and a panel frame; create passes these to ModelMap and
 * registers the result. Static fields initialise from top to bottom, so the animation sets come
 * first, then NULL and ALL, then the maps. ModelMap refers back to these fields for its music
 * table and promo check.
 */
using BackGround = Qvx.Game.ModelBackGroundEnum;
using Clip = Qvx.Game.ModelFlashAnimationEnum;
using Fla = Qvx.Game.ModelFlaEnum;

namespace Qvx.Game;

/// <summary>The parts of the story's world. The save keeps their progress in this order.</summary>
public static class ModelMapEnum
{
    /// <summary>
    /// One set for each look, shared by the maps of that look. The order inside is open, close,
    /// enter, game over; the four have the same type, so the compiler does not notice a swap. These
    /// must stay above NULL and the maps, because the ModelMap constructor reads nodes.open at once
    /// and would fail on a null set.
    /// </summary>
    static readonly MapNodeAnims
        NONE = new(Clip.NULL, Clip.NULL, Clip.NULL, Clip.NULL),
        TUTO = new(Clip.FX_OPEN_NODE_TUTO, Clip.FX_CLOSE_NODE_TUTO, Clip.FX_ENTER_LEVEL_TUTO, Clip.FX_GAMEOVER_NODE_TUTO),
        CAVERN = new(Clip.FX_OPEN_NODE_CAVERN, Clip.FX_CLOSE_NODE_CAVERN, Clip.FX_ENTER_LEVEL_CAVERN, Clip.FX_GAMEOVER_NODE_CAVERN),
        PARADISE = new(Clip.FX_OPEN_NODE_PARADISE, Clip.FX_CLOSE_NODE_PARADISE, Clip.FX_ENTER_LEVEL_PARADISE, Clip.FX_GAMEOVER_NODE_PARADISE),
        VOLCAN = new(Clip.FX_OPEN_NODE_VOLCAN, Clip.FX_CLOSE_NODE_VOLCAN, Clip.FX_ENTER_LEVEL_VOLCAN, Clip.FX_GAMEOVER_NODE_VOLCAN),
        INDUSTRY = new(Clip.FX_OPEN_NODE_INDUSTRY, Clip.FX_CLOSE_NODE_INDUSTRY, Clip.FX_ENTER_LEVEL_INDUSTRY, Clip.FX_GAMEOVER_NODE_INDUSTRY),
        QZ = new(Clip.FX_OPEN_NODE_QZ_TUTO, Clip.FX_CLOSE_NODE_QZ_TUTO, Clip.FX_ENTER_LEVEL_QZ_TUTO, Clip.FX_GAMEOVER_NODE_QZ_TUTO);

    /// <summary>
    /// The only map without a logic factory, so createLogic must not be called on it. It has no
    /// backgrounds either, so getRandomBackground picks from the whole set for it.
    /// </summary>
    public static readonly ModelMap NULL = new("", Clip.NULL, null, NONE, [], [], -1);
    /// <summary>
    /// Needs NULL above it and the maps below it: create adds to this catalogue while the fields
    /// below are still being set.
    /// </summary>
    public static readonly Catalogue<ModelMap> ALL = new(NULL);

    /// <summary>
    /// As saved progress follows this order, a map put in the middle would move the later ones by
    /// one place and give them their neighbour's progress; add new maps after the last. That is
    /// also why place says nothing about region: MAP_PARADISE_ENTRY_END stands after the industry
    /// maps, yet uses the CAVERN node animations, LIST_CAVERN and frame 2. Each logic is wrapped in
    /// a lambda, so registering a map does not build its logic. A document may be listed by several
    /// maps, as QVX_MAP_DARKHOLE is by MAP_CAVERN, MAP_VOLCAN_ENTRY and MAP_VOLCAN_PART1.
    /// </summary>
    public static readonly ModelMap
        MAP_PROMO_SANDBOX = create("mapPromoSandbox", Clip.FX_MAP_PROMO_EVENT_SANDBOX_ANIM, () => new LogicMapPromoEventSandbox(), TUTO,
            [Fla.QVX_MAPPROMOEVENTSANDBOX, Fla.QVX_MAPFRIENDS], BackGround.LIST_STANDARD, 1),
        MAP_PROMO_EVENT = create("mapPromoEvent", Clip.MAP_PROMO_EVENT_ANIM, () => new LogicMapPromoEvent(), TUTO,
            [Fla.QVX_MAPPROMO], BackGround.LIST_STANDARD, 1),
        MAP_PROMO_QZ_EVENT = create("mapPromoQZEvent", Clip.MAP_PROMO_QZ_EVENT_ANIM, () => new LogicMapPromoQZEvent(), QZ,
            [Fla.QVX_MAPPROMO_QZ], BackGround.LIST_STANDARD, 1),
        MAP_STORY_SELECT = create("mapStorySelect", Clip.FX_STORY_SELECT, () => new LogicMapStorySelect(), INDUSTRY, [], BackGround.LIST_STANDARD, 1),
        MAP_TUTORIAL = create("mapTutorial", Clip.MAP_TUTORIAL_ANIM, () => new LogicMapTutorial(), TUTO,
            [Fla.QVX_MAPTUTO, Fla.QVX_MAPCAVERN_LIGHT], BackGround.LIST_STANDARD, 1),
        MAP_CAVERN = create("mapCavern", Clip.MAP_CAVERN, () => new LogicMapCavern(), CAVERN,
            [Fla.QVX_MAPCAVERN, Fla.QVX_MAPCAVERN_BG_01, Fla.QVX_MAPCAVERN_BG_02, Fla.QVX_MAPCAVERN_BG_03, Fla.QVX_MAPTUTO,
                Fla.QVX_MAP_DARKHOLE, Fla.QVX_MAPPREPARADISE, Fla.QVX_MAPCAVERN_BOSSOUT, Fla.QVX_MAPCAVERN_ROUNDTUNNEL, Fla.QVX_MAPCAVERN_LIGHT],
                BackGround.LIST_CAVERN, 2),
        MAP_CAVERN_ELEVATOR = create("mapCavern_Elevator", Clip.FX_ELEVATOR_BG_CAVERN, () => new LogicMapCavern_Elevator(), CAVERN,
            [Fla.QVX_ELEVATOR_CAVERN], BackGround.LIST_CAVERN, 2),
        MAP_PARADISE_ENTRY = create("mapParadise_Entry", Clip.MAP_PARADISE_ENTRY, () => new LogicMapParadise_Entry(), PARADISE,
            [Fla.QVX_MAPPARADISE_ENTRY, Fla.QVX_MAPPARADISE_BG_01, Fla.QVX_MAPPARADISE_BG_02, Fla.QVX_MAPPARADISE_BG_03], BackGround.LIST_CAVERN, 2),
        MAP_PARADISE = create("mapParadise", Clip.MAP_PARADISE, () => new LogicMapParadise(), PARADISE,
            [Fla.QVX_MAPPARADISE, Fla.QVX_MAPPARADISE_BG_01, Fla.QVX_MAPPARADISE_BG_02, Fla.QVX_MAPPARADISE_BG_04, Fla.QVX_MAPPARADISE_BG_05],
                BackGround.LIST_STANDARD, 2),
        MAP_PARADISE_NEW_GAME = create("mapParadise_NewGame", Clip.MAP_PARADISE_NEWGAME, () => new LogicMapParadiseNewGame(), PARADISE,
            [Fla.QVX_MAPPARADISE_NEWGAME, Fla.QVX_MAPPARADISE_BG_03], BackGround.LIST_BOSSES, 2),
        MAP_VOLCAN_ENTRY = create("mapVolcan_Entry", Clip.MAP_VOLCAN_ENTRY, () => new LogicMapVolcan_Entry(), VOLCAN,
            [Fla.QVX_MAPVOLCAN_ENTRY, Fla.QVX_MAPVOLCAN_ENTRY_BG_01, Fla.QVX_MAPVOLCAN_ENTRY_BG_02, Fla.QVX_MAPVOLCAN_ENTRY_BG_05,
                Fla.QVX_MAPFRIENDS, Fla.QVX_MAP_DARKHOLE],
                BackGround.LIST_VOLCANO, 3),
        MAP_VOLCAN_PART1 = create("mapVolcan_Part1", Clip.MAP_VOLCAN_PART1, () => new LogicMapVolcan_Part1(), VOLCAN,
            [Fla.QVX_MAPVOLCAN_PART1, Fla.QVX_MAPVOLCAN_PART1_BG_01, Fla.QVX_MAP_DARKHOLE], BackGround.LIST_VOLCANO, 4),
        MAP_VOLCAN_PART2 = create("mapVolcan_Part2", Clip.MAP_VOLCAN_PART2, () => new LogicMapVolcan_Part2(), VOLCAN,
            [Fla.QVX_MAPVOLCAN_PART2, Fla.QVX_MAPVOLCAN_PART2_BG_01], BackGround.LIST_VOLCANO, 4),
        MAP_VOLCAN_EXIT = create("mapVolcan_Exit", Clip.MAP_VOLCAN_EXIT, () => new LogicMapVolcan_Exit(), VOLCAN,
            [Fla.QVX_MAPVOLCAN_ENTRY, Fla.QVX_MAPVOLCAN_ENTRY_BG_01, Fla.QVX_MAPVOLCAN_ENTRY_BG_02, Fla.QVX_MAPVOLCAN_ENTRY_BG_03,
                Fla.QVX_MAPVOLCAN_ENTRY_BG_04, Fla.QVX_MAPVOLCAN_ENTRY_BG_05],
                BackGround.LIST_VOLCANO, 4),
        MAP_VOLCAN_ELEVATOR = create("mapVolcan_Elevator", Clip.FX_ELEVATOR_BG_VOLCAN, () => new LogicMapVolcan_Elevator(), VOLCAN,
            [Fla.QVX_ELEVATOR_VOLCAN], BackGround.LIST_VOLCANO, 4),
        MAP_INDUSTRY_ENTRY = create("mapIndustry_Entry", Clip.MAP_INDUSTRY_ENTRY, () => new LogicMapIndustry_Entry(), INDUSTRY,
            [Fla.QVX_MAPINDUSTRY_ENTRY, Fla.QVX_MAPFRIENDS, Fla.QVX_MAPCAVERN_LIGHT], BackGround.LIST_INDUSTRY, 5),
        MAP_INDUSTRY_PART1 = create("mapIndustry_Part1", Clip.MAP_INDUSTRY_PART1, () => new LogicMapIndustry_Part1(), INDUSTRY,
            [Fla.QVX_MAPINDUSTRY_PART1, Fla.QVX_MAPFRIENDS], BackGround.LIST_INDUSTRY, 5),
        MAP_INDUSTRY_PART2 = create("mapIndustry_Part2", Clip.MAP_INDUSTRY_PART2, () => new LogicMapIndustry_Part2(), INDUSTRY,
            [Fla.QVX_MAPINDUSTRY_PART2, Fla.QVX_MAPFRIENDS], BackGround.LIST_INDUSTRY, 5),
        MAP_INDUSTRY_PART3 = create("mapIndustry_Part3", Clip.MAP_INDUSTRY_PART3, () => new LogicMapIndustry_Part3(), INDUSTRY,
            [Fla.QVX_MAPINDUSTRY_PART3, Fla.QVX_MAPINDUSTRY_PART3_OUTRO, Fla.QVX_MAPFRIENDS], BackGround.LIST_INDUSTRY, 5),
        MAP_INDUSTRY_PART4 = create("mapIndustry_Part4", Clip.MAP_INDUSTRY_PART4, () => new LogicMapIndustry_Part4(), INDUSTRY,
            [Fla.QVX_MAPINDUSTRY_PART4, Fla.QVX_MAPINDUSTRY_PART4_BG_01], BackGround.LIST_INDUSTRY, 6),
        MAP_INDUSTRY_PART5 = create("mapIndustry_Part5", Clip.MAP_INDUSTRY_PART5, () => new LogicMapIndustry_Part5(), INDUSTRY,
            [Fla.QVX_MAPINDUSTRY_PART5, Fla.QVX_INGAMEVISUALS_FINALBOSS_2], BackGround.LIST_INDUSTRY, 6),
        MAP_PARADISE_ENTRY_END = create("mapParadise_Entry_End", Clip.MAP_PARADISE_ENTRY_END, () => new LogicMapParadise_Entry_End(), CAVERN,
            [Fla.QVX_MAPPARADISE_ENTRYEND, Fla.QVX_MAPPARADISE_BG_03, Fla.QVX_MAPPARADISE_BG_04, Fla.QVX_MAPPARADISE_BG_05], BackGround.LIST_CAVERN, 2);

    /// <summary>
    /// The factory may not be null here, though the ModelMap constructor allows it for NULL, so
    /// createLogic finds one on the maps made this way. An empty document list is fine:
    /// MAP_STORY_SELECT names nothing to load.
    /// </summary>
    public static ModelMap create(
        string id, ModelFlashAnimation animId, Func<LogicMap> logicClass, MapNodeAnims nodes, ModelFla[] documents, ModelBackGround[] backgrounds, int frame) =>
        ALL.add(new ModelMap(id, animId, logicClass, nodes, documents, backgrounds, frame));

    /// <summary>
    /// Takes the id given to create, which differs from the field name: "mapCavern_Elevator" for
    /// MAP_CAVERN_ELEVATOR.
    /// </summary>
    public static ModelMap getFromId(string? id) => ALL.getFromId(id);
    /// <summary>
    /// The index depends on the order of the fields above, the same order the save relies on.
    /// </summary>
    public static ModelMap getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}

/// <summary>What stands on a node.</summary>
public class ModelMapNode(string id) : ModelBase(id);

/// <summary>
/// Kinds of node, built in the same way as the maps: NULL, then the catalogue, then entries that
/// register themselves.
/// </summary>
public static class ModelMapNodeEnum
{
    /// <summary>
    /// Means that no kind is known. A node known to have nothing on it is EMPTY, a registered kind
    /// with an id of its own.
    /// </summary>
    public static readonly ModelMapNode NULL = new("");
    public static readonly Catalogue<ModelMapNode> ALL = new(NULL);

    /// <summary>
    /// The ids are shorter than the field names: HELICO_SPOT is found as "helico" and NORMAL_SONG
    /// as "normal".
    /// </summary>
    public static readonly ModelMapNode
        NORMAL_SONG = create("normal"),
        HELICO_SPOT = create("helico"),
        BOAT_SPOT = create("boat"),
        INTERACTIVE = create("interactive"),
        EMPTY = create("empty");

    /// <summary>
    /// Returns what the catalogue hands back, so the field and the catalogue lead to one kind that
    /// can be compared directly.
    /// </summary>
    public static ModelMapNode create(string id) => ALL.add(new ModelMapNode(id));
    public static ModelMapNode getFromId(string? id) => ALL.getFromId(id);
    /// <summary>
    /// Goes by place in the catalogue, so a kind added in the middle changes the index of those
    /// after it.
    /// </summary>
    public static ModelMapNode getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
