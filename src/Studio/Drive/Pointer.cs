namespace Qvx.Studio;

/// <summary>Whoever has nothing but a mouse looks for something to click at.</summary>
static class Pointer
{
    /// <summary>The middle of everything that a click would answer now.</summary>
    public static List<(int X, int Y)> Targets() =>
        [.. UIBase.manager.actorList.OfType<UIBase>().Where(screen => screen.isInFront())
            .SelectMany(screen => screen.components.OfType<ViewWithClicks>().Select(part => part.metaCallbacks).Append(screen.metaCallbacks))
            .SelectMany(clicks => clicks.toArray())
            .Where(click => click.isEnabled && click.eventType == MouseEvent.MOUSE_DOWN && click.visual is { } visual && isShown(visual))
            .Select(click => middleOf(click.visual!)).Where(isInPicture).Distinct()];

    /// <summary>One of them, or where "press any button" stands.</summary>
    public static (int X, int Y) Choose(int which) =>
        Targets() is { Count: > 0 } targets ? targets[which % targets.Count] : (Canvas.WIDTH / 2, Canvas.HEIGHT / 2);

    static bool isShown(DisplayObject visual)
    {
        for (var node = visual; node != null; node = node.parent)
            if (!node.visible) return false;
        return true;
    }

    static (int X, int Y) middleOf(DisplayObject visual)
    {
        ref var matrix = ref visual.transform.concatenatedMatrix;
        float x = visual.regX + visual.hitWidth / 2, y = -visual.regY - visual.hitHeight / 2;
        return ((int)matrix.transformX(x, y) + Canvas.WIDTH / 2, Canvas.HEIGHT / 2 - (int)matrix.transformY(x, y));
    }

    static bool isInPicture((int X, int Y) place) => place is { X: > 0 and < Canvas.WIDTH, Y: > 0 and < Canvas.HEIGHT };
}
