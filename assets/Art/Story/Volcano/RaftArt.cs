using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The floor breaks off as a raft. A mushroom jumps after them, misses, lands in a drum, and waves.</summary>
static class RaftArt
{
    const int BREAKS = 92, LANDS = 144, FRAMES = 480, BLOOP = 80, WAVES = 110, DROP_FRAMES = 260;
    const float HALF = 118, EDGE = 30, SWIMS = LavaWayArt.HIGH_WAX - LavaWayArt.LAST - 34, DROP_X = -8060;

    static readonly Land land = InsideArt.Land;

    /// <summary>The teeth of the crack, from the top down. Both edges fit.</summary>
    static readonly (float X, float Y)[] CRACK = [(0, 0), (-16, 18), (10, 34), (-12, 58), (8, 78), (-6, 100)];

    public static void Draw(Document book, Symbol map)
    {
        map.Put(drawDrop(book), "anim_Champi_Drop").At(DROP_X, LavaWayArt.LAST);
        map.Put(drawBreak(book), "anim_EndLevel_BreakRock").At(LavaWayArt.RAFT_X, LavaWayArt.LAST);
        // the level's drum swims away with it, or rather: the raft has one of its own
        map.Put("INSIDE_LEVEL", "nodePart5_3").At(LavaWayArt.RAFT_X, LavaWayArt.LAST);
    }

    static Symbol slab(Document book) => book.Once("RAFT_SLAB", raft =>
    {
        var side = new VectorPath().MoveTo(-HALF, 0).LineTo(-HALF + 8, 92);
        for (var i = CRACK.Length - 1; i >= 0; i--) side.LineTo(HALF + CRACK[i].X, CRACK[i].Y);
        raft.Put(new Sketch(side.Close(), land.Tone(2.6f)).Fill(Outline.Bar(-HALF, -4, HALF * 2, 16), land.Edge)
            .Fill(Cuts.Out($"{-HALF} 0, {-HALF + 30} -34, {HALF + 6} -34, {HALF} 0"), land.Top));
    });

    static Symbol riders(Document book) => book.Once("RAFT_RIDERS", four =>
    {
        foreach (var (player, x, y) in new[] { (1, -66f, -16f), (2, -22f, -20f), (3, 24f, -14f), (4, 68f, -18f) })
            four.Put(book.Player(player, 20)).At(x, y);
    });

    /// <summary>What the game moves once it swims.</summary>
    static Symbol drawRaft(Document book) => book.Once("RAFT", raft =>
    {
        raft.Put(slab(book)).At(0, EDGE);
        raft.Put(riders(book));
    });

    static Symbol drawBreak(Document book)
    {
        var scene = book.Symbol("RAFT_BREAK", FRAMES);
        var dust = book.Once("RAFT_DUST", puff => puff.Smoke(100, land.Accent), Puffs.FRAMES);
        var splash = book.Once("RAFT_SPLASH", puff => puff.Splash(420, 190, Strike), 40);
        scene.Put(slab(book)).Until(1).At(0, EDGE);
        var raft = scene.Put(drawRaft(book), "playerOnRock").Hold(2);
        // it knocks three times before it goes
        foreach (var (frame, turn) in new[] { (40, 1.2f), (62, -1.8f), (80, 2.4f) })
            raft.Hold(frame).To(frame + 3, Ease.Linear).Turn(turn).At(0, 3).To(frame + 9).Turn(0).At(0, 0);
        raft.Hold(BREAKS).To(BREAKS + 8, Ease.EaseOutQuad).At(-8, -6).Turn(-5).To(LANDS, Ease.EaseInQuad).At(-60, SWIMS + 26).Turn(7)
            .To(LANDS + 16, Ease.EaseOutQuad).At(-70, SWIMS - 20).Turn(-5).To(LANDS + 34).At(-80, SWIMS + 8).Turn(3).To(LANDS + 54).At(-88, SWIMS).Turn(0);
        for (var i = 0; i < 8; i++) raft.To(LANDS + 90 + i * 30).At(-90 - i * 5, SWIMS + (i % 2 == 0 ? 5 : -5)).Turn(i % 2 == 0 ? 1.4f : -1.4f);
        raft.To(FRAMES).At(-130, SWIMS).Turn(0);
        foreach (var (frame, x, y) in new[] { (40, 110f, 30f), (62, 120f, 40f), (80, 112f, 26f), (BREAKS, 116f, 20f), (BREAKS + 6, 100f, 70f) })
            scene.Put(dust).At(x, y).During(frame, frame + Puffs.FRAMES - 1);
        scene.Put(splash).At(-60, LavaWayArt.HIGH_WAX - LavaWayArt.LAST).During(LANDS, LANDS + 39);
        // somebody comes too late, and counts its steps
        var late = InsideArt.Shroom(book);
        scene.Act(late, 200, FRAMES, "200 calm 214 runs " + Acting.Round(226, 330, 12, "runs", "calm") + "336 oh! 380 oh 400 sad 440 sad 466 puzzled 480 puzzled")
            .Scale(0.62f).At(720, 14).HopsTo(214, 336, 190, 14, 20, 26);
        scene.Put(book.Place(), "camFollowMc").At(0, -60).Scale(1).Hold(20).To(BREAKS - 10).At(0, -20).Scale(0.74f).Hold(LANDS - 30)
            .To(LANDS + 20).At(-40, 50).Scale(0.86f).Hold(200).To(300).At(70, 10).Scale(0.96f).Hold(400).To(FRAMES).At(-170, 20).Scale(1.04f);
        return scene.Stop(FRAMES);
    }

    static Symbol drawDrop(Document book)
    {
        const float wax = LavaWayArt.HIGH_WAX - LavaWayArt.LAST, drumX = 40;
        var scene = book.Symbol("RAFT_DROP", DROP_FRAMES);
        // from here the others are small, and get smaller
        scene.Put(drawRaft(book)).From(2).At(-300, wax - 16).Scale(0.46f).To(DROP_FRAMES, Ease.Linear).At(-440, wax - 8).Scale(0.2f);
        var drum = scene.Put(Trails.Drum(150, Trails.Look.Open(land))).From(2).At(drumX, wax - 26)
            .To(BLOOP - 1).At(drumX, wax - 20).To(BLOOP + 8, Ease.EaseOutQuad).At(drumX, wax + 26).To(BLOOP + 26).At(drumX, wax - 34).To(BLOOP + 44).At(drumX, wax - 20);
        for (var i = 0; i < 4; i++) drum.To(BLOOP + 80 + i * 30).At(drumX, wax - 20 + (i % 2 == 0 ? 5 : -5));
        var shroom = scene.Act(InsideArt.Shroom(book), 2, DROP_FRAMES, $"2 runs 14 calm 26 runs 40 leaps! {BLOOP - 6} leaps {BLOOP} sad! {BLOOP + 20} oh {WAVES} glad "
                + Acting.Round(WAVES + 20, DROP_FRAMES - 1, 14, "wavea", "waveb") + $"{DROP_FRAMES} wavea")
            .Scale(0.92f).At(360, 16).To(40, Ease.Linear).At(262, 14).To(62, Ease.EaseOutQuad).At(150, -130).Turn(-16)
            .To(BLOOP, Ease.EaseInQuad).At(drumX, wax + 10).Turn(0).To(BLOOP + 8, Ease.EaseOutQuad).At(drumX, wax + 54)
            .To(BLOOP + 26).At(drumX, wax - 4).To(BLOOP + 44).At(drumX, wax + 8);
        for (var i = 0; i < 4; i++) shroom.To(BLOOP + 80 + i * 30).At(drumX, wax + 8 + (i % 2 == 0 ? 5 : -5));
        scene.Put(book.Once("RAFT_SPLASH", puff => puff.Splash(420, 190, Strike), 40)).At(drumX, wax).Scale(0.8f).During(BLOOP, BLOOP + 39);
        scene.Put(book.Place(), "camFollowMc").At(60, 0).Scale(0.74f).Hold(40).To(BLOOP).At(0, 10).Hold(WAVES).To(DROP_FRAMES).At(-70, 20).Scale(0.66f);
        return scene.Stop(DROP_FRAMES);
    }
}
