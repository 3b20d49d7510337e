/*
 * Pairs clip names with recipes for the tower and its boss, put together from the generators that
 * the static import of Noises brings into scope. The recipes are built once, when the class is
 * initialised; SoundBook then reads the table and turns a recipe into a score only when its name
 * is asked for. All bundles go into one dictionary there, so a name must not occur in another
 * bundle either.
 */
using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>The tower, its crown, and the last fight.</summary>
static class TowerSounds
{
    /// <summary>
    /// A call binds tighter than +, so After, Softer and Higher change only the term or bracket
    /// right before them: in Charge(0.6f).Softer(4) + (Zap(0.2f, 74) + Thud(0.8f)).After(0.6f) the
    /// charge alone is softer, and both hits wait until it is over. A sum takes Loop and Loud from
    /// its leftmost term, so those set on a later one are lost. Where Loop is set by hand it
    /// matches the time filled: Sparkle(42, 6, 34) spreads its shots over 6 s.
    /// </summary>
    public static readonly (string Name, Recipe Recipe)[] ALL =
    [
        ("SFX_YUB_GAMEOVER_FAKE_PLAYER_BOSS_CRUSH", Growl(0.9f, 0.3f, 4) + (Punch(1) + Shatter(0.9f, 2) + Boom(0.8f)).After(0.17f)),
        ("SFX_YUB_TILLITS_OVER_DEFIBRILATING_1", Charge(0.6f).Softer(4) + (Zap(0.2f, 74) + Thud(0.8f)).After(0.6f)),
        ("SFX_YUB_TILLITS_OVER_DEFIBRILATING_2", Charge(0.6f).Higher(3).Softer(3) + (Zap(0.25f, 78) + Thud(0.9f) + Punch(0.3f)).After(0.6f)),
        ("SFX_YUB_TILLITS_OVER_DEFIBRILATING_3", Charge(0.6f).Higher(6)
            .Softer(2) + (Zap(0.3f, 84) + Boom(0.7f) + Punch(0.6f) + Shine("d4+a4+d5+f#5", 1.4f)).After(0.6f)),
        ("SFX_YUB_TILLITS_OVER_EARS_GLOW_1", Shine("d5+a5", 0.8f).Softer(3)),
        ("SFX_YUB_TILLITS_OVER_EARS_GLOW_2", Shine("e5+b5", 0.8f).Softer(2)),
        ("SFX_YUB_TILLITS_OVER_PLAYER_SUPERMODE_ACTIVATE",
            Charge(0.7f) + (Explosion(0.7f) + Notes(Band.SuperSaw, "d4+a4+d5+f#5+a5", 0, 1.6f) + Sparkle(20, 1.4f, 31)).After(0.7f)),

        ("SFX_YUB_TOWER_BOSS_CREATURES", Crowd(6, 6, happy: false, 2)),
        ("SFX_YUB_TOWER_BOSS_EVIL_NOISE_01", Growl(0.9f, 2) + Notes(Band.Choir, "c4+db4+g4", 0, 1.6f).Softer(4)),
        ("SFX_YUB_TOWER_BOSS_EVIL_NOISE_02", Scream(1, 2.2f) + Notes(Band.Choir, "c4+f#4+b4", 0, 1.8f).Softer(4)),
        ("SFX_YUB_TOWER_BOSS_EYES_POP_01", Boing(62, 0.3f) + Punch(0.5f) + Bubbles(4, 0.3f, 32)),
        ("SFX_YUB_TOWER_BOSS_EYES_POP_02", Boing(57, 0.4f) + Punch(0.7f) + Splash(0.3f, 33).Softer(2)),
        ("SFX_YUB_TOWER_BOSS_PARTICLES",
            Bed(6, new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 900, Resonance = 0.5f, Wobble = 1.8f, WobbleHz = 3, Spread = 1 })
                + Drops(6, 8).Softer(8)),
        ("SFX_YUB_TOWER_BOSS_RED_SPINNING_BACKGROUND", Spin(4, 36, 7) + Rumble(4)),
        ("SFX_YUB_TOWER_BOSS_TRANSFORM", Creak(36, 1.6f, 12) + Growl(1, 2.6f, 8).After(0.4f) + (Explosion(1) + Scream(1, 1.6f)).After(2.4f)),
        ("SFX_YUB_TOWER_CAMERA_PAN_UP", Whoosh(2.4f, 1.8f, 300) + Notes(Band.Strings, "c4+g4 d4+a4 eb4+bb4 f4+c5", 0.5f, 0.8f).Softer(2)),
        ("SFX_YUB_TOWER_CROWN_SMACK", Clank(0.2f, 9) + Punch(0.4f) + Boing(69, 0.2f).Softer(4)),
        ("SFX_YUB_TOWER_CROWN_WEAR", Clank(0.1f, 12).Softer(4) + Shine("c4+g4+c5+e5", 1.4f) + Notes(Band.Brass, "g4 c5+e5", 0.15f, 0.6f)),
        ("SFX_YUB_TOWER_FINAL_PATH", Build(12, 0.14f, 0.6f) + Rumble(2) + Boom(0.8f).After(1.7f)),
        ("SFX_YUB_TOWER_STARDUST", Sparkle(42, 6, 34) with { Loop = 6 }),
        ("SFX_YUB_TOWER_TRIANGLE_BOSS_STAB", Whoosh(0.2f, 2, 900) + (Punch(0.9f) + Clank(0.3f, 8) + Scream(0.9f, 1)).After(0.12f)),
        ("SFX_YUB_TOWER_TRIANGLE_LIGHT_RAYS", Shine("d4+a4+d5+f#5+a5", 2.6f) + Swell(1.4f, 57).Softer(8)),
        ("SFX_YUB_TOWER_DOOR_OPEN", Latch() + Motor(1.1f, 38, 7).After(0.2f) + Clank(0.8f).After(1.3f)),
        ("SFX_YUB_TOWER_HIT_SWITCH", Click(67) + Clank(0.2f, 7) + Notes(Band.SquareLead, "a5", 0.1f).After(0.05f).Softer(6)),
    ];
}
