/*
 * Keeps a spiked ball and its line on one ray from the boss, whose angle comes from randomNumber.
 * start builds both, and subclasses bring the ball in by calling placeAt with the share of the way
 * that is left.
 */
namespace Qvx.Game;

/// <summary>A spiked ball comes from afar along a line, to whoever draws it in.</summary>
public abstract class ChargingBeam(float randomNumber) : ActorComponent
{
    const int FROM = 1280;
    const float LINE_SCALE = 1.3168725f;

    public readonly float randomNumber = randomNumber;
    public readonly float rotation = randomNumber * 360;
    public readonly Point v = new();
    public RoundSpikes spike = null!;
    public RenderComponent renderComponent = null!;

    protected Spawn boss => (Spawn)actor!;
    protected MovieClip? line => renderComponent.animView.anim;

    public override void start()
    {
        base.start();
        (v.x, v.y) = (MyMath.myCos(rotation), MyMath.mySin(rotation));
        spike = new RoundSpikes { hasFxOnStart = false };
        spike.physicComponent!.vx = spike.physicComponent.vy = 0;
        // The ball can stand far outside the view, where this component would otherwise remove it.
        spike.logicDestroyOutSideOfCamBounds?.destroyAndRemoveFromActor();
        renderComponent = RenderComponent.addToActor(boss, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.FX_LINECHARGING_ANIM);
        renderComponent.animView.rotation = rotation;
    }

    public override void update()
    {
        base.update();
        refresh();
    }

    /// <param name="left">Of its way: 1 far out, 0 when it arrives.</param>
    protected void placeAt(float left)
    {
        // At left 0.5 the ball is 640 from the boss, measured from where the boss is now, so it
        // follows a moving boss.
        spike.setPos(boss.px + v.x * FROM * left, boss.py + v.y * FROM * left);
        if ((line?.getChildByName("beamMc") as MovieClip)?.firstChild is not { } ray) return;
        ray.scaleX = LINE_SCALE * left;
        ray.scaleY = line!.scaleX;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // spike and renderComponent exist only after start; without this check an early destroy
        // would meet null.
        if (!started) return;
        renderComponent.destroyAndRemoveFromActor();
        spike.destroy();
    }
}
