namespace Qvx.Game;

public class UI_AutoSaveSplash : UIBase
{
    public override void start()
    {
        base.start();
        destroy();
        UI_MainMenu_Intro.loadAndCreateIntro();
    }
}
