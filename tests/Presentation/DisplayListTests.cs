/*
 * Checks how a sprite keeps its ordered children, and how a child's index, name, listeners,
 * collision kind and position behave. The test class is constructed anew for each case, so every
 * test starts from a list holding a, b and c. Order is read forwards with childrenOf and, after an
 * insertion, backwards as well.
 */
using static Qvx.Tests.Presentation.TestDocument;

namespace Qvx.Tests.Presentation;

public class DisplayListTests
{
    readonly FlashSprite list = new("list");
    readonly FlashSprite a = new("a"), b = new("b"), c = new("c");

    public DisplayListTests()
    {
        list.addChild(a);
        list.addChild(b);
        list.addChild(c);
    }

    /// <summary>
    /// Walks prevSibling from the last child, so a link broken in that direction shows even when
    /// the forward order is right.
    /// </summary>
    string backwards()
    {
        var names = "";
        for (var child = list.lastChild; child != null; child = child.prevSibling) names += child.name;
        return names;
    }

    /// <summary>
    /// An index below 0 lands at the front and one past the end at the back, where 9 becomes
    /// childIndex 3.
    /// </summary>
    [Theory]
    [InlineData(-1, "d a b c", 3)]
    [InlineData(0, "d a b c", 0)]
    [InlineData(2, "a b d c", 2)]
    [InlineData(9, "a b c d", 3)]
    public void A_new_child_lands_before_the_one_at_its_index(int index, string expected, int childIndex)
    {
        var d = new FlashSprite("d");
        list.addChildAt(d, index);
        Assert.Equal(expected, childrenOf(list));
        Assert.Equal(string.Concat(expected.Split(' ').Reverse()), backwards());
        if (index >= 0) Assert.Equal(childIndex, d.childIndex);
    }

    /// <summary>
    /// The child is taken out before the index is applied: moving a from 0 to 2 leaves b c, and
    /// place 2 there is the end.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "b c a")]
    [InlineData(0, 1, "b a c")]
    [InlineData(2, 0, "c a b")]
    [InlineData(1, 1, "a b c")]
    public void Within_its_container_the_index_counts_without_the_child(int from, int to, string expected)
    {
        list.setChildIndex(list.getChildAt(from)!, to);
        Assert.Equal(expected, childrenOf(list));
        Assert.Equal(3, list.numChildren);
    }

    [Fact]
    public void Removing_renumbers_nobody()
    {
        list.removeChild(a);
        // Stored indexes keep the gap, so b still says 1 although getChildAt(0) finds it; only the
        // removed child changes, to -1.
        Assert.Equal((1, 2, -1), (b.childIndex, c.childIndex, a.childIndex));
        Assert.Equal((b, c, c), (list.getChildAt(0), list.getChildAt(1), list.getChildAt(7)));
        list.removeChildAt(0);
        list.removeChildAt(0);
        Assert.Null(list.getChildAt(0));
        Assert.Equal((null, null), (list.firstChild, list.lastChild));
    }

    [Fact]
    public void What_would_break_the_tree_is_ignored()
    {
        var other = new FlashSprite("other");
        other.removeChild(b);
        // Hanging a parent below its own child, or a node below itself, would close a cycle.
        a.addChild(list);
        list.addChild(list);
        Assert.Equal("a b c", childrenOf(list));
        Assert.Null(list.parent);

        other.addChild(b);
        Assert.Equal(("a c", "b"), (childrenOf(list), childrenOf(other)));
    }

    [Fact]
    public void Names_find_the_child_nearest_the_back()
    {
        c.name = "b";
        c.className = "STAR";
        Assert.Same(b, list.getChildByName("b"));
        Assert.Same(c, list.getChildByClassName("STAR"));
        Assert.Null(list.getChildByName("c"));
    }

    [Fact]
    public void A_listener_added_twice_and_removed_once_still_listens()
    {
        void click(FlashEvent e) { }
        a.addEventListener(MouseEvent.MOUSE_DOWN, click);
        a.addEventListener(MouseEvent.MOUSE_DOWN, click);
        a.removeEventListener(MouseEvent.MOUSE_DOWN, click);
        Assert.True(a.hasMouseEvent);
        a.removeEventListener(MouseEvent.MOUSE_DOWN, click);
        Assert.False(a.hasMouseEvent);

        b.mouseEnabled = false;
        b.addEventListener(MouseEvent.MOUSE_UP, click);
        b.mouseEnabled = true;
        // Enabling the mouse later does not count a listener added while it was disabled, but the
        // next one added does.
        Assert.False(b.hasMouseEvent);
        b.addEventListener(FocusEvent.FOCUS_OUT, click);
        Assert.True(b.hasMouseEvent);
    }

    /// <summary>
    /// The None rows start from Circle too, so they show that loading overwrites an old kind.
    /// </summary>
    [Theory]
    [InlineData("STAR", CollisionKind.None)]
    [InlineData("BIG_COL_OBJECT_CIRCLE", CollisionKind.Circle)]
    [InlineData("COL_OBJECT_RECTANGLE_2", CollisionKind.Rectangle)]
    [InlineData("CIRCLE", CollisionKind.None)]
    public void The_class_name_makes_a_collision_symbol(string className, CollisionKind expected)
    {
        var node = new ShapeObject { colType = CollisionKind.Circle };
        node.LoadFromMeta(new MetaDisplayObject { theClassName = className });
        Assert.Equal(expected, node.colType);
    }

    [Fact]
    public void Positions_grow_downwards_and_add_up_over_parents()
    {
        list.addChild(a);
        (list.x, list.y, a.x, a.y, a.scaleX) = (10, 20, 1, 2, 5);
        a.addChild(b);
        Assert.Equal(-2, a.transform.y);
        // Depth is the number of parents whose offsets are added: 100 + 1 + 10 and 100 + 2 + 20,
        // untouched by the scale of 5.
        var p = b.GetDepthPos(new Point(100, 100), 2);
        Assert.Equal((111, 122), (p.x, p.y));
        b.GetDepthPos(p, 1);
        Assert.Equal((112, 124), (p.x, p.y));
    }
}
