/*
 * Runs the second industry map from its opening to the departure for the next one. start builds
 * the scene, holds the players and hides the hero; when the transition ends, logicIntro leads
 * either to the belt game or straight to the flight. Both ways meet in finish1stGamePlay, which
 * records the belt as done, switches logicHelico on and clears the heaps. The flight ends in
 * gotoPart3, and after a wait the map is left.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// First a belt of waste paper that runs towards saws, and the hero runs against it. Once that is won, a flight through the works: along, down, and back below.
/// </summary>
public class LogicMapIndustry_Part2 : LogicMapIndustry
{
    /// <summary>
    /// Zero or less stops the countdown in update, so OFF keeps it still until finish1stGamePlay
    /// sets LOOKS_EVERY. SEEN and SHAKEN are margins around the view: parts of the first room show
    /// up to 500 units outside it, but shake up to 100.
    /// </summary>
    const float ABOVE_HERO = -240, SEEN = 500, SHAKEN = 100, LOOKS_EVERY = 0.05f, OFF = -1;
    const int SHAKE = 15, LEAVES_AFTER = 60;

    public LogicMapIndustry_Part2_Intro logicIntro = null!;
    public LogicMapIndustry_Part2_TrashGameplay logicTrashGameplay = null!;
    public LogicMapIndustry_Part2_Helico logicHelico = null!;
    public LogicMapIndustry_Part2_Plants logicPlants = null!;
    public LogicMap_Music? logicMusicPanic;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    /// <summary>Where the belt ends.</summary>
    public MetaMapNodeTrail nodeSecured = null!;
    /// <summary>From one heap to the next; they land where that one has got to meanwhile.</summary>
    public readonly VectorFlash<LogicJumpFromNodes> allJumps = new();
    /// <summary>Heaps lie in it, and count their places from here.</summary>
    public MovieClip mcTrailRef = new();
    public MovieClip firstRoomMcRef = null!, DemiWheelTurnRef = null!;
    /// <summary>Seconds until the next look at what can be seen.</summary>
    public float checkVisibleCounter = OFF;
    public bool inTransition;

    public LogicMap_Music logicMusicAmbience => logicMusicIndustry;
    public static bool isBeltDone => progressOf(FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE).isCompleted();
    /// <summary>Somebody has stopped while the belt ran.</summary>
    public static bool isBeltKnown => isLastEntered(FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE);

    public override void start()
    {
        base.start();
        logicCamBreath = add(new LogicMapCavernCamBreath());
        logicCamBreath.setForNormal();
        mcTrailRef = get("trailMc");
        (firstRoomMcRef, DemiWheelTurnRef) = (get("firstRoomMc"), get("anim_DemiWheelTurn"));
        for (var child = mcTrailRef.firstChild; child != null; child = child.nextSibling) child.visible = false;
        get("collisionMc").visible = firstRoomMcRef.visible = false;
        nodeSecured = createTrailOfNodeWithPrefix("nodeSecured");
        nodeSecured.getFirst()!.show(false);
        buildAnimations();
        // startGamePlay in logicTrashGameplay releases this hold under the same key, the map
        // itself. When the belt is skipped that call does not come, and the hold stays on into the
        // flight.
        hold(this);
        showHero(false);
        camera.follow.offsetY = ABOVE_HERO;
        (camera.follow.minX, camera.follow.maxX, camera.follow.minY, camera.follow.maxY) = (-2200, 5850, -3000, 10500);
    }

    void buildAnimations()
    {
        buildBack(ModelFlashAnimationEnum.FX_MAP_INDUSTRY_PART2_BACK);
        buildDeco(null);
        logicDeco.createAllSaw(get("pistonGroup1Mc"));
        logicDeco.createAllSaw(get("animPlantMc"));
        logicTrashGameplay = add(new LogicMapIndustry_Part2_TrashGameplay(this));
        logicHelico = add(new LogicMapIndustry_Part2_Helico(this) { enabled = false });
        logicPlants = add(new LogicMapIndustry_Part2_Plants(this));
        logicIntro = add(new LogicMapIndustry_Part2_Intro(this));
    }

    public void loadIntenseMusic() => logicMusicPanic ??= LogicMap_Music.create(FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE);

    /// <summary>
    /// The "or" belongs to the pattern, not to the condition: the base must be loaded, and the song
    /// must be either absent or loaded. It is absent when the belt is done, as the intro then does
    /// not call loadIntenseMusic.
    /// </summary>
    public override bool isAllAssetsLoaded() => base.isAllAssetsLoaded() && logicMusicPanic is null or { isAssetLoaded: true };

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        logicIntro.checkToStartAnim();
    }

    public void addJumpToList(MetaMapNode node1, MetaMapNode node2) => allJumps.push(addJumpsOneWay(node1, node2));

    /// <summary>Nobody may jump to heaps that are gone.</summary>
    public void removeJumps()
    {
        foreach (var jump in allJumps) logicEnterNodes.removeLogicEnternode(jump);
        allJumps.clear();
    }

    void updateHeroFollowNode()
    {
        // Heaps move while a jump waits to be used, so its landing is set anew at each update,
        // reckoned from the current node. Without one the landings stay where they were.
        if (logicNavigateInMap.currentNode is not { } node) return;
        foreach (var jump in allJumps) jump.setPosOfJumpLand(node);
    }

    public void fadeMusicBackAfterTrashGameplay()
    {
        logicMusicAmbience.fadeIn();
        logicMusicAmbience.fadeVolumeForCutscene();
    }

    /// <summary>The belt is behind them: whoever quits now does not see it again.</summary>
    public void finish1stGamePlay()
    {
        // Reached from the rescue after a win, and from the intro when the belt was done before;
        // the second way skips the save. On that way the intro's refresh has already called
        // destroyAll on the heaps, so destroyAll has to bear a second call.
        if (!isBeltDone)
        {
            story.completeUpToSongAndIncluding(FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE, true);
            SaveGameManager.instance.Save();
        }
        logicMusicAmbience.fadeIn();
        logicMusicAmbience.fadeVolumeBackToNormal();
        logicHelico.enabled = true;
        logicHelico.startFromAfterGamePlay();
        logicTrashGameplay.logicTrashGroup.destroyAll();
        checkVisibleCounter = LOOKS_EVERY;
        get("anim_TuyauShake_Right").visible = false;
    }

    protected override void onBigBeat()
    {
        base.onBigBeat();
        logicPlants.logicPlants.onBeat();
        shakeAllPartOf(firstRoomMcRef);
        shakeAllPartOf(DemiWheelTurnRef);
    }

    void shakeAllPartOf(MovieClip clip)
    {
        if (!clip.visible) return;
        for (var child = clip.firstChild; child != null; child = child.nextSibling)
            if (isSeen(clip, child, SHAKEN))
                EffectShakeUI.addToActor(actor!, child, SHAKE, SHAKE);
    }

    /// <summary>
    /// Adds the child's place to that of its clip, which holds as long as the clip is neither
    /// scaled nor turned. It tests a point, not an extent, hence the margin. With the right edge at
    /// 1000 and around at 500, a clip at 200 and a child at 1250 give 1450, seen; a child at 1300
    /// gives 1500, not seen.
    /// </summary>
    static bool isSeen(MovieClip clip, DisplayObject child, float around)
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        float x = clip.x + child.x, y = clip.y + child.y;
        return x > view.left - around && x < view.right + around && y > view.top - around && y < view.bottom + around;
    }

    public override void update()
    {
        base.update();
        updateHeroFollowNode();
        if (checkVisibleCounter <= 0) return;
        checkVisibleCounter -= EngineTime.STEP;
        if (checkVisibleCounter > 0) return;
        checkVisibleCounter = LOOKS_EVERY;
        for (var child = firstRoomMcRef.firstChild; child != null; child = child.nextSibling) child.visible = isSeen(firstRoomMcRef, child, SEEN);
    }

    public void gotoPart3()
    {
        // The flag lets one departure through, however often the exit is reported, and CanPause is
        // false from here on.
        if (inTransition) return;
        inTransition = true;
        CallbackWaitEffect.addWaitCallFctToActor(actor!, LoadIndustryPart3, LEAVES_AFTER);
    }

    void LoadIndustryPart3()
    {
        logicHelico.enabled = false;
        leaveFor(ModelMapEnum.MAP_INDUSTRY_PART3, FAKE_SONG_INDUSTRY_GAMEPLAY_HELICO);
    }

    /// <summary>Also while somebody flies.</summary>
    public override bool CanPause() => !inTransition && (base.CanPause() || logicHelico.helico is { enabled: true, helicoControl.enabled: true });

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Blades and alarm are loops, and a map left midway would leave them sounding.
        logicTrashGameplay.stopBlades();
        logicIntro.stopAlarm();
        logicHelico.destroy();
    }
}
