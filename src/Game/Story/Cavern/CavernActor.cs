namespace Qvx.Game;

/// <summary>Somebody in the cavern who does one thing after the other. What it does now may have the hero, and the view.</summary>
public class CavernActor : GameEffect
{
    readonly LogicMapCavern map;
    readonly LogicCamFollowMovieClip logicCam;

    public FlashAnimationView view => renderComponent!.animView;

    /// <param name="parent">Its place on the map.</param>
    public CavernActor(LogicMapCavern map, MovieClip parent, ModelFlashAnimation idle)
    {
        this.map = map;
        renderComponent = RenderComponent.addToActor(this, parent, idle);
        logicCam = map.actor!.addComponent(new LogicCamFollowMovieClip(parent) { enabled = false });
    }

    /// <summary>The players only watch.</summary>
    public void play<T>(Cues<T> scene, T who) where T : class
    {
        act(scene, who);
        map.hold(this);
        if (view.anim?.getChildByName("camFollowMc") is not MovieClip place) return;
        logicCam.visual = place;
        map.lookWith(logicCam);
        map.logicCamBreath.stopBreath();
    }

    /// <summary>The players go on meanwhile.</summary>
    public void act<T>(Cues<T> scene, T who) where T : class => scene.play(view, who);

    public void wait(ModelFlashAnimation idle)
    {
        view.setAnim(idle);
        view.isLooping = true;
        view.play();
    }

    /// <summary>As it was at the end, since an earlier visit.</summary>
    public void stayAtEnd(ModelFlashAnimation scene)
    {
        view.setAnim(scene);
        view.isLooping = false;
        view.gotoAndStop(view.anim!.totalFrames);
    }

    public void giveBack()
    {
        map.showHero();
        map.release(this);
        if (!map.isLookingWith(logicCam)) return;
        map.lookWith(null);
        map.logicCamBreath.startBreath();
    }
}
