using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The clips of a helicopter. While it flies, its body turns frame by frame: 1 looks to the right, the last to the left.</summary>
public class HelicoRenderer(DisplayObjectContainer parentVisual) : RenderComponent(parentVisual)
{
    const int LOOKS_LEFT = 31, THROWS = 42;

    static readonly (int Frame, ModelSound Sound)[] THROW_SOUNDS =
    [
        (45, ModelSoundEnum.SFX_YUB_GENERIC_ZOLEM_FLIP),
        (45, ModelSoundEnum.SFX_YUB_GENERIC_ZOLEM_FLIP_2),
        (73, ModelSoundEnum.SFX_YUB_GENERIC_ZOLEM_FLIP_OUT),
    ];

    static readonly string[] RIDERS = ["riderMc1", "riderMc2", "riderMc3"];

    public bool isShown { get; private set; } = true;

    public MovieClip? body => animView.anim?.getChildByName("body") as MovieClip;
    public MovieClip? helice => part("helice");
    public MovieClip? eye1 => part("eye1");
    public MovieClip? eye2 => part("eye2");
    /// <summary>Whom it carries, in the clips of taking off and throwing.</summary>
    public MovieClip? heroThrown => animView.anim?.getChildByName("heroMc") as MovieClip;

    MovieClip? part(string name) => body?.getChildByName(name) as MovieClip;

    /// <summary>The others ride on it, but for so many who hang below.</summary>
    public void showRiders(int hanging)
    {
        for (var i = 0; i < RIDERS.Length; i++) part(RIDERS[i])?.visible = i >= hanging;
    }

    public int getCurrentBodyFrame() => body?.currentFrame ?? (animView.scaleX == 1 ? 1 : LOOKS_LEFT);

    /// <summary>It goes on looking where it looked. Its eyes are moved by code.</summary>
    public override void setAnim(ModelFlashAnimation modelAnim)
    {
        var frame = getCurrentBodyFrame();
        base.setAnim(modelAnim);
        body?.gotoAndStop(frame);
        eye1?.updateInternal = false;
        eye2?.updateInternal = false;
        show(isShown);
        // those who hang from it are seen
        animView.sendToBack();
    }

    public void show(bool b)
    {
        isShown = b;
        if (animView.anim is { } clip) clip.visible = b;
    }

    public void idle() => setAnim(FX_HELICO_IDLE_ANIM);
    public void fly() => setAnim(FX_HELICO_FLY_SWITCH_ANIM);
    public void flyHit() => setAnim(FX_HELICO_FLY_HIT_SWITCH);
    public void animHit() => setAnim(FX_HELICO_CRASH_ANIM);
    public void dance() => setAnim(FX_HELICO_DANCE_ANIM);
    public void Rush() => setAnim(FX_HELICO_RUSH_IDLE_ANIM);
    public void land() => setAnimToAnim(FX_HELICO_LAND_ANIM, FX_HELICO_IDLE_ANIM);
    public void sadToIdle() => setAnimToAnim(FX_HELICO_SAD_ANIM, FX_HELICO_IDLE_ANIM);

    public void takeOff(Callback callbackOnEnd)
    {
        setAnimToAnim(FX_HELICO_IDLE_TO_FLY_ANIM, FX_HELICO_FLY_SWITCH_ANIM);
        animView.addEndCallback(callbackOnEnd);
    }

    public void throwAnim(Callback callbackOnThrow)
    {
        setAnimToAnim(FX_HELICO_THROW_ANIM, FX_HELICO_IDLE_FLOAT_ANIM);
        animView.addCallbackOnFrameSameFrameOrGreater(callbackOnThrow, THROWS);
        foreach (var (frame, sound) in THROW_SOUNDS) animView.registerSound(frame, sound);
    }

    public bool isDancing() => isPlayingAnim(FX_HELICO_DANCE_ANIM);
    public bool isLanding() => isPlayingAnim(FX_HELICO_LAND_ANIM);
    public bool isThrowing() => isPlayingAnim(FX_HELICO_THROW_ANIM);
    public bool isTakingOff() => isPlayingAnim(FX_HELICO_IDLE_TO_FLY_ANIM);

    public bool isFlying() =>
        isPlayingAnim(FX_HELICO_FLY_SWITCH_ANIM) || isPlayingAnim(FX_HELICO_FLY_HIT_SWITCH)
        || isPlayingAnim(FX_HELICO_RUSH_IDLE_ANIM) || isPlayingAnim(FX_HELICO_CRASH_ANIM);

    public bool isInTheAir() => isFlying() || isTakingOff() || isThrowing() || isLanding() || isPlayingAnim(FX_HELICO_IDLE_FLOAT_ANIM);

    public bool isThrown() => animView.getCurrentFrame() > THROWS;

    /// <summary>The dance touches the ground there, so it can end.</summary>
    public bool isDancingFrameOfFloor() =>
        isDancing() && animView.getCurrentFrame() is var frame && (frame is 20 or 40 || frame >= animView.getNbFrames() - 2);
}

/// <summary>The parked helicopter dances for a hero who comes, and is sad when it leaves.</summary>
public class HelicoAnimSelector(Helico helico) : ActorComponent
{
    public bool shouldDance;

    public override void update()
    {
        base.update();
        var render = helico.helicoRender;
        if (shouldDance)
        {
            if (!render.isDancing() && !render.isInTheAir()) render.dance();
        }
        else if (render.isDancingFrameOfFloor()) render.sadToIdle();
    }
}
