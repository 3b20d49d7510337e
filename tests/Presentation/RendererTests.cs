/*
 * Checks what one game update does with the tree under the stage: it places nodes, mixes colours,
 * advances clips, reports collision symbols and sends mouse events. The constructor resets the
 * statics and starts a game, and tests then change nodes or KeyManager and call update, since
 * results are worked out only there. Collision handlers and mouse listeners write to log, so both
 * the content and the order of the calls are compared.
 */
namespace Qvx.Tests.Presentation;

public class RendererTests
{
    readonly TestDocument document = new();
    readonly KarvoskFlashManager game;
    readonly List<string> log = [];

    public RendererTests()
    {
        GameStatics.reset();
        game = TestGame.start();
    }

    Stage stage => game.karvoskStage.stage;

    static ShapeObject symbol(string className)
    {
        var node = new ShapeObject();
        node.LoadFromMeta(new MetaDisplayObject { theClassName = className });
        return node;
    }

    /// <summary>
    /// Two decimals hide rounding noise, and the invariant culture keeps the decimal point the same
    /// on each machine.
    /// </summary>
    static string round(float n) => MathF.Round(n, 2).ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>
    /// Replaces both collision handlers. The square is written as the starts of its first and third
    /// lines, which are opposite corners.
    /// </summary>
    void listen()
    {
        game.karvoskStage.displayRenderer.CircleCol = (x, y, radius) => log.Add($"circle {round(x)} {round(y)} {round(radius)}");
        game.karvoskStage.displayRenderer.RectCol = lines =>
            log.Add($"square {round(lines.l1.x1)} {round(lines.l1.y1)} to {round(lines.l3.x1)} {round(lines.l3.y1)}");
    }

    [Fact]
    public void Nodes_stand_where_their_parents_put_them()
    {
        FlashSprite layer = new("layer"), arm = new("arm"), hand = new("hand");
        stage.addChild(layer);
        layer.addChild(arm);
        arm.addChild(hand);
        (layer.x, layer.y, layer.scaleX, layer.scaleY) = (100, 50, 2, 2);
        (arm.x, arm.rotation) = (10, 90);
        hand.x = 30;
        game.update();
        var p = hand.localToGlobal(new Point(77, 77));
        // The quarter turn sends the hand's 30 downwards, to 10, 30 in the layer; doubled and
        // moved by 100, 50 that is 120, 110. The 77s are overwritten, as the point only receives
        // the result.
        Assert.Equal((120, 110), (MathF.Round(p.x), MathF.Round(p.y)));

        layer.x = 0;
        game.update();
        Assert.Equal(20, hand.localToGlobal(p).x, 0.001f);

        // what moves while its parent is hidden is in place when it shows again
        arm.visible = false;
        layer.y = 0;
        game.update();
        arm.visible = true;
        game.update();
        Assert.Equal(60, hand.localToGlobal(p).y, 0.001f);

        stage.addChild(hand);
        game.update();
        // The call writes into p before p.y is read, so both values belong to the new place under
        // the stage.
        Assert.Equal((30, 0), (hand.localToGlobal(p).x, p.y));
    }

    [Fact]
    public void Colours_go_down_the_tree()
    {
        FlashSprite layer = new("layer"), child = new("child");
        stage.addChild(layer);
        layer.addChild(child);
        layer.alpha = child.alpha = 0.5f;
        layer.transform.colorTransform.color.R = 0.7f;
        game.update();
        // Parts are multiplied down the tree: alpha 0.5 * 0.5 = 0.25, and red 0.7 * 1.
        Assert.Equal((0.7f, 0.25f), (child.transform.colorTransform.concatColor.R, child.transform.colorTransform.concatColor.A));
    }

    [Fact]
    public void Clips_move_on_where_they_are_visible_only()
    {
        var clip = TestDocument.show(document.add("CLIP", "a", "b", "c"));
        var layer = new FlashSprite("layer") { visible = false };
        stage.addChild(layer);
        layer.addChild(clip);
        game.update();
        Assert.Equal(1, clip.currentFrame);
        layer.visible = true;
        game.update();
        Assert.Equal(2, clip.currentFrame);
        // Draws the tree again without taking the clip a frame further.
        game.karvoskStage.displayRenderer.drawWithoutPlaying();
        Assert.Equal(2, clip.currentFrame);
    }

    [Fact]
    public void Collision_symbols_are_reported_around_the_middle_of_the_view()
    {
        listen();
        // This is the middle of the view, so the reported places equal the positions inside the
        // layer.
        var layer = new FlashSprite("layer") { x = 640, y = 360 };
        stage.addChild(layer);
        var circle = symbol("COL_OBJECT_CIRCLE");
        (circle.x, circle.y, circle.scaleX, circle.scaleY) = (100, 30, 2, 2);
        var square = symbol("COL_OBJECT_RECTANGLE");
        (square.scaleX, square.scaleY) = (4, 2);
        layer.addChild(circle);
        layer.addChild(square);
        game.update();
        // Symbols reach 25 from their centre at scale 1: radius 50 at scale 2, and 100 by 50 for
        // scales 4 and 2.
        Assert.Equal(["circle 100 30 50", "square -100 -50 to 100 50"], log);

        log.Clear();
        // The square is switched on again but has no width, and the circle is switched off with
        // the layer, so neither is reported.
        square.scaleX = 0;
        layer.SetVisualColEnabledRecur(false);
        square.visualColEnabled = true;
        game.update();
        Assert.Empty(log);
    }

    [Fact]
    public void A_hit_may_change_the_tree()
    {
        listen();
        var next = symbol("COL_OBJECT_CIRCLE");
        stage.addChild(symbol("COL_OBJECT_RECTANGLE"));
        stage.addChild(next);
        stage.addChild(symbol("COL_OBJECT_CIRCLE"));
        game.karvoskStage.displayRenderer.RectCol = _ => stage.removeChild(next);
        game.update();
        game.update();
        // The square's handler logs nothing, so these are circles: two in the first update, where
        // the removed one is still reported, and one in the second.
        Assert.Equal(3, log.Count);
    }

    [Fact]
    public void The_front_area_takes_the_mouse()
    {
        // Areas reach right and down from their position: back covers x 100 to 200 and front 150
        // to 250. So 120 meets only back, while 160 meets both.
        ShapeObject back = area("back", 100, 100), front = area("front", 150, 100);
        game.update();
        KeyManager.lastInputWasMouse = true;
        void move(float x, bool isHeld = false)
        {
            (KeyManager.mousePos.x, KeyManager.mousePos.y, KeyManager.isMouseDown) = (x, 110, isHeld);
            game.update();
        }
        string told()
        {
            var text = string.Join(", ", log);
            log.Clear();
            return text;
        }

        move(50);
        Assert.Equal("", told());
        move(120);
        move(120, true);
        move(120);
        // Over is sent again on each step the mouse stays, ahead of the down or up of that step.
        Assert.Equal("back over, back over, back down, back over, back up", told());
        move(160);
        Assert.Equal("back out, front over", told());
        move(160, true);
        move(120, true);
        move(120);
        // The button went down on front, so back gets neither a down when the held mouse arrives
        // nor an up when it is let go.
        Assert.Equal("front over, front down, front out, back over, back over", told());

        // a tap shorter than a step is a press and a release
        KeyManager.isMouseTapped = true;
        move(120);
        KeyManager.isMouseTapped = false;
        move(120);
        Assert.Equal("back over, back down, back up, back over", told());

        // whoever goes on with keys no longer points at anything
        KeyManager.lastInputWasMouse = false;
        move(120);
        move(120);
        Assert.Equal("back out", told());
        KeyManager.lastInputWasMouse = true;

        // a node that is gone hears nothing more, not even that the mouse left
        back.visible = false;
        move(120);
        // Throws away whatever that step logged; only the steps after it must be silent.
        told();
        move(120, true);
        KeyManager.lastInputWasMouse = false;
        move(160);
        Assert.Equal("", told());
    }

    /// <summary>
    /// Adds an area of 100 by 50 to the stage, in front of those added before, and logs its mouse
    /// events under its name.
    /// </summary>
    ShapeObject area(string name, float x, float y)
    {
        var node = new ShapeObject { name = name, x = x, y = y, hitWidth = 100, hitHeight = 50 };
        stage.addChild(node);
        foreach (var (kind, text) in new[] { (MouseEvent.MOUSE_DOWN, "down"), (MouseEvent.MOUSE_UP, "up"), (MouseEvent.MOUSE_OVER, "over"),
            (MouseEvent.MOUSE_OUT, "out") })
            node.addEventListener(kind, _ => log.Add($"{name} {text}"));
        return node;
    }
}
