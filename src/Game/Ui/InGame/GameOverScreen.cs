namespace Qvx.Game;

/// <summary>The song is lost, and nobody wants to believe it: each press says no, shakes the scene and winds it back a little.</summary>
public abstract class GameOverScreen : UIBase
{
    protected const int IDLE = 340, NOT_OVER = 342, EARLIEST_REWIND = 230, DANCES_UNTIL = 690;
    protected const uint WHITE = 0xFFFFFF;
    const int SHOVE = 12, OUT = 5 * SHOVE + 1;

    public JukeboxDynamicMusicComponent? musicGameOver { get; protected set; }
    public readonly LogicGotoFrame logicGotoFrame;
    /// <summary>How often somebody said no.</summary>
    public int numHit { get; private set; }
    protected LogicTweenMusic? tweenMusic;
    protected EffectShakeConstantUI? shakeConstant;
    UIEffect? speedLine;
    readonly LogicGotoFrame verdict;

    protected MovieClip clip => visual!;

    protected GameOverScreen(ModelFlashAnimation row) : base(row)
    {
        renderComponent!.animView.stop();
        logicGotoFrame = addComponent(new LogicGotoFrame(IDLE, visual));
        verdict = addComponent(new LogicGotoFrame(1, child("overMc")) { autoSetVisible = false });
        isListeningToInput = false;
        setPos(Canvas.WIDTH / 2f, Canvas.HEIGHT / 2f);
        refresh();
    }

    public override void start()
    {
        base.start();
        MainGame.instance.gameSceneManager.destroyScene();
        GameSpeed.speed = 1;
    }

    /// <summary>Any button says no, also the one that leads back elsewhere: from here nothing does.</summary>
    protected static bool isPressed() => InputManager.inputContinue() || InputManager.inputBack();

    /// <summary>It was said that it is over. Each no pushes that further out, and the one after the last allowed throws it away.</summary>
    protected void sayNo(float volume, float volumeStep, int last)
    {
        createNO(volume, volumeStep);
        verdict.frame = numHit > last ? OUT : numHit * SHOVE + 1;
    }

    void createNO(float volume, float volumeStep)
    {
        var no = UIEffect.createStaticUiFx(ModelFlashAnimationEnum.UI_GAMEOVERNO_ANIM, Canvas.WIDTH / 2f, Canvas.HEIGHT / 2f);
        no.onDestroyCallback = new Callback(backToIdle);
        if (no.renderComponent!.animView.anim!.getChildByName("noMc") is { } word) word.alpha = 0.1f * (numHit + 1);
        var force = Math.Min(35 + 10 * numHit, 50);
        EffectShake.addToActor(no, force, force);
        EffectShake.addToActor(this, force, force);
        if (ModelSoundEnum.playRandomGlitches() is { } sound) sound.sfxView.volume = volume + volumeStep * numHit;
        numHit++;
    }

    /// <summary>The music stumbles, and the scene goes back. At the first two presses it only hesitates.</summary>
    protected void rewindABit()
    {
        if (musicGameOver != null) addComponent(new LogicGlitchMusic(musicGameOver) { speedStart = -numHit });
        var target = Math.Max(clip.currentFrame - 30 - 4 * numHit, EARLIEST_REWIND);
        logicGotoFrame.frame = target;
        logicGotoFrame.spd = (numHit + 1) / 4;
        clip.gotoAndStop(target + 20);
    }

    void backToIdle()
    {
        if (!destroyed && clip.currentFrame <= IDLE) (logicGotoFrame.frame, logicGotoFrame.spd) = (IDLE, 1);
    }

    /// <summary>Everything stops, and then the music runs backwards.</summary>
    protected void holdAtNotOver(float slowDown)
    {
        (logicGotoFrame.frame, logicGotoFrame.spd) = (NOT_OVER, 1);
        clip.gotoAndStop(NOT_OVER);
        tweenMusic = addComponent(new LogicTweenMusic(musicGameOver));
        tweenMusic.tween.gotoValue = -1;
        tweenMusic.tween.ease = slowDown;
    }

    protected void goOnShaking()
    {
        logicGotoFrame.setFrameToLast();
        shakeConstant = EffectShakeConstantUI.addToActorConstant(this, clip, 1, 1);
    }

    protected void makeMusicGoFast()
    {
        tweenMusic!.tween.gotoValue = -50;
        tweenMusic.tween.ease = 0.2f;
        if (musicGameOver is { sfxViewDynamic: var music }) music.position = music.length * 1000;
        speedLine = UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_SPEED_LINE_ANIM, 0, 0);
        EffectShake.addToActor(this, 50, 50);
    }

    /// <summary>The old music is gone.</summary>
    protected void breakOff()
    {
        tweenMusic?.destroyAndRemoveFromActor();
        musicGameOver?.destroyAndRemoveFromActor();
        musicGameOver = null;
        shakeConstant?.destroyAndRemoveFromActor();
        destroySpeedLine();
        EffectFlashColor.create2(WHITE, 60, 0.25f);
    }

    protected void onBeat()
    {
        EffectFlashColor.create2(WHITE, 5, 0.1f);
        if (clip.currentFrame <= DANCES_UNTIL) EffectShakeRotateUI.addToActor(this, clip, 15);
        EffectKickBackElastic.addToActor(this, 0, -20, 10);
    }

    void destroySpeedLine()
    {
        if (speedLine is { destroyed: false }) speedLine.destroy();
        speedLine = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroySpeedLine();
    }
}
