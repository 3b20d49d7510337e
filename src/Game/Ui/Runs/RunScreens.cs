namespace Qvx.Game;

/// <summary>Stands still while the level behind it is paused.</summary>
public interface IPausableScreen
{
    void pause();
    void unpause();
}

public class UI_Tutorial : UIBase
{
    public static void showTuto(Callback callbackOnClose) => callbackOnClose.call();
}
