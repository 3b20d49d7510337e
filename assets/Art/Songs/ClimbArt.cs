/*
 * Draws a stapler boss and the flowers of its tower, and plays both into the symbols of their
 * attacks, starting from Draw. The stapler is put together from addArms and addJaws; drawGuns uses
 * the same two for separate figures, so that jaws, eye and arms can be nested as pieces of their
 * own. Timing hangs on ROUND and BURSTS, though several pose strings carry such frames as plain
 * numbers. Symbols that others nest, such as the mark of dashes, have to be filled before they are
 * put.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A stapler that wants everybody to stay, and the flowers of its tower: punches with petals for tubes.</summary>
static class ClimbArt
{
    /// <summary>Two beats of its song.</summary>
    const int ROUND = 55;
    /// <summary>A beat after it has tucked itself in, or opened its eye.</summary>
    const int BURSTS = 28;
    /// <summary>Where its shots begin.</summary>
    const int MUZZLE = 180;

    /// <summary>It looks to the right, and turns around its eye.</summary>
    static readonly Poses STAPLER = new("""
        rest    aim 90 top -14 base 10 arms 0 lid 0.24 tilt 10 looky 0.5
        breath  aim 90 top -20 base 14 arms 8 lid 0.34 tilt 10 looky 0.6 y -8
        tucked  aim 90 top 4 base -4 arms -34 lid 0.5 tilt 24 squash 0.06
        burst   aim 90 top -52 base 44 arms 46 lid 0 pupil -0.4
        small   aim 90 top 4 base -4 arms -34 lid 0.9 size -0.999
        up      aim -90 top -14 base 10 arms 0 lid 0.24 tilt 10 looky -0.6
        upwide  aim -90 top -26 base 20 arms 12 lid 0.12 tilt 16 looky -0.8 y 10
        below   aim -90 top 4 base -4 arms -30 lid 0.4 tilt 10 looky -0.8 y 560
        proud   aim -90 top 4 base -4 arms -62 lid 0.5 tilt -6 looky -0.3 crown 1
        prouder aim -90 top 4 base -4 arms -50 lid 0.62 tilt -6 looky -0.3 y -14 size 0.06 crown 1
        angry   aim -90 top -8 base 6 arms -30 lid 0.1 tilt 26 looky 0.4 size 0.14 crown 1
        dizzy   aim 450 top -40 base 34 arms 40 lid 0 pupil -0.4
        """);

    /// <summary>
    /// These poses name no aim, as the direction comes from turning the symbol that holds the jaws.
    /// </summary>
    static readonly Poses FACE = new("""
        ready   top -22 base 16
        hold    top -24 base 18 x 3
        fire    top -50 base 42 x -26 squash -0.06
        shut    top 3 base -3
        """);

    /// <summary>
    /// Serves the whole stapler and the jaws alone, so a change here shows in both. Base has to
    /// come before tongue, which hangs on it and needs no aim of its own.
    /// </summary>
    static void addJaws(Figure stapler)
    {
        stapler.Add("base", "-34 10, 56 18, 150 18, 178 46 ~0.06, 20 64 ~0.04, -34 10 ~0.2", Shade).With("aim");
        stapler.Add("tongue", "26 6, 140 6, 140 20 ^7 15, 26 20", Rim, 0, 0, "base").Soft();
        stapler.Add("top", "-52 -26, 40 -74 ~0.14, 164 -36 ~0.1, 176 28 ~0.06, 160 0, 146 30, 130 0, 20 14, -52 -26 ~0.1", Strike).With("aim")
            .Shade("-60 -22, 190 -16, 190 60, -60 60", Body);
    }

    static void addArms(Figure stapler)
    {
        foreach (var (side, name) in new[] { (1, "right"), (-1, "left") })
        {
            // The arms spread around 90 + aim, and a higher arms value closes them. At rest that
            // is 180 + 58 = 238 and 180 - 58 = 122; burst, with 46, gives 192 and 168; tucked,
            // with -34, gives 272 and 88.
            stapler.Add("arm" + name, Cuts.Arm(150, 15, 11), Body).Late(side + 1)
                .Placed(pose => new Spot(0, 0, 1, 1, 90 + pose["aim"] + side * (58 - pose["arms"])));
            stapler.Add("hand" + name, "-44 0, 44 0, 44 66, 22 50, 22 20, -22 20, -22 50, -44 66", Strike, 0, 146, "arm" + name).Late(side + 4);
        }
    }

    static Figure stapler(Document book)
    {
        var stapler = new Figure(book, "STAPLER", STAPLER) { RimWidth = 7 };
        addArms(stapler);
        // This call changes where later parts go, so its place counts: arms are added before it,
        // jaws, hinge and crown after it.
        stapler.InFront();
        addJaws(stapler);
        stapler.Add("hinge", Outline.Circle(58), Strike).Over();
        // The pose value crown is the height scale: at 1 it stands in full, and on the way between
        // poses it rises or folds flat.
        stapler.Add("crown", "-44 -16, 44 -16 ^4 40, 34 14, -34 14", Rim).Placed(pose => new Spot(8, -182, 1, pose["crown"])).Soft();
        return stapler.Eye("hinge", 0, 0, 40, 1, Body);
    }

    /// <summary>Tubes are its petals. What is up grows out of the edge of the view.</summary>
    static Figure flower(Document book)
    {
        const int petals = 6;
        // Out has spin 420, which is swell's 60 and one whole turn, so the petals whirl once as
        // the head shoots up. Gone and bud leave the head a hundredth of its size.
        var flower = new Figure(book, "PUNCH", new Poses("""
            rest    lid 0.3 tilt 8 looky -0.5 spin 0 lean -5
            nod     lid 0.44 tilt 8 looky 0.2 spin 14 lean 5 squash 0.05
            duck    lid 0.6 tilt 20 spin -30 head.y 26 squash 0.1
            swell   lid 0 pupil -0.3 tilt 20 looky -0.8 spin 60 head.y 8 head.wide 0.24 head.long 0.24
            out     lid 0 pupil -0.3 tilt 24 looky -0.8 spin 420 head.y -426 head.wide 0.3 head.long 0.3
            gone    head.y -426 head.wide -0.99 head.long -0.99 lean 0
            bud     head.wide -0.99 head.long -0.99 lean 0
            shut    head.y 60 head.wide -0.9 head.long -0.9 stem.long -0.9
            hop     lid 0 tilt 10 looky -0.8 spin 120 head.y -46 head.wide 0.1 head.long 0.1
            """)) { RimWidth = 4 };
        flower.Add("stem", "-9 6, -6 -54, 6 -54, 9 6", Body).With("lean");
        flower.Add("leafl", Cuts.Needle(46, 9), Shade, -5, -6, null, 108).With("lean");
        flower.Add("leafr", Cuts.Needle(46, 9), Shade, 5, -6, null, -108).With("lean");
        flower.InFront().Add("head", Outline.Circle(21), Strike, 0, -66);
        for (var i = 0; i < petals; i++)
        {
            // Six petals sit 60 degrees apart, and an even count lets the two colours alternate
            // all the way round. At distance 28 with radius 13.5 each begins 14.5 from the centre,
            // tucked under the head of radius 21.
            var angle = i * 360f / petals;
            flower.Add("petal" + i, Outline.Ring(13.5f, 6), i % 2 == 0 ? Strike : Body, 0, 0, "head")
                .Placed(pose => Around(angle + pose["spin"], 28)).Under();
        }
        return flower.Eye("head", 0, 0, 15, 1, Body);

        // Turns an angle and a distance into a place, and turns the petal by the same angle so
        // that it keeps facing outwards.
        static Spot Around(float degrees, float distance)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new Spot(cos * distance, sin * distance, 1, 1, degrees);
        }
    }

    public static void Draw(Document book)
    {
        drawFlower(book);
        drawSpark(book);
        var boss = stapler(book);
        // The 28 stands here as a plain number and does not follow BURSTS when that changes.
        boss.Play(BOSS_FINAL_BOSS_1_CANNON_OUT_ANIM, 40, "1 rest 14 tucked 28 burst~ 40 small");
        boss.Play(BOSS_FINAL_BOSS_1_RAMP_DOWN_INTRO_ANIM, 60, "1 below 52 upwide~ 60 up");
        // The three crown scenes join by their poses: this one ends proud, where the next begins;
        // that one ends angry, where the outro begins.
        boss.Play(BOSS_FINAL_BOSS_1_CROWN_INTRO_ANIM, 112, "1 below 84 proud~ 98 prouder 112 proud");
        boss.Play(BOSS_FINAL_BOSS_1_CROWN_INTRO_2_ANIM, 222, "1 proud 28 prouder 56 proud 84 prouder 112 proud 222 angry");
        // Aim runs from -90 to 450, one and a half turns, and then back to 90, a whole turn the
        // other way.
        boss.Play(BOSS_FINAL_BOSS_1_CROWN_OUTRO_ANIM, 56, "1 angry 12 angry 28 dizzy~ 56 rest");
        drawJumps(book, boss);
        drawGuns(book);
        boss.Waits("BOSS_FINAL_BOSS_1_");
    }

    static void drawFlower(Document book)
    {
        var flower = ClimbArt.flower(book);
        // The closing rest is keyed one frame past the end, so the loop runs from frame 55 into
        // frame 1 without showing the same pose twice. The two below end at ROUND itself, as they
        // play through once to rest.
        flower.Play(BOSS_FINAL_BOSS_1_FLOWER_IDLE_ANIM, ROUND, $"1 rest 14 nod 28 rest 42 nod {ROUND + 1} rest");
        flower.Play(BOSS_FINAL_BOSS_1_FLOWER_INTRO_ANIM, ROUND, $"1 shut 28 swell~ {ROUND} rest");
        flower.Play(BOSS_FINAL_BOSS_1_FLOWER_JUMP_WALL_ANIM, ROUND, $"1 rest 14 duck 28 hop! {ROUND} rest");
        // three beats: it ducks, swells, and is out there
        const int ducks = 28, swells = 56, bursts = 84, end = 140;
        var jump = book.Symbol(BOSS_FINAL_BOSS_1_FLOWER_JUMP_ANIM, end);
        var goal = new Sketch().Warning(Outline.Circle(66), 5);
        jump.Put(new Sketch().Warning(Outline.Bar(-26, -420, 52, 300), 4)).Until(bursts - 1).Alpha(0).To(12).Alpha(0.8f);
        // The goal is where the head arrives: its own -66 and the -426 of pose out make -492. Move
        // one and the other has to follow. It swells after each beat and goes on the frame before
        // the burst.
        jump.Put(goal).Until(bursts - 1).At(0, -492).Scale(0).To(12, Ease.EaseOutBack).Scale(1)
            .Hold(ducks).To(ducks + 6).Scale(1.2f).To(swells).Scale(1).To(swells + 6).Scale(1.25f).To(bursts - 1).Scale(0.9f);
        // After the burst the head goes back from -426 to its stem between gone and bud, too small
        // to be seen, and then swells up again there.
        flower.Play(jump, $"1 rest {ducks} duck {swells} swell~ {bursts} out {bursts + 1} gone= {bursts + 14} bud= {bursts + 34} swell~ {end} rest");
    }

    /// <summary>Paper that flies out of the muzzle.</summary>
    static void drawSpark(Document book)
    {
        var spark = book.Symbol(BOSS_FINAL_BOSS_1_CANNON_PARTICLE_ANIM, 100);
        spark.Put(new Sketch(Outline.Polygon(-9, -5, 10, -8, 7, 7, -8, 8), Cream)).Alpha(0.8f).To(100, Ease.Linear).Turn(300).Alpha(0);
    }

    /// <summary>A ring of dashes tells that it will burst.</summary>
    static Symbol putMark(Symbol symbol)
    {
        // Two symbols get this mark; Once lets them share one drawing of the dash instead of
        // filling the same id again.
        var dash = symbol.Document.Once("STAPLER_DASH", drawn => drawn.Put(new Sketch(Outline.Bar(190, -5, 50, 10), Cutline)));
        // Twelve dashes, 30 degrees apart. Each reaches from 190 to 240 at full size, so the ring
        // opens from 114 to about 218 at its inner edge, and is gone on the frame of the burst.
        for (var i = 0; i < 12; i++) symbol.Put(dash).Until(BURSTS - 1).Turn(i * 30).Scale(0.6f).Alpha(0).To(8).Alpha(1).To(BURSTS - 1).Scale(1.15f);
        return symbol;
    }

    /// <summary>It whirls through the air.</summary>
    static void drawJumps(Document book, Figure boss)
    {
        const int end = 56;
        var mark = putMark(book.Symbol("STAPLER_BURSTS", BURSTS));
        foreach (var row in new[]
        {
            BOSS_FINAL_BOSS_1_CANNON_JUMP, BOSS_FINAL_BOSS_1_CANNON_JUMP_HARD, BOSS_FINAL_BOSS_1_CANNON_JUMP_INTRO, BOSS_FINAL_BOSS_1_CANNON_JUMP_INTRO_HARD,
        })
        {
            var jump = book.Symbol(row, end);
            // The mark is as long as its stay, 28 frames, so it runs through once and does not
            // start over.
            jump.Put(mark, "warningMc").Until(BURSTS);
            boss.Play(jump, $"1 rest 8 tucked {BURSTS} burst! {end} rest");
        }
    }

    /// <summary>Where code turns the jaws around the eye. The cannon looks down; a mark in front of it tells to keep behind it.</summary>
    static void drawGuns(Document book)
    {
        // Arms breathe over 110 frames, while face and aims are 55 long: two shots to a breath.
        // Changing ROUND alone leaves the 10, 28 and 40 of the face where they are.
        const int end = ROUND, round = 2 * ROUND;
        var jaws = new Figure(book, "STAPLER_JAWS", FACE) { RimWidth = 7 };
        addJaws(jaws);
        var face = jaws.PlayHurting(book.Symbol("STAPLER_FACE", end), $"1 fire 10 shut 28 shut 40 ready {end} hold");
        var aims = book.Symbol("STAPLER_AIMS", end);
        // Drawn as if the muzzle looked to the right, widening from 140 at x 180 to 660 at x 430.
        // It lies beside the jaws in one symbol, so it turns with them.
        var cone = new VectorPath().MoveTo(MUZZLE, -70).LineTo(430, -330).BowTo(430, 330, 0.2f).LineTo(MUZZLE, 70).Close();
        aims.Put(new Sketch { Detail = 0.5f }.Warning(cone, 5)).From(20).Alpha(0).To(34).Alpha(0.8f);
        aims.Put(face, "faceMc");

        var ball = new Figure(book, "STAPLER_BALL", new Poses("""
            rest    lid 0.24 tilt 10
            wide    lid 0 pupil -0.4
            """)) { RimWidth = 7 };
        ball.Add("hinge", Outline.Circle(58), Strike);
        ball.Eye("hinge", 0, 0, 40, 1, Body);
        var eye = putMark(book.Symbol("STAPLER_EYE", BURSTS));
        ball.PlayHurting(eye, $"1 wide 12 wide {BURSTS} rest");

        // Jaws and eye are separate named pieces, so the jaws can turn while the eye stays
        // upright. The parameter jaws hides the figure of the same name outside.
        Symbol head(string name, Symbol jaws)
        {
            var head = book.Symbol(name);
            head.Put(jaws, "faceToRotateMc");
            head.Put(eye, "eyeMc");
            return head;
        }
        var arms = new Figure(book, "STAPLER_ARMS", STAPLER) { RimWidth = 7 };
        addArms(arms);
        // Puts marks, arms and head in that order and returns the piece of the head, so that the
        // caller can turn it without turning the arms. With no marks there is no warningMc at all.
        Piece gun(ModelFlashAnimation row, string pose, string breath, Symbol head, VectorPath[] marks)
        {
            var symbol = book.Symbol(row, round);
            if (marks.Length > 0)
            {
                var lines = new Sketch { Detail = 0.5f };
                foreach (var way in marks) lines.Warning(way, 4);
                var mark = book.Symbol(row.id + "_MARKS");
                mark.Put(lines);
                symbol.Put(mark, "warningMc");
            }
            symbol.Put(arms.PlayHurting(book.Symbol(row.id + "_ARMS", round), $"1 {pose} {ROUND} {breath} {round + 1} {pose}"));
            return symbol.Put(head, "headMc");
        }
        // The bar begins at the muzzle and turns around the eye. As y grows downwards, 90 points
        // straight down and -45 up to the right.
        static VectorPath line(float degrees) => Outline.Bar(MUZZLE, -25, 1200, 50).At(0, 0, degrees);
        gun(BOSS_FINAL_BOSS_1_CANNON_ANIM, "rest", "breath", head("STAPLER_CANNON", aims), []).Turn(90);
        // One head serves both ramps; unlike that of the cannon, it holds the bare face without
        // the cone.
        var free = head("STAPLER_HEAD", face);
        gun(BOSS_FINAL_BOSS_1_RAMP_UP_ANIM, "rest", "breath", free, [line(-45)]);
        gun(BOSS_FINAL_BOSS_1_RAMP_DOWN_ANIM, "up", "upwide", free, [line(45), line(90), line(135)]);
    }
}
