/*
 * Runs as a chain of callbacks: the clip plays to its idle frame, waits, gives the lives, waits
 * again, then goes on to its last frame, where onEnd reports back and destroys the screen. Between
 * the two waits a life flies from the sun to each hero.
 */
namespace Qvx.Game;

/// <summary>Announces the extra lives and gives them.</summary>
public class UI_AssistMode : UIBase
{
    const int IDLE = 24;
    const float HOLD_MS = 750, GIVE_MS = 500;
    const uint WHITE = 0xFFFFFF;

    readonly LogicGotoFrame logicGoto;
    public readonly ActorNormalLevelLogic logic;
    public Callback? callbackOnEnd;

    public UI_AssistMode(ActorNormalLevelLogic pLogic) : base(ModelFlashAnimationEnum.UI_ASSISTMODE)
    {
        logic = pLogic;
        setPos(100, 675);
        if (child("detailsMc")?.getChildByName("assistTxt") is TextField txt) txt.text = TextFactory.AUTO_OPTION_CASUAL_MODE_MENU_OPTION.getText();
        renderComponent!.animView.stop();
        // LogicGotoFrame moves the stopped clip, so the chain depends on it: reaching IDLE starts
        // the first wait, and close later sends it on to the end.
        logicGoto = addComponent(new LogicGotoFrame(IDLE, visual) { callbackOnReach = new Callback(onIdle) });
        LogicCallbackOnFrameEnd.addEndCallback(this, new Callback(onEnd), visual!);
        refresh();
    }

    // the game stands still, so it counts real time
    void onIdle() => CallbackTimerEffect.addWaitCallFctToActor(this, addLifeToHero, HOLD_MS, false);
    void close() => logicGoto.setFrameToLast();

    public void addLifeToHero()
    {
        logic.hasAcceptedAssistMode = true;
        logic.logicPlayers.refreshPlayersLivesFromAssist();
        // Set before the check for the sun, so that the screen closes even when the clip has no
        // sun to send lives from.
        CallbackTimerEffect.addWaitCallFctToActor(this, close, GIVE_MS, false);
        EffectFadeOut.addToActor(this, 30, WHITE);
        if (child("detailsMc>sunAnimMc") is not { } sun) return;
        // The lives leave one after another: the first hero's after 2, the next after 12, then 22.
        // Actors that are no Hero take up no turn.
        var wait = 2;
        foreach (var actor in GameScene.instance.heroManager.actorList)
        {
            if (actor is not Hero hero) continue;
            var life = new FxUIHeroAssist(sun, hero);
            CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(life, () => fly(life), wait, false);
            wait += 10;
        }
        // Hidden only after the loop, since each life is made from it.
        sun.visible = false;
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
