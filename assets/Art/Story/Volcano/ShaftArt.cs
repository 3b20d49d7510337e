using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The shaft in the mountain: rock that rushes past a lift on both sides.</summary>
static class ShaftArt
{
    /// <summary>Three pieces of that height go round.</summary>
    public const float TALL = 790;
    const float SIDE = 640;

    public static void Draw(Document book)
    {
        var loop = book.Symbol(FX_ELEVATOR_BG_LOOP_VOLCAN);
        foreach (var (side, name) in new[] { (-1, "side_L_"), (1, "side_R_") })
            for (var i = 0; i < 3; i++)
                loop.Put(Wall(book, i, Land.Volcano), name + i).At(side * SIDE, (i - 1) * TALL).Scale(-side, 1);
    }

    /// <summary>What lies behind a lift: each floor is a little brighter, and has its number.</summary>
    public static Symbol Floors(Document book, int count, Land land)
    {
        var floors = book.States("SHAFT_FLOORS", count, floor => { });
        for (var i = 0; i < count; i++)
            floors.Put(new Sketch(Outline.Box(1500, 900), land.Tone(5 - 2.2f * i / (count - 1)))).During(i + 1, i + 1);
        floors.Text("txt", 250, 500, land.Accent, "c").Alpha(0.16f).By(-420, -90);
        return floors;
    }

    /// <summary>It begins and ends as wide as the others.</summary>
    public static Symbol Wall(Document book, int which, Land land) => book.Once("SHAFT_WALL" + which, wall =>
    {
        const int ledges = 5;
        var plane = new Plane(wall, land, 4.6f);
        var chance = new Chance(TALL, which);
        var edge = new VectorPath().MoveTo(-60, -TALL / 2 - 1).LineTo(46, -TALL / 2 - 1);
        for (var i = 0; i < ledges; i++)
        {
            float y = -TALL / 2 + (i + 0.5f) * TALL / ledges, reach = chance.Between(36, 120);
            edge.LineTo(reach, y - chance.Between(30, 60)).LineTo(reach - 20, y + chance.Between(10, 40));
        }
        edge.LineTo(46, TALL / 2 + 1).LineTo(-60, TALL / 2 + 1).Close();
        wall.Put(plane.Blank().Fill(edge.At(16, 0), plane.Lit).Fill(edge, plane.Face));
    });
}
