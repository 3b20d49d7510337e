namespace Qvx.Game;

/// <summary>
/// A clip of a map that plays as a scene. Its table says which clip that is, and what happens on which frame. Until it plays it waits unseen on its first
/// frame; while it plays it has the walk, and the view if there is a "camFollowMc" in it.
/// <code>drop = new(map, DROP, this); ... drop.play(onEnd); ... drop.giveBack();</code>
/// </summary>
public class MapClip
{
    readonly LogicMap map;
    readonly ICues cues;
    readonly object scene;
    readonly LogicGotoFrame driver;
    readonly LogicCamFollowMovieClip? view;
    ActorComponent? watch;

    public readonly MovieClip clip;

    /// <param name="scene">Whose deeds the table names.</param>
    public MapClip(LogicMap map, ICues cues, object scene)
    {
        (this.map, this.cues, this.scene) = (map, cues, scene);
        clip = map.get(cues.path);
        driver = map.actor!.addComponent(new LogicGotoFrame(1, clip));
        if (clip.getChildByName("camFollowMc") is MovieClip place) view = map.actor.addComponent(new LogicCamFollowMovieClip(place) { enabled = false });
        wait(false);
    }

    /// <summary>On its first frame.</summary>
    public void wait(bool visible)
    {
        driver.hideAtStart();
        if (visible) driver.showFromStart();
        FlashAnimationView.recurStop(clip);
        watch?.destroyAndRemoveFromActor();
        watch = null;
    }

    /// <summary>From its first frame to its last. Without an action for its end it gives back what it has taken.</summary>
    public void play(Action? onEnd = null)
    {
        wait(true);
        playTo(clip.totalFrames, onEnd);
    }

    /// <summary>On from where it stands, and there it rests.</summary>
    public void playTo(int frame, Action? onReach = null)
    {
        driver.callbackOnReach = new Callback(onReach ?? giveBack);
        map.hold(this);
        if (view != null) map.lookWith(view);
        if (watch == null)
        {
            driver.playFromStart();
            watch = cues.watch(clip, map.actor!, scene);
        }
        driver.frame = frame;
    }

    /// <summary>It waits in the picture, and holds nobody.</summary>
    public void stand(int frame)
    {
        driver.quickGoto(frame);
        driver.showFromStart();
    }

    /// <summary>The walk, and the view unless another scene has it by now.</summary>
    public void giveBack()
    {
        map.release(this);
        if (map.isLookingWith(view)) map.lookWith(null);
    }

    /// <summary>Its last picture, or nothing: it is over, perhaps since an earlier visit.</summary>
    public void finish(bool visible)
    {
        driver.quickGoto(clip.totalFrames);
        driver.invisibleOnFirstFrame = false;
        driver.invisibleOnLastFrame = !visible;
        clip.visible = visible;
    }
}
