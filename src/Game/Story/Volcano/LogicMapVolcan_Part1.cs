/*
 * Builds the first mountain map and ties its moving scenery to the beat of the music. start lays
 * out the nodes first, then the scenes that take nodes and links from them, then the lakes; the
 * queue of lids is only set going when the transition ends. Beats of the current song come back
 * through onBeat, which stirs the lakes, kicks the camera or moves the lids. How far the lantern's
 * level has got decides which song is loaded, whether it starts at once and how low the camera may
 * look.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Through the mountain: a cave without light, four lids that swim on hot wax, six more in a queue, and a floor that does not hold.</summary>
public class LogicMapVolcan_Part1 : LogicMap
{
    const uint BGColor = 0x1A0A10;
    const float SKY_X = -5344, SKY_Y = -269;
    /// <summary>How low the middle of the view may get: in the dark, when there is light, and on the raft.</summary>
    const float LOWEST_IN_DARK = 0, LOWEST_IN_LIGHT = -285.65f, LOWEST_ON_RAFT = 500;
    const int NOD = 5;
    const int LEFT = 0, RIGHT = 1;

    /// <summary>For developers: the lantern's scene begins near its end.</summary>
    public static bool DEBUG_quickEndShroom;

    static readonly string[] BACKGROUNDS =
    [
        "FX_VOLCAN_PART1_BG_01", "FX_VOLCAN_PART1_BG_02", "FX_VOLCAN_PART1_BG_03", "FX_VOLCAN_PART1_BG_04", "FX_VOLCAN_PART1_BG_05",
        "FX_VOLCAN_PART1_BG_06", "FX_VOLCAN_PART1_BG_07",
    ];

    public MetaMapNodeTrail nodeEntry = null!, nodePart1 = null!, nodePart2 = null!, nodePart3 = null!, nodePart4 = null!, nodePart5 = null!;
    public MetaMapNode nodeLantern = null!;
    public LogicMapVolcan_Part1_BigShroom bigShroom = null!;
    public LogicMapVolcan_Part1_SmallShrooms smallShrooms = null!;
    public LogicMapVolcan_Part1_LavaPlatform platform1 = null!, platform2 = null!, platform3 = null!, platform4 = null!;
    public LogicMapVolcan_Part1_BreakRock breakRock = null!;
    public LavaChain lavaChain = null!;
    public FxWaterMap fxWater01 = null!, fxWater02 = null!, fxWater03 = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    public LogicMap_Volcan_Part1_MusicSelect logicMusic = null!;
    LogicVolcanFlameche logicFlame = null!;
    GameEffect bgGradient = null!;

    static CameraFlashContainers layers => CameraFlashContainers.instance;
    public static MetaSongProgress levelOf(ModelStoryCheckpoint level) => progressOf(level);

    public override void start()
    {
        base.start();
        logicMusic = new LogicMap_Volcan_Part1_MusicSelect(this, new Callback(onBeat));
        logicFlame = actor!.addComponent(new LogicVolcanFlameche());
        // The scenes look up nodes and the link between entries 16 and 17 while they are built, so
        // the graph has to stand before buildAnimations runs.
        buildGraph();
        buildAnimations();
        buildWater();
        bgGradient = GameEffect.createFx(layers.mapBackVisual, FX_VOLCAN_PART_1_BG_GRADIENT, SKY_X, SKY_Y);
        // The third lake was put into the same back layer a step earlier, so the gradient has to
        // go behind it or it could cover the wax.
        bgGradient.renderComponent!.animView.sendToBack();
        FxBackground.setBackGroundColor(BGColor);
        // isLit is still false on the visit right after the win, so that visit opens with the dark
        // limit and lightUp changes it when the scene has ended. Smaller y is higher up, which
        // makes the limit for light the tighter one.
        camera.follow.maxY = bigShroom.isLit ? LOWEST_IN_LIGHT : LOWEST_IN_DARK;
    }

    void buildGraph()
    {
        nodeEntry = createTrailOfNodeWithPrefix("entryNode");
        addSpring(entry(2), entry(3));
        addSpring(entry(6), entry(7));
        nodeLantern = createAndAddNode(nameof(nodeLantern));
        metaMapGraph.createAndAddLink2(nodeLantern, entry(15));
        addJumps(entry(16), entry(17));
        injectSongInNode(nodeLantern, VOLCAN_PART1_1, false);

        nodePart1 = createTrailOfNodeWithPrefix("nodePart1_");
        nodePart2 = createTrailOfNodeWithPrefix("nodePart2_");
        nodePart3 = createTrailOfNodeWithPrefix("nodePart3_");
        addSpring(nodePart3.getAt(1)!, nodePart3.getAt(2)!);
        nodePart4 = createTrailOfNodeWithPrefix("nodePart4_");
        nodePart5 = createTrailOfNodeWithPrefix("nodePart5_");
        injectSongInNode(nodePart5.getAt(3)!, VOLCAN_PART1_2, false);
        metaMapGraph.startingNode = entry(0);
    }

    MetaMapNode entry(int i) => nodeEntry.getAt(i)!;

    void buildAnimations()
    {
        // The scene gets the link from entry 16 to 17 and keeps it disabled while the lantern is
        // dark, which closes the way on.
        bigShroom = addScene(new LogicMapVolcan_Part1_BigShroom(this, metaMapGraph.getLink(entry(16), entry(17))!));
        smallShrooms = add(new LogicMapVolcan_Part1_SmallShrooms(this, clip));

        // Each way names the end, 0 or 1, at which it is the right one; at the other end a fail
        // clip, if given, takes its place. Lid 1 is boarded from entry 18 at end 0 and left for
        // nodePart1 at end 1, so a jump on at end 1 or off at end 0 lands in the wax.
        platform1 = platform(1).SetPreviousNode(entry(18), 0, get("Lava_Platform_01_PrevFail"))
            .SetNextNode(nodePart1.getAt(0)!, 1, LEFT, get("Lava_Platform_01_NextFail"));
        // There are no fail clips here, so ReachNextPos opens the proper links at both ends.
        platform2 = platform(2).SetPreviousNode(nodePart1.getAt(1)!, 1).SetNextNode(nodePart2.getAt(0)!, 0, LEFT);
        // At end 1 the way to the right leads on to nodePart3; at end 0 it leads back to the node
        // the hero boarded from, in place of a fall.
        platform3 = platform(3).SetPreviousNode(nodePart2.getAt(1)!, 0, get("Lava_Platform_03_PrevFail"))
            .SetNextNode(nodePart3.getAt(0)!, 1, RIGHT).SetSpecialFailNextNode(nodePart2.getAt(1)!);
        platform4 = platform(4).SetPreviousNode(nodePart3.getAt(4)!, 1)
            .SetNextNode(nodePart4.getAt(0)!, 1, LEFT, get("Lava_Platform_04_NextFail"));
        // Init sets a lid moving at once and clears the left way of its previous node, so the ways
        // must have been set before.
        foreach (var lid in platforms) add(lid).Init();

        breakRock = addScene(new LogicMapVolcan_Part1_BreakRock(this));
        lavaChain = new LavaChain(this, nodePart4.getLast()!, nodePart5.getFirst()!, 3, 2, LEFT);
        logicCamBreath = actor!.addComponent(new LogicMapCavernCamBreath());
    }

    /// <summary>
    /// Frames 1 and 20 of the lid's clip are its ends 0 and 1.
    /// </summary>
    LogicMapVolcan_Part1_LavaPlatform platform(int i) =>
        new(this, 1, 20, get($"Lava_Platform_0{i}"), get($"Lava_Platform_0{i}_PlatformNode"), $"lavaPlatform{i}");

    LogicMapVolcan_Part1_LavaPlatform[] platforms => [platform1, platform2, platform3, platform4];

    /// <summary>The first carries the raft, the last lies behind the queue of lids.</summary>
    void buildWater()
    {
        fxWater01 = addSea("waterContainer01", FX_MAP_WATER_SLICE_VOLCAN);
        fxWater02 = addSea("waterContainer02", FX_MAP_WATER_SLICE_VOLCAN);
        fxWater03 = addSea("waterContainer03", FX_MAP_WATER_SLICE_VOLCAN, layers.mapBackVisual);
    }

    FxWaterMap[] lakes => [fxWater01, fxWater02, fxWater03];

    /// <summary>What stands right before us.</summary>
    public override void CreateMissingBG() => addPictures(clip, BACKGROUNDS, layers.fake3dVisual);

    public override bool isAllAssetsLoaded() => logicMusic.isAllMusicLoaded;

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        lavaChain.Init();
    }

    /// <summary>There is light: from now on the view stays above the lakes.</summary>
    public void lightUp()
    {
        camera.follow.maxY = LOWEST_IN_LIGHT;
        logicCamStatic.enabled = true;
    }

    public void lookDeeper() => camera.follow.maxY = LOWEST_ON_RAFT;

    public void splash()
    {
        foreach (var lake in lakes) lake.crashPlayer();
    }

    /// <summary>The wax jumps on the first beat, the view nods on the second, and on the third everything swims on.</summary>
    public void onBeat()
    {
        // Nothing moves after the map is destroyed, without music, or before the song has brought
        // its first beat.
        if (destroyed || logicMusic.currentMusic is not { lastMetaSpawn.modelSpawn: { } beat } music) return;
        // Flooring turns a volume below 1 into 0, so a fading song stirs neither wax nor camera:
        // at 0.8 the kick is 5 * 0 = 0, at 1 it is 5. The lids ignore the strength and move
        // however quiet the song is.
        var strength = MathFlash.floorInt(music.getVolume());
        if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG))
            foreach (var lake in lakes) lake.bumpSmall(strength);
        else if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_MEDIUM)) CameraFlash.mainCamera.kickback(270, NOD * strength);
        else if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_SMALL)) moveAllPlatform();
    }

    /// <summary>
    /// A lid that is stopped for somebody in the air stays where it is and only remembers the
    /// missed beat, which it makes up for after a crash.
    /// </summary>
    public void moveAllPlatform()
    {
        lavaChain.MoveAllPlatform();
        foreach (var lid in platforms) lid.movePlatform();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        bgGradient.destroy();
        foreach (var scene in new ActorComponent[] { bigShroom, smallShrooms, platform1, platform2, platform3, platform4, breakRock, lavaChain })
            scene.destroyAndRemoveFromActor();
    }
}

/// <summary>Warm soles in the dark; when there is light, the mountain has opinions.</summary>
public class LogicMap_Volcan_Part1_MusicSelect
{
    public LogicMap_Music? currentMusic { get; private set; }
    public readonly LogicMapVolcan_Part1 logicMap;
    public readonly Callback onBeat;

    public LogicMap_Volcan_Part1_MusicSelect(LogicMapVolcan_Part1 logicMap, Callback onBeat)
    {
        (this.logicMap, this.onBeat) = (logicMap, onBeat);
        var lantern = LogicMapVolcan_Part1.levelOf(VOLCAN_PART1_1);
        // There are three cases. If the level is not won, the entry song fades in; if it was won
        // on an earlier visit, the volcano song does. If it was won just now, the volcano song is
        // loaded but stays silent until the scene calls startMusic.
        currentMusic = LogicMap_Music.create(lantern.isCompleted() ? MUSIC_STORY_AMBIANCE_VOLCANO : MUSIC_STORY_AMBIANCE_VOLCANO_PART1_ENTER, onBeat);
        // the lantern's scene starts it by itself
        if (!lantern.isNewlyCompleted()) currentMusic.fadeIn();
    }

    public bool isAllMusicLoaded => currentMusic is { isAssetLoaded: true };

    public void destroy()
    {
        currentMusic?.destroyAndRemoveFromActor();
        // onBeat and the lantern's scene check for null, so a late call finds nothing to play.
        currentMusic = null;
    }
}
