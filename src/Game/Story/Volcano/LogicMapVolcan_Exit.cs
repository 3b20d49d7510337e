/*
 * Builds the map of the way out and holds what its two acts share: sea, boat, rain, debris, stars
 * and music. The acts do the directing: topVolcan plays first, starts playerFall and sets off the
 * burst, and playerFall then works the sea, the boat and the weather through the fields and
 * methods here. The fields are filled in start, in an order that matters, as later parts take
 * earlier ones. Rain, debris and star shower are made switched off, and the shaking begun by the
 * burst lasts until stopShaking or destroy.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// Out of the mountain: a film in two acts. The first runs on the clock of its song, until the mountain has had enough; in the second everybody falls, and
/// the red sea turns to water.
/// </summary>
public class LogicMapVolcan_Exit : LogicMapFilm
{
    const uint BGColor = 0x0A0F10;
    /// <summary>
    /// The boat lies between BOAT_X and BOAT_TO. SWIMS only shifts its picture up by 34, so boat.py
    /// and the height at which it is seen differ.
    /// </summary>
    const float BOAT_X = -7865, BOAT_TO = -3550, BOAT_Y = 100, SWIMS = -34, SHELTERED = 500;

    /// <summary>For developers: near the end of the first act.</summary>
    public static bool DEBUG_FAST;

    static readonly string[] BACKGROUNDS =
    [
        "FX_VOLCAN_ENTRY_BG_01", "FX_VOLCAN_ENTRY_BG_02", "FX_VOLCAN_ENTRY_BG_03", "FX_VOLCAN_ENTRY_BG_05",
        "FX_VOLCAN_ENTRY_MOUNTAIN_01", "FX_VOLCAN_ENTRY_MOUNTAIN_02", "FX_VOLCAN_ENTRY_MOUNTAIN_03",
        "FX_MOUNTAIN_FOREST_01", "FX_MOUNTAIN_FOREST_02", "FX_MOUNTAIN_FOREST_03", "FX_MOUNTAIN_FOREST_04",
        "FX_MOUNTAIN_FOREST_05", "FX_MOUNTAIN_FOREST_06", "FX_MOUNTAIN_FOREST_07", "FX_MOUNTAIN_FOREST_08",
        "FX_MOUNTAIN_SNOW", "FX_MOUNTAIN_BOSS",
    ];

    public MetaMapNodeTrail nodeExit = null!;
    public LogicMapVolcan_Exit_TopVolcan topVolcan = null!;
    public LogicMapVolcan_Exit_PlayerFall playerFall = null!;
    public LogicMapVolcan_Exit_MusicSelect logicMusic = null!;
    public FxWaterVolcanExit fxWater = null!;
    public Boat boat = null!;
    public LogicMapVolcan_Entry_Rain logicRain = null!;
    public LogicThrowDebrisAllOverVolcanoBlue logicThrowDebris = null!;
    public LogicMapVolcanoExitMeteorRain logicMeteor = null!;
    EffectShakeConstant? effectShakeConstant;
    MovieClip sky = null!;

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    public override void start()
    {
        base.start();
        // The songs come before the scenes, as topVolcan plays its clip to one of them.
        logicMusic = new LogicMapVolcan_Exit_MusicSelect(this);
        nodeExit = createTrailOfNodeWithPrefix("nodeExit_");
        injectSongInNode(nodeExit.getFirst()!, VOLCAN_PART2_2, true);
        metaMapGraph.startingNode = nodeExit.getFirst();
        // Before the sea: both go into the same container, and what is added later is drawn in
        // front.
        buildBoat();
        fxWater = addSea("waterContainer", FX_MAP_WATER_SLICE_VOLCAN, new FxWaterVolcanExit(layers.backgroundVisual, false, WAVES, 0));
        topVolcan = addScene(new LogicMapVolcan_Exit_TopVolcan(this));
        playerFall = add(new LogicMapVolcan_Exit_PlayerFall(this));
        // Rain and star shower are given the sea when they are made, so fxWater has to exist by
        // now.
        logicRain = add(new LogicMapVolcan_Entry_Rain(fxWater)
        {
            enabled = false, modelAnim = FX_VOLCANO_RAINDROP_BLUE, modelAnimSplash = FX_VOLCANO_RAINDROP_SPLASH_BLUE,
        });
        // The same clip that topVolcan plays. The debris starts 100 above its origin, as y grows
        // downwards.
        var rim = get("anim_Volcan_Top_End");
        logicThrowDebris = add(new LogicThrowDebrisAllOverVolcanoBlue { enabled = false, x = rim.x, y = rim.y - 100 });
        // Its own timer stays off; playerFall asks it for single stars through createMeteor.
        logicMeteor = add(new LogicMapVolcanoExitMeteorRain(fxWater) { enabled = false });
        FxBackground.setBackGroundColor(BGColor);
    }

    public override void CreateMissingBG()
    {
        // what the mountain spits flies before it
        sky = get("skyMc");
        // Index 0 puts the sky behind everything else in the container. It leaves the map's clip
        // by this, which is why destroy has to remove it by hand.
        layers.container!.addChildAt(sky, 0);
        addPictures(clip, BACKGROUNDS);
        addPictures(clip, ["FX_VOLCAN_ENTRY_BG_04"], layers.fake3dVisual);
        addPictures(clip, ["FX_TUYAU_ENTRANCE", "FX_TUNNEL_OVERLAY"], layers.foreFxVisual, isWhole: true);
    }

    /// <summary>Between the land and the sea, so that it swims in it.</summary>
    void buildBoat()
    {
        boat = new Boat(actorMapLogic);
        // The view is moved into a holder that stands 34 higher, while boat.py keeps its value: at
        // 100 the boat is seen at 66, which is what boatY returns.
        var place = new MovieClip { name = "boat", y = SWIMS };
        layers.backgroundVisual.addChild(place);
        boat.boatRenderer.animView.addChildOnNewParent(place);
        // Nobody steers here; playerFall writes the boat's x on each update.
        boat.boatControl.enabled = false;
        boat.SetBoundaries(BOAT_X, BOAT_TO);
        boat.setPos(BOAT_X, BOAT_Y);
        boat.refresh();
    }

    // what the film does with them

    public void onVolcanoBurst()
    {
        // Debris and shaking begin together, and stopShaking ends both.
        logicThrowDebris.enabled = true;
        effectShakeConstant = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 15, 0);
    }

    public void stopShaking()
    {
        // May be called with nothing shaking, as destroy does when the cue in the fall has already
        // ended it. Clearing the field keeps the effect from being destroyed twice.
        effectShakeConstant?.destroyAndRemoveFromActor();
        effectShakeConstant = null;
        logicThrowDebris.enabled = false;
    }

    /// <summary>Where the boat is seen.</summary>
    public float boatY => boat.py + SWIMS;

    /// <summary>It does not rain on the boat.</summary>
    public void putMinOnRain() => (logicRain.min, logicRain.hasMinimum) = (boat.px + SHELTERED, true);

    public void BoatCatchPlayer() => playBoat(FX_BOAT_CATCH_PLAYER);
    public void animPanic() => playBoat(FX_BOAT_PANIC);

    void playBoat(ModelFlashAnimation row)
    {
        var view = boat.boatRenderer.animView;
        view.setAnim(row);
        view.play();
        // The animation runs once and then gives way to idle, so callers need not clean up after
        // it.
        view.addEndCallback(new Callback(boat.boatRenderer.idle));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        sky.removeFromParent();
        stopShaking();
        logicMusic.fadeOut();
    }
}

/// <summary>Blue stars, one every two seconds.</summary>
public class LogicMapVolcanoExitMeteorRain(FxWaterMap fxWater) : ActorComponent
{
    const float FIRST = 45, LATER = 55, EVERY_MS = 2000;

    public readonly SimpleTimerTimeBased timer = new() { waitMaxInMs = EVERY_MS };
    public float angle = FIRST;

    public override void update()
    {
        base.update();
        timer.update();
        if (timer.isCompleted())
        {
            timer.reset();
            createMeteor();
        }
        // Comes after the star is made, and only in an update. A star asked for before this
        // component has ever been updated flies at 45, a later one at 55.
        angle = LATER;
    }

    /// <summary>
    /// The star is handed back so that the caller can still change it, as the fall does with its
    /// place and its effect on the sea.
    /// </summary>
    public FxVolcanoBlueMeteor createMeteor() => FxVolcanoBlueMeteor.createInForeground(fxWater, angle);
}

/// <summary>A piano for the light, and a guitar for what is still to come.</summary>
public class LogicMapVolcan_Exit_MusicSelect(LogicMapVolcan_Exit logicMap)
{
    const int FADE = 300;
    const float RIPPLE = 0.5f;

    /// <summary>
    /// The clip is asked for through a function because topVolcan does not exist yet when the songs
    /// are made.
    /// </summary>
    public readonly LogicMap_HappyMusic happy = new LogicMap_HappyMusic(logicMap, () => logicMap.topVolcan.clip, RIPPLE).load();
    public readonly LogicMap_Music logicMusicLastBoss = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_LAST_BOSS_GUITAR);

    public void fadeOutHappy() => happy.music.fadeToDestroy(FADE);

    public void fadeInLastBoss()
    {
        logicMusicLastBoss.fadeIn();
        // Gives the fade its goal and length: full volume, after 300.
        logicMusicLastBoss.fadeTo(1, FADE);
    }

    public void fadeOut()
    {
        fadeOutHappy();
        logicMusicLastBoss.fadeToDestroy(FADE);
    }
}
