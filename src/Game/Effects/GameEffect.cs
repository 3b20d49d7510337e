/*
 * Gives an actor an animation and enters it in the scene's effect manager on Init. The short
 * createFx attaches the clip and leaves placing to the caller; the long one builds on it, then
 * sets the position and refreshes.
 */
namespace Qvx.Game;

/// <summary>An actor that only shows an animation.</summary>
public class GameEffect : VisualColActor
{
    public override void Init()
    {
        base.Init();
        GameScene.instance.fxManager.add(this);
    }

    public static GameEffect createFx(DisplayObjectContainer visualContainer, ModelFlashAnimation animId)
    {
        var effect = new GameEffect();
        effect.renderComponent = RenderComponent.addToActor(effect, visualContainer, animId);
        return effect;
    }

    public static GameEffect createFx(DisplayObjectContainer visualContainer, ModelFlashAnimation animId, float x, float y)
    {
        var effect = createFx(visualContainer, animId);
        effect.setPos(x, y);
        effect.refresh();
        return effect;
    }
}
