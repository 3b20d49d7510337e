/*
 * Pairs the names of the factory's sounds with recipes put together from the parts in Noises. A
 * recipe is a value: After shifts it in time, Softer and Higher change level and pitch, Times
 * repeats it, and + lays two of them over each other. The table is filled by a static initialiser,
 * so the recipes, the one from corrupt included, are built together when the class is first used,
 * and an exception in one of them makes the whole class unusable. Playing or rendering is not done
 * here.
 */
using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>The factory: iron, alarms, a brave helicopter, and friends who fall on all of it.</summary>
static class IndustrySounds
{
    /// <summary>
    /// Calls bind first, then with, then +. So in the sewer loop Reverb and Hall are set on Drops
    /// alone, and Softer touches just the part it hangs on unless brackets widen it. Loop is a
    /// length in seconds and has to fit the content: the red strobe repeats 4 times at 0.5, which
    /// gives Loop = 2. Where Blades or a Bed serves in a sound that plays once, Loop = 0 clears the
    /// length it brought along. Two names lack the YUB part, so don't build names from a common
    /// prefix.
    /// </summary>
    public static readonly (string Name, Recipe Recipe)[] ALL =
    [
        ("SFX_YUB_INDUSTRY_ALARM_BAD", Alarm("a4", "eb4", 2, 0.5f) with { Loop = 2 }),
        ("SFX_YUB_INDUSTRY_ALARM_INTRUDER", Alarm("d5", "ab4", 4, 0.25f) with { Loop = 2 }),
        ("SFX_YUB_INDUSTRY_CONVEYOR_GLITCH", Gears(0.5f).Softer(3) + Glitch(0.6f, 51).After(0.3f) + Zap(0.2f, 70).After(0.8f)),
        ("SFX_YUB_INDUSTRY_CONVEYOR_GLITCH_GOOD", Glitch(0.3f, 52) + Notes(Band.SquareLead, "c5 e5 g5 c6", 0.07f).After(0.3f) + Gears(0.4f)
            .After(0.5f).Softer(5)),
        ("SFX_YUB_INDUSTRY_DOOR_CLOSE", Motor(0.6f, 43, -5) + (Clank(0.9f) + Boom(0.3f)).After(0.65f)),
        ("SFX_YUB_INDUSTRY_GEAR_SPIN_ERROR", Gears(0.9f, 66) + Creak(52, 0.6f, 9)
            .After(0.6f) + (Clank(0.5f) + Alarm("eb5", "d5", 2, 0.12f).Softer(5)).After(1.1f)),
        ("SFX_YUB_INDUSTRY_HELICOPTER_OKAY", Voice(72, 0.12f, -2, 2) + Voice(79, 0.25f, -4, 3).After(0.16f) + Chime("c6 g6", 0.08f).After(0.2f).Softer(6)),
        ("SFX_YUB_INDUSTRY_HELICOPTER_PANIC", Panic(78, 7, 0.1f) + Alarm("a5", "e5", 3, 0.1f).Softer(10)),
        ("SFX_YUB_INDUSTRY_PIPE_CLANK", Clank(0.45f, 4)),
        ("SFX_YUB_INDUSTRY_PLATFORM_ROTATE", Motor(1, 41, 5) + Gears(1).Softer(6)),
        ("SFX_YUB_INDUSTRY_ZOLEM_BOAT_SHOW_UP", Splash(0.6f, 21) + Notes(Band.Brass, "d4+a4", 0, 0.6f).After(0.15f).Softer(3)),
        ("SFX_YUB_INDUSTRY_ZOLEM_BOAT_BACK", Whoosh(0.6f, -1, 1100) + Splash(0.4f, 22).After(0.2f)),
        ("SFX_YUB_INDUSTRY_SPLASH", Splash(0.65f, 23)),
        ("SFX_YUB_INDUSTRY_ZOLEM_SEWER_LOOP",
            Bed(
                6,
                new Layer { Wave = Wave.Noise, Filter = Filter.LowPass, Steep = true, Cutoff = 420, Wobble = 0.7f, WobbleHz = 2, Spread = 0.8f, Level = 1.6f })
                + Drops(6, 4) with { Reverb = 0.3f, Hall = 2.4f }),
        ("SFX_YUB_INDUSTRY_FRIEND_FALL", Whoosh(0.6f, -1.6f, 1500) + Whoa(75, 0.5f).Softer(2)),
        ("SFX_YUB_INDUSTRY_PLAYER_PANIC", Panic(72, 8, 0.11f)),
        ("SFX_YUB_INDUSTRY_ZOLEM_FRIEND_FALL_ON_METAL", Whoosh(0.4f, -1.2f, 1400) + (Clank(0.6f) + Voice(70, 0.15f, 4, -5)).After(0.35f)),
        ("SFX_YUB_INDUSTRY_PART1_CONSTRUCTION", (Clank(0.25f) + Thud(0.3f)).Times(8, 0.14f, 1.5f)),
        ("SFX_YUB_INDUSTRY_HAMMER_PRESS_DROP", Whoosh(0.25f, -1.4f, 1400) + (Clank(1) + Boom(0.6f)).After(0.2f)),
        ("SFX_YUB_INDUSTRY_PART1_PATH_COMPLETE", Clank(0.5f) + Notes(Band.Brass, "g4+d5 c5+g5", 0.16f, 0.4f)),
        ("SFX_YUB_INDUSTRY_WATER_DOWN",
            Bed(1, new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 1400, Resonance = 0, Rise = -1.5f, Spread = 0.8f })
            .Times(3, 0.8f) with { Loop = 0 } + Bubbles(18, 2.6f, 24).Softer(2)),
        ("SFX_YUB_INDUSTRY_HELICO_TAP", Clank(0.12f, 6) + Boing(72, 0.1f).Softer(3)),
        ("SFX_YUB_INDUSTRY_HELICO_TAP_LAND", Thud(0.4f) + Clank(0.2f, 3) + Voice(76, 0.12f, 3, -3).After(0.08f)),
        ("SFX_YUB_INDUSTRY_PLAYER_HIT_METAL", Clank(0.5f, 2) + Punch(0.4f)),
        ("SFX_YUB_INDUSTRY_BLADES_LOOP", Blades(4, 13)),
        ("SFX_YUB_INDUSTRY_HELICO_RESCUE_PLAYER", Whoosh(0.6f, 1.6f, 600) + Blades(1, 15)
            .Softer(3) with { Loop = 0 } + Notes(Band.Brass, "c5 e5 g5+c6", 0.1f, 0.3f).After(0.4f).Softer(3)),
        ("SFX_YUB_INDUSTRY_PART2_HUG", Voice(72, 0.4f, -3, 2, 0.4f) + Voice(76, 0.4f, -3, 2, 0.4f).After(0.1f) + Thud(0.15f)),
        ("SFX_YUB_INDUSTRY_PART2_HUG2", Voice(70, 0.6f, -2, 3, 0.5f) + Voice(77, 0.5f, -2, 3, 0.5f).After(0.15f) + Sparkle(6, 0.5f, 25).Softer(6)),
        ("SFX_YUB_INDUSTRY_BIG_HUG3", Voice(67, 0.7f, -2, 3, 0.5f) + Voice(71, 0.7f, -2, 3, 0.5f)
            .After(0.08f) + Voice(74, 0.7f, -2, 3, 0.5f).After(0.16f) + Sparkle(10, 0.8f, 26).Softer(5)),
        ("SFX_YUB_INDUSTRY_SQUEEZE", Creak(57, 0.6f, 10) + Voice(76, 0.4f, 0, 9, -0.8f).After(0.2f)),
        ("SFX_YUB_INDUSTRY_CLAW_BREAKING", Creak(50, 0.7f, 8) + (Snap(0.8f) + Clank(0.8f) + Clank(0.3f, 5).After(0.2f)).After(0.65f)),
        ("SFX_YUB_INDUSTRY_FRIEND_CORRUPT", corrupt()),
        ("SFX_YUB_INDUSTRY_CORRUPTING_BLOOP", Bubbles(6, 0.6f, 27) + Voice(48, 0.5f, -8, 5, 1.3f, 0.6f)),
        ("SFX_YUB_INDUSTRY_PART3_CHEERS_LOOP", Crowd(6, 9, happy: true, 1)),
        ("SFX_YUB_INDUSTRY_PART3_EARS", Boing(70, 0.15f) + Boing(74, 0.15f).After(0.12f)),
        ("SFX_YUB_INDUSTRY_PART3_FRIEND_EARS_FALL", Boing(70, 0.15f).Higher(-5) + Voice(70, 0.5f, 2, -9, -0.5f).After(0.1f)),
        ("SFX_YUB_INDUSTRY_PART3_RED_STROBE_LOOP", (Boom(0.2f) + Notes(Band.ReeseBass, "d2", 0.1f, 0.3f)).Times(4, 0.5f) with { Loop = 2 }),
        ("SFX_YUB_INDUSTRY_PART3_TRIANGLE_SPINNING", Spin(2.6f, 48, 14) + Sparkle(14, 2.2f, 28).Softer(6)),
        ("SFX_YUB_INDUSTRY_PART3_VACUUM", Suck(0.45f)),
        ("SFX_YUB_INDUSTRY_PART3_PIPES", Suck(0.35f).Times(3, 0.4f, 3) + Clank(0.4f).After(1.3f)),
        ("SFX_YUB_INDUSTRY_PART4_SIGN_LAST_BOSS", Zap(0.25f, 76) + Glitch(0.3f, 53)
            .After(0.2f) + (Clank(0.6f) + Notes(Band.Choir, "c4+f#4+c5", 0, 1)).After(0.5f)),
        ("SFX_YUB_INDUSTRY_PART4_FINALBOSS_PATH_CONSTRUCTION", Rumble(0.7f) + Clank(0.7f, -3) + Build(3, 0.1f, 0.6f).After(0.1f)),
        ("SFX_YUB_INDUSTRY_PART4_FINALBOSS_PATH_CONSTRUCTION_END", Clank(1, -4) + Explosion(0.6f) + Notes(Band.Choir, "c4+eb4+g4", 0, 1.2f).Softer(3)),
        ("SFX_YUB_INDUSTRY_PART4_FRIEND_PUNCH_GROUND", Punch(0.55f) + Voice(68, 0.18f, 3, -4, 0.4f, 0.3f).Softer(2)),
        ("SFX_INDUSTRY_PART4_HELICO_LIFT_OFF", Blades(2, 15) with { Loop = 0 } + Whoosh(1.6f, 1.5f, 400)),
        ("SFX_YUB_INDUSTRY_PART4_SPLASH_LAUGH", Splash(0.5f, 29) + Laugh(74, 5).After(0.5f) + Laugh(70, 4).After(0.65f).Softer(3)),
        ("SFX_YUB_INDUSTRY_PART4_HIGH_FIVE", new Recipe(new Shot(Kit.Clap)) + Yay(74).After(0.1f).Softer(2)),
        ("SFX_YUB_INDUSTRY_PART4_SELECT_FINAL_BOSS", Boom(0.8f) + Notes(Band.Brass, "c3+g3 . eb3+bb3 . c4+f#3", 0.2f, 0.5f)),
        ("SFX_YUB_INDUSTRY_PART4_SELECT_FINAL_BOSS_2", Punch(0.9f) + Notes(Band.Choir, "c4+eb4+g4+c5", 0, 1.5f) + Swell(1.2f, 50).Softer(6)),
        ("SFX_YUB_INDUSTRY_FALL_ON_METAL", Clank(0.65f) + Thud(0.5f)),
        ("SFX_INDUSTRY_HIT_SWITCH_HARD", Click(64) + Clank(0.35f, 5) + Punch(0.3f)),
        ("SFX_YUB_INDUSTRY_MACHINE_ACTIVATE", Latch() + Motor(1, 38, 12).After(0.2f)),
        ("SFX_YUB_INDUSTRY_LATCH_OPEN", Latch()),
    ];

    /// <summary>A friend turns bad in five steps; the scene jumps to the start of each (0, 2.186, 4.5, 6.796 and 9.08 seconds).</summary>
    static Recipe corrupt()
    {
        // These are the start times that the scene jumps to, in seconds, so a shift here has to go
        // together with the scene. The smallest gap is 2.186, a little more than the 2 given to
        // Rumble in each step. At least one entry is needed, because Aggregate without a seed
        // throws on an empty sequence.
        float[] steps = [0, 2.186f, 4.5f, 6.796f, 9.08f];
        // The index i makes each step worse than the one before. From the first to the fifth,
        // Punch grows from 0.4 to 0.88 and Glitch from 0.4 to 1, the voice sinks from key 72 to 40
        // in steps of 8, and Rumble is held back by 10, 8, 6, 4 and then 2. The inner After(0.3f)
        // delays just the voice, and After(at) then moves the whole group, so the second voice
        // enters at 2.486. Scream stands outside the Select: its 9.6 counts from the start of the
        // sound, 0.52 after the last step begins.
        return steps.Select((at, i) => (Punch(0.4f + i * 0.12f) + Glitch(0.4f + i * 0.15f, 60 + i) + Voice(72 - i * 8, 0.9f, 4, -5, 0.6f, i * 0.2f)
            .After(0.3f) + Rumble(2).Softer(10 - i * 2)).After(at)).Aggregate((one, two) => one
            + two)
            + Scream(0.8f, 1.6f).After(9.6f);
    }
}
