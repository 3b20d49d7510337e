/*
 * Builds two clips of the slide: an idle loop of 120 frames and the long scene in which it is
 * used. Draw makes both, and the private methods each add one layer to the scene: tower, card
 * slide, player pieces, letter. They share no objects but the scene; what keeps them in step is
 * the frame constants below, so moving one of those moves bell, pieces, letter and camera
 * together. Places are measured from the foot of the drum, with y growing downwards, so heights
 * above it are negative.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// On a high drum at the end of the table sits a parcel with its hood shut. A ring unrolls a slide from there, somebody gives it a push,
/// and the splash wets half the isle.
/// </summary>
static class SlideArt
{
    /// <summary>The foot of the drum.</summary>
    public const float X = 2230, Y = 300;
    /// <summary>Where it hits the water, from there.</summary>
    public const float SPLASH_X = 1530;
    /// <summary>
    /// HIGH is the top of the drum, BELL_X and BELL_Y the point the bell hangs from. TOP_X is where
    /// the letter tips over the edge, and END_X, END_Y is the lip of the card slide, which the
    /// curve in drawRoll reaches exactly.
    /// </summary>
    const float HIGH = -330, BELL_X = -106, BELL_Y = -150, TOP_X = 70, END_X = 640, END_Y = 60;
    /// <summary>
    /// Frames of the scene, but for RINGS, which is also a frame, and HOPS, which is a count. The
    /// chains below add offsets to them and need rising frames: JUMPS + 82 is 766 and must stay
    /// before SPLASH at 796, for example.
    /// </summary>
    const int FRAMES = 1010, RINGS = 24, UNROLLS = 415, CLIMBS = 636, JUMPS = 684, TIPS = 690, STICKS = 722, SPLASH = 796,
        EAR = 838, GRINS = 872, FOLLOW = 880, ALL = 968, HOPS = 9;

    /// <summary>
    /// The sea level of the isle, brought into this scene's own coordinates by taking off the
    /// height of the foot.
    /// </summary>
    static float water => ParadiseArt.SEA - Y;

    public static Symbol Draw(Document book)
    {
        var idle = book.Symbol(FX_SLIDE_IDLE, 120);
        drawTower(idle);
        // The bell ends upright, as it began, so the loop closes without a jerk.
        idle.Put(bell(book)).At(BELL_X, BELL_Y).To(31).Turn(5).To(91).Turn(-5).To(120).Turn(0);
        // The last pose is set at 121, one frame past the end, and equals the first. Frame 120 is
        // thus the step just before the start, and no pose is shown twice.
        idle.Put(LetterArt.Moves(book, FriendArt.Letter(book), "SLIDE_PARCEL", 120, "1 asleep 61 parcel 121 asleep")).At(0, HIGH - 70).Scale(LetterArt.SIZE);
        idle.Places("camFollowMc");
        drawScene(book, book.Symbol(FX_SLIDE_ACTIVATE, FRAMES));
        return book.Symbol("PARADISE_SLIDE");
    }

    /// <summary>
    /// Its origin is the top of the cord, not the middle of the bell, so turning the symbol swings
    /// it from its hook.
    /// </summary>
    static Symbol bell(Document book) => book.Once("SLIDE_BELL", hangs =>
    {
        hangs.Put(new Sketch(Outline.Bar(-2.5f, 0, 5, 40), ParadiseArt.Land.Tone(4)));
        hangs.Put(Triangles.Small(book)).At(0, 62).Scale(1.25f);
    });

    static void drawTower(Symbol scene)
    {
        var plane = new Plane(scene, ParadiseArt.Land, 3.4f);
        // One outline is the beam, from x -146 to 4, the other the post at its outer end. The
        // beam's underside is at -149, which is why the bell at BELL_Y seems to hang from it; the
        // tier put in afterwards stands over its inner end.
        plane.Put(plane.Blank().Fill(Outline.Bar(BELL_X - 40, BELL_Y - 8, 150, 9), plane.Face)
            .Fill(Outline.Bar(BELL_X - 40, BELL_Y - 8, 9, 200), plane.Face), 0, 0);
        plane.Tier(0, HIGH, 210, 250, 344, 5, 0.18f);
    }

    static void drawScene(Document book, Symbol scene)
    {
        drawTower(scene);
        var rung = scene.Put(bell(book)).At(BELL_X, BELL_Y).Hold(RINGS);
        // Seven swings, twelve frames apart, each weaker than the last on its side: 30, -22.75,
        // 22.5, -16.25, 15, -9.75 and 7.5 degrees. The last falls on frame 102, and the bell is at
        // rest at 120.
        for (var swing = 0; swing < 7; swing++) rung.To(RINGS + 6 + swing * 12, Ease.EaseInOutSine).Turn((swing % 2 == 0 ? 30 : -26) * (1 - swing / 8f));
        rung.To(RINGS + 96).Turn(0);
        // Each mark lasts 39 frames and they start 30 apart, so one is still fading into view of
        // the next and the ringing has no gap.
        foreach (var ring in new[] { RINGS, RINGS + 30, RINGS + 60 })
            scene.Put(Triangles.Sound(book)).During(ring, ring + 39).At(BELL_X, BELL_Y + 60).Scale(1.5f);

        drawRoll(book, scene);
        drawPlayers(book, scene);
        drawLetter(book, scene);
        LetterArt.Drops(book, scene, SPLASH_X, water, SPLASH - 2, SPLASH + 14, 40, 420);
        // The camera's path. Its keys at JUMPS + 34, + 54 and + 82 are those of the sliding letter
        // in drawLetter: halfway down, at the lip, and at the top of the flight. Change them in
        // both places, or the letter leaves the picture.
        scene.Put(book.Place(), "camFollowMc").At(-230, -150).Scale(1)
            .Hold(RINGS + 70).To(240).At(-100, -210).Scale(1.05f)
            .To(UNROLLS - 30).At(60, -260).Scale(0.72f).Hold(UNROLLS + 6)
            .To(UNROLLS + 90).At(330, -140).Scale(1.05f).Hold(560)
            .To(CLIMBS - 10).At(40, -300).Scale(0.6f).Hold(JUMPS - 4)
            .To(JUMPS + 12).At(130, -300).Scale(0.5f)
            .To(JUMPS + 34, Ease.EaseInQuad).At(330, -120).Scale(0.46f)
            .To(JUMPS + 54, Ease.Linear).At(650, -50).Scale(0.54f)
            .To(JUMPS + 82).At(1080, -280).Scale(0.7f)
            .To(SPLASH - 6, Ease.EaseOutQuad).At(SPLASH_X - 20, -30).Scale(0.9f)
            .To(FOLLOW).At(SPLASH_X, 30).Scale(0.72f).To(FRAMES - 6).At(SPLASH_X, -20).Scale(1.15f);
        scene.Stop(FRAMES);
    }

    /// <summary>A cream tongue of card that rolls out over the sea.</summary>
    static void drawRoll(Document book, Symbol scene)
    {
        const int strips = 22;
        (float X, float Y) on(float t)
        {
            // A cubic curve through four points: (90, -322), (230, -310), (330, 100) and the lip
            // (640, 60). Its middle, t = 0.5, is about (301, -112). The letter and the pieces pass
            // near there by fixed numbers in their own methods, so a new curve needs new numbers
            // there too.
            var u = 1 - t;
            return (u * u * u * 90 + 3 * u * u * t * 230 + 3 * u * t * t * 330 + t * t * t * END_X,
                u * u * u * (HIGH + 8) + 3 * u * u * t * (HIGH + 20) + 3 * u * t * t * (END_Y + 40) + t * t * t * END_Y);
        }
        var roll = scene.Put(new Sketch().Card(Outline.Circle(34), Cream, CreamEdge, 8).Line(Outline.Circle(18), CreamEdge, 5));
        // The roll swells up from nothing just before UNROLLS and is at its plain size when the
        // first strip appears.
        roll.At(90, HIGH - 20).Scale(0).Hold(UNROLLS - 30).To(UNROLLS - 12, Ease.EaseOutQuad).Scale(1.2f).To(UNROLLS).Scale(1);
        for (var i = 0; i < strips; i++)
        {
            var ((x, y), (toX, toY)) = (on(i / (float)strips), on((i + 1f) / strips));
            // The 6 added to the length, with the bar starting at -3, makes neighbouring strips
            // overlap where the curve bends, so no gap shows.
            float dx = toX - x, dy = toY - y, length = MathF.Sqrt(dx * dx + dy * dy) + 6;
            var frame = UNROLLS + i * 3;
            var face = new Sketch().Fill(Outline.Bar(-3, 0, length, 30), CreamEdge).Fill(Outline.Bar(-3, 0, length, 20), Cream);
            // The strip's slope in degrees comes from the step to the next point. Strip i appears
            // at UNROLLS + 3i, the last at 478.
            scene.Put(face).At(x, y).Turn(MathF.Atan2(dy, dx) * 180 / MathF.PI).From(frame);
            // The roll reaches the end of a strip three frames after that strip appears. It loses
            // 0.04 of its size per strip, as card is used up: 0.12 is left after 22, and the line
            // after the loop takes that away.
            roll.To(frame + 3, Ease.Linear).At(toX, toY - 16).Turn((i + 1) * 50).Scale(1 - (i + 1) * 0.04f);
        }
        roll.To(UNROLLS + strips * 3 + 8).Scale(0);
    }

    /// <summary>One rings, the others come from the table, and all hop up to where the parcel sits.</summary>
    static void drawPlayers(Document book, Symbol scene)
    {
        var (nodeX, nodeY) = (ParadiseArt.WALK[7].X - X, ParadiseArt.WALK[7].Y - Y);
        for (var i = 0; i < 4; i++)
        {
            // The first piece waits at the node and rings; SEATS is read just for the other three.
            var (startX, startY) = i == 0 ? (nodeX, nodeY) : (FeastArt.SEATS[i].X - X, FeastArt.SEATS[i].Y - Y);
            // On the drum they stand 26 apart, and at the push they crowd together at 7 apart,
            // close behind the letter.
            float topX = -88 + i * 26, pushX = -48 + i * 7;
            var piece = scene.Put(book.Player(i + 1, 20)).At(startX, startY);
            if (i == 0)
                piece.Hold(8).To(RINGS, Ease.EaseOutQuad).At(BELL_X - 22, BELL_Y + 66).Turn(200).To(RINGS + 18, Ease.EaseInQuad).At(nodeX, nodeY).Turn(360);
            else for (var hop = 1; hop <= HOPS; hop++)
            {
                // down from their seats, and nearer one after the other
                var (frame, x) = (40 + i * 12 + hop * 18, startX + (nodeX - i * 46 - startX) * hop / HOPS);
                // One hop of 18 frames, its peak halfway between the last landing and x. The ninth
                // lands at nodeX - i * 46, so they queue up behind the ringer. The last piece is
                // down at frame 256, before it has to climb at 342.
                piece.Hold(frame).To(frame + 9, Ease.EaseOutQuad).At((piece.Keys[^1].X + x) / 2, nodeY - 80).To(frame + 18, Ease.EaseInQuad).At(x, nodeY);
            }
            // They climb 24 frames apart; the last lands on the drum at 378, before the roll
            // starts to grow at 385.
            var up = 270 + i * 24;
            // They draw back by different waits but finish at CLIMBS + 34, then push as one at
            // JUMPS - 2. Later they slide nine frames apart and vanish where they meet the
            // floating letter, at 952, 961, 970 and 979.
            piece.Hold(up).To(up + 20, Ease.EaseOutQuad).At(nodeX * 0.6f, HIGH - 150).Turn(540).To(up + 36, Ease.EaseInQuad).At(topX, HIGH - 18).Turn(720)
                // a push
                .Hold(CLIMBS + 14 + i * 4).To(CLIMBS + 34).At(topX - 12, HIGH - 18).To(JUMPS - 2, Ease.EaseInQuad).At(pushX, HIGH - 18).Turn(732)
                .To(JUMPS + 10).At(topX, HIGH - 18).Turn(720)
                // and after it
                .Hold(FOLLOW + i * 9)
                    .To(FOLLOW + 24 + i * 9, Ease.EaseInQuad).At(330, -70).Turn(1080)
                    .To(FOLLOW + 36 + i * 9, Ease.Linear).At(END_X, END_Y - 34).Turn(1300)
                .To(FOLLOW + 56 + i * 9, Ease.EaseOutQuad).At(END_X + 380, -250).Turn(1620)
                .To(FOLLOW + 72 + i * 9, Ease.EaseInQuad).At(SPLASH_X + (i - 1.5f) * 30, water - 90).Turn(1800).Until(FOLLOW + 72 + i * 9);
        }
    }

    static void drawLetter(Document book, Symbol scene)
    {
        var letter = LetterArt.Full(book);
        // The pose names lose their "empty" at FOLLOW + 78, six frames after the first piece has
        // vanished. At TIPS the letter is squeezed to a sliver and then hidden until SPLASH + 8,
        // while its other side, drawn below, takes its place.
        scene.Put(LetterArt.Moves(book, letter, "SLIDE_LETTER", FRAMES,
                $"1 empty 40 empty 46 emptypeek~ 80 emptypeek 92 empty {CLIMBS - 60} empty {CLIMBS} emptyscared! {JUMPS - 6} emptyscared "
                    + $"{JUMPS + 4} emptywhee {SPLASH} emptywhee "
                + $"{SPLASH + 2} empty {EAR} emptyear~ {GRINS} emptyhappy! {FOLLOW + 70} emptyhappy {FOLLOW + 78} happy~ {FRAMES} happy"))
            .Scale(LetterArt.SIZE).At(10, HIGH - 70).Hold(CLIMBS + 20).To(CLIMBS + 30).At(14, HIGH - 74).Hold(JUMPS - 3)
            .To(TIPS, Ease.EaseInQuad).At(TOP_X, HIGH - 64).Turn(14).Scale(0.02f, LetterArt.SIZE).Hold(TIPS + 1).Scale(0)
            .Hold(SPLASH + 8).Scale(LetterArt.SIZE)
            // under water, and only an ear looks out
            .At(SPLASH_X, water + 220).Turn(360).Hold(EAR - 14).To(EAR).At(SPLASH_X, water + 84).Hold(GRINS - 8)
            .To(GRINS, Ease.EaseOutQuad).At(SPLASH_X, water - 34).To(GRINS + 14).At(SPLASH_X, water - 10).To(GRINS + 30).At(SPLASH_X, water - 20)
            .Hold(ALL).To(ALL + 6).At(SPLASH_X, water - 8).To(ALL + 16).At(SPLASH_X, water - 20).Until(FRAMES - 3);

        // it slides on its face. Whoever goes on a journey needs a stamp
        var back = book.Symbol("SLIDE_BACK", SPLASH - TIPS + 8);
        back.Put(EnvelopeArt.Front(book, "SLIDE_FRONT", false, false));
        // This clip counts from its own start, so scene frames are lowered by TIPS: the stamp
        // lands at 722 - 690 = 32, is pressed flat, and springs back by 44.
        back.Put(EnvelopeArt.Stamp(book)).At(620, -260).Turn(400).Scale(1.5f).To(STICKS - TIPS, Ease.EaseInQuad).At(EnvelopeArt.STAMP_X, EnvelopeArt.STAMP_Y)
            .Turn(EnvelopeArt.STAMP_TURN).To(STICKS - TIPS + 4, Ease.EaseOutQuad).Scale(1.5f, 1.2f).To(STICKS - TIPS + 12).Scale(1);
        // It starts with the place, turn and sliver width at which the other letter ended, so the
        // two look like one card turning over. It sinks to water + 220 at SPLASH + 7, where the
        // first letter comes back one frame later. The clip's 114 frames cover exactly this span.
        scene.Put(back.Stop(back.Frames)).During(TIPS, SPLASH + 7).At(TOP_X, HIGH - 64).Turn(14).Scale(0.02f, LetterArt.SIZE)
            .To(TIPS + 7, Ease.EaseOutQuad).At(TOP_X + 50, HIGH - 30).Scale(LetterArt.SIZE)
            .To(JUMPS + 34, Ease.EaseInQuad).At(300, -100).Turn(62)
                .To(JUMPS + 46, Ease.Linear).At(480, 6).Turn(18)
                .To(JUMPS + 54, Ease.Linear).At(END_X, END_Y - 60).Turn(-8)
            .To(JUMPS + 82, Ease.EaseOutQuad).At(1110, -350).Turn(170).To(SPLASH, Ease.EaseInQuad).At(SPLASH_X, water + 40).Turn(356)
            .To(SPLASH + 7).At(SPLASH_X, water + 220);
    }
}
