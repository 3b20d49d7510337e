namespace Qvx.Game;

public class UI_MainMenu02 : UIBase
{
    public static void create() { }
    public static void loadAndCreateSkipIntro() { }
}
