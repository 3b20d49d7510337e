/*
 * Jumps over the opening into a chosen scene when the build is a debug one and a static flag is
 * set. onEndTransition asks DEBUG_hasQuickStart before the normal start, and CrashEnded calls
 * DEBUG_skipAfterCrash, which goes further for two of the crash flags.
 */
namespace Qvx.Game;

/// <summary>Ways for developers into the middle of the story.</summary>
public partial class LogicMapParadise
{
    const float TREE_BREAKS_MS = 88_500;

    public static bool DEBUG_QUICKSLIDE, DEBUG_QUICKPLANT, DEBUG_QUICKBOSS;
    public static bool DEBUG_QUICKCRASH_BRIDGE, DEBUG_QUICKCRASH_BRIDGE_QUIT, DEBUG_QUICKCRASH_BREAK_TREE;

    /// <summary>
    /// True means that the start is done and the caller must not begin the opening. With several
    /// flags set, crash goes before boss, boss before plant and plant before slide.
    /// </summary>
    bool DEBUG_hasQuickStart()
    {
        var isCrash = DEBUG_QUICKCRASH_BRIDGE || DEBUG_QUICKCRASH_BRIDGE_QUIT || DEBUG_QUICKCRASH_BREAK_TREE;
        if (!VersionInfo.isDebug || !(isCrash || DEBUG_QUICKBOSS || DEBUG_QUICKPLANT || DEBUG_QUICKSLIDE)) return false;
        paradiseAppear.skipToEnd();
        if (isCrash)
        {
            // onCrashBridge crashes the bridge, so it has to stand first.
            bridge.Show();
            onCrashBridge();
            onCrashPlayer();
        }
        else if (DEBUG_QUICKBOSS)
        {
            base.placeHeroAndCamOnNode(activateBoss.getMyNode());
            bridge.Show();
        }
        else if (DEBUG_QUICKPLANT) base.placeHeroAndCamOnNode(openPlant.getMyNode());
        else
        {
            camera.quickZoom(FAR_ZOOM);
            base.placeHeroAndCamOnNode(friendSlide.getMyNode());
        }
        return true;
    }

    void DEBUG_skipAfterCrash()
    {
        if (!VersionInfo.isDebug) return;
        if (DEBUG_QUICKCRASH_BREAK_TREE)
        {
            plantPunched.DEBUG_skipToBreakTree();
            logicMusic.putBossMusicTo(TREE_BREAKS_MS);
            logicBreakTree.startAnim();
            logicMeteor.enabled = false;
        }
        else if (DEBUG_QUICKCRASH_BRIDGE_QUIT) plantPunched.DEBUG_skipToOutIsland();
    }
}
