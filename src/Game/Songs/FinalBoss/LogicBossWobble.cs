namespace Qvx.Game;

/// <summary>Makes a still drawing breathe and sway, each child a little later than the one before.</summary>
public class LogicBossWobble
{
    const int LATER = 10;
    const float SWAY = 10, SMALL_SWAY = 5;

    public readonly Actor actor;
    public readonly MovieClip bossMc;
    public readonly List<EffectBreathingInScale> list = [];

    public LogicBossWobble(Actor actor, MovieClip bossMc)
    {
        (this.actor, this.bossMc) = (actor, bossMc);
        for (var child = bossMc.firstChild; child != null; child = child.nextSibling)
        {
            list.Add(actor.addComponent(new EffectBreathingInScale(child as MovieClip) { rot = LATER * list.Count }));
            // two of its steps in one of the game's
            var sway = EffectRotateUI.addToActorAdvanced(actor, child, child.name.Contains("part") ? SMALL_SWAY : SWAY, 0, 2 * 1, 2 * 1.5f);
            sway.start();
            (sway.rotX, sway.rotY) = (MathFlash.random() * 360, MathFlash.random() * 360);
        }
    }
}
