/*
 * Plays the hall's scenes. On a first visit the friend falls through the pipes; after it, or at
 * once on later visits, flowers drop on the beat. Each level newly won turns off its tap, and at a
 * set frame of that clip the water goes down one step. When the third step is reached the tap is
 * not given back but passed to the helico scene, which lets go of it at its end. refresh() puts
 * earlier wins in place without playing them, so checkNewlyComplete() must come after it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The friend falls through every pipe there is, and out of the picture. Later only flowers do.</summary>
public class LogicMapIndustry_Part1_Intro : ActorComponent
{
    static readonly Cues<LogicMapIndustry_Part1_Intro> FALL = new(MAP_INDUSTRY_PART1, "anim_FriendIntro")
    {
        { 85, scene => LogicMapIndustry.playOnce(scene.topPipe) },
        { 160, SFX_YUB_INDUSTRY_ZOLEM_FRIEND_FALL_ON_METAL },
        { 250, SFX_YUB_INDUSTRY_PIPE_CLANK },
        { 250, scene => LogicMapIndustry.playOnce(scene.rightPipe) },
        { 435, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 455, SFX_YUB_PLAYER_BOUNCES_BIG },
        { 480, SFX_YUB_PLAYER_BOUNCE },
    };

    /// <summary>
    /// WAITS comes before the fall; the two AFTER values count from the beat to the shake of each
    /// pipe, and DROPS is handed to the flowers as their wait.
    /// </summary>
    const int WAITS = 100, DROPS = 63, TOP_AFTER = 50, RIGHT_AFTER = 120;

    readonly LogicMapIndustry_Part1 map;
    readonly MapClip fall;
    readonly LogicGotoFrame topPipe, rightPipe;
    /// <summary>
    /// Read once, so that a later try at a level can't split refresh() from CheckPlayIntro().
    /// </summary>
    readonly bool isNew = LogicMapIndustry_Part1.isFirstVisit;
    public readonly LogicIndustryEntryPlantGroup logicPlantGroup;

    public LogicMapIndustry_Part1_Intro(LogicMapIndustry_Part1 map)
    {
        (this.map, fall) = (map, new(map, FALL, this));
        (topPipe, rightPipe) = (map.drive("anim_TuyauShake_Top"), map.drive("anim_TuyauShake_Right"));
        logicPlantGroup = map.add(
            new LogicIndustryEntryPlantGroup(map.get("anim_PlantConvoyerMc")) { modelAnim = FX_INDUSTRY_ENTRY_PLANT3, wait = DROPS, enabled = false });
    }

    public override void refresh()
    {
        base.refresh();
        if (!isNew)
        {
            fall.finish(false);
            startPlants();
            return;
        }
        map.showHero(false);
        fall.playTo(1, () => { });
    }

    /// <summary>Called when the map has opened.</summary>
    public void CheckPlayIntro()
    {
        if (!isNew) return;
        map.logicMusicIndustry.fadeVolumeForCutscene();
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () => fall.play(onFallen), WAITS);
    }

    void onFallen()
    {
        map.logicMusicIndustry.fadeVolumeBackToNormal();
        map.showHero();
        fall.finish(false);
        fall.giveBack();
        startPlants();
    }

    void startPlants()
    {
        LogicMapIndustry.playOnce(topPipe);
        logicPlantGroup.enabled = true;
    }

    public void onBeat()
    {
        logicPlantGroup.onBeat();
        // The group hears each beat, but the pipes shake only once flowers fall.
        if (!logicPlantGroup.enabled) return;
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () => LogicMapIndustry.playOnce(topPipe), TOP_AFTER);
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () => LogicMapIndustry.playOnce(rightPipe), RIGHT_AFTER);
    }
}

/// <summary>Three taps, three songs. With each the water sinks by a step; which tap it was does not matter.</summary>
public class LogicMapIndustry_Part1_WaterLevel : LogicCompleteNode
{
    const string WATER_CLIP = "anim_StatesWaterLevel";
    /// <summary>
    /// TURNED is the tap clip's frame at which the water begins to sink. SPRING is the position in
    /// nodePart1 and must match the map's own.
    /// </summary>
    const int TURNED = 100, SHAKE = 30, SPRING = 13;

    static readonly Cues<LogicMapIndustry_Part1_WaterLevel>
        RIGHT = tap("anim_TurnOffWater_Right"), CENTER = tap("anim_TurnOffWater_Center"), LEFT = tap("anim_TurnOffWater_Left");

    /// <summary>
    /// One clip holds all three steps, so the sounds fall within them: 138 between frames 1 and
    /// 211, 354 before 413, the others after it.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part1_WaterLevel> SINKS = new(MAP_INDUSTRY_PART1, WATER_CLIP)
    {
        { 138, SFX_YUB_INDUSTRY_WATER_DOWN },
        { 354, SFX_YUB_INDUSTRY_WATER_DOWN },
        { 557, SFX_YUB_INDUSTRY_WATER_DOWN },
        { 600, SFX_YUB_INDUSTRY_PART1_CONSTRUCTION },
        { 633, SFX_YUB_INDUSTRY_HAMMER_PRESS_DROP },
        { 666, SFX_YUB_INDUSTRY_HAMMER_PRESS_DROP },
        { 666, SFX_YUB_INDUSTRY_PART1_PATH_COMPLETE },
    };

    static Cues<LogicMapIndustry_Part1_WaterLevel> tap(string clip) => new(MAP_INDUSTRY_PART1, clip)
    {
        { 47, SFX_YUB_GENERIC_TRIANGLE_BREAK_SOMETHING },
        { 110, SFX_YUB_INDUSTRY_MACHINE_ACTIVATE },
    };

    readonly LogicMapIndustry_Part1 map;
    /// <summary>
    /// The number of entries is also the number of steps; frameLevelList needs one frame more, for
    /// no tap off.
    /// </summary>
    readonly (ModelStoryCheckpoint Level, MapClip Tap)[] taps;
    readonly LogicGotoFrame water;
    readonly DisplayObject surface;
    /// <summary>Where the water's clip stands, by the number of taps that are off.</summary>
    readonly int[] frameLevelList;
    public int waterLevel;

    public LogicMapIndustry_Part1_WaterLevel(LogicMapIndustry_Part1 map)
    {
        this.map = map;
        taps = [(INDUSTRY_PART1_1, new(map, RIGHT, this)), (INDUSTRY_PART1_2, new(map, CENTER, this)), (INDUSTRY_PART1_3, new(map, LEFT, this))];
        water = map.drive(WATER_CLIP);
        surface = water.visualMc!.getChildByName("WaterLevel")!;
        frameLevelList = [1, 211, 413, water.visualMc.totalFrames];
        // The water is moved by its frame and not played as a MapClip, so its sounds have to be
        // hooked to the clip here.
        SINKS.watchClip(water.visualMc, map.actor!, this);
    }

    public override void refresh()
    {
        base.refresh();
        // Without this a second refresh would count the same taps again.
        waterLevel = 0;
        foreach (var (level, tap) in taps)
            if (LogicMapIndustry_Part1.levelOf(level).isCompletedButNotNew())
            {
                tap.finish(true);
                waterLevel++;
            }
            else
            {
                tap.wait(true);
                // it pours
                FlashAnimationView.recurPlay(tap.clip);
                tap.clip.stop();
            }
        // Jumps there without sinking: two taps turned off earlier give 413. A level won just now
        // isn't counted yet.
        water.quickGoto(frameLevelList[waterLevel]);
        openWay();
    }

    /// <summary>It is no part of the map's picture: the water hides it, and where the taps pour into.</summary>
    public void moveBehindWater(DisplayObjectContainer back)
    {
        // Each one goes to index 0 and pushes the earlier ones up, so the water's clip, added
        // last, lies lowest.
        foreach (var (_, tap) in taps) back.addChildAt(tap.clip, 0);
        back.addChildAt(water.visualMc!, 0);
    }

    void openWay()
    {
        var spring = map.nodePart1.getAt(SPRING)!;
        var isOpen = waterLevel >= taps.Length;
        map.metaMapGraph.getLink(spring, map.nodePart2.getFirst()!)!.isEnabled = isOpen;
        spring.show(isOpen);
    }

    public override void checkNewlyComplete()
    {
        foreach (var (level, tap) in taps)
            if (LogicMapIndustry_Part1.levelOf(level).isNewlyCompleted())
                turnOff(tap);
    }

    void turnOff(MapClip tap)
    {
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        map.logicMusicIndustry.fadeVolumeForCutscene();
        tap.play(() => { });
        // sink() comes at frame 100, partway through; it then lets the clip run to its end.
        tap.playTo(TURNED, () => sink(tap));
    }

    void sink(MapClip tap)
    {
        map.shakeCam(SHAKE);
        waterLevel++;
        tap.playTo(tap.clip.totalFrames, () => { });
        // After the count has gone up: the second tap makes it 2 and sends the clip from 211
        // towards 413. The minimum keeps the index within the four frames.
        water.frame = frameLevelList[Math.Min(waterLevel, taps.Length)];
        openWay();
        if (waterLevel >= taps.Length)
        {
            // whoever waits on the island has the hero from here on
            water.callbackOnReach = new Callback(() => map.helicoState.SetLand(tap));
            return;
        }
        water.callbackOnReach = new Callback(() => map.logicMusicIndustry.fadeVolumeBackToNormal());
        // Given back at once, while the music waits until the water has come to rest.
        tap.giveBack();
    }

    public override void update()
    {
        base.update();
        // Taken from the clip at each update, so the drawn water follows both a slow sinking and a
        // jump in refresh().
        map.fxWater.py = water.visualMc!.y + surface.y;
    }
}

/// <summary>Without wind it is of no use, and turns its wheel with a finger. When the water is gone it learns to fly.</summary>
public class LogicMapIndustry_Part1_HelicoState : ActorComponent
{
    static readonly Cues<LogicMapIndustry_Part1_HelicoState> LAND = new(FX_HELICO_HAPPY_LAND, scene => scene.AfterLand())
    {
        { 348, SFX_YUB_INDUSTRY_HELICOPTER_PANIC },
        { 472, SFX_YUB_PLAYER_BOUNCE },
        { 525, SFX_YUB_INDUSTRY_HELICO_TAP },
        { 590, SFX_YUB_INDUSTRY_HELICO_TAP_LAND },
        { 638, SFX_YUB_INDUSTRY_HELICOPTER_OKAY },
    };

    /// <summary>Its finger is down there, and it looks up.</summary>
    const int FIRST_REST = 59, SECOND_REST = 119;

    readonly LogicMapIndustry_Part1 map;
    public readonly GameEffect helicoVisual;
    LogicCamFollowMovieClip? logicCam;
    MapClip? tap;

    FlashAnimationView view => helicoVisual.renderComponent!.animView;

    public LogicMapIndustry_Part1_HelicoState(LogicMapIndustry_Part1 map, MovieClip parent)
    {
        this.map = map;
        helicoVisual = GameEffect.createFx(parent, FX_HELICO_SAD_IDLE, 0, 0);
        view.isLooping = true;
    }

    /// <param name="tap">Whatever has held the hero until now.</param>
    public void SetLand(MapClip tap)
    {
        this.tap = tap;
        map.logicMusicIndustry.fadeVolumeForCutscene();
        // Waits for the next rest, so that the change to the landing doesn't cut a movement: from
        // frame 40 it is 59, from 59 or 80 it is 119.
        view.addCallbackOnFrame(new Callback(onIdleWait), view.getCurrentFrame() < FIRST_REST ? FIRST_REST : SECOND_REST);
    }

    void onIdleWait()
    {
        // those who climb the mountain are in the picture
        map.showHero(false);
        LAND.play(view, this);
        // Looked up only after LAND.play(), because the child belongs to the new animation.
        // Without it the scene plays with the camera as it was.
        if (view.anim?.getChildByName("camFollowMc") is not MovieClip place) return;
        logicCam = map.actor!.addComponent(new LogicCamFollowMovieClip(place));
        map.lookWith(logicCam);
    }

    void AfterLand()
    {
        view.setAnim(FX_HELICO_HAPPY_IDLE);
        view.isLooping = true;
        map.showHero();
        // Only if the view is still its own; another that has taken over is left alone.
        if (map.isLookingWith(logicCam)) map.lookWith(null);
        tap?.giveBack();
        map.logicMusicIndustry.fadeVolumeBackToNormal();
    }

    public override void destroy()
    {
        // The wheel's spin and the map's destroy() can both end up here.
        if (destroyed) return;
        base.destroy();
        helicoVisual.destroy();
    }
}

/// <summary>A button that stays hidden.</summary>
public class LogicMapIndustry_Part1_HelicoControl : ActorComponent
{
    public readonly LogicGotoFrame logicFrame_HelicoBtn;

    public LogicMapIndustry_Part1_HelicoControl(LogicMapIndustry_Part1 map)
    {
        logicFrame_HelicoBtn = map.drive("btnHelico");
        // Nothing in this class shows it again.
        logicFrame_HelicoBtn.hideAtStart();
    }
}
