/*
 * Plays the closing clip of a demo and leads back to the title. update turns presses into a skip
 * or into backToMenuOrGame, which fades to black and leaves the rest to onAfterFade. Listening to
 * input doubles as the guard: it is switched off when the fade begins, so the way out is taken
 * once. Subclasses bring their own clip, frames and keys, and add their work before calling the
 * base.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The end of what visitors may play. A press shows all of it at once, the next one leads back to the title.</summary>
public class UI_EndDemo : UIOpenClose
{
    const int FADE = 60;

    public UI_EndDemo() : this(UI_ENDDEMO_ANIM, 300, 310) { }

    protected UI_EndDemo(ModelFlashAnimation clip, int idle, int closing) : base(clip, idle, closing)
    {
        _ = new ViewButtonTuto(this, child("menuBtn"));
        UI_Background.show();
        if (VersionInfo.isPromoVersionType()) addComponent(new LogicInactivity(new Callback(backToMenuOrGame)) { destroyOnCall = true });
        refresh();
        EffectFlashColor.create(0, FADE);
    }

    /// <summary>For the edition that the build is made for.</summary>
    public static UI_EndDemo create() => VersionInfo.isVersionType(VersionInfo.VersionType.PromoQZ) ? new UI_EndDemo_QZ() : new UI_EndDemo();

    protected virtual bool inputSkip() => InputManager.inputContinue() || InputManager.inputBack();

    public override void update()
    {
        base.update();
        // base.update may have destroyed the screen, and during the fade no press counts.
        if (destroyed || !isListeningToInput) return;
        // With promoAI the screen leaves without a press. Otherwise a press before the idle frame
        // only calls onIdle, and one on the idle frame leaves.
        if (VersionInfo.promoAI) backToMenuOrGame();
        else if (!inputSkip()) return;
        else if (isOnIdleFrame()) backToMenuOrGame();
        else onIdle();
    }

    protected virtual void backToMenuOrGame()
    {
        // Both update and the inactivity timer lead here, so whichever comes second finds input
        // off and does nothing.
        if (!isListeningToInput) return;
        EffectFlashColorFadeIn.create(0, FADE, new Callback(() => onAfterFade()));
        enableInput(false);
        foreach (var player in ModelPlayerEnum.ALL) PlayerManager.instance.disconnectPlayer(player);
    }

    protected virtual void onAfterFade()
    {
        destroy();
        UI_MainMenu_Intro.loadAndCreateIntro();
        EffectFlashColor.create(0, FADE);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        GameSpeed.speed = 1;
    }
}

public class UI_EndDemo_QZ() : UI_EndDemo(UI_ENDDEMO_QZ_ANIM, 300, 350);

/// <summary>Whoever leaves this one has played the story to its end, and begins anew.</summary>
public class UI_EndDemoEshop : UI_EndDemo
{
    const int SUN = 128, FADE_MUSIC = 30;

    readonly LogicMap_Music logicMusic = LogicMap_Music.create(ModelStoryCheckpointEnum.MUSIC_QVXTHEME);

    public UI_EndDemoEshop() : base(UI_ENDDEMO_ESHOP_ANIM, 564, 673)
    {
        logicMusic.fadeIn();
        LogicCallbackOnFrame.addSoundCallback(this, ModelSoundEnum.SFX_YUB_PARADISE_SUN_APPEAR, SUN, visual!);
    }

    /// <summary>
    /// Replaces the base's choice of keys: continue does not count here, only back or the mouse.
    /// </summary>
    protected override bool inputSkip() => InputManager.inputBack() || KeyManager.IsMousePressed();

    protected override void backToMenuOrGame()
    {
        // Must look at the flag before the base call clears it, or the music would not fade.
        if (isListeningToInput) logicMusic.fadeToDestroy(FADE_MUSIC);
        base.backToMenuOrGame();
    }

    protected override void onAfterFade()
    {
        // Clearing and saving come before the base opens the title, so the menus that follow read
        // the emptied progress.
        MetaGameProgress.instance.metaStoryProgress.clear();
        SaveGameManager.instance.Save();
        base.onAfterFade();
    }
}
