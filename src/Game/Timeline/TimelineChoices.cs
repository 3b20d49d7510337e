/*
 * Holds small closed sets of choices, each a ModelBase type paired with a static class that
 * creates its instances and looks them up by id or, for some, by index. In each static class,
 * fields are initialised from top to bottom: NULL first, then the catalogue built on it, then the
 * entries that add themselves to that catalogue. Moving an entry above ALL would make it use a
 * catalogue that is still null. The types compare themselves with those shared instances to answer
 * questions about the choice.
 */
namespace Qvx.Game;

/// <summary>A horizontal direction.</summary>
public class ModelDirection(string id) : ModelBase(id)
{
    /// <summary>
    /// A missing direction counts as random too, so both NULL and ANY have to be settled with
    /// pickRandom before a side is known.
    /// </summary>
    public bool hasToPickRandom() => isNull || isEquals(ModelDirectionEnum.ANY);
    /// <summary>
    /// Only RIGHT gives -1. LEFT gives 1, and so do ANY and NULL, so a random direction has to be
    /// picked before this is asked.
    /// </summary>
    public int getGravityModifier() => isEquals(ModelDirectionEnum.RIGHT) ? -1 : 1;
}

public static class ModelDirectionEnum
{
    public static readonly ModelDirection NULL = new("");
    public static readonly Catalogue<ModelDirection> ALL = new(NULL);

    public static readonly ModelDirection
        LEFT = ALL.add(new ModelDirection("left")),
        RIGHT = ALL.add(new ModelDirection("right")),
        ANY = ALL.add(new ModelDirection("any"));

    public static ModelDirection getFromId(string? id) => ALL.getFromId(id);
    /// <summary>
    /// Splits at one half: 0.49 gives RIGHT, 0.5 gives LEFT. The result is a definite side, never
    /// ANY.
    /// </summary>
    public static ModelDirection pickRandom(float r) => r < 0.5f ? RIGHT : LEFT;
}

/// <summary>Whether something is drawn behind or before the players.</summary>
public class ModelLayer(string id) : ModelBase(id)
{
    public static readonly ModelLayer NULL_LAYER = new("");

    public bool isFront() => isEquals(ModelLayerEnum.FRONT);
    public bool isBack() => isEquals(ModelLayerEnum.BACK);
    /// <summary>
    /// Whatever is not FRONT goes behind the players, NULL included, so an unset layer still has a
    /// container to draw into.
    /// </summary>
    public DisplayObjectContainer getLayer(CameraFlashContainers containers) => isFront() ? containers.foreFxVisual : containers.backFxVisual;
}

public static class ModelLayerEnum
{
    /// <summary>
    /// The same instance as the one in ModelLayer, not a second empty layer, so both names can be
    /// used for the same check.
    /// </summary>
    public static readonly ModelLayer NULL = ModelLayer.NULL_LAYER;
    public static readonly Catalogue<ModelLayer> ALL = new(NULL);

    public static readonly ModelLayer
        BACK = ALL.add(new ModelLayer("back")),
        FRONT = ALL.add(new ModelLayer("front"));

    public static ModelLayer getFromId(string? id) => ALL.getFromId(id);
    public static ModelLayer getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}

/// <summary>How an author records entries into a layer.</summary>
public class ModelSongLayerInput(string id) : ModelBase(id)
{
    public static int getDefaultKey(int layerIndex) => 0;
}

public static class ModelSongLayerInputEnum
{
    public static readonly ModelSongLayerInput NULL = new("");
    public static readonly Catalogue<ModelSongLayerInput> ALL = new(NULL);

    public static readonly ModelSongLayerInput
        RECORD_BY_KEY = ALL.add(new ModelSongLayerInput("byKey")),
        RECORD_BY_LEFT_CLICK = ALL.add(new ModelSongLayerInput("byLeftClick")),
        RECORD_BY_09_KEY = ALL.add(new ModelSongLayerInput("by09key"));

    public static ModelSongLayerInput getFromId(string? id) => ALL.getFromId(id);
    public static int getNum() => ALL.length;
}

/// <summary>How a message chooses those it is for.</summary>
public class ModelTarget(string id) : ModelBase(id)
{
    public bool isAll() => isEquals(ModelTargetEnum.TARGET_ALL);
    public bool isName() => isEquals(ModelTargetEnum.TARGET_NAME);
    public bool isType() => isEquals(ModelTargetEnum.TARGET_CLASS);
}

public static class ModelTargetEnum
{
    public static readonly ModelTarget NULL = new("");
    public static readonly Catalogue<ModelTarget> ALL = new(NULL);

    public static readonly ModelTarget
        TARGET_ALL = ALL.add(new ModelTarget("all")),
        TARGET_NAME = ALL.add(new ModelTarget("by name")),
        TARGET_CLASS = ALL.add(new ModelTarget("by type"));

    public static ModelTarget getFromId(string? id) => ALL.getFromId(id);
    public static ModelTarget getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}

/// <summary>Which earlier spawns a new one replaces. Songs store the index.</summary>
public class ModelTimelineUnique(string id, int indexInEnum) : ModelBase(id)
{
    /// <summary>
    /// Identity here rests on this number and not on the id: the three tests below compare indices.
    /// </summary>
    public readonly int indexInEnum = indexInEnum;

    public bool isNotUnique() => indexInEnum == ModelTimelineUniqueEnum.NOT_UNIQUE.indexInEnum;
    public bool isDestroyByName() => indexInEnum == ModelTimelineUniqueEnum.DESTROY_NAME.indexInEnum;
    public bool isDestroyByClass() => indexInEnum == ModelTimelineUniqueEnum.DESTROY_CLASS.indexInEnum;
}

public static class ModelTimelineUniqueEnum
{
    /// <summary>
    /// Index -1 lies outside the numbers given by create, so for NULL all three tests are false,
    /// even isNotUnique.
    /// </summary>
    public static readonly ModelTimelineUnique NULL = new("", -1);
    public static readonly Catalogue<ModelTimelineUnique> ALL = new(NULL);

    public static readonly ModelTimelineUnique
        NOT_UNIQUE = create("unique1"),
        DESTROY_NAME = create("unique2"),
        DESTROY_CLASS = create("unique3");

    /// <summary>
    /// The length is read before add runs, so each entry gets the catalogue's length from before it
    /// joined. The order of declaration thus fixes the numbers: since songs store them, a new entry
    /// belongs after the last one, or the later ones shift and old songs change their meaning.
    /// </summary>
    static ModelTimelineUnique create(string id) => ALL.add(new ModelTimelineUnique(id, ALL.length));

    public static ModelTimelineUnique getFromId(string? id) => ALL.getFromId(id);
    public static ModelTimelineUnique getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
