/*
 * Derives a screen from UIBase without adding anything to it.
 */
namespace Qvx.Game;

public class UI_MainMenu_StorySelect : UIBase;
