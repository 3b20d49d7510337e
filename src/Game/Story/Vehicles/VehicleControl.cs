using Act = Qvx.Game.ModelControlActionEnum;

namespace Qvx.Game;

/// <summary>Whoever leads steers a vehicle. It answers at once and slips a little.</summary>
public abstract class VehicleControl : ActorComponent
{
    const float KEEPS = 0.9f;

    /// <summary>Of length 0 or 1. A script that steers writes it.</summary>
    public readonly Point moveInput = new();
    public float speed = 2;
    public float thresholdDead = 0.3f;

    protected static MetaPlayer helm => PlayerManager.instance.leader;

    public bool isMoving() => moveInput.x != 0 || moveInput.y != 0;

    protected void readStick() =>
        moveInput.setTo(helm.getAxis(Act.AXIS_MOVE_X, Act.AXIS_MOVE_X_ALT), helm.getAxis(Act.AXIS_MOVE_Y, Act.AXIS_MOVE_Y_ALT));

    protected void applyThreshold()
    {
        if (MathF.Abs(moveInput.x) < thresholdDead) moveInput.x = 0;
        if (MathF.Abs(moveInput.y) < thresholdDead) moveInput.y = 0;
        if (isMoving()) moveInput.normalize(1);
    }

    protected float accelerate(float velocity, float input) => (velocity + input * speed) * KEEPS;
}

static class VehicleLook
{
    /// <summary>1 to the right, -1 to the left. A squash that still runs would leave its share behind.</summary>
    public static void face(this Actor vehicle, float side)
    {
        vehicle.destroyAndRemoveAllComponent<EffectSquash>();
        vehicle.renderComponent!.animView.scaleX = side;
    }

    public static void squash(this Actor vehicle, float force)
    {
        var squash = EffectSquash.addToActor(vehicle);
        (squash.numRevolution, squash.xScaleMax, squash.yScaleMax) = (2, force, -force);
    }
}
