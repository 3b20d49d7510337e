/*
 * Builds a spider with six jointed legs and turns it into the clips of its song. The private build
 * makes the figure in three colourings, for the plain, the tame and the little one, and they share
 * the table POSES. Draw plays poses on the plain one clip by clip, leaves the thread and the ball
 * to drawThread, then passes the document to WebArt and LittleSpiderArt. A movement is a string of
 * frames and pose names; frames count from 1, so a loop has its first pose again at its length +
 * 1.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Dividers with too many legs. Its knees stand above its head.</summary>
static class SpiderArt
{
    /// <summary>A bar of its song, and how long its thread is.</summary>
    const int BAR = 92, BALL = 7 * BAR / 2, THREAD = 444;

    /// <summary>
    /// The names on the left are what the movement strings call for, and the channels must match
    /// what build sets up. legs moves the limbs together, while needle0 to needle5 turn single
    /// ones: even numbers are the legs of side -1, odd ones of side 1, so a mirrored pair needs
    /// opposite signs, as 66 and -66 in grip. gripl names only the even ones and thus closes one
    /// side.
    /// </summary>
    static readonly Poses POSES = new("""
        rest    lid 0.14 looky 0.7 lookx -0.3 pupil -0.3
        breath  lid 0.3 tilt 12 looky 0.5 lookx -0.6 legs 9 y 12
        sinks   lid 0.3 tilt 12 looky 0.5 lookx -0.6 legs 4 y 8
        lifts   lid 0 pupil -0.3 looky 0.9 lookx 0 legs -5 y -16
        rear    lid 0 pupil -0.5 looky 0.9 lookx 0 legs -16 y -50
        stab    lid 0.4 tilt 20 looky 1 lookx 0 legs 20 y 46 squash 0.06
        ball    lid 0 pupil -0.4 looky 0 lookx 0 legs 74
        laugh   lid 0.55 tilt -12 looky -0.4 lookx 0 legs -3 y -12
        laughb  lid 0.5 tilt -12 looky -0.4 lookx 0 legs 4 y 8
        away    lid 0.5 tilt 10 looky -1 lookx 0 legs -3 y -1500
        side    turn -90 lid 0.2 tilt 10 lookx 0.9 looky 0 legs -6
        sideb   turn -90 lid 0.2 tilt 10 lookx 0.9 looky 0.5 legs 10 x 16
        sidec   turn -90 lid 0.2 tilt 10 lookx 0.9 looky -0.5 legs -14 x -10
        grip    lid 0.14 looky 0.9 lookx 0 needle0 66 needle1 -66 needle2 62 needle3 -62 needle4 64 needle5 -64
        gripb   lid 0.24 tilt 12 looky 0.9 lookx 0 needle0 78 needle1 -54 needle2 50 needle3 -74 needle4 74 needle5 -52 y 14
        gripl   lid 0 looky 0.9 lookx 0.6 needle0 66 needle2 62 needle4 64
        measure lid 0.5 tilt 8 looky 1 lookx 0 needle0 66 needle1 -66 needle2 62 needle3 -62 needle4 64 needle5 -64
        measurel lid 0.5 tilt 8 looky 0.8 lookx -0.9 needle0 66 needle1 -66 needle2 62 needle3 -62 needle4 64 needle5 -64
        measurer lid 0.5 tilt 8 looky 0.8 lookx 0.9 needle0 66 needle1 -66 needle2 62 needle3 -62 needle4 64 needle5 -64
        duck    lid 0.5 tilt 20 looky 1 lookx 0 legs 30 y 40 squash 0.14
        leap    lid 0 tilt 20 looky 1 lookx 0 legs 50 squash -0.06
        shy     lid 0.3 tilt -16 looky 0.5 lookx -0.7 legs 6 y 10
        dancea  lid 0.1 tilt -10 lookx -0.6 legs -12 turn -7 y -20
        danceb  lid 0.1 tilt -10 lookx 0.4 legs 12 turn 7 y 16
        hugs    lid 1 tilt -10 legs 56 y 20 squash 0.04
        stepsa  lid 0.2 looky 0.9 lookx -0.4 legs 30 turn -6
        stepsb  lid 0.2 looky 0.9 lookx -0.6 legs 10 turn 6 y -16
        """);

    /// <summary>
    /// One row for each pair of legs, from the longest to the shortest. Up is how far the thigh is
    /// turned from the body, Out is the lean that is left to the needle once both joints are added
    /// up.
    /// </summary>
    static readonly (float Up, float Thigh, float Out, float Needle)[] LEGS = [(128, 290, 10, 540), (112, 210, 6, 430), (92, 126, -3, 350)];

    /// <summary>Tame, it is dull rose and has found out that its legs can close.</summary>
    public static Figure Build(Document book, bool isTame = false) =>
        isTame ? build(book, "DIVIDERS_TAME", GuestArt.ROSE, GuestArt.DARK, GuestArt.EDGE) : build(book, "DIVIDERS", Strike, Body, 0);

    /// <summary>Their small relation in the webs, who only looks.</summary>
    public static Figure Little(Document book) => build(book, "DIVIDERS_LITTLE", Land.Cavern.Far, Land.Cavern.Tone(1.4f), Land.Cavern.Tone(2));

    static Figure build(Document book, string name, uint light, uint dark, uint edge)
    {
        var spider = new Figure(book, name, POSES) { RimWidth = 8, Detail = 0.6f, Edge = edge };
        for (var i = 0; i < 6; i++)
        {
            // Leg 0 gives side -1 and row 0, leg 5 gives side 1 and row 2.
            var (side, row, (up, thigh, angle, needle)) = (i % 2 * 2 - 1, i / 2, LEGS[i / 2]);
            var colour = row == 1 ? dark : light;
            var point = Curves.Join(Cuts.Needle(needle, 15, 0.012f), Outline.Circle(26));
            // Under legs the thighs of row 0 and row 2 turn against each other and those of row 1
            // keep still, because row - 1 gives -1, 0 and 1.
            spider.Add("thigh" + i, Cuts.Arm(thigh, 19, 14), colour, side * 62, 8, null, -side * up).With("legs", side * (row - 1)).Late(i * 3);
            // The needle hangs from the end of its thigh and turns with it, so its own turn first
            // takes the thigh's back. In row 0 on side 1 that is -128 + (128 - 10) = -10: the
            // needle leans by 10, however high the knee stands. Changing Up therefore moves the
            // knee but not the lean.
            spider.Add("needle" + i, point, colour, 0, thigh, "thigh" + i, side * (up - angle)).With("legs", side).Late(i * 3);
        }
        spider.InFront().Add("cap", "-15 0, -26 -84, 26 -84 ~0.12, 15 0", dark, 0, -66, null, 9);
        spider.Add("head", Outline.Circle(92), light);
        return spider.Eye("head", 0, 0, 60, -1, dark);
    }

    public static void Draw(Document book)
    {
        var spider = Build(book);
        drawThread(book, spider);
        spider.Play(BOSS_SPIDER_ATTACK01, 60, "1 rest 20 rear 31 stab! 61 rest");
        spider.Play(BOSS_SPIDER_LAUGH_OUT, 90, "1 laugh 9 laughb 17 laugh 25 laughb 33 laugh 41 laughb 49 laugh 57 laughb 90 away");
        spider.Wakes(book.Symbol(BOSS_SPIDER_LAUGH_OUT_REVERSE, 140), _ => "1 laugh 9 laughb 17 laugh 25 laughb 33 laugh 41 laughb 49 laugh 61 laugh");
        spider.Play(BOSS_SPIDE_SPIN_ATK_IN, 46, "1 rest 16 lifts 46 ball~");
        spider.Wakes(book.Symbol(BOSS_SPIDER_WALK_LEFT_INTRO, 108), _ => "1 side 16 sideb 31 side 46 sidec 61 side");
        // The walk meets its neighbours in the pose side: the intro ends on it, the loop of 46
        // frames starts on it and has it again at 47, and the way out starts on it. Another pose
        // at one of these seams would show as a jump.
        spider.Play(BOSS_SPIDER_WALK_LEFT, BAR / 2, "1 side 12 sideb 24 side 36 sidec 47 side");
        spider.Rest(book.Symbol(BOSS_SPIDER_WALK_LEFT_OUT, 40), "1 side 20 sideb 41 side", Rest);
        book.Symbol(BOSS_HEAD_SPIN_OUT, 40).Shards(320, Rest);
        WebArt.Draw(book);
        LittleSpiderArt.Draw(book);
        spider.Waits("BOSS_");
    }

    /// <summary>It hangs from its place, and swings; as a ball it swings out far.</summary>
    static void drawThread(Document book, Figure spider)
    {
        var fall = book.Symbol(BOSS_SPIDER_IN, BAR);
        var drop = book.Symbol("SPIDER_DROP", BAR);
        // Halfway, at 46, it hangs 26 higher, and at 93 it is back at 0, so the drop can repeat
        // without a jerk.
        drop.Put(book.Symbol("SPIDER_SWING"), "swingMc").To(BAR / 2).At(0, -26).To(BAR + 1).At(0, 0);
        fall.Put(drop, "dropMc").At(0, -THREAD - 260).To(BAR, Ease.EaseOutSine).At(0, 0);

        // The bar runs from -300 to THREAD, so its lower end is where the spider is put, and 300
        // of it reach above the point that it swings about.
        var thread = new Sketch(Outline.Bar(-3, -300, 6, THREAD + 300), Rest);
        // These frames are those of the swing below, which turns at 24 and 70 and is upright at
        // 93: it sinks at one far end and lifts at the other. A new length for one needs new
        // frames for the other.
        spider.Play(book.Symbol("SPIDER_HANGS", BAR), "1 rest 24 sinks 47 rest 70 lifts 93 rest");
        var hangs = book.Symbol("SPIDER_ON_THREAD", BAR);
        hangs.Put(thread);
        hangs.Put("SPIDER_HANGS").At(0, THREAD);
        swing(book.Symbol(FX_SPIDER_DANCE_111, BAR).Put(hangs, "spiderMc"), BAR, 5);

        spider.Play(book.Symbol("SPIDER_BALL", BAR), "1 ball 93 ball");
        var ball = book.Symbol("SPIDER_BALL_ON_THREAD", BALL);
        ball.Put(thread);
        // 2880 is eight whole turns, so at 323, one past the 322 frames of BALL, it stands as it
        // began. Anything but a multiple of 360 would make the loop jump.
        ball.Put("SPIDER_BALL").At(0, THREAD).To(BALL + 1, Ease.EaseInOutSine).Turn(2880);
        // drawn back for a bar, then slowly across the room
        const float far = 38;
        var swings = book.Symbol("SPIDER_BALL_SWINGS", BALL);
        // The three parts fill BALL exactly: 92 frames out to 38, 138 across to -38 and 92 back to
        // 0.
        swings.Put(ball).To(BAR + 1, Ease.EaseInOutSine).Turn(far).To(BALL - BAR + 1, Ease.EaseInOutSine).Turn(-far)
            .To(BALL + 1, Ease.EaseInOutSine).Turn(0);
        // The outer clip has just two frames; the long movement belongs to ballMc inside it.
        var whirl = book.Symbol(FX_SPIDER_DANCE_BALL, 2);
        var knot = book.Symbol("SPIDER_KNOT");
        knot.Put(new Sketch(Outline.Circle(9), Rest));
        whirl.Put(knot, "knotMc");
        whirl.Put(swings, "ballMc");
    }

    /// <summary>To and fro once in so many frames, until its clip ends.</summary>
    static void swing(Piece piece, int round, float angle)
    {
        // A round of 92 gives the keys 24, 70 and 93: out after a quarter, over to the other side
        // after three quarters, upright at the end. Since a round closes at 0, the next can follow
        // on without a jump.
        for (var from = 0; from < piece.Last; from += round)
            piece.To(from + round / 4 + 1, Ease.EaseOutSine).Turn(angle)
                .To(from + round * 3 / 4 + 1, Ease.EaseInOutSine).Turn(-angle)
                .To(from + round + 1, Ease.EaseInSine).Turn(0);
    }
}
