/*
 * Supplies a fresh component on each call; attaching it to an actor is left to the caller.
 */
namespace Qvx.Game;

public class EffectFlashColor : ActorComponent
{
    public static EffectFlashColor create(uint color, int fadeOutTime) => new();
}
