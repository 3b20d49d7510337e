namespace Qvx.Game;

public class Sound
{
    public AudioClip? clip;
}
