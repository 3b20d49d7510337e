/*
 * Builds, finds, changes and stores the parameters of one song entry. initMetaParams makes a fresh
 * list from the spawn type with the type's defaults, and decode calls it before laying the stored
 * values over them. The position and the timeline are also kept in fields of their own, which must
 * point to the same objects as the list. A lookup that finds nothing returns MetaParam.NULL, and
 * the setters test for it so that this shared object is not written to. After loading by index,
 * RefreshReferences has to run before modelSpawn is of use.
 */
using System.Diagnostics.CodeAnalysis;

namespace Qvx.Game;

/// <summary>The parameters of an entry: one for each that its spawn type lists, in that order, so the timeline comes first.</summary>
public class MetaSpawnParamGroup
{
    public ModelSpawn modelSpawn;
    public int modelSpawnId;
    public MetaSpawnParamPosition? metaPosition;
    public MetaSpawnTimeline? metaTimeline;
    public List<MetaParam> metaParams;

    public MetaSpawnParamGroup(ModelSpawn type) => initMetaParams(type);

    /// <summary>As read from a stored song; <see cref="RefreshReferences"/> finds the type.</summary>
    public MetaSpawnParamGroup(int modelSpawnId, List<MetaParam> metaParams)
    {
        modelSpawn = ModelSpawnEnum.NULL;
        this.modelSpawnId = modelSpawnId;
        this.metaParams = metaParams;
        findTimelineAndPosition();
    }

    /// <summary>
    /// Replaces the list and its parameters with new objects, so a timeline or position fetched
    /// earlier no longer belongs to the entry. The type must not list a null row, since createMeta
    /// gives null for it.
    /// </summary>
    [MemberNotNull(nameof(modelSpawn), nameof(metaParams))]
    void initMetaParams(ModelSpawn type)
    {
        modelSpawn = type;
        modelSpawnId = type.indexInEnum;
        metaParams = new List<MetaParam>(type.modelParams.length);
        foreach (var row in type.modelParams)
        {
            var parameter = row.createMeta()!;
            row.setValueToDefault(parameter);
            metaParams.Add(parameter);
        }
        findTimelineAndPosition();
    }

    void findTimelineAndPosition()
    {
        // The cast gives null where the type lists no position, which is why setX and setY test
        // for it.
        metaPosition = getMetaParam(ModelParamEnum.POSITION) as MetaSpawnParamPosition;
        metaTimeline = getMetaParam(ModelParamEnum.TIMELINE) as MetaSpawnTimeline;
    }

    /// <summary>
    /// Counts on the type listing a timeline; the ! only quiets the compiler. The position has no
    /// such promise and stays nullable.
    /// </summary>
    public MetaSpawnTimeline getTimeline() => metaTimeline!;
    public MetaSpawnParamPosition? getPosition() => metaPosition;

    public MetaParam getMetaParam(ModelParam row)
    {
        for (var i = 0; i < metaParams.Count; i++)
            if (metaParams[i].isEquals(row))
                return metaParams[i];
        return MetaParam.NULL;
    }

    /// <summary>The only way to a parameter that a spawn type keeps for itself.</summary>
    public MetaParam getMetaParamStr(string key)
    {
        for (var i = 0; i < metaParams.Count; i++)
            if (metaParams[i].key == key)
                return metaParams[i];
        return MetaParam.NULL;
    }

    /// <summary>
    /// Ask this first where a missing parameter must be told apart from a stored value, because the
    /// getters below then read MetaParam.NULL without any sign of it.
    /// </summary>
    public bool hasParam(ModelParam row) => !getMetaParam(row).isNull();
    public float getNumber(ModelParam row) => getMetaParam(row).getSimpleValueAsNumber();
    public string getString(ModelParam row) => getMetaParam(row).getSimpleValue();
    public bool getBool(ModelParam row) => getMetaParam(row).getSimpleValueAsBool();

    public bool hasParamStr(string key) => !getMetaParamStr(key).isNull();
    public float getNumberStr(string key) => getMetaParamStr(key).getSimpleValueAsNumber();
    public string getStringStr(string key) => getMetaParamStr(key).getSimpleValue();
    public bool getBoolStr(string key) => getMetaParamStr(key).getSimpleValueAsBool();

    public void setNumberToParam(ModelParam row, float n)
    {
        if (getMetaParam(row) is var parameter && !parameter.isNull()) parameter.setValueAsNumber(n);
    }

    public void setStringToKey(ModelParam row, string text)
    {
        if (getMetaParam(row) is var parameter && !parameter.isNull()) parameter.setValueAsString(text);
    }

    public void setBoolToKey(ModelParam row, bool b)
    {
        if (getMetaParam(row) is var parameter && !parameter.isNull()) parameter.setValueAsBool(b);
    }

    public void setModelToParam(ModelParam row, ModelBase model)
    {
        // Stores the id of the row, the same text that getSide later looks up.
        if (getMetaParam(row) is var parameter && !parameter.isNull()) parameter.setValue(model.id);
    }

    public void setNumberToParamStr(string key, int n)
    {
        if (getMetaParamStr(key) is var parameter && !parameter.isNull()) parameter.setValueAsNumber(n);
    }

    public void setStringToKeyStr(string key, string text)
    {
        if (getMetaParamStr(key) is var parameter && !parameter.isNull()) parameter.setValueAsString(text);
    }

    public ModelSide getSide() => ModelSideEnum.getFromId(getString(ModelParamEnum.SIDE_CHOICE));
    public void setSide(ModelSide side) => setModelToParam(ModelParamEnum.SIDE_CHOICE, side);

    /// <summary>Songs name a background by its index or by its id.</summary>
    public ModelBackGround getBackGround()
    {
        var text = getString(ModelParamEnum.BACKGROUND_CHOICE);
        // int.MinValue is taken to mean that the text is no number: "3" is looked up as index 3,
        // while "forest" is looked up as an id.
        var index = FlashUtils.myParseInt(text);
        return index == int.MinValue ? ModelBackGroundEnum.getFromId(text) : ModelBackGroundEnum.getFromIndex(index);
    }

    public ModelFlashAnimation getFlashAnimStr(string key) => ModelFlashAnimationEnum.getFromId(getStringStr(key));

    /// <summary>The usual one stands in where the entry names none.</summary>
    public ModelFlashAnimation getFlashAnimStr(string key, ModelFlashAnimation usual) => getFlashAnimStr(key) is { isNull: false } look ? look : usual;

    public void setX(int x)
    {
        if (metaPosition == null) return;
        metaPosition.xRelativeToScreen.setValueAsNumber(x);
        // Without the flag the new number would be stored but not applied, since placing skips an
        // unused axis.
        metaPosition.xUsed = true;
    }

    public void setY(int y)
    {
        if (metaPosition == null) return;
        metaPosition.yRelativeToScreen.setValueAsNumber(y);
        metaPosition.yUsed = true;
    }

    public Dictionary<string, object?> encode()
    {
        var dictionary = new Dictionary<string, object?>();
        foreach (var parameter in metaParams) dictionary[parameter.key] = parameter.encode();
        return dictionary;
    }

    /// <summary>Starts from the type's defaults, so that an entry written before a parameter existed still gets it.</summary>
    public void decode(ModelSpawn type, Dictionary<string, object?>? dictionary)
    {
        // Comes before the null test, so a null dictionary still resets the group to the defaults
        // of the given type.
        initMetaParams(type);
        if (dictionary == null) return;
        foreach (var parameter in metaParams)
        {
            // encode writes a dictionary per parameter, but a bare text is accepted as well and
            // goes through setValue. With neither, the default set above stays and a warning is
            // logged.
            if (dictionary.child(parameter.key) is { } own) parameter.decode(own);
            else if (dictionary.text(parameter.key) is { } text) parameter.setValue(text);
            else Log.Debug($"WARNING modelParam is null/{type.id}/{parameter.key}");
        }
    }

    /// <summary>
    /// Keeps this group's own type: values are taken over where the keys agree, parameters that
    /// only the other group has are dropped, and those it lacks go back to their defaults.
    /// </summary>
    public void cloneParams(MetaSpawnParamGroup other) => decode(modelSpawn, other.encode());

    public void RefreshReferences()
    {
        // An index of −1 leaves the type already held. The list is not rebuilt here; its
        // parameters only renew their own references.
        if (modelSpawnId != -1) modelSpawn = ModelSpawnEnum.getFromIndex(modelSpawnId);
        foreach (var parameter in metaParams) parameter.RefreshReference();
    }
}
