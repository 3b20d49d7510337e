/*
 * Holds entry points for promotional and demo play whose bodies are empty, so calling them starts
 * nothing.
 */
namespace Qvx.Game;

public class PromoEventLevelScene : GameplayScene
{
    public static void startPromoEventModeFromBeginning() { }
    public static void startPromoEventQZModeFromBeginning() { }
}

/// <summary>Plays by itself where nobody plays.</summary>
public class DemoLevelScene : GameplayScene
{
    public static void startRandomDemoLevel() { }
}
