/*
 * Draws a fish made of slices and plays its three attacks. Build hangs the parts in a chain: the
 * first spine on the head, each further spine on the one before, and the tail on the last. A turn
 * of one joint therefore carries everything behind it along, and growing delays make the same
 * "swim" value arrive later towards the tail. Draw builds the figure once and uses it for the
 * attacks and the waiting clips.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>A letter knife that swims. It has cut itself into slices, and a wave runs through them from the head to the tail.</summary>
static class LetterKnifeArt
{
    /// <summary>
    /// "swim" counts once for each of the six spines and 1.5 times for the tail, and the turns add
    /// up: swim 7 bends the tail by 7 * 7.5 = 52.5 against the head.
    /// </summary>
    static readonly Poses POSES = new("""
        rest    swim 7 jaw 0 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        breath  swim -7 jaw -4 lid 0.3 tilt 14 lookx -0.6 looky 0.2
        gape    swim -5 jaw -30 head 13 lid 0 tilt 20 lookx -0.9 looky 0.2
        bite    swim 4 jaw 0 head -5 x -70 lid 0.45 tilt 22 lookx -0.6 looky 0.5
        rear    swim -13 jaw -20 head 12 turn 54 lid 0.15 tilt 16 lookx -0.8 looky 0.6
        curl    swim 24 jaw -12 head -14 turn -20 lid 0.2 tilt 18 lookx -0.4 looky 0.9
        fall    swim -10 jaw -30 head 20 turn -78 lid 0 pupil -0.45 tilt -10 lookx 0 looky -0.8
        """);

    // how high each slice stands, and how far it is to the next
    static readonly (float Height, float Step)[] SLICES = [(126, 112), (124, 106), (108, 92), (84, 80), (60, 68), (42, 60), (30, 0)];

    public static Figure Build(Document book)
    {
        var fish = new Figure(book, "LETTER_KNIFE", POSES) { RimWidth = 8 };
        // both jaws are cut from one blade, so their teeth fit
        fish.Add("head", "-400 30, 10 -122 ~0.12, 10 90 ~-0.16, -50 36, -400 30 ^7 40 0 0.5 0.86", Strike)
            .Shade("-400 30, 60 -60 ~0.07, 60 -200, -400 -200", Body);
        // The toothed edge is the head's, run the other way: hence -40 for 40, and 1.163, which is
        // 1 / 0.86. At(30, -60) takes back the place (-30, 60), so the jaw turns about that point
        // while its teeth still meet the head's.
        fish.Add("jaw", Cuts.Out("-400 30, -50 36 ^7 -40 0 0.5 1.163, 20 30, 26 96, -400 30 ~0.17").At(30, -60), Shade, -30, 60, "head").Under();
        var (last, x) = ("head", 34f);
        for (var i = 0; i < SLICES.Length - 1; i++)
        {
            // The last row of SLICES gets no slice of its own. It gives the sixth one the height
            // to taper to, which is why the loop stops one short.
            var ((height, step), after) = (SLICES[i], SLICES[i + 1].Height);
            // The next slice starts at step + after * 0.3, so ending here at 17 less leaves a gap
            // of 17 whatever the heights. First slice: 112 - 17 + 37.2 = 132.2, and the second
            // starts at 149.2.
            float sweep = height * 0.3f, back = step - 17 + after * 0.3f;
            var slice = $"{sweep} {-height}, {back} {-after - 6}, {back} {after * 0.74f} ~-0.16, {sweep} {height * 0.74f} ^2 16, {sweep} {-height} ~0.16";
            // Each joint follows 4 frames after the one before, from 4 to 24, and the tail goes on
            // with 28. A change of this step has to reach the slice and the tail too.
            fish.Add("spine" + i, Outline.Bar(-70, -height * 0.1f, step + 70, height * 0.2f), Shade, x, 0, last).With("swim").Late(4 * i + 4).Under().Soft();
            fish.Add("slice" + i, slice, i % 2 == 0 ? Body : Strike, 0, 0, "spine" + i).Late(4 * i + 4);
            (last, x) = ("spine" + i, step);
        }
        fish.Add("tail", "-26 0, 150 -150 ~0.1, 70 4 ~-0.12, 118 112 ~-0.12, -26 0 ~0.1", Strike, x, 0, last).With("swim", 1.5f).Late(28);
        return fish.Eye("head", -84, -32, 44, -1, Body);
    }

    public static void Draw(Document book)
    {
        var fish = Build(book);
        fish.Play(BOSS_BARRACUDA_ATK_1_ANIM, 90, "1 rest 40 gape 60 bite! 91 rest");
        fish.Play(BOSS_BARRACUDA_ATK_2_ANIM, 90, "1 rest 45 curl~ 91 rest");
        // The last key repeats "fall" on the final frame, so this clip ends in the dive and does
        // not return to rest.
        fish.Play(BOSS_BARRACUDA_ATK_3_FALL_ANIM, 60, "1 rest 30 fall! 60 fall");
        fish.Waits("BOSS_BARRACUDA_");
    }
}
