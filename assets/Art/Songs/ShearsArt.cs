/*
 * Draws the shears, a figure of two mirrored halves held by a screw, and all that belongs to them.
 * Build puts together the whole figure, also in its tame colours, and Half gives a single half as
 * a symbol of its own. Draw plays the poses into the animations and then draws the head, the arms
 * and the lasers. The order there matters to the lasers, which use the face symbol that drawHead
 * makes. All blades come from one outline, steel, drawn for the left half and mirrored for the
 * right.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The first to come: two blades, and a finger ring for each ear. They fold, stab, open flat, and throw a blade.</summary>
static class ShearsArt
{
    /// <summary>Code takes what is fully there for something that hurts.</summary>
    const float SEEN_ONLY = 0.99f;

    /// <summary>
    /// The names in the rows are those of the limbs: left, right, bladel, blader and screw, as
    /// addHalf and addScrew add them. Rename a limb and its numbers no longer reach it. The angles
    /// of the halves are mostly mirrored, such as -88 and 88 in flat; the stabs keep one blade
    /// nearly straight and swing the other away.
    /// </summary>
    static readonly Poses POSES = new("""
        rest    left -7 right 7 lid 0.42 tilt 12 lookx 0.5 looky 0.3
        breath  left -13 right 13 lid 0.56 tilt 12 squash 0.05 y 14
        look    left -4 right 4 turn -9 lid 0.3 tilt 8 lookx -0.9 looky -0.2
        lookr   left -10 right 10 turn 8 lid 0.3 tilt 8 lookx 0.9 looky -0.2
        wide    left -31 right 31 lid 0.16 tilt 20 looky 0.7 lookx 0
        stabl   left -2 right 34 turn 17 y 36 lid 0.2 tilt 20 lookx -0.6 looky 0.8
        stabr   left -34 right 2 turn -17 y 36 lid 0.2 tilt 20 lookx 0.6 looky 0.8
        up      left -2 right 2 turn 180 lid 0.2 tilt 18 looky 0.9 lookx 0
        flat    left -88 right 88 y 30 lid 0 pupil -0.35 tilt 0 lookx 0 looky 0
        pull    left -26 right 12 turn 14 lid 0.55 tilt 16 lookx -0.9 looky 0.2 bladel.y 40
        thrown  left -40 right 4 turn -8  lid 0.1 tilt 22 lookx -1 looky 0.1 bladel.long -1 bladel.wide -1
        hurt    left -52 right 14 turn 24 x 40 lid 0 tilt -16 pupil -0.5 lookx 0.2 looky -0.7
        loose   left -20 right 20 lid 0 pupil -0.5 lookx 0 looky 0.5 screw.y -210 screw 200
        apart   left -76 left.x -250 left.y 110 right 40 right.x 260 right.y 170 lid 0.5 tilt -20 looky 0.7 lookx 0 screw.x 120 screw.y 420 screw 700
        """);

    /// <summary>Tame, they are dull rose and cut garlands.</summary>
    public static Figure Build(Document book, bool isTame = false)
    {
        var shears = new Figure(book, isTame ? "SHEARS_TAME" : "SHEARS", POSES) { RimWidth = 7, Edge = isTame ? GuestArt.EDGE : 0 };
        var (light, dark, low) = isTame ? (GuestArt.ROSE, GuestArt.DARK, GuestArt.EDGE) : (Strike, Body, Shade);
        // The right half comes first and in the darker pair of colours, then the left one in front
        // of it, and the screw last, since it hangs on the left half.
        addHalf(shears, "right", "blader", dark, low, 1);
        shears.InFront();
        addHalf(shears, "left", "bladel", light, dark, -1);
        addScrew(shears);
        return shears;
    }

    /// <summary>
    /// One half with its eye, to be turned as a whole: its pivot at the origin and its point downwards. At the given turn the eye stands upright.
    /// </summary>
    public static Symbol Half(Document book, bool isFront, float turn, int frames)
    {
        // The figure turns by -turn and the half by turn, so the two cancel in rest. In stir only
        // the half gets 2 degrees more or less, and front and back therefore sway in opposite
        // directions.
        var half = new Figure(book, "SHEARS_HALF" + isFront, new Poses($"""
            rest   turn {-turn} half {turn} lid 0.36 tilt 16 lookx -0.9 looky 0.1
            stir   turn {-turn} half {turn + (isFront ? 2 : -2)} lid 0.44 tilt 16 lookx -0.7 looky 0.3
            """)) { RimWidth = 7, Detail = 1.5f };
        // The front is the left half of Build and the back its right one, with the same colours
        // and sides. Keep them alike, or a half will not match the whole. Only the front carries
        // the screw.
        addHalf(half, "half", "blade", isFront ? Strike : Body, isFront ? Body : Shade, isFront ? -1 : 1);
        if (isFront) addScrew(half, "half");
        return half.Play(book.Symbol("SHEARS_" + (isFront ? "FRONT" : "BACK"), frames), $"1 rest {frames / 2 + 1} stir {frames + 1} rest");
    }

    /// <summary>
    /// The point lies at y 462. The shade in ground ends in the same point, and spike divides by
    /// 462 to get a blade of a wanted length, so the three numbers must change together.
    /// </summary>
    static VectorPath steel() => Cuts.Out("-46 -20, 34 -22, 66 24 ~0.06, -44 462 ~0.118, -36 396, -54 36 ^6 34 0.01 0.7 1.14");
    static VectorPath ground() => Cuts.Out("90 0, 30 50, -44 462 ~0.075, 90 462");
    /// <summary>
    /// The paths are drawn for side -1; the other side is their mirror image.
    /// </summary>
    static VectorPath turned(VectorPath path, int side) => side < 0 ? path : path.Mirror();

    static void addHalf(Figure shears, string half, string blade, uint face, uint back, int side)
    {
        // The ring is added under the name of the half, and the blade then hangs on it. Turning
        // the half so takes ring, eye and blade along, while the blade can still be moved alone,
        // as in pull and thrown.
        addRing(shears, half, face, back, side);
        shears.Add(blade, turned(steel(), side), face, 0, 0, half).Under().Shade(turned(ground(), side), back);
    }

    static void addRing(Figure shears, string half, uint face, uint back, int side)
    {
        var shank = Cuts.Out("-56 30, -190 -108 ~-0.1, -70 -236, 58 -30 ~-0.08, -56 30 ~0.42");
        // Shank and ring become one outline before they are mirrored. The eye is not mirrored but
        // placed by side * 118, which is the middle of the ring on either side.
        shears.Add(half, turned(Curves.Join(shank, Outline.Circle(104).At(-118, -182)), side), face);
        shears.Eye(half, side * 118, -182, 62, side, back);
    }

    static void addScrew(Figure shears, string on = "left")
    {
        var screw = new Sketch(Outline.Circle(36), Ink).Fill(Outline.Circle(28), Cream).Fill(Outline.Box(42, 9).At(0, 0, -30), Ink);
        shears.Add("screw", null, screw, 0, 0, on).Over();
    }

    public static void Draw(Document book)
    {
        var shears = Build(book);
        shears.Play(BOSS_1_IDLE_ANIM, 60, "1 rest 31 breath 61 rest");
        shears.Play(BOSS_1_IDLE2_ANIM, 120, "1 rest 24 look~ 50 look 70 lookr~ 100 lookr 121 rest");
        // two beats of its song
        shears.Play(BOSS_1_ATTACKDOWN_ANIM, 56, "1 stabr 4 stabl! 30 stabr! 57 stabr");
        shears.Play(BOSS_1_ATTACKUP_ANIM, 92, "1 rest 40 up! 62 flat! 92 rest");
        shears.Play(BOSS_1_ATTACKDOWNTOIDLE_ANIM, 30, "1 stabl 14 breath~ 30 rest");
        shears.Play(BOSS_1_INTRO_TO_IDLE_ANIM, 40, "1 rest 14 wide~ 40 breath");
        // a beat later the other blade stabs
        shears.Play(BOSS_1_LAND_ANIM, 145, "1 breath 6 lookr! 35 look! 64 wide~ 100 breath~ 121 stabr! 145 stabr");
        shears.Play(BOSS_1_AROUNDTHEWORLD_ANIM, 120, "1 look 30 lookr~ 60 look~ 90 wide~ 121 look");
        shears.Play(BOSS_1_LEFT_ATK_ANIM, 60, "1 rest 20 lookr~ 40 stabl! 61 rest");
        // This throw and the next are one movement at two speeds: the blade leaves at frame 110
        // here and at 150 there. In thrown the left blade has -1 for long and wide.
        shears.Play(BOSS_1_IDLE_TO_SHOOTARM_2_ANIM, 130, "1 rest 40 wide~ 80 pull 100 pull 110 thrown! 130 thrown");
        shears.Play(BOSS_1_IDLE_TO_SHOOTARM_ANIM, 170, "1 rest 60 wide~ 110 pull 140 pull 150 thrown!");
        // It comes apart in order: the screw leaves in loose while the halves still hang together,
        // and in apart the halves go their own ways.
        shears.Play(BOSS_1_ENDING_ANIM, 457, "1 rest 20 hurt= 60 wide~ 80 hurt= 120 wide 168 flat! 260 loose! 330 apart~ 457 apart");
        // The keys are a function of the length, so the loop fits whatever count it is called
        // with: with 60 they fall on 1, 31 and 61.
        var intro = shears.Wakes(book.Symbol(BOSS_1_INTRO_ANIM, 292), frames => $"1 rest {frames / 2 + 1} breath {frames + 1} rest", hurtsByCards: true);
        // code turns these around it, and shoots from them
        var ear = book.Symbol("SHEARS_EAR");
        ear.Put(new Sketch { Detail = 1.5f }.Strike(Outline.Star(11, 52, 38), 4).Fill(Outline.Circle(24), Shade).Fill(Outline.Circle(9), Rim));
        intro.Put(ear, "ear1").At(-76, -76);
        intro.Put(ear, "ear2").At(76, -76);
        shears.Waits("BOSS_1_");
        drawHead(book);
        drawArms(book);
        drawLasers(book);
    }

    /// <summary>Code hits along these lines: a cone for the arm, and two lasers that turn.</summary>
    static void drawLasers(Document book)
    {
        const int strike = 36, end = 89;
        const float reach = 1300, half = 30, shown = 1.75f;
        static Sketch promise(float length, float half) => new Sketch { Detail = 0.5f }.Warning(Outline.Bar(0, -half, length, 2 * half));
        // The beam starts narrow and has its full width after a length of twice half: with 30 it
        // is 24 thick at the origin and 60 from x 60 on.
        static Sketch blade(float length, float half) => new Sketch { Detail = 0.5f }
            .Strike(Outline.Polygon(0, -half * 0.4f, half * 2, -half, length, -half, length, half, half * 2, half, 0, half * 0.4f), 8);

        var cone = book.Symbol(FX_WARNING_CONE_ANIM, 102);
        cone.Put(promise(1400, 95)).Until(end).Alpha(0).To(8).Alpha(1).Hold(84).To(end).Scale(1, 0.9f);

        // each frame is four degrees on
        var sweep = book.Symbol(BOSS_1_LAZER_ANIM_ANIM, 92);
        // From -36 to 176 degrees, which is 212 degrees in 53 frames.
        int from = strike * 4 - 180, to = end * 4 - 180;
        // Sizes are divided by shown, so that the symbol measures 1300 and 30 again when it is
        // scaled by 1.75. The warning stays at the angle where the sweep will begin.
        sweep.Put(promise(reach / shown, half / shown)).Until(strike - 1).Turn(from).Alpha(0).To(8).Alpha(1);
        // The turn has to be linear: with any other ease the drawn beam would leave the line of
        // four degrees a frame.
        sweep.Put(blade(reach / shown, half / shown)).During(strike, end).Turn(from).To(end, EasingFloat.Ease.Linear).Turn(to);
        // The face comes from drawHead, which Draw calls before this method.
        sweep.Put("SHEARS_FACE").Scale(0.6f);

        var laser = book.Symbol(BOSS_1_LASER_ANIM, 91);
        laser.Put(promise(reach, half)).Until(29).Alpha(0).To(8).Alpha(1);
        laser.Put(blade(reach, half)).From(30);
    }

    /// <summary>The rings alone, with a face for all that happens to them.</summary>
    static void drawHead(Document book)
    {
        var head = new Figure(book, "SHEARS_HEAD", new Poses("""
            calm    lid 0.4 tilt 12 lookx 0.3
            strain  lid 0.6 tilt 26
            grown   lid 0.1 tilt 20 looky 0.4
            dizzy   lid 0.3 tilt -14 lookx -0.8 looky -0.6 left 12 right -12
            hit     pupil -0.5 tilt -10 looky -0.7 left 14 right -14
            rage    lid 0.34 tilt 30 pupil -0.3 left -14 right 14
            """)) { RimWidth = 7 };
        // Only the rings are added, in the order and colours of Build, so the head looks like the
        // shears without their blades.
        addRing(head, "right", Body, Shade, 1);
        head.InFront();
        addRing(head, "left", Strike, Body, -1);
        addScrew(head);
        // all blades are drawn in, and it still sees stars
        head.Play(BOSS_1_HEADSHRINK_ANIM, 60, "1 dizzy 20 hit 40 dizzy~ 60 calm");
        // One symbol holds all six faces, each with its own key, so a face is chosen by its frame.
        var faces = head.Play(book.Symbol("SHEARS_FACE", 60), "1 calm 10 strain= 20 grown= 40 dizzy= 50 hit= 60 rage=");
        var only = book.Symbol(BOSS_1_HEADONLY_ANIM);
        // code makes a circle of whatever is opaque: one behind each ring, not one around both
        var behind = book.Symbol("SHEARS_BEHIND");
        behind.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(98), Body));
        // The discs lie in the middle of the rings and are smaller, 98 against 104, so they do not
        // show around them. They are fully opaque, while the faces above stay just below that.
        foreach (var side in new[] { -1, 1 }) only.Put(behind).At(side * 118, -182);
        only.Put(faces, "faceMc").Alpha(SEEN_ONLY);
    }

    /// <summary>Blades that are scored, to be snapped off piece by piece.</summary>
    static void drawArms(Document book)
    {
        var arm = new Figure(book, "SHEARS_ARM", new Poses("rest")) { IsLoose = true };
        // Pieces stand 100 apart, and each begins as high as the one before it ends: 96 to 91,
        // then 91 to 86. The slanted sides meet as well, since x 80 on one piece is -20 on the
        // next, so the five look like one blade until they are moved. The last runs out to a point
        // at x 150.
        for (var i = 0; i < 5; i++)
        {
            // the last one flies in front
            float high = 96 - i * 5, next = high - 5;
            var part = i < 4 ? $"-20 {-high}, 80 {-next}, 46 {next * 0.8f}, -54 {high * 0.8f} ^2 28 0 0.7"
                : $"-20 {-high}, 150 0, -54 {high * 0.8f} ^3 28 0 0.7";
            arm.Add("armPart" + i, part, i % 2 == 0 ? Strike : Body, i * 100 - 200)
                .Shade("-60 -200, 200 -200, 200 -8, -60 -40", i % 2 == 0 ? Body : Shade);
        }
        arm.Play(BOSS_1_ARM_ANIM, 102, "1 rest");

        var ring = book.Symbol(BOSS_1_ARMSFORSPIN_ANIM, 381);
        const int sharp = 100, grown = 180, shuts = 315, shut = 350;
        float[] lengths = [350, 260, 310, 230, 290];
        for (var i = 0; i < lengths.Length; i++)
        {
            // Five blades, 72 degrees apart, each starting two frames after the one before, up to
            // 8 for the last.
            var (turn, late) = (360f * i / lengths.Length, i * 2);
            var (art, edge) = spike(book, i, lengths[i]);
            grow(ring.Put(art, "arm" + i).Alpha(SEEN_ONLY));
            // before they grow, they hurt nobody
            grow(ring.Put(edge, "edge" + i).From(sharp));

            // Picture and hit boxes get the same keys from here, so what cuts stays where it is
            // drawn. Blade 3 stands at 216 degrees, is small until frame 111, full from 180 to
            // 315, and small again at 350.
            void grow(Piece blade) => blade.Turn(turn).Scale(0.6f, 0.2f).Hold(sharp + 5 + late).To(grown, EasingFloat.Ease.EaseOutBack).Scale(1, 1)
                .Hold(shuts).To(shut).Scale(0.6f, 0.2f);
        }
    }

    /// <summary>One blade of many, and what of it cuts: just where it is drawn.</summary>
    static (Symbol Art, Symbol Edge) spike(Document book, int index, float length)
    {
        // Only the length is scaled, so short blades are as wide as long ones: 350 gives about
        // 0.76, and 230 about 0.5.
        var size = length / 462;
        var (face, back) = index % 2 == 0 ? (Strike, Body) : (Body, Shade);
        var outline = steel().At(0, 0, 0, 1, size);
        Symbol blade = book.Symbol("SHEARS_SPIKE" + index), edge = book.Symbol("SHEARS_EDGE" + index);
        blade.Put(new Sketch { Detail = 0.8f }.Line(outline, Rim, 14, false));
        blade.Put(new Limb("", outline, new Sketch(outline, face), null, 0, 0).Shade(ground().At(0, 0, 0, 1, size), back).Picture);
        // A box is given by its corner but a hit box is placed by its middle, hence half the width
        // and height. The edge symbol holds nothing but these boxes, and the art has none, so the
        // two can be shown at different times.
        foreach (var box in Solid.In(outline)) edge.HitBox(box.Width, box.Height).At(box.X + box.Width / 2, box.Y + box.Height / 2);
        return (blade, edge);
    }
}
