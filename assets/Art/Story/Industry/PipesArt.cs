/*
 * Draws the pipes into the map it is given, and the fall through them as a symbol of 492 frames.
 * Draw puts the slide, the winding pipe, the fall and the upright pipe in that order, and what
 * comes later lies in front. TUBE both shapes the pipe and leads the bulge along it, so a moved
 * corner changes the two together. The letter is one piece before the pipe and another after it,
 * with the bulge in between.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Clank, clank: the letter falls through every pipe there is, a note for each, and out of the picture. The four come after it.</summary>
static class PipesArt
{
    const int RATTLES = 85, PLATE = 160, CLANK = 250, OUT = 435, BOUNCES = 455, FRAMES = 492;
    /// <summary>
    /// These are places on the map. The fall is put at y FLOOR, so inside drawFall the heights
    /// appear as PLATE_Y - FLOOR and FUNNEL_Y - FLOOR; without that they would be off by FLOOR.
    /// </summary>
    const float PLATE_X = 190, PLATE_Y = -36, FUNNEL_X = 520, FUNNEL_Y = 40, FLOOR = FloodArt.FLOOR;
    /// <summary>Round every corner, and back to where one could have gone at once. Counts from the funnel.</summary>
    static readonly float[] TUBE = [0, 0, 0, 112, 210, 112, 210, -250, 400, -250, 400, 172, -236, 172];
    static readonly Land land = WorksArt.Land;

    public static void Draw(Document book, Symbol map)
    {
        // the slide
        var slide = new Plane(map, land, 2.2f);
        slide.Put(slide.Blank().Fill(Outline.Polygon(-120, -14, 268, 40, 268, 58, -120, 6), land.Accent)
            .Fill(Outline.Polygon(-120, 6, 268, 58, 268, 70, -120, 20), land.Edge)
            .Fill(Outline.Bar(-100, -300, 12, 300), slide.Face).Fill(Outline.Bar(70, -300, 12, 324), slide.Face), PLATE_X, PLATE_Y);
        map.Put(book.Place(), "anim_PlantConvoyerMc").At(PLATE_X, PLATE_Y);
        map.Put(SortingArt.Shaking(book, "PIPES_RIGHT", pipe =>
        {
            var steel = new Plane(pipe, land, 2.4f);
            steel.Pipe(92, TUBE);
            steel.Put(funnel(steel), 0, 0);
        }), "anim_TuyauShake_Right").At(FUNNEL_X, FUNNEL_Y);
        map.Put(drawFall(book), "anim_FriendIntro").At(0, FLOOR);
        // It comes after the fall and so covers the letter until that hangs out of the mouth. Its
        // end at y -230 is written again as mouth in drawFall, and both have to agree.
        map.Put(SortingArt.Shaking(book, "PIPES_TOP", pipe => new Plane(pipe, land, 2.4f).Pipe(128, 0, -1200, 0, 0)), "anim_TuyauShake_Top").At(PLATE_X, -230);

        // Its numbers count from the slide: the funnel is 520 - 190 = 330 to the right and 40 + 36
        // = 76 down, so the last key at (330, 80) is just inside it.
        var flower = book.Symbol(FX_INDUSTRY_ENTRY_PLANT3, 66);
        flower.Put(WorksArt.Flower(book, false)).At(0, -190).To(14, Ease.EaseInQuad).At(0, -46).Turn(60).To(18, Ease.EaseOutQuad).Scale(1.2f, 0.8f).At(16, -38)
            .To(26).Scale(1).At(60, -34).Turn(140).To(52, Ease.EaseInQuad).At(306, 4).Turn(420).To(66, Ease.EaseInQuad).At(330, 80).Scale(0.7f);
    }

    static Sketch funnel(Plane steel) => steel.Blank().Fill(Outline.Polygon(-84, -46, 84, -46, 50, 12, -50, 12), steel.Lit)
        .Fill(Outline.Polygon(20, -46, 84, -46, 50, 12, 12, 12), steel.Fold);

    static Symbol drawFall(Document book)
    {
        var scene = book.Symbol("PIPES_FALL", FRAMES);
        const float high = 82;
        // its legs are the first that one sees of it
        const int stuck = 36;
        const float mouth = -230 - FLOOR;
        var letter = FriendArt.Letter(book);
        var falls = scene.Act(letter, stuck, CLANK,
                $"{stuck} parcel 150 scared {PLATE} asleep! {PLATE + 14} asleep {PLATE + 24} scared~ 210 leaps 232 scared {CLANK} parcel")
            .Scale(0.44f).At(PLATE_X, mouth - 150).To(stuck + 8, Ease.EaseInQuad).At(PLATE_X, mouth - 12);
        // The step has to be odd. Then kick is even and odd by turns, and the letter turns 7 one
        // way and 7 the other: 48, 55, 62. Meanwhile it slips down, from 2 units at 48 to nearly
        // 14 at 118.
        for (var kick = stuck + 12; kick < 120; kick += 7)
            falls.To(kick, Ease.Linear).At(PLATE_X, mouth - 12 + (kick - stuck) / 6f).Turn(kick % 2 == 0 ? 7 : -7);
        falls.To(124, Ease.Linear).Turn(0).To(PLATE, Ease.EaseInQuad).At(PLATE_X, PLATE_Y - FLOOR - 66).Turn(8)
            .To(PLATE + 5, Ease.EaseOutQuad).Scale(0.5f, 0.34f).To(PLATE + 14).Scale(0.44f).Hold(PLATE + 18)
            // one cannot stand there
            .To(222, Ease.EaseInQuad).At(FUNNEL_X - 60, FUNNEL_Y - FLOOR - 90).Turn(16)
            .To(234, Ease.EaseOutQuad).At(FUNNEL_X, FUNNEL_Y - FLOOR - 130).Turn(60).To(CLANK, Ease.EaseInQuad).At(FUNNEL_X, FUNNEL_Y - FLOOR + 30)
            .Scale(0.3f, 0.4f).Turn(90);
        // first only a flower, and it knows the way
        scene.Put(WorksArt.Flower(book, false)).During(4, 100).At(PLATE_X, mouth - 60).To(30, Ease.EaseInQuad).At(PLATE_X, PLATE_Y - FLOOR - 40).Turn(60)
            .To(38, Ease.EaseOutQuad).At(PLATE_X + 20, PLATE_Y - FLOOR - 64).To(48, Ease.EaseInQuad).At(PLATE_X + 50, PLATE_Y - FLOOR - 36).Turn(130)
            .To(78, Ease.EaseInQuad).At(FUNNEL_X - 20, FUNNEL_Y - FLOOR - 40).Turn(420).To(100, Ease.EaseInQuad).At(FUNNEL_X, FUNNEL_Y - FLOOR + 20)
            .Scale(0.7f);
        // A second funnel, since the one on the pipe lies behind the whole fall. Put after the
        // letter and the flower, it hides them as they drop in, and it goes on the letter's last
        // frame.
        scene.Put(funnel(new Plane(scene, land, 2.4f))).At(FUNNEL_X, FUNNEL_Y - FLOOR).Until(CLANK);
        // whoever is in there passes a window now and then
        var bulge = book.Once("PIPES_BULGE", swells => swells.Put(new Sketch(Outline.Box(124, 118).Pillow(40), land.Tone(2.4f))
            .Fill(Outline.Circle(42), land.Tone(1.2f)).Fill(Outline.Circle(34), 0xFFF4B988).Fill(Outline.Circle(8).At(-13, -4), Ink)
            .Fill(Outline.Circle(8).At(13, -4), Ink)
            .Fill(Outline.Ellipse(7, 9).At(0, 16), Ink)));
        var piece = scene.Put(bulge).During(CLANK + 4, OUT + 2).At(FUNNEL_X, FUNNEL_Y - FLOOR + 50).Scale(0.9f);
        var length = 0f;
        // Adding both differences gives the true length only because the stretches run straight
        // across or straight down; a slanted one would count as too long. Here the sum is 1932.
        for (var i = 2; i < TUBE.Length; i += 2) length += MathF.Abs(TUBE[i] - TUBE[i - 2]) + MathF.Abs(TUBE[i + 1] - TUBE[i - 1]);
        var gone = 0f;
        for (var i = 2; i < TUBE.Length; i += 2)
        {
            gone += MathF.Abs(TUBE[i] - TUBE[i - 2]) + MathF.Abs(TUBE[i + 1] - TUBE[i - 1]);
            // Time is shared out by distance, so the bulge keeps an even pace from 254 to OUT. The
            // first corner is 112 of 1932 along, which is 10 of 181 frames, so 264. At the end
            // gone equals length, and the frame is 435.
            var frame = CLANK + 4 + (int)((OUT - CLANK - 4) * gone / length);
            piece.To(frame, Ease.EaseInOutSine).At(FUNNEL_X + TUBE[i], FUNNEL_Y - FLOOR + TUBE[i + 1]).Turn(i % 4 == 0 ? 10 : -10)
                .Scale(i % 4 == 0 ? 1.04f : 0.9f);
            if (i < TUBE.Length - 2) scene.Put(Triangles.Sound(book)).At(FUNNEL_X + TUBE[i], FUNNEL_Y - FLOOR + TUBE[i + 1]).During(frame, frame + 39);
        }
        float mouthX = FUNNEL_X + TUBE[^2] - 40, mouthY = FUNNEL_Y - FLOOR + TUBE[^1];
        // It starts 4 frames before OUT, while the bulge is still there, and at the scale with
        // which the letter went into the funnel.
        scene.Act(letter, OUT - 4, FRAMES - 1, $"{OUT - 4} parcel {OUT + 8} leaps~ {BOUNCES} asleep! {BOUNCES + 8} runl 470 runr 478 runl {FRAMES - 1} runr")
            .Scale(0.3f, 0.4f)
            .At(mouthX, mouthY).To(OUT + 6, Ease.EaseOutQuad).At(mouthX - 90, mouthY - 60).Scale(LetterArt.SIZE).Turn(-140)
            .To(BOUNCES, Ease.EaseInQuad).At(0, -high + 8).Turn(-360).To(468, Ease.EaseOutQuad).At(-240, -high - 150).Turn(-400)
            .To(480, Ease.EaseInQuad).At(-430, -high).Turn(-360).To(FRAMES - 1, Ease.EaseOutQuad).At(-900, -high - 120).Turn(-420);
        for (var i = 0; i < 4; i++)
        {
            int from = OUT + 10 + i * 7, lands = from + 19;
            // The first stays until FRAMES - 1. The others go 18 frames after they land, but no
            // later than that: the second lands at 471 and ends at 489, the fourth is cut short at
            // 491.
            scene.Put(book.Player(i + 1, 20)).During(from, i == 0 ? FRAMES - 1 : Math.Min(FRAMES - 1, lands + 18)).At(mouthX, mouthY)
                .To(from + 8, Ease.EaseOutQuad).At(mouthX - 120, mouthY - 50 - i * 8).Turn(-200).To(lands, Ease.EaseInQuad).At(i * 26, -4).Turn(-360)
                .To(lands + 3, Ease.EaseOutQuad).Scale(1.2f, 0.76f).To(lands + 10).Scale(1).To(lands + 18).At(0, 0);
        }
        var dust = book.Once("WORKS_DUST", puff => puff.Smoke(100, land.Top), Puffs.FRAMES);
        foreach (var (frame, x, y) in new[] { (PLATE, PLATE_X, PLATE_Y - FLOOR), (OUT, mouthX - 30, mouthY), (BOUNCES, 0, -4) })
            scene.Put(dust).At(x, y).During(frame, frame + Puffs.FRAMES - 1).Scale(1.2f);
        scene.Put(book.Place(), "camFollowMc").At(250, -240).Scale(0.9f).To(50).At(260, -330).Scale(0.8f).Hold(RATTLES).To(PLATE).At(260, -320).Scale(0.76f)
            .To(CLANK + 20).At(420, -230).Scale(0.96f).Hold(OUT - 40).To(BOUNCES).At(40, -130).Scale(0.8f).To(FRAMES - 2).At(0, -20).Scale(1);
        return scene.Stop(FRAMES);
    }
}
