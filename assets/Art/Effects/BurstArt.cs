/*
 * Draws a blast, a cannon and the four edges of the view, each with a method of its own that adds
 * symbols to the document it is given. Each lays out its clip by frame numbers, so warning,
 * movement and hit have to be shifted together. The cannon has no hit shape here, and the border
 * has one for each blade.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What bursts and shoots, and the blades around the view.</summary>
static class BurstArt
{
    /// <summary>A blast: arrows point out between two dashed rings. It hurts nobody, what flies out of it does.</summary>
    public static void DrawBubble(Document book)
    {
        // Rings and arrows end on the frame before the strike. Their last swell starts ten frames
        // before it, so the fixed frames 12 and 30 below need a strike of 40 or later.
        var strike = AttackFrames.BUBBLE.strike;
        var bubble = book.Symbol(FX_BUBBLE_ANIM, 160);
        bubble.Put(new Sketch().Warning(Outline.Ring(46, 22))).Until(strike - 1).Scale(0).To(12, Ease.EaseOutQuad).Scale(1)
            .Hold(strike - 10).To(strike - 1, Ease.EaseInQuad).Scale(1.25f);
        for (var i = 0; i < 8; i++)
        {
            // SinCos gives the sine first, hence y before x. The angle is the same as Turn(i *
            // 45), so each arrow points away from the middle: number 2 turns by 90 and moves
            // straight down.
            var (y, x) = MathF.SinCos(i * MathF.PI / 4);
            bubble.Put(new Sketch(Outline.Polygon(-5, -7, 8, 0, -5, 7), Cutline)).Until(strike - 1).Turn(i * 45).At(x * 12, y * 12).Scale(0)
                .To(30, Ease.EaseOutQuad).At(x * 34, y * 34).Scale(1)
                .Hold(strike - 10).To(strike - 1, Ease.EaseInQuad).At(x * 44, y * 44);
        }
        HeroEffects.Burst(bubble, 8, new Sketch(Outline.Polygon(-8, -4, 9, 0, -8, 4), Rest), 24, 70, strike, bubble.Frames, 40, 22);
    }

    /// <summary>A machine, no blade: it is as dark as one, and only what it fires hurts.</summary>
    public static void DrawCannon(Document book)
    {
        const int rises = 30, recoil = 16;
        var plinth = book.Symbol("CANNON_BASE", 2).Stop(1);
        plinth.Put(new Sketch().Fill(Outline.Regular(8, 80), Ink).Fill(Outline.Regular(8, 68), Mist).Fill(Outline.Circle(34), Ink)).Until(1);
        plinth.Put(new Sketch().Fill(Outline.Star(8, 84, 66), Ink).Fill(Outline.Star(8, 70, 54), Mist).Fill(Outline.Regular(4, 34), Ink)).From(2);

        // Frame 1 is the barrel driven back by 70, and the last frame is its place of rest.
        var barrel = book.Symbol("CANNON_BARREL", recoil).Stop(1);
        barrel.Put(new Sketch()
                .Fill(Cuts.Out("0 -26, 150 -34, 170 -50, 216 -50, 216 50, 170 50, 150 34, 0 26"), Ink)
                .Fill(Cuts.Out("8 -18, 150 -25, 174 -41, 207 -41, 207 41, 174 41, 150 25, 8 18"), Mist)
                .Fill(Outline.Bar(186, -41, 8, 82), Ink)
                .Fill(Outline.Bar(30, -5, 110, 10), Ink))
            .At(-70, 0).To(recoil, Ease.EaseOutQuad).At(0, 0);

        var cannon = book.Symbol(FX_CANNON_INTRO_ANIM, rises);
        cannon.Put(barrel, "canonMc").Scale(0).To(rises, Ease.EaseOutQuad).Scale(1);
        cannon.Put(plinth, "baseMc").Scale(0).Turn(-180).To(rises - 8, Ease.EaseOutQuad).Scale(1.06f).Turn(0).To(rises).Scale(1);
    }

    /// <summary>Four clips that code plays forwards and back. They are marked before the blades come.</summary>
    public static void DrawBorder(Document book)
    {
        const int frames = 46, strike = 40;
        const float reach = 40;
        var border = book.Symbol(ENEMY_BORDER_HARDCORE);
        // Each place is the middle of an edge of a 1280 by 720 view, and each turn points the
        // blade's own downward direction into the view.
        foreach (var (name, length, x, y, turn) in new[]
        {
            ("UP", 1280f, 640f, 0f, 0f), ("RIGHT", 720f, 1280f, 360f, 90f), ("DOWN", 1280f, 640f, 720f, 180f), ("LEFT", 720f, 0f, 360f, 270f),
        })
        {
            var blade = book.Symbol("HARDCORE_" + name, frames);
            var count = (int)length / 40;
            blade.Put(new Sketch().Warning(Outline.Bar(-length / 2, 0, length, reach))).During(2, strike - 1).Alpha(0).To(10).Alpha(1);
            var teeth = $"{length / 2} {reach * 0.4f}, {-length / 2} {reach * 0.4f} ^{count} {reach * 0.7f}";
            blade.Put(new Sketch().Strike(Cuts.Out($"{-length / 2} -20, {length / 2} -20, {teeth}"), 5))
                .From(strike - 4).At(0, -reach).To(strike).At(0, 0);
            // The box reaches from 0 to 32 of the 40 that are marked, and only counts from the
            // frame on which the blade has arrived.
            blade.HitBox(length, reach * 0.8f).From(strike).At(0, reach * 0.4f);
            border.Put(blade).At(x, y).Turn(turn);
        }
    }
}
