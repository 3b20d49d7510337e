/*
 * Plays the songs and the rain sounds of the volcano's entry map, and makes its beats visible. The
 * music class owns three songs, and its beat handler reads the boat song's volume back, so that
 * flash, kick and water bump weaken with the sound. The boat fade writes that same volume on each
 * update, from the way left to the end of the ride. The rain fade is off until startRain, then
 * mixes two loops by the hero's place in the mountain, and borrows Share from the boat fade.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Three songs: one for the isles, one for the race, whose beats go through the wax, and one for whoever sits on the mountain.</summary>
public class LogicMapVolcan_Entry_MusicSelect
{
    const uint WHITE = 0xFFFFFF;
    const int FADE = 120, ENDS = 300, FLASH = 60, KICK = 20;
    const float INTENSE = 0.75f, QUIET = 0.1f;

    public readonly LogicMap_Music logicMusicAmbience, logicMusicBoat, logicMusicIntense;
    readonly LogicMapVolcan_Entry logicMap;

    public LogicMapVolcan_Entry_MusicSelect(LogicMapVolcan_Entry pLogicMap)
    {
        logicMap = pLogicMap;
        logicMusicAmbience = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_ISLAND);
        logicMusicBoat = LogicMap_Music.create(MUSIC_STORY_BOAT_GAMEPLAY, new Callback(onBeatBoatGameplay));
        logicMusicIntense = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_INTENSE);
        logicMusicBoat.isForLater = logicMusicIntense.isForLater = true;
    }

    /// <summary>
    /// Waits for the two songs marked for later as well, not just for the one of the isles.
    /// </summary>
    public bool isAllLoaded() => logicMusicAmbience.isAssetLoaded && logicMusicBoat.isAssetLoaded && logicMusicIntense.isAssetLoaded;

    public void destroy()
    {
        foreach (var music in new[] { logicMusicAmbience, logicMusicBoat, logicMusicIntense }) music.destroyAndRemoveFromActor();
    }

    public void startBoatGameplayMusic()
    {
        // The song of the isles only sinks to 0 here and is not destroyed, so setAmbience still
        // has a song to bring back.
        logicMusicBoat.playIfStopped();
        fadeOutAmbience();
    }

    public void fadeOutAmbience() => logicMusicAmbience.fadeTo(0, FADE);
    public void fadeOutBoatGameplay() => logicMusicBoat.fadeTo(0, ENDS);
    public void fadeVolumeForCutscene() => logicMusicAmbience.fadeVolumeForCutscene();
    public void fadeVolumeBack() => logicMusicAmbience.fadeVolumeBackToNormal();

    public void startIntense()
    {
        // The volume is set before the song plays, so that it comes in at 0.75 at once instead of
        // rising to it.
        logicMusicIntense.setVolume(INTENSE);
        logicMusicIntense.playIfStopped();
        logicMusicIntense.fadeTo(INTENSE, FADE);
    }

    // spare turns of the story

    public void setAmbience() => logicMusicAmbience.fadeIn();
    public void startBossGuitar() => logicMusicIntense.stopMusic();

    public LogicMap_Music setHappyMusic(Callback c)
    {
        // The song of the isles is gone for good after this. The callback goes in before the play
        // call, so that it is already there when the boat song starts.
        logicMusicAmbience.fadeToDestroy(FADE);
        logicMusicBoat.callbackOnStart = c;
        logicMusicBoat.playIfStopped();
        return logicMusicBoat;
    }

    public void onBeatBoatGameplay()
    {
        // The race fades no lower than 0.25, which is above QUIET, so its beats show up to the
        // end; it takes a real fade-out to silence them.
        if (logicMap.destroyed || logicMusicBoat.lastMetaSpawn is not { } beat || logicMusicBoat.getVolume() < QUIET) return;
        if (beat.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG)) onBeatVolcanBig();
        else if (beat.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_MEDIUM)) onBeatVolcanMedium();
    }

    void onBeatVolcanBig()
    {
        EffectFlashColor.create2(WHITE, FLASH, logicMusicBoat.getVolume() * 0.1f);
        bump(270);
    }

    void onBeatVolcanMedium() => bump(90);

    void bump(float angle)
    {
        // The kick is rounded down to a whole number: 20 at full volume, 5 at 0.25.
        CameraFlash.mainCamera.kickback(angle, MathFlash.floorInt(logicMusicBoat.getVolume() * KICK));
        logicMap.fxWater.bump();
    }
}

/// <summary>The race gets quieter towards its end, but never silent.</summary>
public class LogicMapVolcan_Entry_BoatMusicFade(LogicMapVolcan_Entry logicMapVolcan) : ActorComponent
{
    const float LEAST = 0.25f;

    public override void update()
    {
        base.update();
        // Without a boat, or while nobody may steer it, the volume is left alone; otherwise this
        // would overwrite the fade of fadeOutBoatGameplay on each update.
        if (logicMapVolcan.boat is not { boatControl.enabled: true } boat) return;
        var end = logicMapVolcan.rideEnd;
        // The song is at full volume until the last lava plant and sinks from there. With the
        // plant at 8000 and the end at 10000, a boat at 9000 has 1000 of 2000 left, a share of
        // 0.5, and hears 0.25 + 0.75 * 0.5 = 0.625.
        logicMapVolcan.logicMusicAmbiance.logicMusicBoat.setVolume(getVolume(end - boat.px, end - logicMapVolcan.boatLavaPlants.last.x));
    }

    /// <summary>The less way is left, the quieter.</summary>
    public static float getVolume(float left, float quietWay) => LEAST + (1 - LEAST) * Share(left, quietWay);

    /// <summary>From 0 to 1; no way at all counts as 0.</summary>
    public static float Share(float way, float whole) => whole == 0 ? 0 : Utils.minMax(way / whole, 0, 1);
}

/// <summary>Rain is heard from two sides: the deeper the hero is in the mountain, the duller.</summary>
public class LogicMapVolcan_Entry_RainFade : ActorComponent
{
    const int FADE = 120;

    readonly LogicMapVolcan_Entry logicMapVolcan;
    public readonly TweenNumberComponent tween = new() { ease = 0.005f };
    public JukeboxSfxComponent? sfxRainOutside { get; private set; }
    public JukeboxSfxComponent? sfxRainInside { get; private set; }

    public LogicMapVolcan_Entry_RainFade(LogicMapVolcan_Entry map)
    {
        logicMapVolcan = map;
        // Off from the beginning, as startRain takes enabled to mean that the rain has already
        // begun.
        enabled = false;
    }

    public override void start()
    {
        base.start();
        actor!.addComponent(tween);
    }

    public void startRain()
    {
        if (enabled) return;
        enabled = true;
        sfxRainOutside = startLoop(ModelSoundEnum.SFX_YUB_ISLAND_RAIN_OUTSIDE_LOOP);
        sfxRainInside = startLoop(ModelSoundEnum.SFX_YUB_ISLAND_RAIN_INSIDE_LOOP);
        tween.gotoValue = 1;
    }

    static JukeboxSfxComponent? startLoop(ModelSound sound)
    {
        var loop = JukeBox.playSoundLoop(sound, true);
        // Silent from the first moment; the volume comes only with the updates, as the tween
        // climbs from its start towards 1.
        setVolume(loop, 0);
        return loop;
    }

    static void setVolume(JukeboxSfxComponent? loop, float volume)
    {
        // Both the present volume and the one it heads for are set, so that the loop does not
        // drift back to an older goal. A loop that is null is passed over.
        if (loop != null) loop.sfxView.volume = loop.gotoVolume = volume;
    }

    public bool isRaining() => sfxRainOutside != null && sfxRainInside != null;

    public override void update()
    {
        base.update();
        checkToFadeVolume();
    }

    /// <summary>How far inside: a quarter before the first node of the mountain, all at its last.</summary>
    public float getPrct()
    {
        // Both differences change sign together, so it works whichever way the trail runs; it must
        // have nodes, though. With the first at 1000, the last at 600 and the hero at 800, the
        // share is 0.5 and the result 0.625. Before the first node the share is held at 0, which
        // leaves 0.25.
        float first = logicMapVolcan.nodeMountain.getFirst()!.x, last = logicMapVolcan.nodeMountain.getLast()!.x;
        return 0.25f + 0.75f * LogicMapVolcan_Entry_BoatMusicFade.Share(first - logicMapVolcan.actorMapLogic.heroCursor.px, first - last);
    }

    void checkToFadeVolume()
    {
        if (!isRaining()) return;
        var inside = getPrct();
        // The two volumes add up to the tween's value: 0.625 inside with the tween at 0.8 gives
        // 0.3 outside and 0.5 inside.
        setVolume(sfxRainOutside, (1 - inside) * tween.value);
        setVolume(sfxRainInside, inside * tween.value);
    }

    public void fadeOut()
    {
        // Off first, or the next update would write its own volumes over the fade.
        enabled = false;
        sfxRainOutside?.fadeToDestroy(FADE);
        sfxRainInside?.fadeToDestroy(FADE);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fadeOut();
    }
}
