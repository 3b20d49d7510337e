namespace Qvx.Game;

/// <summary>A kind of thing that a song can make appear. Songs store its index in the catalogue.</summary>
public class ModelSpawn : ModelBase
{
    public readonly int indexInEnum;
    public readonly VectorFlash<ModelParam> modelParams;
    public readonly ModelParamTimeline modelParamTimeline;

    /// <summary>In a crowded step pictures and single attacks may stay away; checkpoints and bosses never do.</summary>
    public readonly bool canBeSkipped;

    public ModelSpawn(string id, int index, float warning, float outro, bool canBeSkipped, params ModelParam[] parameters) : base(id)
    {
        indexInEnum = index;
        this.canBeSkipped = canBeSkipped;
        modelParamTimeline = ModelParamTimeline.createWithDefault(warning, outro);
        modelParams = new VectorFlash<ModelParam>([modelParamTimeline, .. parameters]);
    }

    /// <summary>A new actor of this type, or none while its class does not exist.</summary>
    public Spawn? createActor() => isNull ? null : factory(id!);

    /// <summary>What makes an actor for the id of a row. The program joins the tables of its rooms.</summary>
    public static Func<string, Spawn?> factory { private get; set; } = _ => null;

    public ModelParam getModelParamByKey(string key)
    {
        foreach (var parameter in modelParams)
            if (parameter.key == key)
                return parameter;
        return ModelParamEnum.NULL;
    }

    public float getWarningDefault() => modelParamTimeline.warningDefault;
    public MetaSpawn createMetaSpawnOnTime(float time) => MetaSpawn.createInTime(this, time);

    public bool isForPreview() =>
        isEquals(ModelSpawnEnum.PREVIEW_BEAT_SMALL) || isEquals(ModelSpawnEnum.PREVIEW_BEAT_MEDIUM) || isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG);

    public bool isCheckPoint => isEquals(ModelSpawnEnum.CHECKPOINT);
    public bool canRecordOnHoldInput() => isEquals(ModelSpawnEnum.SQUARE);
}
