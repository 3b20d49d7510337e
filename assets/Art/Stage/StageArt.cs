using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What a level is made of apart from its attacks.</summary>
static class StageArt
{
    public static void Draw(Document book)
    {
        drawCheckpoint(book);
        drawSpeedLines(book);
        drawCorridor(book.Symbol(FX_BACKGROUND_PARALLAX1_ANIM));
        drawCrown(book);
    }

    /// <summary>The edge of a corridor. Copies follow each other every 300; they overlap, because some hang mirrored.</summary>
    static void drawCorridor(Symbol edge)
    {
        const int period = 300;
        var rock = new Sketch { Detail = 0.75f };
        for (var x = -period; x < period; x += period)
            rock.Fill(
                Outline.Polygon(x, -2, x + period, -2, x + period, 26, x + 236, 40, x + 196, 78, x + 150, 30, x + 96, 34, x + 64, 60, x + 34, 28, x, 26),
                Layer2);
        edge.Put(rock);
    }

    /// <summary>Hops onto the best of a party, sits for a while, and goes.</summary>
    static void drawCrown(Document book)
    {
        const int end = 110;
        var crown = book.Symbol("CROWN", 4);
        for (var player = 1; player <= 4; player++)
            crown.Put(new Sketch { Detail = 2 }
                .Card(Outline.Polygon(-24, 14, -28, -16, -12, -2, 0, -24, 12, -2, 28, -16, 24, 14), Gold, GoldEdge, 5)
                .Fill(Outline.Circle(5).At(0, 5), Palette.Player[player]))
                .During(player, player);
        book.Symbol(FX_CROWNANIM, end).Put(crown, "crownMc").At(0, -150).Alpha(0)
            .To(12, Ease.EaseInQuad).At(0, -46).Alpha(1)
            .To(18).At(0, -58)
            .To(24).At(0, -48)
            .Hold(end - 14)
            .To(end, Ease.EaseInQuad).At(0, -110).Alpha(0);
    }

    /// <summary>A perforated strip, like the edge of a stamp.</summary>
    static void drawCheckpoint(Document book)
    {
        const float height = 780, width = 28, step = 24, hole = 7;
        var strip = new Sketch(Outline.Box(width, height), Cream);
        for (var y = -height / 2 + step / 2; y < height / 2; y += step)
            foreach (var x in new[] { -width / 2, width / 2 })
                strip.Cut(Outline.Circle(hole).At(x, y));
        var label = book.Symbol("CHECKPOINT_LABEL");
        label.Put(new Sketch().Card(Outline.Card(230, 44, 0, 20, 0, 0), Cream, CreamEdge, 6));
        label.Text("AUTO_CHECKPOINT_0", 26, 210, Ink, "c");
        var line = book.Symbol(FX_CHECKPOINT_ANIM, 60);
        line.Put(strip);
        line.Put(label, "checkpointMc").At(136, 240).To(30).At(142, 240).To(60).At(136, 240);
    }

    /// <summary>Time runs backwards: lines rush over the whole view.</summary>
    static void drawSpeedLines(Document book)
    {
        const int frames = 155, lines = 26;
        var rush = book.Symbol(FX_SPEED_LINE_ANIM, frames);
        var end = book.Symbol(FX_SPEED_LINE_END_ANIM, 20);
        for (var i = 0; i < lines; i++)
        {
            // spread evenly and yet without a pattern
            float y = -350 + i * 277 % lines * (700f / lines), length = 240 + i * 97 % 7 * 70;
            var start = 1 + i * 53 % (frames - 34);
            var line = new Sketch(Outline.Box(length, i % 3 == 0 ? 6 : 3), Alpha(i % 4 == 0 ? Cream : Mist, 0.55f));
            rush.Put(line).During(start, start + 33).At(-1000, y).To(start + 33, Ease.Linear).At(1000, y);
            if (i % 2 == 0) end.Put(line).At(-300 + i * 31 % 600, y).To(20, Ease.EaseOutQuad).At(500, y).Scale(0.1f, 1).Alpha(0);
        }
    }

    /// <summary>Tiles of a wall that hides a change of scene, and the small signs of the maps.</summary>
    public static void DrawEffects(Document book)
    {
        TileArt.Draw(book);
        var ripple = book.Symbol(FX_RIPPLE_ANIM, 34);
        ripple.Put(new Sketch(Outline.Ring(40, 34), Tinted)).Scale(0.3f).To(26, Ease.EaseOutQuad).Scale(2.2f).Alpha(0);
        ripple.Put(new Sketch(Outline.Ring(40, 36), Tinted)).From(9).Scale(0.3f).To(34, Ease.EaseOutQuad).Scale(1.7f).Alpha(0);

        var swear = book.Symbol(FX_EXCLAMATION_SQUARE, 70);
        swear.Put(new Sketch().Card(Outline.Card(64, 44, 14), Cream, CreamEdge, 6)
            .Fill(Outline.Polygon(-16, -8, -12, -16, -4, -10, 2, -17, 6, -8, 16, -9, 10, 0, 15, 9, 4, 8, -3, 15, -8, 7, -18, 8, -12, 0), Ink))
            .At(0, -30).Scale(0).To(8, Ease.EaseOutQuad).At(0, -62).Scale(1.1f).To(14).Scale(1).Hold(58).To(70, Ease.EaseInQuad).Scale(0).At(0, -50);
        drawTriangles(book);
    }

    static void drawTriangles(Document book)
    {
        const int turn = 96;
        VectorPath triangle(float size) => Outline.Regular(3, size).Soft(size * 0.2f);
        var prize = new Sketch().Card(triangle(40), Gold, GoldEdge, 6).Cut(triangle(15));
        var collect = book.Symbol(FX_TUTORIAL_TRIANGLE_TO_COLLECT_ANIM, turn);
        // whoever stands on the ring has it
        collect.Put(new Sketch().Add(new VectorShape(Outline.Circle(36)) { Stroke = Cream, StrokeWidth = 3, DashOn = 9, DashOff = 6 }))
            .To(turn + 1, Ease.Linear).Turn(120);
        collect.Put(prize).Scale(0.68f).To(turn / 2).Scale(0.78f).Turn(8).To(turn).Scale(0.68f).Turn(0);

        var done = book.Symbol(FX_TUTORIAL_TRIANGLE_COLLECTED_ANIM, 160);
        string[] nodes = ["nodeBlue", "nodeYellow", "nodeGreen", "nodeOrange"];
        for (var player = 1; player <= nodes.Length; player++)
        {
            var ring = book.Symbol("COLLECTED_" + player, 160);
            ring.Put(new Sketch(Outline.Ring(70, 56), Player[player])).Scale(0.4f)
                .To(30, Ease.EaseOutQuad).Scale(1)
                .To(118, Ease.EaseInQuad).Scale(0.5f)
                .To(135, Ease.EaseOutQuad).Scale(14);
            done.Put(ring, nodes[player - 1]);
        }
        done.Put(prize)
            .Until(134)
            .To(20, Ease.EaseOutQuad).Scale(1.6f)
            .To(118, Ease.EaseInQuad).Turn(720).Scale(0.6f)
            .To(130, Ease.EaseOutQuad).Scale(3).Alpha(0);
        HeroEffects.Burst(done, 12, new Sketch(triangle(14), Gold), 20, 700, 120, 160, 400);
    }
}
