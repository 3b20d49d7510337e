namespace Qvx.Game;

/// <summary>A map that is only a film: nobody walks on it, and it leads on by itself.</summary>
public abstract class LogicMapFilm : LogicMap
{
    public override void start()
    {
        base.start();
        sitDown();
    }

    public override void placeHeroAndCamOnNode(MetaMapNode? metaNode)
    {
        base.placeHeroAndCamOnNode(metaNode);
        sitDown();
    }

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        sitDown();
    }

    /// <summary>The hero is in the film, if at all, and the view belongs to it.</summary>
    void sitDown()
    {
        hold(this);
        showHero(false);
        logicCamStatic.enabled = camera.enabled = camera.follow.enabled = false;
    }
}
