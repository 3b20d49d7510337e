/*
 * Holds one column of water: its place, its spring and its animation. A push on posOnWaveMapVy
 * becomes, through update, a swing in posOnWaveMap, which the sea adds to the slice's height.
 * modelAnim is what the slice ought to show and changes through switchAnim; while InTransition is
 * set, SetAnimation is kept out until AfterTransition.
 */
namespace Qvx.Game;

/// <summary>A thin column of water; its surface is where it stands.</summary>
public class FxWaterSlice : Actor
{
    const float NEAR = 100, AROUND = 300, DAMPING = 0.9f;

    public ModelFlashAnimation animationAfterTransition = ModelFlashAnimationEnum.EMPTY;
    public ModelFlashAnimation modelAnim;
    public bool InTransition, transitionned;
    /// <summary>Off: whoever took hold of it moves it.</summary>
    public bool canFollowWave = true;
    public float posOnWave;
    /// <summary>How far waves have thrown it off the surface; it swings back.</summary>
    public float posOnWaveMap, posOnWaveMapVy, posOnWaveMapSpeed = 1;

    static CameraFlash camera => CameraFlash.mainCamera;

    public FxWaterSlice(DisplayObjectContainer container, ModelFlashAnimation anim, bool isBehind, float y)
    {
        GameScene.instance.fxManager.add(this);
        // The view starts empty, and switchAnim would ignore a request for the same modelAnim; it
        // is showIfInsideOfCam that first puts it on, once the slice is in view.
        renderComponent = RenderComponent.addToActor(this, container, ModelFlashAnimationEnum.EMPTY);
        if (isBehind) renderComponent.animView.sendToBack();
        physicComponent = PhysicComponent.addToActor(this);
        modelAnim = anim;
        py = y;
    }

    public void show(bool b)
    {
        if (renderComponent!.animView.anim is { } clip) clip.visible = b;
    }

    /// <summary>
    /// With a view 800 wide, slices are shown up to 500 pixels from the camera and count as near up
    /// to 700.
    /// </summary>
    bool isWithin(float margin) => MathF.Abs(px - camera.px) < camera.boundsFOV.width / 2 + margin;
    public bool isInsideOfCamBound() => isWithin(NEAR);
    public bool isInsideOfCamBoundMore() => isWithin(AROUND);
    public bool isWayOutsideOfCam() => !isWithin(AROUND);

    public void showIfInsideOfCam()
    {
        var isInside = isInsideOfCamBound();
        if (isInside) renderComponent!.setAnim(modelAnim);
        show(isInside);
    }

    /// <summary>What is seen of it: a little higher or lower than it is, and slanted.</summary>
    public void draw(float y, float slope)
    {
        // Only the picture moves. py must stay as it is, because smooth reads it again for the
        // next slices in the row.
        renderComponent!.yVisualOffset = y - py;
        renderComponent.refresh();
        renderComponent.animView.anim?.transform.slant(slope);
    }

    public void switchAnim(ModelFlashAnimation anim)
    {
        if (anim.isEquals(modelAnim)) return;
        modelAnim = anim;
        renderComponent!.setAnim(anim);
    }

    public void SetAnimation(ModelFlashAnimation anim)
    {
        if (!InTransition) switchAnim(anim);
    }

    /// <summary>Nobody sees what happens outside the view: there it is over at once.</summary>
    public void TransitionTo(ModelFlashAnimation transitionAnim, ModelFlashAnimation afterAnim)
    {
        if (!isInsideOfCamBound())
        {
            animationAfterTransition = afterAnim;
            InTransition = false;
            switchAnim(afterAnim);
        }
        else if (!InTransition)
        {
            // Sweeps may ask again in each step; setting InTransition here keeps a running
            // transition from being restarted and its callback from being added twice.
            InTransition = transitionned = true;
            animationAfterTransition = afterAnim;
            switchAnim(transitionAnim);
            renderComponent!.animView.addEndCallback(new Callback(AfterTransition));
        }
    }

    public void AfterTransition()
    {
        InTransition = false;
        switchAnim(animationAfterTransition);
    }

    public override void update()
    {
        base.update();
        posOnWaveMap += posOnWaveMapVy;
        posOnWaveMapVy *= DAMPING;
        var rest = 2 * posOnWaveMapSpeed;
        if (posOnWaveMap > rest) posOnWaveMapVy -= posOnWaveMapSpeed;
        else if (posOnWaveMap < -rest) posOnWaveMapVy += posOnWaveMapSpeed;
        else if (MathF.Abs(posOnWaveMapVy) < rest) posOnWaveMapVy = -posOnWaveMap;
    }
}
