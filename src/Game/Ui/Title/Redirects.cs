/*
 * Opens a successor screen from the constructor of an outdated one, which then removes itself in
 * start. A subclass needs nothing but the action that opens its successor. The figure view at the
 * end is separate: it moves a clip between a resting, a used and a staying frame.
 */
namespace Qvx.Game;

/// <summary>Screens of old that only open their successors.</summary>
public abstract class Redirect : UIBase
{
    /// <summary>
    /// Runs during construction, so the successor is already requested when start destroys this
    /// screen.
    /// </summary>
    protected Redirect(Action open) => open();

    public override void start()
    {
        base.start();
        destroy();
    }
}

public class DEPRECATED_UI_IntroToTitle(bool i_ShowBlackFlash) : Redirect(UI_MainMenu_Intro.loadAndCreateIntro)
{
    public readonly bool i_ShowBlackFlash = i_ShowBlackFlash;
}

public class DEPRECATED_UI_MainMenu_ArcadeMode() : Redirect(() => UI_MainMenu02_Challenge.create());
public class DEPRECATED_UI_MainMenu_ArcadeMode_Console() : Redirect(() => UI_MainMenu02_Challenge.create());
public class DEPRECATED_UI_MainMenu_ArcadeMode_Promo : DEPRECATED_UI_MainMenu_ArcadeMode;
public class DEPRECATED_UI_MainMenu_ArcadeMode_Promo_Qab : DEPRECATED_UI_MainMenu_ArcadeMode;
public class DEPRECATED_UI_MainMenu_First_Console() : Redirect(() => UI_MainMenu02.create());
public class DEPRECATED_UI_MainMenu_LocalWireless() : Redirect(UI_MainMenu_Intro.loadAndCreateIntro);
public class DEPRECATED_UI_MainMenu_Online() : Redirect(() => UI_MainMenu02.create());
public class DEPRECATED_UI_MainMenu_OnlineFriends() : Redirect(() => UI_MainMenu02.create());

/// <summary>A figure that is scanned, and stays so.</summary>
public class FigureScanView : ViewBase
{
    const int RESTS = 58, IS_USED = 70, STAYS = 71;

    public bool FigureUsed;
    readonly LogicGotoFrame logicGoto;

    public FigureScanView(Actor pActor, DisplayObject pVisual) : base(pActor, pVisual) => logicGoto = pActor.addComponent(new LogicGotoFrame(RESTS, visualMc));

    /// <summary>
    /// Sends the clip to frame 70 and calls back on arrival. FigureUsed is not touched here.
    /// </summary>
    public void PlayUseAnim(Callback animCompleteCallback) => (logicGoto.frame, logicGoto.callbackOnReach) = (IS_USED, animCompleteCallback);

    public override void refresh()
    {
        base.refresh();
        // Whoever changes FigureUsed must call refresh to see it: true holds frame 71, just past
        // the use animation's end at 70, and false goes back to frame 1.
        visualMc?.gotoAndStop(FigureUsed ? STAYS : 1);
    }
}
