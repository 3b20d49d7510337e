/*
 * Builds the scene at the lantern and the row of lamps that light up along the way. Draw puts both
 * on the map that it is given, while DrawFlash fills a separate effect symbol. drawScene stacks
 * its layers on one timeline: the lantern, the lit mushroom, the surprise, and over them the
 * night, which ends one frame before LIGHT and so uncovers the rest at once. The frame constants
 * and the places in FOUR are shared by these layers, so that what is seen in the dark stands where
 * its lit counterpart appears.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Four pairs of eyes in the dark. A mushroom feels for its cord. Click: nothing, but a fifth pair of eyes. Click: every lamp, and the letter, who had
/// said boo.
/// </summary>
static class LanternArt
{
    /// <summary>
    /// Frames of the scene, in rising order. Many keys are set as distances from them, such as
    /// CLICK - 60 or LIGHT + 100, so a gap made shorter can push keys of one stretch into the next.
    /// </summary>
    const int DARK = 30, WAKES = 190, TAPS = 348, CLICK = 514, LIGHT = 758, ABOARD = 880, LEAVES = 905, FRAMES = 1000;
    // the lamps of the way: half a beat from each to the next
    const int STEP = 14;
    /// <summary>
    /// Place and scale of the mushroom are used for the sleeper, its shadow, its sleepy eyes and
    /// the lit figure. At 1.8 its 300 units become 540.
    /// </summary>
    const float SHROOM_X = -256, SHROOM_Y = 236, SHROOM = 1.8f, LAMP_X = 40, LAMP_Y = -300;
    /// <summary>
    /// SHADE is a little lighter than NIGHT, just enough for shapes to show against the dark.
    /// </summary>
    const uint NIGHT = 0xFF170A26, SHADE = 0xFF2A1742;

    static readonly Land land = InsideArt.Land;

    /// <summary>Where the four stand close together, and how far they jump when there is light.</summary>
    static readonly (float X, float Y, float FarX, float FarY)[] FOUR = [(-70, 0, -330, -250), (-24, 4, -190, -330), (22, 4, 200, -330), (66, 0, 340, -230)];

    /// <summary>The lamps that show the way, from the lantern on.</summary>
    static readonly (float X, float Y, float Size)[] LAMPS =
    [
        (-2385, LavaWayArt.LOW, 0.5f), (-2850, LavaWayArt.LOW - 6, 0.5f), (-3010, LavaWayArt.LOW, 0.44f), (-3200, LavaWayArt.LOW, 0.54f),
        (-2200, LavaWayArt.LOW, 0.48f), (-4070, LavaWayArt.LOW, 0.5f), (-4890, LavaWayArt.LOW, 0.5f), (-4870, -700, 0.4f), (-4895, LavaWayArt.HIGH, 0.5f),
        (-7405, LavaWayArt.LAST, 0.5f),
    ];

    /// <summary>
    /// Puts the lamps before the scene, so the scene lies over them.
    /// </summary>
    public static void Draw(Document book, Symbol map)
    {
        // The index goes into the name and also sets the delay in drawLamp, so the order of LAMPS
        // is the order in which they light up, not their order from left to right.
        for (var i = 0; i < LAMPS.Length; i++)
            map.Put(drawLamp(book, i), "champ_LightUp_" + i).At(LAMPS[i].X, LAMPS[i].Y + 2).Scale(LAMPS[i].Size);
        map.Put(drawScene(book), "anim_BigShroom").At(LavaWayArt.LANTERN_X, LavaWayArt.LANTERN_Y);
    }

    /// <summary>
    /// One sleeping picture, shared by the lamps and the first frame of the scene.
    /// </summary>
    static Symbol asleep(Document book) =>
        book.Once("LAMP_ASLEEP", lamp => InsideArt.Shroom(book).Play(lamp, "1 asleep"));

    /// <summary>
    /// A loop of 120 frames. The key at 121 lies past its end and has the pose of frame 1, so the
    /// wave returns to calm without a jump.
    /// </summary>
    static Symbol awake(Document book) => book.Once("LAMP_AWAKE", lamp =>
        InsideArt.Shroom(book).Play(lamp, "1 calm 40 wavea 60 calm 121 calm"), 120);

    /// <summary>A light under its hat.</summary>
    static Sketch shine(float size) => new Sketch { Detail = 0.5f }.Fill(Outline.Ellipse(size, size * 0.8f), Alpha(InsideArt.Light, 0.14f))
        .Fill(Outline.Ellipse(size * 0.62f, size * 0.5f), Alpha(InsideArt.Light, 0.2f));

    /// <summary>Its last frame is lit, and comes a little later for each.</summary>
    static Symbol drawLamp(Document book, int which)
    {
        // Lamp 0 is lit at frame 2 and lamp 9 at 128. Started together, they light up one after
        // another, 14 frames apart. The 2 leaves frame 1 dark for lamp 0 too.
        var lit = 2 + which * STEP;
        var lamp = book.Symbol("LAMP" + which, lit + 12);
        lamp.Put(asleep(book)).Until(lit - 1);
        // Put before the waking mushroom, so the light lies behind it. Both start at the frame
        // after the sleeper goes.
        lamp.Put(book.Once("LAMP_SHINE", light => light.Put(shine(250)))).From(lit).At(0, -150).Scale(0.2f).To(lit + 5, Ease.EaseOutQuad).Scale(1.2f)
            .To(lit + 12).Scale(1);
        lamp.Put(awake(book)).From(lit).Scale(1.1f, 0.86f).To(lit + 5, Ease.EaseOutQuad).Scale(0.94f, 1.1f).To(lit + 12).Scale(1);
        // It waits asleep at frame 1 until it is told to play, and then stays lit on its last
        // frame.
        return lamp.Stop(1, lit + 12);
    }

    /// <summary>For a moment somebody is there.</summary>
    public static void DrawFlash(Document book)
    {
        var flash = book.Symbol(FX_SMALL_SHROOM, 24);
        // The whole mushroom in the one colour of the light, fading from the first frame to
        // nothing at the last.
        flash.Put(book.Once("LAMP_GHOST", ghost => InsideArt.Shroom(book).Rest(ghost, "1 blinks", InsideArt.Light))).To(24, Ease.EaseInQuad).Alpha(0);
    }

    /// <summary>
    /// Layers the scene from back to front. The night must come after the lantern, the mushroom and
    /// the surprise, or it would not cover them.
    /// </summary>
    static Symbol drawScene(Document book)
    {
        var scene = book.Symbol("LANTERN", FRAMES);
        // One figure serves twice: it acts in the light, and drawNight takes its shadow from it.
        var shroom = InsideArt.Shroom(book);
        // The sleeper is there for frame 1 only. Its shadow follows from WAKES and the acting
        // figure from LIGHT, with the same place and scale, so they line up.
        scene.Put(asleep(book)).Until(1).At(SHROOM_X, SHROOM_Y).Scale(SHROOM);
        drawLantern(book, scene);
        // Pairs of frame and pose, counted in frames of the scene. From LEAVES on it waves,
        // changing pose each 14 frames until 961.
        scene.Act(shroom, LIGHT, FRAMES, $"{LIGHT} oh {LIGHT + 40} oh {LIGHT + 70} glad {ABOARD} calm {LEAVES} wavea {LEAVES + 14} waveb {LEAVES + 28} wavea "
                + $"{LEAVES + 42} waveb {LEAVES + 56} wavea {FRAMES} calm")
            .At(SHROOM_X, SHROOM_Y).Scale(SHROOM);
        drawSurprise(book, scene);
        drawNight(book, scene, shroom);
        // A place without a picture: only its position and scale matter. It widens from 1.5 to 7
        // as the dark falls, keeps that until LIGHT and then opens to 16.
        scene.Put(book.Place(), "darkHoleFollow").At(0, 0).Scale(1.5f).To(DARK).Scale(7).Hold(LIGHT).To(LIGHT + 90).Scale(16);
        // The view leaps within a single frame at LIGHT, together with the lamp, then moves left
        // and closer as the letter goes.
        scene.Put(book.Place(), "camFollowMc").At(-60, 50).Scale(1.05f).To(DARK + 20).At(-60, -90).Scale(0.7f)
            // it stands still as long as it is dark
            .Hold(LIGHT - 1).To(LIGHT, Ease.Linear).At(0, -170).Scale(0.66f).To(LIGHT + 60).Scale(0.72f).Hold(LIGHT + 76)
            .To(LEAVES + 10).At(-330, 10).Scale(1.34f).To(FRAMES).At(-380, 30).Scale(1.3f);
        return scene.Stop(FRAMES);
    }

    /// <summary>It hangs over the drum, on a cord out of nowhere.</summary>
    static void drawLantern(Document book, Symbol scene)
    {
        var cone = new Sketch { Detail = 0.5f }.Fill(Outline.Polygon(-34, 0, 34, 0, 250, 560, -250, 560), Alpha(InsideArt.Light, 0.16f))
            .Fill(Outline.Polygon(-24, 0, 24, 0, 150, 560, -150, 560), Alpha(InsideArt.Light, 0.16f));
        // Stays to the end, while the glare below is only passing. Both are put before the lamp
        // and the figures, so these stand out against the light.
        scene.Put(cone).From(LIGHT).At(LAMP_X, LAMP_Y + 34);
        // for a moment there is nothing but light
        var glare = new Sketch { Detail = 0.5f }.Fill(Outline.Polygon(-60, 0, 60, 0, 470, 700, -470, 700), InsideArt.Light);
        // Full for 56 frames, which hides the background while the four hang in the air, and gone
        // after 100.
        scene.Put(glare).During(LIGHT, LIGHT + 100).At(LAMP_X - 40, LAMP_Y - 130).Hold(LIGHT + 56).To(LIGHT + 100).Alpha(0);
        // Dark and lit lamp change places between two frames. The swing then dies down from 8
        // degrees to 0 at LIGHT + 120, two frames before ABOARD.
        scene.Put(lamp(book, false)).Until(LIGHT - 1).At(LAMP_X, LAMP_Y);
        scene.Put(lamp(book, true)).From(LIGHT).At(LAMP_X, LAMP_Y).Turn(-8).To(LIGHT + 30).Turn(7).To(LIGHT + 60).Turn(-4).To(LIGHT + 90).Turn(2)
            .To(LIGHT + 120).Turn(0);
    }

    /// <summary>
    /// Two pictures, with isLit in the name to keep them apart. The dark cord in drawNight repeats
    /// the measures of the shade and the pull, so change them in both places or the lamp will shift
    /// when the light comes.
    /// </summary>
    static Symbol lamp(Document book, bool isLit) => book.Once("LANTERN_LAMP" + isLit, lamp =>
    {
        var shade = Outline.Polygon(-14, -30, 14, -30, 46, 22, -46, 22).Soft(6);
        // Ends at -20, 10 below the top of the shade, which is drawn over it and hides the joint.
        lamp.Put(new Sketch(Outline.Bar(-2.5f, -700, 5, 680), land.Accent));
        lamp.Put(new Sketch(Outline.Circle(20).At(0, 24), isLit ? Cream : land.Tone(2)).Card(shade, isLit ? InsideArt.Light : land.Tone(0.6f),
            land.Tone(2), 5));
        // what one pulls
        lamp.Put(new Sketch(Outline.Bar(27, 22, 3, 92), land.Accent).Fill(Outline.Circle(8).At(28.5f, 118), land.Accent));
    });

    /// <summary>Nothing but what one sees in the dark: eyes, and a shadow a little less black.</summary>
    static void drawNight(Document book, Symbol scene, Figure shroom)
    {
        // A square of 100, stretched to 2400 by 1600. It starts at frame 2, so the first frame is
        // seen without it.
        var night = book.Once("LANTERN_NIGHT", dark => dark.Put(new Sketch(Outline.Square(100), NIGHT)));
        scene.Put(night).During(2, LIGHT - 1).Scale(24, 16).Alpha(0).To(DARK).Alpha(1);
        // A frame and a pose by turns, with marks such as the ! fixed to the pose. The shadow
        // method reads each second word as a number, so a missing space would break it. The text
        // from Acting.Round is followed at once by the next frame, so it has to end with a space
        // itself.
        var moves = $"{WAKES} asleep {WAKES + 60} blinks {WAKES + 90} asleep {WAKES + 110} blinks {TAPS - 40} calm {TAPS - 12} feelsa {TAPS} feelsb! "
            + Acting.Round(TAPS + 24, CLICK - 60, 20, "feelsa", "feelsb") + $"{CLICK - 44} finds {CLICK - 12} finds {CLICK} pulls! {CLICK + 30} puzzled "
            + $"{CLICK + 110} puzzled {CLICK + 150} finds {LIGHT - 14} finds {LIGHT - 1} pulls";
        scene.Put(shadow(book, scene, shroom, WAKES, LIGHT - 1, moves)).During(WAKES, LIGHT - 1).At(SHROOM_X, SHROOM_Y).Scale(SHROOM)
            .Alpha(0).To(WAKES + 40).Alpha(0.99f);
        // Half-closed eyes at x -20 and 20, where the mushroom has its own. The shadow is a single
        // flat colour, so they have to be laid over it.
        var sleepy = book.Once("LANTERN_SLEEPY", face =>
        {
            foreach (var x in new[] { -20, 20 })
                face.Put(new Sketch(Cuts.Out($"{x - 12} -94, {x + 12} -94, {x + 12} -80 {x - 12} -80 {x - 12} -94"), Cream)
                    .Fill(Outline.Circle(4.5f).At(x + 4, -90), NIGHT));
        });
        // They show from WAKES + 62 to 84 and again from 114, in step with the blinks of the
        // shadow at 60 and 110. The turns at TAPS and CLICK follow its feeling and pulling.
        scene.Put(sleepy).During(WAKES + 56, LIGHT - 1).At(SHROOM_X, SHROOM_Y).Scale(SHROOM).Alpha(0).To(WAKES + 62).Alpha(0.9f)
            .Hold(WAKES + 84).To(WAKES + 90).Alpha(0).Hold(WAKES + 108).To(WAKES + 114).Alpha(0.9f)
            .To(TAPS).Turn(4).Hold(CLICK - 8).To(CLICK, Ease.EaseInQuad).Turn(7).To(CLICK + 24).Turn(0).Hold(CLICK + 110).To(CLICK + 150).Turn(4);
        var cord = book.Once("LANTERN_CORD", lamp => lamp.Put(new Sketch(Outline.Bar(-2, -700, 4, 680), SHADE)
            .Fill(Outline.Polygon(-14, -30, 14, -30, 46, 22, -46, 22).Soft(6), SHADE).Fill(Outline.Bar(27, 22, 3, 92), land.Tone(1))
            .Fill(Outline.Circle(8).At(28.5f, 118), land.Accent)));
        var hangs = scene.Put(cord).During(WAKES, LIGHT - 1).At(LAMP_X, LAMP_Y).Alpha(0).To(WAKES + 40).Alpha(0.99f);
        // Each swing has six keys, 22 frames apart, changing sides and shrinking to nothing: for
        // TAPS they are -14, 11.2, -8.4, 5.6, -2.8 and 0. The last of these falls on 470 and the
        // first after CLICK on 526, so the two swings do not cross.
        foreach (var (frame, swing) in new[] { (TAPS, 14f), (CLICK, 6) })
            for (var i = 0; i < 6; i++) hangs.To(frame + 12 + i * 22).Turn(swing * (i % 2 == 0 ? -1 : 1) * (1 - i / 5f));
        drawFifth(book, scene);
        // Stands at 1.5 times the x in FOUR, the same as the pieces in drawSurprise, so the light
        // finds each owner where its eyes were.
        for (var i = 0; i < 4; i++)
            scene.Put(eyes(book, i + 1)).During(10, LIGHT - 1).At(FOUR[i].X * 1.5f, FOUR[i].Y - 4).Alpha(0).To(DARK).Alpha(1);
    }

    /// <summary>
    /// Turns a movement told in frames of the scene into one flat-coloured clip that counts from 1.
    /// With from 190 and to 757, frame 190 becomes 1 and 757 becomes 568, the length of the clip.
    /// The clip is named after the scene, so a second shadow in the same scene would need another
    /// name.
    /// </summary>
    static Symbol shadow(Document book, Symbol scene, Figure figure, int from, int to, string movement)
    {
        var words = movement.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < words.Length; i += 2) words[i] = $"{int.Parse(words[i]) - from + 1}";
        return figure.Rest(book.Symbol(scene.Id + "_SHADOW", to - from + 1), string.Join(' ', words), SHADE);
    }

    /// <summary>A pair of holes in the shape of its owner. They look about, each in its own time, and then all up.</summary>
    static Symbol eyes(Document book, int player)
    {
        const int frames = LIGHT;
        var pair = book.Symbol("LANTERN_EYES" + player, frames).Stop(frames);
        // The white has the outline and colour of its player, hence one for each. The pupil is the
        // same for the four and is shared.
        var ball = book.Once($"LANTERN_EYE{player}", eye => eye.Put(new Sketch(Outline.Player(player, 15), Player[player])));
        var pupil = book.Once("LANTERN_PUPIL", eye => eye.Put(new Sketch(Outline.Circle(6.5f), NIGHT)));
        foreach (var side in new[] { -1, 1 })
        {
            float x = side * 15;
            // First blinks fall on 89, 118, 147 and 176 for players 1 to 4, then again after 230
            // frames. An eye shuts in 4 frames and opens in 5.
            var white = pair.Put(ball).At(x, 0);
            // on each second beat one of them blinks
            for (var frame = 60 + player * 29; frame < frames - 60; frame += 230)
                white.Hold(frame).To(frame + 4, Ease.Linear).Scale(1, 0.08f).To(frame + 9, Ease.Linear).Scale(1);
            white.Hold(CLICK + 40 + player * 6).To(CLICK + 50 + player * 6, Ease.EaseOutQuad).Scale(1.3f);
            // Put after the white, so it lies on it. Each look is an offset from x, takes 8 frames
            // and comes 5 frames later for each further player: the first ends at 55 for player 1
            // and at 70 for player 4. Rows must stay in rising order and more than 8 frames apart.
            var looks = pair.Put(pupil).At(x, 0);
            foreach (var (frame, lookX, lookY) in new[]
            {
                (50, 6f, 0f), (100, -6, 0), (150, 6, 2), (WAKES + 60, -7, -3), (TAPS - 30, -7, -4), (TAPS + 10, 4, -6), (CLICK - 20, 2, -7), (CLICK + 20, 0, 2),
                // something is behind them
                (CLICK + 50, 0, -7), (CLICK + 130, 4, 5), (CLICK + 190, -3, -7),
            })
                looks.Hold(frame + player * 5 - 8).To(frame + player * 5, Ease.EaseOutQuad).At(x + lookX, lookY);
        }
        return pair;
    }

    /// <summary>Nobody has counted to five yet.</summary>
    static void drawFifth(Document book, Symbol scene)
    {
        var face = book.Once("LANTERN_FIFTH", grin =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                // The side mirrors the points, so one list draws both eyes.
                var eye = Outline.Polygon(side * 22, -6, side * 78, -34, side * 80, 6, side * 50, 18, side * 24, 12).Soft(7);
                grin.Put(new Sketch(eye, Cream).Fill(Outline.Circle(9).At(side * 48, 0), NIGHT));
            }
            grin.Put(new Sketch(Cuts.Out("-66 50, 0 66 0 66 66 50, 50 104 -50 104 -66 50"), Cream));
        });
        scene.Put(face).During(CLICK + 14, LIGHT - 1).At(0, -150).Scale(1, 0)
            .To(CLICK + 24, Ease.EaseOutQuad).Scale(1)
            .Hold(CLICK + 90).To(CLICK + 94, Ease.Linear).Scale(1, 0.06f).To(CLICK + 99, Ease.Linear).Scale(1)
            .Hold(LIGHT - 40).To(LIGHT - 1).Scale(1.16f);
    }

    /// <summary>Light, and everybody in the air. Then three climb into a pocket, and the letter goes ahead: it has seen where the way lies.</summary>
    static void drawSurprise(Document book, Symbol scene)
    {
        // Turns a height of the map into one of the scene: 78 above LOW, counted from the lantern.
        const float boo = 1.06f, y = -136, walks = LavaWayArt.LOW - LavaWayArt.LANTERN_Y - 78;
        // The players named here are those who climb in below. Until ABOARD its poses are the
        // empty ones, and the change falls among the frames 874, 880 and 886, when the three
        // vanish.
        var letter = FriendArt.Letter(book, 2, 3, 4);
        // Starts large, shrinks to its usual size once the fright is over, hops off the drum and
        // runs left. It ends at FRAMES - 1, as the hero does, so the last frame is without both.
        scene.Act(letter, LIGHT, FRAMES - 1, $"{LIGHT} emptywhee {LIGHT + 8} emptyhappy {LIGHT + 70} emptyhappy {ABOARD - 14} emptykind {ABOARD} happy! "
                + Acting.Round(LEAVES, FRAMES - 2, 6, "runl", "runr") + $"{FRAMES - 1} runl")
            .At(0, y).Scale(boo).To(LIGHT + 6, Ease.EaseOutQuad).Scale(boo * 1.12f).To(LIGHT + 16).Scale(boo)
            .Hold(LIGHT + 70).To(LIGHT + 96).At(0, -86).Scale(LetterArt.SIZE)
            .Hold(LEAVES - 10).To(LEAVES + 2, Ease.EaseOutQuad).At(-70, -190).To(LEAVES + 16, Ease.EaseInQuad).At(-150, walks)
            .To(FRAMES - 1, Ease.Linear).At(-1300, walks);
        for (var i = 0; i < 4; i++)
        {
            var (x, floor, farX, farY) = FOUR[i];
            // The turn comes from farX, so each one leans the way it flies: -330 gives -33
            // degrees, 340 gives 34. They land 3 frames apart, player 1 in the middle, the others
            // a little wider than in FOUR.
            var piece = scene.Put(book.Player(i + 1, 20)).During(LIGHT, i == 0 ? FRAMES - 1 : ABOARD - 12 + i * 6).At(x * 1.5f, floor)
                .To(LIGHT + 12, Ease.EaseOutQuad).At(farX * 0.86f, farY).Turn(farX * 0.1f)
                // they hang there for as long as a fright lasts
                .To(LIGHT + 46, Ease.Linear).At(farX * 0.9f, farY - 16).Turn(farX * 0.13f)
                .To(LIGHT + 66 + i * 3, Ease.EaseInQuad).At(i == 0 ? 0 : x * 1.3f, i == 0 ? -1 : floor).Turn(0);
            // Player 1 stays on the drum. Player 2 leaps at 846, is highest at 860 and drops to
            // -130 at 874, where it disappears over the letter; the next two follow 6 frames
            // apart.
            if (i > 0) piece.Hold(ABOARD - 40 + i * 6).To(ABOARD - 26 + i * 6, Ease.EaseOutQuad).At(x, -200).To(ABOARD - 12 + i * 6, Ease.EaseInQuad)
                .At(x * 0.5f, -130);
        }
    }
}
