/*
 * Turns the mouse state of a step into events on the frontmost node under it. The walk clears the
 * areas and adds them again in painter's order; update then searches them from the last to the
 * first. What was over, pressed and held is kept from step to step, since out, down and up are
 * found by comparing with the step before.
 */
namespace Qvx.Game;

/// <summary>Where the nodes shown last wait for the mouse. What lies in front takes it.</summary>
public class MouseAreas
{
    readonly record struct Area(DisplayObject Node, float Left, float Top, float Right, float Bottom);

    readonly List<Area> areas = [];
    /// <summary>
    /// One event serves all calls, so its target holds only until the next one is fired.
    /// </summary>
    readonly MouseEvent theEvent = new();
    DisplayObject? over;
    /// <summary>Who has been told that the mouse lies on it.</summary>
    DisplayObject? told;
    bool wasDown, wasHeld;

    internal void clear() => areas.Clear();

    internal void add(DisplayObject node)
    {
        ref var m = ref node.transform.concatenatedMatrix;
        // The box has y up: regY 5 and hitHeight 20 give top -5 and bottom -25, which the signs
        // below turn into 5 and 25.
        float left = node.regX, top = 0 - node.regY, right = left + node.hitWidth, bottom = top - node.hitHeight;
        float x1 = m.transformX(left, top), x2 = m.transformX(right, bottom);
        float y1 = 0 - m.transformY(left, top), y2 = 0 - m.transformY(right, bottom);
        const float MID_X = ResolutionManager.FLASH_WIDTH / 2, MID_Y = ResolutionManager.FLASH_HEIGHT / 2;
        var start = Math.Min(x1, x2) + MID_X;
        // Closes the gap to a neighbour on the left, which must have been added earlier: a start
        // of 120 becomes 100 if the neighbour ends there, but stays if it ends at 130.
        if (node.hitBeside != null)
            foreach (var area in areas)
                if (area.Node == node.hitBeside) start = Math.Min(start, area.Right);
        areas.Add(new Area(node, start, Math.Min(y1, y2) + MID_Y, Math.Max(x1, x2) + MID_X, Math.Max(y1, y2) + MID_Y));
    }

    /// <summary>In stage units. While the keys lead, the mouse is followed, but lies on nothing that anybody is told of.</summary>
    public void update(float x, float y, bool isHeld, bool isTapped, bool isListening)
    {
        var front = find(x, y);
        // A press counts only on the node where it began, so letting go on another sends no
        // MOUSE_UP.
        if (front != over) wasDown = false;
        over = front;
        var next = isListening ? front : null;
        if (next != told && told != null && isShown(told)) fire(told, MouseEvent.MOUSE_OUT, true);
        told = next;
        if (front != null)
        {
            // Sent each step while the mouse stays, not just on entry.
            fire(front, MouseEvent.MOUSE_OVER, isListening);
            // A tap shorter than a step arrives with isHeld false and sends down and up in this
            // same call. A button already held when it reaches the node is no press.
            if ((isHeld || isTapped) && !wasHeld)
            {
                wasDown = true;
                fire(front, MouseEvent.MOUSE_DOWN, isListening);
            }
            if (!isHeld && wasDown)
            {
                wasDown = false;
                fire(front, MouseEvent.MOUSE_UP, isListening);
            }
        }
        wasHeld = isHeld;
    }

    DisplayObject? find(float x, float y)
    {
        for (var i = areas.Count - 1; i >= 0; i--)
            if (x >= areas[i].Left && x <= areas[i].Right && y >= areas[i].Top && y <= areas[i].Bottom)
                return areas[i].Node;
        return null;
    }

    bool isShown(DisplayObject node)
    {
        for (var i = 0; i < areas.Count; i++)
            if (areas[i].Node == node)
                return true;
        return false;
    }

    void fire(DisplayObject node, MetaFlashEvent kind, bool isListening)
    {
        if (!isListening || node.GetEventCallbackArray(kind) is not { Count: > 0 } callbacks) return;
        theEvent.target = theEvent.currentTarget = node;
        var listeners = TempList<Callback<FlashEvent>>.take(callbacks);
        foreach (var listener in listeners) listener.invoke(theEvent);
        TempList<Callback<FlashEvent>>.giveBack(listeners);
    }
}
