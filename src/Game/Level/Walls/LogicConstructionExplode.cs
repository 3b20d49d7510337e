/*
 * Moves a circle over a wall's tiles, one step per update, and sets off those it passes. Both
 * components test squared distances through Tiles.startWhere, which takes each due tile off the
 * list, so it is handled once. The list is the wall's own, not a copy: what starts here no longer
 * counts as standing. If a component is destroyed early, its destroy deals with the tiles that
 * remain.
 */
namespace Qvx.Game;

/// <summary>A circle that grows from a point; the tiles it reaches burst outwards. For calm players the wall draws in towards that point.</summary>
public class LogicConstructionExplode(List<Actor> pAllSquares, Point pFrom, Action? onOver) : ActorComponent
{
    public readonly List<Actor> allSquares = pAllSquares;
    public readonly Point from = pFrom;
    public float radius, radiusSpeed = 30, radiusSpeedSpeed = 0.1f;

    public void setForEndLevel() => (radiusSpeed, radiusSpeedSpeed) = (15, 0.5f);

    public override void update()
    {
        base.update();
        // Tested before the step, so the last circle is still applied to the tiles. onOver is
        // reached only here; destroying the component early does not call it.
        if (radius >= Canvas.WIDTH)
        {
            destroyAndRemoveFromActor();
            onOver?.Invoke();
            return;
        }
        radius += radiusSpeed;
        radiusSpeed += radiusSpeedSpeed;
        // The calm circle starts near full width and shrinks as radius grows: at a width of 1000
        // and a radius of 300 it takes the tiles 700 or more away.
        var calm = MathF.Max(0, Canvas.WIDTH - radius);
        if (AppearLooks.isCalm) Tiles.startWhere(allSquares, tile => Tiles.distanceSquared(tile, from) >= calm * calm, start);
        else Tiles.startWhere(allSquares, tile => Tiles.distanceSquared(tile, from) <= radius * radius, start);
    }

    void start(Actor tile)
    {
        var view = tile.renderComponent!.animView;
        view.play();
        var physic = tile.physicComponent = PhysicComponent.addToActor(tile);
        // Gravity takes the outward vector before it is reversed: a tile 40 to the right and 30
        // below gets gravity (2.4, 1.8) and velocity (-4.8, -3.6), so it first darts inwards and
        // is then pulled out.
        physic.vx = tile.px - from.x;
        physic.vy = tile.py - from.y;
        physic.normalize(3);
        (physic.gravX, physic.gravY) = (physic.vx, physic.vy);
        physic.vx *= -2;
        physic.vy *= -2;
        LogicRotate.addToActor(tile).rotateSpeed = 5 + MathFlash.random() * 25;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Tiles.startWhere(allSquares, _ => true, start);
    }
}

/// <summary>A circle that shrinks onto a point; the tiles it leaves fly away.</summary>
public class LogicConstructionExplodeBackwards(List<Actor> pAllSquares, Point pFrom) : ActorComponent
{
    public readonly List<Actor> allSquares = pAllSquares;
    public readonly Point from = pFrom;
    public float radius = Canvas.WIDTH, radiusSpeed = 15, radiusSpeedSpeed = 1;
    public readonly CallbackGroup onEnd = new();
    public float speedOfIndividualFx = 1, speedOfIndividualFxSpeed;

    /// <summary>
    /// From 735 at a speed of 0.75 the circle closes in about 316 updates; at 5, as after the boss
    /// tutorial, in about 130.
    /// </summary>
    public void setForAfterTutorial() => set(735, 0.75f, 240);
    public void setForAfterBossTuto() => set(735, 5, 240);
    public void setForNormal() => set(calculateBestRadius(), 15, 60);

    void set(float radius, float radiusSpeed, int flashSteps)
    {
        (this.radius, this.radiusSpeed, radiusSpeedSpeed) = (radius, radiusSpeed, 0.01f);
        (speedOfIndividualFx, speedOfIndividualFxSpeed) = (0.5f, -0.001f);
        EffectFlashColor.create(0xFFFFFF, flashSteps);
    }

    public void setBasedOnGameResult(MetaGameResult m)
    {
        if (m.isTutorial()) setForAfterTutorial();
        else if (m.isBossTuto()) setForAfterBossTuto();
        else setForNormal();
    }

    /// <summary>To the farthest edge.</summary>
    public float calculateBestRadius() => MathF.Max(MathF.Max(from.x, Canvas.WIDTH - from.x), MathF.Max(from.y, Canvas.HEIGHT - from.y));

    public override void update()
    {
        base.update();
        if (radius <= 0)
        {
            UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_RIPPLE_ANIM, from.x, from.y);
            destroyAndRemoveFromActor();
            return;
        }
        radius -= radiusSpeed;
        radiusSpeed += radiusSpeedSpeed;
        // The floor keeps late tiles moving; from 0.5 in steps of 0.001 it is reached after 490
        // updates.
        speedOfIndividualFx = MathF.Max(0.01f, speedOfIndividualFx + speedOfIndividualFxSpeed);
        Tiles.startWhere(allSquares, tile => Tiles.distanceSquared(tile, from) > radius * radius, start);
    }

    void start(Actor tile)
    {
        var view = tile.renderComponent!.animView;
        view.play();
        view.fps = 60 * speedOfIndividualFx;
        var angle = Utils.getRotation(tile.px - from.x, tile.py - from.y) + MathFlash.random() * 50 - 25;
        var physic = tile.physicComponent = PhysicComponent.addToActor(tile);
        physic.gravX = MyMath.myCos(angle) * 3 * speedOfIndividualFx;
        physic.gravY = MyMath.mySin(angle) * 3 * speedOfIndividualFx;
        // Five times the gravity, and inwards: at an individual speed of 0.5 gravity is 1.5 and
        // the velocity 7.5 towards the point.
        physic.vx = -5 * physic.gravX;
        physic.vy = -5 * physic.gravY;
        LogicRotate.addToActor(tile).rotateSpeed = 45 * speedOfIndividualFx;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Tiles.startWhere(allSquares, _ => true, start);
        onEnd.call();
        onEnd.clear();
    }
}

static class Tiles
{
    public static float distanceSquared(Actor tile, Point from) => MyMath.distSquared(tile.px, tile.py, from.x, from.y);

    /// <summary>Starts tiles in their order and forgets them.</summary>
    public static void startWhere(List<Actor> tiles, Predicate<Actor> isDue, Action<Actor> start) => tiles.RemoveAll(tile =>
    {
        // A tile destroyed elsewhere is dropped without a start. The start action runs inside
        // RemoveAll, so it must not change this list.
        if (tile.destroyed) return true;
        if (!isDue(tile)) return false;
        // what flies about would flicker
        if (AppearLooks.isCalm) tile.destroy();
        else start(tile);
        return true;
    });
}
