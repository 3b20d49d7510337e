/*
 * Builds the second mountain map and holds what its scenes share: the lake, the songs, the
 * earthquake loops and the camera's limits. start makes the songs and nodes, then the lake, then
 * the scenes, and picks the starting node from the levels already won. On the lower path, reaching
 * the elevator node starts the plant's fall, and LavaUp raises the lake and leaves for the lift.
 * On the upper path, reaching the first node of nodePart3 ends the intense song and brings the
 * mountain's own back. Beats of that song stir the wax and the camera.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// Up through the mountain: a raft lands at a lake of wax, a lift leads out of it, and under the rim somebody eats the way. What there is follows from the
/// levels that were won; the map keeps nothing else.
/// </summary>
public class LogicMapVolcan_Part2 : LogicMap
{
    const uint BGColor = 0x1A0A10;
    /// <summary>
    /// LEVEL is the index in nodePart1 of the node that carries the level; the map also starts
    /// there until the hero has come up with the lift.
    /// </summary>
    const int LEVEL = 1, FADE = 120, FADE_TO_LIFT = 60, RISES = 120;
    const float LEFTMOST_VIEW = 600, LOWEST_VIEW = 370, RISE_SPEED = 200, HIGHEST = -100, NOD = 5;

    static readonly string[] BACKGROUNDS = ["FX_VOLCAN_PART2_BG_01", "FX_VOLCAN_PART2_BG_02", "FX_VOLCAN_PART2_BG_03"];

    public MetaMapNodeTrail nodePart1 = null!, nodePart2 = null!, nodePart3 = null!;
    public MetaMapNode nodeElevator = null!, nodeOut = null!;

    // the scenes, in the order of the story
    public LogicMapVolcan_Part2_PlayerOnRock playerOnRock = null!;
    public LogicMapVolcan_Part2_BreakElevatorRock breakElevatorRock = null!;
    public LogicMapVolcan_Part2_ElevatorFall elevatorFall = null!;
    public LogicMapVolcan_Part2_PlantFallInLava plantFall = null!;
    public LogicMapVolcan_Part2_ElevatorTopVolcan elevatorTopVolcan = null!;
    public LogicMapVolcan_Part2_PlantEatTrail eatTrail = null!;
    public LogicMapVolcan_Part2_TopVolcan topVolcan = null!;

    // what runs beside them
    public LogicMapVolcan_Elevator_BG botBG = null!, topBG = null!;
    public FxWaterMap fxWater = null!;
    public LogicMapVolcan_Part2_MusicSelect logicMusicSelect = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    JukeboxSfxComponent? sfxLavaLoop, sfxLavaLoop2;
    EffectShakeConstant? shake;
    public bool lavaUp { get; private set; }

    public static CameraFlashContainers layers => CameraFlashContainers.instance;
    static LogicMap_Music ambienceOf(LogicMapVolcan_Part2_MusicSelect select) => select.logicMusicAmbience;

    public static MetaSongProgress levelOf(ModelStoryCheckpoint level) => progressOf(level);
    public static bool isLastEntered(ModelStoryCheckpoint level) => story.lastEnteredSong.isEquals(level);
    /// <summary>
    /// Both the level and the lift must be done. With the level alone won, the hero still starts at
    /// the lower path.
    /// </summary>
    static bool isAbove => progressOf(VOLCAN_PART2_1).isCompleted() && progressOf(FAKE_SONG_VOLCAN_ELEVATOR).isCompleted();

    public override void start()
    {
        base.start();
        logicCamBreath = add(new LogicMapCavernCamBreath());
        logicCamBreath.setForNormal();
        logicMusicSelect = new LogicMapVolcan_Part2_MusicSelect(new Callback(onBeat));
        buildGraph();
        layers.mapBackVisual.addChildAt(get("GradientBG"), 0);
        // before the map: what falls into it is gone
        fxWater = addSea("waterContainer", FX_MAP_WATER_SLICE_VOLCAN_ELEVATOR);
        buildAnimations();
        FxBackground.setBackGroundColor(BGColor);
        (camera.follow.minX, camera.follow.maxY) = (LEFTMOST_VIEW, LOWEST_VIEW);
        // nodePart2 is the path above the lift, nodePart1 the one below it.
        metaMapGraph.startingNode = isAbove ? nodePart2.getFirst() : nodePart1.getAt(LEVEL);
        // liftLava belongs to a scene that buildAnimations makes, so it can only be called after
        // that.
        if (isAbove) elevatorTopVolcan.liftLava();
    }

    void buildGraph()
    {
        nodePart1 = createTrailOfNodeWithPrefix("nodePart1_");
        var last = nodePart1.getLast()!;
        nodeElevator = createAndAddNode(nameof(nodeElevator));
        nodeOut = createAndAddNode(nameof(nodeOut));
        // These nodes are only stations for jumps and scenes, so they get no visible mark.
        foreach (var drawn in new[] { nodePart1.getAt(2)!, last, nodeElevator, nodeOut }) drawn.show(false);
        // The link goes one way: whoever has jumped to the elevator node cannot walk back, since
        // arriving there starts a scene.
        metaMapGraph.CreateUniDirectionalLink(last, nodeElevator, false);
        last.right = nodeElevator;
        addJumps(last, nodeElevator);
        at(nodeElevator, reached: ReachElevatorNode);
        injectSongInNode(nodePart1.getAt(LEVEL)!, VOLCAN_PART2_1, false);

        nodePart2 = createTrailOfNodeWithPrefix("nodePart2_");
        nodePart3 = createTrailOfNodeWithPrefix("nodePart3_");
        // Springs lead from node 2 to 3 and from node 5 to 6.
        foreach (var spring in new[] { 2, 5 }) addSpring(nodePart3.getAt(spring)!, nodePart3.getAt(spring + 1)!);
        at(nodePart3.getFirst()!, reached: outOfDangerEatTrail);
    }

    void buildAnimations()
    {
        playerOnRock = add(new LogicMapVolcan_Part2_PlayerOnRock(this));
        elevatorFall = add(new LogicMapVolcan_Part2_ElevatorFall(this));
        // The scene is handed the link from the level's node to the one behind it, so the trail
        // must exist before.
        breakElevatorRock = addScene(new LogicMapVolcan_Part2_BreakElevatorRock(
            this, metaMapGraph.getLink(nodePart1.getAt(LEVEL)!, nodePart1.getAt(LEVEL + 1)!)!));
        plantFall = add(new LogicMapVolcan_Part2_PlantFallInLava(this));
        botBG = add(new LogicMapVolcan_Elevator_BG(get("elevatorBG_Bot")) { spd = -1 });
        elevatorTopVolcan = add(new LogicMapVolcan_Part2_ElevatorTopVolcan(this));
        eatTrail = add(new LogicMapVolcan_Part2_PlantEatTrail(this));
        topVolcan = add(new LogicMapVolcan_Part2_TopVolcan(this));
        topBG = add(new LogicMapVolcan_Elevator_BG(get("elevatorBG_Top")) { spd = -1 });
    }

    public override void CreateMissingBG() => addPictures(clip, BACKGROUNDS, layers.fake3dVisual);

    public override bool isAllAssetsLoaded() => logicMusicSelect.isAllLoaded();

    /// <summary>The map opens: whoever is on the way here is seen on its way.</summary>
    public override void placeHeroOnStartingPoint()
    {
        // The base places the hero first; the two arrival scenes then decide whether they have
        // something to show.
        base.placeHeroOnStartingPoint();
        playerOnRock.checkArrival();
        elevatorTopVolcan.checkArrival();
    }

    // wax

    /// <summary>Something falls into it, or comes out.</summary>
    public void splash(float x, float wave, int pairs, float size = 0)
    {
        // getYat can give float.MinValue where the lake has no surface. The larger value wins, so
        // the splash then lies 370 above the lake's own position: with py at 400 it is drawn at
        // 30.
        var y = MathF.Max(fxWater.getYat(x), fxWater.py - LOWEST_VIEW);
        // A wave of 0 leaves the surface still, and a size of 0 leaves out the big splash; the
        // drops come either way.
        if (wave > 0) fxWater.fakeWaveMedium(x, wave);
        WaterDrops.splashHot(layers.backgroundVisual, x, y, pairs);
        if (size == 0) return;
        var view = GameEffectPlayOnce.createStaticFx(layers.backgroundVisual, FX_VOLCANO_BIG_SPLASH_BOAT_LAND_ANIM, x, y).renderComponent!.animView;
        view.setScale(size);
        view.fps = 60;
    }

    public void startLavaLoop()
    {
        // Both loops are started and cleared together, so checking the first is enough. A second
        // call while they run does not double the noise.
        if (sfxLavaLoop != null) return;
        sfxLavaLoop = JukeBox.playSoundLoop(SFX_YUB_EARTHQUAKE_LOOP, true);
        sfxLavaLoop2 = JukeBox.playSoundLoop(SFX_YUB_VOLCANO_LAVA_LOOP, true);
    }

    public void fadeLavaLoop()
    {
        sfxLavaLoop?.fadeToDestroy(FADE);
        sfxLavaLoop2?.fadeToDestroy(FADE);
        // Forgetting the loops lets startLavaLoop begin new ones while the old fade out, and keeps
        // destroy away from them.
        sfxLavaLoop = sfxLavaLoop2 = null;
    }

    /// <summary>Everybody up! The lift is faster, and the way here is over.</summary>
    public void LavaUp()
    {
        // From here update raises the lake. The flag means that it is rising now, and it goes back
        // to false at the top.
        lavaUp = true;
        shake = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 15, 15);
        botBG.GotoSpeed(1);
        // The departure hangs on this wait and not on the height of the lake.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, fadeToComplete, RISES);
        startLavaLoop();
    }

    void fadeToComplete()
    {
        // Only the mountain's song is faded here; the intense one is removed with the map.
        logicMusicSelect.fadeToDestroy();
        fadeLavaLoop();
        leaveFor(ModelMapEnum.MAP_VOLCAN_ELEVATOR, FAKE_SONG_VOLCAN_ELEVATOR, FADE_TO_LIFT);
    }

    public override void update()
    {
        base.update();
        if (!lavaUp) return;
        // The lake climbs 200 units a second, whatever the frame rate: 4 units in 20 ms, or 2.5
        // seconds from py 400 to -100. Smaller y is higher.
        fxWater.py -= RISE_SPEED * GameSpeed.getDeltaTime() / 1000;
        // Once the lake is at HIGHEST or above, the flag drops and update leaves it alone; the
        // last step may carry it a little past the limit.
        lavaUp = fxWater.py > HIGHEST;
    }

    // nodes and beats

    void ReachElevatorNode()
    {
        // The hero and the waiting lift are hidden before the fall begins, so that they are not
        // seen beside it.
        showHero(false);
        elevatorFall.hide();
        plantFall.StartFall();
    }

    /// <summary>
    /// Reached at the first node of nodePart3. Song and breath go back to normal, but the rumble
    /// starts here and lasts until it is faded or the map is destroyed.
    /// </summary>
    void outOfDangerEatTrail()
    {
        logicMusicSelect.fadeIntenseToAmbience();
        logicCamBreath.setForNormal();
        startLavaLoop();
    }

    void onBeat()
    {
        if (destroyed || ambienceOf(logicMusicSelect).lastMetaSpawn?.modelSpawn is not { } beat) return;
        // a song that is not all there moves nothing
        var prct = MathF.Floor(ambienceOf(logicMusicSelect).getVolume());
        if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG))
        {
            fxWater.bumpSmall(prct);
            playerOnRock.bump();
        }
        else if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_MEDIUM)) EffectKickBack.addToActor(CameraFlash.mainCamera.actorForTransform, 0, -NOD * prct);
    }

    /// <summary>Whoever leaves while the mountain quakes does not hear it for ever.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The shake sits on the camera's actor, not on the map's, so it would go on after the map
        // if it were not removed here.
        shake?.destroyAndRemoveFromActor();
        sfxLavaLoop?.destroyAndRemoveFromActor();
        sfxLavaLoop2?.destroyAndRemoveFromActor();
        logicMusicSelect.destroy();
    }
}

/// <summary>One song for the mountain, and one for whoever is hungry in it.</summary>
public class LogicMapVolcan_Part2_MusicSelect
{
    const int FADE = 120;
    const float INTENSE = 0.75f;

    public readonly LogicMap_Music logicMusicAmbience, logicMusicIntense;

    public LogicMapVolcan_Part2_MusicSelect(Callback onBeat)
    {
        // Only this song gets the beat callback, so the scenery does not move to the intense one.
        logicMusicAmbience = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_VOLCANO, onBeat);
        logicMusicAmbience.fadeIn();
        logicMusicIntense = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_INTENSE);
    }

    /// <summary>
    /// Both songs have to be loaded before the map counts as ready, because the intense one must be
    /// able to start at once.
    /// </summary>
    public bool isAllLoaded() => logicMusicAmbience.isAssetLoaded && logicMusicIntense.isAssetLoaded;
    public void fadeOutAmbience() => logicMusicAmbience.fadeTo(0, FADE);
    public void fadeToDestroy() => logicMusicAmbience.fadeToDestroy(FADE);
    public void stopMusic() => logicMusicAmbience.stopMusic();

    public void startIntense()
    {
        logicMusicIntense.playIfStopped();
        // playIfStopped does nothing to a song that is already running, so the volume is set each
        // time, also after an earlier fade to 0.
        logicMusicIntense.setVolume(INTENSE);
    }

    /// <summary>The mountain's song has gone on in silence.</summary>
    public void fadeIntenseToAmbience()
    {
        logicMusicIntense.fadeTo(0, FADE);
        logicMusicAmbience.fadeIn();
        logicMusicAmbience.fadeTo(1, FADE);
    }

    public void destroy()
    {
        logicMusicAmbience.destroyAndRemoveFromActor();
        logicMusicIntense.destroyAndRemoveFromActor();
    }
}
