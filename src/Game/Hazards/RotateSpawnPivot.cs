/*
 * Provides two spawns without art that move other actors, which they look up through
 * MetaSpawnTarget when applyParams() runs. For each target they add a logic component to
 * themselves, not to the target. RotateSpawnPivot leaves the motion to LogicRotateSpawnPivot and
 * hands it eases for speed and radius. RotateSpawnPivotPos uses LogicRotateSpawnPivotPos, which
 * takes distance and starting angle from where the target stands and places it anew on each
 * update. Both destroy themselves when their outro time is complete.
 */
namespace Qvx.Game;

/// <summary>Swings other spawns around a point of the screen until its outro is over. It shows nothing itself.</summary>
public class RotateSpawnPivot : Spawn
{
    /// <summary>Degrees in all, or a step.</summary>
    public float speed;
    /// <summary>
    /// Handed on only when speedAsDegrees is false.
    /// </summary>
    public float targetSpeed;
    public bool speedAsDegrees;
    public float targetRadius = -1;
    public bool rotateVisual;
    public ModelEase speedEase = ModelEaseEnum.EASE_LINEAR, radiusEase = ModelEaseEnum.EASE_LINEAR;
    public readonly List<LogicRotateSpawnPivot> list = [];

    public RotateSpawnPivot() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new RotateSpawnPivot();

    public override void setRandomPos() { }
    public override void onOutroTimeComplete() => destroy();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        speed = m.getNumberStr("speed");
        targetSpeed = m.getNumberStr("targetSpeed");
        speedEase = getEase(m.getStringStr("speedEasing"), "Speed");
        speedAsDegrees = m.getBoolStr("speedAsDegrees");
        targetRadius = m.getNumberStr("targetRadius");
        radiusEase = getEase(m.getStringStr("radiusEasing"), "Radius");
        rotateVisual = m.getBoolStr("rotateVisual");
        // Has to come last, as swing() hands the fields read above to each logic; setting them
        // later does not reach the ones already made.
        foreach (var target in MetaSpawnTarget.getActors(this)) swing(target, m);
    }

    static ModelEase getEase(string id, string what)
    {
        var ease = ModelEaseEnum.getFromId(id);
        // A misspelled ease costs an entry in the log, not the whole spawn.
        if (!ease.isNull) return ease;
        Log.Error($"Unsupported {what} Easing type, reverting to Linear.");
        return ModelEaseEnum.EASE_LINEAR;
    }

    void swing(Actor target, MetaSpawnParamGroup m)
    {
        var logic = new LogicRotateSpawnPivot(target);
        logic.setParams(m);
        if (speedAsDegrees) logic.setSpeedDegrees(speed, speedEase);
        else logic.setSpeedConstant(speed, targetSpeed, speedEase);
        logic.setTargetRadius(targetRadius, radiusEase);
        logic.setRotateVisual(rotateVisual);
        list.Add(addComponent(logic));
    }
}

/// <summary>Sends other spawns around a point, each at its distance: in a circle, or in a figure when the speeds differ.</summary>
public class RotateSpawnPivotPos : Spawn
{
    /// <summary>Degrees a step.</summary>
    public readonly Point speed = new(1, 1);
    /// <summary>The point is one of the screen; otherwise it counts from each target.</summary>
    public bool isAbsolute;
    public readonly List<LogicRotateSpawnPivotPos> list = [];

    public RotateSpawnPivotPos() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new RotateSpawnPivotPos();

    public override void setRandomPos() { }
    public override void onOutroTimeComplete() => destroy();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        speed.setTo(m.getNumberStr("speedX"), m.getNumberStr("speedY"));
        isAbsolute = m.getBoolStr("absolute");
        foreach (var target in MetaSpawnTarget.getActors(this))
        {
            var logic = new LogicRotateSpawnPivotPos(target) { speedX = speed.x, speedY = speed.y };
            // An entry with targets must carry a position. If it is absolute, they all share one
            // pivot; if not, each gets its own: 100, 0 sends a target at 300, 200 around 400, 200.
            if (isAbsolute) logic.setPositionAbsolute(m.getPosition()!);
            else logic.setPositionRelative(m.getPosition()!);
            list.Add(addComponent(logic));
        }
    }
}

/// <summary>Moves one spawn around a point.</summary>
public class LogicRotateSpawnPivotPos(Actor target) : ActorComponent
{
    /// <summary>
    /// Targets such as RoundSpikes can go back to a pool and serve again, so the actor is reached
    /// through Held and skipped when that gives null.
    /// </summary>
    readonly Held held = new(target);
    readonly float initX = target.px, initY = target.py;

    public readonly Point pivot = new();
    public float rotX, rotY;
    public float distance;
    public float speedX = 1, speedY = 1;

    public void setPositionAbsolute(MetaSpawnParamPosition position) => turnAround(position.xInWorldWithoutRandom(), position.yInWorldWithoutRandom());
    public void setPositionRelative(MetaSpawnParamPosition position) => turnAround(initX + position.xAsNumber(), initY + position.yAsNumber());

    /// <summary>
    /// Must run before the first update, or pivot and distance are still 0 and the target lands on
    /// 0, 0. Both angles start as the bearing from the pivot to the target, so it sets out from
    /// where it stood.
    /// </summary>
    void turnAround(float x, float y)
    {
        pivot.setTo(x, y);
        distance = MathFlash.sqrt(MyMath.distSquared(initX, initY, x, y));
        rotX = rotY = MyMath.GetRotationFromVelocity(initX - x, initY - y);
    }

    public override void update()
    {
        base.update();
        // With the pivot at 200, 200 and the target starting at 300, 200, speeds of 1 and 1 bring
        // it to 200, 300 after 90 updates. Speeds of 1 and 2 bring it to the pivot itself, since
        // the sine of 180 is 0.
        rotX += speedX;
        rotY += speedY;
        checkToUpdateTarget();
    }

    public void checkToUpdateTarget() =>
        held.target?.setPos(pivot.x + MyMath.myCos(rotX) * distance, pivot.y + MyMath.mySin(rotY) * distance);
}
