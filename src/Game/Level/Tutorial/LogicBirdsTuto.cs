/*
 * Creates hidden birds at random spots near the lower left of the view and lets a timer on each
 * one start its flight. The tutorial adds them for its stuck scene and calls destroyAllBirds
 * before each new preparation, which also resets the delays.
 */
namespace Qvx.Game;

/// <summary>Three birds take off one after another, for whoever stays longer.</summary>
public class LogicBirdsTuto : ActorComponent
{
    const int FLOCK = 3;

    public readonly List<GameEffect> birds = [];

    static CameraFlash camera => CameraFlash.mainCamera;

    public void addBirdsOverTime()
    {
        for (var i = 0; i < FLOCK; i++) addBird();
    }

    public void addBird()
    {
        var x = (int)(camera.boundsFOV.x - 100 + 150 * MathFlash.random());
        var y = (int)(camera.boundsFOV.bottom - 100 + 300 * MathFlash.random());
        var bird = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_TUTO_BIRD, x, y);
        var view = bird.renderComponent!.animView;
        view.gotoAndStop(1);
        view.timeBased = false;
        view.anim!.visible = false;
        birds.Add(bird);
        // The list already holds this bird, so the three start after about 5.5, 6 and 6.5 seconds,
        // each up to 250 ms later.
        CallbackTimerEffect.addWaitCallFctToActor(bird, () => playBird(bird), 250 * MathFlash.random() + 500 * birds.Count + 5000, true);
    }

    public void playBird(GameEffect bird)
    {
        if (bird.renderComponent?.animView is not { anim: { } clip } view) return;
        clip.visible = true;
        view.gotoAndPlay(1);
    }

    public void destroyAllBirds()
    {
        foreach (var bird in birds) bird.destroy();
        birds.Clear();
    }
}
