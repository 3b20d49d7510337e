namespace Qvx.Game;

/// <summary>A row of the table of sound effects.</summary>
public class ModelSound(string id, ModelBundle? modelBundle = null) : ModelBase(id)
{
    public readonly ModelBundle modelBundle = modelBundle ?? ModelBundleEnum.GENERIC;
}
