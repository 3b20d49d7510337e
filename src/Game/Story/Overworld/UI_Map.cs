namespace Qvx.Game;

public class UI_Map(ModelMap modelMap) : UIBase
{
    public readonly ModelMap modelMap = modelMap;
    public readonly MapScene mapScene = new();

    /// <summary>Without maps to walk, the list of songs takes their place.</summary>
    public override void start()
    {
        base.start();
        destroy();
        GameSpeed.speed = 1;
        _ = new UI_Practice();
    }
}
