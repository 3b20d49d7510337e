namespace Qvx.Game;

/// <summary>Falls onto the water and floats; its shores stop it.</summary>
public class BoatPhysics(Boat boat) : ActorComponent
{
    const float GRAVITY = 0.6f, FLOATS = 0.2f, WAVE_SPEED = 4;

    public readonly PhysicComponent physicsComponent = new() { gravY = GRAVITY };
    public FxWaterMap? fxWater;
    public float boundariesMin = float.MinValue, boundariesMax = float.MaxValue;
    public bool isJumping;

    public override void start()
    {
        base.start();
        boat.physicComponent = boat.addComponent(physicsComponent);
        fxWater = GameScene.instance.fxManager.getFirst<FxWaterMap>();
    }

    public void SetBoundaries(float i_Min, float i_Max) => (boundariesMin, boundariesMax) = (i_Min, i_Max);

    public override void update()
    {
        base.update();
        if (isLowerThanWater()) floatUp();
        if (fxWater != null) keepInside(fxWater.getXMin(), fxWater.getXMax());
        keepInside(boundariesMin, boundariesMax);
    }

    void floatUp()
    {
        var up = MathF.Truncate(fxWater!.getHeightAt(boat.px) - boat.py);
        physicsComponent.vy += (up - physicsComponent.vy) * FLOATS;
        if (!isJumping || physicsComponent.vy <= 0) return;
        onLand();
        isJumping = false;
    }

    void keepInside(float min, float max)
    {
        if (boat.px >= min && boat.px <= max) return;
        physicsComponent.vx = 0;
        boat.px = boat.px < min ? min : max;
    }

    public bool isLowerThanWater() => isPointLowerThanWater((int)boat.px, (int)boat.py);
    /// <summary>In whole units: a hand's breadth below is still dry.</summary>
    public bool isPointLowerThanWater(int x, int y) => fxWater != null && fxWater.getHeightAt(x) < y;

    public void jump()
    {
        fxWater?.fakeWaveMedium(boat.px, WAVE_SPEED);
        isJumping = true;
        boat.boatParticle.splashSmall();
    }

    public void onLand()
    {
        fxWater?.fakeWaveMedium(boat.px, WAVE_SPEED);
        boat.boatParticle.splash();
    }
}

/// <summary>The stick sails, the dash jumps.</summary>
public class BoatControl(Boat boat) : VehicleControl
{
    public float speedJump = -15;
    public bool canInput = true;
    /// <summary>Off: a script writes the input.</summary>
    public bool isListenToController = true;
    public bool DEBUG_isAlwaysJump;
    /// <summary>A hit has its own word for it, so that it gives nothing back that a scene has taken meanwhile.</summary>
    public bool isStunned;

    public override void update()
    {
        base.update();
        if (isStunned) return;
        if (isListenToController)
        {
            if (canInput) readStick();
            else moveInput.setTo(0, 0);
        }
        applyThreshold();
        var physic = boat.physicComponent!;
        physic.vx = accelerate(physic.vx, moveInput.x);
        if (boat.boatPhysics.isJumping || !isDashingInput()) return;
        physic.vy = speedJump;
        boat.boatPhysics.jump();
    }

    /// <summary>One button may mean both: at a port it docks.</summary>
    public bool isDashingInput() => DEBUG_isAlwaysJump || helm.isDashingInput() && !(boat.boatTryToLand.canLand() && InputManager.inputOk());
}
