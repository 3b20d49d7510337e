/*
 * Wraps one sound effect and the channel it plays on. Its owner sets volume and calls refresh,
 * which recomputes the total from the JukeBox settings and touches the channel when that total has
 * changed. Loop, start time and transform are handed over when play opens the channel.
 */
namespace Qvx.Game;

/// <summary>One playing sound effect.</summary>
public class FlashSfx
{
    public Sound? sound;
    public bool looping;
    /// <summary>The effect's own volume, 0 to 1.</summary>
    public float volume = 1;
    public float startTime;
    public ModelSound idSfx = ModelSoundEnum.NULL;
    public readonly SoundTransform soundTransform;
    public bool isPlaying { get; private set; }
    /// <summary>Follow the music's volume instead of the effects'.</summary>
    public bool bindToMusicVolume;
    SoundChannel? _soundChannel;
    float _oldVolume;

    public FlashSfx(Sound? sound = null)
    {
        this.sound = sound;
        // idSfx is still the NULL row here, so the rule of the real row counts from the next
        // refresh.
        soundTransform = new SoundTransform(_oldVolume = getTotalVolume());
    }

    /// <summary>
    /// False without a channel: an effect that failed to start does not count as finished.
    /// </summary>
    public bool hasFinishedPlaying => _soundChannel is { hasEnded: true };

    /// <summary>Read in seconds, written in milliseconds; written, the effect plays on from there.</summary>
    public float position
    {
        get => _soundChannel?.position ?? -1;
        set
        {
            if (_soundChannel == null) return;
            _soundChannel.position = value / 1000;
            startTime = value;
        }
    }

    /// <summary>Milliseconds.</summary>
    public float getLength() => (float)(sound?.clip?.Seconds ?? 0) * 1000;

    public void play()
    {
        // isPlaying stays true when a sound ends by itself, so stop must come before it can be
        // played again.
        if (isPlaying) return;
        _soundChannel = sound?.play(startTime, looping ? int.MaxValue : 1, soundTransform);
        isPlaying = _soundChannel != null;
    }

    public void stop()
    {
        if (!isPlaying) return;
        _soundChannel!.stop();
        isPlaying = false;
    }

    public void pause() => pause(true);
    public void unpause() => pause(false);

    public void pause(bool paused)
    {
        if (!isPlaying || hasFinishedPlaying) return;
        if (paused) _soundChannel!.pause();
        else _soundChannel!.unpause();
    }

    /// <summary>
    /// With an own volume of 0.5, an effects volume of 0.8 and a master volume of 0.75 the total is
    /// 0.3.
    /// </summary>
    public float getTotalVolume() =>
        bindToMusicVolume || !idSfx.isBindedToSfxVolume ? JukeBox.musicVolume(volume) : JukeBox.effectVolume(volume);

    public void refresh()
    {
        volume = Math.Clamp(volume, 0, 1);
        var total = getTotalVolume();
        if (total == _oldVolume) return;
        _oldVolume = total;
        apply(total, soundTransform.pan);
    }

    /// <summary>
    /// Skips the comparison in refresh, since a new pan must reach the channel even at an equal
    /// total. The pan stays in the transform, where later refreshes pick it up.
    /// </summary>
    internal void apply(float total, float pan)
    {
        (soundTransform.volume, soundTransform.pan) = (total, pan);
        _soundChannel?.apply(soundTransform);
    }

    public void destroy()
    {
        stop();
        _soundChannel = null;
        sound = null;
    }
}
