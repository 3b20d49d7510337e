namespace Qvx.Game;

/// <summary>The speed of the whole game: 1 in play, 0 while a scene is paused, negative while the song runs backwards.</summary>
public static class GameSpeed
{
    public static float speed = 1;

    /// <summary>For what runs out after a while: it stands still while the song runs backwards, so that a rewind never lengthens it.</summary>
    public static float forward => MathF.Max(0, speed);

    public static float getSpeed() => speed;

    /// <summary>Milliseconds since the start.</summary>
    public static float getTime() => FlashUtils.myGetTime();

    /// <summary>Milliseconds of the last step.</summary>
    public static float getDeltaTime() => FlashUtils.myGetDeltaTime();

    /// <summary>The last step in sixtieths of a second.</summary>
    public static float getDeltaTimeInFrame() => FlashUtils.lastDeltaTimeInFrame;

    internal static void reset() => speed = 1;
}
