namespace Qvx.Game;

/// <summary>Gives the music the speed of a number that its owner sends on its way; the whole game may follow.</summary>
public class LogicTweenMusic(JukeboxDynamicMusicComponent? pMusic) : ActorComponent
{
    public readonly JukeboxDynamicMusicComponent? music = pMusic;
    public readonly TweenNumberComponent tween = new() { value = 1, gotoValue = 1 };
    public bool autoSyncGameSpeed;

    public override void start()
    {
        base.start();
        actor!.addComponent(tween);
    }

    public override void update()
    {
        base.update();
        SongTempo.setMusic(music, tween.value);
        if (autoSyncGameSpeed) SongTempo.setGame(tween.value);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        tween.destroyAndRemoveFromActor();
    }
}
