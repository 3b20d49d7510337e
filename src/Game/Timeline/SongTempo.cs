namespace Qvx.Game;

/// <summary>What spawns do to the tempo. A rewind, or the end of the game, keeps the speeds that it sets itself.</summary>
static class SongTempo
{
    public static void setMusic(JukeboxDynamicMusicComponent? music, float speed)
    {
        if (music != null && !isWinding()) music.sfxViewDynamic.playbackSpeed = speed;
    }

    public static void setGame(float speed)
    {
        if (!isWinding()) GameSpeed.speed = speed;
    }

    static bool isWinding() =>
        GameScene.instance?.logicManager is { } logic
            && (logic.getFirstComponent(typeof(SlowDownMusic)) ?? logic.getFirstComponent(typeof(SlowDownMusicToGameOver))) != null;
}
