/*
 * Draws particles from beyond the view's edges towards a point just above its middle. Each update
 * creates two pieces, then advances a timer that adds a flash near the camera's position whenever
 * it completes. The pieces are actors of their own with their flight and fade attached, so this
 * component keeps no list of them.
 */
namespace Qvx.Game;

/// <summary>Light is drawn in from all sides to the middle of the view, as long as it is enabled.</summary>
public class LogicThrowDebrisAllOverTutoBoss : ActorComponent
{
    const int PIECES = 2, BETWEEN_FLASHES = 35, OUTSIDE = 100, ABOVE_MIDDLE = 20;

    readonly SimpleTimer untilFlash = new() { waitMax = BETWEEN_FLASHES };

    static CameraFlash camera => CameraFlash.mainCamera;
    static CameraFlashContainers layers => CameraFlashContainers.instance;

    public override void update()
    {
        base.update();
        for (var i = 0; i < PIECES; i++) createOne();
        untilFlash.update();
        if (!untilFlash.isCompleted()) return;
        untilFlash.reset();
        GameEffectPlayOnce.createStaticFx(layers.backFxVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM, near(camera.px, 30), near(camera.py, 30));
    }

    /// <summary>
    /// Maps a draw of 0 to 1 onto both sides of the middle: 0.75 with a reach of 30 gives middle +
    /// 15.
    /// </summary>
    static float near(float middle, float reach) => middle + (MathFlash.random() * 2 - 1) * reach;

    static void createOne()
    {
        var piece = GameEffect.createFx(layers.backFxVisual, ModelFlashAnimationEnum.HERO_PARTICULE_CIRCLE);
        setRandomPosOnEdge(piece);
        var speed = 1 + MathFlash.random();
        var flight = piece.addComponent(new LogicGotoEaseInOut { distToEaseOut = 20 });
        // The target is taken from the camera once, at creation; the piece does not follow later
        // camera movement.
        flight.pos.setTo(camera.px, camera.py - ABOVE_MIDDLE);
        flight.speedUp(speed);
        var view = piece.renderComponent!.animView;
        view.gotoAndStop(1);
        // Speed lies between 1 and 2, so the scale runs from 1.5 down to 0.5 and faster pieces are
        // smaller.
        view.setScale(2.5f - speed);
        Utils.setColorOknar(view.anim, 0xD5 / 255f, 0xF6 / 255f, 0xFC / 255f, 1);
        var fade = LogicFadeInAlphaToDestroy.addToActor(piece);
        fade.wait = 30;
        piece.refresh();
    }

    static void setRandomPosOnEdge(Actor fx)
    {
        var view = camera.boundsFOV;
        float x = camera.getRandomXInBoundsAwayFromBorder(MathFlash.random(), OUTSIDE),
            y = camera.getRandomYInBoundsAwayFromBorder(MathFlash.random(), OUTSIDE);
        var isFirst = MathFlash.random() < 0.5f;
        // One axis keeps its random place within the view while the other is moved 100 outside,
        // which puts the piece beyond one of the four sides.
        if (MathFlash.random() < 0.5f) x = isFirst ? view.left - OUTSIDE : view.right + OUTSIDE;
        else y = isFirst ? view.top - OUTSIDE : view.bottom + OUTSIDE;
        fx.setPos(near(x, 5), near(y, 5));
    }
}
