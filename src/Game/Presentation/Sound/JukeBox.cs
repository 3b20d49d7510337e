namespace Qvx.Game;

public class JukeBox : Actor
{
    public static float MUSIC_VOLUME = 1, SFX_VOLUME = 1;
    public static JukeboxDynamicMusicComponent? currentMusicComponent;

    public static JukeboxSfxComponent? playSound(ModelSound row) => null;
    public static JukeboxSfxComponent? startPreview(Sound sound) => null;
    public static void fadeAllSoundToDestroy(int steps) { }
    public static void fadeAllMusicToDestroy(int steps) { }
}
