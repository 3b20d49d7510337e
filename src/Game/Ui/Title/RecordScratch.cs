/*
 * Builds popups that stop the menu music, play an animation and bring the music back. The
 * RecordScratch constructor holds frame 1 for a second; then waitABit slows the music and runs the
 * animation towards idleFrame, and startMusicBack fires on the way at frame musicBack. At
 * idleFrame update accepts any button and calls close, which plays on to the last frame, where
 * onEnd calls callback and destroys the popup. Subclasses supply animation, frames and sounds, and
 * override refresh, shake or close. UI_PopupPartyLevelUp is separate: it lasts as long as its
 * animation.
 */
using Sounds = Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// Great news over a menu: the music stops like a record under a hand, something appears, and with it the music comes back.
/// Then any button closes it.
/// </summary>
public abstract class RecordScratch : UIBase
{
    const float STANDS_MS = 1000;
    const int FADE = 120, WHITE_STEPS = 60;

    /// <summary>
    /// The animation waits here for a button. It must not lie before musicBack, or the popup would
    /// wait without its music: 300 suits 139 and 211, while 608 needs the 660 passed with it.
    /// </summary>
    readonly int idleFrame;
    readonly UI_MainMenu02? uiMainMenu;
    protected readonly LogicMap_Music logicMusic;
    readonly LogicGotoFrame logicGoto;
    LogicGlitchMusic? logicGlitch;
    /// <summary>Called when it has closed.</summary>
    public Callback? callback;

    public override Modality modality => Modality.Popup;

    protected RecordScratch(
        ModelFlashAnimation anim, LogicMap_Music music, UI_MainMenu02? menu, int musicBack, (int Frame, ModelSound Sound)[] sounds,
            int idleFrame = 300) : base(anim)
    {
        (uiMainMenu, logicMusic, this.idleFrame) = (menu, music, idleFrame);
        var view = renderComponent!.animView;
        view.gotoAndStop(1);
        view.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE);
        logicGoto = addComponent(new LogicGotoFrame(1, visual));
        foreach (var (frame, sound) in sounds) LogicCallbackOnFrame.addSoundCallback(this, sound, frame, visual!);
        LogicCallbackOnFrame.addCallbackOnFrame(this, new Callback(startMusicBack), musicBack, visual!);
        if (child("okMc") is { } prompt) _ = new ViewButtonTuto(this, prompt);
        CallbackTimerEffect.addWaitCallFctToActor(this, waitABit, STANDS_MS, false);
        setPos(ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        // refresh is virtual and runs before the body of a derived constructor, so an override
        // cannot rely on what that body sets.
        refresh();
    }

    /// <summary>A song whose sound is not there yet has nothing to scratch.</summary>
    public static LogicGlitchMusic? stopTape(Actor actor, LogicMap_Music music)
    {
        music.fadeTo(0, FADE);
        UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_SPEED_LINE_END_ANIM, 0, 0).renderComponent!.animView.fps = 30;
        return glitch(actor, music, 10, 0, 0.1f);
    }

    static LogicGlitchMusic? glitch(Actor actor, LogicMap_Music music, float from, float to, float ease)
    {
        // Without a live sound there is no glitch and the caller gets null; the popup goes on
        // without it.
        if (music.musicComponent is not { destroyed: false } sound) return null;
        var glitch = new LogicGlitchMusic(sound) { speedStart = from };
        (glitch.tween.gotoValue, glitch.tween.ease) = (to, ease);
        return actor.addComponent(glitch);
    }

    void waitABit()
    {
        logicGlitch = stopTape(this, logicMusic);
        logicGoto.frame = idleFrame;
        uiMainMenu?.viewMainMenuProgress.recurStop();
    }

    void startMusicBack()
    {
        // The first glitch pulls towards 0 and must go before the second, which eases from 2 to 1,
        // acts on the same sound.
        if (logicGlitch is { destroyed: false }) logicGlitch.destroyAndRemoveFromActor();
        logicGlitch = glitch(this, logicMusic, 2, 1, 0.2f);
        // The music stays at 0.5 while the popup is open; onEnd fades it to 1.
        logicMusic.fadeTo(0.5f, 2);
        EffectFlashColor.createWithAlpha(0xFFFFFF, 0.5f, WHITE_STEPS);
        uiMainMenu?.viewMainMenuProgress.recurPlay();
        shake();
    }

    protected virtual void shake() => EffectShakeUI.addToActor(this, visual!, 0, 20);

    public override void update()
    {
        base.update();
        // The frame test refuses buttons before waitABit, when the target is frame 1, and after
        // close, when it is the last frame. isOnFrame makes them wait until the animation has
        // arrived.
        if (logicGoto.frame != idleFrame || !logicGoto.isOnFrame() || !takesInput() || !InputManager.AnyButtonPressedOnAnyController()) return;
        enableInput(false);
        close();
    }

    protected virtual void close()
    {
        logicGoto.setFrameToLast();
        // Set only now, so that reaching idleFrame does not call onEnd.
        logicGoto.callbackOnReach = new Callback(onEnd);
    }

    void onEnd()
    {
        callback?.call();
        logicMusic.fadeTo(1, FADE);
        destroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The popup may go while a glitch still runs. It is removed first, and the tempo is then
        // set with 1, the value the second glitch aims at.
        if (logicGlitch is { destroyed: false }) logicGlitch.destroyAndRemoveFromActor();
        SongTempo.setMusic(logicMusic.musicComponent, 1);
    }
}

/// <summary>The story is over, and the party begins.</summary>
public class UI_PopupCompleteGame(UI_MainMenu02 menu) : RecordScratch(
    ModelFlashAnimationEnum.UI_POPUPCOMPLETEGAME, menu.logicMusic, menu, 139, [(139, Sounds.SFX_YUB_PARADISE_SUN_APPEAR)])
{
    public override void refresh()
    {
        base.refresh();
        write("partyMc>requirementTxt", ModelRequirementPartyEnum.getFromIndex(0).getRequirementStr());
    }

    protected override void shake() => EffectShakeRotateUI.addToActor(this, visual!, 30);

    protected override void close()
    {
        base.close();
        EffectShake.addToActor(this, 10, 10);
        for (var i = 0; i < 2; i++) JukeBox.playSound(Sounds.SFX_YUB_CHALLENGE_GAMEOVER);
    }
}

/// <summary>The game is newer than the save.</summary>
public class UI_PopupNewUpdate : RecordScratch
{
    public UI_PopupNewUpdate(UI_MainMenu02 menu) : this(menu, ModelFlashAnimationEnum.UI_POPUP_UPDATE_YORVPELAXIN,
        [(211, Sounds.SFX_YUB_PARADISE_SUN_APPEAR), (35, Sounds.SFX_YUB_UNLOCK_NEW_SONG_2)])
    { }

    /// <summary>
    /// The hard mode popup comes through here too, with its own animation and sounds but the same
    /// music frame, 211. The flag is cleared when the popup is built, not when it closes.
    /// </summary>
    protected UI_PopupNewUpdate(UI_MainMenu02 menu, ModelFlashAnimation anim, (int, ModelSound)[] sounds) : base(anim, menu.logicMusic, menu, 211, sounds) =>
        MetaGameProgress.instance.metaNews.isNewUpdateAnimRequired = false;

    public override void refresh()
    {
        base.refresh();
        write("versionMc>versionTxt", MetaGameProgress.instance.metaNews.getCrntVersionText());
        writeNews();
    }

    protected virtual void writeNews()
    {
        write("descMc>newLangMc>newLangTxt", TextFactory.AUTO_UPDATE_NEW_LANGUAGES_0.getText().ToUpperInvariant());
        write("descMc>newStoryTxt", TextFactory.AUTO_UPDATE_1_6_NEW_CHAPTER_HEADER.getText().ToUpperInvariant());
    }
}

public class UI_PopupNewUpdateHardMode(UI_MainMenu02 menu)
    : UI_PopupNewUpdate(menu, ModelFlashAnimationEnum.UI_POPUP_UPDATE_HARD_MODE, [(35, Sounds.SFX_YUB_UNLOCK_NEW_SONG_2)])
{
    /// <summary>
    /// Leaves the version text as the only one that refresh writes here.
    /// </summary>
    protected override void writeNews() { }
}

/// <summary>After a fair: the menu comes only with the answer.</summary>
public class UI_PopupNewUpdateQZ : RecordScratch
{
    const int NEW_LEVELS = 4;

    /// <summary>
    /// No menu exists for this popup, so null is passed and the calls on uiMainMenu are skipped.
    /// </summary>
    public UI_PopupNewUpdateQZ(LogicMap_Music music)
        : base(ModelFlashAnimationEnum.UI_INTRO_UPDATE_POPUP_QZ, music, null, 608, [(14, Sounds.SFX_QZ_VICTORY)], 660)
    {
        MetaGameProgress.instance.metaNews.isNewUpdateAnimRequired = false;
        if (child("figureRewardsMc") is { } rewards) rewards.visible = false;
    }

    public override void refresh()
    {
        base.refresh();
        write("newLevelsMc>newLevelsTxt", TextFactory.X_NEW_LEVELS.getText().Replace("[x]", NEW_LEVELS.ToString()));
        write("unlockableMc>unlockableTxt", TextFactory.UNLOCKABLE_IN_PLAYLIST.getText());
        write("figureRewardsMc>rewardsTxt", "+ " + TextFactory.AUTO_UPDATE_1_3_DAILY_REWARDS.getText());
    }

    protected override void close()
    {
        // The menu is created as soon as a button is pressed, while the popup still plays its last
        // frames.
        UI_MainMenu02.create();
        base.close();
    }
}

/// <summary>A fanfare that ends by itself.</summary>
public class UI_PopupPartyLevelUp : UIBase
{
    public Callback? callbackOnEnd;

    /// <summary>Nobody can see the menu behind it.</summary>
    public override Modality modality => Modality.Popup;

    public UI_PopupPartyLevelUp() : base(ModelFlashAnimationEnum.UI_PARTYLVLUP)
    {
        renderComponent!.animView.addEndCallback(new Callback(onEnd));
        JukeBox.playSound(Sounds.SFX_YUB_PARADISE_SUN_APPEAR);
    }

    void onEnd()
    {
        // The callback runs before destroy, so the popup still exists while it does its work.
        callbackOnEnd?.call();
        destroy();
    }
}
