/*
 * Drives the last cage from the first push to the way out of the cavern. HitCage() is the node's
 * left action: two pushes shake the cage and return it to idle, the third plays the fall. When the
 * fall ends, switchToBossOut() hides the map and plays the boss in a layer of its own, and a late
 * cue there fades to black and leads to the elevator. The cue tables are static and get the cage
 * as a parameter; shakes and the looping earthquake sound are kept in fields so that stopShake()
 * and destroy() can end them.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The last cage. At the third push it falls through the floor, and wakes whoever lives below.</summary>
public class LogicMapCavernTopCage03 : CavernActor
{
    const int BLACK = 120, LEAVES = 60;

    static readonly Cues<LogicMapCavernTopCage03> SHAKE = new(FX_TOPCAGE_03_SHAKE, cage => cage.AfterShake());

    /// <summary>
    /// The bare numbers are places in the clip, so these cues must be moved along if the animation
    /// is retimed.
    /// </summary>
    static readonly Cues<LogicMapCavernTopCage03> FALL = new(FX_TOPCAGE_03_FALL, cage => cage.switchToBossOut())
    {
        { 50, SFX_BIRDCAGE_SNAP_V01 },
        { 107, SFX_BIRDCAGE_FALLBREAK_LAST_V01 },
        { 181, SFX_CAVERN_PLATFORM_LONGSHAKE_V01 },
        { 183, _ => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 0, 50) },
        { 379, SFX_CAVERN_PLATFORM_BREAKS_CRYSTALFALL_SEQ_V01 },
    };

    /// <summary>
    /// The constant shakes begun at 250 and 1203 both last until 1260, where stopShake() ends them.
    /// shake() also changes the camera breath, and the second cue at 1260 therefore asks for the
    /// goodbye breath once more. The last cue, 121 back from the end, starts the fade that leads
    /// out of the map.
    /// </summary>
    static readonly Cues<LogicMapCavernTopCage03> OUT = new(FX_BOSS_OUT, cage => cage.bossOut!.stayAtEnd(FX_BOSS_OUT))
    {
        { 124, SFX_CAVERN_MAIN_BOSS_APPEAR_V01 },
        { [235, 360, 760, 837], cage => cage.logicMapCavern.shakeCam(40) },
        { 250, cage => cage.shake(5, 0) },
        { 700, cage => cage.logicMapCavern.logicCamBreath.startFriendGoodbye() },
        { 749, SFX_CAVERN_MAIN_BOSS_ARMS_APPEARS_V01 },
        { "armLeft", cage => cage.arm() },
        { "armRight", cage => cage.arm() },
        { 940, cage => cage.logicMapCavern.shakeCam(20) },
        { 942, cage => cage.quake() },
        { 1203, cage => cage.shake(35, 35) },
        { 1210, SFX_CAVERN_MAIN_BOSS_SHOUT_V01 },
        { 1260, cage => cage.stopShake() },
        { 1260, cage => cage.logicMapCavern.logicCamBreath.startFriendGoodbye() },
        { ^(BLACK + 1), cage => EffectFlashColorFadeIn.create(0, BLACK, new Callback(cage.LoadParadiseMap)) },
    };

    readonly LogicMapCavern logicMapCavern;
    /// <summary>
    /// Constant shakes do not end by themselves here, so each is remembered until stopShake().
    /// </summary>
    readonly List<EffectShakeConstant> shakes = [];
    CavernActor? bossOut;
    JukeboxSfxComponent? sfxEarthquake;
    int cageHit;

    public LogicMapCavernTopCage03(MovieClip i_parent, LogicMapCavern i_LogicMapCavern, MetaMapNode i_Node)
        : base(i_LogicMapCavern, i_parent, FX_TOPCAGE_03_IDLE)
    {
        logicMapCavern = i_LogicMapCavern;
        // This ties the cage to its node; the pushes come in through it.
        logicMapCavern.at(i_Node).actionOnLeft = HitCage;
    }

    public void HitCage()
    {
        // The old count is tested and then raised: pushes one and two leave 1 and 2 and shake the
        // cage, the third leaves 3 and lets it fall, and later ones return at once.
        if (cageHit++ > 2) return;
        logicMapCavern.showHero(false);
        if (cageHit < 3)
        {
            JukeBox.playSound(SFX_PLAYER_HIT_BIRDCAGE_V01);
            // Held for the length of the shake; AfterShake() gives it back, so that the player can
            // push again.
            logicMapCavern.hold(this);
            act(SHAKE, this);
            return;
        }
        logicMapCavern.logicMusic.logicMusicAmbience.fadeTo(0, 120);
        JukeBox.playSound(SFX_PLAYER_HIT_BIRDCAGE_FINAL_V01);
        logicMapCavern.LogicMapCavernFirstTrianglePlatformFall.HidePlatform();
        play(FALL, this);
    }

    void AfterShake()
    {
        wait(FX_TOPCAGE_03_IDLE);
        giveBack();
    }

    void switchToBossOut()
    {
        stayAtEnd(FX_TOPCAGE_03_FALL);
        // The boss is put into the foreground effects layer instead of the map's clip, so hiding
        // the map does not hide him.
        logicMapCavern.clip.visible = false;
        var place = new MovieClip { name = "bossOut" };
        CameraFlashContainers.instance.foreFxVisual.addChild(place);
        bossOut = new CavernActor(logicMapCavern, place, FX_BOSS_OUT);
        bossOut.play(OUT, this);
        JukeBox.playSound(SFX_CHALLENGE_BOSS_GLITCH);
        logicMapCavern.shakeCam(50);
        UIEffect.createStaticUiFx(FX_SPEED_LINE_END_ANIM, 0, 0).renderComponent!.animView.fps = 30;
        EffectFlashColor.create(0xFFFFFF, 60);
    }

    void arm()
    {
        logicMapCavern.shakeCam(45);
        JukeBox.playSound(SFX_YUB_PARADISE_ROCK_CRASH);
    }

    void quake()
    {
        JukeBox.playSound(SFX_PARADISE_ZOLEM_BOSS_APPEAR_4_SHORTER);
        sfxEarthquake = JukeBox.playSoundLoop(SFX_YUB_EARTHQUAKE_LOOP, true);
        // The loop may come back null. Volume and goal are both set to 0.5, so that it neither
        // starts louder nor fades to another level.
        if (sfxEarthquake != null) sfxEarthquake.sfxView.volume = sfxEarthquake.gotoVolume = 0.5f;
    }

    void shake(int x, int y)
    {
        shakes.Add(EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, x, y));
        logicMapCavern.logicCamBreath.setForLastBoss2Intro();
    }

    void stopShake()
    {
        foreach (var shake in shakes) shake.destroyAndRemoveFromActor();
        shakes.Clear();
    }

    /// <summary>
    /// Despite the name, what it loads after a wait of LEAVES is the cavern elevator.
    /// </summary>
    void LoadParadiseMap() => CallbackWaitEffect.addWaitCallFctToActor(logicMapCavern.actor!, logicMapCavern.LoadCavernElevator, LEAVES);

    /// <summary>Whoever leaves in the middle does not hear it for ever.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The camera outlives the cage and the sound is a loop, so neither would stop if the scene
        // ended before its cue at 1260.
        stopShake();
        sfxEarthquake?.destroyAndRemoveFromActor();
        bossOut?.destroy();
    }
}
