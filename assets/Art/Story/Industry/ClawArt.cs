/*
 * Stages a scene of 1480 frames: a claw that holds the letter is pulled to pieces, a second claw
 * hunts and ties itself up, and a weeping bag comes at the end. Draw makes one symbol and lets
 * each draw method put its own actors on it, in an order that also decides what covers what. The
 * actors do not know each other; they meet because they read the same beats, BITES and places.
 * Whoever moves a beat or a bite has to look through all the methods, since they add their own
 * offsets to it.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.ClawHallArt;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The claw has the letter. They pull, the claw breaks, and all is well, a little too long. Then the belt starts, and what comes out
/// behind the rollers is a bag that weeps.
/// </summary>
static class ClawArt
{
    /// <summary>
    /// The beats must rise, and offsets use up the gaps between them. The first claw swings until
    /// CRACKS + 104 = 343 and hangs still at BREAKS - 4 = 374, so bringing BREAKS much closer to
    /// CRACKS would put the keys out of order.
    /// </summary>
    const int CLANK = 99, GRABS = 115, CRACKS = 239, BREAKS = 378, HUNTS = 426, KNOTS = 800, HOORAY = 873, STARTS = 888, PUSH = 902, STOPS = 940,
        SMILES = 979, GONE = 1009, WEEPS = 1057, FRAMES = 1480;
    /// <summary>The scene stands on each of them until the next beat.</summary>
    static readonly int[] STANDS = [1130, 1195, 1242, 1374, 1461];
    /// <summary>The second claw bites where they were a moment ago.</summary>
    static readonly (int Frame, float X)[] BITES = [(500, 860), (552, 1000), (604, 1130), (656, 950), (708, 800), (748, 930)];
    /// <summary>
    /// BELT, GROUND and BAG follow constants from outside this class, while HANGS_X, WAITS and the
    /// places in BITES are plain numbers. HIGH is half of 148, the reach of the letter's legs below
    /// its middle, because LETTER shows it at half size: at BELT - HIGH it stands on the belt.
    /// </summary>
    const float BELT = BELT_Y - Y, GROUND = WAY - Y + 10, BAG = SQUEEZER_X - X, HANGS_X = 930, HANGS_Y = -20, LETTER = 0.5f, HIGH = 74, WAITS = 1165;

    public static Symbol Draw(Document book)
    {
        var scene = book.Symbol("CLAW_SCENE", FRAMES);
        drawLight(scene);
        drawHunter(scene);
        drawLetter(scene);
        drawClaw(scene);
        drawPinwheel(scene);
        drawPlayers(scene);
        // The bag is there from the first frame at scale 0, so it has its name before WEEPS makes
        // it visible. Near the end it is squashed, and it is back in shape at FRAMES, where the
        // scene stops.
        scene.Put(drawCorrupted(book), "friendGlitchMc").At(BAG, 120).Scale(0).Hold(WEEPS).Scale(1).Hold(FRAMES - 15)
            .To(FRAMES - 11, Ease.EaseOutQuad).Scale(1.06f, 0.92f).To(FRAMES).Scale(1);
        drawExchange(scene);
        drawView(scene);
        return scene.Stop(FRAMES);
    }

    /// <summary>
    /// One outline serves both sides, with its pivot at 0, 0; arm mirrors it by a scale of -1. Fill
    /// and line are given the same path twice, and the two have to be changed together.
    /// </summary>
    static Sketch jaw(uint face, uint rim) => new Sketch()
        .Fill(Cuts.Out("0 0, 30 6, 92 70 ~0.12, 84 150 ~0.16, 26 196 ~0.1, 50 132 ~-0.1, 44 84 ~-0.12, 0 34 ~-0.06"), face)
        .Line(Cuts.Out("0 0, 30 6, 92 70 ~0.12, 84 150 ~0.16, 26 196 ~0.1, 50 132 ~-0.1, 44 84 ~-0.12, 0 34 ~-0.06"), rim, 5);

    /// <summary>Its cable is a clip of its own, as long as it must be.</summary>
    static Piece arm(Symbol claw, int side, bool isAlive) =>
        claw.Put(isAlive ? jaw(Strike, Rim) : jaw(Rest, GuestArt.EDGE)).At(side * 4, 26).Scale(side, 1);

    /// <summary>
    /// Called after the arms, because its disc of 38 has to cover their pivots, 26 below the
    /// middle. The broken claw gets this alone, without arms.
    /// </summary>
    static void hang(Symbol claw, bool isAlive)
    {
        var (face, rim) = isAlive ? (Body, Rim) : (GuestArt.DARK, GuestArt.EDGE);
        claw.Put(new Sketch(Outline.Bar(-7, -1100, 14, 1090), ClawHallArt.Land.Tone(3.6f)));
        claw.Put(new Sketch(Outline.Circle(38), face).Line(Outline.Circle(38), rim, 5).Fill(Outline.Circle(13), rim));
    }

    static void drawClaw(Symbol scene)
    {
        var book = scene.Document;
        var claw = book.Symbol("CLAW", BREAKS);
        var left = arm(claw, -1, true).Turn(0);
        var right = arm(claw, 1, true).Until(CRACKS);
        // it takes a better hold
        foreach (var jaw in new[] { (left, 1), (right, -1) })
            jaw.Item1.Hold(CLANK - 12).To(CLANK - 5).Turn(jaw.Item2 * 13).To(CLANK, Ease.EaseInQuad).Turn(jaw.Item2 * -5).To(CLANK + 10).Turn(0);
        hang(claw, true);
        var swings = scene.Put(claw).Until(BREAKS - 1).At(HANGS_X, HANGS_Y - 150);
        // Gives keys at 20, 52 and 84. Divided by 32 in whole numbers these are 0, 1 and 2, so the
        // turns are 4, -4 and 4.
        for (var frame = 20; frame < GRABS; frame += 32) swings.To(frame).Turn(frame / 32 % 2 == 0 ? 4 : -4);
        pulls(swings, 1);
        swings.To(CRACKS + 3, Ease.EaseOutQuad).Turn(-15).To(CRACKS + 40).Turn(9).To(CRACKS + 74).Turn(-7).To(CRACKS + 104).Turn(5).To(BREAKS - 4).Turn(0);

        // dull from then on: it hurts nobody any more
        var broken = book.Symbol("CLAW_BROKEN");
        hang(broken, false);
        scene.Put(broken).From(BREAKS).At(HANGS_X, HANGS_Y - 150).To(BREAKS + 10, Ease.EaseOutQuad).At(HANGS_X, HANGS_Y - 210)
            .To(BREAKS + 80, Ease.EaseInQuad).At(HANGS_X, -1100);
        // HANGS_Y - 124 is the claw's place at -150 plus the 26 at which an arm sits, so the loose
        // jaw starts where the fixed one was. It flies up for 14 frames, lands at 44, bounces
        // until 60 and falls away until 90.
        foreach (var (side, frame, x) in new[] { (1, CRACKS, 1130f), (-1, BREAKS, 700f) })
            scene.Put(jaw(Rest, GuestArt.EDGE)).From(frame).At(HANGS_X, HANGS_Y - 124).Scale(side, 1).To(frame + 14, Ease.EaseOutQuad)
                .At((HANGS_X + x) / 2, HANGS_Y - 200).Turn(side * 90)
                .To(frame + 44, Ease.EaseInQuad).At(x, GROUND - 30).Turn(side * 230).To(frame + 60, Ease.EaseOutQuad).At(x + side * 40, GROUND - 90)
                .Turn(side * 290)
                .To(frame + 90, Ease.EaseInQuad).At(x + side * 90, GROUND + 500).Turn(side * 400).Until(frame + 90);
        var burst = book.Once("CLAW_BURST", puff => puff.Sparks(420, Cream), Puffs.FRAMES);
        foreach (var frame in new[] { CRACKS, BREAKS }) scene.Put(burst).At(HANGS_X, HANGS_Y - 130).During(frame, frame + Puffs.FRAMES - 1);
    }

    /// <summary>Whatever hangs on the claw is drawn to the left, and swings back.</summary>
    static void pulls(Piece piece, float by)
    {
        piece.Hold(GRABS);
        // The pulls peak at 129, 157, 185 and 213 and ease off 14 frames later, the last at 227,
        // before the final pull at 236. Letter and players repeat this loop, so a new rhythm must
        // be set in all three.
        for (var frame = GRABS + 14; frame < CRACKS - 6; frame += 28) piece.To(frame).Turn(by * 17).To(frame + 14).Turn(by * 7);
        piece.To(CRACKS - 3).Turn(by * 24);
    }

    static void drawLetter(Symbol scene)
    {
        var letter = FriendArt.Letter(scene.Document);
        // A pose named twice in a row stands still between the two frames; named once, it would
        // already begin to change into the next. Round fills the long stretches by taking turns
        // between two poses. The frames have to rise through the whole string.
        var moves = $"1 emptysad 40 emptyhappy~ {CLANK - 4} emptyhappy {CLANK} emptyscared! " + Round(GRABS + 6, CRACKS - 6, 14, "emptyscared", "emptyoh")
            + $"{CRACKS} emptywhee! {CRACKS + 40} emptyoh {CRACKS + 90} emptypeek {BREAKS - 10} emptypeek {BREAKS} emptywhee {BREAKS + 24} parcel! {HUNTS - 8} "
            + $"parcel {HUNTS + 12} emptypeek {HUNTS + 34} emptyscared! " + Round(HUNTS + 44, KNOTS - 10, 7, "emptyrunl", "emptyrunr")
            + $"{KNOTS} emptyoh {KNOTS + 30} emptyhappy~ {HOORAY} emptyhappy {STARTS + 4} emptyoh {PUSH} emptypush! {STOPS + 6} emptypush "
            + $"{STOPS + 16} emptykind {SMILES} emptyhappy {GONE - 14} "
            + $"emptyhappy {GONE - 4} emptykind";
        var piece = scene.Act(letter, 1, GONE, moves).Scale(LETTER).At(HANGS_X, HANGS_Y + 6);
        // The letter is no part of the claw, so its swing is copied by hand. It hangs 156 below
        // the claw's pivot, where a turn of 4 degrees means about 11 sideways; here it is 9, to
        // the left.
        for (var frame = 20; frame < GRABS; frame += 32) piece.To(frame).Turn(frame / 32 % 2 == 0 ? 4 : -4)
            .At(HANGS_X + (frame / 32 % 2 == 0 ? -9 : 9), HANGS_Y + 6);
        piece.Hold(GRABS);
        // The same sum for the pulls: turns of 17, 7 and 24 move the letter by about 46, 19 and
        // 63, hence the 46, 20 and 64 here and in the next step. New angles in pulls need new
        // shifts.
        for (var frame = GRABS + 14; frame < CRACKS - 6; frame += 28)
            piece.To(frame).At(HANGS_X - 46, HANGS_Y + 2).Turn(26).To(frame + 14).At(HANGS_X - 20, HANGS_Y + 4).Turn(12);
        piece.To(CRACKS - 3).At(HANGS_X - 64, HANGS_Y).Turn(34)
            // one hook still holds it by an ear
            .To(CRACKS + 14, Ease.EaseOutQuad).At(HANGS_X + 20, HANGS_Y + 40).Turn(-24).To(CRACKS + 40).At(HANGS_X - 34, HANGS_Y + 36).Turn(16)
            .To(CRACKS + 74).At(HANGS_X - 6, HANGS_Y + 38).Turn(-10).To(BREAKS - 4).At(HANGS_X - 20, HANGS_Y + 38).Turn(4)
            .To(BREAKS + 18, Ease.EaseInQuad).At(HANGS_X + 10, BELT - HIGH + 10).Turn(0).Scale(LETTER * 1.12f, LETTER * 0.8f)
            .To(BREAKS + 30, Ease.EaseOutBack).At(HANGS_X + 10, BELT - HIGH).Scale(LETTER).Hold(HUNTS + 30);
        // there and back on the belt, always where the claw is not
        foreach (var (frame, x) in BITES)
            piece.To(frame - 8, Ease.Linear).At(x - 10, BELT - HIGH).To(frame + 8, Ease.EaseOutQuad).At(x + (next(x) > x ? 120 : -120), BELT - HIGH - 34);
        piece.To(KNOTS, Ease.Linear).At(WAITS, BELT - HIGH).HopsTo(KNOTS + 30, HOORAY - 4, WAITS, BELT - HIGH, 20, 30);
        // it holds them off, where one sees it, and then it goes in alone
        piece.Hold(STARTS).To(PUSH).At(WAITS + 14, BELT - HIGH).To(STOPS + 6, Ease.Linear).At(WAITS + 80, BELT - HIGH)
            .To(SMILES - 8).At(BAG, BELT - HIGH).Hold(GONE - 10)
            .To(GONE, Ease.EaseInQuad).At(BAG, BELT - 16).Scale(LETTER * 1.5f, LETTER * 0.1f);

        // Tells which way to dodge: towards the next bite, or towards WAITS after the last. At
        // 1130 the next is 950, so the letter leaves to the left, to 1010. Comparing floats
        // exactly works because x comes from the same table, and the places in it must differ from
        // each other.
        static float next(float x)
        {
            var i = Array.FindIndex(BITES, bite => bite.X == x);
            return i + 1 < BITES.Length ? BITES[i + 1].X : WAITS;
        }
    }

    /// <summary>Another one. It has seen what they did, and bites after them until it has tied itself into its own cable.</summary>
    static void drawHunter(Symbol scene)
    {
        var book = scene.Document;
        var claw = book.Symbol("CLAW_HUNTS", KNOTS - HUNTS + 1);
        foreach (var side in new[] { -1, 1 })
        {
            var jaw = arm(claw, side, true).Turn(side * -26);
            foreach (var (frame, _) in BITES)
            {
                // Turns a frame of the scene into one of this clip, which is put at HUNTS and
                // counts from 1: the bite at 500 falls on 75. The jaws stir 16 before a bite and
                // are open again 20 after it, so bites need at least 36 frames between them; 708
                // and 748 are 40 apart.
                var bite = frame - HUNTS + 1;
                jaw.Hold(bite - 16).To(bite - 5).Turn(side * -38).To(bite, Ease.EaseInQuad).Turn(side * 12).To(bite + 10).Turn(side * 8).To(bite + 20)
                    .Turn(side * -26);
            }
        }
        hang(claw, true);
        var hunts = scene.Put(claw).During(HUNTS, KNOTS).At(700, -900).To(HUNTS + 44, Ease.EaseOutQuad).At(760, -150);
        foreach (var (frame, x) in BITES)
        {
            // where it will bite can be read from its shadow
            scene.Put(book.Once("CLAW_MARK", mark => mark.Put(new Sketch().Warning(Outline.Ellipse(92, 15))))).During(frame - 30, frame - 1).At(x, BELT);
            // The claw is over the place 24 frames before the bite, waits for 12 and falls in the
            // last 12, so the mark, which comes at 30 before, is there ahead of it.
            hunts.To(frame - 24).At(x, -170).Hold(frame - 12).To(frame, Ease.EaseInQuad).At(x, BELT - 190).Hold(frame + 10);
        }
        hunts.To(KNOTS - 14, Ease.EaseOutQuad).At(850, -140).Turn(0).To(KNOTS, Ease.EaseInQuad).Turn(-30);
        var knot = book.Symbol("CLAW_KNOT");
        foreach (var side in new[] { -1, 1 }) arm(knot, side, false).Turn(side * 30);
        hang(knot, false);
        knot.Put(new Sketch().Line(Outline.Ellipse(74, 30).At(0, 60, 14), ClawHallArt.Land.Tone(3.6f), 14)
            .Line(Outline.Ellipse(66, 26).At(0, 96, -16), ClawHallArt.Land.Tone(3), 14));
        // Takes over one frame after the hunting claw ends, at the same place and with the same
        // turn of -30, so that the change does not show as a jump.
        scene.Put(knot).From(KNOTS + 1).At(850, -140).Turn(-30).To(KNOTS + 24).Turn(16).To(KNOTS + 48).Turn(-8).To(KNOTS + 72).Turn(0)
            .Hold(STARTS).To(WEEPS, Ease.EaseInOutSine).At(850, -900);
        // a last screw comes down on somebody's head
        var screw = new Sketch(Outline.Regular(6, 17), Rest).Fill(Outline.Circle(7), GuestArt.EDGE);
        scene.Put(screw).During(KNOTS + 20, HOORAY + 40).At(WAITS - 10, -420).Hold(HOORAY - 30).To(HOORAY, Ease.EaseInQuad).At(WAITS - 10, BELT - HIGH - 130)
            .To(HOORAY + 16, Ease.EaseOutQuad).At(WAITS - 80, BELT - HIGH - 200).Turn(200).To(HOORAY + 40, Ease.EaseInQuad).At(WAITS - 150, GROUND + 60)
            .Turn(420);
    }

    /// <summary>One lamp for whoever hangs there; later it is the dark behind the rollers that one sees.</summary>
    static void drawLight(Symbol scene)
    {
        // The sheet is 4600 by 3000 and starts unseen, so each use has to fade it in. As drawLight
        // comes first in Draw, the sheets lie behind the actors and leave them bright.
        Piece dark(uint colour) => scene.Put(new Sketch(Outline.Square(100), colour)).At(900, 0).Scale(46, 30).Alpha(0);
        dark(ClawHallArt.Land.Tone(5)).Until(STARTS).To(50).Alpha(0.66f).Hold(BREAKS).To(HUNTS).Alpha(0.5f).Hold(KNOTS).To(HOORAY - 20).Alpha(0);
        var cone = new Sketch(Outline.Polygon(-50, -760, 50, -760, 330, 296, -330, 296), Alpha(Cream, 0.12f))
            .Fill(Outline.Ellipse(330, 40).At(0, 290), Alpha(Cream, 0.1f));
        scene.Put(cone).Until(HUNTS).At(HANGS_X, 0).Alpha(0).To(50).Alpha(1).Hold(BREAKS + 20).To(HUNTS).Alpha(0);
        dark(0xFF2A0618).From(STARTS).To(SMILES - 10).Alpha(0.86f).Hold(STANDS[4]).To(FRAMES - 15).Alpha(0.6f);
    }

    static void drawPinwheel(Symbol scene)
    {
        var wheel = PinwheelArt.Pinwheel(scene.Document);
        // It sets out one frame before the players and is 50 above them when they all arrive at
        // CLANK, so it seems to carry them in.
        var piece = scene.Act(wheel, 76, FRAMES, $"76 happy {GRABS} throw~ " + Round(GRABS + 14, CRACKS - 4, 14, "throw", "swing")
                + $"{CRACKS} flip {CRACKS + 40} round {BREAKS} up! {HUNTS} happy " + Round(HUNTS + 20, KNOTS, 12, "up", "upr")
                + $"{KNOTS + 20} throw {HOORAY} happy {STARTS + 10} up! {GONE} sad {STANDS[3]} droop {FRAMES} sad")
            .At(-60, GROUND - 90).To(CLANK, Ease.EaseInQuad).At(360, 40).To(GRABS, Ease.EaseOutQuad).At(HANGS_X - 350, 60);
        piece.Hold(CRACKS - 4).To(CRACKS + 20, Ease.EaseOutQuad).At(430, 20).To(BREAKS - 10).At(640, -40).Hold(HUNTS + 20);
        // round and round the claw, until it is tied
        for (var i = 0; i < BITES.Length; i++)
            piece.To(BITES[i].Frame - 14).At(BITES[i].X - 170, -110 + i % 2 * 60).To(BITES[i].Frame + 12).At(BITES[i].X + 150, -160);
        piece.To(KNOTS - 30).At(960, -60).To(KNOTS - 14).At(720, -20).To(KNOTS).At(900, 30).To(HOORAY - 20).At(WAITS + 150, BELT - 190)
            .Hold(STARTS).To(PUSH).At(WAITS - 130, -40).To(PUSH + 12, Ease.EaseOutQuad).At(WAITS - 290, -50)
            .Hold(GONE + 30).To(WEEPS + 60).At(1180, GROUND - 80).Hold(STANDS[3] + 10)
            .To(STANDS[4], Ease.EaseInQuad).At(500, GROUND - 150).Until(STANDS[4]);
    }

    /// <summary>They hang on each other, ride on its head, and are pushed off the belt one by one.</summary>
    static void drawPlayers(Symbol scene)
    {
        for (var i = 0; i < 4; i++)
        {
            // Player 4 hangs next to the claw at 834, 42, and each one before is 52 further left
            // and 9 lower, down to 678, 69 for player 1. On the letter's head they sit at -54,
            // -18, 18 and 54 from its middle.
            float chainX = HANGS_X - 96 - (3 - i) * 52, chainY = HANGS_Y + 62 + (3 - i) * 9, ride = (i - 1.5f) * 36;
            var piece = scene.Put(scene.Document.Player(i + 1, 20)).During(CLANK - 22, STANDS[4]).At(-60 + i * 14, GROUND - 40)
                .To(CLANK, Ease.EaseInQuad).At(350 + i * 16, 90).To(GRABS + i * 2, Ease.EaseOutQuad).At(chainX, chainY);
            for (var frame = GRABS + 14; frame < CRACKS - 6; frame += 28)
                piece.To(frame).At(chainX - 50, chainY + 4).Turn(-8).To(frame + 14).At(chainX - 20, chainY).Turn(6);
            // what they pulled at gives, and they roll
            piece.Hold(CRACKS - 2).To(CRACKS + 20 + i * 3, Ease.EaseOutQuad).At(chainX - 130 - i * 12, 20).Turn(-200)
                .To(CRACKS + 48 + i * 4, Ease.EaseInQuad).At(600 + i * 56, GROUND - 20).Turn(-360)
                .HopsTo(BREAKS + 4 + i * 3, BREAKS + 26 + i * 3, 600 + i * 56, GROUND - 20, 22, 40)
                .HopsTo(HUNTS + 4 + i * 3, HUNTS + 36 + i * 2, HANGS_X + 10 + ride, BELT - HIGH - 76, 30, 120);
            foreach (var (frame, x) in BITES)
            {
                // These are places from BITES, written out once more: a bite that gets a new x is
                // dodged to the right unless it is listed here.
                var to = x == 1130 || x == 950 || x == 800 ? -120 : 120;
                piece.To(frame - 8 + i, Ease.Linear).At(x - 10 + ride, BELT - HIGH - 76).To(frame + 8 + i, Ease.EaseOutQuad)
                    .At(x + to + ride, BELT - HIGH - 130);
            }
            // They land at 1210, 1158, 1106 and 1054, and pull from 1061, 1023, 985 and 947. The
            // turns go on counting, -360 before the fall and -720 after it: whole turns leave them
            // upright, and going back to 0 would roll them the other way.
            float lands = 1210 - i * 52, pulls = WAITS - 104 - i * 38;
            piece.To(KNOTS + i, Ease.Linear).At(WAITS + ride, BELT - HIGH - 76).HopsTo(KNOTS + 30 + i * 2, HOORAY - 4, WAITS + ride, BELT - HIGH - 76, 20, 54)
                // they pull, to hold it back
                .HopsTo(STARTS - 4 + i, PUSH - 3, pulls, BELT - 20, 14, 50)
                .To(PUSH + 12 + i * 2, Ease.EaseOutQuad).At(pulls - 130, BELT - 110 + i * 14).Turn(-360).To(PUSH + 30 + i * 3, Ease.EaseInQuad)
                .At(pulls - 190 + i * 20, GROUND - 20).Turn(-720)
                .HopsTo(STOPS + 30 + i * 4, STOPS + 50 + i * 4, lands, GROUND - 20, 20, 50)
                // they cannot look at it, and go for help
                .Hold(STANDS[3] + 4 + i * 4).HopsTo(STANDS[3] + 5 + i * 4, STANDS[4], lands - 860, GROUND - 20, 20, 26);
        }
    }

    /// <summary>Neither letter nor bag. Code picks one of these looks on each beat.</summary>
    static Symbol drawCorrupted(Document book)
    {
        const float size = 0.46f;
        var bag = ToolBagArt.Build(book);
        var letter = FriendArt.Letter(book);
        var looks = book.Symbol("CLAW_CORRUPTED", 5);
        var saw = new Sketch().Strike(Cuts.Out("-22 0, -18 -190 ^6 16 0 0.7, 18 -160 ~0.1, 22 0"), 5, false);
        var rule = new Sketch().Strike(Outline.Bar(-17, -170, 34, 170), 5, false);
        // Makes a still of one pose as a symbol of its own. The count of parts grows with what is
        // put on looks and keeps the ids apart: the first letter, put after the saw, is
        // CLAW_LOOK1_1.
        void whole(Figure figure, int frame, string pose, float y, float scale) =>
            looks.Put(figure.Play(book.Symbol($"CLAW_LOOK{frame}_{looks.Parts.Count}"), $"1 {pose}")).During(frame, frame).At(0, y).Scale(scale);
        // half of it is still there
        looks.Put(saw).During(1, 1).At(36, -40).Turn(18);
        whole(letter, 1, "emptysad", 0, LETTER);
        looks.Put(new Sketch().Strike(Cuts.Out("0 -58, 60 -56, 62 56, 4 58, -14 36, 8 16, -12 -6, 10 -26"), 5, false)
            .Fill(Outline.Circle(21).At(30, -14), Cream)
            .Fill(Outline.Circle(8).At(27, -10), Ink)).During(1, 1);
        whole(bag, 2, "sobl", -20, size);
        // Put before the letter of this frame, so the tools stick out from behind it. Their
        // outlines are those of the first two tools in drawExchange.
        looks.Put(rule).During(3, 3).At(-34, -40).Turn(-14);
        looks.Put(saw).During(3, 3).At(30, -44).Turn(20);
        whole(letter, 3, "parcel", 0, LETTER);
        whole(bag, 4, "sobr", -20, size);
        whole(bag, 5, "gasp", -20, size);
        // Waits on the first look; without the stop the five would run past one after the other.
        return looks.Stop(1);
    }

    /// <summary>Something is taken out, and a tool is put in. The card with the holes is left over.</summary>
    static void drawExchange(Symbol scene)
    {
        var book = scene.Document;
        // The card is given no end, so it lies there until the scene is over. It touches the
        // ground 16 frames before STANDS[1], bounces once and is at rest on that beat.
        scene.Put(EnvelopeArt.Card()).From(WEEPS + 20).At(BAG, 60).Scale(0.3f).To(STANDS[0] - 20, Ease.EaseOutQuad).At(BAG - 60, -130).Scale(1).Turn(-20)
            .Hold(STANDS[0] + 2).To(STANDS[1] - 16, Ease.EaseInQuad).At(BAG - 210, GROUND - 12).Turn(-374).To(STANDS[1] - 6, Ease.EaseOutQuad)
            .At(BAG - 200, GROUND - 80).Turn(-404)
            .To(STANDS[1], Ease.EaseInQuad).At(BAG - 206, GROUND - 54).Turn(-424);
        var tools = new[]
        {
            new Sketch().Strike(Cuts.Out("-22 0, -18 -190 ^6 16 0 0.7, 18 -160 ~0.1, 22 0"), 5, false),
            new Sketch().Strike(Outline.Bar(-17, -170, 34, 170), 5, false),
            new Sketch().Strike(Curves.Join(Cuts.Needle(120, 9, 0.02f).At(0, -40, 180), Cuts.Arm(50, 18, 14).At(0, 10, 180)), 5, false),
        };
        for (var i = 0; i < tools.Length; i++)
        {
            // Each tool falls between two beats: the first from 1133 to 1187, where its sparks
            // start, 8 frames before the beat at 1195. Because of STANDS[i + 1] there must be
            // fewer tools than STANDS.
            int from = STANDS[i] + 3, to = STANDS[i + 1] - 8;
            scene.Put(tools[i]).During(from, to).At(BAG - 50 + i * 50, -620).Turn(170).To(to, Ease.EaseInQuad).At(BAG - 20 + i * 20, 80).Turn(180);
            scene.Put(book.Once("CLAW_PUTS", puff => puff.Sparks(200, Cream), Puffs.FRAMES)).At(BAG, 30).During(to, to + Puffs.FRAMES - 1);
        }
        // the only thing that moves while it stands still
        scene.Put(new Sketch(Cuts.Drop(40, 1, 11), Rim)).During(STANDS[3] + 30, STANDS[4]).At(BAG - 60, 60).Scale(0.2f).To(STANDS[3] + 54).Scale(1)
            .To(STANDS[4] - 6, Ease.EaseInQuad).At(BAG - 170, GROUND - 44);
    }

    /// <summary>
    /// The small scales are the near views, down to 0.36 at SMILES, aimed 10 above the letter's
    /// middle. From STANDS[0] to STANDS[4] the view is held, so that it rests while the tools fall.
    /// </summary>
    static void drawView(Symbol scene) => scene.Put(scene.Document.Place(), "camFollowMc").At(120, 60).Scale(1)
        // far and low, then along the chain, then at the height of the belt
        .To(60).At(760, 30).Scale(1.1f).To(CLANK - 4).At(800, 30).Scale(0.95f).To(GRABS + 10, Ease.EaseOutQuad).At(800, 30).Scale(0.72f)
        .To(CRACKS - 4).At(800, 10).Scale(0.6f).To(CRACKS + 8, Ease.EaseOutQuad).At(820, 40).Scale(0.8f).Hold(BREAKS - 10)
        .To(BREAKS + 22, Ease.EaseInQuad).At(860, 130).Scale(0.58f).Hold(HUNTS)
        .To(HUNTS + 40).At(960, 40).Scale(0.84f).Hold(KNOTS - 60).To(KNOTS + 10).At(980, 50).Scale(0.8f).To(HOORAY - 20).At(WAITS + 70, 90).Scale(0.6f)
        .Hold(STARTS - 4).To(PUSH).At(WAITS - 74, 112).Scale(0.5f).Hold(STOPS + 4).To(SMILES).At(BAG, BELT - 84).Scale(0.36f).Hold(GONE + 6)
        .To(WEEPS).At(BAG - 70, 80).Scale(0.56f).To(STANDS[0]).At(BAG - 80, 90).Scale(0.6f).Hold(STANDS[4])
        .To(FRAMES).At(BAG - 160, 70).Scale(0.9f);
}
