/*
 * Builds up a wall as a circle shrinks from the farthest corner, lets it stand, and drops it when
 * playGravOut is called. Two lists carry the tiles: allSquares loses them as they slide in,
 * allSquaresGravOut keeps them for the fall. A second component sends a growing circle over its
 * own copy of a tile list.
 */
namespace Qvx.Game;

/// <summary>Tiles slide into their places from the corners inwards; later they all fall out.</summary>
public class LogicConstructionExplodeChallenge : ActorComponent
{
    public readonly List<Actor> allSquares;
    public readonly List<Actor> allSquaresGravOut;
    public readonly Point from;
    public double radius, radiusSpeed;
    public float radiusSpeedSpeed;

    public LogicConstructionExplodeChallenge(List<Actor> pAllSquares, Point pFrom)
    {
        allSquares = pAllSquares;
        allSquaresGravOut = [.. pAllSquares];
        from = pFrom;
        double x = Math.Max(from.x, Canvas.WIDTH - from.x), y = Math.Max(from.y, Canvas.HEIGHT - from.y);
        radius = Math.Sqrt(x * x + y * y);
        // At constant speed the circle closes in about 100 updates: farthest sides of 800 and 600
        // give a radius of 1000 and steps of 10.
        radiusSpeed = radius / 100;
    }

    public override void update()
    {
        base.update();
        // The component stays on its actor after the last step, so that playGravOut can still be
        // called.
        if (radius <= 0) return;
        radius -= radiusSpeed;
        radiusSpeed += radiusSpeedSpeed;
        Tiles.startWhere(allSquares, tile => Tiles.distanceSquared(tile, from) > radius * radius, start);
    }

    void start(Actor tile)
    {
        var view = tile.renderComponent!.animView;
        Utils.resetColor(view.anim);
        (view.fps, view.isLooping) = (60, false);
        view.play();
        view.anim!.visible = true;
        // The goal is read before moveBy: a tile at 500, to the right of the point, jumps to 600
        // and glides back to 500. Moving it first would make 600 its goal.
        EffectGotoEaseOut.addToActor(tile, tile.px, tile.py);
        var angle = Utils.getRotation(tile.px - from.x, tile.py - from.y);
        tile.moveBy(MyMath.myCos(angle) * 100, MyMath.mySin(angle) * 100);
    }

    public void playGravOut()
    {
        if (allSquaresGravOut.Count == 0) return;
        foreach (var tile in allSquaresGravOut)
            if (!tile.destroyed)
                fall(tile);
        // Emptied before the actor is destroyed: should that lead back here through destroy, the
        // count check ends it.
        allSquaresGravOut.Clear();
        actor?.destroy();
    }

    static void fall(Actor tile)
    {
        // The glide would otherwise keep drawing the tile to its place against the gravity.
        tile.destroyAndRemoveAllComponent<EffectGotoEaseOut>();
        var physic = tile.physicComponent = PhysicComponent.addToActor(tile);
        LogicRotate.addToActor(tile).rotateSpeed = 30;
        EffectShake.addToActor(tile, 30, 30);
        float x = MathFlash.random() * 0.5f + 0.5f, y = MathFlash.random() * 0.5f + 0.5f;
        physic.gravX = MathFlash.random() < 0.5f ? -x : x;
        physic.gravY = MathFlash.random() < 0.5f ? -y : y;
        LogicDestroyOutsideOfBounds.addToActor(tile, new Rectangle(0, 0, Canvas.WIDTH, Canvas.HEIGHT), false, 0);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Tiles.startWhere(allSquares, _ => true, start);
        playGravOut();
    }
}

/// <summary>A growing circle that flashes tiles white.</summary>
public class LogicConstructionExplodeFlashWhite(List<Actor> pAllSquares, Point pFrom) : ActorComponent
{
    /// <summary>
    /// A copy, so taking tiles off it leaves the wall's own list whole.
    /// </summary>
    public readonly List<Actor> allSquares = [.. pAllSquares];
    public readonly Point from = pFrom;
    public float radius = 50, radiusSpeed = 16, radiusSpeedSpeed = 1;

    public override void update()
    {
        base.update();
        if (radius >= Canvas.WIDTH)
        {
            destroyAndRemoveFromActor();
            return;
        }
        radius += radiusSpeed;
        radiusSpeed += radiusSpeedSpeed;
        Tiles.startWhere(allSquares, tile => Tiles.distanceSquared(tile, from) <= radius * radius,
            tile => EffectFadeOut.addToActorWithPrct(tile, 15, 0xFFFFFF, 0.55f));
    }
}
