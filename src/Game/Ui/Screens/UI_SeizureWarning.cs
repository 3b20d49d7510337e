namespace Qvx.Game;

public class UI_SeizureWarning : UIBase
{
    public static void createToIntro() { }
    public static void UnitTestIntro() { }
}
