/*
 * Sets up a dark map whose trail carries the boss song on node 2, and chooses between two ways in.
 * On a first visit the map is held and the hero hidden while the animation component plays its
 * clip; its end calls back into the map, which lifts the hold and sends the hero to node 1. Coming
 * back from the boss, the clip jumps to its end and the visit begins on node 2. Graph and
 * components are built before that choice, as both ways use them. The thunder runs by itself on a
 * timer.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>What is left of Paradise: a black sea with a drum on it. Somebody still stands there and says no to everything.</summary>
public class LogicMapParadiseNewGame : LogicMap
{
    const int STARTS = 300;
    const float DEBRIS_Y = -50;
    const uint NIGHT = 0x0A0F10;

    public MetaMapNodeTrail nodeParadiseNewGame = null!;
    public LogicMapParadiseNewGame_Anim logicAnim = null!;
    public LogicMapParadiseNewGame_Thunder logicThunder = null!;
    public EffectRotateInSin effectRotate = null!;
    public LogicThrowDebrisAllOverNewGame logicThrowDebris = null!;
    public LogicMap_ParadiseNew_MusicSelect logicMusic = null!;

    /// <summary>
    /// True when the last song entered was the boss, or when the arrival after the credits
    /// checkpoint has been seen; either one alone skips the opening.
    /// </summary>
    static bool isBackFromBoss => story.lastEnteredSong.isEquals(PARADISE_BOSS) || hasSeenArrivalAfter(FAKE_SONG_PARADISE_CREDITS);

    public override void start()
    {
        base.start();
        FxBackground.setBackGroundColor(NIGHT);
        buildGraph();
        buildAnim();
        // Both are switched off on either way in, so that they do not pull against the
        // LogicCamFollowMovieClip that the animation component adds.
        logicCamStatic.enabled = actorMapLogic.cameraLogic.follow.enabled = false;
        logicMusic = new LogicMap_ParadiseNew_MusicSelect(this);
        if (!isBackFromBoss)
        {
            hold(logicAnim);
            metaMapGraph.startingNode = node(0);
            CallbackWaitEffect.addWaitCallFctToActor(actor!, logicAnim.startAnim, STARTS);
            return;
        }
        metaMapGraph.startingNode = node(2);
        // The frame driver is not attached on this way in, so the jump sets the frame directly and
        // no end callback runs; what onEndAnim does for the hero and the link is done here by
        // hand.
        logicAnim.skipToEnd();
        showHero(true);
        closeWayBack();
    }

    MetaMapNode node(int i) => nodeParadiseNewGame.getAt(i)!;
    void closeWayBack() => metaMapGraph.enableLinkBetweenNode(node(1), node(0), false);

    public void buildGraph()
    {
        // The field's own name is the prefix the nodes are looked up by, so renaming the field
        // changes which nodes are found.
        nodeParadiseNewGame = createTrailOfNodeWithPrefix(nameof(nodeParadiseNewGame));
        showVisualOfNode(nodeParadiseNewGame.nodes, false);
        injectSongInNode(node(2), PARADISE_BOSS, false);
    }

    public void buildAnim()
    {
        logicAnim = actor!.addComponent(new LogicMapParadiseNewGame_Anim(this, getLvlNodeVisual("animAppearMc")!));
        logicThunder = actor.addComponent(new LogicMapParadiseNewGame_Thunder());
        effectRotate = actor.addComponent(new EffectRotateInSin(CameraFlash.mainCamera.gameVisualContainer.container!));
        logicThrowDebris = actor.addComponent(new LogicThrowDebrisAllOverNewGame { y = DEBRIS_Y });
    }

    /// <summary>
    /// logicMusic exists from start on, so this must not be asked earlier.
    /// </summary>
    public override bool isAllAssetsLoaded() => logicMusic.isAllMusicLoaded();

    /// <summary>Everything has come up: on to the boss, and not back.</summary>
    public void onEndAnim()
    {
        if (ActorMapLogic.wasGameOver()) return;
        release(logicAnim);
        showHero(true);
        logicNavigateInMap.selectNode(node(1));
        closeWayBack();
    }
}

/// <summary>The drum comes up with the players on it. The view stays on this scene for the whole visit.</summary>
public class LogicMapParadiseNewGame_Anim : ActorComponent
{
    readonly LogicMapParadiseNewGame logicMapParadiseNewGame;
    readonly MovieClip visual;
    readonly LogicGotoFrame logicGotoFrame;
    readonly LogicCamFollowMovieClip logicCam;
    readonly FlashAnimationView warpAnim;

    public LogicMapParadiseNewGame_Anim(LogicMapParadiseNewGame pLogicMapParadiseNewGame, MovieClip pVisual)
    {
        (logicMapParadiseNewGame, visual) = (pLogicMapParadiseNewGame, pVisual);
        logicGotoFrame = new LogicGotoFrame(1, visual);
        logicGotoFrame.quickGoto();
        logicCam = new LogicCamFollowMovieClip(child("camFollowMc"));
        logicMapParadiseNewGame.showHero(false);
        warpAnim = new FlashAnimationView(child("warpZoneMc"));
        warpAnim.setAnim(ModelFlashAnimationEnum.FX_WARP_ZONE);
        warpAnim.setScale(0.75f);
        Utils.setColorOknar255(warpAnim.anim, 255, 32, 113, 1);
        warpAnim.anim!.alpha = 0.1f;
    }

    MovieClip child(string name) => (MovieClip)visual.getChildByName(name)!;

    public override void start()
    {
        base.start();
        logicMapParadiseNewGame.actor!.addComponent(logicCam);
    }

    /// <summary>
    /// The warp view is no component of the actor, so it has to be stepped here and destroyed by
    /// hand in destroy.
    /// </summary>
    public override void update()
    {
        base.update();
        warpAnim.update();
    }

    public void startAnim()
    {
        logicMapParadiseNewGame.actor!.addComponent(logicGotoFrame);
        logicGotoFrame.playFromStart();
        logicGotoFrame.callbackOnReach = new Callback(onEndAnim);
    }

    public void skipToEnd() => logicGotoFrame.quickGoto(visual.totalFrames);
    void onEndAnim() => logicMapParadiseNewGame.onEndAnim();

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        warpAnim.destroy();
    }
}

/// <summary>Lightning in pairs, and a longer quiet after every fifth.</summary>
public class LogicMapParadiseNewGame_Thunder : ActorComponent
{
    const int FIRST = 180, FADES = 60;

    readonly SimpleTimer timer = new() { waitMax = FIRST, wait = FIRST };
    public int num;

    public override void update()
    {
        base.update();
        timer.update();
        checkToThunder();
    }

    public void checkToThunder()
    {
        if (!timer.isCompleted()) return;
        doSmallThunder();
        num++;
        // After flash 1 the wait is 60 to 90, after 2 it is 10 to 20, after 3 again 60 to 90, so 2
        // and 3 make a pair. After flash 5 the first test wins although 5 is odd, and the wait is
        // 180 to 210.
        var (least, more) = num % 5 == 0 ? (180, 30) : num % 2 == 1 ? (60, 30) : (10, 10);
        // reset takes up waitMax, so the new length has to be set first.
        timer.waitMax = least + more * MathFlash.random();
        timer.reset();
    }

    public void doSmallThunder() => EffectFlashColor.create2(0xFFFFFF, FADES, 0.15f);
}

/// <summary>The hum with holes in it, from where it is interesting on.</summary>
public class LogicMap_ParadiseNew_MusicSelect
{
    const float START_MS = 10_000;

    readonly LogicMap_Music logicMusic = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_PARADISE_BROKEN);
    readonly LogicMap logicMap;

    public LogicMap_ParadiseNew_MusicSelect(LogicMap pLogicMap)
    {
        logicMap = pLogicMap;
        // The position is set before playing, so that the hum begins ten seconds in.
        logicMusic.positionAtStart = START_MS;
        logicMusic.playIfStopped();
    }

    public bool isAllMusicLoaded() => logicMusic.isAssetLoaded;
    public void destroy() => logicMusic.destroyAndRemoveFromActor();
}
