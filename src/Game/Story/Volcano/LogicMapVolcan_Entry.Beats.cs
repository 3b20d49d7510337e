/*
 * Holds the events that join the scenes of the map: where the hero stands after a level, who owns
 * the view, what the wax and its plants do, and how the ride and the way into the mountain begin.
 * Handlers registered while the graph is built call LavaBurn, OnLandLevel1, LeaveVolcanEntry and
 * LoadVolcanPart1. The view changes hands in pairs: follow gives it to a scene and takeCamera
 * returns it to the hero. StartBoat switches from the static camera to the one that follows.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>What the hero meets on its way, and how one scene hands over to the next.</summary>
public partial class LogicMapVolcan_Entry
{
    const int RISES = 5, DIVES = 65, RAIN_AFTER = 60;
    const float HEARD_WITHIN = 600, TONE = 0.25f, SPLASH = 0.75f;
    const float LEAPS = -20, SPLASH_BELOW = 200, JUMPS = 75;

    public static bool isLastEntered(ModelStoryCheckpoint level) => story.lastEnteredSong.isEquals(level);
    public static MetaSongProgress levelOf(ModelStoryCheckpoint level) => progressOf(level);
    /// <summary>The hero has been on the mountain.</summary>
    public static bool isBossReached => isLastEntered(VOLCAN_ENTRY_BARRACUDA) || progressOf(VOLCAN_ENTRY_BARRACUDA).isCompleted();

    /// <summary>
    /// Needs logicMusicAmbiance, which start creates.
    /// </summary>
    public override bool isAllAssetsLoaded() => logicMusicAmbiance.isAllLoaded();

    public override void placeHeroAndCamOnNodeBasedOnProgress(MetaSongProgress? metaLevelProgress)
    {
        // The base places the hero first; what follows corrects that for two levels and leaves it
        // as it is when there is no progress.
        base.placeHeroAndCamOnNodeBasedOnProgress(metaLevelProgress);
        if (metaLevelProgress?.modelSong is not { } level) return;
        if (level.isEquals(VOLCAN_ENTRY_BARRACUDA)) endTunnelShadow.LeaveMountainNode();
        // a drum that drifts is no place to stand: before it, or behind the bridge that took its place
        if (!level.isEquals(VOLCAN_ENTRY_1) || metaLevelProgress.isNewlyCompleted()) return;
        // Won earlier, the hero stands on island 3; not won, on island 2. A level won just now has
        // returned above and keeps the place the base chose.
        metaMapGraph.startingNode = island(metaLevelProgress.isCompleted() ? 3 : 2);
        placeHeroOnStartingPoint();
        // Comes last, as the spot is sought near the hero's new place.
        logicCamStatic.quickChangeToNearSpot();
    }

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        intro.CheckInitialAnimation();
        if (DEBUG_BoatToEndAfter) logicNavigateInMap.quickPlaceHeroOnNode(mountain(0));
        else if (DEBUG_BoatToEnd)
        {
            // StartBoat puts the boat on its spawn node, so px can be moved to the end of the ride
            // just after it, not before.
            StartBoat();
            boat.px = rideEnd + 10;
            logicMusicAmbiance.startBoatGameplayMusic();
        }
        logicJEQ.checkForJEQ2018();
        boatExclamation.InitBoatExclamation();
    }

    // what scenes do with the view and the hero

    /// <summary>The view belongs to a clip of the scene.</summary>
    public void follow(LogicCamFollowMovieClip view, MovieClip scene)
    {
        // Set before lookWith, so the view has its clip when it takes over.
        view.visual = (MovieClip)scene.getChildByName("camFollowMc")!;
        lookWith(view);
        // Scenes may look far lower than the hero on foot; takeCamera sets the tighter limit
        // again.
        camera.follow.maxY = LOWEST_VIEW_OF_SCENES;
    }

    void releaseCamera() => logicCamStatic.enabled = camera.enabled = camera.follow.enabled = false;

    /// <summary>The view goes back to the hero.</summary>
    public void takeCamera()
    {
        lookWith(null);
        camera.follow.maxY = LOWEST_VIEW;
    }

    // hot wax

    /// <summary>Who jumps into the wax comes out again, quickly.</summary>
    void LavaBurn()
    {
        // Island 0 is the neighbour from which the hero jumped, and is handed over as the place to
        // return to.
        new LogicPlayerCrashFromLava(this, island(0)).CrashPlayer();
        fxWater.crashPlayer();
    }

    /// <summary>What happens on the drum is told by a scene.</summary>
    void OnLandLevel1() => hold(level1Bridge);

    /// <summary>Back from the level in the drifting drum.</summary>
    public void JumpAshore(Callback onLand)
    {
        carry(level1Bridge);
        // The arc starts from the hero's own position, so the hero has to be put on the drum's
        // node before it is created.
        hero.setPos(nodeIslandLevel1.x, nodeIslandLevel1.y);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_JUMP_SIDES);
        hero.addComponent(LogicArcMove.create(hero.px, hero.py, island(2).x, island(2).y, JUMPS)).callbackOnEnd = new Callback(() =>
        {
            // The hero is landed before onLand is told, so the caller finds the jump finished.
            landHeroOn(island(2), level1Bridge);
            onLand.call();
        });
    }

    public void AddLavaMonsterJump(MetaMapNode node1, MetaMapNode node2, MovieClip lavaPlant)
    {
        // A random first frame keeps the plants out of step. Frames count from 1, so a result of 0
        // is raised: with 80 frames, 0.005 gives 1 and 0.5 gives 40.
        lavaPlant.gotoAndPlay(Math.Max(1, MathFlash.floorInt(MathFlash.random() * lavaPlant.totalFrames)));
        // One rule for each direction; both watch the same plant.
        logicEnterNodes.addLogicEnternode(new LogicLavaPlantJump(node1, node2, lavaPlant));
        logicEnterNodes.addLogicEnternode(new LogicLavaPlantJump(node2, node1, lavaPlant));
    }

    /// <summary>
    /// Called for each bridge plant in every update of the map. The wave and the sound hang on two
    /// exact frames of the clip, so a change in its timing has to be carried over to RISES and
    /// DIVES.
    /// </summary>
    void splashPlant(MovieClip plant)
    {
        if (plant.currentFrame == RISES)
        {
            fxWater.fakeWaveSmallUp(plant.x, 0.5f);
            playSoundUpAccordingToPlayerDist(plant, ModelSoundEnum.SFX_YUB_ISLAND_SPLASH);
        }
        else if (plant.currentFrame == DIVES)
        {
            fxWater.fakeWaveSmall(plant.x, 0.5f);
            playSoundUpAccordingToPlayerDist(plant, ModelSoundEnum.SFX_YUB_ISLAND_SPLASH_ALT);
        }
    }

    public static void playSoundUpAccordingToPlayerDist(DisplayObject plant, ModelSound modelSoundPlus)
    {
        var pan = Utils.minMax((plant.x - CameraFlash.mainCamera.px) / HEARD_WITHIN, -1, 1);
        // Full up to half the range, then fading to nothing at its end. A plant 450 to the right
        // gives pan 0.75 and volume 0.5, so the tone plays at 0.125 and the splash at 0.375.
        var volume = MathF.Min(2 * (1 - MathF.Abs(pan)), 1);
        playSoundWithPan(ModelSoundEnum.islandLavaTone.pickRandom(), pan, TONE * volume);
        playSoundWithPan(modelSoundPlus, pan, SPLASH * volume);
    }

    public static void playSoundWithPan(ModelSound? modelSound, float pan, float vol)
    {
        // The sound is started inside this test; without a view there is nothing to adjust.
        if (modelSound == null || JukeBox.playSound(modelSound)?.sfxView is not { } sound) return;
        (sound.volume, sound.soundTransform.pan) = (vol, pan);
        // Volume and pan are written to the view first and take effect through this call.
        sound.refresh();
    }

    // the ride

    public void showBoat(bool b) => boat.boatRenderer.animView.anim!.visible = b;

    /// <summary>It leaps out of the wax, with everybody in it.</summary>
    public void StartBoat()
    {
        // First, because the wave and the splash below are placed by the boat's position.
        boat.placeOnNode(nodeBoatSpawn);
        showBoat(true);
        logicCamStatic.enabled = false;
        camera.enabled = camera.follow.enabled = true;
        boat.boatTryToEnter.giveControlToBoat();
        fxWater.fakeWaveBigBoat(boat.px, 1);
        boat.boatParticle.splashBig();
        shakeCam(50);
        // Negative is upwards: this is the leap out of the wax.
        boat.physicComponent!.vy = LEAPS;
        var splash = GameEffectPlayOnce.createStaticFx(layers.mapBackVisual, FX_VOLCANO_BIG_SPLASH_BOAT_LAND_ANIM, boat.px, boat.py + SPLASH_BELOW);
        splash.renderComponent!.animView.setScale(2);
        splash.renderComponent.animView.fps = 60;
        // Rain waits for the splash to pass; the wait hangs on the map's actor.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, startRain, RAIN_AFTER);
        logicCamBreath.setForBoatGamePlay();
    }

    public void startRain() => logicRain.enabled = true;

    /// <summary>It waits where the ride has ended.</summary>
    public void BoatOnBossNode()
    {
        showBoat(true);
        boat.boatRenderer.setScaleVoile(-1);
        boat.boatControl.enabled = false;
        boat.placeOnNode(nodeBoatSpawn);
    }

    // into the mountain

    void LeaveVolcanEntry()
    {
        // This runs on leaving the tunnel node in either direction; a hero who turns back keeps
        // control and camera.
        if (logicNavigateInMap.gotoNode != mountain(TUNNEL + 1)) return;
        hold(this);
        // With the cameras off, the view stays while the hero walks on to the next node, where
        // LoadVolcanPart1 is called.
        releaseCamera();
    }

    void LoadVolcanPart1()
    {
        leaveFor(ModelMapEnum.MAP_VOLCAN_PART1);
        logicRainFade.fadeOut();
    }
}
