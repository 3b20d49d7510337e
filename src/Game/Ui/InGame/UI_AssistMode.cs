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
        if (child("detailsMc>sunAnimMc") is not { } sun) return;
        var wait = 2;
        foreach (var actor in GameScene.instance.heroManager.actorList)
        {
            if (actor is not Hero hero) continue;
            var life = new FxUIHeroAssist(sun, hero);
            CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(life, () => fly(life), wait, false);
            wait += 10;
        }
    }

    static void fly(FxUIHeroAssist life)
    {
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_CHALLENGE_RIBBON_TO_COIN, 0.25f);
        life.startAnim();
    }

    public void onEnd()
    {
        callbackOnEnd?.call();
        destroy();
    }
}
