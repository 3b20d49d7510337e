namespace Qvx.Game;

public class UI_GameOver_FakeTillItsOver : UIBase;
