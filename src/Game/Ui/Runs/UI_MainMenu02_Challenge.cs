/*
 * Holds a screen class whose static create does nothing when called.
 */
namespace Qvx.Game;

public class UI_MainMenu02_Challenge : UIBase
{
    public static void create() { }
}
