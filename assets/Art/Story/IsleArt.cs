using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The first map: an isle in the evening, and a smaller one behind it where somebody waits.</summary>
static class IsleArt
{
    // middle of the boss's drum, and of the bridge to it
    const float BOSS_X = 1200, BOSS_Y = 140, BRIDGE_Y = 220;
    /// <summary>The camera goes along into a level, also at the end of the isle.</summary>
    const float SEA = 2300;
    static readonly Land land = Land.Isle;

    /// <summary>Drums from left to right. The first four belong to the way that the triangle draws.</summary>
    static readonly (string Name, float X, float Y)[] DRUMS =
    [
        ("nodeTuto0", 200, 450), ("nodeTuto1", 400, 424), ("nodeIntro0", 600, 446), ("nodeIntro1", 800, 418),
        ("nodeIntro2", 1000, 440), ("nodeIntro3", 1200, 408), ("nodeIntro4", 1352, 446),
    ];

    public static void Draw(Document book)
    {
        var spot = book.Symbol(FX_CAM_SPOT_MAP_TUTORIAL_ANIM);
        var map = book.Symbol(MAP_TUTORIAL_ANIM, Diorama.LOOP);
        map.Put(new Sketch(Outline.Square(100), land.Tone(0.9f))).At(800, 0).Scale(50, 30);
        var far = new Diorama(book, map, land);
        var sky = far.Plane(0.2f, 4, isFlat: true);
        sky.Sun(420, 56, 92);
        sky.Cloud(990, -20, 250);
        sky.Cloud(130, -60, 150, 3);
        far.Plane(1.4f, 6).Sea(64, 18, 30, SEA);
        var rock = far.Plane(1.9f, 5);
        rock.Isle(BOSS_X, BOSS_Y + 22, 360, 14, true, 0.2f);
        rock.Palm(BOSS_X + 130, BOSS_Y + 14, 150);
        map.Put(DepartureArt.Draw(book, land), "triangleToParadise").At(BOSS_X, BOSS_Y);

        var near = new Diorama(book, map, land, first: far.Planes);
        near.Plane(1.9f, 8).Sea(262, 30, 60, SEA);
        var isle = near.Plane(4, 0);
        isle.Isle(800, 474, 1540, 30, true, 0.165f);
        isle.Palm(300, 404, 250);
        isle.Cactus(720, 388, 92);
        isle.Palm(894, 378, 170, 2);
        isle.Mushroom(1308, 392, 62, 84);
        isle.Mushroom(506, 394, 74, 100);
        isle.Mushroom(548, 390, 40, 56);
        isle.Trail(0, 1046, 442, 1100, 436, 1150, 416);
        isle.Trail(0, 1248, 414, 1276, 430, 1304, 446);
        map.Put(drawBridge(book), "pathBossMc").At(BOSS_X, BRIDGE_Y);

        var drum = Trails.Node(book, "ISLE_DRUM", land, 92);
        foreach (var (name, x, y) in DRUMS) map.Put(drum, name).At(x, y);
        map.Put(Trails.Node(book, "ISLE_DRUM_BOSS", land, 92, true), "nodeIntroBoss0").At(BOSS_X, BOSS_Y);
        map.Put(drawWay(book), "triangleTutoEnterLevelMc").At(DRUMS[2].X, DRUMS[2].Y);

        var front = new Diorama(book, map, land, first: near.Planes);
        front.Plane(2.8f, 12).Sea(650, 46, 90, SEA);
        var shore = front.Plane(5, 16);
        shore.Palm(96, 760, 470);
        shore.Palm(1570, 900, 290, 1);
        map.Put(spot, "spotMc").At(800, 300).Scale(1.2f);
    }

    /// <summary>The edges of the view lie in the dark.</summary>
    public static void DrawHalo(Document book)
    {
        var halo = book.Symbol(FX_CAVERN_LIGHT);
        foreach (var size in new[] { 1, 1.12f, 1.26f })
            halo.Put(new Sketch { Detail = 0.25f }.Fill(Outline.Box(2600, 1700), Alpha(Ink, 0.34f)).Cut(Outline.Ellipse(620 * size, 350 * size)));
    }

    /// <summary>A small triangle hops ahead. Where it lands, a drum grows; in the end it dives into the first level.</summary>
    static Symbol drawWay(Document book)
    {
        var way = book.Symbol("ISLE_WAY", 600);
        var (originX, originY) = (DRUMS[2].X, DRUMS[2].Y);
        (float X, float Y) at(int drum) => (DRUMS[drum].X - originX, DRUMS[drum].Y - originY);
        var ground = new Plane(way, land, 4);
        int[] grows = [20, 218, 274, 334];
        for (var i = 0; i < grows.Length; i++)
        {
            var (x, y) = at(i);
            var (nextX, nextY) = at(i + 1);
            ground.Trail(i < 3 ? grows[i + 1] - 34 : 470, x + 52, y + 2, (x + nextX) / 2, (y + nextY) / 2 + 10, nextX - 50, nextY + 2);
            way.Put(Trails.Drum(92, Trails.Look.Open(land))).At(x, y).From(grows[i]).Pops(grows[i]);
        }
        var small = way.Put(Triangles.Small(book)).Until(594).At(at(0).X + 70, at(0).Y - 96).Scale(0)
            .Hold(2).To(14, Ease.EaseOutQuad).Scale(1.2f).To(24).Scale(1).To(90).Turn(14).To(150).Turn(-14).To(185).Turn(0);
        for (var i = 1; i < 4; i++)
        {
            // lands on the frame on which the drum comes
            var (from, to) = (i == 1 ? 188 : grows[i - 1] + 24, grows[i]);
            var ((lastX, lastY), (x, y)) = (at(i - 1), at(i));
            small.Hold(from).To((from + to) / 2, Ease.EaseOutQuad).At((lastX + x) / 2 + 10, MathF.Min(lastY, y) - 190).Turn(i * 120 - 60)
                .To(to, Ease.EaseInQuad).At(x, y - 40).Turn(i * 120).Scale(1.1f, 0.8f)
                .To(to + 8, Ease.EaseOutQuad).At(x, y - 56).Scale(1);
        }
        // looks back: come on!
        var (overX, overY) = (at(4).X, at(4).Y - 150);
        small.Hold(350).To(392, Ease.EaseInQuad).At(1000, -460).Turn(720).Hold(422)
            .To(478, Ease.EaseOutCubic).At(overX, overY).Turn(1080).To(500).Turn(1064).To(516).Turn(1096).To(532).Turn(1080)
            .To(552, Ease.EaseOutQuad).At(overX, overY - 50).Turn(1260)
            .To(566, Ease.EaseInQuad).At(overX, at(4).Y - 26)
            .To(572).Turn(1272).To(578).Turn(1248).To(584).Turn(1268).To(588).Turn(1260)
            .To(594, Ease.EaseInQuad).At(overX, at(4).Y - 4).Scale(0.4f, 0.1f);
        foreach (var (frame, place) in new[] { (30, 0), (80, 0), (130, 0), (500, 4) })
        {
            var (x, y) = at(place);
            way.Put(Triangles.Sound(book)).During(frame, frame + 40).At(place == 0 ? x + 70 : x, place == 0 ? y - 96 : y - 150);
        }
        HeroEffects.Burst(way, 9, new Sketch(Outline.Polygon(-10, -6, 12, 0, -8, 7), Gold), 20, 150, 588, 599, 160);
        return way.Stop(600);
    }

    /// <summary>A plank for each triangle won. Over the last one two rings look up, like eyes.</summary>
    static Symbol drawBridge(Document book)
    {
        const int first = 20, second = 124, third = 180, boss = 206;
        var bridge = book.Symbol("ISLE_BRIDGE", 340);
        var shears = ShearsArt.Build(book).Play(book.Symbol("ISLE_SHEARS", 120), "1 rest 40 look 80 lookr 121 rest");
        var dark = new Sketch(Outline.Circle(150), Alpha(land.Tone(4.4f), 0.9f));
        bridge.Put(dark).At(0, -176).From(boss).Scale(0).To(boss + 40, Ease.EaseOutQuad).Scale(1);
        bridge.Put(shears).At(0, -214).From(boss + 34).Scale(0.3f, 0).To(boss + 60, Ease.EaseOutQuad).Scale(0.28f, 0.32f).To(boss + 72).Scale(0.3f)
            .To(boss + 100).Scale(0.3f, 0.28f).To(boss + 118).Scale(0.3f);
        bridge.Put(Trails.Drum(92, Trails.Look.Boss)).At(0, BOSS_Y - BRIDGE_Y).From(first - 6).Pops(first - 6);
        foreach (var (frame, y, width) in new[] { (first, 0f, 74f), (third, 76f, 92f), (second, 146f, 112f) })
        {
            var plank = new Sketch().Card(Outline.Box(width, 24).Soft(4), Cream, CreamEdge, 8)
                .Fill(Outline.Circle(4).At(-width * 0.38f, 0), CreamEdge).Fill(Outline.Circle(4).At(width * 0.38f, 0), CreamEdge);
            bridge.Put(plank).At(0, y).From(frame).Lands(frame + 14, 300);
        }
        return bridge.Stop(340);
    }
}
