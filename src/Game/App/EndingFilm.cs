/*
 * Turns the bars and beats of the last film into frame numbers and ties its sounds to them. A
 * shot's first bar and a beat within the shot go through on, which yields a frame counted from 1;
 * SOUNDS collects these frames with their sounds. FullScreenVideo has SOUNDS watch the clip, also
 * when it plays the calm picture, so both pictures have to keep the same timing.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// When things happen in the last film: what its pictures and its sounds have in common. A shot begins with a bar of the theme, and counts
/// its beats from there, from 0.
/// </summary>
public static class EndingFilm
{
    /// <summary>
    /// A beat is 29 frames and a bar 116. The 60 bars up to END make 6,960 frames, which at 60
    /// frames a second are the 116 seconds of ENDING_MS.
    /// </summary>
    public const int BEAT = FullScreenVideo.INTRO_BEAT, BAR = 4 * BEAT;

    /// <summary>The first bars of its shots.</summary>
    public const int RUINS = 0, TEAR = 2, CARD = 4, ME = 8, NO_HOLE = 10, HAND = 12, PORTRAIT = 14, TIE = 18, SLIDE = 20, CHAIN = 22, PIPE = 24, ROWING = 26,
        DRUMS = 28, HICCUP = 30, SHEET = 32, SUNSET = 34, GATE = 36, LEFT = 38, TRUST = 40, DOOR = 42, CLIMB = 44, LIGHTS = 48, GARLAND = 51, SKY = 54,
        THANKS = 56, END = 60;

    /// <summary>
    /// Beats count from the start of the shot and not of the bar, so they may pass 4: DOOR lasts
    /// two bars, and DOOR_SHUTS at 7.5 falls just before CLIMB.
    /// </summary>
    public const float TEAR_LANDS = 4, LEAVES_HOLE = 5, SITS_ON_BLADE = 4, TIE_ON = 2, STAIRS_FALL = 1, CORNER_RINGS = 4, PLOP = 7, BUMPS = 5.8f,
        LINE_CLOSES = 5, SNIP = 2, TIE_BACK = 5, DOOR_SHUTS = 7.5f, CROWN = 0.2f, JOINS = 3, SIXTH_NOTE = 8;

    /// <summary>
    /// These arrays have to stand above SOUNDS: static fields are filled in the order of the text,
    /// and on would otherwise be handed null and throw.
    /// </summary>
    public static readonly float[]
        SITS = [4, 8, 10, 12], GEARS = [0, 1, 2, 3, 4, 5, 6, 7], PULLS = [1, 3, 5], STROKES = [4, 5, 6, 7], LANDS = [0, 1, 2, 3, 4, 5],
        HICS = [0, 4], SEAMS = [2, 4, 6],
        SLIPS = [0.5f, 1, 1.5f, 2, 2.5f, 3, 3.5f], CLIMBS = [4, 8, 12], SNIPS = [1, 2, 3, 4, 5], NOTES = [0, 1, 2, 3, 4], FILLS = [0.5f, 1, 1.5f, 2];

    /// <summary>
    /// TEAR_LANDS, for example, becomes 1 + 2 * 116 + 4 * 29 = frame 349. A change to a shot's
    /// first bar moves all its sounds along.
    /// </summary>
    public static readonly Cues<FullScreenVideo> SOUNDS = new(FullScreenVideo.ENDING)
    {
        { on(TEAR, TEAR_LANDS), SFX_FILM_DROP, 0.6f, Cue.OrPast },
        { on(CARD, SITS), SFX_FILM_TOCKS, Cue.OrPast },
        { on(NO_HOLE, LEAVES_HOLE), SFX_YUB_PLAYER_JUMP_UP, 0.6f, Cue.OrPast },
        { on(HAND, SITS_ON_BLADE), SFX_YUB_PLAYER_BOUNCE, Cue.OrPast },
        { on(TIE, TIE_ON), SFX_YUB_VOLCANO_LAMP_CLICK, Cue.OrPast },
        { on(SLIDE, STAIRS_FALL), SFX_YUB_PARADISE_ZOLEM_SLIDE_APPEAR, 0.7f, Cue.OrPast },
        { on(SLIDE, CORNER_RINGS), SFX_FILM_SEAMS[1], 0.7f, Cue.OrPast },
        { on(CHAIN, GEARS), SFX_FILM_GEARS, Cue.OrPast },
        { on(PIPE, PULLS), [SFX_ROPE_STRETCH_01_V01, SFX_ROPE_STRETCH_02_V01, SFX_ROPE_STRETCH_03_V01], Cue.OrPast },
        { on(PIPE, PLOP), SFX_FILM_PLOP, Cue.OrPast },
        { on(ROWING, STROKES), SFX_YUB_ISLAND_SPLASH_ALT, 0.5f, Cue.OrPast },
        { on(DRUMS, LANDS), SFX_YUB_PLAYER_BOUNCES_BIG, 0.5f, Cue.OrPast },
        { on(HICCUP, HICS), SFX_YUB_PARADISE_BUILDING_PLAYER_EJECT, 0.8f, Cue.OrPast },
        { on(SHEET, SEAMS), SFX_FILM_SEAMS, Cue.OrPast },
        { on(GATE, SLIPS), SFX_BRANCH_CLIP_V01, 0.6f, Cue.OrPast },
        { on(GATE, BUMPS), SFX_YUB_PLAYER_BOUNCES_BIG, 0.6f, Cue.OrPast },
        { on(TRUST, LINE_CLOSES), SFX_YUB_VOLCANO_LAMP_CLICK, 0.8f, Cue.OrPast },
        { on(DOOR, 0), SFX_FILM_GIGGLE, Cue.OrPast },
        // the snip that once cut the four out of their card
        { on(DOOR, SNIP), SFX_BIRDCAGE_SNAP_V01, Cue.OrPast },
        { on(DOOR, TIE_BACK), SFX_YUB_VOLCANO_LAMP_CLICK, Cue.OrPast },
        { on(DOOR, DOOR_SHUTS), SFX_YUB_INDUSTRY_DOOR_CLOSE, 0.6f, Cue.OrPast },
        { on(CLIMB, CLIMBS), SFX_YUB_PLAYER_BOUNCE, 0.6f, Cue.OrPast },
        { on(LIGHTS, CROWN), SFX_YUB_TOWER_CROWN_SMACK, Cue.OrPast },
        { on(LIGHTS, CROWN), SFX_FILM_CHEER, Cue.OrPast },
        { on(GARLAND, SNIPS), SFX_BIRDCAGE_SNAP_V01, 0.8f, Cue.OrPast },
        { on(SKY, NOTES), SFX_FILM_NOTES, Cue.OrPast },
        { on(THANKS, FILLS), SFX_FILM_TOCKS, Cue.OrPast },
        { on(THANKS, JOINS), SFX_YUB_VOLCANO_LAMP_CLICK, Cue.OrPast },
        { on(THANKS, SIXTH_NOTE), SFX_FILM_NOTES[5], Cue.OrPast },
    };

    /// <summary>The frame of a beat in a shot that begins with that bar.</summary>
    static int on(int bar, float beat) => 1 + bar * BAR + (int)MathF.Round(beat * BEAT);
    /// <summary>
    /// Each beat is rounded by itself, so errors do not add up. Halves go to the even number: beats
    /// 0.5 and 1.5 are 14.5 and 43.5 frames, and become 14 and 44.
    /// </summary>
    static int[] on(int bar, float[] beats) => Array.ConvertAll(beats, beat => on(bar, beat));
}
