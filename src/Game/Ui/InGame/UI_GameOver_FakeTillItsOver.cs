/*
 * Runs a game over that takes itself back, driven by cues on the frames of one clip. FALL opens
 * the input at 150, and each press goes through update to refuse. Once the noes are used up, TURN
 * and BITE are watched side by side. TURN brings in the happy music and, at the end of the clip,
 * the way out; BITE alone is watched anew when a press winds the clip back. hasFinishNoes and
 * canRewindToPunch decide what a press means.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The last boss has won, or so it thinks: nobody accepts it, it bites, and each no winds it back to bite again. Then comes the last song.</summary>
public class UI_GameOver_FakeTillItsOver : GameOverScreen
{
    const int LAST_NO = 3, BEFORE_BITE = 700, BITTEN = 899, FADE = 600, KNOCKS = 90;
    const uint BITE_FLASH = 0xFF2071;

    static readonly ModelFlashAnimation ROW = ModelFlashAnimationEnum.UI_GAMEOVER_FAKETILLITSOVER;

    static readonly Cues<UI_GameOver_FakeTillItsOver> FALL = new(ROW) { { 150, screen => screen.isListeningToInput = true, Cue.OrPast } };

    static readonly Cues<UI_GameOver_FakeTillItsOver> TURN = new(ROW, screen => screen.onEndAnim())
    {
        { 400, screen => screen.makeMusicGoFast(), Cue.OrPast },
        { 465, screen => screen.onNOT(), Cue.OrPast },
        { 640, screen => screen.bendHappy(1, 0.75f, 0.001f), Cue.OrPast },
    };

    static readonly Cues<UI_GameOver_FakeTillItsOver> BITE = new(ROW)
    {
        { 785, ModelSoundEnum.SFX_YUB_GAMEOVER_FAKE_PLAYER_BOSS_CRUSH, Cue.OrPast },
        { 795, screen => screen.onBossMunch(), Cue.OrPast },
    };

    readonly LogicMap_Music musicGameOverHappy = LogicMap_Music.create(MUSIC_GAMEOVER_HAPPY);
    LogicTweenMusic? logicTweenHappy;
    LogicCallbackOnBeatOnSfx? logicBeatSfx;
    public bool hasFinishNoes { get; private set; }
    bool canRewindToPunch;

    public UI_GameOver_FakeTillItsOver() : base(ROW)
    {
        musicGameOver = JukeBox.loadDynamicMusic(AssetManager.LoadAssetFromBundleOrResourceSync("song", MUSIC_GAMEOVER.mp3Url) as SoundClip);
        // The volume is 0 before play, so the fade to 0.4 rises out of silence.
        musicGameOver.sfxViewDynamic.volume = 0;
        musicGameOver.fadeTo(0.4f, 120);
        musicGameOver.play();
        if (clip.getChildByName("bossMc") is MovieClip boss) _ = new LogicBossWobble(this, boss);
        FALL.watch(clip, this, this);
    }

    public override void update()
    {
        base.update();
        if (destroyed || !takesInput()) return;
        // Both axes take the same new force, so the shaking grows evenly by 0.05 with each update.
        if (shakeConstant is { destroyed: false }) shakeConstant.shakeForceX = shakeConstant.shakeForceY += 0.05f;
        if (VersionInfo.isDebug && KeyManager.IsKeyReleased(Keyboard.NUMPAD_ADD))
        {
            isListeningToInput = false;
            onEndFade();
        }
        if (!isPressed()) return;
        if (!hasFinishNoes) refuse();
        else if (canRewindToPunch && clip.currentFrame > BITTEN) rewindToPunch();
    }

    void sayNo() => sayNo(0.1f, 0.05f, LAST_NO);

    void refuse()
    {
        sayNo();
        // With numHit at 3 or less the clip only winds back a bit. From 4 on the noes are over,
        // and as hasFinishNoes stays true, refuse is not entered again.
        if (numHit <= LAST_NO)
        {
            rewindABit();
            return;
        }
        hasFinishNoes = true;
        sayNo();
        holdAtNotOver(0.001f);
        TURN.watch(clip, this, this);
        BITE.watch(clip, this, this);
        CallbackWaitEffect.addWaitCallFctToActor(this, goOnShaking, 60);
    }

    void onNOT()
    {
        breakOff();
        // The callback has to be set before the music starts, since followBeat reads the
        // musicComponent and is called on that start.
        musicGameOverHappy.callbackOnStart = new Callback(followBeat);
        musicGameOverHappy.playIfStopped();
        canRewindToPunch = true;
    }

    void followBeat()
    {
        if (!destroyed) logicBeatSfx = addComponent(new LogicCallbackOnBeatOnSfx(musicGameOverHappy.musicComponent!) { callback = new Callback(onBeat) });
    }

    void bendHappy(float from, float to, float step)
    {
        logicTweenHappy ??= addComponent(new LogicTweenMusic(musicGameOverHappy.musicComponent));
        (logicTweenHappy.tween.value, logicTweenHappy.tween.gotoValue, logicTweenHappy.tween.ease) = (from, to, step);
    }

    void beat(bool b)
    {
        if (logicBeatSfx != null) logicBeatSfx.enabled = b;
    }

    /// <summary>The music sinks to a standstill with the bite.</summary>
    void onBossMunch()
    {
        // Bends on from the value the tween has now, or from 1 if there is no tween yet, so the
        // drop begins without a jump.
        bendHappy(logicTweenHappy?.tween.value ?? 1, -0.0001f, 0.1f);
        beat(false);
        EffectFlashColor.create(BITE_FLASH, 30);
    }

    void rewindToPunch()
    {
        sayNo();
        // Back from a frame above 899 to 700, which lies before both cues of BITE, so 785 and 795
        // are passed once more.
        clip.gotoAndStop(BEFORE_BITE);
        bendHappy(3, 1, 0.1f);
        beat(true);
        BITE.watch(clip, this, this);
    }

    void onEndAnim()
    {
        canRewindToPunch = false;
        musicGameOverHappy.fadeToDestroy(FADE);
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(MUSIC_GAMEOVER);
        // The wait is as long as the fade of the music above, so the next level is not started
        // before the fade has had its time.
        CallbackWaitEffect.addWaitCallFctToActor(this, onEndFade, FADE);
        knock();
    }

    /// <summary>The first hint that this is not the end.</summary>
    void knock()
    {
        JukeBox.playSound(ModelSoundEnum.SFX_ZOLEM_TREE_TAP_X2);
        // Sets itself up again each time: knocks fall at 0, 90, 180 and so on, also while the next
        // level loads.
        CallbackWaitEffect.addWaitCallFctToActor(this, knock, KNOCKS);
    }

    /// <summary>It stays until the last song is there.</summary>
    void onEndFade()
    {
        // This has to come first, because the next line needs the logic of the level that was just
        // started.
        TillItsOverScene.startLevel();
        ActorNormalLevelLogic.getNormalLevelLogic()!.onEndLoading = new Callback(() => CallbackWaitEffect.addWaitCallFctToActor(this, destroy, 2));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        musicGameOverHappy.destroyAndRemoveFromActor();
        musicGameOver?.destroyAndRemoveFromActor();
    }
}
