/*
 * Draws two maps of the sea with an isle, a big wheel, a tent and four drums, each map in a land
 * of its own. Draw and DrawQZ take the same path: drawGrounds paints the back and hands over its
 * near Diorama, and drawDrums goes on from that one, so it has to come second. Draw adds a named
 * camera spot, and DrawQZ puts a picture with four views on last. Places are those of the map,
 * with 640, 360 as the middle of the backdrop.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Between the levels of a stand: an isle with a big wheel, where the next drum is never far.</summary>
static class FairArt
{
    /// <summary>
    /// Frames of the picture's clip: it has arrived at IS_THERE, rests four frames more and has
    /// left at PICTURE, so PICTURE must stay above IS_THERE + 4.
    /// </summary>
    const int PICTURE = 40, IS_THERE = 10;
    const float WIDTH = 460, HEIGHT = 250;
    /// <summary>Where the camera follows the hero, more of the sea is seen.</summary>
    const float SEA = 2200, LEFT = 400;

    /// <summary>
    /// The trails in drawGrounds and drawDrums run between these places by fixed numbers, such as
    /// 452 to 586 between the drums at 400 and 640. A drum that moves needs its trail moved too.
    /// </summary>
    static readonly (string Name, float X, float Y)[] DRUMS =
    [
        ("nodeDemo0", 400, 330), ("nodeDemo1", 640, 352), ("nodeDemo2", 880, 326), ("nodeSecret0", 640, 590),
    ];

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_PROMO_EVENT_ANIM, Diorama.LOOP);
        var near = drawGrounds(book, map, Land.Isle);
        map.Put(book.Symbol(FX_CAM_SPOT_MAP_PROMO_ANIM), "spotMc").At(640, 360);
        drawDrums(book, map, Land.Isle, near);
    }

    /// <summary>The partner's fair is later in the evening, and has a picture for each level.</summary>
    public static void DrawQZ(Document book)
    {
        var map = book.Symbol(MAP_PROMO_QZ_EVENT_ANIM, Diorama.LOOP);
        var near = drawGrounds(book, map, Land.Tower);
        drawDrums(book, map, Land.Tower, near);
        map.Put(drawPicture(book), "bgImgMc").At(640, 146);
    }

    static Diorama drawGrounds(Document book, Symbol map, Land land)
    {
        // A square of 100 scaled by 26 and 18 covers 2600 by 1800 around the middle, from -660 to
        // 1940 across.
        map.Put(new Sketch(Outline.Square(100), land.Tone(2.4f))).At(640, 360).Scale(26, 18);
        var far = new Diorama(book, map, land);
        var sky = far.Plane(1.8f, 4, isFlat: true);
        sky.Stars(-100, -60, 1500, 260, 24);
        sky.Cloud(250, 120, 260);
        drawWheel(far.Plane(1.1f, 6), 1130, 170, 300);
        far.Plane(1.7f, 8).Sea(330, 22, 0, SEA).At(-LEFT, 330);
        // near begins from far.Planes, so far needs its last plane before this.
        var near = new Diorama(book, map, land, first: far.Planes);
        var isle = near.Plane(4, 0);
        isle.Isle(640, 372, 900, 28, true, 0.2f);
        drawTent(isle, 312, 328, 136);
        isle.Palm(1000, 326, 200, 1);
        isle.Mushroom(520, 300, 50, 70);
        isle.Trail(0, 452, 332, 520, 350, 586, 352);
        isle.Trail(0, 694, 352, 760, 348, 828, 328);
        near.Plane(2.2f, 10).Sea(500, 32, 0, SEA).At(-LEFT, 500);
        return near;
    }

    static void drawDrums(Document book, Symbol map, Land land, Diorama near)
    {
        var front = near.Plane(4.4f, 0);
        front.Isle(640, 612, 260, 18, true, 0.24f);
        front.Trail(0, 640, 396, 650, 470, 642, 548);
        // The id holds the map's own id because the drum depends on the land. The four places
        // share this one symbol.
        var drum = Trails.Node(book, map.Id + "_DRUM", land, 92);
        foreach (var (name, x, y) in DRUMS) map.Put(drum, name).At(x, y);
        var shore = near.Plane(5, 14);
        shore.Palm(-40, 1000, 560, 1);
        shore.Mushroom(1220, 1000, 430, 250);
    }

    /// <summary>It turns once while the land breathes once, and its cabins hang straight.</summary>
    static void drawWheel(Plane plane, float x, float y, float radius)
    {
        const int cabins = 8;
        var wheel = plane.Blank().Fill(Outline.Ring(radius, radius * 0.93f), plane.Face).Fill(Outline.Ring(radius * 0.5f, radius * 0.46f), plane.Face);
        // A beam crosses the whole wheel, so four of them at 0, 45, 90 and 135 degrees give eight
        // spokes, one for each cabin. An odd number of cabins would not fit.
        for (var i = 0; i < cabins / 2; i++) wheel.Fill(Outline.Box(radius * 1.9f, radius * 0.035f).At(0, 0, i * 180f / (cabins / 2)), plane.Face);
        plane.Put(plane.Blank().Fill(Outline.Polygon(-radius * 0.5f, radius * 1.5f, 0, 0, radius * 0.5f, radius * 1.5f, radius * 0.42f, radius * 1.5f,
            0, radius * 0.2f, -radius * 0.42f, radius * 1.5f), plane.Fold), x, y);
        plane.Put(wheel.Fill(Outline.Circle(radius * 0.1f), plane.Lit), x, y).To(Diorama.LOOP, Ease.Linear).Turn(360);
        for (var i = 0; i < cabins; i++)
        {
            // Cabins are put on the plane and not into the wheel, else they would turn over with
            // it.
            var cabin = plane.Put(plane.Blank().Fill(Outline.Bar(-radius * 0.1f, 0, radius * 0.2f, radius * 0.15f).Soft(radius * 0.04f), plane.Lit), x, y);
            const int steps = 48;
            for (var step = 0; step <= steps; step++)
            {
                // 48 straight steps of 7.5 degrees make the circle; with a radius of 300 they miss
                // it by about 0.6 at most. Step 0 only sets the start, and step 48 brings the
                // cabin back there at the end of the loop.
                var (sin, cos) = MathF.SinCos((i / (float)cabins + step / (float)steps) * MathF.Tau);
                if (step > 0) cabin.To(step * Diorama.LOOP / steps, Ease.Linear);
                cabin.At(x + cos * radius * 0.965f, y + sin * radius * 0.965f);
            }
        }
    }

    /// <summary>A drum with a roof.</summary>
    static void drawTent(Plane plane, float x, float y, float width)
    {
        var tent = plane.Blank();
        const int strips = 6;
        for (var i = 0; i < strips; i++)
        {
            // With a width of 136 the first strip runs from -68 to -45.3. The wall takes only 0.86
            // of that, so the roof juts out.
            float left = (i / (float)strips - 0.5f) * width, right = left + width / strips;
            tent.Fill(Outline.Bar(left * 0.86f, -width * 0.42f, (right - left) * 0.86f, width * 0.42f), i % 2 == 0 ? plane.Face : plane.Fold);
            var roof = Outline.Polygon(left, -width * 0.4f, 0, -width * 0.86f, right, -width * 0.4f, (left + right) / 2, -width * 0.33f);
            tent.Fill(roof, i % 2 == 0 ? plane.Top : plane.Edge);
        }
        var flag = Outline.Polygon(2, -width, width * 0.18f, -width * 0.94f, 2, -width * 0.88f);
        plane.Put(tent.Fill(Outline.Bar(-2, -width, 4, width * 0.16f), plane.Edge).Fill(flag, Gold), x, y);
    }

    /// <summary>Comes down, stays, and is torn away when the level begins. What it shows is picked by the game.</summary>
    static Symbol drawPicture(Document book)
    {
        var views = book.States("FAIR_VIEWS", 4, view =>
        {
            // The two lists belong together by index, and entry i is shown on frame i + 1 alone,
            // so a fifth level also needs a fifth state in the call above.
            Action<Plane>[] levels = [BrokenGround, Flowers, Dance, Halls];
            Land[] lands = [Land.Volcano, Land.Paradise, Land.Tower, Land.Industry];
            for (var i = 0; i < levels.Length; i++)
            {
                var level = book.Symbol("FAIR_VIEW" + i);
                level.Put(new Sketch(Outline.Box(WIDTH - 40, HEIGHT - 40), lands[i].Tone(2.6f)));
                levels[i](new Plane(level, lands[i], 1.2f));
                view.Put(level).During(i + 1, i + 1);
            }
        });
        var picture = book.Symbol("FAIR_PICTURE", PICTURE).Stop(IS_THERE, PICTURE);
        var card = book.Symbol("FAIR_CARD");
        card.Put(book.Card(WIDTH, HEIGHT, Stock.Bright)).At(-WIDTH / 2, -HEIGHT / 2);
        // Card and views are two pieces with one and the same motion, which keeps the view on its
        // card while imgMc can still be reached by name.
        foreach (var (part, name) in new[] { (card, ""), (views, "imgMc") })
            picture.Put(part, name).At(0, -420).Turn(-8).To(IS_THERE, Ease.EaseOutBack).At(0, 0).Turn(-2)
                .Hold(IS_THERE + 4).To(PICTURE, Ease.EaseInQuad).At(80, -460).Turn(14);
        return picture;
    }

    static void BrokenGround(Plane view)
    {
        view.Rock(-110, 104, 150, 5);
        view.Rock(112, 104, 120, 5, 2);
        view.Put(new Sketch(Outline.Polygon(-16, -105, 22, -105, 2, -40, 30, -30, -8, 104, -6, 0, -30, -16), Cream), 0, 0);
    }

    static void Flowers(Plane view)
    {
        view.Horn(-110, 104, 130, 42, 0.6f, true);
        view.Horn(10, 104, 160, 54, -0.5f, true, 1);
        view.Horn(130, 104, 110, 36, -0.8f, true, 2);
    }

    static void Dance(Plane view)
    {
        view.Moon(120, -40, 40);
        for (var player = 1; player <= 4; player++)
            view.Put(new Sketch(Outline.Player(player, 24), Player[player]), -150 + player * 50, 60 - player % 2 * 34);
    }

    static void Halls(Plane view)
    {
        // A view is 420 by 210 around 0, 0, so a column of 210 that starts at -105 fills its
        // height.
        var column = new Sketch(Outline.Bar(-13, -105, 26, 210), view.Face).Fill(Outline.Box(40, 14).At(0, -98), view.Lit);
        for (var i = 0; i < 5; i++) view.Put(column, -170 + i * 85, 0);
        view.Put(new Sketch(Outline.Polygon(-44, 30, -52, -34, -24, -6, 0, -46, 24, -6, 52, -34, 44, 30), Gold), 0, 40);
    }
}
