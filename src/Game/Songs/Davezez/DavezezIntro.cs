/*
 * Lights a set of hexagon clips in step with the music. The constructor collects them in hexList
 * and hangs three callbacks on frames of the main clip, which logicSync ties to the timeline.
 * First starts the hexagons, Second freezes them lit, and Last lets them go out.
 */
namespace Qvx.Game;

/// <summary>Eight hexagons around the middle light up together when the song begins.</summary>
public class DavezezIntro : EffectSpawn
{
    const int STRIKE = 120, IDLE = 145, OUTRO = 146;
    const int SECOND = 129, LAST = 149;
    const int HEXAGONS = 8, LIT = 9, GOES_OUT = 13;

    public readonly LogicSyncRenderWithTimeline logicSync;
    public readonly List<MovieClip> hexList = [];

    public DavezezIntro()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_DAVEZEZ_INTRO_ANIM);
        logicSync = LogicSyncRenderWithTimeline.addToActor(this, STRIKE, IDLE, OUTRO);
        var isCalm = MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode;
        for (var i = 0; i < HEXAGONS; i++)
        {
            // A missing hexagon is left out, so hexList may be shorter than eight and the
            // callbacks need no null checks.
            if (GetHexClip(i) is not { } hex) continue;
            hexList.Add(hex);
            hex.gotoAndStop(1);
            if (!isCalm) continue;
            // In photosensitive mode the inner clips stand on their first frame, while the hexagon
            // around them still plays.
            GetHexWarningClip(hex)?.gotoAndStop(1);
            GetHexHitClip(hex)?.gotoAndStop(1);
        }
        // the music may pass over a frame
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(First), STRIKE);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(Second), SECOND);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(Last), LAST);
    }

    public static Spawn create() => new DavezezIntro();

    MovieClip? GetHexClip(int i) => clip?.getChildByName("hex_" + i) as MovieClip;
    static MovieClip? GetHexWarningClip(MovieClip hex) => hex.getChildByName("warningMc") as MovieClip;
    static MovieClip? GetHexHitClip(MovieClip hex) => hex.getChildByName("hitMc") as MovieClip;

    public void First()
    {
        foreach (var hex in hexList) hex.gotoAndPlay(1);
    }

    public void Second()
    {
        // Sets one frame outright, so the hexagons stand alike however far they had played.
        foreach (var hex in hexList) hex.gotoAndStop(LIT);
    }

    public void Last()
    {
        foreach (var hex in hexList) hex.gotoAndPlay(GOES_OUT);
    }
}
