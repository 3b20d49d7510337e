using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>What hatches from the frame of the press: a snake with a look of its own.</summary>
public class BossFinal2Caterpillar : PyramidSnake
{
    public BossFinal2Caterpillar()
    {
        (distBetweenPart, distBetweenPartHead) = (60, 50);
        modelBody = FX_CATERPILLAR_BODY_ANIM;
    }

    public new static Spawn create() => new BossFinal2Caterpillar();

    public override void buildRenderer() =>
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, FX_CATERPILLAR_HEAD_ANIM);

    // whoever makes it places it
    public override void setRandomPos() { }

    public override void start()
    {
        base.start();
        setModelAnim(FX_CATERPILLAR_HEAD_ANIM, FX_CATERPILLAR_BODY_ANIM);
        sendHeadFirst();
        refresh();
    }
}
