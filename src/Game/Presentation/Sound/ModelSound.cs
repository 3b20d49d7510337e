namespace Qvx.Game;

/// <summary>A row of the table of sound effects.</summary>
public class ModelSound(string id, ModelBundle? modelBundle = null) : ModelBase(id)
{
    /// <summary>A sound stays for so many more places.</summary>
    const int KEPT = 2;

    static readonly List<ModelSound> loaded = [];
    static int place;

    public readonly ModelBundle modelBundle = modelBundle ?? ModelBundleEnum.GENERIC;
    /// <summary>Off: the sound follows the volume of the music.</summary>
    public bool isBindedToSfxVolume = true;
    SoundClip? audioClip;
    int usedIn;

    /// <summary>Loaded on first use, and kept as long as places need it.</summary>
    public SoundClip? getAudioClip()
    {
        usedIn = place;
        if (audioClip != null || isNull) return audioClip;
        audioClip = AssetManager.LoadAssetFromBundleOrResourceSync(modelBundle.getPath(), id!) as SoundClip;
        if (audioClip == null) Log.Warn("WARNING :: AudioClip not found : " + id);
        else loaded.Add(this);
        return audioClip;
    }

    /// <summary>
    /// A song or a map opens: what neither the last place nor the one before it has played is forgotten.
    /// Whatever still sounds plays on.
    /// </summary>
    public static void enterPlace()
    {
        place++;
        forgetBefore(place - KEPT);
    }

    /// <summary>Whoever is back in the menu needs nothing of a land any more.</summary>
    public static void forgetAll() => forgetBefore(int.MaxValue);

    static void forgetBefore(int first)
    {
        for (var i = loaded.Count - 1; i >= 0; i--)
        {
            if (loaded[i].usedIn >= first) continue;
            loaded[i].forget();
            loaded.RemoveAt(i);
        }
    }

    void forget()
    {
        audioClip = null;
        AssetManager.ForgetAsset(modelBundle.getPath(), id!);
    }

    public Sound? createSound() => getAudioClip() is { } clip ? new Sound { clip = clip } : null;
    public void preload() => getAudioClip();
    public bool validateFile() => getAudioClip() != null;
}
