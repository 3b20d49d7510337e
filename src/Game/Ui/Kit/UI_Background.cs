namespace Qvx.Game;

public class UI_Background : UIBase
{
    public static void hide() { }
}
