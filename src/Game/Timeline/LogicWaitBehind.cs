namespace Qvx.Game;

/// <summary>
/// Who is only announced hides nobody: it waits behind the heroes and all that strikes. With its strike it comes forward, to the bottom of its own layer,
/// and a rewind takes it back.
/// </summary>
/// <param name="crumbles">What is left of it after its time hurts nobody any more, and goes back, too.</param>
/// <param name="isBody">It is large, warns for long, and would hide the marks of others: it waits behind them.</param>
public class LogicWaitBehind(bool crumbles, bool isBody) : ActorComponent
{
    public static LogicWaitBehind addToActor(Spawn spawn, bool crumbles = false, bool isBody = false) =>
        spawn.addComponent(new LogicWaitBehind(crumbles, isBody));

    public override void update()
    {
        base.update();
        refresh();
    }

    /// <summary>Also for a newcomer, whose first update comes a picture later, and for whoever has just changed its look.</summary>
    public override void refresh()
    {
        base.refresh();
        if (started && actor is Spawn { destroyed: false, renderComponent.animView: { } view } spawn)
            place(view, !spawn.timeline.isWarningTimeComplete() || crumbles && spawn.timeline.isIdleTimeComplete(), isBody);
    }

    /// <summary>For those who strike by a clock of their own.</summary>
    public static void place(FlashAnimationView view, bool belongsBehind, bool isBody = false)
    {
        // a boss or a song may have given it another look or another layer meanwhile
        if (view is not { anim: { } clip, visual: { } layer }) return;
        var layers = CameraFlashContainers.instance;
        var behind = isBody ? layers.announcedBodyVisual : layers.announcedVisual;
        if (belongsBehind == (clip.parent == behind)) return;
        // what comes first lies in front
        (belongsBehind ? behind : layer).addChildAt(clip, 0);
    }
}
