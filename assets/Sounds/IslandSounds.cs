/*
 * Pairs the names of the sounds for the island and its volcano with recipes mixed from Noises.
 * Most entries follow one scheme: a part that starts at once, such as a creak, a whoosh or a
 * growl, and a bracketed group that After moves to the moment of impact. The numbers in After are
 * therefore tied to the length of the part before them, and a change to one calls for a look at
 * the other. The table is built once, when the class is first used, and holds finished recipes,
 * not functions that make them.
 */
using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>The way to the volcano and what waits in it: lava, a plant that sings, rain.</summary>
static class IslandSounds
{
    /// <summary>
    /// The boat's transformation shows how times add up: Gears(0.9f) runs 12 teeth and bumps at
    /// 0.9, three latches start at 0.2, 0.5 and 0.8, six planks follow from 0.8 to 1.45, and the
    /// clank closes at 1.6. The four lava tones are bare fifths on d, f, g and a, notes of one
    /// pentatonic scale, so they agree in any order. The two elevators mirror each other with a
    /// climb of -7 and 7 over the same 1.2 seconds. The rain loops share the length 8 and differ in
    /// the inside flag.
    /// </summary>
    public static readonly (string Name, Recipe Recipe)[] ALL =
    [
        ("SFX_YUB_ISLAND_SPLASH", Splash(0.45f, 4) + Sizzle(0.4f).Softer(8)),
        ("SFX_YUB_ISLAND_SPLASH_ALT", Splash(0.55f, 5) + Sizzle(0.5f).Softer(7)),
        ("SFX_YUB_ISLAND_BOAT_TRANSFORM", Gears(0.9f) + Latch().Times(3, 0.3f).After(0.2f) + Build(6, 0.13f, 0.4f).After(0.8f) + Clank(0.5f).After(1.6f)),
        ("SFX_YUB_ISLAND_ENEMY_LAVA_TONE", Notes(Band.Marimba, "d4+a4", 0.1f)),
        ("SFX_YUB_ISLAND_ENEMY_LAVA_TONE_1", Notes(Band.Marimba, "f4+c5", 0.1f)),
        ("SFX_YUB_ISLAND_ENEMY_LAVA_TONE_2", Notes(Band.Marimba, "g4+d5", 0.1f)),
        ("SFX_YUB_ISLAND_ENEMY_LAVA_TONE_3", Notes(Band.Marimba, "a4+e5", 0.1f)),
        ("SFX_YUB_ISLAND_ZOLEM_BREAK", Creak(43, 0.5f) + (Punch(0.6f) + Rock(0.6f, 6)).After(0.45f)),
        ("SFX_YUB_ISLAND_ZOLEM_BREAK_LAST_PART", Creak(40, 0.8f) + (Punch(0.8f) + Rock(0.9f, 7) + Boom(0.6f)).After(0.75f)),
        ("SFX_YUB_ISLAND_ZOLEM_JUMP_LAVA_HIT", Splash(0.5f, 6) + Sizzle(0.9f).After(0.05f).Softer(3) + Whoa(72, 0.4f).After(0.1f).Softer(4)),
        ("SFX_YUB_ISLAND_ZOLEM_PATH_CONSTRUCTION", Build(8, 0.12f, 0.5f)),
        ("SFX_YUB_ISLAND_ZOLEM_PATH_UNLOCK", Latch() + Clank(0.5f).After(0.25f) + Build(5, 0.12f, 0.4f).After(0.4f)),
        ("SFX_YUB_ISLAND_ZOLEM_PLANT_PIANO", Notes(Band.Piano, "d4+a4 . f4 a4 . d5 c5 a4 f4+c5 . . d4+d5", 0.13f, 0.5f)),
        ("SFX_YUB_ISLAND_ZOLEM_PLAYER_DROP", Whoosh(0.5f, -1.5f, 1600) + (Thud(0.6f) + Boing(58, 0.2f).Softer(4)).After(0.45f)),
        ("SFX_YUB_ISLAND_VOLCAN_CUTSCENE", Rumble(4) + Explosion(1).After(1) + Growl(1, 2.4f).After(1.4f).Softer(2) + Rock(1, 8).After(1.3f)),
        ("SFX_YUB_ISLAND_RAIN_OUTSIDE_LOOP", Rain(8, inside: false)),
        ("SFX_YUB_ISLAND_RAIN_INSIDE_LOOP", Rain(8, inside: true)),
        ("SFX_YUB_ISLAND_ENTRY_DUNK", Splash(0.9f, 7) + Boom(0.4f)),

        ("SFX_YUB_VOLCANO_CORRUPTING_BLOOP", Bubbles(5, 0.5f, 8) + Voice(45, 0.5f, -9, 4, 1.4f, 0.5f) + Glitch(0.2f, 41).After(0.4f).Softer(6)),
        ("SFX_YUB_VOLCANO_GROUND_CRACK", Rock(0.55f, 9) + Creak(38, 0.4f).Softer(3)),
        ("SFX_YUB_VOLCANO_LAMP_CLICK", Click(76) + Click(69).After(0.06f) + Notes(Band.Tine, "a5", 0.1f, 0.3f).After(0.06f).Softer(8)),
        ("SFX_YUB_VOLCANO_LAVA_SIZZLE_BIG", Splash(0.8f, 9) + Sizzle(1.8f)),
        ("SFX_YUB_VOLCANO_LIGHTS_ON", Thud(0.6f) + Notes(Band.Organ, "d4+a4+d5+f#5", 0, 0.8f) + Sparkle(8, 0.6f, 14).Softer(5)),
        ("SFX_YUB_VOLCANO_PANICS", Panic(70, 7, 0.12f) + Sizzle(0.8f).Softer(6)),
        ("SFX_YUB_VOLCANO_WHOA", Whoa(68, 0.7f)),
        ("SFX_YUB_VOLCANO_ENEMY_PULL_PATH", Creak(42, 0.45f) + (Punch(0.6f) + Rock(0.5f, 10)).After(0.4f)),
        ("SFX_YUB_VOLCANO_ENEMY_REACH", Whoosh(0.5f, 1.4f, 500) + Growl(0.5f, 0.6f, 5)),
        ("SFX_YUB_VOLCANO_LAVA_ELEVATOR_DOWN", Motor(1.2f, 45, -7) + Bubbles(6, 1, 10).Softer(4)),
        ("SFX_YUB_VOLCANO_LAVA_ELEVATOR_UP", Motor(1.2f, 40, 7) + Bubbles(6, 1, 11).Softer(4)),
        ("SFX_YUB_VOLCANO_LAVA_LOOP", Lava(8)),
        ("SFX_YUB_VOLCANO_ZOLEM_LVL2_BREAK", Punch(0.7f) + Rock(0.8f, 11) + Rumble(1.2f)),
        ("SFX_YUB_VOLCANO_ZOLEM_ELEVATOR_BREAK", Clank(0.8f) + Snap(0.7f) + Rock(0.7f, 12).After(0.1f)),
        ("SFX_YUB_VOLCANO_ZOLEM_EARTHQUAKE", Rumble(3.5f) + Explosion(0.5f) + Rock(0.8f, 13).After(0.6f).Softer(3)),
        ("SFX_YUB_VOLCANO_ZOLEM_LAND_ON_ELEVATOR", Thud(0.9f) + Clank(0.6f, -3).Softer(2)),
        ("SFX_YUB_VOLCANO_ZOLEM_PLANT_WHOA", Whoa(62, 0.9f)),
        ("SFX_YUB_VOLCANO_ZOLEM_PLANT_IN_LAVA", Splash(1, 12) + Sizzle(1.6f).Softer(1) + Boom(0.5f)),
        ("SFX_YUB_VOLCANO_ZOLEM_PLANT_PUSH_PLATFORM", Growl(0.6f, 0.6f, 4).Softer(3) + (Thud(0.8f) + Clank(0.7f)).After(0.45f)),
        ("SFX_YUB_VOLCANO_ZOLEM_PLANT_SCREAM", Scream(0.6f, 1.4f)),
        ("SFX_YUB_VOLCANO_ZOLEM_LAVA_WAIT", Bubbles(16, 2.4f, 13) + Rumble(2.6f).Softer(3)),
        ("SFX_YUB_VOLCANO_ZOLEM_PLANT_SHOW_UP_TO_EAT", Splash(0.7f, 14) + Scream(0.7f, 0.9f).After(0.15f) + Punch(0.5f).After(0.95f)),
        ("SFX_YUB_VOLCANO_ZOLEM_ELEVATOR_FALL_LAVA", Whoosh(0.8f, -2, 1600) + (Splash(1, 15) + Clank(0.7f, -4).Softer(4) + Sizzle(1.5f).Softer(4)).After(0.7f)),
        ("SFX_YUB_VOLCANO_ZOLEM_ELEVATOR_HIT_CEILING", Clank(0.9f, -2) + Punch(0.9f) + Rock(0.7f, 16).After(0.05f)),
        ("SFX_YUB_VOLCANO_ZOLEM_PLANT_JUMP_IN_LEVEL", Boing(48, 0.9f) + Whoosh(0.8f, 1.7f, 500) + Growl(0.5f, 0.7f, 6).After(0.1f).Softer(4)),
        ("SFX_YUB_VOLCANO_ZOLEM_PLANT_SHOW_UP_TOP", Rock(0.5f, 17) + Growl(0.7f, 1.1f).After(0.15f)),
    ];
}
