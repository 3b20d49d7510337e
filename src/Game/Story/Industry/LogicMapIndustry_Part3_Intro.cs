/*
 * Runs the arrival film, the flowers on the belt and the triangle that squeezes them. On a start
 * from the intro, the film first steers the helicopter by itself, then gives control back to the
 * player, and EndIntro hands the camera over. Big beats of the normal song reach onBeat, which
 * feeds the plant group. Each watched flower moves the belt and sets off the squeeze through the
 * cues of its own clip, so belt, flower and triangle stay in step without a shared clock.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The pinwheel comes in with its eyes shut, while flowers go round on the belt. Then the players fly.</summary>
public class LogicMapIndustry_Part3_Intro : ActorComponent
{
    const int BEAT_BEFORE_PLANT = 23, STILL_ROUND = 599, LANDED = 209;
    const float EASE = 0.1f, ZOOM_EASE = 0.005f;
    /// <summary>Those that are on their way when one comes in.</summary>
    static readonly int[] UNDERWAY = [84, 250, 416, 582, 748];

    /// <summary>
    /// The hat counts from the end of the film, so the helicopter flies by itself for 60 frames
    /// before the player gets it.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part3_Intro> ARRIVAL = new(MAP_INDUSTRY_PART3, "anim_Intro")
    {
        { ^71, scene => scene.helicoDown() },
        { ^11, scene => scene.helicoStay() },
    };

    /// <summary>
    /// The belt runs for 43 frames per flower, from 502 to 545, and the squeeze begins 32 frames
    /// into that.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part3_Intro> FLOWER = new(FX_INDUSTRY_PLANTS_PART3)
    {
        { 502, scene => scene.playConvoyeur(true) },
        { 534, scene => scene.logicMap.triangleSqueeze.animSqueeze() },
        { 545, scene => scene.playConvoyeur(false) },
    };

    public readonly LogicMapIndustry_Part3 logicMap;
    public readonly LogicIndustryEntryPlantGroup logicPlantGroup;
    public bool isFirstBeat = true, introEnded;
    readonly MapClip arrival;
    readonly MovieClip convoyeur;

    HelicoControl control => logicMap.helico.helicoControl;

    public LogicMapIndustry_Part3_Intro(LogicMapIndustry_Part3 map)
    {
        logicMap = map;
        arrival = new(map, ARRIVAL, this);
        convoyeur = map.get("convoyeurMc");
        playConvoyeur(false);
        logicPlantGroup = map.actor!.addComponent(new LogicIndustryEntryPlantGroup(map.get("plantContainerMc"))
        {
            modelAnim = FX_INDUSTRY_PLANTS_PART3,
            everyStepOf = 2,
        });
        logicPlantGroup.onCreatePlant = new Callback(onCreatePlant);
        if (!LogicMapIndustry_Part3.isStartingFromIntro())
        {
            // Without the intro the film goes straight to its finished state. Disabling the group
            // also turns onBeat into a no-op, so no flowers are added.
            arrival.finish(false);
            logicPlantGroup.enabled = false;
            return;
        }
        map.carry(this);
        map.showHero(false);
        map.logicMusicSelect.setNormalMusic();
        arrival.playTo(1, () => { });
    }

    /// <summary>Called when the map has opened.</summary>
    public void CheckStartIntro()
    {
        // Stops one frame short of the last and then calls EndIntro. The condition is the one the
        // constructor used, so a finished film is not played again.
        if (LogicMapIndustry_Part3.isStartingFromIntro()) arrival.playTo(arrival.clip.totalFrames - 1, EndIntro);
    }

    public void helicoDown()
    {
        // it steers itself
        control.enabled = true;
        // Neither listening nor resetting: the input set on the next line would otherwise be
        // replaced by the player's or cleared.
        control.isListeningToInput = control.resetInputIfNotListen = false;
        control.moveInput.setTo(0.1f, 1);
    }

    /// <summary>
    /// Returns the steering to the player and switches on the physical collisions of the
    /// helicopter.
    /// </summary>
    public void helicoStay()
    {
        control.enabled = control.isListeningToInput = control.resetInputIfNotListen = true;
        logicMap.helico.helicoCollisionsPhysic.enabled = true;
    }

    void EndIntro()
    {
        var camera = logicMap.camera;
        // The clip gives back what it carried before it is finished, and the camera then follows
        // the helicopter itself.
        arrival.giveBack();
        arrival.finish(false);
        camera.follow.actorToFollow = logicMap.helico;
        camera.follow.easeX = camera.follow.easeY = EASE;
        camera.zoomEase.ease = ZOOM_EASE;
        camera.zoomAt(1);
        introEnded = true;
    }

    /// <summary>
    /// The first beat also fills the belt with flowers that are already on their way, so it does
    /// not begin empty. Once the group is disabled nothing happens here, not even that first
    /// filling.
    /// </summary>
    public void onBeat()
    {
        if (!logicPlantGroup.enabled) return;
        logicPlantGroup.onBeat();
        if (!isFirstBeat) return;
        isFirstBeat = false;
        foreach (var frame in UNDERWAY) createPlantAndStartAtFrame(frame);
    }

    public void onCreatePlant() => applyCallback(logicPlantGroup.lastPlant!);

    /// <summary>
    /// The watch is attached to the plant, so several flowers can be on the belt, each with its own
    /// cues.
    /// </summary>
    void applyCallback(GameEffectPlayOnce plant) => FLOWER.watchClip(plant.renderComponent!.animView.anim!, plant, this);

    /// <summary>
    /// Flowers are 166 frames apart and start 23 frames earlier than listed: 84 starts at 61, 748
    /// at 725. Those listed up to 599 get the cues, which leaves out 748.
    /// </summary>
    public void createPlantAndStartAtFrame(int frame)
    {
        var plant = GameEffectPlayOnce.createStaticFx(logicPlantGroup.parent, logicPlantGroup.modelAnim, 0, 0);
        plant.renderComponent!.animView.gotoAndPlay(frame - BEAT_BEFORE_PLANT);
        if (frame <= STILL_ROUND) applyCallback(plant);
    }

    public void playConvoyeur(bool b)
    {
        if (b) convoyeur.play();
        else convoyeur.stop();
    }

    /// <summary>Whoever is still in the air does not fall any more.</summary>
    public void stopPlantDropping()
    {
        logicPlantGroup.enabled = false;
        // Looks at the last plant of the group alone. At frame 209 or before it is removed; from
        // 210 on it has landed and plays to its end.
        if (logicPlantGroup.lastPlant is { destroyed: false } plant && plant.renderComponent!.animView.anim!.currentFrame <= LANDED) plant.destroy();
    }
}

/// <summary>Squeezes whatever the belt brings, until something breaks it.</summary>
public class LogicMapIndustry_Part3_TriangleSqueeze : ActorComponent
{
    const int OPEN = 78;

    static readonly Cues<LogicMapIndustry_Part3_TriangleSqueeze> SQUEEZE = new(MAP_INDUSTRY_PART3, "triangleSqueezeMc")
    {
        { 30, scene => scene.playSound(SFX_YUB_INDUSTRY_SQUEEZE) },
        { 55, scene => scene.playSound(SFX_YUB_INDUSTRY_CORRUPTING_BLOOP) },
    };

    public readonly LogicMapIndustry_Part3 logicMap;
    public readonly LogicGotoFrame logicGoto;
    readonly MovieClip clip;
    /// <summary>
    /// The watch of the current squeeze, kept so that the next one can replace it.
    /// </summary>
    ActorComponent? sounds;

    public LogicMapIndustry_Part3_TriangleSqueeze(LogicMapIndustry_Part3 map)
    {
        logicMap = map;
        clip = map.get(SQUEEZE.path);
        logicGoto = map.actor!.addComponent(new LogicGotoFrame(1, clip));
    }

    /// <summary>
    /// The old watch goes first, before the clip jumps back to 1, so one squeeze does not sound
    /// twice. The clip then moves towards 78 and passes the sound cues at 30 and 55.
    /// </summary>
    public void animSqueeze()
    {
        sounds?.destroyAndRemoveFromActor();
        clip.gotoAndStop(1);
        logicGoto.frame = OPEN;
        sounds = SQUEEZE.watchClip(clip, actor!, this);
    }

    /// <summary>
    /// Jumps to 78 even in the middle of a squeeze, then runs on to the last frame, so the break
    /// starts from the same picture each time.
    /// </summary>
    public void animBreak()
    {
        clip.gotoAndStop(OPEN);
        logicGoto.frame = clip.totalFrames;
    }

    public void hide()
    {
        // Stops the clip from being moved on while it is hidden.
        logicGoto.enabled = false;
        clip.visible = false;
    }

    public void playSound(ModelSound sound) => JukeBox.playSoundUpAccordingToPlayerDist(clip, sound);
}
