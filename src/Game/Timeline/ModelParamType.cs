/*
 * Describes the kinds a level parameter can have, each as a row with an id and a default value
 * kept as text. Rows made through create and createChoice go into the catalogue ALL, which the
 * lookups by id and index read. Choice kinds carry their options and take their default from the
 * first one, or an empty text when there are none.
 */
namespace Qvx.Game;

/// <summary>What kind of value a parameter holds.</summary>
public class ModelParamType(string id, string defaultValue) : ModelBase(id)
{
    public readonly string defaultValue = defaultValue;

    public bool isNumber => isEquals(ModelParamTypeEnum.NUMBER_VALUE);
    public bool isBool => isEquals(ModelParamTypeEnum.BOOL_VALUE);
}

/// <summary>A value that is the id of one of the given rows.</summary>
public class ModelParamTypeChoice(string id, ModelBase[] choices) : ModelParamType(id, choices.Length == 0 ? "" : choices[0].id!)
{
    public readonly ModelBase[] arrayOfChoices = choices;
}

public static class ModelParamTypeEnum
{
    /// <summary>
    /// Static fields are set from top to bottom: NULL has to come before ALL, which takes it, and
    /// ALL before the rows, because create and createChoice add to it. A row moved above ALL would
    /// meet a null catalogue.
    /// </summary>
    public static readonly ModelParamType NULL = new("", "");
    public static readonly Catalogue<ModelParamType> ALL = new(NULL);

    public static readonly ModelParamType
        POSITION = create("position", "0"),
        TIMELINE = create("timeline", "0"),
        BOOL_VALUE = create("bool", "0"),
        NUMBER_VALUE = create("number", "0"),
        STRING_VALUE = create("string", ""),
        SIDE_CHOICES = createChoice("side", ModelSideEnum.ALL.toArray()),
        BACKGROUND_CHOICES = createChoice("background", ModelBackGroundEnum.ALL.toArray()),
        CUSTOM_CHOICES = createChoice("custom"),
        TARGET = create("target", "all"),
        EXTERNAL_FILE = create("externalFile", ""),
        ENEMY_SELECT = create("enemySelect", ""),
        DIRECTION_SELECT = createChoice("direction", ModelDirectionEnum.ALL.toArray());

    static ModelParamType create(string id, string defaultValue) => ALL.add(new ModelParamType(id, defaultValue));
    static ModelParamType createChoice(string id, params ModelBase[] choices) => ALL.add(new ModelParamTypeChoice(id, choices));

    /// <summary>A choice that one spawn type offers; it is no row of this table.</summary>
    public static ModelParamTypeChoice createCustomChoice(ModelBase[] choices) => new("custom", choices);

    public static ModelParamType getFromId(string? id) => ALL.getFromId(id);
    public static ModelParamType getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
