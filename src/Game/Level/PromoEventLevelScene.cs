namespace Qvx.Game;

public class PromoEventLevelScene : GameplayScene
{
    public static void startPromoEventModeFromBeginning() { }
    public static void startPromoEventQZModeFromBeginning() { }
}
