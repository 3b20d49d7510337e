namespace Qvx.Game;

/// <summary>Tells what the little icon means. Any key, button or click goes on, and so does time.</summary>
public class UI_AutoSaveSplash : BootScreen
{
    const float LONGEST_MS = 10_000;

    public UI_AutoSaveSplash() : base(ModelFlashAnimationEnum.UI_AUTOSAVESPLASH_ANIM, 59) =>
        CallbackTimerEffect.addWaitCallFctToActor(this, OnTimeout, LONGEST_MS, false);

    protected override void OnIdleState() => enableInput(true);

    public override void update()
    {
        base.update();
        if (takesInput() && InputManager.isAnythingPressed()) GotoOut();
    }

    void OnTimeout()
    {
        if (isListeningToInput) GotoOut();
    }

    protected override void next() => UI_MainMenu_Intro.loadAndCreateIntro();
}
