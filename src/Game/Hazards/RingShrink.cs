/*
 * Runs a ring by the frames of its animation: those up to 120 close it, the later ones end it.
 * start() sets two callbacks: the one on frame 120 holds the view there while outro time is left,
 * and the one at the end destroys the ring. update() turns the ring until that time is over, then
 * sends it past frame 120.
 */
namespace Qvx.Game;

/// <summary>Inside of it one is safe. Now and then it takes a hero for its middle.</summary>
public class RingShrink : Spawn
{
    const int CLOSED = 120;
    const float CHANCE_OF_HERO = 0.2f;
    /// <summary>Degrees a step.</summary>
    const int TURN = 5;

    public RingShrink()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_RING_SHRINK_ANIM);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new RingShrink();

    FlashAnimationView view => renderComponent!.animView;
    bool isClosing => view.getCurrentFrame() <= CLOSED;

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void start()
    {
        base.start();
        addCallback();
        // Replaces the place it had until now; when no hero is found, it stays there.
        if (draw(0) < CHANCE_OF_HERO && GameScene.instance.getRandomHero() is { } hero) setPos(hero.px, hero.py);
    }

    public void addCallback()
    {
        view.isLooping = false;
        view.addEndCallback(new Callback(destroy));
        view.addCallbackOnFrame(new Callback(stop), CLOSED);
    }

    public void stop()
    {
        if (timeline.getTimeLeftOutro() > 0 && isClosing) view.stop();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (timeline.getTimeLeftOutro() <= 0) startOutro();
        else view.rotation += TURN;
    }

    public void startOutro()
    {
        // update() calls this on each step once the time is over. The check lets the jump happen
        // only once, so that the ending can play through.
        if (isClosing) view.gotoAndPlay(CLOSED + 1);
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (to <= 0) return;
        danger.add(new(px, py, 0, 0, 100, 0, 0, to, 0) { IsOutside = true });
    }
}
