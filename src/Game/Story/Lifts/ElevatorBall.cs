/*
 * Spawns a ball of random scale just outside the view, lets physics carry it up or down at the
 * given speed, asks for a rewind while the hero's position is inside its radius, and removes it
 * beyond the far side.
 */
namespace Qvx.Game;

/// <summary>A spiked ball drifts through the shaft, from above or from below. It is as large as chance wants, and the smaller, the faster it turns.</summary>
public class ElevatorBall(LogicMapElevator fight, float speed) : ElevatorAttack(fight)
{
    const int FROM_BORDER = 250;
    const float SIZE = 50, OUTSIDE = 75, GONE = 100, SEEN_AHEAD = 250;

    GameEffect ball = null!;
    float radius;

    static CameraFlash view => CameraFlash.mainCamera;

    public override void start()
    {
        base.start();
        var scale = 0.5f + 0.5f * MathFlash.random();
        radius = SIZE * scale;
        var x = view.getRandomXInBoundsAwayFromBorder(MathFlash.random(), FROM_BORDER);
        var y = speed > 0 ? view.boundsFOV.top - OUTSIDE : view.boundsFOV.bottom + OUTSIDE;
        ball = show(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_VOLCAN_BALL_FLOWER, x, y, false);
        ball.renderComponent!.animView.setScale(scale);
        ball.physicComponent = PhysicComponent.addToActor(ball);
        ball.physicComponent.vy = speed;
        ball.addComponent(new LogicRotate { rotateSpeed = (1 - scale) * 2 + 2 });
    }

    /// <summary>
    /// The sign of speed turns the height difference into distance ahead, so one test serves both
    /// directions: for a ball rising at speed -3, a node 200 above gives -1 * -200 = 200, inside
    /// -50 to 250.
    /// </summary>
    public override bool threatens(MetaMapNode node) =>
        MathF.Abs(node.x - ball.px) < radius + HERO && MathF.Sign(speed) * (node.y - ball.py) is > -SIZE and < SEEN_AHEAD;

    public override void update()
    {
        base.update();
        tellWitness(ball.px, ball.py, radius);
        float dx = hero.px - ball.px, dy = hero.py - ball.py;
        if (dx * dx + dy * dy < radius * radius) hit();
        else if (speed > 0 ? ball.py > view.boundsFOV.bottom + GONE : ball.py < view.boundsFOV.top - GONE) destroyAndRemoveFromActor();
    }
}
