/*
 * Builds one long scene in which a party is broken up by the great dividers climbing out of a hole
 * in the floor, and two small symbols for a climb along a wall. Draw puts the pieces in from back
 * to front, so the order of its calls decides what hides what: whatever comes out of the hole goes
 * in before the hole's near edge. Poses, paths, camera and labels run on one clock, the frame
 * constants at the top. A leg is drawn in two halves on different layers, and strides gives both
 * the same movement.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Everybody celebrates. First a little spider looks out of the hole, and sees what comes behind it. Then the great dividers unfold.</summary>
static class BossOutArt
{
    /// <summary>
    /// The turns of the story, in rising order. Keys are also set a little before or after them, so
    /// neighbours need room: the little spider is gone at 690 and the great one enters at LEFT -
    /// 40, which is 750.
    /// </summary>
    const int PEEKS = 235, SEES = 560, HIDES = 690, LEFT = 790, RIGHT = 840, RISES = 940, SCREAMS = 1205, FRAMES = 1390;
    const float FLOOR = 150, DEEP = 700;

    static readonly Land land = Land.Cavern;

    public static void Draw(Document book)
    {
        var scene = book.Symbol(FX_BOSS_OUT, FRAMES).Label("armLeft", LEFT).Label("armRight", RIGHT);
        scene.Put(book.Once("OUT_WALL", flat => flat.Put(new Sketch(Outline.Square(100), land.Tone(4))))).Scale(30, 20);
        // The larger ring goes first, as the smaller one lies on it. The key holds the tone
        // because the two differ in colour.
        foreach (var (ring, tone) in new[] { (5.4f, 3.6f), (3.4f, 3.1f) })
            scene.Put(book.Once("OUT_RING" + tone, glow => glow.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(100), land.Tone(tone))))).At(0, -80)
                .Scale(ring);
        var back = new Plane(scene, land, 3.5f);
        back.Pipes(-520, -420, 460, 330, 8, 3);
        back.Pipes(520, -420, 460, 330, 8, 5);
        // The isle and the hole get the same centre, height, width, 0.14 and DEEP. The hole fits
        // the floor only while these agree.
        var floor = new Plane(scene, land, 3);
        floor.Isle(0, FLOOR + 20, 1300, DEEP, false, 0.14f);
        // what the cage has left
        var hole = new FloorHole(0, FLOOR + 20, 1300, 0.14f, DEEP, 0, FLOOR + 20, 420, 88);
        hole.Open(scene);

        scene.Act(FriendArt.Bird(book), 1, PEEKS, Acting.Round(1, PEEKS, 9, "up", "down") + $"{PEEKS} up").Scale(0.5f).At(-300, -120).To(60).At(-200, -190)
            .To(130).At(-380, -170).To(PEEKS).At(-320, -140);
        // it has eyes only for them, until it turns round
        var little = SpiderArt.Little(book);
        // It comes up from 240 to 120 by frame 265, hops aside to -60 by 400, and is down at 250
        // by 690.
        scene.Act(little, PEEKS, HIDES, $"{PEEKS} measure 300 measurel 360 measurer 430 shy 500 measurel {SEES} measure {SEES + 14} rear! 640 rear {HIDES} "
            + $"ball")
            .Scale(0.2f).At(0, FLOOR + 90).To(PEEKS + 30, Ease.EaseOutBack).At(0, FLOOR - 30).Hold(360).To(380, Ease.EaseOutQuad).At(-30, FLOOR - 60)
            .To(400, Ease.EaseInQuad).At(-60, FLOOR - 30)
            .Hold(640).To(HIDES, Ease.EaseInQuad).At(0, FLOOR + 100);
        // It comes up in stages: to 400 at the first blow, to 340 at RISES, and then within 60
        // frames to -150. Its poses change at LEFT and RIGHT, the frames at which the legs strike.
        scene.Act(
            SpiderArt.Build(book), LEFT - 40, FRAMES, $"{LEFT - 40} ball {LEFT} gripl! {RIGHT} grip! {RISES} grip {RISES + 60} measure~ 1040 measurel 1090 "
                + $"measurel 1120 measurer 1150 measure "
                + $"{SCREAMS} laugh! " + Acting.Round(SCREAMS + 20, FRAMES - 10, 12, "laughb", "laugh") + $"{FRAMES} laugh")
            .Scale(0.8f).At(0, FLOOR + 420).To(LEFT, Ease.EaseOutQuad).At(0, FLOOR + 250).Hold(RIGHT).To(RISES).At(0, FLOOR + 190)
            .To(RISES + 60, Ease.EaseOutBack).At(0, -150).Hold(SCREAMS).To(SCREAMS + 10, Ease.EaseOutQuad).At(-60, -120).Scale(1);
        // a leg a blow, over the rim: first what reaches out of the hole, and what stands before it last
        (int Side, int Blow)[] legs = [(-1, LEFT), (1, RIGHT)];
        // The upper halves. The left leg shows at 768, is full size and tilted at 781 and strikes
        // at 790; both shrink away from 940 to 952, while the body comes up.
        foreach (var (side, blow) in legs)
            strides(scene.Put(new Sketch().Strike(Curves.Limb(0, 60, side * 90, -200, side * 250, -330, 44, 30), 6)), side, blow);
        hole.NearEdge(scene);
        // The lower halves go in after the near edge and so reach over it. They need the same side
        // and blow as the upper ones, or the joint at 252 would open.
        foreach (var (side, blow) in legs)
        {
            var needle = Cuts.Out(side < 0 ? "-274 -330, -230 -322, -362 10" : "230 -322, 274 -330, 362 10");
            strides(scene.Put(new Sketch().Strike(Curves.Join(needle, Outline.Circle(26).At(side * 252, -330)), 6)), side, blow);
        }
        for (var i = 0; i < 4; i++)
        {
            // They stand 62 apart, two of them 14 lower. Their hops begin 7 frames after one
            // another and repeat after 29: the first one's are at 10, 39 and on to 184, the last
            // start before PEEKS - 24.
            float x = -520 + i * 62, y = FLOOR + 4 + i % 2 * 14;
            var piece = scene.Put(book.Player(i + 1, 22)).At(x, y);
            // they dance, then they stand close together, then they are small
            for (var hop = 10 + i * 7; hop < PEEKS - 24; hop += 29) piece.Hops(hop, 50);
            // The first blow makes them jump, and they land only 40 apart.
            piece.Hold(LEFT).To(LEFT + 16, Ease.EaseOutQuad).At(-540 + i * 40, y - 40).To(LEFT + 30, Ease.EaseInQuad).At(-560 + i * 40, y)
                .Hold(RISES + 40).To(RISES + 80).At(-590 + i * 36, y).Scale(0.9f);
        }
        // Hold keeps the view still until the next turn of the story, at SEES, HIDES, RISES and
        // just before SCREAMS.
        scene.Put(book.Place(), "camFollowMc").At(-360, 20).Scale(0.62f).To(PEEKS - 20).At(-300, 20).Scale(0.66f).To(PEEKS + 40).At(-130, 60).Scale(0.62f)
            .Hold(SEES).To(SEES + 30).At(0, 60).Scale(0.5f).Hold(HIDES).To(LEFT - 10).At(-60, 20).Scale(0.8f).Hold(RISES)
            .To(RISES + 50).At(0, -60).Scale(1.1f).Hold(SCREAMS - 6).To(SCREAMS + 10, Ease.EaseOutQuad).At(-60, -90).Scale(0.8f).To(FRAMES).At(-60, -110)
            .Scale(0.62f);
        scene.Stop(FRAMES);
        drawClimb(book);
    }

    /// <summary>Out of the hole, up, and down on the beat; it goes when the whole of it comes.</summary>
    static void strides(Piece leg, int side, int blow) => leg.During(blow - 22, RISES + 12).At(0, FLOOR + 60).Scale(0.1f)
        .To(blow - 9, Ease.EaseOutQuad).Scale(1).Turn(side * -14).To(blow, Ease.EaseInQuad).Turn(0).Hold(RISES).To(RISES + 12, Ease.EaseInQuad).Scale(0.2f);

    /// <summary>An endless climb past an endless wall. No map shows it now.</summary>
    static void drawClimb(Document book)
    {
        // Two pulls of 260, each in the 30 frames before a grip: 87 to 117 and 305 to 335. In
        // between the dividers hang still.
        const int left = 117, right = 335, frames = 360;
        const float up = 520, tall = 1474;
        var climb = book.Symbol(FX_CAVERNBOSS_CLIMBUP_ANIM, frames);
        climb.Act(SpiderArt.Build(book), 1, frames, $"1 grip {left} gripb! {right} grip! {frames} grip").Scale(0.8f)
            .Hold(left - 30).To(left, Ease.EaseInOutSine).At(0, -up / 2).Hold(right - 30).To(right, Ease.EaseInOutSine).At(0, -up).Hold(frames);
        var wall = book.Symbol(FX_CAVERNBOSS_BACKGROUNDLOOP_ANIM);
        wall.Flat(-1000, 0, 2000, tall, land.Tone(4));
        foreach (var side in new[] { -1, 1 }) new Plane(wall, land, 3.4f).Pipes(side * 560, 40, 420, 620, 7, side + 3);
    }
}
