namespace Qvx.Game;

/// <summary>A name card of the feast; on every beat it shows somebody else who plays there.</summary>
public class LogicMapParadise_MusicBy : ActorComponent
{
    readonly MovieClip anim;

    public LogicMapParadise_MusicBy(LogicMapParadise map, MovieClip pAnim)
    {
        anim = pAnim;
        anim.visible = false;
    }

    public void startDance() => anim.visible = true;
    public void switchAndDance() { }
}

/// <summary>The other name card. The press looks for its own name on it.</summary>
public class LogicMapParadise_DesignBy : ActorComponent
{
    readonly MovieClip anim_designBy;

    public LogicMapParadise_DesignBy(LogicMapParadise map, MovieClip pAnim_designBy)
    {
        anim_designBy = pAnim_designBy;
        anim_designBy.visible = false;
    }

    public void startDance()
    {
        anim_designBy.visible = true;
        anim_designBy.gotoAndStop(1);
    }

    public void onBeat() { }
    public void startAnim() { }
}
