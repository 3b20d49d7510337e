/*
 * Screen that keeps the given map model beside its own MapScene.
 */
namespace Qvx.Game;

public class UI_Map(ModelMap modelMap) : UIBase
{
    public readonly ModelMap modelMap = modelMap;
    public readonly MapScene mapScene = new();
}
