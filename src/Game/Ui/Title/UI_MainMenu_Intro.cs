namespace Qvx.Game;

public class UI_MainMenu_Intro : UIBase
{
    public static void loadAndCreateIntro() => UI_MainMenu02.loadAndCreateSkipIntro();
    public static UI_MainMenu_Intro createIntroNoLoading() => new();

    public void skipToEnd()
    {
        destroy();
        UI_MainMenu02.createSkipIntro();
    }
}
