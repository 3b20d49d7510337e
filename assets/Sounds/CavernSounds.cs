using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>The late chapter: birds and their cages, spiders and their webs, a portal, and something very old below the ice.</summary>
static class CavernSounds
{
    public static readonly (string Name, Recipe Recipe)[] ALL =
    [
        ("SFX_YUB_PLAYER_CARRYCOT_LAND_V01", Thud(0.6f) + Creak(60, 0.3f).After(0.05f).Softer(3) + Boing(64, 0.2f).Softer(5)),
        ("SFX_EARTHQUAKE_ICEFALL_SEQUENCE_V02", Rumble(4) + Shatter(0.8f, 3).After(0.6f) + Rock(0.8f, 21)
            .After(1.1f) + (Shatter(1, 4) + Explosion(0.5f)).After(2)),
        ("SFX_BIRD_SHOUT_V01", Bird(0, 2)),
        ("SFX_BIRD_HIT_ROPE_V01", Bird(3, 1) + Boing(64, 0.2f).After(0.08f).Softer(3)),
        ("SFX_BIRD_GRAB_BRANCH_V01", Bird(2, 1).Softer(3) + Snap(0.2f).After(0.08f)),
        ("SFX_BIRD_HIT_BIRDCAGE_V01", Clank(0.15f, 10) + Bird(4, 1).After(0.05f).Softer(3)),
        ("SFX_BIRDS_GRAB_ROPES_V01", Bird(0, 3) + Bird(4, 3).After(0.07f).Softer(2) + Creak(55, 0.5f).After(0.35f)),
        ("SFX_BIRDCAGE_SNAP_V01", Snap(0.5f) + Clank(0.2f, 8)),
        ("SFX_BIRDCAGE_FALLBREAK_FIRST_V01", Whoosh(0.5f, -1.5f, 1500) + (Clank(0.6f, 3) + Rock(0.4f, 22)).After(0.45f)),
        ("SFX_BIRDCAGE_FALLBREAK_SECOND_V01", Whoosh(0.6f, -1.6f, 1500) + (Clank(0.75f) + Rock(0.5f, 23) + Clank(0.3f, 6).After(0.25f)).After(0.55f)),
        ("SFX_BIRDCAGE_FALLBREAK_LAST_V01",
            Whoosh(0.8f, -1.8f, 1500) + (Clank(0.9f) + Explosion(0.5f) + Rock(0.7f, 24) + Clank(0.4f, 4).After(0.3f)).After(0.75f)),
        ("SFX_PLAYER_HIT_BIRDCAGE_V01", Clank(0.35f, 6) + Punch(0.3f)),
        ("SFX_PLAYER_HIT_BIRDCAGE_FINAL_V01", Clank(0.5f, 4) + Punch(0.6f) + Creak(62, 0.4f, 7).After(0.1f).Softer(2)),
        ("SFX_BRANCH_CLIP_V01", Click(60) + Thud(0.25f)),
        ("SFX_BRANCH_FLIP_V01", Whoosh(0.35f, 1.3f, 1100) + Click(62).After(0.3f)),
        ("SFX_ROPE_STRETCH_01_V01", Creak(57, 0.35f, 4)),
        ("SFX_ROPE_STRETCH_02_V01", Creak(60, 0.3f, 5)),
        ("SFX_ROPE_STRETCH_03_V01", Creak(54, 0.42f, 6)),

        ("SFX_SPIDERWEB_SNAP_PORTAL_V01", Snap(0.6f) + Boing(52, 0.7f).Softer(2)),
        ("SFX_SPIDERWEB_DISSAPEAR_V01", Snap(0.2f).Times(4, 0.07f, 3) + Whoosh(0.6f, -1, 1500).Softer(4)),
        ("SFX_YUB_MAP_TRIANGLE_BREAK_SPIDERWEB_V01", Snap(0.4f) + Shatter(0.3f, 6).Softer(4) + Punch(0.3f)),
        ("SFX_SPIDER_GOES_INTO_PORTAL_V01", Spider(0.6f, 1) + Suck(0.8f).After(0.2f)),
        ("SFX_SPIDER_SPIN_PORTAL_V01", Spider(0.5f, 2) + Spin(1.2f, 50, 9).Softer(2)),
        ("SFX_SPIDER_SPIN_ATTACK_V01", Spider(0.4f, 3).Softer(2) + Spin(0.9f, 53, 12)),
        ("SFX_SPIDER_SPIN_ATTACK_BOUNCE_01_V01", Punch(0.5f) + Boing(57, 0.3f)),
        ("SFX_SPIDER_SPIN_ATTACK_BOUNCE_LAST_ONE_V01", Punch(0.8f) + Boing(50, 0.6f) + Spider(0.3f, 4).After(0.15f).Softer(4)),
        ("SFX_SPIDER_PISSED_V01", Spider(0.5f, 5)),
        ("SFX_SPIDER_VERY_PISSED_V01", Spider(1, 6) + Spider(0.8f, 7).Higher(4).After(0.3f)),
        ("SFX_SPIDER_LAUGH", Laugh(66, 7, 0.12f, 0.8f) + Spider(0.2f, 8).Softer(10)),

        ("SFX_YUB_MAP_TRIANGLE_SPIN_TO_PORTAL_V01", Spin(2.4f, 50, 17) + Sparkle(12, 2, 41).Softer(5)),
        ("SFX_TRIANGLE_SPIN_TO_PORTAL_REVERSE_V01", Spin(2.4f, 67, -17) + Sparkle(12, 2, 42).Softer(5)),
        ("SFX_PORTAL_EXPLOSION_V01", Inhale(0.35f) + (Explosion(1) + Shine("c4+f#4+c5", 1.2f).Softer(4)).After(0.35f)),
        ("SFX_PORTAL_IMPACT_V01", Punch(0.8f) + Boom(0.9f)),
        ("SFX_PORTAL_LOOP_WITH_SUB_V02",
            Bed(
                8, new Layer { Wave = Wave.Sine, Hz = 43, Level = 1.2f },
                new Layer { Wave = Wave.Saw, Hz = 86, Voices = 4, Detune = 0.4f, Spread = 1, Filter = Filter.LowPass, Cutoff = 420,
                    Wobble = 1.6f, WobbleHz = 1, Level = 0.7f },
            new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 700, Resonance = 0.7f, Wobble = 1.4f, WobbleHz = 2, Spread = 1, Level = 0.5f })),
        ("SFX_PORTAL_OPEN_ZOLEM", Swell(0.9f, 41) + (Boom(1) + Lightning(0.3f).Softer(3) + Notes(Band.Choir, "d4+ab4+d5", 0, 1.6f)).After(0.9f)),
        ("SFX_PLAYER_GOES_INTO_PORTAL_V02", Suck(0.7f) + (Whoa(76, 0.4f).Softer(4) + Boom(0.3f)).After(0.6f)),
        ("SFX_PLAYER_EJECTED_FROM_VOID_V01", Punch(0.4f) + Whoosh(0.8f, 2, 500) + Boing(64, 0.4f).Softer(3)),
        ("SFX_TRIANGLEVOID_GET_BIGGER_V01", Spin(0.9f, 38, 12) + Boom(0.4f).Softer(2)),
        ("SFX_TRIANGLEVOID_GET_SMALLER_V01", Spin(0.9f, 50, -12)),
        ("SFX_TRIANGLEVOID_IMPLODE_RISER_V02", Swell(3, 38) + Rumble(3).Softer(3)),
        ("SFX_TRIANGLEVOID_IMPLODE_EXPLODE_SEQUENCE_V01", Suck(1.4f) + (Explosion(1) + Boom(1) + Shatter(1, 7).Softer(3)).After(1.6f)),
        ("SFX_WOOSH_TRANSITION_V01", Whoosh(0.9f, 1.1f, 500)),
        ("SFX_TRIANGLE_ROADMAP_APPEAR_V02", Whoosh(0.5f, 1.3f, 600) + Notes(Band.Marimba, "d4 a4 d5 f#5 a5", 0.08f).After(0.2f) + Thud(0.4f).After(0.2f)),

        ("SFX_TRIANGLE_STOMP_ROCK_CAVE_01_V01", Thud(0.8f) + Rock(0.3f, 25).Softer(3)),
        ("SFX_TRIANGLE_STOMP_ROCK_CAVE_02_V01", Thud(0.75f) + Rock(0.35f, 26).Softer(3)),
        ("SFX_TRIANGLE_STOMP_ROCK_CAVE_03_V01", Thud(0.85f) + Rock(0.4f, 27).Softer(3)),
        ("SFX_SMALL_TRIANGLE_BREAK_ROCK_CAVE_V01", Punch(0.4f) + Rock(0.5f, 28)),
        ("SFX_SMALL_TRIANGLE_MOVE_FAST_V01", Whoosh(0.22f, 1.8f, 1300)),
        ("SFX_YUB_PLAYER_CURSING_SHORTER_V01", Curse(71, 5, 2)),
        ("SFX_YUB_GENERIC_PLAYER_SMALL_FLIP_V01", Whoosh(0.22f, 1.4f, 1300)),
        ("SFX_FRIEND_HEAVYJUMP_V01", Boing(50, 0.4f) + Thud(0.7f).After(0.3f)),
        ("SFX_FRIEND_PHEW_V01", Sigh(70)),
        ("SFX_FRIEND_HAPPY_TUNE", Voice(72, 0.12f) + Voice(76, 0.12f).After(0.16f) + Voice(79, 0.12f).After(0.32f) + Voice(84, 0.35f, -3, 3)
            .After(0.48f) + Notes(Band.Marimba, "c5 e5 g5 c6", 0.16f).Softer(4)),
        ("SFX_FRIEND_HAPPY_JUMP_1", Boing(69, 0.3f) + Yay(74).After(0.05f).Softer(2)),

        ("SFX_BOSS_CAVE_GROWL_V01", Growl(1, 2.4f)),
        ("SFX_CAVERN_MAIN_BOSS_APPEAR_V01", Rumble(2.4f) + Growl(0.95f, 2, 4).After(0.5f)),
        ("SFX_CAVERN_MAIN_BOSS_ARMS_APPEARS_V01", Rock(0.7f, 29) + Creak(38, 0.8f, 9).Softer(2) + Punch(0.8f).After(0.8f)),
        ("SFX_CAVERN_MAIN_BOSS_SHOUT_V01", Scream(1, 2)),
        ("SFX_EVQ_ELEVATOR_ECHO", Clank(0.5f) + Rumble(2).Softer(6) with { Echo = 0.6f, EchoSeconds = 0.35f, Reverb = 0.5f, Hall = 3.5f }),
        ("SFX_CAVERN_BIG_CRYSTAL_FALL_V01", Whoosh(0.7f, -1.7f, 1700) + (Shatter(1, 8) + Explosion(0.6f)).After(0.65f)),
        ("SFX_CRYSTAL_FALL_PLATFORM_V01", Shatter(0.5f, 9) + Whoosh(0.8f, -1.6f, 1600).After(0.15f) + Thud(0.9f).After(0.75f)),
        ("SFX_CAVERN_CIRCLE_APPEAR_V01", Inhale(0.3f) + Chime("e5 b5", 0.09f).After(0.3f)),
        ("SFX_CAVERN_PLATFORM_BREAKS_CRYSTALFALL_SEQ_V01", Rock(0.8f, 30) + Rumble(2.6f) + Shatter(0.7f, 10)
            .After(0.8f) + (Shatter(1, 11) + Explosion(0.6f)).After(1.7f)),
        ("SFX_CAVERN_PLATFORM_CRACK_V01", Rock(0.4f, 31) + Snap(0.4f)),
        ("SFX_CAVERN_PLATFORM_LONGSHAKE_V01", Rumble(3.4f) + Rock(0.6f, 32).After(0.8f).Softer(5)),
        ("SFX_CAVERN_PLATFORM_SHAKE_V01", Rumble(1.3f) + Thud(0.7f)),
        ("SFX_PATH_CONSTRUCTION_INTRO", Build(9, 0.14f, 0.4f) + Rumble(1.6f).Softer(6)),
        ("SFX_ZOLEM_GAZOO", Notes(Band.ThinLead, "c5 d5 e5 g5 . e5 g5 . c6", 0.11f, 0.1f) + Yay(76).After(0.9f)),
    ];
}
