namespace Qvx.Game;

/// <summary>Whoever flies back to its node cannot be hit again on the way.</summary>
public class LogicMapIndustry_CollisionWithEnemies(LogicMap pLogicMap) : ActorComponent
{
    public readonly VectorFlash<LogicMapIndustry_CollisionPart> allCols = new();
    public readonly LogicMap logicMap = pLogicMap;
    /// <summary>The hero is still in the air.</summary>
    public bool hit;

    public LogicMapIndustry_CollisionPart addCol(DisplayObject visual)
    {
        var part = new LogicMapIndustry_CollisionPart(this, visual);
        allCols.push(part);
        return part;
    }

    public override void update()
    {
        base.update();
        for (var i = 0; i < allCols.length && !hit; i++) allCols[i].update();
    }

    public void getHitByEnemy(LogicMapIndustry_CollisionPart part)
    {
        if (!enabled || hit || logicMap.logicNavigateInMap.lastNode is not { } last) return;
        hit = true;
        // the way may have closed behind the hero: then there is only forward
        var next = logicMap.logicNavigateInMap.currentNode!;
        var isOpen = last == next || logicMap.metaMapGraph.hasLinkEnabledBetween(last, next);
        new LogicPlayerCrashFromLava(logicMap, isOpen ? last : next, onLandedAfterCrash).CrashPlayer();
    }

    public void onLandedAfterCrash() => hit = false;
}

/// <summary>Hits around the origin of a clip.</summary>
public class LogicMapIndustry_CollisionPart(LogicMapIndustry_CollisionWithEnemies pLogic, DisplayObject pVisual)
{
    const float RADIUS = 80;

    public readonly LogicMapIndustry_CollisionWithEnemies logic = pLogic;
    public readonly DisplayObject visual = pVisual;
    public bool enabled = true;
    /// <summary>The square of its radius.</summary>
    public float dist = RADIUS * RADIUS;
    Hero? hero;
    readonly Point p = new();

    public void update()
    {
        hero ??= logic.logicMap.actorMapLogic.heroCursor;
        if (enabled) checkCollWith(hero);
    }

    void checkCollWith(Hero hero)
    {
        CameraFlashContainers.instance.placeInWorld(visual, p);
        if (MyMath.distSquared(p.x, p.y, hero.px, hero.py) < dist) logic.getHitByEnemy(this);
    }
}
