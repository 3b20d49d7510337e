/*
 * Draws the volcano's mountain, three scenes on and around it, and the shadow for its tunnel.
 * DrawMountain returns the picture that WaxSeaArt puts at RIDE_END, while Draw lays the scenes on
 * the map: drawAlone and drawDunk on the rim, drawPylon between two drums at the foot. The two on
 * the rim share their stage, built by lay, and the stolen corner. The second begins with camera
 * and corner where the first leaves them. Inside a rim scene, a point of the map is found by
 * taking off X and Y.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The volcano: a pile of drums as high as one sees, and up on its rim the press, alone at a table of its own. It rings, and nobody comes. So it
/// dunks what it has stolen into the wax, like a biscuit.
/// </summary>
static class RimArt
{
    /// <summary>The middle of the rim.</summary>
    const float MIDDLE = -1700, X = WaxSeaArt.RIDE_END + MIDDLE, Y = -2250;
    /// <summary>
    /// These time drawAlone, and the next line drawDunk. Moves, pieces and camera count from them,
    /// so shifting one shifts what belongs together.
    /// </summary>
    const int COMES = 150, RINGS = 236, FRAMES = 400;
    const int SLAMS = 60, GROWLS = 84, FALLS = 168, SPLASH = 185, SERVED = 276, BITES = 330, SEES = 430, DUNK_FRAMES = 580;
    /// <summary>
    /// The dunking happens at DIP_X. HAND_X and HAND_Y lead to where the corner hangs in both
    /// scenes, at 160, -180.
    /// </summary>
    const float TREE_X = 330, HAND_X = 30, HAND_Y = -250, DIP_X = 190;

    static readonly Land land = Land.Volcano;

    static Piece large(Piece tier, float size = 3) => tier.Scale(size);

    /// <summary>Seen from the foot. Its picture is small and enlarged: there is much of it.</summary>
    public static Symbol DrawMountain(Document book)
    {
        var mountain = book.Symbol("MOUNTAIN");
        // What is put later covers what came before, so the tiers go from far to near, and the
        // shore comes last.
        Plane far = new(mountain, land, 2), near = new(mountain, land, 2.6f), shore = new(mountain, land, 3.2f);
        large(far.Tier(MIDDLE, -1560, 420, 600, 260, 7, 0.16f));
        large(near.Tier(MIDDLE, -830, 640, 900, 290, 9, 0.14f));
        // the way in
        var mouth = new VectorPath().MoveTo(-110, 0).CubicTo(-110, -150, 110, -150, 110, 0).Close();
        // Enlarged, it reaches from -1720 to -1060, so that the last drum of the way, at -1660,
        // lies within it.
        mountain.Put(new Sketch(mouth, land.Tone(5)).Line(mouth, land.Tone(3.4f), 5)).At(-1390, 24).Scale(3);
        // This terrace carries the boss's node, which WaxSeaArt puts over the third drum at
        // LEDGE_Y. The trail at the end climbs up to it.
        shore.Tier(-690, -262, 190, 228, 280, 5, 0.14f);
        shore.Rock(-460, 14, 120, 4);
        shore.Crystal(-1000, 10, 100, true);

        // the shore is a drum, too
        large(shore.Tier(-1220, 30, 700, 730, 220, 11, 0.036f));
        // Five only: the sixth of MOUNTAIN is inside and gets no drum.
        for (var i = 0; i < 5; i++)
        {
            var x = at(i);
            shore.Drum(x, 8, 88, Trails.Look.Open(land));
            // From the left of the drum before to the right of this one, as the way leads left.
            // For the second drum that is from -350 over -395 to -440.
            if (i > 0) shore.Trail(0, at(i - 1) - 50, 10, (x + at(i - 1)) / 2, 18, x + 50, 10);
        }
        shore.Trail(0, -690, -34, -680, -130, -690, -226);
        return mountain;

        // From the map into this picture, whose origin lies at RIDE_END: -22300 becomes -300.
        static float at(int node) => WaxSeaArt.MOUNTAIN[node] - WaxSeaArt.RIDE_END;
    }

    public static void Draw(Document book, Symbol map)
    {
        map.Put(drawAlone(book), "anim_TopVolcan_Boss").At(X, Y);
        map.Put(drawDunk(book), "anim_bossDunk").At(X, Y);
        // Halfway between the third and the fourth drum, at -22825.
        map.Put(drawPylon(book), "anim_BrokeThePilone").At((WaxSeaArt.MOUNTAIN[2] + WaxSeaArt.MOUNTAIN[3]) / 2, 14);
    }

    /// <summary>Where it sits: behind the crater, with the harp tree, and with seats for everybody.</summary>
    static void lay(Symbol scene, string moves, int last, Action? drawMeal = null)
    {
        // Lays everything from back to front, in the order in which it is put. The moves must run
        // up to the last frame of the scene.
        var book = scene.Document;
        Plane back = new(scene, land, 1.2f), rim = new(scene, land, 1.7f);
        new Plane(scene, land, 3.2f).Glow(0, -230, 420);
        back.Tree(TREE_X, 6, 460, 3);
        scene.Put(FeastArt.Crown(book)).Scale(0.66f).At(TREE_X + 190, -404).Turn(-12);
        // Put here, the meal comes before the tree and behind the press. drawAlone has none and
        // leaves it null.
        drawMeal?.Invoke();
        scene.Act(PressArt.Guillotine(book), 1, last, moves).Scale(GuestArt.GROWN).At(-40, -170);
        large(rim.Tier(0, 30, 400, 440, 240, 7, 0.17f), 2.4f);
        rim.Crater(0, 40, 720, 0.17f);
        // a hat for each guest, if there were any
        foreach (var x in new[] { -410, 400 })
        {
            rim.Drum(x, 26, 76, Trails.Look.Open(land));
            rim.Put(new Sketch().Card(Outline.Polygon(-18, 0, 0, -54, 18, 0).Soft(4), GuestArt.MINT, GuestArt.MINT_EDGE, 4)
                .Fill(Outline.Circle(7).At(0, -54), Cream), x, 22);
        }
    }

    /// <summary>The boat looks up, and up. There it is.</summary>
    static Symbol drawAlone(Document book)
    {
        var scene = book.Symbol("RIM_ALONE", FRAMES);
        // A pose named at two frames is kept between them, and the gaps are the changes: it sighs
        // until 150, looks from 164 to 190, and stays at raise from 236 to 306, while the notes
        // are struck.
        lay(scene, $"1 sigh {COMES} sigh {COMES + 14} look~ {COMES + 40} look {COMES + 54} lookr~ {RINGS - 14} lookr {RINGS} raise! {RINGS + 70} raise "
            + $"{RINGS + 84} lookr~ {RINGS + 110} lookr {RINGS + 122} sigh~ {FRAMES} sigh", FRAMES);
        // five notes. Everybody knows that there is a sixth
        var bell = scene.Put(stolen(book)).At(HAND_X + 130, HAND_Y + 70).Scale(0.8f);
        // At 236, 250, 264, 278 and 292, swinging to the other side each time. A swing is over
        // after 12 frames, before the next begins at 14.
        for (var note = 0; note < 5; note++)
        {
            var frame = RINGS + note * 14;
            bell.Hold(frame).To(frame + 4, Ease.EaseOutQuad).Turn(note % 2 == 0 ? 16 : -16).To(frame + 12).Turn(0);
            scene.Put(Triangles.Sound(book)).At(HAND_X + 130, HAND_Y + 90).During(frame, frame + 39);
        }
        // The camera starts at the foot: 1700, 2150 here is RIDE_END, -100 on the map. It is up at
        // the rim by frame 144, before the press looks.
        scene.Put(book.Place(), "camFollowMc").At(WaxSeaArt.RIDE_END - X, -100 - Y).Scale(1).To(COMES - 6).At(20, -170).Scale(1.04f)
            .Hold(RINGS - 20).To(RINGS + 10).At(40, -190).Scale(0.86f).Hold(FRAMES);
        return scene.Stop(FRAMES);
    }

    /// <summary>A corner of Paradise, on a string.</summary>
    static Symbol stolen(Document book) => book.Once("RIM_CORNER", corner =>
    {
        // The origin is on the string and the card hangs 60 below it, so a turn makes it swing.
        corner.Put(new Sketch(Outline.Bar(-2.5f, -60, 5, 70), Cream));
        corner.Put(Triangles.Card(62, 11)).At(0, 60);
    });

    /// <summary>The same with wax on its foot.</summary>
    static Symbol dipped(Document book) => book.Once("RIM_DIPPED", corner =>
    {
        corner.Put(stolen(book));
        var wax = Cuts.Out("-60 14, -36 22 -20 8 0 16, 20 24 40 10 60 16, 60 60, -60 60");
        // Cut to the triangle and laid at the same 0, 60 as the card, the wax fits it. The strip
        // and the drops are laid over it uncut.
        corner.Put(new Sketch().Add(new VectorShape(wax) { Fill = Strike, Within = Outline.Regular(3, 62).Soft(12) })
            .Fill(Outline.Bar(-43, 28, 86, 14).Soft(6), Strike)
            .Fill(Cuts.Drop(34, 5, 8).At(-24, 34), Strike).Fill(Cuts.Drop(24, 4, 6).At(22, 34), Strike)).At(0, 60);
    });

    static Symbol drawDunk(Document book)
    {
        var scene = book.Symbol("RIM_DUNK", DUNK_FRAMES);
        // It slams at 60, growls at 84, lets go at 168, and at 185 the corner is in the wax. It is
        // served at 276, bitten at 330, and at 430 the press is startled, after which the camera
        // goes down to the shore.
        lay(
            scene,
            $"1 sigh {SLAMS - 20} sigh {SLAMS - 10} raise {SLAMS} drop! {SLAMS + 14} drop {GROWLS} grown! 124 grown 134 lookr~ 150 lookr 158 raise "
                + $"{FALLS} raise {SPLASH} drop! {SPLASH + 30} drop {SPLASH + 44} lookr~ {SERVED - 14} lookr {SERVED} gapes~ {BITES - 4} gapes {BITES} drop! "
                + $"{BITES + 18} drop {BITES + 26} raise {BITES + 34} drop! {BITES + 50} drop {BITES + 66} sigh~ {SEES - 10} sigh {SEES} what! "
                + $"{DUNK_FRAMES} what",
            DUNK_FRAMES,
            // behind its teeth, and as golden as ever
            () => scene.Put(dipped(book)).During(SERVED, BITES + 1).At(DIP_X, HAND_Y + 60)
                .To(SERVED + 18).At(-20, HAND_Y + 62).Scale(1.35f).To(SERVED + 26).At(-34, HAND_Y + 70));
        // up, a look around whether anybody minds, and in
        scene.Put(stolen(book)).Until(SPLASH + 23).At(HAND_X + 130, HAND_Y + 70).Scale(0.8f).Hold(GROWLS + 10).To(126).At(DIP_X, HAND_Y - 60).Scale(1)
            .To(142).Turn(8).To(158).Turn(-8)
            .To(FALLS).At(DIP_X, HAND_Y - 80).Turn(0).To(SPLASH, Ease.EaseInQuad).At(DIP_X, -60);
        // The corner is passed on between three pieces: plain until 208, dipped from 209 to 275,
        // and from 276 the one that lay puts behind the press. Each begins where the one before
        // ends, at 190, -60 and then at 190, -190, so that the change does not jump.
        scene.Put(dipped(book)).During(SPLASH + 24, SERVED - 1).At(DIP_X, -60).To(SERVED - 20).At(DIP_X, HAND_Y + 60);
        drawEruption(book, scene);
        // Starts from drawAlone's last pose, rushes closer within 8 frames of the splash, and ends
        // near RIDE_END, far below.
        scene.Put(book.Place(), "camFollowMc").At(40, -190).Scale(0.86f).To(FALLS - 20).At(50, -200).Scale(0.8f).Hold(SPLASH)
            .To(SPLASH + 8, Ease.EaseOutQuad).At(40, -230).Scale(1.1f).Hold(SPLASH + 40).To(SERVED).At(20, -204).Scale(0.76f).Hold(SEES + 24)
            .To(DUNK_FRAMES - 20).At(WaxSeaArt.RIDE_END - 130 - X, -90 - Y).Scale(0.9f).Hold(DUNK_FRAMES);
        return scene.Stop(DUNK_FRAMES);
    }

    /// <summary>So much for manners: everything splashes, and it will come down somewhere.</summary>
    static void drawEruption(Document book, Symbol scene)
    {
        var drop = book.Once("RIM_DROP", wax => wax.Put(new Sketch().Strike(Cuts.Drop(54, 2, 17), 4)));
        // 34 drops, two frames apart, the first of them 4 frames before the splash. Even ones fly
        // right, odd ones left.
        for (var i = 0; i < 34; i++)
        {
            var chance = new Chance(54, i);
            var frame = SPLASH - 4 + i * 2;
            float side = i % 2 == 0 ? 1 : -1, wide = side * chance.Between(60, 620), high = chance.Between(460, 820);
            // Each starts near DIP_X, slows down as it rises, and is gone after 56 frames, at its
            // highest. The fall is not part of this scene.
            scene.Put(drop).During(frame, frame + 56).At(DIP_X + wide * 0.1f, 30).Scale(chance.Between(0.7f, 1.5f)).Turn(180 + side * 10)
                .To(frame + 56, Ease.EaseOutQuad).At(DIP_X + wide, -high).Turn(180 + side * 40);
        }
    }

    /// <summary>Two knocks that one would answer, and one that nobody asked for.</summary>
    static Symbol drawPylon(Document book)
    {
        const int breaks = 242, falls = 295, frames = 330;
        const float tall = 330;
        var scene = book.Symbol("PYLON", frames);
        var stone = new Plane(scene, land, 2.2f);
        var foot = stone.Put(stone.Blank().Fill(Outline.Polygon(-34, 0, -30, -60, -6, -74, 14, -52, 32, -66, 36, 0), stone.Face)
            .Fill(Outline.Polygon(8, 0, 14, -52, 32, -66, 36, 0), stone.Fold), 0, 0);
        // Stands until the pillar comes down, then is pressed flat and gone after 303.
        foot.Hold(falls).To(falls + 8, Ease.EaseInQuad).At(0, 60).Scale(1.2f, 0.1f).Until(falls + 8);
        // Its origin lies at the crack, 62 up, so it tips over there. Its lower edge overlaps the
        // foot by 12, with -6, -62 against -6, -74, and no gap shows while it stands.
        var pillar = stone.Put(stone.Blank().Fill(Outline.Polygon(-34, 60, -34, -tall + 74, 34, -tall + 74, 36, 10, 14, 22, -6, 0), stone.Face)
            .Fill(Outline.Polygon(8, 12, 8, -tall + 74, 34, -tall + 74, 36, 10, 14, 22), stone.Fold)
            .Fill(Outline.Bar(-48, -tall + 50, 96, 30).Soft(6), stone.Lit), 0, -62);
        foreach (var knock in new[] { 70, 100, 170 }) pillar.Hold(knock).To(knock + 3, Ease.Linear).Turn(1.6f).To(knock + 10).Turn(0);
        // Struck at 242, it leans, comes halfway back, falls flat by 295, bounces once and sinks
        // away by 309.
        pillar.Hold(breaks).To(breaks + 5, Ease.EaseOutQuad).Turn(-9).To(breaks + 16).Turn(-5).To(falls, Ease.EaseInQuad).Turn(-92).At(-16, -20)
            .To(falls + 6, Ease.EaseOutQuad).At(-16, -34).To(falls + 14, Ease.EaseInQuad).At(-16, 60).Scale(1, 0.2f).Until(falls + 14);
        var small = scene.Put(Triangles.Card(34, 8)).At(190, -500).During(4, frames - 8).To(40, Ease.EaseOutQuad).At(120, -130);
        // The run is how far the card backs off before a knock. Only the last is above 100 and
        // gets a whole turn and the large sound: it draws back to 440, -212.5, hits at 340 degrees
        // and goes on to 360. The frames must match those of the pillar.
        foreach (var (knock, run) in new[] { (70, 20f), (100, 20f), (170, 30f), (breaks, 330f) })
        {
            small.Hold(knock - 24)
                .To(knock - 8, Ease.EaseOutQuad).At(110 + run, -130 - run / 4).Turn(-run / 4)
                .To(knock, Ease.EaseInQuad).At(54, -120).Turn(run > 100 ? 340 : 12)
                .To(knock + 12, Ease.EaseOutQuad).At(126, -140).Turn(run > 100 ? 360 : 0);
            scene.Put(Triangles.Sound(book)).At(44, -120).Scale(run > 100 ? 2.2f : 0.9f).During(knock, knock + 39);
        }
        // Away over the top by frame 322, the last on which During shows it.
        small.To(frames - 8, Ease.EaseInQuad).At(260, -620);
        var dust = book.Once("PYLON_DUST", puff => puff.Smoke(170, land.Accent), Puffs.FRAMES);
        foreach (var x in new[] { -260, -130, 0 }) scene.Put(dust).At(x, 10).During(falls, falls + Puffs.FRAMES - 1);
        scene.Put(book.Place(), "camFollowMc").At(0, -110);
        return scene.Stop(frames);
    }

    /// <summary>The dark of the tunnel, with a little light around the hero.</summary>
    public static void DrawShadow(Document book)
    {
        // Three dark layers of half strength, with holes of 120, 156 and 204. Inside the smallest
        // it is clear. Going outwards the layers add up to 50, 75 and 87.5 percent, so the light
        // ends in steps and not at one hard edge.
        var shadow = book.Symbol(Game.ModelFlashAnimationEnum.FX_VOLCAN_SHADOW);
        foreach (var size in new[] { 1, 1.3f, 1.7f })
            shadow.Put(new Sketch { Detail = 0.25f }.Fill(Outline.Box(2400, 1500), Alpha(Land.Mix(land.Ground, Ink, 0.6f), 0.5f))
                .Cut(Outline.Circle(120 * size)));
    }
}
