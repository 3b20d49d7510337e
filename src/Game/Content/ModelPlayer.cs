/*
 * Holds the four seats as fixed rows that can be looked up by id, position or player number. Each
 * row goes through create, which puts it in ALL, and takes its default shape, trail and firework
 * from the tables of looks, so those tables are filled before the seats. A search by player number
 * that fails gives the NULL row and not null.
 */
namespace Qvx.Game;

/// <summary>One of the four seats of the game, with its colour and looks.</summary>
public class ModelPlayer(string id, byte playerId, uint color, ModelPlayerShape defaultSkin, ModelPlayerTrail defaultTrail, ModelPlayerFirework defaultFirework)
    : ModelBase(id)
{
    /// <summary>1 to 4; known to peers and to saved results.</summary>
    public readonly byte playerId = playerId;
    /// <summary>0xRRGGBB</summary>
    public readonly uint color = color;
    public readonly ModelPlayerShape defaultSkin = defaultSkin;
    public readonly ModelPlayerTrail defaultTrail = defaultTrail;
    public readonly ModelPlayerFirework defaultFirework = defaultFirework;

    public bool isFirstPlayer() => isEquals(ModelPlayerEnum.PLAYER_1);
    public int getPlayerNumber() => playerId;

    public TextInstance getPlayerNameLocal() => playerId switch
    {
        1 => TextFactory.AUTO_PLAYER_ONE,
        2 => TextFactory.AUTO_PLAYER_TWO,
        3 => TextFactory.AUTO_PLAYER_THREE,
        4 => TextFactory.AUTO_PLAYER_FOUR,
        _ => TextFactory.NULL,
    };
}

public static class ModelPlayerEnum
{
    /// <summary>
    /// 255 lies outside 1 to 4, so the null row can't be taken for a seat, and getPlayerNameLocal
    /// falls to its last case for it.
    /// </summary>
    public static readonly ModelPlayer NULL = new("", 255, 0, ModelPlayerShapeEnum.NULL, ModelPlayerTrailEnum.NULL, ModelPlayerFireworkEnum.NULL);
    /// <summary>
    /// Must stay between NULL and the rows: static fields are set from top to bottom, create needs
    /// ALL, and ALL needs NULL.
    /// </summary>
    public static readonly Catalogue<ModelPlayer> ALL = new(NULL);

    public static readonly ModelPlayer
        PLAYER_1 = create(
            "player1", 1, 0x0099CC, ModelPlayerShapeEnum.SHAPE_SQUARE, ModelPlayerTrailEnum.PLAYER_TRAIL_1,
            ModelPlayerFireworkEnum.PLAYER_FIREWORK_1),
        PLAYER_2 = create(
            "player2", 2, 0xDDB939, ModelPlayerShapeEnum.SHAPE_TRIANGLE, ModelPlayerTrailEnum.PLAYER_TRAIL_2,
            ModelPlayerFireworkEnum.PLAYER_FIREWORK_2),
        PLAYER_3 = create(
            "player3", 3, 0x219B62, ModelPlayerShapeEnum.SHAPE_PENTAGONE, ModelPlayerTrailEnum.PLAYER_TRAIL_3,
            ModelPlayerFireworkEnum.PLAYER_FIREWORK_3),
        PLAYER_4 = create(
            "player4", 4, 0xB96F00, ModelPlayerShapeEnum.SHAPE_CIRCLE, ModelPlayerTrailEnum.PLAYER_TRAIL_4,
            ModelPlayerFireworkEnum.PLAYER_FIREWORK_4);

    public static ModelPlayer create(string id, byte playerId, uint colour, ModelPlayerShape shape, ModelPlayerTrail trail, ModelPlayerFirework firework) =>
        ALL.add(new ModelPlayer(id, playerId, colour, shape, trail, firework));

    public static ModelPlayer getFromId(string? id) => ALL.getFromId(id);
    public static ModelPlayer getFromIndex(int i) => ALL.getFromIndex(i);
    public static int getIndexOf(ModelPlayer row) => ALL.IndexOf(row);
    public static int getNum() => ALL.length;
    /// <summary>
    /// A fixed number, not the length of ALL: a fifth row would change getNum but not this, nor the
    /// cases of getPlayerNameLocal.
    /// </summary>
    public static int getPlayerMaxPerGame() => 4;

    public static ModelPlayer getFromPlayerId(int n)
    {
        foreach (var player in ALL)
            if (player.playerId == n)
                return player;
        return NULL;
    }

    /// <summary>The row after that one; there is none after the last.</summary>
    public static ModelPlayer getNext(string id)
    {
        // For "player1" i is 0, and the row at 1 is PLAYER_2. Without the test for a negative i,
        // -1 + 1 would be 0 and lead to the first seat.
        var i = ALL.IndexOf(getFromId(id));
        return i < 0 ? NULL : getFromIndex(i + 1);
    }

    public static ModelPlayer pickRandom() => ALL.pickRandom();
}
