/*
 * Builds the fixed table of level and story rows when the class is first used, and answers lookups
 * into it. The static fields run from top to bottom: the counter and the lists come first, then
 * each row passes through one of the create methods, which numbers it, and most of these also
 * enter it in ALL. createExtra builds on create, and create on createNoAdd, so one counter serves
 * them all. The lookups and reset walk ALL, so a row made by createNoAdd or createNoAddStory is
 * reached through its own field and not found by them. A search by number or track that finds
 * nothing returns NULL, not a null reference.
 */
using Map = Qvx.Game.ModelMapEnum;
using Requirement = Qvx.Game.ModelRequirementLevelEnum;
using Track = Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Game;

/// <summary>Every level and every story scene that counts as progress. Saves and packets know the rows by id, number and place: the order stays.</summary>
public static class ModelStoryCheckpointEnum
{
    /// <summary>
    /// Next number to hand out. It must stay above the rows, since static fields are initialised in
    /// written order: placed below them it would still be 0 while they are built, and the first row
    /// would share number 0 with NULL.
    /// </summary>
    static ushort staticIds = 1;

    /// <summary>
    /// Gets its number by hand and takes none from the counter, which starts at 1, so 0 stays its
    /// own. It must precede ALL, whose constructor receives it, and the searches below return it
    /// when nothing matches.
    /// </summary>
    public static readonly ModelStoryCheckpoint NULL = new(0, "", Map.NULL, Track.NULL);
    /// <summary>
    /// Filled by create while the rows further down are initialised, so it has to exist before the
    /// first of them. Its order is the order in which the rows are written.
    /// </summary>
    public static readonly Catalogue<ModelStoryCheckpoint> ALL = new(NULL);

    /// <summary>What online and local runs may use.</summary>
    public static readonly VectorFlash<ModelStoryCheckpoint> ALL_MULTI = new();
    /// <summary>
    /// Filled by createExtra alone. A level whose song is missing is still listed here, although
    /// create keeps it out of ALL_MULTI.
    /// </summary>
    public static readonly VectorFlash<ModelStoryCheckpoint> ALL_EXTRA = new();

    // music of menus, maps and cut-scenes
    public static readonly ModelStoryCheckpoint
        MUSIC_GAMEOVER = createNoAdd("music_gameover", Map.NULL, Track.MUSIC_GAMEOVER),
        MUSIC_STORY_PARADISE = createNoAddStory("storyParadise", Map.NULL, Track.MUSIC_STORY_PARADISE),
        MUSIC_STORY_PARADISE_BOSS = createNoAddStory("storyParadiseBoss", Map.NULL, Track.MUSIC_STORY_PARADISE_BOSS),
        MUSIC_STORY_AMBIANCE_TUTO = createNoAddStory("storyAmbianceTuto", Map.NULL, Track.MUSIC_STORY_AMBIANCE_TUTO),
        MUSIC_STORY_AMBIANCE_PRE_PARADISE = createNoAddStory("storyAmbiancePreParadise", Map.NULL, Track.MUSIC_STORY_AMBIANCE_PRE_PARADISE),
        MUSIC_STORY_AMBIANCE_PARADISE_BROKEN = createNoAddStory("storyAmbianceParadiseBroken", Map.NULL, Track.MUSIC_STORY_AMBIANCE_PARADISE_BROKEN),
        MUSIC_STORY_AMBIANCE_ISLAND = create("storyAmbianceIsland", Map.NULL, Track.MUSIC_ISLAND_AMBIENCE, false),
        MUSIC_STORY_AMBIANCE_VOLCANO_PART1_ENTER = createNoAddStory("storyAmbianceVolcanoPart1Enter", Map.NULL, Track.MUSIC_STORY_AMBIANCE_VOLCAN_PART1_ENTER),
        MUSIC_STORY_AMBIANCE_VOLCANO = create("storyAmbianceVolcano", Map.NULL, Track.MUSIC_VOLCANO, false),
        MUSIC_STORY_AMBIANCE_RAINBOW_ROAD = create("storyAmbianceVolcanExit", Map.NULL, Track.MUSIC_RAINBOW_ROAD, false),
        MUSIC_STORY_AMBIANCE_FRIEND_GOODBYE = create("storyAmbianceFriendGoodbye", Map.NULL, Track.MUSIC_FRIEND_GOODBYE, false),
        MUSIC_STORY_AMBIANCE_LAST_BOSS_GUITAR = create("storyAmbianceLastBossGuitar", Map.NULL, Track.MUSIC_LAST_BOSS_GUITAR, false),
        MUSIC_STORY_AMBIANCE_INTENSE = create("storyAmbianceLastIntense", Map.NULL, Track.MUSIC_INDUSTRY_INTENSE, false),
        MUSIC_STORY_AMBIANCE_YORVPELAXIN_PORTAL = create("storyAmbianceYorvPelaxinPortal", Map.NULL, Track.MUSIC_YORVPELAXIN_PORTAL, false),
        MUSIC_STORY_AMBIANCE_CAVERN = create("storyAmbianceCavern", Map.NULL, Track.MUSIC_CAVERN, false),
        MUSIC_STORY_AMBIANCE_INDUSTRY = create("storyAmbianceIndustry", Map.NULL, Track.MUSIC_INDUSTRY, false),
        MUSIC_GAMEOVER_HAPPY = create("music_gameover_happy", Map.NULL, Track.MUSIC_GAMEOVER_HAPPY, false),
        MUSIC_STORY_BOAT_GAMEPLAY = create("music_story_gameplay_boat", Map.NULL, Track.MUSIC_BOAT_GAMEPLAY, false),
        MUSIC_ELEVATOR_CAVERN = create("cavernElevatorBoss", Map.NULL, Track.MUSIC_ELEVATOR_CAVERN, false),
        MUSIC_ELEVATOR_VOLCAN = create("cavernElevatorVolcan", Map.NULL, Track.MUSIC_ELEVATOR_VOLCAN, false),
        MUSIC_STORY_TOWER_BOSS_2_SLOW = create("storyBossTower2", Map.NULL, Track.BREAK_AND_BURN, false),
        MUSIC_STORY_CLOSE_TO_ME_SLOW = create("storyCloseToMeSlow", Map.NULL, Track.CLOSE_TO_ME, false),
        MUSIC_CHALLENGE_LOOP = create("music_challenge_loop", Map.NULL, Track.MUSIC_CHALLENGE_LOOP, false),
        MUSIC_CREDITS_PARTY = create("music_credits_party", Map.NULL, Track.MUSIC_CREDITS_PARTY, false),
        MUSIC_QVXTHEME = create("music_qvxtheme", Map.NULL, Track.MUSIC_QVXTHEME, false),
        MUSIC_QVXTHEME_GUITAR = create("music_qvxtheme_guitar", Map.NULL, Track.MUSIC_QVXTHEME_GUITAR, false);

    // promotional events
    public static readonly ModelStoryCheckpoint
        PROMO_1 = create("promo_1", Map.MAP_PROMO_EVENT, Track.CHRONOS, false),
        PROMO_2 = create("promo_2", Map.MAP_PROMO_EVENT, Track.CIRCUIT_WARDEN, false),
        PROMO_2A = create("promo_2A", Map.MAP_PROMO_EVENT, Track.DEEP_SUBSTEP, false),
        PROMO_2B = create("promo_2B", Map.MAP_PROMO_EVENT, Track.CASCADE, false),
        PROMO_2C = create("promo_2C", Map.MAP_PROMO_EVENT, Track.DAVEZEZ, false),
        PROMO_2D = create("promo_2D", Map.MAP_PROMO_EVENT, Track.ART_OF_WAR, false),
        PROMO_2E = create("promo_2E", Map.MAP_PROMO_EVENT, Track.INTO_THE_ZONE, false),
        PROMO_2F = create("promo_2F", Map.MAP_PROMO_EVENT, Track.TRY_THIS, false),
        PROMO_2G = create("promo_2G", Map.MAP_PROMO_EVENT, Track.CAPTAIN_PIXEL, false),
        PROMO_2H = create("promo_2H", Map.MAP_PROMO_EVENT, Track.MILKYWAYS, false),
        PROMO_2I = create("promo_2I", Map.MAP_PROMO_EVENT, Track.LEGACY, false),
        PROMO_2J = create("promo_2J", Map.MAP_PROMO_EVENT, Track.CRYSTAL_CITY, false),
        PROMO_2K = create("promo_2K", Map.MAP_PROMO_EVENT, Track.ON_THE_RUN, false),
        PROMO_2L = create("promo_2L", Map.MAP_PROMO_EVENT, Track.HYPE, false),
        PROMO_2M = create("promo_2M", Map.MAP_PROMO_EVENT, Track.BREAK_THE_GROUND, false),
        PROMO_2N = create("promo_2N", Map.MAP_PROMO_EVENT, Track.FLOWERS_OF_MERCURY, false),
        PROMO_2O = create("promo_2O", Map.MAP_PROMO_EVENT, Track.HALLS_OF_THE_TYRANT, false),
        PROMO_2P = create("promo_2P", Map.MAP_PROMO_EVENT, Track.CREATURES_OF_DUSK, false),
        PROMO_3 = create("promo_3", Map.MAP_PROMO_EVENT, Track.FIRST_BLOOM, false),
        PROMO_3A = create("promo_3A", Map.MAP_PROMO_EVENT, Track.BARRACUDA, false),
        PROMO_3B = create("promo_3B", Map.MAP_PROMO_EVENT, Track.NEW_GAME, false),
        PROMO_3C = create("promo_3C", Map.MAP_PROMO_EVENT, Track.MIDNIGHT_DANCE, false),
        PROMO_4 = create("promo_4", Map.MAP_PROMO_EVENT, Track.HIDDEN_ARENA, false),
        PROMO_QZ_1 = create("promoQZ_1", Map.MAP_PROMO_QZ_EVENT, Track.BREAK_THE_GROUND, false),
        PROMO_QZ_2 = create("promoQZ_2", Map.MAP_PROMO_QZ_EVENT, Track.FLOWERS_OF_MERCURY, false),
        PROMO_QZ_3 = create("promoQZ_3", Map.MAP_PROMO_QZ_EVENT, Track.HALLS_OF_THE_TYRANT, false),
        PROMO_QZ_4 = create("promoQZ_4", Map.MAP_PROMO_QZ_EVENT, Track.MIDNIGHT_DANCE, false);

    // the story map
    public static readonly ModelStoryCheckpoint
        TUTORIAL = create("tuto_0", Map.MAP_TUTORIAL, Track.CORRUPTED, false),
        TUTO_1 = create("tuto_1", Map.MAP_TUTORIAL, Track.CHRONOS, true),
        TUTO_2 = create("tuto_2", Map.MAP_TUTORIAL, Track.MILKYWAYS, true),
        TUTO_3 = create("tuto_3", Map.MAP_TUTORIAL, Track.CIRCUIT_WARDEN, true),
        TUTO_BOSS = create("tuto_boss", Map.MAP_TUTORIAL, Track.FIRST_BLOOM, true),
        FAKE_SONG_1ST_TRIANGLE_CUTSCENE = createCheckpointNoSong("fakeSong1stTriangleCutscene", Map.MAP_TUTORIAL),
        FAKE_SONG_PARADISE_CREDITS = createCheckpointNoSong("fakeSongParadiseCredits", Map.MAP_PARADISE),
        PARADISE_BOSS = create("paradise_Boss", Map.MAP_PARADISE_NEW_GAME, Track.NEW_GAME, true),
        VOLCAN_ENTRY_1 = create("volcanEntry_1", Map.MAP_VOLCAN_ENTRY, Track.ART_OF_WAR, true),
        VOLCAN_ENTRY_2 = create("volcanEntry_2", Map.MAP_VOLCAN_ENTRY, Track.OUTER_SHOCK, true),
        VOLCAN_ENTRY_3 = create("volcanEntry_3", Map.MAP_VOLCAN_ENTRY, Track.VIVIVA, true),
        VOLCAN_ENTRY_4 = create("volcanEntry_4", Map.MAP_VOLCAN_ENTRY, Track.CASCADE, true),
        FAKE_SONG_VOLCAN_CHAPTER_BOAT = createCheckpointNoSong("fakeSongVolcanChapterBoat", Map.MAP_VOLCAN_ENTRY),
        FAKE_SONG_VOLCAN_CHAPTER_BARRACUDA = createCheckpointNoSong("fakeSongVolcanChapterBarracuda", Map.MAP_VOLCAN_ENTRY),
        VOLCAN_ENTRY_BARRACUDA = create("volcanEntryBoss", Map.MAP_VOLCAN_ENTRY, Track.BARRACUDA, true),
        FAKE_SONG_VOLCAN_START = create("fakeSongLevelVolcanBoatOut", Map.MAP_VOLCAN_PART1, Track.MUSIC_VOLCANO, false),
        VOLCAN_PART1_1 = create("volcanPart1_1", Map.MAP_VOLCAN_PART1, Track.DEEP_SUBSTEP, true),
        VOLCAN_PART1_2 = create("volcanPart1_2", Map.MAP_VOLCAN_PART1, Track.CHEAT_CODES, true),
        FAKE_SONG_VOLCAN_PART_2 = createCheckpointNoSong("volcanPart2_entry", Map.MAP_VOLCAN_PART2),
        VOLCAN_PART2_1 = create("volcanPart2_1", Map.MAP_VOLCAN_PART2, Track.DERIR, true),
        FAKE_SONG_VOLCAN_ELEVATOR = create("fakeSongLevelVolcanElevator", Map.MAP_VOLCAN_ELEVATOR, Track.MUSIC_ELEVATOR_VOLCAN, false),
        FAKE_SONG_VOLCAN_ELEVATOR_OUT = create("fakeSongLevelVolcanElevatorOut", Map.MAP_VOLCAN_PART2, Track.MUSIC_ELEVATOR_VOLCAN, false),
        VOLCAN_PART2_2 = create("volcanPart2_2", Map.MAP_VOLCAN_PART2, Track.LYCANTHROPY, true),
        FAKE_SONG_VOLCAN_EXIT_TRIANGLE = create("fakeSongTriangleSaved", Map.MAP_INDUSTRY_ENTRY, Track.MUSIC_INDUSTRY, false),
        INDUSTRY_ENTRY_1 = create("industryEntry_1", Map.MAP_INDUSTRY_ENTRY, Track.COOL_FRIENDS, true),
        INDUSTRY_PART1_1 = create("industryPart1_1", Map.MAP_INDUSTRY_PART1, Track.LUNAR_WHALE, true),
        INDUSTRY_PART1_2 = create("industryPart1_2", Map.MAP_INDUSTRY_PART1, Track.DAVEZEZ, true),
        INDUSTRY_PART1_3 = create("industryPart1_3", Map.MAP_INDUSTRY_PART1, Track.VARDUM_UNLOCKED, true),
        FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE = create("fakeIndustryGameplayIntense", Map.MAP_INDUSTRY_PART2, Track.MUSIC_INDUSTRY_INTENSE, false),
        FAKE_SONG_INDUSTRY_GAMEPLAY_HELICO = create("fakeIndustryGameplayHelico", Map.MAP_INDUSTRY_PART2, Track.MUSIC_INDUSTRY, false),
        INDUSTRY_PART3_2 = create("industryPart3_2", Map.MAP_INDUSTRY_PART3, Track.CLOSE_TO_ME, true),
        FAKE_SONG_INDUSTRY_TRIANGLE_ANIM = create("fakeIndustryTriangle", Map.MAP_INDUSTRY_PART3, Track.MUSIC_INDUSTRY, false),
        INDUSTRY_PART4_1 = create("industryPart4_1", Map.MAP_INDUSTRY_PART4, Track.INTO_THE_ZONE, true),
        INDUSTRY_PART4_2 = create("industryPart4_2", Map.MAP_INDUSTRY_PART4, Track.CLEAR_MY_NAME, true),
        INDUSTRY_PART4_3 = create("industryPart4_3", Map.MAP_INDUSTRY_PART4, Track.TRY_THIS, true),
        TOWER_BOSS_1 = create("towerBoss_1", Map.MAP_INDUSTRY_PART4, Track.FINAL_BOSS, true),
        TOWER_BOSS_2 = create("towerBoss_2", Map.MAP_INDUSTRY_PART5, Track.BREAK_AND_BURN, true),
        TOWER_BOSS_3 = create("towerBoss_3", Map.MAP_INDUSTRY_PART5, Track.TILL_ITS_OVER, false),
        CAVERN_1 = create("yorv_pelaxin_1", Map.MAP_CAVERN, Track.FLYING_ROBOTS, true),
        CAVERN_2 = create("yorv_pelaxin_2", Map.MAP_CAVERN, Track.INTERLACED, true),
        CAVERN_3 = create("yorv_pelaxin_3", Map.MAP_CAVERN, Track.LAST_TILE, true),
        FAKE_SONG_CAVERN_ELEVATOR = create("fakeSong_yorv_pelaxin_Elevator", Map.MAP_CAVERN_ELEVATOR, Track.MUSIC_CAVERN, false),
        FAKE_SONG_CAVERN_ELEVATOR_OUT = createCheckpointNoSong("fakeSong_yorv_pelaxin_ElevatorOut", Map.MAP_CAVERN_ELEVATOR),
        PARADISE_ENTRY_1 = create("yorv_pelaxin_4", Map.MAP_PARADISE_ENTRY, Track.BORN_SURVIVOR, true),
        PARADISE_ENTRY_BOSS = create("yorv_pelaxin_boss", Map.MAP_PARADISE_ENTRY, Track.SPIDER_BOSS, true),
        PARADISE_ENTRY_END = createCheckpointNoSong("paradiseEntry_end", Map.MAP_PARADISE_ENTRY_END);

    // extra levels, each with what unlocks it
    public static readonly ModelStoryCheckpoint
        EXTRA_1 = createExtra("extra1", Track.LEGACY, Requirement.REQUIREMENT_CHALLENGE_DASH_1000),
        EXTRA_2 = createExtra("extra2", Track.WICKED, Requirement.REQUIREMENT_CHALLENGE_DASH_2500),
        EXTRA_3 = createExtra("extra3", Track.FIRST_CRUSH, Requirement.REQUIREMENT_CHALLENGE_SAVE_50_FRIENDS),
        EXTRA_4 = createExtra("extra4", Track.SKY_RUNNER, Requirement.REQUIREMENT_CHALLENGE_SAVE_250_FRIENDS),
        EXTRA_5 = createExtra("extra5", Track.PAPER_DOLLS, Requirement.REQUIREMENT_PLAY_CHALLENGE_10),
        EXTRA_6 = createExtra("extra6", Track.CAPTAIN_PIXEL, Requirement.REQUIREMENT_PLAY_CHALLENGE_25),
        EXTRA_7 = createExtra("extra7", Track.HOUSTON, Requirement.REQUIREMENT_PLAY_CHALLENGE_50),
        EXTRA_8 = createExtra("extra8", Track.HYPE, Requirement.REQUIREMENT_BP_1000),
        EXTRA_9 = createExtra("extra9", Track.CITY_SKIES, Requirement.REQUIREMENT_BP_2000),
        EXTRA_UPDATE_1_1_1 = createExtra("extraUpdate_1_1_1", Track.WALTZ_OF_GEARS, Requirement.REQUIREMENT_BP_3500),
        EXTRA_UPDATE_1_1_2 = createExtra("extraUpdate_1_1_2", Track.FOX, Requirement.REQUIREMENT_BP_5000),
        EXTRA_UPDATE_1_1_3 = createExtra("extraUpdate_1_1_3", Track.CORE, Requirement.REQUIREMENT_BP_7500),
        EXTRA_UPDATE_1_1_4 = createExtra("extraUpdate_1_1_4", Track.CRYSTAL_CITY, Requirement.REQUIREMENT_BP_10000),
        EXTRA_UPDATE_1_1_5 = createExtra("extraUpdate_1_1_5", Track.ON_THE_RUN, Requirement.REQUIREMENT_BP_12500),
        EXTRA_10 = createExtra("extra10", Track.HIDDEN_ARENA, Requirement.REQUIREMENT_BP_15000),
        EXTRA_UPDATE_1_4_1 = createExtra("extraUpdate_1_4_1", Track.CREATURES_OF_DUSK, Requirement.REQUIREMENT_NONE),
        EXTRA_UPDATE_1_4_2 = createExtra("extraUpdate_1_4_2", Track.DEADLOCKED, Requirement.REQUIREMENT_CHALLENGE_DASH_5000),
        EXTRA_UPDATE_1_4_3 = createExtra("extraUpdate_1_4_3", Track.GRANITE, Requirement.REQUIREMENT_CHALLENGE_SAVE_350_FRIENDS),
        EXTRA_UPDATE_1_4_4 = createExtra("extraUpdate_1_4_4", Track.LIGHTSPEED, Requirement.REQUIREMENT_PLAY_CHALLENGE_75),
        EXTRA_UPDATE_1_4_5 = createExtra("extraUpdate_1_4_5", Track.BLADE_BLASTER, Requirement.REQUIREMENT_BP_17500),
        EXTRA_QZ_1 = createExtra("extraQZUpdate_1", Track.BREAK_THE_GROUND, Requirement.REQUIREMENT_BP_1200),
        EXTRA_QZ_2 = createExtra("extraQZUpdate_2", Track.FLOWERS_OF_MERCURY, Requirement.REQUIREMENT_BP_1400),
        EXTRA_QZ_3 = createExtra("extraQZUpdate_3", Track.MIDNIGHT_DANCE, Requirement.REQUIREMENT_BP_1600),
        EXTRA_QZ_4 = createExtra("extraQZUpdate_4", Track.HALLS_OF_THE_TYRANT, Requirement.REQUIREMENT_BP_1800);

    /// <summary>
    /// Takes a number even though the row stays out of ALL. MUSIC_GAMEOVER gets 1, the five story
    /// rows after it 2 to 6, and MUSIC_STORY_AMBIANCE_ISLAND, the first row that enters ALL, gets
    /// 7. Inserting, removing or moving a row of either kind therefore shifts the number of every
    /// row below it, while a new row after the last one leaves the existing numbers alone.
    /// </summary>
    static ModelStoryCheckpoint createNoAdd(string id, ModelMap i_Map, ModelSoundTrack i_ModelSoundTrack) =>
        new(staticIds++, id, i_Map, i_ModelSoundTrack);

    /// <summary>
    /// Being left out of ALL also means that reset and isAllLoaded pass these rows by.
    /// </summary>
    static ModelStoryCheckpoint createNoAddStory(string id, ModelMap i_Map, ModelSoundTrack i_ModelSoundTrack)
    {
        var row = createNoAdd(id, i_Map, i_ModelSoundTrack);
        // Makes GetAssetBundlePath answer with "music_story/" instead of "levels/", and lets
        // isAssetsLoaded be content with the sound alone. The create method, not the field's name,
        // decides this: MUSIC_STORY_AMBIANCE_VOLCANO comes from create, so it keeps "levels/" and
        // needs a timeline as well.
        row.isStory = true;
        return row;
    }

    /// <summary>
    /// The row enters ALL whatever the flag says; availableInMultiplayer only decides about
    /// ALL_MULTI. TUTORIAL and TOWER_BOSS_3 pass false, so they can be looked up but are not
    /// offered to online and local runs.
    /// </summary>
    static ModelStoryCheckpoint create(string id, ModelMap i_Map, ModelSoundTrack i_ModelSoundTrack, bool availableInMultiplayer)
    {
        var row = ALL.add(createNoAdd(id, i_Map, i_ModelSoundTrack));
        // A missing song only keeps the row out of ALL_MULTI. It already has its number and its
        // place in ALL, so the rows after it keep theirs whether or not the song is there.
        if (availableInMultiplayer && !row.isMissingSong()) ALL_MULTI.push(row);
        return row;
    }

    /// <summary>
    /// For progress points that play nothing: the row can be found by id, number and place, but
    /// carries Track.NULL, and its name, urls and difficulty are read from that track. A scene that
    /// does have music, such as FAKE_SONG_VOLCAN_START, goes through create with its track instead.
    /// </summary>
    static ModelStoryCheckpoint createCheckpointNoSong(string id, ModelMap i_Map) => create(id, i_Map, Track.NULL, false);

    /// <summary>
    /// An extra level has no place on the story map, hence Map.NULL, and it asks to be in
    /// ALL_MULTI. It can thus stand in three lists at once: ALL, ALL_MULTI and ALL_EXTRA.
    /// </summary>
    static ModelStoryCheckpoint createExtra(string id, ModelSoundTrack i_ModelSoundTrack, ModelRequirement modelRequirement)
    {
        var row = create(id, Map.NULL, i_ModelSoundTrack, true);
        // isExtra and isExtraAndLocked read this field. It is set after create has already listed
        // the row, which works because the lists hold the same object and the requirement shows
        // through each of them.
        row.modelRequirement = modelRequirement;
        ALL_EXTRA.push(row);
        return row;
    }

    /// <summary>No level holds a song any more.</summary>
    internal static void reset()
    {
        // Drops references only; no asset bundle is unloaded here. With previewSound back at null,
        // the next getPreviewSound loads the preview anew.
        foreach (var level in ALL)
        {
            // Goes through the method and not the field because passing null also clears
            // hasLoadFailed. Otherwise a level that failed once would still count as failed after
            // the reset.
            level.SetMetaSong(null);
            // Clears the clip and the Sound built around it together. Null is taken as unloading,
            // so no load failure is noted.
            level.SetAudioClip(null);
            (level.previewSound, level.metaSongPreview, level.isLoading) = (null, null, false);
        }
    }

    public static ModelStoryCheckpoint getFromId(string? id) => ALL.getFromId(id);
    /// <summary>
    /// The index is the place in ALL, not the nId. MUSIC_STORY_AMBIANCE_ISLAND and
    /// MUSIC_STORY_AMBIANCE_VOLCANO are neighbours in ALL, but their numbers are 7 and 9, because
    /// the row written between them took 8 without entering the list. Use getFromNId for a number.
    /// </summary>
    public static ModelStoryCheckpoint getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getIndexOf(ModelStoryCheckpoint modelSong) => ALL.IndexOf(modelSong);
    public static int getNum() => ALL.length;

    /// <summary>The number that packets carry.</summary>
    public static ModelStoryCheckpoint getFromNId(ushort nId)
    {
        // Walks the whole list, since number and place differ. A number whose row is not in ALL,
        // such as 1 for MUSIC_GAMEOVER, ends in NULL just like an unknown one.
        foreach (var row in ALL)
            if (row.nId == nId)
                return row;
        return NULL;
    }

    /// <summary>The first level that plays the track; rows of promotional events come before those of the story.</summary>
    public static ModelStoryCheckpoint getFromSoundtrack(ModelSoundTrack modelSoundTrack)
    {
        // Several rows may share a track and the earliest wins, menu music included:
        // BREAK_AND_BURN yields MUSIC_STORY_TOWER_BOSS_2_SLOW, not TOWER_BOSS_2, and CHRONOS
        // yields PROMO_1, not TUTO_1. Reordering rows changes these answers. Code that needs the
        // story level should use its field or id.
        foreach (var row in ALL)
            if (row.modelSoundTrack.isEquals(modelSoundTrack))
                return row;
        return NULL;
    }

    public static ModelStoryCheckpoint GetModelSongFromTrack(ModelSoundTrack i_ModelSoundTrack) => getFromSoundtrack(i_ModelSoundTrack);

    /// <summary>
    /// Looks at timelines only, not at music. An asset of the wrong kind leaves metaSong null, so
    /// the answer then stays false until a later load succeeds; hasLoadFailed tells that case from
    /// one still loading.
    /// </summary>
    public static bool isAllLoaded()
    {
        foreach (var row in ALL)
            if (!row.isMetasongLoaded())
                return false;
        return true;
    }

    /// <summary>
    /// Builds a new list on each call. As the search is by track, the rows are PROMO_1, PROMO_2,
    /// PROMO_2I, EXTRA_4 and EXTRA_5: LEGACY comes as its promotional row, without the requirement
    /// that EXTRA_1 carries, while the last two tracks occur only as extra levels and keep theirs.
    /// </summary>
    public static VectorFlash<ModelStoryCheckpoint> getSongForDemo() => new(
    [
        getFromSoundtrack(Track.CHRONOS), getFromSoundtrack(Track.CIRCUIT_WARDEN), getFromSoundtrack(Track.LEGACY),
        getFromSoundtrack(Track.SKY_RUNNER), getFromSoundtrack(Track.PAPER_DOLLS),
    ]);
}
