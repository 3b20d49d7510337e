namespace Qvx.Game;

/// <summary>A row of the table of sound effects.</summary>
public class ModelSound(string id, ModelBundle? modelBundle = null) : ModelBase(id)
{
    public readonly ModelBundle modelBundle = modelBundle ?? ModelBundleEnum.GENERIC;
    /// <summary>Off: the sound follows the volume of the music.</summary>
    public bool isBindedToSfxVolume = true;
}
