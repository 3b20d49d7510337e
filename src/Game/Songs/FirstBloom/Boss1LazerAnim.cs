namespace Qvx.Game;

/// <summary>A head that turns a laser from its left to its right. Then it rages.</summary>
public class Boss1LazerAnim : Spawn
{
    const int RADIUS = 30, REACH = 1200, BURSTS_AT = 700, BURSTS = 8, BURSTS_AFTER = 100;
    const float SCALE = 1.75f;

    public int numExplosion;

    public Boss1LazerAnim()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.BOSS_1_LAZER_ANIM_ANIM);
        renderComponent.animView.setScale(SCALE);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.BOSS_LASER);
        setRandomPos();
        GameScene.instance.enemyManager.destroyAll<Boss1HeadKarvosk>();
    }

    public static Spawn create() => new Boss1LazerAnim();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.boundsFOV.y + 100);

    public override void update()
    {
        base.update();
        if (destroyed || !timeline.isInIdleTime()) return;
        var angle = renderComponent!.animView.getCurrentFrame() * 4 - 180;
        float cos = MyMath.myCos(angle), sin = MyMath.mySin(angle);
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, RADIUS, cos * REACH, sin * REACH);
        TimerBasedOnMusic.addWaitCallFctToActor(this, () => explode(px + cos * BURSTS_AT, py + sin * BURSTS_AT), BURSTS_AFTER);
    }

    void explode(float x, float y)
    {
        for (var i = 0; i < BURSTS; i++)
        {
            var (offsetX, offsetY) = BossExplosions.place(this, ++numExplosion);
            GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM, x + offsetX, y + offsetY);
        }
    }

    public override void onOutroTimeComplete()
    {
        const string boss = "boss1";
        var next = new Boss1HeadKarvosk { name = boss, metaSpawn = metaSpawn.child(1) };
        next.setPos(px, py);
        next.logicListen.name = boss;
        next.receiveMessage("Karvosk");
        next.renderComponent!.animView.setScale(renderComponent!.animView.scaleX);
        BossMoves.blink(next, 5);
        destroy();
    }
}
