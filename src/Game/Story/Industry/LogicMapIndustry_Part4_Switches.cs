/*
 * Plays what follows when a level of this map has just been won. A switch lets its wall break and
 * its friend's scene run, then calls OpenGate on the trail. That fades to black, lets the switch
 * clean up, shows the door, and either returns to the hero or unfolds the stairs and opens the
 * link. The same index, 0 to 2, names the level, the switch and the door with its lamps. The map
 * is held from OpenGate until giveBack, so a new way out of the sequence has to end there too. For
 * levels won earlier, the constructors set the final state at once.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Three doors with two lamps each. One opens for each switch, whatever the order.</summary>
public class LogicMapIndustry_Part4_GateManager : ActorComponent
{
    /// <summary>
    /// A door runs from frame 1 to 74 to open and from 74 to 146 to shut. A lamp runs from 11 to 22
    /// to light up and from 30 to 40 to go dark; the frames between those two stretches are jumped
    /// over.
    /// </summary>
    const int CLOSED = 1, OPEN = 74, SHUT = 146, LIT = 11, LIT_ALL = 22, DARK = 30, DARK_ALL = 40, GATES = 3;

    public readonly LogicGotoFrame[] Gates, LeftLight, RightLight;

    public LogicMapIndustry_Part4_GateManager(LogicMap map)
    {
        // The clips count from 1 and the arrays from 0: gate 0 drives anim_Gate1,
        // anim_Gate1_LightL and anim_Gate1_LightR. The drivers belong to the map's actor, not to
        // this component's own.
        LogicGotoFrame[] drive(string part) =>
            [.. Enumerable.Range(1, GATES).Select(i => map.actor!.addComponent(new LogicGotoFrame(CLOSED, map.get($"anim_Gate{i}{part}"))))];
        (Gates, LeftLight, RightLight) = (drive(""), drive("_LightL"), drive("_LightR"));
    }

    /// <summary>
    /// For a door won earlier: no sound and no movement. It lands on the frames where Open ends, 74
    /// and 22, so the two must stay in step.
    /// </summary>
    public void InstantOpen(int gate)
    {
        Gates[gate].quickGoto(OPEN);
        LeftLight[gate].quickGoto(LIT_ALL);
        RightLight[gate].quickGoto(LIT_ALL);
    }

    public void Open(int gate)
    {
        JukeBox.playSound(SFX_YUB_TOWER_DOOR_OPEN);
        run(gate, (CLOSED, OPEN), (LIT, LIT_ALL));
    }

    public void Close(int gate) => run(gate, (OPEN, SHUT), (DARK, DARK_ALL));

    /// <summary>
    /// Moves the door and both lamps together. Each driver first jumps to From, whatever it showed
    /// before, and then gets To as its goal. Open(0) takes the door from 1 to 74 and the lamps from
    /// 11 to 22.
    /// </summary>
    void run(int gate, (int From, int To) door, (int From, int To) light)
    {
        foreach (var (driver, way) in new[] { (Gates[gate], door), (LeftLight[gate], light), (RightLight[gate], light) })
        {
            driver.quickGoto(way.From);
            driver.frame = way.To;
        }
    }
}

/// <summary>
/// A friend at its switch. The corner that was won breaks a wall for it, then it opens its door in its own way. Which level it waits for is a row below.
/// </summary>
public abstract class LogicMapIndustry_Part4_Switch : LogicCompleteNode
{
    const int NOBODY = 1, WAITS = 2;

    protected readonly LogicMapIndustry_Part4 logicMap;
    protected readonly MapClip wall, scene;
    readonly ModelStoryCheckpoint level;
    readonly int gate;

    MetaSongProgress progress => LogicMapIndustry_Part4.levelOf(level);
    /// <summary>
    /// The base constructor reads this, before the body of a derived constructor could run, so an
    /// override must not depend on anything set there.
    /// </summary>
    protected virtual bool isSeenBefore => true;

    protected LogicMapIndustry_Part4_Switch(LogicMapIndustry_Part4 map, int gate, ICues breakWall, ICues useSwitch)
    {
        (logicMap, this.gate, level) = (map, gate, LogicMapIndustry_Part4.LEVELS[gate]);
        (wall, scene) = (new(map, breakWall, this), new(map, useSwitch, this));
        wall.stand(1);
        scene.stand(NOBODY);
        // A level won just now does not pass this test. Its wall stays whole and its door shut, so
        // that checkNewlyComplete can still play the breaking and the opening.
        if (progress.isCompletedButNotNew())
        {
            wall.finish(true);
            scene.finish(true);
            map.gateManager.InstantOpen(gate);
        }
        else if (isSeenBefore && LogicMapIndustry_Part4.isKnown) showFriend();
    }

    public void showFriend() => scene.stand(WAITS);

    /// <summary>A door that it has opened stays open.</summary>
    public void hideFriend()
    {
        // Unlike the test in the constructor, this one also counts a level won just now. Its scene
        // then keeps its frame, and only the friend in it vanishes.
        if (!progress.isCompleted())
        {
            scene.stand(NOBODY);
            return;
        }
        scene.clip.ConstructFrame();
        if (scene.clip.getChildByName("friendMc") is { } friend) friend.visible = false;
    }

    /// <summary>
    /// Starts a chain in which each step is the end callback of the one before: wall, useSwitch,
    /// openGate, leaveRoom. An override of useSwitch must therefore reach openGate in the end, or
    /// the door stays shut.
    /// </summary>
    public override void checkNewlyComplete()
    {
        if (!progress.isNewlyCompleted()) return;
        logicMap.logicMusic.fadeVolumeForCutscene();
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        wall.play(useSwitch);
    }

    protected virtual void useSwitch() => scene.play(openGate);

    /// <summary>
    /// leaveRoom is handed on, not called, so the clips stay as they are until the trail has faded
    /// to black.
    /// </summary>
    protected void openGate() => logicMap.trailToFinalBoss.OpenGate(gate, leaveRoom);

    /// <summary>Called while the picture is black.</summary>
    protected virtual void leaveRoom()
    {
        wall.giveBack();
        scene.giveBack();
    }
}

/// <summary>The boat opens its gate by showing off.</summary>
public class LogicMapIndustry_Part4_BoatSwitch(LogicMapIndustry_Part4 map) : LogicMapIndustry_Part4_Switch(map, 0, WALL, SWITCH)
{
    const float BESIDE = 60;

    static readonly Cues<LogicMapIndustry_Part4_BoatSwitch> WALL = new(MAP_INDUSTRY_PART4, "anim_BreakWall_Boat")
    {
        { 208, SFX_YUB_GENERIC_TRIANGLE_BREAK_SOMETHING },
    };

    static readonly Cues<LogicMapIndustry_Part4_BoatSwitch> SWITCH = new(MAP_INDUSTRY_PART4, "anim_BoatSwitch")
    {
        { 110, scene => scene.bumpWater() },
        { 111, SFX_YUB_GENERIC_ZOLEM_FLIP_OUT },
        { 135, SFX_YUB_TOWER_HIT_SWITCH },
        { 135, SFX_INDUSTRY_HIT_SWITCH_HARD },
        { 180, SFX_YUB_INDUSTRY_PART3_EARS },
    };

    BoatPushedWaterWithMovieClip? logicBoat;

    MovieClip boatMc => (MovieClip)scene.clip.getChildByName("boatMc")!;
    // until the first level is won it is somewhere else
    protected override bool isSeenBefore => false;

    /// <summary>
    /// The component that joins boat and water lives as long as the scene. It is taken off before
    /// openGate, so it no longer works during the fade.
    /// </summary>
    protected override void useSwitch()
    {
        logicBoat = logicMap.actor!.addComponent(new BoatPushedWaterWithMovieClip(boatMc, logicMap.boatWater));
        scene.play(() =>
        {
            logicBoat.destroyAndRemoveFromActor();
            openGate();
        });
    }

    /// <summary>
    /// The boat's x counts from the scene clip, so the clip's x is added to get a place on the map.
    /// With the clip at 1000 and the boat at 200, the wave rises at 1000 + 200 + 60 = 1260.
    /// </summary>
    void bumpWater() => logicMap.boatWater.fakeWaveSmallUp(boatMc.x + scene.clip.x + BESIDE, 0.5f);
}

/// <summary>By falling. The players hang on it, and it is afraid of heights.</summary>
public class LogicMapIndustry_Part4_HelicoSwitch(LogicMapIndustry_Part4 map) : LogicMapIndustry_Part4_Switch(map, 1, WALL, SWITCH)
{
    static readonly Cues<LogicMapIndustry_Part4_HelicoSwitch> WALL = new(MAP_INDUSTRY_PART4, "anim_BreakWall_Helico")
    {
        { 77, SFX_YUB_GENERIC_TRIANGLE_BREAK_SOMETHING },
    };

    static readonly Cues<LogicMapIndustry_Part4_HelicoSwitch> SWITCH = new(MAP_INDUSTRY_PART4, "anim_HelicoSwitch")
    {
        { 171, SFX_INDUSTRY_PART4_HELICO_LIFT_OFF },
        { 265, SFX_YUB_INDUSTRY_PART2_HUG },
        { 265, SFX_YUB_INDUSTRY_BIG_HUG3 },
        { 370, SFX_YUB_INDUSTRY_FALL_ON_METAL },
        { 370, SFX_INDUSTRY_HIT_SWITCH_HARD },
        { 418, SFX_YUB_INDUSTRY_PART3_EARS },
        { 448, SFX_YUB_PLAYER_CURSING },
    };

    /// <summary>
    /// Stops one frame early: a scene of 500 frames plays to 499, and the last one is left to
    /// leaveRoom, under the black. The hero hidden here comes back there as well.
    /// </summary>
    protected override void useSwitch()
    {
        logicMap.showHero(false);
        scene.wait(true);
        scene.playTo(scene.clip.totalFrames - 1, openGate);
    }

    protected override void leaveRoom()
    {
        base.leaveRoom();
        // Follows the base call, which gives the clip back, and puts the scene on its end before
        // the picture returns.
        scene.finish(true);
        logicMap.showHero();
    }
}

/// <summary>By stamping its foot, and it is ashamed of the noise.</summary>
public class LogicMapIndustry_Part4_FriendSwitch(LogicMapIndustry_Part4 map) : LogicMapIndustry_Part4_Switch(map, 2, WALL, SWITCH)
{
    const float STAMP = 25;

    static readonly Cues<LogicMapIndustry_Part4_FriendSwitch> WALL = new(MAP_INDUSTRY_PART4, "anim_BreakWall_Friend")
    {
        { 77, SFX_YUB_GENERIC_TRIANGLE_BREAK_SOMETHING },
    };

    /// <summary>
    /// Four stamps, each a sound with its shake 17 to 22 frames later: 84 and 106, 139 and 157, 186
    /// and 203, 228 and 249. The two lists pair up by position, so moving a stamp means changing
    /// both.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part4_FriendSwitch> SWITCH = new(MAP_INDUSTRY_PART4, "anim_FriendSwitch")
    {
        { [84, 139, 186, 228], _ => JukeBox.playSound(SFX_YUB_INDUSTRY_PART4_FRIEND_PUNCH_GROUND) },
        { [106, 157, 203, 249], _ => EffectShake.addToActor(CameraFlash.mainCamera, 0, STAMP) },
        { 244, SFX_YUB_INDUSTRY_FALL_ON_METAL },
        { 271, SFX_YUB_TOWER_HIT_SWITCH },
        { 271, SFX_INDUSTRY_HIT_SWITCH_HARD },
        { 289, SFX_YUB_INDUSTRY_PART3_EARS },
    };
}

/// <summary>A door opens. When it was the last one, stairs fold out up to the boss.</summary>
public class LogicMapIndustry_Part4_TrailToFinalBoss : ActorComponent
{
    /// <summary>
    /// Frames counted from show, except for three: FADE and MUSIC_OUT are lengths, and TREMBLES
    /// counts from the start of the trembling. As 60 + 110 = 170, the jolt comes just when the
    /// sound stops. Change one of these and the others must follow. paced halves all but MUSIC_OUT.
    /// </summary>
    const int FADE = 60, TREMBLES_AFTER = 60, OPENS_AFTER = 120, TREMBLES = 110, QUIET_AFTER = 170, CHECK_AFTER = 270, MUSIC_OUT = 600;
    const int TREMOR = 5, JOLT = 25, QUAKE = 15;

    static readonly Cues<LogicMapIndustry_Part4_TrailToFinalBoss> STAIRS = new(MAP_INDUSTRY_PART4, "anim_TrailToFinalBoss")
    {
        { 2, SFX_YUB_BIG_TRIANGLE_APPEAR },
        { 2, SFX_YUB_INDUSTRY_CONVEYOR_GLITCH },
        { 93, SFX_YUB_INDUSTRY_MACHINE_ACTIVATE },
        { 186, scene => scene.calmDown() },
        { 187, SFX_YUB_INDUSTRY_PART4_SIGN_LAST_BOSS },
        { 194, SFX_YUB_CHALLENGE_GAMEOVER },
        { 214, SFX_YUB_INDUSTRY_PART3_EARS },
        { [300, 349, 401, 440], _ => JukeBox.playSound(SFX_YUB_INDUSTRY_PART4_FINALBOSS_PATH_CONSTRUCTION) },
        { 478, SFX_YUB_INDUSTRY_PART4_FINALBOSS_PATH_CONSTRUCTION_END },
    };

    readonly LogicMapIndustry_Part4 logicMap;
    readonly MapClip stairs;
    /// <summary>Whoever has seen a door open sees the others open in half the time.</summary>
    readonly bool isHurried = Array.Exists(LogicMapIndustry_Part4.LEVELS, level => LogicMapIndustry_Part4.levelOf(level).isCompletedButNotNew());
    public readonly MetaMapLink linkToActivate;
    EffectShakeConstant? effectShakeConstant;
    JukeboxSfxComponent? sfxEarthquakeLoop;

    static bool isAll(Predicate<MetaSongProgress> so) => Array.TrueForAll(LogicMapIndustry_Part4.LEVELS, level => so(LogicMapIndustry_Part4.levelOf(level)));

    public LogicMapIndustry_Part4_TrailToFinalBoss(LogicMapIndustry_Part4 map, MetaMapLink link)
    {
        (logicMap, linkToActivate) = (map, link);
        stairs = new(map, STAIRS, this);
        // When the last level was won just now, the link stays shut here, since the stairs have
        // yet to unfold; openPath enables it after that.
        linkToActivate.isEnabled = isAll(level => level.isCompletedButNotNew());
        if (!linkToActivate.isEnabled) return;
        stairs.finish(true);
        hideSpot();
    }

    // the view may go on to the stairs
    void hideSpot() => logicMap.get("camSpot3Mc").visible = false;

    /// <summary>
    /// Whole numbers only, so an odd count loses its half: 55 would become 27. The halves of 60,
    /// 110 and 170 are exact, so jolt and silence still meet, at 30 + 55 = 85.
    /// </summary>
    int paced(int frames) => isHurried ? frames / 2 : frames;
    void after(int frames, Action deed) => CallbackWaitEffect.addWaitCallFctToActor(actor!, deed, paced(frames));

    /// <param name="afterFadeIn">What is over gives back what it has while nobody sees it.</param>
    public void OpenGate(int gate, Action afterFadeIn)
    {
        logicMap.hold(this);
        EffectFlashColorFadeIn.create(0, paced(FADE), new Callback(() => show(gate, afterFadeIn)));
    }

    void show(int gate, Action afterFadeIn)
    {
        // The fade is not bound to this component and may end after the map has gone.
        if (destroyed) return;
        afterFadeIn();
        // Nothing happens on arrival at frame 1: checkPath decides later whether the stairs play
        // on.
        stairs.playTo(1, () => { });
        logicMap.logicMusic.fadeVolumeForCutscene();
        EffectFlashColor.create(0, paced(FADE));
        after(TREMBLES_AFTER, tremble);
        after(OPENS_AFTER, () => logicMap.gateManager.Open(gate));
        after(QUIET_AFTER, stopEarthquake);
        after(CHECK_AFTER, checkPath);
    }

    /// <summary>
    /// A steady tremor that gives way to one hard jolt. The sound is not ended here but by
    /// stopEarthquake, which show has set for the same moment.
    /// </summary>
    void tremble()
    {
        quake(TREMOR);
        after(TREMBLES, () =>
        {
            stopShake();
            EffectShake.addToActor(logicMap.actor!, JOLT, JOLT);
        });
    }

    /// <summary>
    /// Replaces the shake but lets a loop that is already sounding go on. When checkPath calls
    /// this, the loop has been stopped and set to null, so it starts anew, and the cue at frame 186
    /// ends both.
    /// </summary>
    void quake(int force)
    {
        stopShake();
        effectShakeConstant = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, force, force);
        sfxEarthquakeLoop ??= JukeBox.playSoundLoop(SFX_YUB_EARTHQUAKE_LOOP, true);
    }

    void stopShake()
    {
        effectShakeConstant?.destroyAndRemoveFromActor();
        effectShakeConstant = null;
    }

    void stopEarthquake()
    {
        sfxEarthquakeLoop?.destroyAndRemoveFromActor();
        sfxEarthquakeLoop = null;
    }

    void calmDown()
    {
        stopShake();
        stopEarthquake();
    }

    /// <summary>
    /// isCompleted counts the level won just now, so the third win leads to the stairs, in whatever
    /// order the three were won. The music then fades away for good; otherwise it gets its volume
    /// back and a second fade leads to the hero.
    /// </summary>
    void checkPath()
    {
        if (isAll(level => level.isCompleted()))
        {
            quake(QUAKE);
            logicMap.logicMusic.fadeToDestroy(MUSIC_OUT);
            stairs.play(openPath);
            return;
        }
        logicMap.logicMusic.fadeVolumeBackToNormal();
        // Clip, hold and camera change in the callback, when the fade is done, so the jump back to
        // the hero is not seen.
        EffectFlashColorFadeIn.create(0, paced(FADE), new Callback(() =>
        {
            if (destroyed) return;
            EffectFlashColor.create(0, paced(FADE));
            giveBack();
            stairs.wait(false);
            logicMap.camera.gotoHeroQuick();
            logicMap.logicCamStatic.quickChangeToNearSpot();
        }));
    }

    /// <summary>
    /// Brings about what the constructor sets at once on a later visit: the link enabled and the
    /// spot hidden. Whatever is added to one belongs in the other.
    /// </summary>
    void openPath()
    {
        linkToActivate.isEnabled = true;
        hideSpot();
        giveBack();
    }

    void giveBack()
    {
        stairs.giveBack();
        logicMap.release(this);
    }

    /// <summary>
    /// The constant shake sits on the camera's actor, not on this one, so it has to be stopped by
    /// hand, along with the loop.
    /// </summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        calmDown();
    }
}
