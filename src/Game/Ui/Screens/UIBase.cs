/*
 * Keeps the actor managers and the container that screens share; reset replaces both managers but
 * leaves defaultUIContainer as it is.
 */
namespace Qvx.Game;

public class UIBase : Actor
{
    public static ActorObjectManager manager = new() { debugName = "Screens" };
    public static ActorObjectManager uiFxManager = new();
    public static DisplayObjectContainer defaultUIContainer = null!;

    internal static void reset()
    {
        manager = new ActorObjectManager { debugName = "Screens" };
        uiFxManager = new ActorObjectManager();
    }
}
