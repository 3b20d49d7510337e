/*
 * Builds the timelines of a web in two scenes: in one the triangle rams it, in the other a corner
 * struggles out of it. Draw runs drawFirst and drawCorner, which fill separate symbols. Both lay
 * the web from four turned copies of Net through quarters, then let quiver shake it or tear
 * scatter it. The frame constants at the head of each method tie triangle, sound, web and
 * camFollowMc together, so that a blow falls on the same frame for them.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Threads from wall to wall. A corner goes through them, and the hole has its shape.</summary>
static class WebsArt
{
    static readonly Land land = Land.Cavern;

    /// <summary>A quarter of a web, from its middle on.</summary>
    public static Symbol Net(Document book) => book.Once("ROOTS_NET", threads =>
    {
        var silk = land.Tone(1);
        var lines = new Sketch();
        // Five spokes, 22.5 degrees apart, run from 0 to 90. The last one lies where the first of
        // the next quarter will be, so the four quarters join without a gap.
        for (var i = 0; i <= 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            lines.Line(new VectorPath().MoveTo(0, 0).LineTo(cos * 190, sin * 190), silk, 3, false);
            // The last spoke has no neighbour within this quarter to tie a thread to.
            if (i == 4) continue;
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.PI / 8);
            // Threads at 60, 100, 140 and 180. The factor 0.46, below the 0.5 of a straight
            // thread, pulls the bend inwards, so they sag towards the middle.
            for (var ring = 60f; ring <= 180; ring += 40)
                lines.Line(new VectorPath().MoveTo(cos * ring, sin * ring)
                    .QuadTo((cos + nextCos) * ring * 0.46f, (sin + nextSin) * ring * 0.46f, nextCos * ring, nextSin * ring), silk, 3, false);
        }
        threads.Put(lines);
    }, 2);

    /// <summary>
    /// Lazy: a quarter is put on the scene only when the caller's loop reaches it, and a second
    /// loop would put four more.
    /// </summary>
    static IEnumerable<Piece> quarters(Symbol scene, float size, float turn = 0)
    {
        for (var i = 0; i < 4; i++) yield return scene.Put(Net(scene.Document)).Turn(turn + i * 90).Scale(size);
    }

    /// <summary>It gives way in the middle, and swings back.</summary>
    static void quiver(Symbol scene, float size, float turn, int at, float force)
    {
        foreach (var part in quarters(scene, size, turn))
        {
            part.Hold(at);
            // The swing changes sides and dies down: with a force of 0.16 the sizes are 1.16,
            // 0.92, 1.05 and 0.96 at frames at + 4, 9, 14 and 19. Rest comes at at + 26, so the
            // symbol must last that long.
            for (var i = 0; i < 4; i++) part.To(at + 4 + i * 5).Scale(size * (1 + (i % 2 == 0 ? force : -force) / (i + 1)));
            part.To(at + 26).Scale(size);
        }
    }

    static void tear(Symbol scene, float size, float turn, int at)
    {
        foreach (var (i, part) in quarters(scene, size, turn).Index())
        {
            // A quarter covers the 90 degrees after its own turn, so adding 45 gives the way out
            // through its middle. It is thrown 50 that way, then falls; the 260 outweighs the 60,
            // so the upper quarters end below too.
            var (sin, cos) = MathF.SinCos((turn + i * 90 + 45) * MathF.PI / 180);
            part.Hold(at).To(at + 8, Ease.EaseOutQuad).At(cos * 50, sin * 50).Turn(turn + i * 90 + 20).Scale(size * 0.9f)
                .To(at + 46, Ease.EaseInQuad).At(cos * 120, sin * 60 + 260).Turn(turn + i * 90 + 120).Scale(size * 0.3f).Until(at + 46);
        }
    }

    public static void Draw(Document book)
    {
        drawFirst(book);
        drawCorner(book);
    }

    static void drawFirst(Document book)
    {
        const float size = 0.62f;
        // Frames of the break symbol only. The web, the triangle, the sounds and the camera use
        // them, so shift a blow here and not in one chain. The plain numbers between must stay in
        // rising order with them.
        const int knocks = 140, rushes = 185, breaks = 240, frames = 350;
        var idle = book.Symbol(FX_FIRST_WEB_IDLE, 60);
        quiver(idle, size, 0, 10, 0.02f);
        idle.Put(book.Place(), "camFollowMc");
        var hit = book.Symbol(FX_FIRST_WEB_HIT, 32);
        quiver(hit, size, 0, 2, 0.16f);
        hit.Put(book.Place(), "camFollowMc");
        hit.Stop(32);

        // out of the drum that has just been won: it knocks, and then it does not
        var scene = book.Symbol(FX_FIRST_WEB_BREAK, frames).Label("break", breaks);
        tear(scene, size, 0, breaks);
        scene.Put(Triangles.Card(34, 8)).Until(frames - 10).At(200, -130).Scale(0).To(24, Ease.EaseOutBack).At(200, -210).Scale(1)
            .To(60).At(120, -230).Turn(40).To(110).At(20, -150).Turn(0).To(knocks, Ease.EaseInQuad).At(0, -24).To(knocks + 14, Ease.EaseOutQuad)
            .At(10, -140).Turn(-30)
            .To(rushes).At(0, -300).Turn(0).To(breaks, Ease.EaseInCubic).At(0, 0).Turn(720).To(breaks + 20, Ease.EaseOutQuad).At(0, 130).Turn(900)
            .To(breaks + 70).At(-60, 40).Turn(1080).To(frames - 10, Ease.EaseInQuad).At(-900, -900).Turn(1400);
        // The triangle pops up at 26 off to the side; the knock and the break happen at the web,
        // and the break sounds twice as large.
        foreach (var frame in new[] { 26, knocks, breaks })
            scene.Put(Triangles.Sound(book)).At(frame == 26 ? 200 : 0, frame == 26 ? -210 : -20).Scale(frame == breaks ? 2 : 1).During(frame, frame + 39);
        scene.Put(book.Place(), "camFollowMc").At(100, -110).Scale(1).To(60).At(90, -140).Scale(0.8f).To(knocks).At(20, -70).Scale(0.7f).Hold(rushes)
            .To(breaks).At(0, -20).Scale(0.74f).Hold(breaks + 30).To(300).At(90, -170).Scale(0.7f).To(frames).At(0, -120).Scale(1);
        scene.Stop(frames);
    }

    static void drawCorner(Document book)
    {
        const float size = 0.8f;
        // Two clocks: pulls, tears, free and breaks count in the break symbol, the others in the
        // fly symbol. Here breaks is the length of its symbol, and the web tears at free.
        const int pulls = 60, tears = 151, free = 178, breaks = 210, spins = 60, pings = 170, goes = 200, frames = 430;
        var card = book.Once("WEBS_CORNER", corner => corner.Put(Triangles.Card(56, 10)));
        var idle = book.Symbol(FX_FIRSTTRIANGLE_SAVE_IDLE, 60);
        quiver(idle, size, 45, 10, 0.02f);
        idle.Put(card).Hold(10).To(16).Turn(4).To(24).Turn(-4).To(34).Turn(0);
        idle.Put(book.Place(), "camFollowMc");

        var broken = book.Symbol(FX_FIRSTTRIANGLE_SAVE_BREAK, breaks);
        tear(broken, size, 45, free);
        var fights = broken.Put(card);
        // Six tugs, left first, each wider than the last: from 6 aside and 5 degrees to 21 aside
        // and 15 degrees. The last ends at frame 146, before the next key at 163.
        for (var i = 0; i < 6; i++) fights.Hold(pulls + i * 16).To(pulls + 6 + i * 16, Ease.EaseOutQuad).At((i % 2 * 2 - 1) * (6 + i * 3), -i * 2)
            .Turn((i % 2 * 2 - 1) * (5 + i * 2));
        // It ducks, bursts out as the web tears, and ends at (0, -60) in size 1. The fly symbol
        // starts it there, and the camera too takes over its last place and scale, so change both
        // sides together.
        fights.To(tears + 12).At(0, 16).Turn(0).Scale(0.9f).To(free, Ease.EaseInQuad).At(0, -20).Scale(1.3f).To(breaks).At(0, -60).Scale(1);
        broken.Put(Triangles.Sound(book)).At(0, -20).Scale(2.4f).During(free, breaks - 1);
        broken.Put(book.Place(), "camFollowMc").At(160, 60).Scale(1).To(pulls).At(0, -10).Scale(0.62f).Hold(free - 4).To(free + 6, Ease.EaseOutQuad)
            .At(0, -20).Scale(0.9f)
            .To(breaks).At(20, -60).Scale(0.8f);
        broken.Stop(breaks);

        // the camera loses it upwards
        var flies = book.Symbol(FX_FIRSTTRIANGLE_SAVE_FLY, frames).Label("startThrowDebris", 30).Label("onTriangleStartSpin", spins).Label("ping", pings)
            .Label("onTriangleSpinToPortal", goes).Label("EndShake", goes + 40).Label("scaleUpLight", goes + 50);
        var light = new Sketch { Detail = 0.5f }.Fill(Outline.Circle(150), Alpha(Gold, 0.16f)).Fill(Outline.Circle(96), Alpha(Gold, 0.2f));
        // Light and card are separate pieces, so they get the same keys to stay together; the
        // light is put first and lies behind.
        foreach (var part in new[] { flies.Put(light), flies.Put(card) })
            part.Until(frames - 1).At(0, -60).To(spins).At(0, -120).Scale(1.2f).To(pings, Ease.EaseInCubic).Turn(1440).To(goes).At(0, -90).Scale(1.1f)
                .To(goes + 70, Ease.EaseInCubic).At(60, -2400).Turn(2200).Scale(0.6f);
        flies.Put(book.Place(), "triangleParticlePos").At(0, -60).Hold(goes).To(goes + 70).At(60, -2400);
        flies.Put(new Sketch(Outline.Polygon(-40, 0, 40, 0, 16, -1800, -16, -1800), Alpha(Gold, 0.14f))).During(goes + 10, goes + 90).To(goes + 90)
            .Scale(0.1f, 1);
        // The point climbs only to -900 by frame 300, while the triangle is at -2400 by frame 270.
        flies.Put(book.Place(), "camFollowMc").At(20, -60).Scale(0.8f).To(spins).At(0, -110).Scale(0.7f).Hold(goes).To(goes + 100).At(30, -900).Scale(1)
            .To(frames).At(30, -1100).Scale(1);
        flies.Stop(frames);
    }
}
