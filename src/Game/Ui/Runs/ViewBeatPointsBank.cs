/*
 * Passes a coin's value, cast to uint, to the shared reward animation's bank.
 */
namespace Qvx.Game;

/// <summary>Where coins go.</summary>
public class ViewBeatPointsBank(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public virtual void add(ModelCoin coin) => MetaGameProgress.instance.metaRewardAnimation.AddBpInBank((uint)coin.coinValue);
}
