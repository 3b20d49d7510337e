/*
 * Plays one music track through a channel that is opened by play. Times here are in milliseconds
 * and the channel's are in seconds, so they are converted on the way. A change to volume is heard
 * after refresh, which works out the total with JukeBox and passes it to the channel.
 */
namespace Qvx.Game;

/// <summary>One music track. Its position is the time of the song that it plays.</summary>
public class DynamicMusic
{
    const int LOOPS = 999;

    public bool isPlaying { get; private set; }
    /// <summary>Milliseconds at which <see cref="play"/> begins.</summary>
    public float startTime;
    public readonly SoundTransform soundTransform = new(1);
    public float volume = 1;
    Sound? _dynamicSound;
    SoundChannel? _soundChannel;
    /// <summary>
    /// Lies outside the range of volumes, so the first refresh does not mistake the total for an
    /// unchanged one.
    /// </summary>
    float _oldVolume = -1;

    public DynamicMusic(SoundClip? clip = null) => _dynamicSound = new Sound { clip = clip };

    public Sound? dynamicSound => _dynamicSound;
    public SoundChannel? dynamicSndChannel => _soundChannel;
    /// <summary>
    /// Whole seconds, cut off: 182.7 gives 182, and no clip gives 0.
    /// </summary>
    public int length => (int)(_dynamicSound?.clip?.Seconds ?? 0);

    /// <summary>Milliseconds; before the track first played nothing can be set.</summary>
    public float position
    {
        get => _soundChannel == null ? 0 : _soundChannel.position * 1000;
        set
        {
            if (_soundChannel == null) return;
            _soundChannel.position = value / 1000;
            startTime = value;
        }
    }

    public float playbackSpeed
    {
        get => _soundChannel?.pitch ?? 1;
        set
        {
            if (_soundChannel != null) _soundChannel.pitch = value;
        }
    }

    public void play()
    {
        // Calling this on a playing track jumps back to startTime instead of opening a second
        // channel.
        if (isPlaying) _soundChannel!.position = startTime / 1000;
        else if (_dynamicSound != null)
        {
            _soundChannel = _dynamicSound.play(startTime, LOOPS, soundTransform);
            isPlaying = _soundChannel != null;
        }
    }

    public void stop()
    {
        if (!isPlaying) return;
        _soundChannel!.stop();
        // The channel is kept, so position can still be asked of it; the next play replaces it.
        isPlaying = false;
    }

    public void pause(bool paused)
    {
        if (paused) _soundChannel?.pause();
        else _soundChannel?.unpause();
    }

    public float getTotalVolume() => JukeBox.musicVolume(volume);

    public void refresh()
    {
        volume = Math.Clamp(volume, 0, 1);
        var total = getTotalVolume();
        if (total == _oldVolume) return;
        soundTransform.volume = _oldVolume = total;
        _soundChannel?.apply(soundTransform);
    }

    public void destroy()
    {
        stop();
        // stop does nothing when isPlaying is false, yet a channel may still be held from earlier.
        _soundChannel?.stop();
        _soundChannel = null;
        _dynamicSound = null;
    }
}
