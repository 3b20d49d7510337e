namespace Qvx.Game;

/// <summary>A row of the table of sound effects.</summary>
public class ModelSound(string id, ModelBundle? modelBundle = null) : ModelBase(id)
{
    public readonly ModelBundle modelBundle = modelBundle ?? ModelBundleEnum.GENERIC;
    /// <summary>Off: the sound follows the volume of the music.</summary>
    public bool isBindedToSfxVolume = true;
    SoundClip? audioClip;

    /// <summary>Loaded on first use and kept.</summary>
    public SoundClip? getAudioClip()
    {
        if (audioClip != null || isNull) return audioClip;
        audioClip = AssetManager.LoadAssetFromBundleOrResourceSync("sfx/" + modelBundle.id, id!) as SoundClip;
        if (audioClip == null) Log.Warn("WARNING :: AudioClip not found : " + id);
        return audioClip;
    }

    public Sound? createSound() => getAudioClip() is { } clip ? new Sound { clip = clip } : null;
    public void preload() => getAudioClip();
    public bool validateFile() => getAudioClip() != null;
}
