/*
 * Gives each blade of one border clip its own on/off logic. All start switched on,
 * onOutroTimeComplete switches them off, and update removes the effect when they have gone back.
 */
namespace Qvx.Game;

/// <summary>Blades grow around the whole view, stay, and go back. They hurt by their art.</summary>
public class FxBorderHardcore : EffectSpawn
{
    readonly List<LogicOnOffNextFrame> list = [];

    public FxBorderHardcore()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.ENEMY_BORDER_HARDCORE);
        for (var child = clip!.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip blade)
            {
                // Stopped so that the clip doesn't play by itself beside the logic that toggles
                // it.
                blade.stop();
                list.Add(addComponent(new LogicOnOffNextFrame(blade) { isOn = true }));
            }
        setRandomPos();
    }

    public static Spawn create() => new FxBorderHardcore();

    public override void setRandomPos() => setPos(-Canvas.WIDTH / 2f, -Canvas.HEIGHT / 2f);

    public override void onOutroTimeComplete()
    {
        foreach (var blade in list) blade.setOnOff(false);
    }

    public override void update()
    {
        base.update();
        // One blade still on, or not yet back on frame 1, keeps the whole border.
        foreach (var blade in list)
            if (blade.isOn || blade.visualToToggle.currentFrame > 1)
                return;
        destroy();
    }
}
