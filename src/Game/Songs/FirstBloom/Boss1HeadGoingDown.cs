namespace Qvx.Game;

/// <summary>A head that slides down through the view and sends beams from its sides.</summary>
public class Boss1HeadGoingDown : Spawn
{
    const int SPEED = 5;

    public Boss1HeadGoingDown()
    {
        var enemies = GameScene.instance.enemyManager;
        enemies.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.BOSS_1_HEADONLY_ANIM);
        renderComponent.animView.gotoAndStop(1);
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.vy = SPEED;
        setRandomPos();
        refresh();
        enemies.destroyFirstXOfClass(1, typeof(Boss1HeadGoingDown));
        enemies.destroyAll<Boss1Spin>();
        enemies.destroyAll<Boss1>();
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new Boss1HeadGoingDown();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.boundsFOV.y);

    public override void receiveMessage(string text)
    {
        if (text == "shoot") shoot();
    }

    void shoot()
    {
        EffectKickBack.addToActor(this, 0, -30);
        var beam = new BeamOnCamEdge();
        beam.syncWithMusic(ModelSpawnEnum.BEAM_ON_CAMEDGE, this);
        beam.setPos(px, py);
        beam.pointTo(draw(0) < 0.5f ? ModelSideEnum.LEFT : ModelSideEnum.RIGHT);
        beam.skipWarningTime();
    }
}
