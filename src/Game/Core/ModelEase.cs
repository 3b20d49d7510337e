/*
 * Keeps the easing curves in one catalogue, so that data can refer to a curve by its text id and
 * code by a static field. ModelEaseEnum makes a ModelEase for each curve through create, which
 * registers it in ALL and hands it back for the field. The lookups pass straight on to ALL, which
 * receives the straight-line NULL row when it is built. Static fields are initialised from top to
 * bottom, so their order matters.
 */
namespace Qvx.Game;

/// <summary>An easing curve that songs name by its id.</summary>
public class ModelEase(string id, EasingFloat.Function easeFct) : ModelBase(id)
{
    /// <summary>
    /// Moves like EASE_LINEAR but is a row of its own, which does not go through create.
    /// </summary>
    public static readonly ModelEase NULL_EASE = new("", EasingFloat.Linear);

    public readonly EasingFloat.Function easeFct = easeFct;
}

public static class ModelEaseEnum
{
    /// <summary>An unknown ease moves in a straight line.</summary>
    public static readonly ModelEase NULL = ModelEase.NULL_EASE;
    /// <summary>
    /// Must stand below NULL, which it receives, and above the curves, whose initialisers call
    /// ALL.add. Below them it would still be null at the first create, and the type would fail to
    /// initialise.
    /// </summary>
    public static readonly Catalogue<ModelEase> ALL = new(NULL);

    /// <summary>
    /// The texts are the ids that getFromId is asked for: changing one cuts off data that holds the
    /// old text.
    /// </summary>
    public static readonly ModelEase
        EASE_IN_SINE = create("Sine In", EasingFloat.EaseInSine),
        EASE_OUT_SINE = create("Sine Out", EasingFloat.EaseOutSine),
        EASE_IN_OUT_SINE = create("Sine InOut", EasingFloat.EaseInOutSine),
        EASE_IN_CUBIC = create("Cubic In", EasingFloat.EaseInCubic),
        EASE_OUT_CUBIC = create("Cubic Out", EasingFloat.EaseOutCubic),
        EASE_IN_OUT_CUBIC = create("Cubic InOut", EasingFloat.EaseInOutCubic),
        EASE_IN_CIRC = create("Circular In", EasingFloat.EaseInCirc),
        EASE_OUT_CIRC = create("Circular Out", EasingFloat.EaseOutCirc),
        EASE_IN_OUT_CIRC = create("Circular InOut", EasingFloat.EaseInOutCirc),
        EASE_IN_QUART = create("Quart In", EasingFloat.EaseInQuart),
        EASE_OUT_QUART = create("Quart Out", EasingFloat.EaseOutQuart),
        EASE_IN_OUT_QUART = create("Quart InOut", EasingFloat.EaseInOutQuart),
        EASE_IN_QUINT = create("Quint In", EasingFloat.EaseInQuint),
        EASE_OUT_QUINT = create("Quint Out", EasingFloat.EaseOutQuint),
        EASE_IN_OUT_QUINT = create("Quint InOut", EasingFloat.EaseInOutQuint),
        EASE_IN_ELASTIC = create("Elastic In", EasingFloat.EaseInElastic),
        EASE_OUT_ELASTIC = create("Elastic Out", EasingFloat.EaseOutElastic),
        EASE_IN_OUT_ELASTIC = create("Elastic InOut", EasingFloat.EaseInOutElastic),
        EASE_IN_BOUNCE = create("Bounce In", EasingFloat.EaseInBounce),
        EASE_OUT_BOUNCE = create("Bounce Out", EasingFloat.EaseOutBounce),
        EASE_IN_OUT_BOUNCE = create("Bounce InOut", EasingFloat.EaseInOutBounce),
        EASE_IN_BACK = create("Back In", EasingFloat.EaseInBack),
        EASE_OUT_BACK = create("Back Out", EasingFloat.EaseOutBack),
        EASE_IN_OUT_BACK = create("Back InOut", EasingFloat.EaseInOutBack),
        EASE_SPRING = create("Spring", EasingFloat.Spring),
        EASE_LINEAR = create("Linear", EasingFloat.Linear);

    static ModelEase create(string id, EasingFloat.Function easeFct) => ALL.add(new ModelEase(id, easeFct));

    public static ModelEase getFromId(string? id) => ALL.getFromId(id);
    public static ModelEase getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
