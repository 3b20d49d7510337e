namespace Qvx.Game;

/// <summary>
/// The song that plays whenever a corner is free again. Scenes run on its clock, and each of its medium beats rings through the picture,
/// from the "triangleMc" of the scene if it has one.
/// </summary>
/// <param name="ripple">How large a ring is, for a triangle of its own size.</param>
public class LogicMap_HappyMusic(LogicMap logicMap, Func<MovieClip?> scene, float ripple = 1)
{
    const int FLASH = 15, SHAKE = 5, KICK = 5;

    static readonly ModelStoryCheckpoint SONG = ModelStoryCheckpointEnum.MUSIC_STORY_AMBIANCE_RAINBOW_ROAD;

    public LogicMap_Music music { get; private set; } = null!;
    public Action? onBigBeat;

    /// <summary>Loads it. A map does this as soon as it knows that the song will come.</summary>
    public LogicMap_HappyMusic load()
    {
        music = LogicMap_Music.create(SONG, new Callback(onHappyBeat));
        return this;
    }

    /// <summary>Plays it, and tells when it really begins.</summary>
    public void play(Action onStart)
    {
        music.callbackOnStart = new Callback(() =>
        {
            if (!logicMap.destroyed) onStart();
        });
        music.playIfStopped();
    }

    /// <summary>Runs a clip on the clock of the song, from its first frame to its last.</summary>
    public LogicGotoFrameSyncWithMusic follow(MovieClip clip, Action? onEnd = null) =>
        LogicGotoFrameSyncWithMusic.play(logicMap.actor!, clip, music.musicComponent!.sfxViewDynamic, onEnd);

    void onHappyBeat()
    {
        if (logicMap.destroyed || music.lastMetaSpawn?.modelSpawn is not { } beat) return;
        if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_MEDIUM)) createPianoFx();
        else if (beat.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG)) onBigBeat?.Invoke();
    }

    public void createPianoFx()
    {
        var camera = CameraFlash.mainCamera;
        var ring = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_PIANO, camera.px, camera.py);
        var view = ring.renderComponent!.animView;
        view.anim!.alpha = 0.5f;
        var triangle = scene()?.getChildByName("triangleMc") as MovieClip;
        view.setScale(ripple * (triangle?.scaleX ?? 1));
        if (triangle?.firstChild is { } card) EffectFadeOut.addToActorWithSpecificMc(logicMap.actor!, card, FLASH, 0xFFFFFF);

        var angle = 360 * MathFlash.random();
        float cos = MyMath.myCos(angle), sin = MyMath.mySin(angle);
        var physics = PhysicComponent.addToActor(ring);
        (physics.gravX, physics.gravY, physics.vx, physics.vy) = (0.2f * cos, 0.2f * sin, 0.5f * cos, 0.5f * sin);
        ring.addComponent(new LogicRotate { rotateSpeed = 2 + 2 * MathFlash.random() });
        LogicDestroyOutsideOfCamBounds.addToActor(ring);
        EffectKickBack.addToActor(camera.actorForTransform, KICK * cos, KICK * sin);
        EffectShake.addToActor(camera.actorForTransform, SHAKE, SHAKE);
    }
}
