/*
 * Shows a drawn line of hexagons at the angle that the song gives, and hands its end over to the
 * clip when it starts.
 */
namespace Qvx.Game;

/// <summary>A line of hexagons that is played once. It hurts by its art.</summary>
public class FxHexagonLine : EffectSpawn
{
    public FxHexagonLine() => show(layers.enemyVisual, ModelFlashAnimationEnum.FX_HEGAGON_LINE_ANIM);

    public static Spawn create() => new FxHexagonLine();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        view.setAnim(m.getFlashAnimStr("visual", ModelFlashAnimationEnum.FX_HEGAGON_LINE_ANIM));
        view.rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        refresh();
    }

    public override void start()
    {
        base.start();
        endWithClip();
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        var frame = renderComponent!.animView.getCurrentFrame();
        // Both times count down with the clip: at frame 30 there are 90 left to the first and 120
        // to the second.
        danger.both(px, py, renderComponent!.animView.rotation, 28, 120 - frame, 150 - frame);
    }
}
