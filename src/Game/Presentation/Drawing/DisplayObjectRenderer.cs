using System.Numerics;

namespace Qvx.Game;

/// <summary>
/// Walks the tree once a step, in painter's order: clips move on to their next frame, matrices and colours are composed,
/// pictures and texts go to the canvas, and collision symbols are reported instead of drawn.
/// </summary>
public class DisplayObjectRenderer(DisplayObjectContainer root, Canvas canvas)
{
    /// <summary>Told of collision symbols once the walk is done, in coordinates around the middle of the view, y down.</summary>
    public Action<float, float, float>? CircleCol;
    public Action<RectangleLines>? RectCol;

    public readonly MouseAreas mouseAreas = new();
    readonly TextBatch texts = new(canvas);
    public readonly CollisionReports collisions = new();
    float framesToAdvance = 1;

    public void Draw()
    {
        mouseAreas.clear();
        root.transform.concatenatedMatrix = Affine.translation(-ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        if (root.visible) drawContainer(root);
        // a hit may change the tree, so nobody hears of it before the walk is over
        collisions.report(CircleCol, RectCol);
    }

    /// <summary>Shows everything as it stands.</summary>
    public void drawWithoutPlaying()
    {
        framesToAdvance = 0;
        Draw();
        framesToAdvance = 1;
    }

    void drawContainer(DisplayObjectContainer container)
    {
        container.onEnterFrame(framesToAdvance);
        var isOwnBatch = container.startTextFieldBatch && texts.begin();
        var above = container.transform;
        var isMoved = above.mustUpdateConcatened;
        for (var node = container.firstChild; node != null; node = node.nextSibling)
        {
            var transform = node.transform;
            if (isMoved || transform.mustUpdateConcatened)
            {
                Affine.multiply(above.concatenatedMatrix, transform.GetMatrix(), out transform.concatenatedMatrix);
                transform.mustUpdateConcatened = true;
            }
            transform.colorTransform.Concat(above.colorTransform);
            if (node.visible) draw(node);
        }
        above.mustUpdateConcatened = false;
        if (isOwnBatch) texts.end();
    }

    void draw(DisplayObject node)
    {
        if (node.hasMouseEvent && node.mouseEnabled) mouseAreas.add(node);
        if (node.colType != CollisionKind.None && node.visualColEnabled && !node.transform.isFlat)
        {
            collisions.add(node);
            return;
        }
        switch (node.kind)
        {
            case DisplayKind.Container:
                drawContainer((DisplayObjectContainer)node);
                return;
            case DisplayKind.Shape:
                drawShape((ShapeObject)node);
                break;
            case DisplayKind.TextField:
                texts.draw((TextField)node);
                break;
            case DisplayKind.Effect:
                canvas.Blur();
                break;
            case DisplayKind.DangerZone:
                var zone = (DangerZoneEffect)node;
                canvas.Danger(zone.rects.AsSpan(0, zone.numRects), zone.flashingWarning ? GameSpeed.speed : 0, !zone.flashingWarning);
                break;
        }
        node.transform.mustUpdateConcatened = false;
    }

    void drawShape(ShapeObject shape)
    {
        ref var color = ref shape.transform.colorTransform.concatColor;
        if (color.A > 0 && shape.sprite is { } sprite) canvas.Draw(sprite, toView(shape.transform.concatenatedMatrix), tintOf(color));
    }

    /// <summary>From y up around the middle to y down from the top left.</summary>
    public static Matrix3x2 toView(in Affine m) => new(
        m.m00, -m.m10,
        -m.m01, m.m11,
        m.m03 + ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2 - m.m13);

    public static Tint tintOf(in Color color) => new(color.R, color.G, color.B, color.A);
}
