/*
 * Drives the opening fall, the helicopter flight and the plants of the second industry map. The
 * intro prepares itself in refresh, then checkToStartAnim picks one of three openings once the map
 * is open; two of them end in giveControlToPlayer, which starts the belt game. The flight begins
 * after the belt, builds its helicopter and then answers to the collision areas it touches, until
 * the exit makes it leave for the next map. The plants run beside this and set off a stamp by
 * callbacks on their frames.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>They land among waste paper, look round, and see the saws at the end of the belt.</summary>
public class LogicMapIndustry_Part2_Intro : ActorComponent
{
    /// <summary>
    /// Keys are frames of the clip, and a frame may have several entries, as 180 and 307 do.
    /// Whoever changes what happens at 180, 206 or 307 has to look at checkToStartAnim too, which
    /// does part of it by hand when the fall is skipped.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part2_Intro> FALL = new(MAP_INDUSTRY_PART2, "animIntro")
    {
        { 47, SFX_YUB_GENERIC_PLAYER_FLYING },
        { 94, SFX_YUB_INDUSTRY_PLAYER_HIT_METAL },
        { 144, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 159, SFX_YUB_INDUSTRY_LATCH_OPEN },
        { 180, SFX_YUB_PLAYER_BOUNCES_BIG },
        { 180, scene => scene.map.logicTrashGameplay.playBlades() },
        { 198, SFX_YUB_PLAYER_BOUNCE },
        { 206, scene => scene.map.showHero() },
        { 307, scene => scene.map.logicCamBreath.setForIntenseMoment() },
        { 307, scene => scene.playAlarm() },
        { [316, 326, 336, 346], scene => scene.map.shakeCam(15) },
        { 500, scene => scene.stopAlarm() },
    };

    const int FADE = 120;
    const float ABOVE_HERO = -200;

    readonly LogicMapIndustry_Part2 map;
    readonly MapClip fall;
    /// <summary>
    /// Read once, while the intro is built, because finish1stGamePlay changes isBeltDone during the
    /// visit, and refresh and checkToStartAnim have to agree.
    /// </summary>
    readonly bool canStartIntro = !LogicMapIndustry_Part2.isBeltDone, hasFallen = LogicMapIndustry_Part2.isBeltKnown;
    JukeboxSfxComponent? sfxAlarm;

    public LogicMapIndustry_Part2_Intro(LogicMapIndustry_Part2 map) => (this.map, fall) = (map, new(map, FALL, this));

    public override void refresh()
    {
        base.refresh();
        if (!canStartIntro)
        {
            // nobody runs here any more
            map.logicTrashGameplay.logicTrashGroup.destroyAll();
            map.metaMapGraph.startingNode = map.nodeSecured.getFirst();
            return;
        }
        map.loadIntenseMusic();
        // Brings the clip to frame 1 and no further; the fall itself waits for checkToStartAnim.
        fall.playTo(1, () => { });
    }

    /// <summary>Called when the map has opened.</summary>
    public void checkToStartAnim()
    {
        if (!canStartIntro)
        {
            fall.finish(false);
            map.finish1stGamePlay();
        }
        else if (hasFallen)
        {
            map.showHero();
            map.logicTrashGameplay.playBlades();
            map.logicCamBreath.setForIntenseMoment();
            giveControlToPlayer();
        }
        else fall.play(giveControlToPlayer);
    }

    void giveControlToPlayer()
    {
        LogicMap.goOnBefore(ModelStoryCheckpointEnum.FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE);
        map.camera.followHero();
        map.camera.follow.offsetY = ABOVE_HERO;
        fall.giveBack();
        fall.finish(false);
        map.logicTrashGameplay.startGamePlay();
    }

    void playAlarm() => sfxAlarm ??= JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_ALARM_BAD, true);

    public void stopAlarm()
    {
        sfxAlarm?.fadeToDestroy(FADE);
        // Forgetting the sound makes a second call harmless: the cue at frame 500 and the map's
        // destroy may both come here.
        sfxAlarm = null;
    }
}

/// <summary>A flight through the works. At each corner the view gets ready for what comes next.</summary>
public class LogicMapIndustry_Part2_Helico(LogicMapIndustry_Part2 logicMap) : ActorComponent
{
    const float SPEED = 1.5f, FROM_RESCUE_X = 160, FROM_RESCUE_Y = -85;
    const int COLLIDES_AFTER = 5;

    /// <summary>What the middle of the view may reach from there on.</summary>
    static readonly (string Place, float Zoom, float Ease, Action<FollowActorComponent> Limit)[] CORNERS =
    [
        ("checkPoint0", 0.6f, 0.01f, view => (view.minX, view.minY, view.maxY, view.hardLock) = (-1081.95f, -1221, -1125.7f, false)),
        ("checkPoint1", 0.6f, 0.001f, view => (view.minY, view.maxY, view.maxX) = (-1221, -1125.7f, 5088.65f)),
        ("checkPoint2", 0.6f, 0.001f, view => (view.minX, view.maxX, view.minY, view.maxY) = (4572.3f, 4953.6f, -988.7f, 717.2f)),
        ("checkPoint3", 1 / 1.4f, 0.001f,
            view => (view.minX, view.maxX, view.minY, view.maxY, view.offsetY) = (805.55f, 4672.3f, 540.2f, 717.2f, 100)),
    ];
    const string EXIT = "checkPoint4";

    public Helico? helico;

    FollowActorComponent follow => logicMap.camera.follow;

    public void startFromAfterGamePlay()
    {
        buildHelico();
        follow.offsetY = 0;
    }

    void buildHelico()
    {
        var place = logicMap.get("helicoEnd");
        helico = new Helico(logicMap.actorMapLogic);
        helico.setPos(place.x + FROM_RESCUE_X, place.y + FROM_RESCUE_Y);
        helico.refresh();
        helico.helicoTryToEnter.giveControlToHelicopter();
        helico.helicoControl.speed = SPEED;
        helico.helicoCollisionsPhysic.enabled = false;
        helico.helicoCollisionsPhysic.AddCollisions(logicMap.clip, HelicoDie, CheckPointReached);
        logicMap.get("collisionMc").visible = logicMap.firstRoomMcRef.visible = true;
        // Walls and check points are registered while collisions are off, so nothing is tested at
        // the place of appearance until this wait is over.
        CallbackWaitEffect.addWaitCallFctToActor(helico, () => helico.helicoCollisionsPhysic.enabled = true, COLLIDES_AFTER);
    }

    /// <summary>Nobody dies here; it only makes a hit of what would be a wall.</summary>
    static void HelicoDie() { }

    void CheckPointReached(HelicoCollision area)
    {
        if (area.mc.name == EXIT) leave();
        foreach (var corner in CORNERS)
        {
            if (corner.Place != area.mc.name) continue;
            logicMap.camera.zoomAt(corner.Zoom);
            logicMap.camera.zoomEase.ease = corner.Ease;
            // A row sets the limits it names, and the rest stand from the corner before:
            // checkPoint1 leaves minX at the -1081.95 of checkPoint0. At checkPoint2 the view
            // keeps between 4572.3 and 4953.6 across, a strip of 381.3, while it has 1705.9 to go
            // down.
            corner.Limit(follow);
        }
    }

    /// <summary>Down, and nobody has a say any more.</summary>
    void leave()
    {
        // With collisions off the exit is not reported again. Input has to stop without being
        // reset, or the push of (0, 1), straight down, would be wiped out before the map changes.
        helico!.helicoCollisionsPhysic.enabled = false;
        helico.helicoControl.isListeningToInput = helico.helicoControl.resetInputIfNotListen = false;
        helico.helicoControl.moveInput.setTo(0, 1);
        follow.hardLock = true;
        logicMap.gotoPart3();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // There is no helicopter if the map is left before the flight.
        helico?.destroy();
    }
}

/// <summary>Flowers go along a belt, and at its end a stamp waits.</summary>
public class LogicMapIndustry_Part2_Plants : ActorComponent
{
    const float AFTER_BEAT = 64.5f;
    const int PUNCH = 476;

    public readonly LogicIndustryEntryPlantGroup logicPlants;
    readonly LogicGotoFrame logicGotoPunch;

    public LogicMapIndustry_Part2_Plants(LogicMapIndustry_Part2 map)
    {
        // onCreatePlant reads the logicPlants field, which is set when add has returned, so the
        // group must not create a plant before that.
        logicPlants = map.add(new LogicIndustryEntryPlantGroup(map.get("animPlantMc"))
        {
            modelAnim = FX_PLANT_INDUSTRY_PART2_0, wait = AFTER_BEAT, everyStepOf = 2, onCreatePlant = new Callback(onCreatePlant),
        });
        logicGotoPunch = map.drive("animPlantMc>punchPlantMc");
    }

    /// <summary>
    /// The callback sits on the plant's own animation, so the stamp falls when that plant reaches
    /// frame 476, whenever it set out.
    /// </summary>
    void onCreatePlant() => logicPlants.lastPlant!.renderComponent!.animView.addCallbackOnFrame(new Callback(playPunch), PUNCH);
    void playPunch() => LogicMapIndustry.playOnce(logicGotoPunch);
}
