/*
 * Holds the callback it is given; its two static methods do nothing.
 */
namespace Qvx.Game;

public class UI_SeizureWarning(Callback pOnEndCallback) : UIBase
{
    public readonly Callback pOnEndCallback = pOnEndCallback;

    public static void createToIntro() { }
    public static void UnitTestIntro() { }
}
