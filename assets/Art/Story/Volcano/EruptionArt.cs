/*
 * Draws the way out of the volcano: sky, mountain, shore and the long film on the rim, all timed
 * by the beats of a song. Draw fills the map and calls drawTop for the film, while DrawShore fills
 * the symbols for the far hills, depending on which document it is given. The film is one symbol
 * in which four grounds lie side by side high above the sea and the fifth place is the rim itself.
 * drawView jumps the camera between them and drawCorner moves the triangle along. Both cut on
 * frames from ring and at, and the draw methods of the places take their first and last frames
 * from there too, so a cut has to be changed in all of them.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The corner is free, and rings. Each ring is a ripple, and each cools a bit of wax to blue, until the mountain has the hiccups. All of it happens on the
/// beats of its song.
/// </summary>
static class EruptionArt
{
    /// <summary>The rim of the mountain, and the sea around it.</summary>
    public const float X = -9300, Y = -1500, SEA = 100;
    /// <summary>Where the boat waits.</summary>
    public const float BOAT = -7865;
    /// <summary>
    /// Ends of the sea and the sky, 8800 apart. The mountains and the boat stand between them.
    /// </summary>
    const float LEFT = -11400, RIGHT = -2600;
    /// <summary>Of the song, in frames; the scene begins a moment after it.</summary>
    const float BEAT = 3600 / 124f;
    /// <summary>The view follows a frame late, and the song may skip some: each place is there a little longer than one looks at it.</summary>
    public const int LAG = 3;
    /// <summary>
    /// LATE comes off each beat in at. Beat 2 is 58.06 frames into the song, rounded 58, and so
    /// frame 43, which is ring(0). Each beat is rounded from the start and not added to the one
    /// before, so the error never grows. Rings come 116 or 117 frames apart.
    /// </summary>
    const int LATE = 15, THROWN = 1685, FRAMES = 1730;

    /// <summary>
    /// Taken from another land than the rest of the mountain, so that what has cooled stands out
    /// from the wax. The pool, the discs, the crater and the jet share them.
    /// </summary>
    public static readonly uint Water = Land.Cavern.Far, DeepWater = Land.Cavern.Middle;
    const uint SKY = 0xFFCDB4EE, MINT = 0xFFD0EFE4;
    static readonly Land land = Land.Volcano;

    // the places between which the view is cut: each has a ground of its own, high above the sea
    const float PLACES = -5200, NEAR = 0, ABOVE = 2600, EDGE = 5200, OUT = 7800;

    /// <summary>The frame of a beat, counted from the first of the song.</summary>
    static int at(float beat) => (int)MathF.Round(beat * BEAT) - LATE;
    /// <summary>It rings on the third beat of each bar.</summary>
    static int ring(int i) => at(2 + 4 * i);

    public static void Draw(Document book)
    {
        drawStar(book);
        var map = book.Symbol(MAP_VOLCAN_EXIT);
        map.Put(drawSky(book), "skyMc");
        // Bare places with names and no shapes. DrawShore draws symbols of the same names. The
        // index goes into the name, as in FX_MOUNTAIN_FOREST_03_3, so the order of this list
        // counts as much as its contents.
        foreach (var (i, (name, x, y, size)) in new[]
        {
            ("FX_MOUNTAIN_SNOW", -8450f, 60f, 1.5f), ("FX_MOUNTAIN_FOREST_01", -7560, 70, 1), ("FX_MOUNTAIN_FOREST_02", -7000, 70, 1.2f),
            ("FX_MOUNTAIN_FOREST_03", -6480, 70, 1), ("FX_MOUNTAIN_FOREST_04", -10450, 70, 1.2f), ("FX_MOUNTAIN_FOREST_05", -5900, 70, 1.1f),
            ("FX_MOUNTAIN_FOREST_06", -10080, 70, 1), ("FX_MOUNTAIN_FOREST_07", -4150, 70, 1.1f), ("FX_MOUNTAIN_FOREST_08", -5420, 70, 0.9f),
            ("FX_MOUNTAIN_BOSS", -4750, 66, 1.5f),
        }.Index())
            map.Put(book.Place(), $"{name}_{i}").At(x, y).Scale(size);
        drawMountain(map);
        map.Put(drawTop(book), "anim_Volcan_Top_End").At(X, Y);
        map.Put(FreeFallArt.Draw(book), "playerFallFromVolcan").At(BOAT, 0);
        var shore = drawPlant(book);
        // Three pieces of one symbol, at -7320, -6760 and -6200. The middle one is smaller and 8
        // higher.
        for (var i = 0; i < 3; i++) map.Put(shore, "plantChange" + (i + 1)).At(-7320 + i * 560, 84 - i % 2 * 8).Scale(1 - i % 2 * 0.16f);
        // At scale 0 the node has its name and its place on the rim, but nothing of it shows.
        map.Put(Trails.Node(book, "EXIT_NODE", land), "nodeExit_0").At(X, Y).Scale(0);
        // As wide as the sky is meant to be, from LEFT to RIGHT, and put in fully clear.
        map.Put(LakeArt.Reach(book, RIGHT - LEFT), "waterContainer").At(LEFT, SEA + 150).Alpha(0);
    }

    /// <summary>What the mountain spits now: round and cool.</summary>
    static void drawStar(Document book)
    {
        book.Symbol(VOLCANO_BLUE_SPIKES).Put(new Sketch(Outline.Star(7, 32, 20).Soft(9), Cream).Fill(Outline.Star(7, 26, 16).Soft(8), Water)
            .Fill(Outline.Circle(7).At(-5, -5), Cream));
        book.Symbol("FX_VOLCANO_METEOR_PARTICLE").Put(new Sketch(Outline.Circle(17), Water).Fill(Outline.Circle(8), Land.Mix(Water, Cream, 0.6f)));
        book.Symbol("FX_VOLCANO_METEOR_IMPACT", Puffs.FRAMES).Ripples(300, Water);
    }

    /// <summary>It goes behind everything.</summary>
    static Symbol drawSky(Document book)
    {
        var sky = book.Symbol("EXIT_SKY");
        var top = -4000f;
        // From the top down: each band starts where the last one ended, so the list must stay in
        // order. The lower it lies, the more of SKY is in the mix.
        foreach (var (bottom, light) in new[] { (-1900f, 0.1f), (-1300, 0.28f), (-800, 0.46f), (-430, 0.64f), (-160, 0.82f), (900, 1f) })
        {
            // The light is part of the name, so each colour gets a symbol of its own.
            var band = book.Once("EXIT_BAND" + light, flat => flat.Put(new Sketch(Outline.Square(100), Land.Mix(land.Middle, SKY, light))));
            // The square is 100 wide, so sizes are divided by 100. The 16 adds 800 on either side,
            // and the 2 lets neighbouring bands overlap a little, so no line shows between them.
            sky.Put(band).At((LEFT + RIGHT) / 2, (top + bottom) / 2).Scale((RIGHT - LEFT) / 100 + 16, (bottom - top + 2) / 100);
            top = bottom;
        }
        return sky;
    }

    static void drawMountain(Symbol map)
    {
        // Three tiers, each wider than the one above. At scale 3 the first is 570 tall from Y +
        // 130 and so reaches past the start of the next at Y + 660, which leaves no gap. The last
        // ends below the sea line.
        Plane high = new(map, land, 2), low = new(map, land, 2.8f);
        high.Tier(X, Y + 130, 260, 420, 190, 6, 0.16f).Scale(3);
        high.Tier(X, Y + 660, 460, 680, 200, 8, 0.14f).Scale(3);
        low.Tier(X, Y + 1180, 720, 900, 190, 11, 0.12f).Scale(3);
    }

    /// <summary>A forest is a choir of palms, a mountain is a drum. Far away both are only shapes.</summary>
    public static void DrawShore(Document book)
    {
        foreach (var (i, row) in new[]
        {
            FX_MOUNTAIN_FOREST_01, FX_MOUNTAIN_FOREST_02, FX_MOUNTAIN_FOREST_03, FX_MOUNTAIN_FOREST_04, FX_MOUNTAIN_FOREST_05, FX_MOUNTAIN_FOREST_06,
            FX_MOUNTAIN_FOREST_07, FX_MOUNTAIN_FOREST_08,
        }.Index())
        {
            // Draws only the forests that belong to this document, so the method can be called for
            // each one. The index still counts the skipped ones, and a forest looks the same
            // whichever document is being made.
            if (row.modelFla != book.Row) continue;
            var far = new Plane(book.Symbol(row), land, 0.9f + i % 3 * 0.35f);
            // The same i % 4 * 46 lifts the top and adds to the height, so taller hills keep their
            // foot at 130. Palm and mushroom or crystal are lifted by it as well, to stay on top.
            far.Tier(0, -60 - i % 4 * 46, 330 + i % 3 * 90, 400 + i % 3 * 110, 190 + i % 4 * 46, 6, 0.13f);
            far.Palm(-90, -50 - i % 4 * 46, 150 + i % 3 * 30, i);
            if (i % 2 == 0) far.Mushroom(70, -50 - i % 4 * 46, 90, 110, i);
            else far.Crystal(80, -50 - i % 4 * 46, 120, true, i);
        }
        // The boss mountain, the pipe and the tunnel are drawn together with the snow, in its
        // document. In any other one the work ends here.
        if (book.Row != FX_MOUNTAIN_SNOW.modelFla) return;
        var snow = new Plane(book.Symbol(FX_MOUNTAIN_SNOW), land, 0.6f);
        snow.Tier(0, -330, 130, 420, 400, 5, 0.15f);
        snow.Put(new Sketch(Outline.Ellipse(62, 9), Cream), 0, -330);
        // so that is where somebody plays the harp, alone
        var tower = new Plane(book.Symbol(FX_MOUNTAIN_BOSS), Land.Tower, 2.4f);
        tower.Tree(20, -296, 96);
        tower.Tower(0, 24, 330);
        tower.Put(new Sketch(Outline.Regular(4, 9), 0xFFFFE7B0), 0, -250);
        tower.Tier(0, -2, 250, 330, 120, 6, 0.13f);
        var pipe = new Plane(book.Symbol(FX_TUYAU_ENTRANCE), Land.Industry, 2);
        pipe.Pipe(210, -20, 300, -20, 40, 420, 40);
        // A half clear dark sheet with an oval cut out, so one sees through the middle.
        new Plane(book.Symbol(FX_TUNNEL_OVERLAY), Land.Industry, 4)
            .Put(new Sketch(Outline.Box(900, 600), Alpha(Ink, 0.5f)).Cut(Outline.Ellipse(300, 200)), 0, 0);
    }

    /// <summary>A wax spoon by the shore. When the sea turns to water, it is a reed, and flowers.</summary>
    static Symbol drawPlant(Document book)
    {
        const int frames = 70;
        var plant = book.Symbol("EXIT_PLANT", frames).Stop(frames);
        // The spoon sways, then sinks, and is gone at 44. The reed starts to grow at 36, so for 8
        // frames both are there and the place is never bare.
        plant.Put(SpoonArt.Spoon(book)).At(0, -80).Hold(10).To(22).Turn(7).To(34).Turn(-7).To(44, Ease.EaseInQuad).Turn(0).At(0, 190).Until(44);
        var reed = book.Once("EXIT_REED", green =>
        {
            var plane = new Plane(green, Land.Paradise, 1.2f);
            plane.Horn(0, 20, 210, 56, 1, true);
            plane.Fan(-10, 20, 120, -60);
        });
        // Grows a little too far, shrinks a little too much, and is at its true size on the last
        // frame, where the symbol stops.
        plant.Put(reed).At(0, 40).Scale(0).Hold(36).To(54, Ease.EaseOutQuad).Scale(1.16f).To(62).Scale(0.96f).To(frames).Scale(1);
        return plant;
    }

    // the film

    static Symbol drawTop(Document book)
    {
        // What is put later lies on top. drawCorner therefore comes after all the places, or their
        // grounds would hide the triangle.
        var scene = book.Symbol("ERUPTION", FRAMES);
        drawNear(book, scene);
        drawAbove(book, scene);
        drawHiccup(book, scene);
        drawEdge(book, scene);
        drawOut(book, scene);
        drawCorner(book, scene);
        drawView(book, scene);
        return scene.Stop(FRAMES);
    }

    /// <summary>The ground of a place, as wide as a view can get.</summary>
    static Piece lay(Symbol scene, float x, float tone, int from, int to, uint? colour = null) =>
        scene.Put(new Sketch(Outline.Square(100), colour ?? land.Tone(tone))).At(x, PLACES).Scale(22, 13).During(from, to);

    /// <summary>It belongs to every place, and is larger the nearer one is. Code lets it flash.</summary>
    static void drawCorner(Document book, Symbol scene)
    {
        var corner = book.Symbol("ERUPTION_CORNER");
        corner.Put(book.Once("ERUPTION_CARD", card => card.Put(Triangles.Card(100, 18))), "shapeMc");
        // One single piece for the whole film. Its keys have to be given in order of time, place
        // after place, so a new place goes in between and not at the end.
        var triangle = scene.Put(corner, "triangleMc").At(NEAR, PLACES - 90).Scale(1.5f);
        for (var i = 0; i < 3; i++) rings(triangle, ring(i), 1.5f, i % 2 == 0 ? 9 : -9);
        // Jumps at 383, the same cut as in drawView. Both grounds are there from 380 to 385, so
        // neither the triangle nor the view meets an empty place.
        triangle.Hold(ring(3) - 8).At(ABOVE, PLACES).Scale(0.62f).Turn(0);
        for (var i = 3; i < 6; i++) rings(triangle, ring(i), 0.62f, 60);
        // Now at the real rim, near the origin of the scene. It keeps still for rings 6 to 8, and
        // there the mountain top does the moving.
        triangle.Hold(ring(6) - 8).At(0, -84).Scale(0.5f).Turn(0);
        triangle.Hold(ring(9) - 8).At(EDGE, PLACES + 190).Scale(0.34f);
        for (var i = 9; i < 13; i++) rings(triangle, ring(i), 0.34f, 9);
        triangle.Hold(at(54)).At(OUT + 330, PLACES - 40).Scale(0.5f).To(THROWN, Ease.EaseOutQuad).At(OUT + 560, PLACES - 300).Turn(200).To(FRAMES).Scale(0);

        // Big and turned after 4 frames, a bit small and turned half as far the other way after
        // 14, at rest after 30. With size 1.5 that is 1.71, then 1.455, then 1.5. The next ring is
        // at least 116 frames off, so two never overlap.
        static void rings(Piece triangle, int frame, float size, float turn) => triangle.Hold(frame)
            .To(frame + 4, Ease.EaseOutQuad).Turn(turn).Scale(size * 1.14f)
            .To(frame + 14).Turn(-turn / 2).Scale(size * 0.97f).To(frame + 30).Turn(0).Scale(size);
    }

    /// <summary>Four on a lid, and a pool that grows with each ring.</summary>
    static void drawNear(Document book, Symbol scene)
    {
        // The cut is at ring(3) - 8, so the place would end at ring(3) - 9. LAG keeps it 3 frames
        // longer, up to 385.
        var last = ring(3) - 9 + LAG;
        lay(scene, NEAR, 2.6f, 1, last);
        var plane = new Plane(scene, land, 1.9f);
        plane.Glow(NEAR, PLACES - 90, 330).During(1, last);
        sound(book, scene, NEAR, PLACES - 90, 4.2f, 0, 3);
        scene.Put(new Sketch(Outline.Square(100), Body)).At(NEAR, PLACES + 460).Scale(22, 6).During(1, last);
        scene.Put(new Sketch(Outline.Square(100), Strike)).At(NEAR, PLACES + 250).Scale(22, 2.2f).During(1, last);
        var pool = scene.Put(new Sketch().Fill(Outline.Ellipse(100, 22), Cream).Fill(Outline.Ellipse(95, 19).At(0, 2), Water)).At(NEAR, PLACES + 210).Scale(0)
            .Until(last);
        // Each ring makes it grow too far and settle back: to 1.7 and 1.55, then 3.2 and 3.05,
        // then 4.7 and 4.55.
        for (var i = 0; i < 3; i++) pool.Hold(ring(i) + 4).To(ring(i) + 22, Ease.EaseOutQuad).Scale(1.7f + i * 1.5f).To(ring(i) + 40).Scale(1.55f + i * 1.5f);
        for (var i = 0; i < 4; i++)
        {
            // They stand at -390, -170, 110 and 330. The two on the left move out by 60, which
            // opens the middle below the triangle.
            var x = NEAR - 330 + i * 220 + (i > 1 ? 0 : -60);
            scene.Put(Trails.Drum(130, Trails.Look.Open(land))).At(x, PLACES + 300).Until(last);
            // The first and third hop on even beats, the others on odd ones. The limit lets them
            // come to rest well before the cut, with beat 11 the last.
            beats(scene.Put(book.Player(i + 1, 30)).At(x, PLACES + 276).Until(last), 2 + i % 2, ring(3) - 40, 44, 2);
        }
    }

    /// <summary>In hops, on every so many beats.</summary>
    static void beats(Piece piece, int first, int until, float height, int every = 1)
    {
        // Up until 8 frames after the beat and down again at 19. The test with 20 lets no hop
        // start that could not land before until. The moves are relative and cancel out, so the
        // piece ends where it stood. The hold is never before frame 2, even for a very early beat.
        for (var beat = first; at(beat) + 20 < until; beat += every) piece.Hold(Math.Max(2, at(beat) - 2)).To(at(beat) + 8, Ease.EaseOutQuad).By(0, -height)
            .To(at(beat) + 19, Ease.EaseInQuad).By(0, height);
    }

    static void sound(Document book, Symbol scene, float x, float y, float size, int from, int to)
    {
        // From is included and to is not: 0 and 3 give rings 0, 1 and 2.
        for (var i = from; i < to; i++) scene.Put(Triangles.Sound(book)).At(x, y).Scale(size).During(ring(i), ring(i) + 39);
    }

    /// <summary>From straight above. Red, red, blue; red, blue, blue; blue.</summary>
    static void drawAbove(Document book, Symbol scene)
    {
        // Three frames more at both ends than the cuts ask for, so from 380 to 734.
        var (first, last) = (ring(3) - 8 - LAG, ring(6) - 9 + LAG);
        lay(scene, ABOVE, 3, first, last);
        scene.Put(new Sketch(Outline.Circle(356), land.Tone(1.6f))).At(ABOVE, PLACES).During(first, last);
        scene.Put(new Sketch(Outline.Circle(338), Body)).At(ABOVE, PLACES).During(first, last);
        for (var i = 0; i < 6; i++)
        {
            // the inner ones are cool already
            var radius = 320 - i * 46f;
            scene.Put(new Sketch(Outline.Circle(radius), i % 2 == 0 ? Strike : Body)).At(ABOVE, PLACES).During(first, last);
            // When a disc cools, counted from the outside. The two inner ones are blue from the
            // start. Disc 3 follows ring 3 at 405, discs 2 and 1 follow ring 4 at 514 and 522, and
            // disc 0 follows ring 5 at 630. The halves are whole numbers: (4 - 1) / 2 is 1.
            var turns = i >= 4 ? first : ring(3 + (4 - i) / 2) + 6 + i % 2 * 8;
            if (turns >= last) continue;
            // The blue disc goes right over its red one, before the next smaller pair is put, so
            // it covers its own ring and leaves the inner ones free.
            scene.Put(new Sketch(Outline.Circle(radius), i % 2 == 0 ? Water : Land.Mix(Water, DeepWater, 0.4f))).At(ABOVE, PLACES).During(turns, last)
                .Scale(0.6f)
                .To(turns + 16, Ease.EaseOutQuad).Scale(1.04f).To(turns + 26).Scale(1);
        }
        // A thin ring that runs out to 350, just inside the rim of the lid at 356, and fades on
        // the way.
        for (var i = 3; i < 6; i++)
            scene.Put(new Sketch(Outline.Ring(100, 92), Cream)).At(ABOVE, PLACES).During(ring(i), ring(i) + 44).Scale(0.7f)
                .To(ring(i) + 44, Ease.EaseOutQuad).Scale(3.5f).Alpha(0);
        for (var i = 0; i < 4; i++)
        {
            float x = ABOVE + (i % 2 == 0 ? -1 : 1) * 184, y = PLACES + (i < 2 ? -1 : 1) * 184;
            scene.Put(new Sketch(Outline.Circle(52), land.Accent).Fill(Outline.Circle(44), Cream)).At(x, y).During(first, last);
            var piece = scene.Put(book.Player(i + 1, 26)).At(x, y).During(first, last);
            // From above a hop shows as getting larger, not as going up. Neighbours take turns, on
            // even and odd beats from 14 on, and no hop starts in the last 12 frames.
            for (var beat = 14 + i % 2; at(beat) < last - 12; beat += 2) piece.Hold(at(beat)).To(at(beat) + 6, Ease.EaseOutQuad).Scale(1.4f)
                .To(at(beat) + 18).Scale(1);
        }
    }

    /// <summary>Its top hops by a hand's breadth, and whoever holds on to it hops along.</summary>
    static void drawHiccup(Document book, Symbol scene)
    {
        // Water, cap and crater have no end, so they stay on the mountain through the whole film.
        // The water lies below the cap's foot and shows when the cap hops.
        var top = new Plane(scene, land, 1.6f);
        scene.Put(new Sketch(Outline.Ellipse(96, 13), Water)).At(0, 132).Scale(3);
        var cap = top.Tier(0, 0, 170, 250, 52, 5, 0.16f).Scale(3);
        var crater = top.Put(new Sketch(Outline.Ellipse(66, 9), DeepWater).Fill(Outline.Ellipse(63, 7).At(0, 2), Water), 0, 0).Scale(3);
        // No LAG here, since this place has no ground of its own to lay down. The frames are for
        // the curl and the letter.
        var (first, last) = (ring(6) - 8, ring(9) - 9);
        // below, a tier has waited for this
        CurlArt.Draw(scene, 0, 660, -642, 87, first, ring(7), ring(7) + 26, Land.Mix(land.Top, land.Edge, 0.2f), land.Tone(4));
        var letter = scene.Act(FriendArt.Letter(book), first, last, Acting.Round(first, last - 1, 58, "scared", "carry") + $"{last} scared").Scale(0.62f)
            .At(470, 96).Turn(12);
        for (var beat = 27; at(beat) < last - 16; beat++)
        {
            // The big hop comes on beats 30 and 34, which are rings 7 and 8, the small one on the
            // others from 27 to 37. The letter goes half as high again, 138 or 60, so it flies off
            // its hold a bit. All three come back to where they were.
            var (frame, high) = (at(beat), beat % 4 == 2 ? 92f : 40);
            foreach (var (piece, more) in new[] { (cap, 1f), (crater, 1), (letter, 1.5f) })
                piece.Hold(frame).To(frame + 7, Ease.EaseOutQuad).By(0, -high * more).To(frame + 17, Ease.EaseInQuad).By(0, high * more);
        }
        foreach (var i in new[] { 6, 7, 8 })
            foreach (var side in new[] { -1, 1 })
                scene.Put(Triangles.Sound(book)).At(side * 120, -60).Scale(3.4f).During(ring(i), ring(i) + 39);
    }

    /// <summary>The letter looks in to ask. Four look up. One beat of silence.</summary>
    static void drawEdge(Document book, Symbol scene)
    {
        // It comes in 3 frames before the cut at 1080 and stays until 1555, past the next cut at
        // 1553.
        var (first, last) = (ring(9) - 8 - LAG, at(54) - 1 + LAG);
        const float rim = PLACES - 120;
        lay(scene, EDGE, 0, first, last, MINT);
        scene.Put(new Sketch(Outline.Square(100), land.Tone(0.5f))).At(EDGE, rim + 420).Scale(8, 8.4f).During(first, last);
        var stone = new Plane(scene, land, 2.6f);
        foreach (var side in new[] { -1, 1 })
        {
            // Each wall is 800 wide with its middle 700 away, so its inner side is at 300. That
            // leaves a gap of 600, exactly as wide as the water.
            stone.Put(new Sketch(Outline.Square(100), land.Tone(2.6f)), EDGE + side * 700, rim + 420).Scale(8, 8.4f).During(first, last);
            stone.Put(new Sketch(Outline.Bar(-400, -16, 800, 26), land.Top).Fill(Outline.Bar(-400, 10, 800, 12), land.Edge), EDGE + side * 700, rim)
                .During(first, last);
        }
        var water = scene.Put(new Sketch(Outline.Bar(-300, 0, 600, 500), Water).Fill(Outline.Bar(-300, 0, 600, 9), Cream)).At(EDGE, rim + 400)
            .During(first, last);
        // it climbs a bit each time
        for (var i = 9; i < 13; i++) water.Hold(ring(i)).To(ring(i) + 8, Ease.EaseOutQuad).By(0, -54).To(ring(i) + 22).By(0, 34);
        for (var i = 0; i < 4; i++)
        {
            var piece = scene.Put(book.Player(i + 1, 30)).At(EDGE - 210 + i * 140, rim + 386).During(first, last);
            // Up 110 and down 90 leaves them 20 higher after each ring. The water goes up 54 and
            // down 34, which is 20 as well, so after four rings both are 80 up and the four still
            // float at the same depth. Other numbers here must keep that difference.
            for (var k = 9; k < 13; k++) piece.Hold(ring(k)).To(ring(k) + 8 + i, Ease.EaseOutQuad).By(0, -110).To(ring(k) + 24 + i, Ease.EaseInQuad).By(0, 90);
        }
        // Frame 1466. The last hop of the letter ends at 1459 and that of the fourth player at
        // 1464, so from here on they keep still until the cut at beat 54.
        var silence = at(51);
        scene.Act(FriendArt.Letter(book), first, last,
                $"{first} calm {first + 30} calm {first + 50} emptyear~ {ring(10)} happy! {ring(10) + 30} calm {ring(11)} scared! {ring(11) + 34} calm "
                + $"{ring(11) + 60} carry "
                + $"{ring(12)} scared! {silence} scared {silence + 10} calm~ {last} calm")
            .Scale(0.94f).At(EDGE + 640, rim - 116).To(first + 50).At(EDGE + 400, rim - 120).To(first + 80).At(EDGE + 318, rim - 96).Turn(-24)
            .Hold(ring(11)).To(ring(11) + 8, Ease.EaseOutQuad).By(0, -90).To(ring(11) + 20, Ease.EaseInQuad).By(0, 90)
            .Hold(ring(12)).To(ring(12) + 8, Ease.EaseOutQuad).By(0, -130).To(ring(12) + 22, Ease.EaseInQuad).By(0, 130);
    }

    /// <summary>Hic.</summary>
    static void drawOut(Document book, Symbol scene)
    {
        // The cut is on the beat itself, at 1553, and not 8 frames ahead like the others. Just the
        // ground is laid earlier.
        var first = at(54);
        lay(scene, OUT, 0.4f, first - LAG, FRAMES);
        var ray = book.Once("ERUPTION_RAY", light => light.Put(new Sketch(Outline.Polygon(0, 0, 1300, -110, 1300, 110), land.Tone(1))));
        // 14 rays make the full circle, about 25.7 degrees apart. They all turn by the same 30, so
        // the gaps stay even.
        for (var i = 0; i < 14; i++) scene.Put(ray).At(OUT, PLACES + 260).Turn(i * 360f / 14).During(first, FRAMES)
            .To(FRAMES, Ease.Linear).Turn(i * 360f / 14 + 30);
        var jet = scene.Put(new Sketch(Cuts.Out(
            "-150 700, -120 60, -160 -40, -96 -10, -70 -110, -34 -20, 0 -140, 34 -20, 70 -110, 96 -10, 160 -40, 120 60, 150 700"), Water)
            .Fill(Cuts.Out("-60 700, -40 120, 0 60, 40 120, 60 700"), Land.Mix(Water, Cream, 0.4f))).At(OUT, PLACES + 700).During(first, FRAMES);
        jet.To(first + 16, Ease.EaseOutQuad).At(OUT, PLACES + 130);
        // From 1575 on in steps of 8, frame % 16 is 7 and 15 in turn. So the jet is 9.8 lower and
        // wide, then 21 lower and narrow, and it trembles. It starts after the jet has come up at
        // first + 16.
        for (var frame = first + 22; frame < FRAMES; frame += 8)
            jet.To(frame, Ease.Linear).At(OUT, PLACES + 130 + frame % 16 * 1.4f).Scale(frame % 16 < 8 ? 1.06f : 1, 1);
        scene.Act(FriendArt.Letter(book), first, FRAMES, $"{first} emptywhee {FRAMES} emptywhee").Scale(1.05f).At(OUT, PLACES + 560)
            .To(first + 16, Ease.EaseOutQuad).At(OUT, PLACES - 40)
            .To(FRAMES).At(OUT, PLACES - 130).Turn(8);
        for (var i = 0; i < 4; i++)
        {
            // Two go left and two right, one near and one far on each side: -330, -500, 330, 500.
            // By the end they have drifted 1.3 times as far, still apart from the letter in the
            // middle.
            float side = i < 2 ? -1 : 1, far = i % 2 == 0 ? 330 : 500;
            scene.Put(book.Player(i + 1, 40)).At(OUT, PLACES + 560).During(first, FRAMES)
                .To(first + 22, Ease.EaseOutQuad).At(OUT + side * far, PLACES - 60 + i % 2 * 150).Turn(side * 300)
                .To(FRAMES, Ease.Linear).At(OUT + side * far * 1.3f, PLACES - 170 + i % 2 * 170).Turn(side * 520);
        }
    }

    /// <summary>It is cut, not moved, from place to place.</summary>
    static void drawView(Document book, Symbol scene)
    {
        // Its keys run through the film in order of time, so the cuts below have to stay in this
        // order too. Each move ends or holds 1 frame or more before the next cut takes over.
        var view = scene.Put(book.Place(), "camFollowMc").At(NEAR, PLACES - 20).Scale(0.7f).To(ring(1)).At(NEAR, PLACES + 40).Scale(0.94f).Hold(ring(3) - 10);
        // Sets the new place one frame before the given one. So 383 is written at 382, and the
        // picture, which comes a frame later, changes together with the triangle. Without a move
        // in between, it jumps and does not glide. It sets place and size, but no turn.
        cut(ring(3) - 8, ABOVE, PLACES, 0.86f).To(ring(6) - 10, Ease.Linear).Scale(1.08f).Turn(0);
        cut(ring(6) - 8, 0, 420, 1.9f).To(ring(9) - 10, Ease.EaseInOutSine).At(90, 210).Scale(1.3f);
        // Still from ring(10) + 30 on, so the silence after ring 12 has no camera move in it.
        cut(ring(9) - 8, EDGE + 180, PLACES - 130, 0.9f).To(ring(10) + 30).At(EDGE + 60, PLACES - 30).Scale(1.12f).Hold(at(54) - 2);
        cut(at(54), OUT, PLACES, 0.92f).To(FRAMES, Ease.Linear).Scale(1.1f);

        // the picture follows a frame later
        Piece cut(int frame, float x, float y, float size) => view.Hold(frame - 1).At(x, y).Scale(size);
    }
}
