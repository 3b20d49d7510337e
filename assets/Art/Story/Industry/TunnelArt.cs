/*
 * Builds three pieces of the tunnel story: the still wall and quay, the intro film and the throw
 * further on. Draw makes one long scene of two pictures: drawDark fills it up to frame 345, far to
 * the left at INSIDE, and drawSide fills it from there on around the mouth. The camera piece jumps
 * from one to the other at SIDE. The two share the frame constants, so moving one moves poses,
 * friends, lines and camera together. DrawMouth and Draw both start from EntryArt.TUNNEL_X, which
 * keeps the film's boat in line with the drawn hole. DrawThrow stands alone with its own two
 * constants.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A dark pipe with a light at its end. The boat shoots out, in again, out, and lands beside the water first. Further on the pipe is too narrow for a hat:
/// it throws everybody up, and stays.
/// </summary>
static class TunnelArt
{
    /// <summary>
    /// Frames of the intro in story order, and they must stay ascending with room between them, as
    /// keys are set at offsets. SPLASH - 12 is 521 and has to come after LANDS at 513; BACK - 18 is
    /// 440 and has to come after OUT + 20 at 423.
    /// </summary>
    const int NEAR = 306, SIDE = 346, OUT = 403, BACK = 458, AGAIN = 490, CATCHES = 501, LANDS = 513, SPLASH = 533, FRAMES = 552;
    const int THROWS = 232, THROW_FRAMES = 330;
    /// <summary>
    /// SITS lifts the boat's own origin above the ground it stands on: on the quay it lies at QUAY
    /// + SITS + 4, which is 6 - 54 + 4 = -44.
    /// </summary>
    const float SIZE = 0.6f, SITS = -54, HOLE_Y = -130, INSIDE = -2600, QUAY = 6, SPLASH_X = 607;
    static readonly Land land = WorksArt.Land;

    /// <summary>The wall with the mouth of the pipe, and the quay beside the water.</summary>
    public static void DrawMouth(Symbol back)
    {
        const float x = EntryArt.TUNNEL_X;
        back.Wall(x - 1400, -2200, 1330, 3600, 3.7f);
        back.Flat(x - 70, -2200, 24, 3600, land.Tone(2.9f));
        back.Put(WorksArt.Hole(120)).At(x - 40, HOLE_Y);
        back.Deck(x + 330, QUAY, 300, 800, 3.3f);
        new Plane(back, land, 2.9f).Lamp(x + 480, -450, 150, 100, 300);
    }

    public static void Draw(Document book, Symbol map)
    {
        var scene = book.Symbol("TUNNEL", FRAMES);
        drawDark(book, scene);
        drawSide(book, scene);
        // The camera waits until SIDE - 1 and has a new place at SIDE, so it jumps within one
        // frame instead of gliding over the 2500 units between. It starts again at (-40, HOLE_Y),
        // the middle of the hole that DrawMouth puts there, so the cut goes from black to black.
        scene.Put(book.Place(), "camFollowMc").At(INSIDE, -60).Scale(0.9f).To(NEAR).At(INSIDE + 40, -70).Scale(0.72f).Hold(SIDE - 1)
            // out of the black of one picture into that of the next
            .Hold(SIDE).At(-40, HOLE_Y).Scale(0.08f).To(OUT - 8).At(240, -130).Scale(0.72f).Hold(LANDS)
            .To(FRAMES).At(SPLASH_X, 0).Scale(0.8f);
        map.Put(scene.Stop(FRAMES), "anim_IntroTunnel").At(EntryArt.TUNNEL_X, 0);
    }

    /// <summary>Everybody is a shadow before the light, and then there is only shadow.</summary>
    static void drawDark(Document book, Symbol scene)
    {
        // Ends a piece of the dark picture at frame 345, one before the camera jumps. The last one
        // set is the black cover: it fades in from 330 to 340 and lies over everything because it
        // is put last.
        void set(Piece piece) => piece.Until(SIDE - 1);
        set(scene.Flat(INSIDE - 1200, -900, 2400, 1800, WorksArt.DARK));
        // The largest circle comes first, as later pieces lie over earlier ones; in the other
        // order the 430 would hide the rest.
        foreach (var (radius, tone) in new[] { (430f, 4.5f), (330, 3.9f), (240, 3.2f) })
            set(scene.Put(new Sketch(Outline.Circle(radius), land.Tone(tone))).At(INSIDE + 60, -90));
        set(scene.Put(new Sketch(Outline.Circle(112), land.Accent)).At(INSIDE + 60, -90));
        set(scene.Flat(INSIDE - 1200, 60, 2400, 900, 0xFF0A1418));
        for (var i = 0; i < 7; i++)
        {
            var line = scene.Flat(INSIDE - 60 - i * 26 + i % 2 * 40, 76 + i * 24, 220 + i * 46, 6, land.Tone(2.2f + i * 0.3f));
            set(line);
            // Flat takes a corner but places the piece by its middle, so the swing starts from the
            // stored key. With the corner's x and y the stripe would jump by half its size.
            var (x, y) = (line.Keys[^1].X, line.Keys[^1].Y);
            for (var swing = 36; swing < SIDE; swing += 36) line.To(swing).At(x + (swing % 72 == 0 ? 0 : 24), y);
        }
        // The periods are 96, 116, 136 and 156 frames, so the drips drift apart and don't fall in
        // step.
        for (var i = 0; i < 4; i++) set(scene.Put(WorksArt.Drip(book, 560, 96 + i * 20)).At(INSIDE - 430 + i * 290, -480));

        // A loop of 96 frames whose last keys lie at 97 and repeat those of frame 1, which makes
        // the seam invisible. The eyes are put in last and without a Colour, so they stay bright
        // on the dark boat.
        var shadow = book.Symbol("TUNNEL_SHADOW", 96);
        shadow.Put(VehicleArt.Boat(book).Play(book.Symbol("TUNNEL_BOAT", 96), "1 happy 49 breath 97 happy")).Colour(WorksArt.DARK, 1);
        for (var i = 0; i < 4; i++)
            shadow.Put(book.Player(i + 1, 28)).At(-146 + i * 50, -52).Colour(WorksArt.DARK, 0.62f).To(48 - i * 4).At(-146 + i * 50, -60).To(97)
                .At(-146 + i * 50, -52);
        var eye = book.Once("TUNNEL_EYE", white => white.Put(new Sketch(Outline.Ellipse(21, 23), Cream).Fill(Outline.Circle(9).At(3, 2), Ink)));
        foreach (var x in new[] { 30f, 84 })
        {
            var piece = shadow.Put(eye).At(x, 12);
            foreach (var blink in new[] { 30, 76 }) piece.Hold(blink).To(blink + 3, Ease.Linear).Scale(1, 0.1f).To(blink + 7).Scale(1);
        }
        var boat = scene.Put(shadow).Until(SIDE - 1).At(INSIDE - 360, 40).Scale(0.4f);
        // Keys lie at 44, 88 and so on to 264, since 308 is past NEAR. At 264 way is 0.86 and the
        // scale about 0.83; the rush to scale 9 eases in from that key, not from NEAR.
        for (var wave = 44; wave <= NEAR; wave += 44)
        {
            var way = wave / (float)NEAR;
            boat.To(wave).At(INSIDE - 360 + 390 * way, 40 + 34 * way + (wave % 88 == 0 ? 0 : 9)).Scale(0.4f + 0.5f * way).Turn(wave % 88 == 0 ? -3 : 4);
        }
        // it comes, and there is no room for us
        boat.To(SIDE - 8, Ease.EaseInCubic).At(INSIDE + 160, 620).Scale(9).Turn(0);
        set(scene.Flat(INSIDE - 1200, -900, 2400, 1800, WorksArt.DARK).Alpha(0).Hold(SIDE - 16).To(SIDE - 6, Ease.Linear).Alpha(1));
    }

    static void drawSide(Document book, Symbol scene)
    {
        // who is in there?
        var look = book.Once("TUNNEL_LOOK", eyes =>
        {
            foreach (var x in new[] { -17, 17 }) eyes.Put(new Sketch(Outline.Ellipse(12, 14), Cream).Fill(Outline.Circle(6).At(3, 1), Ink)).At(x, 0);
        });
        // The eyes show in frames 464 to 488 and 372 to 401, so they are gone before the boat
        // leaves the hole at 490 and 403. Each pair opens in 5 frames and blinks once, at 12 to
        // 17.
        foreach (var (from, to) in new[] { (BACK + 6, AGAIN - 2), (SIDE + 26, OUT - 2) })
            scene.Put(look).During(from, to).At(-46, HOLE_Y).Scale(1, 0.1f).To(from + 5).Scale(1).Hold(from + 12).To(from + 14).Scale(1, 0.1f).To(from + 17)
                .Scale(1);

        // The dashed outline takes the place and SIZE the boat had at BACK - 18, (262, -176), and
        // marks the gap under the friends while the boat is away.
        var ghost = new Sketch().Add(new VectorShape(Cuts.Out("-180 -24, 176 -40, 96 100 ~0.03, -90 100 ~0.06, -180 -24 ~0.03"))
        {
            Stroke = Cream, StrokeWidth = 7, DashOn = 22, DashOff = 16,
        });
        scene.Put(ghost).During(BACK + 4, AGAIN).At(262, -176).Scale(SIZE).Alpha(0).To(BACK + 10).Alpha(0.9f).Hold(AGAIN - 4).To(AGAIN).Alpha(0);

        // One text for each trip, with frames counted in the whole scene. The boat is two pieces,
        // 403 to 460 and 490 to 533, and there is none in between.
        string[] acts = [$"{OUT} scared {OUT + 20} catch~ {BACK - 18} scared {BACK + 2} scared",
            $"{AGAIN} fling {CATCHES} catch! {LANDS} sorry! {SPLASH} scared"];
        scene.Act(VehicleArt.Boat(book), OUT, BACK + 2, acts[0]).Scale(SIZE * 0.7f).At(-60, HOLE_Y)
            .To(OUT + 20, Ease.EaseOutQuad).At(272, -170).Scale(SIZE).Turn(14).To(BACK - 18).At(262, -176).Turn(4)
            .To(BACK, Ease.EaseInCubic).At(-60, HOLE_Y).Scale(SIZE * 0.6f, SIZE * 0.5f).Turn(0);
        scene.Act(VehicleArt.Boat(book), AGAIN, SPLASH, acts[1]).Scale(SIZE * 0.7f).At(-60, HOLE_Y)
            .To(CATCHES, Ease.EaseOutQuad).At(262, -172).Scale(SIZE).Turn(-8)
            .To(LANDS, Ease.EaseInQuad).At(424, QUAY + SITS + 4).Turn(4).To(SPLASH - 12, Ease.EaseOutQuad).At(500, QUAY + SITS + 4).Turn(-4)
            .To(SPLASH, Ease.EaseInQuad).At(SPLASH_X, 30).Turn(38);

        // The friends are pieces of their own from OUT to SPLASH, not part of the boat, so they
        // can hang in the air when it slips back.
        for (var i = 0; i < 4; i++)
        {
            float x = 190 + i * 46, y = -214 - i % 2 * 8;
            // After CATCHES the friends must travel as far as the boat to stay seated. It goes
            // from x 262 to 424 and then 500, which is 162 and 238 further, the same numbers as
            // here.
            var piece = scene.Put(book.Player(i + 1, 20)).During(OUT, SPLASH).At(-60, HOLE_Y).Scale(0.7f)
                .To(OUT + 18 + i * 2, Ease.EaseOutQuad).At(x, y - 60 - i * 12).Scale(1).Turn(i % 2 == 0 ? 360 : -360)
                .To(OUT + 34 + i * 2, Ease.EaseInQuad).At(x, y)
                // nothing there, and nobody dares to move
                .Hold(BACK + 14 + i * 3).To(BACK + 17 + i * 3, Ease.Linear).At(x, y + 5).Scale(1.1f, 0.86f).To(BACK + 24 + i * 2).At(x, y).Scale(1)
                .Hold(CATCHES - 3).To(CATCHES).At(x, y + 10)
                .To(LANDS, Ease.EaseInQuad).At(x + 162, y + 126).To(SPLASH - 12, Ease.EaseOutQuad).At(x + 238, y + 128);
            piece.To(SPLASH, Ease.EaseInQuad).At(SPLASH_X - 50 + i * 34, -40 + i * 14);
        }
        var line = new Sketch(Outline.Box(130, 5).Soft(2), Cream);
        // The sign gives the way the lines fly: out, back in, out. The middle set starts at BACK -
        // 12, while the boat is on its way in.
        foreach (var (from, wide) in new[] { (OUT, 1f), (BACK - 12, -1), (AGAIN, 1) })
            for (var i = 0; i < 4; i++)
                scene.Put(line).During(from + i, from + 14 + i).At(90 + i % 2 * 60, HOLE_Y - 54 + i * 34).To(from + 14 + i, Ease.EaseOutQuad)
                    .At(90 + i % 2 * 60 + wide * 60, HOLE_Y - 54 + i * 34).Scale(0.2f, 0.6f).Alpha(0);
        LetterArt.Drops(book, scene, 0, HOLE_Y + 70, OUT, OUT + 10, 8, 110);
        LetterArt.Drops(book, scene, 0, HOLE_Y + 70, AGAIN, AGAIN + 8, 6, 90);
        // WindArt asks for the same id with the same size and colour. A different puff needs
        // another id, or the two places would share one drawing.
        var dust = book.Once("WORKS_DUST", puff => puff.Smoke(100, land.Top), Puffs.FRAMES);
        scene.Put(dust).At(430, QUAY - 4).During(LANDS, LANDS + Puffs.FRAMES - 1);
    }

    /// <summary>It looks at the pipe, at itself, at the pipe. The game throws the hero; the others follow it.</summary>
    public static void DrawThrow(Document book)
    {
        var scene = book.Symbol(FX_BOAT_THROW_PLAYER_ON_LEDGE, THROW_FRAMES);
        for (var i = 0; i < 4; i++)
        {
            float x = -44 + i * 27, y = -24;
            var flies = THROWS + i * 9;
            // The hero's piece ends at 232, where the game takes over. The others leave at 241,
            // 250 and 259 and are gone 40 frames later, the last at 299, within the 330.
            var head = scene.Put(book.Player(i + 1, 17)).At(x, 10).During(6, i == 0 ? THROWS : flies + 40).To(20 + i * 4, Ease.EaseOutQuad).At(x, y)
                .Hold(THROWS - 40).To(THROWS - 8).At(x, y + 20).Hold(flies);
            if (i > 0) head.To(flies + 18, Ease.EaseOutQuad).At(80 + i * 8, -250).Turn(300).To(flies + 40, Ease.EaseInQuad).At(150, -178).Turn(720).Scale(0.7f);
        }
        // The boat comes after the friends, so it covers their lower halves and hides them when
        // they duck. Its fling falls on THROWS, the frame in which the hero's piece ends.
        VehicleArt.Boat(book).Play(scene,
            "1 happy 24 lookup~ 56 lookup 72 rev 84 rev 92 brake! 110 brake 124 nol 136 nor 148 nol 160 sorry~ 180 sorry 194 happy 206 coil~ "
                + $"{THROWS - 5} coil {THROWS} fling! {THROWS + 30} catch 276 happy 290 sorry~ {THROW_FRAMES} sorry");
    }
}
