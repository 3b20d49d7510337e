/*
 * Pairs the names of the sounds for the first map and for Paradise with recipes mixed from Noises.
 * Big moments are layered: a run-up, then a hit that After places near the end of it, then a voice
 * or some sparkle on top. The boss grows by number: his growl rises from 0.5 to 0.85 over the
 * first three appearances and turns into a scream in the fourth. The table is filled once, on
 * first use of the class. The prefixes differ between entries, so a name has to be copied whole.
 */
using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>The first map and the island of Paradise: friends, plants, and a boss that falls from the sky.</summary>
static class ParadiseSounds
{
    /// <summary>
    /// The ripped tree shows how the times lock together: one creak lasts 2 seconds, the other
    /// starts at 0.2 and lasts 1.8, and the snap with the rocks comes at 2, just as both let go.
    /// The boss path lays its ninth stone at 8 * 0.12 = 0.96, and the boom answers at 1.1. The
    /// longer path has 14 stones, more than the nine pitches of Build, so the tenth drops back to
    /// the lowest and climbs again. Higher takes negative numbers too: the second small punch is
    /// the deeper one.
    /// </summary>
    public static readonly (string Name, Recipe Recipe)[] ALL =
    [
        ("SFX_YUB_TUTO_MAP_PATH_BUILD_BOSS", Build(9, 0.12f, 0.4f) + Boom(0.6f).After(1.1f)),
        ("SFX_YUB_TUTO_MAP_TRANSITION_FINISH_HIT", Punch(0.6f) + Whoosh(0.7f, 2, 600).After(0.05f) + Chime("d5 a5", 0.06f).Softer(4)),
        ("SFX_YUB_TUTO_MAP_TRIANGLE_ACTIVATE", Punch(0.4f) + Shine("d4+a4+d5+f#5", 0.9f)),
        ("SFX_YUB_TUTO_MAP_TRIANGLE_CREATE_SPECIAL", Thud(0.5f) + Notes(Band.Marimba, "d4 f#4 a4 d5 f#5 a5", 0.06f) + Sparkle(8, 0.6f, 11)
            .After(0.3f).Softer(5)),

        ("SFX_YUB_PARADISE_BOSS_LAND", Whoosh(0.4f, -1.8f, 1500) + (Explosion(0.8f) + Rock(0.7f, 2)).After(0.35f)),
        ("SFX_YUB_PARADISE_BOSS_LASER_CHARGE", Charge(1.25f)),
        ("SFX_YUB_PARADISE_BOSS_LASER_FIRE", Laser(0.9f)),
        ("SFX_YUB_PARADISE_BOSS_PUNCH", Whoosh(0.2f, 1.5f, 800) + (Punch(0.9f) + Boom(0.5f)).After(0.12f)),
        ("SFX_YUB_PARADISE_PUNCH", Punch(0.75f)),
        ("SFX_YUB_PARADISE_BANG_BRUTAL", Punch(1) + Explosion(0.7f) + Clank(0.6f, -3).Softer(5)),
        ("SFX_YUB_PARADISE_BANG_WAVE", Boom(0.9f) + Whoosh(1.2f, -1.5f, 1200)),
        ("SFX_YUB_PARADISE_ROCK_CRASH", Rock(0.75f, 3) + Explosion(0.3f).Softer(3)),
        ("SFX_YUB_PARADISE_FRIEND_FALL_DROP_PLAYER", Whoa(74, 0.5f) + Thud(0.5f).After(0.45f) + Boing(60, 0.2f).After(0.5f)),
        ("SFX_YUB_PARADISE_OUTRO_TRANSITION", Whoosh(1.8f, 1.4f, 400) + Shine("f4+a4+c5+f5", 2).After(0.8f)),
        ("SFX_YUB_PARADISE_FRIEND_CLIMB_SLIDE", Blip("d5 e5 f#5 a5", 0.12f) + Whoosh(0.8f, -1.2f, 1500).After(0.5f)),
        ("SFX_YUB_PARADISE_PATH_CONSTRUCTION", Build(7, 0.13f)),
        ("SFX_YUB_PARADISE_PATH_CONSTRUCTION_LONGER", Build(14, 0.13f)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_1", Rumble(2) + Growl(0.5f, 1.2f).After(0.6f).Softer(4)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_2", Rumble(2.4f) + Rock(0.5f, 4).After(0.5f) + Growl(0.7f, 1.5f).After(0.8f).Softer(2)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_3", Explosion(0.6f) + Growl(0.85f, 1.9f).After(0.2f)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_APPEAR_4", Explosion(0.9f) + Scream(0.9f, 2.2f).After(0.25f)),
        ("SFX_PARADISE_ZOLEM_BOSS_APPEAR_4_SHORTER", Explosion(0.8f) + Scream(0.9f, 1.2f).After(0.15f)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_PROUT", Voice(38, 0.55f, 3, -6, -0.6f, 0.9f) + Sizzle(0.4f).After(0.1f).Softer(12)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_PUNCH", Growl(0.7f, 0.4f, 4).Softer(4) + Punch(0.85f).After(0.25f)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_PUNCH_BIG", Growl(0.8f, 0.5f, 5).Softer(3) + (Punch(1) + Explosion(0.6f)).After(0.35f)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_PUNCH_FLOWER_1ST", Whoosh(0.25f, 1.2f) + (Punch(0.8f) + Boing(57, 0.6f)).After(0.2f) + Whoa(69, 0.4f)
            .After(0.3f).Softer(3)),
        ("SFX_YUB_PARADISE_ZOLEM_BOSS_SCREAM_TO_PUNCH", Scream(0.8f, 1.3f) + (Punch(1) + Boom(0.7f)).After(1.25f)),
        ("SFX_YUB_PARADISE_ZOLEM_FLOWER_APPEAR", Boing(60, 0.6f) + Notes(Band.Harp, "f4 a4 c5 f5 a5 c6", 0.07f)
            .After(0.1f) + Sparkle(8, 0.7f, 12).After(0.4f).Softer(5)),
        ("SFX_YUB_PARADISE_ZOLEM_FRIEND_GET_OUT_WATER", Splash(0.45f, 1) + Yay(74).After(0.25f).Softer(3)),
        ("SFX_YUB_PARADISE_ZOLEM_FRIEND_PANIC", Panic(74, 6)),
        ("SFX_YUB_PARADISE_ZOLEM_FRIEND_PANIC_GRAB_YOU", Panic(74, 4) + Thud(0.3f).After(0.5f) + Whoa(70, 0.4f).After(0.5f)),
        ("SFX_YUB_PARADISE_ZOLEM_FRIEND_RUN", (Thud(0.12f) + Click(66).Softer(8)).Times(8, 0.15f)),
        ("SFX_YUB_PARADISE_ZOLEM_FRIEND_RUN_FAST", (Thud(0.1f) + Click(70).Softer(8)).Times(12, 0.085f) + Panic(76, 4, 0.2f).Softer(6)),
        ("SFX_YUB_PARADISE_ZOLEM_FRIEND_JUMP_IN_WATER", Boing(67, 0.2f) + Splash(0.6f, 2).After(0.3f)),
        ("SFX_YUB_PARADISE_ZOLEM_GENERIC_RUMBLE", Rumble(2.2f)),
        ("SFX_YUB_PARADISE_ZOLEM_JUMP_TO_TREE", Boing(55, 0.5f) + Whoosh(0.6f, 1.6f) + (Punch(0.6f) + Creak(52, 0.5f)).After(0.6f)),
        ("SFX_YUB_PARADISE_ZOLEM_PLAYER_FLY_OFF", Punch(0.7f) + Whoosh(1.4f, 2.4f, 500) + Whoa(76, 0.9f).After(0.1f).Softer(4)),
        ("SFX_YUB_PARADISE_ZOLEM_SLIDE_APPEAR", Build(5, 0.09f, 0.4f) + Whoosh(0.5f, 1, 800).After(0.2f)),
        ("SFX_YUB_PARADISE_ZOLEM_SLIDE_TRIANGLE_ACTIVATE", Thud(0.5f) + Chime("f5 a5 c6", 0.08f)),
        ("SFX_YUB_PARADISE_ZOLEM_TREE_GETTING_RIPPED", Creak(34, 2, 9) + Creak(41, 1.8f, 8).After(0.2f)
            .Softer(3) + Rumble(2) + (Snap(0.9f) + Rock(0.6f, 5)).After(2)),
        ("SFX_YUB_PARADISE_ZOLEM_PUNCH_SMALLER_1", Punch(0.5f)),
        ("SFX_YUB_PARADISE_ZOLEM_PUNCH_SMALLER_2", Punch(0.6f).Higher(-3)),
        ("SFX_YUB_PARADISE_PLAYER_FLYING", Whoosh(1.3f, 1.4f, 700) + Whoa(74, 0.8f).Softer(5)),
        ("SFX_YUB_PARADISE_BUILDING_PLAYER_EJECT", Boing(58, 0.8f) + Whoosh(0.7f, 2, 700).After(0.05f)),
        ("SFX_YUB_PARADISE_FIREWORKS", Whoosh(0.35f, 2.4f, 700).Softer(4) + (Explosion(0.25f) + Sparkle(16, 0.9f, 13)).After(0.3f)),
        ("SFX_YUB_PARADISE_SPLASH", Splash(0.6f, 3)),
        ("SFX_YUB_PARADISE_SUN_APPEAR", Shine("c4+e4+g4+c5+e5", 2) + Notes(Band.Harp, "c5 e5 g5 c6 e6 g6", 0.09f)),
        ("SFX_YUB_PARADISE_TREE_APPEAR", Creak(45, 0.5f, 9).Softer(3) + Boing(55, 0.5f).After(0.3f) + Notes(Band.Marimba, "f4 c5 f5 a5", 0.07f).After(0.35f)),
    ];
}
