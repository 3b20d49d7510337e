/*
 * Stores the shape, texture, trail and firework chosen for a slot, and saves and restores them by
 * id. The Select methods step through the catalogues and change only the stored choice. GetShape,
 * GetTrail and GetFirework do not read that choice, so stepping alters what Encode writes but not
 * what they answer.
 */
namespace Qvx.Game;

/// <summary>The looks that one slot has chosen. What is drawn is always the slot's own default.</summary>
public class MetaPlayerInfo
{
    public readonly ModelPlayer modelPlayer;
    public ModelPlayerShape modelPlayerShape;
    public ModelPlayerTexture modelPlayerTexture = ModelPlayerTextureEnum.PLAYER_TEXTURE_1;
    public ModelPlayerTrail modelPlayerTrail;
    public ModelPlayerFirework modelPlayerFirework;
    /// <summary>
    /// Encode fills and returns this same table each time, so a caller that wants to keep an
    /// earlier state must copy it.
    /// </summary>
    readonly Dictionary<string, object?> saveData = [];

    public MetaPlayerInfo(ModelPlayer row)
    {
        modelPlayer = row;
        modelPlayerShape = row.defaultSkin;
        modelPlayerTrail = row.defaultTrail;
        modelPlayerFirework = row.defaultFirework;
    }

    /// <summary>
    /// Takes over the choices but not saveData, so encoding the copy leaves the table of the other
    /// untouched.
    /// </summary>
    public MetaPlayerInfo(MetaPlayerInfo other)
    {
        modelPlayer = other.modelPlayer;
        modelPlayerShape = other.modelPlayerShape;
        modelPlayerTexture = other.modelPlayerTexture;
        modelPlayerTrail = other.modelPlayerTrail;
        modelPlayerFirework = other.modelPlayerFirework;
    }

    public ModelPlayerShape GetShape() => modelPlayer.defaultSkin;
    public ModelPlayerTrail GetTrail() => modelPlayer.defaultTrail;
    /// <summary>
    /// Answers NULL even though the constructor stores the slot's default firework.
    /// </summary>
    public ModelPlayerFirework GetFirework() => ModelPlayerFireworkEnum.NULL;

    public void SelectNextShape() => modelPlayerShape = ModelPlayerShapeEnum.ALL.next(modelPlayerShape);
    public void SelectPrevShape() => modelPlayerShape = ModelPlayerShapeEnum.ALL.previous(modelPlayerShape);
    public void SelectNextTrail() => modelPlayerTrail = ModelPlayerTrailEnum.ALL.next(modelPlayerTrail);
    public void SelectPrevTrail() => modelPlayerTrail = ModelPlayerTrailEnum.ALL.previous(modelPlayerTrail);
    public void SelectNextFirework() => modelPlayerFirework = ModelPlayerFireworkEnum.ALL.next(modelPlayerFirework);
    public void SelectPrevFirework() => modelPlayerFirework = ModelPlayerFireworkEnum.ALL.previous(modelPlayerFirework);

    public Dictionary<string, object?> Encode()
    {
        saveData["playerShapeId"] = modelPlayerShape.id;
        saveData["playerTextureId"] = modelPlayerTexture.id;
        saveData["playerTrailId"] = modelPlayerTrail.id;
        saveData["playerFireworkId"] = modelPlayerFirework.id;
        return saveData;
    }

    public void Decode(Dictionary<string, object?>? table)
    {
        // Without a table the present choice stays.
        if (table == null) return;
        // A missing entry, or one that is no string, is looked up as null. If the lookup gives the
        // null row, the default takes its place.
        modelPlayerShape = orElse(ModelPlayerShapeEnum.getFromId(text("playerShapeId")), modelPlayer.defaultSkin);
        modelPlayerTexture = orElse(ModelPlayerTextureEnum.getFromId(text("playerTextureId")), ModelPlayerTextureEnum.PLAYER_TEXTURE_1);
        modelPlayerTrail = orElse(ModelPlayerTrailEnum.getFromId(text("playerTrailId")), modelPlayer.defaultTrail);
        // Has no fallback, unlike the other three: a null row from the lookup is kept.
        modelPlayerFirework = ModelPlayerFireworkEnum.getFromId(text("playerFireworkId"));

        string? text(string key) => table.GetValueOrDefault(key) as string;
        static T orElse<T>(T row, T fallback) where T : ModelBase => row.isNull ? fallback : row;
    }
}
