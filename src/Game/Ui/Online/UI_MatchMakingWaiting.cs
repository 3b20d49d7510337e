namespace Qvx.Game;

public enum UI_Matchmaking_Mode { Global, Friends }

/// <summary>Four pieces hop until there is a room. Back leads to the menu, and so does whatever goes wrong.</summary>
public class UI_MatchMakingWaiting : UIBase
{
    const int IDLE_FRAME = 80;

    public readonly UI_Matchmaking_Mode m_Mode;
    public readonly LogicGotoFrame logicGoto;

    public UI_MatchMakingWaiting(UI_Matchmaking_Mode mode) : base(ModelFlashAnimationEnum.UI_LOBBYSTART)
    {
        m_Mode = mode;
        logicGoto = addComponent(new LogicGotoFrame(IDLE_FRAME, visual));
        renderComponent!.animView.stop();
    }
}
