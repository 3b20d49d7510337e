/*
 * Runs a two-part cutscene in which a triangle clip plays while the camera follows a marker inside
 * it. Each public play method goes through play, which stores the end callback, swaps the art,
 * points the helpers at the new clips and watches the cue table. The cues start and fade the
 * spinning sound, splash the water and report the socket through callbackOnSocketed. Near the end
 * the triangle stops, and after a rest callbackOnEnd is called. CreateWater is a separate call,
 * and the splash does nothing without it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// The great triangle spins through the tree of the world and falls into its socket, with the camera close behind it. There are two parts, and the second one
/// begins where the first one ended.
/// </summary>
public class FxPreParadise : GameEffect
{
    const uint NIGHT = 0x0A0D10;
    const int ENTRANCE = 400, BEFORE_END = 85, REST = 150, SHAKE = 35;
    /// <summary>
    /// Distance from the camera's px to a socket; bumpWater subtracts it in the first part and adds
    /// it in the second.
    /// </summary>
    const float SOCKET = 106.1f;

    static readonly Cues<FxPreParadise> TRIANGLE = new(FX_WORLD_TREE_PART_1, nameof(triangleState))
    {
        { 200, scene => scene.startSpinning() },
        { 615, scene => scene.spinning?.fadeTo(0, 30) },
        { 644, scene => scene.bumpWater() },
        { 645, scene => scene.playSoundInSocket() },
    };

    readonly LogicOnOffNextFrame logicOnOff;
    readonly LogicCamFollowMovieClip logicCam;
    JukeboxSfxComponent? spinning;
    /// <summary>
    /// Set before the second part plays and kept from then on, so the first part has to come before
    /// it.
    /// </summary>
    bool isSecondPart;

    public FxWaterMap? fxWater;
    public Callback? callbackOnSocketed, callbackOnEnd;

    MovieClip clip => renderComponent!.animView.anim!;
    /// <summary>
    /// Looked up by name on each use, because setAnim changes the clip. The property's own name is
    /// the child's name, so renaming it breaks the lookup.
    /// </summary>
    MovieClip triangleState => (MovieClip)clip.getChildByName(nameof(triangleState))!;
    MovieClip camFollowMc => (MovieClip)triangleState.getChildByName(nameof(camFollowMc))!;

    public FxPreParadise()
    {
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, FX_WORLD_TREE_PART_1);
        triangleState.gotoAndStop(1);
        // Off until a part plays, so the camera is left alone while the triangle waits on frame 1.
        logicCam = addComponent(new LogicCamFollowMovieClip(camFollowMc) { enabled = false });
        logicOnOff = addComponent(new LogicOnOffNextFrame(triangleState));
    }

    public void PlayTriangleAnimation1(Callback? pCallbackOnEnd) => play(FX_WORLD_TREE_PART_1, pCallbackOnEnd);

    public void PlayTriangleAnimation2(Callback? pCallbackOnEnd)
    {
        isSecondPart = true;
        play(FX_WORLD_TREE_PART_2, pCallbackOnEnd);
        var near = JukeBox.playSound(SFX_YUB_BIG_TRIANGLE_APPEAR_NEAR_SOCKETS);
        CallbackWaitEffect.addWaitCallFctToActor(this, () => near?.fadeToDestroy(60), 90);
    }

    void play(ModelFlashAnimation part, Callback? pCallbackOnEnd)
    {
        callbackOnEnd = pCallbackOnEnd;
        PlayTriangleAnimation(part);
        TRIANGLE.watch(clip, this, this);
    }

    void PlayTriangleAnimation(ModelFlashAnimation part)
    {
        MainGame.stage.color = NIGHT;
        renderComponent!.setAnim(part);
        triangleState.gotoAndStop(1);
        (logicOnOff.visualToToggle, logicOnOff.isOn) = (triangleState, true);
        (logicCam.visual, logicCam.enabled) = (camFollowMc, true);
        // Counted back from the end: a triangle of 800 frames stops at 715. "OrGreater" still
        // catches it if that very frame is skipped.
        LogicCallbackOnFrame.addCallbackOnFrameOrGreater(this, new Callback(AfterTriangleAnimation), triangleState.totalFrames - BEFORE_END, triangleState);
        renderComponent.animView.gotoAndPlay(ENTRANCE);
    }

    void startSpinning()
    {
        spinning = JukeBox.playSound(SFX_TRIANGLE_SPIN_TO_PORTAL_REVERSE_V01, 0);
        spinning?.fadeTo(1, 10);
    }

    // one socket lies to the left, the other to the right
    void bumpWater() => fxWater?.fakeWaveBig(CameraFlash.mainCamera.px + (isSecondPart ? SOCKET : -SOCKET), 2);

    void playSoundInSocket()
    {
        JukeBox.playSound(SFX_YUB_BIG_TRIANGLE_GET_IN_SOCKET);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SHAKE, SHAKE);
        callbackOnSocketed?.call();
    }

    void AfterTriangleAnimation()
    {
        // The helper is switched off along with the stop, so that it does not drive the clip
        // onward.
        logicOnOff.enabled = false;
        triangleState.stop();
        // callbackOnEnd is read when the rest is over, not now, so a part started meanwhile would
        // have its own callback called.
        CallbackWaitEffect.addWaitCallFctToActor(this, () => callbackOnEnd?.call(), REST);
    }

    public void CreateWater()
    {
        // Needs a child of this name in the art that is on at the time; its place and width become
        // those of the water.
        var place = clip.getChildByName("waterContainer")!;
        fxWater = new FxWaterMap(CameraFlashContainers.instance.foreFxVisual, false, 100, 50) { revolutionWidth = 8, revolutionHeight = 16 };
        fxWater.setAnimdId(FX_MAP_WATER_SLICE_BLACK_ANIM);
        fxWater.setPos(px + place.x, py + place.y);
        fxWater.bounds = new Rectangle(fxWater.px, 0, place.width, 0);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxWater?.destroy();
    }
}
