namespace Qvx.Game;

/// <summary>What the heroes shoot when they have full power. It hits enemies.</summary>
public class FullPowerAmmo : Ammo
{
    public FullPowerAmmo()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.FX_FULL_POWER_AMMO);
        physicComponent = PhysicComponent.addToActor(this);
        circleColComponent!.setTargets(Enemy.allCollision);
    }

    /// <summary>Its clip points up.</summary>
    public override void start()
    {
        base.start();
        renderComponent!.animView.rotation = MyMath.GetRotationFromVelocity(-physicComponent!.vx, -physicComponent.vy) - 90;
    }
}

/// <summary>A column of light that stands where it was fired, as long as its clip lasts.</summary>
public class FullPowerAmmoLazer : Ammo
{
    const int PAUSE = 5, HARMLESS = 21;
    /// <summary>Of the strands of light, in milliseconds.</summary>
    const int DELAY = 15, OUTRO = 100;

    public readonly SimpleTimer simpleTimer = new() { waitMax = PAUSE };

    public FullPowerAmmoLazer()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.FX_FULL_POWER_LAZER);
        renderComponent.animView.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        renderComponent.animView.addEndCallback(new Callback(destroy));
        physicComponent = PhysicComponent.addToActor(this);
        // whoever fires it names its targets
        circleColComponent!.setTargets(Hero.allCollisionEnemy);
        EffectShake.addToActor(this, 50, 0);
        addComponent(simpleTimer);
    }

    public override void start()
    {
        base.start();
        createDNALine(true);
        createDNALine(false);
    }

    /// <summary>Light winds up around it when it is meant for the last boss.</summary>
    void createDNALine(bool reversed)
    {
        if (GameScene.instance.enemyManager.getFirst<BossFinal2>() is not { } boss) return;
        var entry = MetaSpawn.createInTime(ModelSpawnEnum.DNA_LINE, boss.timeline.getJukeboxPosition());
        entry.getTimeline().setWarning(0);
        entry.getTimeline().setOutro(OUTRO);
        var line = new FxDNALine();
        line.initWithMetaspawn(entry);
        line.setPos(px, py);
        (line.rotation, line.widthSpeed, line.width, line.delay, line.size, line.distBetweenDot) = (270, 2, 50, DELAY, 20, 20);
        (line.reversed, line.isFullPowerParticle, line.modelAnim) = (reversed, true, ModelFlashAnimationEnum.FX_FULL_POWER_LAZER_PARTICLE);
    }

    public override void update()
    {
        base.update();
        if (!destroyed) checkToDmg();
    }

    public bool canDoDmg() => renderComponent!.animView.getCurrentFrame() < HARMLESS;

    public void checkToDmg()
    {
        if (simpleTimer.isCompleted() && canDoDmg()) simpleTimer.reset();
    }
}
