namespace Qvx.Game;

public class UI_MainMenu_Intro : UIBase
{
    public static void loadAndCreateIntro() => UI_MainMenu02.create();
}
