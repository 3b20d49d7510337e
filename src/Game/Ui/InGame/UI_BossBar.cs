namespace Qvx.Game;

/// <summary>What is left of the last boss. The boss itself writes it every step.</summary>
public class UI_BossBar : UIBase
{
    const float CALM = 0.5f, CALMS_BY = 0.001f, GOES_BY = 0.02f;

    public float prct = 1;
    public readonly LogicGotoFrame logicGoto;

    public UI_BossBar() : base(ModelFlashAnimationEnum.UI_BOSS_BAR)
    {
        renderComponent!.animView.stop();
        logicGoto = addComponent(new LogicGotoFrame(1, visual) { invisibleOnFirstFrame = true });
        if (child("flashBarMc") is { } flash) flash.alpha = 0;
        Show(false);
        setPos(21, 684);
        refresh();
    }

    public void open() => logicGoto.setFrameToLast();

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (child("hpMc") is { } hp) hp.scaleX = prct;
        if (visual!.currentFrame == 1 || !logicGoto.isOnLastFrame()) return;
        // it comes in bright, steps back, and an empty one goes
        visual.alpha = prct > 0 ? MathF.Max(CALM, visual.alpha - CALMS_BY) : MathF.Max(0, visual.alpha - GOES_BY);
    }

    public void takeDmg()
    {
        if (child("hpMc") is { } hp) EffectFadeOut.addToActorWithSpecificMc(this, hp, 15, 0xFFFFFF);
    }
}
