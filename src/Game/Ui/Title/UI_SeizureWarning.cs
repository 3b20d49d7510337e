namespace Qvx.Game;

public class UI_SeizureWarning(Callback pOnEndCallback) : UIBase
{
    public readonly Callback pOnEndCallback = pOnEndCallback;

    public static void createToIntro() => _ = new UI_SeizureWarning(new Callback(MainGame.instance.startFromIntro));
    public static void UnitTestIntro() => createToIntro();

    public override void start()
    {
        base.start();
        destroy();
        pOnEndCallback.call();
    }
}
