/*
 * Keeps the children as a doubly linked list threaded through their own sibling fields, with both
 * ends and the count held here. Insertions run through place and removals through removeChild,
 * which keep links, parent and count in step. addChildAt guards against rings and turns an index
 * into a neighbour, while MovieClip calls place directly to build a frame. Searches and recursive
 * setters walk the same links from back to front.
 */
namespace Qvx.Game;

/// <summary>A node with children: the first is drawn first and lies behind, the last lies in front.</summary>
public class DisplayObjectContainer() : DisplayObject(DisplayKind.Container)
{
    public int numChildren { get; private set; }
    public DisplayObject? firstChild { get; private set; }
    public DisplayObject? lastChild { get; private set; }

    public void addChild(DisplayObject node) => addChildAt(node, numChildren);

    /// <summary>Takes the node from wherever it was. Within the same container the index counts without it.</summary>
    public void addChildAt(DisplayObject node, int index)
    {
        if (isBelow(node))
        {
            Log.Error($"{node.name} cannot hold itself: not added to {name}");
            return;
        }
        // Removal comes first, so the index counts in the shortened list. With A, B, C, moving A
        // to 1 leaves B, C, finds C there and gives B, A, C; moving A to 2 finds no child at 2 and
        // appends it.
        if (node.parent == this) removeChild(node);
        place(node, index < numChildren ? getChildAt(index) : null, Math.Min(index, numChildren));
    }

    /// <summary>Puts a node before a child of this container, or last.</summary>
    protected void place(DisplayObject node, DisplayObject? next, int index)
    {
        // Also runs when the node only moves within this container: numChildren then drops by one
        // here and rises again below. next must be a child of this container and not the node
        // itself.
        node.parent?.removeChild(node);
        node.transform.mustUpdateConcatened = true;
        if (next == null) append(node);
        else insertBefore(next, node);
        // Index and parent are written after removeChild, which would reset them to -1 and null.
        node.childIndex = index;
        node.parent = this;
        numChildren++;
    }

    /// <summary>
    /// Walks from this container up to the root. Adding a node that is met there would close a
    /// ring, and walks along parent would not end. Other kinds hold no children, so they need no
    /// walk.
    /// </summary>
    bool isBelow(DisplayObject node)
    {
        if (node.kind != DisplayKind.Container) return false;
        for (var above = this; above != null; above = above.parent)
            if (above == node)
                return true;
        return false;
    }

    void insertBefore(DisplayObject next, DisplayObject node)
    {
        node.prevSibling = next.prevSibling;
        node.nextSibling = next;
        if (next.prevSibling == null) firstChild = node;
        else next.prevSibling.nextSibling = node;
        next.prevSibling = node;
    }

    void append(DisplayObject node)
    {
        node.prevSibling = lastChild;
        node.nextSibling = null;
        if (lastChild == null) firstChild = node;
        else lastChild.nextSibling = node;
        lastChild = node;
    }

    public void removeChild(DisplayObject? node)
    {
        if (node?.parent == null) return;
        if (node.parent != this)
        {
            Log.Error($"{node.name} is no child of {name}: not removed");
            return;
        }
        // The node's own links join its neighbours or move an end of the list, so they are cleared
        // only afterwards.
        if (node.prevSibling == null) firstChild = node.nextSibling;
        else node.prevSibling.nextSibling = node.nextSibling;
        if (node.nextSibling == null) lastChild = node.prevSibling;
        else node.nextSibling.prevSibling = node.prevSibling;
        node.nextSibling = node.prevSibling = null;
        node.parent = null;
        node.childIndex = -1;
        numChildren--;
    }

    public void removeChildAt(int index) => removeChild(getChildAt(index));

    /// <summary>An index outside gives the first or last child; null only when there is none.</summary>
    public DisplayObject? getChildAt(int index)
    {
        if (index <= 0) return firstChild;
        if (index >= numChildren - 1) return lastChild;
        // Both ends are dealt with above, so the walk stays inside the list: with 4 children,
        // index 2 takes two steps to the third.
        var child = firstChild;
        while (index-- > 0) child = child!.nextSibling;
        return child;
    }

    public int getChildIndex(DisplayObject node) => node.childIndex;
    public void setChildIndex(DisplayObject node, int index) => addChildAt(node, index);
    public bool contains(DisplayObject node) => node.parent == this;

    public DisplayObject? getChildByName(string name) => getChildByName(name.AsSpan());

    /// <summary>
    /// Takes a span so that getChildByPath needs no new string for each step. Of equal names, the
    /// rearmost child wins.
    /// </summary>
    DisplayObject? getChildByName(ReadOnlySpan<char> name)
    {
        var child = firstChild;
        while (child != null && !name.SequenceEqual(child.name)) child = child.nextSibling;
        return child;
    }

    /// <summary>"headerMc&gt;headerTxt": a child of a child.</summary>
    public DisplayObject? getChildByPath(string path)
    {
        DisplayObject? node = this;
        // Once a name is missing or a node is no container, node stays null through the remaining
        // steps.
        foreach (var step in path.AsSpan().Split('>')) node = (node as DisplayObjectContainer)?.getChildByName(path.AsSpan(step));
        return node;
    }

    public void write(string path, string text)
    {
        if (getChildByPath(path) is TextField field) field.text = text;
        else Log.Error($"{className} has no text {path}");
    }

    public DisplayObject? getChildByClassName(string className)
    {
        var child = firstChild;
        while (child != null && child.className != className) child = child.nextSibling;
        return child;
    }

    public List<ShapeObject> GetAllShapeRecursively(List<ShapeObject> list)
    {
        for (var child = firstChild; child != null; child = child.nextSibling)
            if (child is ShapeObject shape) list.Add(shape);
            else (child as DisplayObjectContainer)?.GetAllShapeRecursively(list);
        return list;
    }

    public void GetAllTextField(bool recursive, List<TextField> list)
    {
        for (var child = firstChild; child != null; child = child.nextSibling)
            if (child is TextField text) list.Add(text);
            else if (recursive) (child as DisplayObjectContainer)?.GetAllTextField(true, list);
    }

    public void ReportLanguageChanged()
    {
        // Gathered before any text is told, so a handler that changes the tree cannot disturb the
        // walk.
        List<TextField> texts = [];
        GetAllTextField(true, texts);
        foreach (var text in texts) text.LanguageChanged();
    }

    /// <summary>Holds or releases the timelines of all that is below.</summary>
    public void SetSkipEnterFrameRecur(bool value)
    {
        // This container's own flag stays as it is. Children that a clip builds later copy the
        // flag of that clip.
        for (var child = firstChild; child != null; child = child.nextSibling)
        {
            child.skipEnterFrame = value;
            (child as DisplayObjectContainer)?.SetSkipEnterFrameRecur(value);
        }
    }

    /// <summary>Leaves below only what timelines made, as they show it.</summary>
    internal virtual void forgetCode()
    {
        for (var child = firstChild; child != null;)
        {
            // Read before removeChild, which clears nextSibling and would end the walk early.
            var next = child.nextSibling;
            if (child.isInternal)
            {
                child.visible = child.updateInternal = child.visualColEnabled = true;
                (child as DisplayObjectContainer)?.forgetCode();
            }
            else removeChild(child);
            child = next;
        }
    }

    /// <summary>Makes all collision symbols below hurt, or harmless.</summary>
    public void SetVisualColEnabledRecur(bool value)
    {
        for (var child = firstChild; child != null; child = child.nextSibling)
        {
            child.visualColEnabled = value;
            (child as DisplayObjectContainer)?.SetVisualColEnabledRecur(value);
        }
    }
}
