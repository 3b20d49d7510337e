/*
 * Starts sounds and music, and holds the volume settings they share. It is an actor: sounds and
 * tracks are components on it, and adding or removing one keeps the static lists in step, which
 * the calls for pausing, fading and destroying walk through. The static methods work on the
 * instance held by DefaultMainGame. Volumes are static, and playing sounds pick up a change when
 * their component next refreshes them.
 */
namespace Qvx.Game;

/// <summary>Everything that sounds: effects, previews and music tracks.</summary>
public class JukeBox : Actor
{
    /// <summary>Where an object on the edge of hearing stands, from the camera.</summary>
    const float EARSHOT = 600;

    /// <summary>Leaves room for many sounds at once.</summary>
    const float USUAL_MASTER_VOL = 0.75f;

    public static float MASTER_VOL = USUAL_MASTER_VOL;
    public static float MUSIC_VOLUME = 1, SFX_VOLUME = 1;
    public static bool MUSIC_MUTED, SFX_MUTED;
    public static readonly VectorFlash<JukeboxSfxComponent> allSounds = new();
    public static readonly VectorFlash<JukeboxDynamicMusicComponent> allDynamicMusics = new();
    /// <summary>The track loaded last: songs take their time from it.</summary>
    public static JukeboxDynamicMusicComponent? currentMusicComponent;

    /// <summary>
    /// Looked up on each use, so the instance that reset puts in place is used from then on.
    /// </summary>
    static JukeBox jukeBox => DefaultMainGame.jukeBox;
    public static JukeBox getInstance() => jukeBox;

    /// <summary>
    /// An own volume of 0.5 with a music volume of 0.8 and a master volume of 0.75 gives 0.3.
    /// Muting gives 0 and leaves the setting untouched, so unmuting restores it.
    /// </summary>
    internal static float musicVolume(float own) => MUSIC_MUTED ? 0 : own * MUSIC_VOLUME * MASTER_VOL;
    internal static float effectVolume(float own) => SFX_MUTED ? 0 : own * SFX_VOLUME * MASTER_VOL;

    /// <summary>
    /// The lists are static and outlive the instance, so they must be emptied along with replacing
    /// it; otherwise they would still name components of the old one.
    /// </summary>
    internal static void reset()
    {
        (MASTER_VOL, MUSIC_VOLUME, SFX_VOLUME, MUSIC_MUTED, SFX_MUTED) = (USUAL_MASTER_VOL, 1, 1, false, false);
        allSounds.clear();
        allDynamicMusics.clear();
        currentMusicComponent = null;
        DefaultMainGame.jukeBox = new JukeBox();
        Mixer.Reset();
    }

    /// <summary>
    /// Entry into the lists happens here, so a sound started on another actor is not entered, and
    /// pauseAll and fadeAllSoundToDestroy do not reach it through them.
    /// </summary>
    public override T addComponent<T>(T component)
    {
        base.addComponent(component);
        if (component is JukeboxSfxComponent sound) allSounds.push(sound);
        if (component is JukeboxDynamicMusicComponent music) allDynamicMusics.push(music);
        return component;
    }

    /// <summary>
    /// Must mirror addComponent, because destroyAllMusic loops until its list is empty. A null
    /// component matches neither test.
    /// </summary>
    public override void removeComponent(ActorComponent? component)
    {
        base.removeComponent(component);
        if (component is JukeboxSfxComponent sound) allSounds.remove(sound);
        if (component is JukeboxDynamicMusicComponent music) allDynamicMusics.remove(music);
    }

    public static JukeboxSfxComponent? playSound(ModelSound row) => playSoundLoop(row, false);
    /// <summary>For frames and other callbacks.</summary>
    public static void playSoundNoReturn(ModelSound row) => playSound(row);
    public static JukeboxSfxComponent? playSoundLoop(ModelSound row, bool looping) => playSoundLoop(row, jukeBox, looping);
    public static JukeboxSfxComponent? playSoundLoop(ModelSound row, Actor actor, bool looping) => JukeboxSfxComponent.addToActor(actor, row, looping);
    public static JukeboxSfxComponent? playSoundIfBelow(ModelSound row, int limit) => playSound(row);

    /// <summary>
    /// The sound already plays when it is returned, so refresh is called to apply the volume now
    /// and not at the next update.
    /// </summary>
    public static JukeboxSfxComponent? playSound(ModelSound row, float volume)
    {
        var sound = playSound(row);
        if (sound == null) return null;
        sound.sfxView.volume = volume;
        sound.sfxView.refresh();
        return sound;
    }

    public static JukeboxSfxComponent? playSoundWithPan(ModelSound row, float pan, float volume)
    {
        var sound = row.isNull ? null : playSound(row);
        if (sound == null) return null;
        sound.sfxView.volume = volume;
        // Calls apply and not refresh, because refresh would keep the old pan and might skip the
        // call altogether.
        sound.sfxView.apply(sound.sfxView.getTotalVolume(), pan);
        return sound;
    }

    public static JukeboxSfxComponent? playSoundUpAccordingToPlayerDist(DisplayObject displayObject, ModelSound row)
    {
        // The volume stays full for the first half of the distance, then falls evenly. At 300 from
        // the camera the pan is 0.5 and the volume 1; at 450 they are 0.75 and 0.5; from 600 on
        // they are 1 and 0. To the left the pan is negative.
        var pan = Math.Clamp((displayObject.x - CameraFlash.mainCamera.px) / EARSHOT, -1, 1);
        return playSoundWithPan(row, pan, MathF.Min(1, 2 * (1 - MathF.Abs(pan))));
    }

    /// <summary>The track waits until it is told to play.</summary>
    public static JukeboxDynamicMusicComponent loadDynamicMusic(SoundClip? clip) =>
        currentMusicComponent = JukeboxDynamicMusicComponent.addToActor(jukeBox, clip);

    /// <summary>Silent and stopped, for whoever shows the song to fade in.</summary>
    public static JukeboxSfxComponent? startPreview(Sound? sound)
    {
        if (sound?.clip == null) return null;
        // This call starts the sound at once, hence the muting and the stop below. Playing it
        // later opens a new channel, and updates raise the volume towards gotoVolume.
        var preview = JukeboxSfxComponent.addToActorSound(jukeBox, sound, true);
        preview.sfxView.volume = 0;
        preview.sfxView.bindToMusicVolume = true;
        preview.sfxView.refresh();
        preview.stop();
        return preview;
    }

    /// <summary>
    /// Takes the first track until none is left, since removing a track shortens the list and would
    /// upset a foreach.
    /// </summary>
    public static void destroyAllMusic()
    {
        while (allDynamicMusics.length > 0) allDynamicMusics[0].destroyAndRemoveFromActor();
        currentMusicComponent = null;
    }

    public static void fadeAllMusicToDestroy(int steps)
    {
        // This just marks the tracks; they remove themselves in later updates, so the list does
        // not change during the loop. Clearing the current track at once keeps songs from taking
        // their time from one that is fading out.
        foreach (var music in allDynamicMusics) music.fadeToDestroy(steps);
        currentMusicComponent = null;
    }

    public static void fadeAllSoundToDestroy(int steps)
    {
        foreach (var sound in allSounds) sound.fadeToDestroy(steps);
        currentMusicComponent = null;
    }

    public static void pauseAll(bool paused)
    {
        foreach (var music in allDynamicMusics) music.sfxViewDynamic.pause(paused);
        foreach (var sound in allSounds) sound.sfxView.pause(paused);
    }

    /// <summary>
    /// The master volume is not among the saved settings. The keys must match those in decode.
    /// </summary>
    public Dictionary<string, object?> encode() => new()
    {
        ["SFX_VOLUME"] = SFX_VOLUME,
        ["MUSIC_VOLUME"] = MUSIC_VOLUME,
        ["SFX_MUTED"] = SFX_MUTED,
        ["MUSIC_MUTED"] = MUSIC_MUTED,
    };

    /// <summary>
    /// A null table or a missing key leaves the current setting in place. Volumes are limited to 0
    /// to 1, so a stored 1.7 becomes 1.
    /// </summary>
    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        SFX_VOLUME = volume(table, "SFX_VOLUME", SFX_VOLUME);
        MUSIC_VOLUME = volume(table, "MUSIC_VOLUME", MUSIC_VOLUME);
        if (table.TryGetValue("SFX_MUTED", out var muted)) SFX_MUTED = FlashUtils.myParseBool(muted);
        if (table.TryGetValue("MUSIC_MUTED", out muted)) MUSIC_MUTED = FlashUtils.myParseBool(muted);
    }

    // what is no number leaves the volume alone
    static float volume(Dictionary<string, object?> table, string key, float usual) =>
        table.TryGetValue(key, out var value) && FlashUtils.myParseFloat(value) is var number && float.IsFinite(number) ? Math.Clamp(number, 0, 1) : usual;
}
