namespace Qvx.Game;

/// <summary>Announces the extra lives and gives them.</summary>
public class UI_AssistMode : UIBase
{
    const float HOLD_MS = 750;

    public readonly ActorNormalLevelLogic logic;
    public Callback? callbackOnEnd;

    public UI_AssistMode(ActorNormalLevelLogic pLogic) : base(ModelFlashAnimationEnum.UI_ASSISTMODE)
    {
        logic = pLogic;
        setPos(100, 675);
        if (child("detailsMc")?.getChildByName("assistTxt") is TextField txt) txt.text = TextFactory.AUTO_OPTION_CASUAL_MODE_MENU_OPTION.getText();
        CallbackTimerEffect.addWaitCallFctToActor(this, addLifeToHero, HOLD_MS, false);
        CallbackTimerEffect.addWaitCallFctToActor(this, onEnd, 2 * HOLD_MS, false);
        refresh();
    }

    public void addLifeToHero()
    {
        logic.hasAcceptedAssistMode = true;
        logic.logicPlayers.refreshPlayersLivesFromAssist();
    }

    public void onEnd()
    {
        callbackOnEnd?.call();
        destroy();
    }
}
