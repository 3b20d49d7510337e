/*
 * Turns the second wheel into the way out of the hall. Landing arms it, and the next beat starts
 * spin(), or the 600th update after landing if no beat comes. From then on update() drives
 * rotation and shaking, while the throw clip's frames decide the rest: at 250 the wheel stops and
 * the hero is hidden, at 380 music and map fade out.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>A friend wants to show a trick with it. It turns faster and faster, stops dead, and whoever was on it is gone.</summary>
public class LogicMapIndustry_Part1_JumpWheel_02 : JumpWheel
{
    static readonly Cues<LogicMapIndustry_Part1_JumpWheel_02> THROW = new(ModelFlashAnimationEnum.MAP_INDUSTRY_PART1, "animThrowPlayer")
    {
        { 250, wheel => wheel.stopWheel() },
        { 287, SFX_YUB_INDUSTRY_HELICOPTER_PANIC },
        { 380, wheel => wheel.fadeToNextMap(), Cue.OrPast },
    };

    /// <summary>So far that nobody gets on or off any more.</summary>
    const float OUT_OF_REACH = 1000;
    /// <summary>
    /// speed grows by 0.07 an update up to 10, then jumps to 25 and is held there. The wheel shakes
    /// by nothing up to speed 2, by 3 at 6, by 17.25 at 25.
    /// </summary>
    const float FASTER = 0.07f, TOO_FAST = 10, WILD = 25, CALM = 2, SHAKES = 0.75f, CAMERA = 25;
    const int SHAKE_FROM = 150, SHAKE_TO = 250, FADE = 120, NO_BEAT = 600;

    readonly LogicMapIndustry_Part1 map;
    readonly MapClip throws;
    /// <summary>
    /// Both effects are null until spin(), so they may be used only once startRotation is set.
    /// </summary>
    EffectShakeConstantUI? effectShakeConstant;
    EffectShakeConstant? effectShakeConstantCam;
    /// <summary>
    /// isLanded means waiting for the beat, startRotation that it turns; spin() swaps them, so a
    /// second beat can't start it again.
    /// </summary>
    public bool isLanded, startRotation;
    public float speed;
    int waited;

    public LogicMapIndustry_Part1_JumpWheel_02(
        LogicMapIndustry_Part1 map, MovieClip wheel, MetaMapNode entry, MetaMapNode nextStep, MetaMapNode drop, SIDE side)
        : base(map, wheel, entry, nextStep, drop, side)
    {
        (this.map, throws) = (map, new(map, THROW, this));
        this.addSprings();
    }

    public override void onLandWheel()
    {
        base.onLandWheel();
        isLanded = true;
        distToValidateNode = OUT_OF_REACH;
        enableAnim(false);
        EffectShakeUI.addToActor(map.actor!, mcWheel!, 15, 15);
    }

    public override void onBeat()
    {
        base.onBeat();
        if (isLanded) spin();
    }

    void spin()
    {
        isLanded = false;
        startRotation = true;
        effectShakeConstant = EffectShakeConstantUI.addToActorConstant(map.actor!, mcWheel!, 0, 0);
        effectShakeConstantCam = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 0, 0);
        throws.play(() => { });
        map.helicoState.destroyAndRemoveFromActor();
        map.logicMusicIndustry.fadeVolumeForCutscene();
        JukeBox.playSound(SFX_YUB_INDUSTRY_GEAR_SPIN_ERROR);
    }

    public override void update()
    {
        base.update();
        // nobody gets off: without music it turns all the same
        if (isLanded && ++waited == NO_BEAT) spin();
        if (!startRotation) return;
        checkRotation();
        checkCam();
    }

    void checkRotation()
    {
        mcWheel!.rotation += speed;
        speed += FASTER;
        if (speed >= TOO_FAST) speed = WILD;
        effectShakeConstant!.shakeForceX = effectShakeConstant.shakeForceY = MathF.Max(0, (speed - CALM) * SHAKES);
    }

    /// <summary>
    /// Grows with the clip: 0 at frame 150, 12.5 at 200 and 25 at 250, the frame that stops the
    /// wheel.
    /// </summary>
    void checkCam() =>
        effectShakeConstantCam!.shakeForceX = effectShakeConstantCam.shakeForceY = CAMERA * getShakeCamForce(throws.clip.currentFrame);

    /// <summary>By the frame of the scene.</summary>
    public static float getShakeCamForce(int frame) => frame is >= SHAKE_FROM and <= SHAKE_TO ? (frame - SHAKE_FROM) * 0.01f : 0;

    void stopWheel()
    {
        // With startRotation off, update() no longer writes to the effects just disabled.
        effectShakeConstant!.enabled = effectShakeConstantCam!.enabled = startRotation = false;
        EffectShakeUI.addToActor(map.actor!, mcWheel!, 60, 60);
        map.shakeCam(50);
        map.showHero(false);
    }

    void fadeToNextMap()
    {
        map.logicMusicIndustry.fadeToDestroy(FADE);
        map.leaveFor(ModelMapEnum.MAP_INDUSTRY_PART2, null, FADE);
    }
}
