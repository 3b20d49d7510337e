/*
 * Draws the part of the song in which the stamp, turned over as a cup, drinks a triangle of ink
 * and becomes something new. Draw builds one cup and one triangle and places them in several
 * clips, wrapping the cup through drinks wherever it is needed. The clips fit together by their
 * positions: the heights below are where one leaves a thing and another picks it up. The last one
 * swaps the cup for a figure from StampRollerArt. StampArt.Draw calls this, and its BEAT sets some
 * of the lengths.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The stamp in three triangles of ink. Turned over it is a cup, and drinks one of them.</summary>
static class StampInkArt
{
    /// <summary>
    /// Heights count downward, so HIGH at -236 is above the middle and LOW at 170 beneath it.
    /// </summary>
    const int SIDE = 430, HIGH = -236, MOUTH = 110, LOW = 170, LIPS = 30;

    static Figure buildCup(Document book)
    {
        var cup = new Figure(book, "STAMP_CUP", new Poses("""
            rest    lid 0.2 looky -0.9 lidr 0.1
            gulp    lid 0.6 looky -0.4 squash 0.08 y 8
            swell   lid 0.1 looky -0.9 squash -0.06 size 0.1
            full    lid 0.75 size 0.22 squash 0.08
            ready   lid 0.1 lookx 0.4 size 0.1
            """)) { RimWidth = 8, Detail = 0.8f };
        cup.Add("foot", "-30 60, 30 60, 44 120 ~-0.1, 70 150, -70 150, -44 120 ~-0.1", Body);
        cup.Add("bowl", "-168 -70, 168 -70, 100 90 ~0.1, -100 90, -168 -70 ~0.1", Strike).Shade(Outline.Bar(-200, 40, 400, 80), Body);
        cup.Add("lips", "-192 -70, -192 -92, 192 -92 ^8 26, 192 -70", Shade);
        return cup.Slot("bowl", -46, -6, 58, 84, -1, Body).Slot("bowl", 42, -6, 58, 84, 1, Body);
    }

    /// <summary>The part that turns comes first: code takes hold of it. It sprays from its corners.</summary>
    static Symbol buildTriangle(Document book)
    {
        var blade = book.Symbol("INK_BLADE");
        // its corners point where the small ones fly: down, and a third of a turn on
        blade.Put(new Sketch().Strike(Outline.Regular(3, 96, 90), 7).Fill(Outline.Regular(3, 60, 90), Body));
        // The hit circle sits in the middle of the part that turns, so it covers the same place at
        // any angle.
        blade.HitCircle(52);
        var eye = new Figure(book, "INK_EYE", new Poses("rest lid 0.2 tilt 10")) { RimWidth = 0 };
        eye.Add("ball", Outline.Circle(34), Body).Soft();
        eye.Eye("ball", 0, 0, 26, -1, Shade);
        // Blade and eye lie side by side in here and not one inside the other, so turning bladeMc
        // leaves the eye upright.
        var triangle = book.Symbol("INK_TRIANGLE");
        triangle.Put(blade, "bladeMc");
        triangle.Put(eye.Play(book.Symbol("INK_LOOKS"), "1 rest"));
        return triangle;
    }

    public static void Draw(Document book)
    {
        var cup = buildCup(book);
        var triangle = buildTriangle(book);
        book.Symbol(BOSS_NEWGAME_TRIANGLE_ANIM).Put(new Sketch().Strike(Outline.Regular(3, 20, 90), 3, false));
        book.Get(BOSS_NEWGAME_TRIANGLE_ANIM.id!).HitCircle(10);

        // its lips are where code looks for its mouth
        Symbol drinks(string name, int frames, string movement, bool isCalm = false)
        {
            // The face goes into a symbol of its own, so its poses run apart from the path that
            // the outer clip gives the head. Face and hit box are both set off from LIPS and move
            // together if it changes.
            var head = book.Symbol(name);
            head.Put(cup.Play(book.Symbol(name + "_LOOKS", frames), movement, isCalm)).At(0, LIPS + 84).Scale(0.72f);
            head.HitBox(190, 90).At(0, LIPS + 70);
            return head;
        }
        // Two gulps, 27 frames or one beat apart, and rest again at 55, so the 54 frames can
        // repeat for as long as a longer clip lasts.
        const string gulps = "1 rest 14 gulp 27 rest 41 gulp 55 rest";
        var drinking = drinks("CUP_DRINKS", 54, gulps);

        const int end = 530, apart = 51, gone = 220, taken = 343, thrown = 424;
        // the white clears, and they come in from the edges
        var divided = book.Symbol(BOSS_NEWGAME_PART3_TRIANGLE_DIVIDED_ANIM, end);
        // The outer two come in from 800 to SIDE by frame 51, drift up and down, and from 220 sink
        // to where the cup waits at 460, shrinking to nothing by the end.
        foreach (var (name, side) in new[] { ("triangle2", -1), ("triangle3", 1) })
            divided.Put(triangle, name).At(side * 800, 200).To(apart, Ease.EaseOutQuad).At(side * SIDE, 60)
                .To(108).At(side * SIDE, -120).To(164).At(side * SIDE, 120).To(gone).At(side * SIDE, 0)
                .To(260).At(side * 60, 460).Scale(0.4f).To(end).Scale(0);
        // The middle one stays up until 300, when the cup has been in place for ten frames. It
        // reaches the cup at 343, rests there until 394 and is thrown back to HIGH between 412 and
        // 424.
        divided.Put(triangle, "triangle1").At(0, -520).To(apart, Ease.EaseOutQuad).At(0, HIGH + 40).To(120).At(0, HIGH).To(200).At(0, HIGH + 40).Hold(300)
            .To(taken).At(0, LOW - 40).Hold(thrown - 30).To(thrown - 12).At(0, LOW).To(thrown).At(0, HIGH);
        divided.Put(drinking).At(0, 460).Hold(240).To(290).At(0, LOW);

        // Both versions keep triangle and cup still at the same heights for 530 frames; only the
        // calm flag handed to Play tells their heads apart.
        void drink(ModelFlashAnimation row, Symbol head)
        {
            var clip = book.Symbol(row, end);
            clip.Put(triangle, "triangle1").At(0, HIGH);
            clip.Put(head, "headMc").At(0, MOUTH);
        }
        drink(BOSS_NEWGAME_PART3_TRIANGLE_DRINK_ANIM, drinking);
        drink(BOSS_NEWGAME_PART3_TRIANGLE_DRINK_ANIM_PS, drinks("CUP_DRINKS_CALM", 54, gulps, true));

        var take = book.Symbol(BOSS_NEWGAME_PART3_TAKE_TRIANGLE_ANIM, 4 * StampArt.BEAT);
        take.Put(triangle).At(0, HIGH).To(27).At(0, LOW - 40).To(54).At(0, MOUTH + 10).Scale(0.8f).To(80).At(0, MOUTH - 40).Scale(1).To(108).At(0, HIGH);
        // The cup starts at LOW, where the divided clip leaves it, and rises to MOUTH, where the
        // drinking clips have it.
        take.Put(drinks("CUP_TAKES", 108, "1 rest 27 gulp! 80 swell~ 109 rest")).At(0, LOW).Hold(30).To(70).At(0, MOUTH);

        var swallow = book.Symbol(BOSS_NEWGAME_PART3_TRIANGLE_TRANSFORM1_ANIM, 8 * StampArt.BEAT);
        swallow.Put(triangle).At(0, HIGH).To(20).At(0, MOUTH - 40).To(40).At(0, MOUTH + 40).Scale(0);
        // It begins at MOUTH and ends at -90 in the pose full, which is exactly how the next clip
        // takes it up.
        swallow.Put(drinks("CUP_SWALLOWS", 216, "1 rest 27 gulp! 54 swell 81 gulp 108 swell 135 full 162 swell 189 full 216 full")).At(0, MOUTH)
            .Hold(60).To(200).At(0, -90);

        const int changed = 225, last = 300;
        var transform = book.Symbol(BOSS_NEWGAME_PART3_TRIANGLE_TRANSFORM2_ANIM, last);
        transform.Put(drinks("CUP_CHANGES", changed, "1 full 60 swell 110 full 150 swell 180 full 200 swell 224 full")).Until(changed - 1)
            .At(0, -90).To(changed - 1).At(0, -130).Scale(1.3f);
        // The figure's clip is as long as the outer one and holds breath until 225, the frame on
        // which it replaces the cup, so its waking is timed to be seen.
        var whole = StampRollerArt.Build(book, "ROLLER_NEW").Play(
            book.Symbol("ROLLER_WAKES", last), "1 breath 225 breath 240 rest~ 280 breath 295 strike! 300 rest");
        whole.HitCircle(100);
        transform.Put(whole).From(changed).Scale(0.78f);
    }
}
