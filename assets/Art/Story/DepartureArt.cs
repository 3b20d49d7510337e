/*
 * Builds one scene of 1480 frames in which the triangle rises, takes the players aboard, turns and
 * flies into a gap in a far isle. Draw puts the gap first, then the triangle, the waiting players,
 * the drops and the light, so that later things lie in front. The triangle is a symbol as long as
 * the scene, with the jumping players and the bird inside it, and its keys use the same frame
 * constants. It must therefore start with the scene and run at its pace.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Out of the sea comes a triangle as large as a house, with a bird asleep on it. It takes the four players on its edge, turns, and fits into
/// a gap over the horizon; light comes through.
/// </summary>
static class DepartureArt
{
    /// <summary>
    /// These must keep their order. The last player lands at ABOARD + 4 * 34 + 54, or frame 550,
    /// and the triangle lifts off at TURNS - 50, or 570.
    /// </summary>
    const int UP = 300, ABOARD = 360, TURNS = 620, STILL = 1076, LEAVES = 1180, FITS = 1458, END = 1480;
    const float SIZE = 200;
    // all places are seen from the boss's drum, where the players stand
    const float X = -400, DEEP = 520, HIGH = 10, OVER_SEA = -100, GAP_Y = -134, FAR = 0.4f;

    public static Symbol Draw(Document book, Land land)
    {
        var scene = book.Symbol("ISLE_DEPARTURE", END);
        drawGap(scene, land);
        // Players and bird are children of it, so they follow its rise, its turns and its
        // shrinking without keys of their own.
        var triangle = drawTriangle(book);
        scene.Put(triangle, "triangleVisual").At(X, DEEP).Hold(40)
            .To(UP - 20, Ease.EaseOutQuad).At(X, HIGH - 16)
            .To(UP + 20).At(X, HIGH)
            .Hold(TURNS - 50).To(TURNS).At(X, OVER_SEA)
            .To(STILL).Turn(1440)
            .Hold(LEAVES)
            .To(LEAVES + 40, Ease.EaseOutQuad).At(X, OVER_SEA + 30).Scale(1.05f)
            .To(FITS, Ease.EaseInOutCubic).At(X, GAP_Y).Scale(FAR);
        // A waiting player goes on the frame before its double inside the triangle appears: the
        // first at 393, its double at 394. Both sides compute that frame, so change them together.
        for (var player = 1; player <= 4; player++) scene.Put(hero(player)).At(standsAt(player), 0).Until(ABOARD + player * 34 - 1);
        drawDrops(book, scene);
        drawLight(scene);
        // from the view of the whole isle to the triangle, and after it
        scene.Put(book.Place(), "camFollowMc").At(-400, 160).Scale(1.2f)
            .To(UP).At(X + 40, 70).Scale(1)
            .Hold(TURNS - 60)
            .To(TURNS + 60).At(X, OVER_SEA + 20).Scale(0.85f)
            .Hold(LEAVES)
            .To(FITS).At(X, GAP_Y + 30).Scale(0.5f);
        return scene.Stop(END);
    }

    static Sketch hero(int player) => new Sketch().Card(Outline.Player(player, 20), Player[player], PlayerEdge[player], 6);
    /// <summary>
    /// The four stand at -72, -24, 24 and 72. The triangle uses this too, to start their jumps at
    /// the same x.
    /// </summary>
    static float standsAt(int player) => (player - 2.5f) * 48;

    static void drawGap(Symbol scene, Land land)
    {
        // that land lacks a corner
        const float isleY = GAP_Y + 52, wide = 250, flat = 0.2f;
        new Plane(scene, land, 2).Isle(X + 10, isleY, 2 * wide, 12, true, flat).Scale(0)
            .Hold(STILL - 20).To(STILL + 20, Ease.EaseOutQuad).Scale(1.04f).To(STILL + 34).Scale(1);
        // The curl is a piece apart and does not follow the growth of the isle, so it starts at
        // 1112, after the isle has settled at 1110. It lies flat again at FITS, when the corner is
        // home.
        CurlArt.Draw(scene, X + 10, isleY, wide, wide * flat, STILL + 76, FITS - 40, FITS, land.Top, land.Tone(3), STILL + 36);
        // A gap 12 percent larger than the triangle at its far size: 89.6 against 80.
        var gap = Outline.Regular(3, SIZE * FAR * 1.12f).Soft(10);
        scene.Put(new Sketch(gap.At(0, 0, 0, 1.3f, 1.3f), land.Tone(1.6f)).Fill(gap, Ink)).At(X, GAP_Y).Scale(0)
            .Hold(STILL).To(STILL + 50, Ease.EaseOutQuad).Scale(1.08f).To(STILL + 66).Scale(1);
    }

    static Symbol drawTriangle(Document book)
    {
        var house = book.Symbol("ISLE_TRIANGLE", END);
        house.Put(Triangles.Card(SIZE, 22));
        for (var player = 1; player <= 4; player++)
        {
            // one after the other, from the rock onto the lower edge
            float x = (player - 2.5f) * 58, y = SIZE * 0.5f - 36, fromX = standsAt(player) - X, fromY = -HIGH - 10;
            var start = ABOARD + player * 34;
            house.Put(hero(player)).At(fromX, fromY).From(start)
                .To(start + 26, Ease.EaseOutQuad).At((fromX + x) / 2, -190).Turn(-180)
                .To(start + 46, Ease.EaseInQuad).At(x, y + 4).Turn(-360).Scale(1.1f, 0.8f)
                .To(start + 54, Ease.EaseOutQuad).At(x, y).Scale(1);
        }
        // it sleeps through everything, and leaves when the turning begins
        var bird = FriendArt.Bird(book).Play(book.Symbol("ISLE_BIRD", 120), "1 down 61 down 121 down");
        // Frame 25 is one past the end and repeats the first pose, so the flapping can go round
        // without a jump.
        var awake = FriendArt.Bird(book).Play(book.Symbol("ISLE_BIRD_AWAKE", 24), "1 up 13 down 25 up");
        house.Put(bird).Until(TURNS - 40).At(0, -SIZE - 14).Scale(0.5f);
        house.Put(awake).During(TURNS - 39, TURNS + 60).At(0, -SIZE - 14).Scale(0.5f).To(TURNS + 60, Ease.EaseInQuad).At(-500, -620);
        return house;
    }

    static void drawDrops(Document book, Symbol scene)
    {
        var drop = new Sketch(Cuts.Drop(34, 1, 8), 0xFFCFEFE8);
        for (var i = 0; i < 14; i++)
        {
            var chance = new Chance(400, i);
            float x = X + chance.Between(-150, 150), y = HIGH + chance.Between(-150, 90);
            // One drop each 17 frames, from 130 to 351, so they go on falling for a while after
            // the triangle has come up.
            var frame = 130 + i * 17;
            scene.Put(drop)
                .During(frame, frame + 34).At(x, y).Scale(0)
                .To(frame + 8).Scale(chance.Between(0.6f, 1.1f))
                .To(frame + 34, Ease.EaseInQuad).At(x, y + 240);
        }
    }

    static void drawLight(Symbol scene)
    {
        for (var i = 0; i < 15; i++)
        {
            var ray = new Sketch(Outline.Polygon(100, -5, 420, -1, 420, 1, 100, 5), Cream);
            // The rays start when the triangle fits and grow until the end. They are 24 degrees
            // apart, the odd ones pushed on by 7, so the wreath is uneven.
            scene.Put(ray).At(X, GAP_Y).Turn(i * 24 + i % 2 * 7).From(FITS).Scale(0.5f).To(END, Ease.EaseOutQuad).Scale(1.6f);
        }
        scene.Put(new Sketch(Outline.Regular(3, SIZE * FAR * 0.4f), White)).At(X, GAP_Y).From(FITS).To(END, Ease.EaseOutQuad).Scale(9);
    }
}
