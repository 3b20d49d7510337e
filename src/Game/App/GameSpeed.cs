namespace Qvx.Game;

/// <summary>The speed of the whole game: 1 in play, 0 while a scene is paused, negative while the song runs backwards.</summary>
public static class GameSpeed
{
    public static float speed = 1;

    public static float getSpeed() => speed;

    /// <summary>Milliseconds of the last step.</summary>
    public static float getDeltaTime() => FlashUtils.lastDeltaTime * 1000;

    /// <summary>The last step in sixtieths of a second.</summary>
    public static float getDeltaTimeInFrame() => FlashUtils.lastDeltaTimeInFrame;
}
