/*
 * Burns along four rays around one point, and hurts heroes on them during the idle time of its
 * timeline. The constructor builds the art and a set of switched-off shakes, applyParams sets
 * angle, turn, size and shaking, and update tests the rays and then turns the cross. The
 * timeline's callbacks switch the shakes on after the warning and off after the outro. The two
 * foretell methods describe the rays ahead of time, one from parameters and one from a live spawn.
 */
namespace Qvx.Game;

/// <summary>Four rays in a cross, which may turn and tremble while they burn.</summary>
public class Laser4 : Spawn
{
    const int REACH = 2000, SHAKE = 10;

    /// <summary>Of each ray, whatever the size.</summary>
    public float radius = 15;
    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    /// <summary>Degrees.</summary>
    public float angle;
    /// <summary>Hundredths of a degree a step.</summary>
    public float rotateItselfSpeed;
    public float scale = 1;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_LASER4_ANIM;
    public bool shakeOnIdle;
    public readonly List<EffectShakeConstantUI> allShakes = [];

    /// <summary>
    /// The art has to be in place before addShakeToAll and refresh, as both reach it through view,
    /// which fails without a renderComponent.
    /// </summary>
    public Laser4()
    {
        GameScene.instance.enemyManager.add(this);
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.LASER);
        LogicWaitBehind.addToActor(this, crumbles: true);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, modelAnim);
        addShakeToAll();
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new Laser4();

    FlashAnimationView view => renderComponent!.animView;

    public void addShakeToAll()
    {
        addShake(view.anim, SHAKE, SHAKE);
        foreach (var name in (ReadOnlySpan<string>)["rightMc", "leftMc", "upMc", "downMc"])
            addShake((view.anim?.getChildByName(name) as MovieClip)?.firstChild, 0, SHAKE);
    }

    void addShake(DisplayObject? part, int x, int y)
    {
        // Art that lacks a part gives null here, and that part goes without a shake.
        if (part == null) return;
        var shake = EffectShakeConstantUI.addToActorConstant(this, part, x, y);
        shake.enabled = false;
        allShakes.Add(shake);
    }

    public void enableAllShakes(bool on)
    {
        foreach (var shake in allShakes) shake.enabled = on;
    }

    public override void setRandomPos() => placeInView(50, 40);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        angle = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        rotateItselfSpeed = m.getNumber(ModelParamEnum.ROTRATE_ITSELF_SPEED);
        // In percent: 150 gives 1.5, and without the parameter the scale stays as it is. It
        // stretches the art, not REACH.
        if (m.hasParam(ModelParamEnum.SIZE)) scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        shakeOnIdle = m.getBool(ModelParamEnum.AUTO_SHAKE_CAM);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.setAnim(modelAnim);
        view.setScale(scale);
        view.rotation = angle;
        base.refresh();
    }

    public override void onWarningTimeComplete() => enableAllShakes(shakeOnIdle);
    public override void onOutroTimeComplete() => enableAllShakes(false);

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // At angle 30 the first ray's offset is about (1732, 1000), and the others follow at 120,
        // 210 and 300 degrees.
        if (timeline.isInIdleTime())
            for (var ray = 0; ray < 360; ray += 90)
                CollisionCircleComponent.attackTargets(
                    this, Hero.allCollisionEnemy, px, py, radius, MyMath.myCos(angle + ray) * REACH, MyMath.mySin(angle + ray) * REACH);
        // Outside the idle check, so the cross turns during the warning too: a speed of 250 adds
        // 2.5 degrees a step. The rays were tested at the angle before this turn.
        angle += rotateItselfSpeed * 0.01f;
        view.rotation = angle;
    }

    public static void foretell(Forecast ahead) => ahead.rays(4, ahead.m.getNumber(ModelParamEnum.ROTRATE_ITSELF_SPEED) * 0.01f);

    public override void foretell(Foretold danger, float from, float to)
    {
        if (to <= 0) return;
        for (var ray = 0; ray < 360; ray += 90) danger.band(px, py, renderComponent!.animView.rotation + ray, radius, from, to, rotateItselfSpeed * 0.01f);
    }
}
