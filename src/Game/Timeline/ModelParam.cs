/*
 * Describes parameters and makes the objects in which entries hold their values. A spawn type
 * lists rows, which may be shared ones given another default by the tuple conversions; a parameter
 * group then calls createMeta for a new parameter and setValueToDefault to fill it. A subclass has
 * to override the two as a pair, as the timeline and position rows do, because the second casts to
 * the class that the first creates.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>A named parameter that spawn types list. Songs store its index in the catalogue; −1 marks one that a single spawn type keeps for itself.</summary>
public class ModelParam(string id, int index, ModelParamType type) : ModelBase(id)
{
    public readonly int indexInEnum = index;
    public readonly string key = id;
    public readonly ModelParamType modelParamType = type;
    public readonly MetaValue defaultValue = new();

    public static ModelParam createWithDefaultValue(string id, int index, ModelParamType type, string text)
    {
        var row = new ModelParam(id, index, type);
        row.defaultValue.setValueAndBakeIfNeeded(text);
        return row;
    }

    /// <summary>
    /// Copies instead of changing the row, which other spawn types may list too. Key and index
    /// stay, so the value is stored under the same name. The copy is a plain ModelParam even when
    /// made from a subclass, so positions and timelines need their own creators.
    /// </summary>
    public ModelParam cloneWithDefaultValue(string text) => createWithDefaultValue(key, indexInEnum, modelParamType, text);

    // a spawn type lists a parameter with a default of its own as (SPEED, 5)
    public static implicit operator ModelParam((ModelParam row, string usual) own) => own.row.cloneWithDefaultValue(own.usual);
    public static implicit operator ModelParam((ModelParam row, bool usual) own) => own.row.cloneWithDefaultValue(own.usual ? "true" : "false");
    public static implicit operator ModelParam((ModelParam row, float usual) own) =>
        own.row.cloneWithDefaultValue(own.usual.ToString(CultureInfo.InvariantCulture));

    public virtual MetaParam? createMeta() => isNull ? null : new MetaParam(this);

    public virtual void setValueToDefault(MetaParam parameter)
    {
        // A number is worked out here, so a default containing "random" is drawn once for each new
        // parameter and then stays fixed.
        if (modelParamType.isNumber) parameter.setValueAsNumber(defaultValue.getSimpleValueAsNumber());
        else if (modelParamType.isBool) parameter.setValueAsBool(defaultValue.getSimpleValueAsBool());
        else parameter.setValueAsString(defaultValue.getSimpleValue());
    }
}

/// <summary>The parameter that every spawn type has first: it gives an entry its time, and the type's usual warning and outro.</summary>
public class ModelParamTimeline(string id, int index, float warningDefault = 0, float outroDefault = 0)
    : ModelParam(id, index, ModelParamTypeEnum.TIMELINE)
{
    public readonly float warningDefault = warningDefault;
    public readonly float outroDefault = outroDefault;

    public static ModelParamTimeline createWithDefault(float warning, float outro) =>
        new(ModelParamEnum.TIMELINE.key, ModelParamEnum.TIMELINE.indexInEnum, warning, outro);

    public override MetaParam createMeta() => new MetaSpawnTimeline(this);

    public override void setValueToDefault(MetaParam parameter)
    {
        // The time is left alone: in a new entry it reads as 0 until setTime or decode gives it
        // one.
        var timeline = (MetaSpawnTimeline)parameter;
        timeline.setWarning(warningDefault);
        timeline.setOutro(outroDefault);
    }
}

public class ModelParamPosition(string id, int index, float xDefault = 0, float yDefault = 0)
    : ModelParam(id, index, ModelParamTypeEnum.POSITION)
{
    public readonly float xDefault = xDefault;
    public readonly float yDefault = yDefault;

    public ModelParamPosition cloneWithDefaultPosValue(int x, int y) => new(key, indexInEnum, x, y);

    public override MetaParam createMeta() => new MetaSpawnParamPosition(this);

    public override void setValueToDefault(MetaParam parameter)
    {
        var position = (MetaSpawnParamPosition)parameter;
        position.xRelativeToScreen.setValueAsNumber(xDefault);
        position.yRelativeToScreen.setValueAsNumber(yDefault);
        // Marks both axes as used, so an entry with nothing but defaults is placed at them.
        position.xUsed = position.yUsed = true;
    }
}
