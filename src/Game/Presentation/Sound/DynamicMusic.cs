namespace Qvx.Game;

public class DynamicMusic
{
    public float position { get; set; }
    public float playbackSpeed { get; set; } = 1;

    public void play() { }
    public void stop() { }
}
