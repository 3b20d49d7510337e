namespace Qvx.Game;

/// <summary>Ends what spawns do to the tempo, also when they are destroyed before their time. A rewind keeps the speeds that it sets itself.</summary>
static class SongTempo
{
    public static void restoreMusic(JukeboxDynamicMusicComponent? music)
    {
        if (music != null && !isRewinding()) music.sfxViewDynamic.playbackSpeed = 1;
    }

    public static void restoreGame()
    {
        if (!isRewinding()) GameSpeed.speed = 1;
    }

    static bool isRewinding() => GameScene.instance.logicManager.getFirstComponent(typeof(SlowDownMusic)) != null;
}
