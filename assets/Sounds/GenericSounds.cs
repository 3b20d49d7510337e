using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>Heroes, menus and what is heard everywhere.</summary>
static class GenericSounds
{
    /// <summary>
    /// A level is won: it gathers for 4.1 seconds, and there everything bursts open. The game starts it so that this moment meets the picture.
    /// </summary>
    static Recipe complete(string chord, string run)
    {
        const float CLIMAX = 4.1f;
        return Swell(CLIMAX, 50).Softer(7) + Notes(Band.Harp, run, CLIMAX / run.Split(' ').Length, 0.6f).Softer(7) + Inhale(1).After(CLIMAX - 1).Softer(8)
            + (Boom(0.8f) + Explosion(0.35f).Softer(3) + Notes(Band.Stab, chord, 0, 0.6f) + Notes(Band.SuperSaw, chord, 0, 0.9f)
                + Notes(Band.Choir, chord, 0, 2).Softer(10) + Sparkle(22, 1.8f, 1).Softer(5)).After(CLIMAX) with
            { Reverb = 0.2f, Hall = 2.2f };
    }

    public static readonly (string Name, Recipe Recipe)[] ALL =
    [
        // Announcements.
        ("SFX_INTRO_STINGER", Swell(1.7f, 55) + Punch(0.6f) + (Boom(0.7f) + Notes(Band.SuperSaw, "c4+g4+c5+d5+g5", 0, 0.9f) + Sparkle(10, 0.8f)).After(1.7f)),
        ("SFX_YUB_UNLOCK_NEW_SONG", Punch(0.5f) + Chime("g5 c6", 0.1f) + Sparkle(8, 0.6f, 2).After(0.1f).Softer(4)),
        ("SFX_YUB_UNLOCK_NEW_SONG_2", Notes(Band.Brass, "g4 g4 c5 e5 g5+c5+e5", 0.11f, 0.3f) + Sparkle(14, 1.2f, 3).After(0.4f).Softer(5)),
        ("SFX_CHALLENGE_COMPLETE",
            Notes(Band.Brass, "c4+e4+g4 . d4+f4+a4 e4+g4+c5 . . g4+c5+e5", 0.15f, 0.5f) + Notes(Band.SuperSaw, "g5 . a5 c6 . . e6", 0.15f, 0.5f)
            .Softer(3) + (Boom(0.5f) + Sparkle(20, 1.8f, 4).Softer(4)).After(0.9f)),
        ("SFX_QZ_VICTORY",
            Notes(Band.Brass, "c5 c5 c5 c5 . ab4 . bb4 . c5 . bb4 c5", 0.13f, 0.2f) + Notes(Band.Brass, "g4 g4 g4 g4 . eb4 . f4 . g4 . f4 g4", 0.13f, 0.2f)
            .Softer(4) + Boom(0.6f).After(1.56f) + Sparkle(16, 1.4f, 6).After(1.5f).Softer(4)),
        ("SFX_YUB_LEVEL_COMPLETE_TUTO", complete("d4+f4+a4+d5+f5+a5", "d4 f4 a4 c5 d5 f5 a5 c6 d6 f6 a6 c7")),
        ("SFX_YUB_LEVEL_COMPLETE_CHALLENGE", complete("c4+e4+g4+c5+e5+g5", "c4 e4 g4 b4 c5 e5 g5 b5 c6 e6 g6 b6")),
        ("SFX_YUB_CHALLENGE_GAMEOVER", Punch(0.8f) + Notes(Band.Brass, "c4+eb4+g4 b3+d4+f4 bb3+db4+e4 a3+c4+eb4", 0.22f, 0.26f) + Boom(0.6f).After(0.66f)),
        ("SFX_UI_CHALLENGE_BOSS_BATTLE",
            Boom(0.9f) + Notes(Band.Choir, "c4+c5+f#4", 0, 1.6f) + Notes(Band.Brass, "c3+f#3+c4", 0, 1.2f) + Growl(0.8f, 1.4f).Softer(3)),
        ("SFX_CHALLENGE_BOSS_GLITCH", Glitch(1.5f, 31) + Growl(0.6f, 1.2f).Softer(3)),
        ("SFX_CHALLENGE_BOSS_PUNCH", Punch(1) + Explosion(0.6f)),

        // A hero's life.
        ("SFX_YUB_PLAYER_REFORM", Inhale(0.5f) + Notes(Band.Marimba, "c5 e5 g5 c6", 0.09f)
            .After(0.1f) + (Punch(0.2f) + Chime("c6 g6", 0.04f).Softer(4)).After(0.5f)),
        ("SFX_YUB_PLAYER_SHATTER", Punch(0.7f) + Shatter(0.7f, 1) + Notes(Band.Bell, "g5 eb5 c5", 0.07f, 0.6f).Softer(6)),
        ("SFX_YUB_PLAYER_ZOLEM_HERO_CONTROL", Notes(Band.Marimba, "g4 c5 g5", 0.07f) + Whoosh(0.3f, 1.2f).Softer(4)),
        ("SFX_YUB_PLAYER_BOUNCE", Boing(62, 0.2f)),
        ("SFX_YUB_PLAYER_BOUNCES_BIG", Boing(55, 0.7f) + Thud(0.5f) + Boing(62, 0.3f).After(0.32f).Softer(5)),
        ("SFX_YUB_PLAYER_CURSING", Curse(70, 9, 1)),
        ("SFX_YUB_PLAYER_JUMP_SIDES", Boing(67, 0.1f) + Whoosh(0.25f, 0.8f, 1300).Softer(5)),
        ("SFX_YUB_PLAYER_JUMP_UP", Boing(70, 0.3f) + Whoosh(0.4f, 1.8f, 900).Softer(4)),
        ("SFX_YUB_PLAYER_MOVE_BETWEEN_NODES", Whoosh(0.22f, 0.9f, 1100) + Blip("e5 a5", 0.05f).Softer(5)),
        ("SFX_YUB_PLAYER_TRANSITION_FINISH", Punch(0.4f) + Chime("d5+a5 d6", 0.06f).Softer(3)),
        ("SFX_YUB_GENERIC_PLAYER_FLYING", Whoosh(1.1f, 1.6f, 600) + Whoa(72, 0.7f).Softer(5)),
        ("SFX_YUB_EXCLAMATION", Blip("c6 c6 g6", 0.055f)),
        ("SFX_BASS_BOOM", Boom(0.45f) + Thud(0.8f)),
        ("SFX_EXPLOSION_5", Explosion(0.45f) + Punch(0.5f) + Shatter(0.3f, 5).Softer(8)),
        ("SFX_POWERUP_2", Notes(Band.ThinLead, "c5 e5 g5 c6 e6 g6", 0.045f, 0.06f) + Chime("c6+g6", 0.05f).After(0.26f).Softer(4)),
        ("SFX_CANNON_FIRE", Explosion(0.55f) + Whoosh(0.5f, -1.2f, 1500).After(0.05f).Softer(4)),
        ("SFX_HIT_1", Hurt(0.5f)),
        ("SFX_HIT_2", Hurt(0.7f, -3) + Clank(0.05f).Softer(12)),
        ("SFX_APPEAR_IN_MAP1", Whoosh(0.35f, 1.6f, 700) + (Punch(0.3f) + Chime("a5 e6", 0.05f).Softer(4)).After(0.25f)),

        // Coins and prizes.
        ("SFX_GRAB_COIN_1", Notes(Band.SquareLead, "b5 e6", 0.06f, 0.09f) with { Reverb = 0.08f }),
        ("SFX_GRAB_COIN_2", Notes(Band.SquareLead, "d6 g6", 0.06f, 0.11f) + Chime("g6", 0.1f).After(0.06f).Softer(6)),
        ("SFX_YUB_CHALLENGE_LOOP_REWARD_COIN", Notes(Band.MusicBox, "e6 a6", 0.05f)),
        ("SFX_YUB_CHALLENGE_LOOP_REWARD_COIN_02", Notes(Band.MusicBox, "f#6 b6", 0.05f)),
        ("SFX_YUB_CHALLENGE_LOOP_REWARD_GRADE", Punch(0.6f) + Notes(Band.Brass, "c5+e5+g5", 0, 0.5f) + Sparkle(10, 0.7f, 7).Softer(4)),
        ("SFX_YUB_CHALLENGE_RIBBON_TO_COIN", Whoosh(0.3f, 1.4f, 1200) + Notes(Band.MusicBox, "c6 e6 g6", 0.05f).After(0.12f)),
        ("SFX_YUB_UI_CASUAL_MODE_ON", Shine("f4+a4+c5+f5", 0.7f) + Notes(Band.Marimba, "f5 a5 c6 f6", 0.08f)),

        // Menus.
        ("SFX_YUB_UI_CURSOR_MOVE", Blip("a5") with { Loud = -3 }),
        ("SFX_YUB_UI_CURSOR_OK", Blip("a5 e6", 0.05f) + Thud(0.25f).Softer(4)),
        ("SFX_YUB_UI_CURSOR_OK_SMALL", Blip("e6", 0.05f)),
        ("SFX_YUB_UI_CURSOR_BACK", Blip("e5 a4", 0.05f)),
        ("SFX_UI_BEEP_OPEN_1", Blip("e5 a5 c#6", 0.04f)),
        ("SFX_UI_BEEP_CLOSE", Blip("c#6 a5 e5", 0.04f)),
        ("SFX_UI_PRESS_START_1", Punch(0.3f) + Notes(Band.SuperSaw, "d5+a5+d6", 0, 0.3f)),
        ("SFX_UI_PRESS_START_2", Punch(0.4f) + Notes(Band.SuperSaw, "g4+d5+g5+b5", 0, 0.4f) + Sparkle(6, 0.4f, 8).Softer(5)),
        ("SFX_YUB_TITLE_SCREEN_LOGO_ENTER", Whoosh(0.3f, 1.5f, 600) + (Punch(0.8f) + Boom(0.4f) + Notes(Band.Stab, "d4+a4+d5", 0, 0.3f)).After(0.22f)),

        // The map.
        ("SFX_YUB_MAP_NODE_OPEN", Notes(Band.Marimba, "d5 f#5 a5 d6", 0.06f) + Thud(0.2f)),
        ("SFX_YUB_MAP_NODE_SELECT", Punch(0.4f) + Whoosh(0.8f, 2, 500).After(0.05f) + Notes(Band.Pluck, "d5 a5 d6", 0.07f, 0.3f)),
        ("SFX_YUB_MAP_TAP_GENERIC_B", Thud(0.25f) + Click(72)),
        ("SFX_YUB_MAP_TRANSITION_IN_POST_TUTO", Whoosh(1.4f, 1.2f, 400) + (Boom(0.8f) + Shine("d4+a4+d5+f#5", 1.6f)).After(0.8f)),
        ("SFX_YUB_LEVEL_TRANSITION_OUT", Whoosh(0.9f, -1.6f, 1800) + Build(6, 0.07f, 0.1f).Softer(6) + Boom(0.4f).After(0.5f).Softer(2)),
        ("SFX_YUB_LEVEL_TRANSITION_OUT_FAST", Whoosh(0.45f, -1.4f, 1900) + Punch(0.4f).After(0.25f)),
        ("SFX_YUB_MAP_TRIANGLE_UNLOCK_HIT", Punch(0.6f) + Chime("a5+e6", 0.05f)),
        ("SFX_YUB_MAP_TUTO_TRIANGLE_ENTER_NODE", Whoosh(0.4f, 1.4f) + Chime("d6 a6", 0.08f).After(0.3f)),
        ("SFX_YUB_MAP_TRIANGLE_CREATE_NODE", Thud(0.35f) + Notes(Band.Marimba, "a4 d5 a5", 0.05f)),
        ("SFX_YUB_MAP_TRIANGLE_EXIT_SCREEN", Whoosh(0.7f, 2.2f, 700) + Notes(Band.MusicBox, "d6 f#6 a6 d7", 0.06f).Softer(5)),
        ("SFX_YUB_MAP_TRIANGLE_MOVE", Whoosh(0.35f, 1.1f, 1000)),
        ("SFX_MAP_TRIANGLE_MOVE_2", Whoosh(0.45f, 1.5f, 800) + Blip("d6", 0.05f).After(0.2f).Softer(6)),
        ("SFX_MAP_TRIANGLE_APPEAR", Inhale(0.4f) + (Chime("d5 a5 f#6", 0.07f) + Thud(0.3f)).After(0.4f)),
        ("SFX_MYSTERY_3", Notes(Band.GlassPad, "d4+ab4+c5", 0, 2.2f) + Notes(Band.Bell, "f#6 . d6 ab5", 0.35f, 1).Softer(4) with { Reverb = 0.5f, Hall = 3 }),
        ("SFX_YUB_BIG_TRIANGLE_APPEAR", Swell(1.2f, 45) + (Boom(0.7f) + Shine("d4+a4+d5", 1.5f)).After(1.2f)),
        ("SFX_YUB_BIG_TRIANGLE_APPEAR_NEAR_SOCKETS", Whoosh(0.9f, 1, 500) + Shine("e4+b4+e5", 1.2f).After(0.5f)),
        ("SFX_YUB_BIG_TRIANGLE_GET_IN_SOCKET", Clank(0.7f, -2) + Boom(0.6f) + Chime("a5+e6", 0.05f).Softer(4)),
        ("SFX_YUB_BIG_TRIANGLE_GET_OUT_OF_SOCKETS", Creak(40, 0.8f) + (Clank(0.5f) + Whoosh(1, 1.8f, 500)).After(0.75f)),
        ("SFX_YUB_BIG_TRIANGLE_TURNING", Spin(3.5f, 38, 12) + Rumble(3.5f).Softer(3)),
        ("SFX_YUB_BIG_TRIANGLE_TURNING_STOP", Clank(0.9f, -4) + Boom(0.5f)),
        ("SFX_YUB_GENERIC_TRIANGLE_BREAK_SOMETHING", Punch(0.6f) + Rock(0.5f, 1)),

        // The world and its weather.
        ("SFX_YUB_GENERIC_LIGHTNING", Lightning(0.6f)),
        ("SFX_YUB_GENERIC_ZOLEM_TOWER_FAST", Whoosh(0.7f, 2.2f, 400) + Rumble(1.2f) + Growl(0.7f, 0.9f).After(0.3f).Softer(4)),
        ("SFX_ZOLEM_TREE_TAP_X2", (Thud(0.3f) + Notes(Band.Marimba, "g4", 0.1f)).Times(2, 0.25f, 2)),
        ("SFX_ZOLEM_TREE_TAP_X4", (Thud(0.3f) + Notes(Band.Marimba, "g4", 0.1f)).Times(4, 0.2f, 2)),
        ("SFX_YUB_EARTHQUAKE_LOOP", Earthquake(8)),
        ("SFX_YUB_GENERIC_BOAT_SWIM_LOOP",
            Bed(6, new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 700, Resonance = 0, Wobble = 1.5f, WobbleHz = 1, Spread = 0.9f })
                + Drops(6, 6).Softer(5)),
        ("SFX_GENERIC_TRANSITION_WOOSH_01", Whoosh(0.8f, 1.2f, 600)),
        ("SFX_YUB_GENERIC_ZOLEM_FLIP", Whoosh(0.3f, 1.2f, 900).Times(2, 0.16f)),
        ("SFX_YUB_GENERIC_ZOLEM_FLIP_2", Whoosh(0.28f, 1.6f, 1100) + Boing(66, 0.1f).Softer(6)),
        ("SFX_YUB_GENERIC_ZOLEM_FLIP_OUT", Whoosh(0.5f, -1.4f, 1700)),
    ];
}
