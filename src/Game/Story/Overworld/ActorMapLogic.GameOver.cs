namespace Qvx.Game;

public partial class ActorMapLogic
{
    const int BLACK = 30;

    /// <summary>The drum throws the hero out.</summary>
    void startTransitionGameOvered()
    {
        transitionWithFX = false;
        EffectFlashColor.create(0, BLACK).callback = new Callback(afterFadeOfGameOver);
        showHero(false);
    }

    void afterFadeOfGameOver()
    {
        if (destroyed) return;
        var thrown = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, script.GetGameOverNodeAnim(modelSongFromInGame!), (int)heroCursor.px, (int)heroCursor.py);
        thrown.AddEndCallback(new Callback<GameEffect>(_ => endTransitionGameOver()));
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
