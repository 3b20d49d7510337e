/*
 * Builds the map in front of the tree and gives its scenes the sound, light and camera they ask
 * for. start() makes the music, the spider, the graph of nodes and three scenes: killBoss for the
 * arrival, triangleWall for the won level, portalOpen for the tree. The trail of nodes is cut in
 * three places, and scenes put the hero down beyond the first cuts. Reaching the mouth calls
 * SuckHeroIn(), which leads into the boss level, and EjectHeroFromBossNode() is the way back out.
 * What is shown on a visit depends on the progress of the two songs.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// Before the hollow of the harp tree: the dividers are shut into their own circle, the last corner breaks out of its wall, and the tree opens its mouth.
/// </summary>
public class LogicMapParadise_Entry : LogicMap
{
    const uint InitialColor = 0x0A0F10, DarkColor = 0x040607;
    /// <summary>
    /// From FORK to BOSS these are places on the trail. LANDS must agree with the constant of the
    /// same name in the scene of the tree.
    /// </summary>
    const int FORK = 3, FIRST_SEEN = 4, LANDS = 6, CRASHES = 9, MOUTH = 10, BOSS = 11, FADE = 60, EJECTED = 30, SPINS = 15;
    const float LOWEST_VIEW = 2000, LIGHT_FROM = 5000, ARC = 600, SLOW = 0.4f, FOLLOWS = 0.6f, ABOVE = -180;

    static readonly string[] BACKGROUNDS = ["FX_PARADISE_BG_01", "FX_PARADISE_BG_02", "FX_PARADISE_BG_03", "FX_PARADISE_BG_04",
        "FX_PARADISE_BG_05", "FX_PARADISE_BG_06", "FX_PARADISE_BG_07", "FX_PARADISE_BG_08"];

    /// <summary>
    /// These fields are filled by start() and can't be used before it.
    /// </summary>
    public MetaMapNodeTrail nodeParadiseEntry = null!;
    public MetaMapNode nodeParadiseEntryLevel1 = null!;
    public LogicMapCavernSpider logicSpider = null!;
    public LogicMapParadise_Entry_KillBoss killBoss = null!;
    public LogicMapParadise_Entry_TriangleWall triangleWall = null!;
    public LogicMapParadise_Entry_PortalOpen portalOpen = null!;
    public LogicMapParadise_Entry_ParticleDebris particleDebris = null!;
    public LogicMap_Music logicMusic = null!, logicMusicIntense = null!, logicMusicPortal = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    /// <summary>
    /// Kept so that the loop is started once and can be stopped with the map.
    /// </summary>
    JukeboxSfxComponent? portalOpenAmbiance;
    bool colorEffectBG;

    public MetaMapNode node(int i) => nodeParadiseEntry.getAt(i)!;
    public static MetaSongProgress levelOf(ModelStoryCheckpoint level) => progressOf(level);
    public static MetaSongProgress level1 => progressOf(PARADISE_ENTRY_1);
    public static bool isLastEntered(ModelStoryCheckpoint level) => story.lastEnteredSong.isEquals(level);

    public override void start()
    {
        base.start();
        logicMusic = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_PRE_PARADISE);
        logicMusicIntense = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_INTENSE);
        logicMusicPortal = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_YORVPELAXIN_PORTAL);
        particleDebris = add(new LogicMapParadise_Entry_ParticleDebris(get("portalMc")) { enabled = false });
        logicCamBreath = add(new LogicMapCavernCamBreath());
        logicCamBreath.stopBreath();
        logicSpider = add(new LogicMapCavernSpider(this, get("spider0")));
        // The order of these lines matters. When the tree is open already, portalOpen calls
        // HideFirstWay() and startPortalAmbiance() from its refresh, and they need the crumbs, the
        // breath, the spider, the level's node and killBoss.
        buildGraph();
        killBoss = add(new LogicMapParadise_Entry_KillBoss(this));
        portalOpen = addScene(new LogicMapParadise_Entry_PortalOpen(this));
        triangleWall = addScene(new LogicMapParadise_Entry_TriangleWall(this));
        addSea("waterContainer", FX_MAP_WATER_SLICE_BLACK_ANIM);
        FxBackground.setBackGroundColor(InitialColor);
        camera.follow.maxY = LOWEST_VIEW;
    }

    void buildGraph()
    {
        nodeParadiseEntry = createTrailOfNodeWithPrefix("node_ParadiseEntry_");
        metaMapGraph.startingNode = node(0);
        nodeParadiseEntryLevel1 = createAndAddNode("node_ParadiseEntry_Level_1");
        // Cuts 3 from 4, 4 from 5 and 10 from 11. Node 4 is left alone, 5 to 10 make one walk, and
        // the boss's node can't be walked to.
        foreach (var gap in new[] { FORK, FORK + 1, MOUTH }) metaMapGraph.removeLinkBetweenNode(node(gap), node(gap + 1));
        // The first way therefore ends at the level and not on the trail.
        metaMapGraph.createAndAddLink2(node(FORK), nodeParadiseEntryLevel1);
        injectSongInNode(nodeParadiseEntryLevel1, PARADISE_ENTRY_1, false);
        injectSongInNode(node(BOSS), PARADISE_ENTRY_BOSS, true);
        for (var i = FIRST_SEEN; i < nodeParadiseEntry.nodes.length; i++) node(i).show(false);
        logicEnterNodes.addLogicEnternode(new LogicPlayerFlyNodeEnter(this, node(MOUTH)));
        // Nodes 6 to 9. The mouth is left out, as it has its own trigger above.
        for (var i = LANDS; i < MOUTH; i++) at(node(i), callFromTree, logicMapLevelDetails.hide, returnToBoss);
    }

    // whoever has been inside need not walk there again
    public static bool knowsBoss => isLastEntered(PARADISE_ENTRY_BOSS);

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        // The hero may stand on one of the tree's nodes already, without having walked there.
        callFromTree();
    }

    void callFromTree()
    {
        // The panel is put over the node where the hero stands, since the boss's own node can't be
        // reached on foot. Without a current node nothing is shown.
        if (!knowsBoss || logicNavigateInMap.currentNode is not { } drum) return;
        logicMapLevelDetails.placeOnNode(drum, PARADISE_ENTRY_BOSS.getYOffsetOfLevelDetails());
        logicMapLevelDetails.showLevel(levelOf(PARADISE_ENTRY_BOSS));
    }

    void returnToBoss()
    {
        if (!knowsBoss) return;
        logicMapLevelDetails.onEnterLevel();
        portalOpen.SuckHeroIn();
    }

    public override void CreateMissingBG() => addPictures(clip, BACKGROUNDS);
    public override bool isAllAssetsLoaded() => logicMusic.isAssetLoaded && logicMusicIntense.isAssetLoaded && logicMusicPortal.isAssetLoaded;

    public override void placeHeroOnStartingPoint()
    {
        base.placeHeroOnStartingPoint();
        // Comes after the hero is placed, because the scene it may start hides him.
        killBoss.CheckInitialAnimation();
    }

    /// <summary>The drum of the first level is gone when the tree is open.</summary>
    public override void placeHeroAndCamOnNodeBasedOnProgress(MetaSongProgress? metaLevelProgress) =>
        base.placeHeroAndCamOnNodeBasedOnProgress(metaLevelProgress == level1 && level1.isCompletedButNotNew() ? null : metaLevelProgress);

    /// <summary>Nobody walks before the wall any more.</summary>
    public void HideFirstWay()
    {
        killBoss.hide();
        logicSpider.enabled = false;
        // Reached from two sides: when the tree opens, and on later visits when it is open
        // already. Nothing here brings these things back.
        foreach (var gone in (string[])["spider0", "lastPathMc", "exitCamSpot"]) get(gone).visible = false;
        nodeParadiseEntryLevel1.show(false);
    }

    /// <summary>The open mouth gives the only light.</summary>
    public void ToggleColorBG() => colorEffectBG = true;

    public override void update()
    {
        base.update();
        if (!colorEffectBG) return;
        // 0 at the left end and beyond, 1 from 5000 on, so the colour is darkest at the left.
        var light = Utils.minMax(CameraFlash.mainCamera.px / LIGHT_FROM, 0, 1);
        // Mixes one byte of the two colours and shifts it back to its place. At 2500 the light is
        // 0.5: red gives 7, green 10 and blue 11 after rounding down, together 0x070A0B.
        uint blend(int shift) => (uint)((DarkColor >> shift & 255) * (1 - light) + (InitialColor >> shift & 255) * light) << shift;
        FxBackground.setBackGroundColor(blend(16) | blend(8) | blend(0));
    }

    // what scenes do with the sound

    public void fadeOutMusic() => logicMusic.fadeTo(0, FADE);

    public void startPortalAmbiance()
    {
        // Both the opening scene and a refresh come here, and a second loop must not lie over the
        // first.
        portalOpenAmbiance ??= JukeBox.playSoundLoop(SFX_PORTAL_LOOP_WITH_SUB_V02, true);
        logicCamBreath.setForPortalOpen();
        particleDebris.enabled = true;
    }

    // the level before the roots looks like the cavern

    static bool isCavern(ModelStoryCheckpoint level) => level.isEquals(PARADISE_ENTRY_1);
    public override ModelFlashAnimation GetEnterNodeAnim(ModelStoryCheckpoint level) => isCavern(level) ? FX_ENTER_LEVEL_CAVERN : base.GetEnterNodeAnim(level);
    public override ModelFlashAnimation GetOpenNodeAnim(ModelStoryCheckpoint level) => isCavern(level) ? FX_OPEN_NODE_CAVERN : base.GetOpenNodeAnim(level);
    public override ModelFlashAnimation GetCloseNodeAnim(ModelStoryCheckpoint level) => isCavern(level) ? FX_CLOSE_NODE_CAVERN : base.GetCloseNodeAnim(level);
    public override ModelFlashAnimation GetGameOverNodeAnim(ModelStoryCheckpoint level) =>
        isCavern(level) ? FX_GAMEOVER_NODE_CAVERN : FX_GAMEOVER_NODE_PARADISE;

    // thrown out

    /// <summary>The tree has had enough of the players: out in an arc, and over the bridge in bounces.</summary>
    public void EjectHeroFromBossNode()
    {
        // Held during the whole flight and let go when the crash clip has ended.
        hold(this);
        logicMusicPortal.fadeIn();
        hero.heroRenderer.canUpdateDirection = false;
        // The camera waits before it follows, so the hero is thrown ahead of the view.
        CallbackWaitEffect.addWaitCallFctToActor(actorMapLogic, camera.followHero, EJECTED);
        (camera.follow.easeX, camera.follow.easeY) = (FOLLOWS, FOLLOWS);
        logicCamStatic.enabled = false;
        carry(this, false);
        var spin = hero.addComponent(new LogicRotate { rotateSpeed = SPINS });
        JukeBox.playSound(SFX_PLAYER_EJECTED_FROM_VOID_V01);
        JukeBox.playSound(SFX_YUB_GENERIC_PLAYER_FLYING);
        var flight = hero.addComponent(LogicArcMove.create(hero.px, hero.py, node(CRASHES).x, node(CRASHES).y, ARC));
        // Scales the step the arc was created with, so the flight runs at 0.4 of its pace.
        flight.prctEase *= SLOW;
        flight.callbackOnEnd = new Callback(() => crash(spin));
    }

    void crash(LogicRotate spin)
    {
        // The spin goes before the letter is set upright, or it would turn on.
        spin.destroyAndRemoveFromActor();
        hero.heroRenderer.animView.rotation = 0;
        showHero(false);
        shakeCam(50);
        portalOpen.CrashPlayer(() =>
        {
            showHero();
            release(this);
            // The arc ended at node 9, but the bounces carry the letter on, so the hero is put on
            // node 6. He must be there before onEndTransition(), which shows the boss's panel over
            // his current node.
            logicNavigateInMap.quickPlaceHeroOnNode(node(LANDS));
            lookAtPortal();
            onEndTransition();
        });
    }

    /// <summary>
    /// Shared by the crash and the opening scene, so that both end with the same view, 180 above
    /// the hero.
    /// </summary>
    public void lookAtPortal()
    {
        lookWith(null);
        camera.followHero();
        camera.follow.offsetY = ABOVE;
        camera.zoomAt(1);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        portalOpenAmbiance?.destroyAndRemoveFromActor();
        logicMusic.fadeToDestroy();
        logicMusicIntense.fadeToDestroy();
        logicMusicPortal.fadeToDestroy();
    }
}

/// <summary>Whoever comes as far as that is swallowed.</summary>
public class LogicPlayerFlyNodeEnter(LogicMapParadise_Entry map, MetaMapNode node) : LogicEnterNode(node)
{
    public override void onReached() => map.portalOpen.SuckHeroIn();
}

/// <summary>Crumbs that the hollow of the tree breathes out.</summary>
public class LogicMapParadise_Entry_ParticleDebris(MovieClip mouth) : ActorComponent
{
    const int EVERY = 4;

    int m_tick;

    public override void update()
    {
        base.update();
        // The tick is read before it is raised: the first update makes a crumb, then every fourth
        // after it, at ticks 0, 4, 8.
        if (m_tick++ % EVERY == 0) createParticle();
    }

    public void createParticle()
    {
        // The second number is a width, not an end: draw(-50, 175) lies between -50 and 125.
        static float draw(float from, float more) => from + more * MathFlash.random();
        var look = MathFlash.random() < 0.5f ? HERO_PARTICULE_SQUARE : HERO_PARTICULE_TRIANGLE;
        var crumb = GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, look, mouth.x + draw(-25, 50), mouth.y + draw(-50, 175));
        var view = crumb.renderComponent!.animView;
        view.gotoAndStop(1);
        view.setScale(draw(0.25f, 1));
        view.anim!.alpha = 0.35f;
        crumb.addComponent(new LogicRotate { rotateSpeed = draw(10, 5) });
        // Speed and pull are both to the left, so the crumbs leave the mouth faster and faster,
        // rising a little.
        var physics = PhysicComponent.addToActor(crumb);
        (physics.vx, physics.vy, physics.gravX) = (-draw(12, 9), -draw(0, 0.8f), -draw(0.1f, 0.15f));
        // Crumbs have no lifetime, so this is what keeps them from piling up.
        LogicDestroyOutsideOfCamBounds.addToActor(crumb).offset = 200;
    }
}
