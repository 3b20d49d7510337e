/*
 * Declares a screen type that adds nothing of its own to UIBase.
 */
namespace Qvx.Game;

public class UI_AutoSaveSplash : UIBase;
