/*
 * Holds the length of the last step, in seconds and in sixtieths of a second, for GameSpeed to
 * read.
 */
namespace Qvx.Game;

public static class FlashUtils
{
    public static float lastDeltaTime;
    public static float lastDeltaTimeInFrame = 1;
}
