/*
 * Sets up the third industry map and answers which of three openings applies. start builds the
 * helicopter first, then the node trails, then the animated parts, which lean on both. After the
 * transition logicIntro takes over, and the crane scene, the rescue trigger and the other parts
 * reach each other through the fields of the map. update adds a collision test for the open door,
 * kept apart from the walls.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// The hall of the claw. The pinwheel brings the heroes in, and a friend is lost there; behind its level it is found again. How the map
/// opens follows from that level, and stays so for the whole visit.
/// </summary>
public class LogicMapIndustry_Part3 : LogicMap
{
    const int FADE = 60;
    const float LEFT = -1200, RIGHT = 5000, TOP = 0, BOTTOM = 1450;
    const float HELICO_RADIUS = 30;

    public readonly uint BGColor = 0xFF0C0A12;
    public MetaMapNodeTrail nodeBot = null!, nodeTop = null!;
    public LogicMapIndustry_Part3_Intro logicIntro = null!;
    public LogicMapIndustry_Part3_FriendRescueTrigger logicRescueTrigger = null!;
    public LogicMapIndustry_Part3_HelicoPushCrane logicHelicoPushCrane = null!;
    public LogicMapIndustry_Part3_FriendSaved logicFriendJuiced = null!;
    public LogicMapIndustry_Part3_TriangleSqueeze triangleSqueeze = null!;
    public LogicMapIndustry_Part3_MusicSelect logicMusicSelect = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    public Helico helico = null!;
    public FxWaterMap fxWater = null!;
    public GameEffect fxBack = null!;
    public LogicMapIndustry_DecoSyncWithMusicIndustry logicDeco = null!;
    HelicoCollision_AABB_Rectangle openedDoorCol = null!;

    static bool isWon => progressOf(INDUSTRY_PART3_2).isCompleted();
    static bool isTried => story.lastEnteredSong.isEquals(INDUSTRY_PART3_2);
    /// <summary>
    /// Of these three exactly one is true. Entered but not completed gives
    /// isStartingFromBossBattle; completed gives isStartingAfterBossBattle, even if the song was
    /// also the last one entered.
    /// </summary>
    public static bool isStartingFromIntro() => !isWon && !isTried;
    public static bool isStartingFromBossBattle() => !isWon && isTried;
    public static bool isStartingAfterBossBattle() => isWon;

    public override void start()
    {
        base.start();
        logicCamBreath = actor!.addComponent(new LogicMapCavernCamBreath());
        logicCamBreath.stopBreath();
        // Has to stand before buildAnimations, because the crane's constructor asks it for the
        // glitched song when the level has been tried.
        logicMusicSelect = new LogicMapIndustry_Part3_MusicSelect(this);
        buildHelico();
        logicCamStatic.enabled = false;
        camera.follow.CamBoundaries = new(LEFT, TOP, RIGHT, BOTTOM);
        buildGraph();
        buildAnimations();
        // hardly a wave: it is thick with rust
        fxWater = addSea("WaterContainer", FX_MAP_WATER_SLICE_INDUSTRY);
        fxWater.revolutionWidth = fxWater.revolutionHeight = 0;
        fxWater.py = get("WaterContainer").y;
        FxBackground.setBackGroundColor(BGColor);
    }

    void buildHelico()
    {
        var place = get("HelicoStartPos");
        helico = new Helico(actorMapLogic);
        helico.setPos(place.x, place.y);
        helico.helicoControl.speed = 1;
        helico.helicoControl.enabled = false;
        helico.helicoRender.fly();
        var walls = helico.helicoCollisionsPhysic;
        walls.AddCollisions(clip, null, null);
        walls.enabled = false;
        // Both doors are taken out of the walls. The open one gets a collision of its own, which
        // update tests; the closed one is left without any here.
        foreach (var door in new[] { "closeDoorCol", "openDoorCol" }) walls.RemoveCol(get(door));
        openedDoorCol = new HelicoCollision_AABB_Rectangle(get("openDoorCol"));
    }

    void buildGraph()
    {
        nodeBot = createTrailOfNodeWithPrefix("botNode");
        nodeTop = createTrailOfNodeWithPrefix("topNode");
        // The whole trail is hidden first and its first node shown again; the other way round that
        // node would vanish too.
        showVisualOfNode(nodeTop.nodes, false);
        metaMapGraph.startingNode = nodeTop.getFirst()!;
        metaMapGraph.startingNode.show(true);
        injectSongInNode(nodeTop.getLast()!, INDUSTRY_PART3_2, true);
    }

    void buildAnimations()
    {
        // The gears are made out of this effect's animation, so it has to come before logicDeco.
        fxBack = GameEffect.createFx(CameraFlashContainers.instance.mapBackVisual, FX_MAP_INDUSTRY_PART3_BACK, 0, 0);
        fxBack.renderComponent!.animView.sendToBack();
        logicDeco = new LogicMapIndustry_DecoSyncWithMusicIndustry(this, null);
        logicDeco.createAllGears(fxBack.renderComponent.animView.anim!);
        triangleSqueeze = add(new LogicMapIndustry_Part3_TriangleSqueeze(this));
        logicIntro = add(new LogicMapIndustry_Part3_Intro(this));
        logicHelicoPushCrane = addScene(new LogicMapIndustry_Part3_HelicoPushCrane(this));
        logicFriendJuiced = addScene(new LogicMapIndustry_Part3_FriendSaved(this));
        logicRescueTrigger = add(new LogicMapIndustry_Part3_FriendRescueTrigger(this, get("Helipad_02_LandingPos"), nodeTop.getFirst()!));
    }

    public override void update()
    {
        base.update();
        // The circle has a radius of 30, and its centre is a little off the helicopter's: with
        // that at (100, 200) the test is made at (99, 196).
        if (openedDoorCol.ShouldBeUpdated()) openedDoorCol.CheckCollision(helico, helico.px - 1, helico.py - 4, HELICO_RADIUS);
    }

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        logicIntro.CheckStartIntro();
    }

    public override void placeHeroOnStartingPoint()
    {
        base.placeHeroOnStartingPoint();
        // Comes after the base call, so that an offset set there does not last.
        camera.follow.offsetX = camera.follow.offsetY = 0;
    }

    /// <summary>
    /// Landing switches off control and listening together, which makes this false at once; then
    /// pausing depends on whether the players may walk.
    /// </summary>
    bool isFlying => helico is { destroyed: false, enabled: true, helicoControl.enabled: true, helicoControl.isListeningToInput: true };
    public override bool CanPause() => logicNavigateInMap.enabled || isFlying;

    /// <summary>They are all together again, and swallowed by a pipe.</summary>
    public void LoadIndustryPart4() => leaveFor(ModelMapEnum.MAP_INDUSTRY_PART4, FAKE_SONG_INDUSTRY_TRIANGLE_ANIM, FADE);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // it may have been left before it began
        helico?.destroy();
        // Lives in a container of the camera and not in the map's clip, so it is removed by hand.
        fxBack?.destroy();
    }
}
