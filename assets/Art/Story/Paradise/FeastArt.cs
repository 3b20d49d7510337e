using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// An isle opens like a card. There is a long table of drums with a guest on each, and one that is as large as a cart, with a crown on it:
/// nobody sits there. The sun wakes up in its tree, and a flower spits out the players, who were stuck in it.
/// </summary>
static class FeastArt
{
    public const float TREE_X = 1880, BACK = 250, BIG_X = 1330;
    const int FRAMES = 1690, TREE = 85, PUSHED = 238, TABLE = 268, SUN = 596, SPAT = 880, FALLS = 1492, LANDS = 1527, HERO = 1560, WAY = 1570;
    const float BEAT = 34.6f, HORN_X = 790, HORN_HIGH = 300, BIG_Y = 226;
    // asleep in the bend of the harp, and over the table
    public const float SUN_X = TREE_X + 104, SUN_Y = BACK - 428, OPEN_X = 1520 - SUN_X, OPEN_Y = -110 - SUN_Y;

    /// <summary>Of the second, third and fourth player.</summary>
    public static readonly (float X, float Y)[] SEATS = [(0, 0), (960, 230), (1180, 230), (1240, 200)];

    static Land land => ParadiseArt.Land;

    public static Symbol DrawOpening(Document book)
    {
        var scene = book.Symbol("PARADISE_FEAST", FRAMES);
        Lay(scene, true);
        scene.Put(DrawSun(book), "animSunWakeUpTree").At(SUN_X, SUN_Y).Scale(0)
            .Hold(PUSHED + 8)
            .To(PUSHED + 20, Ease.EaseOutQuad).Scale(1.1f)
            .To(PUSHED + 30).Scale(1);
        drawPlayers(book, scene);
        scene.Put(book.Place(), "camFollowMc").At(1300, 190).Scale(1.3f)
            .Hold(30).To(TREE + 20).At(1560, 90).Scale(1.1f)
            .To(PUSHED - 30).At(1800, 60).Scale(0.86f).Hold(TABLE)
            .To(TABLE + 80).At(1300, 130).Scale(0.95f).Hold(SUN - 60)
            .To(SUN + 20).At(TREE_X - 20, -40).Scale(0.72f).Hold(SPAT - 110)
            // the sun opens, and the horn coughs: both at once
            .To(SPAT - 46).At(1370, -10).Scale(1.22f).Hold(SPAT + 20)
            .To(SPAT + 70, Ease.EaseOutQuad).At(1250, -30).Scale(1.2f)
            .To(1040).At(1130, 110).Scale(1.05f)
            .To(1240).At(BIG_X, 130).Scale(0.72f).Hold(1330)
            .To(FALLS - 20).At(900, 110).Scale(0.95f)
            .To(WAY - 10).At(860, 150).Scale(0.95f).To(FRAMES - 10).At(1240, 150).Scale(1.1f);
        return scene.Stop(FRAMES);
    }

    /// <summary>Everything that stands on the isle. When it opens, each thing has its moment. After the feast nobody sits there.</summary>
    /// <returns>The crown, when there is one.</returns>
    public static Piece? Lay(Symbol scene, bool opens)
    {
        var book = scene.Document;
        Plane ground = new(scene, land, 4), behind = new(scene, land, 2.6f);
        // folded flat into the card until its frame; then it stands up, sways and is there
        Piece unfolds(Piece thing, int frame) => !opens ? thing : thing.Scale(1, 0).From(frame)
            .To(frame + 10, Ease.EaseOutQuad).Scale(1, 1.12f).To(frame + 17).Scale(1, 0.95f).To(frame + 24).Scale(1);
        Piece pops(Piece thing, float frame) => opens ? thing.From((int)frame).Pops((int)frame) : thing;

        var isle = ground.Isle(1320, 322, 2180, 30, true, 0.1f);
        if (opens) isle.Scale(0.2f, 0).Hold(3).To(26, Ease.EaseOutQuad).Scale(1.04f, 1.1f).To(38).Scale(0.99f, 0.97f).To(50).Scale(1);
        unfolds(behind.Palm(320, 276, 300), 40);
        unfolds(behind.Palm(1060, 238, 250, 2), 52);
        unfolds(behind.Palm(1640, 232, 270, 1), 60);
        unfolds(ground.Cactus(500, 272, 100), 90);
        if (opens) drawTree(scene);
        drawGarland(scene, 1090, -20, 1600, -30, opens ? TABLE - 10 : 0);

        var horn = ground.Horn(HORN_X, 300, HORN_HIGH, 96, 0.5f, true);
        unfolds(horn, 98);
        if (opens)
        {
            // something is stuck in it
            foreach (var hiccup in new[] { 800, 838, 862 }) horn.Hold(hiccup).To(hiccup + 5, Ease.EaseOutQuad).Scale(1.06f, 0.94f).To(hiccup + 14).Scale(1);
            horn.Hold(SPAT - 12)
                .To(SPAT - 2).Scale(1.14f, 0.8f)
                .To(SPAT + 4, Ease.EaseOutQuad).Scale(0.9f, 1.16f)
                .To(SPAT + 16).Scale(1.04f, 0.96f)
                .To(SPAT + 26).Scale(1);
        }

        // the table, a seat a beat
        (float X, float Y, string Guest)[] seats =
        [
            (960, 258, ""), (1080, 244, "BIRD"), (1180, 256, ""), (1490, 244, "BIRD"), (1590, 256, "BELL"), (1694, 246, "BIRD"),
        ];
        for (var i = 0; i < seats.Length; i++)
        {
            var (x, y, guest) = seats[i];
            var frame = TABLE + i * BEAT;
            pops(ground.Drum(x, y, 88, Trails.Look.Open(land)), frame);
            if (guest != "" && opens) scene.Put(drawGuest(book, guest)).At(x, y - 12).From((int)(frame + BEAT / 2)).Lands((int)(frame + BEAT), 500);
        }
        var big = TABLE + (int)(7 * BEAT);
        var drum = ground.Drum(BIG_X, BIG_Y, 230, Trails.Look.Open(land));
        Piece? crown = null;
        if (opens)
        {
            drum.From(big - 14).Lands(big, 760);
            crown = scene.Put(Crown(book)).At(BIG_X, BIG_Y).Scale(0.86f).From(big + 20).Lands(big + 34, 760);
        }

        for (var i = 3; i <= 7; i++)
        {
            var (x, y) = ParadiseArt.WALK[i];
            pops(ground.Drum(x, y + 8, 92, Trails.Look.Open(land)), WAY + 8 + (i - 3) * 20);
            var (lastX, lastY) = ParadiseArt.WALK[i - 1];
            if (i > 3) ground.Trail(opens ? WAY + (i - 3) * 20 - 8 : 0, lastX + 54, lastY + 10, (lastX + x) / 2, (lastY + y) / 2 + 22, x - 54, y + 10);
        }
        ground.Trail(opens ? WAY - 40 : 0, 640, 352, 800, 376, 1000, 362, 1140, 366);
        return crown;
    }

    /// <summary>The harp tree comes last and a little crooked, until somebody gives it a push.</summary>
    static void drawTree(Symbol scene)
    {
        var tree = new Plane(scene, land, 3.3f).Tree(TREE_X, BACK, 430, 3);
        tree.Scale(1, 0).Turn(0).From(TREE).To(TREE + 16, Ease.EaseOutQuad).Scale(1, 1.1f).Turn(13).To(TREE + 28).Scale(1, 0.96f).Turn(9)
            .To(TREE + 40).Scale(1).Turn(11).To(TREE + 90).Turn(10).Hold(PUSHED)
            .To(PUSHED + 5, Ease.EaseOutQuad).Turn(-3).To(PUSHED + 14).Turn(1.4f).To(PUSHED + 24).Turn(0);
        var bird = FriendArt.Bird(scene.Document).Play(scene.Document.Symbol("PARADISE_PUSHER", 12), "1 up 7 down 13 up");
        // it comes, looks, takes a run, and is dizzy afterwards
        scene.Put(bird).Scale(-0.6f, 0.6f).At(TREE_X + 900, -260).During(130, 330)
            .To(182, Ease.EaseOutQuad).At(TREE_X + 250, -110).To(206).At(TREE_X + 262, -96)
            .To(226, Ease.EaseOutQuad).At(TREE_X + 420, -130)
            .To(PUSHED, Ease.EaseInQuad).At(TREE_X + 128, -120).To(PUSHED + 14, Ease.EaseOutQuad).At(TREE_X + 240, -190).Turn(360)
            .To(PUSHED + 34).At(TREE_X + 250, -120).Turn(350).To(330, Ease.EaseInQuad).At(TREE_X + 900, -420);
    }

    static void drawGarland(Symbol scene, float x, float y, float toX, float toY, int frame)
    {
        const int flags = 15;
        const float hang = 90;
        for (var i = 0; i < flags; i++)
        {
            float t = (i + 0.5f) / flags, at = x + (toX - x) * t, high = y + (toY - y) * t + hang * 4 * t * (1 - t);
            var flag = scene.Put(Flag(scene.Document, i)).At(at, high).Turn((0.5f - t) * -26);
            if (frame > 0) flag.From(frame + i * 2).Pops(frame + i * 2);
        }
    }

    /// <summary>Of the garland; the players' colours take turns.</summary>
    public static Symbol Flag(Document book, int i) =>
        book.Once("PARADISE_FLAG" + i % 4, card => card.Put(new Sketch(Outline.Polygon(-14, 0, 14, 0, 0, 32), Player[i % 4 + 1])));

    /// <summary>Hops on its drum, a beat up and a beat down.</summary>
    static Symbol drawGuest(Document book, string guest) => book.Once("PARADISE_GUEST_" + guest, loop =>
    {
        var sits = guest == "BIRD"
            ? loop.Put(FriendArt.Bird(book).Play(book.Symbol("PARADISE_GUEST_FLAPS", 69), "1 down 12 up 24 down 70 down")).Scale(0.52f).At(0, -30)
            : new Plane(loop, land, 2).Mushroom(0, 0, 54, 84);
        for (var beat = 0; beat < 2; beat++)
            sits.Hold(1 + beat * 34).To(9 + beat * 34, Ease.EaseOutQuad).By(0, -16).To(18 + beat * 34, Ease.EaseInQuad).By(0, 16);
    }, 69);

    /// <summary>For the guest who is not there.</summary>
    public static Symbol Crown(Document book) => book.Once("PARADISE_CROWN", crown =>
    {
        var card = new Sketch().Card(Outline.Polygon(-62, 0, -70, -84, -36, -44, 0, -104, 36, -44, 70, -84, 62, 0).Soft(5), Gold, GoldEdge, 9);
        foreach (var side in new[] { -1, 1 }) card.Fill(Outline.Circle(8).At(side * 44, -18), GuestArt.DARK);
        crown.Put(card);
        // one sees for whom it is
        crown.Put(GuestArt.Small(book).Play(book.Symbol("PARADISE_CROWN_FACE"), "1 smart")).At(0, -30).Scale(0.21f);
    });

    /// <summary>Two taps: it turns over. Four taps: it opens over everybody.</summary>
    public static Symbol DrawSun(Document book)
    {
        const int first = 146, second = 251, opens = 274, idles = 340;
        var wakes = book.Symbol("PARADISE_SUN_WAKES", idles + 10);
        var figure = FriendArt.Sun(book);
        var sun = figure.Play(book.Symbol("PARADISE_SUN_SLEEPS", idles),
            $"1 asleep 26 asleep 31 peek~ 60 peek 90 asleep {first} asleep {first + 9} grumpy~ {first + 50} grumpy {first + 80} asleep "
            + $"{second} asleep {second + 8} peek {opens} happy! {idles + 1} happy");
        wakes.Put(sun).Until(idles - 1).Scale(0.36f).At(0, 0).Turn(-24)
            .Hold(first).To(first + 4).Turn(-16).To(first + 10).Turn(-26).To(first + 14).Turn(-16).To(first + 22).Turn(-30)
            .Hold(second).To(second + 3).Turn(-14).To(second + 6).Turn(-26).To(second + 9).Turn(-14).To(second + 12).Turn(-26).To(second + 15).Turn(-10)
            .To(opens - 2).Turn(0).At(0, 16).To(opens + 20, Ease.EaseOutQuad).At(OPEN_X, OPEN_Y - 10).Scale(0.53f).To(idles).At(OPEN_X, OPEN_Y).Scale(0.5f);
        // who taps: a bird, with its beak on the trunk
        var taps = FriendArt.Bird(book).Play(book.Symbol("PARADISE_TAPPER", 24), "1 up 13 down 25 up");
        var bird = wakes.Put(taps).Scale(0.46f).At(-420, -60).During(90, 330).To(first - 12, Ease.EaseOutQuad).At(-118, 14);
        foreach (var tap in new[] { first, first + 10, second, second + 5, second + 10, second + 15 })
            bird.Hold(tap - 2).To(tap, Ease.EaseInQuad).At(-84, 14).Turn(12).To(tap + 3, Ease.EaseOutQuad).At(-118, 14).Turn(0);
        bird.Hold(opens + 4).To(330, Ease.EaseInQuad).At(-700, -300);
        var idle = book.Symbol("PARADISE_SUN_IDLE", 138);
        idle.Put(book.Place(), "FX_PARADISE_SUN").To(69).At(0, -8).To(138).At(0, 0);
        wakes.Put(idle, "animSunIdle").At(OPEN_X, OPEN_Y).Scale(0).Hold(idles).Scale(1);
        return wakes.Stop(idles + 10);
    }

    /// <summary>Out of the horn, over the clouds, and down again when everybody has forgotten them.</summary>
    static void drawPlayers(Document book, Symbol scene)
    {
        float mouthX = HORN_X + 20, mouthY = 300 - HORN_HIGH;
        for (var i = 0; i < 4; i++)
        {
            // whoever sits at the table leaves it later
            var piece = scene.Put(book.Player(i + 1, 20), i == 0 ? null : "seated" + i);
            var (up, land) = (SPAT + i * 4, LANDS + i * 8);
            var (x, y) = (ParadiseArt.WALK[0].X - i * 46, ParadiseArt.WALK[0].Y);
            piece.At(mouthX, mouthY).Scale(0.5f).From(up).To(up + 8, Ease.EaseOutQuad).Scale(1).At(mouthX + 60 + i * 16, mouthY - 160)
                .To(up + 44).At(mouthX + 260 + i * 40, -1100).Turn(900)
                .Hold(FALLS + i * 8).At(x - 60, -1000).To(land, Ease.EaseInQuad).At(x, y).Turn(1440).Scale(1.2f, 0.74f)
                .To(land + 4, Ease.EaseOutQuad).Scale(0.94f, 1.1f).At(x, y - 24).To(land + 10, Ease.EaseInQuad).At(x, y).Scale(1);
            if (i == 0) piece.Until(HERO);
            else
            {
                // the others find a seat
                var hop = HERO + 4 + i * 10;
                piece.Hold(hop)
                    .To(hop + 16, Ease.EaseOutQuad).At((x + SEATS[i].X) / 2, -60).Turn(1620)
                    .To(hop + 32, Ease.EaseInQuad).At(SEATS[i].X, SEATS[i].Y).Turn(1800);
            }
        }
        var cough = book.Once("PARADISE_COUGH", puff => puff.Smoke(130, Cream), Puffs.FRAMES);
        scene.Put(cough).At(mouthX + 40, mouthY - 30).During(SPAT, SPAT + Puffs.FRAMES);
    }
}
