/*
 * Drives the music's speed from a tween that starts at speedStart and eases to 1, applying its
 * value at each update. When the tween arrives, the component destroys itself.
 */
namespace Qvx.Game;

/// <summary>Throws the music to another speed, also backwards, and lets it find back to its own.</summary>
public class LogicGlitchMusic(JukeboxDynamicMusicComponent? pMusic) : ActorComponent
{
    public readonly TweenEaseOutNumberComponent tween = new() { gotoValue = 1, ease = 0.1f };

    public readonly JukeboxDynamicMusicComponent? music = pMusic;
    public float speedStart = 10;
    public Callback? callbackOnEnd;

    public override void start()
    {
        base.start();
        tween.value = speedStart;
        tween.callbackOnReach = new Callback(hasFinished);
        actor!.addComponent(tween);
    }

    public override void update()
    {
        base.update();
        SongTempo.setMusic(music, tween.value);
    }

    void hasFinished()
    {
        // The final value is set here because the component is removed before another update could
        // apply it.
        SongTempo.setMusic(music, tween.value);
        destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        // Ending early calls callbackOnEnd too; this check keeps it to one call.
        if (destroyed) return;
        base.destroy();
        tween.destroyAndRemoveFromActor();
        callbackOnEnd?.call();
    }
}
