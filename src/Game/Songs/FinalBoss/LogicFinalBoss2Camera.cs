/*
 * Holds the camera's height to a tween, and shows one of two texts at a fixed place. The two
 * components don't use each other; each works on the actor it is added to.
 */
namespace Qvx.Game;

/// <summary>The view stands still as long as the press is there.</summary>
public class LogicFinalBoss2Camera : ActorComponent
{
    public readonly TweenNumberComponent tweenCam = new() { ease = 1 };

    public LogicFinalBoss2Camera()
    {
        // Puts the view at its goal at once, without waiting for the first update.
        tweenCam.gotoQuick();
        CameraFlash.mainCamera.py = tweenCam.value;
        CameraFlash.mainCamera.update();
    }

    public override void start()
    {
        base.start();
        actor!.addComponent(tweenCam);
    }

    public override void update()
    {
        base.update();
        // Written on every update, so other changes to the camera's height don't last.
        CameraFlash.mainCamera.py = tweenCam.value;
    }
}

/// <summary>"It's over", says the press. It is not.</summary>
public class LogicFinalBoss2ItsOverTxt : ActorComponent
{
    public readonly Point p = new(0, 100);
    /// <summary>The words that are there now.</summary>
    public GameEffect? fx { get; private set; }

    static DisplayObjectContainer layer => CameraFlashContainers.instance.backFxVisual;

    public void animItsOverTxt()
    {
        removeText();
        fx = GameEffect.createFx(layer, ModelFlashAnimationEnum.FX_ITS_OVER_TXT, p.x, p.y);
        // The words stay until removeText takes them away.
        fx.renderComponent!.animView.isLooping = false;
    }

    public void animItsNotOverTxt()
    {
        removeText();
        fx = GameEffect.createFxPlayOnce(layer, ModelFlashAnimationEnum.FX_ITS_NOT_OVER_TXT, p.x, p.y);
    }

    void removeText()
    {
        // The text that plays once may already have destroyed itself.
        if (fx is { destroyed: false }) fx.destroy();
        fx = null;
    }

    public override void destroy()
    {
        base.destroy();
        removeText();
    }
}
