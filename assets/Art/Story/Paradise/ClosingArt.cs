/*
 * Builds the closing film on one timeline with two places: a dark hall around 0, where the
 * dividers and the letter dance, and the isle around X, where the feast is held again. Draw sets
 * the labels, then adds hall, land, feast and camera. The hall is gone one frame before PARADISE,
 * where the land appears and the camera jumps across. The feast is a symbol with its own frame
 * count, and the camera adds PARADISE to those frames, so both must start together. Parts put in
 * later lie over earlier ones.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The end: somebody takes the dividers by two of their legs, and they find out that they can close. Then the isle opens once more, the table is one place
/// longer, and the press sits on its drum like a hen.
/// </summary>
static class ClosingArt
{
    /// <summary>
    /// Film frames in rising order. The feast's 1900 frames after PARADISE end at 2600, and the
    /// film goes on for 60 more.
    /// </summary>
    const int OPENS = 130, SHAKES = 430, WHIRLS = 466, SILENCE = 640, PARADISE = 700, FRAMES = 2660;
    static readonly int[] RAYS = [486, 522, 558, 594];
    /// <summary>Where the isle lies, and how long its scene is.</summary>
    const float X = 4000;
    /// <summary>
    /// Counted within the feast, not the film: SITS, 1560, is the film's frame 2260, where the
    /// label "gazoo" stands.
    /// </summary>
    const int FEAST = 1900, BACK = 880, MEASURES = 1080, SITS = 1560;
    const float STEP = 44, FLOOR = 210, SEATED = 206;

    static readonly Land dark = Land.Cavern;

    public static void Draw(Document book)
    {
        var film = book.Symbol(MAP_PARADISE_ENTRY_END, FRAMES);
        film.Label("open", OPENS).Label("shake", SHAKES).Label("spiral", WHIRLS).Label("waterDestroy", SILENCE).Label("musicEnd", SILENCE + 4)
            .Label("paradise", PARADISE).Label("gazoo", PARADISE + SITS);
        for (var i = 0; i < RAYS.Length; i++) film.Label("rayon" + (i + 1), RAYS[i]);
        drawDance(book, film);
        drawLand(book, film);
        film.Put(drawFeast(book), "anim_OpenParadise").At(X, 0);
        film.Put(LakeArt.Reach(book, 2800), "waterContainer").At(-1400, FLOOR + 200).Alpha(0);
        drawView(film);
        film.Stop(FRAMES);
    }

    // one lamp, two dancers

    static void drawDance(Document book, Symbol film)
    {
        // One frame before the isle shows, so the two never overlap.
        const int last = PARADISE - 1;
        // 3400 by 2000, and put in first: it would cover whatever came before it.
        film.Put(new Sketch(Outline.Square(100), dark.Tone(3.4f))).Scale(34, 20).Until(last);
        film.Put(new Sketch(Outline.Polygon(-60, -800, 60, -800, 520, 230, -520, 230), dark.Tone(2.5f))).Until(last);
        film.Put(new Sketch(Outline.Circle(300), dark.Tone(1.9f)).Fill(Outline.Circle(200), dark.Tone(1.2f))).At(0, -40).Until(last);
        // code lets the door turn in it
        film.Put(book.Place(), "warpZone").At(0, -30).Scale(0).Alpha(0.3f).Hold(WHIRLS).To(SILENCE, Ease.EaseInQuad).Scale(2.6f).Turn(200).Hold(last).Scale(0);
        // The tip lies on the origin, so Turn swings the ray about the lamp. Each cue opens two,
        // 180 degrees apart, from no height at all.
        var ray = book.Once("CLOSING_RAY", light => light.Put(new Sketch(Outline.Polygon(0, 0, 1500, -130, 1500, 130), Cream)));
        for (var i = 0; i < RAYS.Length; i++)
            for (var k = 0; k < 2; k++)
                film.Put(ray).At(0, -30).Turn(i * 47 + k * 180 + 20).During(RAYS[i], last).Scale(1, 0).Alpha(0.5f)
                    .To(RAYS[i] + 10, Ease.EaseOutQuad).Scale(1, 1.2f)
                    .To(SILENCE, Ease.Linear).Turn(i * 47 + k * 180 + 70).Scale(1, 1.8f).Alpha(0.8f);
        new Plane(film, dark, 2.2f).Isle(0, FLOOR, 1060, 20, false, 0.1f).Until(last);
        drawDividers(book, film, last);
        for (var i = 0; i < 4; i++)
        {
            // Two on each side: -420, -346, 350 and 424.
            float x = i < 2 ? -420 + i * 74 : 350 + (i - 2) * 74;
            var piece = film.Put(book.Player(i + 1, 22)).At(x, FLOOR - 8).Until(last);
            // A hop every 36 frames, the beat of the dancers' poses too, with each player 9 frames
            // behind the last. The latest begins at 399 and lands at 419, well before the jump
            // into the hug at 440.
            for (var beat = 12 + i * 9; beat < SHAKES - 30; beat += 36) piece.Hold(beat).To(beat + 9, Ease.EaseOutQuad).At(x, FLOOR - 54)
                .To(beat + 20, Ease.EaseInQuad).At(x, FLOOR - 8);
            // into the hug
            piece.Hold(SHAKES + 10).To(SHAKES + 34, Ease.EaseOutQuad).At(x * 0.5f, -150).Turn(200)
                .To(SHAKES + 56, Ease.EaseInQuad).At(-66 + i * 44, 40).Turn(360);
        }
        // Fully cream from SILENCE on, so the cut to the isle happens behind it.
        film.Put(new Sketch(Outline.Square(100), Cream)).Scale(34, 20).During(SILENCE - 40, last).Alpha(0).To(SILENCE, Ease.EaseInQuad).Alpha(1);
    }

    static void drawDividers(Document book, Symbol film, int last)
    {
        const float size = 0.4f;
        var spider = SpiderArt.Build(book, true);
        var tall = film.Act(spider, 1, last,
                $"1 shy 60 shy {OPENS - 20} shy {OPENS} dancea~ " + Acting.Round(OPENS + 36, SHAKES - 40, 36, "danceb", "dancea")
                + $"{SHAKES - 10} danceb {SHAKES} hugs! {last} hugs")
            .Scale(size).At(170, -70).Hold(OPENS);
        var letter = film.Act(FriendArt.Letter(book), 1, last,
                $"1 emptykind 50 emptykind {OPENS - 30} emptyhappy~ " + Acting.Round(OPENS, SHAKES - 40, 36, "emptyhappy", "emptykind")
                + $"{SHAKES - 8} emptyhappy {SHAKES} emptyfloats! {last} emptyfloats")
            .Scale(0.78f).At(-210, FLOOR - 126).To(80).At(-150, FLOOR - 126).Hold(OPENS);
        // round and round, each time faster
        var (frame, side) = (OPENS, 1);
        // The two change sides at 204, 268, 322, 366 and 400: each turn is 10 frames shorter, but
        // never under 34. The limit leaves the last frames before SHAKES free, in which both rush
        // to the middle.
        for (var turn = 74; frame + turn < SHAKES - 20; turn = Math.Max(34, turn - 10), side = -side)
        {
            frame += turn;
            tall.To(frame).At(-180 * side, -76);
            letter.To(frame).At(160 * side, FLOOR - 126).Turn(6 * side);
        }
        // Both reach the middle at SHAKES, then drift up and lean opposite ways until SILENCE.
        tall.To(SHAKES, Ease.EaseInQuad).At(0, -90).Hold(WHIRLS).To(SILENCE).At(0, -110).Turn(12);
        letter.To(SHAKES, Ease.EaseInQuad).At(0, FLOOR - 150).Turn(0).Hold(WHIRLS).To(SILENCE).At(0, FLOOR - 190).Turn(-8);
    }

    // next year

    static void drawLand(Document book, Symbol film)
    {
        var land = ParadiseArt.Land;
        var sky = new Plane(film, land, 0.45f);
        sky.Cloud(X + 300, -220, 420, 1).From(PARADISE);
        sky.Cloud(X + 2100, -330, 520, 2).From(PARADISE);
        sky.Tier(X + 700, 20, 170, 420, 160).From(PARADISE);
        // Held at no size from the film's start, then full size at once at PARADISE. The index
        // goes into the name, as in FX_PARADISE_MOUNTAIN_FOREST_01_0.
        foreach (var (i, (name, x, y)) in new[] { ("FOREST_01", 120f, 196f), ("FOREST_02", 2360, 200), ("FOREST_04", 2800, 210) }.Index())
            film.Put(book.Place(), $"FX_PARADISE_MOUNTAIN_{name}_{i}").At(X + x, y).Scale(0).Hold(PARADISE).Scale(1);
        foreach (var (depth, y, wave) in new[] { (0.7f, 150f, 17f), (1.1f, 236, 26) }) waters(film, depth, y, wave, PARADISE);
    }

    static void waters(Symbol film, float depth, float y, float wave, int from)
    {
        // Three stretches of sea, 1500 apart, drift slowly right until the film ends; a wave of 17
        // moves 136.
        foreach (var x in new[] { -700f, 800, 2300 })
            new Plane(film, ParadiseArt.Land, depth).Sea(y, wave).At(X + x, y).From(from).To(film.Frames, Ease.Linear).At(X + x + wave * 8, y);
    }

    static Symbol drawFeast(Document book)
    {
        var scene = book.Symbol("CLOSING_FEAST", FEAST);
        // it ends on the right head
        FeastArt.Lay(scene, true)!.Hold(SITS - 44).To(SITS - 8, Ease.EaseOutQuad).At(FeastArt.BIG_X + 10, -150).Turn(180)
            .To(SITS + 14, Ease.EaseInQuad).At(FeastArt.BIG_X - 30, 100).Turn(350).Scale(0.6f);
        // The same frames as in FeastArt.DrawOpening, 8 after the tree is pushed there at 238. Lay
        // draws that push here as well, so a change there must be made here too.
        scene.Put(FeastArt.DrawSun(book), "animSunWakeUpTree").At(FeastArt.SUN_X, FeastArt.SUN_Y).Scale(0).Hold(246).To(258, Ease.EaseOutQuad).Scale(1.1f)
            .To(268).Scale(1);
        // the horn knows them by now
        for (var i = 0; i < 4; i++)
        {
            // Seats at 960, 1180, 1520 and 1550. The last flight lands at 990, long before the
            // hopping starts at 1120.
            var (up, seat) = (BACK + i * 6, i == 0 ? 960f : i == 1 ? 1180 : 1460 + i * 30);
            scene.Put(book.Player(i + 1, 24)).From(up).At(810, 0).Scale(0.5f).To(up + 8, Ease.EaseOutQuad).Scale(1).At(860 + i * 16, -160)
                .To(up + 50, Ease.EaseOutQuad).At((810 + seat) / 2, -420)
                .Turn(540).To(up + 92, Ease.EaseInQuad).At(seat, 232).Turn(1080).HopsTo(1120 + i * 9, 1840, seat, 232, 36, 26);
        }
        scene.Act(FriendArt.Letter(book), BACK + 30, FEAST,
                $"{BACK + 30} emptywhee {BACK + 120} emptywhee {BACK + 130} emptyoh! 1060 emptyhappy "
                + Acting.Round(1080, SITS - 20, 36, "emptyhappy", "emptykind")
                + $"{SITS} emptyhappy! " + Acting.Round(SITS + 40, FEAST - 10, 36, "emptykind", "emptyhappy") + $"{FEAST} emptyhappy")
            .At(820, 0).Scale(0.2f).To(BACK + 40, Ease.EaseOutQuad).Scale(0.44f).At(870, -200).To(BACK + 80).At(960, -470).Turn(200)
            .To(BACK + 124, Ease.EaseInQuad).At(1084, 178).Turn(360);
        drawMeasuring(book, scene);
        drawGuest(book, scene);
        scene.Put(book.Place(), "camFollowMc");
        return scene.Stop(FEAST);
    }

    /// <summary>One step a seat. There is one over.</summary>
    static void drawMeasuring(Document book, Symbol scene)
    {
        // The first seven are the drums that FeastArt.Lay sets out, the big one at 1330 among
        // them; the eighth, 1812, is new. Move a drum there and it must move here.
        float[] seats = [960, 1080, 1180, 1330, 1490, 1590, 1694, 1812];
        var last = MEASURES + (int)(seats.Length * STEP);
        // Lands at 1412, two frames before the dividers touch down on it.
        scene.Put(Trails.Drum(100, Trails.Look.Done)).At(seats[^1], 262).From(last - 40).Lands(last - 20, 700);
        var spider = scene.Act(SpiderArt.Build(book, true), 1000, FEAST,
                "1000 shy 1040 shy " + Acting.Round(1060, last, (int)STEP / 2, "stepsa", "stepsb") + $"{last + 4} rear! {last + 40} laugh~ "
                + Acting.Round(last + 60, FEAST - 10, 36, "danceb", "dancea") + $"{FEAST} dancea")
            .Scale(0.24f).At(780, -520).To(1050, Ease.EaseInQuad).At(850, 90);
        // Drawn 100 wide, so the gap between two seats divided by 100 is its scale: from 1180 to
        // 1330 it is 1.5.
        var arc = book.Once("CLOSING_ARC", line => line.Put(new Sketch().Add(new VectorShape(new VectorPath().MoveTo(-50, 0).QuadTo(0, -70, 50, 0))
        {
            Stroke = Cream, StrokeWidth = 5, StrokeInside = false, DashOn = 12, DashOff = 8,
        })));
        for (var i = 0; i < seats.Length; i++)
        {
            var frame = MEASURES + (int)(i * STEP);
            spider.Hold(frame).To(frame + 14, Ease.EaseOutQuad).At(seats[i] - 40, 50).To(frame + 26, Ease.EaseInQuad).At(seats[i], 88);
            // The first seat has none before it. The arcs come one by one but fade together, from
            // 1462 to 1492.
            if (i > 0)
                scene.Put(arc).At((seats[i] + seats[i - 1]) / 2, SEATED - 30).Scale((seats[i] - seats[i - 1]) / 100, 1).From(frame + 14).Alpha(0)
                    .To(frame + 26).Alpha(1)
                    .Hold(last + 30).To(last + 60).Alpha(0);
        }
    }

    /// <summary>It comes late, is asked to sit down, and keeps the drum warm.</summary>
    static void drawGuest(Document book, Symbol scene)
    {
        const float high = FeastArt.BIG_X;
        // Arrives by 1400, waits, and makes one leap of 60 frames onto the big drum at SITS. The
        // crown, thrown in drawFeast, comes down there 14 frames later, so both depend on SITS.
        scene.Act(GuestArt.Small(book), 1300, FEAST,
                $"1300 smart 1400 smart 1420 bow~ 1450 bow 1470 hears! 1500 hears {SITS - 16} glad {SITS} asleep! {SITS + 30} wakes {SITS + 60} glad! "
                + $"{SITS + 100} proud~ {SITS + 180} proud "
                + $"{SITS + 220} asleep {FEAST} asleep")
            .Scale(0.6f).At(2300, 330).HopsTo(1304, 1400, 1560, 330, 24, 50).Hold(1500).HopsTo(1500, SITS, high, 160, SITS - 1500, 240);
        var heat = book.Symbol("CLOSING_HEAT", 60);
        heat.Put(new Sketch().Line(new VectorPath().MoveTo(0, 0).CubicTo(16, -14, -16, -28, 0, -44), Gold, 6, false)).Alpha(0).To(20).Alpha(1).At(0, -12)
            .To(60).At(0, -46).Alpha(0);
        // Started 13 frames apart, so the wisps of the 60 frame loop never rise in step.
        foreach (var (i, x) in new[] { -150f, -118, 118, 150 }.Index()) scene.Put(heat).At(high + x, 190).From(SITS + 90 + i * 13);
    }

    static void drawView(Symbol film)
    {
        var view = film.Put(film.Document.Place(), "camFollowMc").At(0, 0).Scale(1).To(OPENS).At(0, 10).Scale(0.86f).Hold(SHAKES - 20)
            .To(SHAKES).At(0, 20).Scale(0.72f)
            .Hold(WHIRLS).To(SILENCE).At(0, 0).Scale(1.1f);
        // A jump, not a pan: the view stays in the hall until PARADISE and is on the isle in that
        // same frame.
        view.Hold(PARADISE).At(X + 1300, 190).Scale(1.3f);
        // Feast frames, to which PARADISE is added; the last, 1960, is the film's end at 2660. Two
        // rows with the same view make a pause. They must keep rising, so MEASURES has to stay
        // between 1030 and 1420, and SITS between 1490 and 1730.
        foreach (var (frame, x, y, size) in new[]
        {
            (30, 1300f, 190f, 1.3f), (105, 1560, 90, 1.1f), (208, 1800, 60, 0.86f), (268, 1800, 60, 0.86f), (348, 1300, 130, 0.95f), (536, 1300, 130, 0.95f),
            (616, 1860, -40, 0.72f), (770, 1860, -40, 0.72f), (834, 1370, -10, 1.22f), (1030, 1300, 20, 1.16f), (MEASURES, 1120, 130, 0.8f),
                (1420, 1560, 130, 0.84f),
            (1490, 1500, 150, 0.9f), (SITS, FeastArt.BIG_X + 20, 110, 0.8f), (SITS + 110, FeastArt.BIG_X, 130, 0.56f),
                (SITS + 230, FeastArt.BIG_X, 130, 0.56f), (1960, 1400, -40, 1.3f),
        })
            view.To(PARADISE + frame).At(X + x, y).Scale(size);
    }
}
