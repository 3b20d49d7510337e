/*
 * Tables of the looks a player can wear: shapes, trails, fireworks and textures. Each kind has a
 * row class over ModelPlayerCustomization and a static class that fills a Cosmetics table through
 * its create method. Two ways of counting run side by side: the index stored in a row starts at 1,
 * while positions in a table start at 0. fromIndex searches by the first; indexOf, next and
 * previous work with the second. The static fields of a table are set from top to bottom, so NULL
 * has to come before ALL, and ALL before the rows.
 */
namespace Qvx.Game;

/// <summary>A look that a player can choose.</summary>
public abstract class ModelPlayerCustomization(string id, int levelToUnlock, short index) : ModelBase(id)
{
    /// <summary>
    /// 0 for the textures and for the looks that the seats start with; the other rows ask for 2 to
    /// 7.
    /// </summary>
    public readonly int levelToUnlock = levelToUnlock;
    /// <summary>From 1 in the order of the table.</summary>
    public readonly short index = index;

    public bool IsUnlocked() => false;
}

public class ModelPlayerShape(string id, int levelToUnlock, short index, int frame, ModelFlashAnimation respawnAnimId)
    : ModelPlayerCustomization(id, levelToUnlock, index)
{
    /// <summary>Frame of the clips that show shapes.</summary>
    public readonly int frame = frame;
    public readonly ModelFlashAnimation respawnAnimId = respawnAnimId;
}

public class ModelPlayerTrail(string id, int levelToUnlock, short index, ModelFlashAnimation particuleAnim)
    : ModelPlayerCustomization(id, levelToUnlock, index)
{
    public readonly ModelFlashAnimation particuleAnim = particuleAnim;
}

public class ModelPlayerFirework(string id, int levelToUnlock, short index, ModelFlashAnimation fireworkAnimId)
    : ModelPlayerCustomization(id, levelToUnlock, index)
{
    public readonly ModelFlashAnimation fireworkAnimId = fireworkAnimId;
}

public class ModelPlayerTexture(string id, int levelToUnlock, short index, int frame) : ModelPlayerCustomization(id, levelToUnlock, index)
{
    public readonly int frame = frame;
}

/// <summary>The rows of one kind of look. Their index counts from 1, and so does the search by it.</summary>
public class Cosmetics<T>(T nullRow) : Catalogue<T>(nullRow) where T : ModelPlayerCustomization
{
    /// <summary>
    /// Kept here as well as handed to the base, because fromIndex needs it when no row matches.
    /// </summary>
    readonly T nullRow = nullRow;

    /// <summary>
    /// Compares the stored index, so fromIndex(1) is the first row of the table. 0, or a number
    /// past the last index, gives the null row.
    /// </summary>
    public T fromIndex(int n)
    {
        foreach (var row in this)
            if (row.index == n)
                return row;
        return nullRow;
    }

    /// <summary>
    /// Position from 0, found with isEquals, or -1 for a row that isn't in the table. It is one
    /// less than the row's index: SHAPE_STAR has index 5 and position 4.
    /// </summary>
    public int indexOf(T row)
    {
        for (var i = 0; i < length; i++)
            if (this[i].isEquals(row))
                return i;
        return -1;
    }

    /// <summary>
    /// Wraps from the last row to the first: of the six shapes SHAPE_CROSS is at 5, and 6 % 6 is 0.
    /// A row that isn't in the table counts as -1, so it also leads to the first. An empty table
    /// would divide by zero.
    /// </summary>
    public T next(T row) => this[(indexOf(row) + 1) % length];

    public T previous(T row)
    {
        // This is -1 for the first row and -2 for one that isn't in the table; both are below 0
        // and lead to the last row.
        var i = indexOf(row) - 1;
        return this[i < 0 ? length - 1 : i];
    }
}

public static class ModelPlayerShapeEnum
{
    public static readonly ModelPlayerShape NULL = new("", 0, -1, -1, ModelFlashAnimationEnum.NULL);
    public static readonly Cosmetics<ModelPlayerShape> ALL = new(NULL);

    public static readonly ModelPlayerShape
        SHAPE_SQUARE = create("shape_Square", 0, 1, ModelFlashAnimationEnum.HERO_RESPAWN1_ANIM),
        SHAPE_TRIANGLE = create("shape_Triangle", 0, 2, ModelFlashAnimationEnum.HERO_RESPAWN2_ANIM),
        SHAPE_PENTAGONE = create("shape_Pentagone", 0, 3, ModelFlashAnimationEnum.HERO_RESPAWN3_ANIM),
        SHAPE_CIRCLE = create("shape_Circle", 0, 4, ModelFlashAnimationEnum.HERO_RESPAWN4_ANIM),
        SHAPE_STAR = create("shape_Star", 2, 5, ModelFlashAnimationEnum.HERO_RESPAWN_STAR),
        SHAPE_CROSS = create("shape_Cross", 5, 6, ModelFlashAnimationEnum.HERO_RESPAWN_CROSS);

    /// <summary>
    /// ALL.length is read before add runs, so the first row gets index 1 and the next one 2. A row
    /// put in the middle moves the index of those that follow. The frame is passed by hand and
    /// doesn't follow the order by itself.
    /// </summary>
    public static ModelPlayerShape create(string id, int levelToUnlock, int frame, ModelFlashAnimation respawnAnimId) =>
        ALL.add(new ModelPlayerShape(id, levelToUnlock, (short)(ALL.length + 1), frame, respawnAnimId));

    public static ModelPlayerShape getFromId(string? id) => ALL.getFromId(id);
    public static ModelPlayerShape getFromIndex(int n) => ALL.fromIndex(n);
    /// <summary>
    /// Gives the position from 0, not the index that getFromIndex takes: SHAPE_SQUARE gives 0 here,
    /// and getFromIndex(1) finds it.
    /// </summary>
    public static int GetIndexFromModel(ModelPlayerShape row) => ALL.indexOf(row);
    public static void CheckNewUnlock(int currentLevel) { }
}

public static class ModelPlayerTrailEnum
{
    public static readonly ModelPlayerTrail NULL = new("", 0, -1, ModelFlashAnimationEnum.NULL);
    public static readonly Cosmetics<ModelPlayerTrail> ALL = new(NULL);

    public static readonly ModelPlayerTrail
        PLAYER_TRAIL_1 = create("trail_Square", 0, ModelFlashAnimationEnum.HERO_PARTICULE_SQUARE),
        PLAYER_TRAIL_2 = create("trail_Triangle", 0, ModelFlashAnimationEnum.HERO_PARTICULE_TRIANGLE),
        PLAYER_TRAIL_3 = create("trail_Pentagone", 0, ModelFlashAnimationEnum.HERO_PARTICULE_PENTAGONE),
        PLAYER_TRAIL_4 = create("trail_Circle", 0, ModelFlashAnimationEnum.HERO_PARTICULE_CIRCLE),
        PLAYER_TRAIL_SNOWFLAKE = create("trail_SnowFlake", 3, ModelFlashAnimationEnum.HERO_PARTICULE_SNOWFLAKE),
        PLAYER_TRAIL_X = create("trail_X", 6, ModelFlashAnimationEnum.HERO_PARTICULE_X);

    /// <summary>
    /// The index comes from the order of the rows, as for the shapes: PLAYER_TRAIL_SNOWFLAKE is the
    /// fifth and gets 5.
    /// </summary>
    public static ModelPlayerTrail create(string id, int levelToUnlock, ModelFlashAnimation particuleAnim) =>
        ALL.add(new ModelPlayerTrail(id, levelToUnlock, (short)(ALL.length + 1), particuleAnim));

    public static ModelPlayerTrail getFromId(string? id) => ALL.getFromId(id);
    public static ModelPlayerTrail getFromIndex(int n) => ALL.fromIndex(n);
    public static int GetIndexFromModel(ModelPlayerTrail row) => ALL.indexOf(row);
    public static void CheckNewUnlock(int currentLevel) { }
}

public static class ModelPlayerFireworkEnum
{
    public static readonly ModelPlayerFirework NULL = new("", 0, -1, ModelFlashAnimationEnum.NULL);
    public static readonly Cosmetics<ModelPlayerFirework> ALL = new(NULL);

    public static readonly ModelPlayerFirework
        PLAYER_FIREWORK_1 = create("firework_Smiley", 0, ModelFlashAnimationEnum.FX_HERO_FIREWORK_SMILEY),
        PLAYER_FIREWORK_2 = create("firework_Heart", 0, ModelFlashAnimationEnum.FX_HERO_FIREWORK_HEART),
        PLAYER_FIREWORK_3 = create("firework_Sun", 0, ModelFlashAnimationEnum.FX_HERO_FIREWORK_SUN),
        PLAYER_FIREWORK_4 = create("firework_Rainbow", 0, ModelFlashAnimationEnum.FX_HERO_FIREWORK_RAINBOW),
        FIREWORK_SKULL = create("firework_Skull", 4, ModelFlashAnimationEnum.FX_HERO_FIREWORK_SKULL),
        FIREWORK_SNOWMAN = create("firework_Snowman", 7, ModelFlashAnimationEnum.FX_HERO_FIREWORK_SNOWMAN);

    /// <summary>
    /// The cast is needed because length + 1 is an int while the index is a short.
    /// </summary>
    public static ModelPlayerFirework create(string id, int levelToUnlock, ModelFlashAnimation fireworkAnimId) =>
        ALL.add(new ModelPlayerFirework(id, levelToUnlock, (short)(ALL.length + 1), fireworkAnimId));

    public static ModelPlayerFirework getFromId(string? id) => ALL.getFromId(id);
    public static ModelPlayerFirework getFromIndex(int n) => ALL.fromIndex(n);
    public static int GetIndexFromModel(ModelPlayerFirework row) => ALL.indexOf(row);
    /// <summary>
    /// The default is the null row, with the null animation, whereas the textures have a real row
    /// as default.
    /// </summary>
    public static ModelPlayerFirework getDefault() => NULL;
    public static void CheckNewUnlock(int currentLevel) { }
}

public static class ModelPlayerTextureEnum
{
    public static readonly ModelPlayerTexture NULL = new("", 0, -1, -1);
    public static readonly Cosmetics<ModelPlayerTexture> ALL = new(NULL);

    public static readonly ModelPlayerTexture
        PLAYER_TEXTURE_1 = create("playerTexture1", 0, 1),
        PLAYER_TEXTURE_2 = create("playerTexture2", 0, 2),
        PLAYER_TEXTURE_3 = create("playerTexture3", 0, 3),
        PLAYER_TEXTURE_4 = create("playerTexture4", 0, 4);

    /// <summary>
    /// Index and frame are equal in the four rows, but only the index is counted; the frame is the
    /// number passed in.
    /// </summary>
    public static ModelPlayerTexture create(string id, int levelToUnlock, int frame) =>
        ALL.add(new ModelPlayerTexture(id, levelToUnlock, (short)(ALL.length + 1), frame));

    public static ModelPlayerTexture getFromId(string? id) => ALL.getFromId(id);
    public static ModelPlayerTexture getFromIndex(int n) => ALL.fromIndex(n);
    public static ModelPlayerTexture getDefault() => PLAYER_TEXTURE_1;
}
