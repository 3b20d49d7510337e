/*
 * Draws the last enemy into the document as three figures, each made of a table of named poses, a
 * few limbs, and eyes that hang on one of those limbs. Draw builds the figures and plays them into
 * symbols named by the animation enum, with a length in frames and a string of keys: a frame
 * number, then a pose. A pose named in a key must stand in the table of the figure that plays it.
 * The tears are a symbol of their own, put into the crying animation once that has been played.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The last enemy in its three sizes. One small eye and one large one, and whatever is below: all that stays the same. It grows in its second fight,
/// and gets smaller in its third.
/// </summary>
static class PressArt
{
    /// <summary>Small: a trimmer that lost its paper. It may hang lower than it stands for the game.</summary>
    public static Figure Trimmer(Document book, int lower = 0)
    {
        // A row is a pose: its name, then pairs of a name and a number, where lever or drop.long
        // speaks of the limb added below under that name. Only the rest row takes lower; up, chop
        // and away have a y of their own, which stays the same however low the figure is built.
        // From swell to hurt both drop values are -1, where rest has 0.
        var trimmer = new Figure(book, "TRIMMER", new Poses($"""
            rest    y {lower} lid 0.3 tilt -20 looky 0.5 smile -1 open 0.62 drop.long 0 drop.wide 0
            breath  lid 0.55 tilt -26 looky 0.7 open 0.8 lever 12 squash 0.05
            away    y -700 turn -20
            land    squash 0.3 lid 0.7 lever 40
            look    lookx -0.9 looky 0 lid 0.1 tilt -10 open 0.2
            lookr   lookx 0.9 looky 0 lid 0.1 tilt -10 open 0.2
            sob     lid 0.85 open 1 lever 24 squash 0.12 turn 5
            sobl    lid 0.85 open 1 lever 16 squash 0.1 turn -5
            swell   size 0.25 lid 0.1 tilt 10 pupil -0.4 open 1 looky 0 lever 30 drop.long -1 drop.wide -1
            burst   size 0.6 lid 0 tilt 26 pupil -0.6 open 1.2 mouth 0.2 looky 0 lever 60 drop.long -1 drop.wide -1
            rage    lid 0.12 tilt 26 looky 0.7 open 1 lever 10 drop.long -1 drop.wide -1
            pant    lid 0.2 tilt 24 looky 0.5 open 0.7 lever 22 squash 0.05 drop.long -1 drop.wide -1
            up      lid 0 tilt 26 looky 0.9 open 1.1 lever -24 y -120 squash -0.1 drop.long -1 drop.wide -1
            chop    lid 0.5 tilt 26 looky 0.9 open 0.3 lever 46 y 110 squash 0.14 drop.long -1 drop.wide -1
            hurt    lid 0 tilt -18 pupil -0.5 looky -0.8 open 1 turn 16 lever 60 drop.long -1 drop.wide -1
            small   size -0.45 lid 0.5 tilt -28 looky 0.7 open 0.5 lever 50
            """));
        trimmer.Add("lever", "-24 -20, 230 -20, 236 -30, 330 -44 330 36 236 20, 230 10, -24 20 ~0.12", Body, -116, -120, null, -44);
        trimmer.Add("board", "-130 -112, 130 -112, 146 96, -146 96 ^6 20", Strike).Shade(Outline.Bar(-160, 64, 320, 80), Body);
        // The face hangs on the board and not on the lever, so the lever can swing without taking
        // the eyes along.
        trimmer.Eye("board", -62, -36, 36, -1, Body).Eye("board", 50, -34, 54, 1, Body).Mouth("board", 6, 72, 120, Strike, 4);
        trimmer.InFront().Add("drop", Cuts.Drop(56, 2, 17), Rim, -64, -8).Soft();
        return trimmer;
    }

    /// <summary>Grown: the guillotine. Its blade is its upper lip.</summary>
    public static Figure Guillotine(Document book, int lower = 0)
    {
        // The pose centre is drop with y 470 added: the same face and the same blade, with the
        // whole figure moved. That 470 is fixed and does not follow lower. The blade travels
        // between -130 in gapes and 120 in drop.
        var guillotine = new Figure(book, "GUILLOTINE", new Poses($"""
            rest    y {lower} lid 0.34 tilt 20 lookx -0.2 looky 0.7
            breath  lid 0.44 tilt 20 lookx 0.2 looky 0.7 blade.y 16
            tiny    size -0.7 lid 0 pupil -0.5
            grown   lid 0 tilt 26 looky 0 pupil -0.4 blade.y -40
            raise   lid 0.1 tilt 26 looky 0.9 blade.y -60
            drop    blade.y 120 lid 0.5 tilt 24 looky 0.8
            look    lid 0.2 tilt 14 lookx -0.8 looky 0.6 blade.y 10
            lookr   lid 0.2 tilt 14 lookx 0.8 looky 0.3 blade.y 10
            sigh    lid 0.66 tilt -10 lookx 0.3 looky 0.9 blade.y 40 squash 0.06
            gapes   lid 0 tilt 18 lookx 0.2 looky 1 blade.y -130
            bends   lid 0.1 tilt -4 lookx -1 looky 0.9 turn -8 blade.y 50 blade -5
            bendsup lid 0 tilt 10 pupil -0.4 lookx -1 looky 0.9 turn -8 blade.y 40 blade -5
            what    lid 0 tilt -6 pupil -0.4 lookx -0.9 looky 0.5 blade.y -20
            centre  y 470 blade.y 120 lid 0.5 tilt 24 looky 0.8
            hurt    lid 0 tilt -16 pupil -0.5 looky -0.8 turn 12 blade.y -70 blade 8
            """)) { RimWidth = 8 };
        guillotine.Add("post0", "-24 -330, 24 -300, 30 250, -30 250", Body, -196, 0);
        guillotine.Add("post1", "-24 -360, 24 -390, 30 250, -30 250", Body, 196, 0);
        guillotine.Add("foot", "-270 60, -214 0, 214 0 ^7 44, 270 60", Shade, 0, 206);
        // The lower edge slants from -10 on the left to 110 on the right, and the strip of shade
        // climbs by the same 120, so it follows the cutting edge. At 428 wide the blade reaches
        // across both posts, which stand at -196 and 196.
        guillotine.InFront().Add("blade", "-214 -210, 214 -250 ~0.05, 214 110, -214 -10 ~0.04", Strike, 0, -20)
            .Shade("-230 -60, 230 60, 230 140, -230 20", Rim);
        // Both eyes hang on the blade, so blade.y carries the face up and down while posts and
        // foot stay where they are.
        return guillotine.Eye("blade", -98, -130, 52, -1, Body).Eye("blade", 88, -116, 66, 1, Body);
    }

    /// <summary>Whole: the press that everything goes under.</summary>
    public static Figure Press(Document book)
    {
        // Most of the acting is done by head.y, from -90 in roar to 96 in swallow. The eyes hang
        // on the head and travel with it.
        var press = new Figure(book, "PRESS", new Poses("""
            rest    lid 0.46 lidr -0.2 tilt 16 looky 0.8 lookx 0.2
            breath  lid 0.56 lidr -0.2 tilt 16 looky 0.8 lookx -0.2 head.y 14
            away    y -1100
            land    squash 0.2 head.y 80 lid 0.7
            look    lookx -0.9 looky 0.3 lid 0.2 wheel.wide -0.4
            lookr   lookx 0.9 looky 0.3 lid 0.2 wheel.wide 0.2
            open    lid 0.1 tilt 26 looky 0.9 head.y -70 size 0.08
            bite    lid 0.5 tilt 26 looky 0.9 head.y 90
            swallow lid 0.9 tilt 10 looky 0.9 head.y 96 squash 0.14
            burp    lid 0.3 tilt -6 looky -0.4 head.y -20 squash -0.08
            roar    lid 0 tilt 28 looky 0 pupil -0.5 head.y -90 size 0.2
            hurt    lid 0 tilt -16 pupil -0.5 looky -0.8 turn 9 head.y -60 head 6
            """)) { RimWidth = 9 };
        // nobody hides in its mouth
        press.Add("throat", "-300 400, -250 -200, 250 -200, 300 400", Shade);
        // One closed path goes along the outside of the arch and back along its inside, which
        // leaves it open below. The throat is a little wider than that opening, 300 against 290
        // near the bottom, so no gap shows between them.
        press.InFront().Add("frame",
            "-400 420, -330 -260 ~0.04, 330 -260 ~0.14, 400 420 ~0.04, 290 420, 236 -160 ~-0.04, -236 -160 ~-0.12, -290 420 ~-0.04", Body);
        // The wheel is drawn as a full ring with a spoke and flattened by the fixed 0.3. The pose
        // value is added to 1: look, with -0.4, gives 0.6, and lookr, with 0.2, gives 1.2.
        press.Add("wheel", Curves.Join(Outline.Ring(210, 164), Outline.Bar(-190, -17, 380, 34)), Shade, 0, -470)
            .Placed(pose => new Spot(0, -470, 1 + pose["wheel.wide"], 0.3f));
        press.Add("screw", "-40 120, -40 -230 ^8 16, 40 -230, 40 120 ^8 16", Strike, 0, -250);
        press.Add("bed", "-330 80, -300 0, 300 0 ^9 64, 330 80", Shade, 0, 350);
        press.InFront().Add("head", "-200 -150, 200 -150 ~0.1, 270 100 ~0.04, -270 100 ^8 60, -200 -150 ~0.04", Strike, 0, -10);
        return press.Eye("head", -110, -34, 52, -1, Body).Eye("head", 78, -30, 82, 1, Body);
    }

    /// <summary>
    /// Where an animation goes round, its last key lies one frame past its length, such as 83 in 82
    /// frames. The first pose is then not shown twice when frame 82 goes over into frame 1. Where
    /// the last key equals the length, the animation ends in that pose.
    /// </summary>
    public static void Draw(Document book)
    {
        Figure trimmer = Trimmer(book), guillotine = Guillotine(book), press = Press(book);
        // the game holds it at the edge of the view
        Figure high = Trimmer(book, 220), highGuillotine = Guillotine(book, 300);

        // it weeps: how could they dance without it?
        high.Play(BOSS_FINAL_BOSS_2_HEAD_INTRO_ANIM, 170, "1 away 24 away 34 land! 60 rest~ 84 look~ 104 look 118 lookr~ 136 lookr 150 rest 170 breath");
        // The poses sob and sobl turn by 5 and -5, so one round rocks it to both sides.
        high.Play(BOSS_FINAL_BOSS_2_HEAD_CRYING_ANIM, 82, "1 rest 21 sob 42 rest 62 sobl 83 rest");
        // It swells in steps, size 0.25 and then 0.6, and ends in burst. The guillotine takes over
        // from there, from tiny to grown within 20 frames.
        high.Play(BOSS_FINAL_BOSS_2_HEAD_CRYING_TO_TRANSFORM_ANIM, 200,
            "1 breath 30 rest 50 swell! 60 rest 68 swell! 74 breath 79 swell! 97 burst! 108 swell 119 burst! 150 swell 200 burst");
        // This has to come after the crying animation is played, because drawTears fetches that
        // symbol from the book to put the tears into it.
        drawTears(book);

        // the blade grows out of it
        highGuillotine.Play(BOSS_FINAL_BOSS_2_HEAD_CRYING_TO_KARVOSK_ANIM, 240, "1 tiny 20 grown! 60 rest~ 120 breath 180 rest 240 breath");
        highGuillotine.Play(BOSS_FINAL_BOSS_2_HEAD_MOUTH_ATK_FIRST_ANIM, 124, "1 rest 41 drop! 60 raise 82 drop! 100 raise 123 centre! 124 centre");
        // From here on the guillotine built with lower 0 plays, so its rest is 300 higher than in
        // the two animations before. Its munch and hit share their timing with those of the press
        // and the trimmer: 48 frames with the stroke at 21, and 40 frames with hurt from 4 to 20.
        // A change to one alone would make that form strike earlier or later than the others.
        guillotine.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_MUNCH_2, 48, "1 rest 21 drop! 48 rest");
        guillotine.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_HIT_2, 40, "1 rest 4 hurt~ 20 hurt 40 rest");

        // and then it is whole
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_IDLE_ANIM, 82, "1 rest 21 breath 42 rest 62 breath 83 rest");
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_MUNCH_ANIM, 48, "1 rest 21 bite! 48 rest");
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_HIT, 40, "1 rest 4 hurt~ 20 hurt 40 rest");
        // Two rounds of 41 frames: it opens at 21 and 62, and bites at 41 and 82.
        press.Play(BOSS_FINAL_BOSS_2_HEAD_MOUTH_ATK_ANIM, 82, "1 rest 21 open~ 41 bite! 62 open 82 bite! 83 rest");
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_TO_ORGANIC_ANIM, 100, "1 rest 20 look~ 40 lookr~ 64 roar! 100 rest");
        // The outros meet in the pose open: this one ends in it, the next goes round from it, and
        // the last begins with it. Change that pose in one of them and the figure jumps between
        // them.
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_OUTRO_ANIM, 82, "1 rest 20 hurt~ 41 roar! 82 open");
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_OUTRO_MOUTH_ANIM, 82, "1 open 21 bite! 41 open 62 bite! 83 open");
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_OUTRO_MOUTH_LAST_ANIM, 600,
            "1 open 30 roar 41 bite! 70 swallow 90 bite 110 swallow 150 burp~ 180 rest 240 look 300 lookr 360 rest 600 breath");

        // the third time it gets smaller with each corner that flies home
        press.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_INTRO_TILLITS_OVER_ANIM, 131, "1 away 40 away 66 land! 90 look~ 108 lookr~ 124 roar! 131 roar");
        // In this fight rage takes the place of rest as the pose to start from and return to,
        // since rest still shows the drop.
        trimmer.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_MUNCH_3, 48, "1 rage 21 chop! 48 rage");
        trimmer.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_HIT_3, 40, "1 rage 4 hurt~ 20 hurt 40 rage");
        trimmer.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_INTRO, 131, "1 hurt 30 hurt 66 burst! 90 rage~ 110 pant 131 rage");
        trimmer.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_IDLE, 66, "1 rage 17 pant 34 rage 50 pant 67 rage");
        // where it will chop
        var blow = book.Symbol(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_ATK, 98);
        // The mark goes away just before the chop at frame 60. In that pose the board's lower edge
        // comes to about 96 + 110 = 206, which lies within the 225 that the mark reaches down.
        blow.Put(new Sketch().Warning(Outline.Bar(-150, 0, 300, 225), 4)).Until(59).Alpha(0).To(8).Alpha(1);
        trimmer.Play(blow, "1 rage 30 up~ 48 up 60 chop! 80 chop 98 rage");
        trimmer.Play(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_DYING, 524,
            "1 hurt 60 sob 90 sobl 120 sob 150 sobl 180 sob 210 sobl 240 sob 524 small");
        press.Waits("BOSS_FINAL_BOSS_2_");
    }

    /// <summary>Paper tears, one after the other. Code lets each begin when it likes.</summary>
    static void drawTears(Document book)
    {
        const int last = 106;
        var tear = book.Symbol("PRESS_TEAR", last);
        // The tear swells until frame 24, falls 330 by frame 80, and goes on to 620 while it
        // fades. It is gone by frame 105, one before the last, so the jump back to the start is
        // not seen.
        tear.Put(new Sketch(Cuts.Drop(34, 2, 11), Mist)).Scale(0)
            .To(24, Ease.EaseOutQuad).Scale(1)
            .To(80, Ease.EaseInQuad).At(0, 330)
            .To(last - 1).At(0, 620).Alpha(0);
        var all = book.Symbol("PRESS_TEARS");
        foreach (var x in new[] { -44, -30, -16, 22, 40, 58 }) all.Put(tear).At(x, 0);
        // The trimmer in this animation is built 220 lower and has its eyes at about -35, so they
        // are near 185; the tears begin a little above that.
        book.Get(BOSS_FINAL_BOSS_2_HEAD_CRYING_ANIM.id!).Put(all, "cryLoopMc").At(0, 165);
    }
}
