/*
 * Builds one symbol that holds a squeeze and, after it, a breakdown. Up to OPEN two toothed
 * rollers draw back, bite, turn and part; then the frame falls, and the rollers are exchanged for
 * dead ones that roll away to either side. The parts run on separate tracks of keys, held together
 * only by the shared frame constants, and the symbol has stops on its first and its last frame.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Two rollers with teeth, one above the belt and one below. Whatever passes between them has no further than a finger's width.</summary>
static class SqueezerArt
{
    /// <summary>They are shut on this frame, and open again on the last but one of a squeeze. After it they only break.</summary>
    public const int SHUT = 30, OPENS = 55, OPEN = 78, FRAMES = 190;
    /// <summary>
    /// MEET is less than RADIUS so that the teeth mesh: shut, the centres lie at -99.68 and 99.68,
    /// and two radii of 104 overlap by 8.64.
    /// </summary>
    const float RADIUS = 104, HIGH = -330, LOW = 136, MEET = RADIUS * 0.92f;

    static Sketch roller(uint face, uint inner, uint rim) => new Sketch().Fill(Outline.Star(16, RADIUS, RADIUS * 0.8f), face)
        .Line(Outline.Star(16, RADIUS, RADIUS * 0.8f), rim, 5)
        .Fill(Outline.Circle(RADIUS * 0.56f), inner).Fill(Outline.Bar(-RADIUS * 0.56f, -7, RADIUS * 1.12f, 14), face)
        .Fill(Outline.Bar(-7, -RADIUS * 0.56f, 14, RADIUS * 1.12f), face)
        .Fill(Outline.Circle(RADIUS * 0.2f), rim);

    public static Symbol Draw(Document book)
    {
        var land = ClawHallArt.Land;
        var scene = book.Symbol("SQUEEZER", FRAMES);
        // its frame stands behind everybody
        foreach (var side in new[] { -1, 1 })
            scene.Put(new Sketch(Outline.Bar(-15, -470, 30, 700), land.Tone(3.4f)).Fill(Outline.Bar(-15, -470, 9, 700), land.Tone(2.4f))).At(side * 134, 0)
                .Hold(OPEN + 8).To(OPEN + 60, Ease.EaseInQuad).Turn(side * 74).At(side * 300, 190);
        scene.Put(new Sketch(Outline.Bar(-176, -500, 352, 54).Soft(12), land.Tone(3)).Fill(Outline.Bar(-160, -462, 320, 10), land.Tone(4)))
            .Hold(OPEN + 4).To(OPEN + 46, Ease.EaseInQuad).At(-60, 480).Turn(-17);

        foreach (var isUpper in new[] { true, false })
        {
            var home = isUpper ? HIGH : LOW;
            var way = isUpper ? 1 : -1;
            var shut = isUpper ? -MEET - 4 : MEET + 4;
            var arm = new Sketch(Outline.Bar(-11, -240, 22, 240), land.Tone(2)).Fill(Outline.Bar(-11, -240, 7, 240), land.Top);
            // The arm repeats the upper roller's heights and frames, so that the two stay joined.
            // Change both together.
            if (isUpper) scene.Put(arm).Until(OPEN + 6).At(0, home).To(18).At(0, home - 26).To(SHUT, Ease.EaseInQuad).At(0, shut).Hold(OPENS).To(OPEN)
                .At(0, home);
            // way makes the rollers turn against each other. They end on a whole turn, 360, so the
            // dead roller, which takes over on frame 85 at 0, shows no jump in its angle.
            var alive = scene.Put(roller(Strike, Body, Rim)).Until(OPEN + 6).At(0, home).To(18).At(0, home - way * 26).Turn(-20 * way)
                .To(SHUT, Ease.EaseInQuad).At(0, shut).Turn(90 * way)
                .To(OPENS, Ease.Linear).Turn(270 * way).To(OPEN).At(0, home).Turn(360 * way);
            alive.Hold(OPEN + 1).To(OPEN + 3, Ease.Linear).By(9, 0).To(OPEN + 6, Ease.Linear).By(-14, 0);
            // over: it rolls away and lies down
            scene.Put(roller(Rest, GuestArt.EDGE, GuestArt.ROSE)).From(OPEN + 7).At(0, home).Turn(0)
                .To(OPEN + 34 + (isUpper ? 0 : 10), Ease.EaseInQuad).At(way * 150, 16).Turn(way * 140)
                .To(OPEN + 52, Ease.EaseOutQuad).At(way * 230, -40).Turn(way * 200)
                .To(OPEN + 74, Ease.EaseInQuad).At(way * 300, 26).Turn(way * 260).To(OPEN + 100, Ease.EaseOutQuad).At(way * 330, 26).Turn(way * 290);
        }
        // 84 to 123, both counted, are the 40 frames the shards are given.
        scene.Put(book.Once("SQUEEZER_BREAKS", puff => puff.Shards(420, Rest), 40)).At(0, -60).During(OPEN + 6, OPEN + 45);
        scene.Put(book.Once("CLAW_SMOKE", puff => puff.Smoke(260, land.Top), Puffs.FRAMES)).At(0, -20).During(OPEN + 6, OPEN + 5 + Puffs.FRAMES);
        return scene.Stop(1, FRAMES);
    }
}
