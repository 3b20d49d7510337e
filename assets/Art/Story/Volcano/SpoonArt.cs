/*
 * Draws the spoons and balls of wax along the boat's way, and the exclamation mark at its end.
 * Draw places one plant six times, then a row of fourteen enemies, then the mark. Plants and
 * enemies have their zero at the surface of the wax, so a positive y lies below it. They have no
 * Stop and go round, which is why an enemy's last frame must lead back to its first.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Spoons of hot wax. They come up between the isles, and they race the boat. Whatever of them looks out of the wax burns.</summary>
static class SpoonArt
{
    /// <summary>
    /// The frames of one round of the plant, in rising order. The trembling closes the round, and
    /// so comes just before the next rise at 5.
    /// </summary>
    const int LOOP = 120, RISES = 5, OUT = 13, DIVES = 65, GONE = 74, TREMBLES = 86;
    const float HIGH = -170, TIP = -14;

    /// <summary>Its bowl is at the origin, and its handle goes down.</summary>
    public static Symbol Spoon(Document book) => book.Once("WAX_SPOON", spoon =>
        spoon.Put(new Sketch().Strike(bowl, 6).Fill(Outline.Ellipse(24, 27).At(0, -8), Shade).Fill(Outline.Ellipse(7, 10).At(-13, -18), Rim)));

    static VectorPath bowl => Cuts.Out("-40 0, -34 -52 34 -52 40 0, 30 40 12 44, 13 230, -13 230, -12 44 -30 40 -40 0");

    public static void Draw(Document book, Symbol map)
    {
        var plant = drawPlant(book);
        // These lie in the gaps between the isles, such as -880 between -840 and -930, and must
        // move with ISLES.
        foreach (var (i, x) in new[] { (1, -880f), (2, -1330f), (3, -1780f) }) map.Put(plant, "lavaPlantBridge_0" + i).At(x, WaxSeaArt.WAX);
        foreach (var (i, x) in new[] { (1, -7000f), (2, -13000f), (3, WaxSeaArt.RIDE_END + 2600) })
            map.Put(plant, "lavaPlantMountain_0" + i).At(x, WaxSeaArt.WAX);
        map.Put(drawEnemies(book), "anim_allEnemies");
        map.Put(drawExclamation(book), "anim_Boat_Exclamation").At(WaxSeaArt.RIDE_END, 0);
    }

    /// <summary>Only its tip at first, and it trembles. Then all of it.</summary>
    static Symbol drawPlant(Document book)
    {
        var plant = book.Symbol("WAX_PLANT", LOOP);
        var spoon = plant.Put(Spoon(book)).At(0, 70).To(RISES, Ease.Linear).At(0, 66)
            .To(OUT, Ease.EaseOutQuad).At(0, HIGH).To(OUT + 8).At(0, HIGH + 22);
        // Four swings at 29, 37, 45 and 53, over before it straightens at 61 to dive.
        for (var i = 0; i < 4; i++) spoon.To(OUT + 16 + i * 8).Turn(i % 2 == 0 ? 8 : -8);
        spoon.To(DIVES - 4).Turn(0).At(0, HIGH + 8).To(GONE, Ease.EaseInQuad).At(0, 140).Hold(TREMBLES).To(TREMBLES + 8, Ease.EaseOutQuad).At(0, -TIP);
        // Steps of 3 make the frame even and odd by turns, 96, 99, 102, and so it changes sides
        // each time. An even step would leave it on one side.
        for (var frame = TREMBLES + 10; frame < LOOP - 2; frame += 3) spoon.To(frame, Ease.Linear).At(frame % 2 == 0 ? 4 : -4, -TIP);
        spoon.To(LOOP).At(0, 40);
        return plant;
    }

    // Each child of an enemy hits at its origin: at the surface, where its handle comes out

    static Symbol seal(Document book, bool isTall) => book.Once(isTall ? "WAX_ENEMY_TALL" : "WAX_ENEMY", part =>
        part.Put(Spoon(book)).At(0, isTall ? -74 : -40).Scale(isTall ? 0.9f : 0.74f));

    static Symbol drawEnemies(Document book)
    {
        // These lengths are repeated in the calls of bobs below. If they differ, the round no
        // longer closes where it began.
        Symbol one = book.Symbol("WAX_ONE", 60), two = book.Symbol("WAX_TWO", 90), hops = book.Symbol("WAX_HOPS", 84), gate = book.Symbol("WAX_GATE", 120);
        bobs(one.Put(seal(book, true), "hit0"), 0, 0, 60);
        bobs(two.Put(seal(book, false), "hit0"), -52, 0, 90);
        bobs(two.Put(seal(book, true), "hit1"), 34, 14, 90);
        // up as high as the boat can jump, and back
        hops.Put(
            book.Once(
                "WAX_BALL",
                ball => ball.Put(new Sketch().Strike(Outline.Circle(36), 6).Fill(Outline.Circle(21), Shade).Fill(Outline.Ellipse(6, 8).At(-11, -12), Rim))),
            "hit0")
            .At(0, 50).To(42, Ease.EaseOutQuad).At(0, -230).To(84, Ease.EaseInQuad).At(0, 50);
        bobs(gate.Put(seal(book, false), "hit0"), -80, 6, 120);
        bobs(gate.Put(seal(book, true), "hit1"), 0, 0, 120);
        bobs(gate.Put(seal(book, false), "hit2"), 80, 6, 120);

        var all = book.Symbol("WAX_ENEMIES");
        Symbol[] order = [one, two, hops, gate, one, hops, two, two, hops, gate, hops, one, gate, hops];
        var x = -5000f;
        // The gap is worked out after i has gone up, so the gaps run 1190, 1320, 1060. The first
        // enemies stand at -5000, -6190 and -7510, the last at -20470, still before RIDE_END.
        for (var i = 0; i < order.Length; i++, x -= 1060 + i % 3 * 130) all.Put(order[i], "enemy" + i).At(x, WaxSeaArt.WAX);
        return all;
    }

    /// <summary>
    /// Up by 12 and leaning the other way at half time, then back to the first pose, so that the
    /// loop has no jump.
    /// </summary>
    static void bobs(Piece part, float x, float y, int frames) =>
        part.At(x, y).Turn(-6).To(frames / 2).At(x, y - 12).Turn(6).To(frames).At(x, y).Turn(-6);

    static Symbol drawExclamation(Document book)
    {
        const int frames = 150;
        var mark = book.Symbol("WAX_EXCLAMATION", frames);
        var card = new Sketch().Card(Outline.Polygon(-17, -120, 17, -120, 9, -34, -9, -34).Soft(6), Cream, CreamEdge, 9)
            .Fill(Outline.Circle(13).At(0, 5), CreamEdge).Fill(Outline.Circle(13).At(0, -6), Cream);
        // It springs up to one and a half, settles, shakes, and is gone after 82. The scene stays
        // empty from there until it stops at 150.
        mark.Put(card).At(0, -70).Scale(0).Hold(3).To(11, Ease.EaseOutQuad).Scale(1.5f).To(18).Scale(1).To(24).Turn(8).To(30).Turn(-8).To(36).Turn(0)
            .Hold(70).To(80, Ease.EaseInQuad).Scale(0).Until(82);
        return mark.Stop(frames);
    }
}
