/*
 * Holds what the game needs to show and run one part of the story's world: its animations,
 * documents, backgrounds, panel frame and music. The maps themselves are built in ModelMapEnum,
 * which passes in a factory for the map's logic; createLogic runs it when an actor needs the
 * logic. Music is not passed in but looked up in a shared table on first request and then kept by
 * the map.
 */
using System.Diagnostics.CodeAnalysis;
using Level = Qvx.Game.ModelStoryCheckpointEnum;
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Game;

/// <summary>Animations of a map's nodes.</summary>
public sealed record MapNodeAnims(ModelFlashAnimation open, ModelFlashAnimation close, ModelFlashAnimation enter, ModelFlashAnimation gameOver);

/// <summary>A part of the story's world.</summary>
public class ModelMap(
    string id, ModelFlashAnimation animId, Func<LogicMap>? logicClass, MapNodeAnims nodes, ModelFla[] flasToLoad, ModelBackGround[] backgroundsList, int frame)
    : ModelBase(id)
{
    /// <summary>
    /// Lazy because ModelMapEnum builds its maps through this class: while the first one is made,
    /// the MAP_ fields are still null, and a null key would make the dictionary throw. The table is
    /// therefore filled on the first request for songs, which must not come while the maps are
    /// still being built.
    /// </summary>
    static readonly Lazy<Dictionary<ModelMap, List<ModelStoryCheckpoint>>> PRELOADED = new(() => new()
    {
        [Map.MAP_CAVERN] = [Level.MUSIC_STORY_AMBIANCE_CAVERN],
        [Map.MAP_PARADISE_ENTRY] = [Level.MUSIC_STORY_AMBIANCE_CAVERN],
        [Map.MAP_CAVERN_ELEVATOR] = [Level.MUSIC_ELEVATOR_CAVERN],
        [Map.MAP_INDUSTRY_ENTRY] = [Level.MUSIC_STORY_AMBIANCE_INDUSTRY],
        [Map.MAP_INDUSTRY_PART1] = [Level.MUSIC_STORY_AMBIANCE_INDUSTRY],
        [Map.MAP_INDUSTRY_PART2] = [Level.MUSIC_STORY_AMBIANCE_INDUSTRY, Level.MUSIC_STORY_AMBIANCE_INTENSE],
        [Map.MAP_INDUSTRY_PART3] = [Level.MUSIC_STORY_AMBIANCE_INDUSTRY, Level.MUSIC_STORY_CLOSE_TO_ME_SLOW, Level.MUSIC_STORY_AMBIANCE_RAINBOW_ROAD],
        [Map.MAP_INDUSTRY_PART4] = [Level.MUSIC_STORY_AMBIANCE_LAST_BOSS_GUITAR, Level.MUSIC_STORY_AMBIANCE_FRIEND_GOODBYE],
        [Map.MAP_INDUSTRY_PART5] = [Level.MUSIC_STORY_AMBIANCE_PRE_PARADISE, Level.MUSIC_STORY_AMBIANCE_RAINBOW_ROAD, Level.MUSIC_STORY_TOWER_BOSS_2_SLOW],
        [Map.MAP_PARADISE] = [Level.MUSIC_STORY_PARADISE, Level.MUSIC_STORY_PARADISE_BOSS],
        [Map.MAP_PARADISE_NEW_GAME] = [Level.MUSIC_STORY_AMBIANCE_PARADISE_BROKEN],
        [Map.MAP_VOLCAN_ELEVATOR] = [Level.MUSIC_ELEVATOR_VOLCAN],
        [Map.MAP_VOLCAN_ENTRY] = [Level.MUSIC_STORY_AMBIANCE_ISLAND, Level.MUSIC_STORY_BOAT_GAMEPLAY, Level.MUSIC_STORY_AMBIANCE_INTENSE],
        [Map.MAP_VOLCAN_EXIT] = [Level.MUSIC_STORY_AMBIANCE_RAINBOW_ROAD, Level.MUSIC_STORY_AMBIANCE_LAST_BOSS_GUITAR],
        [Map.MAP_VOLCAN_PART1] = [Level.MUSIC_STORY_AMBIANCE_VOLCANO_PART1_ENTER, Level.MUSIC_STORY_AMBIANCE_VOLCANO],
        [Map.MAP_VOLCAN_PART2] = [Level.MUSIC_STORY_AMBIANCE_VOLCANO, Level.MUSIC_STORY_AMBIANCE_INTENSE],
    });

    public readonly ModelFlashAnimation animId = animId;
    public readonly ModelFlashAnimation openNodeAnim = nodes.open, closeNodeAnim = nodes.close, enterNodeAnim = nodes.enter, gameOverNodeAnim = nodes.gameOver;
    /// <summary>Loaded before the map is shown.</summary>
    public readonly ModelFla[] flasToLoad = flasToLoad;
    /// <summary>What its levels draw from.</summary>
    public readonly ModelBackGround[] backgroundsList = backgroundsList;
    /// <summary>
    /// From 1 to 6 for the registered maps and -1 for NULL. Maps may share a frame, as MAP_CAVERN
    /// and MAP_PARADISE share 2, so it does not identify a map.
    /// </summary>
    public readonly int frame = frame;
    /// <summary>
    /// Null until getSongsToLoad is first called. After that the same list goes to each caller, so
    /// copy it before changing it.
    /// </summary>
    List<ModelStoryCheckpoint>? songsToLoad;

    public LogicMap createLogic(ActorMapLogic actorMapLogic)
    {
        // Makes a new logic on each call, so no state carries over from an earlier visit. It needs
        // a map with a factory; NULL has none and would throw here.
        var logic = logicClass!();
        // Set after construction, so the constructor of a LogicMap cannot use its actor yet.
        logic.actorMapLogic = actorMapLogic;
        return logic;
    }

    /// <summary>
    /// MAP_PROMO_SANDBOX does not count as an event here, despite its name.
    /// </summary>
    public bool isPromoEvent() => isEquals(Map.MAP_PROMO_EVENT) || isEquals(Map.MAP_PROMO_QZ_EVENT);
    /// <summary>Levels without a map take any.</summary>
    public ModelBackGround getRandomBackground() => backgroundsList.Length == 0 ? ModelBackGroundEnum.pickRandom() : Utils.pickRandomIn(backgroundsList);
    public int getFrameOfPanel() => frame;

    /// <summary>Music that starts on the map without a pause.</summary>
    public List<ModelStoryCheckpoint> getSongsToLoad() => songsToLoad ??= createSongToLoadArray();
    /// <summary>
    /// A map without a row, such as MAP_TUTORIAL, gets an empty list and not null.
    /// </summary>
    List<ModelStoryCheckpoint> createSongToLoadArray() => PRELOADED.Value.GetValueOrDefault(this) ?? [];
}
