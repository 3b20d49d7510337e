/*
 * Brings the hero back onto the map after a lost level, in steps chained by callbacks. The hero is
 * hidden while the black clears, then one of three ways follows: a jump ashore, a timed ejection
 * from the tree, or a throw effect. The first and the last end in endTransitionGameOver, which
 * calls script.onEndTransition; the tree's way hands over to EjectHeroFromBossNode.
 */
namespace Qvx.Game;

public partial class ActorMapLogic
{
    const int BLACK = 30, THROWN = 60;

    /// <summary>The drum throws the hero out.</summary>
    void startTransitionGameOvered()
    {
        transitionWithFX = false;
        EffectFlashColor.create(0, BLACK).callback = new Callback(afterFadeOfGameOver);
        showHero(false);
    }

    void afterFadeOfGameOver()
    {
        // The fade goes on after the call that started it, so the map can be destroyed before this
        // callback comes.
        if (destroyed) return;
        // that drum swims beside the shore
        if (script is LogicMapVolcan_Entry isles && modelSongFromInGame!.isEquals(ModelStoryCheckpointEnum.VOLCAN_ENTRY_1))
        {
            showHero(true);
            isles.JumpAshore(new Callback(endTransitionGameOver));
            return;
        }
        var thrown = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, script.GetGameOverNodeAnim(modelSongFromInGame!), (int)heroCursor.px, (int)heroCursor.py);
        // the hollow tree throws further than a drum
        if (script is LogicMapParadise_Entry tree && modelSongFromInGame!.isEquals(ModelStoryCheckpointEnum.PARADISE_ENTRY_BOSS))
            CallbackWaitEffect.addWaitCallFctToActor(this, () => eject(tree), THROWN);
        else thrown.AddEndCallback(new Callback<GameEffect>(_ => endTransitionGameOver()));
    }

    void eject(LogicMapParadise_Entry tree)
    {
        showHero(true);
        tree.EjectHeroFromBossNode();
    }

    void endTransitionGameOver()
    {
        if (destroyed) return;
        showHero(true);
        script.onEndTransition();
    }

    void showHero(bool b)
    {
        var alpha = b ? 1 : 0;
        heroCursor.heroRenderer.animView.anim!.alpha = alpha;
        heroCursor.heroRenderer.animShadowView.anim!.alpha = alpha * 0.5f;
    }
}
