/*
 * Defines the grounds as rows of a stage colour and an art frame, and gathers some of them in
 * lists by theme. Most rows go through createWithFrame, which registers them in ALL, where they
 * can be found by id or place or picked at random. Rows made with createWithFrameNoAdd exist only
 * as fields and stay out of those searches.
 */
namespace Qvx.Game;

/// <summary>The ground that a level is played on.</summary>
public class ModelBackGround(string id, uint stageColor, int frame) : ModelBase(id)
{
    /// <summary>0xRRGGBB</summary>
    public readonly uint stageColor = stageColor;
    /// <summary>Of the background's art.</summary>
    public readonly int frame = frame;

    /// <summary>
    /// The colour is written in decimal, not hex: BACK_1 with 0x0B0E10 gives "Background #724496".
    /// </summary>
    public override string toString() => "Background #" + stageColor;
}

/// <summary>All grounds. Songs may name one by its place in the table.</summary>
public static class ModelBackGroundEnum
{
    public static readonly ModelBackGround NULL = new("", 0, 1);
    public static readonly Catalogue<ModelBackGround> ALL = new(NULL);

    /// <summary>
    /// The order written here is the order of registration, so a row put in the middle shifts the
    /// places of those after it. New rows belong at the end.
    /// </summary>
    public static readonly ModelBackGround
        BACK_1 = create("back1", 0x0B0E10),
        BACK_2 = createWithFrame("back2", 0x00101A, 2),
        BACK_4 = createWithFrame("back4", 0x3A233E, 4),
        BACK_5 = createWithFrame("back5", 0x002731, 5),
        BACK_6 = createWithFrame("back6", 0x2F2E30, 6),
        BACK_7 = createWithFrame("back7", 0x490735, 7),
        BLACK = create("black", 0x000000),
        STANDARD_1 = create("standard1", 0x152425),
        STANDARD_2 = create("standard2", 0x021B23),
        STANDARD_3 = create("standard3", 0x28262B),
        STANDARD_4 = create("standard4", 0x123234),
        STANDARD_5 = create("standard5", 0x3A233E),
        CAVERN_1 = create("cavern1", 0x081413),
        CAVERN_2 = create("cavern2", 0x0E2221),
        CAVERN_3 = create("cavern3", 0x0E2B29),
        CAVERN_4 = create("cavern4", 0x123430),
        VOLCAN_1 = create("volcano1", 0x16101B),
        VOLCAN_2 = create("volcano2", 0x1F1726),
        VOLCAN_3 = create("volcano3", 0x2A2131),
        VOLCAN_4 = create("volcano4", 0x312739),
        INDUSTRY_1 = create("industry1", 0x13121E),
        INDUSTRY_2 = create("industry2", 0x1D182A),
        INDUSTRY_3 = create("industry3", 0x292239),
        INDUSTRY_4 = create("industry4", 0x33233E),
        BOSSES_1 = create("bosses1", 0x13040B),
        BOSSES_2 = create("bosses2", 0x210713),
        BOSSES_3 = create("bosses3", 0x320A1C),
        BOSSES_4 = create("bosses4", 0x420D25);

    // of the end of a level; never drawn by lot
    public static readonly ModelBackGround
        BACK_ENDLEVEL = createWithFrameNoAdd("back8", 0xFFFFFF, 8),
        BACK_ENDLEVEL_WHITE = createWithFrameNoAdd("back9", 0xFFFFFF, 9),
        WHITE = createWithFrameNoAdd("white", 0xFFFFFF, 1);

    /// <summary>
    /// Must stay below the rows: static fields are set from top to bottom, and a list placed higher
    /// would be filled with nulls.
    /// </summary>
    public static readonly ModelBackGround[]
        LIST_STANDARD = [BLACK, STANDARD_1, STANDARD_2, STANDARD_4],
        LIST_CAVERN = [BLACK, CAVERN_1, CAVERN_2],
        LIST_VOLCANO = [BLACK, VOLCAN_1, VOLCAN_2],
        LIST_INDUSTRY = [BLACK, INDUSTRY_1, INDUSTRY_2],
        LIST_BOSSES = [BLACK, BOSSES_1, BOSSES_2],
        LIST_PROMO = [BACK_1, BACK_2, BACK_4, BACK_5, BACK_6, BACK_7];

    /// <summary>
    /// Uses art frame 1, so grounds made this way differ by colour alone.
    /// </summary>
    public static ModelBackGround create(string id, uint colour) => createWithFrame(id, colour, 1);
    public static ModelBackGround createWithFrame(string id, uint colour, int frame) => ALL.add(createWithFrameNoAdd(id, colour, frame));
    /// <summary>
    /// Leaves the row out of ALL, so getFromId does not find "white" or "back8".
    /// </summary>
    public static ModelBackGround createWithFrameNoAdd(string id, uint colour, int frame) => new(id, colour, frame);

    public static ModelBackGround getFromId(string? id) => ALL.getFromId(id);
    public static ModelBackGround getFromIndex(int index) => ALL.getFromIndex(index);
    public static ModelBackGround pickRandom() => ALL.pickRandom();
}
