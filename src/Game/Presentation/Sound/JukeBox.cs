namespace Qvx.Game;

public class JukeBox : Actor
{
    public static void fadeAllSoundToDestroy(int steps) { }
    public static void fadeAllMusicToDestroy(int steps) { }
}
