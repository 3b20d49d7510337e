namespace Qvx.Game;

public class JukeboxSfxComponent : ActorComponent
{
    public readonly FlashSfx sfxView = new();
    public Callback? callbackOnDestroy;

    public void play() { }
    public void stop() { }
    public void fadeTo(float volume, int steps) { }
    public void fadeToDestroy(int steps) { }
}
