/*
 * Checks music and effects against a mixer driven by hand, so that time passes only inside steps.
 * The constructor resets the shared statics before taking the jukebox instance, because volumes,
 * mutes and the lists of playing sounds are static. Silent clips stand in for audio, and the tests
 * read position, volume, pan and destruction after a counted number of steps. The last tests cover
 * how a sound row keeps, drops and misses its clip.
 */
namespace Qvx.Tests.Presentation;

public class JukeBoxTests
{
    readonly JukeBox jukeBox;

    public JukeBoxTests()
    {
        GameStatics.reset();
        jukeBox = JukeBox.getInstance();
    }

    /// <summary>
    /// One unit of length is a millisecond of position, so the default clip is 20000 long.
    /// </summary>
    static SoundClip clip(int seconds = 20) => SoundClip.Silent(1000, seconds * 1000);

    /// <summary>
    /// The mixer moves before the jukebox looks at the result. Sixty steps make one second, or 1000
    /// in position.
    /// </summary>
    void steps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Mixer.Advance();
            jukeBox.update();
        }
    }

    [Fact]
    public void ATrackIsAClockThatSeeksSlowsAndPauses()
    {
        var music = JukeBox.loadDynamicMusic(clip()).sfxViewDynamic;
        music.position = 5000;
        music.playbackSpeed = 2;
        // Before the first play both settings are ignored, so the 60 steps below reach 1000 and
        // not 7000.
        Assert.Equal((0, 1), (music.position, music.playbackSpeed));
        music.play();
        steps(60);
        Assert.Equal(1000, music.position, 0.1f);
        // A negative speed runs backwards: one second at -0.5 takes 500 off 1000.
        music.playbackSpeed = -0.5f;
        steps(60);
        Assert.Equal(500, music.position, 0.1f);
        music.playbackSpeed = 1;
        music.position = 12500;
        music.pause(true);
        steps(10);
        Assert.Equal(12500, music.position, 0.1f);
        music.play();
        Assert.Equal(12500, music.position, 0.1f);
        music.position = 19_500;
        steps(60);
        // 19500 + 1000 passes the end at 20000 and goes on from 500.
        Assert.Equal(500, music.position, 0.1f);
    }

    [Fact]
    public void FadesReachTheirTargetAndDestroyAtZero()
    {
        var music = JukeBox.loadDynamicMusic(clip());
        music.play();
        music.fadeTo(0.4f, 120);
        // Runs a little longer than the fade of 120, to show that the volume stops exactly on its
        // target.
        steps(130);
        Assert.Equal(0.4f, music.sfxViewDynamic.volume);
        JukeBox.fadeAllMusicToDestroy(10);
        steps(12);
        Assert.True(music.destroyed);
        Assert.Equal(0, JukeBox.allDynamicMusics.length);
        Assert.Null(JukeBox.currentMusicComponent);
    }

    [Fact]
    public void AnEffectEndsWhenAllOfItWasPlayedAndSaysSoOnce()
    {
        var ended = 0;
        var effect = JukeboxSfxComponent.addToActorSound(jukeBox, new Game.Sound { clip = clip(1) }, false);
        effect.callbackOnDestroy = new Callback(() => ended++);
        steps(30);
        JukeBox.pauseAll(true);
        // Paused steps do not count. The clip needs 60, so 30 + 29 is still short and the last 3
        // carry it over the end.
        steps(120);
        Assert.Equal(0, ended);
        JukeBox.pauseAll(false);
        steps(29);
        Assert.Equal(0, ended);
        steps(3);
        Assert.Equal(1, ended);
        Assert.Equal(0, JukeBox.allSounds.length);
    }

    [Fact]
    public void OnlyWhatWasPausedGoesOn()
    {
        var (playing, stopped) = (JukeBox.loadDynamicMusic(clip()).sfxViewDynamic, JukeBox.loadDynamicMusic(clip()).sfxViewDynamic);
        playing.play();
        stopped.play();
        stopped.stop();
        JukeBox.pauseAll(true);
        // Pausing twice is undone by resuming once, and the stopped track must not be started by
        // that resume.
        JukeBox.pauseAll(true);
        JukeBox.pauseAll(false);
        steps(60);
        // Tuples have no built-in tolerance, so the comparer allows 0.1 for both differences
        // together.
        Assert.Equal((1000, 0), (playing.position, stopped.position), (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.1f);
    }

    [Fact]
    public void SettingsReachWhatIsPlayingAndMutesAreApart()
    {
        var effect = JukeboxSfxComponent.addToActorSound(jukeBox, new Game.Sound { clip = clip() }, true).sfxView;
        var music = JukeBox.loadDynamicMusic(clip()).sfxViewDynamic;
        music.play();
        JukeBox.SFX_MUTED = true;
        steps(1);
        Assert.Equal((0, 0.75f), (effect.soundTransform.volume, music.soundTransform.volume));
    }

    /// <summary>
    /// Pan follows the side the sound is on and is held at -1. Volume is halved at 450 and gone at
    /// 900.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(450, 0.75, 0.5)]
    [InlineData(-900, -1, 0)]
    public void WhatIsFarIsPannedAndQuiet(float x, float pan, float volume)
    {
        JukeBox.MASTER_VOL = 1;
        new MainGame(new KarvoskFlashManager(new Host(new HostOptions { HasWindow = false }))).init();
        MainGame.instance.gameSceneManager.loadScene(new GameScene());
        var effect = JukeboxSfxComponent.addToActorSound(jukeBox, new Game.Sound { clip = clip() }, true).sfxView;
        var row = new ModelSound("test");
        // Puts a clip straight into the private field, so the row has audio without any file being
        // loaded.
        typeof(ModelSound).GetField("audioClip", System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Instance)!.SetValue(row, clip());
        var panned = JukeBox.playSoundUpAccordingToPlayerDist(new FlashSprite { x = CameraFlash.mainCamera.px + x }, row)!.sfxView;
        Assert.Equal((pan, volume), (panned.soundTransform.pan, panned.soundTransform.volume));
        Assert.True(effect.isPlaying);
    }

    /// <summary>
    /// Settings that the dictionary does not name, here the music volume and mute, keep their
    /// values.
    /// </summary>
    [Theory]
    [InlineData("0.5", 0.5)]
    [InlineData("7", 1)]
    [InlineData("loud", 1)]
    public void OptionsThatAreNoVolumesChangeNothing(string text, float expected)
    {
        jukeBox.decode(new Dictionary<string, object?> { ["SFX_VOLUME"] = text });
        Assert.Equal((expected, 1f, false), (JukeBox.SFX_VOLUME, JukeBox.MUSIC_VOLUME, JukeBox.MUSIC_MUTED));
    }

    [Fact]
    public void WhatNoPlaceHasPlayedForLongIsForgottenWhileItStillSounds()
    {
        var row = ModelSoundEnum.SFX_YUB_PLAYER_BOUNCE;
        var playing = JukeBox.playSoundLoop(row, true)!.sfxView;
        var clip = playing.sound!.clip;
        // Asking for the clip in each new place keeps it, even over five places. Three places
        // without a request are enough to drop it, and the next request loads another clip of
        // equal length.
        for (var i = 0; i < 5; i++)
        {
            ModelSound.enterPlace();
            Assert.Same(clip, row.getAudioClip());
        }
        for (var i = 0; i < 3; i++) ModelSound.enterPlace();
        steps(100);
        // Dropping the clip from the row must not cut off the sound that is still playing it.
        Assert.True(playing.isPlaying && !playing.hasFinishedPlaying);
        Assert.NotSame(clip, row.getAudioClip());
        Assert.Equal(clip!.Frames, row.getAudioClip()!.Frames);
        clip = row.getAudioClip();
        ModelSound.forgetAll();
        Assert.NotSame(clip, row.getAudioClip());
    }

    [Fact]
    public void AMissingSoundIsSilentAndLogged()
    {
        Assert.Null(JukeBox.playSound(new ModelSound("NO_SUCH_SOUND"), 0.5f));
        Assert.Contains(Log.Recent, line => line.Text.Contains("AudioClip not found : NO_SUCH_SOUND"));
        // There is nothing to assert here; the call only has to return without throwing.
        ModelSoundEnum.playUIOkSound();
    }
}
