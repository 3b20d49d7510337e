/*
 * Draws the cloud-top map of the crown story: the sky, the climb up the tower, the long film
 * around the harp tree, the boss that follows it, and a red backdrop. Draw fills the map and
 * places each scene under a name. The scenes are timelines of their own, so what one shows last
 * must lie where the next one begins. The film is built in layers by several methods that share
 * nothing but the scene and the frame constants, which rise in the order of the story. Move one of
 * these and crown, players, press and camera all shift together, but numbers added to them may
 * then collide. DrawBackdrop is called separately and fills two symbols of its own.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Above the clouds: a table for one, and the harp tree with the crown in it. They pluck a string, and the crown falls on the smallest. Then the press
/// comes home and sees its crown on somebody else.
/// </summary>
static class CrownArt
{
    /// <summary>
    /// These are places on the map, while the film counts from (CROWN_X, WAY): TREE is 330 - 420 =
    /// -90 there, and FLOOR is 316 - 300 = 16. Two differ: SOURCE is a height relative to WAY, and
    /// MOUTH_X is already a place in the film.
    /// </summary>
    const float WAY = 300, FLOOR = 316, CROWN_X = 420, TREE = 330, TABLE = 690, LEFT = -2700, RIGHT = 2700, SOURCE = -366, MOUTH_X = 250;
    // of the music: they hop, it comes, it screams, a corner falls into its mouth, its eyes burst
    const int WEARS = 338, DANCE = 380, TURN = 688, SEEN = 1013, ARRIVES = 1255, BENDS = 1372, YELLS = 1472, FALLS = 1630, STAB = 1692, SWALLOWS = 1716,
        NOISE = 1817, POP = 1971, POP2 = 2071, BURST = 2197,
        RISES = 2465, ARMS = 2757,
        FRAMES = 2768;
    static readonly Land land = Land.Tower;
    /// <summary>
    /// Map coordinates. The players enter the film at the last of CLIMB, -120 - 420 = -540, and go
    /// to the first of END, -330 - 420 = -750. The film's camera begins at -540 too.
    /// </summary>
    static readonly (float X, float Y)[] CLIMB = [(-700, WAY), (-420, WAY), (-120, WAY)], END = [(-330, WAY), (-60, WAY), (220, WAY)];

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_INDUSTRY_PART5);
        map.Put(drawSky(book), "skyMc");
        // The tower's scene counts from the first node, so its last landing at x 0 is on that
        // node, and its trail subtracts CLIMB[0].X.
        map.Put(drawTower(book), "animTower").At(CLIMB[0].X, WAY);
        // The boss must stand exactly where the film leaves the press. That ends at (8, SOURCE +
        // 40) in the film, which is (428, -26) here, at the scale 0.62 that the boss's head has
        // too. Change one and the head jumps when the boss takes over.
        map.Put(drawBoss(book), "finalBossMc").At(CROWN_X + 8, WAY + SOURCE + 40);
        var drum = Trails.Node(book, "CROWN_DRUM", land);
        var hidden = book.Symbol("CROWN_STEP", 2);
        // The last node gets a symbol with nothing drawn in it, but keeps its place and its name,
        // node2. The crown button hangs 130 above it.
        for (var i = 0; i < CLIMB.Length; i++) map.Put(i < CLIMB.Length - 1 ? drum : hidden, "node" + i).At(CLIMB[i].X, CLIMB[i].Y);
        for (var i = 0; i < END.Length; i++) map.Put(drum, "nodeEnd" + i).At(END[i].X, END[i].Y);
        map.Put(drawFilm(book), "animCrown").At(CROWN_X, WAY);
        map.Put(ParadiseArt.Button(book), "crownBtn").At(CLIMB[^1].X, WAY - 130);
    }

    /// <summary>
    /// Twice as light as below: there is nobody up here who would mind. The game takes it out of the map, so that things can fly about before it,
    /// and plays it once when somebody screams.
    /// </summary>
    static Symbol drawSky(Document book)
    {
        var map = book.Symbol("CROWN_SKY", 31);
        map.Flat(LEFT, -1500, RIGHT - LEFT, 5600, land.Tone(0.9f));
        map.Put(new Sketch(Outline.Circle(260), Cream)).At(-260, -150);
        map.Put(new Sketch(Outline.Circle(330), Alpha(Cream, 0.18f))).At(-260, -150);
        // Three rows, each 170 further right and 46 lower than the one before, with the depth
        // falling from 0.7 over 0.36 to 0.02, nearly that of the flat band below.
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 13; i++)
                new Plane(map, land, 0.7f - row * 0.34f).Cloud(LEFT + i * 430 + row * 170, FLOOR + 30 + row * 46, 560, i + row * 3);
        map.Flat(LEFT, FLOOR + 110, RIGHT - LEFT, 420, land.Tone(0));
        // The band above ends at 316 + 110 + 420 = 846. Clouds turned upside down at 836 hide that
        // straight edge.
        for (var i = 0; i < 13; i++) new Plane(map, land, 0).Cloud(LEFT + i * 430, FLOOR + 520, 560, i).Scale(1, -1);
        drawTable(map);
        // Nothing of it is there on frame 1, where the sky stops; played on, it fades in until 31.
        // It has the film's origin, so its rays lie exactly on those of the film's own rageMc.
        map.Put(rage(book)).From(2).At(CROWN_X, WAY).Alpha(0).To(31).Alpha(1);
        return map.Stop(1, 31);
    }

    /// <summary>One plate, one cup, one candle.</summary>
    static void drawTable(Symbol map)
    {
        // The film draws this tree again at the same spot, because its feast backdrop covers the
        // sky. The table is drawn only here.
        drawTree(map, TREE, FLOOR);
        map.Put(new Sketch().Fill(Outline.Bar(-8, 0, 16, 96), land.Tone(3)).Card(Outline.Ellipse(150, 24), Cream, CreamEdge, 12)
            .Fill(Outline.Ellipse(46, 8).At(-20, -4), CreamEdge)
            .Fill(Outline.Ellipse(38, 6).At(-20, -6), Cream).Fill(Outline.Bar(52, -58, 12, 54), land.Accent).Fill(Cuts.Drop(30, 1, 8).At(58, -92), Gold))
            .At(TABLE, FLOOR - 92);
    }

    /// <summary>
    /// The place is given by the caller, in its own coordinates: (330, 316) in the sky and (-90,
    /// 16) in the film are the same point of the map.
    /// </summary>
    static void drawTree(Symbol map, float x, float y)
    {
        const float high = 520;
        const int seed = 0;
        // Tree and strings are worked out separately from the same height and seed. Both must get
        // the same values, or the strings no longer hang from the branches.
        new Plane(map, land, 2.6f).Tree(x, y, high, seed, false);
        foreach (var (at, top, length) in Plants.Strings(high, seed)) map.Put(new Sketch(Outline.Bar(-3, 0, 6, length), Cream)).At(x + at, y + top);
        // a seat for whoever comes
        map.Put(Trails.Drum(88, Trails.Look.Open(land))).At(x + TABLE - TREE - 240, y - 6);
    }

    /// <summary>Up and up, through the clouds. At the end a way lies on them.</summary>
    static Symbol drawTower(Document book)
    {
        const int frames = 702;
        const float foot = 3300;
        var scene = book.Symbol("CROWN_TOWER", frames);
        scene.Flat(-360, 210, 620, foot, land.Tone(2.6f));
        scene.Flat(60, 210, 200, foot, land.Tone(3.1f));
        for (var y = 360; y < foot; y += 300)
        {
            scene.Flat(-384, y, 668, 24, land.Tone(1.9f));
            // y is an int, so y / 300 counts the floors: 360 gives 1 and 660 gives 2, both in the
            // accent colour, and 960 gives 3, whose remainder is 0, so every third window has the
            // other tone.
            scene.Put(new Sketch(Outline.Card(50, 100, 25, 25, 0, 0), y / 300 % 3 != 0 ? land.Accent : land.Tone(4))).At(-190 + y % 700 * 0.4f, y + 150);
        }
        for (var i = 0; i < 14; i++) new Plane(scene, land, 0.3f + i % 3 * 0.25f).Cloud(i * 230 % 1400 - 800, 700 + i * 170, 420, i);
        // the view goes up with whoever climbs there
        static float climbed(int hop) => (1 - MathF.Cos(MathF.PI * Math.Clamp((hop - 40) / 520f, 0, 1))) / 2;
        // Height of the steps at a frame, shared by planks, players and clouds of the climb. It is
        // 3100 until frame 40, then eases along a cosine to 270 at frame 560, and stays there
        // because of the clamp.
        float step(int hop) => foot - 200 - (foot - 470) * climbed(hop);
        // A hop begins every 26 frames from 40, so landings are at 66, 92 and so on, and a plank
        // lies at the height of each. The last plank is that of 508; the landings at 534 and 560
        // have none.
        for (var hop = 66; hop < 510; hop += 26)
            scene.Put(new Sketch(Outline.Polygon(-550, 80, -350, 10, -350, 24, -550, 94), land.Tone(1.9f))).Until(640).At(0, step(hop));
        // the last steps and the roof are in the clouds
        foreach (var (x, y) in new[] { (-330f, 330f), (60, 350), (-130, 380), (180, 290), (200, 390) }) new Plane(scene, land, 0).Cloud(x, y, 640, (int)y);
        // The radius goes round in threes: i * 5 % 3 is 0, 2, 1, which gives 74, 102 and 88, so
        // the row of puffs doesn't look even.
        var puffs = new Sketch();
        for (var i = 0; i < 11; i++) puffs.Fill(Outline.Circle(74 + i * 5 % 3 * 14).At(i * 96 - 580, i % 2 * 22), land.Tone(0.3f));
        scene.Put(puffs).At(0, 390);
        // Counted down, so that the first player is put last and lies over those behind it.
        for (var i = 3; i >= 0; i--)
        {
            var late = i * 7;
            float place(int hop) => step(hop) + i * 12;
            var piece = scene.Put(book.Player(i + 1, 20)).Until(frames - 4).At(-420 - i * 34, place(0)).Scale(1.3f);
            // A hop takes 25 frames and the next begins after 26, so the keys of one player stay
            // in order. Each player is 7 frames later than the one before, and the fourth ends its
            // last hop at 534 + 21 + 25 = 580, well before it leaves for the roof at 640.
            for (var hop = 40; hop < 560; hop += 26)
                piece.Hold(hop + late).To(hop + late + 13, Ease.EaseOutQuad).At(-360 - hop / 26 % 2 * 60 - i * 34, place(hop) - 110)
                    .To(hop + late + 25, Ease.EaseInQuad).At(-390 - hop / 26 % 2 * 30 - i * 34, place(hop + 26));
            piece.To(640 + i * 4).At(-410 - i * 34, 120).Scale(1);
            // The fourth lands at 688 + 9 = 697, one frame before the players are taken away at
            // 698. A longer stagger would cut its landing off.
            piece.To(664 + i * 4, Ease.EaseOutQuad).At(-200, -190).Turn(360).To(688 + i * 3, Ease.EaseInQuad).At(-i * 3, -18).Turn(720);
        }
        var trail = book.Symbol("CROWN_TRAIL", 90);
        var dots = new Plane(trail, land, 3);
        for (var i = 1; i < CLIMB.Length; i++) dots.Trail(4 + i * 20, CLIMB[i - 1].X - CLIMB[0].X + 56, 18, (CLIMB[i].X + CLIMB[i - 1].X) / 2 - CLIMB[0].X,
            22, CLIMB[i].X - CLIMB[0].X - 56, 18);
        scene.Put(trail.Stop(1, 90), "trailMc");
        scene.Put(book.Place(), "camFollowMc").At(-250, foot - 290).Scale(0.7f).Hold(40).To(560, Ease.EaseInOutSine).At(-230, 200).Scale(0.8f).To(660)
            .At(420, -130).Scale(1.2f)
            .To(frames).At(0, 0).Scale(1);
        return scene.Stop(1, frames);
    }

    /// <summary>It grows arms to hold everybody, and they are blades.</summary>
    static Symbol drawBoss(Document book)
    {
        var boss = book.Symbol("CROWN_BOSS");
        // code breathes with their scale, so a mirrored one is a picture of its own
        Symbol blade(int side)
        {
            var arm = Cuts.Out("0 -30, 210 -110 ~0.16, 420 60 ~0.2, 330 10 ~-0.1, 190 -20 ~-0.14, 0 34 ~-0.08");
            var part = book.Symbol(side < 0 ? "CROWN_BLADE_LEFT" : "CROWN_BLADE_RIGHT", 20);
            // Frame 1 is empty and the symbol stops there, so a blade is unseen until it is
            // played; then it springs out of a thin stub.
            part.Put(new Sketch().Strike(side < 0 ? arm.Mirror() : arm, 6)).From(2).Scale(0.1f, 0.4f).To(12, Ease.EaseOutBack).Scale(1);
            return part.Stop(1, 20);
        }
        foreach (var (side, name) in new[] { (-1, "partLeft"), (1, "partRight") })
        {
            var arm = blade(side);
            // Nine blades a side, fanned from top to bottom: number 0 is at (150, -150), scale
            // 1.25, turned -62 degrees, and number 8 at (182, 202), scale 0.77, turned 58. The
            // side's sign mirrors place and angle, but not the shape, which has its own symbol.
            for (var i = 8; i >= 0; i--) boss.Put(arm, name + i).At(side * (150 + i % 3 * 16), -150 + i * 44).Scale(1.25f - i * 0.06f)
                .Turn(side * (-62 + i * 15));
        }
        var head = book.Symbol("CROWN_HEAD", 20);
        // The head too is unseen until played. Its roar is keyed again at 121, one past the last
        // of 120 frames, so the loop closes without a jump.
        head.Put(PressArt.Press(book).Play(book.Symbol("CROWN_PRESS", 120), "1 roar 40 rest~ 90 breath 121 roar")).From(2).Scale(0.62f);
        boss.Put(head.Stop(1, 20), "headMc").At(0, 0);
        return boss;
    }

    static Symbol drawFilm(Document book)
    {
        var scene = book.Symbol("CROWN_FILM", FRAMES);
        // The order of these calls is the order of depth: the mood behind everything, the corner
        // behind the press that catches it, the players before them all.
        drawMood(scene);
        drawTriangle(scene);
        drawPress(scene);
        drawCrown(scene);
        drawPlayers(scene);
        var path = book.Symbol("CROWN_PATH", FRAMES - ARMS + 1);
        for (var i = 1; i < END.Length; i++) new Plane(path, land, 3).Trail(0, END[i - 1].X + 56 - CROWN_X, 18, (END[i].X + END[i - 1].X) / 2 - CROWN_X,
            22, END[i].X - 56 - CROWN_X, 18);
        // These drums lie where the map has its nodeEnd nodes, moved into the film's coordinates;
        // only the last has the boss's look.
        foreach (var (x, _) in END) path.Put(Trails.Drum(92, x == END[^1].X ? Trails.Look.Boss : Trails.Look.Open(land))).At(x - CROWN_X, 0);
        // It comes at frame 2759, the last one on which the film's players are shown.
        scene.Put(path).From(ARMS + 2);
        // A Hold keeps the view until its frame, and the next move starts there: Hold(TURN - 30)
        // and To(TURN + 30) make it travel from 658 to 718. Without the Hold it would drift all
        // the way from the key before.
        scene.Put(book.Place(), "camFollowMc").At(-540, 0).Scale(1).To(60).At(-60, -130).Scale(0.95f).To(250).At(-60, -170).Scale(0.8f)
            .To(WEARS, Ease.EaseInQuad).At(-130, -70).Scale(0.5f)
            .Hold(DANCE).To(DANCE + 60).At(-150, -110).Scale(0.56f).Hold(TURN - 30).To(TURN + 30).At(-110, -140).Scale(0.66f)
            .Hold(SEEN - 60).To(SEEN + 30).At(60, -180).Scale(1)
            // it fills half the view
            .Hold(ARRIVES - 40).To(ARRIVES + 20).At(120, -150).Scale(0.9f).Hold(BENDS)
            // whose crown is that?
            .To(BENDS + 26).At(-56, -152).Scale(0.54f).Hold(YELLS - 4).To(YELLS + 6, Ease.EaseOutQuad).At(110, -190).Scale(0.95f)
            .To(STAB).At(40, -260).Scale(0.72f).To(STAB + 10, Ease.EaseOutQuad).Scale(0.95f).To(NOISE).At(10, -270).Scale(0.8f).To(BURST).At(8, -270)
            .Scale(0.74f)
            .To(RISES).At(0, -230).Scale(1.1f).To(ARMS).At(-80, -190).Scale(1.22f).Hold(FRAMES);
        return scene.Stop(1, FRAMES);
    }

    /// <summary>
    /// The sky and the film both ask for RAGE, so whatever is added to that symbol would show in
    /// both. The feast is asked for once, and can have a tree put into it.
    /// </summary>
    static Symbol rays(Document book, string name, uint colour, uint ray) => book.Once("CROWN_MOOD_" + name, sky =>
    {
        sky.Flat(-1900, -1500, 3800, 1512, colour);
        // Eight rays from -84 to 84 degrees, even on both sides of straight up. The sheet behind
        // them ends at y 12, where drawMood's floor begins.
        for (var i = 0; i < 8; i++) sky.Put(new Sketch(Outline.Polygon(0, 0, -190, -1400, 190, -1400), ray)).Turn(i * 24 - 84).Scale(1, 0.98f);
    });

    static Symbol rage(Document book) => rays(book, "RAGE", 0xFF34102E, 0xFF4A1540);

    static void drawMood(Symbol scene)
    {
        var book = scene.Document;
        var feast = rays(book, "FEAST", 0xFFD9A05C, 0xFFE7B878);
        drawTree(feast, TREE - CROWN_X, FLOOR - WAY);
        scene.Put(feast).During(DANCE, ARRIVES + 60).Alpha(0).To(DANCE + 30).Alpha(1).Hold(ARRIVES).To(ARRIVES + 60).Alpha(0);
        // for whoever looks at this scene without the game, which has it in the sky
        scene.Put(rage(book), "rageMc").Alpha(0).Hold(YELLS).To(YELLS + 30).Alpha(1);
        var floor = scene.Flat(-1900, 12, 3800, 900, 0xFF23102E);
        floor.From(YELLS).Alpha(0).To(YELLS + 30).Alpha(1);
        // a garland, as once
        for (var i = 0; i < 18; i++)
            scene.Put(new Sketch(Outline.Polygon(-13, 0, 13, 0, 0, 30), Player[i % 4 + 1])).During(DANCE + i * 2, ARRIVES)
                .At(i * 52 - 600, -250 + MathF.Abs(i - 8.5f) * -9).Pops(DANCE + i * 2)
                .Shrinks(ARRIVES - 30 + i);
    }

    static void drawCrown(Symbol scene)
    {
        // plucked: it shakes, it tips, it is on somebody's head
        var crown = scene.Put(FeastArt.Crown(scene.Document)).Until(STAB + 30).At(TREE - CROWN_X + 210, -440).Scale(0.8f).Turn(-12);
        // The same three frames as in drawPlayers, where the first player leaps and the sound
        // appears. Change both lists together.
        foreach (var pluck in new[] { 90, 150, 210 }) crown.Hold(pluck).To(pluck + 5, Ease.Linear).Turn(4).To(pluck + 14).Turn(-20).To(pluck + 26).Turn(-12);
        // It comes down at x -130, the home of the fourth player, who has been standing there
        // since frame 332; the crown lands at 338.
        crown.To(290, Ease.EaseInQuad).Turn(40).At(TREE - CROWN_X + 190, -400).To(WEARS, Ease.EaseInQuad).At(-130, -58).Turn(0).Scale(0.5f);
        // It rises from -58 to -136, which is 78, as high as its wearer hops. The tilt changes
        // sides each time: 380 / 44 is 8 and gives 14, 424 / 44 is 9 and gives -14.
        for (var hop = DANCE; hop < SEEN; hop += 44) crown.To(hop + 11, Ease.EaseOutQuad).At(-130, -136).Turn(hop / 44 % 2 == 0 ? 14 : -14)
            .To(hop + 24, Ease.EaseInQuad).At(-130, -58).Turn(0);
        // only the crown still rocks
        for (var rock = SEEN + 10; rock < ARRIVES; rock += 30) crown.To(rock + 15).Turn(7).To(rock + 30).Turn(-7);
        // The wearer's own hop, copied: drawPlayers gives the fourth 20 + 3 * 4 = 32 and 50 + 3 *
        // 4 = 62, and home - 60 = -190. Keep the two the same, or the crown floats beside the
        // head.
        crown.HopsTo(ARRIVES + 32, ARRIVES + 62, -190, -58, 15, 20).Turn(0).Hold(YELLS)
            .To(YELLS + 30, Ease.EaseOutQuad).At(-420, -330).Turn(-300).To(YELLS + 70, Ease.EaseInQuad).At(-560, -6).Turn(-540)
            .Hold(STAB + 30);
    }

    static void drawPlayers(Symbol scene)
    {
        var book = scene.Document;
        for (var i = 0; i < 4; i++)
        {
            // Homes are -330, -264, -198 and -130. The fourth is moved by 2 to meet the crown,
            // whose places in drawCrown are written out as numbers.
            var home = -330 + i * 66f + (i == 3 ? 2 : 0);
            // The first goes on to -30, next to the strings, and plucks for all of them; the hop
            // at 300 brings it home.
            var piece = scene.Put(book.Player(i + 1, 20)).During(2, ARMS + 2).At(CLIMB[^1].X - CROWN_X - i * 12, -16)
                .HopsTo(20 + i * 5, 80 + i * 5, i == 0 ? -30 : home, -16, 20, 50);
            // a string each
            if (i == 0)
                foreach (var pluck in new[] { 90, 150, 210 })
                {
                    piece.HopsTo(pluck - 14, pluck + 10, -30, -16, 24, 130);
                    scene.Put(Triangles.Sound(book)).During(pluck, pluck + 39).At(20, -190).Scale(0.9f);
                }
            piece.HopsTo(300, 332, home, -16, 16, 30);
            for (var hop = DANCE + i * 11; hop < TURN; hop += 44) piece.HopsTo(hop, hop + 24, home, -16, 24, i == 3 ? 78 : 56);
            // all at once, and over and over; whoever wears a crown stays upright
            for (var (hop, turns) = (TURN + 11, 0); hop < SEEN - 30; hop += 44)
            {
                // Somersaults go one way and then back: 699 / 44 is 15, so turns becomes -360, and
                // 743 / 44 is 16, which brings it to 0 again. It is a whole number of turns at
                // each landing, so they stand upright, and the Turn(0) after the loop doesn't
                // change how they look.
                turns += i == 3 ? 0 : hop / 44 % 2 == 0 ? 360 : -360;
                piece.Hold(hop).To(hop + 12, Ease.EaseOutQuad).At(home, -94).Turn(turns / 2f).To(hop + 24, Ease.EaseInQuad).At(home, -16).Turn(turns);
            }
            piece.Turn(0);
            piece.Hold(ARRIVES).HopsTo(ARRIVES + 20 + i * 4, ARRIVES + 50 + i * 4, home - 60, -16, 15, 20)
                .Hold(YELLS).To(YELLS + 24 + i * 3, Ease.EaseOutQuad).At(home - 320, -120).Turn(-360).To(YELLS + 48 + i * 3, Ease.EaseInQuad)
                .At(home - 360, -16).Turn(-540)
                .Hold(STAB).HopsTo(STAB + 60 + i * 4, STAB + 130 + i * 4, home - 420, -16, 18, 20);
            // all behind the first, who goes on
            piece.Hold(RISES).HopsTo(RISES + 20 + i * 6, ARMS - 40, END[0].X - CROWN_X - i * 3, -16, 22, 30);
        }
    }

    static void drawPress(Symbol scene)
    {
        var book = scene.Document;
        // home from its walk. The song slows the scene but not its moves, so each of them that must be in time begins anew
        scene.Act(PressArt.Guillotine(book), SEEN - 60, ARRIVES - 1,
            $"{SEEN - 60} sigh {SEEN - 10} sigh {SEEN} what! {SEEN + 80} look {SEEN + 150} lookr {SEEN + 190} look {ARRIVES - 30} sigh {ARRIVES - 1} sigh")
            .At(960, -190).Scale(GuestArt.GROWN).To(SEEN - 10, Ease.EaseOutQuad).At(560, -186)
            .Hold(ARRIVES - 40).To(ARRIVES - 1, Ease.EaseOutQuad).At(330, -186);
        // Each act starts on the frame after the one before has ended, so there are never two
        // presses and never none. As long as it is the guillotine, it also starts with the place
        // and scale that the last act ended with.
        scene.Act(PressArt.Guillotine(book), ARRIVES, BENDS - 1, $"{ARRIVES} sigh {ARRIVES + 20} what! {ARRIVES + 70} look {BENDS - 1} look")
            .At(330, -186).Scale(GuestArt.GROWN);
        // over the smallest, and what it has on its head
        scene.Act(PressArt.Guillotine(book), BENDS, YELLS - 1, $"{BENDS} look {BENDS + 26} bends~ {BENDS + 60} bends {BENDS + 66} bendsup~ {YELLS - 1} bendsup")
            .At(330, -186).Scale(GuestArt.GROWN).To(BENDS + 22).At(96, -200);
        // The thought is put between two acts, over the press that bends and under those that come
        // later.
        drawMemory(scene);
        // The frames in the script must rise: the rounds run from 1502 to 1652, between the key at
        // 1477 and the last at 1692.
        scene.Act(PressArt.Guillotine(book), YELLS, STAB,
            $"{YELLS} bends {YELLS + 5} grown! " + Round(YELLS + 30, STAB - 40, 14, "grown", "raise") + $"{STAB} raise")
            .At(96, -200).Scale(GuestArt.GROWN).To(YELLS + 8, Ease.EaseOutQuad).At(MOUTH_X, -226).Scale(GuestArt.GROWN * 1.25f);
        scene.Act(PressArt.Guillotine(book), STAB + 1, SWALLOWS - 1, $"{STAB + 1} raise {STAB + 7} drop! {SWALLOWS - 1} drop")
            .At(MOUTH_X, -226).Scale(GuestArt.GROWN * 1.25f);
        // it has no more room for itself
        var press = scene.Act(PressArt.Press(book), SWALLOWS, ARMS - 1,
            $"{SWALLOWS} swallow {SWALLOWS + 24} swallow {SWALLOWS + 50} burp {NOISE} roar! {NOISE + 60} breath {POP - 16} look {POP} hurt! {POP + 40} breath "
                + $"{POP2 - 16} lookr {POP2} hurt! {POP2 + 40} breath {BURST} roar! {BURST + 60} hurt {BURST + 120} roar "
                + $"{RISES} open! {RISES + 80} breath {ARMS - 1} roar")
            .At(MOUTH_X, -210).Scale(0.5f).To(NOISE).At(60, -230).Scale(0.48f);
        // Each blow makes it bigger for good: 0.53 grows to 0.59, 0.56 to 0.62 and 0.58 to 0.68,
        // and each time it starts a little smaller than it was. These keys follow the one at NOISE
        // and must stay in order.
        foreach (var (frame, size) in new[] { (NOISE + 14, 0.56f), (POP, 0.53f), (POP + 12, 0.59f), (POP2, 0.56f), (POP2 + 12, 0.62f), (BURST, 0.58f),
            (BURST + 14, 0.68f) })
            press.To(frame, Ease.EaseOutQuad).At(8, -250).Scale(size);
        press.To(RISES).At(8, -300).Scale(0.62f).To(ARMS - 1).At(8, SOURCE + 40).Scale(0.62f);
        var burst = book.Once("CROWN_BURST", puff => puff.Shards(620, Rim), 40);
        // Shards fly from the mouth first, then to the left and right for the two pops, and from
        // the middle for the last burst.
        foreach (var (frame, x) in new[] { (SWALLOWS, MOUTH_X), (POP, -60), (POP2, 60), (BURST, 8) }) scene.Put(burst).During(frame, frame + 38).At(x, -270);
    }

    /// <summary>Itself, small and with its bow tie, under that crown.</summary>
    static void drawMemory(Symbol scene)
    {
        var memory = scene.Document.Once("CROWN_MEMORY", thought =>
        {
            var cloud = new Sketch();
            // The two smallest circles lead down and to the right, to the press, which stands at
            // 96 while the cloud is at -236.
            foreach (var (x, y, radius) in new[] { (-62f, 14f, 52f), (-30, -34, 56), (34, -36, 58), (66, 12, 50), (0, 30, 62), (96, 66, 15), (118, 90, 9) })
                cloud.Fill(Outline.Circle(radius).At(x, y), Cream);
            thought.Put(cloud);
            thought.Put(GuestArt.Small(thought.Document).Play(thought.Document.Symbol("CROWN_MEMORY_GUEST"), "1 smart")).At(-4, 26).Scale(0.3f);
            thought.Put(FeastArt.Crown(thought.Document)).At(-2, -4).Scale(0.44f);
        });
        // It appears at 1400, two frames after the press is bent, and is gone before the yell.
        scene.Put(memory).During(BENDS + 28, YELLS - 1).At(-236, -236).Pops(BENDS + 28);
    }

    /// <summary>Shaken loose by the scream, it falls into the open mouth, and lies there until the blade comes down.</summary>
    static void drawTriangle(Symbol scene)
    {
        var corner = scene.Document.Symbol("CROWN_CORNER");
        corner.Put(scene.Document.Once("CROWN_CARD", card => card.Put(Triangles.Card(66, 12))), "shapeMc");
        var piece = scene.Put(corner, "triangleMc").At(TREE - CROWN_X + 120, -470).Scale(0.01f).Hold(SEEN - 30).To(SEEN, Ease.EaseOutBack).Scale(0.9f);
        // A swing takes 60 frames. The last begins at 1393 and ends at 1453, before the scream at
        // 1472; one that ran past it would get in the way of the keys below.
        for (var ring = SEEN + 20; ring < YELLS - 30; ring += 60) piece.To(ring + 30).Turn(10).To(ring + 60).Turn(-10);
        // It drops to MOUTH_X, where the press has been since YELLS + 8, bounces once and lies
        // still from 1660. It is pressed flat between 1698 and 1700, around the drop of the blade
        // at 1699, and gone at 1701.
        piece.Hold(YELLS).To(YELLS + 60).At(-60, -560).Turn(40).Scale(1.2f).To(FALLS).At(-110, -500).Turn(20)
            .To(FALLS + 8, Ease.EaseOutQuad).At(20, -580).Turn(130).To(FALLS + 22, Ease.EaseInQuad).At(MOUTH_X, -104).Turn(360).Scale(1.7f)
            .To(FALLS + 26, Ease.EaseOutQuad).At(MOUTH_X, -130).To(FALLS + 30, Ease.EaseInQuad).At(MOUTH_X, -104)
            .Hold(STAB + 6).To(STAB + 8).Scale(1.7f, 0.01f).To(STAB + 9).Scale(0);
    }

    /// <summary>Red paper that turns behind everything; it runs once, and stays.</summary>
    public static void DrawBackdrop(Document book)
    {
        var back = book.Symbol(FX_INDUSTRY_PART5_BG_ANIM, 60);
        back.Flat(-900, -600, 1800, 1200, 0xFF34102E);
        // Twelve rays, 30 degrees apart, close the circle. Each turns by the same 40 degrees, so
        // the gaps between them stay even.
        for (var i = 0; i < 12; i++) back.Put(new Sketch(Outline.Polygon(0, 0, -110, -900, 110, -900), 0xFF4A1540)).Turn(i * 30 - 40)
            .To(60, Ease.EaseOutQuad).Turn(i * 30);
        // Frame 1 isn't among the stops, unlike in the scenes above, so it starts to turn by
        // itself.
        back.Stop(60);
        book.Symbol(FX_INDUSTRY_PART5_DROP, 2).Put(new Sketch(Cuts.Drop(50, 2, 14), Rim));
    }
}
