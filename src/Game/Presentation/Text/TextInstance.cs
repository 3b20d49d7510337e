namespace Qvx.Game;

public class TextInstance
{
    public string getText() => "";
}
