namespace Qvx.Game;

/// <summary>
/// Does something a number of times, with a pause in between. It is an actor of its own: whoever asked for it may be gone by then, and it ends with its scene.
/// </summary>
public class Repeated : Actor
{
    readonly int count;
    readonly float pause;
    readonly Action<int> deed;
    /// <summary>Without one it follows the game's speed.</summary>
    readonly TimelineComponent? music;
    readonly float begin;
    float passed;
    int done;

    Repeated(int count, float pause, Action<int> deed, bool followsMusic)
    {
        (this.count, this.pause, this.deed) = (count, pause, deed);
        GameScene.instance.fxManager.add(this);
        if (!followsMusic) return;
        music = TimelineComponent.addToActor(this);
        begin = music.getTimeMs();
    }

    /// <summary>The first time comes within the next step; the pause is in milliseconds.</summary>
    public static void start(int count, float pause, Action<int> deed, bool followsMusic = false) => _ = new Repeated(count, pause, deed, followsMusic);

    public override void update()
    {
        base.update();
        passed = music == null ? passed + GameSpeed.getDeltaTime() * GameSpeed.forward : music.getTimeMs() - begin;
        for (; done < count && passed >= done * pause; done++) deed(done);
        // what is wound back begins anew with whoever asked for it
        if (done == count || passed < 0) destroy();
    }
}
