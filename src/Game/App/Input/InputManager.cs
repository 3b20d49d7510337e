/*
 * Offers an update step that does nothing and changes no state.
 */
namespace Qvx.Game;

public static class InputManager
{
    public static void update() { }
}
