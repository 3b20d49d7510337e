namespace Qvx.Game;

/// <summary>Floods an empty scene with clips that drift apart: whatever flickers while many come and go can be seen here.</summary>
public class LogicDEBUGFlickingTest : ActorComponent
{
    const float DRIFT = 0.25f;

    int num;

    public override void start()
    {
        base.start();
        MainGame.instance.gameSceneManager.loadScene(new GameScene());
    }

    public override void update()
    {
        base.update();
        createParticle();
        createParticle();
    }

    void createParticle()
    {
        var effect = GameEffectPlayOnce.createStaticFx(UIBase.defaultUIContainer, ModelFlashAnimationEnum.ENEMY_APPEAR_ANIM, 640, 360);
        var physic = PhysicComponent.addToActor(effect);
        physic.gravX = drift();
        physic.gravY = drift();
        effect.name = effect.renderComponent!.animView.anim!.name = $"enemy{++num}";
    }

    static float drift() => MathFlash.random() * 2 * DRIFT - DRIFT;
}
