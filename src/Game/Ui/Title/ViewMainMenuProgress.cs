/*
 * Keeps the menu's picture on the frame that the saved progress asks for, and sets up the spider,
 * logo, fireworks and DJ inside it. animTo sends the picture on after the progress has changed,
 * and animBeat makes its pieces hop to the music. The lightning methods only attach sounds and
 * callbacks to later frames of the picture, so they belong before animTo. The DJ and the logo are
 * views of their own, with their own state.
 */
namespace Qvx.Game;

/// <summary>The picture of the party level: its frame tells how far the players have come, and it moves with the music.</summary>
public class ViewMainMenuProgress : ViewBase
{
    const int NOTHING_SHOWN = 15, LONGEST_WAIT = 7;

    readonly UI_MainMenu02 ui;
    public readonly FlashAnimationView animView;
    public readonly LogicGotoFrame logicGoto, logicFrameSpider;
    readonly LogicMainMenuFireworks? logicFireworks;
    readonly ViewLogoDance? viewLogoDance;

    static MetaGameProgress progress => MetaGameProgress.instance;
    MovieClip picture => animView.anim!;
    MovieClip? part(string path) => picture.getChildByPath(path) as MovieClip;

    public ViewMainMenuProgress(UI_MainMenu02 ui, DisplayObject? clip) : base(ui, clip)
    {
        this.ui = ui;
        animView = new FlashAnimationView(visual!);
        animView.setAnim(ModelFlashAnimationEnum.FX_MAINMENU_PROGRESS_WITH_EXIT);
        animView.gotoAndStop(1);
        logicGoto = ui.addComponent(new LogicGotoFrame(getFrameOfProgress(), picture));
        logicGoto.quickGoto();
        // The spider rests on frame 1, where it is invisible, until playSpiderIntro runs it.
        logicFrameSpider = ui.addComponent(new LogicGotoFrame(1, part("spiderMc")) { invisibleOnFirstFrame = true });
        // Players who have seen it arrive find it at the end of its clip at once.
        if (progress.metaRewardAnimation.hasSeenCompletedYorvPelaxinAnim && part("spiderMc") is { } spider) logicFrameSpider.quickGoto(spider.totalFrames);
        if (part("logoMc>logoBeatMc") is { } logo) viewLogoDance = new ViewLogoDance(ui, logo);
        // Made even when there is nothing to celebrate yet, but switched off, so that
        // StartFireworks has something to switch on.
        if (part("fireworksContainerMc") is { } sky)
            logicFireworks = ui.addComponent(new LogicMainMenuFireworks(sky) { enabled = progress.metaRewardAnimation.canShowFireworks() });
        if (progress.metaMainMenuProgress.canShowDJ() && part("djContainerMc") is { } stand) _ = new ViewMainMenuProgressDJ(ui, stand);
    }

    /// <summary>
    /// Before the party menu is unlocked this is 1. After that, a frame of 0 or 1 becomes 15, and a
    /// frame such as 40 is used as it is.
    /// </summary>
    static int getFrameOfProgress() => !progress.metaMainMenuProgress.hasUnlockedPartyMainMenu
        ? 1
        : progress.metaRewardAnimation.getMainMenuProgressFrame() is var frame and > 1 ? frame : NOTHING_SHOWN;

    /// <summary>On to the level that was counted last.</summary>
    public void animTo() => logicGoto.frame = getFrameOfProgress();

    public void animBeat()
    {
        viewLogoDance?.beat();
        // Higher levels and louder music kick harder, and the minus sends the pieces up: level 4
        // at volume 0.5 gives -2. Level 0 or no music gives 0, and nothing is scheduled.
        var kick = -progress.metaRewardAnimation.lastPartyLevel * (JukeBox.currentMusicComponent?.sfxViewDynamic.volume ?? 0);
        if (kick == 0) return;
        // it ripples rather than jumps
        for (var child = picture.firstChild; child != null; child = child.nextSibling)
        {
            // The delayed call needs its own copy, because the loop variable is shared and is null
            // once the loop has ended.
            var part = child;
            CallbackWaitEffect.addWaitCallFctToActor(ui, () => EffectKickBackUI.addToActor(ui, part, 0, kick), 1 + LONGEST_WAIT * MathFlash.random());
        }
    }

    public void recurStop() => picture.recurStop();
    public void recurPlay() => picture.recurPlay();

    public void playSpiderIntro(Callback callbackOnEnd)
    {
        // Back to the start first, or a spider that already stands at its end would have nothing
        // to play.
        logicFrameSpider.quickGoto(1);
        logicFrameSpider.setFrameToLast();
        logicFrameSpider.callbackOnReach = callbackOnEnd;
    }

    public void prepareBossLightningSound(Callback pAfterThunder)
    {
        thunder(832, 857, 880);
        // Frame 900 lies behind the last thunder at 880, so the callback follows all three.
        LogicCallbackOnFrame.addCallbackOnFrame(ui, pAfterThunder, 900, picture);
    }

    public void prepareTreeLightningSound(Callback pAfterThunder)
    {
        thunder(947, 972, 980);
        // The fireworks start one frame ahead of the callback at 1012.
        LogicCallbackOnFrame.addCallbackOnFrame(ui, new Callback(StartFireworks), 1011, picture);
        LogicCallbackOnFrame.addCallbackOnFrame(ui, pAfterThunder, 1012, picture);
    }

    void thunder(params ReadOnlySpan<int> frames)
    {
        foreach (var frame in frames) LogicCallbackOnFrame.addSoundCallback(ui, ModelSoundEnum.SFX_YUB_GENERIC_LIGHTNING, frame, picture);
    }

    public void StartFireworks()
    {
        if (logicFireworks != null) logicFireworks.enabled = true;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // This view made animView itself, so it must also end it.
        animView.destroy();
    }
}

/// <summary>Plays for the party from its fifth level on; now and then somebody else takes over.</summary>
public class ViewMainMenuProgressDJ : ViewBase
{
    const int TURN = 600;

    readonly VectorFlash<ModelFlashAnimation> listAnim = new(
    [
        ModelFlashAnimationEnum.FX_CREDITS_PARTY_DJ_1_MAINMENU,
        ModelFlashAnimationEnum.FX_CREDITS_PARTY_DJ_2_MAINMENU,
        ModelFlashAnimationEnum.FX_CREDITS_PARTY_DJ_3_MAINMENU,
    ]);
    readonly FlashAnimationView flashAnim;
    /// <summary>
    /// Set when the turn is over; the change itself waits for the last frame of the clip.
    /// </summary>
    bool hasToChangeAnim;

    public ViewMainMenuProgressDJ(UIBase screen, DisplayObjectContainer stand) : base(screen, stand)
    {
        flashAnim = new FlashAnimationView(stand);
        playNext();
    }

    void playNext()
    {
        var next = listAnim.pickRandom();
        // The current DJ is outside the list while a new one is drawn and goes back only
        // afterwards, so nobody follows himself. With three in all, each later draw is between
        // two.
        listAnim.remove(next);
        if (!flashAnim.modelAnim.isNull) listAnim.push(flashAnim.modelAnim);
        flashAnim.setAnim(next);
        hasToChangeAnim = false;
        // Each change starts a new count, so a turn lasts 600 plus whatever is left of the running
        // clip.
        CallbackWaitEffect.addWaitCallFctToActor(screen!, () => hasToChangeAnim = true, TURN);
    }

    public override void update()
    {
        base.update();
        flashAnim.update();
        if (hasToChangeAnim && flashAnim.isOnLastFrame()) playNext();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        flashAnim.destroy();
    }
}

/// <summary>The logo hops and grows in turn, and what lies behind it plays on every beat.</summary>
public class ViewLogoDance : ViewBase
{
    readonly LogicGotoFrame logicGoto;
    bool isBeatEven = true;

    /// <summary>What lies behind it is a part of the logo, unless something else lies between the two.</summary>
    public ViewLogoDance(UIBase screen, DisplayObject? logo, MovieClip? back = null) : base(screen, logo)
    {
        // Without a back the target below is frame 1 and only the logo itself moves.
        back ??= child("triangleBackMc");
        logicGoto = screen.addComponent(new LogicGotoFrame(back?.totalFrames ?? 1, back));
        logicGoto.quickGoto();
    }

    public void beat()
    {
        if (visual == null) return;
        // The target of logicGoto stays on the last frame, so putting the clip back to 1 makes it
        // play through again.
        logicGoto.visualMc?.gotoAndStop(1);
        if (isBeatEven) EffectKickBackUI.addToActor(screen!, visual, 0, -5);
        else EffectScaleBackTo1.addToActorWithSpecificMc(screen!, visual, 1.05f, 1.05f);
        isBeatEven = !isBeatEven;
    }
}
