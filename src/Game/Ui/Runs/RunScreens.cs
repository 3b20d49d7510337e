namespace Qvx.Game;

public class UI_EndDemo : UIBase;

public class UI_Tutorial : UIBase
{
    public static void showTuto(Callback callbackOnClose) => callbackOnClose.call();
}
