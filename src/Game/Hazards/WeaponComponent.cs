namespace Qvx.Game;

/// <summary>Fires projectiles from its actor, one at each call. When, where to and how fast is its owner's business.</summary>
public class WeaponComponent : ActorComponent
{
    /// <summary>Where they leave, counted from the actor.</summary>
    public readonly Point startOffset = new();
    /// <summary>What they attack.</summary>
    public VectorFlash<CollisionCircleComponent>? targets;
    /// <summary>An actor with physics and a constructor without arguments.</summary>
    public Type ammoClass = typeof(RedAmmo);

    public static WeaponComponent addToActor(Actor actor) => actor.addComponent(new WeaponComponent());

    public virtual void shoot(float vx, float vy)
    {
        if (enabled) shootAmmo(ammoClass, targets, actor!.px + startOffset.x, actor.py + startOffset.y, vx, vy);
    }

    /// <summary>Being in the managers of enemies and of projectiles, a shot is updated twice a step: it flies at double its velocity.</summary>
    public static Actor shootAmmo(Type ammoClass, VectorFlash<CollisionCircleComponent>? targets, float x, float y, float vx, float vy)
    {
        var shot = (Actor)Activator.CreateInstance(ammoClass)!;
        GameScene.instance.ammoManager.add(shot);
        shot.setPos(x, y);
        shot.physicComponent!.vx = vx;
        shot.physicComponent.vy = vy;
        shot.getComponent<CollisionCircleComponent>()?.setTargets(targets);
        LogicDestroyOutsideOfCamBounds.addToActor(shot);
        return shot;
    }
}

/// <summary>A ring of projectiles, on top of the velocity asked for.</summary>
public class WeaponCircleComponent : WeaponComponent
{
    const float DISTANCE = 20;

    public float ammoNum;
    public float circleVelocity;
    /// <summary>Degrees.</summary>
    public float rotOffset;

    public static WeaponCircleComponent addWeaponCircleToActor(Actor actor) => actor.addComponent(new WeaponCircleComponent());

    /// <summary>Other values count only until the first update, for owners that fire at once.</summary>
    public override void start()
    {
        base.start();
        ammoNum = circleVelocity = 10;
    }

    public override void shoot(float vx, float vy)
    {
        for (var i = 0; i < ammoNum; i++)
        {
            var angle = i * (360 / ammoNum) + rotOffset;
            float cos = MyMath.myCos(angle), sin = MyMath.mySin(angle);
            startOffset.x = cos * DISTANCE;
            startOffset.y = sin * DISTANCE;
            base.shoot(cos * circleVelocity * 0.25f + vx, sin * circleVelocity * 0.25f + vy);
        }
    }
}

/// <summary>A fan of projectiles around the direction of fire.</summary>
public class WeaponSpreadComponent : WeaponComponent
{
    public float ammoNum = 1;
    /// <summary>From the first to the last projectile, in degrees.</summary>
    public float angle;

    public static WeaponSpreadComponent addWeaponSpreadToActor(Actor actor) => actor.addComponent(new WeaponSpreadComponent());

    // in a full ring the first and the last would fly the same way
    public override void start()
    {
        base.start();
        if (angle >= 360) angle -= 360 / ammoNum;
    }

    public override void shoot(float vx, float vy)
    {
        if (ammoNum <= 1)
        {
            base.shoot(vx, vy);
            return;
        }
        var first = MyMath.GetRotationFromVelocity(vx, vy) - angle / 2;
        var speed = MathFlash.sqrt(vx * vx + vy * vy);
        for (var i = 0; i < ammoNum; i++)
        {
            var rotation = first + i * angle / (ammoNum - 1);
            base.shoot(MyMath.myCos(rotation) * speed, MyMath.mySin(rotation) * speed);
        }
    }
}

/// <summary>A row of projectiles across the direction of fire.</summary>
public class WeaponWallAmmo : WeaponComponent
{
    public float ammoNum = 1;
    /// <summary>The length of the row.</summary>
    public float totalDistance = 15;

    public static WeaponWallAmmo addWeaponWallToActor(Actor actor) => actor.addComponent(new WeaponWallAmmo());

    public override void shoot(float vx, float vy)
    {
        if (ammoNum < 2)
        {
            base.shoot(vx, vy);
            return;
        }
        var across = MyMath.GetRotationFromVelocity(vx, vy) + 90;
        var gaps = (int)(ammoNum - 1);
        float stepX = MyMath.myCos(across) * totalDistance / gaps, stepY = MyMath.mySin(across) * totalDistance / gaps;
        float x = startOffset.x, y = startOffset.y;
        for (var i = 0; i < ammoNum; i++)
        {
            var fromMiddle = i - gaps / 2f;
            startOffset.x = x + stepX * fromMiddle;
            startOffset.y = y + stepY * fromMiddle;
            base.shoot(vx, vy);
        }
        startOffset.x = x;
        startOffset.y = y;
    }
}

/// <summary>One projectile at a time; the aim sways from shot to shot.</summary>
public class WeaponWaveComponent : WeaponComponent
{
    /// <summary>How far the aim sways to either side, in degrees.</summary>
    public float angle;
    /// <summary>How far it moves on at each shot; 360 is a whole sway.</summary>
    public float angleSpeed = 1;
    public float rotOffset;

    public new static WeaponWaveComponent addToActor(Actor actor) => actor.addComponent(new WeaponWaveComponent());

    public override void shoot(float vx, float vy)
    {
        var rotation = MyMath.GetRotationFromVelocity(vx, vy) + MyMath.mySin(rotOffset) * angle;
        var speed = MathFlash.sqrt(vx * vx + vy * vy);
        rotOffset += angleSpeed;
        base.shoot(MyMath.myCos(rotation) * speed, MyMath.mySin(rotation) * speed);
    }
}
