namespace Qvx.Game;

/// <summary>An orbit and a rocking of one display object.</summary>
public class EffectRotateUI : ActorComponent
{
    public float rotX, rotY, rotRot;
    public float speedRotX = 1, speedRotY = 1, speedRotRot = 1;
    public float xDistance = 30, yDistance = 15, rotDistance;
    public float vxApplied, vyApplied, rotApplied;
    public DisplayObject? visual;
    public bool isSlowingDown;
    public float speedEaseOfDestroy = 0.99f;

    public static EffectRotateUI addToActor(Actor actor, DisplayObject visual) => actor.addComponent(new EffectRotateUI { visual = visual });

    public static EffectRotateUI addToActorAdvanced(Actor actor, DisplayObject visual, float distX, float distY, float speedRotX, float speedRotY) =>
        actor.addComponent(new EffectRotateUI { visual = visual, xDistance = distX, yDistance = distY, speedRotX = speedRotX, speedRotY = speedRotY });

    public override void start()
    {
        base.start();
        rotX = 90;
        apply();
    }

    void apply()
    {
        if (visual == null) return;
        visual.x += vxApplied = MyMath.myCos(rotX) * xDistance;
        visual.y += vyApplied = MyMath.mySin(rotY) * yDistance;
        if (rotDistance != 0) visual.rotation += rotApplied = MyMath.myCos(rotRot) * rotDistance;
    }

    void takeBack()
    {
        if (visual == null) return;
        visual.x -= vxApplied;
        visual.y -= vyApplied;
        if (rotApplied != 0) visual.rotation -= rotApplied;
        vxApplied = vyApplied = rotApplied = 0;
    }

    public override void update()
    {
        base.update();
        if (visual == null) return;
        takeBack();
        apply();
        rotX = EffectRotate.wrap(rotX + speedRotX * GameSpeed.speed);
        rotY = EffectRotate.wrap(rotY + speedRotY * GameSpeed.speed);
        rotRot = EffectRotate.wrap(rotRot + speedRotRot * GameSpeed.speed);
        if (!isSlowingDown) return;
        xDistance *= speedEaseOfDestroy;
        yDistance *= speedEaseOfDestroy;
        rotDistance *= speedEaseOfDestroy;
        if (shouldDestroyOfSlowDown()) destroyAndRemoveFromActor();
    }

    public void slowDownToDestroy() => isSlowingDown = true;
    public bool isSmallEnough(float n) => n is >= -0.1f and <= 0.1f;
    public bool shouldDestroyOfSlowDown() => isSmallEnough(xDistance) && isSmallEnough(yDistance) && isSmallEnough(rotDistance);

    public void changeVisual(DisplayObject pVisual)
    {
        takeBack();
        visual = pVisual;
    }

    /// <summary>For an owner that has just placed the object anew.</summary>
    public void setBackToStartPos()
    {
        vxApplied = vyApplied = rotApplied = 0;
        rotX = 90;
        rotY = 0;
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
        visual = null;
    }
}

/// <summary>An orbit of a clip, from its full width on.</summary>
public class EffectRotateMC : ActorComponent
{
    public float rotX, rotY;
    public float speedRotX = 1, speedRotY = 1;
    public float xDistance = 30, yDistance = 15;
    public float vxApplied, vyApplied;
    public MovieClip mc = null!;

    public static EffectRotateMC addToActorAdvanced(Actor actor, float distX, float distY, float speedRotX, float speedRotY, MovieClip i_MC) =>
        actor.addComponent(new EffectRotateMC { mc = i_MC, xDistance = distX, yDistance = distY, speedRotX = speedRotX, speedRotY = speedRotY });

    public override void start()
    {
        base.start();
        apply();
    }

    void apply()
    {
        mc.x += vxApplied = MyMath.myCos(rotX) * xDistance;
        mc.y += vyApplied = MyMath.mySin(rotY) * yDistance;
    }

    void takeBack()
    {
        mc.x -= vxApplied;
        mc.y -= vyApplied;
        resetChanges();
    }

    public override void update()
    {
        base.update();
        takeBack();
        apply();
        rotX = EffectRotate.wrap(rotX + speedRotX * GameSpeed.speed);
        rotY = EffectRotate.wrap(rotY + speedRotY * GameSpeed.speed);
    }

    public void SetRandomRot()
    {
        rotX = SeededRandom.Shared.Value() * 360;
        rotY = SeededRandom.Shared.Value() * 360;
    }

    public void resetChanges() => vxApplied = vyApplied = 0;

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}

/// <summary>A slow rocking.</summary>
public class EffectRotateInSin(DisplayObject pVisual) : ActorComponent
{
    public readonly DisplayObject visual = pVisual;
    public float rotSpeed = 1;
    public float rotMax = 10;
    public float rot;
    public float rotApplied;

    public override void update()
    {
        base.update();
        visual.rotation -= rotApplied;
        rot += rotSpeed;
        if (rot >= 360) rot -= 360;
        visual.rotation += rotApplied = MyMath.mySin(rot) * rotMax;
    }

    public override void destroy()
    {
        base.destroy();
        visual.rotation -= rotApplied;
        rotApplied = 0;
    }
}
