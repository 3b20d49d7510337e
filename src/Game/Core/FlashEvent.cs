/*
 * Defines the kinds of events and what a listener receives. Each kind is one shared
 * MetaFlashEvent, and the event classes only sort them by topic: their ids come from a single
 * range, 0 to 5 in FlashEvent, 6 in FocusEvent and 9 to 14 in MouseEvent. A FlashEvent carries
 * nodes but not its kind.
 */
namespace Qvx.Game;

/// <summary>A kind of event. Its id is the place of its listeners in a node.</summary>
public class MetaFlashEvent(int id, string name)
{
    public readonly int id = id;
    public readonly string name = name;
}

/// <summary>What a listener is told.</summary>
public class FlashEvent
{
    /// <summary>
    /// One more than the highest id, 14, so that a table of this length has a place for it. A new
    /// kind needs an id below this number that no class uses yet.
    /// </summary>
    public const int NUM_EVENTS = 15;

    public static readonly MetaFlashEvent SOUND_COMPLETE = new(0, "SOUND_COMPLETE");
    public static readonly MetaFlashEvent ENTER_FRAME = new(1, "ENTER_FRAME");
    public static readonly MetaFlashEvent DEACTIVATE = new(2, "DEACTIVATE");
    public static readonly MetaFlashEvent ADDED_TO_STAGE = new(3, "ADDED_TO_STAGE");
    public static readonly MetaFlashEvent REMOVED_FROM_STAGE = new(4, "REMOVED_FROM_STAGE");
    public static readonly MetaFlashEvent EXIT_FRAME = new(5, "EXIT_FRAME");

    /// <summary>The node it happened on.</summary>
    public DisplayObject? target, currentTarget;
}

public class FocusEvent : FlashEvent
{
    public static readonly MetaFlashEvent FOCUS_OUT = new(6, "FOCUS_OUT");
}

public class MouseEvent : FlashEvent
{
    public static readonly MetaFlashEvent MOUSE_WHEEL = new(9, "MOUSE_WHEEL");
    public static readonly MetaFlashEvent MOUSE_MOVE = new(10, "MOUSE_MOVE");
    public static readonly MetaFlashEvent MOUSE_UP = new(11, "MOUSE_UP");
    public static readonly MetaFlashEvent MOUSE_DOWN = new(12, "MOUSE_DOWN");
    public static readonly MetaFlashEvent MOUSE_OVER = new(13, "MOUSE_OVER");
    public static readonly MetaFlashEvent MOUSE_OUT = new(14, "MOUSE_OUT");
}
