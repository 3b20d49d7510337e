namespace Qvx.Game;

/// <summary>Swings one spawn around a point, by an angle or at a speed, and may pull it in or push it out meanwhile.</summary>
public class LogicRotateSpawnPivot(Actor target) : ActorComponent
{
    readonly Held held = new(target);
    readonly float initX = target.px, initY = target.py;

    public readonly Point pivot = new(), delta = new();
    /// <summary>Degrees since the start.</summary>
    public float rot;
    public float radius = -1;
    public float curTime, duration;
    public float speedConstant = 1, targetSpeedConstant;
    public bool isSpeedDegrees;
    /// <summary>The whole angle.</summary>
    public float maxRot;
    public ModelEase speedEase = ModelEaseEnum.EASE_LINEAR, radiusEase = ModelEaseEnum.EASE_LINEAR;
    public float initRadius = -1, targetRadius = -1;
    public bool rotateVisual;
    public float initRot;

    // no time is over at once
    float curTimePercent => duration <= 0 ? 1 : curTime / duration;

    public void setParams(MetaSpawnParamGroup m)
    {
        var position = m.getPosition()!;
        (pivot.x, pivot.y) = (position.xInWorldWithoutRandom(), position.yInWorldWithoutRandom());
        (delta.x, delta.y) = (initX - pivot.x, initY - pivot.y);
        initRadius = delta.length;
        duration = m.getTimeline().outroAsNumber();
    }

    /// <summary>Degrees a step, from the first speed to the second.</summary>
    public void setSpeedConstant(float speed, float targetSpeed, ModelEase ease) =>
        (isSpeedDegrees, speedConstant, targetSpeedConstant, speedEase) = (false, speed, targetSpeed, ease);

    public void setSpeedDegrees(float value, ModelEase ease) => (isSpeedDegrees, maxRot, speedEase) = (true, value, ease);

    /// <summary>Below 0 the distance stays.</summary>
    public void setTargetRadius(float radius, ModelEase ease) => (targetRadius, radiusEase) = (radius, ease);

    public void setRotateVisual(bool value)
    {
        rotateVisual = value;
        if (!value) return;
        if (held.target?.renderComponent?.animView is { anim: not null } view)
        {
            initRot = view.rotation;
            return;
        }
        Log.Error("Unable to rotate visual on a target that doesn't have a renderComponent.");
        rotateVisual = false;
    }

    public override void update()
    {
        base.update();
        curTime += FlashUtils.myGetDeltaTime();
        if (isSpeedDegrees) rot = between(0, maxRot, speedEase);
        else rot += speedEase.easeFct(speedConstant, targetSpeedConstant, curTimePercent) * GameSpeed.speed;
        radius = getRadius();
        checkToUpdateTarget();
    }

    public float getRadius() => targetRadius < 0 ? initRadius : between(initRadius, targetRadius, radiusEase);

    // some curves swing beyond their ends
    float between(float from, float to, ModelEase ease) =>
        Utils.minMax(ease.easeFct(from, to, curTimePercent), MathF.Min(from, to), MathF.Max(from, to));

    public void checkToUpdateTarget()
    {
        if (held.target is not { } actor) return;
        if (targetRadius >= 0) delta.normalize(radius);
        // the tables' half degrees would show on a slow swing
        float angle = rot * (MathFlash.PI / 180), cos = MathFlash.cos(angle), sin = MathFlash.sin(angle);
        actor.setPos(pivot.x + delta.x * cos - delta.y * sin, pivot.y + delta.x * sin + delta.y * cos);
        if (!rotateVisual || actor.renderComponent is not { animView: var view } render) return;
        view.rotation = rot + initRot;
        render.refresh();
    }

    /// <summary>Whatever the steps were, it ends exactly.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (isSpeedDegrees) rot = maxRot;
        if (targetRadius >= 0) radius = targetRadius;
        if (isSpeedDegrees || targetRadius >= 0) checkToUpdateTarget();
    }
}
