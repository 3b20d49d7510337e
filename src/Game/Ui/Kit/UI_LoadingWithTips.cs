namespace Qvx.Game;

public class UI_LoadingWithTips : UIBase;
