/*
 * Builds the list of music as static fields that are set from top to bottom: NULL, then ALL, then
 * the rows, each added to ALL by create. Two short forms stand before create: scene uses one name
 * for both assets of a track, and level makes both from one file name. Tracks that fit neither
 * call create themselves. The title serves as the id, so it has to be unique, and a changed title
 * is a changed id. Albums and documents come from their own tables, which are filled before the
 * rows that use them.
 */
using Album = Qvx.Game.ModelSongAlbumEnum;
using Fla = Qvx.Game.ModelFlaEnum;

namespace Qvx.Game;

/// <summary>Every piece of music: title, difficulty, artist, album, and the document that its level draws from.</summary>
public static class ModelSoundTrackEnum
{
    /// <summary>
    /// Built with the constructor and not with create, which needs ALL. The difficulty of -1 lies
    /// outside the 1 to 4 of the rows. No documents are passed, and a params array that is left out
    /// arrives empty and not null, so a loop over flasToLoad simply does nothing for this row.
    /// </summary>
    public static readonly ModelSoundTrack NULL = new("", -1, "", "", "", Album.NULL);
    /// <summary>
    /// Takes NULL as its null row, so it has to stand below it, and above the rows, because create
    /// calls ALL.add while the fields are being set. If a row were moved above this line, ALL would
    /// still be null at that moment and the class would fail on first use.
    /// </summary>
    public static readonly Catalogue<ModelSoundTrack> ALL = new(NULL);

    /// <summary>
    /// Added to ALL by create, whereas NULL is only handed to the table. It is the first row, ahead
    /// of the menus and the levels, so a track put before it would move it from position 0.
    /// ModelSoundTrack.isMissingSong looks for this very row, and isGreyedOutInPractice follows
    /// from that.
    /// </summary>
    public static readonly ModelSoundTrack MISSING_SONG = create("Missing Song", 1, "Missing Artist", "mus_missing", "MUSIC_MISSING", Album.NULL);

    // menus, maps and cut-scenes
    public static readonly ModelSoundTrack
        MUSIC_GAMEOVER = create("Four Shapes Down", 1, "Salt Lantern Trio", "MUSIC_DIE", "", Album.GAME_SOUNDTRACK),
        MUSIC_STORY_PARADISE = scene("Where the Green Hums", "Salt Lantern Trio", "music_story_paradise", Album.GAME_SOUNDTRACK),
        MUSIC_STORY_PARADISE_BOSS = scene("Pink at the Garden Gate", "Orla Quillfeather", "music_story_paradise_boss", Album.GAME_SOUNDTRACK),
        MUSIC_STORY_AMBIANCE_TUTO = scene("First Light, Square Shadows", "Salt Lantern Trio", "music_story_ambiance_tuto", Album.NULL),
        MUSIC_STORY_AMBIANCE_PRE_PARADISE = scene("Nearly There, Mind the Moss", "Moss & Voltage", "music_story_ambiance_preparadise", Album.GAME_SOUNDTRACK),
        MUSIC_STORY_AMBIANCE_PARADISE_BROKEN = scene("Where the Green Stopped", "Salt Lantern Trio", "music_story_ambiance_paradise_broken", Album.NULL),
        MUSIC_STORY_AMBIANCE_VOLCAN_PART1_ENTER = scene("Warm Soles", "Peat & Plasma", "music_story_ambiance_volcan_part1_enter", Album.NULL),
        CHRONOS_WITH_TEXT = create(" Clockwork Minnow", 1, "Kettle Kestrel", "mus_chronos", "MUSIC_CHRONOS_W_TEXT", Album.SMALL_HOURS_LARGE_GEARS),
        MUSIC_ELEVATOR_CAVERN = level("Going Down, Allegedly", 1, "Marguerite Hz", "ELEVATOR_CAVERN", Album.GAME_SOUNDTRACK),
        MUSIC_ELEVATOR_VOLCAN = level("Floor Eleven: Lava", 1, "Marguerite Hz", "ELEVATOR_VOLCAN", Album.GAME_SOUNDTRACK),
        MUSIC_INDUSTRY = level("The Night Shift Breathes", 1, "Ferrous Wheelhouse", "INDUSTRY_AMBIENCE", Album.GAME_SOUNDTRACK),
        MUSIC_CAVERN = level("Drip, Said the Dark", 1, "The Understairs", "CAVERN_AMBIENCE", Album.GAME_SOUNDTRACK),
        MUSIC_VOLCANO = level("The Mountain Has Opinions", 1, "Peat & Plasma", "VOLCANO_AMBIENCE", Album.GAME_SOUNDTRACK),
        MUSIC_INDUSTRY_INTENSE = level("Overtime for Cogs", 1, "Ferrous Wheelhouse", "INDUSTRY_INTENSE", Album.GAME_SOUNDTRACK),
        MUSIC_RAINBOW_ROAD = level("Seven Lanes of Weather", 1, "Umbra Fennel", "RAINBOW_ROAD", Album.GAME_SOUNDTRACK),
        MUSIC_FRIEND_GOODBYE = level("Wave Until You're Small", 1, "Salt Lantern Trio", "FRIEND_GOODBYE", Album.GAME_SOUNDTRACK),
        MUSIC_LAST_BOSS_GUITAR = level("Six Strings Against the Pink", 1, "Orla Quillfeather", "LAST_BOSS_GUITAR", Album.GAME_SOUNDTRACK),
        MUSIC_GAMEOVER_HAPPY = level("Four Shapes Up Again", 1, "Salt Lantern Trio", "GAMEOVER_HAPPY", Album.GAME_SOUNDTRACK),
        MUSIC_BOAT_GAMEPLAY = level("Row, Row, Row Your Bass", 1, "Tin Lagoon", "BOAT_GAMEPLAY", Album.GAME_SOUNDTRACK),
        MUSIC_ISLAND_AMBIENCE = level("Crab Parliament", 1, "Tin Lagoon", "ISLAND_AMBIENCE", Album.GAME_SOUNDTRACK),
        MUSIC_CHALLENGE_LOOP = level("One More Go, Go, Go", 1, "Rubber Comet Club", "CHALLENGE_LOOP", Album.GAME_SOUNDTRACK),
        MUSIC_CREDITS_PARTY = level("Everyone Who Made This Dances", 1, "Rubber Comet Club", "CREDITS_PARTY", Album.GAME_SOUNDTRACK),
        MUSIC_QVXTHEME = level("Q, V, X and You", 1, "Nonna Oscillator", "QVXTHEME", Album.GAME_SOUNDTRACK),
        MUSIC_QVXTHEME_GUITAR = level("Q, V, X and a Campfire", 1, "Nonna Oscillator", "QVXTHEME_GUITAR", Album.GAME_SOUNDTRACK),
        MUSIC_YORVPELAXIN_PORTAL = level("Door Without a House", 1, "The Understairs", "YORVPELAXIN_PORTAL", Album.NULL);

    // levels
    public static readonly ModelSoundTrack
        ART_OF_WAR = level("A Polite War of Drums", 2, "Commodore Marzipan", "ART_OF_WAR", Album.SUGAR_CANNONADE),
        WICKED = level("Naughty Little Sawtooth", 1, "Juno Spatula", "WICKED", Album.KITCHEN_DISCO_ACCIDENTS),
        CASCADE = level("Waterfall, Unsupervised", 4, "Tin Lagoon", "CASCADE", Album.TIDAL_HOMEWORK),
        CHRONOS = level("Clockwork Minnow", 2, "Kettle Kestrel", "CHRONOS", Album.SMALL_HOURS_LARGE_GEARS),
        DERIR = level("Deer in the Server Room", 1, "Static Grandpa", "DERIR", Album.CABLES_I_HAVE_LOVED),
        CAPTAIN_PIXEL = level("Admiral of Small Squares", 4, "Pixel Abbot", "CAPTAIN_PIXEL", Album.SIXTEEN_SHADES_OF_RAIN),
        CORRUPTED = level("Kind Regards, the Glitch", 2, "Marguerite Hz", "CORRUPTED", Album.ERROR_POSTCARDS, Fla.QVX_INGAMEVISUALS_TUTORIAL),
        DEEP_SUBSTEP = level("Basement of the Sea", 2, "Plankton Bureau", "DEEP_SUBSTEP", Album.PRESSURE_IS_A_FRIEND),
        FIRST_CRUSH = level("Butterflies in Steel Boots", 4, "Saffron Ohm", "FIRST_CRUSH", Album.LETTERS_TO_A_MAGNET),
        HOUSTON = level("Capsule Postcard", 2, "Low Orbit Laundry", "HOUSTON", Album.DELICATES_IN_SPACE),
        HYPE = level("Queue Round the Block", 1, "Rubber Comet Club", "HYPE", Album.BOUNCE_FIRST_ASK_LATER, Fla.QVX_BOSS1, Fla.QVX_INGAMEVISUALS_CRYSTALCITY),
        LEGACY = level("Grandmother's Synthesizer", 3, "Nonna Oscillator", "LEGACY", Album.HEIRLOOM_FREQUENCIES),
        CIRCUIT_WARDEN = level("The Fuse Box Has a Knight", 3, "Nine Volt Nora", "CIRCUIT_WARDEN", Album.LICKING_BATTERIES),
        LUNAR_WHALE = level("Moonfed Leviathan", 4, "Brontosaur Choir", "LUNAR_WHALE", Album.SONGS_FOR_VERY_LARGE_ROOMS, Fla.QVX_INGAMEVISUALS_LUNARWHALE),
        MILKYWAYS = level("Star Spill in Aisle Nine", 4, "Umbra Fennel", "MILKY_WAYS", Album.SUPERMARKET_COSMOS),
        HIDDEN_ARENA = level(
            "Behind the Curtain, Teeth", 4, "The Understairs", "HIDDEN_ARENA", Album.DO_NOT_OPEN_THIS_ALBUM,
            Fla.QVX_INGAMEVISUALS_HIDDENARENA),
        PAPER_DOLLS = level("Scissor Etiquette", 3, "Ines Papercrane", "PAPER_DOLLS", Album.FOLD_HERE),
        VARDUM_UNLOCKED = level(
            "Checkmate in Neon", 4, "Ludo van Spark", "VARDUM_UNLOCKED", Album.BOARD_GAMES_FOR_LIGHTNING,
            Fla.QVX_INGAMEVISUALS_VARDUMUNLOCKED),
        OUTER_SHOCK = level("Doormat for Meteors", 1, "Glass Badger", "OUTER_SHOCK", Album.WEATHER_FROM_ELSEWHERE),
        VIVIVA = level("Three Cheers for Spirals", 2, "Tomato Cathedral", "VIVIVA", Album.LOUD_SALAD),
        INTO_THE_ZONE = level("Elbows In, Eyes Wide", 2, "Gravel Ballet", "INTO_THE_ZONE", Album.POINTE_SHOES_ON_ASPHALT, Fla.QVX_INGAMEVISUALS_INTOTHEZONE),
        LYCANTHROPY = level("Full Moon, Empty Fridge", 2, "Eight Polite Wolves", "LYCANTHROPY", Album.HOWLING_INDOORS, Fla.QVX_INGAMEVISUALS_BOSSVOLCAN),
        CLEAR_MY_NAME = level("The Triangle Was Framed", 2, "Thimble Giant", "CLEAR_MY_NAME", Album.SMALL_CLAIMS_DISCO),
        DAVEZEZ = level("Six-Sided Sunday", 2, "The Hexagon Aunts", "DAVEZEZ", Album.HONEY_ON_THE_CEILING, Fla.QVX_INGAMEVISUALS_DAVEZEZ),
        CHEAT_CODES = level("Up, Up, Down, Breakfast", 2, "Bitwise Otter", "CHEAT_CODES", Album.INFINITE_LIVES_ONE_SOCK, Fla.QVX_INGAMEVISUALS_BOSSBARRACUDA),
        TRY_THIS = level("Black Hole Tasting Menu", 2, "Dr. Pomelo", "TRY_THIS", Album.MAY_CAUSE_DANCING, Fla.QVX_INGAMEVISUALS_TRYTHIS),
        COOL_FRIENDS = level("Everybody Bring a Saw", 2, "Ferrous Wheelhouse", "COOL_FRIENDS", Album.WORKSHOP_MANNERS, Fla.QVX_INGAMEVISUALS_VEDORORUVEV),
        CITY_SKIES = level("Rooftop Laundry Signals", 2, "Low Orbit Laundry", "CITY_SKIES", Album.PEGS_AND_SATELLITES),
        SKY_RUNNER = level("Shoelaces Made of Wind", 2, "Kettle Kestrel", "SKY_RUNNER", Album.ALTITUDE_SNACKS),
        CORE = level("Apple Core of the Earth", 2, "Peat & Plasma", "CORE", Album.ORCHARD_REACTOR),
        ON_THE_RUN = level("Spikes in the Mirror", 2, "Corduroy Modem", "ON_THE_RUN", Album.MOTORWAY_LULLABIES, Fla.QVX_INGAMEVISUALS_ONTHERUN),
        FOX = level("Ginger Burglar", 2, "Moss & Voltage", "FOX", Album.NOCTURNES_FOR_DUSTBINS),
        CRYSTAL_CITY = level("Mind the Chandeliers", 2, "Marguerite Hz", "CRYSTAL_CITY", Album.LEAD_FREE_GLASS, Fla.QVX_INGAMEVISUALS_CRYSTALCITY),
        WALTZ_OF_GEARS = level("Oil Can Minuet", 2, "Wobbleton Mk. II", "WALTZ_OF_GEARS", Album.BALLROOM_FOR_MACHINES),
        FIRST_BLOOM = level("Petals, Then Teeth", 4, "Orla Quillfeather", "FIRST_BLOOM", Album.CARNIVOROUS_GARDEN_PARTY, Fla.QVX_BOSS1),
        BARRACUDA = level("The Harbor Bites Back", 4, "Tin Lagoon", "BARRACUDA", Album.LIFEJACKETS_ARE_FOR_DANCING, Fla.QVX_INGAMEVISUALS_BOSSBARRACUDA),
        NEW_GAME = level("Press Any Key to Panic", 4, "Bitwise Otter", "NEW_GAME", Album.SAVE_SLOT_ZERO, Fla.QVX_INGAMEVISUALS_BOSSNEWGAME),
        CLOSE_TO_ME = level("Hug of a Thousand Elbows", 4, "Saffron Ohm", "CLOSE_TO_ME", Album.MAGNETS_NEVER_APOLOGIZE, Fla.QVX_INGAMEVISUALS_CLOSETOME),
        FINAL_BOSS = level("Landlord of Everything", 4, "Brontosaur Choir", "FINAL_BOSS", Album.THE_RENT_IS_DUE_IN_THUNDER, Fla.QVX_INGAMEVISUALS_FINALBOSS_1),
        BREAK_AND_BURN = level("Matchbox Opera", 4, "Tomato Cathedral", "BREAK_AND_BURN", Album.CRISP_ROUND_THE_EDGES, Fla.QVX_INGAMEVISUALS_FINALBOSS_2),
        TILL_ITS_OVER = level(
            "Dance Till the Stars Trip", 4, "Umbra Fennel", "TILL_ITS_OVER", Album.LAST_ORDERS_OBSERVATORY,
            Fla.QVX_INGAMEVISUALS_TILLITSOVER, Fla.QVX_INGAMEVISUALS_FINALBOSS_2, Fla.QVX_INGAMEVISUALS_CRYSTALCITY),
        BREAK_THE_GROUND = level("Pavement Confetti", 4, "Glass Badger", "BREAK_THE_GROUND", Album.GUEST_TOWELS, Fla.QVX_INGAMEVISUALS_UPDATE2_ZUB),
        HALLS_OF_THE_TYRANT = level("His Majesty's Echo", 4, "Static Grandpa", "HALLS_OF_THE_TYRANT", Album.GUEST_TOWELS, Fla.QVX_INGAMEVISUALS_UPDATE2_TELVO),
        MIDNIGHT_DANCE = level(
            "Ghosts Get the Good Shoes", 4, "Mildly Haunted Toaster", "MIDNIGHT_DANCE", Album.GUEST_TOWELS,
            Fla.QVX_INGAMEVISUALS_UPDATE2_PLENU),
        FLOWERS_OF_MERCURY = level("Quicksilver Bouquet", 4, "Dr. Pomelo", "FLOWERS_OF_MERCURY", Album.GUEST_TOWELS,
            Fla.QVX_INGAMEVISUALS_UPDATE2_QOL, Fla.QVX_INGAMEVISUALS_FINALBOSS_2),
        CREATURES_OF_DUSK = level("Bat Traffic Control", 4, "The Understairs", "CREATURES_OF_DUSK", Album.LIGHTS_OFF_CLUB),
        DEADLOCKED = level("Two Trains, One Biscuit", 4, "Gravel Ballet", "DEADLOCKED", Album.STUBBORN_CHOREOGRAPHY),
        GRANITE = level("Slow Dance of Boulders", 4, "Peat & Plasma", "GRANITE", Album.SEDIMENT_SENTIMENT),
        LIGHTSPEED = level("Late for Yesterday", 4, "Nine Volt Nora", "LIGHTSPEED", Album.PHOTON_ERRANDS),
        BLADE_BLASTER = level("Salad Spinner of Doom", 4, "Commodore Marzipan", "BLADE_BLASTER", Album.CUTLERY_DRAWER_REBELLION),
        FLYING_ROBOTS = level("Tin Pigeons", 4, "Wobbleton Mk. II", "FLYING_ROBOTS", Album.LEFTOVER_SCREWS),
        LAST_TILE = level("Bathroom Floor Odyssey", 4, "The Hexagon Aunts", "LAST_TILE", Album.TEN_THOUSAND_TILES),
        INTERLACED = level("Odd Lines First", 4, "Corduroy Modem", "ZAQ_2021", Album.SCANLINE_CARDIGAN, Fla.QVX_ZAQ_2021, Fla.QVX_INGAMEVISUALS_TRYTHIS),
        BORN_SURVIVOR = level("Breakfast After the End", 4, "Juno Spatula", "BORN_SURVIVOR", Album.TOAST_IS_FOREVER, Fla.QVX_INGAMEVISUALS_UPDATE4),
        SPIDER_BOSS = level("Eight Left Feet", 4, "Thimble Giant", "SPIDER_BOSS", Album.LOOM_WITH_A_VIEW, Fla.QVX_INGAMEVISUALS_UPDATE4);

    /// <summary>
    /// The last way into ALL for each row. The title goes to ModelBase as the id, so two tracks
    /// can't share one: CHRONOS_WITH_TEXT is " Clockwork Minnow" with a space in front, and CHRONOS
    /// is the same title without it. Take the space away and both have the same id. These two also
    /// share the clip mus_chronos but have different level assets, which is why the first calls
    /// create itself and not level, where both names come from one file name.
    /// </summary>
    static ModelSoundTrack create(
        string name, int difficulty, string artist, string clip, string levelAsset, ModelSongAlbum album, params ModelFla[] flasToLoad) =>
        ALL.add(new ModelSoundTrack(name, difficulty, artist, clip, levelAsset, album, flasToLoad), "Duplicate ID");

    /// <summary>
    /// For tracks whose clip and level asset have the same name: "music_story_paradise" is passed
    /// on twice, as it is written, with no prefix and no change of case. The difficulty is fixed at
    /// 1 and no documents can be given, so a track that needs either has to use level or create.
    /// </summary>
    static ModelSoundTrack scene(string name, string artist, string file, ModelSongAlbum album) => create(name, 1, artist, file, file, album);

    static ModelSoundTrack level(string name, int difficulty, string artist, string file, ModelSongAlbum album, params ModelFla[] flasToLoad) =>
        create(name, difficulty, artist, "mus_" + file.ToLowerInvariant(), "MUSIC_" + file, album, flasToLoad);

    /// <summary>
    /// Expects the title as it is written in the table, not the name field, which is in upper case:
    /// the id of FOX is "Ginger Burglar", while its name is "GINGER BURGLAR". Spaces belong to the
    /// id as well, as CHRONOS_WITH_TEXT shows.
    /// </summary>
    public static ModelSoundTrack getFromId(string? id) => ALL.getFromId(id);
    /// <summary>
    /// Positions follow the order in which the fields are written: MISSING_SONG, then menus, maps
    /// and cut-scenes, then the levels. A new track in the first group therefore moves all the
    /// levels by one.
    /// </summary>
    public static ModelSoundTrack getFromIndex(int index) => ALL.getFromIndex(index);
    /// <summary>
    /// Changes when a track is put in before this one, while the id doesn't; the id is the steadier
    /// key for anything that has to outlast a change of the table, as long as the title stays.
    /// </summary>
    public static int getIndexOf(ModelSoundTrack row) => ALL.IndexOf(row);
}
