/*
 * Draws what surrounds the press, and the signs shown before and after the fight. Draw makes the
 * jaws, saws, arms, background, slime and the sentence; DrawWords is a second entry for the
 * pictures that speak, the ammunition, the dying light and the boss bar. Teeth, saws and blades
 * all come from part, which gives them a warning, then a solid body, then an empty last frame.
 * Their callers add the hit boxes for just the frames of the solid body. The row of four players
 * is spaced by at, BETWEEN and SIZE, which the words and the sentence share.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What the press has grown around itself: jaws at every edge, arms of blades, and saws that hold the corners it has stolen.</summary>
static class PressRingArt
{
    /// <summary>Code sends a part to the frame before the last, and to the last when it is gone.</summary>
    const int FRAMES = 136, AWAKE = 60;

    /// <summary>
    /// No drawing here uses a symbol that another one makes, so their order is free.
    /// </summary>
    public static void Draw(Document book)
    {
        drawJaws(book);
        drawSaws(book);
        drawArms(book);
        drawGlow(book);
        drawSlime(book);
        drawSentence(book);
    }

    /// <summary>Marked for cutting, then there; nothing of it is left on the last frame.</summary>
    static Symbol part(Document book, string name, VectorPath outline, VectorPath shade, float slide, int awake = AWAKE, int frames = FRAMES)
    {
        var part = book.Symbol(name, frames);
        // With awake 60 the warning stands on frames 2 to 59 and has faded in by 12. Frame 1 stays
        // empty, so a part that has not been started shows nothing.
        part.Put(new Sketch().Warning(outline)).During(2, awake - 1).Alpha(0).To(12).Alpha(1);
        // The body starts off by slide, shoots past its place by a fifth of that, and settles:
        // with 30 it is at 30 on frame 60, at -6 on 65 and at 0 on 74. A slide of 0 keeps it
        // still. The shade may be drawn larger than the part, as Within cuts it to the outline.
        part.Put(new Sketch().Strike(outline, 6).Add(new VectorShape(shade) { Fill = Body, Within = outline })).During(awake, frames - 1)
            .At(0, slide).To(awake + 5, Ease.EaseOutQuad).At(0, -slide * 0.2f).To(awake + 14).At(0, 0);
        return part;
    }

    /// <summary>A tooth points up; the edge of the view is its gum.</summary>
    static void drawJaws(Document book)
    {
        // The view is 1280 by 720 around the origin, and gum sets each tooth 20 outside its edge.
        // Teeth are 200 wide, so 236 leaves small gaps above and below; at the sides the step is
        // 189 and they overlap.
        const float gum = 20, side = 236;
        var outline = Cuts.Out("-100 90, -92 10 ~0.1, 0 -110 ~0.08, 92 10 ~0.08, 100 90 ~0.1");
        var tooth = part(book, "PRESS_TOOTH", outline, Cuts.Out("0 -120, 100 0, 110 100, 20 100"), 30);
        // Four boxes stacked without a gap follow the tooth as it narrows: from 14 up to -30, then
        // to -60, -86 and -104. The drawn tip at -110 is a little beyond them. Each is named by
        // its width, so two boxes of one width would share a name.
        foreach (var (width, height, y) in new[] { (150, 44, -8), (110, 30, -45), (58, 26, -73), (22, 18, -95) })
            tooth.HitBox(width, height, "hit" + width).During(AWAKE, FRAMES - 1).At(0, y);
        var jaws = book.Symbol(BOSS_FINAL_BOSS_2_FOREGROUND_INTRO_ANIM);
        for (var i = 0; i < 6; i++)
        {
            // The tooth is drawn pointing up, so it is turned to point into the view from each
            // edge; only the lower row can stay as it is.
            jaws.Put(tooth, "upMc" + i).At((i - 2.5f) * side, -360 - gum).Turn(180);
            jaws.Put(tooth, "downMc" + i).At((i - 2.5f) * side, 360 + gum);
        }
        for (var i = 0; i < 3; i++)
        {
            jaws.Put(tooth, "rightMc" + i).At(640 + gum, (i - 1) * side * 0.8f).Turn(-90);
            jaws.Put(tooth, "leftMc" + i).At(-640 - gum, (i - 1) * side * 0.8f).Turn(90);
        }
    }

    /// <summary>The lid over a stolen corner gets smaller with every hit.</summary>
    static void drawSaws(Document book)
    {
        const int arch = 26, round = 8;
        var life = book.Symbol("PRESS_CORNER");
        life.Put(new Sketch(Outline.Circle(58), Ink).Fill(Outline.Regular(3, 46).Soft(8).At(0, 6), Gold));
        life.Put(book.Once("PRESS_LID", lid => lid.Put(new Sketch(Outline.Circle(54), Shade).Fill(Outline.Circle(20), Body))), "hpBarMc");
        var outline = Outline.Star(12, 114, 88);
        var saw = part(book, "PRESS_SAW", outline, Outline.Circle(76), 0);
        // The corner is put in for the whole length, and so is already seen during the warning.
        // Unlike the body it does not end by itself, so it is scaled to nothing on the last frame.
        saw.Put(life, "hpMc").Hold(FRAMES - 1).To(FRAMES).Scale(0);
        // The circle lies between the notches at 88 and the tips at 114, so the very tips do not
        // hit.
        saw.HitCircle(92).During(AWAKE, FRAMES - 1);

        var first = book.Symbol(BOSS_FINAL_BOSS_2_FOREGROUND_INTRO_2_ANIM);
        for (var i = 0; i < arch; i++)
        {
            // SinCos gives the sine first, hence y before x. The angles go from 198 to 342
            // degrees, over the top of the view, and dividing by arch - 1 puts a saw on both ends.
            // Neighbours are about 42 to 62 apart while a saw at half size measures 114, so they
            // close the arch.
            var (y, x) = MathF.SinCos((198 + i * 144f / (arch - 1)) * MathF.PI / 180);
            first.Put(saw, "childMc" + i).At(x * 620, 70 + y * 390).Scale(0.5f);
        }
        var second = book.Symbol(BOSS_FINAL_BOSS_2_FOREGROUND_INTRO_3_ANIM);
        for (var i = 0; i < round; i++)
        {
            // Here the division is by round itself, because 360 degrees would fall on the first
            // saw again. The steps are 45 degrees from 15, and about 50 stays free between two
            // saws.
            var (y, x) = MathF.SinCos((15 + i * 360f / round) * MathF.PI / 180);
            second.Put(saw, "childMc" + i).At(x * 250, y * 250).Scale(0.62f);
        }
    }

    /// <summary>They were meant to hold somebody.</summary>
    static void drawArms(Document book)
    {
        const int arms = 3, segments = 10, frames = 138;
        // longer ones leave no room to pass
        const float size = 0.8f;
        var outline = Cuts.Out("-30 0, 0 -20 ~0.05, 34 0 ~0.05, 0 20 ~0.05, -30 0 ~0.05");
        var blade = part(book, "PRESS_BLADE", outline, Cuts.Out("-40 0, 40 0, 40 30, -40 30"), 0, AWAKE, frames);
        // The blades have 138 frames of their own, not FRAMES, and their boxes must end with that
        // count, as the body in part does.
        blade.HitBox(40, 20).During(AWAKE, frames - 1);
        var arm = book.Symbol("PRESS_ARM");
        // Blades are 64 long and 27 apart, so they overlap like scales. With the scale of 0.8 an
        // arm runs from 120 to about 366, just past the upper and lower edge of the view.
        for (var i = 0; i < segments; i++) arm.Put(blade, "part" + i).At(180 + i * 27, 0);
        var all = book.Symbol(BOSS_FINAL_BOSS_2_TURN_INTRO_ANIM);
        for (var i = 0; i < arms; i++) all.Put(arm, "arm" + i).Turn(i * 360f / arms).Scale(size);
    }

    /// <summary>Nothing here hurts, so nothing is crimson: the tower's own night, a little lighter.</summary>
    static void drawGlow(Document book)
    {
        const int comes = 60;
        var night = Land.Tower;
        var rays = new Sketch { Detail = 0.5f };
        // Twelve wedges, 30 degrees apart and about 10 wide, leave twice as much dark between
        // them.
        for (var i = 0; i < 12; i++) rays.Fill(Outline.Polygon(0, 0, 1000, -90, 1000, 90).At(0, 0, i * 30), Alpha(night.Layer2, 0.35f));
        book.Symbol(BOSS_FINAL_BOSS_2_BACKGROUND_LINES_ANIM).Put(rays);
        var glow = book.Symbol(BOSS_FINAL_BOSS_2_BACKGROUND_ANIM, comes);
        // The box is larger than the view on each side, by 60 and by 40, so its edge stays out of
        // sight.
        glow.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Box(1400, 800), night.Ground).Fill(Outline.Circle(520), night.Layer1)).Alpha(0).To(comes).Alpha(1);
    }

    static void drawSlime(Document book)
    {
        const int falls = 61, frames = 200;
        // Both drops have the same shape and timing and differ in colour only. They grow down from
        // no height until frame 61 and then stay.
        foreach (var (row, colour) in new[] { (FX_BOSS_FINAL_BOSS_2_DROP1_ANIM, Mist), (FX_BOSS_FINAL_BOSS_2_DROP2_ANIM, Rest) })
            book.Symbol(row, frames).Put(new Sketch(Cuts.Drop(80, 4, 22), colour)).Scale(0.7f, 0).To(falls, Ease.EaseInQuad).Scale(1);
    }

    const float BETWEEN = 170, SIZE = 62;

    /// <summary>What the press says of the four, in pictures: cut out, and crossed out. They answer.</summary>
    public static void DrawWords(Document book)
    {
        const int stays = 120, dance = 110;
        var over = book.Symbol(FX_ITS_OVER_TXT, stays);
        for (var player = 1; player <= 4; player++)
            over.Put(new Sketch().Line(Outline.Player(player, SIZE), Rest, 6)).At(at(player), 0).Scale(0)
                .Hold(player * 5)
                .To(player * 5 + 10, Ease.EaseOutBack).Scale(1);
        // The last of the four is up at frame 30, and the stroke runs through them from 48 to 56.
        // Only its length grows.
        over.Put(new Sketch(Outline.Box(820, 16), Rest)).Turn(-7).Scale(0, 1).Hold(48).To(56, Ease.EaseInQuad).Scale(1);

        var answer = book.Symbol(FX_ITS_NOT_OVER_TXT, dance);
        for (var player = 1; player <= 4; player++)
        {
            var first = 6 * player;
            var piece = answer.Put(new Sketch().Card(Outline.Player(player, SIZE), Player[player], PlayerEdge[player], 12)).At(at(player), 0).Scale(0)
                .Hold(first).To(first + 10, Ease.EaseOutBack).Scale(1);
            // A hop takes 8 frames up and 8 down. Player 1 starts at 6 and is highest at 20, 36,
            // 52 and 68. A hop that begins below 76 has landed by 83, before the earliest leap at
            // 86, so the keys stay in order.
            for (var hop = first + 14; hop < 76; hop += 16) piece.To(hop, Ease.EaseOutQuad).At(at(player), -46).To(hop + 8, Ease.EaseInQuad).At(at(player), 0);
            piece.Hold(84 + player * 2).To(dance, Ease.EaseInQuad).At(at(player) * 1.6f, -700).Turn(180);
        }

        drawBar(book);
        // code turns it where it flies; it points up
        book.Symbol(FX_FULL_POWER_AMMO).Put(new Sketch { Detail = 2 }.Fill(Cuts.Out("0 -34, 12 8 ~0.06, 0 24, -12 8 ~0, 0 -34 ~0.06"), Gold)
            .Fill(Cuts.Out("0 -26, 5 6 ~0.06, 0 14, -5 6 ~0, 0 -26 ~0.06"), Cream));

        var light = book.Symbol(FX_FINAL_BOSS2_GLOWDYING, 240);
        // The rays come one after the other: the first opens from frame 1 to 60, the tenth from 91
        // to 186. All of them then turn on until 240, and i % 3 gives them three widths.
        for (var i = 0; i < 10; i++)
            light.Put(new Sketch { Detail = 0.25f }.Fill(Outline.Polygon(0, 0, 1500, -66 - i % 3 * 24, 1500, 66 + i % 3 * 24), Alpha(Gold, 0.55f))).Turn(i * 36)
                .Scale(0, 0.2f).Hold(1 + i * 10).To(60 + i * 14, Ease.EaseOutQuad).Scale(1).Turn(i * 36 + 50).To(240).Turn(i * 36 + 130).Scale(1.2f, 2.2f);
    }

    /// <summary>Below the view, from the left: what is left of the press, in thirds.</summary>
    static void drawBar(Document book)
    {
        const int opens = 40;
        const float length = 1238, height = 18;
        var bar = book.Symbol(UI_BOSS_BAR, opens);
        bar.Put(new Sketch(Outline.Bar(-4, -4, length + 8, height + 8), Ink)).Scale(0, 1).To(opens, Ease.EaseOutQuad).Scale(1);
        // Life and flash start at x 0, so scaling them in x moves the right end and keeps the left
        // one. The flash is there from the start with alpha 0 and stays unseen until that is
        // raised.
        bar.Put(book.Once("BOSS_BAR_LIFE", life => life.Put(new Sketch(Outline.Bar(0, 0, length, height), Strike))), "hpMc");
        bar.Put(book.Once("BOSS_BAR_FLASH", flash => flash.Put(new Sketch(Outline.Bar(0, 0, length, height), Cream))), "flashBarMc").Alpha(0);
        foreach (var third in new[] { 0.33f, 0.66f }) bar.Put(new Sketch(Outline.Bar(-3, -4, 6, height + 8), Ink)).At(third * length, 0);
    }

    /// <summary>
    /// Players count from 1 to 4 and 2.5 is their middle, which gives -255, -85, 85 and 255.
    /// </summary>
    static float at(int player) => (player - 2.5f) * BETWEEN;

    /// <summary>Cut in two, all four.</summary>
    static void drawSentence(Document book)
    {
        const int frames = 130, cut = 40;
        var sentence = book.Symbol(FX_YOU_HAVE_BEEN_ANIM, frames);
        for (var player = 1; player <= 4; player++)
            foreach (var side in new[] { -1, 1 })
            {
                // Each half is a bar on one side of x 0, cut to the player's outline. Both halves
                // move alike until the cut, so until then they look like one piece.
                var half = new Sketch().Add(new VectorShape(Outline.Bar(side < 0 ? -100 : 0, -100, 100, 200))
                {
                    Fill = Rest,
                    Within = Outline.Player(player, SIZE)
                });
                // Player 1 is there by frame 14 and falls apart from 46 to 70, player 4 by 26 and
                // from 64 to 88. From 110 on they all fade together.
                sentence.Put(half).At(at(player), 0).Scale(0).Hold(player * 4).To(player * 4 + 10, Ease.EaseOutBack).Scale(1)
                    .Hold(cut + player * 6)
                        .To(cut + player * 6 + 24, Ease.EaseOutQuad).At(at(player) + side * 22, 16).Turn(side * 16)
                        .Hold(frames - 20)
                        .To(frames).Alpha(0);
            }
    }
}
