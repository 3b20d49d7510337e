/*
 * Draws a weeping bag with tools sticking out of it, and the rows in which it idles, cries, picks
 * an attack and tires. Build puts the figure together from named parts, and POSES moves those
 * parts by the same names, so the two must agree. Draw plays strings of poses on this one figure,
 * adds the tear and the hand as symbols of their own, and last hands the figure to ToolBagAttacks,
 * which plays further rows on it.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The tool bag: a letter was squeezed until only tools were left in it. It weeps, and wants to be hugged.</summary>
static class ToolBagArt
{
    // down in the bag
    const string
        NO_SAW = "saw.y 260 saw.x 70 saw.long -0.4", NO_RULE = "rule.y 260 rule.long -0.2", NO_AWL = "awl.y 260 awl.long -0.2",
        NO_HOOK = "hook.y 240 hook.x -110 hook.long -0.3", NONE = $"{NO_SAW} {NO_RULE} {NO_AWL} {NO_HOOK}";

    /// <summary>
    /// The NO_ strings sink a tool into the bag, so a pose that shows one tool names the others:
    /// hook takes NO_SAW, NO_RULE and NO_AWL. The gear needs no such string, as it sits behind the
    /// bag until its own pose lifts it by 290. empty, reach, reachb and jump are not played in this
    /// class but by ToolBagAttacks, so they must stay.
    /// </summary>
    static readonly Poses POSES = new($"""
        rest    lid 0.36 tilt -20 lookx -0.2 looky 0.4 tools -3
        breath  lid 0.6 tilt -26 looky 0.6 squash 0.06 tools 4 y 8 drop.y 60
        sobl    lid 0.8 tilt -34 looky 0.8 turn -9 tools -16 squash 0.08 drop.y 30 drop.wide 0.4 drop.long 0.4
        sobr    lid 0.8 tilt -34 looky 0.8 turn 9 tools 14 squash 0.08 drop.y 90 drop.wide 0.4 drop.long 0.4
        sink    lid 1 tilt -30 squash 0.2 y 34 tools 12 drop.y 110
        gasp    lid 0 tilt -30 lookx 0.3 looky -0.9 squash -0.14 y -20 tools -8 pupil -0.3
        wipe    lid 0.5 lidl 0.5 tilt -24 lookx 0.8 looky 0.2 turn -4 awl.turn 24 tools 8 drop.x -60 drop.y 40
        howl    lid 0.9 tilt -44 squash -0.2 y -30 saw.turn -24 hook.turn 26 rule.y -50 drop.wide 0.8 drop.long 0.8
        beat    lid 1 tilt -40 squash 0.24 y 40 saw.turn -34 hook.turn 30 drop.wide 0.8 drop.long 0.8 drop.y 80
        rockl   lid 0.9 tilt -40 turn -22 x -30 tools 26 drop.wide 0.7 drop.long 0.7
        rockr   lid 0.9 tilt -40 turn 22 x 30 tools -26 drop.wide 0.7 drop.long 0.7
        burst   lid 0.2 tilt -40 looky -1 squash -0.26 saw.y -70 awl.y -80 hook.y -60 rule.y -90 drop.y 120 drop.long 1
        look    lid 0.2 tilt -12 looky -1 tools -12 saw.y 60 rule.y -50
        lookb   lid 0.3 tilt -12 lookx 0.6 looky -1 tools 14 awl.y -70 hook.y 70
        lookc   lid 0.2 tilt -12 lookx -0.8 looky -1 tools -6 saw.y -60 rule.y 90 awl.y 60
        hook    lid 0 tilt -6 lookx 0.7 looky -1 {NO_SAW} {NO_RULE} {NO_AWL} hook.x -120 hook.turn -38 hook.long 0.9 hook.wide 0.9
        saw     lid 0 tilt -6 lookx -0.7 looky -1 {NO_RULE} {NO_AWL} {NO_HOOK} saw.x 110 saw.turn 30 saw.long 0.5 saw.wide 0.6
        gear    lid 0 tilt -6 looky -1 {NONE} gear.y -290 gear.wide 0.6 gear.long 0.6
        rule    lid 0 tilt -6 looky -1 {NO_SAW} {NO_AWL} {NO_HOOK} rule.long 0.6 rule.wide 0.6
        empty   lid 0.2 tilt -24 looky 0.2 {NONE}
        reach   lid 0.1 tilt -30 lookx -0.5 squash -0.06 {NONE}
        reachb  lid 0.5 tilt -34 lookx 0.5 squash 0.06 {NONE}
        jump    lid 0 tilt -34 y -190 squash -0.16 {NONE}
        worn    lid 0.82 tilt -14 looky 1 squash 0.16 y 40 turn -5 saw.turn -44 rule.turn 24 awl.turn 40 hook.turn 50
        wornb   lid 0.95 tilt -14 looky 1 squash 0.22 y 48 turn -4 saw.turn -48 rule.turn 28 awl.turn 44 hook.turn 54
        """);

    public static Figure Build(Document book)
    {
        var bag = new Figure(book, "TOOL_BAG", POSES) { RimWidth = 8, Detail = 0.8f };
        // Added before the bag and so hidden by it: its middle is at 60 and its radius 92, which
        // puts its top at -32, well below the bag's upper edge at about -130.
        bag.Add("gear", Outline.Star(10, 92, 66), Body, 0, 60).Shade(Outline.Circle(30), Shade);
        // With ties saw, rule, awl and hook to the channel "tools", so one value in a pose sways
        // all four, and the different Late values keep them from moving as one. Saw, rule and hook
        // reach 30 to 44 below their own zero, so their lower ends stay behind the bag when they
        // lean.
        bag.Add("saw", "-40 40, -30 -270 ^7 24 0 0.7, 40 -226 ~0.12, 44 40", Body, -120, -130, null, -30).With("tools");
        var marks = Curves.Join(Outline.Bar(-30, -250, 26, 10), Outline.Bar(-30, -210, 40, 10), Outline.Bar(-30, -170, 26, 10), Outline.Bar(-30, -130, 40, 10));
        bag.Add("rule", Outline.Bar(-26, -290, 52, 320), Shade, -14, -140, null, -7).With("tools").Late(4).Shade(marks, Rim);
        var awl = Curves.Join(Cuts.Needle(210, 13, 0.02f).At(0, -60, 180), Cuts.Arm(80, 26, 20).At(0, 20, 180));
        bag.Add("awl", awl, Strike, 74, -140, null, 13).With("tools").Late(8);
        bag.Add("hook", Curves.Join(Outline.Ring(54, 26).At(0, -110), Outline.Bar(-14, -66, 28, 110)), Body, 158, -130, null, 38).With("tools").Late(6);
        bag.InFront().Add("bag", "-170 -130, 190 -136 ~-0.07, 220 10 286 196 120 200, -140 204 ~0.04, -330 200 -220 0 -170 -130", Strike)
            .Shade("-300 -150, 300 -150, 300 -92, -300 -86 ~-0.05", Body);
        // its mouth is the zip
        var teeth = new VectorPath().MoveTo(-120, 138).BowTo(118, 124, 0.16f);
        // The mouth is drawn straight into the bag's picture, so it moves and squashes with the
        // bag. The teeth are one open line, 22 thick, which the dashes cut into pieces of 9 with
        // gaps of 12.
        bag.Get("bag").Picture.Fill(Cuts.Out("-124 126, 116 112 ~0.17, 122 138, -118 152 ~-0.15"), Ink)
            .Add(new VectorShape(teeth) { Stroke = Rim, StrokeWidth = 22, StrokeInside = false, DashOn = 9, DashOff = 12 });
        bag.Eye("bag", -84, 14, 52, -1, Body).Eye("bag", 62, 4, 40, 1, Body);
        bag.Brow("bag", -92, -58, 96, -1, Shade).Brow("bag", 70, -56, 80, 1, Shade);
        bag.InFront().Add("drop", Cuts.Drop(64, 2, 20), Rim, 92, 36).Soft();
        return bag;
    }

    public static void Draw(Document book)
    {
        var bag = Build(book);
        // The keys are worked out from the count that Wakes passes in: 120 would give 1, 61 and
        // 121.
        bag.Wakes(book.Symbol(BOSS_CLOSETOME_INTRO_ANIM, 120), frames => $"1 rest {frames / 2 + 1} breath {frames + 1} rest");
        // The last key, 105, is one past the 104 frames and repeats the first pose, so the row
        // closes into a loop without a jump.
        bag.Play(BOSS_CLOSETOME_IDLE, 104, "1 rest 27 breath 53 rest 79 breath 105 rest");
        // it sobs on the beat, and then the other way
        cry(bag, "BOSS_CLOSETOME_CRY_", "sobl sobr", "sobr sobl", "sink rest", "gasp sink", "wipe sobl");
        cry(bag, "BOSS_CLOSETOME_CRY_BIG_", "rockl rockr", "rockr rockl", "howl beat", "beat howl", "howl rockl");
        cry(bag, "BOSS_CLOSETOME_CRY_PINK_", "burst beat", "burst rockl", "burst rockr", "beat burst", "howl burst");
        bag.Play(BOSS_CLOSETOME_ATK_HEAD_ANIM, 60, "1 look 15 lookb! 30 lookc! 45 lookb! 61 look");
        bag.Play(BOSS_CLOSETOME_ATK_SELECT_ANIM, 60, "1 look 31 lookc 61 look");
        show(bag, BOSS_CLOSETOME_ATK_1_SELECTED_ANIM, "hook");
        show(bag, BOSS_CLOSETOME_ATK_2_SELECTED_ANIM, "saw");
        show(bag, BOSS_CLOSETOME_ATK_3_SELECTED_ANIM, "rule");
        show(bag, BOSS_CLOSETOME_ATK_4_SELECTED_ANIM, "gear");
        drawTired(book, bag);
        drawTear(book);
        drawHand(book);
        ToolBagAttacks.Draw(book, bag);
    }

    /// <summary>
    /// Plays one row for each string and numbers them from 1, so their order decides which row gets
    /// which sob. The row names are put together as text, and the compiler can't check them. Each
    /// string needs two poses with one space between; with a single word, [1] throws. "sobl sobr"
    /// becomes "1 sobl 20 sobl 53 sobr! 76 sobr 105 sobl", with the change at half time.
    /// </summary>
    static void cry(Figure bag, string rows, params ReadOnlySpan<string> sobs)
    {
        for (var i = 0; i < sobs.Length; i++)
        {
            var (first, then) = (sobs[i].Split(' ')[0], sobs[i].Split(' ')[1]);
            bag.Play($"{rows}{i + 1}", 104, $"1 {first} 20 {first} 53 {then}! 76 {then} 105 {first}");
        }
    }

    /// <summary>
    /// Unlike the looping rows it doesn't go back to its first pose, but ends with the tool held
    /// out.
    /// </summary>
    static void show(Figure bag, ModelFlashAnimation row, string tool) => bag.Play(row, 60, $"1 look 12 {tool}! 60 {tool}");

    static void drawTired(Document book, Figure bag)
    {
        var tired = bag.Play(book.Symbol(BOSS_CLOSETOME_TIRED_ANIM, 120), "1 worn 61 wornb 121 worn");
        // where it smokes
        tired.Put(book.Symbol("BAG_TOP"), "headMc").At(0, -70);
    }

    /// <summary>It flies to the right, its point behind it.</summary>
    static void drawTear(Document book)
    {
        // The drop is moved 44 back from the origin, where the hit circle lies, so the circle sits
        // at the front and the tail has none.
        var tear = book.Symbol(BOSS_CLOSETOME_TEARS_ANIM);
        tear.Put(new Sketch().Strike(Cuts.Drop(64, 1, 22).At(-44, 0, -90)));
        tear.HitCircle(20);
    }

    /// <summary>It lets go of itself, and still wants to hold somebody.</summary>
    static void drawHand(Document book)
    {
        // The fingers reach up to 27 from the middle, so their tips stick out of the hit circle of
        // 18.
        var hand = book.Symbol(BOSS_CLOSETOME_HAND);
        hand.Put(new Sketch { Detail = 2 }.Strike(Cuts.Out(
            "-9 26, -10 12, -25 2, -21 -6 ~0.5, -11 -1, -15 -20, -7 -22 ~0.5, -4 -8, -3 -27, 5 -27 ~0.5, 5 -8, 11 -24, 19 -21 ~0.5, 14 -4, "
            + "22 -12, 27 -6 ~0.5, 14 12, 11 26"), 2.5f).Fill(Outline.Bar(-10, 18, 21, 5), Shade));
        hand.HitCircle(18);
    }
}
