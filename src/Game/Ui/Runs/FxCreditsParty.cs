/*
 * Runs the credits party as one long clip whose frames trigger the stages: full music speed, the
 * drop, the scrolling names, a hold, and the return to the menu. update starts clip and music
 * together once the track exists, then drives the warm-up, the row and the changes of DJ. At HOLD
 * the clip stops while the row goes on; the end of the row or the player calls fadeToDestroy,
 * which lets the clip run on to toMenu. The beats of the music reach onBeat, which shakes the
 * screen and passes them to the two helper classes for crowd and lights.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// Everybody who made this dances. The music comes up to speed with the clip, the beat drops, and names pass by in one long row until they have all been read,
/// or somebody has seen enough.
/// </summary>
public class FxCreditsParty : GameEffect
{
    /// <summary>
    /// Frames of the main clip. They have to stay in this order, because each stage builds on the
    /// one before.
    /// </summary>
    const int FULL_SPEED = 675, DROP = 725, CREDITS = 1150, HOLD = 1300;
    const int DJ_CHANGES_AFTER = 600, MUSIC_FADE = 300, DARK_AFTER = 100, BLACK = 120;
    const float DROP_MS = 6400, LAYOUT_AFTER_MS = 2000, SCROLL = 1.5f, SLOWEST = 0.2f, CHARGE = 5;
    const uint WHITE = 0xFFFFFF;

    readonly LogicMap_Music logicMusic;
    readonly FlashAnimationView flashAnim;
    readonly List<ModelFlashAnimation> listAnim = [FX_CREDITS_PARTY_DJ_1, FX_CREDITS_PARTY_DJ_2, FX_CREDITS_PARTY_DJ_3];
    readonly LogicMapIndustry_Part5_ThrowDebrisCharging logicThrowDebris;
    readonly LogicCreditsPartyCrowd logicCrowd;
    readonly LogicCreditsPartyLight logicLights;
    readonly CreditsRow row;
    /// <summary>
    /// isInit marks that clip and music have started, hasCompletedFade that the music runs at full
    /// speed, and hasToChangeAnim that the DJ has been on long enough and may go when his clip
    /// ends.
    /// </summary>
    bool isInit, hasCompletedFade, hasToChangeAnim;

    public readonly MovieClip visual;
    public bool isCreditRolling { get; private set; }
    public bool isListenToInput { get; private set; }
    public bool isFadingToDestroy { get; private set; }

    FlashAnimationView view => renderComponent!.animView;
    MovieClip emptyMc => row.container;
    DynamicMusic? track => logicMusic.musicComponent?.sfxViewDynamic;

    public FxCreditsParty()
    {
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, UI_CREDITSPARTY);
        visual = view.anim!;
        logicMusic = LogicMap_Music.create(ModelStoryCheckpointEnum.MUSIC_CREDITS_PARTY, new Callback(onBeat));
        // The clip waits on its first frame until update finds the music track, so that picture
        // and sound start together.
        view.gotoAndStop(1);
        view.isLooping = false;
        at(FULL_SPEED, endMusicFade);
        at(DROP, onDrop);
        at(CREDITS, showCredits);
        at(HOLD, stop);
        // The menu is called one frame before the last. Looping is off, so the clip does not start
        // over if loading takes a while.
        at(visual.totalFrames - 1, toMenu);
        var booth = child("containerMc");
        flashAnim = new FlashAnimationView(booth);
        booth.getChildByName("dummyMc")?.visible = false;
        logicThrowDebris = addComponent(new LogicMapIndustry_Part5_ThrowDebrisCharging { layer = child("airMc") });
        addComponent(new LogicCamFollowMovieClip(child("camFollowMc")));
        logicCrowd = new LogicCreditsPartyCrowd(this, child("crowdMc"));
        logicLights = new LogicCreditsPartyLight(this, child("lightsMc"), child("lightsBack1Mc"), child("lightsBack2Mc"));
        row = new CreditsRow(this, child("emptyMc"));
        _ = new ViewButtonTuto(this, child("leaveMc").getChildByName("backMc"));
        new ViewWithClicks(this, child("leaveMc")).registerClick(child("leaveMc"), leave);
    }

    MovieClip child(string name) => (MovieClip)visual.getChildByName(name)!;
    void at(int frame, Action act) => LogicCallbackOnFrame.addCallbackOnFrameOrGreater(this, new Callback(act), frame, visual);

    // texts know how long they are once they have been shown
    public override void start()
    {
        base.start();
        // Until this has run, the entries of the row have no offsets and X_SCROLL_MAX keeps its
        // starting value.
        CallbackTimerEffect.addWaitCallFctToActor(this, row.layOut, LAYOUT_AFTER_MS, false);
    }

    public override void update()
    {
        base.update();
        if (destroyed || track is not { } music) return;
        if (!isInit)
        {
            isInit = true;
            view.play();
            logicMusic.playIfStopped();
            music.playbackSpeed = 0.01f;
        }
        if (!hasCompletedFade) warmUp(music);
        if (isCreditRolling) roll();
        // The DJ changes only on the last frame of his own clip, so a dance is not cut off in the
        // middle.
        if (hasToChangeAnim && flashAnim.isOnLastFrame()) changeDj();
        if (InputManager.inputBack()) leave();
        // The DJ view is not a component of this actor, so it is updated by hand here and
        // destroyed by hand in destroy.
        flashAnim.update();
    }

    void leave()
    {
        // Leaving works only between HOLD and the fade. Before that, the clip has not reached the
        // place from which fadeToDestroy plays its ending.
        if (isCreditRolling && isListenToInput) fadeToDestroy();
    }

    void warmUp(DynamicMusic music)
    {
        // Ties the music to the frame of the clip. At frame 290 progress is 0.4, which gives a
        // speed of 0.4 * 0.8 + 0.2 = 0.52 and a debris wait of 0.6 * 5 = 3. The callback at
        // FULL_SPEED normally ends this at a speed of about 0.94, before progress reaches 1.
        var progress = visual.currentFrame / (float)DROP;
        logicThrowDebris.timer.waitMax = (1 - progress) * CHARGE;
        if (progress >= 1) endMusicFade();
        else music.playbackSpeed = progress * (1 - SLOWEST) + SLOWEST;
    }

    void endMusicFade()
    {
        hasCompletedFade = true;
        // The slowed music may have got to any position by now. Jumping to a fixed one puts the
        // song in step with the frames that lead up to the drop.
        if (track is { } music) (music.playbackSpeed, music.position) = (1, DROP_MS);
    }

    void onDrop()
    {
        logicThrowDebris.enabled = false;
        showDj(FX_CREDITS_PARTY_DJ_3);
    }

    void showDj(ModelFlashAnimation dj)
    {
        // listAnim holds only the DJs who are not on stage, which keeps changeDj from choosing the
        // current one.
        listAnim.Remove(dj);
        flashAnim.setAnim(dj);
        CallbackWaitEffect.addWaitCallFctToActor(this, () => hasToChangeAnim = true, DJ_CHANGES_AFTER);
    }

    void changeDj()
    {
        hasToChangeAnim = false;
        // The next DJ is drawn before the current one goes back into the list. With DJ_3 on stage
        // the list is DJ_1, DJ_2; a random value of 0.7 gives index 1, so DJ_2 comes on and DJ_1
        // and DJ_3 are left to draw from.
        var next = listAnim[(int)(MathFlash.random() * listAnim.Count)];
        listAnim.Add(flashAnim.modelAnim);
        showDj(next);
    }

    void showCredits()
    {
        emptyMc.updateInternal = false;
        isCreditRolling = true;
    }

    void roll()
    {
        emptyMc.x -= SCROLL;
        // The row keeps moving during the fade, so this calls fadeToDestroy again on later
        // updates; its guard makes those calls harmless.
        if (emptyMc.x < row.X_SCROLL_MAX) fadeToDestroy();
    }

    void stop()
    {
        // When the fade has begun, the clip must run through to toMenu, so it may not be held
        // here.
        if (isFadingToDestroy) return;
        view.gotoAndStop(HOLD);
        isListenToInput = true;
    }

    public void fadeToDestroy()
    {
        if (isFadingToDestroy) return;
        isListenToInput = false;
        isFadingToDestroy = true;
        // Releases the clip from HOLD. The frames that are left give music and picture the time to
        // fade, and the last but one calls toMenu.
        view.play();
        logicMusic.fadeToDestroy(MUSIC_FADE);
        EffectFlashColorFadeIn.create(0, DARK_AFTER, null);
    }

    void toMenu()
    {
        // The scene is destroyed before the assets of its clip are unloaded.
        MainGame.instance.gameSceneManager.destroyScene();
        UI_LoadingWithTips.unloadModelFla(ModelFlaEnum.QVX_INTERFACES_CREDITSPARTY);
        EffectFlashColor.create(0, BLACK);
        UI_MainMenu_Intro.loadAndCreateIntro();
    }

    void onBeat()
    {
        // The music can outlive this effect while it fades, so a beat may still arrive after
        // destroy.
        if (destroyed || logicMusic.lastMetaSpawn?.modelSpawn is not { } beat) return;
        var camera = CameraFlash.mainCamera.actorForTransform;
        if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_MEDIUM))
        {
            // Medium beats hit hard only up to FULL_SPEED, with a strong shake, a camera kick and
            // a flash; later they just shake a little. Big beats flash and kick at all times.
            // Crowd and lights get the beat whatever its size.
            var isBefore = visual.currentFrame <= FULL_SPEED;
            EffectShakeRotateUI.addToActor(this, visual, isBefore ? 7 : 3);
            if (isBefore)
            {
                EffectKickBack.addToActor(camera, 0, 5);
                flash(0.05f);
            }
        }
        else if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG))
        {
            flash(0.1f);
            EffectKickBack.addToActor(camera, 0, 20);
        }
        logicCrowd.onBeat(beat);
        logicLights.onBeat(beat);
    }

    void flash(float strength)
    {
        // A white flash would break through the darkening screen.
        if (!isFadingToDestroy) EffectFlashColor.createWithAlpha(WHITE, strength, 5);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        flashAnim.destroy();
        // it may still be fading out
        if (!isFadingToDestroy) logicMusic.destroyAndRemoveFromActor();
    }
}

/// <summary>The rows of the crowd jump one after another.</summary>
public class LogicCreditsPartyCrowd
{
    const int FIRST = 1, LATE = 29, BETWEEN_ROWS = 8, JUMP = -50;

    readonly FxCreditsParty fxCreditsParty;
    readonly List<MovieClip> list = [], listChild = [];

    public LogicCreditsPartyCrowd(FxCreditsParty party, MovieClip crowdMc)
    {
        // Collects layer0, layer1 and so on until a number is missing, so a gap in the names ends
        // the crowd there.
        fxCreditsParty = party;
        while (crowdMc.getChildByName("layer" + list.Count) is MovieClip layer) list.Add(layer);
        foreach (var layer in list)
            for (var child = layer.firstChild; child != null; child = child.nextSibling)
                if (child is MovieClip dancer)
                    listChild.Add(dancer);
        // About half of the dancers start at a later frame, so that they do not all move alike.
        foreach (var dancer in listChild)
            if (MathFlash.random() < 0.5f)
                dancer.gotoAndPlay(LATE);
    }

    public void onBeat(ModelSpawn beat)
    {
        // Row 0 jumps at once, row 1 after 8 and row 3 after 24, which makes a wave. layer is
        // declared inside the loop, so each delayed jump keeps its own row.
        for (var i = 0; i < list.Count; i++)
        {
            var layer = list[i];
            CallbackWaitEffect.addWaitCallFctToActor(
                fxCreditsParty, () => EffectKickBackUI.addToActor(fxCreditsParty, layer, 0, JUMP), BETWEEN_ROWS * i);
        }
        foreach (var dancer in listChild) dancer.gotoAndPlay(MathFlash.random() < 0.5f ? LATE : FIRST);
    }
}

/// <summary>The lights turn on with every beat.</summary>
public class LogicCreditsPartyLight
{
    const int ON = 28;

    readonly FxCreditsParty fxCreditsParty;
    readonly MovieClip[] lights;

    public LogicCreditsPartyLight(FxCreditsParty party, params MovieClip[] lights)
    {
        (fxCreditsParty, this.lights) = (party, lights);
        // Each light starts on a random frame, and since all of them advance by the same amount,
        // they stay different from each other.
        foreach (var light in lights) light.gotoAndStop((int)(MathFlash.random() * (light.totalFrames - 1) + 1));
    }

    public void onBeat(ModelSpawn beat)
    {
        foreach (var light in lights)
        {
            // Moves on by ON frames and wraps around at the end: in a clip of 56 frames, 10
            // becomes 38, and 40 becomes 68 - 56 = 12.
            var frame = light.currentFrame + ON;
            light.gotoAndStop(frame > light.totalFrames ? frame - light.totalFrames : frame);
            EffectFadeOut.addToActorWithSpecificMc(fxCreditsParty, light, ON, 0xFFFFFF);
        }
    }
}
