namespace Qvx.Game;

/// <summary>How loud, and how far left or right.</summary>
public class SoundTransform(float volume, float pan = 0)
{
    public float volume = volume;
    public float pan = pan;
}

/// <summary>A clip that can be played. It keeps its channel for the next time.</summary>
public class Sound
{
    public SoundClip? clip;

    public SoundChannel? source { get; private set; }

    public SoundChannel? play(float positionMs, int loops, SoundTransform transform)
    {
        if (clip == null)
        {
            Log.Error("AudioClip is null");
            return null;
        }
        source ??= new SoundChannel(clip);
        source.Play(positionMs / 1000, loops > 1, transform);
        return source;
    }
}

/// <summary>One playing of a sound.</summary>
public class SoundChannel(SoundClip clip)
{
    readonly Voice voice = new(clip);
    bool isPaused;

    /// <summary>Seconds; written, the sound plays on from there.</summary>
    public float position
    {
        get => (float)voice.Time;
        set
        {
            isPaused = false;
            voice.Time = value;
            voice.Play();
        }
    }

    public float pitch { get => voice.Speed; set => voice.Speed = value; }
    public float length => (float)clip.Seconds;
    public bool hasEnded => voice.HasEnded;

    internal void Play(float position, bool isLooping, SoundTransform transform)
    {
        voice.IsLooping = isLooping;
        apply(transform);
        this.position = position;
    }

    public void apply(SoundTransform transform) => (voice.Volume, voice.Pan) = (transform.volume, transform.pan);

    public void stop()
    {
        isPaused = false;
        voice.Stop();
    }

    public void pause()
    {
        isPaused |= voice.IsPlaying;
        voice.Pause();
    }

    /// <summary>What was stopped before the pause stays so.</summary>
    public void unpause()
    {
        if (isPaused) voice.Play();
        isPaused = false;
    }

    public void GetSpectrum(Span<float> output) => voice.GetSpectrum(output);
}
