/*
 * Moves a saw along a rail and strikes with a bar that lies across that rail. The physics
 * component drifts the whole actor, effectRotate slides the saw inside the view, and turning the
 * view by angle turns saw, rail and bar together. Parameters land in the public fields, and
 * refresh hands them on to the components. Each update shows the bar, strikes in the idle time,
 * then turns. The message "fadeOut" sets cancelDamage, which ends the strikes and the forecast
 * while the effects shrink the saw.
 */
namespace Qvx.Game;

/// <summary>A saw blade that slides along a rail, while all of it may drift and turn. It stays until a message makes it fade out.</summary>
public class SawOnRail : Spawn
{
    /// <summary>Of the bar across the rail, which hurts as long as the entry lasts.</summary>
    const int RADIUS = 25, HALF_BAR = 200;
    const int FADE = 30;
    /// <summary>Of the bar's clip.</summary>
    const int WARNS = 1, HURTS = 2;

    static readonly Messages<SawOnRail> MESSAGES = new() { { "fadeOut", saw => saw.fadeOut() } };

    public float speed = 5;
    /// <summary>Degrees.</summary>
    public float angle, direction;
    public float scale = 1;
    public readonly EffectRotateUI effectRotate;
    /// <summary>How far it slides to either side.</summary>
    public float widthRotate = 100;
    public float speedRotate = 3;
    public bool showWarning = true;
    public bool warningDoDmg;
    /// <summary>Hundredths of a degree a step.</summary>
    public float rotateItselfSpeed;
    public bool cancelDamage;

    public SawOnRail()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_SAW_ON_RAIL_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        effectRotate = EffectRotateUI.addToActor(this, part("saw")!);
        // Must come last, as refresh writes to the render, physics and rotation components made
        // above.
        refresh();
    }

    public static Spawn create() => new SawOnRail();

    FlashAnimationView view => renderComponent!.animView;

    /// <summary>
    /// Looks the child up anew on each call and switches its updateInternal off. The result is null
    /// when the art has no child of that name, so callers skip that piece.
    /// </summary>
    DisplayObject? part(string name)
    {
        var found = view.anim?.getChildByName(name);
        if (found != null) found.updateInternal = false;
        return found;
    }

    public override void setRandomPos() => placeInView(50, 40);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        direction = m.getNumber(ModelParamEnum.DIRECTION);
        speed = m.getNumber(ModelParamEnum.SPEED);
        showWarning = m.getBool(ModelParamEnum.SHOW_WARNING);
        angle = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        speedRotate = m.getNumber(ModelParamEnum.SPEED_ROTATE);
        widthRotate = m.getNumber(ModelParamEnum.WIDTH_ROTATE);
        rotateItselfSpeed = m.getNumber(ModelParamEnum.ROTRATE_ITSELF_SPEED);
        warningDoDmg = m.getBool(ModelParamEnum.WARNING_DO_DMG);
        refresh();
    }

    /// <summary>
    /// Speed, direction, speedRotate, widthRotate and scale take effect only through this method,
    /// so call it after changing them. The angle is also applied by each update.
    /// </summary>
    public override void refresh()
    {
        if (destroyed) return;
        view.rotation = angle;
        physicComponent!.vx = MyMath.myCos(direction) * speed;
        physicComponent.vy = MyMath.mySin(direction) * speed;
        effectRotate.speedRotX = effectRotate.speedRotY = speedRotate;
        // With no x distance the saw slides along the view's own y axis, which is the line of the
        // rail.
        effectRotate.xDistance = 0;
        effectRotate.yDistance = widthRotate;
        if (part("saw") is { } saw) saw.scaleX = saw.scaleY = scale;
        if (part("center") is { } rail) showRail(rail);
        base.refresh();
    }

    void showRail(DisplayObject rail)
    {
        rail.visible = showWarning && widthRotate > 0;
        // A width of 100 gives half the height of the art. A rail of no width is hidden and keeps
        // scale 1.
        rail.scaleY = widthRotate > 0 ? widthRotate / 200 : 1;
        if (!warningDoDmg) return;
        rail.alpha = 1;
        rail.scaleX = 0.2f;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var hurts = timeline.isInIdleTime() && !cancelDamage;
        showBar(hurts);
        if (hurts) attack();
        // A speed of 50 turns it by half a degree a step. The turn follows the strike, so the bar
        // hits at the angle it had before.
        angle += rotateItselfSpeed * 0.01f;
        view.rotation = angle;
    }

    /// <summary>Before the entry's time it only warns.</summary>
    void showBar(bool hurts)
    {
        if (part("barMc") is not MovieClip bar) return;
        bar.visible = hurts || (timeline.isInWarningTime() && metaSpawn.getTimeline().hasOutroTime());
        bar.gotoAndStop(hurts ? HURTS : WARNS);
    }

    void attack()
    {
        // The circle starts at one end of the bar and sweeps to the other: at angle 0 from px -
        // 200 to px + 200.
        float x = MyMath.myCos(angle) * HALF_BAR, y = MyMath.mySin(angle) * HALF_BAR;
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px - x, py - y, RADIUS, 2 * x, 2 * y);
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public void fadeOut()
    {
        // A second message finds the fading component and changes nothing, so the effects are not
        // stacked.
        if (getComponent<LogicFadeInAlphaToDestroy>() != null) return;
        LogicFadeInAlphaToDestroy.addToActor(this);
        EffectFadeOut.addToActor(this, FADE, 0xFFFFFF);
        var shrink = EffectScaleBackTo1.addToActor(this, 1, 1);
        // Both targets are set to 0 to make it shrink away instead of ending at scale 1.
        shrink.scaleGotoX = shrink.scaleGotoY = 0;
        cancelDamage = true;
        view.anim?.SetVisualColEnabledRecur(false);
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (cancelDamage) return;
        // Gives two bands, at angle + 90 and angle + 270, one for each half of the rail. A width
        // of 100 makes each 140 long.
        for (var end = 90; end < 360; end += 180) danger.band(px, py, angle + end, 40 * scale, 0, Foretold.FOREVER, length: widthRotate + 40);
    }
}
