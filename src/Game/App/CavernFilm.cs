using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>When things happen in the film before the cavern. Its shots last two slow bars each, and count their beats from 0.</summary>
public static class CavernFilm
{
    /// <summary>Of the cavern's music.</summary>
    const float BEAT = 3600 / 88f;
    const int BEATS = 8;

    public const float POINTS = 5.5f;
    public static readonly float[] PLUCKS = [2, 4], DROPS = [2, 4, 6], BIRDS = [1, 2, 3], RULER = [3.1f, 3.4f, 3.7f, 4];

    public static readonly Cues<FullScreenVideo> SOUNDS = new(FullScreenVideo.CAVERN)
    {
        { on(0, PLUCKS), SFX_FILM_DUMB, 1, Cue.OrPast },
        { on(1, DROPS), SFX_FILM_DROP, 1, Cue.OrPast },
        { on(2, BIRDS), SFX_BIRD_SHOUT_V01, 0.6f, Cue.OrPast },
        { on(3, RULER), SFX_YUB_VOLCANO_LAMP_CLICK, 0.7f, Cue.OrPast },
        { on(3, POINTS), SFX_BIRDCAGE_SNAP_V01, Cue.OrPast },
    };

    /// <summary>The frame of a beat.</summary>
    public static int on(float beat) => 1 + (int)(beat * BEAT);
    /// <summary>The first frame of a shot, or a beat in it.</summary>
    public static int on(int shot, float beat) => on(shot * BEATS + beat);
    static int[] on(int shot, float[] beats) => Array.ConvertAll(beats, beat => on(shot, beat));
}
