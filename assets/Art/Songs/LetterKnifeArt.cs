/*
 * Builds a swimming knife from a head, a jaw, six slices on a chain of spines and a tail, and
 * poses it through the animations of a boss. Draw makes the figure once and plays it into the
 * boss's symbols; the helpers add waves, warnings, drilled holes and a snapping jaw. The tower
 * does not use that figure: it has a smaller face of its own and separate slices. The table SLICES
 * shapes the body, and POSES moves it by channels that share the names of its parts, or the name
 * swim for the whole chain.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>A letter knife that swims. It has cut itself into slices, and a wave runs through them from the head to the tail.</summary>
static class LetterKnifeArt
{
    /// <summary>
    /// Large x values keep it out at the side: lurk is at 1480, away at 1800 and past at -1900.
    /// wind turns to 90 and whirl to 1530, which is four full turns more. back turns by 180, so its
    /// tilt and lookx change sign to keep the eye right.
    /// </summary>
    static readonly Poses POSES = new("""
        rest    swim 7 jaw 0 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        breath  swim -7 jaw -4 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        gape    swim -5 jaw -30 head 13 lid 0 tilt 20 lookx -0.9 looky 0.2
        bite    swim 4 jaw 0 head -5 x -70 lid 0.45 tilt 22 lookx -0.6 looky 0.5
        rear    swim -13 jaw -20 head 12 turn 54 lid 0.15 tilt 16 lookx -0.8 looky 0.6
        curl    swim 24 jaw -12 head -14 turn -20 lid 0.2 tilt 18 lookx -0.4 looky 0.9
        peek    swim 7 x 960 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        back    swim 7 x 900 turn 180 lid 0.3 tilt -14 lookx 0.6
        fall    swim -10 x 680 jaw -30 head 20 turn -78 lid 0 pupil -0.45 tilt -10 lookx 0 looky -0.8
        away    swim 7 x 1800 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        lurk    swim 7 x 1480 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        side    swim 7 x 640 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        sideb   swim -7 x 660 jaw -6 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        open    swim -5 x 700 jaw -32 head 13 lid 0 tilt 20 lookx -0.9 looky 0.2
        snap    swim 4 x -740 jaw 0 head -4 lid 0.4 tilt 22 lookx -0.6 looky 0.2
        past    swim 7 x -1900 lid 0.4 tilt 22 lookx -0.6
        under   swim 20 x 330 y 900 turn 76 jaw -30 lid 0 tilt 20 lookx -0.9
        leap    swim -12 x 330 y 240 turn 76 jaw -30 lid 0 tilt 20 lookx -0.9
        gone    swim 0 x 640 y 1500 turn -78
        sunk    swim 0 y 1500 turn -78
        wind    swim 24 jaw -30 turn 90 lid 0 tilt 20
        whirl   swim 24 jaw -30 turn 1530 lid 0 tilt 20
        over    swim 12 x 330 y 120 turn 76 jaw 0 lid 0.3 tilt 20 lookx -0.5
        nailed  swim 0 turn -90
        """);

    // how high each slice stands, and how far it is to the next
    static readonly (float Height, float Step)[] SLICES = [(126, 112), (124, 106), (108, 92), (84, 80), (60, 68), (42, 60), (30, 0)];

    public static Figure Build(Document book)
    {
        // The head is the root of the chain, so turning it carries the jaw and the spines along.
        var fish = new Figure(book, "LETTER_KNIFE", POSES) { RimWidth = 8 };
        // both jaws are cut from one blade, so their teeth fit
        fish.Add("head", "-400 30, 10 -122 ~0.12, 10 90 ~-0.16, -50 36, -400 30 ^7 40 0 0.5 0.86", Strike)
            .Shade("-400 30, 60 -60 ~0.07, 60 -200, -400 -200", Body);
        // The path is moved by (30, -60) and the part is set at (-30, 60), so the two cancel out
        // and the jaw lies where it was drawn, now hinged at that point. Change one and the other
        // must follow, or the teeth part.
        fish.Add("jaw", Cuts.Out("-400 30, -50 36 ^7 -40 0 0.5 1.163, 20 30, 26 96, -400 30 ~0.17").At(30, -60), Shade, -30, 60, "head").Under();
        // These carry the part to hang the next spine on and how far along it: first 34 into the
        // head, then one step down the spine before.
        var (last, x) = ("head", 34f);
        // A slice needs the height of the one behind it, so seven rows give six slices and the
        // last row only lends its height.
        for (var i = 0; i < SLICES.Length - 1; i++)
        {
            var ((height, step), after) = (SLICES[i], SLICES[i + 1].Height);
            // The front edge leans back by 0.3 of the height, and back leaves a gap of 17 to the
            // next slice. For the first: 112 - 17 + 37.2 = 132.2, while the next one's front
            // starts at 112 + 37.2 = 149.2.
            float sweep = height * 0.3f, back = step - 17 + after * 0.3f;
            var slice = $"{sweep} {-height}, {back} {-after - 6}, {back} {after * 0.74f} ~-0.16, {sweep} {height * 0.74f} ^2 16, {sweep} {-height} ~0.16";
            // Being hung on one another, the spines add up their swim angles, so a small number
            // bends the whole body. The lag grows by 4 a link, from 4 to 24, and the tail goes on
            // with 28; equal lags would swing the body as one stiff curve.
            fish.Add("spine" + i, Outline.Bar(-70, -height * 0.1f, step + 70, height * 0.2f), Shade, x, 0, last).With("swim").Late(4 * i + 4).Under().Soft();
            // The slice sits on its own spine with the same lag, so the two stay together.
            fish.Add("slice" + i, slice, i % 2 == 0 ? Body : Strike, 0, 0, "spine" + i).Late(4 * i + 4);
            (last, x) = ("spine" + i, step);
        }
        // By now x is 60, the step of the sixth slice. The tail takes the swim angle one and a
        // half times, so it whips further than the body.
        fish.Add("tail", "-26 0, 150 -150 ~0.1, 70 4 ~-0.12, 118 112 ~-0.12, -26 0 ~0.1", Strike, x, 0, last).With("swim", 1.5f).Late(28);
        return fish.Eye("head", -84, -32, 44, -1, Body);
    }

    public static void Draw(Document book)
    {
        var fish = Build(book);
        fish.Play(BOSS_BARRACUDA_INTRO_ANIM, 150, "1 away 20 away 70 side~ 110 sideb 146 lurk~ 150 lurk");
        // out of sight it goes where it likes
        fish.Play(drawWave(book, book.Symbol(BOSS_BARRACUDA_ATK_1_ANIM, 130)), "1 lurk 22 side~ 40 open 50 open 62 snap! 68 snap 104 lurk~ 130 lurk");
        // under and over share x 330 and turn 76, so it comes up and goes down in one column; only
        // the height changes much.
        fish.Play(BOSS_BARRACUDA_ATK_2_ANIM, 150, "1 under 50 under 70 leap! 96 over~ 145 under~ 150 under");
        fish.Play(BOSS_BARRACUDA_ATK_3_ANIM, 120, "1 side 61 sideb 121 side");
        fish.Play(BOSS_BARRACUDA_ATK_3_WARNING_ANIM, 60, "1 side 20 open 40 open 61 side");
        fish.Play(BOSS_BARRACUDA_ATK_3_FALL_ANIM, 61, "1 peek 20 fall! 60 gone~ 61 gone");
        // The wave leaves at 70, while the mouth is open, and is across by 100, ahead of the fish,
        // which is past at 110.
        fish.Play(drawWave(book, book.Symbol(BOSS_BARRACUDA_ATK_4_ANIM, 180), 70, 100), "1 lurk 30 side~ 50 open 70 open 110 past 111 past 180 past");
        fish.Play(BOSS_BARRACUDA_ATK_4_GO_RIGHT_ANIM, 90, "1 away 30 away 90 peek");
        fish.Play(BOSS_BARRACUDA_ATK_4_GO_DOWN_ANIM, 61, "1 rest 16 gape 60 sunk~ 61 sunk");
        // it shows its tail, and thinks better of it
        fish.Play(BOSS_BARRACUDA_1_FLIP_TO_REVERSE_ANIM, 60, "1 lurk 10 lurk 50 back~ 60 back");
        // It begins in back, where the flip to reverse ended, so the two can be played in turn
        // without a jump.
        fish.Play(BOSS_BARRACUDA_1_FLIP_TO_NORMAL_ANIM, 60, "1 back 40 lurk~ 60 lurk");
        fish.Play(BOSS_BARRACUDA_ATK_3_TO_REVERSE_ANIM, 60, "1 side 30 away 60 away");
        fish.Play(BOSS_BARRACUDA_ATK_3_TO_NORMAL_ANIM, 60, "1 away 40 side~ 60 side");
        drawRise(book, fish);
        drawBeat(book);
        drawDrill(book, fish);
        drawTower(book);
        drawJaw(book);
        fish.Waits("BOSS_BARRACUDA_");
    }

    /// <summary>The water that it pushes along when it snaps: as wide as its lane.</summary>
    static Symbol drawWave(Document book, Symbol snap, int from = 50, int to = 72)
    {
        // Two attacks use the wave, so it is built once. The hit box belongs to it, and the
        // smaller copy below has a smaller one.
        var wave = book.Once("KNIFE_WAVE", wave =>
        {
            wave.Put(new Sketch { Detail = 0.7f }.Strike(Cuts.Out("62 -156, 62 156 ~-0.14, 62 -156 ~0.36"), 6));
            wave.HitBox(80, 306).At(4, 0);
        });
        // It crosses from x 640 to -800 at an even speed, in 22 frames by default.
        snap.Put(wave).During(from, to).At(640, 0).To(to, EasingFloat.Ease.Linear).At(-800, 0);
        snap.Put(wave).During(from + 4, to + 4).At(640, 0).Scale(0.7f).To(to + 4, EasingFloat.Ease.Linear).At(-800, 0);
        // The symbol is handed back so that the call can stand as an argument of Play: the waves
        // are put in first and the fish after them.
        return snap;
    }

    /// <summary>At the edge, from below. When it is up, a mark shows where it will bite.</summary>
    static void drawRise(Document book, Figure fish)
    {
        var rise = book.Symbol(BOSS_BARRACUDA_ATK_4_RISE_ANIM, 60);
        var mark = book.Symbol("KNIFE_WILL_BITE");
        mark.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Bar(-640, -90, 960, 180), 5));
        rise.Put(mark, "warningMc");
        fish.Play(rise, "1 side 31 sideb 61 side");
    }

    /// <summary>A snap that one can see: a sickle of water flies out of its mouth.</summary>
    static void drawBeat(Document book)
    {
        // The sickle is gone after 18 frames, which leaves the last 6 of the 24 empty.
        const int flies = 18, end = 24;
        var beat = book.Symbol(FX_BOSS_BARRACUDA_ATK_3_BEAT_ANIM, end);
        // The sickle and both links take this one path, 60 apart in height, so they stay in line
        // as they fly.
        Piece fly(Piece piece, float y) => piece.Until(flies).At(230, y).To(flies, EasingFloat.Ease.EaseOutQuad).At(40, y);
        fly(beat.Put(new Sketch().Strike(Cuts.Out("30 -88, 30 88 ~-0.12, 30 -88 ~0.3"), 5)), 0);
        fly(beat.Link(16, "a"), -60);
        fly(beat.Link(16, "b"), 60);
    }

    /// <summary>Two halves at an edge that open and snap. They only throw, so they are no more than a shadow.</summary>
    static void drawJaw(Document book)
    {
        // The halves rise by frame 30, are open at 34 degrees by 80, hold until 90 and shut in
        // five frames at 95. They stay shut until 109 and then sink.
        const int snap = 95, end = 130;
        var jaw = book.Symbol(BOSS_BARRACUDA_ATK_5_SIDE_ANIM, end);
        var half = new Sketch { Detail = 1.5f }.Rest(Cuts.Out("0 30, -150 30, -206 -60 ~0.2, -70 -196 ~0.16, 0 30 ^6 30 0 0.3 1"));
        // The half is drawn to the left of its hinge. Side -1 keeps it so, and side 1 mirrors it
        // to the right, so one path serves both.
        foreach (var side in new[] { -1, 1 })
            jaw.Put(half).At(0, 240).Scale(-side, 1)
                .To(30, EasingFloat.Ease.EaseOutQuad).At(side * 8, 0).Turn(side * 10).To(80).At(side * 26, 0).Turn(side * 34).Hold(snap - 5)
                .To(snap, EasingFloat.Ease.EaseInQuad).At(0, -10).Turn(0).Hold(snap + 14).To(end, EasingFloat.Ease.EaseInQuad).At(0, 260);
    }

    /// <summary>It turns on its point until it is through; what stays are holes.</summary>
    static void drawDrill(Document book, Figure fish)
    {
        // From 186 to 281 it goes from wind to whirl, 1440 degrees in all.
        var drill = fish.Play(book.Symbol(BOSS_BARRACUDA_ATK_6_ANIM, 284), "1 rest 90 wind~ 150 wind 186 wind 281 whirl 284 whirl");
        var hole = book.Symbol("KNIFE_HOLE");
        hole.Put(new Sketch().Fill(Outline.Ellipse(46, 34), Layer2).Fill(Outline.Ellipse(38, 27).At(0, 3), Ink));
        var holes = book.Symbol("KNIFE_HOLES");
        // Steps of 2.4 radians, about 137 degrees, keep the holes from lining up, while the
        // ellipse widens from 40 by 30 to 194 by 135. The scale runs through 0.6, 0.85 and 1.1.
        for (var i = 0; i < 8; i++)
            holes.Put(hole, "hole" + i).At(MathF.Cos(i * 2.4f) * (40 + i * 22), MathF.Sin(i * 2.4f) * (30 + i * 15)).Scale(0.6f + i % 3 * 0.25f);
        drill.Put(holes, "holesMc");
    }

    /// <summary>Its head on three slices. Code lets them sway, and bars grow out of their sides.</summary>
    static void drawTower(Document book)
    {
        var tower = book.Symbol(BOSS_BARRACUDA_ATK_4_HEAD_LAZER_ANIM);
        (int Half, float Y)[] slices = [(337, 270), (252, 130), (169, -5)];
        // The slices are listed from the lowest and widest up. Their symbols count from 0 but the
        // placed names from 1, so the lowest is base1Mc.
        for (var i = 0; i < slices.Length; i++)
        {
            var (half, y) = slices[i];
            var slice = book.Symbol("KNIFE_SLICE" + i);
            slice.Put(new Sketch().Strike(Outline.Polygon(-half, -40, half - 30, -56, half, 44, 30 - half, 56), 7)
                .Fill(Outline.Polygon(-half + 14, 4, half - 8, -6, half - 12, 36, 38 - half, 46), Body));
            // The box is 40 narrower than the slice, because its ends are slanted.
            slice.HitBox(2 * half - 40, 90);
            tower.Put(slice, $"base{i + 1}Mc").At(0, y);
        }
        var face = new Figure(book, "KNIFE_FACE", new Poses("rest lid 0.1 tilt 20 lookx -0.8")) { RimWidth = 8 };
        face.Add(
            "head", "-300 30, 10 -122 ~0.12, 60 60 ~0.2, -50 50, -300 30 ^6 34 0 0.5 0.86",
            Strike).Shade("-300 30, 60 -60 ~0.07, 60 -200, -300 -200", Body);
        face.Eye("head", -84, -32, 44, -1, Body);
        var head = book.Symbol("KNIFE_HEAD");
        // The face spans x -300 to 60. At 0.9 and moved by 110 it spans -160 to 164, which centres
        // it on the hit circle.
        head.Put(face.Play(book.Symbol("KNIFE_FACE_RESTS"), "1 rest")).At(110, 20).Scale(0.9f);
        head.HitCircle(90);
        tower.Put(head, "headMc").At(0, -170);
    }
}
