namespace Qvx.Game;

/// <summary>An orbit around wherever a thing is: an ellipse for equal speeds, a figure for others.</summary>
public abstract class Orbit : ActorComponent
{
    /// <summary>Phases in degrees.</summary>
    public float rotX, rotY;
    public float speedRotX = 1, speedRotY = 1;
    public float xDistance = 30, yDistance = 15;
    /// <summary>The offset in the position now.</summary>
    public float vxApplied, vyApplied;

    protected abstract void move(float x, float y);

    public override void start()
    {
        base.start();
        applyChanges();
    }

    public virtual void applyChanges() =>
        move(vxApplied = MyMath.myCos(rotX) * xDistance, vyApplied = MyMath.mySin(rotY) * yDistance);

    public virtual void cancelPreviousChanges()
    {
        move(-vxApplied, -vyApplied);
        resetChanges();
    }

    /// <summary>After somebody has set the thing down: what was added before is gone, and must not be taken back.</summary>
    public void resetChanges() => vxApplied = vyApplied = 0;

    protected void turn()
    {
        rotX = wrap(rotX + speedRotX * GameSpeed.speed);
        rotY = wrap(rotY + speedRotY * GameSpeed.speed);
    }

    // a rewind may turn it by several rounds a step
    protected static float wrap(float angle) => angle > 360 ? angle % 360 : angle < 0 ? angle % 360 + 360 : angle;

    public override void destroy()
    {
        base.destroy();
        cancelPreviousChanges();
    }
}
