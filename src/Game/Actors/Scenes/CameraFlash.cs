namespace Qvx.Game;

public class CameraBase : Actor;

/// <summary>
/// Shows the world around its position at its zoom. Shakes and kick-backs are components of a second actor that carries all layers,
/// so they move the picture and not the camera.
/// </summary>
public class CameraFlash : CameraBase
{
    const float WIDTH = ResolutionManager.FLASH_WIDTH;
    const float HEIGHT = ResolutionManager.FLASH_HEIGHT;
    const int KICK_BACK_STEPS = 10;

    /// <summary>The camera made last; it stays here after its scene ended.</summary>
    public static CameraFlash mainCamera = null!;

    public readonly CameraFlashContainers gameVisualContainer = new(new FlashSprite());
    public readonly Actor actorForTransform = new();
    /// <summary>What the camera sees of the world.</summary>
    public readonly Rectangle boundsFOV = new(0, 0, WIDTH, HEIGHT);
    /// <summary>Keeps the view inside, on each axis where it has a size.</summary>
    public readonly Rectangle boundsMax = new();
    public float zoomScale = 1;
    public readonly Point startingPos = new();
    // one result for all conversions: whoever keeps it makes a copy
    readonly Point mouseInWorld = new();
    readonly EmptyMainGame _main;

    public CameraFlash(EmptyMainGame main)
    {
        _main = main;
        mainCamera = this;
        physicComponent = PhysicComponent.addToActor(this);
    }

    public override void start()
    {
        base.start();
        var render = RenderComponent.addToActor(actorForTransform, _main, ModelFlashAnimationEnum.EMPTY);
        actorForTransform.renderComponent = render;
        render.animView.anim!.addChild(gameVisualContainer.container!);
        actorForTransform.start();
        render.animView.sendToBack();
        startingPos.x = px;
        startingPos.y = py;
    }

    public override void update()
    {
        base.update();
        actorForTransform.update();
        updateBounds();
        var container = gameVisualContainer.container!;
        container.x = zoomScale * (0 - boundsFOV.x);
        container.y = zoomScale * (0 - boundsFOV.y);
    }

    public override void destroy()
    {
        base.destroy();
        Utils.LazyRemoveFromParent(gameVisualContainer.container);
        actorForTransform.destroy();
    }

    public void zoom(float scale)
    {
        zoomScale = scale;
        boundsFOV.width = WIDTH / scale;
        boundsFOV.height = HEIGHT / scale;
        gameVisualContainer.container!.scaleX = scale;
        gameVisualContainer.container.scaleY = scale;
        update();
    }

    public void updateBounds()
    {
        if (boundsMax.width > 0) px = keepInside(px, boundsMax.x, boundsMax.width, boundsFOV.width);
        if (boundsMax.height > 0) py = keepInside(py, boundsMax.y, boundsMax.height, boundsFOV.height);
        boundsFOV.x = px - boundsFOV.width / 2;
        boundsFOV.y = py - boundsFOV.height / 2;
    }

    // a view wider than its bounds ends at their far side
    static float keepInside(float position, float start, float size, float view) =>
        MathFlash.min(start + size - view / 2, MathFlash.max(start + view / 2, position));

    /// <summary>From the screen to the world, without the shakes of the moment.</summary>
    public Point getCoordInWorld(float x, float y)
    {
        getCoordInWorldWithoutFX(x, y);
        mouseInWorld.x -= actorForTransform.px;
        mouseInWorld.y -= actorForTransform.py;
        return mouseInWorld;
    }

    public Point getCoordInWorldWithoutFX(float x, float y) => toWorld(mouseInWorld, x, y, px, py);
    public Point getCoordInWorldFromStartingPos(int x, int y) => toWorld(mouseInWorld, x, y, startingPos.x, startingPos.y);
    public Point transformPointInWorld(Point p) => toWorld(p, p.x, p.y, px, py);
    public Point getMouseInWorld() => getCoordInWorldWithoutFX(KeyManager.mousePos.x, KeyManager.mousePos.y);

    Point toWorld(Point output, float x, float y, float fromX, float fromY)
    {
        output.x = (x - WIDTH / 2) / (WIDTH / boundsFOV.width) + fromX;
        output.y = (y - HEIGHT / 2) / (HEIGHT / boundsFOV.height) + fromY;
        return output;
    }

    /// <summary>From the world to the screen, in place; zoom and shakes do not count.</summary>
    public Point getWorldCoordInScreenOutPut(Point output)
    {
        output.x = output.x - px + WIDTH / 2;
        output.y = output.y - py + HEIGHT / 2;
        return output;
    }

    /// <summary>From the world to the screen, as it is seen.</summary>
    public (float X, float Y) toScreen(float x, float y) => ((x - boundsFOV.x) * zoomScale, (y - boundsFOV.y) * zoomScale);

    public bool isInFieldOfVIew(Actor actor, int offsetX, int offsetY) => IsPosInFieldOfView(actor.px, actor.py, offsetX, offsetY);

    public bool IsPosInFieldOfView(float i_PosX, float i_PosY, float offsetX, float offsetY) =>
        MathFlash.abs(i_PosX - px) < boundsFOV.width / 2 + offsetX && MathFlash.abs(i_PosY - py) < boundsFOV.height / 2 + offsetY;

    public bool IsInFOVHorizontally(Actor actor, int offsetX) => MathFlash.abs(actor.px - px) < boundsFOV.width / 2 + offsetX;
    public bool IsInFOVVertically(Actor actor, int offsetY) => MathFlash.abs(actor.py - py) < boundsFOV.height / 2 + offsetY;

    /// <summary>The caller brings the random number, so that shared draws stay shared.</summary>
    public float getRandomXInBounds(float randomNumber) => getRandomXInBoundsAwayFromBorder(randomNumber, 0);
    public float getRandomYInBounds(float randomNumber) => getRandomYInBoundsAwayFromBorder(randomNumber, 0);

    public float getRandomXInBoundsAwayFromBorder(float randomNumber, int borderWidth) =>
        boundsFOV.x + (boundsFOV.width - 2 * borderWidth) * randomNumber + borderWidth;

    public float getRandomYInBoundsAwayFromBorder(float randomNumber, int borderHeight) =>
        boundsFOV.y + (boundsFOV.height - 2 * borderHeight) * randomNumber + borderHeight;

    public void kickback(float angle, int force) =>
        CameraEffectKickBackElastic.addToActor(actorForTransform, MyMath.myCos(angle) * force, MyMath.mySin(angle) * force, KICK_BACK_STEPS);

    public void kickbackIfNoOtherKickback(float angle, int force)
    {
        if (actorForTransform.getComponent<CameraEffectKickBackElastic>() == null) kickback(angle, force);
    }
}
