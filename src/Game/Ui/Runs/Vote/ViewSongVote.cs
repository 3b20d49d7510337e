/*
 * Draws one song of the vote and the bar that shows the time left. Each ViewSongVote owns a
 * FlashAnimationView that it updates and destroys itself, and picks its animations from the
 * MetaVoteSongPollAnim it was given. It goes from setIntro through setIntroToIdle to startVoting,
 * after which update switches the animation by whether a hero stands on the spot; stopVoting must
 * come before setWinOrOut. A panel sent out slides away with growing speed until isOut is true.
 * ViewSongVoteTimer wraps a SimpleTimerTimeBased, whose enabled flag tells a started vote from one
 * not begun or stopped.
 */
using Row = Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>How a song is introduced, rests, is wanted and not wanted, and wins.</summary>
public record MetaVoteSongPollAnim(
    ModelFlashAnimation animIntro, ModelFlashAnimation animIntroToIdle, ModelFlashAnimation anim1Vote,
    ModelFlashAnimation animLose, ModelFlashAnimation animWin, ModelFlashAnimation animOver)
{
    public static readonly MetaVoteSongPollAnim
        SONG_1 = new(
            Row.FX_UI_VOTE_SONG1_INTRO_ANIM, Row.FX_UI_VOTE_SONG1_INTRO_TO_IDLE_ANIM, Row.FX_UI_VOTE_SONG1_1VOTE_ANIM,
            Row.FX_UI_VOTE_SONG1_LOSE_ANIM, Row.FX_UI_VOTE_SONG1_WIN_ANIM, Row.FX_UI_VOTE_SONG1_OVER_ANIM),
        SONG_2 = new(
            Row.FX_UI_VOTE_SONG2_INTRO_ANIM, Row.FX_UI_VOTE_SONG2_INTRO_TO_IDLE_ANIM, Row.FX_UI_VOTE_SONG2_1VOTE_ANIM,
            Row.FX_UI_VOTE_SONG2_LOSE_ANIM, Row.FX_UI_VOTE_SONG2_WIN_ANIM, Row.FX_UI_VOTE_SONG2_OVER_ANIM),
        SONG_3 = new(
            Row.FX_UI_VOTE_SONG3_INTRO_ANIM, Row.FX_UI_VOTE_SONG3_INTRO_TO_IDLE_ANIM, Row.FX_UI_VOTE_SONG3_1VOTE_ANIM,
            Row.FX_UI_VOTE_SONG3_LOSE_ANIM, Row.FX_UI_VOTE_SONG3_WIN_ANIM, Row.FX_UI_VOTE_SONG3_OVER_ANIM);
}

/// <summary>A third of the screen, for one song. It shows whether somebody stands on it.</summary>
public class ViewSongVote : ViewBase
{
    const float HEARD = 0.15f, FADE = 0.015f;

    public readonly ModelStoryCheckpoint modelSong;
    public readonly FlashAnimationView animView;
    readonly LogicChallengeVote logicVote;
    readonly MetaVoteSongPollAnim looks;
    /// <summary>
    /// Opacity of spectrumMc. The setters change only gotoValue; the tween eases towards it, and
    /// showSpectrum copies the current value on every update.
    /// </summary>
    readonly TweenNumberComponent alphaNumber;
    bool checkForHeroes, isAnimOut;
    /// <summary>
    /// Speed per update, and what is added to it each time. With 1 and 1 the panel moves right by
    /// 2, 3, 4; after animOutLeft it moves by 0, -1, -2.
    /// </summary>
    float outSpeed = 1, outSpeedGrav = 1;

    public ViewSongVote(Actor actor, DisplayObject? visual, LogicChallengeVote logicVote, ModelStoryCheckpoint song, MetaVoteSongPollAnim looks)
        : base(actor, visual)
    {
        (this.logicVote, this.looks, modelSong) = (logicVote, looks, song);
        animView = new FlashAnimationView(this.visual!) { timeBased = false, isLooping = false };
        alphaNumber = actor.addComponent(new TweenNumberComponent { ease = FADE });
        // The resting x is one screen width, so isOut lets a panel travel one full width to either
        // side: to 2 widths or to 0.
        this.visual!.x = ResolutionManager.FLASH_WIDTH;
        // the art does not place it again
        this.visual.updateInternal = false;
        showSpectrum();
    }

    void showSpectrum()
    {
        if (child("spectrumMc") is { } spectrum) spectrum.alpha = alphaNumber.value;
    }

    public void setAnim(ModelFlashAnimation modelAnim)
    {
        // The same animation is left to run on, since update asks for one every frame during the
        // vote.
        if (modelAnim.isEquals(animView.modelAnim)) return;
        animView.setAnim(modelAnim);
        animView.sendToBack();
        // The text fields belong to the current animation, so a new one must get title and artist
        // again.
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        say("titleMc>titleTxt", modelSong?.name.ToUpperInvariant());
        say("artistMc>artistTxt", modelSong?.artist);
    }

    void say(string path, string? text)
    {
        // A null text or a field missing in the current animation is skipped, so refresh can run
        // even while modelSong and animView are not set.
        if (text == null || animView?.anim?.getChildByPath(path) is not TextField field) return;
        field.setFontPicking(FontPick.FONT_PICK_FROM_META);
        field.text = text;
    }

    public void setIntro()
    {
        setAnim(looks.animIntro);
        alphaNumber.gotoValue = HEARD;
    }

    public void setIntroToIdle()
    {
        // Only a panel in its intro changes. When song 2 is introduced, panel 1 leaves its intro
        // and panel 3 keeps what it has.
        if (animView.modelAnim.isEquals(looks.animIntro)) setAnim(looks.animIntroToIdle);
        alphaNumber.gotoValue = 0;
    }

    public void startVoting() => checkForHeroes = true;
    /// <summary>
    /// Needed before a win: while checkForHeroes is true, update would replace animWin with
    /// anim1Vote or animLose.
    /// </summary>
    public void stopVoting() => checkForHeroes = false;

    public void setWinOrOut(ModelStoryCheckpoint modelWinner)
    {
        if (modelSong.isEquals(modelWinner)) setWin();
        else animOut();
    }

    public void setWin() => setAnim(looks.animWin);
    public void setOver() => setAnim(looks.animOver);
    public void animOut() => isAnimOut = true;

    public void animOutLeft()
    {
        outSpeedGrav = -1;
        animOut();
    }

    public bool isOut() => isAnimOut && (outSpeed > 0 ? visual!.x >= 2 * ResolutionManager.FLASH_WIDTH : visual!.x <= 0);
    public bool isAtLeastOnHeroInSpot() => logicVote.isAtLeastOneHeroInSpot(modelSong);
    public bool isMajorityOfHeroInSpot() => logicVote.isMajorityInSpot(modelSong);
    public bool isLocalPlayerHeroInSpot() => logicVote.isFirstLocalPlayerInSpot(modelSong);

    public void animBeatBig() { }
    public void animBeatMedium() { }
    public void shakeTitle(float force) => kick("titleMc", force);
    public void shakeArtist(float force) => kick("artistMc", force);

    void kick(string name, float force)
    {
        if (animView.anim?.getChildByName(name) is { } words) EffectKickBackUI.addToActor(actor!, words, force, 0);
    }

    public override void update()
    {
        base.update();
        if (checkForHeroes) setAnim(isAtLeastOnHeroInSpot() ? looks.anim1Vote : looks.animLose);
        animView.update();
        showSpectrum();
        if (!isAnimOut) return;
        outSpeed += outSpeedGrav;
        visual!.x += outSpeed;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        animView.destroy();
    }
}

/// <summary>The time that is left, as a bar as wide as the screen.</summary>
public class ViewSongVoteTimer : ViewBase
{
    const float VOTE_MS = 6000;

    public readonly SimpleTimerTimeBased simpleTimer;
    readonly float initialX;

    public ViewSongVoteTimer(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        initialX = visualRaw?.x ?? 0;
        simpleTimer = SimpleTimerTimeBased.addToActor(VOTE_MS, actor);
        simpleTimer.enabled = false;
        if (visualRaw != null) visualRaw.visible = false;
    }

    public void startTimer()
    {
        simpleTimer.reset();
        simpleTimer.enabled = true;
    }

    public void stopTimer() => simpleTimer.enabled = false;
    public bool isTimerRunning() => simpleTimer.enabled && !simpleTimer.isCompleted();
    /// <summary>
    /// A stopped timer reports false here and in isTimerRunning, even after its 6000 ms have
    /// passed.
    /// </summary>
    public bool isTimerCompleted() => simpleTimer.enabled && simpleTimer.isCompleted();
    public bool isTimerVisible() => isTimerRunning();
    public void quickComplete() => simpleTimer.complete();
    public void pause() => simpleTimer.pause();
    public void unpause() => simpleTimer.unpause();

    public override void update()
    {
        base.update();
        if (visualRaw is not { } bar) return;
        // The bar slides and does not shrink: with half the time left its x is half a screen
        // width.
        bar.x = simpleTimer.getPrctLeft() * ResolutionManager.FLASH_WIDTH;
        bar.visible = isTimerVisible();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Puts the bar back where the constructor found it, since update has moved it.
        if (visualRaw != null) visualRaw.x = initialX;
    }
}
