/*
 * Sets up the map, plays the climb that opens it and switches between its songs. start follows
 * what depends on what: music, debris, boss and node trails exist before the crown and the intro,
 * which use them. isStartingFromIntro splits the map in two: either the hero walks the node trail
 * to the button that starts the crown scene, or, after TOWER_BOSS_2 has been entered, begins on
 * nodeEnd with that scene over. The intro gets its clip ready in its constructor and plays it when
 * onEndTransition calls begin. The looping sounds are started from several places, but the map
 * alone keeps and fades them.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Above the clouds: a crown that falls on the wrong head, and whoever has waited for it. Once the press has grown, the map stays so.</summary>
public class LogicMapIndustry_Part5 : LogicMap
{
    const float SLOWLY = 3, LOOP = 0.1f;
    const int LOOP_FADE = 30;

    /// <summary>For developers.</summary>
    public static bool DEBUG_SKipIntro, DEBUG_SkipCrown, DEBUG_PlayFinal;

    public readonly uint BGColor = 0xFF0C0A12;
    public MetaMapNodeTrail node = null!, nodeEnd = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    public LogicMapIndustry_Part5_Intro logicIntro = null!;
    public LogicMapIndustry_Part5_Crown logicCrown = null!;
    public LogicMapIndustry_Part5_MusicSelect logicMusic = null!;
    public LogicMapIndustry_Part5_ThrowDebris logicThrowDebris = null!;
    public LogicMapIndustry_Part5_ThrowDebrisCharging logicThrowDebrisCharging = null!;
    public LogicMapIndustry_Part5_ThrowCaterpillar logicThrowCaterPillar = null!;
    public LogicMapIndustry_Part5_FinalBossWobble logicWobble = null!;
    JukeboxSfxComponent? starDust, bossParticle, creatureSound;

    /// <summary>
    /// Entering the fight is enough, winning it is not needed: whoever lost TOWER_BOSS_2 and comes
    /// straight back gets false and finds the crown scene over. With the fight not won and another
    /// song entered last, it is true again.
    /// </summary>
    public static bool isStartingFromIntro() => !progressOf(TOWER_BOSS_2).isCompleted() && !story.lastEnteredSong.isEquals(TOWER_BOSS_2);

    public override void start()
    {
        base.start();
        logicCamBreath = actor!.addComponent(new LogicMapCavernCamBreath());
        // The breathing of the view rests until the crown scene sets it going.
        logicCamBreath.stopBreath();
        logicMusic = new LogicMapIndustry_Part5_MusicSelect(this);
        logicThrowDebris = add(new LogicMapIndustry_Part5_ThrowDebris(get("animCrown")));
        logicWobble = add(new LogicMapIndustry_Part5_FinalBossWobble(get("finalBossMc")));
        // This one and the next wait switched off until the crown scene enables them.
        logicThrowDebrisCharging = add(new LogicMapIndustry_Part5_ThrowDebrisCharging { enabled = false });
        logicThrowCaterPillar = add(new LogicMapIndustry_Part5_ThrowCaterpillar { enabled = false });
        actorMapLogic.controlFromMap.speedNormal = SLOWLY;
        // Has to precede the crown, which hides nodes and closes a link of these trails.
        buildGraph();
        logicCrown = add(new LogicMapIndustry_Part5_Crown(this));
        logicIntro = add(new LogicMapIndustry_Part5_Intro(this));
        _ = new LogicMapButton(this, node.getLast()!, get("crownBtn"), useButton);
        FxBackground.setBackGroundColor(BGColor);
        camera.follow.offsetY = 0;
    }

    void buildGraph()
    {
        node = createTrailOfNodeWithPrefix("node");
        node.getLast()!.show(false);
        nodeEnd = createTrailOfNodeWithPrefix("nodeEnd");
        showVisualOfNode(nodeEnd.nodes, false);
        injectSongInNode(nodeEnd.getLast()!, TOWER_BOSS_2, true).callbackOnEnter = new Callback(FadeAllLoopingSound);
        // The second node of nodeEnd is also where the crown scene leaves the hero, so coming back
        // from the fight and watching the scene end in the same place.
        metaMapGraph.startingNode = isStartingFromIntro() ? node.getFirst()! : nodeEnd.getAt(1)!;
        if (isStartingFromIntro()) return;
        // The crown scene starts these two by cue at frames 1817 and 2284; whoever comes after it
        // needs them at once.
        StartBossParticleSound();
        StartCreatureSound();
    }

    void useButton()
    {
        // Shows only the growing of the boss, with nothing to follow it.
        if (DEBUG_PlayFinal)
        {
            logicWobble.animStart(null);
            return;
        }
        logicCrown.startAnim();
        fadeOut(ref starDust);
    }

    public void StartStarDustSound() => starDust = startLoop(SFX_YUB_TOWER_STARDUST);
    public void StartBossParticleSound() => bossParticle = startLoop(SFX_YUB_TOWER_BOSS_PARTICLES);
    public void StartCreatureSound() => creatureSound = startLoop(SFX_YUB_TOWER_BOSS_CREATURES);

    /// <summary>
    /// Starts silent and rises to LOOP, 0.1, over 30. If there is no loop to be had the field stays
    /// null, which fadeOut accepts.
    /// </summary>
    static JukeboxSfxComponent? startLoop(ModelSound sound)
    {
        var loop = JukeBox.playSoundLoop(sound, true);
        if (loop == null) return null;
        loop.sfxView.volume = 0;
        loop.fadeTo(LOOP, LOOP_FADE);
        return loop;
    }

    /// <summary>
    /// Clears the caller's field as well, so a second call does nothing. That matters because the
    /// last node and destroy may both fade the same loops.
    /// </summary>
    static void fadeOut(ref JukeboxSfxComponent? loop)
    {
        loop?.fadeToDestroy(LOOP_FADE);
        loop = null;
    }

    public void FadeAllLoopingSound()
    {
        fadeOut(ref starDust);
        fadeOut(ref bossParticle);
        fadeOut(ref creatureSound);
    }

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        logicIntro.begin();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The map may be destroyed before start has made the music.
        logicMusic?.destroy();
        FadeAllLoopingSound();
    }
}

/// <summary>The view climbs the tower with whoever climbs it.</summary>
public class LogicMapIndustry_Part5_Intro : ActorComponent
{
    static readonly Cues<LogicMapIndustry_Part5_Intro> TOWER = new(MAP_INDUSTRY_PART5, "animTower")
    {
        { 60, SFX_YUB_TOWER_CAMERA_PAN_UP },
        { 365, scene => scene.logicMap.StartStarDustSound() },
        { 700, scene => scene.logicGotoTrail.setFrameToLast() },
    };

    readonly LogicMapIndustry_Part5 logicMap;
    readonly MapClip tower;
    public readonly LogicGotoFrame logicGotoTrail;
    bool isDue;

    public LogicMapIndustry_Part5_Intro(LogicMapIndustry_Part5 map)
    {
        logicMap = map;
        tower = new(map, TOWER, this);
        logicGotoTrail = map.actor!.addComponent(new LogicGotoFrame(1, (MovieClip)tower.clip.getChildByName("trailMc")!) { invisibleOnFirstFrame = true });
        var isBelow = LogicMapIndustry_Part5.isStartingFromIntro();
        // The climb is played only from below, and only if the arrival after TOWER_BOSS_1 has not
        // been seen yet.
        isDue = isBelow && !LogicMapIndustry_Part5.DEBUG_SKipIntro && !LogicMap.hasSeenArrivalAfter(TOWER_BOSS_1);
        if (isBelow) map.logicMusic.logicMusicAmbience.fadeIn();
        // Without the climb its results are set directly: tower at its end, trail drawn in full,
        // and the star dust that the cue at frame 365 would have started.
        if (!isDue)
        {
            tower.finish(true);
            logicGotoTrail.quickGoto(logicGotoTrail.visualMc!.totalFrames);
            if (isBelow) map.StartStarDustSound();
            return;
        }
        map.showHero(false);
        tower.playTo(1, () => { });
    }

    /// <summary>Called when the map has opened.</summary>
    public void begin()
    {
        // Clearing isDue makes a second call harmless. The hero, hidden by the constructor,
        // returns when the tower has played.
        if (!isDue) return;
        isDue = false;
        tower.play(() =>
        {
            tower.giveBack();
            logicMap.showHero();
        });
    }

    public void hideTrail()
    {
        // The driver has a say in the clip's visibility (invisibleOnFirstFrame), so it is switched
        // off before the clip is hidden.
        logicGotoTrail.enabled = false;
        logicGotoTrail.visualMc!.visible = false;
        tower.finish(false);
    }
}

/// <summary>The song up here, the feast's, and the next fight backwards.</summary>
public class LogicMapIndustry_Part5_MusicSelect
{
    public readonly LogicMap_Music logicMusicAmbience = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_PRE_PARADISE);
    public readonly LogicMap_Music logicMusicGlitched = LogicMap_Music.create(MUSIC_STORY_TOWER_BOSS_2_SLOW);
    public readonly LogicMap_HappyMusic happy;

    public LogicMapIndustry_Part5_MusicSelect(LogicMap map) => happy = new LogicMap_HappyMusic(map, () => map.get("animCrown")).load();

    /// <summary>
    /// onStart is left to the happy music to call, and the crown scene begins with it.
    /// </summary>
    public void setHappyMusic(Action onStart)
    {
        logicMusicAmbience.fadeToDestroy();
        happy.play(onStart);
    }

    /// <summary>
    /// Ends the feast's song before the other one starts, and returns the new one so that the
    /// caller can set its speed and position.
    /// </summary>
    public LogicMap_Music setGlitchedMusic()
    {
        happy.music.destroyAndRemoveFromActor();
        logicMusicGlitched.playIfStopped();
        return logicMusicGlitched;
    }

    public void destroy()
    {
        // All three are created along with the map, so all three are removed, whichever of them
        // was playing.
        foreach (var music in new[] { logicMusicAmbience, logicMusicGlitched, happy.music }) music.destroyAndRemoveFromActor();
    }
}
