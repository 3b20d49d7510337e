namespace Qvx.Game;

/// <summary>
/// What only one song has, as large as the room lets it. It stands there hatched until it strikes, and then it may go its way, always where the music is,
/// until all of it has left the view. It hurts by its art.
/// </summary>
public class Giant : Enemy
{
    public GiantWay way;
    /// <summary>Marks all of its way.</summary>
    public bool marksWay;
    /// <summary>The size of what hits.</summary>
    float width, height;
    /// <summary>For what keeps its place in the view: where the camera was.</summary>
    (float X, float Y)? seenFrom;

    public static Spawn create() => new Giant();

    public Giant()
    {
        // those that come in from far outside are on their way
        removeComponent(logicDestroyOutSideOfCamBounds);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.PIECE);
        LogicWaitBehind.addToActor(this, crumbles: true, isBody: true);
        setRandomPos();
    }

    protected override bool hurtsByCircle => false;

    public override void setRandomPos() => placeInView(0, 0);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        way = new(m) { X = px, Y = py };
        (width, height) = (m.getNumber(ModelParamEnum.WIDTH), m.getNumber(ModelParamEnum.HEIGHT));
        marksWay = m.getBool(ModelParamEnum.SHADOW_VISIBLE);
        var camera = CameraFlash.mainCamera;
        seenFrom = m.getBool(ModelParamEnum.FOLLOW_CAM) ? (camera.px, camera.py) : null;
        var look = m.getFlashAnimStr("customChoice");
        renderComponent!.setAnim(AppearLooks.isCalm ? ModelFlashAnimationEnum.getFromId(look.id + "_PS") : look);
        goOn();
    }

    public override void start()
    {
        base.start();
        if (marksWay) DangerZone.refreshDangerZone();
    }

    public override void update()
    {
        // first: what is shown must stand where it hits
        goOn();
        base.update();
    }

    void goOn()
    {
        var since = timeline.isWarningTimeComplete() ? timeline.getTimeSinceStrike() : -timeline.getTimeLeftWarning();
        (px, py, var angle) = way.at(since, timeline.getTimeLeftOutro());
        if (seenFrom is { } from) moveBy(CameraFlash.mainCamera.px - from.X, CameraFlash.mainCamera.py - from.Y);
        var view = renderComponent!.animView;
        (view.scaleX, view.scaleY, view.rotation) = (way.Looks * way.Size, way.Size, angle);
    }

    public override void onWarningTimeComplete()
    {
        if (marksWay) DangerZone.refreshDangerZone();
    }

    public override void drawDangerZone(DangerZone zone)
    {
        if (!marksWay || timeline.isWarningTimeComplete()) return;
        var view = CameraFlash.mainCamera.boundsFOV;
        var (endX, endY, _) = way.at(metaSpawn.getTimeline().outroAsNumber() / (way.ComesBack ? 2 : 1), float.MaxValue);
        float left = MathF.Max(view.left, MathF.Min(px, endX) - width / 2), right = MathF.Min(view.right, MathF.Max(px, endX) + width / 2);
        float top = MathF.Max(view.top, MathF.Min(py, endY) - height / 2), bottom = MathF.Min(view.bottom, MathF.Max(py, endY) + height / 2);
        if (right > left && bottom > top) zone.drawRectangle(left, top, right - left, bottom - top);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (marksWay) DangerZone.refreshDangerZone();
    }

    /// <summary>As many discs as it is long.</summary>
    public override void foretell(Foretold danger, float from, float to)
    {
        if (to <= 0) return;
        var radius = MathF.Max(1, MathF.Min(width, height) / 2);
        float stepX = way.SpeedX / EngineTime.STEPS_PER_SECOND, stepY = way.SpeedY / EngineTime.STEPS_PER_SECOND;
        if (stepX == 0 && stepY == 0)
        {
            danger.both(px, py, renderComponent!.animView.rotation + (height > width ? 90 : 0), radius, from, to, MathF.Max(width, height) / 2);
            return;
        }
        var count = Math.Max(1, (int)(MathF.Max(width, height) / radius / 2 + 0.5f));
        for (var i = 0; i < count; i++)
        {
            float place = (i - (count - 1) / 2f) * radius * 2, x = width > height ? place : 0, y = width > height ? 0 : place;
            danger.add(new(px + x - stepX * from, py + y - stepY * from, stepX, stepY, radius, 0, from, to, 0));
        }
    }
}

/// <summary>Where a giant is at each moment; times are milliseconds from its strike on. Whoever writes levels asks, too.</summary>
/// <param name="SpeedX">Units a second.</param>
/// <param name="Turns">Degrees a second, also before it strikes: one sees which way round it will go.</param>
/// <param name="ComesBack">Half of its time it goes or turns there, and then home again.</param>
public readonly record struct GiantWay(float X, float Y, float SpeedX, float SpeedY, float Angle, float Turns, float Size, bool ComesBack)
{
    const float SECOND = 1000, PERCENT = 0.01f;

    public GiantWay(MetaSpawnParamGroup m)
        : this(
            m.getPosition()?.xAsNumber() ?? 0, m.getPosition()?.yAsNumber() ?? 0, 0, 0, m.getNumber(ModelParamEnum.ROTATION_OFFSET),
            m.getNumber(ModelParamEnum.ROT_SPEED), m.getNumber(ModelParamEnum.SIZE) * PERCENT, m.getBool(ModelParamEnum.REVERSED))
    {
        var (sin, cos) = StableMathF.SinCos(m.getNumber(ModelParamEnum.DIRECTION) * MathF.PI / 180);
        (SpeedX, SpeedY) = (m.getNumber(ModelParamEnum.SPEED) * cos, m.getNumber(ModelParamEnum.SPEED) * sin);
    }

    /// <summary>It looks where it goes: -1 to the left.</summary>
    public int Looks => SpeedX < -1 ? -1 : 1;

    public (float X, float Y, float Angle) at(float since, float left)
    {
        var on = MathF.Max(0, ComesBack ? MathF.Min(since, left) : since) / SECOND;
        return (X + SpeedX * on, Y + SpeedY * on, Angle + Turns * (ComesBack ? on : since / SECOND));
    }
}
