/*
 * Builds the cavern map: first the graph of nodes and links, then the scenes that sit on them,
 * then the state that the won levels ask for. start keeps that order because scenes take their
 * nodes and links from the graph, and beams and diamonds register with logicCol while they are
 * built. LogicMap_Cavern_MusicSelect hands audible music events to logicAmbienceGameplay, and
 * LogicMapCavernMusicFade derives volume and zoom from the hero's height. Collisions stay off
 * until onEndTransition, and destroy takes scenes, music and cages down with the map.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// The roots of the harp tree: a way along the bottom, over platforms that fall, up with a friend, and along the top to the last cage. What pulses there
/// pulses with the music, and the higher the hero is, the louder that gets.
/// </summary>
public class LogicMapCavern : LogicMap
{
    const uint BGColor = 0x0A0E0F;

    /// <summary>For developers: begin at the last cage, at the gap, or behind the second cage.</summary>
    public static bool DEBUG_FastLastCage, DEBUG_FastFriendJump, DEBUG_Fast2ndCage;

    static readonly string[] BACKGROUNDS =
    [
        "FX_CAVERN_BG_01", "FX_CAVERN_BG_01_02", "FX_CAVERN_BG_02", "FX_CAVERN_BG_02_02", "FX_CAVERN_BG_04", "FX_CAVERN_BG_04_02", "FX_CAVERN_BG_03",
        "FX_CAVERN_BG_03_01", "FX_CAVERN_BG_03_01_02", "FX_CAVERN_BG_03_02", "FX_CAVERN_BG_03_03", "FX_CAVERN_BG_03_04", "FX_CAVERN_BG_03_05", "FX_HALO_BG",
    ];

    public MetaMapNodeTrail nodeInitialBoss = null!, nodeCavernBottom = null!, nodeCavernPlatform = null!, nodeCavernMiddle = null!, nodeCavernTop = null!;
    public MetaMapNodeTrail nodeCavernFirstTriangle = null!, nodeCavernFirstTriangleCage = null!;

    // the scenes, from the bottom to the top
    public LogicMapCavernIntroBossNode logicMapCavernIntroBossNode = null!;
    public ActorFirstWeb actorFirstWeb = null!;
    public LogicMapCavernBottomCage logicMapCavernBottomCage = null!;
    public ActorFriendSection actorFriendSection = null!;
    public LogicMapCavernFirstTrianglePlatformFall LogicMapCavernFirstTrianglePlatformFall = null!;
    public LogicMapCavernFirstTriangleSave logicMapCavernFirstTriangleSave = null!;
    public LogicMapCavernMiddleCage logicMapCavernMiddleCage = null!;
    public LogicMapCavernTopCage03 logicMapCavernTopCage03 = null!;

    // what runs beside them
    public LogicMapCavernLight logicMapCavernLight = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    public readonly LogicMap_Cavern_MusicSelect logicMusic;
    public LogicMapCavernMusicFade logicFadeOut = null!;
    public LogicMapCavernAmbienceGamePlay logicAmbienceGameplay = null!;
    public LogicMapIndustry_CollisionWithEnemies logicCol = null!;
    public LogicMapCavern_CollisionWithWeb logicColWeb = null!;

    public static MetaSongProgress levelOf(ModelStoryCheckpoint level) => progressOf(level);
    /// <summary>
    /// Being the last song entered is enough, even if it was not won. Scenes that should stay as
    /// they were after a lost try ask this rather than isCompleted.
    /// </summary>
    public static bool isReached(ModelStoryCheckpoint level) => progressOf(level).isCompleted() || story.lastEnteredSong.isEquals(level);

    /// <summary>
    /// The exclamation mark silences the compiler and checks nothing, so callers of these four must
    /// pass an index that the trail has.
    /// </summary>
    public MetaMapNode bottom(int i) => nodeCavernBottom.getAt(i)!;
    public MetaMapNode platform(int i) => nodeCavernPlatform.getAt(i)!;
    public MetaMapNode middle(int i) => nodeCavernMiddle.getAt(i)!;
    public MetaMapNode top(int i) => nodeCavernTop.getAt(i)!;
    public MetaMapLink linkBetween(MetaMapNode from, MetaMapNode to) => metaMapGraph.getLink(from, to)!;

    public LogicMapCavern()
    {
        // The music is made here and not in start, so isAllAssetsLoaded has something to ask as
        // soon as the map exists.
        logicMusic = new LogicMap_Cavern_MusicSelect(this);
    }

    public override void start()
    {
        base.start();
        logicMapCavernLight = new LogicMapCavernLight();
        logicMapCavernLight.setForCavern();
        // beams and webs tell them where they are
        logicCol = actor!.addComponent(new LogicMapIndustry_CollisionWithEnemies(this) { enabled = false });
        logicColWeb = actor.addComponent(new LogicMapCavern_CollisionWithWeb(this) { enabled = false });
        logicFadeOut = actor.addComponent(new LogicMapCavernMusicFade(this) { enabled = false });
        // The graph goes before the animations, which look up nodes and links by index. refresh
        // goes last, since it may call ShowFracturedPlatform on a scene that buildAnimations
        // creates.
        buildGraph();
        buildAnimations();
        FxBackground.setBackGroundColor(BGColor);
        refresh();
    }

    void buildGraph()
    {
        nodeInitialBoss = createTrailOfNodeWithPrefix("InitialBossNode");
        nodeCavernBottom = createTrailOfNodeWithPrefix(nameof(nodeCavernBottom));
        nodeCavernPlatform = createTrailOfNodeWithPrefix(nameof(nodeCavernPlatform));
        nodeCavernMiddle = createTrailOfNodeWithPrefix(nameof(nodeCavernMiddle));
        nodeCavernFirstTriangle = createTrailOfNodeWithPrefix(nameof(nodeCavernFirstTriangle));
        nodeCavernFirstTriangleCage = createTrailOfNodeWithPrefix(nameof(nodeCavernFirstTriangleCage));
        nodeCavernTop = createTrailOfNodeWithPrefix(nameof(nodeCavernTop));

        var first = nodeInitialBoss.getFirst()!;
        // The trails are separate until they are joined by hand. This link ties the boss node to
        // the bottom, and the intro scene later looks it up again.
        metaMapGraph.createAndAddLink2(first, bottom(0));
        metaMapGraph.startingNode = first;
        // Each number is the near side of a gap: 3 stands for the jump from bottom 3 to bottom 4.
        foreach (var from in new[] { 3, 6, 7, 8, 9 }) addJumps(bottom(from), bottom(from + 1));
        // first, for they clear their neighbours
        metaMapGraph.removeLinkBetweenNode(bottom(14), bottom(15));
        metaMapGraph.removeLinkBetweenNode(middle(9), middle(10));
        // bottom(13) becomes a fork. One way climbs to the platforms, the other goes to
        // bottom(15), where the first cage is pushed.
        metaMapGraph.createAndAddLink2(bottom(13), platform(0));
        metaMapGraph.createAndAddLink2(bottom(13), bottom(15));
        // The only link made here between middle and top. LogicMapCavernFirstTriangleSave closes
        // it when built and opens it once CAVERN_3 is won.
        metaMapGraph.createAndAddLink2(middle(12), top(0));

        addJumps(bottom(13), platform(0));
        foreach (var from in new[] { 0, 1, 2, 5, 6 }) addJumps(platform(from), platform(from + 1));
        // These links are looked up in the graph, so they must exist by now. The one from top(3)
        // to top(4) is also the link that the middle cage opens.
        foreach (var from in new[] { 3, 5, 7, 10, 12 }) addJumpsRemoveLinkAfter(linkBetween(top(from), top(from + 1)));
        addSpring(middle(3), middle(4));
        injectSongInNode(bottom(14), CAVERN_1, false);
        injectSongInNode(platform(8), CAVERN_2, false);
        injectSongInNode(middle(14), CAVERN_3, false);
    }

    void buildAnimations()
    {
        // The scenes find their links through linkBetween, which expects a link to be there, so a
        // change in buildGraph must be matched here.
        logicMapCavernIntroBossNode = add(new LogicMapCavernIntroBossNode(this, linkBetween(nodeInitialBoss.getFirst()!, bottom(0))));
        // Beams and diamonds hand their collision points to logicCol inside their constructors, so
        // that component has to exist before this line.
        logicAmbienceGameplay = add(new LogicMapCavernAmbienceGamePlay(this));
        actorFirstWeb = addScene(new ActorFirstWeb(get("anim_Bird_Piece"), this));
        addPlatform("plateformeFall1", CAVERN_1, bottom(8), bottom(9));
        addPlatform("plateformeFall2", CAVERN_2, platform(1), platform(2)).logicGotoFrame.invisibleOnLastFrame = false;
        addPlatform("plateformeFall3", CAVERN_2, platform(6), platform(7));
        // The friend's section receives both ends of the gap between middle(9) and middle(10),
        // whose link buildGraph has removed.
        actorFriendSection = addScene(new ActorFriendSection(get("anim_FriendSection"), this, middle(0), middle(9), middle(10), get("jumpBtn")));
        foreach (var i in new[] { 7, 8 }) platform(i).show(false);
        // Nodes 4 to 16 of the top are hidden, both ends included. They remain in the graph, and
        // top(16) still carries the push of the last cage.
        for (var i = 4; i <= 16; i++) top(i).show(false);
        _ = new ViewButtonTuto(actor!, get("jumpBtn>buttonMc"));
        LogicMapCavernFirstTrianglePlatformFall = add(new LogicMapCavernFirstTrianglePlatformFall(get("anim_FirstTrianglePlatformFall"), this));
        logicCamBreath = add(new LogicMapCavernCamBreath());
        logicMapCavernMiddleCage = new LogicMapCavernMiddleCage(get("MiddleCage"), this, top(3), linkBetween(top(3), top(4)));
        // This scene and the middle cage each close their link while being built, so the way to
        // the top and the way on from top(3) both start shut.
        logicMapCavernFirstTriangleSave = addScene(new LogicMapCavernFirstTriangleSave(get("anim_FirstTriangle_Save"), this, linkBetween(middle(12), top(0))));
        logicMapCavernBottomCage = new LogicMapCavernBottomCage(get("anim_bottomCage"), this, bottom(15), linkBetween(platform(0), platform(1)));
        logicMapCavernTopCage03 = new LogicMapCavernTopCage03(get("anim_topCage_03"), this, top(16));
        // The breathing of the camera rests from the start. The scene of the freed corner starts
        // it again when it returns to the map.
        logicCamBreath.stopBreath();
        // Called after the scene fields above are filled, so whatever the intro starts can reach
        // the other scenes through the map.
        logicMapCavernIntroBossNode.CheckInitialAnimation();
    }

    LogicPlatformFall addPlatform(string name, ModelStoryCheckpoint level, MetaMapNode from, MetaMapNode to) =>
        logicEnterNodes.addLogicEnternode(new LogicPlatformFall(this, get(name), level, linkBetween(from, to)));

    /// <summary>Which friend is where, and where the view rests, follows from the levels that were won.</summary>
    public override void refresh()
    {
        base.refresh();
        // Won and reached are kept apart. If CAVERN_3 was entered but lost, the friend and the
        // cracked platform show, while the camera spots stay those of an unwon level.
        var isThirdWon = progressOf(CAVERN_3).isCompleted();
        foreach (var spot in new[] { "camSpotCage", "camSpotGapJump" }) show(spot, isThirdWon);
        // Both spots are switched off at each refresh. The bottom cage turns its own on after the
        // bird's flight, and the middle cage turns on camSpotTopCavern from the third push.
        foreach (var spot in new[] { "camSpotBottomCage", "camSpotTopCavern" }) show(spot, false);
        show("camSpotCageLowerLeft", !isThirdWon);
        var isThirdReached = isReached(CAVERN_3);
        show("anim_idleFriend", isThirdReached);
        if (isThirdReached) LogicMapCavernFirstTrianglePlatformFall.ShowFracturedPlatform();
        // Until CAVERN_2 is won, the spots at the web and at the trapped friend are left as they
        // are. The bottom cage may already have switched off camSpotBottomWeb.
        if (!progressOf(CAVERN_2).isCompleted()) return;
        foreach (var spot in new[] { "camSpotBottomWeb", "camSpotTrappedFriend" }) show(spot, false);
    }

    public void show(string name, bool b) => get(name).visible = b;

    public override void CreateMissingBG() => addPictures(clip, BACKGROUNDS, isWhole: true);
    public override bool isAllAssetsLoaded() => logicMusic.isAllMusicLoaded();

    /// <summary>No way leads back from where the letter was freed: whoever comes again finds itself where it has carried everybody.</summary>
    public override void placeHeroAndCamOnNodeBasedOnProgress(MetaSongProgress? metaLevelProgress)
    {
        // A null progress gives null, which differs from true, so it takes the usual way. So do
        // another song and a CAVERN_2 won just now, whose scene is still to be seen. Only a
        // CAVERN_2 won earlier goes on to middle(0).
        if (metaLevelProgress?.modelSong.isEquals(CAVERN_2) != true || !metaLevelProgress.isCompletedButNotNew())
        {
            base.placeHeroAndCamOnNodeBasedOnProgress(metaLevelProgress);
            return;
        }
        // placeHeroOnStartingPoint takes no node, so the starting node is changed before the call.
        // The camera follows last, when the hero stands in the new place.
        metaMapGraph.startingNode = middle(0);
        placeHeroOnStartingPoint();
        logicCamStatic.quickChangeToNearSpot();
    }

    public override void placeHeroAndCamOnNode(MetaMapNode? metaNode)
    {
        base.placeHeroAndCamOnNode(metaNode);
        checkForFastDebug();
    }

    /// <summary>From now on beams and webs are felt.</summary>
    public override void onEndTransition()
    {
        // The transition can end after the map has been left, and then there is nothing to switch
        // on.
        if (destroyed) return;
        base.onEndTransition();
        // Both were added disabled, so the hero cannot be stung while the map is still coming into
        // view.
        logicCol.enabled = logicColWeb.enabled = true;
        checkForFastDebug();
    }

    /// <summary>
    /// Runs after placing the hero and again when the transition ends. The flags do not exclude
    /// each other: with several set, the placements follow one another and the last one counts.
    /// </summary>
    void checkForFastDebug()
    {
        if (!VersionInfo.isDebug) return;
        if (DEBUG_FastLastCage) logicNavigateInMap.quickPlaceHeroOnNode(nodeCavernTop.getLast()!);
        if (DEBUG_FastFriendJump)
        {
            logicNavigateInMap.quickPlaceHeroOnNode(middle(8));
            actorFriendSection.quickGotoJump();
        }
        if (!DEBUG_Fast2ndCage) return;
        logicNavigateInMap.quickPlaceHeroOnNode(top(16));
        // Puts the corner's scene on its final picture, as if it had been played, but leaves its
        // link as it is.
        logicMapCavernFirstTriangleSave.FinishTransition();
    }

    /// <summary>Somebody very large waits there.</summary>
    public void LoadCavernElevator()
    {
        LogicMap_Music.fadeAllInstanceToDestroy();
        leaveFor(ModelMapEnum.MAP_CAVERN_ELEVATOR, FAKE_SONG_CAVERN_ELEVATOR, 1);
    }

    /// <summary>
    /// Does nothing when there is no current map screen.
    /// </summary>
    public static void LoadParadiseMap() => UI_Map.current?.SwitchMap(ModelMapEnum.MAP_PARADISE_ENTRY, 0);

    public override void destroy()
    {
        // A second call must not take the scenes and the music down again.
        if (destroyed) return;
        base.destroy();
        foreach (var scene in new ActorComponent[]
        {
            logicMapCavernIntroBossNode, actorFirstWeb, actorFriendSection, LogicMapCavernFirstTrianglePlatformFall, logicMapCavernFirstTriangleSave,
        })
            scene.destroyAndRemoveFromActor();
        logicMusic.destroy();
        // The cages are actors of their own and not components of the map's actor, so they are
        // destroyed directly instead of being removed from it.
        foreach (var cage in new Actor[] { logicMapCavernMiddleCage, logicMapCavernBottomCage, logicMapCavernTopCage03 }) cage.destroy();
    }
}

/// <summary>One drop, and an echo more on each floor. What pulses in the cavern listens to it.</summary>
public class LogicMap_Cavern_MusicSelect
{
    /// <summary>
    /// Below this volume the beats are ignored, so beams and diamonds do not start on music that is
    /// hardly heard.
    /// </summary>
    const float QUIET = 0.1f;

    public readonly LogicMap_Music logicMusicAmbience;
    readonly LogicMapCavern logicMap;

    public LogicMap_Cavern_MusicSelect(LogicMapCavern logicMap)
    {
        this.logicMap = logicMap;
        logicMusicAmbience = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_CAVERN, new Callback(onBeatCavern));
    }

    public void onBeatCavern()
    {
        // The callback can still come when the map is gone, or before a first event was recorded.
        // Both cases end here, as does a volume under QUIET.
        if (logicMap.destroyed || logicMusicAmbience.lastMetaSpawn is not { } beat || logicMusicAmbience.getVolume() < QUIET) return;
        logicMap.logicAmbienceGameplay.onBeat(beat);
    }

    public bool isAllMusicLoaded() => logicMusicAmbience.isAssetLoaded;
    public void destroy() => logicMusicAmbience.destroyAndRemoveFromActor();
    public void setAmbience() => logicMusicAmbience.fadeIn();
}

/// <summary>The higher the hero is, the louder the music, and the wider the view.</summary>
public class LogicMapCavernMusicFade(LogicMapCavern logicMap) : ActorComponent
{
    /// <summary>
    /// DEPTH is the height coordinate at which the music is gone. NEAR is the zoom down there, and
    /// WIDER is what is taken from it at the top.
    /// </summary>
    const float DEPTH = 2200, STEP = 0.001f, NEAR = 1.25f, WIDER = 0.25f;

    /// <summary>How high it is, from 0 to 1, and what one hears of that by now.</summary>
    public float prct { get; private set; } = 1;
    /// <summary>
    /// Begins at 0, so the music swells from silence however high the hero enters.
    /// </summary>
    public float crntPrct { get; private set; }
    /// <summary>Scenes leave it as it is.</summary>
    public bool stopIfPlayerNoControl;

    public override void update()
    {
        base.update();
        checkForMusicFade();
    }

    void checkForMusicFade()
    {
        // With the flag set, volume and zoom freeze while navigation is off, which lets a scene
        // set them itself.
        if (stopIfPlayerNoControl && !logicMap.logicNavigateInMap.enabled) return;
        // A smaller py is higher up. At 2200 or more this gives 0, at 1100 it gives 0.5, and at 0
        // or less it gives 1.
        prct = Utils.minMax(1 - logicMap.actorMapLogic.heroCursor.py / DEPTH, 0, 1);
        var music = logicMap.logicMusic.logicMusicAmbience;
        // At full depth the music is not restarted, but any height above that brings it back.
        if (prct > 0) music.playIfStopped();
        // What is heard moves by a fixed step instead of jumping. From 0.2 towards 0.5 it takes
        // about 300 updates.
        crntPrct += prct > crntPrct ? STEP : -STEP;
        music.setVolume(crntPrct);
        // The zoom takes prct itself, so it does not wait for the slower volume. It runs from 1.25
        // at the bottom over 1.125 halfway to 1 at the top.
        logicMap.camera.zoomAt(NEAR - WIDER * prct);
    }
}
