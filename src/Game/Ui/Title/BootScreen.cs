namespace Qvx.Game;

/// <summary>A full screen before the title: it comes out of the dark, holds, and goes back into it.</summary>
public abstract class BootScreen : UIBase
{
    const int FADE = 60;

    protected readonly LogicGotoFrame logicGoto;

    protected static MetaOptionsSettings settings => MetaGameProgress.instance.metaOptions.metaOptionsSettings;

    protected BootScreen(ModelFlashAnimation anim, int idleFrame) : base(anim)
    {
        EffectFlashColor.create(0, FADE);
        renderComponent!.animView.stop();
        logicGoto = addComponent(new LogicGotoFrame(idleFrame, visual) { callbackOnReach = new Callback(OnIdleState) });
        enableInput(false);
    }

    protected abstract void OnIdleState();
    /// <summary>What follows. It begins while the screen is dark.</summary>
    protected abstract void next();

    protected void GotoOut()
    {
        enableInput(false);
        logicGoto.setFrameToLast();
        EffectFlashColorFadeIn.create(0, FADE, new Callback(OnFadeOut));
    }

    void OnFadeOut()
    {
        EffectFlashColor.createWithAlpha(0, 0, FADE);
        next();
        destroy();
    }
}

/// <summary>No or yes. The harmless answer comes first, and nobody gives one by a press that began before the question could be read.</summary>
public abstract class BootQuestion : BootScreen
{
    const int IDLE_FRAME = 60;
    const float READ_MS = 1000;

    readonly Menu menu;

    protected BootQuestion(ModelFlashAnimation anim) : base(anim, IDLE_FRAME)
    {
        menu = new Menu(this) { selectsFirst = false };
        menu.Add("noBtn", () => leave(false));
        menu.Add("yesBtn", () => leave(true));
        menu.setSides(() => choose(0), () => choose(1));
        menu.scroll.selectUpCallback = menu.scroll.selectDownCallback = null;
        enableInput(false);
    }

    protected abstract void answer(bool isYes);

    void choose(int index) => menu.select(menu.buttons.getButton(index)!);

    protected override void OnIdleState() => CallbackTimerEffect.addWaitCallFctToActor(this, OnTimerSelect, READ_MS, false);

    void OnTimerSelect()
    {
        enableInput(true);
        choose(0);
    }

    void leave(bool isYes)
    {
        answer(isYes);
        menu.selected?.gotoAndPlay("out");
        GotoOut();
    }
}
