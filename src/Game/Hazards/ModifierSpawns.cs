namespace Qvx.Game;

/// <summary>What acts once, when its time has come, and is gone in its first step.</summary>
public abstract class OneShotSpawn : Spawn
{
    protected OneShotSpawn() => GameScene.instance.enemyManager.add(this);

    public override void setRandomPos() { }

    public override void update()
    {
        base.update();
        destroy();
    }
}

/// <summary>Pulls others to one side of the screen.</summary>
public class ApplyGravToAllEnemy : OneShotSpawn
{
    public float gravX, gravY;

    public static Spawn create() => new ApplyGravToAllEnemy();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var pull = Utils.minMax(m.getNumber(ModelParamEnum.SPEED) * 0.1f, 0, 5);
        var side = m.getSide();
        gravX = side.isRight() ? pull : side.isLeft() ? -pull : 0;
        gravY = side.isDown() ? pull : side.isUp() ? -pull : 0;
        foreach (var target in MetaSpawnTarget.getActors(this))
            if (target.physicComponent is { } physic)
                (physic.gravX, physic.gravY) = (gravX, gravY);
    }
}

/// <summary>Sends others away, all alike.</summary>
public class ApplyVelocityToAllEnemy : OneShotSpawn
{
    public static Spawn create() => new ApplyVelocityToAllEnemy();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        float vx = m.getNumber(ModelParamEnum.VX), vy = m.getNumber(ModelParamEnum.VY);
        foreach (var target in MetaSpawnTarget.getActors(this))
            if (target.physicComponent is { } physic)
                (physic.vx, physic.vy) = (vx, vy);
    }
}

/// <summary>Makes any actor hurt the heroes, and lets their shots hit it.</summary>
public class LogicHitHero : ActorComponent
{
    const int RADIUS = 60;

    public CollisionCircleComponent? circleColComponent;

    public override void start()
    {
        base.start();
        circleColComponent = CollisionCircleComponent.addToActor(actor!);
        circleColComponent.callbackOnCollision = new Callback(onCollision);
        circleColComponent.setTargets(Hero.allCollisionEnemy);
        circleColComponent.circleCol.radius = RADIUS;
        Enemy.allCollision.push(circleColComponent);
    }

    /// <summary>The hero who is hit sees to it.</summary>
    public void onCollision() { }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (circleColComponent != null) Enemy.allCollision.remove(circleColComponent);
        circleColComponent = null;
    }
}
