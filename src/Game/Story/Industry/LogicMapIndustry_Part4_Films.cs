/*
 * Holds the two films of this map, the arrival and the goodbye, each a chain of steps that hand
 * over by callbacks and waits. The arrival goes from the horn to the closing doors, up to the
 * harp, through thunder and a dark screen to the friends who land, and end gives the map to the
 * player. The goodbye takes the place of the first entry to the boss, and its cue near the end
 * brings the hero back. Both constructors also set the finished state when their film is not due.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>All clear, says the horn, and three doors slam. Far up somebody plays the harp. Then friends fall out of the sky.</summary>
public class LogicMapIndustry_Part4_Intro : ActorComponent
{
    const int DOOR_EVERY = 25, QUIET = 125, LOOK_UP_AFTER = 60, THUNDER = 380, THUNDER_LASTS = 240, FADE = 120, ALARM_IN = 120, ALARM_OUT = 15;
    const int TREMOR = 5, SLAM = 30;

    static readonly Cues<LogicMapIndustry_Part4_Intro> HORN = new(MAP_INDUSTRY_PART4, "anim_PlantUpTunnel")
    {
        { 82, SFX_YUB_INDUSTRY_PART1_CONSTRUCTION },
        { [102, 123, 136, 156], _ => JukeBox.playSound(SFX_YUB_INDUSTRY_PART3_VACUUM) },
    };

    /// <summary>
    /// The trembling swells from 5 to 10 at frame 150 and dies down to 0 at 325, before the thunder
    /// at 380.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part4_Intro> HARP = new(FX_INDUSTRY_PART4_BOSS)
    {
        { 11, SFX_YUB_GENERIC_ZOLEM_TOWER_FAST },
        { 60, scene => scene.tremble(5) },
        { 100, scene => scene.tremble(7) },
        { 150, scene => scene.tremble(10) },
        { 200, scene => scene.tremble(5) },
        { 250, scene => scene.tremble(2) },
        { 275, scene => scene.tremble(1) },
        { 325, scene => scene.tremble(0) },
    };

    /// <summary>
    /// The music is lowered at 120 and stays so until end restores it.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part4_Intro> HEAP = new(MAP_INDUSTRY_PART4, "anim_Group_Arrive")
    {
        { 120, scene => scene.logicMap.logicMusic.fadeVolumeForCutscene() },
        { 187, SFX_YUB_INDUSTRY_PART3_FRIEND_EARS_FALL },
        { 345, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 405, SFX_YUB_PLAYER_BOUNCES_BIG },
    };

    readonly LogicMapIndustry_Part4 logicMap;
    readonly MapClip horn, heap;
    GameEffect? fxBossGuitar;
    LogicCamFollowMovieClip? viewOfHarp;
    LogicGotoFrame? logicGotoLastBoss;
    EffectShakeConstant? effectShake;
    FxThunderLoop? fxThunder;
    JukeboxSfxComponent? sfxAlarm;
    /// <summary>
    /// Set once in the constructor and cleared by begin, so the film starts at most once per map.
    /// </summary>
    bool isDue;

    public static bool hasToPlayIntro() => !LogicMapIndustry_Part4.isKnown;

    public LogicMapIndustry_Part4_Intro(LogicMapIndustry_Part4 map)
    {
        logicMap = map;
        (horn, heap) = (new(map, HORN, this), new(map, HEAP, this));
        isDue = hasToPlayIntro();
        if (!isDue)
        {
            horn.finish(true);
            heap.finish(false);
            // The music starts here if the goodbye is still to come. After a return from the boss,
            // with the developer switch off, this line leaves it silent.
            if (LogicMapIndustry_Part4_Goodbye.hasToPlayGoodbye()) map.logicMusic.fadeIn();
            return;
        }
        map.logicCamBreath.setForIntenseMoment();
        fxBossGuitar = GameEffect.createFx(map.get("bossGuitarContainerMc"), FX_INDUSTRY_PART4_BOSS, 0, 0);
        fxBossGuitar.renderComponent!.animView.gotoAndStop(1);
        map.showHero(false);
        // The doors have to stand open from the start, since closeDoors shuts them in front of the
        // player.
        for (var gate = 0; gate < LogicMapIndustry_Part4.LEVELS.Length; gate++) map.gateManager.InstantOpen(gate);
        horn.playTo(1, () => { });
        sfxAlarm = JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_ALARM_INTRUDER, true);
        // Leaves the constructor when no loop was made, so a step added below would depend on the
        // alarm.
        if (sfxAlarm == null) return;
        sfxAlarm.sfxView.volume = 0;
        sfxAlarm.fadeTo(1, ALARM_IN);
    }

    /// <summary>Called when the map has opened.</summary>
    public void begin()
    {
        if (!isDue) return;
        isDue = false;
        horn.play(closeDoors);
    }

    void after(int frames, Action deed) => CallbackWaitEffect.addWaitCallFctToActor(actor!, deed, frames);

    /// <summary>
    /// Replaces the running shake instead of adding to it. A force of 0 just removes it and leaves
    /// the field null.
    /// </summary>
    void tremble(int force)
    {
        effectShake?.destroyAndRemoveFromActor();
        effectShake = force == 0 ? null : EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, force, force);
    }

    /// <summary>
    /// Counted from the end of the horn film, the doors close at 25, 50 and 75 frames, with one
    /// sound at 25. At 125 the alarm fades and a last shake comes, and lookUp follows at 185.
    /// </summary>
    void closeDoors()
    {
        tremble(TREMOR);
        after(DOOR_EVERY, () => JukeBox.playSound(SFX_YUB_INDUSTRY_DOOR_CLOSE));
        for (var gate = 0; gate < LogicMapIndustry_Part4.LEVELS.Length; gate++)
        {
            // Each closure needs its own copy. The loop variable is shared, and by the time the
            // waits end it would be 3 for all of them.
            var door = gate;
            after(DOOR_EVERY * (gate + 1), () => logicMap.gateManager.Close(door));
        }
        after(QUIET, () =>
        {
            sfxAlarm?.fadeToDestroy(ALARM_OUT);
            sfxAlarm = null;
            logicMap.logicCamBreath.setForNormal();
            tremble(0);
            EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SLAM, SLAM);
            logicMap.logicMusic.fadeIn();
            after(LOOK_UP_AFTER, lookUp);
        });
    }

    /// <summary>
    /// Needs the harp effect made in the constructor, which endHarp later removes. The cues and the
    /// move to frame 380 are attached to that effect, and reaching 380 calls thunder.
    /// </summary>
    void lookUp()
    {
        var clip = fxBossGuitar!.renderComponent!.animView.anim!;
        viewOfHarp = actor!.addComponent(new LogicCamFollowMovieClip((MovieClip)clip.getChildByName("camFollowMc")!) { enabled = false });
        logicMap.lookWith(viewOfHarp);
        FlashAnimationView.recurPlay(clip);
        HARP.watchClip(clip, fxBossGuitar, this);
        logicGotoLastBoss = fxBossGuitar.addComponent(new LogicGotoFrame(THUNDER, clip) { callbackOnReach = new Callback(thunder) });
    }

    /// <summary>
    /// Holds the thunder for 240 frames, then sends the harp clip to its last frame while the
    /// screen fades to black in 120. arrive runs when it is dark.
    /// </summary>
    void thunder()
    {
        fxThunder = FxThunderLoop.createForTower();
        after(THUNDER_LASTS, () =>
        {
            logicGotoLastBoss!.setFrameToLast();
            EffectFlashColorFadeIn.create(0, FADE, new Callback(arrive));
        });
    }

    void arrive()
    {
        // The fade is not tied to this actor, so its callback can come after the map was left.
        if (destroyed) return;
        // The harp goes and the next clip takes over behind the black, which then fades out again.
        endHarp();
        EffectFlashColor.create(0, FADE);
        logicMap.logicCamBreath.startBreath();
        horn.giveBack();
        heap.wait(true);
        heap.playTo(heap.clip.totalFrames - 1, end);
    }

    /// <summary>
    /// Called by arrive and again by destroy. The emptied fields make the second call do nothing.
    /// </summary>
    void endHarp()
    {
        tremble(0);
        fxBossGuitar?.destroy();
        fxThunder?.destroy();
        fxBossGuitar = null;
        fxThunder = null;
    }

    /// <summary>
    /// Undoes what the film changed: the hero is visible again, the music regains its volume, and
    /// the two friends appear at their switches once the clip that showed them is finished.
    /// </summary>
    void end()
    {
        heap.giveBack();
        heap.finish(false);
        logicMap.showHero();
        logicMap.logicMusic.fadeVolumeBackToNormal();
        logicMap.friendSwitch.showFriend();
        logicMap.helicoSwitch.showFriend();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        endHarp();
        sfxAlarm?.fadeToDestroy(ALARM_OUT);
    }
}

/// <summary>Only a card fits through the slot. Whoever wants to go in says goodbye first.</summary>
public class LogicMapIndustry_Part4_Goodbye : ActorComponent
{
    /// <summary>
    /// RETURN is a node of the trail, BACK_AFTER a wait in frames.
    /// </summary>
    const int MUSIC_OUT = 600, BACK_AFTER = 60, RETURN = 8;
    const float SLOWLY = 5;

    /// <summary>
    /// Frame 162 is listed twice to play two sounds at once. The return is a cue at 2330 and does
    /// not wait for the end of the clip.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part4_Goodbye> GOODBYE = new(MAP_INDUSTRY_PART4, "anim_GoodBye")
    {
        { 2, SFX_YUB_INDUSTRY_PART4_SELECT_FINAL_BOSS },
        { 142, SFX_YUB_INDUSTRY_PART4_SELECT_FINAL_BOSS_2 },
        { 162, SFX_YUB_INDUSTRY_BIG_HUG3 },
        { 162, SFX_YUB_INDUSTRY_HELICOPTER_PANIC },
        { 550, scene => scene.startMusic() },
        { 1335, SFX_YUB_INDUSTRY_PART4_SPLASH_LAUGH },
        { 1866, SFX_YUB_INDUSTRY_PART4_HIGH_FIVE },
        { 2170, scene => scene.logicMusic?.fadeToDestroy(MUSIC_OUT) },
        { 2330, scene => scene.comeBack() },
    };

    readonly LogicMapIndustry_Part4 logicMap;
    readonly MapClip goodbye;
    /// <summary>
    /// Null until playAnim creates it.
    /// </summary>
    public LogicMap_Music? logicMusic;

    /// <summary>
    /// Asks the story each time, so the answer turns false once the boss was the last song entered,
    /// unless the developer switch is on.
    /// </summary>
    public static bool hasToPlayGoodbye() => LogicMapIndustry_Part4.DEBUG_AlwaysPlayGoodbye || !LogicMapIndustry_Part4.isLastEntered(TOWER_BOSS_1);

    public LogicMapIndustry_Part4_Goodbye(LogicMapIndustry_Part4 map)
    {
        logicMap = map;
        goodbye = new(map, GOODBYE, this);
        var boss = map.logicEnterLastBoss;
        // With a callback set, choosing the boss plays the film; with null the level opens in the
        // normal way.
        boss.specialEnterLevel = hasToPlayGoodbye() ? new Callback(playAnim) : null;
        // they wait at the slot for whoever comes back
        if (!hasToPlayGoodbye()) goodbye.finish(true);
    }

    public void playAnim()
    {
        // Cleared first, so that the next choice of this node enters the boss and does not repeat
        // the film.
        logicMap.logicEnterLastBoss.specialEnterLevel = null;
        logicMap.callFriendsAway();
        // silence, until the letter turns round
        logicMap.logicMusic.fadeToDestroy();
        // Created now but left silent; the cue at 550 starts it.
        logicMusic = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_FRIEND_GOODBYE);
        goodbye.wait(true);
        // The end callback is empty because comeBack has its own cue.
        goodbye.playTo(goodbye.clip.totalFrames - 1, () => { });
    }

    void startMusic()
    {
        logicMusic!.playIfStopped();
        logicMap.logicCamBreath.startFriendGoodbye();
    }

    void comeBack()
    {
        LogicMap_Music.fadeMusicInstanceToDestroy();
        // Waits 60 frames, then sets the map up while the hero is still hidden.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () =>
        {
            goodbye.giveBack();
            // in its last picture the friends are alone
            goodbye.finish(true);
            logicMap.release(logicMap.logicEnterLastBoss);
            // The hero is put on node 8 and then sent to the last node, so the player sees a slow
            // walk to the slot. Selecting before placing would lose that walk.
            logicMap.logicNavigateInMap.quickPlaceHeroOnNode(logicMap.node.getAt(RETURN)!);
            logicMap.logicNavigateInMap.selectNode(logicMap.node.getLast()!);
            // Stays at 5 afterwards, as nothing here sets the old speed again.
            logicMap.actorMapLogic.controlFromMap.speedNormal = SLOWLY;
            logicMap.showHero();
        }, BACK_AFTER);
    }
}
