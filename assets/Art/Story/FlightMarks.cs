using Marks = Qvx.Game.HelicoCollisionsPhysic;

namespace Qvx.Assets;

/// <summary>What a helicopter can touch on a map. Nothing of it is seen: lay it exactly over what looks like it, and don't turn it.</summary>
static class FlightMarks
{
    const float SIZE = 100;

    /// <summary>Its place is its middle.</summary>
    public static Piece FlightWall(this Symbol map, float width, float height, string name = "wallMc") =>
        mark(map, Marks.AABB_RECTANGLE_COLLISION_BOUNCE, name, width, height);

    public static Piece FlightBall(this Symbol map, float radius, string name = "ballMc") =>
        mark(map, Marks.AABB_CIRCLE_COLLISION_BOUNCE, name, radius * 2, radius * 2);

    /// <summary>It hurts, and nobody gets through.</summary>
    public static Piece FlightThorns(this Symbol map, float width, float height, string name = "thornsMc") =>
        mark(map, Marks.AABB_RECTANGLE_COLLISION_KILL, name, width, height);

    /// <summary>It hurts, but not twice in a row.</summary>
    public static Piece FlightThorn(this Symbol map, float radius, string name = "thornMc") =>
        mark(map, Marks.AABB_CIRCLE_COLLISION_KILL, name, radius * 2, radius * 2);

    public static Piece FlightCheckpoint(this Symbol map, int number, float width, float height) =>
        mark(map, Marks.AABB_RECTANGLE_COLLISION_CHECKPOINT, "checkPoint" + number, width, height);

    static Piece mark(Symbol map, string id, string name, float width, float height) =>
        map.Put(map.Document.Once(id, mark => mark.Put(new Sketch(Outline.Square(SIZE), Palette.Ink)).Alpha(0)), name).Scale(width / SIZE, height / SIZE);
}
