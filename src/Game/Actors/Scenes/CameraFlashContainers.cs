/*
 * Builds the stack of layers inside one container, where the order of the addChild calls decides
 * what covers what. Other code puts its clips into these layers, either through a camera or
 * through the static instance, which is the stack made last. The camera moves and scales the
 * container, so the layers themselves stay in world coordinates. After destroy the container is
 * null and no layer can be created.
 */
namespace Qvx.Game;

/// <summary>The ten layers of the world, made from back to front.</summary>
public class CameraFlashContainers
{
    public static CameraFlashContainers instance = null!;

    public readonly List<DisplayObjectContainer> allLayerVisual = [];
    public DisplayObjectContainer? container;
    public readonly DisplayObjectContainer mapBackVisual;
    public readonly DisplayObjectContainer backgroundVisual;
    public readonly DisplayObjectContainer fake3dVisual;
    public readonly DisplayObjectContainer backFxVisual;
    public readonly DisplayObjectContainer heroVisual;
    public readonly DisplayObjectContainer enemyVisual;
    public readonly DisplayObjectContainer enemy2Visual;
    public readonly DisplayObjectContainer ammoVisual;
    public readonly DisplayObjectContainer foreFxVisual;
    public readonly DisplayObjectContainer fore2FxVisual;
    /// <summary>No layers of their own: between the stage and all that acts on it wait those who are only announced, large bodies behind the others.</summary>
    public readonly DisplayObjectContainer announcedBodyVisual = new MovieClip { name = nameof(announcedBodyVisual) },
        announcedVisual = new MovieClip { name = nameof(announcedVisual) };

    public CameraFlashContainers(DisplayObjectContainer pContainer)
    {
        container = pContainer;
        container.name = "Flash Camera";
        mapBackVisual = createLayerVisual(nameof(mapBackVisual));
        backgroundVisual = createLayerVisual(nameof(backgroundVisual));
        fake3dVisual = createLayerVisual(nameof(fake3dVisual));
        // Added directly and not by createLayerVisual, so these two are missing from
        // allLayerVisual and destroy has to remove them itself.
        container.addChild(announcedBodyVisual);
        container.addChild(announcedVisual);
        backFxVisual = createLayerVisual(nameof(backFxVisual));
        ammoVisual = createLayerVisual(nameof(ammoVisual));
        heroVisual = createLayerVisual(nameof(heroVisual));
        enemyVisual = createLayerVisual(nameof(enemyVisual));
        enemy2Visual = createLayerVisual(nameof(enemy2Visual));
        foreFxVisual = createLayerVisual(nameof(foreFxVisual));
        fore2FxVisual = createLayerVisual(nameof(fore2FxVisual));
        instance = this;
    }

    public DisplayObjectContainer createLayerVisual(string name)
    {
        var layer = new MovieClip { name = name };
        allLayerVisual.Add(layer);
        container!.addChild(layer);
        return layer;
    }

    /// <summary>Where a clip's origin is, with all turns and scales that it lies in, also before it is first shown.</summary>
    public Point placeInWorld(DisplayObject visual, Point output)
    {
        // Starts at the clip's own origin and applies one matrix per parent going outwards. It
        // stops before the container, which keeps the camera's scroll and zoom out of the result;
        // a clip outside the container is followed up to its topmost parent.
        float x = 0, y = 0;
        for (var node = visual; node != null && node != container; node = node.parent)
        {
            ref readonly var matrix = ref node.transform.GetMatrix();
            (x, y) = (matrix.transformX(x, y), matrix.transformY(x, y));
        }
        // The sign of y is turned: a sum of (110, 5) comes out as (110, -5).
        output.setTo(x, 0 - y);
        return output;
    }

    public void destroy()
    {
        // Removal has to come before the list is cleared and the container dropped; a second call
        // then finds nothing to do.
        foreach (var layer in allLayerVisual) container?.removeChild(layer);
        container?.removeChild(announcedBodyVisual);
        container?.removeChild(announcedVisual);
        allLayerVisual.Clear();
        container = null;
    }
}
