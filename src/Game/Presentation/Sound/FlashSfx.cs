namespace Qvx.Game;

public class FlashSfx
{
    public float position { get; set; }
    public float volume { get; set; } = 1;

    public float getLength() => 0;
}
