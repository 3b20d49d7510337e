/*
 * Slows music and game through one tween on the music component and ends itself once the speed is
 * back. The constructor joins the enemy manager, applyParams starts the slide and a timer,
 * backToNormal turns the tween round, and reaching normal speed calls destroy.
 */
namespace Qvx.Game;

/// <summary>Slows music and game down together for two seconds and lets them recover.</summary>
public class SlowDownEffect : Spawn
{
    const float SLOWEST = 0.03f;
    const float SLOWER = 0.03f;
    const float FASTER = 0.02f;
    /// <summary>
    /// Counted from applyParams, so the slide down is part of it and the recovery comes on top.
    /// </summary>
    const float LENGTH_MS = 2000;

    LogicTweenMusic? tweenMusic;

    public SlowDownEffect() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new SlowDownEffect();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        tweenMusic = addComponent(new LogicTweenMusic(JukeBox.currentMusicComponent) { autoSyncGameSpeed = true });
        tweenMusic.tween.gotoValue = SLOWEST;
        tweenMusic.tween.ease = SLOWER;
        CallbackTimerEffect.addWaitCallFctToActor(this, backToNormal, LENGTH_MS, false);
    }

    void backToNormal()
    {
        tweenMusic!.tween.gotoValue = 1;
        tweenMusic.tween.ease = FASTER;
        tweenMusic.tween.callbackOnReach = new Callback(destroy);
    }

    public override void destroy()
    {
        // A second call must not set the speeds again. Ending early, even before applyParams has
        // made the tween, still puts the game speed back to 1 unless a rewind holds it.
        if (destroyed) return;
        base.destroy();
        SongTempo.setMusic(tweenMusic?.music, 1);
        SongTempo.setGame(1);
    }
}
