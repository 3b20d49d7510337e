/*
 * Table of the albums that tracks point to, with a title and a cover frame for each. A row carries
 * two numbers that don't come from the same place: the one in its id is made by create from its
 * position, while the icon is written by hand. ModelSoundTrackEnum refers to the rows by field, so
 * this table is filled before the tracks are. NULL serves the music that is given no album.
 */
namespace Qvx.Game;

/// <summary>The album that a track is from, and the frame of its cover.</summary>
public class ModelSongAlbum(string pId, string pName, int pIcon) : ModelBase(pId)
{
    public readonly string name = pName;
    /// <summary>
    /// Independent of the row's position; -1 in the null row, where the albums themselves count
    /// from 1.
    /// </summary>
    public readonly int icon = pIcon;
}

public static class ModelSongAlbumEnum
{
    public static readonly ModelSongAlbum NULL = new("", "", -1);
    /// <summary>
    /// Has to stand after NULL, which it takes, and before the rows, since create adds to it while
    /// the static fields are set from top to bottom.
    /// </summary>
    public static readonly Catalogue<ModelSongAlbum> ALL = new(NULL);

    /// <summary>
    /// Up to CARNIVOROUS_GARDEN_PARTY the icon is one more than the number in the id: album34 has
    /// icon 35. GAME_SOUNDTRACK, with 999, takes album35 but no icon of the series, so from
    /// LIFEJACKETS_ARE_FOR_DANCING on the two are equal: album36 has icon 36.
    /// </summary>
    public static readonly ModelSongAlbum
        SUGAR_CANNONADE = create("Sugar Cannonade", 1),
        KITCHEN_DISCO_ACCIDENTS = create("Kitchen Disco Accidents", 2),
        TIDAL_HOMEWORK = create("Tidal Homework", 3),
        SMALL_HOURS_LARGE_GEARS = create("Small Hours, Large Gears", 4),
        CABLES_I_HAVE_LOVED = create("Cables I Have Loved", 5),
        SIXTEEN_SHADES_OF_RAIN = create("Sixteen Shades of Rain", 6),
        ERROR_POSTCARDS = create("Error Postcards", 7),
        PRESSURE_IS_A_FRIEND = create("Pressure Is a Friend", 8),
        LETTERS_TO_A_MAGNET = create("Letters to a Magnet", 9),
        DELICATES_IN_SPACE = create("Delicates in Space", 10),
        BOUNCE_FIRST_ASK_LATER = create("Bounce First, Ask Later", 11),
        HEIRLOOM_FREQUENCIES = create("Heirloom Frequencies", 12),
        LICKING_BATTERIES = create("Licking Batteries", 13),
        SONGS_FOR_VERY_LARGE_ROOMS = create("Songs for Very Large Rooms", 14),
        SUPERMARKET_COSMOS = create("Supermarket Cosmos", 15),
        DO_NOT_OPEN_THIS_ALBUM = create("Do Not Open This Album", 16),
        FOLD_HERE = create("Fold Here", 17),
        BOARD_GAMES_FOR_LIGHTNING = create("Board Games for Lightning", 18),
        WEATHER_FROM_ELSEWHERE = create("Weather from Elsewhere", 19),
        LOUD_SALAD = create("Loud Salad", 20),
        POINTE_SHOES_ON_ASPHALT = create("Pointe Shoes on Asphalt", 21),
        HOWLING_INDOORS = create("Howling Indoors", 22),
        SMALL_CLAIMS_DISCO = create("Small Claims Disco", 23),
        HONEY_ON_THE_CEILING = create("Honey on the Ceiling", 24),
        INFINITE_LIVES_ONE_SOCK = create("Infinite Lives, One Sock", 25),
        MAY_CAUSE_DANCING = create("May Cause Dancing", 26),
        WORKSHOP_MANNERS = create("Workshop Manners", 27),
        PEGS_AND_SATELLITES = create("Pegs and Satellites", 28),
        ALTITUDE_SNACKS = create("Altitude Snacks", 29),
        ORCHARD_REACTOR = create("Orchard Reactor", 30),
        MOTORWAY_LULLABIES = create("Motorway Lullabies", 31),
        NOCTURNES_FOR_DUSTBINS = create("Nocturnes for Dustbins", 32),
        LEAD_FREE_GLASS = create("Lead-Free Glass", 33),
        BALLROOM_FOR_MACHINES = create("Ballroom for Machines", 34),
        CARNIVOROUS_GARDEN_PARTY = create("Carnivorous Garden Party", 35),
        GAME_SOUNDTRACK = create("Songs from the Last Triangle", 999),
        LIFEJACKETS_ARE_FOR_DANCING = create("Lifejackets Are for Dancing", 36),
        SAVE_SLOT_ZERO = create("Save Slot Zero", 37),
        MAGNETS_NEVER_APOLOGIZE = create("Magnets Never Apologize", 38),
        THE_RENT_IS_DUE_IN_THUNDER = create("The Rent Is Due in Thunder", 39),
        CRISP_ROUND_THE_EDGES = create("Crisp Round the Edges", 40),
        LAST_ORDERS_OBSERVATORY = create("Last Orders, Observatory", 41),
        GUEST_TOWELS = create("Guest Towels", 42),
        LIGHTS_OFF_CLUB = create("Lights Off Club", 43),
        STUBBORN_CHOREOGRAPHY = create("Stubborn Choreography", 44),
        SEDIMENT_SENTIMENT = create("Sediment Sentiment", 45),
        PHOTON_ERRANDS = create("Photon Errands", 46),
        CUTLERY_DRAWER_REBELLION = create("Cutlery Drawer Rebellion", 47),
        LEFTOVER_SCREWS = create("Leftover Screws", 48),
        TEN_THOUSAND_TILES = create("Ten Thousand Tiles", 49),
        SCANLINE_CARDIGAN = create("Scanline Cardigan", 50),
        TOAST_IS_FOREVER = create("Toast Is Forever", 51),
        LOOM_WITH_A_VIEW = create("Loom with a View", 52);

    /// <summary>
    /// ALL.length is read before the row is added, so the first id is album0. The title plays no
    /// part in the id and can be reworded without changing it, but a row placed in the middle
    /// renames the ones after it. New albums belong at the end, with the icon passed by hand.
    /// </summary>
    static ModelSongAlbum create(string name, int icon) => ALL.add(new ModelSongAlbum("album" + ALL.length, name, icon));

    public static ModelSongAlbum getFromId(string? id) => ALL.getFromId(id);
    public static ModelSongAlbum getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
