/*
 * Builds the timelines of a drum that carries the hero across: its stop, the waiting drum, the
 * jump through the skin and the beach that unrolls on the other side. Each public method makes one
 * symbol in the given Document and returns it, and none needs another to have run first. They
 * share the colours of the land, and three of them the drum sketch. Pieces lie in the order they
 * are put, later ones in front, so the order of the Put calls is part of the picture.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A drum that drifts by like a taxi, and the beach that rolls out to the other side once its level is won.</summary>
static class FerryArt
{
    const int LANDS = 37, FIRST = 74, SECOND = 118, JUMP_FRAMES = 140;
    const int KNOCK = 70, KNOCK2 = 120, ROLLS = 175, THERE = 235, BRIDGE_FRAMES = 300;
    const float WIDTH = 104, DECK = -8;

    static Land land => WaxSeaArt.Land;

    static Sketch drum() => Trails.Drum(WIDTH, Trails.Look.Open(land));

    /// <summary>Here one waits for it.</summary>
    public static Symbol DrawStop(Document book)
    {
        var stop = book.Symbol("FERRY_STOP", 120);
        stop.Put(new Sketch(Outline.Bar(-4, -118, 8, 122), land.Accent).Fill(Outline.Bar(-4, -118, 46, 7), land.Accent));
        stop.Put(Triangles.Small(book)).At(36, -84).Scale(0.7f).To(30).Turn(7).To(90).Turn(-7).To(120).Turn(0);
        return stop;
    }

    public static Symbol DrawDrum(Document book)
    {
        var ferry = book.Symbol("FERRY", 90);
        // it rings so that everybody knows
        ferry.Put(new Sketch(Outline.Bar(-3, -70, 6, 64), land.Tone(4))).At(-40, 0);
        ferry.Put(Triangles.Small(book)).At(-40, -84).Scale(0.62f)
            .To(8).Turn(26)
            .To(18).Turn(-22)
            .To(28).Turn(14)
            .To(38).Turn(-8)
            .To(50).Turn(0)
            .To(90).Turn(0);
        ferry.Put(drum());
        ripple(ferry);
        return ferry;
    }

    static void ripple(Symbol ferry)
    {
        var wax = new Sketch(Outline.Ellipse(72, 13), Body).Fill(Outline.Ellipse(64, 8).At(0, -2), Strike);
        // The size is back at 1 on the last frame, so the loop closes without a jump. Taking half
        // of Frames fits it to either caller: 45 of 90 for the waiting drum, 70 of 140 for the
        // jump.
        ferry.Put(wax).At(0, 36).To(ferry.Frames / 2).Scale(1.08f).To(ferry.Frames).Scale(1);
    }

    /// <summary>The hero is in the air until it lands. Two hops, and it is through the skin.</summary>
    public static Symbol DrawJump(Document book)
    {
        var scene = book.Symbol("FERRY_JUMP", JUMP_FRAMES);
        var skin = scene.Put(drum());
        var hole = scene.Put(new Sketch(Outline.Ellipse(32, 12), Ink)).From(SECOND);
        hole.To(SECOND + 14, Ease.EaseOutQuad).Scale(1.1f);
        scene.Put(book.Player(1, 20)).During(LANDS, SECOND).At(0, DECK)
            .To(LANDS + 5).Scale(1.2f, 0.76f).To(LANDS + 12).Scale(1)
            .To(LANDS + 22, Ease.EaseOutQuad).At(0, DECK - 90).Turn(90).To(FIRST, Ease.EaseInQuad).At(0, DECK).Turn(180)
            .To(FIRST + 24, Ease.EaseOutQuad).At(0, DECK - 260).Turn(360).To(SECOND, Ease.EaseInQuad).At(0, DECK + 6).Turn(540);
        // Each landing dents the skin by its force, lets it spring up a little and has it at rest
        // 22 frames later. The gaps of 37 and 44 frames leave room for that, and the last rest
        // falls on 118 + 22 = 140, the end of the scene. A force of 0.34 sinks it by 20.4 and
        // flattens it to 0.66.
        foreach (var (frame, force) in new[] { (LANDS, 0.14f), (FIRST, 0.2f), (SECOND, 0.34f) })
            skin.Hold(frame)
                .To(frame + 3, Ease.EaseOutQuad).At(0, force * 60).Scale(1 + force, 1 - force)
                .To(frame + 11).At(0, -6).Scale(1 - force / 3, 1 + force / 3)
                .To(frame + 22).At(0, 0).Scale(1);
        ripple(scene);
        return scene.Stop(JUMP_FRAMES);
    }

    /// <summary>The triangle that was won knocks twice, and the beach unrolls under the hero's feet.</summary>
    public static Symbol DrawBridge(Document book)
    {
        const float from = 250, to = -450, node = -510;
        const int strips = 18;
        var scene = book.Symbol("FERRY_BRIDGE", BRIDGE_FRAMES);
        scene.Put(drum()).From(2).At(0, WaxSeaArt.DRUM_Y - 14).Hold(ROLLS + 10).To(ROLLS + 40, Ease.EaseInQuad).At(0, WaxSeaArt.DRUM_Y + 90);

        // The beach hangs like a rope: 26 at both ends, 41 halfway. Strips, dots and roll take
        // their height from here, so a change moves them together.
        static float sag(float way) => 26 + 60 * way * (1 - way);
        var step = (to - from) / strips;
        for (var i = 0; i < strips; i++)
        {
            // The step is negative, -700 / 18 or about -38.9, so the bar starts at step - 4 and is
            // -step + 8 = 46.9 wide. Neighbours overlap by 8, and no gap shows between them.
            var strip = new Sketch().Fill(Outline.Bar(step - 4, 0, -step + 8, 70), land.Edge).Fill(Outline.Bar(step - 4, 0, -step + 8, 30), land.Top);
            scene.Put(strip).At(from + i * step, sag(i / (float)strips)).From(ROLLS + i * 3);
        }
        for (var i = 1; i < 14; i++)
        {
            var way = i / 14f;
            var dot = new Sketch(Outline.Ellipse(i % 4 == 0 ? 9 : 5, i % 4 == 0 ? 5 : 3), land.Tone(4)).Fill(
                Outline.Ellipse(i % 4 == 0 ? 9 : 5, i % 4 == 0 ? 5 : 3).At(0, -3), Cream);
            scene.Put(dot).At(from + (to - from) * way, sag(way) + 16).From(THERE + i * 3).Pops(THERE + i * 3);
        }
        var roll = scene.Put(new Sketch().Card(Outline.Circle(46), land.Top, land.Edge, 9).Line(Outline.Circle(26), land.Edge, 6)
            .Fill(Outline.Circle(8), land.Edge));
        // The roll crosses 18 strips in 54 frames at an even pace, three frames to a strip, which
        // is how the strips appear. With another easing it would run ahead of the beach or fall
        // behind it.
        roll.At(from, sag(0) - 34).Scale(0).Hold(ROLLS - 24).To(ROLLS - 8, Ease.EaseOutQuad).Scale(1.1f).To(ROLLS).Scale(1)
            .To(ROLLS + strips * 3, Ease.Linear).At(to, sag(1) - 12).Turn(-900).Scale(0.3f).To(ROLLS + strips * 3 + 6).Scale(0);

        // it comes out of the drum with the hero
        var small = scene.Put(Triangles.Card(34, 8)).At(0, 40).Scale(0)
            .Hold(8)
            .To(30, Ease.EaseOutQuad).At(70, -150).Scale(1)
            .To(KNOCK - 10).At(from - 30, -70);
        foreach (var knock in new[] { KNOCK, KNOCK2, ROLLS - 10 })
        {
            small.Hold(knock - 10).To(knock - 4).At(from - 50, -90).Turn(-20).To(knock, Ease.EaseInQuad).At(from + 6, -8).Turn(20)
                .To(knock + 14, Ease.EaseOutQuad).At(from - 40, -90).Turn(0);
            scene.Put(Triangles.Sound(book)).At(from, -30).Scale(1.3f).During(knock, knock + 39);
        }
        small.To(THERE, Ease.Linear).At(node + 60, -130).Turn(-360).To(THERE + 24, Ease.EaseInQuad).At(node + 30, -420).Scale(0.2f).Until(THERE + 24);

        var hero = scene.Put(book.Player(1, 20)).During(2, THERE - 1).At(0, WaxSeaArt.DRUM_Y - 22);
        foreach (var glad in new[] { KNOCK + 4, KNOCK2 + 4 }) hero.HopsTo(glad, glad + 20, 0, WaxSeaArt.DRUM_Y - 22, 20, 40);
        // The first landing, at frame 203 on x -60, needs ground: the strip there is the one with
        // i = 7, out since 175 + 7 * 3 = 196. An earlier hop or slower strips would set the hero
        // down on nothing.
        hero.HopsTo(ROLLS + 10, ROLLS + 28, -60, 36, 18, 80).HopsTo(ROLLS + 30, THERE - 2, node, 0, 14, 56);
        scene.Put(book.Place(), "camFollowMc").At(40, -80).Scale(0.9f)
            .To(KNOCK).At(130, -70).Scale(0.76f)
            .Hold(ROLLS - 14)
            .To(ROLLS + 20).At(-40, -90).Scale(0.95f)
            .To(THERE).At(-300, -90).Scale(1).To(BRIDGE_FRAMES - 8).At(node, -100).Scale(1);
        return scene.Stop(BRIDGE_FRAMES);
    }
}
